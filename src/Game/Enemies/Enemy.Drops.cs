/*
 * Keeps what decides an enemy's drops, as plain fields that other code may set, beside the calls
 * that make them. The fields belong to the single enemy, so nothing is shared between two of them.
 * The calls here leave the fields as they are.
 */
namespace Torvane;

/// <summary>What an enemy leaves for the player.</summary>
public partial class Enemy
{
    public bool dropBonus;
    public int percentBonus;
    /// <summary>
    /// Starts at 0, which is none of these kinds.
    /// </summary>
    public int dropType;                   // 1 a power-up, 2 super power, 10 one that a chance of the player's forced
    public DropBonusEnemy dropBonusEnemy;
    /// <summary>
    /// On unless cleared; the other flags here start false.
    /// </summary>
    public bool isDropCrystal = true;
    public bool isDropBonusDailyChallenge;

    public bool isForceDropBonus;          // it has dropped something already
    public bool forceDropPower;
    public int countTurnDropForBoss;
    public float randomSpawnQuest;
    public int randomQuestBoss;
    public float dropQuestEnemy, dropQuestBoss;

    /// <summary>
    /// Answers null for every index, so a caller must check before it uses the bonus.
    /// </summary>
    [StandIn]
    public BonusController Drop(int index) => null;

    [StandIn]
    public void Drop() { }

    [StandIn]
    public void SpawnQuest() { }

    [StandIn]
    public void SpawnChickenItem() { }

    [StandIn]
    public void SpawnEvolveStone() { }

    [StandIn]
    public void SpawnLucky() { }

    [StandIn]
    public void SpawnMiniship() { }

    /// <summary>
    /// Answers false whatever the drop fields hold.
    /// </summary>
    [StandIn]
    public bool DropBonusTryShip() => false;

    [StandIn]
    public void CheckDropBonus() { }

    [StandIn]
    public void BuffDrop() { }

    [StandIn]
    public void DropPowerOrSuperBonus(bool superItem) { }

    [StandIn]
    public void CheckDropShip() { }

    /// <summary>
    /// Passed by reference, yet the caller's value comes back unchanged.
    /// </summary>
    [StandIn]
    public void AddFilterShipByWave(ref int shipType) { }

    [StandIn]
    public void CheckDropItem() { }

    [StandIn]
    public void CheckDropBonusForBoss() { }

    [StandIn]
    public void DropPowerItem() { }

    [StandIn]
    public void SpawnGoldDrop() { }

    [StandIn]
    public void SpawnEvolveStoneByBoss() { }

    [StandIn]
    public void DropBonusDailyChallenge() { }

    [StandIn]
    public void DropDailyChalengeReward() { }
}
