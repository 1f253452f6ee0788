namespace Torvane;

/// <summary>Shows one of several pictures, another by chance at each showing.</summary>
public class WKRandomSprite : Component
{
    public Picture[] sprites = [];
    public SpriteRenderer spriteRenderer;

    protected override void OnEnabled() => spriteRenderer.Picture = sprites[Rand.Looks.Range(0, sprites.Length)];
}
