namespace Torvane;

/// <summary>
/// Which events the game is in, and how long the big one lasts. It follows the calendar only while home stands free: what runs out under an open screen or in
/// a battle goes on there, so that its purse can still be spent.
/// </summary>
public sealed class TimeEvent : TSingleton<TimeEvent>
{
    /// <summary>Before its number, in the keys of all that belongs to a mini event.</summary>
    internal const string Mini = "minievent";

    const int MinutesAhead = 1439, MinutesOfAwards = 2880, FirstMiniVersion = 199;

    /// <summary>The big event's window, in UTC.</summary>
    public static DateTime TimeStartEvent, TimeEndEvent;

    /// <summary>Until it begins, until it ends, or until its awards are gone: see <see cref="status"/>.</summary>
    public static int seconds;

    /// <summary>The big event: 0 none, 1 before its start, 2 running, 3 time of its awards.</summary>
    public static int status;

    static bool isAskingForAward;

    /// <summary>Its levels are closed, whether the awards are known yet or not, or even gone.</summary>
    public static bool IsTideOver => status == 3 || GAMESTATE.eventInfo != null && TimeFromToGoogle.UtcNow >= TimeEndEvent;

    /// <summary>The player has asked for it on the result of a battle, and home leads on to it.</summary>
    internal static bool IsAwaited => UIRewardAll.isGoEvent && status >= 2;

    static bool IsDue =>
        GAMESTATE.version != EventCalendar.Tide(ItemManager.Now).Number
        || GAMESTATE.versionMiniEvent != FirstMiniVersion + EventCalendar.Week(ItemManager.Now).Number
        || ItemManager.isEasterEggEvent != UIEasterHoliday.IsOn;

    /// <summary>Perhaps with a page of cards over it, to which all its battles lead back.</summary>
    static bool IsHomeFree => Scenes.Current == "Home" && UIGameplay.instance == null && !ItemManager.isTutorial && ZELPlugins.PopupManager.IsScreenFree;

    protected override void OnWake() => Turn();

    protected override void OnBegin() => Every(1, 1, static () =>
    {
        HandleEvent();
        if (!IsHomeFree)
            return;
        if (IsDue)
        {
            Turn();
            return;
        }
        EventRest.Settle();
        if (IsAwaited && IsHomeFree)
        {
            UIRewardAll.isGoEvent = false;
            EventController.ClickEvent();
        }
    });

    /// <summary>
    /// Leaves the events of yesterday for those of today. Their numbers end the keys of all that belongs to them, so each begins with nothing.
    /// </summary>
    static void Turn()
    {
        Name(EventCalendar.Week(ItemManager.Now).Number, EventCalendar.Tide(ItemManager.Now).Number);
        (GAMESTATE.eventInfo, status) = (null, 0);
        ItemManager.isEasterEggEvent = UIEasterHoliday.IsOn;
        Log.Info($"Events: {GAMESTATE.nameMiniEvent}, tide {GAMESTATE.version}");
        ItemManager.CheckEventBoosterVersion();
        BrisaEventManager.StartEvent();
        GetMiniEventInfor.Request(GAMESTATE.versionMiniEvent);
        GetInforEvent.RequestEventInfoRequest();
    }

    static void Name(int week, int tide) =>
        (GAMESTATE.version, GAMESTATE.versionMiniEvent, GAMESTATE.nameMiniEvent) = (tide, FirstMiniVersion + week, $"{Mini}{week}_");

    /// <summary>Looks into what belongs to other events than those of today.</summary>
    internal static int As(int week, int tide, Func<int> look)
    {
        var (version, mini, name) = (GAMESTATE.version, GAMESTATE.versionMiniEvent, GAMESTATE.nameMiniEvent);
        Name(week, tide);
        try
        {
            return look();
        }
        finally
        {
            (GAMESTATE.version, GAMESTATE.versionMiniEvent, GAMESTATE.nameMiniEvent) = (version, mini, name);
            BrisaEventManager.StartEvent();
        }
    }

    /// <summary>Works out by the trusted clock how the big event stands, so that a clock which jumps finds it right.</summary>
    public static void HandleEvent()
    {
        if (GAMESTATE.eventInfo is not { } info)
            return;
        (TimeStartEvent, TimeEndEvent) = (ItemManager.ConvertTimestampToUTCtime(info.beginTime), ItemManager.ConvertTimestampToUTCtime(info.endTime));
        var past = TimeFromToGoogle.UtcNow - TimeStartEvent;
        var (length, minutes) = (TimeEndEvent - TimeStartEvent, (int)past.TotalMinutes);
        if (minutes < -MinutesAhead || minutes > (int)length.TotalMinutes + MinutesOfAwards)
            Set(0, default);
        else if (past < TimeSpan.Zero)
            Set(1, -past);
        else if (past < length)
            Set(2, length - past);
        else if (status == 3)
            Set(3, length - past + TimeSpan.FromMinutes(MinutesOfAwards));
        else if (!isAskingForAward)
        {
            isAskingForAward = true;
            GetTopEvent.Request(() => GetAwardEvent.RequestAwardEvent(state => // the last place that was told may have been lost since
            {
                (isAskingForAward, GAMESTATE.CheckClamGive) = (false, state);
                Set(3, length - past + TimeSpan.FromMinutes(MinutesOfAwards));
            }));
        }
    }

    static void Set(int now, TimeSpan left)
    {
        seconds = Math.Max(0, (int)left.TotalSeconds);
        ItemManager.isCurrentEvent = now > 0 && ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVENT;
        if (now == status)
            return;
        Log.Info("Event Status:" + now);
        status = now;
        IFollowsPlayer.RefreshAll();
    }
}
