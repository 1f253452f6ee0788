namespace Torvane;

/// <summary>The super wing behind the ship, shown while the super power lasts.</summary>
public partial class Player
{
    public SuperWingController[] wings = new SuperWingController[SyncDataUtil.MAX_WING];
    public Transform wingContainer;
    public SuperWingController currentSuperWing;
    public Particles fxSuper;

    /// <summary>The wings of a support booster, which take the super wing's place for a while.</summary>
    public Animator boosterFxCelestialBlessing;
    public float celestialBlessingEnd;

    static bool HasCelestialBlessing => ItemManager.activeSupport && ItemManager.typeActiveSupport == (int)SupportType.CelestialBlessing;

    /// <summary>The wing that the present ship wears, counted from 1. That of a running super power may still be another ship's.</summary>
    public int Wing => WingOf(Ship + 1);

    /// <summary>Finds out which wing the super power that begins now unfolds, and stores it.</summary>
    public int CheckIndexSuperWing()
    {
        ItemManager.indexSuperWing = WingOf((WKShipSkin.instance != null ? WKShipSkin.instance.shipIndex : Ship) + 1);
        if (IsMatch)
            PvPGameManager.localPlayerData.wingPvP = ItemManager.indexSuperWing;
        return ItemManager.indexSuperWing;
    }

    /// <summary>In survival it is the one that was caught last.</summary>
    static int WingOf(int ship) => ItemManager.wingTryNow != 0 ? ItemManager.wingTryNow
        : IsMatch ? ItemManager.GetSuperWingEquipPvP(ship) + 1
        : Battle != null && !Battle.Mode.Brings(Belonging.Looks) ? ItemManager.indexSuperWing
        : ItemManager.GetSuperWingEquip(ship) + 1;

    /// <param name="instant">It is simply there, without unfolding.</param>
    public void ShowSuperWing(bool isOn, bool instant)
    {
        SetWing(ItemManager.wingTryNow != 0 ? ItemManager.wingTryNow : ItemManager.indexSuperWing, isOn);
        if (!isOn)
        {
            fxSuper?.Stop();
            playerCtrl.HideScreenEffect(ScreenEffect.Super);
            boosterFxCelestialBlessing?.Host.SetActive(false);
            return;
        }
        if (instant)
            currentSuperWing?.PlayAnim("Idle", 0, 0);
        fxSuper?.Play();
        playerCtrl.ShowScreenEffect(ScreenEffect.Super, 0);
        if (WKDebugHotkey.instance != null)
            LoadCelestialBlessing();
        if (boosterFxCelestialBlessing == null)
            return;
        var isBlessed = celestialBlessingEnd > Time.Now;
        boosterFxCelestialBlessing.Host.SetActive(false);
        if (!isBlessed)
            return;
        currentSuperWing?.Host.SetActive(false);
        boosterFxCelestialBlessing.Host.SetActive(true);
        boosterFxCelestialBlessing.Set("Out", false);
    }

    /// <param name="wing">Counted from 1; below that it is the first.</param>
    public void SetWing(int wing, bool show)
    {
        wing = Math.Max(1, wing);
        var next = wings[wing - 1];
        if (next == null)
            next = wings[wing - 1] = LoadWing(wing);
        if (currentSuperWing != next)
            currentSuperWing?.Host.SetActive(false);
        currentSuperWing = next;
        next?.Host.SetActive(show);
        Log.Info($"Set wing {wing} {show}");
    }

    SuperWingController LoadWing(int wing)
    {
        var path = "Wings/Wing" + wing;
        if (!Content.Exists(path) || wingContainer == null)
            return null;
        var made = Content.Load(path).Build();
        made.SetActive(false);
        made.Place(wingContainer);
        GlitchManager.instance?.AddSpriteRenderersToGlitchList(made.AllInChildren<SpriteRenderer>(inactive: true));
        GlitchManager.instance?.AddImagesToGlitchList(made.AllInChildren<Image>(inactive: true));
        return made.Get<SuperWingController>();
    }

    void LoadCelestialBlessing()
    {
        const string Path = "Wings/WingCelestialBlessing";
        if (!HasCelestialBlessing || boosterFxCelestialBlessing != null || !Content.Exists(Path))
            return;
        boosterFxCelestialBlessing = Content.Load(Path).Make<Animator>(parent: wingContainer);
        boosterFxCelestialBlessing.Host.SetActive(false);
    }
}
