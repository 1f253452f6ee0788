namespace Torvane;

/// <summary>Whatever can be hurt, by whoever's side: an enemy, a rock, the ship. It sits beside the collider.</summary>
public interface IDamageable
{
    enum HitImpactType { None = -1, Laser, ExplodeSpecial, Penetrate, Slash, Toxic }

    SceneObject Host { get; }

    Transform Transform { get; }

    float Hp { get; }

    /// <summary>Answers the health that is left.</summary>
    float TakeDamage(int damage, SceneObject source);

    void RunTakeDamageAnim(float intensity);

    void SpawnHitImpact(HitImpactType type, float scale);

    void StartEffect(AOEDamage.EFFECT type, float time, float damage);
}
