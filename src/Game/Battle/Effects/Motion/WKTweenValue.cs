/*
 * Play stops the running tween, sets the starting value if useFrom asks for it, and runs a new
 * one; the subclasses supply Set and Start for scale and sprite alpha. Enabling calls it when
 * playOnEnable is set, after the subclass has made sure of its target.
 */
namespace Torvane;

/// <summary>What the tweens of one value have in common: where from, where to, how often, and whether they start by themselves.</summary>
public abstract class WKTweenValue<T> : Component
{
    public T from, to;
    public bool useFrom;
    public float duration = 1;
    public Ease ease;
    public int loops;                             // -1 never ends
    public bool pingPong;
    public bool playOnEnable;
    public Action onComplete;

    Tween twn;

    public void Play()
    {
        twn.Stop();
        if (useFrom)
            Set(from);
        twn = Start().With(ease).Then(onComplete);
        if (pingPong)
            twn.BackAndForth(loops);
        else
            twn.Loop(loops);
    }

    /// <summary>
    /// The new goal stays in the field, so later plays without an argument go there too.
    /// </summary>
    public void Play(T to)
    {
        this.to = to;
        Play();
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    protected abstract void Set(T value);

    protected abstract Tween Start();
}

public class WKTweenScale : WKTweenValue<Vector2>
{
    public Transform target;
    public bool resetToFromOnEnable;

    public WKTweenScale() => to = Vector2.One;

    protected override void OnEnabled()
    {
        // Has to come before the base call, which may Play and so use target.
        target ??= Transform;
        base.OnEnabled();
        // Comes after any Play above, and applies even when useFrom is false.
        if (resetToFromOnEnable)
            Set(from);
    }

    protected override void Set(Vector2 value) => target.LocalScale = value;

    protected override Tween Start() => target.ScaleTo(to, duration);
}

public class WKTweenFadeSprite : WKTweenValue<float>
{
    public SpriteRenderer target;

    /// <summary>
    /// The goal stays at 0, so by default it fades out in half a second.
    /// </summary>
    public WKTweenFadeSprite() => (from, duration) = (1, 0.5f);

    protected override void OnEnabled()
    {
        target ??= Get<SpriteRenderer>();
        base.OnEnabled();
    }

    protected override void Set(float value) => target.Alpha = value;

    protected override Tween Start() => target.FadeTo(to, duration);
}
