namespace Torvane;

/// <summary>Takes the clicks on a part of a screen, so that nothing behind it gets them.</summary>
public class StopPropagation : Component, IClick
{
    public Action onClick;

    public void OnPointerClick(Touch touch) => onClick?.Invoke();

    protected override void OnWake() => Get<Element>().TakesPresses = true;
}
