/*
 * Puts together the object tree of the barrier gauge in code and wires it to the component. The
 * component is made first, and each part is stored in one of its fields as it is created. Bar
 * makes the four filled strips and Segments the ten columns; both write into the same component.
 */
namespace Torvane;

public partial class IGUIBarrier
{
    const int Columns = 10;

    /// <summary>
    /// The four progress bars are made with the component because Bar takes them as arguments while
    /// the tree is being built. All four strips lie at the same height, one over another. The
    /// damage and shield texts and the skull begin hidden.
    /// </summary>
    [Template("WK/IGUIBarrier")]
    static SceneObject Build()
    {
        var ui = new IGUIBarrier { thinBarSprite = Atlas.Load("ui/battle/power-mark"), progShield = new(), progDamage = new(), progShieldFull = new(), prog = new() };
        return new Sheet("Barrier")
        {
            ui,
            new WKAttachTransform().Out(out ui.attachT),
            new Sheet("Container")
            {
                new Image("ui/well", 300, 84).Out(out ui.bg),
                Bar("Full", ui.progShieldFull, Ink.Cyan.Fade(0.35f), 24, out _),
                Bar("Damage", ui.progDamage, Ink.Orange, 24, out ui.progDamageSub),
                Bar("Shield", ui.progShield, Ink.Cyan, 24, out ui.progShieldSub),
                Bar("Plain", ui.prog, Ink.Cyan, 24, out _),
                Segments(ui),
                new Label("", 18) { Outline = 2 }.At(0, -28).Out(out ui.txtStats),
                new Label("", 16, Ink.Orange).At(-110, -28).Hidden().Out(out ui.txtDamage),
                new Label("", 16, Ink.Cyan).At(110, -28).Hidden().Out(out ui.txtShield),
                new Sheet("Sign")
                {
                    new CanvasGroup().Out(out ui.cgSign),
                    new Icon("shield", 40).Out(out ui.signSafe),
                    new Icon("skull", 40).Hidden().Out(out ui.signDanger),
                }.Sized(40, 40).At(-172, 0),
                new Image("ui/battle/power-arrow", 20, 20).At(168, 0).Out(out ui.imgArrow),
            }.Sized(300, 84).Out(out ui.container),
        }.Sized(300, 84).Pin(0.5f, 0).At(0, 60).Host;
    }

    /// <summary>
    /// The progress component sits on the very image that it fills. That image is also handed out
    /// as sub, so imgFill and sub are one object and a change to either shows on both.
    /// </summary>
    static Image Bar(string name, WKProgressBar bar, Color ink, float y, out Image sub)
    {
        var fill = new Image("ui/battle/fill", 270, 10, ink) { Kind = ImageKind.Filled }.Named(name).At(0, y);
        bar.imgFill = fill;
        fill.Add(bar);
        sub = fill;
        return fill;
    }

    /// <summary>Ten columns, each with a segment for the shield and one for the damage.</summary>
    static Row Segments(IGUIBarrier ui)
    {
        // Ten columns of 24 with nine gaps of 4 take 276 of the 290.
        var row = new Row(4, 290, 22).At(0, 0);
        // The arrays must exist before the loop, since each column is stored straight into its
        // element. One index means the same column in all four.
        ui.bgBars = new Image[Columns];
        ui.cgBars = new CanvasGroup[Columns];
        ui.shieldBars = new Image[Columns];
        ui.damageBars = new Image[Columns];
        // The shield segment covers 1 to 9 above the middle and the damage segment 1 to 9 below
        // it, which leaves a gap of 2 inside a column 20 high.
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
