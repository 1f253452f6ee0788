/*
 * Turns SVG files below the art folder into what drawing needs: first their facts, then their
 * pixels. Read takes size, pivot and border from the first tag alone and remembers the answer for
 * each path, failures included. Draw and Compose open the whole file again, recolour its text if a
 * palette is named, and paint it into a bitmap two pixels wider and higher than asked. Blank,
 * Begin and RepeatEdge belong together in that order: room for the rim, a canvas that keeps off
 * it, then the rim filled from the finished pixels. Palettes are cached for each folder under a
 * lock, as Draw may run on any thread.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Torvane.Engine;

/// <summary>Reads the SVG files: their size, their palettes, and their pixels at any scale.</summary>
static partial class Art
{
    /// <summary>
    /// Pivot is a fraction of the size, counted from the lower left with y up; Compose turns it
    /// round for the canvas, where y runs down.
    /// </summary>
    public readonly record struct Facts(Vector2 Size, Vector2 Pivot, Border Border);

    /// <summary>
    /// A null value stands for a file that could not be read, so its error is logged once and not
    /// at each call.
    /// </summary>
    static readonly Dictionary<string, Facts?> known = [];
    /// <summary>
    /// From folder to palette name to the entries of that palette. Touch it only while holding its
    /// lock.
    /// </summary>
    static readonly Dictionary<string, Dictionary<string, Dictionary<string, JsonElement>>> palettes = [];

    static string Folder => Path.Combine(Content.Folder, "art");

    /// <summary>What the first tag of the file tells, or null where there is no such picture.</summary>
    public static Facts? Read(string path)
    {
        if (known.TryGetValue(path, out var facts))
            return facts;
        // A failed read leaves the facts null from the lookup above, and that null is stored too.
        try
        {
            facts = ReadFile(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Error($"There is no picture \"{path}\": {exception.Message}");
        }
        known.Add(path, facts);
        return facts;
    }

    /// <summary>Draws the picture with a rim of one pixel that repeats its edge. Runs on any thread.</summary>
    public static SKBitmap Draw(Picture picture, float scale)
    {
        // Whole pixels, at least one. The canvas is then scaled by the rounded size and not by the
        // scale asked for: 10 wide at 0.33 gives 3 pixels and a factor of 0.3, so the picture ends
        // exactly at the rim.
        var width = Math.Max(1, (int)MathF.Round(picture.Size.X * scale));
        var height = Math.Max(1, (int)MathF.Round(picture.Size.Y * scale));
        // A painter gets the size without the rim, and its bitmap is returned as it is: no rim is
        // added here.
        if (picture.Painter is { } painter)
            return painter(width, height);

        using var svg = new SKSvg();
        using var drawing = Open(svg, picture.Path, picture.Palette);
        var bitmap = Blank(width, height);
        using var canvas = Begin(bitmap, width, height);
        if (picture.HaloWidth > 0)
            DrawHalo(canvas, drawing, picture, width / picture.Size.X, height / picture.Size.Y);
        else
        {
            canvas.Scale(width / picture.Size.X, height / picture.Size.Y);
            canvas.DrawPicture(drawing);
        }
        // RepeatEdge reads the pixels straight from memory, so all drawing must have arrived
        // there.
        canvas.Flush();
        RepeatEdge(bitmap);
        return bitmap;
    }

    /// <summary>Draws several pictures as one. Those that are missing are left out.</summary>
    public static SKBitmap Compose(PicturePart[] parts, Facts?[] facts, Vector2 size, int width, int height)
    {
        var bitmap = Blank(width, height);
        using var canvas = Begin(bitmap, width, height);
        canvas.Scale(width / size.X, height / size.Y);
        for (var i = 0; i < parts.Length; i++)
        {
            // Facts and parts go by the same index; skipping here also keeps Open from throwing
            // for a file that is not there.
            if (facts[i] is not { } fact)
                continue;
            var part = parts[i];
            using var svg = new SKSvg();
            using var drawing = Open(svg, part.Path, part.Palette);
            canvas.Save();
            // Parts are placed from the centre with y up: in a size of 100 by 100, a part at (10,
            // 20) has its pivot at (60, 30) on the canvas. The turn is negated for the same
            // reason.
            canvas.Translate(size.X / 2 + part.At.X, size.Y / 2 - part.At.Y);
            canvas.RotateRadians(-part.Turn);
            canvas.Scale(part.FlipX ? -part.Scale : part.Scale, part.Scale);
            // Comes last so that the pivot lies on the origin: turning, scaling and flipping then
            // leave it in place.
            canvas.Translate(-fact.Pivot.X * fact.Size.X, (fact.Pivot.Y - 1) * fact.Size.Y);
            canvas.DrawPicture(drawing);
            canvas.Restore();
        }
        canvas.Flush();
        RepeatEdge(bitmap);
        return bitmap;
    }

    /// <summary>The first picture takes long, as the program learns how: better while the window opens.</summary>
    public static void WarmUp()
    {
        // The drawing is thrown away; it only has to pass through gradients, a blur, strokes,
        // curves and shapes once.
        using var svg = new SKSvg();
        using var drawing = svg.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="8" height="8" viewBox="0 0 8 8">
              <defs>
                <linearGradient id="a" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#FFF"/><stop offset="1" stop-color="#000" stop-opacity=".5"/></linearGradient>
                <radialGradient id="b" cx=".5"><stop offset="0" stop-color="#FFF"/><stop offset="1" stop-color="#000"/></radialGradient>
                <filter id="c"><feGaussianBlur stdDeviation="1"/></filter>
              </defs>
              <g fill="url(#a)" stroke="#FFF" stroke-width="1" stroke-linejoin="round"><path d="M0 0 L4 4 C1 2 3 4 5 6 Q1 1 2 2 A1 1 0 0 0 3 3Z"/><rect width="4" height="4" rx="1"/></g>
              <circle cx="4" cy="4" r="2" fill="url(#b)" filter="url(#c)"/><ellipse cx="4" cy="4" rx="2" ry="1" opacity=".5"/>
            </svg>
            """);
        using var bitmap = new SKBitmap(new SKImageInfo(8, 8, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawPicture(drawing);
        canvas.Flush();
    }

    /// <summary>
    /// Expects four bytes a pixel, rows without padding and at least one pixel inside the rim, as
    /// Blank makes them.
    /// </summary>
    public static unsafe void RepeatEdge(SKBitmap bitmap)
    {
        var pixels = (uint*)bitmap.GetPixels();
        int width = bitmap.Width, height = bitmap.Height;
        for (var y = 0; y < height; y++)
        {
            pixels[y * width] = pixels[y * width + 1];
            pixels[(y + 1) * width - 1] = pixels[(y + 1) * width - 2];
        }
        // The rows come after the columns, so the corners are filled as well: with a single pixel
        // inside, all nine end up with its colour.
        new Span<uint>(pixels + width, width).CopyTo(new(pixels, width));
        new Span<uint>(pixels + (height - 2) * width, width).CopyTo(new(pixels + (height - 1) * width, width));
    }

    /// <summary>
    /// Unlike Read it lets failures through to the caller, who also disposes of the picture.
    /// </summary>
    static SKPicture Open(SKSvg svg, string path, string palette)
    {
        var text = File.ReadAllText(FileOf(path));
        return svg.FromSvg(palette is null ? text : Recolour(text, path, palette)) ?? throw new InvalidDataException("It holds nothing to draw.");
    }

    /// <summary>With room for the rim.</summary>
    static SKBitmap Blank(int width, int height) => new(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));

    /// <summary>
    /// Moves the origin to the first pixel inside the rim and clips there, so callers can scale and
    /// draw from (0, 0) without touching the rim.
    /// </summary>
    static SKCanvas Begin(SKBitmap bitmap, int width, int height)
    {
        var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(1, 1);
        canvas.ClipRect(new(0, 0, width, height));
        return canvas;
    }

    static void DrawHalo(SKCanvas canvas, SKPicture drawing, Picture picture, float scaleX, float scaleY)
    {
        // A firm rim that melts away outwards, in white, so that any colour can be laid over it.
        var width = picture.HaloWidth;
        // The layer is opened before the canvas is scaled, so these radii are converted to pixels
        // by hand.
        using var spread = SKImageFilter.CreateDilate(width * 0.35f * scaleX, width * 0.35f * scaleY);
        using var blur = SKImageFilter.CreateBlur(width * 0.45f * scaleX, width * 0.45f * scaleY, spread);
        // Keeps the opacity of what was drawn and replaces its colour by white.
        using var white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = white };
        canvas.SaveLayer(paint);
        canvas.Scale(scaleX, scaleY);
        // Leaves room at the left and top: the spread of 0.35 widths and about three times the
        // blur's 0.45 reach 1.7 widths, within the 2 given.
        canvas.Translate(width * 2, width * 2);
        canvas.DrawPicture(drawing);
        canvas.Restore();
    }

    static string FileOf(string path) => Path.Combine(Folder, path + ".svg");

    static Facts ReadFile(string path)
    {
        using var reader = new StreamReader(FileOf(path));
        var head = new char[2048];
        // ReadBlock goes on until the buffer is full or the file ends. The first tag must close
        // within these 2048 characters, or the file is refused.
        var text = new string(head, 0, reader.ReadBlock(head));
        var at = text.IndexOf("<svg", StringComparison.Ordinal);
        var end = at < 0 ? -1 : text.IndexOf('>', at);
        if (end < 0)
            throw new InvalidDataException("It does not begin as an SVG.");
        var tag = text[at..end];
        var box = Numbers(tag, "viewBox");
        float[] width = Numbers(tag, "width"), height = Numbers(tag, "height"), pivot = Numbers(tag, "data-pivot"), border = Numbers(tag, "data-border");
        // Width and height count only as a pair; otherwise the last two numbers of the viewBox do,
        // so "0 0 32 48" gives 32 by 48. With neither it is 64 by 64.
        var size = width.Length == 1 && height.Length == 1 ? new Vector2(width[0], height[0]) : box.Length == 4 ? new(box[2], box[3]) : new(64);
        return new(size,
            pivot.Length == 2 ? new(pivot[0], pivot[1]) : new(0.5f, 0.5f),
            border.Length == 4 ? new(border[0], border[1], border[2], border[3]) : border.Length == 1 ? new(border[0]) : default);
    }

    /// <summary>
    /// The space demanded before the name keeps "width" from matching inside "stroke-width". Units
    /// and separators are passed over, so "24px" gives 24; a missing attribute gives an empty
    /// array.
    /// </summary>
    static float[] Numbers(string tag, string attribute)
    {
        var match = Regex.Match(tag, $@"\s{attribute}\s*=\s*[""']([^""']*)");
        return match.Success ? [.. Number().Matches(match.Groups[1].Value).Select(m => float.Parse(m.Value, CultureInfo.InvariantCulture))] : [];
    }

    /// <summary>
    /// A palette maps colours of the SVG to others, by name: {"gold": {"#18E0FF": "#FFC933"}}. "hue"
    /// (a turn round the colour circle), "saturation" and "light" (factors) change all colours it does
    /// not list. The nearest palettes.json that has the name counts, from the picture's folder up.
    /// </summary>
    internal static string Recolour(string text, string path, string name)
    {
        var palette = FindPalette(path, name);
        if (palette is null)
        {
            Log.Error($"There is no palette \"{name}\" for the picture \"{path}\".");
            return text;
        }
        // The defaults are neutral: no turn, and factors of 1.
        float Factor(string key, float otherwise) => palette.TryGetValue(key, out var value) ? value.GetSingle() : otherwise;
        float hue = Factor("hue", 0), saturation = Factor("saturation", 1), light = Factor("light", 1);
        // One pass over the whole text, so a replaced colour is not looked up again and a palette
        // can swap two colours.
        return HexColour().Replace(text, match =>
        {
            var colour = match.Value;
            // #F80 becomes #FF8800 before the lookup, so palettes must list colours with six
            // digits.
            if (colour.Length == 4)
                colour = $"#{colour[1]}{colour[1]}{colour[2]}{colour[2]}{colour[3]}{colour[3]}";
            return palette.TryGetValue(colour, out var other) ? other.GetString() : Turn(SKColor.Parse(colour), hue, saturation, light);
        });
    }

    static string Turn(SKColor colour, float hue, float saturation, float light)
    {
        // Spares unchanged colours the rounding of a trip through HSL.
        if (hue == 0 && saturation == 1 && light == 1)
            return $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
        colour.ToHsl(out var h, out var s, out var l);
        // The 720 keeps the sum positive for turns down to -2: a hue of 30 turned by -0.25 gives
        // 660, which is 300.
        var turned = SKColorF.FromHsl((h + hue * 360 + 720) % 360, Math.Clamp(s * saturation, 0, 100), Math.Clamp(l * light, 0, 100));
        return $"#{Whole(turned.Red):X2}{Whole(turned.Green):X2}{Whole(turned.Blue):X2}";

        static int Whole(float part) => (int)MathF.Round(part * 255);
    }

    static Dictionary<string, JsonElement> FindPalette(string path, string name)
    {
        // For "units/tank/body" it tries "units/tank", "units" and then the art folder itself. The
        // first palette of that name is used whole, not merged with those further up.
        lock (palettes)
            for (var folder = path; folder != "";)
            {
                folder = folder.Contains('/') ? folder[..folder.LastIndexOf('/')] : "";
                if (ReadPalettes(folder).TryGetValue(name, out var palette))
                    return palette;
            }
        return null;
    }

    /// <summary>
    /// The caller must hold the lock. A folder without a file, or with broken JSON, is remembered
    /// as empty, so the search moves on up and the disk is not asked again.
    /// </summary>
    static Dictionary<string, Dictionary<string, JsonElement>> ReadPalettes(string folder)
    {
        if (palettes.TryGetValue(folder, out var found))
            return found;
        found = [];
        var file = Path.Combine(Folder, folder, "palettes.json");
        if (File.Exists(file))
            try
            {
                // Ignoring case lets "#18e0ff" in a picture meet "#18E0FF" in a palette.
                foreach (var (name, colours) in JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, JsonElement>>>(File.ReadAllText(file)))
                    found.Add(name, new(colours, StringComparer.OrdinalIgnoreCase));
            }
            catch (JsonException exception)
            {
                Log.Error(exception, $"Reading {file}");
            }
        palettes.Add(folder, found);
        return found;
    }

    /// <summary>
    /// Takes a sign and a bare fraction too, such as "-3" and ".5".
    /// </summary>
    [GeneratedRegex(@"-?\d*\.?\d+")]
    private static partial Regex Number();

    // References to gradients look much like colours.
    [GeneratedRegex(@"(?<!url\(\s*['""]?|href\s*=\s*[""'])#(?:[0-9A-Fa-f]{6}|[0-9A-Fa-f]{3})\b")]
    private static partial Regex HexColour();
}
