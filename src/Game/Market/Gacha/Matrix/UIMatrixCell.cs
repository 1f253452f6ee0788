/*
 * Draws one slot of the matrix board. The slot number is fixed at construction, but what lies
 * there is looked up in MatrixBoard at each Refresh or press, so Refresh must be called once the
 * board or the piece counts change. IsLit and Win only animate.
 */
namespace Torvane;

/// <summary>A slot of the matrix board: the thing, how much of it the player has, and the light that may stop on it.</summary>
public sealed class UIMatrixCell : Sheet
{
    public ItemCell cell;

    readonly int slot;
    readonly Image light;
    readonly Icon piece;

    UIMatrixCell() { }

    public UIMatrixCell(int slot, float size) : base("Slot")
    {
        this.slot = slot;
        this.Sized(size, size);
        Add(new ItemCell("gift", "", size: size, clicked: ClickInfo).Out(out cell));
        cell.Add(new Icon("piece", size * 0.24f).Pin(0, 1).At(4, -4).Out(out piece));
        Add(new Image("ui/chosen", size + 8, size + 8, Ink.Gold)
        {
            new Image("ui/glow", size * 1.5f, size * 1.5f, Ink.Gold.Fade(0.7f)) { Look = new() { Additive = 1 } },
        }.Hidden().Out(out light));
    }

    /// <summary>The light leaves a trace that fades.</summary>
    public bool IsLit
    {
        set
        {
            // A fade still running from the last visit would otherwise dim and hide the light that
            // has just come back.
            Tweens.Stop(light);
            Tweens.Stop(Transform);
            light.Host.SetActive(true);
            light.Tint = Ink.Gold;
            if (value)
                Transform.LocalScale = new(1.08f);
            else
            {
                light.FadeTo(0, 0.3f).Unscaled().Then(() => light.Host.SetActive(false));
                Transform.ScaleTo(1, 0.2f).Unscaled();
            }
        }
    }

    public void Refresh()
    {
        var item = MatrixBoard.At(slot);
        cell.icon.Picture = RewardLook.Of(item.Kind).Icon;
        cell.Tier = item.IsStone ? Tier.Common : MatrixPieces.TierOf(item.Rank, item.Item);
        cell.Chosen = item.IsDone;
        // Blank when done, "3/10" for an item with 3 of its 10 pieces, and "x1" for what has no
        // pieces.
        cell.amount.Text = item.IsDone ? "" : item.HasPieces ? $"{MatrixPieces.Owned(item.Rank, item.Item)}/{MatrixPieces.Needed(item.Rank, item.Item)}" : "x1";
        piece.Host.SetActive(item.HasPieces && !item.IsDone);
    }

    /// <summary>
    /// The icon of a prize jumps larger, any other shrinks for a moment.
    /// </summary>
    public void Win(bool isPrize) => cell.icon.Transform.PunchScale(isPrize ? 0.4f : -0.2f, 0.6f, 5).Unscaled();

    void ClickInfo() => UIItemInfo.Show(MatrixBoard.At(slot).Kind);
}
