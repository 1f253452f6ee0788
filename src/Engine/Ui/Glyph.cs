using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// One character's shape at one size, as a picture on the atlas: plain, grown by an outline, or softened into a glow.
/// It is drawn when it is first seen, and given up when it was not seen for long.
/// </summary>
sealed class Glyph
{
    readonly record struct Key(Face Face, ushort Id, float Size, float Outline, float Blur);

    const int Patience = 60 * 60, SweepEvery = 1000;

    static readonly Dictionary<Key, Glyph> all = [];
    static int paintings;

    readonly Key key;
    Picture picture;
    Vector2 corner;
    bool painted;
    long seen;

    static Glyph() => Atlas.Rescaled += ForgetAll;

    Glyph(Key key) => this.key = key;

    /// <summary>The size it is drawn at: that asked for, in steps that spare the atlas.</summary>
    public float Size => key.Size;

    public static Glyph Of(Face face, ushort id, float size, float outline = 0, float blur = 0)
    {
        var step = size < 24 ? 0.5f : size < 48 ? 1 : size < 96 ? 4 : 16;
        var key = new Key(face, id, Math.Max(4, MathF.Round(size / step) * step), MathF.Round(outline * 2) / 2, MathF.Round(blur));
        if (!all.TryGetValue(key, out var glyph))
            all.Add(key, glyph = new(key));
        return glyph;
    }

    /// <summary>Its picture, or null for a blank; <paramref name="corner"/> is the lower left one, seen from the start of the base line.</summary>
    public Picture Look(out Vector2 corner)
    {
        seen = Time.Frame;
        if (!painted || picture is { Texture: 0 })
            Paint();
        corner = this.corner;
        return picture;
    }

    void Paint()
    {
        Sweep();
        painted = true;
        var scale = Atlas.Scale;
        using var font = new SKFont(key.Face.Skia, key.Size * scale) { Hinting = SKFontHinting.None, Subpixel = true };
        using var path = font.GetGlyphPath(key.Id);
        if (path is null || path.IsEmpty)
            return;

        var margin = (key.Outline + key.Blur * 2) * scale + 1;
        var bounds = path.Bounds;
        var left = (int)MathF.Floor(bounds.Left - margin);
        var top = (int)MathF.Floor(bounds.Top - margin);
        var width = (int)MathF.Ceiling(bounds.Right + margin) - left;
        var height = (int)MathF.Ceiling(bounds.Bottom + margin) - top;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round })
        {
            if (key.Outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = key.Outline * 2 * scale;
            }
            if (key.Blur > 0)
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, key.Blur * scale);
            canvas.Translate(-left, -top);
            canvas.DrawPath(path, paint);
            paint.MaskFilter?.Dispose();
        }
        picture = Atlas.Add(bitmap.GetPixelSpan(), width, height, scale);
        corner = new Vector2(left, -top - height) / scale;
    }

    /// <summary>Once in a while the pictures of shapes that nobody looks at make room.</summary>
    static void Sweep()
    {
        if (++paintings % SweepEvery != 0)
            return;
        foreach (var glyph in all.Values)
        {
            if (!glyph.painted || glyph.seen >= Time.Frame - Patience)
                continue;
            if (glyph.picture != null)
                Atlas.Remove(glyph.picture);
            glyph.Forget();
        }
    }

    /// <summary>The atlas was emptied: all shapes are drawn anew when they are seen.</summary>
    static void ForgetAll()
    {
        foreach (var glyph in all.Values)
            glyph.Forget();
    }

    void Forget()
    {
        picture = null;
        painted = false;
    }
}
