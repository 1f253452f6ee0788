/*
 * Turns an expert item's effect into something that happens in battle. ModifierOf sorts the
 * effects: one that it maps to a modifier can be passed to Raise, which adds the item's share and
 * records it in the item's slot, while one that gives null has its work in Act, if anywhere. Both
 * read the strength of an effect from its values by the item's rarity. The drone helpers use the
 * numbers in miniLeft and miniRight, and a swap runs on as a coroutine after Act has returned.
 */
using static Torvane.ExpertItem_EffectId;

namespace Torvane;

/// <summary>What expert items do: some raise a modifier of the player for as long as they last, the others act at once.</summary>
public partial class GameManager
{
    const float SwapDelay = 1, PopUpScale = 0.8f, BeamWidth = 3, MissileGap = 0.05f;
    /// <summary>
    /// Drones are numbered from 1 to this; 0 stands for none, also in miniLeft and miniRight.
    /// </summary>
    const int Drones = 10, PowerUpBonus = 10;

    static readonly Vector2 shipDropPlace = new(0, 3), powerDropPlace = new(0, 1.5f);

    /// <summary>A ship that was dropped last is joined by more power.</summary>
    public void SwapShipToPower()
    {
        // The pickup is handed over now, so a later drop doesn't change which one SwapShip checks
        // after its wait.
        if (lastBonusDropped != null)
            Run(SwapShip(lastBonusDropped));
    }

    /// <summary>Adds a share to a modifier; true where that brings a cooldown of its own, which the slot then shows.</summary>
    bool Raise(ExpertItemHUDSlot slot, PlayerStatModifier modifier, ExpertItem_EffectInfo effect, float cooldown, float stacked)
    {
        var isStack = effect.id == AddDamagePercStack;
        // The value is in percent: 5 becomes 0.05. A stacking effect adds what has gathered so
        // far, so with 0.1 stacked it gives 0.15.
        var share = effect.values.FloatValue(slot.eItem.rarity) * 0.01f + (isStack ? stacked : 0);
        slot.addedMods[modifier] = AddPlayerStatModifier(PlayerStatModifierSource.EI, effect.id, share, modifier, !isStack, slot.eItem.itemId);
        modifier.checkInterval = slot.eItem.checkInterval;
        modifier.cooldown = cooldown;
        // Without a cooldown this also clears a modifier that the slot watched before.
        slot.watchingMod = cooldown > 0 ? modifier : null;
        // Beam damage shows the boost with any weapon, general damage only while a laser is
        // carried.
        if (modifier == mod_DamageBeam || (modifier == mod_Damage || modifier == mod_DamageMultWave) && PlayerController.Instance.hasLaserWeapon)
            Player.Instance.fxLaserBoost?.Play();
        return cooldown > 0;
    }

    /// <summary>
    /// The plain and the stacking damage effect share one modifier; Raise tells them apart by the
    /// id. Null means that there is nothing to raise.
    /// </summary>
    PlayerStatModifier ModifierOf(ExpertItem_EffectId effect) => effect switch
    {
        AddDamagePerc or AddDamagePercStack => mod_Damage,
        AddDamagePercMultWave => mod_DamageMultWave,
        SetLaserDmgPerc => mod_DamageBeam,
        SetHomingDmgPerc => mod_DamageHoming,
        AddEvasionPerc => mod_Evasion,
        AddCritDmgPerc => mod_CritMult,
        AddCritChance => mod_CritRate,
        AddShieldBreakChance => mod_ShieldBreakChance,
        AvoidTrapChance => mod_TrapAvoidChance,
        NoPowerLossChance => mod_NoPowerLossChance,
        AddThermalResist => mod_ThermalResist,
        AddPowerChance => mod_AddPowerChance,
        AddHeadshotChance => mod_Headshot,
        AddRuptureChance => mod_RuptureChance,
        _ => null,
    };

    /// <summary>What happens at once.</summary>
    void Act(ExpertItem item, ExpertItem_EffectInfo effect, Enemy enemy)
    {
        var ship = Player.Instance;
        var gun = PlayerController.Instance;
        if (ship == null || gun == null)
            return;
        // A case whose condition fails does nothing, so an effect on an enemy is simply lost when
        // none was passed.
        switch (effect.id)
        {
            case EMPInSecs when enemy != null:
                enemy.GotHitByEMP(Number());
                break;
            case FreezeInSecs when enemy is { isBoss: false } && enemy.eFly != null:
                enemy.eFly.BeFrozen(Number());
                break;
            case BurnInSecs when enemy != null:
                enemy.ApplyBurned(Number(), 0);
                break;
            case Headshot when enemy is { boss: false, enemyOld: false }:
                enemy.TakeHeadshot();
                break;
            case SummonBestDrone:
                SummonDrone(BestDrone());
                break;
            case SummonRandomDrone:
                SummonDrone(RandomDrone());
                break;
            case FireLaserDPS:
                WKExpertItemManager.FirePiercingLaser(Number() * 0.01f, BeamWidth);
                break;
            case ActivateSuper:
                ship.SuperPower(true, 0, 0);
                break;
            case AddLevelBull:
                gun.LevelBullUp(1);
                break;
            case SpinShield:
                WKExpertItemManager.ActivateSpinShield((int)Number());
                break;
            case RapidEvolve:
                ship.SetEvolveCooldownMod(-Number(), 3);
                break;
            case KeepMinPower:
                ship.pvpMinDownBull = (int)Number();
                break;
            case FullShield:
                ship.LendShield(item.duration);
                break;
            case DropBonusShip when Mode.May(ShipTrick.Change):
                // The first -1 picks any ship that the player owns.
                DropShipBonus(shipDropPlace, -1, -1);
                PlayEIPopUpEffect(shipDropPlace, ExpertItemId.CarrierUplink, PopUpScale);
                break;
            // The full name is needed, as the bare one would mean the method of this class.
            case ExpertItem_EffectId.SwapShipToPower:
                SwapShipToPower();
                break;
            case PointDefence:
                ship.ActivatePointDefence(Number());
                break;
            case IceColumn:
                ship.ActivateIceColumn(Number());
                break;
            case FlameColumn:
                ship.InitFlameColumn(2 * Number() * Strength());
                break;
            case FireMissileBarrage:
                // Here the item's number is how many missiles fly, not their damage; Strength
                // scales the damage alone.
                gun.FireMissileBarrage(WKExpertItemManager.missileBarrageBaseDmg * 2 * Strength(), (int)Number(), MissileGap,
                    WKExpertItemManager.missileBarrageSprite, "MissileBarrageExplosion", "SmokeTrail", true);
                break;
            case ExpertItem_EffectId.FireChainLightning:
                gun.FireChainLightning(gun.Transform, Number() * Strength(), maxJumps: 5, shipElectFx: true);
                break;
            case AddGoldEarnPerc:
                // Set, not added: a second such item replaces the bonus of the first.
                expertItemGoldBonus = Number();
                break;
            case EnableChronosphere:
                ship.isChronoProtected = true;
                break;
        }

        float Number() => effect.values.FloatValue(item.rarity);

        // Grows with the ship's index and its power level: index 4 at level 2 gives 1.2 * 1.3 =
        // 1.56.
        float Strength() => (1 + 0.05f * gun.typeBull) * (1 + 0.15f * gun.levelBull);
    }

    static void SummonDrone(int drone)
    {
        // ShowDrone counts from 0, the numbers here from 1.
        if (drone > 0)
            BonusMiniController.ShowDrone(drone - 1);
    }

    /// <summary>The best one that is better than a drone that flies already; 0 for none.</summary>
    int BestDrone()
    {
        // Goes from the highest number down, and skips drones not owned or already flying. With 3
        // and 7 out, 5 will do since it beats 3, but 2 beats neither.
        for (var drone = Drones; drone > 0; drone--)
            if (ItemManager.GetMiniShip(drone) >= 1 && (drone > miniLeft && drone != miniRight || drone != miniLeft && drone > miniRight))
                return drone;
        return 0;
    }

    int RandomDrone()
    {
        // Nothing is summoned unless a side is free; BestDrone has no such limit.
        if (miniLeft != 0 && miniRight != 0)
            return 0;
        var free = Enumerable.Range(1, Drones).Where(drone => drone != miniLeft && drone != miniRight && ItemManager.GetMiniShip(drone) >= 1).ToArray();
        return free.Length > 0 ? free.GetRandomELement() : 0;
    }

    IEnumerator<Wait> SwapShip(BonusController dropped)
    {
        yield return SwapDelay;
        // The ship may have been taken or have gone during the wait; then no power follows.
        if (dropped == null || !dropped.Host.Active)
            yield break;
        DropBonus(PowerUpBonus, powerDropPlace, -1);
        PlayEIPopUpEffect(powerDropPlace, ExpertItemId.PowerConverter, PopUpScale);
    }
}
