using System.Globalization;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The season of live matches: its leagues, and what they bring at its end.</summary>
static partial class PvPSeason
{
    public const int Days = 28, TwinPowerFrom = 7;

    const int LastRank = 14;
    const string Paid = "PaidDuelSeasons", Lowered = "DuelPointsLowered";

    /// <summary>What each rank earns. The first of each metal has the metal's prize besides.</summary>
    static readonly string[] rankRewards =
    [
        "GOLD 6000", "RANDOM_EVOLVE_STONE 1", "NORMAL_CHEST 1",
        "TICKET_MINISHIP 2, CRYSTAL 10", "RANDOM_EVOLVE_STONE 2", "TICKET_MATRIX 1",
        "CRYSTAL 10, EPIC_CHEST 1", "RANDOM_EVOLVE_STONE 3", "TICKET_MATRIX 2",
        "ZAROZED_KEY_PIECE 5, MYTHICAL_CHEST 1", "RANDOM_EVOLVE_STONE 4", "TICKET_MINISHIP 10",
        "PIECE 3, MYTHICAL_CHEST 2", "RANDOM_EVOLVE_STONE 5", "ZAROZED_CHEST 2",
    ];

    /// <summary>Whose twin power each season brings, by its number.</summary>
    static readonly int[] twinPowers =
    [
        2, 4, 7, 9, 1, 3, 5, 8, 10, 6, 11, 2, 4, 7, 9, 1, 3, 5, 8, 10, 6, 12, 13, 2, 4, 7, 9, 1, 3, 5, 8, 10, 6, 11, 2, 4, 7, 9, 1, 3, 5, 8, 10, 6, 12, 13, 14,
        2, 4, 7, 9, 1, 3, 5, 8, 10, 6, 12, 13,
    ];

    /// <summary>The one that the player is in.</summary>
    public static int Number => Math.Max(1, ItemManager.GetSeasonJoinPVP());

    public static int League => PVPPointCalculator.GetLevelPvP(DecodeData.Get(GAMESTATE.PVP_POINT));

    /// <summary>The title that a season which ended in this league earns, 0 for none.</summary>
    public static int HonorOf(int league) => Math.Max(0, league - 9);

    /// <summary>As the service has told, or as the date says until then.</summary>
    public static DateTime End =>
        ItemManager.timePVPSeason > 0 ? ItemManager.ConvertTimestampToUTCtime(ItemManager.timePVPSeason) : LocalWorld.DuelSeasonAt(TimeFromToGoogle.UtcNow).End;

    public static TimeSpan Left => End - TimeFromToGoogle.UtcNow;

    public static int TwinShip => twinPowers[Number % twinPowers.Length];

    /// <summary>"Gold" and how many stars it has.</summary>
    public static string NameOf(int league)
    {
        string[] metals = ["title_rank_bronze", "title_rank_silver", "title_rank_gold", "title_rank_platinum", "title_rank_diamond"];
        return league == 0 ? Text(metals[0]) : Text(() => $"{Text(metals[(league - 1) / 3])} {(league - 1) % 3 + 1}");
    }

    /// <summary>The stones that the claim of a season brings. They are drawn as it opens.</summary>
    static TypeRewardAll[] stoneRandom;

    public static void DrawStones() => stoneRandom = [.. Enumerable.Range(0, 5).Select(DrawStone)];

    /// <summary>All that ending the season in this league brings, from the best to the least.</summary>
    /// <param name="isDrawn">With the stones that were drawn for it; else they are any.</param>
    public static PackItem[] RewardsOf(int league, bool isDrawn = false)
    {
        var items = new List<PackItem>();
        if (league >= TwinPowerFrom && ItemManager.GetTwinPower(TwinShip) == 0)
            items.Add(new(Enum.Parse<TypeRewardAll>($"TWIN_POWER_{TwinShip}"), 1));
        for (var rank = Math.Min(league - 1, LastRank); rank >= 0; rank--)
            items.AddRange(PackTable.Read(rankRewards[rank])
                .Select(item => isDrawn && item.Kind == RANDOM_EVOLVE_STONE ? item with { Kind = stoneRandom[item.Amount - 1] } : item));
        return [.. items.GroupBy(static item => item.Kind).Select(static kind => new PackItem(kind.Key, kind.Sum(static item => item.Amount)))];
    }

    /// <summary>A clock that was ahead has ended his season already, and it has paid. It ends once more, but for nothing.</summary>
    public static bool IsPaid => Stored.IsNoted(Paid, $"{ItemManager.GetSeasonJoinPVP()}");

    /// <summary>The clock was ahead: his season goes on with all points. One before the first that he has ended was never his, and pays nothing.</summary>
    public static void GoBack(int season)
    {
        if (int.TryParse(WKEncryptedData.GetString(Paid).Split('\n')[0], CultureInfo.InvariantCulture, out var first) && season < first)
            Stored.Note(Paid, $"{season}");
        DecodeData.Set(GAMESTATE.PVP_POINT, Stored.Sum(DecodeData.Get(GAMESTATE.PVP_POINT), WKEncryptedData.GetInt(Lowered)));
        WKEncryptedData.SetInt(Lowered, 0);
    }

    /// <summary>Ends the season that is over. The service tells with how many points the next one begins.</summary>
    public static void Claim(Action<bool> whenDone)
    {
        var points = DecodeData.Get(GAMESTATE.PVP_POINT);
        RequestBehaviour.PostRequest(new ClaimPVPSeasonRequest { id = GAMESTATE.user_id, pvpPoint = points }, reply =>
        {
            if (reply is not { status: Reply.OK, success: true } || ItemManager.GetSeasonJoinPVP() >= GAMESTATE.PVP_SEASON)
            {
                whenDone(false);
                return;
            }
            var present = new Present(TransactionSource.PVPSeason, DetailSource.Event);
            var rank = PVPPointCalculator.GetLevelPvP(points) - 1;
            if (UpdateProfileBehaviour.ENABLED && rank >= 0)
                UpdateProfileBehaviour.OnClaimPvpSeason(rank, present.Token);
            if (rank >= 0 && !IsPaid)
                present.Give(RewardsOf(rank + 1, isDrawn: stoneRandom != null));
            Stored.Note(Paid, $"{ItemManager.GetSeasonJoinPVP()}");
            WKEncryptedData.SetInt(Lowered, points - reply.newPoint);
            ItemManager.SetSeasonHistoryPoint(0, points);
            ItemManager.isGetSeasonHistory = false; // the older ones are asked anew
            KeepGifts();
            DecodeData.Set(GAMESTATE.PVP_POINT, reply.newPoint);
            WKEncryptedData.SetInt("pvpPointTemp3", reply.newPoint);
            ItemManager.SetTotalMatchPVP(0);
            ItemManager.SetWinMatchPVP(0);
            ItemManager.SetWinStreak(0);
            ItemManager.isPVPSeasonClaimable = false;
            ItemManager.SetSeasonJoinPVP(GAMESTATE.PVP_SEASON);
            present.Show(() => whenDone(true));
        }, timeout: 10);
    }
}
