namespace Torvane;

/// <summary>
/// What the next survival match costs: a few a day are free, each further one is a crystal dearer. Whoever asks after midnight begins a new day.
/// </summary>
public sealed class SurvivalJoinCost
{
    const string Matches = "survivalMatchCount", Days = "returnDaySurvival", Mark = "survivalDay2", Wins = "wonSurvival";
    const int FirstDayFree = 3, VipWithMore = 4;

    /// <summary>The player pays with gold.</summary>
    public static bool ClickGoldButton;

    static readonly Terms days = new("Survival");

    readonly int free;

    public SurvivalJoinCost()
    {
        if (IsDayOver)
            BeginDay();
        ReturnDay = Math.Max(0, WKEncryptedData.GetInt(Days, -1));
        free = (ReturnDay == 0 ? FirstDayFree : ItemManager.free_turn_survival) + More;
    }

    /// <summary>Survival days before this one.</summary>
    public int ReturnDay { get; private set; }

    /// <summary>Whoever asks next begins another.</summary>
    public static bool IsDayOver => GetRemainFreeTurnTime() == TimeSpan.Zero;

    public static int MatchCount => WKEncryptedData.GetInt(Matches);

    /// <summary>Free matches that are left today.</summary>
    public int Free => Math.Max(0, free - MatchCount);

    /// <summary>Free matches of the days after the first.</summary>
    public static int FreeTomorrow => ItemManager.free_turn_survival + More;

    static int More => (DecodeData.Get("VipDC") > VipWithMore ? 1 : 0) + (WKEncryptedData.GetInt("SubBattle") == 1 ? 1 : 0)
        + MonthlySubscriptionManager.BenefitData.SurvivalTurnBonus;

    /// <summary>In crystals; 0 is free.</summary>
    public int GetBetAmount() => Math.Max(0, MatchCount - free + 1);

    public static BetType GetBetType() => BetType.Crystal;

    public bool IsSecondChoiseWatchVideo => GetBetAmount() == 1;

    /// <summary>The same in gold; 0 where only crystals do.</summary>
    public int GetSecondChoiseBet() => GetBetAmount() switch { 2 => 4000, 3 => 8000, _ => 0 };

    /// <summary>Or goes on with that of today, after a clock that was ahead.</summary>
    static void BeginDay()
    {
        var (from, today) = (Terms.BeginOf(Mark, TimeSpan.FromDays(1)), DateOnly.FromDateTime(ItemManager.Now));
        if (!days.Return(from, today))
            days.Begin(from, today, static () =>
            {
                WKEncryptedData.SetInt(Wins, 0);
                WKEncryptedData.SetInt(Days, WKEncryptedData.GetInt(Days, -1) + 1);
                ResetMatchCount();
                StartPreventMileStone();
                SurvivalPVPPointCalculator.Reset();
            });
    }

    public static void IncreaseMatchCount() => WKEncryptedData.SetInt(Matches, MatchCount + 1);

    /// <summary>A match that never was makes the next one no dearer.</summary>
    [Books]
    static void Book(MatchLedger.Row row, MatchEnd end)
    {
        if (row.type == PVPType.PVPSurvival && end == MatchEnd.Void)
            WKEncryptedData.SetInt(Matches, Math.Max(0, MatchCount - 1));
    }

    public static void ResetMatchCount()
    {
        WKEncryptedData.SetInt(Matches, 0);
        ItemManager.SetTopSurvival(0);
        ItemManager.SetTopSurvival1vs100(0);
        ItemManager.SetTopSurvivalSquad(0);
        ItemManager.SetCrystalDropSurvival(0);
        foreach (var type in Enum.GetValues<PvPSurvivalType>())
            foreach (var prize in SurvivalPrize.Of(type))
                prize.IsClaimed = false;
    }

    /// <summary>Until the free matches come back.</summary>
    public static TimeSpan GetRemainFreeTurnTime() => ItemManager.PauseLeft(Mark, TimeSpan.SecondsPerDay);

    /// <summary>The day ends at the player's own midnight, as that of the rooms.</summary>
    public static void StartPreventMileStone() => ItemManager.WriteTimestamp(Mark, ItemManager.Now.Date.AddDays(1));
}
