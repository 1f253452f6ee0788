namespace Torvane;

/// <summary>What multiplies the damage of the player's side. Every hit passes here once, whatever made it.</summary>
public partial class GameManager
{
    const int LastShipWithSkins = 9, ExtraLevelSkin = 5;
    const int PilotShipDamage = 2, PilotPvPDamage = 4;
    const float BossCrawlDamage = 1.05f;

    /// <summary>Which bonus the last hit took from its ship's skin.</summary>
    public static bool isBuffDmgPiece, isBuffDmgPilotPvP;

    /// <summary>A change of health below 0 stays below 0. The hit may rupture the enemy, and then counts for it already.</summary>
    /// <param name="enemy">None where a rock was hit.</param>
    /// <param name="bc">The bullet, where one hit.</param>
    public static float ApplyDmgMults(float dmg, DamageType dmgType, Enemy enemy, Stone stone, BulletController bc)
    {
        var battle = Instance;
        var gun = PlayerController.Instance;
        if (battle == null || gun == null)
            return dmg * ExtraConfig.instance.anddm;

        dmg *= battle.expertItemEquipDmgMult * gun.damageMult * (1 + battle.mod_Damage.total);
        dmg *= 1 + battle.mod_DamageMultWave.total * (LevelManager.GetWaveIndex() + 1);
        if (gun.player != null)
            dmg *= 1 + BattleGearManager.GetStrength(BattleGearType.DMG, gun.player.weaponLevel) / 100;
        dmg *= dmgType switch
        {
            DamageType.Homing => 1 + battle.mod_DamageHoming.total,
            DamageType.Beam => 1 + battle.mod_DamageBeam.total,
            _ => 1,
        };
        if (enemy != null)
        {
            if (battle.mod_RuptureChance.Check(1))
            {
                enemy.ApplyRuptured(UpdateProfileBehaviour.config.ruptDur);
                battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnCrit, enemy: enemy);
            }
            if (enemy.isRuptured)
                dmg *= UpdateProfileBehaviour.config.ruptDmgMul + 0.01f * TechManager.GetTechStat(TechID.CRITICAL_DAMAGE);
        }
        dmg *= OfShip(gun, enemy) * OfSkin(gun.typeBull) * OfEvolve(Player.Instance);
        if (PowerController.Instance != null && PowerController.Instance.isBuffBossCrawl)
            dmg *= BossCrawlDamage;
        if (gun.pvpLevelBullExtra >= 1 && gun.typeBull == Ship10 && ItemManager.GetSpaceshipSkinIndex(10) == ExtraLevelSkin)
            dmg *= 1 + PlayerController.extraPowerMult[Math.Min(gun.pvpLevelBullExtra, PlayerController.extraPowerMult.Length - 1)];
        dmg *= 1 + 0.01f * (PilotManager.pilotIndex[PilotShipDamage] + TechManager.GetTechStat(TechID.SHIP_DAMAGE))
            + (UIGameplay.instance != null ? UIGameplay.instance.perDmgGoldenShip : 0);
        dmg *= OfAccount() * ExtraConfig.instance.anddm * battle.Mode.Harm;
        if (bc != null)
            dmg *= 1 + bc.powerDmgMultAdd * gun.levelBull;
        return dmg * battle.eventDamageMult;
    }

    /// <summary>What evens the ships out against bosses and other enemies.</summary>
    static float OfShip(PlayerController gun, Enemy enemy)
    {
        var isBoss = enemy != null && enemy.boss;
        switch (gun.typeBull)
        {
            case Ship5:
                var isStrong = isBoss || enemy != null && enemy.enemyOld;
                return ShipConfig.instance.shipDmgMul[Ship5]
                    * (isStrong ? PlayerController.bull5_powerDmgMult_boss[gun.GetLevelBull] : PlayerController.DMGMULT_5);
            case Ship7:
                return enemy == null ? 1 : isBoss ? PlayerController.ship7dmgMultBossExtra : PlayerController.ship7dmgMultEnemyExtra;
            case Ship9:
                return isBoss ? PlayerController.ship9dmgMultBossExtra : 1;
            case Ship10:
                return isBoss ? PlayerController.ship10dmgMultBossExtra : 1;
            default:
                return 1;
        }
    }

    /// <summary>Plain skins give what their pieces are worth, two others let the pilots help.</summary>
    static float OfSkin(int ship)
    {
        var skin = ItemManager.GetSpaceshipSkinIndex(ship + 1);
        isBuffDmgPiece = ship <= LastShipWithSkins && skin <= 1;
        isBuffDmgPilotPvP = ship <= LastShipWithSkins && skin is 3 or 5;
        if (isBuffDmgPiece)
            return 1 + Inventory.GetDamagePerPiece(ship + 1);
        return isBuffDmgPilotPvP ? 1 + 0.01f * Math.Max(0, PilotManager.pilotIndex[PilotPvPDamage]) : 1;
    }

    static float OfEvolve(Player player)
    {
        if (player == null || player.evolveLevel != 3)
            return 1;
        return player.evolve_currentActiveTime > 0 ? PlayerController.EVOLVE_L3_ACTIVE_DMGMULT : PlayerController.EVOLVE_L3_PASSIVE_DMGMULT;
    }

    /// <summary>A single account may hit weaker always, and stronger only in the testers' view.</summary>
    static float OfAccount() => pxc is { d: not 0 } account && (account.d < 1 || isInspector) ? account.d : 1;
}
