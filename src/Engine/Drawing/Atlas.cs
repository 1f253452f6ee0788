using System.Collections.Concurrent;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// All pictures, on a few large pages. They are drawn on worker threads as soon as somebody asks for them,
/// at the window's real scale, and reach their page before the next frame.
/// </summary>
public static unsafe class Atlas
{
    const int MostPages = 3, FramesRecent = 60;

    static readonly Dictionary<(string Path, string Palette), Picture> pictures = [];
    static readonly Dictionary<(Picture, int), Picture> halos = [];
    static readonly List<AtlasPage> pages = [];
    static readonly ConcurrentQueue<(Picture Picture, SKBitmap Pixels)> drawn = new();
    static readonly SemaphoreSlim arrived = new(0);
    static int waiting;
    static bool open, ready;

    /// <summary>Real pixels for each interface unit. Glyphs and the like are drawn at this scale.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>The pages were emptied, as for another size of the window: pictures that were added from pixels must be added anew.</summary>
    public static event Action Rescaled;

    internal static Picture White { get; } = new() { Size = new(4) };

    static float ArtScale => Math.Clamp(Scale, 1, 2);

    /// <summary>
    /// "ships/one" is content/art/ships/one.svg. A palette gives it other colours; see palettes.json beside the pictures.
    /// A missing picture is logged and drawn as a placeholder.
    /// </summary>
    public static Picture Load(string path, string palette = null)
    {
        if (pictures.TryGetValue((path, palette), out var picture))
        {
            picture.NeededAt = Renderer.Drawn;
            Want(picture);
            return picture;
        }
        picture = Art.Read(path) is { } facts
            ? new() { Path = path, Palette = palette, Size = facts.Size, Pivot = facts.Pivot, Border = facts.Border }
            : new() { Path = path, Palette = palette, Size = new(64), IsMissing = true };
        picture.NeededAt = Renderer.Drawn;
        pictures.Add((path, palette), picture);
        Want(picture);
        return picture;
    }

    /// <summary>
    /// A picture from pixels, row by row from the top, four bytes each, premultiplied; <paramref name="scale"/> pixels make one interface unit.
    /// It is lost when the pages are emptied; see <see cref="Rescaled"/>.
    /// </summary>
    public static Picture Add(ReadOnlySpan<byte> premultipliedRgba, int width, int height, float scale = 1)
    {
        var picture = new Picture { Size = new(width / scale, height / scale) };
        if (!ready || width <= 0 || height <= 0)
            return picture;
        using var bitmap = new SKBitmap(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        var target = new Span<byte>((void*)bitmap.GetPixels(), bitmap.ByteCount);
        for (var y = 0; y < height; y++)
            premultipliedRgba.Slice(y * width * 4, width * 4).CopyTo(target[((y + 1) * bitmap.RowBytes + 4)..]);
        Art.RepeatEdge(bitmap);
        Store(picture, bitmap);
        return picture;
    }

    /// <summary>A picture made of others, the first behind the next. It is drawn once for each name.</summary>
    public static Picture Compose(string name, Vector2 size, params PicturePart[] parts)
    {
        var facts = Array.ConvertAll(parts, static part => Art.Read(part.Path));
        return Load(name, size, (width, height) => Art.Compose(parts, facts, size, width, height));
    }

    /// <summary>Gives the place of a picture that was added from pixels back to its page.</summary>
    public static void Remove(Picture picture)
    {
        if (picture.Texture != 0)
            picture.Page.Remove(picture);
    }

    /// <summary>A picture that code paints, on a worker thread like all others. No frame waits for one that is asked for ahead, until somebody draws it.</summary>
    internal static Picture Load(string name, Vector2 size, Func<int, int, SKBitmap> painter, bool isAhead = false)
    {
        if (!pictures.TryGetValue((name, null), out var picture))
            pictures.Add((name, null), picture = new() { Path = name, Size = size, Painter = painter });
        picture.NeededAt = Renderer.Drawn;
        Want(picture, isAhead);
        return picture;
    }

    /// <summary>The soft white shine round a picture, so many units wide; made when first asked for.</summary>
    internal static Picture Halo(Picture around, int width)
    {
        if (!halos.TryGetValue((around, width), out var halo))
            halos.Add((around, width), halo = new()
            {
                Path = around.Path, Palette = around.Palette, IsMissing = around.IsMissing,
                HaloWidth = width, Size = around.Size + new Vector2(width * 4),
            });
        return halo;
    }

    /// <summary>A window is about to open: pictures are drawn from now on, and wait for their page.</summary>
    internal static void Open()
    {
        if (open)
            return;
        open = true;
        ThreadPool.UnsafeQueueUserWorkItem(_ => Art.WarmUp(), null);
        foreach (var picture in pictures.Values)
            Want(picture);
    }

    /// <summary>The window is there, and takes pages.</summary>
    internal static void Begin(float scale)
    {
        ready = true;
        Renew(scale);
    }

    internal static void Close()
    {
        Finish();
        open = ready = false;
        foreach (var page in pages)
            page.Empty();
        pages.Clear();
    }

    /// <summary>Puts all that was asked for on its page, waiting for what is still being drawn.</summary>
    internal static void Settle()
    {
        while (waiting > 0 || !drawn.IsEmpty)
        {
            arrived.Wait();
            if (!drawn.TryDequeue(out var next))
                continue;
            using (next.Pixels)
                Store(next.Picture, next.Pixels);
            if (!next.Picture.IsAhead)
                waiting--;
            next.Picture.Waiting = next.Picture.IsAhead = false;
        }
    }

    /// <summary>As <see cref="Settle"/>, and waits for what was asked for ahead, too.</summary>
    static void Finish()
    {
        foreach (var picture in pictures.Values)
            if (picture.IsAhead)
                Want(picture);
        Settle();
    }

    /// <summary>For a picture that is needed in the middle of a frame.</summary>
    internal static void Bring(Picture picture)
    {
        if (picture.Path is null)
            return;
        Want(picture);
        Settle();
    }

    /// <summary>
    /// Empties the pages when the window's scale changed or, between two scenes, when they are many. What was just shown or asked for comes back at once.
    /// </summary>
    internal static void Renew(float scale)
    {
        var before = ArtScale;
        Scale = scale;
        if (pages.Count > 0 || ArtScale != before)
        {
            Finish();
            foreach (var page in pages)
                page.Unload();
            pages.Clear();
            foreach (var picture in pictures.Values.Concat(halos.Values))
                if (picture.NeededAt >= Renderer.Drawn - FramesRecent)
                    Want(picture);
        }
        AddWhite();
        Rescaled?.Invoke();
    }

    internal static bool Crowded => pages.Count > MostPages;

    static void Want(Picture picture, bool isAhead = false)
    {
        if (!open || picture.Texture != 0 || picture.Waiting && (isAhead || !picture.IsAhead))
            return;
        var isAsked = picture.Waiting;
        (picture.Waiting, picture.IsAhead) = (true, isAhead);
        if (!isAhead)
            waiting++;
        if (isAsked)
            return;
        var scale = picture.HaloWidth > 0 ? ArtScale / 2 : ArtScale;
        ThreadPool.UnsafeQueueUserWorkItem(_ =>
        {
            drawn.Enqueue((picture, Draw(picture, scale)));
            arrived.Release();
        }, null);
    }

    /// <summary>On any thread. What cannot be drawn is logged, and a placeholder.</summary>
    internal static SKBitmap Draw(Picture picture, float scale)
    {
        try
        {
            if (!picture.IsMissing)
                return Art.Draw(picture, scale);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Drawing the picture \"{picture.Path}\"");
        }
        return Placeholder();
    }

    static SKBitmap Placeholder()
    {
        var bitmap = new SKBitmap(new SKImageInfo(34, 34, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new(0x30, 0x00, 0x30));
        using var paint = new SKPaint { Color = new(0xFF, 0x00, 0xFF), IsStroke = true, StrokeWidth = 3, IsAntialias = true };
        canvas.DrawRect(2, 2, 30, 30, paint);
        canvas.DrawLine(2, 2, 32, 32, paint);
        canvas.DrawLine(32, 2, 2, 32, paint);
        canvas.Flush();
        return bitmap;
    }

    static void AddWhite()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(6, 6, SKColorType.Rgba8888, SKAlphaType.Premul));
        new Span<byte>((void*)bitmap.GetPixels(), bitmap.ByteCount).Fill(255);
        Store(White, bitmap);
    }

    static void Store(Picture picture, SKBitmap bitmap)
    {
        if (bitmap.Width > AtlasPage.Side || bitmap.Height > AtlasPage.Side)
        {
            Log.Error($"The picture \"{picture}\" is too large: {bitmap.Width} × {bitmap.Height} pixels.");
            using var small = Placeholder();
            Store(picture, small);
            return;
        }
        AtlasPage.Slot slot = default;
        var page = pages.Find(p => p.TryTake(bitmap.Width, bitmap.Height, out slot));
        if (page is null)
        {
            pages.Add(page = new());
            page.TryTake(bitmap.Width, bitmap.Height, out slot);
        }
        page.Put(picture, slot, (byte*)bitmap.GetPixels());
    }
}
