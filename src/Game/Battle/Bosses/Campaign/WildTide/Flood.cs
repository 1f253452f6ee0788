/*
 * Runs a timed hazard: Rise starts the routine Swell, which shows the marked zone, sends the water
 * up into it, holds it there and lets it sink again. Both scene objects join the host once, in
 * OnWake, and are then only switched on and off.
 */
namespace Torvane;

/// <summary>The lower half of the field goes under for a while. A line and the rising foam say so before.</summary>
sealed class Flood : Component
{
    const float Bottom = -6.9f, Top = -3.1f, Sign = 1.5f, Rising = 0.9f, Standing = 1.8f, Ebbing = 1.2f;
    const float Width = 7.6f, Depth = 3.4f, Foam = 0.35f;

    /// <summary>
    /// The sum of the waits in Swell, 1.5 + 0.9 + 1.8 + 1.2 = 5.4 seconds; the two have to change
    /// together.
    /// </summary>
    public const float Lasting = Sign + Rising + Standing + Ebbing;

    static readonly Color violet = Color.Hex("#F08AE8");

    /// <summary>
    /// The collider starts Foam below the picture's origin: at Top it reaches up to -3.45, while
    /// the mark reaches -3.1.
    /// </summary>
    readonly SceneObject water = new("Water", Layers.EnemyBullet, tag: "Ebull", active: false)
    {
        new BoxCollider(Width, Depth, new(0, -Depth / 2 - Foam)), new SpriteRenderer("bosses/tide-wave") { Order = 14 },
    };
    readonly SceneObject mark = new("Mark", Layers.EnemyBullet, at: new(0, Top - Depth / 2), tag: Warnings.Tag, active: false)
    {
        new BoxCollider(Width, Depth),
        new SpriteRenderer(Width, Depth, violet.Fade(0.12f)) { Order = -10 },
        new SceneObject("Line", at: new(0, Depth / 2))
        {
            new SpriteRenderer(Width, 0.05f, violet) { Order = 30 },
            new Animator { new Clip("Blink", 0.24f, loop: true).Fade("", (0, 0.9f), (0.12f, 0.25f), (0.24f, 0.9f)) },
        },
    };

    public void Rise() => Run(Swell());

    protected override void OnWake()
    {
        Host.Add(water);
        Host.Add(mark);
    }

    protected override void OnDisabled()
    {
        // A rise or an ebb may still be under way, and would go on moving the hidden water.
        Tweens.Stop(water.Transform);
        water.SetActive(false);
        mark.SetActive(false);
    }

    IEnumerator<Wait> Swell()
    {
        SoundManager.instance.PlaySoundFx("Charge Long");
        mark.SetActive(true);
        yield return Sign;
        water.Transform.Position = new(0, Bottom);
        water.SetActive(true);
        water.Transform.MoveYTo(Top, Rising).With(Ease.OutSine);
        SoundManager.instance.PlaySoundFx("Warp In");
        yield return Rising + Standing;
        mark.SetActive(false);
        water.Transform.MoveYTo(Bottom, Ebbing).With(Ease.InSine);
        yield return Ebbing;
        water.SetActive(false);
    }
}
