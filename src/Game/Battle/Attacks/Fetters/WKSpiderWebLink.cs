namespace Torvane;

/// <summary>The strands between a web and the ship.</summary>
public class WKSpiderWebLink : Component
{
    public LineRenderer[] lrs = [];

    protected override void OnLateFrame()
    {
        if (PlayerController.Instance is not { } ship)
            return;
        foreach (var strand in lrs)
            strand.Set(strand.Transform.Position, ship.Transform.Position);
    }
}
