namespace Torvane;

/// <summary>Turns the colours of all sprites of its object, so that two of a kind can be told apart.</summary>
public sealed class ColorChange : Component
{
    /// <summary>Degrees on the colour circle.</summary>
    public float hue = 180;

    /// <summary>How much of that turn shows: 0 leaves the colours as they are.</summary>
    public float tolerance;

    /// <summary>0 is grey.</summary>
    public float saturation = 1;

    public void RefreshChildren()
    {
        foreach (var sprite in Host.AllInChildren<SpriteRenderer>(inactive: true))
            (sprite.OwnLook.Hue, sprite.OwnLook.Grey) = (hue / 360 * tolerance, 1 - saturation);
    }
}
