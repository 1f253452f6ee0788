/*
 * Builds the Upgrade scene from two components and a tree of elements. Build creates the
 * IconPickUpgrade and the UIUpgradeShip first, then passes them to the helpers, which return the
 * pieces of the layout. The helpers store elements in the fields of these two through Out and bind
 * the buttons to their methods, so a piece left out leaves a field unset. Levels, Offer and Closed
 * lie over one another at the same place; Offer, Closed and Drones start hidden, and the fields
 * are the handles by which they are switched afterwards.
 */
namespace Torvane;

/// <summary>
/// The hangar as the player sees it: his ship on a pad of light, its levels below, and one golden button that makes it stronger. What leads to parts that
/// are not built is closed or not there.
/// </summary>
static class HangarScene
{
    /// <summary>
    /// Levels, Offer and Closed share the panel's size and place, and the first two the height of
    /// their buttons too, so that nothing jumps when one gives way to another.
    /// </summary>
    const float PanelWidth = 676, PanelHeight = 236, PanelY = -266, ButtonsY = -452;

    /// <summary>
    /// HangarTabs.Scene holds the same name for the tabs of the hangar, so the two must change
    /// together.
    /// </summary>
    [Scene("Upgrade")]
    static IEnumerable<SceneObject> Build()
    {
        // Both must exist before the canvas is put together: its initialisers take their methods
        // as click handlers and write into their fields.
        var hangar = new IconPickUpgrade();
        var screen = hangar.uiUpgrade = new UIUpgradeShip();
        // The ship list is beside Main and not in it, so hiding groupMain leaves the list in view,
        // while hiding uiMain for the drones takes both away. The back button looks
        // EventBackButton.Instance up at the click, as the object that holds it is only yielded
        // after this canvas.
        yield return new Canvas("Hangar")
        {
            new PageBackground(),
            new Sheet("Screen")
            {
                hangar,
                screen,
                new Sheet("Ships")
                {
                    new Sheet("Main") { Ship(hangar, screen), Levels(hangar, screen), Offer(hangar, screen), Closed(screen) }.Out(out screen.groupMain),
                    List(hangar).At(0, -84),
                }.Out(out screen.uiMain),
                Drones(screen).Hidden().Out(out screen.uiMini),
                Tabs(screen).Pin(0.5f, 0).At(0, 6),
            },
            GoldInapp.Bar(),
            new IconButton("back", static () => EventBackButton.Instance.HandlerClick(), 72).Pin(0, 1).At(16, -92),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Hangar } };
    }

    /// <summary>The ship itself, its name and stars, and the ways to what it can have beyond levels.</summary>
    static Sheet Ship(IconPickUpgrade hangar, UIUpgradeShip screen) => new("Ship")
    {
        new HoloPad(470).At(0, 62),
        new ShipStage(330).At(0, 226).Out(out hangar.mainSpaceship),
        (hangar.fxUpgrade = HangarLights.Upgraded()),
        (hangar.fxUnlock = HangarLights.Unlocked()),
        (screen.fxEvolve = HangarLights.Evolved()),
        new Label("", 50, width: 500, height: 64) { LetterSpacing = 6, ShadowBlur = 9, ShadowColor = Ink.Cyan.Fade(0.7f) }.At(0, 506).Out(out hangar.txtNameShip),
        new StarRow(0, UIUpgradeShip.MostStars, 34).At(0, 452).Out(out screen.starRow),
        new Label("", 24, Ink.Ice).At(0, 400).Hidden(!Built.Part<CombatPowerManager>()).Out(out hangar.txtCP),
        new Row(24)
        {
            new CountdownPill("").Hidden().Out(out hangar.uiRentGun),
            new PriceTag("piece", 0, 28).Hidden().Out(out screen.uiPiece),
            new SmallButton("", screen.ClickUseShipPVP, 150).Hidden().Out(out screen.btnUsePVP11),
        }.At(0, 366),
        Arrow("back", hangar.HandlerClickBack).At(-308, 200).Out(out hangar.back),
        Arrow("next", hangar.HandlerClickNext).At(308, 200).Out(out hangar.next),
        new Column(14)
        {
            Way("play", "btn_try", hangar.TryNow, true).Out(out hangar.tryNow),
            Way("wing", "btn_skins", hangar.ClickSkin, false).Out(out hangar.btnSkin),
            Way("user", "btn_costumes", hangar.ClickShipCostume, Built.Popup<UICostumeShip>()).Out(out hangar.btnCostume),
            Way("core", "btn_augments", hangar.OnClickAugment, false).Out(out hangar.btnAugment),
            Way("crown", "btn_golden", hangar.ClickZarozedShip, false).Out(out hangar.btnZarozed),
        }.Pin(0, 1).At(14, -186),
        new Column(14)
        {
            Way("info", "btn_info", screen.ClickShowInfoShip, Built.Popup<UIInfoEvolveRank>()),
            Way("stone", "btn_fusion", screen.ClickOpenFusion, Built.Popup<UIDialogFusion>()).Out(out screen.btnFusion),
            Way("list", "btn_sets", screen.OnClickPreset, Built.Popup<UIPresets>()),
            Way("stone", "btn_sale", screen.ClickFlashStone, false).Out(out screen.btnFlashSale),
        }.Pin(1, 1).At(-14, -186),
        new StarRow(0, 5, 26).At(0, 6).Hidden().Out(out hangar.zarozedPower),
        new Sheet("Gain")
        {
            (hangar.lookGain = new()),
            new Label("", 46, Ink.Gold, 640, 60) { Outline = 4, ShadowBlur = 12, ShadowColor = Ink.Orange }.Out(out hangar.txtGain),
        },
    };

    /// <summary>Of a ship that the player owns: what it has, and what more of it costs.</summary>
    static Sheet Levels(IconPickUpgrade hangar, UIUpgradeShip screen)
    {
        // One class serves both upgrades, and kind tells them apart. They are made ahead of the
        // sheet because the stat rows, badges and buttons below fill their fields, and the buttons
        // call their ClickUpgrade.
        var (power, limit) = (hangar.upgradePower = new() { kind = UpgradeWP.Kind.Power }, hangar.upgradeLimit = new() { kind = UpgradeWP.Kind.Limit });
        // With the promote button hidden the row measures 384 + 14 + 278 = 676, just PanelWidth;
        // that button is 384 wide too, so it fits where the power button is. The evolve row and
        // the label evolveLocked are both at -68 and would overprint each other if shown together.
        return new Sheet("Owned")
        {
            power,
            limit,
            new Panel(PanelWidth, PanelHeight)
            {
                new StatRow("bolt", Text("title_power"), Ink.Orange).WithTip(Text("tip_power")).At(0, 68).Out(out power.stat),
                new StatRow("missile", Text("title_weapon"), Ink.Cyan).WithTip(Text("tip_weapon")).Out(out limit.stat),
                new StatRow("evolve", "", Ink.Purple, unit: "stone").WithTip("").At(0, -68).Out(out screen.stoneEvolve).Out(out screen.evolveTip),
                new Label(Text("txt_evolve_opens", SyncDataUtil.LEVEL_EVOLVE_OPEN), 24, Ink.Faint).At(0, -68).Out(out screen.evolveLocked),
                new SmallButton(Text("btn_evolve"), screen.ClickEvolve, 152, "purple").Breathing(0.03f).Pin(1, 0.5f).At(-18, -66).Hidden().Out(out screen.btnEvolve),
                new Badge(0, 30).Pin(1, 0.5f).At(-4, -48).Out(out screen.notiFullStone),
            }.At(0, PanelY),
            new Row(14)
            {
                new PriceButton(Text("btn_more_power"), power.ClickUpgrade, 384, 118, "gold", "bolt").WithBadge(0, out power.noticeUpgrade).Out(out power.button),
                new PriceButton(Text("btn_promote"), screen.ClickPromotion, 384, 118, "purple", "evolve").Hidden().Out(out screen.btnPromtion),
                new PriceButton(Text("btn_better_weapon"), limit.ClickUpgrade, 278, 118, icon: "missile").WithBadge(0, out limit.noticeUpgrade).Out(out limit.button),
            }.At(0, ButtonsY),
        }.Out(out screen.uiMainUnlocked);
    }

    /// <summary>Of a ship that can be bought: what it is like, and its price.</summary>
    static Sheet Offer(IconPickUpgrade hangar, UIUpgradeShip screen)
    {
        var offer = hangar.upgradeUnlock = new() { kind = UpgradeWP.Kind.Ship };
        // Placed by hand so that the two buttons end where the panel does: -146 - 192 = -338 and
        // 199 + 139 = 338, with 14 between them as in the row of Levels.
        var trial = new SideButton(Text("btn_try"), hangar.TryNow, 278, 118, "play");
        trial.caption.Size = 36;
        return new Sheet("For sale")
        {
            offer,
            new Panel(PanelWidth, PanelHeight)
            {
                new Label("", 28, Ink.Ice, PanelWidth - 80, 110, wrap: true).At(0, 46).Out(out screen.txtAbout),
                new ProgressBar(460, 0, Ink.Gold, 36, "").At(0, -50).Out(out offer.savings),
                new Label("", 24, Ink.Gold, PanelWidth - 80, 36).At(0, -91).Out(out screen.txtRequire),
            }.At(0, PanelY),
            new PriceButton(Text("btn_buy"), offer.ClickUpgrade, 384, 118, "gold", "unlock").At(-146, ButtonsY).WithBadge(0, out offer.noticeUpgrade).Out(out offer.button),
            trial.At(199, ButtonsY),
        }.Hidden().Out(out screen.uiMainLocked);
    }

    /// <summary>Of a ship that is still to come.</summary>
    static Sheet Closed(UIUpgradeShip screen) => new Sheet("Closed")
    {
        new Panel(PanelWidth, PanelHeight)
        {
            new Icon("lock", 84, Ink.Dim).At(0, 40),
            new Label(Text("msg_coming_soon"), 34, Ink.Ice).At(0, -44),
        }.At(0, PanelY),
    }.Hidden().Out(out screen.uiMainClosed);

    static ScrollView List(IconPickUpgrade hangar)
    {
        var list = hangar.srShipMenu = new ScrollView(720, 124, horizontal: true, layout: new Row(10, 0, 124, Align.Left) { Padding = new(16, 0, 16, 0) });
        for (var ship = 0; ship < SyncDataUtil.MAX_SHIP; ship++)
        {
            // The item is given the index from 0 but calls HandClickSpaceship with index + 1, the
            // ship's number: the third tile, index 2, selects ship 3. hangar.spaceship keeps the
            // order of the list, so position 2 there is ship 3 as well.
            var item = new UIItemSpaceship(ship, hangar.HandClickSpaceship);
            hangar.spaceship.Add(item);
            list.Add(item);
        }
        return list;
    }

    static Sheet Drones(UIUpgradeShip screen)
    {
        // The setter of currentIndexMini glides srMini to an entry of listMini, so both must be
        // filled before a drone is selected.
        var list = screen.srMini = new ScrollView(720, 150, horizontal: true, layout: new Row(12, 0, 150, Align.Left) { Padding = new(16, 0, 16, 0) });
        for (var drone = 0; drone < SyncDataUtil.MAX_DRONE; drone++)
        {
            // The lambda needs a variable of its own for each turn: the loop's counter would be
            // shared by all the cells and stand at MAX_DRONE by the time of a click. Unlike ships,
            // drones are selected by index from 0, so the first cell passes 0.
            var index = drone;
            var item = new ItemCell("drone", "", size: 124, clicked: () => screen.ClickSelectMini(index));
            screen.listMini.Add(item);
            list.Add(item);
        }
        // ClickSelectMini writes the name and hides the arrow that has no neighbour: back at index
        // 0, next at MAX_DRONE - 1.
        return new Sheet("Drones")
        {
            new HoloPad(360).At(0, 130),
            new Icon("drone", 240).At(0, 250),
            new Label("", 46, width: 600, height: 64).At(0, 490).Out(out screen.txtNameMini),
            Arrow("back", screen.ClickBack).At(-308, 200).Out(out screen.btnBackMini),
            Arrow("next", screen.ClickNext).At(308, 200).Out(out screen.btnNextMini),
            list.At(0, -84),
        };
    }

    /// <summary>A tab whose screen is still to come has a padlock and says so.</summary>
    static TabBar Tabs(UIUpgradeShip screen)
    {
        (string Name, string Icon, bool IsBuilt)[] all =
        [
            ("tab_ships", "ship", true), ("tab_drones", "drone", Built.Part<UIMiniShip>()), ("tab_wings", "wing", Built.Part<UIWingsEquip>()), ("tab_gear", "gear", false),
        ];
        // Captions, icons and locks come from one array, so that position i means the same tab in
        // each.
        var bar = screen.tabs = new TabBar(704, [.. all.Select(static tab => Text(tab.Name))], screen.OpenTab, height: 108, icons: [.. all.Select(static tab => tab.Icon)]);
        for (var i = 0; i < all.Length; i++)
            if (!all[i].IsBuilt)
                bar.Lock(i, static () => ToastManager.Show(Text("msg_coming_soon")));
        return bar;
    }

    /// <summary>To the neighbour. It has no frame, so that nobody takes it for the way back.</summary>
    static Button Arrow(string icon, Action click) => new(96, 150, click) { new Icon(icon, 84, Ink.Cyan) };

    /// <summary>
    /// A card that is not there is built and hidden, not left out, so the Out after it fills its
    /// field either way.
    /// </summary>
    static SideCard Way(string icon, string name, Action click, bool isThere) => new SideCard(icon, Text(name), click).Hidden(!isThere);
}
