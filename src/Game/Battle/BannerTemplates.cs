/*
 * Builds one canvas out of nested sheets and labels. Build makes a WaveDisplay first, because
 * every Out call writes a finished label or sheet into one of its fields while the canvas is being
 * put together; Boss does the same with a NameBossView of its own. Level and wave both come from
 * Banner and play the same clip.
 */
namespace Torvane;

/// <summary>What is written across the play field: the level, the waves, and the boss who comes.</summary>
static class BannerTemplates
{
    /// <summary>
    /// Measured to the middle of a sheet. A banner at 250 is 130 high and reaches down to 185; the
    /// boss's strip at 112 is 110 high and reaches up to 167, so the two don't overlap.
    /// </summary>
    const float Above = 250, BossAbove = 112;

    // They are hidden two seconds after they were shown.
    static readonly Clip unfold = new Clip("Show", 2)
        .Stretch("", (0, 0.7f, 0), (0.22f, 1, 1)).With(Ease.OutBack)
        .Fade("", (0, 0), (0.12f, 1), (1.72f, 1), (1.98f, 0));

    [Template("Battle/Banners")]
    static SceneObject Build()
    {
        var waves = new WaveDisplay();
        return new Canvas("Banners", order: -2, layer: SortingLayers.Of("ui"))
        {
            waves,
            Banner("Level",
                new Label("", 50, Ink.Ice, 640, 60) { Outline = 3, LetterSpacing = 4 }.At(0, 16).Out(out waves.txtLevel),
                new Label("", 24, Ink.Gold, 640, 30) { Outline = 2, LetterSpacing = 6 }.At(0, -31).Out(out waves.txtMode))
                .Out(out waves.titleLevel),
            Banner("Wave",
                new Label("", 22, Ink.Cyan, 640, 28) { Outline = 2, LetterSpacing = 8 }.At(4, 34).Out(out waves.roundText),
                new Label("", 56, Ink.White, 640, 66) { Outline = 3, LetterSpacing = 2 }.At(0, -13).Out(out waves.waveText))
                .Out(out waves.titleWave),
            new Label("", 28, Ink.Ice) { Outline = 2.5f }.At(0, Above).Hidden().Out(out waves.loadStatusText),
            Boss().At(0, BossAbove),
        }.Host;
    }

    static Sheet Banner(string name, Label above, Label below) => new Sheet(name)
    {
        new CanvasGroup(),
        new Animator { unfold },
        new Image("ui/battle/banner").Fill(),
        above,
        below,
    }.Sized(720, 130).At(0, Above).Hidden();

    /// <summary>
    /// The name, 640 wide, starts at -720 and so ends at -400, outside the strip, whose left edge
    /// is at -360.
    /// </summary>
    static Sheet Boss()
    {
        var view = new NameBossView();
        return new Sheet("Boss")
        {
            view,
            new SpriteRenderer("ui/battle/banner", "danger") { Size = new(720, 110) },
            new Label("", 40, Ink.White, 640, 56) { Outline = 3, OutlineColor = Color.Hex("#3A0418"), LetterSpacing = 2 }.At(-720, 0).Out(out view.nameBoss),
        }.Sized(720, 110);
    }
}
