namespace Torvane;

/// <summary>What a battle hands out besides gold: crystals, evolve stones and pickups.</summary>
public partial class GameManager
{
    public int percentDrop;               // the present crystal roll, 0 to 99
    public int stateDropStone;            // 0 no stone yet, 1 one is due, 2 done for this battle
    public int waveCheck;                 // the last wave for which a stone was rolled
    public float timeCount, timeCheck = 30;
    public int typeEvolveDrop;
    public int[] countCheckShip = new int[11];
    public bool isDropMini;
    public float perDropSuperWing;
    public float eventCoinPerWave, eventCoinPercent;
    public int currentLevel, currentHeroLevel, allLevelStars;

    /// <summary>All pickups that are on the field, and the last one.</summary>
    public List<SceneObject> droppingBonuses = [];
    public BonusController lastBonusDropped;

    public bool droppedShipInWave;
    public int numWavesNoShip;

    [StandIn]
    public void DropCrystal() { }

    [StandIn]
    public bool CheckDropCrystal() => false;

    [StandIn]
    public void SetDropEvolveByWave() { }

    [StandIn]
    public void SetDropEvolveHeroMode() { }

    [StandIn]
    public void SetDropEvolveEndless() { }

    [StandIn]
    public void SetDropEvolveByTime() { }

    [StandIn]
    public float GetPercentDropEvolveStone() => 0;

    [StandIn]
    public bool CheckCappingStone(int currentStone) => false;

    [StandIn]
    public void ReCheckDropMini() { }

    [StandIn]
    public void AllowDropMini() { }

    [StandIn]
    public BonusController DropShipBonus(Vector2 pos, int shipIndex, int skinIndex) => null;

    [StandIn]
    public BonusController DropBonus(int index, Vector2 pos, int skinIndex) => null;

    /// <summary>Each kind of battle has its own occasions for an evolve stone.</summary>
    void CheckStoneDrop()
    {
        if (isCampaign || ItemManager.isSpecialMode || ItemManager.isSpecialDrone)
            SetDropEvolveByWave();
        else if (isHellMode)
            SetDropEvolveHeroMode();
        else if (endless && !survival || isTournament)
            SetDropEvolveEndless();
        else if (isPvP && !survival)
        {
            timeCount += Time.Delta;
            SetDropEvolveByTime();
        }
    }
}
