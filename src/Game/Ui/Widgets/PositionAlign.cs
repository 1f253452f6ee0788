namespace Torvane;

/// <summary>Keeps a thing outside the upper corner of another, whatever size that has.</summary>
public class PositionAlign : Component
{
    public bool fromLeft;
    public float topPadding, rightPadding, leftPadding;
    public RectTransform parent;

    public void AlignPosition() => ((RectTransform)Transform).AnchoredPosition =
        new(fromLeft ? parent.Width + rightPadding : parent.Width - leftPadding, -parent.Height - topPadding);
}
