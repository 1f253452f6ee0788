/*
 * Lays out the hangar page for a ship's skins and keeps it in step with the skin on view. Build
 * makes the widgets once and hands some of them to the hangar; FillStrip makes the cells for the
 * current typeSpaceship; Refresh then sets texts, prices and buttons, calling ShowPower early and
 * RefreshStrip last. All of them work from typeSpaceship, indexShow and inActive, which the other
 * half of the class keeps. Build must have run before the rest, and FillStrip before Refresh,
 * because RefreshStrip indexes the cells and both parts.
 */
namespace Torvane;

public partial class SkinController
{
    public ShipStage stage;

    /// <summary>What one more level costs, or the skin itself; what it costs to go on from the tenth.</summary>
    public PriceButton buy, upgrade, promote;

    public MainButton equip;
    public SideCard tryNow;
    public StatRow stat;
    public SmallButton btnUsePvP;

    /// <summary>How much harder the ship hits in it, what it can do, and what it wants beside its price.</summary>
    public Label txtDamage, txtAbout, txtSource;

    /// <summary>Where one that nobody sells is won.</summary>
    public SourceRow sources;

    /// <summary>The two skins that a third is made of.</summary>
    public Row mergeObj;

    /// <summary>How much ship 15 does by itself.</summary>
    SideCard options;

    internal Bench bench;
    ScrollView strip;
    /// <summary>
    /// The place in cells is the skin's number, so Shown must yield skins from 0 upward without
    /// gaps. In parts, 0 is SkinMerge.FirstOf and 1 is SkinMerge.Other.
    /// </summary>
    SkinCell[] cells = [], parts = [];

    /// <summary>The same page as for the ships themselves, with their skins in the strip.</summary>
    internal Sheet Build(IconPickUpgrade hangar)
    {
        bench = new("", stage = new(290), Back, Next);
        bench.under.Add(new Icon("bolt", 34));
        bench.under.Add(new Label("", 26, Ink.Gold).Out(out txtDamage));
        // Both cards start hidden and are written into the hangar's own fields, so they can be
        // switched from there.
        foreach (var way in new[]
        {
            new SideCard("core", Text("btn_augments"), hangar.OnClickAugment).Hidden().Out(out hangar.btnAugment),
            new SideCard("ship", Text("btn_golden"), hangar.ClickZarozedShip) { new StarRow(0, 3, 22).Pin(0.5f, 0).At(0, -24).Out(out hangar.zarozedPower) }
                .Hidden().Out(out hangar.btnZarozed),
        })
            bench.left.Add(way);
        bench.right.Add(new SideCard("play", Text("btn_try"), TryNow).Out(out tryNow));
        bench.right.Add(new SideCard("settings", Text("btn_s15_options"), UISkinConfig_Ship15.Show).Hidden().Out(out options));
        // Several parts share one place and must not be shown together. The level row and
        // txtSource lie at 68 and 66, but one needs an owned skin and the other one that is not.
        // Equip and get both call Feature, and SourceRow takes the buttons' place only when
        // neither of them is shown.
        var skins = new Sheet("Skins")
        {
            this,
            bench,
            (hangar.fxSkinShip = HangarLights.Sparkles()),
            Bench.Panel(
                new StatRow("bolt", Text("title_power"), Ink.Orange).At(0, 68).Out(out stat),
                new Label("", 25, Ink.Gold, Bench.PanelWidth - 80, 64, wrap: true).At(0, 66).Out(out txtSource),
                new Label("", 27, Ink.Ice, Bench.PanelWidth - 80, 104, wrap: true).At(0, -26).Out(out txtAbout),
                new SmallButton(Text("txt_use_pvp"), static () => Screen.ClickUsePvP(), 300, icon: "swords").Pin(0.5f, 0).At(0, 14).Hidden().Out(out btnUsePvP),
                new Row(26).At(0, -36).Out(out mergeObj)),
            Bench.Buttons(
                new MainButton(Text("title_equip"), Feature, 384, 118).Out(out equip),
                new PriceButton(Text("title_get"), Feature, 384, 118, "gold", "unlock").Out(out buy),
                new PriceButton(Text("btn_more_power"), static () => Screen.ClickUpgradeSkin(), 278, 118, icon: "bolt").Out(out upgrade),
                new PriceButton(Text("btn_promote"), static () => Screen.ClickPromotionSkin(), 278, 118, "purple", "evolve").Out(out promote)),
            new SourceRow(Bench.PanelWidth, 100).At(0, Bench.ButtonsY).Out(out sources),
        };
        // Without the debug hotkeys there is no panel, and hangar.skinVariant is not set here.
        if (WKDebugHotkey.instance != null)
            skins.Add(WKUI_SkinVariant.Panel(out hangar.skinVariant).At(-40, 400).Hidden());
        return skins;
    }

    /// <summary>What a level of the skin adds to the damage that the ship began with, in hundredths.</summary>
    int GainOf(int skin) => (int)MathF.Round(PlayerController.SkinDamage(typeSpaceship, skin, 1) - PlayerController.SkinDamage(typeSpaceship, skin, 0));

    /// <summary>Its level and what it can do, and which button makes it stronger.</summary>
    internal void ShowPower()
    {
        // Skin 0 is the plain ship and has no level of its own, so it counts as unpowered even
        // when owned.
        var (isPowered, level) = (IsOwned && indexShow > 0, Level);
        stat.Host.SetActive(isPowered);
        bench.under.Host.SetActive(indexShow > 0);
        txtDamage.Text = Text("txt_skin_damage", (int)MathF.Round(PlayerController.SkinDamage(typeSpaceship, indexShow, level)));
        // Promotion replaces the ordinary upgrade: at most one of the two buttons is shown, and
        // neither for a skin without power.
        var needsPromotion = isPowered && UIUpgradeShip.NeedsSkinPromotion(typeSpaceship, indexShow, level);
        promote.Host.SetActive(needsPromotion);
        upgrade.Host.SetActive(isPowered && !needsPromotion);
        btnUsePvP.Host.SetActive(isPowered && UIWingsEquip.HasDuels);
        var (middle, height) = btnUsePvP.Host.Active ? (-2, 74) : (-26, 104); // the text lies between the level and the button
        txtAbout.At(0, middle).Rect.SizeDelta = new(Bench.PanelWidth - 80, height);
        var chosen = ItemManager.GetSkinUsePvP(typeSpaceship);
        btnUsePvP.Text = Text(chosen == indexShow ? "txt_in_use_pvp" : "txt_use_pvp");
        // Starts at 1, so the plain ship's cell never gets the duel sign, even when chosen is 0.
        for (var skin = 1; skin < cells.Length; skin++)
            cells[skin].PvPTxt.Host.SetActive(UIWingsEquip.HasDuels && skin == chosen);
        if (!isPowered)
            return;
        // The row ends at the promotion level until the skin has passed it or its promotion is
        // recorded as 1. A skin standing exactly at that level without promotion therefore shows a
        // full row.
        var top = level > SyncDataUtil.PROMOTION_SKIN_POWER || NewbieEventManager.GetPromotionShip(typeSpaceship, indexShow) == 1
            ? SyncDataUtil.SKIN_POWER
            : SyncDataUtil.PROMOTION_SKIN_POWER;
        stat.ShowLevel(level, top);
        stat.gain.Text = level < SyncDataUtil.SKIN_POWER ? Text("txt_plus_percent", GainOf(indexShow)) : "";
        if (needsPromotion)
            UIUpgradeShip.ShowOrbs(promote, indexShow);
        upgrade.Interactable = level < SyncDataUtil.SKIN_POWER;
        // At the last level the button stays but says so instead of a price. While promotion is
        // due the button is hidden, so no price is worked out for it.
        if (!upgrade.Interactable)
            upgrade.ShowNoPrice(Text("title_max"));
        else if (!needsPromotion)
            SkinPrice.OfPower(typeSpaceship, indexShow, level).ShowOn(upgrade);
    }

    /// <summary>All but the skin's power.</summary>
    public void Refresh()
    {
        var (skin, isOwned) = (indexShow, IsOwned);
        var isEmpty = IsEmptySkin(typeSpaceship, skin);
        bench.head.title.Text = ShipName(typeSpaceship, skin);
        // Both prices stay null for an owned or empty skin. For others a null means that this way
        // of getting it is not offered, and the choices below rest on that.
        var merge = isOwned || isEmpty ? null : SkinPrice.OfMerge(typeSpaceship, skin);
        var price = isOwned || isEmpty ? null : SkinPrice.OfUnlock(typeSpaceship, skin);
        // Must come before the end of this method, which reads whether the level row is active and
        // may move txtAbout from where ShowPower put it.
        ShowPower();
        options.Host.SetActive(typeSpaceship == 15 && ItemManager.OwnsShip(typeSpaceship));
        tryNow.Host.SetActive(!isEmpty);
        equip.Host.SetActive(isOwned);
        equip.Interactable = skin != inActive;
        equip.Text = Text(skin == inActive ? "title_inuse" : "title_equip");
        buy.Host.SetActive(merge != null || price != null);
        buy.Text = Text(merge != null ? "btn_merge" : "title_get");
        // For a merge the stones stand where money would, so the button's separate count of stones
        // is then set to 0.
        if (merge is { } stones)
            buy.Set(ShipPrice.PictureOfStone(stones.Ship), stones.Stones, stones.HasStones);
        if (merge != null)
            buy.SetStones(0, true);
        else if (price is { } cost)
            cost.ShowOn(buy);
        // Neither merged nor sold: it can only be won, so the row of sources takes the place of
        // the buttons.
        var isPrize = !isOwned && !isEmpty && skin > 0 && merge == null && price == null;
        sources.Host.SetActive(isPrize);
        if (isPrize)
            sources.Show(RewardFamily.ShipSkin, typeSpaceship, skin, "txt_skin_prize");
        txtSource.Host.SetActive(!isOwned && !isPrize);
        txtSource.Text = isEmpty ? Text("msg_coming_soon") : merge != null ? Text("txt_skin_merged") : SkinPrice.Obstacle(typeSpaceship) ?? "";
        mergeObj.Host.SetActive(merge != null);
        txtAbout.Host.SetActive(merge == null && !isEmpty);
        txtAbout.Text = AboutSkin(skin);
        // With no level row, ShowPower has left the text at -26, below the space for txtSource;
        // with nothing above it, it moves to the middle.
        if (!stat.Host.ActiveSelf && (isPrize || txtSource.Text == ""))
            txtAbout.At(0, 0); // alone in its panel
        RefreshStrip();
    }

    /// <summary>What its extra part does, or only that it is stronger; and what it does in duels.</summary>
    string AboutSkin(int skin)
    {
        if (skin == 0)
            return Text($"txt_ship{typeSpaceship}_about");
        // The skin's own text comes first, then the one for the ship's extra part if this skin has
        // it. Null means neither exists.
        var about = Own($"txt_ship{typeSpaceship}_skin{skin}_desc")
            ?? (ShipModel.Of(typeSpaceship).HasPart(skin) ? Own($"txt_ship{typeSpaceship}_part") : null);
        // Ship and skin are written one after the other: ship 3 in skin 2 asks for
        // txt_info_skill_32.
        var attack = Own($"txt_info_skill_{typeSpaceship}{skin}");
        // With an attack text, a missing description is simply left out; the general line about
        // colours appears only when both are missing.
        return attack == null ? about ?? Text("txt_skin_colours") : (about == null ? "" : about + "\n") + attack;

        // The default of null lets a missing key fall through the ?? above.
        static string Own(string key) => LocalizationManager.GetLocalizedValueWithDefault(key, null);
    }

    void FillStrip()
    {
        // The parts lie in mergeObj and not in the strip, so they must be destroyed by themselves.
        // On the first call both arrays are empty and strip is null.
        foreach (var cell in cells.Concat(parts))
            cell.Host.DestroyNow();
        if (strip != null)
            strip.Host.DestroyNow();
        cells = [.. Shown(typeSpaceship).Select(skin => new SkinCell(typeSpaceship, skin, () => ShowSkin(skin)) { IsSecret = IsEmptySkin(typeSpaceship, skin) })];
        // Costume cells go into the strip but not into cells, so RefreshStrip leaves them as
        // Costume made them.
        Host.Add(UICostumeShip.Strip(cells, UICostumeShip.Revealed(typeSpaceship).Select(Costume)).Out(out strip));
        parts = [.. new[] { SkinMerge.FirstOf(typeSpaceship), SkinMerge.Other }.Select(skin => new SkinCell(typeSpaceship, skin, () => ShowSkin(skin)))];
        foreach (var part in parts)
            mergeObj.Add(part);
    }

    /// <summary>A press turns the page to it.</summary>
    SkinCell Costume(int costume)
    {
        // Drawn over the skin on view at the time of filling. The offset is read at the press,
        // since strip does not hold the new view yet while its cells are made.
        var cell = new SkinCell(typeSpaceship, indexShow, () => UICostumeShip.Show(typeSpaceship, costume, strip.Offset), costume);
        cell.Refresh(ItemManager.GetShipCostume(typeSpaceship, costume) == 1, ItemManager.GetShipCostumeUsing(typeSpaceship) == costume);
        return cell;
    }

    void RefreshStrip()
    {
        for (var skin = 0; skin < cells.Length; skin++)
        {
            // A sign means that the skin can be unlocked or upgraded, and it hides the padlock.
            // Skin 0 never has one.
            cells[skin].Refresh(Owns(skin), skin == inActive,
                skin > 0 && (UIUpgradeShip.CheckNotiUnlockSkin(typeSpaceship, skin) || UIUpgradeShip.CheckNotiUpgradeSkin(typeSpaceship, skin)));
            cells[skin].Chosen = skin == indexShow;
        }
        // Parts show only whether they are owned; the tick is never used here.
        parts[0].Refresh(Inventory.GetUnlockShipSkin(typeSpaceship, SkinMerge.FirstOf(typeSpaceship)), false);
        parts[1].Refresh(Inventory.GetUnlockShipSkin(typeSpaceship, SkinMerge.Other), false);
        strip.GlideTo(cells[indexShow].Rect);
    }
}
