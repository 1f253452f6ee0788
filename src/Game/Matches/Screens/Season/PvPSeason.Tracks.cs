using static Torvane.RewardTrack;
using static Torvane.TypeRewardAll;

namespace Torvane;

// Gifts along the way: for the points of the day, and for the leagues that are reached.
static partial class PvPSeason
{
    /// <summary>The points that each stage of the day wants, the power that opens it, and the event's coins that it brings besides.</summary>
    static readonly (int Points, int Power, int Coins)[] stages =
    [
        (20, 0, 20), (50, 0, 30), (100, 0, 40), (170, 80_000, 50), (270, 150_000, 60), (400, 250_000, 70),
        (550, 400_000, 80), (700, 600_000, 90), (900, 900_000, 100), (1100, 1_300_000, 110),
    ];

    public static IReadOnlyList<(int Points, int Power, int Coins)> Stages => stages;

    const string FreeOfDay = "GOLD 2000; CRYSTAL 1; SPIN 1; TICKET_MINISHIP 1; CRYSTAL 2; NORMAL_CHEST 1; PIECE 1; EPIC_CHEST 1; MYTHICAL_CHEST 1; ZAROZED_CHEST 1";
    const string PaidOfDay = "GOLD 5000; CRYSTAL 5; RANDOM_EVOLVE_STONE 1; TICKET_MINISHIP 2; CRYSTAL 10; NORMAL_CHEST 1; PIECE 2; EPIC_CHEST 1; MYTHICAL_CHEST 1; ZAROZED_CHEST 1";

    const string OfLeagues = "GOLD 2000; CRYSTAL 1; GOLD 4000; TICKET_MINISHIP 2; CRYSTAL 2; SKIN_SHIP_11 1; NORMAL_CHEST 1; EPIC_CHEST 1; SKIN_SHIP_23 1; CRYSTAL 4; EPIC_CHEST 2; TICKET_MATRIX 2; "
        + "SUPER_WING_6 1; MYTHICAL_CHEST 1; SKIN_SHIP_73 1";

    const string OfCycle = "ITEM_POWER 1; GOLD 1000; RANDOM_EVOLVE_STONE 1; ITEM_SUPER 1; RANDOM_EVOLVE_STONE 1; ITEM_SHIELD 1; ITEM_BOMB 1; RANDOM_EVOLVE_STONE 1; ITEM_LIFE 1; CRYSTAL 1; "
        + "RANDOM_EVOLVE_STONE 1; TICKET_MINISHIP 1; PIECE 1; RANDOM_EVOLVE_STONE 1; TICKET_MATRIX 1";

    /// <summary>For the duel points of today: one gift for everybody, and one for who has the day's pass.</summary>
    public static readonly RewardTrack
        OfToday = Today(FreeOfDay, static () => GAMESTATE.PVP_PASS_FREE_CLAIMED + ItemManager.PvPPassSeason, isFree: true),
        OfTodayPaid = Today(PaidOfDay, static () => GAMESTATE.PVP_PASS_PAID_CLAIMED + ItemManager.PvPPassSeason, isFree: false);

    static readonly RewardTrack ofDayBefore =
        Today(PaidOfDay, static () => GAMESTATE.PVP_PASS_PAID_CLAIMED + ItemManager.PvPPassSeasonOf(Calendar.DayBefore), isFree: false);

    /// <summary>Once for each league.</summary>
    public static readonly RewardTrack Leagues = new(UpdateProfileMessageId.ClaimPvp, static () => GAMESTATE.CLAIM_STAGE_PVP_REWARD,
        Points, static () => true, [.. Gifts(OfLeagues).Select(static (gift, step) => new Step(Need(step), gift))])
    {
        Source = TransactionSource.PVPReward, Detail = DetailSource.Event,
        Draw = static (_, gifts) => gifts.Select(BrisaEventManager.UnlessOwned),
    };

    /// <summary>Every 28 days of play anew, a league every second one.</summary>
    public static readonly RewardTrack Cycle = new(UpdateProfileMessageId.ClaimPvp, static () => GAMESTATE.PVP_SEASON_CLAIMED, Points, static () => true,
    [
        .. Gifts(OfCycle).Select(static (gift, step) => new Step(Need(step), gift)
        {
            Closed = () => ItemManager.GetDayPVPSeason() >= 2 * step ? null : Text("title_day", $"{2 * step}"),
        }),
    ])
    {
        Source = TransactionSource.PVPRewardSeason, Detail = DetailSource.Event, First = 1,
        Draw = static (step, gifts) => gifts.Select(gift => gift.Kind == RANDOM_EVOLVE_STONE ? gift with { Kind = DrawStone(step / 3) } : gift),
    };

    [Gives]
    static Source Prizes() =>
        new("tab_rivals", static () => QuestWay.Tab(Place.Modes, "tab_rivals"),
            [.. Gifts(OfLeagues).Select(static gift => gift.Kind), .. twinPowers.Select(static ship => Enum.Parse<TypeRewardAll>($"TWIN_POWER_{ship}"))]);

    /// <summary>The days that it was bought for: a clock that was wrong may have ended today already.</summary>
    internal const string PaidDays = "DuelPassDays";

    public static bool HasDayPass => WKEncryptedData.GetInt(GAMESTATE.PVP_REWARD_PREMIUM_PASS) != 0 || Stored.IsDayNoted(PaidDays);

    /// <summary>What the day's pass was paid for does not go with the day. It is given before the points and the pass are cleared.</summary>
    [Each(Turn.Day, 19)]
    static void GiveRestOfDay() => Terms.Apart(static () => EventRest.Give("title_day_stages", static present =>
    {
        ItemManager.UpdateCP(save: false); // it opens stages, and nobody may have asked for it yet
        ofDayBefore.GiveRest(present);
    }));

    /// <summary>The stages of the day that the points have reached, and those that the power has opened.</summary>
    public static int StagesDone => Enumerable.Range(0, stages.Length).Count(OfToday.IsReached);

    public static int StagesOpen => stages.Count(static stage => ItemManager.combatPower >= stage.Power);

    public static int Waiting => OfToday.Waiting + OfTodayPaid.Waiting + Leagues.Waiting + Cycle.Waiting;

    /// <summary>Before points are taken: no gift that waits goes with them.</summary>
    public static void KeepGifts()
    {
        foreach (var track in (ReadOnlySpan<RewardTrack>)[OfToday, OfTodayPaid, Leagues, Cycle])
            track.Keep();
    }

    static int Points() => DecodeData.Get(GAMESTATE.PVP_POINT);

    static int Need(int step) => PVPPointCalculator.PointDatas[step + 1];

    static PackItem[] Gifts(string list) => [.. list.Split("; ").Select(static gift => PackTable.Read(gift)[0])];

    static RewardTrack Today(string gifts, Func<string> key, bool isFree) =>
        new(UpdateProfileMessageId.ClaimTodayPvp, key, ItemManager.GetTodayPvPPoint, () => isFree || HasDayPass,
    [
        .. Gifts(gifts).Select(static (gift, step) => new Step(stages[step].Points, gift)
        {
            Closed = () => ItemManager.combatPower >= stages[step].Power ? null : Text("txt_from_power", Grouped(stages[step].Power)),
        }),
    ])
        {
            Source = TransactionSource.TodayPvP, Detail = DetailSource.Event, Draw = (step, gifts) => gifts.Concat(OfEvents(step, isFree)),
        };

    /// <summary>What events add to the stages of the day.</summary>
    static IEnumerable<PackItem> OfEvents(int step, bool isFree)
    {
        const int StageOfEgg = 6;
        if (step == StageOfEgg && ItemManager.isEasterEggEvent)
            yield return new(EASTER_EGG, 1);
        if (isFree && ItemManager.CheckMiniEvent(MiniEvent.PVP_CHAMPION))
            yield return new(EVENT_COIN_PVP, stages[step].Coins);
    }

    /// <summary>The ship of which a stone is. The later it comes, the better the ship.</summary>
    static TypeRewardAll DrawStone(int at)
    {
        ReadOnlySpan<(int First, int Last)> ships = [(1, 3), (4, 6), (6, 8), (7, 9), (8, 10)];
        return EVOLVE_STONE_1 + Rand.Range(ships[at].First, ships[at].Last + 1) - 1;
    }

    /// <summary>Fills a list with the steps of tracks that count the same.</summary>
    public static void Write(Column rows, RewardTrack[] tracks, string icon, Action<RewardTrack, int> claim)
    {
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        for (var step = 0; step < tracks[0].Steps.Length; step++)
            rows.Add(new TrackRow(step, tracks, icon, static number => Grouped(number), claim));
        rows.Rebuild();
    }

    /// <summary>To where the player is.</summary>
    public static void Jump(ScrollView list, Column rows, int step) =>
        list.Offset = list.OffsetOf((RectTransform)rows.Transform[Math.Clamp(step - 1, 0, rows.Transform.Count - 1)]);
}
