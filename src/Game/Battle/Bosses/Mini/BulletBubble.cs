namespace Torvane;

/// <summary>Has another size each time it is shown.</summary>
public class BulletBubble : Component
{
    protected override void OnEnabled() => Transform.LocalScale = new(Rand.Range(0.3f, 1));
}
