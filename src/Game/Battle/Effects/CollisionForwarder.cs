namespace Torvane;

/// <summary>Hands the contacts of a child on to all that its parent is made of.</summary>
public sealed class CollisionForwarder : Component
{
    protected override void OnContactEnter(Collider other) => Transform.Parent?.Host.Tell(nameof(OnContactEnter), other);

    protected override void OnContactStay(Collider other) => Transform.Parent?.Host.Tell(nameof(OnContactStay), other);
}
