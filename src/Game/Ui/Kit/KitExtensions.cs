namespace Torvane;

/// <summary>Touches that can be hung on any part of the interface where it is made.</summary>
public static class KitExtensions
{
    /// <summary>Says more in a bubble while the pointer rests on it.</summary>
    public static T WithTip<T>(this T part, string text) where T : Element
    {
        part.TakesPresses = true;
        part.Host.Add(new Tip { text = text });
        return part;
    }

    /// <summary>A red dot at the upper right corner; -1 is one without a number.</summary>
    public static T WithBadge<T>(this T part, int count) where T : Element => part.WithBadge(count, out _);

    public static T WithBadge<T>(this T part, int count, out Badge badge) where T : Element
    {
        part.Host.Add(new Badge(count).Pin(1, 1).At(8, 8).Floating().Out(out badge));
        return part;
    }

    /// <summary>The green arrow at the upper right corner: this can be made stronger.</summary>
    public static T WithArrow<T>(this T part, out Badge arrow) where T : Element
    {
        part.WithBadge(0, out arrow);
        arrow.IsArrow = true;
        return part;
    }

    /// <summary>Counts up from nothing.</summary>
    public static void CountUp(this Label label, long number, float seconds = 1) => Roller(label).Roll(0, number, seconds);

    /// <summary>Counts on from the number that stands there; the first one is there at once.</summary>
    public static void CountTo(this Label label, long number) => Roller(label).RollTo(number);

    /// <summary>Blinks five times, as a new record does.</summary>
    public static void Blink(this Label label)
    {
        const int Times = 5;
        Tweens.Stop(label);
        label.FadeTo(0, 0.15f).BackAndForth(2 * Times).Unscaled();
    }

    /// <summary>Asks each second what it says: the time that is left goes on.</summary>
    public static Label Live(this Label label, Func<string> ask)
    {
        label.Text = ask();
        label.Every(1, 1, () => label.Text = ask());
        return label;
    }

    /// <summary>Enter presses it, too. Popups do that by themselves for their main button, screens do not.</summary>
    public static T OnEnter<T>(this T button) where T : Button
    {
        button.Host.Add(new EnterKey());
        return button;
    }

    /// <summary>Breathes, to draw the eye.</summary>
    public static T Breathing<T>(this T part, float by = 0.05f) where T : Element
    {
        part.Transform.ScaleTo(1 + by, 0.6f).With(Ease.InOutSine).BackAndForth().Unscaled();
        return part;
    }

    /// <summary>Comes to its place from so far away, when its screen opens.</summary>
    public static T Arriving<T>(this T part, float fromX, float fromY, float delay = 0) where T : Element
    {
        var place = part.Rect.AnchoredPosition;
        part.Rect.AnchoredPosition = place + new Vector2(fromX, fromY);
        part.Rect.AnchoredMoveTo(place, 0.4f).With(Ease.OutBackBy(0.8f)).Delay(delay).Unscaled();
        return part;
    }

    static RollNumber Roller(Label label) => label.Host.Get<RollNumber>() ?? label.Host.AddComponent<RollNumber>();

    /// <summary>Nothing is left in it.</summary>
    public static void Clear(this SceneObject part)
    {
        foreach (var child in part.Transform.GetChildren())
            child.Host.DestroyNow();
    }

    /// <summary>Keeps a size of its own where it would fill its parent.</summary>
    public static Sheet Sized(this Sheet sheet, float width, float height)
    {
        sheet.Rect.AnchorMin = sheet.Rect.AnchorMax = new(0.5f);
        sheet.Rect.AnchoredPosition = Vector2.Zero;
        sheet.Rect.SizeDelta = new(width, height);
        return sheet;
    }
}
