namespace Torvane;

/// <summary>
/// Battles with something on trial. Buttons set off what it can do, as often as the player likes to see it.
/// </summary>
public partial class UIGameplay
{
    const int HighestEvolve = 3, MergedFrom = 11;

    static readonly Vector2 gift = new(0, 2);

    /// <summary>Something is on trial: a ship, with all that it wears.</summary>
    public bool isTryNow;

    /// <summary>How far the ship was evolved by the button.</summary>
    public int levelEvolveTry;

    public BoosterButton btnTryEvolve, btnTrySkill, btnTryAugment, btnTryWings, btnTryDroneSkill, btnTryCostumeSkill;
    public Label txtTryEvolve;

    /// <summary>From 0.</summary>
    static int Flown => PlayerController.Instance.typeBull;

    static int FlownSkin => RoomManager.GetShipSkinIndex(Flown);

    /// <summary>Which of its skills for matches the expert items give the ship; 0 is none.</summary>
    static int ExpertSkill =>
        Flown + 1 >= MergedFrom && !PvpConfig.instance.eiCorMer ? 0
        : Flown != 0 && Inventory.IsUsingNewExpertItem(ExpertItemId.TorvaneCore) ? 3
        : Inventory.IsUsingNewExpertItem(ExpertItemId.PredatorCore) ? 5
        : Inventory.IsUsingNewExpertItem(ExpertItemId.CyberpunkCore) ? 7
        : 0;

    static bool HasPvpSkill => PvpAttack.OfShip(Flown + 1, FlownSkin, ExpertSkill) != null;

    /// <summary>Shows the buttons for what the ship on trial can do.</summary>
    public void RefreshTrySkill()
    {
        if (!isTryNow)
            return;
        Show(btnTrySkill, HasPvpSkill);
        Show(btnTryAugment, LocalAugmentConfig.ShipSkinHasAugment(Flown + 1, FlownSkin));
        Show(btnTryWings, ItemManager.wingTryNow > 0);
        Show(btnTryCostumeSkill, ItemManager.costumeTryNow is (var ship, var costume) && ship == Flown + 1 && PvpAttack.OfCostume(costume) != null);
    }

    public void ClickTryEvolve()
    {
        if (levelEvolveTry >= HighestEvolve)
            return;
        var ship = Player.Instance;
        if (ItemManager.shipTryNow == 11)
        {
            ship.Evolve11DespawnDrone(true);
            ship.evolve11Drones.Clear(); // the next level has other ones
        }
        txtTryEvolve.Text = Text("txt_evolve_state", ++levelEvolveTry);
        ItemManager.evolveLevel[Flown] = levelEvolveTry;
        ship.QueueEvolve(false);
    }

    public void ClickTrySkill()
    {
        TrapManager.InitInstance();
        TrapManager.instance.ForceActivateOppSkill(Flown + 1, FlownSkin, 1, ExpertSkill, SyncDataUtil.SKIN_POWER);
        if (Flown == Ship10 && FlownSkin == 5)
        {
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, gift, -1);
            GameManager.Instance.PlayEIPopUpEffect(gift, ExpertItemId.Scavenger, 0.6f);
        }
        if (Flown != Ship15)
            return;
        Spaceship15.instance?.OnSuper(); // all its satellites come back
        if (FlownSkin == 3)
            HUDAssistant.ShowDialog(null, 4);
    }

    public void ClickTryAugment()
    {
        WKShipSkin.instance.isForceAugmented = true;
        WKShipSkin.instance.SetAugment(true, true);
        foreach (var blade in Scenes.FindAll<BladeShip13>())
            blade.SetSkin();
    }

    public void ClickTryWings() => Player.Instance.SuperPower(false, 0, 0);

    public void ClickTryCostume()
    {
        TrapManager.InitInstance();
        TrapManager.instance.ActivateCostumeAttack(ItemManager.costumeTryNow.Costume, isTest: true);
    }

    public void ClickTryDroneSkill()
    {
        TrapManager.InitInstance();
        var drone = ItemManager.miniShipTryNow;
        TrapManager.instance.ActiveSkillDrone(drone, isTry: true, ItemManager.indexSkinDrone[drone - 1], ItemManager.GetDroneUnlockEvolve(drone));
    }

    void StartTryOut()
    {
        const int LastShip = 15;
        if (!GameManager.Instance.Mode.IsTrial || !ItemManager.isTryNow)
            return;
        Host.Add(TryButtons().Host);
        if (ItemManager.shipTryNow is >= 1 and <= LastShip and var ship)
        {
            isTryNow = true;
            ItemManager.evolveLevel[ship - 1] = 0;
            WKShipSkin.instance?.RefreshEvolveGlow();
            btnTryEvolve.Host.SetActive(true);
            RefreshTrySkill();
            After(0.1f, RefreshTrySkill); // by then the ship wears its skin
        }
        else if (ItemManager.miniShipTryNow is > 0 and var drone)
            btnTryDroneSkill.Host.SetActive(TrapManager.IsPVPDroneSkill(ItemManager.indexSkinDrone[drone - 1]));
    }

    /// <summary>One above the other beside the field, each with a key, as the pointer flies the ship.</summary>
    Column TryButtons() => new Column(22, 90, 560, VerticalAlign.Bottom)
    {
        Try("costume", Ink.Orange, Key.D6, ClickTryCostume, Text("txt_try_costume")).Out(out btnTryCostumeSkill),
        Try("drone", Ink.Cyan, Key.D5, ClickTryDroneSkill, Text("txt_try_drone")).Out(out btnTryDroneSkill),
        Try("wing", Ink.Gold, Key.D4, ClickTryWings, Text("tab_wings")).Out(out btnTryWings),
        Try("core", Ink.Purple, Key.D3, ClickTryAugment, Text("title_augment")).Out(out btnTryAugment),
        Try("swords", Ink.Danger, Key.D2, ClickTrySkill, Text("txt_try_skill")).Out(out btnTrySkill),
        Try("evolve", Ink.Gold, Key.D1, ClickTryEvolve, Text("txt_try_evolve"), out txtTryEvolve).Out(out btnTryEvolve),
    }.Pin(1, 0).At(-18, 330); // above the place where a ship mostly flies

    static BoosterButton Try(string sign, Color ink, Key key, Action click, string text) => Try(sign, ink, key, click, text, out _);

    static BoosterButton Try(string sign, Color ink, Key key, Action click, string text, out Label label)
    {
        const float Width = 180, Beside = 10;
        label = new(text, 20, Ink.Ice, Width, 28, Align.Right) { Outline = 2.5f };
        return new BoosterButton(sign, ink, key, 78, click) { label.Pin(0, 0.5f).At(-Width - Beside, 0) }.WithKey().Hidden();
    }
}
