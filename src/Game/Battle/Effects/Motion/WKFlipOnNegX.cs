namespace Torvane;

/// <summary>Mirrors its object when it is shown on the left half of the field.</summary>
public class WKFlipOnNegX : Component
{
    protected override void OnEnabled() => Transform.LocalScale = new(Transform.Position.X < 0 ? -1 : 1, 1);
}
