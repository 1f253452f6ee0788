namespace Torvane.Engine;

/// <summary>All pictures, on a few large pages.</summary>
public static class Atlas
{
    /// <summary>Real pixels for each interface unit. Glyphs and the like are drawn at this scale.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>The window has another size: pictures that were added from pixels should be added anew.</summary>
    public static event Action Rescaled;

    [StandIn]
    public static Picture White { get; } = new() { Size = new(4) };

    /// <summary>"ships/one" is content/art/ships/one.svg. A palette gives it other colours. A missing one is logged and drawn as a placeholder.</summary>
    [StandIn]
    public static Picture Load(string path, string palette = null) => new() { Path = path, Palette = palette, Size = new(64) };

    /// <summary>A picture from pixels, row by row from the top, four bytes each, premultiplied; <paramref name="scale"/> pixels make one interface unit.</summary>
    [StandIn]
    public static Picture Add(ReadOnlySpan<byte> premultipliedRgba, int width, int height, float scale = 1) =>
        new() { Size = new(width / scale, height / scale) };

    /// <summary>Gives the place of a picture that was added from pixels back to the page.</summary>
    [StandIn]
    public static void Remove(Picture picture) { }

    internal static void Rescale(float scale)
    {
        Scale = scale;
        Rescaled?.Invoke();
    }
}
