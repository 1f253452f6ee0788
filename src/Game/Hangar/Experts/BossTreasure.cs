namespace Torvane;

/// <summary>The expert items that bosses of the campaign carry. Each victory over one brings pieces of its item, until that is mythical.</summary>
static class BossTreasure
{
    /// <summary>The pieces of the first victory at each difficulty of the campaign, and of each victory over a boss that is fought again.</summary>
    public const int OfCampaign = 2, OfRematch = 1;

    /// <param name="boss">From 1.</param>
    /// <returns>Null for one who carries nothing.</returns>
    public static ExpertItemInfo Of(int boss) => boss > 0 ? WKExpertItemManager.expertItemInfos.Find(item => item.boss == boss) : null;

    /// <summary>Null when there is nothing, or nothing more, to win.</summary>
    public static ExpertItemInfo Give(int boss, int pieces, string token)
    {
        if (Of(boss) is not { } item || MatrixPieces.IsOwned(MatrixRank.EXPERT_ITEM, (int)item.itemId))
            return null;
        MatrixPieces.Give(MatrixRank.EXPERT_ITEM, (int)item.itemId, ItemSource.NONE, token, pieces);
        return item;
    }

    /// <summary>To whoever carries the item: on the map while he stands in the way, later among the bosses that can be fought again.</summary>
    public static Entry WayTo(int boss) => QuestWay.Of(IsMet(boss) ? GoSceneQuest.Boss : GoSceneQuest.Campain);

    public static void GoTo(int boss)
    {
        ItemManager.levelBossQuest = IsMet(boss) ? boss : 0;
        WayTo(boss).Press();
    }

    static bool IsMet(int boss) => DecodeData.Get(GAMESTATE.LEVEL_BOSS) >= boss * LevelManager.BossEvery;
}
