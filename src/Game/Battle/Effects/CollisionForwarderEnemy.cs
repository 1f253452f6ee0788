namespace Torvane;

/// <summary>
/// Sits on a child that carries the collider of its enemy, and hands every contact on to all that the enemy is made of.
/// </summary>
public sealed class CollisionForwarderEnemy : Component
{
    public Enemy enemy;

    protected override void OnContactEnter(Collider other) => enemy.Host.Tell(nameof(OnContactEnter), other);

    protected override void OnContactStay(Collider other) => enemy.Host.Tell(nameof(OnContactStay), other);
}
