namespace Torvane;

/// <summary>The weapon of ship 5, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public Vector2 Fire5(bool sp) => default;
}
