namespace Torvane;

public partial class IGUIBarrier
{
    const int Columns = 10;

    [Template("WK/IGUIBarrier")]
    static SceneObject Build()
    {
        var ui = new IGUIBarrier
        {
            thinBarSprite = Atlas.Load("ui/battle/power-mark"), progShield = new(), progDamage = new(), progShieldFull = new(), prog = new(),
        };
        var barrier = new Sheet("Barrier")
        {
            ui,
            new WKAttachTransform().Out(out ui.attachT),
            new Sheet("Container")
            {
                new Image("ui/well", 300, 84).Out(out ui.bg),
                Bar(ui.progShieldFull, Ink.Cyan.Fade(0.35f), out _),
                Bar(ui.progDamage, Ink.Orange, out ui.progDamageSub, fromRight: IsFixed),
                Bar(ui.progShield, Ink.Cyan, out var compared),
                Bar(ui.prog, Ink.Cyan, out var plain),
                Sparks().Out(out ui.fxSuper),
                Segments(ui),
                new Label("", 18) { Outline = 2 }.At(0, -28).Out(out ui.txtStats),
                new Label("", 16, Ink.Orange).At(-110, -28).Hidden().Out(out ui.txtDamage),
                new Label("", 18, Ink.Cyan) { Outline = 2 }.At(0, -28).Hidden().Out(out ui.txtShield),
                new Sheet("Sign")
                {
                    new CanvasGroup().Out(out ui.cgSign),
                    new Icon("shield", 40).Out(out ui.signSafe),
                    new Icon(Version == Cloaks ? "shield" : "skull", 40) { Tint = Version == Cloaks ? Ink.Dim : Ink.White }.Hidden().Out(out ui.signDanger),
                }.Sized(40, 40).At(-172, 0),
                new Image("ui/battle/power-arrow", 20, 20).At(168, 0).Out(out ui.imgArrow),
            }.Sized(300, 84).Out(out ui.container),
        }.Sized(300, 84).Pin(0.5f, 0).At(0, 60);
        ui.progShieldSub = Version == HoldsAfterHit ? compared : plain; // of the bar that is seen
        return barrier.Host;
    }

    /// <param name="thickness">As long as the bar is full. Where two lie on each other, the front one is thin.</param>
    static Sheet Bar(WKProgressBar bar, Color ink, out Image thickness, bool fromRight = false)
    {
        const float Width = 270, High = 10;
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
