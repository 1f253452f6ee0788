/*
 * Builds the sheet for a drone's looks and keeps it in line with the selected drone and skin,
 * where skin 0 is the drone without one. Build creates the controls once, and FillStrip makes one
 * cell for each look of the current drone. SetInfoDroneSkin then decides from ownership and level
 * what is visible, leaving prices to ShowLevel and the duel choice to CheckButtonUsePvP. It reads
 * the cell of the selected skin, so FillStrip must have run for that drone first.
 */
namespace Torvane;

public partial class UIDroneSkin
{
    public DronePicture picture;
    public StatRow stat;

    /// <summary>What the look adds now, and that it is meant for duels.</summary>
    public Label txtDamage, txtDuels;

    public Label txtAbout;
    public SourceRow sources;
    public MainButton btnFeature;
    public PriceButton btnUpgrade, btnPromotion;
    public SmallButton btnUsePvP;

    Bench bench;
    SceneObject main;
    ScrollView strip;
    SkinCell[] cells = [];

    /// <summary>
    /// Measured between levels 0 and 1, and shown as the gain whatever the current level is.
    /// </summary>
    int GainPerLevel => (int)MathF.Round(MiniShipController.SkinDamage(Drone, Skin, 1) - MiniShipController.SkinDamage(Drone, Skin, 0));

    internal Sheet Build(UIUpgradeShip screen, SceneObject main)
    {
        this.main = main;
        bench = new("", new DronePicture(230).Out(out picture), ClickBack, ClickNext);
        bench.under.Add(new Icon("bolt", 34));
        bench.under.Add(new Label("", 26, Ink.Gold).Out(out txtDamage));
        bench.right.Add(new SideCard("play", Text("btn_try"), ClickTryNow));
        return new Sheet("Looks")
        {
            this,
            bench,
            Bench.Panel(
                new StatRow("bolt", Text("title_power"), Ink.Orange).At(0, 68).Out(out stat),
                new Label("", 27, Ink.Ice, Bench.PanelWidth - 80, 70, wrap: true).Out(out txtAbout),
                new SourceRow(Bench.PanelWidth - 80, 100).Out(out sources),
                new Label(Text("txt_drone_skin_duels"), 24, Ink.Gold, Bench.PanelWidth - 80, 36).At(0, 22).Out(out txtDuels),
                new SmallButton(Text("txt_use_pvp"), ClickUsePvPDrone, 300, icon: "swords").Pin(0.5f, 0).At(0, 14).Out(out btnUsePvP)),
            Bench.Buttons(
                new MainButton(Text("title_equip"), ClickFeature, 384, 118).Out(out btnFeature),
                new PriceButton(Text("btn_more_power"), ClickUpgrade, 278, 118, icon: "bolt").WithArrow(out screen.notiUpgradeSkinDrone).Out(out btnUpgrade),
                new PriceButton(Text("btn_promote"), ClickPromotionDrone, 278, 118, "purple", "evolve").Out(out btnPromotion)),
        };
    }

    void IFollowsPlayer.Refresh() => SetInfoDroneSkin(false);

    /// <param name="isShow">The look itself has changed too.</param>
    public void SetInfoDroneSkin(bool isShow)
    {
        if (isShow)
            picture.Show(Drone, Skin);
        bench.head.title.Text = UIMiniShip.DroneName(Drone, Skin);
        var (isSkin, isOwned, level) = (Skin > 0, IsOwned, Level);
        bench.under.Host.SetActive(isSkin);
        stat.Host.SetActive(isSkin && isOwned);
        // The same skins that wear a crest in DronePicture.
        txtDuels.Host.SetActive(Skin is 2 or 4 or 6 && isOwned);
        sources.Host.SetActive(isSkin && !isOwned);
        if (isSkin && !isOwned)
            sources.Show(RewardFamily.DroneSkin, Drone, Skin, "txt_skin_prize");
        txtAbout.Host.SetActive(!isSkin);
        txtAbout.Text = isOwned ? Text($"txt_drone{Drone}_about") : Text("txt_require_unlock", UIMiniShip.DroneName(Drone));
        stateBtn = ItemManager.GetDroneSkinActive(Drone) == Skin ? StateButtonEquip.IN_USE : StateButtonEquip.EQUIP;
        btnFeature.Host.SetActive(isOwned);
        // The look in use keeps its button, but only as a sign that cannot be pressed.
        btnFeature.Interactable = stateBtn == StateButtonEquip.EQUIP;
        btnFeature.Text = Text(stateBtn == StateButtonEquip.IN_USE ? "title_inuse" : "title_equip");
        // An owned skin shows either the promotion or the upgrade button, never both; skin 0 and
        // skins not owned show neither.
        var needsPromotion = isSkin && isOwned && NeedsPromotion(Drone, Skin, level);
        btnPromotion.Host.SetActive(needsPromotion);
        btnUpgrade.Host.SetActive(isSkin && isOwned && !needsPromotion);
        CheckButtonUsePvP();
        if (isSkin)
        {
            txtDamage.Text = Text("txt_skin_damage", (int)MathF.Round(MiniShipController.SkinDamage(Drone, Skin, level)));
            ShowLevel(level, needsPromotion);
        }
        for (var skin = 0; skin < cells.Length; skin++)
        {
            // Skin 0 has no level of its own, so CanUpgrade is not asked about it.
            cells[skin].Refresh(Owns(skin), ItemManager.GetDroneSkinActive(Drone) == skin, skin > 0 && CanUpgrade(Drone, skin));
            cells[skin].Chosen = skin == Skin;
        }
        strip.GlideTo(cells[Skin].Rect);
        Screen.CheckNotiUpgradeSkinDrone(Drone);
    }

    /// <summary>
    /// Can also be called alone, to redraw the duel button and the marks on the cells without the
    /// rest. Cell 0 is left out, as only skins can be chosen for duels.
    /// </summary>
    public void CheckButtonUsePvP()
    {
        var chosen = ItemManager.GetDroneSkinUsePvP(Drone);
        btnUsePvP.Host.SetActive(Skin > 0 && IsOwned && UIWingsEquip.HasDuels);
        btnUsePvP.Text = Text(chosen == Skin ? "txt_in_use_pvp" : "txt_use_pvp");
        for (var skin = 1; skin < cells.Length; skin++)
            cells[skin].PvPTxt.Host.SetActive(UIWingsEquip.HasDuels && skin == chosen);
    }

    void ShowLevel(int level, bool needsPromotion)
    {
        // The scale ends at the promotion level until the skin is promoted. A level above it
        // counts as proof of that; exactly at it, only the stored flag can tell.
        var top = level > SyncDataUtil.PROMOTION_SKIN_POWER || NewbieEventManager.GetPromotionDrone(Drone, Skin) == 1
            ? SyncDataUtil.SKIN_POWER
            : SyncDataUtil.PROMOTION_SKIN_POWER;
        stat.ShowLevel(level, top);
        stat.gain.Text = level < SyncDataUtil.SKIN_POWER ? Text("txt_plus_percent", GainPerLevel) : "";
        btnUpgrade.Interactable = level < SyncDataUtil.SKIN_POWER;
        // The order matters: a skin waiting for promotion shows orbs instead of a price, and
        // OfSkin looks the level up in a table, so it is asked only below the top level. Drone 1
        // at level 4, for example, costs 3 tickets and 6000 gold.
        if (needsPromotion)
            UIMiniShip.ShowOrbs(btnPromotion, Drone, Skin);
        else if (btnUpgrade.Interactable)
            DronePrice.OfSkin(Drone, level).Show(btnUpgrade);
        else
            btnUpgrade.ShowNoPrice(Text("title_max"));
    }

    /// <summary>
    /// Drones differ in their number of skins, so the strip is thrown away and made anew; on the
    /// first call there is none yet. The extra cell is for skin 0, which makes a cell's index equal
    /// to its skin, as the other methods expect.
    /// </summary>
    void FillStrip()
    {
        if (strip != null)
            strip.Host.DestroyNow();
        cells = [.. Enumerable.Range(0, MiniShipController.SkinsOf(Drone) + 1).Select(skin => new SkinCell(new DronePicture(84, Drone, skin).Resting(),
            () => ShowSkin(skin)))];
        Host.Add(Bench.Strip(cells).Out(out strip));
    }
}
