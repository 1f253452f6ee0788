namespace Torvane;

/// <summary>Lets something tremble as long as this is on. Nothing is shaken by two at once.</summary>
public sealed class WKAnimShake : Component
{
    static readonly HashSet<Transform> targets = [];

    public Transform target;
    public Vector2 direction = new(0, 1), oriPos; // where it rests
    public float distance = 0.05f, gap = 0.02f;   // seconds between two moves

    bool isUp, isShaking;

    protected override void OnEnabled()
    {
        isShaking = targets.Add(target);
        if (isShaking)
            Run(Shake());
    }

    protected override void OnDisabled()
    {
        if (!isShaking)
            return;
        targets.Remove(target);
        target.LocalPosition = oriPos;
    }

    IEnumerator<Wait> Shake()
    {
        while (true)
        {
            target.LocalPosition = oriPos + direction * (isUp ? distance : -distance);
            isUp = !isUp;
            yield return gap;
        }
    }
}
