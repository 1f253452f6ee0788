/*
 * Exchanges the parts of the copy that depend on days, videos and events, through a table that
 * ProfileCopy goes through together with the outfit and the balances. Each row pairs a function
 * that writes a value with one that turns the service's value into steps. Most steps only raise
 * what is stored, but those made by the Take below set the value as it comes. They therefore get
 * numbers that Within has checked first.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

// What goes with days and events: the daily gift, watched videos, the planets of the daily challenge, the tide that runs.
static partial class ProfileCopy
{
    const int TriesOfLevel = 3, GiftDays = 28, DaysInYear = 366, MostVideoGifts = 100, FarthestZone = 14 * 3600, TideThings = 100;

    /// <summary>
    /// A row without a reader may leave its switch null, because the reader is tested before the
    /// switch is called. Rows without a writer are left out of the copy that goes to the service.
    /// </summary>
    static readonly Part[] days =
    [
        new("b", null, static () => EndlessLevelGenerator.GetTotalPoints(EndlessLevelGenerator.GetSaveMileStone), null),
        new("ct", null, static () => new { c = ReadTries() }, null),
        new("ee", null, static () => ItemManager.GetTotalEasterEgg(), null),
        new("en", null, static () => GAMESTATE.version, null),
        new("ec", static _ => true, static () => ItemManager.GetEventCoin(), static coins => [Raise(ItemManager.EventCoinKey, Number(coins))]),
        new("rc", null, static () => Stored(GAMESTATE.BOSS_RUSH_COIN), null),
        new("dh", static _ => true, WritePlanets, ReadPlanets),

        // The service says which daily gift comes, and whether it was taken elsewhere.
        new("dr", static config => config.sOWDGift, static () => WKEncryptedData.GetInt("DayReturn"),
            static day => [Take(HomeController.SetGiftDay, Within(day, 0, GiftDays))]),
        new("dc", static config => config.sOWDGift, static () => Stored(GAMESTATE.CLAIMED_DAILY_GIFT),
            static day => [Take(static taken => DecodeData.Set(GAMESTATE.CLAIMED_DAILY_GIFT, taken), Within(day, 0, DaysInYear))]),
        new("adr", static config => config.sOWDGift, null, static days => [RaisePlain("AllDayReturn", Number(days))]),

        new("ud", static _ => true, static () => TimeFromToGoogle.utcDif,
            static seconds => [Take(static ahead => TimeFromToGoogle.utcDif = ahead, Within(seconds, -FarthestZone, FarthestZone))]),
        new("vc", static config => config.sOWVCount, null, ReadVideos),
        new("dbe", static _ => true, null, ReadTide),
    ];

    /// <summary>
    /// Sets the value even where it is lower than the present one, which a gift day that starts
    /// over or a changed clock difference needs; RaiseTo would ignore it.
    /// </summary>
    static Action Take(Action<int> set, int value) => () => set(value);

    /// <summary>Three counters for each campaign level.</summary>
    static int[] ReadTries()
    {
        try
        {
            if (WKEncryptedData.GetString(GAMESTATE.LEVEL_TRIES_CAMPAIGN) is { Length: > 0 } text)
                return JsonSerializer.Deserialize<int[]>(text);
        }
        catch (JsonException failure)
        {
            Log.Error(failure, "reading the tries of levels");
        }
        // Reached when nothing is stored or the text is no valid JSON, so that the service still
        // gets zeros for three counters a level.
        return new int[SyncDataUtil.MAX_LEVEL * TriesOfLevel];
    }

    /// <summary>The best runs, those of the hunts behind them.</summary>
    static object WritePlanets() =>
        Enumerable.Range(0, ChallengeRun.Records)
            .Select(static record => new { t = record, hs = NewbieEventManager.GetBestStageDC(record), hw = NewbieEventManager.GetBestWaveDC(record) })
            .ToArray();

    /// <summary>The wave counts within its stage.</summary>
    static IEnumerable<Action> ReadPlanets(JsonNode planets)
    {
        // Rows are matched by their position, not by their "t", so they must come in the order in
        // which WritePlanets lists them. Rows beyond the known records are ignored.
        foreach (var (record, row) in planets.AsArray().Take(ChallengeRun.Records).Index())
        {
            var best = (Stage: Number(row["hs"]), Wave: Number(row["hw"]));
            yield return () =>
            {
                // Stage and wave are compared as a pair, the stage first. Stage 3, wave 1 beats
                // stage 2, wave 9, and both numbers are replaced, though the wave falls from 9 to
                // 1. Raising each by itself would invent a run of stage 3, wave 9.
                if (best.CompareTo((NewbieEventManager.GetBestStageDC(record), NewbieEventManager.GetBestWaveDC(record))) <= 0)
                    return;
                NewbieEventManager.SetBestStageDC(record, best.Stage);
                NewbieEventManager.SetBestWaveDC(record, best.Wave);
            };
        }
    }

    static IEnumerable<Action> ReadVideos(JsonNode counts)
    {
        // The name is parsed as a number and put back into the key; one outside 0 to 100 makes the
        // whole copy fail.
        foreach (var (gift, count) in counts.AsObject())
            yield return RaisePlain($"{GAMESTATE.VIDEO_RECORD_TOTAL}{Within(gift, 0, MostVideoGifts)}", Number(count));
    }

    /// <summary>The prizes, packs, board slots, coins and rolls of the tide that runs.</summary>
    static IEnumerable<Action> ReadTide(JsonNode tide)
    {
        // Numbers counts places from 1. Stages and board slots are stored from 0 and need the - 1,
        // while packs are stored from 1 and do not.
        foreach (var (claimed, stage) in Numbers(tide["r"], TideThings))
            yield return Raise($"{GAMESTATE.BIG_EVENT_STAGE_COLLECTED}{GAMESTATE.version}{stage - 1}", claimed);
        foreach (var (bought, pack) in Numbers(tide["ex"], TideThings))
            yield return Raise($"NumEventPack{GAMESTATE.version}{pack}", bought);
        foreach (var (hits, slot) in Numbers(tide["m"], TideThings))
            yield return RaiseTo(() => ItemManager.GetSlotEventProgress(slot - 1), value => ItemManager.SetSlotEventProgress(value, slot - 1), hits);
        // The balances may raise this same key; as both only raise, the higher number stays,
        // whichever step runs first.
        yield return Raise(GAMESTATE.SUB_EVENT_COIN + GAMESTATE.version, Number(tide["sc"]));
        yield return Raise(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, Number(tide["tc"]));
    }
}
