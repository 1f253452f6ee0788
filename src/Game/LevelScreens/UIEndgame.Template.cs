/*
 * Builds the sheets that end a battle: won, lost, and the first tutorial done. Won and Lost each
 * create their own UIEndgameController, add it to the sheet and fill its fields through Out,
 * partly by way of Figures. Their buttons get no action here but are stored in the UIGameplay,
 * which has to give them one; Learned passes its action directly and needs no controller.
 */
namespace Torvane;

/// <summary>The results of a battle, plain and clear.</summary>
static class UIEndgameTemplate
{
    public static Sheet Won(UIGameplay ui)
    {
        // Made before the sheet, because the elements below are written into its fields. Only here
        // is isWin set; Lost leaves it as it is.
        var result = new UIEndgameController { isWin = true };
        return new Sheet("Won", 0.6f)
        {
            result,
            new Rays(1000).At(0, 190),
            new PopupFrame(Text("popup_victory"), 600, 760)
            {
                new Label("", 34, Ink.Ice) { LetterSpacing = 2 }.At(0, 262).Out(out result.txtLevel),
                new StarRow(0, 3, 110).At(0, 172).Out(out result.stars),
                Figures(result).At(0, 24),
                PlayerLevel().At(0, -78),
                new MainButton(Text("btn_next"), width: 460).At(0, -182).Out(out ui.btnNext),
                new Row(20)
                {
                    new SideButton(Text("btn_again"), width: 220, height: 84, icon: "refresh").Out(out ui.btnReplayWin),
                    new SideButton(Text("btn_home"), width: 220, height: 84, icon: "home").Out(out ui.btnHomeWin),
                }.At(0, -296),
            }.At(0, 20).Out(out result.frame),
        };
    }

    public static Sheet Lost(UIGameplay ui)
    {
        // The sheet is kept in a variable, not returned at once, as the title can be changed only
        // after the frame has been built.
        var result = new UIEndgameController();
        var sheet = new Sheet("Lost", 0.68f)
        {
            result,
            new PopupFrame(Text("popup_defeat"), 600, 760)
            {
                new Label("", 34, Ink.Ice) { LetterSpacing = 2 }.At(0, 262).Out(out result.txtLevel),
                new Label("", 26, Ink.Dim).At(0, 202).Out(out result.txtWave),
                new ProgressBar(460, 0, Ink.Danger).At(0, 160).Out(out result.waves),
                Figures(result).At(0, 44),
                PlayerLevel().At(0, -66),
                new MainButton(Text("btn_try_again"), width: 460).At(0, -182).Out(out ui.btnReplayLose),
                new Row(20)
                {
                    new SideButton(Text("btn_upgrade"), width: 220, height: 84, icon: "up").Out(out ui.btnUpgrade),
                    new SideButton(Text("btn_home"), width: 220, height: 84, icon: "home").Out(out ui.btnHomeLose),
                }.At(0, -296),
            }.At(0, 20).Out(out result.frame),
        };
        // Relies on the title being a direct child of the picture behind it: the parent's Image is
        // swapped for the defeat one. It must stay below the initializer, where the last Out sets
        // result.frame.
        result.frame.title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", "defeat");
        result.frame.title.OutlineColor = Color.Hex("#65072A");
        return sheet;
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

    /// <summary>
    /// Columns 150 wide at -165, 0 and 165 leave gaps of 15 and reach from -240 to 240, inside the
    /// 500 of the well. A fourth figure would need new places.
    /// </summary>
    static Well Figures(UIEndgameController result) => new(500, 130)
    {
        Figure("gold", "msg_gold", -165, out result.txtGold),
        Figure("clock", "msg_time", 0, out result.txtTime),
        Figure("skull", "msg_kills", 165, out result.txtKills),
    };

    /// <summary>The player's level, and what the battle added to it.</summary>
    static Row PlayerLevel()
    {
        // A new one for each sheet, added to the row whose level label and bar it holds. The fill
        // is 402 by 16 in a bar of 410 by 24, which leaves an edge of 4 all round.
        var exp = new UIProgressUserEXP();
        return new Row(16)
        {
            exp,
            new Image("ui/round", 52, 52) { new Label("", 26).At(0, 1).Out(out exp.txtUserLv) },
            new Image("ui/bar", 410, 24) { new Image("ui/battle/fill", 402, 16, Ink.Green) { Kind = ImageKind.Filled }.Out(out exp.imgProgressEXP) },
        };
    }

    /// <summary>
    /// The value reads 0 until the controller's label is written. The caption is looked up once,
    /// while the sheet is built.
    /// </summary>
    static Column Figure(string icon, string key, float x, out Label value) => new Column(2, 150)
    {
        new Icon(icon, 44),
        new Label("0", 32).Out(out value),
        new Label(Text(key), 18, Ink.Dim),
    }.At(x, 0);

    /// <summary>
    /// A static class cannot inherit such a helper from Component, so it has its own.
    /// </summary>
    static string Text(string key) => LocalizationManager.GetLocalizedValue(key);
}
