/*
 * Lets areas hit the ship through the same interface as enemies, but without health to count down.
 * Any damage above zero becomes one TakeHit of fixed size, and three of the statuses change the
 * temperature or add a debuff.
 */
namespace Torvane;

/// <summary>The player's ship as a target of areas: it takes an ordinary hit, whatever the damage.</summary>
public sealed class PlayerNImpact : Component, IDamageable
{
    public Player player;
    public PlayerController playerController;

    /// <summary>
    /// Only tells living from dead, 1 or 0; it is no amount of health.
    /// </summary>
    public float Hp => player == null || player.isDie ? 0 : 1;

    public float TakeDamage(int damage, SceneObject source)
    {
        if (damage <= 0)
            return 0;
        // A wrapper's own name says little, so the hit is reported under the name of its parent.
        if (source != null && source.Name.StartsWith("Wrapper", StringComparison.Ordinal) && source.Transform.Parent != null)
            source = source.Transform.Parent.Host;
        player.TakeHit(null, Player.LargeHit, source?.Name ?? nameof(PlayerNImpact));
        return 0;
    }

    public void RunTakeDamageAnim(float intensity) { }

    public void SpawnHitImpact(IDamageable.HitImpactType type, float scale) { }

    public void StartEffect(AOEDamage.EFFECT type, float time, float damage)
    {
        switch (type)
        {
            case AOEDamage.EFFECT.FREEZE:
                player.temperature = 0;
                break;
            case AOEDamage.EFFECT.ZAP:
                playerController.ApplyDebuff(PlayerDebuff.Disrupted, time, canStack: true);
                break;
            case AOEDamage.EFFECT.CHANGE_TEMP:
                // For this status the damage is the change in temperature, and time is not used.
                player.temperature += damage;
                break;
        }
    }
}
