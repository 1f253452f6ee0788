namespace Torvane;

/// <summary>What else may be done here, in cyan.</summary>
public sealed class SideButton : PushButton
{
    SideButton() { }

    public SideButton(string text, Action clicked = null, float width = 260, float height = 92, string icon = null)
        : base(text, clicked, width, height, icon: icon) { }
}
