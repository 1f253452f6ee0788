/*
 * Builds one canvas with the boss alarm, the level and wave banners, a line for the load status
 * and the boss's name. The WaveDisplay is created first, and the Out calls then store each part in
 * its fields while the tree is put together; NameBossView gets its label the same way. All labels
 * start empty and all parts but the boss's sheet start hidden, so whatever holds those references
 * must fill and show them.
 */
namespace Torvane;

/// <summary>What is written across the play field: the level, the waves, and the boss who comes.</summary>
static class BannerTemplates
{
    /// <summary>
    /// BossAbove places the boss's sheet, the skull and both hazard bands, so changing it moves
    /// them together.
    /// </summary>
    const float Above = 250, BossAbove = 70, BossHeight = 140;

    /// <summary>Over all blasts, and below what warns or can kill.</summary>
    internal const int Order = 29;

    /// <summary>How long the alarm lasts that announces a boss.</summary>
    internal const float AlarmTime = 3;

    /// <summary>Behind the words of a banner.</summary>
    internal const string Band = "Band";

    // They are hidden two seconds after they were shown.
    static readonly Clip unfold = new Clip("Show", 2)
        .Stretch("", (0, 0.7f, 0), (0.22f, 1, 1)).With(Ease.OutBack)
        .Fade("", (0, 0), (0.12f, 1), (1.72f, 1), (1.98f, 0));

    [Template("Battle/Banners")]
    static SceneObject Build()
    {
        // The gifts are made here because the same object is also placed in the wave banner below.
        var waves = new WaveDisplay { gifts = new(12) };
        return new Canvas("Banners", Order)
        {
            waves,
            Alarm(waves).Hidden().Out(out waves.alarm),
            Banner("Level",
                new Label("", 50, Ink.Ice, 640, 60) { Outline = 3, LetterSpacing = 4 }.At(0, 16).Out(out waves.txtLevel),
                new Label("", 24, Ink.Gold, 640, 30) { Outline = 2, LetterSpacing = 6 }.At(0, -31).Out(out waves.txtMode))
                .Out(out waves.titleLevel),
            Banner("Wave",
                new Label("", 22, Ink.Cyan, 640, 28) { Outline = 2, LetterSpacing = 8 }.At(4, 34).Out(out waves.roundText),
                new Label("", 56, Ink.White, 640, 66) { Outline = 3, LetterSpacing = 2 }.At(0, -13).Out(out waves.waveText),
                waves.gifts.At(0, -118))
                .Out(out waves.titleWave),
            new Label("", 28, Ink.Ice) { Outline = 2.5f }.At(0, Above).Hidden().Out(out waves.loadStatusText),
            Boss().At(0, BossAbove),
        }.Host;
    }

    static Sheet Banner(string name, params Element[] texts)
    {
        // Both banners share the one unfold clip, which has faded them out by 1.98 s, just before
        // its end at 2.
        var banner = new Sheet(name) { new CanvasGroup(), new Animator { unfold }, new Image("ui/battle/banner").Named(Band).Fill() };
        foreach (var text in texts)
            banner.Add(text);
        return banner.Sized(720, 130).At(0, Above).Hidden();
    }

    /// <summary>
    /// The name starts at x = -720: 680 wide, it reaches from -1060 to -380, wholly left of the
    /// sheet's edge at -360, and stays out of view until it is moved.
    /// </summary>
    static Sheet Boss()
    {
        var view = new NameBossView();
        return new Sheet("Boss")
        {
            view,
            new SpriteRenderer("ui/battle/banner", "danger") { Size = new(720, BossHeight) },
            new Label("", 54, Ink.White, 680, 72) { Outline = 3.5f, OutlineColor = Color.Hex("#3A0418"), LetterSpacing = 3 }.At(-720, 0).Out(out view.nameBoss),
        }.Sized(720, BossHeight);
    }

    /// <summary>The edges of the field glow red three times, and two bands run across it, between which the boss is named.</summary>
    static Sheet Alarm(WaveDisplay waves)
    {
        const float Run = 144, Beat = AlarmTime / 3;
        // Half is 74, which centres the bands at 144 and -4, so each 16-high band overlaps the
        // boss's sheet (0 to 140) by 4.
        const float Half = BossHeight / 2 + 4;
        return new Sheet("Alarm")
        {
            new Animator
            {
                // The clip finds its targets by name, so "Light", "Upper" and "Lower" must match
                // the names given below. A beat is 1 s, with the glow peaking at 0.3, 1.3 and 2.3
                // s.
                new Clip("Alarm", AlarmTime)
                    .Fade("Light", (0, 0), (Beat * 0.3f, 0.5f), (Beat, 0.1f), (Beat * 1.3f, 0.5f), (Beat * 2, 0.1f), (Beat * 2.3f, 0.5f), (AlarmTime, 0))
                    .Move("Upper", (0, -Run, BossAbove + Half), (AlarmTime, Run, BossAbove + Half)).With(Ease.Linear)
                    .Move("Lower", (0, Run, BossAbove - Half), (AlarmTime, -Run, BossAbove - Half)).With(Ease.Linear)
                    .Fade("Upper", (0, 0), (0.2f, 1), (AlarmTime - 0.3f, 1), (AlarmTime, 0))
                    .Fade("Lower", (0, 0), (0.2f, 1), (AlarmTime - 0.3f, 1), (AlarmTime, 0)),
            },
            new Image("ui/battle/vignette", 720, 1280, Color.Hex("#FF1440")).Named("Light"),
            new Icon("skull", 110).At(0, BossAbove).Breathing(0.12f).Out(out waves.alarmSign),
            Hazard("Upper"),
            Hazard("Lower"),
        };

        // The extra Run on both sides keeps the field covered: 1008 wide and shifted by -144, a
        // band still ends at 360, the right edge.
        static Image Hazard(string name) => new Image("ui/battle/hazard", 720 + Run * 2, 16) { Kind = ImageKind.Tiled }.Named(name);
    }
}
