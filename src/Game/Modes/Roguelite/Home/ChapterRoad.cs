/*
 * Moves the map between chapter cells that stand one fixed step apart. Wheel, arrow keys and the
 * end of a drag all lead to TurnTo, which glides to a whole chapter. Each frame the current offset
 * is turned into a nearness for every cell, so the cells fade along with the movement.
 */
namespace Torvane;

/// <summary>Scrolls from chapter to chapter and stops at none half way.</summary>
public sealed class ChapterRoad : ScrollView, IWheel
{
    /// <summary>
    /// Step has to equal the height of a ChapterCell, or pages and cells drift apart.
    /// </summary>
    const float Step = 780, Swipe = 250;

    public ChapterCell[] cells = [];

    ChapterRoad() { }

    public ChapterRoad(float height, ChapterCell[] cells) : base(720, height,
        layout: new Column(0, 720, 0, VerticalAlign.Top) { Padding = new(0, height - Step, 0, 0) })
    {
        this.cells = cells;
        foreach (var cell in cells)
            Add(cell);
    }

    public int Page
    {
        get => (int)MathF.Round(Offset.Y / Step);
        set
        {
            Settle();
            Offset = new(0, value * Step);
        }
    }

    /// <summary>
    /// A chapter past either end becomes the nearest one: with 8 cells, 8 turns into 7.
    /// </summary>
    public void TurnTo(int chapter) => GlideTo(new Vector2(0, Math.Clamp(chapter, 0, cells.Length - 1) * Step));

    bool IWheel.OnWheel(float notches)
    {
        // Only the sign counts, so a strong turn of the wheel still moves one page.
        TurnTo(Page - Math.Sign(notches));
        return true;
    }

    /// <summary>
    /// Page is the nearest chapter: an offset of 1000 is page 1, and a fast release goes on to 2 or
    /// back to 0, while a slow one settles on 1.
    /// </summary>
    protected override void Released(Vector2 speed) => TurnTo(Page + (Math.Abs(speed.Y) > Swipe ? Math.Sign(speed.Y) : 0));

    protected override void OnFrame()
    {
        base.OnFrame();
        if (PopupManager.IsScreenFree && Input.Down(Key.Down))
            TurnTo(Page + 1);
        if (PopupManager.IsScreenFree && Input.Down(Key.Up))
            TurnTo(Page - 1);
        // At an offset of 390, cells 0 and 1 both get 0.5 and cell 2 gets -0.5.
        for (var i = 0; i < cells.Length; i++)
            cells[i].Nearness = 1 - Math.Abs(Offset.Y / Step - i);
    }
}
