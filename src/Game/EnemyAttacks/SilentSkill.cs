/*
 * Puts the Jammed debuff on the player ships found within range, at most five to a check.
 * DealDamage hands over to InflictEffect, where the damage figure plays no part.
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

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (autoTrigger)
            Trigger();
        else
            foreach (var effect in particleSystems)
                effect.Clear();
    }

    public virtual void InflictEffect(float damage, float aoeRange)
    {
        aoeRangeTemp = aoeRange;
        targetDetection.CheckTargets(Centre, aoeRange, targets);
        if (type == TYPE.INCREASE_SINGLE_EXPLODE)
        {
            // In this mode a ship is jammed only once while oldTargets remembers it. The order
            // matters: remembering the new ships first would make the removal empty the list.
            targets.RemoveAll(oldTargets.Contains);
            oldTargets.AddRange(targets);
        }
        foreach (var ship in targets)
            ship.ApplyDebuff(PlayerDebuff.Jammed, Silence, canStack: true);
    }

    protected override void DealDamage(int damage, float aoeRange) => InflictEffect(damage, aoeRange);
}
