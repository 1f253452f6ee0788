/*
 * Runs a small clock from the pointer's entry and opens a bubble when it is up. OnPointerEnter
 * sets waited to 0, OnFrame adds to it and calls Open, and leaving or disabling leads to Close. A
 * negative waited means that nothing is pending, a null bubble that none is open.
 */
namespace Torvane;

/// <summary>Says more about a thing in a bubble, while the pointer rests on it or a finger holds it.</summary>
public sealed class Tip : Component, IHover
{
    const float Delay = 0.35f, Widest = 380, Leave = 0.1f;

    public string text = "";

    /// <summary>Writes it only when somebody wants to read it.</summary>
    public Func<string> ask;

    Image bubble;
    CanvasGroup look;
    float waited = -1;

    public void OnPointerEnter() => waited = 0;

    public void OnPointerExit() => Close();

    protected override void OnFrame()
    {
        // While Pointer.Rests is true the clock moves only with the pointer held; otherwise it
        // pauses and keeps its time.
        if (waited < 0 || bubble != null || Pointer.Rests && !Input.PointerHeld)
            return;
        waited += Time.UnscaledDelta;
        if (waited >= Delay)
            Open();
    }

    protected override void OnDisabled() => Close();

    void Open()
    {
        // Reset before the text is known, so an empty one is not asked for again every frame.
        waited = -1;
        text = ask?.Invoke() ?? text;
        if (text == "")
            return;
        var ground = InParents<Canvas>();
        var rect = (RectTransform)Transform;
        var label = new Label(text, 22, Ink.Ice);
        // Measured on one line first, so only a text wider than 380 is wrapped and short ones get
        // a narrow bubble.
        if (label.Rect.Width > Widest)
            label = new(text, 22, Ink.Ice, Widest, wrap: true);
        look = new() { Alpha = 0, TakesPresses = false };
        bubble = new("ui/bubble", label.Rect.Width + 44, label.Rect.Height + 28) { look, label };
        bubble.Overhang = 10;
        ground.Add(bubble);

        // Above the thing, below it where the screen ends; never beyond the sides.
        var half = ((RectTransform)ground.Transform).Size / 2 - new Vector2(12);
        // The bubble is a child of the canvas, so the thing's edges are taken through world space
        // into the canvas's own.
        var top = ground.Transform.ToLocal(Transform.ToWorld(new(rect.Middle.X, rect.Max.Y)));
        var bottom = ground.Transform.ToLocal(Transform.ToWorld(new(rect.Middle.X, rect.Min.Y)));
        // With half.Y at 528 and a bubble 60 high, it goes above while top.Y is under 448.
        var above = top.Y + bubble.Rect.Height + 20 < half.Y;
        var y = above ? top.Y + bubble.Rect.Height / 2 + 16 : bottom.Y - bubble.Rect.Height / 2 - 16;
        var x = Math.Clamp(top.X, -half.X + bubble.Rect.Width / 2, half.X - bubble.Rect.Width / 2);
        bubble.Transform.LocalPosition = new(x, y);
        // The tip is shifted by what the clamp took away, so it still points at the middle of the
        // thing.
        bubble.Add(new Image("ui/bubble-tip").Turned(above ? 0 : 180).At(top.X - x, (above ? -1 : 1) * (bubble.Rect.Height / 2 + 5)));
        bubble.Transform.LocalScale = new(0.6f);
        bubble.Transform.ScaleTo(1, 0.22f).With(Ease.OutBack).Unscaled();
        look.FadeTo(1, Leave).Unscaled();
    }

    void Close()
    {
        waited = -1;
        if (bubble != null)
        {
            Tweens.Stop(look);
            look.FadeTo(0, Leave).Unscaled().Then(bubble.Host.DestroyNow);
        }
        // Cleared at once, while the old bubble is still fading, so that a new entry can open
        // another.
        bubble = null;
    }
}
