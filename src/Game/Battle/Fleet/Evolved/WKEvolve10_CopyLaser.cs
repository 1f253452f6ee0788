namespace Torvane;

/// <summary>The second pair of beams of the evolved ship 10 is as thick as the first.</summary>
public sealed class WKEvolve10_CopyLaser : Component
{
    public LineRenderer toLR, fromLR;

    protected override void OnFrame()
    {
        fromLR = Player.Instance?.lazeMainLeft10;
        if (fromLR != null && toLR.Width != fromLR.Width)
            toLR.Width = fromLR.Width;
    }
}
