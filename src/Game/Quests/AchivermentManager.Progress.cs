namespace Torvane;

public partial class AchivermentManager
{
    public static int collectQuestItem;

    /// <summary>Levels of the campaign that are passed. The next one is the player's level.</summary>
    [StandIn]
    public static int levelPassCampaignMode
    {
        get => DecodeData.Get(GAMESTATE.LEVEL, 1) - 1;
        set => DecodeData.Set(GAMESTATE.LEVEL, value + 1);
    }
}
