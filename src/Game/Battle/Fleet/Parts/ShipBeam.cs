namespace Torvane;

/// <summary>
/// A beam as the weapon of a ship: seen and heard while the weapon fires, and gone by itself as soon as it does not, whatever stopped it. The weapon does
/// the harm; this shows it.
/// </summary>
sealed class ShipBeam : Component
{
    const float AfterShot = 0.16f, Bend = 0.5f, HighestNote = 1.5f, Rise = 0.35f;

    static readonly Look light = new() { Additive = 1 };

    public LineLaser laser;

    /// <summary>Rises while it touches something.</summary>
    public AudioSource note;
    public Particles muzzle;

    double litUntil;

    /// <summary>Makes one and hangs it on the ship, dark.</summary>
    /// <param name="picture">Runs along it.</param>
    /// <param name="from">Where it leaves the ship, in the ship's units.</param>
    /// <param name="endless">It goes through everything.</param>
    public static ShipBeam Make(PlayerController gun, string picture, Sound note, Vector2 from, bool endless = false)
    {
        var line = new LineRenderer(picture, 1) { TextureLength = 2.4f, ScrollSpeed = 2.2f, Order = -2, Look = light, RoundEnds = false };
        var impact = endless ? null : Sparks("engine/spark", 60, 4);
        var beam = new ShipBeam
        {
            laser = new() { damagePerSecond = 0, line = line, impact = impact, mask = endless ? 0 : Layers.Mask(Layers.Enemy) },
            note = new() { Clip = note, Loop = true, PlayOnEnabled = true, FadeIn = 0.06f, FadeOut = 0.12f },
            muzzle = Sparks("engine/glow", 30, 0),
        };
        var host = new SceneObject("Beam", at: from, active: false) { beam, beam.laser, line, beam.note, new SceneObject("Muzzle") { beam.muzzle } };
        if (impact != null)
            host.Add(new SceneObject("Impact") { impact });
        gun.Host.Add(host);
        return beam;
    }

    /// <summary>The weapon has fired.</summary>
    /// <param name="strands">Thinner beams that swing about it; they only show how strong it is.</param>
    public void Light(Color color, float width, int strands = 0)
    {
        litUntil = Time.Now + AfterShot;
        laser.line.Color = color;
        laser.width = width;
        laser.SetArc(0.15f + 0.035f * strands);
        laser.ShowSubBeams(strands);
        muzzle.Transform.LocalScale = new(width);
        Host.SetActive(true);
    }

    protected override void OnEnabled()
    {
        note.Pitch = 1;
        muzzle.Play();
    }

    protected override void OnFrame()
    {
        if (Time.Now > litUntil)
        {
            Host.SetActive(false);
            return;
        }
        note.Pitch = laser.IsHit ? Math.Min(HighestNote, note.Pitch + Rise * Time.Delta) : Math.Max(1, note.Pitch - Bend * 4 * Time.Delta);
    }

    static Particles Sparks(string picture, float rate, float speed) => new(picture)
    {
        PlayOnEnable = false, Rate = rate, From = Emitter.Circle(0.08f), Lifetime = (0.12f, 0.3f),
        Speed = (speed * 0.3f, speed), Size = speed > 0 ? (0.08f, 0.16f) : (0.5f, 0.8f),
        Stretch = speed > 0 ? 0.12f : 0, FaceWay = speed > 0, Look = light, Order = speed > 0 ? 6 : -1, InWorld = speed > 0,
        Colors = new Gradient(Color.White, Color.Hex("#5FDCFF")).Fade((0, speed > 0 ? 0.9f : 0.3f), (1, 0)),
    };
}
