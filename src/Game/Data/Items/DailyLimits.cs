/*
 * Resets daily, weekly and seasonal counters, claims and shop packs. Table pairs each daily step
 * with its place in the order, while the methods marked Each handle the week, the season and two
 * day counts that need conditions. The shop links them: RenewShop reopens the video packs from day
 * to day by a video count that the week and season methods set back. No state is kept here; it is
 * read and written through ItemManager, WKEncryptedData, DecodeData and Stored.
 */
using static Torvane.GAMESTATE;
using static Torvane.ItemManager;

namespace Torvane;

/// <summary>
/// What each new day gives back or clears, by its place in the day's order. A feature with more to do than a row says keeps it in a file of its own,
/// marked <see cref="EachAttribute"/>.
/// </summary>
static class DailyLimits
{
    /// <summary>
    /// Both are the last value that still counts as inside: the checks below react only above 27
    /// and above 7.
    /// </summary>
    const int LastDayOfPvPSeason = 27, DaysOfBattleSubscription = 7;

    /// <summary>
    /// Order numbers may have gaps and may repeat, as 46 and 75 do. Each step is a lambda or
    /// method, so the time and the pass season are read when it runs, not when the table is built.
    /// Not every row writes 0: allowances such as the letter ads are filled up to 5, and the
    /// crystals earned today take -1.
    /// </summary>
    internal static readonly (int Order, Action Step)[] Table =
    [
        (1, () => Clear(COUNT_VIDEO_BONUS_SUCCESS)),
        (2, () => Clear("EnoughCrystalToday")),
        (3, () => SetGoldEarnedToday(0)),
        (4, () => SetCrystalEarnedToday(-1)),
        (5, () => SetStoneEarnedToday(0)),
        (6, () => SetEventCoinFlashSaleShowToday(0)),
        (7, () => For(1, 4, notice => Clear(COUNT_NOTI_POPUP + notice))),
        (8, () => Clear(FIRST_WATCH_SPIN_ENDGAME)),
        (9, () => SetCountSpinEndgameShow(0)),
        (10, () => SetCountSpinEndgameSuccess(0)),
        (11, () => SetTimeReceiveCrystal(0)),
        (12, () => SetRemainVideoEnergy(0)),
        (14, () => SetDailyVideoWatched(0)),
        (15, () => For(0, 2, video => SetDailyVideoClaimed(video, 0))),
        (16, () => Clear(PVP_MASTER_DAILY_CLAIM)),
        (17, () => Clear("PushNotiBestSale")),
        (18, () => WriteTimestamp(TIME_PVP_SYSTEM, Now.Date.AddDays(1))),
        (19, () => SetFirstPvPMatch(0)),
        (20, () => SetTodayPvPPoint(0, resetDaily: true)),
        (21, () => Clear(PVP_REWARD_PREMIUM_PASS)),
        (22, () => SetClaimMatrixPvP(0)),
        (23, () => Clear(BONUS_VIDEO_SUCCESS)),
        (24, () => Clear(SPIN_ENDGAME_SUCCESS)),
        (25, () => Clear(SPIN_ENDLESS_SUCCESS)),
        (26, () => Clear(PVP_PASS_PREMIUM_BUY + PvPPassSeason)),
        (31, () => WKEncryptedData.SetInt(LETTER_ADS_REMAIN, 5)),
        (32, () => WKEncryptedData.SetInt(LETTER_BUY_REMAIN, 10)),
        (33, () => SetSpinRemainToday(0)),
        (34, () => SetIAPGoldToday(0)),
        (35, () => SetStoneSurvival(0)),
        (36, () => For(1, 3, league => SetRemainSuperLeague(league, 0))),
        (37, () => SetVideoEventCoinPVP(0)),
        (38, () => SetArenaPlayedToday(0)),
        (39, () => SetSpinVideo(0)),
        (41, () => For(1, SyncDataUtil.SHOP_PACK_ONE_TODAY, pack => SetShopPackBuyed(pack, 0))),
        (42, () => For(0, 2, pack => SetClanGoldBuyed(pack, 0))),
        (43, () => SetBestSaleBuyedToday(0)),
        (46, () => For(0, 3, pack => SetRemainHunterToday(pack, 0))),
        (46, () => For(0, 4, pack => SetRemainStoneEventToday(pack, 0))),
        (48, () => SetTop1Master(0)),
        (48, () => SetClaimTop1Master(0)),
        (49, RenewShop),
        (50, () => For(0, 7, video => SetVideoRemainToday(video, 0))),
        (51, () => For(0, 7, pack => SetCountMatrixEndgame(pack, 0))),
        (59, () => SetWinStreak(0)),
        (60, () => SetCurrentStageStreak(0)),
        (61, () => For(0, 7, stage => SetClaimWinStreak(stage, 0))),
        (63, () => For(0, 9, stage => SetClaimPvPToday(stage, 0))),
        (63, () => For(0, 9, stage => SetClaimPvPTodayPremium(stage, 0))),
        (64, () => For(0, 5, task => SetClaimTaskHalloween(task, false))),
        (67, ResetProgressTaskHalloween),
        (69, () => Array.ForEach(["Campaign", "PvP", "Endless"], mode => SetEcoinModeToday(mode, 0))),
        (70, () => Array.ForEach([SUB_BIG_EVENT, SUB_OTHER], offer => SetShowSubOnetime(offer, 0))),
        (72, () => DecodeData.Set(MATRIX_PAID_TURN, MatrixBoard.MostPaid)),
        (73, () => SetCollectLucky(0)),
        (74, () => For(1, 10, ship => SetClickSkin(ship, 0))),
        (74, () => For(1, 10, ship => SetStoneLimitDropToday(ship, 0))),
        (75, () => DecodeData.Set(X_WATCH_X_ENERGY_REMAIN, 3)),
        (75, () => DecodeData.Set(X_BUY_DAILY_SAPPHIRE, 2)),
        (75, () => DecodeData.Set(X_WATCH_X_COIN_REMAIN, 3)),
        (75, () => DecodeData.Set(X_WATCH_X_SAPPHIRE_REMAIN, 1)),
        (78, () => WKEncryptedData.SetString("heroDailyStone", new('0', 10))),
        (79, () => Clear("IsNewDailyQuest3")),
        (80, ArenaLimitManage.EnablePlay),
    ];

    /// <summary>
    /// Writes the number 0 and leaves the key in place. It reaches only numbers in WKEncryptedData;
    /// what DecodeData holds needs its own Set.
    /// </summary>
    static void Clear(string key) => WKEncryptedData.SetInt(key, 0);

    /// <summary>
    /// Both ends are included: For(0, 2) runs 0, 1 and 2.
    /// </summary>
    static void For(int first, int last, Action<int> step)
    {
        for (var i = first; i <= last; i++)
            step(i);
    }

    // The torvane shop has packs for a day (1 to 6, and 25 to 27), a week (7 to 15) and a month (16 to 24). The first of a week and that of a month
    // are paid with videos, one a day until there were enough.

    static void RenewShop()
    {
        For(1, 6, pack => SetPackBuyed(pack, 0));
        For(25, 27, pack => SetPackBuyed(pack, 0));
        // With 0 to 2 videos counted, pack 7 opens again the next day; from 3 on it stays bought
        // until the week turns. Pack 16 works alike, with 7 videos and the season.
        if (GetNumVideoTorvane(7) <= 2)
            SetPackBuyed(7, 0);
        if (GetNumVideoTorvane(16) <= 6)
            SetPackBuyed(16, 0);
    }

    /// <summary>
    /// Pack 7 and its video count are reset together; with the old count left at 3, RenewShop would
    /// not reopen the pack on the following days.
    /// </summary>
    [Each(Turn.Week, 1)]
    static void RenewShopOfWeek()
    {
        For(7, 15, pack => SetPackBuyed(pack, 0));
        SetNumVideoTorvane(7, 0);
    }

    /// <summary>
    /// Does for packs 16 to 24 what the weekly method does for its own, including the video count
    /// of pack 16.
    /// </summary>
    [Each(Turn.Season, 1)]
    static void RenewShopOfMonth()
    {
        For(16, 24, pack => SetPackBuyed(pack, 0));
        SetNumVideoTorvane(16, 0);
    }

    [Each(Turn.Date, 3)]
    static void CountDayOfPvPSeason()
    {
        // Day 27 still takes this branch. Day 28 falls through, frees the claims of ranks 1 to 15
        // and sets the day with 0.
        if (GetDayPVPSeason() <= LastDayOfPvPSeason)
        {
            SetDayPVPSeason(1);
            return;
        }
        For(1, 15, rank => SetPVPSeasonClaimed(rank, 0));
        SetDayPVPSeason(0);
    }

    [Each(Turn.Date, 4)]
    static void CountDayOfBattleSubscription()
    {
        // The limit is checked before counting: a total of 7 can still rise to 8, and the next run
        // then clears SUB_BATTLE. A day counts only if the flag is 1 and the subscription check
        // agrees.
        if (WKEncryptedData.GetInt(TOTAL_DAY_SUB_BATTLE) > DaysOfBattleSubscription)
            Clear(SUB_BATTLE);
        else if (WKEncryptedData.GetInt(SUB_BATTLE) == 1 && ClientSubscriptionManager.CheckSubscription(SubscriptionState.BattleSubscription))
            Stored.AddInt(TOTAL_DAY_SUB_BATTLE, 1);
    }
}
