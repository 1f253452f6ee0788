using System.Reflection;

namespace Torvane.Engine;

/// <summary>Something to press. It gives way under the finger and springs back; the click comes when the finger leaves it on the same spot.</summary>
public class Button : Element, IPress, IClick
{
    const float Depth = 0.07f, Stiffness = 700, Damping = 26, Hold = 0.5f;

    /// <summary>Hears of every click, of any button, before it acts.</summary>
    public static Action<Button> AnyClicked;

    /// <summary>Seconds until who has waited for what comes up has seen it. Who pressed half a second ago needs twice as long, and so on.</summary>
    const double Seen = 0.25;

    static (MethodInfo Call, string Meaning) last; // what the last click did

    /// <summary>What a click does: add with +=, take off with -=, replace with =.</summary>
    public Action Clicked;

    /// <summary>Asked in each frame while the finger stays down on it. Once it has done something, the end of the press is no click.</summary>
    public Func<bool> WhileHeld;

    double pressed;
    float depth, speed;
    Vector2 scale, home, writtenScale, writtenPlace;
    bool held, moving, hasActed, shown = true;

    public Button() => TakesPresses = true;

    public Button(float width, float height, Action clicked = null) : base("Button", width, height)
    {
        TakesPresses = true;
        Clicked = clicked;
    }

    /// <summary>What is heard in place of the usual click.</summary>
    public string Sound { get; set; }

    /// <summary>It acts when the press begins, not when it ends.</summary>
    public bool AtOnce { get; set; }

    /// <summary>It only leads on, and takes a quick second press also where it has come up since the first.</summary>
    public bool TakesHaste { get; set; }

    /// <summary>What a click does, as far as a player can tell: what it calls, and what the button looks like doing.</summary>
    internal (MethodInfo Call, string Meaning) Deed => (Clicked?.Method, Meaning);

    /// <summary>Tells it from others that call the same, and from itself at another time: the words on it, or that it is chosen.</summary>
    protected virtual string Meaning => null;

    /// <summary>Off, it keeps its place and looks so, but does nothing.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Its own switch and those of the groups above it.</summary>
    public bool Usable => Interactable && (Group?.AllInteractable ?? true);

    /// <summary>From now on nothing does the same as the last click, whatever it calls.</summary>
    public static void Forget() => last = default;

    /// <summary>
    /// Whether a press is meant for what it hits. It is not where that has only just come up, or where the player goes on pressing without a
    /// look at it, unless it only leads on or does the same as the last click.
    /// </summary>
    /// <param name="button">What is hit, if it is one.</param>
    /// <param name="cameUp">In real time.</param>
    /// <param name="before">When he pressed last.</param>
    public static bool IsMeant(Button button, double cameUp, double before)
    {
        var deed = button?.Deed ?? default;
        return button is { TakesHaste: true } || deed.Call != null && deed == last
            || (Time.Real - cameUp) * Math.Min(Time.Real - before, 1) >= Seen;
    }

    /// <summary>Does what a click does, if it is usable.</summary>
    public void Click()
    {
        if (!Usable)
            return;
        last = Deed;
        AnyClicked?.Invoke(this);
        OnClick();
    }

    protected virtual void OnClick() => Clicked?.Invoke();

    /// <summary>Also at its edge, which gives way under the finger.</summary>
    protected internal override bool Covers(Vector2 point) =>
        base.Covers(Vector2.Lerp(Transform.ToWorld(Rect?.Middle ?? default), point, 1 - depth * Depth));

    /// <summary>Called when it became usable or stopped being so.</summary>
    protected virtual void ShowUsable(bool usable) { }

    public virtual void OnPointerDown(Touch touch)
    {
        if (!Usable)
            return;
        held = moving = true;
        (pressed, hasActed) = (Time.Real, false);
        if (AtOnce)
            Click();
    }

    public virtual void OnPointerUp(Touch touch) => held = false;

    public void OnPointerClick(Touch touch)
    {
        if (!AtOnce && !hasActed)
            Click();
    }

    protected internal override void OnFrame()
    {
        if (shown != Usable)
            ShowUsable(shown = !shown);
        if (WhileHeld != null && held && Usable && Pointer.IsOn(Host) && Time.Real - pressed > Hold)
            hasActed |= WhileHeld();
        // Tweens find it as it would be without the press.
        if (moving)
            Shrink(1);
    }

    protected internal override void OnLateFrame()
    {
        if (!moving)
            return;
        // A spring: quick to give way, a little too far on its way back.
        speed += ((held ? 1 : 0) - depth) * Stiffness * Time.UnscaledDelta - speed * Damping * Time.UnscaledDelta;
        depth += speed * Time.UnscaledDelta;
        if (!held && Math.Abs(depth) < 0.01f && Math.Abs(speed) < 0.1f)
        {
            moving = false;
            depth = speed = 0;
        }
        Shrink(1 - depth * Depth);
    }

    /// <summary>Round the middle, wherever its pivot is. Where a tween has put it since the last time, there it belongs.</summary>
    void Shrink(float share)
    {
        if (Transform.LocalScale != writtenScale)
            scale = Transform.LocalScale;
        if (Transform.LocalPosition != writtenPlace)
            home = Transform.LocalPosition;
        Transform.LocalScale = writtenScale = scale * share;
        Transform.LocalPosition = writtenPlace = home + (Rect?.Middle ?? default) * scale * (1 - share);
    }

    protected internal override void OnDisabled()
    {
        if (moving)
            Shrink(1);
        held = moving = false;
        depth = speed = 0;
    }
}
