namespace Torvane;

/// <summary>Deep space behind a screen, with stars that drift and twinkle. Palettes: red-space, green-space, gold-space.</summary>
public sealed class PageBackground : Image
{
    const float Speed = 9, Tile = 512;

    /// <summary>Where pages have no texts and no buttons.</summary>
    static readonly (float X, float Y, float Size)[] twinkles = [(-205, 330, 20), (190, 385, 18), (228, 186, 28), (-192, 150, 24)];

    public Image stars;

    PageBackground() { }

    public PageBackground(string palette = null) : base("ui/space", 720, 1280, palette: palette)
    {
        TakesPresses = true;
        Add(new Image("ui/stars", Tile * 2, Tile * 4) { Kind = ImageKind.Tiled }.Out(out stars));
        foreach (var (x, y, size) in twinkles)
        {
            var star = new Image("ui/twinkle", size, size, Color.White.Fade(0.9f)).At(x, y);
            star.FadeTo(0.15f, 1.2f + size * 0.05f).With(Ease.InOutSine).BackAndForth().Unscaled();
            Add(star);
        }
    }

    protected override void OnFrame()
    {
        var y = stars.Rect.AnchoredPosition.Y - Speed * Time.UnscaledDelta;
        stars.Rect.AnchoredPosition = new(0, y < -Tile / 2 ? y + Tile : y);
    }
}
