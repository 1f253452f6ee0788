namespace Torvane.Engine;

/// <summary>
/// How a thing is coloured beyond its tint. Several things may share one look, and change with it; <see cref="Copy"/> gives one of its own.
/// The tones and the glow cost next to nothing; dissolving and glitches are for a few things at a time.
/// </summary>
public sealed class Look
{
    /// <summary>Multiplies the tint. Gold is <see cref="Grey"/> 1 and a golden tint.</summary>
    public Color Tint = Color.White;

    /// <summary>1 is light that only adds to what lies behind.</summary>
    public float Additive;

    /// <summary>How far all is drowned in <see cref="FlashColor"/>.</summary>
    public float Flash;
    public Color FlashColor = Color.White;

    /// <summary>0 leaves the colours, 1 takes them away; below 0 they grow stronger.</summary>
    public float Grey;

    /// <summary>A turn round the colour circle; 0.5 gives the opposite colours.</summary>
    public float Hue;

    /// <summary>The brightness of the shine round the shape; 0 is none.</summary>
    public float Glow;
    public Color GlowColor = Color.White;
    /// <summary>In interface units.</summary>
    public int GlowWidth = 12;
    /// <summary>The shine lies over the shape too, not just round it.</summary>
    public bool GlowOver;

    /// <summary>How much has been eaten away: 0 is whole, 1 is gone.</summary>
    public float Dissolve;
    public Color DissolveEdge = Color.Hex("#7FF1FF");
    /// <summary>Moves the pattern that eats it, in pictures.</summary>
    public Vector2 DissolveOffset;
    /// <summary>Holes across the picture.</summary>
    public float DissolveGrain = 8;

    public Glitch Glitch;

    /// <summary>Copies of the picture across and up, and the point of it that lies in the lower left corner: what scrolls moves this.</summary>
    public Vector2 TextureScale = Vector2.One, TextureOffset;

    public Look Copy() => (Look)MemberwiseClone();

    internal bool IsScrolled => TextureScale != Vector2.One || TextureOffset != Vector2.Zero;

    internal bool IsHeavy => Dissolve > 0 || Glitch.Amount > 0;
}

/// <summary>A picture that breaks up like a bad signal. All are 0 to 1 or a little more; without an amount there is none.</summary>
public struct Glitch
{
    public float Amount, Frequency, Pixels, Tearing, Scanlines, ColorShift, Blocks;

    public static Glitch Full => new() { Amount = 1, Frequency = 1, Pixels = 0.8f, Tearing = 1, Scanlines = 1, ColorShift = 1, Blocks = 1 };
}
