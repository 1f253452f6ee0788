namespace Torvane;

/// <summary>A blob of goo that holds what is in it.</summary>
[StandIn]
public partial class WKAttack_StickyBlob : Component
{
    /// <summary>Where the ship cannot shake goo off.</summary>
    public static bool IsPlayerInNoShakeZone() => false;
}
