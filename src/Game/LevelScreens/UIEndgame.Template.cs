namespace Torvane;

/// <summary>The results of a battle, plain and clear.</summary>
static class UIEndgameTemplate
{
    public static Sheet Won(UIGameplay ui)
    {
        var result = new UIEndgameController { isWin = true };
        return new Sheet("Won", 0.6f)
        {
            result,
            new Rays(1000).At(0, 190),
            new PopupFrame(Text("popup_victory"), 600, 690)
            {
                new Label("", 34, Ink.Ice) { LetterSpacing = 2 }.At(0, 225).Out(out result.txtLevel),
                new StarRow(0, 3, 110).At(0, 130).Out(out result.stars),
                Figures(result).At(0, -25),
                new MainButton(Text("btn_next"), width: 460).At(0, -165).Out(out ui.btnNext),
                new Row(20)
                {
                    new SideButton(Text("btn_again"), width: 220, height: 84, icon: "refresh").Out(out ui.btnReplayWin),
                    new SideButton(Text("btn_home"), width: 220, height: 84, icon: "home").Out(out ui.btnHomeWin),
                }.At(0, -275),
            }.At(0, 20).Out(out result.frame),
        };
    }

    public static Sheet Lost(UIGameplay ui)
    {
        var result = new UIEndgameController();
        return new Sheet("Lost", 0.68f)
        {
            result,
            new PopupFrame(Text("popup_defeat"), 600, 690)
            {
                new Label("", 34, Ink.Ice) { LetterSpacing = 2 }.At(0, 225).Out(out result.txtLevel),
                new Label("", 26, Ink.Dim).At(0, 165).Out(out result.txtWave),
                new ProgressBar(460, 0, Ink.Danger).At(0, 122).Out(out result.waves),
                Figures(result).At(0, -5),
                new MainButton(Text("btn_try_again"), width: 460).At(0, -165).Out(out ui.btnReplayLose),
                new Row(20)
                {
                    new SideButton(Text("btn_upgrade"), width: 220, height: 84, icon: "up").Out(out ui.btnUpgrade),
                    new SideButton(Text("btn_home"), width: 220, height: 84, icon: "home").Out(out ui.btnHomeLose),
                }.At(0, -275),
            }.At(0, 20).Out(out result.frame),
        };
    }

    /// <summary>After the first tutorial.</summary>
    public static Sheet Learned(UIGameplay ui) => new("Learned", 0.6f)
    {
        new Rays(1000).At(0, 120),
        new PopupFrame(Text("popup_victory"), 560, 460)
        {
            new Label(Text("msg_tutorial_done"), 30, Ink.Ice, 460, 110, wrap: true).At(0, 95),
            new PriceTag("gold", 1000, 44).At(0, -5),
            new MainButton(Text("btn_next"), ui.ClickHomeWin, 420).At(0, -125),
        }.At(0, 20),
    };

    static Well Figures(UIEndgameController result) => new(500, 130)
    {
        Figure("gold", "msg_gold", -165, out result.txtGold),
        Figure("clock", "msg_time", 0, out result.txtTime),
        Figure("skull", "msg_kills", 165, out result.txtKills),
    };

    static Column Figure(string icon, string key, float x, out Label value) => new Column(2, 150)
    {
        new Icon(icon, 44),
        new Label("0", 32).Out(out value),
        new Label(Text(key), 18, Ink.Dim),
    }.At(x, 0);

    static string Text(string key) => LocalizationManager.GetLocalizedValue(key);
}
