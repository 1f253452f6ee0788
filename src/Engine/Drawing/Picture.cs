using System.Numerics;

namespace Torvane.Engine;

/// <summary>Lengths in from the four sides, in interface units.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public Border(float all) : this(all, all, all, all) { }

    public bool IsEmpty => Left == 0 && Bottom == 0 && Right == 0 && Top == 0;
}

/// <summary>Something to draw: a rectangle of an atlas page. Without a window it knows only its size.</summary>
public sealed class Picture
{
    /// <summary>A plain white square, for bars, lines and fills.</summary>
    public static Picture White => Atlas.White;

    /// <summary>"ships/one", or null for one added from pixels.</summary>
    public string Path { get; internal init; }

    public string Palette { get; internal init; }

    /// <summary>In interface units, which are the pixels of its SVG.</summary>
    public Vector2 Size { get; internal set; }

    /// <summary>The point that lies on the object, as a fraction from the lower left.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>What a nine-slice keeps unstretched.</summary>
    public Border Border { get; set; }

    public override string ToString() => Palette is null ? Path ?? "pixels" : $"{Path} ({Palette})";
}
