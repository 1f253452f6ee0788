namespace Torvane;

/// <summary>Beams that turn with what they hang on. First a thin line, then light that kills.</summary>
static class LaserTemplates
{
    const int Order = 16;
    const float Length = 15;

    static readonly Look light = new() { Additive = 1 };

    static Color Hot => Color.Hex("#FF5A6A");

    /// <summary>One beam of a star.</summary>
    [Template("Bosses/BoxLaser")]
    static SceneObject BoxLaser()
    {
        var beam = Beam(0.6f);
        var painter = Painter();
        return new("BoxLaser") { new WKBoxLaser { line = beam.Get<LineRenderer>(), box = beam.Get<BoxCollider>(), painter = painter }, beam, painter };
    }

    /// <summary>Light that gathers where beams will begin.</summary>
    public static Particles Gathering(float from = 0.7f) =>
        new("engine/glow")
        {
            Rate = 24, From = Emitter.Circle(from, 1), Lifetime = 0.4f, Speed = -2.1f * from, Size = (0.2f, 0.4f), InWorld = false,
            Colors = new Gradient(Hot, Color.White).Fade((0, 0), (0.4f, 1), (1, 0.4f)), Look = light, Order = Order + 1,
        };

    /// <summary>What flares up at a muzzle while its beam burns.</summary>
    public static Particles Blaze() =>
        new("engine/flare")
        {
            Rate = 12, From = Emitter.Circle(0.12f), Lifetime = (0.15f, 0.25f), Speed = 0, Size = (1.9f, 2.8f), Angle = (0, 360),
            InWorld = false, Colors = new Gradient(Hot, Hot).Fade((0, 0.6f), (1, 0)), Look = light, Order = Order + 1,
        };

    /// <summary>A wheel of so many spokes; it turns with the object that it is put into.</summary>
    public static SceneObject Wheel(int spokes, float width, float from = 0)
    {
        var glow = new SceneObject("Charge") { Gathering() };
        var wheel = new SceneObject("Wheel") { new WKLaserWheel { charge = glow }, glow };
        for (var i = 0; i < spokes; i++)
            wheel.Add(new SceneObject("Spoke", turn: i * 360f / spokes) { new SceneObject("Place", at: new(0, from)) { Beam(width), Painter() } });
        return wheel;
    }

    /// <summary>One beam of a matrix, straight down.</summary>
    public static SceneObject MatrixBeam(float width)
    {
        SceneObject ray = Beam(width), line = Painter();
        var muzzle = new SceneObject("Muzzle", active: false)
        {
            new SpriteRenderer("engine/flare") { Size = new(1.2f), Color = Hot, Look = light, Order = Order + 1 },
        };
        return new("MatrixBeam", turn: 180) { new WKLaserMatrixBeam { ray = ray, laser = line, muzzle = muzzle }, ray, line, muzzle };
    }

    static SceneObject Beam(float width)
    {
        var line = new LineRenderer("engine/beam", width) { InWorld = false, TextureLength = 2, ScrollSpeed = 3, Color = Hot, Look = light, Order = Order };
        line.Set(default, new(0, Length));
        return new("Beam", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new BoxCollider(width * 0.5f, Length, new(0, Length / 2)), line, new AudioSource { Clip = "Beam Start", PlayOnEnabled = true, Volume = 0.8f },
        };
    }

    static SceneObject Painter()
    {
        var line = Warnings.Line(Length, Hot, -0.5f);
        line.Name = "LaserPainter";
        return line;
    }
}
