namespace Torvane.TZScript;

/// <summary>The timed rounds of live matches that have a rule of their own. The master of each room draws one, and the players' votes weigh in.</summary>
public class PvpMultiverseManager : Singleton<PvpMultiverseManager>
{
    DateTime end;

    /// <summary>The first duel of all is a plain one.</summary>
    public bool isOnTime => PvPLevelGenerator.GetMatchCount() > 0 && Left > TimeSpan.Zero;

    /// <summary>Whether the match that was asked for gets a rule. Two who fly together need none.</summary>
    public bool HasRule => isOnTime && PvPGameFlowHandler.Instance.Config?.pvpType != PVPType.PvPCoUp;

    /// <summary>To the end of the period.</summary>
    public TimeSpan Left => end - TimeFromToGoogle.UtcNow;

    /// <summary>The rule of the present room.</summary>
    public PvpMultiverseModeType PvpMultiverseModeType;

    /// <summary>Those of this period; votes and draws are places in this list.</summary>
    public List<PvpMultiverseModeType> PvpMultiverseModeTypeRandom = [];

    static RoomLink Room => PvPPhotonEventHandler.Instance.Link;

    /// <summary>The place of the room's rule, or -1.</summary>
    public int indexSelected
    {
        get
        {
            if (PvpMultiverseModeType == PvpMultiverseModeType.None && Room.Properties.GetValueOrDefault(PvPConst.KEY_PLAYER_VOTE_RESULT) is int drawn
                && drawn >= 0 && drawn < PvpMultiverseModeTypeRandom.Count)
                PvpMultiverseModeType = PvpMultiverseModeTypeRandom[drawn];
            return PvpMultiverseModeTypeRandom.IndexOf(PvpMultiverseModeType);
        }
    }

    public static void Init(PvpMultiverseSetting setting)
    {
        if (!setting.ontime && !instanceExists)
            return;
        var manager = Instance;
        manager.end = setting.ontime ? TimeFromToGoogle.UtcNow.AddMilliseconds(setting.tillEndMs) : default;
        manager.PvpMultiverseModeTypeRandom = [.. setting.modes.Select(static mode => (PvpMultiverseModeType)mode)];
    }

    /// <summary>A match keeps its rule to its end, also where the period ends before that.</summary>
    public static bool IsRunning(PvpMultiverseModeType mode) => instanceExists && Instance.PvpMultiverseModeType == mode;

    /// <summary>Who has not voted stands for all rules alike.</summary>
    public void RandomMode()
    {
        var count = PvpMultiverseModeTypeRandom.Count;
        if (!HasRule || !Room.IsMaster || count == 0)
            return;
        var candidates = Room.Others.Prepend(Room.Me).SelectMany(player => player.Properties.GetValueOrDefault(PvPConst.KEY_PLAYER_VOTE) is int vote
            ? vote >= 0 && vote < count ? [vote] : []
            : Enumerable.Range(0, count)).ToArray();
        if (candidates.Length == 0)
            return;
        var drawn = candidates[Rand.Range(0, candidates.Length)];
        PvpMultiverseModeType = PvpMultiverseModeTypeRandom[drawn];
        Room.SetRoom(new() { [PvPConst.KEY_PLAYER_VOTE_RESULT] = drawn });
        WKDebug.Log(DevId.Lestrel, $"Random mode: {drawn} Mode: {PvpMultiverseModeType}");
    }

    public void SetPvpMultiverseModeType(int index)
    {
        if (PvpMultiverseModeTypeRandom.Count > 0)
            PvpMultiverseModeType = PvpMultiverseModeTypeRandom[Math.Abs(index % PvpMultiverseModeTypeRandom.Count)];
    }

    /// <summary>The match is over.</summary>
    public void ResetMode() => PvpMultiverseModeType = PvpMultiverseModeType.None;

    protected override void OnWake() => Host.Keep();
}
