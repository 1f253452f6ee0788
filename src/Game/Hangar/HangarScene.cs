/*
 * Builds the element tree of the hangar and wires it to the objects that run it, mainly
 * IconPickUpgrade and UIUpgradeShip. Those two are made first and passed to the helper methods,
 * which put elements into their fields with Out and give their methods to the buttons as handlers.
 * The helpers run in the order in which they stand in the tree, and that order matters, because
 * Offer uses what Ship has made. Nothing is decided here about which panel fits a ship: the
 * alternatives are all built, some hidden, and left in fields for the screen's code to switch.
 */
namespace Torvane;

/// <summary>
/// The hangar as the player sees it: his ship on the bench, its levels below, and one golden button that makes it stronger. What leads to parts that are not
/// built is not there.
/// </summary>
static class HangarScene
{
    /// <summary>
    /// An iterator, so nothing is built until the caller goes through it, and the "Back" object is
    /// made only after the canvas has been taken.
    /// </summary>
    [Scene(HangarTabs.Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var hangar = new IconPickUpgrade();
        // The link from hangar to screen is set before any helper runs; the helpers get both
        // objects and fill the fields of both.
        var screen = hangar.uiUpgrade = new UIUpgradeShip();
        var wings = new UIWingsEquip();
        // Ship has to stay before Offer in the "Main" sheet: it makes hangar.upgradeUnlock, which
        // Offer reads. An assignment in brackets, as for screen.craft, both keeps the component in
        // its field and adds it to the sheet.
        yield return new Canvas("Hangar")
        {
            new PageBackground(),
            new Sheet("Screen")
            {
                hangar,
                screen,
                wings,
                (hangar.asEvolveSwitchBack = new() { Clip = "Evolve End", Volume = 0.5f }),
                new Sheet("Ships")
                {
                    new Sheet("Main") { Ship(hangar, screen), Levels(hangar, screen), Offer(hangar, screen), (screen.craft = new()), List(hangar) }
                        .Out(out screen.groupMain),
                    (screen.skins = new()).Build(hangar).Hidden().Out(out screen.uiMainSkin),
                }.Out(out screen.uiMain),
                new UIMiniShip().Build(screen).Hidden().Out(out screen.uiMini),
                wings.Build(hangar),
                Lights(hangar, screen),
                new FootBar(Place.Hangar, HangarTabs.Ships).Out(out screen.tabs),
            },
            GoldInapp.Bar(),
        }.Host;
        // Stands beside the canvas as an object of its own, and handles the back button for the
        // hangar.
        yield return new("Back") { new EventBackButton { type = EventBackButton.Hangar } };
    }

    /// <summary>The ship itself, its name and stars, and the ways to what it can have beyond levels.</summary>
    static Bench Ship(IconPickUpgrade hangar, UIUpgradeShip screen)
    {
        // Made before the bench, which takes it as the thing on show.
        hangar.mainSpaceship = new(290);
        // Has to exist before the cards on the right are made, as one of them binds its
        // BuyForCredit and is stored in its credit field. On null that would throw while the scene
        // is being built.
        hangar.upgradeUnlock = new() { kind = UpgradeWP.Kind.Ship };
        var bench = new Bench("", hangar.mainSpaceship, hangar.HandlerClickBack, hangar.HandlerClickNext, Helper(screen))
        {
            new Column(4, vertical: VerticalAlign.Top)
            {
                new Label("", 21, Ink.Ice, 460, 28).Out(out hangar.txtJoins),
                new CountdownPill("").Hidden().Out(out hangar.uiRentGun),
            }.Pin(0.5f, 1).At(0, -212),
            new Button(300, 42, screen.ClickInfoCP) { new Image("ui/pill", 300, 42), new Label("", 22, Ink.Gold, 270, 34).Out(out hangar.txtCP) }.At(0, 0),
        };
        (hangar.txtNameShip, hangar.back, hangar.next) = (bench.head.title, bench.previous, bench.next);
        // Starts with 0 stars of MostStars; the count is written later through screen.starRow.
        bench.under.Add(new StarRow(0, UIUpgradeShip.MostStars, 34).Out(out screen.starRow));
        // The one button goes into two fields, btnFavourite for itself and favouriteTip for its
        // hint.
        bench.under.Add(new Button(52, 52, hangar.ClickFavourite) { new Icon("heart", 40).Out(out hangar.heart) }.WithTip("").Out(out hangar.btnFavourite)
            .Out(out hangar.favouriteTip));
        bench.under.Add(new PriceTag("piece", 0, 28).Hidden().Out(out screen.uiPiece));
        // The cards at the left get an arrow for a badge, in place of a number. Those at the right
        // are left as they are made, which is why there are two loops.
        foreach (var way in new[]
        {
            Way("paint", "btn_skins", hangar.ClickSkin, true).Out(out hangar.btnSkin),
            Way("costume", "btn_costumes", hangar.ClickShipCostume, true).Out(out hangar.btnCostume),
            Way("core", "btn_items", UIInventory.Show, true).Out(out hangar.btnItems),
        })
        {
            way.badge.IsArrow = true;
            bench.left.Add(way);
        }
        // The merging card reads IconPickUpgrade._index when it is pressed, not now, so it follows
        // whichever ship has been picked since. Cards made with false start hidden but are in
        // their fields, so the screen can show them without building anything.
        foreach (var way in new[]
        {
            Way("play", "btn_try", hangar.TryNow, true).Out(out hangar.tryNow),
            new SideCard("credit", "", hangar.upgradeUnlock.BuyForCredit).Out(out hangar.upgradeUnlock.credit),
            Way("link", "btn_merging", static () => UIShipMergeInfo.Show(IconPickUpgrade._index), false).Out(out screen.btnUsePVP11),
            Way("stone", "btn_fusion", screen.ClickOpenFusion, true).Out(out screen.btnFusion),
            Way("stone", "btn_sale", screen.ClickFlashStone, false).Out(out screen.btnFlashSale),
        })
            bench.right.Add(way);
        return bench;
    }

    /// <summary>What flashes round the ship, and what an upgrade has brought.</summary>
    static Sheet Lights(IconPickUpgrade hangar, UIUpgradeShip screen) => new("Lights")
    {
        (hangar.fxUpgrade = HangarLights.Upgraded()),
        (hangar.fxUnlock = HangarLights.Unlocked()),
        (screen.fxEvolve = HangarLights.Evolved()),
        new Sheet("Gain")
        {
            (hangar.lookGain = new()),
            new Label("", 46, Ink.Gold, 490, 112) { Outline = 4, ShadowBlur = 12, ShadowColor = Ink.Orange }.Out(out hangar.txtGain),
        },
    };

    /// <summary>Whole outfits for who has many parts, and before that what evolving brings.</summary>
    static IconButton Helper(UIUpgradeShip screen) =>
        UIPresets.Button() ?? new IconButton("info", screen.ClickShowInfoShip, 72).WithTip(Text("btn_info"));

    /// <summary>For a ship that the player owns: what it has, and what more of it costs.</summary>
    static Sheet Levels(IconPickUpgrade hangar, UIUpgradeShip screen)
    {
        // Two components of one class, told apart by kind: power works the first row and the
        // golden button, limit the weapon's row and button. The locals let the tree below put
        // elements straight into their fields.
        var (power, limit) = (hangar.upgradePower = new() { kind = UpgradeWP.Kind.Power }, hangar.upgradeLimit = new() { kind = UpgradeWP.Kind.Limit });
        // The panel has three rows, at 68, 0 and -68. The lowest is shared: the evolve row, the
        // button with its tip and the label with the level at which evolving opens all lie at -68,
        // so the screen has to show what fits the ship and hide the rest. The promote button
        // likewise starts hidden and has the size of the power button. Unlike "For sale", this
        // sheet starts visible.
        return new Sheet("Owned")
        {
            power,
            limit,
            Bench.Panel(
                new StatRow("bolt", Text("title_power"), Ink.Orange) { new Icon("core", 34).Pin(1, 0.5f).At(-88, 0).Out(out power.core) }.WithTip("").At(0, 68)
                    .Out(out power.stat),
                new StatRow("missile", Text("title_weapon"), Ink.Cyan).WithTip(Text("tip_weapon")).Out(out limit.stat),
                // Two levels of the weapon from one power-up.
                new Button(64, 60, static () => UIUpgradeShip.ClickTwinPower(IconPickUpgrade._index))
                {
                    new Label("x2", 22) { Outline = 3 }.At(14, -15).Out(out limit.lockTwinPower),
                }
                    .Pin(0, 0.5f).At(10, 0),
                new StatRow("evolve", "", Ink.Purple, unit: "stone").At(0, -68).Out(out screen.stoneEvolve),
                new Button(470, 60, screen.ClickShowEvolveRank).WithTip("").Pin(0, 0.5f).At(16, -68).Out(out screen.evolveTip),
                new Label(Text("txt_evolve_opens", SyncDataUtil.LEVEL_EVOLVE_OPEN), 24, Ink.Faint).At(0, -68).Out(out screen.evolveLocked),
                new SmallButton(Text("btn_evolve"), screen.ClickEvolve, 152, "purple").Breathing(0.03f).Pin(1, 0.5f).At(-18, -66).Hidden()
                    .Out(out screen.btnEvolve),
                new Badge(0, 30) { IsArrow = true }.Pin(1, 0.5f).At(-4, -48).Out(out screen.notiFullStone)),
            Bench.Buttons(
                new PriceButton(Text("btn_more_power"), power.ClickUpgrade, 384, 118, "gold", "bolt") { WhileHeld = power.GoOn }
                    .WithArrow(out power.noticeUpgrade).Out(out power.button),
                new PriceButton(Text("btn_promote"), screen.ClickPromotion, 384, 118, "purple", "evolve").Hidden().Out(out screen.btnPromtion),
                new PriceButton(Text("btn_better_weapon"), limit.ClickUpgrade, 278, 118, icon: "missile").WithArrow(out limit.noticeUpgrade)
                    .Out(out limit.button)),
        }.Out(out screen.uiMainUnlocked);
    }

    /// <summary>For a ship that can be bought: what it is like, and its price.</summary>
    static Sheet Offer(IconPickUpgrade hangar, UIUpgradeShip screen)
    {
        // The component that Ship made, not a new one, so the credit card and the price button
        // here work on the same purchase.
        var offer = hangar.upgradeUnlock;
        // Does the same as the try card at the ship's right. It needs no field, as nothing changes
        // it after this method.
        var trial = new SideButton(Text("btn_try"), hangar.TryNow, 278, 118, "play");
        trial.caption.Size = 36;
        // Hidden at first and kept as uiMainLocked, the counterpart of uiMainUnlocked from Levels.
        return new Sheet("For sale")
        {
            offer,
            Bench.Panel(
                new Label("", 28, Ink.Ice, Bench.PanelWidth - 80, 110, wrap: true).At(0, 46).Out(out screen.txtAbout),
                new ProgressBar(460, 0, Ink.Gold, 36, "").At(0, -50).Out(out offer.savings),
                new Label("", 24, Ink.Gold, Bench.PanelWidth - 80, 36).At(0, -91).Out(out screen.txtRequire)),
            Bench.Buttons(new PriceButton(Text("btn_buy"), offer.ClickUpgrade, 384, 118, "gold", "unlock").WithArrow(out offer.noticeUpgrade)
                .Out(out offer.button),
                trial),
        }.Hidden().Out(out screen.uiMainLocked);
    }

    static ScrollView List(IconPickUpgrade hangar)
    {
        // Adds the ships in order from 0, so that an item's place in hangar.spaceship is its
        // ship's number. The list is only added to, never emptied here, so a second call with the
        // same hangar would double the items.
        for (var ship = 0; ship < SyncDataUtil.MAX_SHIP; ship++)
            hangar.spaceship.Add(new UIItemSpaceship(ship, hangar.HandClickSpaceship));
        // Kept in srShipMenu as well as returned, so that the hangar can reach the strip later.
        return hangar.srShipMenu = Bench.Strip(hangar.spaceship);
    }

    /// <summary>
    /// A card that is not there is hidden, not left out, so the field it goes into is never null.
    /// </summary>
    static SideCard Way(string icon, string name, Action click, bool isThere) => new SideCard(icon, Text(name), click).Hidden(!isThere);
}
