namespace Torvane;

/// <summary>Keeps its object where the ship's skin is.</summary>
public class FollowShipSkin : Component
{
    protected override void OnFrame()
    {
        if (WKShipSkin.instance is { } skin && Vector2.DistanceSquared(Transform.Position, skin.Transform.Position) >= 1e-10f)
            Transform.Position = skin.Transform.Position;
    }
}
