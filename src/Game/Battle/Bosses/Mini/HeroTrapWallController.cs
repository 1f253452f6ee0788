namespace Torvane;

/// <summary>Brings a wall to the middle of the field.</summary>
public class HeroTrapWallController : Component
{
    protected override void OnEnabled() => Transform.MoveYTo(0, 2);
}
