/*
 * Jams ships in a circle instead of hurting them: DealDamage passes to InflictEffect, which has
 * FindTargets look within the range and then gives each ship in targets the Jammed debuff for 5
 * seconds.
 */
namespace Torvane.Torm;

/// <summary>A zone of silence: the guns of the ships in it jam.</summary>
public class SilentSkill : AOEDetection<PlayerController>
{
    const string PLAYER_LAYER = "Player";
    const int Most = 5;
    const float Silence = 5;

    protected override void OnWake()
    {
        base.OnWake();
        targetDetection = new([PLAYER_LAYER], null, Most);
    }

    /// <summary>
    /// damage has no part in the result; only the range counts.
    /// </summary>
    public virtual void InflictEffect(float damage, float aoeRange)
    {
        FindTargets(aoeRange);
        foreach (var ship in targets)
            ship.ApplyDebuff(PlayerDebuff.Jammed, Silence, canStack: true);
    }

    protected override void DealDamage(int damage, float aoeRange) => InflictEffect(damage, aoeRange);
}
