namespace Torvane;

/// <summary>What players stake in matches.</summary>
[StandIn]
public partial class PVPFeeManager
{
    /// <summary>What the player has won in matches today, less what he has lost.</summary>
    public static int VirtualAmount() => (int)WKEncryptedData.GetFloat("pvpVirtualAmount");

    /// <summary>What the winner gets.</summary>
    public int CalculateWinAmount(PvPGameConfig config, bool isTeam, bool createOrJoinRoom, bool atRoom) => config.bet;

    /// <summary>The limits of the day start anew when it has passed.</summary>
    public static void ResetPastDay() { }
}
