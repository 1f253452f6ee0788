/*
 * Holds the expert items as plain data: the moments and conditions that set each one off, the
 * effects that follow, and its timing. The list is filled once, when the class is initialised, and
 * On and Do turn the figures of each entry into text through Texts. An ExpertItem finds its
 * ExpertItemInfo by id and picks timings by rarity, while BossTreasure finds one by its boss
 * number. The place of a figure in its row therefore carries meaning, as do the id and the boss
 * number, and a change to any of them reaches play without touching other code here.
 */
using System.Globalization;
using static Torvane.ExpertItem_ConditionId;
using static Torvane.ExpertItem_EffectId;
using static Torvane.ExpertItemId;
using static Torvane.ExpertPlate;

namespace Torvane;

/// <summary>All expert items. Figures stand by rarity, from common to mythical; percent unless the effect counts something.</summary>
static class ExpertItemCatalogue
{
    /// <summary>
    /// Rows hold four figures, one for each rarity, or a single one that does not vary with it;
    /// keep to these lengths. Better is not always higher: Frost Cannon goes from 1 second of
    /// freezing with a cooldown of 8 to 3 seconds with a cooldown of 5, and Carrier Uplink needs 5
    /// waves without a ship when common but 2 when mythical. Boss numbers must stay unique, because
    /// BossTreasure.Of takes the first match and a second item with the same number would not be
    /// found. Being readonly protects only the reference: the list itself is shared and can still
    /// be changed.
    /// </summary>
    public static readonly List<ExpertItemInfo> Items =
    [
        // Those that the matrix board draws.
        new(Amplifier, "Amplifier", Strike) { conditions = [On(OnApplyItems)], effects = [Do(AddDamagePerc, 4, 6, 9, 12)] },
        new(HeatSeeker, "Heat Seeker", Strike)
        {
            applyConditions = [On(HasHomingWeapon)], conditions = [On(OnApplyItems), On(HasHomingWeapon)], effects = [Do(SetHomingDmgPerc, 8, 12, 18, 25)],
        },
        new(DroneRadar, "Drone Radar", Company) { conditions = [On(OnWaveStart), On(Chance, 8, 12, 18, 25)], effects = [Do(SummonRandomDrone)] },
        new(TrapDefender, "Trap Defender", Guard) { conditions = [On(OnApplyItems)], effects = [Do(AvoidTrapChance, 20, 30, 45, 60)] },
        new(ShieldBreaker, "Shield Breaker", Strike)
        {
            conditions = [On(OnApplyItems)], effects = [Do(AddShieldBreakChance, 5, 8, 12, 16)], checkInterval = [0.5f],
        },
        new(Deflector, "Deflector", Guard) { conditions = [On(OnApplyItems)], effects = [Do(AddEvasionPerc, 3, 4, 6, 8)] },
        new(CriticalSensor, "Critical Sensor", Strike)
        {
            conditions = [On(OnApplyItems)], effects = [Do(AddRuptureChance, 0.8f, 1.2f, 1.6f, 2.2f)], checkInterval = [0.2f],
        },
        new(FocusedBeam, "Focused Beam", Strike)
        {
            applyConditions = [On(HasLaserWeapon)], conditions = [On(OnApplyItems), On(HasLaserWeapon)], effects = [Do(SetLaserDmgPerc, 8, 12, 18, 25)],
        },
        new(SubzeroEmitter, "Subzero Emitter", Weapon) { conditions = [On(OnWaveStart)], effects = [Do(IceColumn, 1, 1.5f, 2, 2.5f)], cooldown = [25] },
        new(Headhunter, "Headhunter", Strike) { conditions = [On(OnApplyItems)], effects = [Do(AddHeadshotChance, 0.5f, 0.8f, 1.1f, 1.5f)] },
        new(DeathRay, "Death Ray", Weapon) { conditions = [On(OnBossMeet)], effects = [Do(FireLaserDPS, 5, 8, 11, 15)], duration = [5] },
        new(DefenceMatrix, "Defence Matrix", Guard) { conditions = [On(OnWaveStart)], effects = [Do(PointDefence, 8)], cooldown = [60, 50, 40, 30] },
        new(PhoenixRise, "Phoenix Rise", Luck) { conditions = [On(OnRevived)], effects = [Do(AddDamagePerc, 5, 8, 12, 16), Do(ActivateSuper)] },
        new(PowerSaver, "Power Saver", Power) { conditions = [On(OnApplyItems)], effects = [Do(NoPowerLossChance, 8, 12, 18, 25)] },
        new(Scavenger, "Scavenger", Power) { conditions = [On(OnApplyItems)], effects = [Do(AddPowerChance, 20, 30, 45, 60)] },
        new(CarrierUplink, "Carrier Uplink", Company)
        {
            conditions = [On(OnWaveStart), On(NumWavesNoShip, 5, 4, 3, 2), On(IsShipDropAllowed)], effects = [Do(DropBonusShip)],
        },
        new(PowerConverter, "Power Converter", Power) { conditions = [On(OnWaveStart), On(Chance, 20, 30, 45, 60)], effects = [Do(SwapShipToPower)] },
        new(MissileBarrage, "Missile Barrage", Weapon)
        {
            conditions = [On(OnBossMeet)], effects = [Do(FireMissileBarrage, 6, 9, 12, 16)], cooldown = [12], loops = [3],
        },
        new(Charger, "Charger", Strike) { conditions = [On(OnApplyItems)], effects = [Do(AddDamagePercMultWave, 0.7f, 1.1f, 1.6f, 2.2f)] },
        new(Chronoshpere, "Chronosphere", Luck)
        {
            conditions = [On(OnWaveStartInstant), On(WaveGreaterThan, 6, 4, 2, 1)], effects = [Do(EnableChronosphere)], triggerOnce = true,
        },
        new(ExpertItemId.TorvaneCore, "Torvane Core", Core)
        {
            conditions = [On(OnShipSwitch)], effects = [Do(FullShield)], duration = [3, 4, 5, 6], newValueExpert = [20, 30, 45, 60],
        },
        new(ExpertItemId.Bomberman, "Bomberman", Core) { newValueExpert = [20, 30, 45, 60] },
        new(ExpertItemId.PredatorCore, "Predator Core", Core)
        {
            conditions = [On(OnShipSwitch)], effects = [Do(AddDamagePerc, 10, 15, 22, 30)], duration = [15], newValueExpert = [20, 30, 45, 60],
        },
        new(ExpertItemId.ChampionSquad, "Champion Squad", Core) { newValueExpert = [5, 8, 12, 16] },

        // Those that bosses of the campaign carry, in the order in which they are met. The strongest come last.
        new(EmergencyBattery, "Emergency Battery", Power) { boss = 4, conditions = [On(OnApplyItems)], effects = [Do(KeepMinPower, 3, 4, 5, 6)] },
        new(GoldBag, "Gold Bag", Luck) { boss = 6, conditions = [On(OnApplyItems)], effects = [Do(AddGoldEarnPerc, 200, 350, 550, 800)] },
        new(SoulCollect, "Soul Collector", Power) { boss = 8, conditions = [On(OnPowerTake), On(Chance, 10, 15, 22, 30)], effects = [Do(AddLevelBull)] },
        new(MeteoriteBlocker, "Meteorite Blocker", Guard)
        {
            boss = 9, conditions = [On(OnWaveStart), On(Chance, 8, 12, 18, 25)], effects = [Do(FullShield)], duration = [4],
        },
        new(PowerUp, "Power Up", Power)
        {
            boss = 10, conditions = [On(OnWaveStart), On(PowerLessThan, 4, 5, 6, 8)], effects = [Do(AddLevelBull)], cooldown = [40, 35, 30, 25],
        },
        new(ReliefBox, "Relief Box", Company)
        {
            boss = 12, conditions = [On(OnShipDropSkipped), On(Chance, 30, 45, 60, 80)], effects = [Do(DropBonusShip)], cooldown = [45],
        },
        new(ChangeModule, "Change Module", Company) { boss = 14, conditions = [On(OnEvolveEnd)], effects = [Do(FullShield)], duration = [2, 3, 4, 5] },
        new(DamageControl, "Damage Control", Guard) { boss = 15, conditions = [On(OnRevived)], effects = [Do(FullShield)], duration = [4, 5, 7, 10] },
        new(StealPowerBoss, "Power Thief", Power) { boss = 17, conditions = [On(OnBossMeet)], effects = [Do(AddLevelBull)], loops = [1, 2, 3, 4] },
        new(ThermalIsulator, "Thermal Insulator", Guard) { boss = 18, conditions = [On(OnApplyItems)], effects = [Do(AddThermalResist, 15, 22, 32, 45)] },
        new(FrostCannon, "Frost Cannon", Weapon)
        {
            boss = 19, conditions = [On(OnHitEnemy)], effects = [Do(FreezeInSecs, 1, 1.5f, 2, 3)], cooldown = [8, 7, 6, 5],
        },
        new(FlameCannon, "Flame Cannon", Weapon)
        {
            boss = 21, conditions = [On(OnHitEnemy)], effects = [Do(BurnInSecs, 2, 2.5f, 3, 4)], cooldown = [8, 7, 6, 5],
        },
        new(UltrasonicGun, "Ultrasonic Gun", Weapon)
        {
            boss = 23, conditions = [On(OnHitEnemy)], effects = [Do(EMPInSecs, 2, 3, 4, 5)], cooldown = [8, 7, 6, 5],
        },
        new(CriticalDisruptor, "Critical Disruptor", Strike)
        {
            boss = 25, conditions = [On(OnApplyItems), On(OnCrit)],
            effects = [Do(AddRuptureChance, 0.4f, 0.6f, 0.8f, 1), Do(EMPInSecs, 2, 3, 4, 5)], checkInterval = [0.2f],
        },
        new(UltimateDoubleDrone, "Double Drone", Company)
        {
            boss = 28, conditions = [On(OnSuper)], effects = [Do(SummonBestDrone)], cooldown = [60, 50, 40, 30],
        },
        new(CriticalHeater, "Critical Heater", Strike)
        {
            boss = 30, conditions = [On(OnApplyItems), On(OnCrit)],
            effects = [Do(AddRuptureChance, 0.4f, 0.6f, 0.8f, 1), Do(BurnInSecs, 2, 2.5f, 3, 4)], checkInterval = [0.2f],
        },
        new(GiantSlayer, "Giant Slayer", Strike) { boss = 32, conditions = [On(OnHitEnemy)], effects = [Do(Headshot)], cooldown = [20, 16, 12, 8] },
        new(RageEnergy, "Rage Energy", Power) { boss = 33, conditions = [On(OnPowerTake)], effects = [Do(AddDamagePercStack, 0.3f, 0.5f, 0.7f, 1)] },
        new(StarForce, "Star Force", Power)
        {
            boss = 35, conditions = [On(OnWaveStart), On(ChanceMultWave, 1, 1.5f, 2.2f, 3.2f)], effects = [Do(ActivateSuper)], cooldown = [60],
        },
        new(SupremeRapidE, "Rapid Evolver", Power) { boss = 36, conditions = [On(OnApplyItems)], effects = [Do(RapidEvolve, 2, 3, 4, 6)] },
        new(ThunderPiece, "Thunder Piece", Weapon)
        {
            boss = 38, conditions = [On(OnWaveStart)], effects = [Do(FireChainLightning, 60, 90, 130, 180)], cooldown = [20],
        },
        new(CriticalFreezer, "Critical Freezer", Strike)
        {
            boss = 39, conditions = [On(OnApplyItems), On(OnCrit)],
            effects = [Do(AddRuptureChance, 0.4f, 0.6f, 0.8f, 1), Do(FreezeInSecs, 1, 1.5f, 2, 3)], checkInterval = [0.2f],
        },
        new(CyberpunkCore, "Cyberpunk Core", Core)
        {
            boss = 41, conditions = [On(OnShipSwitch)], effects = [Do(AddLevelBull)], loops = [1, 1, 2, 3], newValueExpert = [20, 30, 45, 60],
        },
        new(TitaniumShield, "Titanium Shield", Guard) { boss = 43, conditions = [On(OnBossMeet)], effects = [Do(FullShield)], duration = [7, 8, 9, 11] },
        new(OrbitalShield, "Orbital Shield", Guard)
        {
            boss = 45, conditions = [On(OnWaveStart)], effects = [Do(SpinShield, 2, 3, 4, 5)], duration = [6, 7, 8, 10],
        },
        new(SuperOrb, "Super Orb", Power)
        {
            boss = 48, conditions = [On(OnPowerTake), On(PowerIsMax), On(Chance, 8, 12, 18, 25)], effects = [Do(ActivateSuper)], cooldown = [60],
        },
        new(BossSlayer, "Boss Slayer", Strike)
        {
            boss = 50, conditions = [On(OnBossMeet)], effects = [Do(AddDamagePerc, 8, 12, 18, 26)], duration = [20, 24, 28, 34],
        },
    ];

    /// <summary>
    /// Makes one condition from its id and its figures by rarity. On(Chance, 8, 12, 18, 25) becomes
    /// the texts 8, 12, 18 and 25, so a mythical item reads the last. Without figures, as in
    /// On(OnWaveStart), params supplies an empty array rather than null, and the condition gets an
    /// empty row. In the entries above a moment comes first and any limits such as Chance follow
    /// it; the three critical items that bosses carry name two moments, OnApplyItems and OnCrit.
    /// Heat Seeker and Focused Beam state their weapon twice, in applyConditions and in conditions,
    /// so change both together.
    /// </summary>
    static ExpertItem_ConditionInfo On(ExpertItem_ConditionId id, params float[] values) => new(id, Texts(values));

    /// <summary>
    /// Makes one effect in the same way, and the id decides what the figures mean: AddDamagePerc
    /// takes percent, FreezeInSecs takes seconds, and SummonRandomDrone takes none.
    /// Do(FreezeInSecs, 1, 1.5f, 2, 3) yields the texts 1, 1.5, 2 and 3, while Do(PointDefence, 8)
    /// yields a single 8 and leaves the difference between rarities to the item's cooldown. Whole
    /// numbers convert to float by themselves, but a fraction needs its f, since a double does not.
    /// An item may have several effects, as Phoenix Rise does, each with a row of its own.
    /// </summary>
    static ExpertItem_EffectInfo Do(ExpertItem_EffectId id, params float[] values) => new(id, Texts(values));

    /// <summary>
    /// Keeps order and length, so the place in the row still stands for the rarity, and an empty
    /// row stays empty. The invariant culture fixes the point as decimal sign on every device:
    /// under a culture with a decimal comma 1.5 would be written 1,5, which an invariant parse
    /// reads as 15 because it takes the comma for a group separator. Whoever turns these texts back
    /// into numbers has to use the invariant culture too. Whole figures come out without decimals,
    /// 8 as 8 and not 8.0, so they can also be read as integers.
    /// </summary>
    static string[] Texts(float[] values) => [.. values.Select(static value => value.ToString(CultureInfo.InvariantCulture))];
}
