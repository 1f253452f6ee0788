namespace Torvane;

/// <summary>Moves a thing to and fro along one line until it is told to stop. A thing is shaken by one controller at a time.</summary>
public sealed class ShakingController : Component
{
    static readonly List<Transform> targets = [];

    public Vector2 direction = new(0, 1);
    public Transform target; // the main camera where none is set
    public float gap = 0.02f;
    public float distance = 0.05f;
    public bool isUp;
    public Vector2 oriPos;

    public void Play()
    {
        if (target == null)
        {
            target = Camera.Main.Transform;
            oriPos = target.Position;
        }
        if (targets.AddDistinct(target))
            Run(Shake());
    }

    public void Stop()
    {
        if (target == null || !targets.Remove(target))
            return;
        HaltAll();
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
