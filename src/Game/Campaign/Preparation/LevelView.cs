/*
 * Draws a preview of one level inside a framed window. The constructor adds what stays: the dark
 * strip at the foot and the caller's rewards. Show can be called again and again; each call drops
 * the last scene and builds a new one from the level's LevelOutlook and Region, with either the
 * boss or up to MostFoes enemies. A level without waves shows the sky alone.
 */
namespace Torvane;

/// <summary>A window onto a level: the sky over it, and who waits there. The boss stands alone; of the others the newest come first.</summary>
public sealed class LevelView : Image
{
    const float Width = 580, Height = 180, Edge = 4, Globe = 250, Strip = 62;
    const int MostFoes = 4;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>What the level pays, at the foot of the window.</summary>
    public Row rewards;

    /// <summary>
    /// The root of the scene that Show built last, null before the first call; all that depends on
    /// the level hangs under it.
    /// </summary>
    SceneObject sight;

    LevelView() { }

    public LevelView(Row rewards) : base("ui/well", Width, Height)
    {
        var foot = new Image(Picture.White, Width - 2 * Edge, Strip, Ink.Deep.Fade(0)) { Foot = Ink.Deep.Fade(0.85f) }.Pin(0.5f, 0).At(0, Edge);
        Add(foot);
        Add(rewards.Pin(1, 0).At(-20, 10).Out(out this.rewards));
    }

    public void Show(int level)
    {
        if (sight != null)
            sight.DestroyNow();
        var outlook = LevelOutlook.Of(level);
        var region = Region.OfLevel(level);
        var window = new Sheet("Sight")
        {
            new ClipBox { Shape = Atlas.Load("map/window") },
            new Image(Picture.White, Width, Height, region.light.Fade(0.35f)) { Foot = region.otherLight.Fade(0.2f) },
            new Image("engine/glow", 460, 460, region.light.Fade(0.7f)) { Look = light }.At(-150, 50),
            new Image("engine/glow", 420, 420, region.otherLight.Fade(0.6f)) { Look = light }.At(190, -40),
            new Image("ui/stars", 512, 512),
            new Image(region.sights[0].world.Picture(Globe)).At(196, 34),
        };
        ((RectTransform)window.Transform).Fill(Edge, Edge, Edge, Edge);
        if (outlook.Boss != null)
            ShowBoss(window, outlook.Boss, level);
        else
            ShowFoes(window, outlook, region);
        sight = window.Host;
        Add(sight);
        // The scene is added after the strip and the rewards, so it has to move to the first place
        // among the children to lie behind them.
        sight.Transform.SiblingIndex = 0;
    }

    static void ShowBoss(Sheet window, string boss, int level)
    {
        window.Add(new Image("engine/glow", 380, 260, Color.Hex("#FF2A6A").Fade(0.5f)) { Look = light }.At(-150, 0));
        window.Add(Portrait.OfBoss(boss, 250, 158).At(-150, 0));
        window.Add(new Ribbon(Text("btn_boss")).Pin(0, 1).At(290, -16));
        // Rounds up, so that all levels of a stretch share the number of the boss at its end: if
        // BossEvery were 5, levels 6 to 10 would give 2.
        window.Add(new Label(Text("txt_boss_name" + (level + LevelManager.BossEvery - 1) / LevelManager.BossEvery),
            30, width: 264, height: 42, align: Align.Left)
        { Outline = 2.5f }.Pin(0, 1).At(292, -60));
    }

    static void ShowFoes(Sheet window, LevelOutlook outlook, Region region)
    {
        const float First = 138, Others = 92, Gap = 12;
        // The left edge of the next portrait, measured from the window's middle: it starts at 18 -
        // 290 = -272, and a new foe moves it by 138 + 12 to -122.
        var x = 18 - Width / 2;
        for (var i = 0; i < Math.Min(MostFoes, outlook.Foes.Length); i++)
        {
            // Foes are sorted by first level, latest first, so the new ones are exactly the first
            // New entries.
            var isNew = i < outlook.New;
            var size = isNew ? First : Others;
            var foe = Portrait.OfEnemy(outlook.Foes[i], size, size * 0.86f, region).At(x + size / 2, isNew ? -4 : 14);
            // Each portrait takes 0.17 longer than the one before, so they drift out of step.
            foe.Transform.LocalMoveYTo(foe.Transform.LocalPosition.Y + 7, 1.1f + i * 0.17f).With(Ease.InOutSine).BackAndForth().Unscaled();
            window.Add(foe);
            if (isNew)
                window.Add(new Ribbon(Text("txt_new"), "green").Scaled(0.75f).At(x + size / 2 - 28, 66));
            x += size + Gap;
        }
    }
}
