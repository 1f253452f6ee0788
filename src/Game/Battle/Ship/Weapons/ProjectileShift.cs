namespace Torvane;

/// <summary>A shot steps aside right after it has left, so that a stream of them is not one line.</summary>
public sealed class ProjectileShift : Component
{
    public float shiftAmount = 0.1f, delay = 0.02f;
    public bool random = true;                    // otherwise the sides take turns

    int lastShift;

    protected override void OnWake() => lastShift = Rand.Value > 0.5f ? 1 : -1;

    protected override void OnEnabled() => After(delay, Shift);

    public void Shift()
    {
        lastShift = random && Rand.Value > 0.5f ? lastShift : -lastShift;
        Transform.Position += Transform.Right * (shiftAmount * lastShift);
    }
}
