namespace Torvane;

/// <summary>The day's gold on its way to four gifts.</summary>
public sealed class DailyTaskView : Tile
{
    public UIProgress road;

    DailyTaskView() { }

    public DailyTaskView(Action<int> claim) : base(QuestRow.Width, UIProgress.High + 56)
    {
        Add(new Label(Text("quest_gold_of_day"), 24, width: QuestRow.Width - 48, height: 34, align: Align.Left).Pin(0, 1).At(24, -14));
        int[] marks = [.. Enumerable.Range(1, DailyTaskManager.Tasks).Select(static task => task * DailyTaskManager.Most)];
        Add(new UIProgress(QuestRow.Width - 40, "gold", marks, [.. marks.Select(static (_, task) => DailyTaskManager.GiftOf(task)[^1])]) { OnChestClicked = claim }.At(0, -18).Out(out road));
        road.SetItemQuantity(DailyTaskManager.GetAllGoldMake());
        road.SetChestState([.. marks.Select(static (_, task) => DailyTaskManager.GetState(task))]);
    }
}
