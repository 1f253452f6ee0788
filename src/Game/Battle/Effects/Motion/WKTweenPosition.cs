namespace Torvane;

/// <summary>Moves its object from one local place to another.</summary>
public class WKTweenPosition : WKTweener
{
    /// <summary>The first start takes the place found there as <see cref="from"/>; what is set later counts.</summary>
    public Vector2 from, to;
    public bool resetOnEnable, playOnAwake;
    public int repeats;                           // -1 never ends; there and back, each way counts
    public bool isPingPong;
    public Ease ease = Ease.Linear;
    public float delay;

    Tween twn;
    bool isFromSet;

    public override void PlayForward(bool reset)
    {
        if (!isFromSet)
            (from, isFromSet) = (Transform.LocalPosition, true);
        twn.Stop();
        if (reset)
            Transform.LocalPosition = from;
        Run(Move());
    }

    /// <summary>A start that still waits goes ahead.</summary>
    public override void Stop() => twn.Stop();

    protected override void OnEnabled()
    {
        if (resetOnEnable)
            Transform.LocalPosition = from;
        if (playOnAwake)
            PlayForward(true);
    }

    IEnumerator<Wait> Move()
    {
        yield return delay;
        twn.Stop();
        twn = Transform.LocalMoveTo(to, duration).With(ease);
        if (isPingPong)
            twn.BackAndForth(repeats == 0 ? 2 : repeats);
        else if (repeats != 0)
            twn.Loop(repeats);
    }
}
