namespace Torvane;

/// <summary>A low button for rows and cards.</summary>
public sealed class SmallButton : PushButton
{
    SmallButton() { }

    public SmallButton(string text, Action clicked = null, float width = 150, string palette = null, string icon = null, float height = 60)
        : base(text, clicked, width, height, palette, icon) { }
}
