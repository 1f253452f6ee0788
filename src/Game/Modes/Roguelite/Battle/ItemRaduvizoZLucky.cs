/*
 * Applies one of three effects when the pickup is taken: healing, a timed attack boost, or the
 * _HitLucky event. RaduvizoZEnemyLucky sets itemTier and calls ChangeVFXOnTier right after
 * spawning it.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>What a lucky enemy leaves in the roguelite mode.</summary>
public class ItemRaduvizoZLucky : HomingPickup
{
    public enum RaduvizoZLucky { Health, AtkBuff, SkillPoint }

    const float BoostTime = 15;
    const int BoostPerTier = 10;

    /// <summary>A card more at the next box.</summary>
    public static event Action _HitLucky;

    public RaduvizoZLucky uniLucky;
    /// <summary>
    /// Counts from 0, so Grant adds one: tier 2 heals 3, or boosts attack by 30 for 15 seconds.
    /// </summary>
    public int itemTier;
    public SceneObject[] particle = [];

    public void ChangeVFXOnTier(int tier)
    {
        // The place in the array is the tier; the others are switched off because a pooled pickup
        // may still show its last one.
        for (var i = 0; i < particle.Length; i++)
            particle[i].SetActive(i == tier);
    }

    protected override void Grant()
    {
        UIRewardAll.Vibrate(1);
        PlayTaken(1);
        var ship = ShipStatsManager.Instance;
        if (uniLucky == RaduvizoZLucky.Health)
            ship.Heal(itemTier + 1);
        else if (uniLucky == RaduvizoZLucky.AtkBuff)
            ship.SetBooster(BOOSTER.ATTACK, BoostTime, (itemTier + 1) * BoostPerTier);
        else
            _HitLucky?.Invoke();
    }
}
