namespace Torvane;

// What the game asks at every start.
static partial class LocalWorld
{
    /// <summary>By what the world knows this device.</summary>
    sealed class Acquaintance
    {
        public string word;
        public DateTime? since;
    }

    [Answers(ZelRequestType.PING)]
    static PingResponse Ping(PingRequest request) => new()
    {
        id = request.id,
        ts = Stamp(Game.MachineTime),
        s = Keep<Acquaintance>().word ??= Guid.NewGuid().ToString("N"),
    };

    /// <summary>What it has stored is enciphered, and no other device can be ahead of this one.</summary>
    [Answers(ZelRequestType.GET_ENCRYPTION_STATUS)]
    static GetEncryptionStatusResponse GetEncryptionStatus(GetEncryptionStatusRequest request) => new() { e = true };

    [Answers(ZelRequestType.UPDATE_LAST_VERSION)]
    static UpdateLastVersionResponse UpdateLastVersion(UpdateLastVersionRequest request) => new() { ok = true };

    /// <summary>The save lies on this machine anyway.</summary>
    [Answers(ZelRequestType.SAVE_GAME)]
    static DebugSaveGameResponse SaveGame(DebugSaveGameRequest request) => new();

    /// <summary>There is none but this one.</summary>
    [Answers(ZelRequestType.CHECK_VERSION)]
    static CheckVersionResponse CheckVersion(CheckVersionRequest request) => new();

    /// <summary>
    /// Matches with rules of their own on Tuesday and Wednesday, in ships by chance from Friday to Sunday, survival of a hundred on Monday and Thursday, of
    /// squads on Saturday, the masters' every other week.
    /// </summary>
    [Answers(ZelRequestType.READ_SETTING)]
    static ReadSettingResponse ReadSetting(ReadSettingRequest request) => new()
    {
        pvpR = Opening(period: 7, shift: 4, open: 3),
        pvpS = Opening(period: 7, shift: 0, open: 1) is { ontime: true } monday ? monday : Opening(period: 7, shift: 3, open: 1),
        squad = Opening(period: 7, shift: 5, open: 1),
        pvpSM = Opening(period: 14, shift: 0, open: 7),
        champ = new() { enable = true, pvpP = 1500, cp = 400_000, vCp = 300_000 },
        pvpM = Rules(Opening(period: 7, shift: 1, open: 2)),
    };

    /// <summary>
    /// Four of nine each week, and the next four in the week after: fast, without attacks, with strong
    /// beams, with giants, with a ball, unlimited, as a race, for the most chicken, and with equal ships.
    /// </summary>
    static PvpMultiverseSetting Rules(PvPModeSetting days)
    {
        const int AtOnce = 4, First = 2, All = 9;
        return new()
        {
            enable = true, ontime = days.ontime, tillEndMs = days.tillEndMs, tillNextMs = days.tillNextMs,
            modes = [.. Enumerable.Range(RoundOf(days: 7).Number * AtOnce, AtOnce).Select(static rule => First + rule % All)],
        };
    }

    static PvPModeSetting Opening(double period, double shift, double open)
    {
        var round = RoundOf(period, shift);
        var opened = round.Open(open);
        return new()
        {
            enable = true,
            ontime = opened.Contains(Now),
            tillEndMs = Math.Max(0, (long)(opened.End - Now).TotalMilliseconds),
            tillNextMs = (long)(round.End - Now).TotalMilliseconds,
        };
    }

    [Answers("p")]
    static BaseLogResponse PingProfile(PingLogRequest request) => new();

    [Answers("rnd")]
    static BaseLogResponse CheckRandom(RandomLogRequest request) =>
        new() { status = new JavaRandom(request.s).NextInt(request.b) == request.r ? Reply.OK : 409 };

    /// <summary>Nobody on this machine tunes the game for a single player.</summary>
    [Answers(ZRRequestType.READ_APPSFLYER_USER_INFO)]
    static ReadAppsflyerUserInfoResponse ReadUserInfo(ReadAppsflyerUserInfoRequest request) => new()
    {
        info = new() { appsflyer_device_id = request.cusUId, platform = "desktop", install_time = Stamp(Keep<Acquaintance>().since ??= Now) },
    };

    [Answers(ZelRequestType.GET_TUTORIAL)]
    static GetTutorialResponse Tutorial(GetTutorialRequest request) => new();
}
