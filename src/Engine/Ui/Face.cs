using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Torvane.Engine;

/// <summary>One font file at one weight: which characters it has, how they are shaped and what they look like.</summary>
sealed class Face
{
    internal readonly SKTypeface Skia;
    internal readonly HarfBuzzSharp.Font Shaper;
    internal readonly float UnitsPerEm;

    readonly Dictionary<int, bool> known = [];

    public Face(SKTypeface skia)
    {
        Skia = skia;
        using var stream = skia.OpenStream(out var index);
        using var blob = stream.ToHarfBuzzBlob();
        using var face = new HarfBuzzSharp.Face(blob, index);
        UnitsPerEm = face.UnitsPerEm;
        Shaper = new(face);
        Shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        Shaper.SetFunctionsOpenType();
    }

    public bool Has(int character)
    {
        if (!known.TryGetValue(character, out var has))
            known[character] = has = Shaper.TryGetNominalGlyph(character, out _);
        return has;
    }
}
