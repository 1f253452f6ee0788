/*
 * Shows the day's gold as a road with a gift at each thousand, above one bar for each mode. The
 * constructor lays out the fixed parts, and Refresh fills in amounts and chest states from
 * DailyTaskManager, which keeps them. A click on a chest ends in Refresh, so the view follows what
 * was claimed.
 */
namespace Torvane;

/// <summary>The day's gold on its way to four gifts, and how much of it each mode may still bring.</summary>
public sealed class DailyTaskView : Tile
{
    const float Heading = 56, ModesHigh = 44;

    /// <summary>
    /// In the order of the modes in DailyTaskManager, because Refresh uses the same index for both.
    /// </summary>
    static readonly string[] icons = ["planet", "bolt", "skull", "swords"];

    public UIProgress road;
    public ProgressBar[] modes = [];

    public DailyTaskView() : base(QuestRow.Width, UIProgress.High + Heading + ModesHigh)
    {
        Add(new Label(Text("quest_gold_of_day", Grouped(DailyTaskManager.Most)), 24, width: QuestRow.Width - 48, height: 34, align: Align.Left).Pin(0, 1)
            .At(24, -14));
        // Four tasks give 1000, 2000, 3000 and 4000, the sums at which GetState lets a gift be
        // taken.
        int[] marks = [.. Enumerable.Range(1, DailyTaskManager.Tasks).Select(static task => task * DailyTaskManager.Most)];
        Add(new UIProgress(QuestRow.Width - 40, "gold", marks, [.. marks.Select(static (_, task) => DailyTaskManager.GiftOf(task)[0])])
        {
            OnChestClicked = Claim,
        }.At(0, (ModesHigh - Heading) / 2 + 10).Out(out road));
        // The last gift has more than gold.
        if (DailyTaskManager.GiftOf(DailyTaskManager.Tasks - 1) is [_, var more])
            road.chests[^1].Add(new Image(RewardLook.Of(more.Kind).Icon, 38, 38) { KeepAspect = true }.Pin(0, 1).At(-10, 10));
        modes = [.. icons.Select(static _ => new ProgressBar(108, tint: Ink.Gold, height: 20))];
        var row = new Row(22);
        for (var mode = 0; mode < modes.Length; mode++)
            row.Add(new Row(6) { new Icon(icons[mode], 32), modes[mode] });
        Add(row.Pin(0.5f, 0).At(0, 14));
    }

    public void Refresh()
    {
        road.SetItemQuantity(DailyTaskManager.GetAllGoldMake());
        for (var mode = 0; mode < modes.Length; mode++)
        {
            // The cast keeps the fraction: 250 of 1000 gives 0.25. Stored gold is capped at Most,
            // so a full mode reaches exactly 1 and turns green.
            modes[mode].Value = DailyTaskManager.GetGoldMake(mode) / (float)DailyTaskManager.Most;
            modes[mode].fill.Tint = modes[mode].Value < 1 ? Ink.Gold : Ink.Green;
        }
        road.SetChestState([.. road.chests.Select(static (_, task) => DailyTaskManager.GetState(task))]);
    }

    void Claim(int task)
    {
        // Closed means reached but not taken. Other chests only tell about their gift's last item:
        // the crystal for the last task, gold for the others.
        if (DailyTaskManager.GetState(task) == UIChest.State.Close)
            QuestTrack.Daily.ClaimAll();
        else
            UIItemInfo.Show(DailyTaskManager.GiftOf(task)[^1].Kind);
        Refresh();
    }
}
