/*
 * Records a match while it is played and exchanges it with the other players. Init starts a new
 * record for a battle with the own player in slot 0; AddEvent and EndWave add to that slot through
 * Write, and UpdateLocalPlayer broadcasts it. GetPlayerDataFromLogs puts what the others broadcast
 * into the slots behind it, and runs before the record is shown or sent. A Win or Lose event makes
 * Write send the record. The record is static, so it outlives the battle until Init or
 * CopyFromJson replaces it.
 */
using System.Text.Json;

namespace Torvane;

/// <summary>What happened in a match, player beside player. Until it is shown this records what the own player does, and shares it with the others.</summary>
public partial class UIPvpMatchSummary : SingletonPopup<UIPvpMatchSummary>
{
    /// <summary>
    /// The timeout is in seconds of Time.Real, ShortId is how many last characters of an account
    /// stay, and Ships is the length of the arrays by ship in Equipment.
    /// </summary>
    const int ADD_EVENT_TIMEOUT = 5, ShortId = 6, Ships = 15;

    static PvpMatchSummary record;

    /// <summary>When the present wave began, and what had been dealt by then.</summary>
    static double waveTime, waveDamage;

    static double MatchTime => PvPGameFlowHandler.Instance.PVPController.MatchTime;

    /// <summary>
    /// False without a record as well as with an empty own slot.
    /// </summary>
    static bool IsInitialised => record?.ps[0] != null;

    /// <summary>A match is being recorded, or was.</summary>
    public static bool sumEnabled => PvpConfig.instance.sumEnabled && (IsInitialised || GameManager.Instance is PvPGameManager);

    /// <summary>At the beginning of each battle of a match.</summary>
    public static void Init()
    {
        if (!PvpConfig.instance.sumEnabled)
            return;
        (waveTime, waveDamage) = (0, 0);
        record = new()
        {
            mId = PvPGameManager.matchId, pt = (int)(PvPGameFlowHandler.Instance.Config?.pvpType ?? PVPType.PvP1vs1), st = MachineClock.UtcNow().Ticks,
        };
        record.ps[0] = new()
        {
            n = SyncDataUtil.GetNameUser("NoName"), a = GAMESTATE.Us.offlineAvatar, u = FiBPvPLeaderBoard.GetOrRandomUserId(), ni = "0",
            c = TimeFromToGoogle.UtcNow.AddDays(-ItemManager.GetDayTotalPlay()).Ticks,
            g = GAMESTATE.clanInfo?.name, o = ItemManager.combatPower, v = WKUtils.AppVersion,
            f = (int)Environment.OSVersion.Platform, q = Equipment(),
        };
        // Touched so that the synchronizer exists from the start of the battle;
        // GetPlayerDataFromLogs takes nothing in while there is no instance.
        _ = PvpLogSynchronizer.Instance;
    }

    public static void AddEvent(PvpSumEventType type, params object[] values)
    {
        if (!sumEnabled || GameManager.Instance is not PvPGameManager { isGameEnded: false } battle)
            return;
        // An event can come before Init has filled the own slot; WriteSoon then waits for it
        // instead of dropping the event.
        if (IsInitialised)
            Write(battle, type, values);
        else
            battle.Run(WriteSoon(battle, type, values));
    }

    /// <summary>With what the player has dealt in a second, in the whole match and in this wave.</summary>
    public static void EndWave(int wave)
    {
        var dealt = GameManager.Instance.totalDamageDealt;
        // With 9000 dealt by second 60, and 3000 dealt when the wave began at second 40, this is
        // 6000 / 20 = 300, while the whole match gives 9000 / 60 = 150. It must be worked out
        // before the wave's start values move on below.
        var inWave = InASecond(dealt - waveDamage, MatchTime - waveTime);
        AddEvent(PvpSumEventType.Wave_End, wave, InASecond(dealt, MatchTime), inWave);
        (waveTime, waveDamage) = (MatchTime, dealt);
        // Keeps the best wave so far. Without a record or own slot the assignment is skipped, its
        // right side included.
        record?.ps[0]?.x = Math.Max(record.ps[0].x, inWave);
        UpdateLocalPlayer();
    }

    /// <summary>The others hear how far the record is.</summary>
    public static void UpdateLocalPlayer()
    {
        if (sumEnabled && IsInitialised && PvPGameManager.localPlayerData != null)
            PvpLogSynchronizer.BroadcastActionLog(JsonSerializer.Serialize(record.ps[0], WKExtensionMethods.WithFields));
    }

    /// <summary>Takes in what the others have told of themselves.</summary>
    public static void GetPlayerDataFromLogs()
    {
        if (!IsInitialised || !PvpLogSynchronizer.HasInstance)
            return;
        // Unreadable logs and the own one drop out. Take leaves as many as fit behind slot 0,
        // since one more would make CopyTo throw. Slots beyond those found keep what they held.
        var others = PvpLogSynchronizer.Instance.playerLogs.Values.Select(Read).Where(static other => other != null && other.u != record.ps[0].u)
            .Take(record.ps.Length - 1).ToArray();
        others.CopyTo(record.ps, 1);
    }

    /// <param name="trim">Accounts are cut to their ends.</param>
    public static PvpMatchSummary GetSummary(bool trim)
    {
        // Going through JSON and back gives a deep copy, so cutting the accounts leaves the record
        // itself whole.
        var copy = JsonSerializer.Deserialize<PvpMatchSummary>(JsonSerializer.Serialize(record, WKExtensionMethods.WithFields), WKExtensionMethods.WithFields);
        // "1234567890" becomes "567890"; accounts of six characters or fewer stay as they are.
        if (trim && PvpConfig.instance.sumTrId)
            foreach (var player in copy.ps.Where(static player => player?.u?.Length > ShortId))
                player.u = player.u[^ShortId..];
        return copy;
    }

    /// <summary>The service keeps the record, for whoever looks at the match later.</summary>
    static void SendMatchSummary()
    {
        var config = PvpConfig.instance;
        // sumSend 0 stops all sending. A clan tour match is sent whatever the player's strength;
        // any other, or one without a Config, needs both the least combat power and the least vip.
        if (config.sumSend == 0
            || PvPGameFlowHandler.Instance.Config?.pvpType != PVPType.PVP1vs1ClanTour
            && (ItemManager.combatPower < config.sumMinCp || ItemManager.vip < config.sumMinVip))
            return;
        GetPlayerDataFromLogs();
        var data = Convert.ToBase64String(JsonCompressor.CompressJson(JsonSerializer.Serialize(record, WKExtensionMethods.WithFields)));
        UpdateProfileBehaviour.OnPvpMatchSummary(record.mId, (PVPType)record.pt, data);
    }

    static IEnumerator<Wait> WriteSoon(PvPGameManager battle, PvpSumEventType type, object[] values)
    {
        // Waits a frame before each look. The event gets the match time at which it is written,
        // not at which it was raised, and is dropped if no record appears in time.
        for (var end = Time.Real + ADD_EVENT_TIMEOUT; Time.Real < end;)
        {
            yield return Wait.Frame;
            if (!IsInitialised)
                continue;
            Write(battle, type, values);
            yield break;
        }
    }

    static void Write(PvPGameManager battle, PvpSumEventType type, object[] values)
    {
        var mine = record.ps[0];
        // Time is kept in milliseconds, so 12.345 s becomes 12345. A negative match time becomes
        // 0, as Read refuses anything below.
        mine.e.Add(new() { e = (int)type, v = values, t = Math.Max(0, (int)(MatchTime * 1000)) });
        (mine.s, mine.d, mine.h) = (InASecond(battle.totalDamageDealt, MatchTime), (long)battle.totalDamageDealt, (long)battle.totalKestruneHp);
        // The event and the figures are already in the record here, so what is sent includes the
        // ending. Game_Start replaces the start time that Init had set.
        if (type == PvpSumEventType.Game_Start)
            record.st = MachineClock.UtcNow().Ticks;
        else if (type is PvpSumEventType.Win or PvpSumEventType.Lose)
            SendMatchSummary();
    }

    /// <summary>What another player's program says of him: nothing of it counts where it is no record.</summary>
    static PvpMatchSummaryPlayer Read(string log)
    {
        try
        {
            // One bad event discards the whole player: each needs values and a time from 0 to just
            // under 3,600,000 ms, which is an hour. JSON of the wrong shape throws and gives null
            // too.
            return string.IsNullOrEmpty(log)
                ? null
                : JsonSerializer.Deserialize<PvpMatchSummaryPlayer>(log, WKExtensionMethods.WithFields) is { n: not null, u: not null, e: not null } player
                && player.e.All(static one => one is { v: not null, t: >= 0 and < 3_600_000 }) ? player
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// Less than a second counts as one: 500 dealt in 0.2 s gives 500, not 2500, and zero seconds
    /// cannot divide. Fractions are cut off.
    /// </summary>
    static long InASecond(double damage, double seconds) => (long)(damage / Math.Max(1, seconds));

    static PvpMatchSummaryEquipment Equipment()
    {
        // Ship 1 lands at index 0 and ship 15 at index 14. Some lookups count ships from 0, hence
        // ship - 1 for the golden level and the range from 0 for battle gear.
        static int[] Each(Func<int, int> find) => [.. Enumerable.Range(1, Ships).Select(find)];

        return new()
        {
            p = [PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)],
            w = Each(static ship => ItemManager.GetSuperWingEquipPvP(ship)),
            ss = Each(ItemManager.GetSkinUsePvP),
            gs = Each(static ship => ZarozedManager.GetZarozedShipLv(ship - 1, TypeZarozedShip.GOLDEN)),
            co = Each(ItemManager.GetShipCostumeUsing),
            ds = Each(static drone => ItemManager.GetDroneSkinUsePvP(drone) is not 0 and var skin ? skin : ItemManager.GetDroneSkinActive(drone)),
            ei = [.. Enumerable.Range(1, Ships).Select(static ship => new[] { Inventory.GetIDItemUsing(ship, 1), Inventory.GetIDItemUsing(ship, 2) })],
            bg = [.. Enumerable.Range(0, Ships).Select(static ship => new[]
            {
                BattleGearManager.GetLevel(ship, 0), BattleGearManager.GetLevel(ship, (BattleGearType)1),
            })],
        };
    }
}
