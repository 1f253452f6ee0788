namespace Torvane;

/// <summary>Brings a pooled effect back by itself, some seconds after it was spawned.</summary>
sealed class PassingEffect : Component
{
    public float seconds;

    protected override void OnEnabled() => PoolUtils.Despawn(Transform, seconds);
}
