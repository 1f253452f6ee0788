/*
 * Lays out the page of the pass: a head with level, progress and skip button, two headings, the
 * scrolling list of levels and the golden button. Build makes the parts once and leaves their
 * texts empty, for SetInfoBattlePass to fill. SetRoom is called from there too, as the height of
 * the list depends on whether the pass is bought.
 */
namespace Torvane;

public partial class UIBattlePass
{
    /// <summary>
    /// ListTop is 172 + 120 + 46 = 338. The headings start 8 below the head and are 36 high, so
    /// they end at 336, just above the list.
    /// </summary>
    const float Top = 172, HeadHigh = 120, ListTop = Top + HeadHigh + 46, ButtonHigh = 116;

    protected override Element Build()
    {
        var column = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        // Rows stand in the order of the table, so the index in listReward is the level from 0.
        // Each row reports just the side, and the lambda adds its level.
        listReward = [.. BattlePassManager.soBattleReward.Select((reward, level) => new UIItemBattlePass(level, reward,
            isPaid => ClickClaimItem(level, isPaid)))];
        foreach (var row in listReward)
            column.Add(row);
        // The height of 100 given to the ScrollView does not last: SetRoom replaces it before the
        // page is opened.
        return new PlacePage(Place.Rewards, Tab, BattlePassManager.GetSeasonName(),
            new CountdownPill("", 172) { Left = static () => BattlePassManager.SeasonLeft })
        {
            new Well(QuestRow.Width, HeadHigh)
            {
                new Label("", 32, Ink.Gold, 300, 44, Align.Left).Pin(0, 1).At(24, -14).Out(out txtLevelBattle),
                new ProgressBar(400, tint: Ink.Gold, height: 34, text: "").Pin(0, 0).At(22, 18).Out(out imgProgress),
                new SmallButton("", ClickSkipCrystal, 150, "purple", "crystal", 60).Pin(1, 0).At(-88, 12).Out(out skipCrystal),
                new Label(Text("txt_skip_level"), 21, Ink.Ice, 170, 30).Pin(1, 1).At(-78, -12).Out(out txtSkip),
                new IconButton("help", size: 60) { new WKShowDetails { key = "msg_pass_rules" } }.Pin(1, 0.5f).At(-16, 0),
            }.Pin(0.5f, 1).At(0, -Top),
            Column("gift", "btn_free", Ink.Ice).Pin(0.5f, 1).At(-UIItemBattlePass.Aside, -Top - HeadHigh - 8),
            Column("medal", Tab, Ink.Gold).Pin(0.5f, 1).At(UIItemBattlePass.Aside, -Top - HeadHigh - 8),
            new ScrollView(720, 100, layout: column).Pin(0.5f, 1).At(0, -ListTop).Out(out list),
            new MainButton(Text("btn_active_pass"), ClickActiveBattle, 460).Pin(0.5f, 0).At(0, FootBar.Room + 6).Out(out btnActive),
        }.Out(out page);
    }

    /// <summary>
    /// A heading over one side of the list. It shares its name with the layout type: with new it is
    /// the type, without it this method.
    /// </summary>
    static Row Column(string icon, string text, Color ink) => new(10, 240, 36) { new Icon(icon, 32), new Label(Capitals(Text(text)), 24, ink, height: 36) };

    /// <summary>The list has the room of the golden button once that is gone.</summary>
    void SetRoom(bool isBought) => list.Rect.Height = 1280 - ListTop - FootBar.Room - (isBought ? 0 : ButtonHigh);
}
