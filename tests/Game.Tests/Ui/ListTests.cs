/*
 * Checks three lists on screen: one that reuses its rows, the ranking of the world boss, and one
 * that centres few rows and shows an arrow for many. Each test places its list on a canvas or
 * opens the page, scrolls it, and reads what the rows, labels or arrow show. The game is a field,
 * made for each test case and disposed after it.
 */
namespace Torvane;

/// <summary>Lists whose rows are used again, and short ones that stand in the middle.</summary>
public sealed class ListTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    sealed class Names : WKRecyclableList<string>;

    sealed class NameCell : WKRecyclableListCell<string>;

    [Fact]
    public void Its_rows_show_the_items_that_are_in_sight()
    {
        // Rows are 100 high without a gap in a view of 250, so at offset 5000 the first in sight
        // is 5000 / 100 = 50, and two and a half rows make three.
        var names = new Names { recyclableScrollRect = new(300, 250, 100, static () => new Label("", 20) { new NameCell() }.Host, null, gap: 0) };
        new Canvas("Test") { names.recyclableScrollRect, new SceneObject("Names") { names } }.Host.Place();
        names.RenderList([.. Enumerable.Range(0, 100).Select(static i => $"a{i}")]);
        names.recyclableScrollRect.Offset = new(0, 5000);
        Assert.Equal(["a50", "a51", "a52"], Shown());
        // The list is still scrolled to 5000 while two rows need 200, so it has to come back by
        // itself to show them.
        names.RenderList(["b0", "b1"]);
        Assert.Equal(["b0", "b1"], Shown());
        names.RenderList([]);
        Assert.Empty(Shown());

        // Sorted by index, so the check does not hang on the order in which reused rows are kept.
        string[] Shown() => [.. names.recyclableScrollRect.Rows.Select(static row => row.Row.Get<NameCell>()).OrderBy(static cell => cell._cellIndex).Select(static cell => cell._data)];
    }

    [Fact]
    public void Who_is_far_behind_the_best_stands_below_them_and_only_there()
    {
        // One player more than the list has rows: P0 is the best, and the last one stands outside
        // the list with the place from bossPlace.
        GAMESTATE.usLB = [.. Enumerable.Range(0, ReadTopBossWorld.Rows + 1).Select(static place => new WorldBossUser($"{place}", $"P{place}", 1, 0, 1000 - place, 0))];
        GAMESTATE.bossPlace = "512";
        UiLeadeboardEndLess.Show();
        game.Settle();
        var page = UiLeadeboardEndLess.Instance;
        // At the end of the list a second row for the last player would be in sight if there were
        // one.
        page.listUser.ShowEntry(ReadTopBossWorld.Rows - 1);
        game.Run(1);
        string[] shown = [.. page.Host.AllInChildren<Label>().Select(static label => label.Text)];
        Assert.Single(shown, $"P{ReadTopBossWorld.Rows}");
        Assert.Single(shown, $"P{ReadTopBossWorld.Rows - 1}");
        Assert.Contains("512", shown);
    }

    /// <summary>
    /// Three rows of 80 take 240 of 400, and half of the remaining 160 is the 80 above them. Thirty
    /// rows need 2400, so they start at the top and the arrow shows.
    /// </summary>
    [Theory]
    [InlineData(3, 80, false), InlineData(30, 0, true)]
    public void A_short_list_stands_in_the_middle_and_a_long_one_tells_that_there_is_more(int rows, float top, bool scrolls)
    {
        var column = new Column(0, 200, 0, VerticalAlign.Top);
        var list = new ScrollView(200, 400, layout: column);
        var first = new Tile(200, 80).Rect;
        list.Add(first.Host);
        for (var i = 1; i < rows; i++)
            list.Add(new Tile(200, 80));
        var arrow = new Icon("down");
        var view = new UICenterizedScrollView { scrollRect = list, layoutGroup = column, arrow = arrow.Host };
        list.Moved = view.OnScroll;
        new Canvas("Test") { list, arrow, new SceneObject("View") { view } }.Host.Place();
        game.Step(2);
        // The gap is measured from the top of the view to the upper edge of the first tile,
        // brought through world coordinates into those of the view.
        Assert.Equal((top, scrolls), (MathF.Round(list.Viewport.Max.Y - list.Viewport.ToLocal(first.ToWorld(first.Max)).Y), arrow.Host.Active));
        // The long list is at its end here, so its arrow must go out; the short one had none.
        list.Place = new(0, 0);
        Assert.False(arrow.Host.Active);
    }
}
