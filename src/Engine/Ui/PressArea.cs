namespace Torvane.Engine;

/// <summary>
/// Hears what the pointer does on its rectangle, or on the colliders of a thing in the world. Each callback may be left out.
/// </summary>
public sealed class PressArea : Element, IHover, IPress, IClick, IDrag
{
    public Action Entered, Exited, Pressed, Released, Clicked;
    public Action<Touch> Dragged;

    public PressArea() => TakesPresses = true;

    public PressArea(float width, float height, Action clicked = null) : base("Press", width, height)
    {
        TakesPresses = true;
        Clicked = clicked;
    }

    void IHover.OnPointerEnter() => Entered?.Invoke();

    void IHover.OnPointerExit() => Exited?.Invoke();

    void IPress.OnPointerDown(Touch touch) => Pressed?.Invoke();

    void IPress.OnPointerUp(Touch touch) => Released?.Invoke();

    void IClick.OnPointerClick(Touch touch) => Clicked?.Invoke();

    bool IDrag.Follows(Vector2 direction) => Dragged != null;

    void IDrag.OnDrag(Touch touch) => Dragged?.Invoke(touch);
}
