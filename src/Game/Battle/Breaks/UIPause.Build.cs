/*
 * Lays out the pause popup and hands its controls to the fields of UIPause. Build places the
 * buttons and switches in the frame and calls S15 and Skills for two blocks that start hidden.
 * Nearly every control leaves through Out, so the fields are empty until Build has run.
 */
namespace Torvane;

public partial class UIPause
{
    /// <summary>
    /// The two switches of 264 at -139 and 139 reach from -271 to 271 with a gap of 14, which is
    /// why the dock switch below is 542 wide. Most buttons get no action here, only a field through
    /// which one can be attached.
    /// </summary>
    protected override Element Build() => new PopupFrame(Text("title_pause"), 620, 640)
    {
        new MainButton(Text("btn_resume"), width: 500, height: 116, icon: "play").At(0, 180).Out(out btnResume),
        Switch("sound", "setting_sound", 264, out btnSound, out imgSound).At(-139, 53),
        Switch("music", "setting_music", 264, out btnMusic, out imgMusic).At(139, 53),
        Switch("dock", "setting_dock_items", 542, out btnDockItem, out imgDockItem).At(0, -57),
        // A desktop has nothing that could vibrate.
        Switch("vibrate", "setting_vibrate", 264, out btnVibrate, out imgVibrate).Hidden(),
        new Row(16)
        {
            new SideButton(Text("btn_menu"), width: 210, height: 92, icon: "home").Out(out btnMenu),
            new DangerButton(Text("btn_quit"), width: 316, height: 92, icon: "exit").Out(out btnQuit),
        }.At(0, -198),
        new Label("", 22, Ink.Ice) { new ModeCampaign() }.Pin(0.5f, 0).At(0, 44),
        new Label(Text("hint_pause"), 20, Ink.Dim, 580, 30).Pin(0.5f, 0).At(0, 14),
        S15(),
        Skills().Pin(0.5f, 0).At(0, -200),
    }.At(0, 60);

    static Tile Switch(string icon, string key, float width, out Button button, out Image state)
    {
        // The tile's own action is empty; what a click does is up to whoever uses the button
        // handed out.
        var tile = new Tile(width, 96, static () => { })
        {
            // The label starts at 70 and the state picture takes 88 on the right, so width - 160
            // keeps them apart: 104 for a tile of 264.
            new Icon(icon, 40, Ink.Ice).Pin(0, 0.5f).At(18, 0),
            new Label(Text(key), 22, Ink.Ice, width - 160, 60, Align.Left, wrap: true).Pin(0, 0.5f).At(70, 0),
            new Image("ui/battle/switch-off", 76, 42).Pin(1, 0.5f).At(-12, 0).Out(out state),
        };
        // Tile and button are one object, so the whole tile can be pressed.
        button = tile;
        return tile;
    }

    /// <summary>For who has ship 15.</summary>
    Panel S15()
    {
        // The order counts: a mode's position here is its index in both arrays, whose lengths
        // follow from this list.
        string[] modes = ["txt_s15_full", "txt_s15_semi", "txt_s15_manual"];
        togS15Auto = new Toggle[modes.Length];
        txtS15Auto = new Label[modes.Length];
        var row = new Column(10, 500) { new ToggleGroup().Out(out tgrpS15Auto) };
        for (var i = 0; i < modes.Length; i++)
            row.Add(new CheckBox(Text(modes[i]), width: 500)
            {
                new Label("", 22, Ink.Green, 160, 40, Align.Right).Pin(1, 0.5f).Out(out txtS15Auto[i]),
            }.Out(out togS15Auto[i]));
        (s15InfoUnlockedHeight, s15InfoLockedHeight) = (270, 305); // there is room for no more below the frame
        var panel = new Panel(620, 300)
        {
            new SectionHeader(Text("title_s15_auto"), 420).Pin(0.5f, 1).At(0, -16),
            new IconButton("info", OnS15InfoClick, 56).Pin(1, 1).At(-16, -12),
            row.At(0, 0),
            new Label(Text("txt_s15_locked"), 20, Ink.Dim, 540, 40).Pin(0.5f, 0).At(0, 14).Out(out txtS15K1Unlock),
        }.Pin(0.5f, 0).At(0, -20).Hidden().Out(out rtS15AutoInfo);
        // With the pivot on the top edge, a change between the two heights moves only the bottom.
        rtS15AutoInfo.Pivot = new(0.5f, 1);
        return panel;
    }

    Column Skills()
    {
        const int Active = 5, Passive = 12;
        // The weapon sign joins the row after the five but not the activeSkill array, so it is
        // filled separately.
        var own = Row(Active, 84, out activeSkill);
        own.Add(new SkillSign(84).Out(out weapon));
        return new Column(8, 640) { own, Row(Passive, 50, out passiveSkill) }.Hidden().Out(out raduvizoZSkills);

        static Row Row(int count, float size, out SkillSign[] signs)
        {
            // Turned into an array first, because a lazy query would make new signs on each pass
            // and the row would show others than the field holds.
            signs = [.. Enumerable.Range(0, count).Select(_ => new SkillSign(size))];
            var row = new Row(6);
            foreach (var sign in signs)
                row.Add(sign);
            return row;
        }
    }
}
