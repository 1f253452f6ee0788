namespace Torvane;

public class WKRotationPair(float from, float to)
{
    public float from = from, to = to;
}

/// <summary>Turns its object from one local angle to another, by chance one of several pairs.</summary>
public class WKTweenRotation : Component
{
    /// <summary>Along the shorter way, or through every degree.</summary>
    public enum RotateMode { Fast, FullTurn }

    public float from, to;
    public float duration = 1;
    public Ease ease = Ease.Linear;
    public RotateMode rotateMode;
    public bool playOnEnable = true, fromStart = true;

    /// <summary>A faster animator makes the turn faster.</summary>
    public Animator relativeAnimSpeed;

    public List<WKRotationPair> randomPairs = [];
    public bool autoRandomize = true;             // a new pair with each play
    public bool procRandom = true;                // no pair comes again before all were there

    readonly List<WKRotationPair> currentPairs = [];
    Tween twn;

    public void Play()
    {
        if (relativeAnimSpeed is { Speed: 0 })
        {
            Log.Error("ERROR: Relative anim speed is zero, cannot divide.");
            return;
        }
        var curDuration = relativeAnimSpeed != null ? duration / relativeAnimSpeed.Speed : duration;
        if (autoRandomize)
            DrawPair();
        twn.Stop();
        if (fromStart)
            Transform.LocalRotation = from;
        twn = (rotateMode == RotateMode.Fast ? Transform.LocalTurnTo(to, curDuration) : Transform.SpinTo(to, curDuration)).With(ease);
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Play();
    }

    void DrawPair()
    {
        if (currentPairs.Count == 0)
            currentPairs.AddRange(randomPairs);
        if (currentPairs.Count == 0)
            return;
        var pair = currentPairs.GetRandomElement();
        (from, to) = (pair.from, pair.to);
        if (procRandom)
            currentPairs.Remove(pair);
    }
}
