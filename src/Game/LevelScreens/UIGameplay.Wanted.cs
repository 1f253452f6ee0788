namespace Torvane;

public partial class UIGameplay
{
    public Score scoreController;

    [StandIn]
    public void AddHexEXP(int exp) { }

    [StandIn]
    public void StartFightingBoss() { }

    [StandIn]
    public void EndFightingBoss() { }

    public int numBulletCircle;      // mines left in the mode that has them
    public float perDmgGoldenShip;   // what the golden ship adds to the damage

    [StandIn]
    public void UpdateBulletCircle() { }

    [StandIn]
    public void AddBarrierOnPowerPickup(int amount) { }
}
