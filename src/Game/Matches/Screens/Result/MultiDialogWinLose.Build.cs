/*
 * Lays out the screen that closes a match. AddTo builds a sheet for a win and one for a defeat,
 * both hidden, and leaves their hosts with the gameplay screen. Build nests frame, league and
 * streak panels, and each Out call stores a widget in a field of the result, which fills it once
 * the sheet is enabled. The result's flags must be set before Build runs, since titles, button
 * texts and pictures are chosen from them here.
 */
namespace Torvane;

public partial class MultiDialogWinLose
{
    /// <summary>
    /// The rematch button, the one for other rivals and the arena's countdown button share
    /// OnHeight, so they must not be visible together. Inner is also the width that the rewards are
    /// shrunk to fit.
    /// </summary>
    const float Width = 640, Inner = 580, OnHeight = -432, AsideHeight = -546;

    /// <summary>Both results of a battle against others.</summary>
    public static void AddTo(UIGameplay screen, bool isTeam = false, bool isClanTour = false) =>
        (screen.dialogWin, screen.dialogLose) = (Add(screen, true, isTeam, isClanTour), Add(screen, false, isTeam, isClanTour));

    static SceneObject Add(UIGameplay screen, bool isWin, bool isTeam, bool isClanTour)
    {
        var sheet = Build(new() { isWin = isWin, isPvPTeam = isTeam, isClanTour = isClanTour });
        screen.Host.Add(sheet);
        return sheet.Host;
    }

    /// <summary>
    /// The result is a child of its own sheet, so enabling the sheet runs OnEnabled, which books
    /// the match; hence the tree ends hidden. The ways on wait for ShowWays, and nextBtn waits in
    /// the place of replayBtn until ReplayTimeOut swaps them.
    /// </summary>
    internal static Sheet Build(MultiDialogWinLose result) => new Sheet(result.isWin ? "Match won" : "Match lost")
    {
        result,
        Frame(result).At(0, 170),
        new Confetti().At(0, 330).Out(out result.confetti),
        new Row(30).At(0, -276).Out(out result.nextFr),
        new Label("", 26, Ink.Gold, 640, 36) { Outline = 3 }.At(0, -346).Out(out result.replayMsg),
        new Sheet("Ways on")
        {
            new MainButton(Text("pvp_button_replay"), static () => Screen.ClickReplay(), 480).At(0, OnHeight).Out(out result.replayBtn),
            new MainButton(OtherRivals(result), static () => Screen.ClickRefind(), 480).At(0, OnHeight).Hidden().Out(out result.nextBtn),
            new Row(16)
            {
                new SideButton(OtherRivals(result), static () => Screen.ClickRefind(), 232, 84, "search").Out(out result.btnNewRival),
                new SideButton(Text(Origin), static () => Screen.ClickHome(), 232, 84, "back"),
            }.At(0, AsideHeight),
        }.Hidden().Out(out result.uiButton),
    }.Hidden();

    /// <summary>The key of the place from which the match began.</summary>
    static string Origin => Config?.pvpType switch
    {
        PVPType.PVPArena => "txt_arena",
        PVPType.PvP1vs1Clan or PVPType.PVP1vs1ClanTour => "btn_clan",
        _ => "title_duels",
    };

    /// <summary>
    /// A maxPlayer of 4 gives the plural, 2 the singular. Without a Config the pattern fails and
    /// the team flag alone decides.
    /// </summary>
    static string OtherRivals(MultiDialogWinLose result) => Text(result.isPvPTeam || Config is { maxPlayer: > 2 } ? "btn_new_rivals" : "btn_new_rival");

    /// <summary>
    /// Both layouts for the players are built, the two sides and the empty column of places;
    /// ShowPlayers keeps one of them visible.
    /// </summary>
    static PopupFrame Frame(MultiDialogWinLose result)
    {
        var frame = new PopupFrame(Text(result.isWin ? "popup_victory" : "popup_defeat"), Width, 782)
        {
            new IconButton("list", result.OnClickSummary, 64).WithTip(Text("title_match_summary")).Pin(0, 1).At(22, -24).Out(out result.btnSummary),
            new IconButton("share", result.ShareWin, 64).Pin(1, 1).At(-22, -24).Hidden(!result.isWin || !Share.IsAvailable).Out(out result.btnShare),
            new Label("", 25, null, 440, 36) { Outline = 2, Rich = false }.At(0, 327).Out(out result.cause),
            new Row(8) { new Label("", 22, Ink.Gold) { Outline = 2 }.Out(out result.txtModePVP), new Icon("clock", 26), new Label("", 23) { Outline = 2 }.Out(out result.txtTime) }.At(0, 290),
            new Sheet("Two sides")
            {
                new Sheet("Own").Sized(230, 170).At(-170, 216).Out(out result.own),
                new Sheet("Other").Sized(230, 170).At(170, 216).Out(out result.other),
                new Icon("swords", 76).At(0, 206),
                new Label("", 66, null, 200, 86) { Outline = 4 }.At(-170, 104).Out(out result.wave),
                new Label("", 66, null, 200, 86) { Outline = 4 }.At(170, 104).Out(out result.waveOther),
                new Label(Text(result.isPvPTeam ? "txt_together" : "txt_wave"), 22, Ink.Ice, 130, 30) { Capitals = true }.At(0, 98).Out(out result.unit),
                new Label("", 22, Ink.Gold, 150, 30) { Outline = 2 }.At(0, 68).Out(out result.txtWaveTimes),
            }.Out(out result.sides),
            new Column(4).At(0, 164).Out(out result.places),
            League(result).At(0, -14).Out(out result.league),
            Streak(result).At(0, -144),
            new Row(16).At(0, -266).Out(out result.rewards),
            new Label("", 22, Ink.Dim, Inner, 30).At(0, -342).Out(out result.txtBeatUser),
            new Badge(-1).Pin(1, 0).At(0, 0).Hidden().Out(out result.testBug),
        };
        if (!result.isWin)
            frame.title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", "defeat");
        return frame;
    }

    /// <summary>
    /// ShowPoints rewrites the number and the bar at each step of the count. Fill can show
    /// boosterX2 after a win and boosterZero after a defeat, so the two icons do not meet.
    /// </summary>
    static Well League(MultiDialogWinLose result) => new(Inner, 130)
    {
        new LeagueMark(0, 96).Pin(0, 0.5f).At(20, 0).Out(out result.imgMedal),
        new Label("", 34, null, 300, 46, Align.Left) { Outline = 3 }.Pin(0, 0.5f).At(134, 24).Out(out result.totalPoint),
        new Row(8, 200, 48, Align.Right)
        {
            new Icon("shield", 34, Ink.Green).Hidden().Out(out result.boosterZero),
            new Icon("up", 34, Ink.Gold).Hidden().Out(out result.boosterX2),
            new Label("", 36, Ink.Green) { Outline = 3 }.Out(out result.bonusPoint),
        }.Pin(1, 0.5f).At(-24, 24),
        new ProgressBar(420, 0, Ink.Gold, 26).Pin(0, 0.5f).At(134, -30).Out(out result.imgProgressPoint),
    };

    /// <summary>
    /// SetWinStreak draws the gift now played for in the left cell and the one after it in the
    /// right. The 9 given to the bar equals the Wins of the last entry in stages; keep both in
    /// step.
    /// </summary>
    static Well Streak(MultiDialogWinLose result) => new Well(Inner, 112)
    {
        new Label("", 25, Ink.Gold, 320, 34, Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(24, 20).Out(out result.txtWinStreak),
        new SegmentBar(9, 0, 310, Ink.Gold, 24).Pin(0, 0.5f).At(24, -22).Out(out result.streak),
        new Row(14)
        {
            new ItemCell("gold", "", Tier.Common, 88).Out(out result.streakGift), new ItemCell("crystal", "", Tier.Rare, 88).Out(out result.nextGift),
        }
            .Pin(1, 0.5f).At(-20, 0),
    }.Out(out result.objWinStreak);
}
