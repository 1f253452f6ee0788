/*
 * Builds the settings popup as a column of rows, each tied to its handler in the other half. The
 * switches and value labels are written to the fields of ui as they are made. Rows that do not
 * apply are hidden, not left out, so that OnBegin finds their switches all the same.
 */
namespace Torvane;

public partial class UISetting
{
    [Template("PopUps/UISetting")]
    static SceneObject Build()
    {
        var ui = new UISetting();
        var pages = new Row(16)
        {
            Page("btn_terms", ui.ClickTerms, ServiceSettings.Instance.terms != ""),
            Page("btn_policy", ui.ClickPolicy, ServiceSettings.Instance.policy != ""),
        };
        // The last row, with the links, is hidden when it holds no button, which is so when both
        // addresses are empty.
        var rows = new Column(12, SettingRow.Width)
        {
            new SettingRow("sound", "setting_sound", ui.ClickSound, new Switch().Out(out ui.btnSound)),
            new SettingRow("music", "setting_music", ui.ClickMusic, new Switch().Out(out ui.btnMusic)),
            new SettingRow("eye", "setting_full_screen", ui.ClickFullScreen, new Switch().Out(out ui.btnFullScreen)),
            new SettingRow("chat", "setting_chat", ui.ClickShowChat, new Switch().Out(out ui.btnShowChat)).Hidden(!HasChat),
            new SettingRow("bell", "setting_notifications", ui.ClickNotifications, new Switch().Out(out ui.btnNotifications)).Hidden(!HasNotifications),
            new SettingRow("info", "setting_more_info", ui.ClickMoreInfo, new Switch().Out(out ui.btnMoreInfo)).Hidden(!UpdateProfileBehaviour.ENABLED),
            new SettingRow("hand", "setting_control", ui.ClickControl, Value(out ui.txtControl)),
            new SettingRow("target", "setting_position", ui.ClickPosition, Value(out ui.txtPosition)).Out(out ui.btnPosition),
            new SettingRow("world", "setting_language", ui.ClickLanguage, Value(out ui.txtLanguage)),
            pages.Hidden(pages.Host.InChildren<SmallButton>(inactive: true) == null),
        };
        // Laid out now, because the height of the frame is taken from it.
        rows.Rebuild();
        return new PopupFrame(Text("title_settings"), 640, rows.Rect.Height + 120, ui.ClickClose)
        {
            ui,
            rows.Pin(0.5f, 1).At(0, -76),
        }.Host;

        static SmallButton Page(string key, Action click, bool isThere) =>
            isThere ? new(Text(key), click, 176) : null;
    }

    /// <summary>
    /// Gives the label back and out at once, so one expression fills both the row and the field.
    /// </summary>
    static Label Value(out Label label) => label = new("", 24, Ink.Gold, 190, 40, Align.Right);
}
