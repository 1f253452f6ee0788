namespace Torvane;

/// <summary>Parts of a screen that are shown and hidden together. It fills its parent and has no look of its own.</summary>
public class Sheet : Element
{
    protected Sheet() { }

    /// <param name="dark">How much it darkens what lies behind; such a sheet also takes all presses.</param>
    public Sheet(string name, float dark = 0) : base(name, 720, 1280)
    {
        Rect.Fill();
        if (dark > 0)
            Add(new Image(Picture.White, 1440, 2560, Ink.Deep.Fade(dark)) { TakesPresses = true });
    }
}
