/*
 * Keeps a picture as its encoded bytes and decodes them anew for each operation, so only the file
 * and its size stay in the object. Read checks outside data, while Of and Resized make new objects
 * through Encode. Picture is made on first use, under a name hashed from the bytes, with Draw as
 * its painter.
 */
using System.Security.Cryptography;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>A picture that came as a file, from the network or the player's own folder.</summary>
public sealed class Texture
{
    const int MostPixels = 4096 * 4096; // a small file can claim to be a huge picture

    readonly byte[] file;
    Picture picture;

    Texture(byte[] file, int width, int height) => (this.file, Width, Height) = (file, width, height);

    public int Width { get; }

    public int Height { get; }

    /// <summary>What sprites and images show.</summary>
    public Picture Picture => picture ??= Atlas.Load("texture " + Convert.ToHexString(MD5.HashData(file)), new(Width, Height), Draw);

    /// <summary>Null for what is no picture.</summary>
    public static Texture Read(byte[] file)
    {
        // DecodeBounds reads the size without decoding pixels, so a huge picture is refused before
        // memory is spent on it. Null or empty input gives an empty size. The product is taken as
        // long, since 65536 by 65536 would wrap to 0 as an int.
        var size = file is { Length: > 0 } ? SKBitmap.DecodeBounds(file) : default;
        return size.IsEmpty || (long)size.Width * size.Height > MostPixels ? null : new(file, size.Width, size.Height);
    }

    /// <summary>A copy of what a picture shows, in its own size.</summary>
    public static Texture Of(Picture picture)
    {
        var (width, height) = ((int)picture.Size.X, (int)picture.Size.Y);
        using var framed = Easel.Draw(picture, 1);
        using var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        // The shift drops the first row and column of the framed bitmap; the canvas cuts off what
        // reaches beyond the far sides.
        canvas.DrawBitmap(framed, -1, -1, SKSamplingOptions.Default);
        canvas.Flush();
        return new(Encode(pixels), width, height);
    }

    public byte[] ToPng()
    {
        using var pixels = SKBitmap.Decode(file);
        return Encode(pixels);
    }

    public Texture Resized(int width, int height)
    {
        using var pixels = Scale(width, height);
        return new(Encode(pixels), width, height);
    }

    static byte[] Encode(SKBitmap pixels)
    {
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    SKBitmap Scale(int width, int height)
    {
        using var pixels = SKBitmap.Decode(file);
        // Mipmaps let strong shrinking average many pixels instead of skipping some.
        return pixels.Resize(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    SKBitmap Draw(int width, int height)
    {
        using var pixels = Scale(width, height);
        // A 300 by 200 picture gets 302 by 202 pixels, with one spare on each side. The bitmap is
        // not disposed here, because it goes to the caller.
        var framed = new SKBitmap(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(framed);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawBitmap(pixels, 1, 1, SKSamplingOptions.Default);
        canvas.Flush();
        Art.RepeatEdge(framed);
        return framed;
    }
}
