namespace Torvane;

/// <summary>Lets a long text rise by itself, like the credits of a film. A touch holds it, and at its end it begins anew.</summary>
public class ScrollRectMovement : Component, IPress
{
    /// <summary>Seconds until it begins, and until it goes on after a touch; and how far it rises in one.</summary>
    public float startMoveDelay = 5, touchReturnMoveDelay = 2, autoMoveSpeed = 100;

    /// <summary>Where it begins anew.</summary>
    public float topContentMovementHigh = 2900;

    float begin, rest;
    bool isTouched;

    RectTransform Content => (RectTransform)Transform;

    public void OnPointerDown(Touch touch) => isTouched = true;

    public void OnPointerUp(Touch touch) => (isTouched, rest) = (false, touchReturnMoveDelay);

    protected override void OnBegin() => (begin, rest) = (Content.AnchoredPosition.Y, startMoveDelay);

    protected override void OnFrame()
    {
        if (isTouched || (rest -= Time.UnscaledDelta) > 0)
            return;
        var height = Content.AnchoredPosition.Y + autoMoveSpeed * Time.UnscaledDelta;
        Content.AnchoredPosition = Content.AnchoredPosition with { Y = height < topContentMovementHigh ? height : begin };
    }
}
