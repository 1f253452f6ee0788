namespace Torvane;

/// <summary>How strong the enemies of a match are, by its players.</summary>
[StandIn]
public partial class PVPDifficultController : TSingleton<PVPDifficultController>
{
    public void ChangePVPConfigHPAndSpeed(int lvl, int leagueIndex, ref int hpBonus, ref int levelEndless) => levelEndless = lvl;
}
