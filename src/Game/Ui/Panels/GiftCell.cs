namespace Torvane;

/// <summary>A gift that is pressed to claim it: one that is ready shines, one that was claimed is dark and ticked.</summary>
public sealed class GiftCell : UIChest
{
    static readonly Color past = new(0.36f, 0.42f, 0.56f);

    const float LeastText = 16;

    public ItemCell cell;
    public Icon padlock;

    GiftCell() { }

    public GiftCell(int index, PackItem gift, float size) : base(index, "gift", size)
    {
        var look = RewardLook.Of(gift.Kind);
        icon.Host.SetActive(false);
        Add(new ItemCell("gift", RewardLook.CountOf(gift.Kind, gift.Amount), look.Tier, size).Out(out cell));
        cell.icon.Picture = look.Icon;
        // A small cell would write it too small to read.
        cell.amount.Size = Math.Max(LeastText, cell.amount.Size);
        cell.amount.Rect.Size = new(size, cell.amount.Size * 1.4f);
        Add(new Icon("lock", size * 0.34f, Ink.Ice).Pin(1, 1).At(size * 0.1f, size * 0.1f).Hidden().Out(out padlock));
        claimed.Transform.SiblingIndex = Transform.Count;
        SetState(State.Disable);
    }

    public override void SetState(State state)
    {
        base.SetState(state);
        cell.amount.Host.SetActive(state != State.Open);
        cell.icon.Tint = cell.frame.Tint = state == State.Open ? past : Color.White;
    }
}
