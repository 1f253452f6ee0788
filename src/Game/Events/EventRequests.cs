namespace Torvane;

/// <summary>Asks which mini events run.</summary>
static class GetMiniEventInfor
{
    public static void Request(int version) => RequestBehaviour.PostRequest(new GetEventMiniInfoRequest { version = version }, Process);

    /// <summary>Without an answer the events go on that run by now.</summary>
    public static void Process(GetEventMiniInfoResponse reply)
    {
        if (reply.ts != 0)
            TimeFromToGoogle.SetZelTime(reply.ts);
        if (reply.infos == null)
            return;
        GAMESTATE.miniEventInfor = reply.infos;
        MiniEvents.Begin();
    }
}

/// <summary>Asks for the big event's window, its best players and the player's own rank.</summary>
static class GetInforEvent
{
    const int Rows = 50;

    /// <param name="result">Whether there is an answer.</param>
    public static void RequestEventInfoRequest(Action<bool> result = null) => RequestBehaviour.PostRequest(
        new GetEventInfoRequest { id = GAMESTATE.user_id, size = Rows, version = GAMESTATE.version }, reply =>
        {
            if (reply.status == Reply.OK && reply.info != null)
            {
                if (reply.ts != 0)
                    TimeFromToGoogle.SetZelTime(reply.ts);
                GAMESTATE.eventInfo = reply.info;
                GetTopEvent.Take(reply);
                TimeEvent.HandleEvent();
            }
            result?.Invoke(reply.status == Reply.OK);
        });
}

/// <summary>Asks for the big event's best players.</summary>
static class GetTopEvent
{
    const int Rows = 50;

    public static void Request(Action whenDone = null) => RequestBehaviour.PostRequest(
        new GetTopEventRequest { id = GAMESTATE.user_id, eventId = GAMESTATE.eventInfo?.id ?? 0, size = Rows }, reply =>
        {
            if (reply.status == Reply.OK)
                Take(reply);
            whenDone?.Invoke();
        });

    public static void Take(GetTopEventResponse reply) =>
        (GAMESTATE.EV, GAMESTATE.rank) = (reply.records ?? [], int.TryParse(reply.rank, out var rank) ? rank : 0);
}

/// <summary>Tells how far the player is in the big event.</summary>
static class PushEvent
{
    /// <param name="coins">All that he has ever won in it: spending them costs no place.</param>
    public static void Requestt(int coins, int level)
    {
        const int ForALevel = 100_000_000;
        if (GAMESTATE.eventInfo == null)
            return;
        var user = GAMESTATE.Us;
        level = Math.Max(1, level);
        var row = new EventGame(level * ForALevel + Math.Min(coins, ForALevel - 1), GAMESTATE.name,
            GAMESTATE.user_id, level, coins, ItemManager.vip, user.idCountry, user.offlineAvatar);
        RequestBehaviour.PostRequest(new PushEventRequest { eventId = GAMESTATE.eventInfo.id, evt = row }, _ => GetTopEvent.Request(Manager.Refresh));
    }
}

/// <summary>Asks whether the award of the big event can be claimed.</summary>
static class GetAwardEvent
{
    public const int LastRank = 20;

    /// <param name="result">0 for nothing, 1 for an award, 2 for one that was claimed.</param>
    public static void RequestAwardEvent(Action<int> result)
    {
        if (GAMESTATE.rank is < 1 or > LastRank || GAMESTATE.eventInfo == null)
        {
            result(0);
            return;
        }
        RequestBehaviour.PostRequest(new GetAwardEventRequest { id = GAMESTATE.user_id, eventId = GAMESTATE.eventInfo.id, size = 50 }, reply =>
            result(reply.status switch { (int)EventStt.OK => 1, (int)EventStt.HAD_REWARDED => 2, _ => 0 }));
    }
}

/// <summary>Tells that the award of the big event was claimed.</summary>
static class ClamAwardEvent
{
    public static void RequestAwardEvent(Action<bool> result) => RequestBehaviour.PostRequest(
        new ClaimAwardEventRequest { id = GAMESTATE.user_id, eventId = GAMESTATE.eventInfo.id }, reply => result?.Invoke(reply.status != Reply.NO_ANSWER));
}
