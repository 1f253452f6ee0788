/*
 * Writes the top colour to Tint and the bottom one to Foot, on a label and an image alike if the
 * object has both. This happens on waking and in SetColor; changing the fields alone shows nothing
 * until then.
 */
namespace Torvane.ZELGradient;

/// <summary>Colours a text or a picture from top to bottom.</summary>
public class Gradient : Component
{
    public Color topColor = Color.White, bottomColor = Color.White;

    public void SetColor(Gradient other) => SetColor(other.topColor, other.bottomColor);

    public void SetColor(Color top, Color bottom)
    {
        (topColor, bottomColor) = (top, bottom);
        Show();
    }

    protected override void OnWake() => Show();

    void Show()
    {
        if (Get<Label>() is { } label)
            (label.Tint, label.Foot) = (topColor, bottomColor);
        if (Get<Image>() is { } image)
            (image.Tint, image.Foot) = (topColor, bottomColor);
    }
}
