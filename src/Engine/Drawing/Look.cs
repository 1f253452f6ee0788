namespace Torvane.Engine;

/// <summary>
/// How a thing is coloured beyond its tint. Several things may share one look, and change with it; <see cref="Copy"/> gives one of its own.
/// </summary>
public sealed class Look
{
    /// <summary>Light that adds to what lies behind, 1 wholly so.</summary>
    public float Additive;

    /// <summary>How far all is drowned in <see cref="FlashColor"/>.</summary>
    public float Flash;
    public Color FlashColor = Color.White;

    /// <summary>0 leaves the colours, 1 takes them away.</summary>
    public float Grey;

    /// <summary>A turn round the colour circle; 0.5 gives the opposite colours.</summary>
    public float Hue;

    public Look Copy() => (Look)MemberwiseClone();
}
