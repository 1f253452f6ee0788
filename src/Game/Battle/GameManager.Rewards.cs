namespace Torvane;

/// <summary>Gold and ship experience of a battle.</summary>
public partial class GameManager
{
    public static int goldMake, goldBossMake;

    /// <summary>By ship: whole seconds flown, and the wave in which it was last switched in.</summary>
    public int[] timeShipPlay = new int[ShipCount], waveShipPlay = new int[ShipCount];

    /// <summary>The player's experience and level before the battle.</summary>
    public int oldUserEXP, oldUserLv;

    [StandIn]
    public void RewardGold(bool secondTime) { }

    [StandIn]
    public void RewardGoldEndless() { }

    [StandIn]
    public IEnumerator<Wait> ShowGold(int goldUp, CollectGold collectGold)
    {
        yield return 1;
    }

    [StandIn]
    public IEnumerator<Wait> GoldUp(int gold)
    {
        yield return 0.1f;
    }

    [StandIn]
    public void SetExpByTimePlay() { }

    [StandIn]
    public void AddTimeShipUsed(int shipIndex) { }

    [StandIn]
    public int GetMaxExpShipByWave(int shipIndex) => 0;
}
