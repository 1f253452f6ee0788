/*
 * Keys the entries of an item's effects list, where each is paired with values by rarity that
 * GetDescription places after those of the conditions.
 */
namespace Torvane;

/// <summary>What an expert item does.</summary>
public enum ExpertItem_EffectId
{
    AddDamagePerc, AddEvasionPerc, AddReviveChance, EMPInSecs, FreezeInSecs, BurnInSecs, AddCritDmgPerc, AddCritChance, Headshot,
    AddShieldBreakChance, SummonBestDrone, FireLaserDPS, FireChainLightning, ActivateSuper, AvoidTrapChance, AddGoldEarnPerc, AddMeteorAvoidPerc,
    AddLevelBull, SetLaserDmgPerc, SetHomingDmgPerc, SpinShield, RapidEvolve, KeepMinPower, NoPowerLossChance, AddThermalResist, FullShield,
    DropBonusShip, AddPowerChance, SwapShipToPower, AddHeadshotChance, AddRuptureChance, PointDefence, IceColumn, SummonRandomDrone,
    /// <summary>
    /// From TorvaneCore on, the names also stand in ExpertItemId but with other numbers, 39 here
    /// against 47 there, so a cast between the two picks the wrong entry.
    /// </summary>
    FireMissileBarrage, FlameColumn, AddDamagePercStack, AddDamagePercMultWave, EnableChronosphere, TorvaneCore, Bomberman, PredatorCore,
    ChampionSquad,
}
