/*
 * Shows the day's gold as a bar with a chest for each task. The constructor only lays it out;
 * Refresh brings in the gold and the chest states, and Claim runs it again so that the chest
 * changes at once.
 */
namespace Torvane;

/// <summary>The day's gold on its way to four gifts.</summary>
public sealed class DailyTaskView : Tile
{
    public UIProgress road;

    public DailyTaskView() : base(QuestRow.Width, UIProgress.High + 56)
    {
        Add(new Label(Text("quest_gold_of_day", Grouped(DailyTaskManager.Most)), 24, width: QuestRow.Width - 48, height: 34, align: Align.Left).Pin(0, 1).At(24, -14));
        // Marks lie one Most apart: with a Most of 100, task 3 is reached at 300.
        int[] marks = [.. Enumerable.Range(1, DailyTaskManager.Tasks).Select(static task => task * DailyTaskManager.Most)];
        Add(new UIProgress(QuestRow.Width - 40, "gold", marks, [.. marks.Select(static (_, task) => DailyTaskManager.GiftOf(task)[^1])]) { OnChestClicked = Claim }.At(0, -18).Out(out road));
    }

    public void Refresh()
    {
        road.SetItemQuantity(DailyTaskManager.GetAllGoldMake());
        road.SetChestState([.. road.chests.Select(static (_, task) => DailyTaskManager.GetState(task))]);
    }

    void Claim(int task)
    {
        DailyTaskManager.Claim(task);
        Refresh();
    }
}
