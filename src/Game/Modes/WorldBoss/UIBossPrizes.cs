/*
 * Lists the prizes in the order of BossPrizes.All, with BossPrizes.Current as the dividing line:
 * what lies before it counts as claimed and is dimmed.
 */
namespace Torvane;

/// <summary>All that there is for damage to the world boss.</summary>
public class UIBossPrizes : SingletonPopup<UIBossPrizes>
{
    const int Columns = 2;
    const float Width = 280, High = 128;

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var steps = new Grid(new(Width, High), 14, Columns);
        for (var i = 0; i < BossPrizes.All.Length; i++)
        {
            var (damage, kind, amount) = BossPrizes.All[i];
            var isClaimed = i < BossPrizes.Current;
            var cell = RewardLook.Cell(kind, amount, 104).Pin(0, 0.5f).At(12, 0);
            cell.Chosen = isClaimed;
            steps.Add(new Tile(Width, High)
            {
                cell,
                new Icon("target", 30).Pin(0, 0.5f).At(128, 20),
                new Label(Grouped(damage), 28, isClaimed ? Ink.Dim : Ink.Gold, 140, 40, Align.Left).Pin(0, 0.5f).At(128, -18),
            }.Out(out Tile tile));
            // With Current at 3, the cells 0 to 2 are marked as claimed and tile 3 stands out as
            // the next. Once all are claimed, Current equals the length and no tile is chosen.
            tile.Chosen = i == BossPrizes.Current;
        }
        return new PopupFrame(Text("title_rewards_shown"), 640, 840, OnCloseClick) { steps.At(0, -16) };
    }
}
