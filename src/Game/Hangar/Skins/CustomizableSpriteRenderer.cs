namespace Torvane;

/// <summary>A part of a ship whose colour the player may choose.</summary>
public class CustomizableSpriteRenderer
{
    public SpriteRenderer spriteRenderer;
    public float saturation = 1;
}
