namespace Torvane;

/// <summary>Lags behind a point, even one that it hangs on.</summary>
public class LefpToPoint : Component
{
    const float Pace = 60;                        // the share is one of a frame of this pace

    public bool isLefp;
    public float speedLefp;                       // the share of the gap that it closes in a frame
    public Transform targetTranform;

    Vector2 at;

    protected override void OnEnabled() => at = targetTranform.Position;

    protected override void OnLateFrame()
    {
        if (!isLefp)
            return;
        at = Vector2.Lerp(at, targetTranform.Position, 1 - MathF.Pow(1 - Math.Clamp(speedLefp, 0, 1), Time.Delta * Pace));
        Transform.Position = at;
    }
}
