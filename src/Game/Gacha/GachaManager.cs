namespace Torvane.Gacha;

/// <summary>Rolls of the gacha and of the event's board.</summary>
[StandIn]
public static partial class GachaManager
{
    /// <summary>Goes on with a waiting roll; false where none waits.</summary>
    public static bool OnMaxtrixResponseRollSucess(bool isClaimed) => false;

    public static RARITY GetRewardRarity(int reward) => RARITY.COMMON;

    /// <summary>Of this event; -1 for what has no pieces.</summary>
    public static int GetRewardPieceCount(int reward) => -1;

    public static void AddRewardPieceCount(int reward, int quantity) { }
}
