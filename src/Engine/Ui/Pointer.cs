using System.Reflection;

namespace Torvane.Engine;

/// <summary>
/// Brings what the player's finger or mouse does to the thing under it: the topmost element that takes presses, or a collider in the
/// world whose object listens. What lies behind that learns nothing.
/// </summary>
public static class Pointer
{
    /// <summary>A finger that moves further than this, in view units, drags.</summary>
    const float Slack = 0.12f;

    static readonly Vector2[] places = [default, new(0, -0.3f), new(0, 0.3f), new(-0.3f, 0), new(0.3f, 0)];
    static readonly List<ComponentType> elements = [];
    static readonly List<Hit> hits = [];
    static readonly List<object> heard = [];
    static int typesSeen;

    static SceneObject over, hovered, pressed, clicked, dragged;
    static Vector2 start, last;
    static bool held, rests; // where it pressed last
    // What a click hits and does, and what it would if all that is seen took presses already.
    static (SceneObject By, (MethodInfo Call, string Meaning) Deed) reached, seen;
    static double cameUp, seenAt, pressedAt;

    /// <summary>True while the finger that is down came down on something: the ship and the like leave it alone.</summary>
    public static bool Taken { get; private set; }

    /// <summary>True while it stands over something that takes presses.</summary>
    public static bool IsOver => over is not null;

    /// <summary>It has not moved since the last press: what has come up under it since was not pointed at.</summary>
    public static bool Rests => rests;

    /// <summary>It stands over this, and nothing that takes presses lies between.</summary>
    internal static bool IsOn(SceneObject listener) => ReferenceEquals(Listener<IPress>(over), listener);

    /// <summary>A point of the view as the object's own ground sees it: for things in the world, with the camera's movement.</summary>
    internal static Vector2 PointFor(Transform transform, Vector2 view) =>
        transform.Host.InParents<Canvas>() is { Overlay: true } || Camera.Main is not { } camera
            ? view
            : camera.ScreenToWorld((view + Renderer.Screen / 200) * 100);

    /// <summary>The other way round: where in the view a point of an element's ground stands.</summary>
    internal static Vector2 ViewOf(Element element, Vector2 point) =>
        element.InOverlay || Camera.Main is not { } camera ? point : camera.WorldToScreen(point) / 100 - Renderer.Screen / 200;

    /// <summary>Where in the view a click reaches this element, or null where it cannot be seen or something else lies over it.</summary>
    public static Vector2? PlaceOf(Element element)
    {
        if (element.Rect is not { } rect || !element.IsSeen)
            return null;
        foreach (var share in places)
        {
            var view = ViewOf(element, rect.ToWorld(rect.Middle + rect.Size * share));
            if (Math.Abs(view.X) < Renderer.View.X / 2 && Math.Abs(view.Y) < Renderer.View.Y / 2
                && ReferenceEquals(element is IClick ? Listener<IClick>(TopMost(view)) : Listener<IPress>(TopMost(view)), element.Host))
                return view;
        }
        return null;
    }

    internal static void Step()
    {
        var at = Input.Pointer;
        var highest = TopMost(at, orSeen: true);
        over = highest?.Get<Element>() is { IsInReach: false } ? TopMost(at) : highest;
        Hover(Listener<IHover>(over));
        rests &= Vector2.Distance(at, start) < Slack;
        if (DeedAt(highest) is var sight && !sight.Equals(seen))
            (seen, seenAt) = (sight, Time.Real);
        if (DeedAt(over) is var next && !next.Equals(reached))
            (reached, cameUp) = (next, !rests ? double.MinValue : next.Equals(seen) ? seenAt : Time.Real);

        if (Input.PointerDown)
            Press(at);
        else if (held && at != last)
            Drag(at);
        if (Input.PointerUp || held && !Input.PointerHeld)
            Release(at);
        if (Input.Wheel != 0)
            for (var listener = Listener<IWheel>(over); listener is not null && !Turn(listener); listener = Listener<IWheel>(listener.Transform.Parent?.Host))
            { }
        last = at;
    }

    internal static void Reset()
    {
        over = hovered = pressed = clicked = dragged = null;
        reached = seen = default;
        (pressedAt, held, rests, Taken) = (0, false, false, false);
        Button.Forget();
    }

    static void Press(Vector2 at)
    {
        if (held)
            Release(at);
        held = rests = true;
        start = last = at;
        Taken = over is not null;
        if (InputField.Focused is { } field && (over is null || Listener<IPress>(over) != field.Host))
            field.Leave();
        var (button, before) = (reached.By?.Get<Button>(), pressedAt);
        pressedAt = Time.Real;
        if (reached.By is not null && !Button.IsMeant(button, cameUp, before))
            return;
        if (button is null)
            Button.Forget();
        pressed = Listener<IPress>(over);
        clicked = reached.By;
        Tell<IPress>(pressed, at, static (listener, touch) => listener.OnPointerDown(touch));
    }

    static void Drag(Vector2 at)
    {
        if (dragged is null)
        {
            if (Vector2.Distance(at, start) < Slack)
                return;
            dragged = Dragger(at - start);
            if (dragged is null)
                return;
            if (dragged != pressed)
            {
                // The finger meant the list, not the button on it.
                Tell<IPress>(pressed, at, static (listener, touch) => listener.OnPointerUp(touch));
                pressed = clicked = null;
            }
            Tell<IDrag>(dragged, start, static (listener, touch) => listener.OnDragBegin(touch));
        }
        Tell<IDrag>(dragged, at, static (listener, touch) => listener.OnDrag(touch));
    }

    static void Release(Vector2 at)
    {
        held = false;
        Tell<IPress>(pressed, at, static (listener, touch) => listener.OnPointerUp(touch));
        Tell<IDrag>(dragged, at, static (listener, touch) => listener.OnDragEnd(touch));
        if (clicked.Alive() && clicked.Active && clicked == Listener<IClick>(over))
            Tell<IClick>(clicked, at, static (listener, touch) => listener.OnPointerClick(touch));
        pressed = clicked = dragged = null;
        Taken = false;
    }

    static void Hover(SceneObject next)
    {
        if (ReferenceEquals(next, hovered))
            return;
        var left = hovered;
        hovered = next;
        Tell<IHover>(left, last, static (listener, _) => listener.OnPointerExit());
        Tell<IHover>(next, last, static (listener, _) => listener.OnPointerEnter());
    }

    static bool Turn(SceneObject listener)
    {
        var wheel = listener.Get<IWheel>();
        try
        {
            return wheel.OnWheel(Input.Wheel);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Turning the wheel on {listener}");
            return true;
        }
    }

    /// <summary>The nearest object from here upwards that has a component for this.</summary>
    static SceneObject Listener<T>(SceneObject from) where T : class
    {
        for (var at = from.OrNull()?.Transform; at is not null; at = at.Parent)
            if (at.Host.Get<T>() is Component { Running: true })
                return at.Host;
        return null;
    }

    static SceneObject Dragger(Vector2 direction)
    {
        var from = pressed ?? clicked ?? over;
        for (var at = Listener<IDrag>(from); at is not null; at = Listener<IDrag>(at.Transform.Parent?.Host))
            if (at.Get<IDrag>().Follows(direction))
                return at;
        return null;
    }

    static void Tell<T>(SceneObject to, Vector2 at, Action<T, Touch> call) where T : class
    {
        if (!to.Alive() || !to.Active)
            return;
        var touch = new Touch(to, at, start, at - last);
        var from = heard.Count;
        foreach (var component in to.Components)
            if (component is T && component.Running)
                heard.Add(component);
        // A handler may add components, and even bring about another call from here.
        for (var i = from; i < heard.Count; i++)
            try
            {
                call((T)heard[i], touch);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"A press on {heard[i]}");
            }
        heard.RemoveRange(from, heard.Count - from);
    }

    /// <summary>What a click there would do.</summary>
    static (SceneObject By, (MethodInfo Call, string Meaning) Deed) DeedAt(SceneObject at)
    {
        var by = Listener<IClick>(at);
        return (by, by?.Get<Button>()?.Deed ?? default);
    }

    /// <param name="orSeen">Also what is still coming up, or on its way out, and takes none.</param>
    static SceneObject TopMost(Vector2 view, bool orSeen = false)
    {
        for (; typesSeen < ComponentType.All.Count; typesSeen++)
            if (typeof(Element).IsAssignableFrom(ComponentType.All[typesSeen].Type))
                elements.Add(ComponentType.All[typesSeen]);

        var world = Camera.Main is { } camera ? camera.ScreenToWorld((view + Renderer.Screen / 200) * 100) : view;
        Element top = null;
        foreach (var type in elements)
            for (var i = 0; i < type.Live.End; i++)
                if (type.Live[i] is Element { running: true, TakesPresses: true } element && element.Covers(element.InOverlay ? view : world)
                    && (element.IsInReach || orSeen && element.IsSeen) && !IsCut(element, element.InOverlay ? view : world)
                    && (top is null || DrawOrder.Compare(element, top) > 0))
                    top = element;

        var (found, foundLook) = (top?.Host, (Drawable)top);
        hits.Clear();
        Physics.OverlapCircle(world, 0.01f, ~0, hits);
        foreach (var hit in hits)
        {
            if ((Listener<IPress>(hit.Collider.Host) ?? Listener<IClick>(hit.Collider.Host) ?? Listener<IHover>(hit.Collider.Host)) is null)
                continue;
            var look = hit.Collider.Host.InChildren<Drawable>();
            if (found is not null && DrawOrder.Compare(look, foundLook) <= 0)
                continue;
            (found, foundLook) = (hit.Collider.Host, look);
        }
        return found;
    }

    static bool IsCut(Element element, Vector2 point)
    {
        for (var clip = element.InParents<ClipBox>(); clip is not null; clip = clip.Transform.Parent?.Host.InParents<ClipBox>())
            if (!clip.Covers(point))
                return true;
        return false;
    }
}
