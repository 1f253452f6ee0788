/*
 * Builds the waiting room for both survival scenes and keeps it up to date. Build makes the room
 * manager and this view together and gives the manager a reference to the view. The Update methods
 * then refresh the head count, the wall of avatars and the estimate, until TriggerCountdown
 * replaces the estimate with the big counter.
 */
namespace Torvane;

/// <summary>What one sees while a survival room fills: everybody who has come, how many they are, and how long it takes.</summary>
public sealed class UISurvivalRoom : Component
{
    public Label joinedPlayer, timeCounter, estimateTime;
    public SurvivalWall wall;
    public SceneObject timedownObj;

    CountDownClockSurival clock;

    [Scene("SurvivalRoom")]
    static IEnumerable<SceneObject> Room() => Build();

    [Scene("SurvivalSquadRoom")]
    static IEnumerable<SceneObject> SquadRoom() => Build();

    internal static IEnumerable<SceneObject> Build()
    {
        const float WallHigh = 800;
        var (room, ui) = (new SurvivalRoomManager { SurvivalSmoothData = new() }, new UISurvivalRoom());
        room.UISurvivalRoom = ui;
        yield return new Canvas("Survival room")
        {
            ui,
            new PageBackground("red-space"),
            new PlaceHead(SurvivalSetting.Name),
            new Label("", 60) { Outline = 4 }.Pin(0.5f, 1).At(0, -170).Out(out ui.joinedPlayer),
            new SurvivalWall(SurvivalSetting.Size, WallHigh).At(0, -20).Out(out ui.wall),
            new Label("", 28, Ink.Ice, 600, 44).Pin(0.5f, 0).At(0, 128).Out(out ui.estimateTime),
            new Sheet("Count", 0.55f)
            {
                new Label(Text("survival"), 28, Ink.Ice, 560, 130, wrap: true).At(0, 180),
                new Label("", 150, Ink.Gold, 600, 190) { Outline = 6 }.Out(out ui.timeCounter),
            }.Hidden().Out(out ui.timedownObj),
            new SideButton(Text("btn_leave"), room.OnClickLeaveRoom, 300, icon: "exit").Pin(0.5f, 0).At(0, 24).Out(out SideButton leave),
        }.Host;
        // The button exists only once the canvas above is built, and this step runs only when the
        // caller asks for the second object.
        room.leaveButton = leave;
        yield return new("Room") { room.SurvivalSmoothData, room };
        yield return new("Back") { new EventBackButton { type = EventBackButton.SurvivalRoom } };
    }

    public void UpdateJoinedPlayer(int joinedPlayers, int maxPlayers, SurvivalRoom room)
    {
        joinedPlayer.Text = $"{joinedPlayers}/{maxPlayers}";
        wall.Show([.. room.Players.Select(static user => user.Avatar)], joinedPlayers);
    }

    public void UpdateEstimateTime(long timeInMilliseconds)
    {
        // Both sides must be on the same clock, so the present time is taken with the survival
        // bias. A moment that has passed gives an empty text, not a negative time.
        var left = ItemManager.ConvertTimestampToUTCtime(timeInMilliseconds) - AsynDateTime.GoogleNowWithSurvivalBias();
        estimateTime.Text = left > TimeSpan.Zero ? Text("survival_estimate", left.ToStringDDHHMMSS()) : "";
    }

    public void TriggerCountdown(long timeInMilliseconds, Action OnTimeOut)
    {
        // The first call wins: a later one changes neither the end time nor OnTimeOut, so it is
        // harmless to call this repeatedly.
        if (clock != null)
            return;
        estimateTime.Host.SetActive(false);
        timedownObj.SetActive(true);
        clock = CountDownClockSurival.CreateClockInstance(false);
        // Only the last two characters of the remaining time are shown, without leading zeros:
        // "00:00:07" becomes "7", "00:00:10" stays "10" and "00:00:00" becomes empty.
        clock.StartCountDown(ItemManager.ConvertTimestampToUTCtime(timeInMilliseconds), left => timeCounter.Text = left[^2..].TrimStart('0'), OnTimeOut);
    }
}
