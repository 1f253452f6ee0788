namespace Torvane;

/// <summary>What hangs on it stays where it is in the world, wherever its owner goes.</summary>
public sealed class Moored : Component
{
    protected override void OnLateFrame() => (Transform.Position, Transform.Rotation) = (default, 0);
}
