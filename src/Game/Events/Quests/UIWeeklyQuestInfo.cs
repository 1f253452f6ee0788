/*
 * Shows the week's whole chain in a popup that Show opens. Build makes one row for each quest,
 * scrolls to where the player stands and sets the list into a frame with the week's task. The rows
 * are written once, when they are built; the countdown gets a function instead, so it can ask for
 * the time left again.
 */
namespace Torvane;

/// <summary>The whole chain of the week: what each quest asks for and pays, and how far the player is.</summary>
public class UIWeeklyQuestInfo : SingletonPopup<UIWeeklyQuestInfo>
{
    const float Width = 640, Height = 1010, RowWidth = 560, RowHigh = 74;

    public static void Show() => Instance.Open();

    public void ClickClose() => Hide();

    protected override Element Build()
    {
        var rows = new Column(8, Width - 40, 0, VerticalAlign.Top) { Padding = new(0, 4, 0, 14) };
        for (var quest = 1; quest <= Math.Max(ItemManager.MAX_QUEST_WEEKLY, WeekyQuestManager.CurrentQuest); quest++)
            rows.Add(Row(quest));
        // The rows need their places before OffsetOf can tell how far to scroll.
        rows.Rebuild();
        var list = new ScrollView(Width - 40, Height - 210, layout: rows);
        // Scrolls to the quest before the current one, so that the last finished step stays in
        // sight: at quest 5 the child index is 3, which is quest 4. At quest 1 the index is held
        // at 0.
        list.Offset = list.OffsetOf((RectTransform)rows.Transform[Math.Max(0, WeekyQuestManager.CurrentQuest - 2)]);
        return new PopupFrame(Text("title_collection"), Width, Height, ClickClose)
        {
            new Icon(WeekyQuestManager.Icon, 92).Pin(0.5f, 1).At(-200, -66),
            new Label(WeekyQuestManager.Task, 28, width: 320, height: 40, align: Align.Left).Pin(0.5f, 1).At(30, -72),
            new CountdownPill("", 190) { Left = static () => WeekyQuestManager.Left }.Pin(0.5f, 1).At(-35, -114),
            list.Pin(0.5f, 0).At(0, 26),
        };
    }

    static Tile Row(int number)
    {
        // Quests count from 1, the array from 0.
        var (quest, current) = (WeekyQuestManager.listWeekyQuest[number - 1], WeekyQuestManager.CurrentQuest);
        var second = new PriceTag("gold", 0, 27);
        quest.ShowSecond(second);
        var row = new Tile(RowWidth, RowHigh)
        {
            new Label($"{number}", 26, Ink.Dim, 44, 36).Pin(0, 0.5f).At(12, 0),
            new Icon(WeekyQuestManager.Icon, 42).Pin(0, 0.5f).At(62, 0),
            new Label(number == current ? $"{WeekyQuestManager.Collected}/{quest.target}" : $"x{quest.target}", 26, width: 110, height: 36, align: Align.Left)
                .Pin(0, 0.5f).At(112, 0),
            new PriceTag("ticket", "x" + quest.tickets, 27).At(20, 0),
            second.At(144, 0),
            new Icon("check", 42, Ink.Green).Pin(1, 0.5f).At(-14, 0).Hidden(number >= current),
        };
        // Lower numbers are done: they are faded and ticked. The current one is marked and shows
        // its count.
        row.Chosen = number == current;
        row.face.Tint = Color.White.Fade(number < current ? 0.55f : 1);
        return row;
    }
}
