namespace Torvane;

/// <summary>A projectile that a skill can catch: it knows who fired it, and goes when it is caught.</summary>
public interface IDealDamageable
{
    Enemy Source { get; }

    Transform SourceTransform { get; }

    SceneObject SourceObject { get; }

    void Despawn();
}
