namespace Torvane;

/// <summary>What waits makes a small gesture now and then. Its clips "Gesture0", "Gesture1" and "Gesture2" lead back to "Idle".</summary>
public sealed class IdleGestures : WKRandomAnim
{
    double next;

    public IdleGestures() => (prefix, variants, curLoops) = ("Gesture", 3, int.MaxValue);

    protected override void OnFrame()
    {
        if (anim is not { State: "Idle" })
            next = 0;
        else if (next == 0)
            next = Time.Now + Rand.Looks.Range(8, 14f);
        else if (Time.Now >= next)
            PlayNext();
    }
}
