namespace Torvane;

/// <summary>Stays where the ship on view is, however it flies in and floats.</summary>
public sealed class FollowShipSkin : Component
{
    const float Near = 1e-10f;

    protected override void OnLateFrame()
    {
        if (WKShipSkin.instance.OrNull() is { } skin && Vector2.DistanceSquared(Transform.Position, skin.Transform.Position) >= Near)
            Transform.Position = skin.Transform.Position;
    }
}
