namespace Torvane;

/// <summary>Colours for a whole group: degrees on the colour circle, how much of that turn shows, and how much colour is left.</summary>
public sealed class WKColorChangePreset
{
    public float hue = 360, tol = 1, sat = 1;
}
