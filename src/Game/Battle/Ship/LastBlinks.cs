/*
 * Dims and brightens all sprites and particles of a shield shortly before it ends. Callers
 * announce the end through Before or EndIn, or a shield with a fixed lasts starts its own
 * countdown when enabled.
 */
namespace Torvane;

/// <summary>What protects the ship for a while blinks three times before it goes.</summary>
public sealed class LastBlinks : Component
{
    const float Length = 1.8f, Dim = 0.2f;
    const int Blinks = 3;

    /// <summary>Where it always lasts the same time from when it is shown.</summary>
    public float lasts;

    readonly List<Look> looks = [];

    public static void Before(float seconds, SceneObject shield) => shield?.Get<LastBlinks>()?.EndIn(seconds);

    public void EndIn(float seconds)
    {
        // A newly announced end replaces the old one: the pending wait and the running blink must
        // both go first.
        HaltAll();
        Rest();
        Run(Blink(seconds - Length));
    }

    protected override void OnWake()
    {
        Dictionary<Look, Look> own = [];
        foreach (var sprite in Host.AllInChildren<SpriteRenderer>(inactive: true))
            sprite.Look = Own(sprite.Look);
        foreach (var effect in Host.AllInChildren<Particles>(inactive: true))
            effect.Look = Own(effect.Look);
        looks.AddRange(own.Values);

        // Tints a copy, so other objects with the same look do not blink along.
        Look Own(Look look) => own.TryGetValue(look ??= new(), out var copy) ? copy : own[look] = look.Copy();
    }

    protected override void OnEnabled()
    {
        if (lasts > 0)
            EndIn(lasts);
    }

    protected override void OnDisabled() => Rest();

    IEnumerator<Wait> Blink(float wait)
    {
        if (wait > 0)
            yield return wait;
        // Each way takes 1.8 / 3 / 2 = 0.3 seconds, and six ways end bright again.
        Tweens.Drive(this, 1, Dim, Length / Blinks / 2, Light).BackAndForth(2 * Blinks);
    }

    void Rest()
    {
        Tweens.Stop(this);
        Light(1);
    }

    void Light(float share)
    {
        foreach (var look in looks)
            look.Tint = Color.White.Fade(share);
    }
}
