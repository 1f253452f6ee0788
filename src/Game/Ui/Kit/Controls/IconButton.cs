/*
 * A square button drawn from a glass face and one icon, both scaled with its size. Only the icon
 * fades when the button cannot be used.
 */
namespace Torvane;

/// <summary>A square of glass with a sign on it.</summary>
public class IconButton : Button
{
    public Image face;
    public Icon icon;

    protected IconButton() { }

    public IconButton(string icon, Action clicked = null, float size = 80, Color? tint = null) : base(size, size, clicked)
    {
        // Drawn for a size of 80: at 60 the overhang is 6 and the border scale 0.75.
        face = new() { Picture = Atlas.Load("ui/glass"), Kind = ImageKind.Sliced, Overhang = 8 * size / 80, BorderScale = size / 80 };
        Host.Add(face);
        Add(new Icon(icon, size * 0.56f, tint).At(0, size * 0.01f).Out(out this.icon));
    }

    protected override void ShowUsable(bool usable) => icon.Tint = icon.Tint.Fade(usable ? 1 : 0.35f);
}
