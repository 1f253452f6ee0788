namespace Torvane;

/// <summary>A beam that hurts what it touches, with thinner ones around it.</summary>
[StandIn]
public partial class LineLaser : Component
{
    /// <summary>A stronger beam shows its picture longer.</summary>
    public void ScaleTexture(float level) { }

    /// <summary>How far the thinner beams swing to each side.</summary>
    public void SetArc(float reach) { }

    public void ShowSubBeams(int count) { }
}
