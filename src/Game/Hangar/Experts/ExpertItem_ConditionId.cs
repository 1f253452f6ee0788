/*
 * Keys the conditions in an item's two lists, one for showing as ready and one for being set off;
 * GetCondition searches only the second and returns the first match.
 */
namespace Torvane;

/// <summary>What an expert item waits for, or asks before it acts.</summary>
public enum ExpertItem_ConditionId
{
    OnWaveStart, WaveLessThan, PowerLessThan, OnCrit, WaveGreaterThan, Chance, TimesDied, OnRevived, OnBossKill, OnMiniBossKill, OnShipSwitch,
    OnTrapped, OnApplyItems, PowerGreaterThan, OnDie, UsingShip, NotUsingShip, PowerIsMax, InPvp, OnSuper, OnBossMeet, HasLaserWeapon,
    HasHomingWeapon, OnShipDropSkipped, NumWavesNoShip, OnPowerChange, OnHitEnemy, OnEvolve, OnPowerTake, OnDroneTake, BossAlive, OnEvolveEnd,
    HasNoHoming, HasNoLaser, ChanceMultWave, OnWaveStartInstant, IsShipDropAllowed,
}
