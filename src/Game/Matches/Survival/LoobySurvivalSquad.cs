/*
 * Shows the squad's members and keeps them current by polling. OnBegin draws the squad stored in
 * GameContext and sends the first Ping; each good reply replaces the members, redraws the rows and
 * either enters a room or plans the next Ping. The leader starts by button or automatically when
 * the squad fills, while the others get into the room through the reply to their own Ping. Both
 * ways end in SurvivalHomeManager.EnterSquadRoom.
 */
namespace Torvane;

/// <summary>Where a squad gathers before it enters a room. Its leader starts when there are two or more; four start by themselves.</summary>
public sealed class LoobySurvivalSquad : Component
{
    const int Size = 4, MostFailures = 4;
    const float Cycle = 5;

    public static LoobySurvivalSquad instance;

    public Label txtSquadID, txtCountMemberInSquad, txtWait;
    public PushButton btnStart;
    public Column rows;

    /// <summary>
    /// Failed pings in a row; one good reply sets it back to 0.
    /// </summary>
    int pingFailCount;

    /// <summary>It starts by itself as it fills, once.</summary>
    bool isFull;

    /// <summary>
    /// Shared with SurvivalHomeManager, which must store the squad before this scene loads.
    /// </summary>
    static CreateSquadResponse Squad => GameContext.Instance.survivalSquadData;

    [Scene("SurvivalSquadLobby")]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new LoobySurvivalSquad { rows = new(14, 720, 0, VerticalAlign.Top) };
        yield return new Canvas("Squad")
        {
            ui,
            new PageBackground("red-space"),
            new PlaceHead(Text("title_squad")),
            new Label("", 34, Ink.Gold) { Outline = 3 }.Pin(0.5f, 1).At(0, -180).Out(out ui.txtSquadID),
            new Label("", 60) { Outline = 4 }.Pin(0.5f, 1).At(0, -230).Out(out ui.txtCountMemberInSquad),
            ui.rows.Pin(0.5f, 1).At(0, -330),
            new Label(Text("msg_wait_for_leader"), 28, Ink.Ice, 600, 80, wrap: true).Pin(0.5f, 0).At(0, 160).Out(out ui.txtWait),
            new MainButton(Text("btn_start"), ui.StartGame, 420).Pin(0.5f, 0).At(0, 150).Out(out MainButton start),
            new SideButton(Text("btn_leave"), ui.ButonLeave, 300, icon: "exit").Pin(0.5f, 0).At(0, 34),
        }.Host;
        ui.btnStart = start;
        yield return new("Back") { new EventBackButton { type = EventBackButton.SurvivalSquad } };
    }

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        ShowDetail();
        Ping();
    }

    void ShowDetail()
    {
        // Worked out anew from the members at each redraw, so the start button follows when the
        // leader mark passes to another.
        GAMESTATE.isLeaderSquad = Squad.squad.Any(static mate => mate.tLd && mate.id == GAMESTATE.Us.k);
        txtSquadID.Text = $"#{Squad.squadId}";
        txtCountMemberInSquad.Text = $"{Squad.squad.Count}/{Size}";
        btnStart.Host.SetActive(GAMESTATE.isLeaderSquad);
        txtWait.Host.SetActive(!GAMESTATE.isLeaderSquad);
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        // Always draws four rows: with two members, two persons and two tiles with a plus.
        for (var i = 0; i < Size; i++)
            rows.Add(i < Squad.squad.Count ? Row(Squad.squad[i]) : new Tile(PersonRow.Width, PersonRow.High) { new Icon("plus", 48, Ink.Dim) });
    }

    static PersonRow Row(PvPSurvivalSquadUser mate)
    {
        var isOwn = mate.id == GAMESTATE.Us.k;
        return new(new Face(mate.ava, 78, mate.cc, clicked: isOwn ? null : () => ItemManager.ShowUserProfile(mate.id)),
            mate.name, "", mate.tLd ? new Icon("crown", 46) : null, isOwn: isOwn);
    }

    void Ping() => RequestBehaviour.PostRequest(new PushDataPvPSurvivalSquadRequest { data = SurvivalManager.GetSquadUserInfo() }, reply =>
    {
        if (this == null)
            return;
        if (reply.status != Reply.OK)
        {
            // Equality, not "at least", shows the dialog once, at the fourth failure in a row.
            // Pinging goes on regardless, so the squad can recover.
            if (++pingFailCount == MostFailures)
                DialogConfirm.Show(Text("msg_squad_disconnect"));
            After(Cycle, Ping);
            return;
        }
        pingFailCount = 0;
        Squad.squad = reply.squad;
        ShowDetail();
        // A room in the reply means the squad has started, so no further ping is planned. The time
        // passed on is this side's own, which makes the clock difference measured in Enter close
        // to zero.
        if (reply.room != null)
            SurvivalHomeManager.EnterSquadRoom(new()
            {
                room = reply.room, squad = reply.squad, maxUser = SurvivalSetting.Size, time = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
            });
        else
        {
            After(Cycle, Ping); // also when the start fails
            // Only the step to full starts the match: going from 3 to 4 does, staying at 4 over
            // later pings does not.
            var wasFull = isFull;
            isFull = Squad.squad.Count >= Size;
            if (GAMESTATE.isLeaderSquad && isFull && !wasFull)
                StartGame();
        }
    });

    public void StartGame()
    {
        // Two are enough for the button. With fewer, nothing is sent.
        if (Squad.squad.Count > 1)
            SurvivalHomeManager.StartSquad(static () => DialogConfirm.Show(Text("msg_match_error")));
        else
            DialogConfirm.Show(Text("msg_squad_too_small"));
    }

    public void ButonLeave()
    {
        WaitScene.ShowLoading();
        // The reply is not looked at: the player returns to the multiplayer scene even if the
        // request failed.
        RequestBehaviour.PostRequest(new LeaveSquadRequest { id = GAMESTATE.Us.k }, static _ =>
        {
            WaitScene.HideLoading();
            WaitScene.LoadScene(UIMultiplayer.Scene);
        });
    }
}
