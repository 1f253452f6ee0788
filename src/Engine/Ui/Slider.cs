/*
 * Turns a press or drag into a number between two limits and shows it by a fill and a handle.
 * Pointer calls go through Follow to the Value setter; that setter, SetQuietly and the limits all
 * end in Set, which rounds, clamps, stores and redraws. Only the Value setter calls Changed.
 */
namespace Torvane.Engine;

/// <summary>A value set by dragging a handle along a line.</summary>
public class Slider : Element, IPress, IDrag
{
    public Action<float> Changed;

    /// <summary>Stretches from the left end to the handle; both may be missing.</summary>
    public RectTransform Filled, Handle;

    float value, least, most = 1;

    public Slider() => TakesPresses = true;

    public Slider(float width, float height, float value = 0, float min = 0, float max = 1, Action<float> changed = null) : base("Slider", width, height)
    {
        TakesPresses = true;
        (least, most) = (min, max);
        this.value = Math.Clamp(value, min, max);
        Changed = changed;
    }

    public bool Interactable { get; set; } = true;

    /// <summary>Only whole numbers.</summary>
    public bool Whole { get; set; }

    /// <summary>How far the handle's middle stays from the ends.</summary>
    public float Inset { get; set; }

    public float Min
    {
        get => least;
        // The limit is stored while the arguments are evaluated, so Show inside Set already sees
        // the new one.
        set => Set(this.value, least = value, most);
    }

    public float Max
    {
        get => most;
        set => Set(this.value, least, most = value);
    }

    public float Value
    {
        get => value;
        set
        {
            if (Set(value, least, most) && !Copier.Busy)
                Changed?.Invoke(this.value);
        }
    }

    /// <summary>0 to 1.</summary>
    public float Share => most > least ? (value - least) / (most - least) : 0;

    public void SetQuietly(float value) => Set(value, least, most);

    public void OnPointerDown(Touch touch) => Follow(touch);

    public void OnPointerUp(Touch touch) { }

    bool IDrag.Follows(Vector2 direction) => Interactable && Math.Abs(direction.X) >= Math.Abs(direction.Y);

    public void OnDrag(Touch touch) => Follow(touch);

    protected internal override void OnWake() => Show();

    protected virtual void Show()
    {
        if (Filled is not null)
            Filled.AnchorMax = new(Share, Filled.AnchorMax.Y);
        // Min.X - Middle.X is minus half the width whatever the pivot, so the place counts from
        // the middle.
        if (Handle is not null)
            Handle.AnchoredPosition = new(Rect.Min.X - Rect.Middle.X + Inset + (Rect.Width - Inset * 2) * Share, Handle.AnchoredPosition.Y);
    }

    void Follow(Touch touch)
    {
        if (!Interactable)
            return;
        // At width 220, Inset 10 and a central pivot, a touch at 50 gives (50 + 110 - 10) / 200 =
        // 0.75.
        var share = (touch.On(Transform).X - Rect.Min.X - Inset) / Math.Max(1, Rect.Width - Inset * 2);
        Value = least + Math.Clamp(share, 0, 1) * (most - least);
    }

    bool Set(float next, float min, float max)
    {
        // Math.Max keeps Math.Clamp from throwing when Min is set above Max; the value then
        // becomes Min.
        next = Math.Clamp(Whole ? MathF.Round(next) : next, min, Math.Max(min, max));
        if (next == value)
        {
            // The limits may have moved even so, which changes Share.
            if (Host is not null)
                Show();
            return false;
        }
        value = next;
        if (Host is not null)
            Show();
        return true;
    }
}
