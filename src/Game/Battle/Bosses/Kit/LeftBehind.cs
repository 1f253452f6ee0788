namespace Torvane;

/// <summary>On things that a boss leaves in the field and that are no bullets: the wave that sweeps it takes them along.</summary>
sealed class LeftBehind : Component
{
    public void Vanish()
    {
        BulletController.SpawnImpact("EffBossHit", Transform.Position, 0, ImpactType.BulletImpact, true, 1);
        PoolUtils.Despawn(Transform, false);
    }
}
