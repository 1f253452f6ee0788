namespace Torvane;

/// <summary>Is always as large as another rectangle, and a little more.</summary>
public partial class ContentScaler : Component
{
    public float paddingHeight, paddindWidth;
    public RectTransform refRectTransform;
    public PositionAlign positionAlign;

    protected override void OnLateFrame()
    {
        ((RectTransform)Transform).Size = refRectTransform.Size + new Vector2(paddindWidth, paddingHeight);
        if (positionAlign != null)
            positionAlign.AlignPosition();
    }
}
