namespace Torvane;

/// <summary>
/// The hangar's wings: the one on view on the chosen ship, with what it
/// does. It is put on that ship or on all, for battles or for duels. A
/// wing is known by its place in the list, from 0; its number is one more.
/// </summary>
public partial class UIWingsEquip : Component, IFollowsPlayer
{
    const float ShownTime = 3, ShrinkTime = 0.5f;

    public static UIWingsEquip instance;

    public static readonly string[] nameWings =
    [
        "txt_super_wing", "txt_wing_halloween", "txt_wing_angle", "txt_wing_hawk",
        "txt_wing_carnival", "txt_torvane_wing", "txt_infinity_wing", "txt_cypher_wing",
        "txt_xfire_wing", "txt_evolve_wing", "txt_phantom_wing", "txt_transform_wing", "txt_fireice_wing", "txt_shield_wing", "txt_mega_wing", "txt_evil_wing",
        "txt_golden_wing", "txt_predator_wing", "txt_aqua_wing", "txt_lover_wing", "txt_summer_wing", "txt_liberty_wing", "txt_dragon_wing", "txt_turkey_wing",
        "txt_christmas_wing", "txt_viper_wing", "txt_heart_wing", "txt_fortune_wing", "txt_eggbit_wings", "txt_emberstar_hawk_wings", "txt_tidal_wings",
    ];

    /// <summary>The wing on view.</summary>
    public int curWingId;

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static int Ship => Hangar.index;

    bool IsOwned => ItemManager.GetSuperWing(curWingId + 1) == 1;

    /// <summary>Those to come are a secret until they are there.</summary>
    public static int Revealed =>
        EventConfig.instance.nextWingIndex is > 0 and var next && !EventConfig.CanRevealNext ? Math.Min(WingLook.Count, next - 1) : WingLook.Count;

    /// <summary>
    /// Opens the page again for who comes back to the hangar, on the same wing, also from trying it; null where it is not open.
    /// </summary>
    internal static Action Again
    {
        get
        {
            if (instance.OrNull() is not { wingsPanel.Active: true, curWingId: var wing })
                return null;
            return () =>
            {
                UIUpgradeShip.instance.ClickTabWings();
                instance.ClickWings(wing);
            };
        }
    }

    public static string DetailOf(int wing) => wing switch { 5 => "txt_info_wing_pvp", 23 => "desc_turkey_wing_s", _ => $"txt_super_detail{wing + 1}" };

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        if (wingsPanel.Active)
            Bench.TakeKeys(Hangar.HandlerClickBack, Hangar.HandlerClickNext, equipBtn);
    }

    /// <summary>Opens on the wing that the chosen ship wears.</summary>
    public void Show()
    {
        OnClickOtherTab();
        wingsPanel.SetActive(true);
        ClickWings(ItemManager.GetSuperWingEquip(Ship));
    }

    public void ClickWings(int wing)
    {
        curWingId = wing;
        UpdateUI();
    }

    public bool CheckWingEquipped() => ItemManager.GetSuperWingEquip(Ship) == curWingId;

    public bool CheckWingEquippedPvP() => ItemManager.GetSuperWingEquipPvP(Ship) == curWingId;

    bool IsOnAll(Func<int, int> wingOf) => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).All(ship => wingOf(ship) == curWingId);

    public void ClickEquip() => Equip(ItemManager.SetSuperWingEquip, Ship, Ship);

    public void ClickEquipAll() => Equip(ItemManager.SetSuperWingEquip, 1, SyncDataUtil.MAX_SHIP);

    public void ClickEquipPvP() => Equip(ItemManager.SetSuperWingEquipPvP, Ship, Ship);

    public void ClickEquipPvPAll() => Equip(ItemManager.SetSuperWingEquipPvP, 1, SyncDataUtil.MAX_SHIP);

    /// <summary>Lends the wing for one battle.</summary>
    public void ClickTryNow() =>
        ItemManager.TryNow(Ship, ItemManager.GetSpaceshipSkinIndex(Ship), curWingId + 1,
            (ShipCostume)ItemManager.GetShipCostumeUsing(Ship), BombType.Basic, ShieldType.Basic, false);

    /// <summary>Another ship is on view: it shows its wing for a moment.</summary>
    public void OnChangeShipIndex()
    {
        if (wingsPanel.Active)
            UpdateUI();
        Hide();
        if (!ItemManager.OwnsShip(Ship) || !UIUpgradeShip.instance.groupMain.Active)
            return;
        Hangar.mainSpaceship.SetWing(ItemManager.GetSuperWingEquip(Ship) + 1, true);
        if (Hangar.mainSpaceship.currentSuperWing is not { } wing)
            return;
        if (fullSize == default)
            fullSize = wing.Transform.LocalScale;
        wing.Transform.LocalScale = fullSize;
        tween = wing.Transform.ScaleTo(0, ShrinkTime).Delay(ShownTime);
    }

    public void OnClickOtherTab()
    {
        wingsPanel.SetActive(false);
        Hide();
    }

    void Hide()
    {
        tween.Stop();
        Hangar.mainSpaceship.SetWing(0, false);
    }

    void Equip(Action<int, int> set, int first, int last)
    {
        if (!IsOwned)
            return;
        for (var ship = first; ship <= last; ship++)
            set(ship, curWingId);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        stage.Transform.PunchScale(0.12f, 0.5f, 4);
        ToastManager.Show(Text("txt_equipped"));
        UpdateUI();
    }
}
