/*
 * Lists the expert items as data: what each is called, when it acts, what it then does, and how
 * long it lasts or rests. The table is filled once, when the class is first used, by two small
 * makers, On for conditions and Do for effects, and both turn their figures into text through
 * Texts. No condition is tested and no effect is carried out here. The field is readonly but the
 * List behind it is not, so a change made to it is seen by everyone who reads it.
 */
using System.Globalization;
using static Torvane.ExpertItem_ConditionId;
using static Torvane.ExpertItem_EffectId;
using static Torvane.ExpertItemId;

namespace Torvane;

/// <summary>All expert items. Figures stand by rarity, from common to mythical; percent unless the effect counts something.</summary>
static class ExpertItemCatalogue
{
    /// <summary>
    /// In a list of four the place is the rarity: Amplifier adds 4 percent when common and 13 when
    /// mythical. Figures that fall are gains as well, as with Deflector, whose cooldown goes from
    /// 14 to 8. A single figure, such as cooldown = [6], makes no difference between rarities.
    /// Several conditions stand side by side, the occasion first and then what narrows it: Drone
    /// Radar has OnWaveStart and then Chance. The two weapon items name their weapon twice, in
    /// applyConditions and again in conditions. An item marked ready = false keeps its place in the
    /// list, so readers have to look at that mark.
    /// </summary>
    public static readonly List<ExpertItemInfo> Items =
    [
        // From the start of the battle to its end.
        new(Amplifier, "Amplifier", "bolt") { conditions = [On(OnApplyItems)], effects = [Do(AddDamagePerc, 4, 6, 9, 13)] },
        new(Charger, "Charger", "energy") { conditions = [On(OnApplyItems)], effects = [Do(AddDamagePercMultWave, 0.4f, 0.6f, 0.9f, 1.3f)] },
        new(HeatSeeker, "Heat Seeker", "missile")
        {
            applyConditions = [On(HasHomingWeapon)], conditions = [On(OnApplyItems), On(HasHomingWeapon)], effects = [Do(SetHomingDmgPerc, 8, 12, 18, 26)],
        },
        new(FocusedBeam, "Focused Beam", "energy")
        {
            applyConditions = [On(HasLaserWeapon)], conditions = [On(OnApplyItems), On(HasLaserWeapon)], effects = [Do(SetLaserDmgPerc, 8, 12, 18, 26)],
        },
        new(TrapDefender, "Trap Defender", "lock") { conditions = [On(OnApplyItems)], effects = [Do(AvoidTrapChance, 10, 15, 22, 32)], cooldown = [6] },
        new(ShieldBreaker, "Shield Breaker", "shield") { conditions = [On(OnApplyItems)], effects = [Do(AddShieldBreakChance, 5, 8, 12, 18)], checkInterval = [0.5f], cooldown = [4] },
        new(Deflector, "Deflector", "shield") { conditions = [On(OnApplyItems)], effects = [Do(AddEvasionPerc, 6, 9, 13, 18)], checkInterval = [0.3f], cooldown = [14, 12, 10, 8] },
        new(CriticalSensor, "Critical Sensor", "target") { conditions = [On(OnApplyItems)], effects = [Do(AddRuptureChance, 2, 3, 4, 6)], checkInterval = [0.2f], cooldown = [6] },
        new(Headhunter, "Headhunter", "skull") { conditions = [On(OnApplyItems)], effects = [Do(AddHeadshotChance, 2, 3, 4.5f, 7)], checkInterval = [0.2f], cooldown = [5, 4.5f, 4, 3] },
        new(SupremeRapidE, "Supreme Rapid E", "evolve") { conditions = [On(OnApplyItems)], effects = [Do(RapidEvolve, 2, 3, 4, 6)] },
        new(EmergencyBattery, "Emergency Battery", "powerup") { conditions = [On(OnApplyItems)], effects = [Do(KeepMinPower, 1, 2, 3, 4)] },
        new(PowerSaver, "Power Saver", "powerup") { conditions = [On(OnApplyItems)], effects = [Do(NoPowerLossChance, 20, 30, 45, 65)], cooldown = [20] },
        new(ThermalIsulator, "Thermal Insulator", "potion") { conditions = [On(OnApplyItems)], effects = [Do(AddThermalResist, 15, 22, 32, 45)] },
        new(Scavenger, "Scavenger", "magnet") { conditions = [On(OnApplyItems)], effects = [Do(AddPowerChance, 2, 3, 4.5f, 7)] },
        new(Chronoshpere, "Chronosphere", "clock") { conditions = [On(OnApplyItems)], effects = [Do(EnableChronosphere)], triggerOnce = true },

        // At the start of a wave.
        new(DroneRadar, "Drone Radar", "drone") { conditions = [On(OnWaveStart), On(Chance, 12, 18, 26, 38)], effects = [Do(SummonRandomDrone)], cooldown = [30] },
        new(StarForce, "Star Force", "star") { conditions = [On(OnWaveStart), On(ChanceMultWave, 1, 1.5f, 2.2f, 3.2f)], effects = [Do(ActivateSuper)], cooldown = [60] },
        new(PowerUp, "Power Up", "powerup") { conditions = [On(OnWaveStart), On(PowerLessThan, 4, 5, 6, 8)], effects = [Do(AddLevelBull)], cooldown = [40, 35, 30, 25] },
        new(ReliefBox, "Relief Box", "chest")
        {
            conditions = [On(OnWaveStart), On(NumWavesNoShip, 6, 5, 4, 3), On(IsShipDropAllowed)], effects = [Do(DropBonusShip)], cooldown = [60],
        },
        new(DefenceMatrix, "Defence Matrix", "shield") { conditions = [On(OnWaveStart), On(Chance, 15, 22, 32, 45)], effects = [Do(PointDefence)], duration = [5, 6, 8, 10] },
        new(SubzeroEmitter, "Subzero Emitter", "crystal") { conditions = [On(OnWaveStart), On(Chance, 15, 22, 32, 45)], effects = [Do(IceColumn)], cooldown = [25] },

        // When something falls, or comes.
        new(StealPowerBoss, "Boss Power Thief", "crown") { conditions = [On(OnBossKill)], effects = [Do(AddLevelBull)], cooldown = [20, 15, 10, 5] },
        new(RageEnergy, "Rage Energy", "energy") { conditions = [On(OnMiniBossKill), On(Chance, 15, 22, 32, 45)], effects = [Do(ActivateSuper)], cooldown = [60] },
        new(SoulCollect, "Soul Collector", "skull") { conditions = [On(OnMiniBossKill), On(Chance, 25, 35, 50, 70)], effects = [Do(AddLevelBull)], cooldown = [20] },
        new(GiantSlayer, "Giant Slayer", "swords") { conditions = [On(OnMiniBossKill)], effects = [Do(AddDamagePercStack, 1, 1.5f, 2, 3)] },
        new(BossSlayer, "Boss Slayer", "swords") { conditions = [On(OnBossMeet)], effects = [Do(AddDamagePerc, 8, 12, 18, 26)], duration = [20, 24, 28, 34] },
        new(MissileBarrage, "Missile Barrage", "missile") { conditions = [On(OnBossMeet)], effects = [Do(FireMissileBarrage, 8, 12, 16, 24)], cooldown = [12], loops = [2, 2, 3, 4] },
        new(DeathRay, "Death Ray", "bolt") { conditions = [On(OnBossMeet)], effects = [Do(FireLaserDPS, 12, 18, 25, 35)], duration = [3, 4, 5, 6] },
        new(TitaniumShield, "Titanium Shield", "shield") { conditions = [On(OnBossMeet)], effects = [Do(FullShield)], duration = [4, 5, 6, 8] },
        new(UltimateDoubleDrone, "Double Drone", "drone") { conditions = [On(OnSuper)], effects = [Do(SummonBestDrone)], cooldown = [60, 50, 40, 30] },
        new(PhoenixRise, "Phoenix Rise", "wing") { conditions = [On(OnRevived)], effects = [Do(ActivateSuper)] },
        new(DamageControl, "Damage Control", "heart") { conditions = [On(OnRevived)], effects = [Do(FullShield)], duration = [4, 5, 7, 10] },

        // By hits and pickups.
        new(UltrasonicGun, "Ultrasonic Gun", "sound") { conditions = [On(OnHitEnemy), On(Chance, 4, 6, 8, 12)], effects = [Do(EMPInSecs, 1.5f, 2, 2.5f, 3.5f)], cooldown = [8] },
        new(FrostCannon, "Frost Cannon", "crystal") { conditions = [On(OnHitEnemy), On(Chance, 4, 6, 8, 12)], effects = [Do(FreezeInSecs, 1, 1.5f, 2, 3)], cooldown = [7] },
        new(FlameCannon, "Flame Cannon", "bomb") { conditions = [On(OnHitEnemy), On(Chance, 4, 6, 8, 12)], effects = [Do(BurnInSecs, 2, 3, 4, 6)], cooldown = [6] },
        new(SuperOrb, "Super Orb", "orb") { conditions = [On(OnPowerTake), On(PowerIsMax), On(Chance, 25, 35, 50, 75)], effects = [Do(ActivateSuper)], cooldown = [40] },
        new(CarrierUplink, "Carrier Uplink", "ship") { conditions = [On(OnShipDropSkipped), On(Chance, 30, 45, 60, 80)], effects = [Do(DropBonusShip)], cooldown = [45] },
        new(PowerConverter, "Power Converter", "refresh") { conditions = [On(OnWaveStart), On(Chance, 20, 30, 45, 65)], effects = [Do(SwapShipToPower)], cooldown = [30] },

        // Their parts are not there yet.
        new(OrbitalShield, "Orbital Shield", "shield") { ready = false, conditions = [On(OnWaveStart)], effects = [Do(SpinShield, 2, 3, 4, 5)], duration = [6, 7, 8, 10] },
    ];

    /// <summary>
    /// Figures are optional: On(OnBossKill) passes an empty array and not null, so such a condition
    /// carries no texts. On(Chance, 12, 18, 26, 38) carries "12", "18", "26" and "38", one for each
    /// rarity and in that order.
    /// </summary>
    static ExpertItem_ConditionInfo On(ExpertItem_ConditionId id, params float[] values) => new(id, Texts(values));

    /// <summary>
    /// Whole numbers and fractions can be mixed, since each is widened to float on the way in:
    /// Do(EMPInSecs, 1.5f, 2, 2.5f, 3.5f) gives "1.5", "2", "2.5" and "3.5". An effect without a
    /// strength, such as Do(ActivateSuper), gets an empty array.
    /// </summary>
    static ExpertItem_EffectInfo Do(ExpertItem_EffectId id, params float[] values) => new(id, Texts(values));

    /// <summary>
    /// Keeps number and order, so a text's index is still that of its figure. The invariant culture
    /// fixes the decimal point: 4.5f becomes "4.5" everywhere, where a German system would
    /// otherwise write "4,5" and the same item would carry different texts from one computer to the
    /// next.
    /// </summary>
    static string[] Texts(float[] values) => [.. values.Select(static value => value.ToString(CultureInfo.InvariantCulture))];
}
