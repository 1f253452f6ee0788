/*
 * Keeps a survival scene in touch with its room. Waking starts a routine that posts the player's
 * data every pingCycle seconds; subclasses fill that data in Describe and react in OnPingSuccess
 * or OnPingFaild. Squad and single rooms use different requests, but both replies end in the same
 * local Take.
 */
namespace Torvane;

/// <summary>
/// Looks at a survival room every few seconds and tells it how far the player is. Rooms of squads answer the same way, and with the squad besides.
/// </summary>
public abstract class SurviveBase : Component
{
    protected int pingCycle = 5;

    /// <summary>Looks in a row that nobody answered.</summary>
    protected int continuePingFaildCount;

    Routine pingRoutine;

    protected static string RoomId => SurvivalHomeManager.RoomId;

    protected override void OnWake() => StartPing();

    public void StartPing()
    {
        // The old routine is halted first, so that a second call does not leave two of them
        // pinging.
        StopPing();
        pingRoutine = Run(Ping());
    }

    public void StopPing() => Halt(pingRoutine);

    /// <summary>What the player says of himself.</summary>
    protected virtual void Describe(PvPSurvivalUser me) { }

    protected abstract void OnPingSuccess(SurvivalRoom room, PvPSurvivalTrap trap);

    protected virtual void OnPingFaild() => continuePingFaildCount++;

    protected void PingInfo(int tries = 1, Action whenDone = null)
    {
        if (SurvivalSetting.IsSquad)
        {
            var mate = SurvivalManager.GetSquadUserInfo();
            Describe(mate);
            RequestBehaviour.PostRequest(new PushDataPvPSurvivalSquadRequest { data = mate, roomId = RoomId }, reply =>
            {
                // The shared squad config is renewed before Take, so OnPingSuccess already finds
                // the new room and squad there.
                if (reply.room != null)
                    (GameContext.Instance.survivalSquadGameConfig.room, GameContext.Instance.survivalSquadGameConfig.squad) = (reply.room, reply.squad);
                Take(reply, reply.room, reply.trap);
            }, tries: tries);
            return;
        }
        var me = SurvivalManager.GetSuvivalUserInfo();
        Describe(me);
        RequestBehaviour.PostRequest(new PushDataPvPSurvivalRequest { data = me, roomId = RoomId },
            reply => Take(reply, reply.room, reply.trap), timeout: 10, tries: tries);

        void Take(Reply reply, SurvivalRoom room, PvPSurvivalTrap trap)
        {
            if (this == null)
                return;
            // An OK reply without a room counts as a failure too, so OnPingSuccess can rely on
            // having a room.
            if (reply.status == Reply.OK && room != null)
            {
                continuePingFaildCount = 0;
                OnPingSuccess(room, trap);
            }
            else
                OnPingFaild();
            // Runs after success and failure alike, so it tells that the reply was handled, not
            // that it went well.
            whenDone?.Invoke();
        }
    }

    IEnumerator<Wait> Ping()
    {
        while (true)
        {
            PingInfo();
            // The wait does not depend on the reply, so a slow answer can arrive after the next
            // request has gone out. A changed pingCycle takes effect from the next wait.
            yield return pingCycle;
        }
    }
}
