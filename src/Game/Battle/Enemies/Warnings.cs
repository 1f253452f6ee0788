namespace Torvane;

/// <summary>
/// Signs of what is about to hurt, all in one manner: a spot that beats, or a thin line that blinks. They do nothing to the ship; pilots that
/// play by themselves see them as the player does.
/// </summary>
static class Warnings
{
    /// <summary>On an area that is only a warning.</summary>
    public const string Tag = "mark";

    const int Beneath = -10;
    const float Thin = 0.3f;

    public static SceneObject Spot(float size, string name = "Mark") => new(name, Layers.EnemyBullet, tag: Tag, active: false)
    {
        new SpriteRenderer("effects/warning") { Size = new(size), Order = Beneath },
        new CircleCollider(size * 0.42f),
        Sign(),
        new Animator { new Clip("Beat", 0.4f, loop: true).Scale("", (0, 0.92f), (0.2f, 1.08f), (0.4f, 0.92f)) },
    };

    /// <summary>An enemy's beam from here down. Before it hurts, its lane blinks for some seconds, as wide as it will be.</summary>
    public static SceneObject Beam(float length, float warning)
    {
        const float Width = 0.7f, Blink = 0.24f;
        var color = Color.Hex("#FF6A8A");
        var beam = new SceneObject("Beam", Layers.EnemyBullet, turn: 180, tag: Tag, active: false)
        {
            new LineLaser { mask = Layers.Mask(Layers.Player), length = length, warning = warning, width = Width, color = color, order = 30 },
            new BoxCollider(0.5f, length, new(0, length / 2)),
            new AudioSource { Clip = "Beam Start", PlayOnEnabled = true, Volume = 0.7f },
        };
        if (warning > 0)
            beam.Add(new SceneObject("Lane", at: new(0, length / 2))
            {
                new SpriteRenderer(Width * 0.6f, length, color) { Order = 29 },
                new Animator
                {
                    new Clip("Warn", warning)
                        .Fade("", [.. Enumerable.Range(0, (int)(warning / Blink)).Select(static i => (i * Blink, i % 2 == 0 ? 0.4f : 0.12f)),
                            (warning - 0.02f, 0.5f), (warning, 0)]),
                },
            });
        return beam;
    }

    /// <param name="from">0 for a line to both sides, 0.5 for one that begins here and leads down.</param>
    /// <param name="width">Of what will come along it. Where that is wide, the lane is shown, too.</param>
    public static SceneObject Line(float length, Color color, float from = 0, float width = Thin)
    {
        (float, float)[] blink = [(0, 0.9f), (0.12f, 0.25f), (0.24f, 0.9f)];
        var line = new SceneObject("Line", at: new(0, -length * from))
        {
            new SpriteRenderer(0.05f, length, color) { Order = 30 },
            new SceneObject("Heart") { new SpriteRenderer(0.02f, length, Color.White) { Order = 31 } }, // red alone is dark to some eyes
            new Animator { new Clip("Blink", 0.24f, loop: true).Fade("", blink).Fade("Heart", blink) },
        };
        if (width > Thin)
            line.Add(new SceneObject("Lane") { new SpriteRenderer(width, length, Color.Lerp(color, Color.White, 0.25f).Fade(0.2f)) { Order = 29 } });
        return new("Mark", Layers.EnemyBullet, tag: Tag, active: false) { new BoxCollider(width, length, new(0, -length * from)), Sign(), line };
    }

    /// <summary>Is heard when the sign is shown; several at once are one.</summary>
    static WKPlayAudioRemote Sign() => new() { playOnEnabled = true, se = new() { clips = ["Warning Tick"], pitchRange = new(1, 1), dupDelay = 0.1f } };

    /// <summary>The last moment of a sign: all that is about to burn begins to glow, and it is too late to cross it.</summary>
    /// <param name="seconds">Until it burns.</param>
    public static SceneObject Heat(float length, float width, float seconds, Color color) => new("Heat", Layers.EnemyBullet, tag: Tag, active: false)
    {
        new LastSign(),
        new BoxCollider(width, length),
        new SceneObject("Glow", turn: 90)
        {
            new SpriteRenderer("engine/beam") { Size = new(length * 1.1f, width * 1.8f), Color = color, Order = 14, Look = BossKit.Light },
            new Animator { new Clip("Swell", seconds).Fade("", (0, 0.3f), (seconds, 0.8f)).Stretch("", (0, 1, 0.2f), (seconds, 1, 1)) },
        },
    };

    /// <summary>Lays a line or an area that is 1 long between two places.</summary>
    public static void Span(Transform line, Vector2 from, Vector2 to)
    {
        line.Position = (from + to) / 2;
        line.Rotation = QorUtil.GetZangleFromTwoPosition(from, to);
        line.LocalScale = new(1, Vector2.Distance(from, to));
    }
}

/// <summary>Marks a sign that nobody flies through any more.</summary>
sealed class LastSign : Component;
