/*
 * Turns energy used during the spin event into tickets, one for each threshold reached.
 * ItemManager keeps the energy, the tickets and a claimed mark per row; this popup only compares
 * them with questEnergy. Show refreshes the rows before opening, ClickClaim marks and pays all
 * rows that are done, and Waiting counts those for the sign on the event card. Renew runs over the
 * records of several seasons.
 */
namespace Torvane;

/// <summary>The quests of the spin event: energy that was used in battles brings its tickets.</summary>
public class UISpinEventDetail : SingletonPopup<UISpinEventDetail>
{
    /// <summary>
    /// Each is compared with the whole energy used, not with what came after the row before. The
    /// place in the array, plus one, is the number of the stored claim, so a value put in between
    /// would move the later claims to other rows.
    /// </summary>
    static readonly int[] questEnergy = [50, 100, 200, 350, 500, 700, 1000];

    /// <summary>
    /// Empty until Build fills it, then one row for each threshold in the same order; Refresh
    /// relies on that.
    /// </summary>
    public QuestRow[] spinQuestDetail = [];
    public PriceTag txtNumSpinEvent;

    /// <summary>Some of its tickets can be claimed.</summary>
    public static int Waiting => !ItemManager.isSpinEvent ? 0 : Enumerable.Range(0, questEnergy.Length).Count(CanClaim);

    [Card(Shelf.Events, 55)]
    static PlaceCard Card() => !ItemManager.isSpinEvent ? null : new("txt_spin_event", SpinController.Show)
    {
        Icon = "wheel", Palette = "card-purple", Picture = static () => new Icon("wheel", 130), Line = static () => Text("txt_spin_event_task"),
        Sign = static () => Waiting, Left = static () => TimeSpan.FromSeconds(ItemManager.timeSpinEvent),
    };

    [Tests("Wheel of the event")]
    static (string, Action)[] Tests() =>
    [
        ("A ticket", static () => ItemManager.SetNumSpinEvent(1)), ("10 energy used", static () => ItemManager.SetConsumeEnergySpin(10)),
    ];

    /// <summary>Its records know an event by its number, which is the same each year.</summary>
    [Each(Turn.Season, 6)]
    static void Renew()
    {
        var running = ItemManager.spinEventSeason;
        foreach (var season in ItemManager.SpinEventsOf(ItemManager.Now))
        {
            // The setters below take no season, so each one is made the current one in turn. The
            // running season is kept before the loop and put back after it, or the game would go
            // on with the last one.
            ItemManager.spinEventSeason = season;
            ItemManager.SetNumSpinEvent(0);
            ItemManager.SetConsumeEnergySpin(0);
            ItemManager.SetFirstSpinDetail(0);
            for (var row = 0; row < questEnergy.Length; row++)
                ItemManager.SetClaimSpinQuest(row + 1, 0);
        }
        ItemManager.spinEventSeason = running;
    }

    /// <summary>
    /// Rows count from 0, claims from 1. With 220 energy used, rows 0 to 2 (50, 100 and 200) are
    /// reached and can be claimed unless they already were.
    /// </summary>
    static bool CanClaim(int row) => ItemManager.GetClaimSpinQuest(row + 1) == 0 && ItemManager.GetConsumeEnergySpin() >= questEnergy[row];

    public static void Show()
    {
        ItemManager.SetFirstSpinDetail(1);
        Instance.Refresh();
        _instance.Open();
    }

    public void ClickClose() => Hide();

    /// <summary>Takes the tickets of all rows that are done.</summary>
    public void ClickClaim()
    {
        // The list has to be made here: a lazy query would run again after the marks are set, and
        // find nothing.
        var done = Enumerable.Range(0, questEnergy.Length).Where(CanClaim).ToList();
        if (done.Count == 0)
            return;
        // All marks are set before the tickets are given, so a row that has paid no longer passes
        // CanClaim.
        foreach (var row in done)
            ItemManager.SetClaimSpinQuest(row + 1, 1);
        ItemManager.SetNumSpinEvent(done.Count);
        UIRewardAll.ShowItem(TypeRewardAll.SPIN_EVENT_TICKET, done.Count);
        Refresh();
    }

    protected override Element Build()
    {
        var rows = new Column(8);
        // Every row gets the same action, so a press on any of them claims all that are done.
        spinQuestDetail = [.. questEnergy.Select(energy => new QuestRow("energy",
            Text("txt_consume_energy", Grouped(energy)), "ticket", "+1", ClickClaim))];
        foreach (var row in spinQuestDetail)
        {
            row.reward.icon.Picture = RewardLook.Of(TypeRewardAll.SPIN_EVENT_TICKET).Icon;
            rows.Add(row.Scaled(0.88f));
        }
        var popup = new PopupFrame(Text("txt_spin_event"), 680, 970, ClickClose)
        {
            new Label(Text("txt_spin_event_rules"), 24, Ink.Ice, 580, 96, wrap: true).Pin(0.5f, 1).At(0, -66),
            new Row(18)
            {
                new PriceTag("ticket", 0, 34).Out(out txtNumSpinEvent),
                new CountdownPill("", 210) { Left = static () => TimeSpan.FromSeconds(ItemManager.timeSpinEvent) },
            }
                .Pin(0.5f, 1).At(0, -170),
            rows.Pin(0.5f, 0).At(0, 40),
        };
        txtNumSpinEvent.icon.Picture = RewardLook.Of(TypeRewardAll.SPIN_EVENT_TICKET).Icon;
        return popup;
    }

    void Refresh()
    {
        txtNumSpinEvent.Set(ItemManager.GetNumSpinEvent());
        // Writes progress, goal and claimed mark into each row, so it must run after Build and
        // again after a claim.
        for (var row = 0; row < questEnergy.Length; row++)
            spinQuestDetail[row].Show(ItemManager.GetConsumeEnergySpin(), questEnergy[row], ItemManager.GetClaimSpinQuest(row + 1) != 0);
    }
}
