/*
 * Carries the outcome of one survival match and books it into the day's points, best places,
 * quests and events. Count adds to running totals, so it must be called once for each match.
 */
namespace Torvane;

/// <summary>How a survival match went, and what it counts for.</summary>
/// <param name="Stone">The ship whose stone it has brought, or 0.</param>
sealed record SurvivalResult(bool IsWin, int Rank, int Wave, int Gold, int Crystals, int Points, int Stone, int Players)
{
    public void Count()
    {
        // With 0 points the ledger gets no entry, but the place and the battle still count below.
        if (Points != 0)
        {
            ItemManager.SetTodayPvPPoint(Points);
            NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.WIN_PVPPOINT, Points);
            MatchLedger.Move("points", Points);
        }
        switch (GAMESTATE.survivalSetting.type)
        {
            case PvPSurvivalType.Survival100: ItemManager.SetTopSurvival1vs100(Rank); break;
            case PvPSurvivalType.SurvivalSquad: ItemManager.SetTopSurvivalSquad(Rank); break;
            default: ItemManager.SetTopSurvival(Rank); break;
        }
        if (Rank == 1)
        {
            OnlineQuestManager.Count(TypeBattleQuest.PVP_QUEST);
            if (GameManager.Instance is { isMasterLeague: true })
                ItemManager.SetTop1Master(1);
        }
        // Players behind the winner's side: third of 100 in squads of 4 gives 100 - 12 = 88. The
        // last place gives 0 and is skipped.
        if (ItemManager.CheckMiniEvent(MiniEvent.PVP_CHAMPION) && Players - Rank * SurvivalSetting.SideSize is > 0 and var beaten)
            ItemManager.SetOPDefeatedSurvival(beaten, 0);
        NewQuestManager.CountBattle(GamePlayMode.Survival);
    }
}
