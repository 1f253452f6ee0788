/*
 * Builds the waiting rooms in code, all from the one method Room, which the scene methods call
 * with their number of seats and flags. Room creates the manager first, and the helpers Middle,
 * Search and Roll then build their part of the canvas and store in the manager's fields the
 * elements it has to change later, mostly through Out. Buttons call back into the same manager.
 * The canvas comes out first, then an object that carries the manager, then one for the back
 * button. As an iterator, Room does nothing until its result is enumerated.
 */
namespace Torvane;

// Two halves whose ships face each other; between them the count, at the left what one wins, at the right what one loses.
public partial class RoomManager
{
    /// <summary>
    /// How far the stakes stand from the middle. The flying coins get the same distance, so that
    /// they begin where the two amounts are shown; change both together by changing this.
    /// </summary>
    const float StakeX = 238;

    [Scene("RoomPVP2")]
    static IEnumerable<SceneObject> Duel() => Room(2);

    [Scene("RoomArena")]
    static IEnumerable<SceneObject> Arena() => Room(2);

    [Scene("RoomClanTour")]
    static IEnumerable<SceneObject> ClanTour() => Room(2, isClanTour: true);

    [Scene("RoomPvP")]
    static IEnumerable<SceneObject> Four() => Room(4);

    [Scene("RoomPvPTeam")]
    static IEnumerable<SceneObject> Teams() => Room(4, isTeam: true);

    /// <summary>
    /// Lays out the same room as Teams; what differs between the two is not decided here.
    /// </summary>
    [Scene("RoomPvPTeamFriend")]
    static IEnumerable<SceneObject> Friends() => Room(4, isTeam: true);

    internal static IEnumerable<SceneObject> Room(int seats, bool isTeam = false, bool isClanTour = false)
    {
        // The team manager adds nothing of its own; its type alone tells the two apart, while the
        // layout goes by isPvPTeam.
        var room = isTeam ? new PVPTeamRoomManager() : new RoomManager();
        (room.isPvPTeam, room.isClanTour) = (isTeam, isClanTour);
        // The index in this array is the number of the seat, so 0 is the player himself and, of
        // four, 2 and 3 are the rivals.
        room.playerProfiles = [.. Enumerable.Range(0, seats).Select(seat => new PvPPlayerProfile(seat, seats, isTeam))];
        var canvas = new Canvas("Room")
        {
            new PageBackground("red-space"),
            new Sheet("Own half") { new ClipBox(), new PageBackground().At(0, 320) }.Sized(720, 640).At(0, -320),
            new Image("ui/glow", 1100, 240, Color.White.Fade(0.5f)) { Look = new() { Additive = 1 } },
            new Image("ui/fade", 360, 4).At(-180, 0),
            new Image("ui/fade", 360, 4) { Mirrored = true }.At(180, 0),
        };
        foreach (var seat in room.playerProfiles)
            canvas.Add(seat);
        canvas.Add(Middle(room));
        // Search reads isPvPTeam from the room, so the flags above must be set before this call.
        canvas.Add(Search(room, seats));
        canvas.Add(new SmallButton(Text("btn_leave"), room.Leave, 190, "dark", "exit", 64).Pin(0, 1).At(20, -20).Out(out room.leaveButton));
        canvas.Add(new Row(10)
        {
            new Icon("crown", 46, Ink.Gold).WithTip(Text("title_champion_room")).Out(out room.championRoomIcon),
            new PowerMark(1, 50).Hidden(isClanTour).Out(out room.imgLeague),
            new Label("", 24, Ink.Ice) { Outline = 2 }.Out(out room.txtLeague),
        }.Pin(1, 1).At(-24, -34));
        canvas.Add(new SmallButton(Text("title_boosters"), UIPvpBoosterSelector.Show, 250, "dark", "shield", 64).Pin(1, 0).At(-20, 20)
            .Out(out room.boostersButton));
        // Added last to the canvas and hidden until its Setup, which switches it on.
        canvas.Add(new TZScript.PanelVoteMultiverse().Hidden().Out(out room.panelVoteMultiverse));
        yield return canvas.Host;
        // The manager sits on an object of its own, beside the canvas. The canvas is complete by
        // now, so the fields filled through Out are set before the manager is attached.
        yield return new("Listener") { room };
        yield return new("Back") { new EventBackButton { type = EventBackButton.PvPRoom } };
    }

    /// <summary>
    /// Left of the middle stands what can be won, right of it what can be lost. The amounts, the
    /// count and the booster marks start hidden or empty, and the manager fills them through the
    /// fields set here.
    /// </summary>
    static Sheet Middle(RoomManager room) => new("Middle")
    {
        new Sheet("Sides")
        {
            new Label("", 30, Ink.Danger) { Outline = 3 }.At(0, 110).Out(out room.txtOpTeam),
            new Label("", 30, Ink.Cyan) { Outline = 3 }.At(0, -110).Out(out room.txtMyTeam),
        }.Hidden().Out(out room.ojVs),
        new Sheet("Count")
        {
            new Image("ui/battle/countdown-back", 190, 190),
            new Image("ui/battle/countdown", 190, 190, Ink.Gold),
        }.Hidden().Out(out room.countDownStartGameEffect),
        new Label("", 96, width: 180, height: 130) { Outline = 5 }.Out(out room.countDownStartGameText),
        new Column(6)
        {
            new Row(8) { new Label("", 27, Ink.Green) { Outline = 3 }.Out(out room.winPoint), new Icon("up", 34, Ink.Gold).Hidden().Out(out room.boosterX2) },
            new PriceTag("gold", 0, 28).Hidden().Out(out room.winAmount),
        }.At(-StakeX, 0),
        new Column(6)
        {
            new Row(8)
            {
                new Label("", 27, Ink.Danger) { Outline = 3 }.Out(out room.losePoint), new Icon("shield", 34, Ink.Green).Hidden().Out(out room.boosterZero),
            },
            new PriceTag("gold", 0, 28).Hidden().Out(out room.betAmount),
        }.At(StakeX, 0),
        AnimBetController.Build(StakeX, out room.stakes),
        Roll(room),
    };

    /// <summary>What the player reads while he waits: whom he waits for, and the code by which a friend comes.</summary>
    static Sheet Search(RoomManager room, int seats) => new Sheet("Search")
    {
        new Label("", 30, Ink.Ice, 640, 44) { Outline = 3 }.At(0, seats == 2 ? 170 : 0).Out(out room.waitingStatus),
        new Label(Text("txt_teams_when_full"), 24, Ink.Ice, 640, 36) { Outline = 2 }.At(0, -40).Hidden(!room.isPvPTeam || IsInvitedTeams),
        new Image("ui/glass", 560, 260, Ink.Rival)
        {
            new Label(Text("txt_room_code", ""), 24, Ink.Ice, 500, 34).At(0, 92),
            new Label("", 72, null, 520, 96) { LetterSpacing = 6, Outline = 4 }.At(0, 34).Out(out room.roomCode),
            new Row(14)
            {
                new SmallButton(Text("btn_copy"), room.CopyCode, 210, icon: "copy"),
                new SmallButton(Text("btn_invite"), room.InviteFr, 210, icon: "share").Hidden(!Share.IsAvailable),
            }.At(0, -48),
            new Row(8) { new Icon("clock", 28), new Label("", 24, Ink.Gold).Out(out room.countDownText) }.At(0, -104),
        }.At(0, 360).Hidden().Out(out room.roomCodeUIGroup),
    }.Out(out room.waiting);

    /// <summary>Runs through the ships until chance has chosen one.</summary>
    static SceneObject Roll(RoomManager room)
    {
        // White only holds the place until ImageChange has a ship to show.
        var ship = new Image(Picture.White, 230, 230);
        // The null in front makes the index equal to the number of the ship: ship 1 is at 1, and
        // the last one at ShipCount. Without it each number would show the next ship's picture.
        ship.Host.Add(new ImageChange
        {
            listSprite =
        [
            null, .. Enumerable.Range(1, GameManager.ShipCount).Select(static ship => IconConfig.GetShipSkinSprite(ship, 0)),
        ]
        });
        var roll = new Image("ui/round", 300, 300, palette: "dark") { ship }.Hidden();
        // The roll gets the very ImageChange that sits on the picture, so changing its sprite
        // changes what is seen.
        roll.Host.Add(room.randomShip = new() { shipAvatar = ship.Host.Get<ImageChange>() });
        return roll.Host;
    }

    /// <summary>
    /// Takes the code from the label, not from the room's state, so what is copied is exactly what
    /// the player reads; InviteFr does the same.
    /// </summary>
    void CopyCode()
    {
        Clipboard.Text = roomCode.Text;
        ToastManager.Show(Text("txt_copied"));
    }

    void InviteFr() => Share.ShareScreenshotWithText($"Room Code: {roomCode.Text}");
}

/// <summary>The same for two teams of two.</summary>
public sealed class PVPTeamRoomManager : RoomManager;
