namespace Torvane;

/// <summary>A pickup that falls until the ship touches it. One that flies to the ship is a <see cref="HomingPickup"/>.</summary>
public abstract class FallingPickup : Component
{
    public float speed = 2;

    protected static GameManager Battle => GameManager.Instance;

    protected virtual float LowestY => -10;

    protected abstract void Take();

    /// <summary>It leaves the field, and nobody has taken it.</summary>
    protected virtual void Miss() { }

    /// <summary>Asked once a frame.</summary>
    protected virtual Vector2 Steer() => new(0, -speed);

    protected override void OnEnabled() => Battle?.droppingBonuses.Add(Host);

    protected override void OnDisabled() => Battle?.droppingBonuses.Remove(Host);

    protected override void OnFrame()
    {
        Transform.Position += Steer() * Time.Delta;
        if (Transform.Position.Y > LowestY)
            return;
        Miss();
        PoolUtils.Despawn(Transform, true);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag == "Player")
            Take();
    }
}
