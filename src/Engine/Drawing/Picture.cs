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
    internal uint Texture;
    // The rectangle of the page, as fractions of it, from the upper left.
    internal float Left, Top, Width, Height;
    internal AtlasPage Page;
    internal AtlasPage.Slot Slot;
    /// <summary>The frame that last drew it or asked for it.</summary>
    internal long NeededAt = -1;
    /// <summary>While it is wanted, and not drawn yet.</summary>
    internal Easel.Order Order;

    /// <summary>A plain white square, for bars, lines and fills.</summary>
    public static Picture White => Atlas.White;

    /// <summary>"ships/one", or null for one added from pixels.</summary>
    public string Path { get; internal init; }

    public string Palette { get; internal init; }

    /// <summary>In interface units, which are the pixels of its SVG.</summary>
    public Vector2 Size { get; internal init; }

    /// <summary>The point that lies on the object, as a fraction from the lower left. data-pivot="0.5 0.2" in the SVG sets it.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>What a nine-slice keeps unstretched. data-border="24", or left, bottom, right and top, in the SVG sets it.</summary>
    public Border Border { get; set; }

    /// <summary>Above 0 this is the soft shine round another picture, this many units wide.</summary>
    internal int HaloWidth { get; init; }

    /// <summary>Real pixels for each of its own, before the window's scale.</summary>
    internal int Detail { get; init; } = 1;

    /// <summary>The same with more of them; see <see cref="Atlas.Enlarged"/>.</summary>
    internal Picture Large { get; set; }

    internal bool IsMissing { get; init; }

    /// <summary>Paints it at a number of pixels, with a rim of one more, where no file does.</summary>
    internal Func<int, int, SkiaSharp.SKBitmap> Painter { get; init; }

    public override string ToString() => Palette is null ? Path ?? "pixels" : $"{Path} ({Palette})";
}
