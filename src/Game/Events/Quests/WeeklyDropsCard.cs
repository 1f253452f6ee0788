/*
 * Shows the current step of the weekly chain as a picture card with its pay, a progress bar and a
 * claim button. The constructor builds the parts once and keeps those that change; Refresh then
 * rewrites them from WeekyQuestManager, at first, about once a second from OnFrame, and after each
 * press on the claim button.
 */
namespace Torvane;

/// <summary>What enemies drop this week, at the head of the week's quests: how far the chain is, and what its next step pays.</summary>
public sealed class WeeklyDropsCard : Sheet
{
    const float High = 250, Left = 20, BarWidth = 300;

    public SmallButton claim;

    readonly PictureCard card;
    readonly Icon thing;
    readonly ProgressBar bar;
    readonly PriceTag tickets, second;
    float untilClock;

    public WeeklyDropsCard(Action claimed) : base("Drops")
    {
        this.Sized(PictureCard.Whole, High);
        // The claim button runs the caller's action first and Refresh second, so the card reads
        // the state that the claim has left behind.
        Add(new PictureCard(Text("title_drops_of_week"), "", new Icon("orb", 170)
            .Out(out thing), UIWeeklyQuestInfo.Show, "card-purple", PictureCard.Whole, High)
        {
            new Row(18) { new PriceTag("ticket", 0, 28).Out(out tickets), new PriceTag("gold", 0, 28).Out(out second) }.Pin(0, 1).At(Left, -26),
            new ProgressBar(BarWidth, 0, Ink.Purple, 30, "").Pin(0, 1).At(Left, -78).Out(out bar),
            new SmallButton(Text("btn_claim"), claimed + Refresh, 190, "green", height: 62).Pin(1, 0).At(-Left, 18).Out(out claim),
        }.Out(out card));
        Refresh();
    }

    protected override void OnFrame()
    {
        // Unscaled time goes on even where the game's time is slowed or stopped.
        if ((untilClock -= Time.UnscaledDelta) <= 0)
            Refresh();
    }

    void Refresh()
    {
        untilClock = 1;
        // Comes before the reads below, so that they see what it has updated.
        ItemManager.UpdateTimeWeekyQuest();
        var (quest, wait) = (WeekyQuestManager.Current, WeekyQuestManager.Wait);
        thing.Set(WeekyQuestManager.Icon);
        card.line.Text = wait > TimeSpan.Zero
            ? Text("txt_next_quest_in", wait.ToShortText())
            : Text("txt_drops_step", WeekyQuestManager.CurrentQuest, ItemManager.MAX_QUEST_WEEKLY);
        bar.Count(WeekyQuestManager.Collected, quest.target);
        tickets.amount.Text = "x" + quest.tickets;
        quest.ShowSecond(second);
        claim.Host.SetActive(WeekyQuestManager.IsReady);
    }
}
