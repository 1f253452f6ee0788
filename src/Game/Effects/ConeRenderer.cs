namespace Torvane;

/// <summary>Shows a cone as a fan of light.</summary>
public sealed class ConeRenderer : Component
{
    public LineRenderer fan;                      // goes with its object
    public float radius = 1, angle = 45;

    protected override void OnBegin() => DrawCone();

    public void UpdateConeProperties(float newAngle, float newRadius)
    {
        (angle, radius) = (newAngle, newRadius);
        DrawCone();
    }

    /// <summary>A line of which the far end is as wide as the cone there.</summary>
    public void DrawCone()
    {
        fan.InWorld = fan.RoundEnds = false;
        fan.Set(default, new(0, radius));
        fan.Width = 2 * radius * MathF.Tan(angle / 2 * MathF.PI / 180);
        fan.Widths = new() { { 0, 0 }, { 1, 1 } };
    }
}
