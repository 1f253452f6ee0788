/*
 * Serves the same achievement page under two scene names. Build yields the canvas first and the
 * object with the back button second, so the header looks the button up only when clicked.
 */
namespace Torvane;

/// <summary>The screen of the achievements. Quests will join it on tabs of their own.</summary>
static class AchivementScreen
{
    [Scene("Achivement")]
    internal static IEnumerable<SceneObject> Build()
    {
        var list = new AchivementController();
        yield return new Canvas("Achievements")
        {
            new PageBackground(),
            new PageHeader(Text("title_achievement"), static () => EventBackButton.Instance.HandlerClick()),
            List(list).Pin(0.5f, 1).At(0, -112),
        }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    [Scene("DailyTask")]
    static IEnumerable<SceneObject> Quests() => Build();

    static ScrollView List(AchivementController list)
    {
        var rows = new Column(12, AchivementModel.Width, 0, VerticalAlign.Top);
        // The controller gets the column as its content and also lives in it, so it belongs to the
        // scrolled list.
        list.rectContent = rows;
        rows.Add(list);
        return new ScrollView(AchivementModel.Width, 1150, layout: rows);
    }
}
