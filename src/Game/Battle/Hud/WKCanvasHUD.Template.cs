/*
 * Builds the battle HUD as a tree of elements and hands the pieces to a WKCanvasHUD component.
 * Build creates that component first, because the helpers wire its click handlers and store their
 * elements in its fields through Out while the tree is being composed. Parts that appear only at
 * times start hidden or at alpha 0, and the component brings them up later. Progress bars are
 * linked both ways: the bar is a child of the tree, and its imgFill points at the picture that it
 * fills.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

static class WKCanvasHUDTemplate
{
    /// <summary>
    /// Shared by a slot, its background and both of its clocks, so that the radial fills cover the
    /// background exactly.
    /// </summary>
    const float SlotSize = 56;

    [Template("WK/CanvasHUD")]
    static SceneObject Build()
    {
        // Needed before the canvas below: the helpers read its defaults, such as swapToShipSkin,
        // and write to its fields.
        var hud = new WKCanvasHUD
        {
            bombSprites = Pictures(ITEM_BOMB, ITEM_BOMB_THUNDER, ITEM_BOMB_DRAGONFIRE),
            shieldSprites = Pictures(ITEM_SHIELD, ITEM_SHIELD_ICE, ITEM_SHIELD_FIRE, ITEM_SHIELD_LA),
            supportSprites = [Atlas.Load(Icon.PathOf("wing"))],
            shieldSound = GAMESTATE.SOUND_SHIELD_12,
        };
        return new Canvas("CanvasHUD", order: -1, layer: SortingLayers.Of("ui"))
        {
            hud,
            new Image(Picture.White, 1440, 2560, new(0, 0, 0, 0)).Out(out hud.imgScreenColor),
            Fuel(hud),
            Boosters(hud),
            Temperature(hud).Pin(0, 0.5f).At(18, 40),
            Speech(hud).At(0, 330),
            ExpertSlots(hud).Pin(1, 1).At(-20, -96),
            Swap(hud).Pin(1, 1).At(-20, -170).Out(out hud.swapShip),
            Strike("shield", Ink.Cyan).Out(out hud.fxAtkBlock),
            Strike("swords", Ink.Danger).Out(out hud.fxAtkTaken),
            Sparks(hud),
        }.Host;
    }

    /// <summary>
    /// Gives one icon for each kind in the order of the arguments, so bombSprites[1] is the icon of
    /// ITEM_BOMB_THUNDER.
    /// </summary>
    static Picture[] Pictures(params TypeRewardAll[] kinds) => [.. kinds.Select(static kind => RewardLook.Of(kind).Icon)];

    /// <summary>Light from the edges, and a sign: an attack of another player has come through, or it has not.</summary>
    static Sheet Strike(string icon, Color ink) => new Sheet("Strike")
    {
        new CanvasGroup(),
        new Animator { new Clip("Show", 1).Fade("", (0, 0), (0.08f, 1), (0.6f, 1), (1, 0)).Scale("Sign", (0, 1.8f), (0.2f, 1)) },
        new Image("ui/battle/vignette", 720, 1280, ink.Fade(0.45f)).Fill(),
        new Icon(icon, 110).Named("Sign").At(0, 210),
    }.Hidden();

    /// <summary>A boss has tried it, and sparks fly from above.</summary>
    static Element Sparks(WKCanvasHUD hud) => new Sheet("Sparks")
    {
        new Particles("engine/spark")
        {
            // One burst of 26 sparks for each call of Play. This sheet is not hidden as the
            // strikes are, so PlayOnEnable must stay off or the sparks would fly as soon as the
            // HUD appears.
            PlayOnEnable = false, Loop = false, Bursts = [new(26)], From = Emitter.Cone(70, 60),
            Lifetime = (0.4f, 0.8f), Speed = (300, 900), Size = (14, 34), Drag = 2, StartColor = Ink.Cyan,
            Colors = new() { { 0, Color.White }, { 1, Color.White.Fade(0) } }, InWorld = false,
        }.Out(out hud.fxAtkBlockBoss),
    }.Sized(10, 10).At(0, 430);

    /// <summary>In an event's trial: the ship with the look, or the one with the costume.</summary>
    static Button Swap(WKCanvasHUD hud)
    {
        const float Size = 84;
        var button = new Button(Size, Size, hud.OnClickSwapShip) { new Image("ui/glass", Size, Size) };
        // The HUD's fields count ships from zero, while these lookups and ItemManager count from
        // one: the defaults 12 and 1 become ships 13 and 2.
        var (ship, worn) = (hud.swapToShipSkin + 1, hud.swapToShipCostume + 1);
        // The order matters: OnClickSwapShip takes index 0 for the skin and index 1 for the
        // costume.
        var pictures = new[]
        {
            IconConfig.GetShipSkinSprite(ship, ItemManager.GetSpaceshipSkinIndex(ship)),
            IconConfig.GetShipCostumeSprite(worn, ItemManager.costumeTryNow.Costume),
        };
        hud.swapIcons = [.. pictures.Select(static picture => new Icon("ship", 64) { Picture = picture }.Host)];
        foreach (var icon in hud.swapIcons)
            button.Host.Add(icon);
        // Just one icon may be on, since OnClickSwapShip reads the state of the first and sets the
        // second to match. With the skin's icon on at the start, the first click changes to the
        // costume's ship.
        hud.swapIcons[1].SetActive(false);
        button.Add(new Icon("refresh", 30, Ink.Cyan).Pin(1, 0).At(4, -4));
        // Stays hidden unless OnBegin finds the try-out event running with this very pair of
        // ships.
        return button.Hidden();
    }

    /// <summary>Seconds of slow motion, over a cold light that closes in while it lasts.</summary>
    static Sheet Fuel(WKCanvasHUD hud)
    {
        // Made before the tree, which adds it as a child and writes its imgFill through Out; on a
        // null bar that write would throw.
        hud.progTimeFuel = new();
        // Two groups fade apart from each other: cgFuelBG sits inside the vignette and starts
        // unseen, cgFuel sits inside the bar and starts faint at 0.3. Neither shows until the
        // container itself is made active.
        return new Sheet("Fuel")
        {
            new Image("ui/battle/vignette", 720, 1280, Color.Hex("#1F8CFF")) { new CanvasGroup { Alpha = 0 }.Out(out hud.cgFuelBG) }.Fill(),
            new Image("ui/bar", 220, 20)
            {
                new CanvasGroup { Alpha = 0.3f }.Out(out hud.cgFuel),
                hud.progTimeFuel,
                new Image("ui/battle/fill", 212, 12, Ink.Cyan) { Kind = ImageKind.Filled }.Out(out hud.progTimeFuel.imgFill),
                new Icon("clock", 38).Pin(0, 0.5f).At(-24, 0),
            }.Pin(0.5f, 0).At(-80, 24),
        }.Hidden().Out(out hud.timeFuelContainer);
    }

    /// <summary>
    /// The three buttons begin in the docked column, and the floating row begins empty. Both are
    /// kept in fields so that the buttons can stand at the screen's edge or go with the ship.
    /// </summary>
    static Sheet Boosters(WKCanvasHUD hud)
    {
        // As with the fuel bar, this must exist before the tree below reaches into it.
        hud.progDragonfireBomb = new();
        var floating = new Row(14, 600, 100);
        floating.Rect.Pivot = new(0.5f, 0.12f); // turned on its side it stands as far to the left of the ship as to the right
        // The group lies on the outer sheet, so its alpha covers the docked buttons, the floating
        // row and the dragonfire bar together. The bar is hidden besides, and needs both alpha and
        // activation to be seen.
        return new Sheet("Boosters")
        {
            new CanvasGroup { Alpha = 0 }.Out(out hud.cgBoosters),
            new Column(12, 100, 320, VerticalAlign.Bottom)
            {
                new BoosterButton("bomb", Ink.Orange, Key.Space, clicked: hud.OnClickBomb).Out(out hud.btnBomb),
                new BoosterButton("wing", Ink.Gold, Key.F, clicked: hud.OnClickSupport).Out(out hud.btnSupport),
                new BoosterButton("shield", Ink.Cyan, Key.E, clicked: hud.OnClickShield).Out(out hud.btnShield),
            }.Pin(0, 0).At(16, 20).Out(out hud.dockedBoosters),
            floating.Out(out hud.floatingBoosters),
            new Image("ui/bar", 130, 20)
            {
                hud.progDragonfireBomb,
                new Image("ui/battle/fill", 122, 12, Ink.Orange) { Kind = ImageKind.Filled }.Out(out hud.progDragonfireBomb.imgFill),
                new Label("", 24, Ink.Orange) { Outline = 2.5f }.Pin(1, 0.5f).At(30, 0).Out(out hud.txtDragonfireBomb),
            }.Pin(0, 0).At(120, 30).Hidden(),
        };
    }

    /// <summary>Two thin glasses at the side of the field: heat, and the goo that sticks to the ship.</summary>
    static Row Temperature(WKCanvasHUD hud) => new Row(10, 90, 260)
    {
        new Sheet("Heat")
        {
            // Heat and goo have a group each, so either glass can fade in without the other.
            new CanvasGroup { Alpha = 0 }.Out(out hud.cgTemp),
            Glass(hud.colorTempNorm, out hud.imgTemp),
            new Icon("ui/round", 30).Pin(0.5f, 0).Out(out hud.imgTempEnd),
            new Label("50º", 22) { Outline = 2.5f }.Pin(0.5f, 1).At(0, 4).Out(out hud.txtTemp),
        }.Sized(36, 260),
        new Sheet("Goo")
        {
            new CanvasGroup { Alpha = 0 }.Out(out hud.cgGoo),
            Glass(Color.Hex("#A6F03C"), out hud.imgGoo),
            new Icon("hand", 40).Pin(0.5f, 1).At(0, 10).Breathing(0.15f).Hidden().Out(out hud.gooHint),
        }.Sized(36, 260),
    };

    /// <summary>
    /// Drawn lying down and then turned by 90 degrees, which is why the long side, 200, is given as
    /// the width. The fill is 8 smaller both ways, so that a rim of the frame shows around it.
    /// </summary>
    static Image Glass(Color ink, out Image fill) => new Image("ui/bar", 200, 22)
    {
        new Image("ui/battle/fill", 192, 14, ink) { Kind = ImageKind.Filled }.Out(out fill),
    }.Turned(90);

    /// <summary>
    /// One UI_Show takes 3 seconds at speed 1: in by 0.2, full until 2.6, gone at 3, and then
    /// Silent holds alpha 0. ShowDialog lowers dialogSpeed for long texts; at 0.5 the same clip
    /// lasts 6 seconds.
    /// </summary>
    static Panel Speech(WKCanvasHUD hud) => new Panel(560, 110)
    {
        new CanvasGroup(),
        new Animator
        {
            new Clip("Silent", 1, loop: true).Fade("", (0, 0)),
            new Clip("UI_Show", 3).Fade("", (0, 0), (0.2f, 1), (2.6f, 1), (3, 0)).Scale("", (0, 0.9f), (0.2f, 1)).Next("Silent"),
        }.Out(out hud.animDialog),
        new Label("", 26, Ink.Ice, 510, 90, wrap: true).Out(out hud.txtDialog),
    };

    static Row ExpertSlots(WKCanvasHUD hud)
    {
        // Stored as an array, so the slots that get their views below are the very objects that
        // the HUD keeps in expertItems.
        hud.expertItems =
        [
            .. Enumerable.Range(0, WKExpertItemManager.MAX_EQUIP_SLOTS).Select(static _ => new ExpertItemHUDSlot { prog = new(), progCooldown = new() }),
        ];
        var row = new Row(8, 140, 60);
        // ExpertSlot fills in the icon, the label and both bars' images, and returns a hidden
        // sheet; an unused slot therefore stays out of sight.
        foreach (var slot in hud.expertItems)
            row.Add(ExpertSlot(slot));
        return row;
    }

    /// <summary>A small round sign in a ring that runs down while the item works; it lies in the dark while it cannot.</summary>
    static Sheet ExpertSlot(ExpertItemHUDSlot slot) => new Sheet("Slot")
    {
        slot,
        new Image("ui/battle/booster", SlotSize, SlotSize),
        new Icon("star", 32).Out(out slot.icon),
        Clock("ui/battle/booster", Ink.Deep.Fade(0.8f), slot.progCooldown),
        Clock("ui/battle/ring", Ink.Cyan, slot.prog),
        new Label("", 16, Ink.Ice).Pin(0.5f, 0).At(0, -20).Hidden().Out(out slot.txtLabel),
    }.Sized(SlotSize, SlotSize).Hidden();

    static Image Clock(string picture, Color tint, WKProgressBar bar)
    {
        // The bar is put on the image and the image is given to the bar, so that progress set on
        // the bar shows as a radial sweep.
        bar.imgFill = new Image(picture, SlotSize, SlotSize, tint) { bar };
        (bar.imgFill.Kind, bar.imgFill.Fill) = (ImageKind.Filled, FillKind.Radial360);
        return bar.imgFill;
    }
}
