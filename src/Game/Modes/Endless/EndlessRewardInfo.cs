/*
 * Carries a stage's reward from the stage table to the player: GetRewardInfo of
 * EndlessLevelGenerator fills type and quality, Kind picks the look, and Give pays it out.
 */
namespace Torvane;

/// <summary>The reward of a stage.</summary>
public class EndlessRewardInfo
{
    public EndlessRewardType type;
    public int quality; // how much of it

    /// <summary>
    /// Matrix falls to the default arm, so a new reward type would look like a matrix ticket until
    /// it has an arm here, and would pay nothing without a case in Give.
    /// </summary>
    public TypeRewardAll Kind => type switch
    {
        EndlessRewardType.Gold => TypeRewardAll.GOLD,
        EndlessRewardType.Crystal => TypeRewardAll.CRYSTAL,
        EndlessRewardType.Normal => TypeRewardAll.NORMAL_CHEST,
        EndlessRewardType.Epic => TypeRewardAll.EPIC_CHEST,
        EndlessRewardType.Mythical => TypeRewardAll.MYTHICAL_CHEST,
        _ => TypeRewardAll.TICKET_MATRIX,
    };

    /// <summary>
    /// No payment is remembered here, so a second call pays again. WinStage calls it before moving
    /// the saved stage on, because that number selects the reward.
    /// </summary>
    public void Give()
    {
        var token = WKUtils.NewId_FromRandomLong();
        switch (type)
        {
            case EndlessRewardType.Gold: GoldInapp.UpdateGold(quality, CollectGold.Endless, PVPType.PvP1vs1); break;
            case EndlessRewardType.Crystal: GoldInapp.UpdateCrystal(quality, CollectCrystal.Endless, "", true, token, TransactionSource.Endless); break;
            case EndlessRewardType.Normal: ItemManager.AddNormalChest(quality, CollectChest.Endless, token, TransactionSource.Endless); break;
            case EndlessRewardType.Epic: ItemManager.AddEpicChest(quality, CollectChest.Endless, token, TransactionSource.Endless); break;
            case EndlessRewardType.Mythical: ItemManager.AddMythicalChest(quality, CollectChest.Endless, token, TransactionSource.Endless); break;
            case EndlessRewardType.Matrix: Stored.AddCode(GAMESTATE.MATRIX_FREE_TURN, quality); break;
        }
    }
}
