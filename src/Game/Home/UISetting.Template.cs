namespace Torvane;

public partial class UISetting
{
    [Template("PopUps/UISetting")]
    static SceneObject Build()
    {
        const float Gap = 12, Frame = 330;
        var ui = new UISetting();
        var rows = new Column(Gap, SettingRow.Width)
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
            new AccountCard(SettingRow.Width),
        };
        rows.Rebuild();
        return new PopupFrame(LocalizationManager.GetLocalizedValue("title_settings"), 640, rows.Rect.Height + Frame - 130, ui.ClickClose)
        {
            ui,
            rows.Pin(0.5f, 1).At(0, -76),
            new Row(16)
            {
                new SmallButton(LocalizationManager.GetLocalizedValue("btn_terms"), ui.ClickTerms, 180).Hidden(ServiceSettings.Instance.terms == ""),
                new SmallButton(LocalizationManager.GetLocalizedValue("btn_policy"), ui.ClickPolicy, 180).Hidden(ServiceSettings.Instance.policy == ""),
                new SmallButton(LocalizationManager.GetLocalizedValue("btn_support"), ui.ClickSupport, 240, icon: "help").Hidden(!UIService.Has<AboutUs>()),
            }.Pin(0.5f, 0).At(0, 32),
        }.Host;
    }

    static Label Value(out Label label) => label = new("", 24, Ink.Gold, 190, 40, Align.Right);
}
