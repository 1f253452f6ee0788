namespace Torvane;

/// <summary>The way into the big event, and the pilots that events sell.</summary>
public static class EventController
{
    /// <summary>By this level a player can hold his own there.</summary>
    public const int FirstLevel = 20;

    /// <summary>The player may go there now.</summary>
    public static bool IsOpen => TimeEvent.status >= 2 && ItemManager.PlayerLevel >= FirstLevel;

    [Card(Shelf.Sky, 20)]
    static PlaceCard World() => TimeEvent.status == 0 || ItemManager.PlayerLevel < FirstLevel ? null : new("title_event_tide", ClickEvent)
    {
        Picture = static () => Picture(130), Left = static () => TimeSpan.FromSeconds(TimeEvent.seconds), Sign = Manager.Waiting,
    };

    [Card(Shelf.Events, 20)]
    static PlaceCard Card() => TimeEvent.status == 0 ? null : new("title_event_tide", ClickEvent)
    {
        FromLevel = FirstLevel, Picture = static () => Picture(112),
        Left = TimeEvent.status == 1 ? null : static () => TimeSpan.FromSeconds(TimeEvent.seconds), Sign = Manager.Waiting,
        Line = static () => TimeEvent.status == 1 ? BeginsIn : Text(TimeEvent.status == 3 && TimeEvent.seconds < 86400 ? "txt_spend_today" : "txt_event_tide"),
        Progress = static () => (float)TideLevel.Won / TideLevel.Count,
    };

    /// <summary>By its levels, its exchange, its pass, its board and its summons.</summary>
    [Gives]
    static Source Prizes() =>
        new("title_event_tide", Card,
            [.. TideLevel.Parts, .. BigEventExchange.Kinds, TypeRewardAll.SUPER_WING_31, BigEventMatrix.GiftOf(BigEventMatrix.Special, isSkinOwned: false).Kind,
                .. GachaConfig.instance.REWARDS])
        {
            Turn = EventCalendar.Tide(ItemManager.Now), // until its awards are gone: its coins can still be spent
        };

    public static void ClickEvent()
    {
        if (ItemManager.PlayerLevel < FirstLevel)
            ToastManager.Show(Text("msg_require_level", FirstLevel));
        else if (TimeEvent.status < 2)
            ToastManager.Show(BeginsIn);
        else if (SyncDataUtil.GetNameUser("") == "")
            TZScript.UI.DialogInputName.Show(GoToEvent);
        else
            GoToEvent();
    }

    /// <summary>The scene needs to know how the event stands.</summary>
    static void GoToEvent()
    {
        UIWating.Show();
        GetInforEvent.RequestEventInfoRequest(static isRead =>
        {
            if (!isRead)
                UIWating.Hide(Text("msg_check_internet"));
            else
                GetAwardEvent.RequestAwardEvent(static state =>
                {
                    GAMESTATE.CheckClamGive = state;
                    UIWating.Hide(static () =>
                    {
                        ItemManager.isHome = false;
                        WaitScene.LoadScene("Event");
                    });
                });
        });
    }

    /// <summary>One of the two pilots that an event sells.</summary>
    /// <param name="eventType">1 for the big event, 2 for the mini events.</param>
    public static int PilotSaling(int eventType, int place)
    {
        CheckPilotSaling(eventType, eventType == 1 ? GAMESTATE.version : GAMESTATE.versionMiniEvent);
        return place == 1 ? PilotManager.GetPilotSaling(eventType) : PilotManager.GetPilotSaling2(eventType);
    }

    /// <summary>With a new event two pilots are chosen that it sells, if possible such as the player lacks.</summary>
    static void CheckPilotSaling(int eventType, int verEvent)
    {
        if (PilotManager.GetPilotVerEvent(eventType) == verEvent)
            return;
        var wanted = Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Where(static pilot => PilotManager.GetPilotUnlock(pilot) != 1).ToList();
        var (first, second) = (Draw(), Draw());
        PilotManager.SetPilotSaling(eventType, first);
        PilotManager.SetPilotSaling2(eventType, second);
        PilotManager.SetPilotVerEvent(eventType, verEvent);
        Log.Info($"PILOT SALING: {first}, {second} in event {eventType} of version {verEvent}");

        int Draw()
        {
            if (wanted.Count == 0)
                return Rand.Range(1, SyncDataUtil.MAX_PILOT + 1);
            var pilot = wanted[Rand.Range(0, wanted.Count)];
            wanted.Remove(pilot);
            return pilot;
        }
    }

    static string BeginsIn => Text("txt_begins_in", TimeSpan.FromSeconds(TimeEvent.seconds).ToShortText());

    /// <summary>Dark before it begins, and in the evening light while it only pays its awards.</summary>
    internal static Image Picture(float size) => new("events/tide", size, size)
    {
        KeepAspect = true, Tint = TimeEvent.status switch { 1 => Ink.Dim, 3 => Color.Hex("#FFC890"), _ => Color.White },
    };
}
