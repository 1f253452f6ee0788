/*
 * Shows the damage of the running battle: Make builds the counter, and OnFrame copies
 * ItemManager.totalDameInTurn into its label when it changes.
 */
namespace Torvane;

/// <summary>The damage of this battle against the world boss, as it grows.</summary>
public sealed class DameInTurn : Component
{
    public Label txtTotalDame;

    /// <summary>
    /// Starts at -1, so that the first frame writes even a 0.
    /// </summary>
    long shown = -1;

    internal static Canvas Make()
    {
        var counter = new DameInTurn();
        return new("Damage", order: -1, layer: SortingLayers.Of("ui"))
        {
            counter,
            new Image("ui/pill", 230, 52) { new Row(8) { new Icon("target", 34), new Label("0", 30, Ink.Gold) { Outline = 2.5f }.Out(out counter.txtTotalDame) } }.Pin(0.5f, 1).At(0, -118),
        };
    }

    protected override void OnFrame()
    {
        // Compares whole numbers: 12.3 and 12.9 leave the text alone.
        if ((long)ItemManager.totalDameInTurn == shown)
            return;
        shown = (long)ItemManager.totalDameInTurn;
        txtTotalDame.Text = Grouped(shown);
    }
}
