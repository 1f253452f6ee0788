/*
 * Builds the waiting room for both survival scenes from one layout and keeps its texts, wall and
 * team row current. Build makes this component and a SurvivalRoomManager and ties them together,
 * and the layout fills the component's public fields, which the update methods then write to.
 * Waiting time and estimate are shown until TriggerCountdown replaces them with the large count.
 */
namespace Torvane;

/// <summary>What one sees while a survival room fills: everybody who has come, how many they are, and how long it takes.</summary>
public sealed class UISurvivalRoom : Component
{
    const float WallHigh = 800, SquadHigh = 96;

    public Label joinedPlayer, timeCounter, timeCountUp, estimateTime, countTeam;
    public SurvivalWall wall;
    public Row team;
    public SceneObject timedownObj;

    CountDownClockSurival clock;
    CountUpClock countUpClock;
    DateTime startsAt;

    [Scene("SurvivalRoom")]
    static IEnumerable<SceneObject> Room() => Build();

    [Scene("SurvivalSquadRoom")]
    static IEnumerable<SceneObject> SquadRoom() => Build();

    internal static IEnumerable<SceneObject> Build()
    {
        // In a squad room the team row takes 96 from the wall: its height falls from 800 to 704
        // and its centre moves from -20 to -68.
        var squadHigh = SurvivalSetting.IsSquad ? SquadHigh : 0;
        // Both are made before the canvas, because its initializer binds the leave button to room
        // and writes the labels into ui.
        var (room, ui) = (new SurvivalRoomManager { SurvivalSmoothData = new() }, new UISurvivalRoom());
        room.UISurvivalRoom = ui;
        yield return new Canvas("Survival room")
        {
            ui,
            new PageBackground("red-space"),
            new PlaceHead(SurvivalSetting.Name),
            new Label("", 60) { Outline = 4 }.Pin(0.5f, 1).At(0, -170).Out(out ui.joinedPlayer),
            new Row(8) { new Icon("clock", 30), new Label("", 26, Ink.Ice) { Outline = 2 }.Out(out ui.timeCountUp) }.Pin(1, 1).At(-28, -186),
            GAMESTATE.survivalSetting is { isMasterLeague: true, onTimeMaster: true }
                ? new IconButton("crown", static () => UIMasterLeague.Show(), 64).Pin(0, 1).At(24, -170)
                : null,
            new Row(12) { new Icon("friends", 44), new Label("", 30, Ink.Gold) { Outline = 2 }.Out(out ui.countTeam), new Row(12).Out(out ui.team) }
                .Pin(0.5f, 1).At(0, -242).Hidden(!SurvivalSetting.IsSquad),
            new SurvivalWall(SurvivalSetting.Size, WallHigh - squadHigh).At(0, -20 - squadHigh / 2).Out(out ui.wall),
            new Label("", 28, Ink.Ice, 600, 44).Pin(0.5f, 0).At(0, 128).Out(out ui.estimateTime),
            new Sheet("Count", 0.55f)
            {
                new Label(SurvivalSetting.About, 28, Ink.Ice, 560, 130, wrap: true).At(0, 180),
                new Label("", 150, Ink.Gold, 600, 190) { Outline = 6 }.Out(out ui.timeCounter),
            }.Hidden().Out(out ui.timedownObj),
            new SideButton(Text("btn_leave"), room.OnClickLeaveRoom, 300, icon: "exit").Pin(0.5f, 0).At(0, 24).Out(out SideButton leave),
        }.Host;
        // The button exists once the canvas initializer has run, so the manager receives it here.
        room.leaveButton = leave;
        yield return new("Room") { room.SurvivalSmoothData, room };
        yield return new("Back") { new EventBackButton { type = EventBackButton.SurvivalRoom } };
    }

    protected override void OnFrame()
    {
        // Worked out anew each frame, so a changed estimate shows at once. The cast drops
        // fractions: with 0.9 seconds left the line is already empty.
        var left = (int)(startsAt - AsynDateTime.GoogleNowWithSurvivalBias()).TotalSeconds;
        estimateTime.Text = left > 0 ? Text("survival_estimate", left.ToStringMMSS()) : "";
    }

    protected override void OnBegin()
    {
        countUpClock = CountUpClock.CreateClockInstance(false);
        // Cuts off the first three characters, so a text like 00:01:25 would show as 01:25. The
        // clock must hand over at least three.
        countUpClock.StartCountUp(waited => timeCountUp.Text = waited[3..]);
        if (SurvivalSetting.IsSquad)
            ShowTeam(SurvivalManager.Mates);
    }

    public void ShowTeam(IReadOnlyList<PvPSurvivalSquadUser> mates)
    {
        countTeam.Text = $"{mates.Count}/4";
        // The row is emptied first, so the method can be called again whenever the team changes.
        while (team.Transform.Count > 0)
            team.Transform[0].Host.DestroyNow();
        // The player's own face gets no click, the others open that mate's profile.
        foreach (var mate in mates)
            team.Add(new Face(mate.ava, SquadHigh - 16, mate.cc, clicked: SurvivalManager.IsMe(mate) ? null : () => ItemManager.ShowUserProfile(mate.id)));
    }

    public void UpdateJoinedPlayer(int joinedPlayers, int maxPlayers, SurvivalRoom room)
    {
        // The number comes from the argument, not from the length of room.Players, and the wall is
        // given the same number.
        joinedPlayer.Text = $"{joinedPlayers}/{maxPlayers}";
        wall.Show(room.Players, joinedPlayers);
    }

    /// <summary>
    /// Keeps just the moment. OnFrame turns it into text.
    /// </summary>
    public void UpdateEstimateTime(long timeInMilliseconds) => startsAt = ItemManager.ConvertTimestampToUTCtime(timeInMilliseconds);

    public void TriggerCountdown(long timeInMilliseconds, Action OnTimeOut)
    {
        // The clock doubles as the mark that the count has begun. A later call is ignored whole,
        // with its time and its OnTimeOut.
        if (clock != null)
            return;
        estimateTime.Host.SetActive(false);
        countUpClock.Host.SetActive(false);
        timedownObj.SetActive(true);
        clock = CountDownClockSurival.CreateClockInstance(false);
        // Takes the last two characters and strips leading zeros: 00:09 shows 9, 00:10 shows 10,
        // and 00:00 shows nothing.
        clock.StartCountDown(ItemManager.ConvertTimestampToUTCtime(timeInMilliseconds), left => timeCounter.Text = left[^2..].TrimStart('0'), OnTimeOut);
    }
}
