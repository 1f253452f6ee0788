/*
 * Writes its colour to the sprites only when it differs from the last one written, so a sprite
 * added later keeps its own until the colour changes again.
 */
namespace Torvane;

/// <summary>Gives several sprites one colour. A clip may drive it.</summary>
public class WKSetColorRealtime : Component
{
    public bool continuous;
    public Color color = Color.White;
    public List<SpriteRenderer> srs = [];

    Color curColor;

    public void SetColor()
    {
        if (color == curColor)
            return;
        curColor = color;
        foreach (var sprite in srs)
            if (sprite != null)
                sprite.Color = color;
    }

    protected override void OnFrame()
    {
        if (continuous)
            SetColor();
    }
}
