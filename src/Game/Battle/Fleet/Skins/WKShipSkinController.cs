namespace Torvane;

/// <summary>
/// Dresses one ship wherever one is drawn: it makes the ship's skins when they are needed, shows one of them, and puts its costume on.
/// </summary>
public class WKShipSkinController : Component
{
    const string SKIN_PATH = "ShipSkins/";
    const int Skins = 7, NeverSparkles = 7, SparklesFrom = 3;

    /// <summary>The menu ship that was shown last.</summary>
    public static WKShipSkinController currentUIShipSkinCtrl;

    /// <summary>By ship number: skins round which the hangar never sparkles.</summary>
    public static readonly Dictionary<int, List<int>> excludeSparkleEffect = new() { [14] = [4] };

    public int shipIndex;                       // from 0

    // Things of the scene that belong to a skin, by the skin's slots; the lasers by skin.
    public List<Transform> relink_AttachTransform = [];
    public List<SceneObject> relink_AttachExistance = [];
    public List<List<SceneObject>> relink_LaserContainers = [];
    public List<Animator> evolveAnims = [];

    public WKEvolve3DroneUIManager evolve3_droneUIManager;
    public PlayerController playerCtrl;         // in battle: hears which skin is on
    public bool isUI;                           // on a menu
    public bool isProfile;                      // on a profile: skins come without a sound, and with their lasers off
    public bool canShine = true, idleOnly;
    public List<WKShipSkin> skins = [.. new WKShipSkin[Skins + 1]];
    public int skinIndex;
    public bool isInited;
    public List<Transform> shipContainers = []; // by ship index: gives the skin its size
    public Action onCostumeChange;

    public WKShipSkin currentSkin => skins[skinIndex];

    static bool IsInHangar => IconPickUpgrade.instance != null;

    /// <summary>Seconds that a menu shows the evolved form.</summary>
    /// <param name="ship">Its number; 0 is the one that the hangar shows.</param>
    public static float UI_EVOLVE_OUT_DELAY(int ship)
    {
        if (ship == 0 && IsInHangar)
            ship = IconPickUpgrade._index;
        return ship == 15 ? 2 : 4;
    }

    protected override void OnWake() => Init();

    protected override void OnEnabled()
    {
        if (isUI)
            currentUIShipSkinCtrl = this;
    }

    public virtual void Init()
    {
        if (isInited)
            return;
        isInited = true;
        LoadOwnedSkins();
    }

    /// <summary>The skin in use; in survival rooms cards may bring any other.</summary>
    public void LoadOwnedSkins()
    {
        if (BattleMode.Current.SendsAttacks && PvPGameFlowHandler.Instance.IsSuperLeague())
        {
            LoadSkin(0, true);
            return;
        }
        for (var skin = 0; skin < Skins; skin++)
            LoadSkin(skin, forced: !BattleMode.Current.Brings(Belonging.Looks));
    }

    /// <param name="forced">Also where it is not the ship's skin in use.</param>
    public void LoadSkin(int skinIndex, bool forced)
    {
        if (skinIndex < 0 || skinIndex >= skins.Count)
            return;
        if (skins[skinIndex] == null && (forced || skinIndex == RoomManager.GetShipSkinIndex(shipIndex)))
            skins[skinIndex] = Make(skinIndex);
        if (skins[skinIndex] is not { } skin)
            return;
        skin.SetAugment(ItemManager.skinTryNow == 0 && ItemManager.GetShipSkinAugment(shipIndex + 1, skinIndex), true);
    }

    /// <summary>Ties a skin to the things of this scene that go with it.</summary>
    public virtual void Relink(int skinIndex)
    {
        if (skins[skinIndex] is not { } skin)
            return;
        Tie(skin, skinIndex);
        foreach (var extension in skin.costumeExtensions.Values)
            RelinkCostumeExtension(extension);
    }

    public void RelinkCostumeExtension(WKShipSkin skin) => Tie(skin, skinIndex);

    /// <summary>Shows a skin. One that cannot be made leaves the present one.</summary>
    /// <param name="forcedCostumeIndex">-1 is the costume in use.</param>
    public void ChangeSkin(int index, int forcedCostumeIndex)
    {
        Init();
        LoadSkin(index, true);
        if (index < 0 || index >= skins.Count || skins[index] == null)
        {
            Log.Warn($"Ship {shipIndex + 1} has no skin {index}.");
            if (currentSkin == null)
                return;
            index = skinIndex;
        }
        skinIndex = index;
        ChangeCostume(isUI, index, forcedCostumeIndex);
        ShowSparkle(index);
        WKDebug.Log(DevId.Quessa, "--skinIndex:" + index);
        var skin = currentSkin;
        if (skin.anim != null)
        {
            if (skin.anim.HasParameter("IsUI"))
                skin.anim.Set("IsUI", isUI);
            if (skin.anim.HasParameter("IdleOnly"))
                skin.anim.Set("IdleOnly", idleOnly);
        }
        skin.Host.SetActive(true);
        foreach (var other in skins)
            if (other != null && other != skin)
                other.Host.SetActive(false);
        if (playerCtrl != null)
        {
            playerCtrl.psFireMuzzle = skin.muzzle;
            playerCtrl.currentWKShipSkin = skin;
        }
        if (isUI)
            Present(skin);
    }

    public void ChangeCostume(bool isUI, int skinIndex, int forcedCostumeIndex)
    {
        skins[skinIndex].SetCostume(isUI, forcedCostumeIndex);
        onCostumeChange?.Invoke();
    }

    public void PlayIntro()
    {
        if (currentSkin is not { anim: { } anim })
            return;
        anim.Speed = 1;
        if (anim.HasState("Intro_2"))
            anim.Play("Intro_2", 0);
    }

    /// <summary>Shows the evolved form for a while.</summary>
    public void PlayEvolveIntro()
    {
        var skin = currentSkin;
        if (isProfile && !skin.isForceEvolved)
            return;
        evolve3_droneUIManager?.Spawn(shipIndex + 1, skin.isForceEvolved ? WKShipSkin.ShiningLevel : skin.evolveLevel, skinIndex);
        skin.ActivateEvolve();
        skin.HaltAll();
        skin.Run(EndEvolve(skin));
    }

    public void Explode(bool rewind) => currentSkin?.Explode(rewind);

    IEnumerator<Wait> EndEvolve(WKShipSkin skin)
    {
        yield return UI_EVOLVE_OUT_DELAY(shipIndex + 1);
        skin.anim?.Play("Evolve_Out", 0);
        skin.DeactivateEvolve();
        evolve3_droneUIManager?.Despawn();
        if (IsInHangar)
            IconPickUpgrade.instance.asEvolveSwitchBack.Play();
    }

    WKShipSkin Make(int index)
    {
        var path = $"{SKIN_PATH}{shipIndex + 1}/{index}";
        if (!Content.Exists(path))
            return null;
        var template = Content.Load(path);
        // Nothing of it starts, and no sound comes, before it is shown.
        var made = template.Build();
        made.SetActive(false);
        made.Name = template.Name;
        var skin = made.Get<WKShipSkin>();
        (skin.ctrl, skin.isUI, skin.isProfile, skin.canShine, skin.idleOnly) = (this, isUI, isProfile, canShine, idleOnly);
        (skin.shipIndex, skin.skinIndex) = (shipIndex, index);
        made.Place(Transform);
        made.Transform.LocalPosition = default;
        if (shipIndex < shipContainers.Count)
        {
            WKUtils.ActivateOnlyOne(shipContainers[shipIndex].Host, shipContainers.Select(static container => container.Host));
            made.Transform.LocalScale = shipContainers[shipIndex].LocalScale;
        }
        if (isProfile)
            skin.ActivateLasers(false);
        skins[index] = skin;
        Relink(index);
        return skin;
    }

    void Tie(WKShipSkin skin, int lasersOf)
    {
        for (var slot = 0; slot < Math.Min(skin.relink_AttachExistance.Count, relink_AttachExistance.Count); slot++)
            if (skin.relink_AttachExistance[slot] is { } existence)
                existence.target = relink_AttachExistance[slot];
        for (var slot = 0; slot < Math.Min(skin.relink_AttachTransform.Count, relink_AttachTransform.Count); slot++)
            if (skin.relink_AttachTransform[slot] is { } attachment)
                attachment.attacher = relink_AttachTransform[slot];
        if (evolveAnims.Count > 0)
        {
            if (skin.animEvent == null)
                skin.animEvent = skin.InChildren<WKSpaceshipAnimEvent>(inactive: true);
            if (skin.animEvent is { } relay && relay.evolveAnimIndex < evolveAnims.Count)
                relay.evolveAnim = evolveAnims[relay.evolveAnimIndex];
        }
        if (lasersOf < relink_LaserContainers.Count)
            skin.laserContainers = relink_LaserContainers[lasersOf];
    }

    /// <summary>A ship's last skin is its best, and sparkles.</summary>
    void ShowSparkle(int index)
    {
        var isLast = index == LastSkinOf(shipIndex + 1) && index != NeverSparkles;
        if (UIUpgradeShip.instance != null)
            IconPickUpgrade.instance?.fxSkinShip?.SetActive(isLast && excludeSparkleEffect.GetValueOrDefault(shipIndex + 1)?.Contains(index) != true);
        else if (Player.Instance is { skinEffect: { } sparkle })
            sparkle.SetActive(isLast && index >= SparklesFrom);
    }

    /// <summary>Ships have different numbers of skins: all that there are can be won.</summary>
    static int LastSkinOf(int ship) =>
        Enumerable.Range(0, Skins + 1).Last(skin => skin == 0 || Enum.IsDefined(typeof(TypeRewardAll), $"SKIN_SHIP_{ship}{skin}"));

    /// <summary>Menus let a ship show what it can do, and one that is not owned all that it could.</summary>
    void Present(WKShipSkin skin)
    {
        evolve3_droneUIManager?.Clear();
        if (IsInHangar && !ItemManager.GetSpaceshipUnlock(shipIndex))
        {
            skin.isForceAugmented = skin.isForceEvolved = true;
            skin.SetAugment(true, true);
        }
        if (Spaceship15.instance != null)
            Spaceship15.instance.thrusterLayer = UIUpgradeShip.instance is { uiMainSkin.Active: true } ? 3 : 1;
        if ((skin.isMerged || skin.evolveLevel < 1) && !skin.isForceEvolved)
            skin.PlayIntro(false, 0, skin.evolveLevel >= 1 ? PlayEvolveIntro : null);
        else
        {
            skin.FlashMult = 0;
            PlayEvolveIntro();
        }
        if (!IsInHangar || IconPickUpgrade.instance.skinVariant is not { } variants)
            return;
        if (skin.hasVariants && WKDebugHotkey.instance != null)
            variants.ShowVar(skin);
        else
            variants.Hide();
    }
}
