/*
 * Builds the strip out of a mark, a fire and three sheets of light, and lets one clip, "Burn", run
 * them all on one clock. The mark shows from due until warning, the fire from warning until end,
 * and the light fades during the afterglow. AutoDisable has the length of the clip, so the strip
 * goes when the clip is over.
 */
namespace Torvane;

/// <summary>A strip from the top of the field to its bottom that is shown, lights up when it is next, and burns.</summary>
static class BurningStrip
{
    const float Height = 16, Rim = 0.08f, Afterglow = 0.3f, Last = 2.2f;

    /// <summary>Hidden at first. Shown, it goes off once and hides again.</summary>
    public static SceneObject Make(float width, float warning, float burning, Color light)
    {
        var end = warning + burning;
        // The mark comes 2.2 seconds before the fire: a warning of 3 puts it at 0.8. A short
        // warning, such as 1, would give a time below 0, so it is held at 0.05, just after the
        // clip's first key.
        var due = Math.Max(0.05f, warning - Last);
        var mark = new SceneObject("Mark", Layers.EnemyBullet, tag: Warnings.Tag) { new BoxCollider(width, Height) };
        var rays = new Particles("engine/glow")
        {
            Rate = 26 * width, From = Emitter.Box(width - 0.3f, Height), Lifetime = (0.3f, 0.6f), Speed = 0,
            Gravity = new(0, -9), Size = (0.1f, 0.22f), Stretch = 0.12f, FaceWay = true, Prewarm = true,
            Colors = new Gradient(Color.White, light).Fade((0, 0), (0.3f, 0.8f), (1, 0)), Look = BossKit.Light, Order = Night.Order + 2,
        };
        var roar = new AudioSource { Volume = 0.7f, FadeOut = 0.2f };
        // The fire's collider is 0.1 narrower on each side than the mark's, so the outermost edge
        // is marked but does not burn.
        var fire = new SceneObject("Fire", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new BoxCollider(width - 0.2f, Height), rays, roar, new WKMergedMusic { acHeader = "Beam Start", acBody = "Beam", aSrc = roar },
        };
        // The clip finds its parts by these names, so a name changed here must change there too.
        // With a warning of 3 and a burning of 2, the fire lasts from 3 to 5 and the strip hides
        // at 5.3.
        return new("Strip", active: false)
        {
            mark, fire, Sheet("Light", 0, width), Sheet("Left", -width / 2, Rim), Sheet("Right", width / 2, Rim),
            new Animator
            {
                new Clip("Burn", end + Afterglow).Show("Mark", (0, false), (due, true), (warning, false))
                    .Show("Fire", (0, false), (warning, true), (end, false))
                    .Fade("Light", (0, 0), (due + 0.1f, 0.04f), (due + 0.4f, 0.2f), (warning - 0.1f, 0.3f),
                    (warning + 0.08f, 0.9f), (warning + 0.2f, 0.6f), (end - 0.2f, 0.6f), (end + Afterglow, 0))
                    .Fade("Left", (0, 0), (0.2f, 0.9f), (end, 0.9f), (end + Afterglow, 0))
                    .Fade("Right", (0, 0), (0.2f, 0.9f), (end, 0.9f), (end + Afterglow, 0)),
            },
            new AutoDisable { lifeTime = end + Afterglow },
        };

        SceneObject Sheet(string name, float x, float wide) => new(name, at: new(x, 0))
        {
            new SpriteRenderer(wide, Height, light.Fade(0)) { Look = BossKit.Light, Order = Night.Order + 1 },
        };
    }
}
