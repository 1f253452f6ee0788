namespace Torvane;

// How many are left stands at the upper left, the best at the upper right; the field between them stays free.
public sealed partial class UISurvivalGame
{
    public static void Furnish(UIGameplay screen, SurvivalGameManager battle)
    {
        const float Edge = -8;
        screen.Host.Transform.Find("Head").Host.SetActive(false);
        screen.Host.InChildren<BossHealthBar>(inactive: true).At(0, -226);
        var (ui, feed) = (new UISurvivalGame { SurvivalSmoothAlive = new(), progress = new() }, new SurvivalFeed { lines = new Label[2] });
        ui.feed = feed;
        battle.SurvivalManager = new() { UISurvivalGame = ui, SurvivalGameManager = battle };
        battle.timeController = new TimeController { mesh = new("0", 26, Ink.Ice, 90, 36, Align.Left) { Outline = 2.5f } };
        var fallen = new Column(6, 330, 0, VerticalAlign.Top);
        for (var i = 0; i < feed.lines.Length; i++)
            fallen.Add(new Image("ui/glass", 330, 40, Color.White.Fade(0.5f))
            {
                new Icon("skull", 26).Pin(0, 0.5f).At(8, 0),
                new Label("", 19, null, 276, 30, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(42, 0).Out(out feed.lines[i]),
            }.Hidden());
        screen.Host.Add(new Sheet("Survival")
        {
            ui, ui.SurvivalSmoothAlive, feed, battle.timeController, battle.SurvivalManager,
            new Row(8, 260, 96, Align.Left)
            {
                new Label("", 72) { Outline = 4 }.Out(out ui.alivePlayer), new Label("", 24, Ink.Ice) { Outline = 2.5f }.Out(out ui.maxPlayer),
            }
                .Pin(0, 1).At(20, -12),
            new Row(6) { new Icon("clock", 26), battle.timeController.mesh }.Pin(0, 1).At(22, -112),
            new IconButton("exit", battle.LeaveTeam, 64).Pin(1, 0).At(-14, 14),
            new Icon("crown", 44).Pin(0, 1).At(150, -108).Hidden().Out(out battle.masterLeague),
            new SurvivalBoard(SurvivalSetting.IsSquad ? Mates + 1 : Leaders + 1).Pin(1, 1).At(Edge, Edge).Out(out ui.board),
            // Below the goal: lower down it would hide who shoots.
            SurvivalSetting.IsSquad ? new SurvivalBoard(Mates + 1).Scaled(0.65f).Pin(0.5f, 1).At(-22, -76).Out(out ui.leaders) : null,
            new Image("ui/glass", 262, 84)
            {
                ui.progress.Bar.At(0, 16),
                new Label("", 24, Ink.Gold, 200, 30) { Outline = 2.5f }.At(0, -15).Out(out ui.target),
            }.Scaled(0.85f).Pin(0.5f, 1).At(-22, -12).Hidden().Out(out ui.goal), // above the pickups, of which it must not hide any
            fallen.Pin(0, 1).At(10, -356), // above the pickups as they appear; the banner stands below them
            new Label("", 44, Ink.Gold, 680, 60) { Outline = 4 }.Pin(0.5f, 1).At(0, -590).Hidden().Out(out ui.banner),
            new Image("ui/glass", 520, 76, Color.White.Fade(0.5f)) // shots are seen through it
            {
                new Image("rivals/attacks/rocket", 58, 58) { KeepAspect = true }.Pin(0, 0.5f).At(14, 0).Out(out ui.trapIcon),
                new Label("", 25, null, 420, 60, Align.Left) { Outline = 2.5f, Rich = false }.Pin(0, 0.5f).At(84, 0).Out(out ui.trapMessage),
            }.Pin(0.5f, 1).At(0, -490).Hidden().Out(out ui.trap), // below the pickups of a new wave: a trap often comes with it
            new Column(16)
            {
                new Label(Text("txt_squad_flies_on"), 34, Ink.Ice, 600, 60) { Outline = 3 },
                new SideButton(Text("btn_leave"), battle.LeaveTeam, icon: "exit"),
            }.Hidden().Out(out ui.waiting),
        });
    }
}
