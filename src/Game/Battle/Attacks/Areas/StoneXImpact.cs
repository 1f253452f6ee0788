namespace Torvane;

/// <summary>A rock as a target of areas and skills. It knows no statuses.</summary>
public sealed class StoneXImpact : Component, IDamageable
{
    public Stone stone;

    public float Hp => stone != null ? stone.hp : 0;

    public float TakeDamage(int damage, SceneObject source) => stone != null ? stone.TakeDame(damage) : 0;

    public void RunTakeDamageAnim(float intensity) { }

    public void SpawnHitImpact(IDamageable.HitImpactType type, float scale) { }

    public void StartEffect(AOEDamage.EFFECT type, float time, float damage) { }
}
