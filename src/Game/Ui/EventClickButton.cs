namespace Torvane;

/// <summary>A thing in the world that is a button: it grows under the pointer and tells of taps.</summary>
public partial class EventClickButton : Component, IHover, IClick
{
    const float Hovered = 1.1f, Growing = 0.12f;

    public Action OnClickButton;
    public bool dontScale;

    Vector2 saveScale = Vector2.One;
    Tween growing;

    protected override void OnBegin() => saveScale = Transform.LocalScale;

    public void OnPointerEnter()
    {
        if (!dontScale)
            Grow(Hovered);
    }

    public void OnPointerExit() => Grow(1);

    public void OnPointerClick(Touch touch)
    {
        Grow(1);
        OnClickButton?.Invoke();
    }

    void Grow(float share)
    {
        growing.Stop();
        growing = Transform.ScaleTo(saveScale * share, Growing).Unscaled();
    }
}
