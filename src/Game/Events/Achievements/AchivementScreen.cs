/*
 * Builds the scene as a titled page with a scrolling list, plus a separate object for going back.
 */
namespace Torvane;

/// <summary>The screen of the achievements.</summary>
static class AchivementScreen
{
    const float Top = 172;

    [Scene("Achivement")]
    internal static IEnumerable<SceneObject> Build()
    {
        var list = new AchivementController();
        var page = new PlacePage(Place.Rewards, "btn_awards", Text("title_achievement"));
        page.Add(List(list, page.foot.Host.ActiveSelf ? FootBar.Room : 0).Pin(0.5f, 1).At(0, -Top));
        yield return new Canvas("Achievements") { page }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.Screen } };
    }

    static ScrollView List(AchivementController list, float foot)
    {
        var rows = new Column(12, 720, 0, VerticalAlign.Top) { Padding = new(0, 14, 0, 14) };
        // Must be set before the controller wakes, because its OnWake puts the rows into this
        // column.
        list.rectContent = rows;
        rows.Add(list);
        // Without a foot bar, 1280 - 172 leaves a height of 1108.
        return new ScrollView(720, 1280 - Top - foot, layout: rows);
    }
}
