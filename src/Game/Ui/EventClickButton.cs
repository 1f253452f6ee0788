namespace Torvane;

/// <summary>A thing in the world that is a button: it grows under the pointer and tells of taps.</summary>
public partial class EventClickButton : Component, IHover, IClick
{
    const float Hovered = 1.1f;

    public Action OnClickButton;
    public bool dontScale;

    Vector2 saveScale = Vector2.One;

    protected override void OnBegin() => saveScale = Transform.LocalScale;

    public void OnPointerEnter()
    {
        if (!dontScale)
            Transform.LocalScale *= Hovered;
    }

    public void OnPointerExit() => Transform.LocalScale = saveScale;

    public void OnPointerClick(Touch touch)
    {
        Transform.LocalScale = saveScale;
        OnClickButton?.Invoke();
    }
}
