/*
 * Builds the barrier's gauge and hands its parts to the IGUIBarrier component that moves them. The
 * barrier's version decides the layout: a cloak gets a small charge bar at the right edge, while
 * the others get a centred panel that compares shield and damage. Both layouts create the same
 * parts, some of them hidden, so the component can set texts and segments without asking which
 * layout it has.
 */
namespace Torvane;

public partial class IGUIBarrier
{
    /// <summary>
    /// Shield and damage arrive in tenths, and one segment stands for one tenth, so another number
    /// of columns would show a wrong share.
    /// </summary>
    const int Columns = 10;

    [Template("WK/IGUIBarrier")]
    static SceneObject Build()
    {
        var ui = new IGUIBarrier
        {
            thinBarSprite = Atlas.Load("ui/battle/power-mark"), progShield = new(), progDamage = new(), progShieldFull = new(), prog = new(),
        };
        // The version is read while building, so a gauge that already stands keeps its layout if
        // the version changes.
        var isCloak = Version == Cloaks;
        var size = isCloak ? 32 : 40;
        var barrier = new Sheet("Barrier")
        {
            ui,
            new WKAttachTransform().Out(out ui.attachT),
            new Sheet("Container")
            {
                new Sheet("Comparison")
                {
                    // Later children lie over earlier ones, so the shield starts in front of the
                    // damage, until BringForward reorders them. A cloak gives the plain bar here a
                    // progress bar of its own, because Charge needs ui.prog for the bar that is
                    // seen.
                    new Image("ui/well", 300, 84).Out(out ui.bg),
                    Bar(ui.progShieldFull, Ink.Cyan.Fade(0.35f), out _),
                    Bar(ui.progDamage, Ink.Orange, out ui.progDamageSub, fromRight: IsFixed),
                    Bar(ui.progShield, Ink.Cyan, out var compared),
                    Bar(isCloak ? new() : ui.prog, Ink.Cyan, out var plain),
                    Segments(ui),
                    new Label("", 18) { Outline = 2 }.At(0, -28).Out(out ui.txtStats),
                    new Label("", 16, Ink.Orange).At(-110, -28).Hidden().Out(out ui.txtDamage),
                    new Label("", 18, Ink.Cyan) { Outline = 2 }.At(0, -28).Hidden().Out(out ui.txtShield),
                    new Image("ui/battle/power-arrow", 20, 20).At(168, 0).Out(out ui.imgArrow),
                }.Hidden(isCloak),
                isCloak ? Charge(ui.prog, out plain) : null,
                Sparks().Out(out ui.fxSuper),
                new Sheet("Sign")
                {
                    new CanvasGroup().Out(out ui.cgSign),
                    new Icon(isCloak ? "cloak" : "shield", size).Out(out ui.signSafe),
                    new Icon(isCloak ? "cloak" : "skull", size).Hidden().Out(out ui.signDanger),
                }.Sized(size, size).At(isCloak ? -94 : -172, 0),
            }.Sized(300, 84).Out(out ui.container),
        }.Sized(300, 84);
        // For a cloak, Charge has by now replaced the plain fill with its own, so the flash on a
        // growing shield tints the charge bar.
        ui.progShieldSub = Version == HoldsAfterHit ? compared : plain; // of the bar that is seen
        return (isCloak ? barrier.Pin(1, 0).At(-58, 24) : barrier.Pin(0.5f, 0).At(0, 60)).Host;
    }

    /// <summary>No damage ever comes to a cloak: a small bar tells all, over the power of the weapon.</summary>
    static Image Charge(WKProgressBar bar, out Image fill)
    {
        // The length is the image's fill amount here, whereas Bar scales a sheet; no second bar
        // lies behind it, so no thickness is needed.
        fill = bar.imgFill = new("ui/battle/fill", 142, 6, Ink.Cyan) { Kind = ImageKind.Filled, Amount = 0 };
        return new("ui/bar", 150, 14) { bar, fill };
    }

    /// <param name="thickness">As long as the bar is full. Where two lie on each other, the front one is thin.</param>
    static Sheet Bar(WKProgressBar bar, Color ink, out Image thickness, bool fromRight = false)
    {
        const float Width = 270, High = 10;
        // The sheet is scaled for the length and the image inside is filled vertically for the
        // thickness, so the two can change independently. The pin sets the end that stays put
        // while the sheet is scaled.
        var fill = new Sheet("Fill") { new Image(Picture.White, Width, High, ink) { Kind = ImageKind.Filled, Fill = FillKind.Vertical }.Out(out thickness) }
            .Sized(Width, High).Pin(fromRight ? 1 : 0, 0.5f);
        (bar.useScale, bar.tFill) = (true, fill.Transform);
        return new Sheet("Bar") { bar, fill }.Sized(Width, High).At(0, 24);
    }

    /// <summary>A super power comes out of the barrier.</summary>
    static Particles Sparks() => new("engine/star")
    {
        Bursts = [new(18)], From = Emitter.Box(260, 20), Speed = (60, 180), Drag = 2, Lifetime = (0.4f, 0.9f), Size = (14, 34),
        InWorld = false, Look = new() { Additive = 1 }, Colors = new Gradient(Color.White, Ink.Gold), Loop = false, PlayOnEnable = false,
    };

    /// <summary>Ten columns, each with a segment for the shield and one for the damage.</summary>
    static Row Segments(IGUIBarrier ui)
    {
        var row = new Row(4, 290, 22).At(0, 0);
        // The arrays share one index per column and need the same length, since IGUIBarrier runs
        // over bgBars and uses that index in the others.
        ui.bgBars = new Image[Columns];
        ui.cgBars = new CanvasGroup[Columns];
        ui.shieldBars = new Image[Columns];
        ui.damageBars = new Image[Columns];
        for (var i = 0; i < Columns; i++)
            row.Add(new Image(Picture.White, 24, 20, ui.enabledBarColor)
            {
                new CanvasGroup().Out(out ui.cgBars[i]),
                new Image(Picture.White, 22, 8, Ink.Cyan).At(0, 5).Out(out ui.shieldBars[i]),
                new Image(Picture.White, 22, 8, Ink.Orange).At(0, -5).Out(out ui.damageBars[i]),
            }.Out(out ui.bgBars[i]));
        return row;
    }
}
