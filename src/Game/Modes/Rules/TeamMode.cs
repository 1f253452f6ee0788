/*
 * Plays FourMode in teams, where the setting halPow2v2 decides whether lost lives cost power.
 */
namespace Torvane;

/// <summary>Two against two.</summary>
sealed class TeamMode() : FourMode("4PlayerTeamGame", "Loading4PlayerTeamGame")
{
    public override float? HealthForWinners => null;

    public override bool HasTeams => true;

    public override bool LivesCostPower => PvpConfig.instance.halPow2v2;

    public override PvPMode Type => PvPMode.PVPTeam;
}
