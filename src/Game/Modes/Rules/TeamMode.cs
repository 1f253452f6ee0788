namespace Torvane;

/// <summary>Two against two.</summary>
sealed class TeamMode() : FourMode("4PlayerTeamGame", "Loading4PlayerTeamGame")
{
    public override bool HasTeams => true;

    public override PvPMode Type => PvPMode.PVPTeam;

    public override float? HealthForWinners => null;

    public override bool LivesCostPower => PvpConfig.instance.halPow2v2;
}
