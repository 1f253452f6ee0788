namespace Torvane;

// What leads the campaign map to a place, and what it leaves for other screens.
public partial class ItemManager
{
    /// <summary>A new level was won, or the player has pressed PLAY: the map flies on to his next level, opens its preparation and clears this.</summary>
    public static bool isPassCampaign;

    /// <summary>Who improves his ship on a hint comes back to <see cref="levelShowRecommend"/>. The map clears it.</summary>
    public static bool isBackSelectLV;

    /// <summary>The level on whose preparation the hint was given.</summary>
    public static int levelShowRecommend;

    /// <summary>The last battle was against a boss or a stage of small ones: the map opens that mode and clears this.</summary>
    public static bool isBackBoss, isBackMiniBoss;

    /// <summary>The last battle was one of the hero mode: the map opens it and clears this.</summary>
    public static bool isGoHeroMode;

    /// <summary>The player has looked at the gifts for the levels he won in this run of the game, so their sign goes.</summary>
    public static bool isNotiMainStage;

    /// <summary>The mode that just opened, for the popup of rewards, which clears it.</summary>
    public static string unlockedMode = "";
}

public partial class GAMESTATE
{
    /// <summary>The map has not been left for a battle yet, so it glides to the next level from afar.</summary>
    public static bool scrollLevelFirstTime = true;

    /// <summary>The campaign level of the last battle, from which the map glides on.</summary>
    public static int recordlevelPlay;
}
