namespace Torvane;

/// <summary>What cannot be undone, in red.</summary>
public sealed class DangerButton : PushButton
{
    DangerButton() { }

    public DangerButton(string text, Action clicked = null, float width = 260, float height = 92, string icon = null)
        : base(text, clicked, width, height, "danger", icon) { }
}
