/*
 * Lays out a box and its text, and hands the tick's object to Toggle as Mark, so the state stays
 * with the base class.
 */
namespace Torvane;

/// <summary>A square to tick, with a text beside it.</summary>
public sealed class CheckBox : Toggle
{
    CheckBox() { }

    public CheckBox(string text, bool on = false, Action<bool> changed = null, float width = 400) : base(width, 52, on, changed)
    {
        Add(new Image("ui/pill", 50, 50) { new Icon("check", 34, Ink.Green).Out(out Icon tick) }.Pin(0, 0.5f).At(-2, 0));
        Add(new Label(text, 24, Ink.Ice, width - 62, 48, Align.Left).Pin(0, 0.5f).At(60, 0));
        Mark = tick.Host;
    }
}
