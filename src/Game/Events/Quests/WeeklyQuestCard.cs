/*
 * Shows the open weekly quest as a tile in two forms, wide with words and prices, or narrow with
 * only a time. The width given to the constructor settles the form for good, and Refresh follows
 * it when it writes the state from WeekyQuestManager. That happens once at the start, about every
 * second from OnFrame, and after a claim that paid.
 */
namespace Torvane;

/// <summary>
/// The open quest of the week's chain, on the map and before a level: what to collect, how much of it is there, and the button that claims it. A press beside
/// that shows the whole chain.
/// </summary>
public sealed class WeeklyQuestCard : Tile
{
    const float High = 84, Wide = 300;

    public SmallButton claim;
    public ProgressBar bar;

    readonly string screen;
    readonly bool isWide;
    readonly Icon icon;
    readonly Label text;
    /// <summary>
    /// Made only in the wide form; in a narrow card both stay null.
    /// </summary>
    readonly PriceTag tickets, second;
    float untilClock;

    WeeklyQuestCard() { }

    /// <param name="screen">For the service.</param>
    /// <param name="width">A narrow one has no words.</param>
    public WeeklyQuestCard(string screen, float width) : base(width, High, UIWeeklyQuestInfo.Show)
    {
        this.screen = screen;
        isWide = width > Wide;
        // What is left beside the icon: a width of 300 is still narrow and leaves 300 - 84 - 14 =
        // 202, while 640 is wide and leaves 640 - 84 - 260 = 296.
        var room = width - High - (isWide ? 260 : 14);
        Add(new Icon("orb", 60).Pin(0, 0.5f).At(12, 0).Out(out icon));
        Add(new Label("", 22, width: room, height: 32, align: Align.Left).Pin(0, 0.5f).At(High, 19).Out(out text));
        Add(new ProgressBar(room, height: 26, text: "").Pin(0, 0.5f).At(High, -17).Out(out bar));
        if (isWide)
            Add(new Row(14)
            {
                new PriceTag("ticket", 0, 26).Out(out tickets),
                new PriceTag("gold", 0, 26).Out(out second),
            }.Pin(1, 0.5f).At(-18, 0));
        Add(new SmallButton(Text("btn_claim"), ClickClaim, isWide ? 190 : room, "green", height: isWide ? 62 : 44).Pin(1, 0.5f).At(-12, isWide ? 0 : -14)
            .Out(out claim));
        Refresh();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if ((untilClock -= Time.UnscaledDelta) <= 0)
            Refresh();
    }

    public void Refresh()
    {
        untilClock = 1;
        if (WeekyQuestManager.IsOpen)
            ItemManager.UpdateTimeWeekyQuest();
        var (quest, wait, isReady) = (WeekyQuestManager.Current, WeekyQuestManager.Wait, WeekyQuestManager.IsReady);
        icon.Set(WeekyQuestManager.Icon);
        icon.Tint = Color.White.Fade(wait > TimeSpan.Zero ? 0.4f : 1);
        // During a pause both forms count down to the next quest. After it the wide one names the
        // task, and the narrow one shows the time left in the week.
        text.Text = wait > TimeSpan.Zero
            ? (isWide ? Text("txt_next_quest_in", wait.ToShortText()) : wait.ToShortText())
            : isWide ? WeekyQuestManager.Task
            : WeekyQuestManager.Left.ToShortText();
        bar.Count(WeekyQuestManager.Collected, quest.target);
        claim.Host.SetActive(isReady);
        // In the narrow form the claim button takes the place of the bar, so only one of them is
        // shown.
        bar.Host.SetActive(isWide || !isReady);
        Chosen = isReady;
        // Must come before the price tags, which a narrow card lacks.
        if (!isWide)
            return;
        tickets.amount.Text = "x" + quest.tickets;
        quest.ShowSecond(second);
        // Hides the whole row that holds both tags, since the claim button stands there.
        tickets.Transform.Parent.Host.SetActive(!isReady);
    }

    void ClickClaim()
    {
        if (WeekyQuestManager.Claim(screen))
            Refresh();
    }
}
