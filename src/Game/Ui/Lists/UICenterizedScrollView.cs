namespace Torvane;

/// <summary>Centres a short list. One that is too long for its window scrolls, and an arrow tells that there is more below.</summary>
public class UICenterizedScrollView : Component
{
    public SceneObject arrow;
    public ScrollView scrollRect;

    /// <summary>The list's own content.</summary>
    public LayoutGroup layoutGroup;

    protected override void OnEnabled() => Refresh();

    /// <summary>For a list that was filled while it was shown.</summary>
    public void Refresh()
    {
        Lay(VerticalAlign.Top, isHugged: true);
        var isLong = scrollRect.Hidden.Y > 0;
        if (!isLong)
        {
            layoutGroup.Rect.Height = scrollRect.Viewport.Height;
            Lay(VerticalAlign.Middle, isHugged: false);
        }
        scrollRect.On = isLong;
        arrow.SetActive(isLong);
    }

    public void OnScroll(Vector2 delta) => arrow.SetActive(scrollRect.On && scrollRect.Place.Y > 0);

    void Lay(VerticalAlign align, bool isHugged)
    {
        (layoutGroup.Vertical, layoutGroup.HugHeight) = (align, isHugged);
        layoutGroup.Rebuild();
    }
}
