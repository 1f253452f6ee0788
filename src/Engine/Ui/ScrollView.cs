namespace Torvane.Engine;

/// <summary>
/// A window on something longer, moved by dragging, a throw or the wheel. Children go onto <see cref="Content"/>,
/// which is usually a column that grows with them.
/// </summary>
public class ScrollView : Element, IPress, IDrag, IWheel
{
    const float Friction = 3.2f, SpringBack = 14, WheelStep = 110, Slowest = 12;

    /// <summary>Called whenever the content has moved, with the place as <see cref="Place"/> tells it.</summary>
    public Action<Vector2> Moved;

    public RectTransform Content, Viewport;

    Vector2 offset, speed, told;
    Vector2? goal;
    bool dragging;

    public ScrollView() => TakesPresses = true;

    /// <summary>Without a layout the children lie in a column that fills the width.</summary>
    public ScrollView(float width, float height, bool horizontal = false, float gap = 12, LayoutGroup layout = null) : base("Scroll", width, height)
    {
        TakesPresses = true;
        (Horizontal, Vertical) = (horizontal, !horizontal);
        layout ??= horizontal ? new Row(gap, 0, height, Align.Left) : new Column(gap, width, 0, VerticalAlign.Top) { Stretch = true };
        Content = layout.Rect;
        Content.Pivot = Content.AnchorMin = Content.AnchorMax = new(0, 1);
        Viewport = new();
        Host.Add(new SceneObject("Viewport", transform: Viewport) { new ClipBox(), layout });
        Viewport.Fill();
        Content.AnchoredPosition = Vector2.Zero;
    }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; }

    /// <summary>How far the content has been moved: right and down from its beginning, in interface units.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            goal = null;
            speed = Vector2.Zero;
            if (Copier.Busy)
                offset = told = value;
            else
                Move(Clamp(value));
        }
    }

    /// <summary>0 to 1 each: x from the left end to the right one, y from the bottom (0) to the top (1).</summary>
    public Vector2 Place
    {
        get
        {
            var room = Hidden;
            return new(room.X > 0 ? offset.X / room.X : 0, room.Y > 0 ? 1 - offset.Y / room.Y : 1);
        }
        set
        {
            if (Copier.Busy)
                return;
            Settle();
            Offset = new Vector2(value.X, 1 - value.Y) * Hidden;
        }
    }

    /// <summary>How much of the content lies outside the window.</summary>
    public Vector2 Hidden => Vector2.Max(Vector2.Zero, Content.Size * Content.LocalScale - Viewport.Size);

    public bool IsMoving => dragging || goal != null || speed != Vector2.Zero;

    protected override SceneObject Inside => Content?.Host ?? Host;

    /// <summary>Glides to an offset.</summary>
    public void GlideTo(Vector2 target)
    {
        Settle();
        speed = Vector2.Zero;
        goal = Clamp(target);
    }

    /// <summary>Glides to a <see cref="Place"/>.</summary>
    public void GlideToPlace(Vector2 place)
    {
        Settle();
        GlideTo(new Vector2(place.X, 1 - place.Y) * Hidden);
    }

    /// <summary>Glides until a child, or something on it, is in the middle or as near as it gets.</summary>
    public void GlideTo(RectTransform item) => GlideTo(OffsetOf(item));

    /// <summary>The offset at which a child, or something on it, is in the middle.</summary>
    public Vector2 OffsetOf(RectTransform item)
    {
        Settle();
        var middle = Content.ToLocal(item.ToWorld(item.Middle));
        return Clamp(new(Horizontal ? middle.X - Viewport.Width / 2 : 0, Vertical ? -middle.Y - Viewport.Height / 2 : 0));
    }

    // A finger that touches what still rolls stops it.
    public void OnPointerDown(Touch touch)
    {
        speed = Vector2.Zero;
        goal = null;
    }

    public void OnPointerUp(Touch touch) { }

    public bool Follows(Vector2 direction) =>
        Horizontal && Math.Abs(direction.X) > Math.Abs(direction.Y) || Vertical && Math.Abs(direction.Y) >= Math.Abs(direction.X);

    public void OnDragBegin(Touch touch)
    {
        dragging = true;
        goal = null;
        speed = Vector2.Zero;
    }

    public void OnDrag(Touch touch)
    {
        var moved = touch.On(Viewport) - (touch with { At = touch.At - touch.Moved }).On(Viewport);
        var by = new Vector2(Horizontal ? -moved.X : 0, Vertical ? moved.Y : 0);
        // Beyond its end the content follows half-heartedly.
        var beyond = offset - Clamp(offset);
        if (beyond.X * by.X > 0)
            by.X *= 0.4f;
        if (beyond.Y * by.Y > 0)
            by.Y *= 0.4f;
        speed = Vector2.Lerp(speed, by / Time.UnscaledDelta, 0.35f);
        Move(offset + by);
    }

    public void OnDragEnd(Touch touch)
    {
        dragging = false;
        Released(speed);
    }

    public bool OnWheel(float notches)
    {
        if (Hidden == Vector2.Zero)
            return false;
        var from = goal ?? offset;
        goal = Clamp(from + (Vertical ? new Vector2(0, -notches * WheelStep) : new(-notches * WheelStep, 0)));
        speed = Vector2.Zero;
        return true;
    }

    /// <summary>The finger let go while the content moved so fast, in units a second.</summary>
    protected virtual void Released(Vector2 speed) { }

    protected internal override void OnFrame()
    {
        if (dragging)
        {
            speed *= 0.9f; // a finger that rests before it lets go throws nothing
            return;
        }
        var delta = Time.UnscaledDelta;
        var next = offset;
        if (goal is { } target)
        {
            next = Vector2.Lerp(offset, target, 1 - MathF.Exp(-SpringBack * delta));
            if (Vector2.DistanceSquared(next, target) < 0.1f)
            {
                next = target;
                goal = null;
            }
        }
        else
        {
            next += speed * delta;
            var inside = Clamp(next);
            if (next != inside)
            {
                speed *= MathF.Exp(-SpringBack * delta);
                next = Vector2.Lerp(next, inside, 1 - MathF.Exp(-SpringBack * delta));
                if (Vector2.DistanceSquared(next, inside) < 0.1f)
                    next = inside;
            }
            speed *= MathF.Exp(-Friction * delta);
            if (speed.LengthSquared() < Slowest * Slowest)
                speed = Vector2.Zero;
        }
        Move(next);
    }

    protected internal override void OnDisabled()
    {
        dragging = false;
        speed = Vector2.Zero;
        if (goal is { } target)
            Move(target);
        goal = null;
    }

    /// <summary>Lays the content out if that is still to be done, so that its size is known.</summary>
    protected virtual void Settle() => Content.Host.Get<LayoutGroup>()?.Rebuild();

    protected virtual void Move(Vector2 to)
    {
        offset = to;
        var place = new Vector2(-to.X, to.Y);
        if (Content.AnchoredPosition != place)
            Content.AnchoredPosition = place;
        if (told == to)
            return;
        told = to;
        Moved?.Invoke(Place);
    }

    Vector2 Clamp(Vector2 value) => Vector2.Clamp(value, Vector2.Zero, Hidden);
}
