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
}
