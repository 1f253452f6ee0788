/*
 * Shows the breath as two layered lines with particles, a glow at the mouth and a looping sound.
 * Make builds it switched off; whoever breathes calls Blow again and again, and each call puts off
 * the end a little. OnFrame swells and flickers the flame and switches the object off once the
 * calls stop, so no call to end it is needed.
 */
namespace Torvane;

/// <summary>The breath of ship 14 as it is seen and heard. It goes out by itself as soon as nobody breathes, whatever stopped that.</summary>
sealed class DrakeBreath : Component
{
    /// <summary>
    /// Blow must come again within AfterMoment, 0.16 s, or the breath goes out between two calls.
    /// </summary>
    const float AfterMoment = 0.16f, Reach = 1400, Mouth = 74;
    const int Steps = 40; // its picture widens with it

    static readonly Look light = new() { Additive = 1 };

    readonly LineRenderer flame = new("bullets/ship14-breath", 1)
    {
        InWorld = false, TextureLength = 420, ScrollSpeed = 3.4f, Order = -1, Look = light, RoundEnds = false,
    };
    readonly LineRenderer heart = new("engine/beam", 1) { InWorld = false, TextureLength = 300, ScrollSpeed = 5, Order = 0, Look = light, RoundEnds = false };
    readonly Particles tongues = Rising("engine/glow", 90, (0.35f, 0.75f), 1.1f), sparks = Rising("engine/spark", 60, (0.08f, 0.2f), 1.8f);
    readonly SpriteRenderer muzzle = new("engine/glow") { Look = light, Order = 5 }, flare = new("engine/flare") { Look = light, Order = 6 };

    double litUntil;
    float width, grown;

    public static DrakeBreath Make()
    {
        var breath = new DrakeBreath();
        breath.flame.Widths = breath.heart.Widths = new() { { 0, 0.22f }, { 0.05f, 0.7f }, { 0.16f, 1 }, { 1, 1.25f } };
        // The new object needs no variable, as it is reached through breath.Host. It starts
        // inactive, so neither sound nor frames run before the first Blow.
        _ = new SceneObject("Breath", at: new(0, Mouth), active: false)
        {
            breath, breath.flame, new AudioSource { Clip = "Drake Fire", Loop = true, PlayOnEnabled = true, FadeIn = 0.05f, FadeOut = 0.3f },
            new SceneObject("Heart") { breath.heart },
            new SceneObject("Tongues", scale: 100) { breath.tongues }, new SceneObject("Sparks", scale: 100) { breath.sparks },
            new SceneObject("Muzzle") { breath.muzzle }, new SceneObject("Flare") { breath.flare },
        };
        // This gives 41 points, 35 units apart, from the mouth to Reach.
        for (var i = 0; i <= Steps; i++)
            breath.flame.Points.Add(new(0, Reach * i / Steps));
        // Both lines share one list of points, so moving a point moves it in both.
        breath.heart.Points = breath.flame.Points;
        return breath;
    }

    /// <param name="width">Of what it hurts, in units of the world.</param>
    public void Blow(Color color, float width)
    {
        litUntil = Time.Now + AfterMoment;
        this.width = width;
        flame.Color = muzzle.Color = color;
        // OnEnabled runs only when the object was off, so calls during a breath do not make it
        // swell anew.
        Host.SetActive(true);
    }

    protected override void OnEnabled()
    {
        grown = 0;
        tongues.Play();
        sparks.Play();
    }

    protected override void OnFrame()
    {
        const float Growing = 9;
        if (Time.Now > litUntil)
        {
            Host.SetActive(false);
            return;
        }
        // Each frame takes a share of what is left, 0.15 of it at 60 frames a second: fast at
        // first, then easing toward 1. Math.Min keeps a long frame from going past it.
        grown += (1 - grown) * Math.Min(1, Growing * Time.Delta);
        // Between 0.92 and 1.08, nearly seven times a second. The modulo is taken on the double,
        // before the cast, so a long running clock does not make it jerky.
        var flicker = 1 + 0.08f * MathF.Sin((float)(Time.Now * 43 % MathF.Tau));
        // A width of 0.5 gives 115 when fully grown, before flicker. The heart below stays steady
        // and about a third as wide.
        flame.Width = 230 * width * grown * flicker;
        heart.Width = 80 * width * grown;
        muzzle.Size = new(190 * grown * flicker);
        flare.Size = new(260 * grown * flicker, 90 * grown);
    }

    /// <summary>
    /// Speed is a factor on a range of 9 to 15: the tongues with 1.1 fly at 9.9 to 16.5, the sparks
    /// with 1.8 at 16.2 to 27.
    /// </summary>
    static Particles Rising(string picture, float rate, Between size, float speed) => new(picture)
    {
        PlayOnEnable = false, Rate = rate, From = Emitter.Cone(9), Lifetime = (0.35f, 0.6f), Speed = (9 * speed, 15 * speed),
        Size = size, Stretch = 0.05f, FaceWay = true, InWorld = false, Look = light, Order = 1,
        Sizes = new() { { 0, 0.4f }, { 1, 1.3f } }, Colors = new Gradient(Color.White, Color.Hex("#3F9CFF")).Fade((0, 0.5f), (1, 0)),
    };
}
