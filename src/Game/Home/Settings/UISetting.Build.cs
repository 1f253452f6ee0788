/*
 * Builds the settings popup: a column of rows, each with a switch or a golden value at its right,
 * then small buttons for pages and a new game, and a hint about the keys. While the rows are made,
 * their switches and labels are put into the class's fields by way of out arguments. Dancing, Line
 * and Value make the smaller pieces.
 */
namespace Torvane;

public partial class UISetting
{
    protected override Element Build()
    {
        // A page without an address comes as null and takes no button; the one for a new game is
        // there in any case.
        var pages = new Row(16)
        {
            Page("btn_terms", ClickTerms, ServiceSettings.Instance.terms != ""),
            Page("btn_policy", ClickPolicy, ServiceSettings.Instance.policy != ""),
            new SmallButton(Text("title_new_game"), ClickNewGame, 200, "dark"),
        };
        // Rows that do not apply are made all the same and then hidden, so that fields such as
        // btnNotifications and txtRegion are filled even then. The region shows only if the player
        // may select one and no default is enforced.
        var rows = new Column(12, SettingRow.Width)
        {
            new SettingRow("user", "setting_name", ClickRename, Value(out txtName)),
            new SettingRow("sound", "setting_sound", ClickSound, new Switch().Out(out btnSound)),
            new SettingRow("music", "setting_music", ClickMusic, new Switch().Out(out btnMusic)) { Dancing().Pin(1, 0.5f).At(-196, -18) },
            new SettingRow("eye", "setting_full_screen", ClickFullScreen, new Switch().Out(out btnFullScreen)),
            new SettingRow("chat", "setting_chat", ClickShowChat, new Switch().Out(out btnShowChat)), // rivals speak in matches
            new SettingRow("bell", "setting_notifications", ClickNotifications, new Switch().Out(out btnNotifications)).Hidden(!SystemNotice.IsThere),
            new SettingRow("info", "setting_more_info", ClickMoreInfo, new Switch().Out(out btnMoreInfo)).Hidden(!UpdateProfileBehaviour.ENABLED),
            new SettingRow("hand", "setting_control", ClickControl, Value(out txtControl)),
            new SettingRow("target", "setting_position", ClickPosition, Value(out txtPosition)).Out(out btnPosition),
            new SettingRow("world", "setting_language", ClickLanguage, Value(out txtLanguage)),
            new SettingRow("target", "setting_region", ClickRegion, Value(out txtRegion))
                .Hidden(!PvpConfig.instance.canSelectReg || PvpConfig.instance.enfDefReg),
            pages,
            new Label(Text("hint_keys"), 20, Ink.Dim, SettingRow.Width, 52),
        };
        // The player chooses his own name, so marks in it are to be shown as typed and not read as
        // formatting.
        txtName.Rich = false;
        // This and the next line need labels that exist only once the rows above are made.
        txtControl.Add(control = new() { mesh = txtControl, isDrag = true });
        txtPosition.Add(position = new() { mesh = txtPosition });
        // Has to run after the last change to the rows, since the frame's height is read from the
        // column.
        rows.Rebuild();
        return new PopupFrame(Text("title_settings"), 640, rows.Rect.Height + 120, ClickClose)
        {
            rows.Pin(0.5f, 1).At(0, -76),
        };

        static SmallButton Page(string key, Action click, bool isThere) =>
            isThere ? new(Text(key), click, 176) : null;
    }

    /// <summary>Who hears nothing sees whether there is music.</summary>
    static Sheet Dancing() => new Sheet("Dancing")
    {
        new AudioVisualizer
        {
            // The name must match the Template above Line, which makes a single bar. Fourteen bars
            // at a spacing of 8 take 112 of the sheet's width of 120.
            barPrefab = Content.Load("Effects/Music Line"), numberOfBars = 14, barSpacing = 8,
            minHeight = 2, maxHeight = 38, asHeard = true, mirrorSource = MirrorSource.RightToLeft,
        },
    }.Sized(120, 2);

    [Template("Effects/Music Line")]
    static SceneObject Line()
    {
        var line = new Image(Picture.White, 5, 1, Ink.Cyan.Fade(0.8f));
        // The pivot at the lower edge lets a bar grow upwards when its height changes, instead of
        // both ways from its middle.
        line.Rect.Pivot = new(0.5f, 0);
        return line.Host;
    }

    /// <summary>
    /// Hands the same label to the caller twice, as result for the row and as out argument for the
    /// field.
    /// </summary>
    static Label Value(out Label label) => label = new("", 24, Ink.Gold, 190, 40, Align.Right);
}
