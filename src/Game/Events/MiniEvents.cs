namespace Torvane;

/// <summary>The mini events: one a week, with a card in the list of events and a world in the home screen's sky.</summary>
static class MiniEvents
{
    const int QuestsOfWeek = 12, QuestsOfDroneForce = 20, DaysOfNews = 2;
    const string RenewedQuests = "ResetWeeklyQuestEvent";

    static readonly Dictionary<MiniEvent, Func<MiniEventDoor>> doors =
        Marked.Methods<EntersAttribute>().ToDictionary(static found => found.Mark.Kind, static found => found.Method.CreateDelegate<Func<MiniEventDoor>>());

    static readonly int[] timeCooldownQuest = [.. ItemManager.timeCDQuest];

    /// <summary>The one that has the week, or null while nothing is known.</summary>
    public static EventMiniInfo Current => GAMESTATE.miniEventInfor?.Find(static entry => entry.enable && doors.ContainsKey(entry.type));

    /// <summary>How long the mini event of the week still runs.</summary>
    public static TimeSpan Left => Current is { } entry ? ItemManager.ConvertTimestampToUTCtime(entry.endTime) - TimeFromToGoogle.UtcNow : TimeSpan.Zero;

    /// <summary>The week has ended under an open screen.</summary>
    public static bool IsOver => Current != null && Left <= TimeSpan.Zero;

    /// <summary>It is played in weeks of its own.</summary>
    public static bool HasWeek(MiniEvent kind) => doors.ContainsKey(kind);

    public static string NameOf(MiniEvent kind) => KeyOf("title", kind);

    /// <summary>What to do in it and what it pays, in a sentence.</summary>
    public static string TaskOf(MiniEvent kind) => Text(KeyOf("txt", kind));

    public static Image PictureOf(MiniEvent kind, float size) =>
        new("events/" + kind.ToString().ToLowerInvariant().Replace('_', '-'), size, size) { KeepAspect = true };

    /// <summary>See <see cref="MiniEventDoor.Rest"/>. The energy gifts run beside an event, and have no door.</summary>
    public static int RestOf(MiniEvent kind, Present present) =>
        kind == MiniEvent.CONSUME_ENERGY ? NewbieEventManager.GiveRestOfEnergy(present) : doors.GetValueOrDefault(kind)?.Invoke()?.Rest(present) ?? 0;

    public static void Enter() => doors[Current.type]().Open();

    /// <summary>Called when the schedule is known. The drone event halves the waits of the collection, and lets it begin anew.</summary>
    public static void Begin()
    {
        var isDroneForce = ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE);
        ItemManager.MAX_QUEST_WEEKLY = isDroneForce ? QuestsOfDroneForce : QuestsOfWeek;
        ItemManager.timeCDQuest = [.. timeCooldownQuest.Select(seconds => isDroneForce ? seconds / 2 : seconds)];
        RenewCollection();
        CardPage.Refresh();
    }

    /// <summary>The drone event lets the collection begin anew, once. A full one waits for its claim, and one that opens during the event has just begun.</summary>
    public static void RenewCollection()
    {
        if (!ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE) || WeekyQuestManager.IsReady || WKEncryptedData.GetInt(RenewedQuests + GAMESTATE.nameMiniEvent) != 0)
            return;
        WKEncryptedData.SetInt(RenewedQuests + GAMESTATE.nameMiniEvent, 1);
        if (WeekyQuestManager.IsOpen)
            ItemManager.ResetNowWeekyQuest();
    }

    [Card(Shelf.Events, 10)]
    static PlaceCard Card() => Current is not { } entry || doors[entry.type]() is not { } door ? null : new(NameOf(entry.type), door.Open)
    {
        FromLevel = SyncDataUtil.LEVEL_EVENT, Picture = () => PictureOf(entry.type, 230), Left = static () => Left, Sign = door.Sign,
        Line = () => Left.TotalDays < 1 ? Text("txt_spend_today") : TaskOf(entry.type),
        Progress = () => door.Prizes?.Invoke() is { All: > 0 } prizes ? (float)prizes.Reached / prizes.All : 0,
        Ribbon = IsNew(entry) ? Text("txt_new") : null,
    };

    /// <summary>It is there before the big event on its first days, after that behind it.</summary>
    [Card(Shelf.Sky, 15)]
    static PlaceCard NewWorld() => Current is { } entry && IsNew(entry) ? World(entry) : null;

    [Card(Shelf.Sky, 30)]
    static PlaceCard World() => Current is { } entry ? World(entry) : null;

    static PlaceCard World(EventMiniInfo entry) => ItemManager.PlayerLevel < SyncDataUtil.LEVEL_EVENT ? null : new(NameOf(entry.type), Enter)
    {
        Picture = () => PictureOf(entry.type, 130), Left = static () => Left, Sign = () => doors[entry.type]().Sign(),
    };

    static string KeyOf(string what, MiniEvent kind) => $"{what}_event_{kind}".ToLowerInvariant();

    static bool IsNew(EventMiniInfo entry) => (TimeFromToGoogle.UtcNow - ItemManager.ConvertTimestampToUTCtime(entry.beginTime)).TotalDays < DaysOfNews;
}
