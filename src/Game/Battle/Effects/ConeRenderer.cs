namespace Torvane;

/// <summary>Shows a cone as a fan of light.</summary>
public sealed class ConeRenderer : Component
{
    const float Fade = 4;                         // a second

    public LineRenderer fan;                      // goes with its object
    public float radius = 1, angle = 45;

    /// <summary>It is seen only while somebody keeps drawing it anew.</summary>
    public bool whileScanning;

    float brightness;

    protected override void OnBegin()
    {
        brightness = fan.Color.A;
        DrawCone();
        if (whileScanning)
            fan.Color = fan.Color.Fade(0);
    }

    protected override void OnFrame()
    {
        if (whileScanning)
            fan.Color = fan.Color.Fade(Math.Max(0, fan.Color.A - Fade * brightness * Time.Delta));
    }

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
        fan.Widths ??= new() { { 0, 0 }, { 1, 1 } };
        if (whileScanning)
            fan.Color = fan.Color.Fade(Math.Min(brightness, fan.Color.A + 2 * Fade * brightness * Time.Delta));
    }
}
