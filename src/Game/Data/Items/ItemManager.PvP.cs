/*
 * Stores the player's PvP state as numbers under GAMESTATE keys, with a ship, rank, stage or
 * season number added where there is one value for each. The setters differ: some overwrite,
 * others add to the stored number or count it up, so check which kind it is before passing a
 * total. CheckSkinUsePvP carries the stored choices into the equipment in use, and needs a second
 * call with false to take them off after the match. The win rate, last season's title and the pass
 * keys are worked out from stored values or the date at each call.
 */
namespace Torvane;

// What the player wears in PvP, and his seasons, points and streaks.
public partial class ItemManager
{
    const int LongestStreak = 9, LastStageOfStreak = 8;
    /// <summary>
    /// The name is also the stored key, and TakeFromPrefs copies an old count under it; renaming it
    /// would leave saved counts behind.
    /// </summary>
    const string ArenaRuns = "ArenaPlayedToday";

    public static int GetSkinUsePvP(int ship) => DecodeData.Get(GAMESTATE.SKIN_USE_PVP + ship);
    public static void SetSkinUsePvP(int ship, int value) => DecodeData.Set(GAMESTATE.SKIN_USE_PVP + ship, value);

    /// <summary>
    /// Falls back to 1, so a ship with nothing stored does not read as 0 here.
    /// </summary>
    public static int GetShipUsePvP(int ship) => DecodeData.Get(GAMESTATE.SHIP_USE_PVP + ship, 1);
    public static void SetShipUsePvP(int ship, int value) => DecodeData.Set(GAMESTATE.SHIP_USE_PVP + ship, value);

    public static int GetDroneSkinUsePvP(int drone) => DecodeData.Get(GAMESTATE.DRONE_SKIN_USE_PVP + drone);
    public static void SetDroneSkinUsePvP(int drone, int value) => DecodeData.Set(GAMESTATE.DRONE_SKIN_USE_PVP + drone, value);

    public static int GetWingUsePvP() => DecodeData.Get(GAMESTATE.WING_USE_PVP);
    public static void SetWingUsePvP(int value) => DecodeData.Set(GAMESTATE.WING_USE_PVP, value);

    public static int GetDayPVPSeason() => DecodeData.Get(GAMESTATE.PVP_SEASON_DAY);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetDayPVPSeason(int value) => Stored.CountCode(GAMESTATE.PVP_SEASON_DAY, value);

    public static int GetPVPSeasonClaimed(int rank) => DecodeData.Get(GAMESTATE.PVP_SEASON_CLAIMED + rank);
    public static void SetPVPSeasonClaimed(int rank, int value) => DecodeData.Set(GAMESTATE.PVP_SEASON_CLAIMED + rank, value);

    public static int GetOldPVPRank() => DecodeData.Get(GAMESTATE.PVP_OLD_RANK);
    public static void SetOldPVPRank(int value) => DecodeData.Set(GAMESTATE.PVP_OLD_RANK, value);

    public static int GetOldPVPZone() => DecodeData.Get(GAMESTATE.PVP_OLD_ZONE);
    public static void SetOldPVPZone(int value) => DecodeData.Set(GAMESTATE.PVP_OLD_ZONE, value);

    public static int GetFirstPvPMatch() => DecodeData.Get(GAMESTATE.FIRST_PVP_MATCH);
    public static void SetFirstPvPMatch(int value) => DecodeData.Set(GAMESTATE.FIRST_PVP_MATCH, value);

    public static int GetClaimMatrixPvP() => DecodeData.Get(GAMESTATE.MATRIX_PVP_TICKET);
    public static void SetClaimMatrixPvP(int value) => DecodeData.Set(GAMESTATE.MATRIX_PVP_TICKET, value);

    /// <summary>
    /// The key holds the current month's season, so a claim made in one month is not found in the
    /// next and nothing has to be cleared.
    /// </summary>
    public static int GetClaimPvPToday(int stage) => DecodeData.Get(PassKey(GAMESTATE.PVP_PASS_FREE_CLAIMED, stage));
    public static void SetClaimPvPToday(int stage, int value) => DecodeData.Set(PassKey(GAMESTATE.PVP_PASS_FREE_CLAIMED, stage), value);

    public static int GetClaimPvPTodayPremium(int stage) => DecodeData.Get(PassKey(GAMESTATE.PVP_PASS_PAID_CLAIMED, stage));
    public static void SetClaimPvPTodayPremium(int stage, int value) => DecodeData.Set(PassKey(GAMESTATE.PVP_PASS_PAID_CLAIMED, stage), value);

    /// <summary>
    /// SetTodayPvPPoint never stores less than 0: with 30 points, adding -50 gives Math.Max(0,
    /// -20), which is 0.
    /// </summary>
    public static int GetTodayPvPPoint() => DecodeData.Get(GAMESTATE.TODAY_PVP_POINT);

    /// <summary>Adds to the day's points; 0 clears them.</summary>
    public static void SetTodayPvPPoint(int value, bool resetDaily = false) =>
        DecodeData.Set(GAMESTATE.TODAY_PVP_POINT, value == 0 ? 0 : Math.Max(0, GetTodayPvPPoint() + value));

    public static int GetMonthlyPvPPoint() => DecodeData.Get(GAMESTATE.PVP_POINT);

    public static int GetWinStreak() => DecodeData.Get(GAMESTATE.WIN_STREAK_PVP);

    /// <summary>Counts a win; 0 ends the streak.</summary>
    public static void SetWinStreak(int value)
    {
        // The tournament gets the raw argument, not the streak, and gets it before the stored
        // streak changes; the 0 that ends a streak is passed on as well.
        if (UpdateProfileBehaviour.GetConfig().aEPTour6)
            PvpTournamentManager.ScorePvpTour(value, 0);
        Stored.CountCode(GAMESTATE.WIN_STREAK_PVP, value, LongestStreak);
    }

    public static int GetClaimWinStreak(int stage) => DecodeData.Get(GAMESTATE.CLAIM_WIN_STREAK_PVP + stage);
    public static void SetClaimWinStreak(int stage, int value) => DecodeData.Set(GAMESTATE.CLAIM_WIN_STREAK_PVP + stage, value);

    public static int GetCurrentStageStreak() => DecodeData.Get(GAMESTATE.CURRENT_STAGE_STREAK);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCurrentStageStreak(int value) => Stored.CountCode(GAMESTATE.CURRENT_STAGE_STREAK, value, LastStageOfStreak);

    /// <summary>
    /// Counting down stops at 0: -1 makes 12 into 11 but leaves 0 as it is.
    /// </summary>
    public static int GetTotalMatchPVP() => DecodeData.Get(GAMESTATE.NEW_PVP_TOTAL_MATCH);

    /// <summary>1 and -1 count up and down, anything else is the number.</summary>
    public static void SetTotalMatchPVP(int value) =>
        DecodeData.Set(GAMESTATE.NEW_PVP_TOTAL_MATCH, value is 1 or -1 ? Math.Max(0, GetTotalMatchPVP() + value) : value);

    public static int GetWinMatchPVP() => DecodeData.Get(GAMESTATE.NEW_PVP_WIN_MATCH);

    /// <summary>1 counts up, anything else is the number.</summary>
    public static void SetWinMatchPVP(int value) => DecodeData.Set(GAMESTATE.NEW_PVP_WIN_MATCH, value == 1 ? GetWinMatchPVP() + 1 : value);

    /// <summary>
    /// Also overwrites wlPercent, the field that UpdateWLPercent fills for the other match kinds,
    /// so whoever reads the field sees the latest of these calculations.
    /// </summary>
    public static int GetPVPSeasonWinrate()
    {
        var total = GetTotalMatchPVP();
        // Whole percent, rounded down: 7 wins in 9 matches give 700 / 9 = 77. The test for 0
        // avoids a division by zero before the first match.
        return wlPercent = total == 0 ? 0 : GetWinMatchPVP() * 100 / total;
    }

    public static int GetRemainSuperLeague(int type) => DecodeData.Get(GAMESTATE.REMAIN_SUPER_LEAGUE + type);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetRemainSuperLeague(int type, int value) => Stored.CountCode(GAMESTATE.REMAIN_SUPER_LEAGUE + type, value);

    /// <summary>
    /// GetLastSeasonTitle chooses its points scale by this number: below 2 it uses the old one.
    /// </summary>
    public static int GetSeasonJoinPVP() => DecodeData.Get(GAMESTATE.SEASON_JOIN);
    public static void SetSeasonJoinPVP(int value) => DecodeData.Set(GAMESTATE.SEASON_JOIN, value);

    /// <summary>0 is the last season.</summary>
    public static int GetSeasonHistoryPoint(int season) => DecodeData.Get(GAMESTATE.SEASON_HISTORY_POINT + season);
    /// <summary>
    /// Overwrites this one slot; moving the older seasons along is left to the caller.
    /// </summary>
    public static void SetSeasonHistoryPoint(int season, int value) => DecodeData.Set(GAMESTATE.SEASON_HISTORY_POINT + season, value);

    public static int GetClaimedOldSeason() => DecodeData.Get(GAMESTATE.CLAIMED_OLD_SEASON);
    public static void SetClaimedOldSeason(int value) => DecodeData.Set(GAMESTATE.CLAIMED_OLD_SEASON, value);

    /// <summary>
    /// One of two conditions for double wins: PVPSaleActive also wants time left on the
    /// PVP_SALE_WIN clock, so this mark alone does not switch the sale on.
    /// </summary>
    public static int GetPvPX2Buyed() => DecodeData.Get(GAMESTATE.PVP_SALE_WIN_BUYED);
    public static void SetPvPX2Buyed(int value) => DecodeData.Set(GAMESTATE.PVP_SALE_WIN_BUYED, value);

    public static int GetPvPZeroBuyed() => DecodeData.Get(GAMESTATE.PVP_SALE_LOSE_BUYED);
    public static void SetPvPZeroBuyed(int value) => DecodeData.Set(GAMESTATE.PVP_SALE_LOSE_BUYED, value);

    public static int GetArenaPlayedToday() => WKEncryptedData.GetInt(ArenaRuns);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetArenaPlayedToday(int value) => Stored.AddOrClearInt(ArenaRuns, value);

    /// <summary>
    /// Only -1 means that random ships are off; 0 counts as on.
    /// </summary>
    public static bool IsPVPRandomShip() => pvpRandomShip != -1;

    /// <summary>
    /// Resets without checking anything, so ParsePvPRandomConfig leaves rooms alone from here on.
    /// </summary>
    public static void CheckResetPVPRandomShip() => pvpRandomShip = -1;

    /// <summary>With random ships, a room for two or four is one of that kind.</summary>
    public static void ParsePvPRandomConfig(PvPGameConfig config)
    {
        // Changes the caller's config in place. A room for three, say, falls to the last case and
        // gets its own type back.
        if (IsPVPRandomShip())
            config.pvpType = config.maxPlayer switch
            {
                2 => PVPType.PVP1vs1Random,
                4 => PVPType.PVP1vs3Random,
                _ => config.pvpType,
            };
    }

    /// <summary>Puts on what the player chose for PvP, or takes it off again. What he chose nothing for stays as it is.</summary>
    public static void CheckSkinUsePvP(bool isPvPMode)
    {
        // Has to undo each thing that the PvP part below changes: ship skins, drone skins and the
        // wing. A new kind of PvP equipment needs its counterpart here.
        if (!isPvPMode)
        {
            UpdateSkin();
            UpdateDroneSkin();
            indexSuperWing = GetSuperWingUsing();
            return;
        }
        for (var ship = 1; ship <= Ships; ship++)
            if (GetSkinUsePvP(ship) is not 0 and var skin)
                SetSpaceshipSkinIndex(ship, skin);
        // Drones count from 1 but the array from 0, so the choice for drone 3 goes to
        // indexSkinDrone[2].
        for (var drone = 1; drone <= indexSkinDrone.Length; drone++)
            if (GetDroneSkinUsePvP(drone) is not 0 and var skin)
                indexSkinDrone[drone - 1] = skin;
        if (GetWingUsePvP() is not 0 and var wing)
            indexSuperWing = wing;
    }

    /// <summary>The title that the last season earned, 0 for none.</summary>
    public static int GetLastSeasonTitle()
    {
        // Slot 0 must already hold the finished season's points when this is called.
        var points = GetSeasonHistoryPoint(0);
        return PvPSeason.HonorOf(GetSeasonJoinPVP() < 2 ? PVPPointCalculator.GetLevelPvPOld(points) : PVPPointCalculator.GetLevelPvP(points));
    }

    /// <summary>
    /// 1: this win counts double; 2: this defeat costs nothing; 0: neither. What has run out by a clock that was ahead runs again once it is right.
    /// </summary>
    public static int PVPSaleActive(bool isWin) =>
        (isWin ? GetPvPX2Buyed() : GetPvPZeroBuyed()) == 0 || PaidTime.Left(isWin ? GAMESTATE.PVP_SALE_WIN : GAMESTATE.PVP_SALE_LOSE) == TimeSpan.Zero ? 0
        : isWin ? 1
        : 2;

    /// <summary>The PvP pass has a season for each month.</summary>
    internal static int PvPPassSeason => PvPPassSeasonOf(Calendar.Day);

    /// <summary>
    /// Numbers the months without a gap at New Year: December 2023 gives 24276 + 12 - 24271 = 17
    /// and January 2024 gives 24288 + 1 - 24271 = 18. July 2022 is 0, and earlier months are
    /// negative.
    /// </summary>
    internal static int PvPPassSeasonOf(DateOnly day) => day.Year * 12 + day.Month - 24271;

    /// <summary>
    /// Season, then stage, with nothing between them: stage 5 in March 2024, season 20, ends in
    /// "205". Changing this form would hide the claims already stored.
    /// </summary>
    static string PassKey(string key, int stage) => $"{key}{PvPPassSeason}{stage}";
}
