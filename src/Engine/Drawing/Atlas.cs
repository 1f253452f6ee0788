using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// All pictures, on a few large pages. They are drawn on worker threads as soon as
/// somebody asks for them, at the window's real scale. A frame waits for those that
/// it shows, but no longer than nobody feels: what is late is seen some frames later.
/// </summary>
public static unsafe class Atlas
{
    const int UsualPages = 2, FramesRecent = 60;
    const float LittleRoom = 0.5f; // of a page
    const int LargePicture = AtlasPage.Side / 3, SmallPicture = 200;
    const float NoticedTimes = 1.3f;
    const double Patience = 0.004;

    static readonly Dictionary<(string Path, string Palette), Picture> pictures = [];
    static readonly Dictionary<(string Path, string Palette, int Width), Picture> halos = [];
    static readonly List<AtlasPage> pages = [];
    static double late;
    static bool open, ready;

    /// <summary>Real pixels for each interface unit. Glyphs and the like are drawn at this scale.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>The pages were emptied, as for another size of the window: pictures that were added from pixels must be added anew.</summary>
    public static event Action Rescaled;

    /// <summary>Nothing is late of what the last frame has shown.</summary>
    internal static bool IsWhole { get; private set; } = true;

    internal static Picture White { get; } = new() { Size = new(4) };

    static float ArtScale => Math.Clamp(Scale, 1, 2);

    /// <summary>
    /// "ships/one" is content/art/ships/one.svg. A palette gives it other colours; see palettes.json beside the pictures.
    /// A missing picture is logged and drawn as a placeholder.
    /// </summary>
    public static Picture Load(string path, string palette = null)
    {
        var picture = Find(path, palette);
        picture.NeededAt = Renderer.Drawn;
        Want(picture);
        return picture;
    }

    /// <summary>One of many of which few are ever shown: it is drawn when it first is.</summary>
    public static Picture Find(string path, string palette = null)
    {
        if (!pictures.TryGetValue((path, palette), out var picture))
            pictures.Add((path, palette), picture = Art.Read(path) is { } facts
                ? new() { Path = path, Palette = palette, Size = facts.Size, Pivot = facts.Pivot, Border = facts.Border }
                : new() { Path = path, Palette = palette, Size = new(64), IsMissing = true });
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
        var bitmap = new SKBitmap(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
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

    /// <summary>A picture that code paints, on a worker thread like all others.</summary>
    internal static Picture Load(string name, Vector2 size, Func<int, int, SKBitmap> painter)
    {
        if (!pictures.TryGetValue((name, null), out var picture))
            pictures.Add((name, null), picture = new() { Path = name, Size = size, Painter = painter });
        picture.NeededAt = Renderer.Drawn;
        Want(picture);
        return picture;
    }

    /// <summary>The soft white shine round a picture, so many units wide; made when first asked for.</summary>
    internal static Picture Halo(Picture around, int width)
    {
        if (!halos.TryGetValue((around.Path, around.Palette, width), out var halo))
            halos.Add((around.Path, around.Palette, width), halo = new()
            {
                Path = around.Path, Palette = around.Palette, IsMissing = around.IsMissing,
                HaloWidth = width, Size = around.Size + new Vector2(width * 4),
            });
        return halo;
    }

    /// <summary>
    /// What stands for a small picture where it is shown so many times as large: the same with twice as
    /// many pixels each way, or again twice. Until these are there it is the picture itself.
    /// </summary>
    internal static Picture Enlarged(Picture picture, float times)
    {
        if (times * Scale / ArtScale < NoticedTimes || picture.Path is null || Math.Max(picture.Size.X, picture.Size.Y) * picture.Detail > SmallPicture)
            return picture;
        var large = picture.Large ??= new()
        {
            Path = picture.Path, Palette = picture.Palette, IsMissing = picture.IsMissing, Painter = picture.Painter, Size = picture.Size,
            Detail = picture.Detail * 2,
        };
        picture.NeededAt = large.NeededAt = Renderer.Drawn;
        if (Renderer.IsPatient)
            Bring(large);
        else
            Want(large);
        return large.Texture == 0 ? picture : Enlarged(large, times / 2);
    }

    /// <summary>A window is about to open: pictures are drawn from now on, and wait for their page.</summary>
    internal static void Open()
    {
        if (open)
            return;
        open = true;
        ThreadPool.UnsafeQueueUserWorkItem(_ => Art.WarmUp(), null);
        foreach (var picture in pictures.Values.Where(static picture => picture.NeededAt >= 0))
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
        Easel.Clear();
        open = ready = false;
        foreach (var page in pages)
            page.Empty();
        pages.Clear();
    }

    /// <summary>A frame begins: puts on their pages what has been drawn.</summary>
    /// <param name="isPatient">It shows everything, however long that takes.</param>
    internal static void Settle(bool isPatient)
    {
        late = isPatient ? double.MaxValue : Uptime.Seconds + Patience;
        IsWhole = true;
        while (Uptime.Seconds < late && Easel.TryTake(0, out var picture, out var pixels))
            Store(picture, pixels);
    }

    /// <summary>For a picture that a frame is about to show.</summary>
    internal static void Bring(Picture picture)
    {
        if (picture.Path is null || !open)
            return;
        Easel.Want(picture, ScaleOf(picture), isMissed: true);
        while (picture.Texture == 0 && late - Uptime.Seconds is > 0 and var left && Easel.TryTake(left, out var next, out var pixels))
            Store(next, pixels);
        IsWhole &= picture.Texture != 0;
    }

    /// <summary>Empties the pages for another scale of the window. What was just shown or asked for comes back at once.</summary>
    internal static void Renew(float scale)
    {
        var before = ArtScale;
        Scale = scale;
        if (pages.Count > 0 || ArtScale != before)
        {
            Easel.Clear();
            foreach (var page in pages)
                page.Unload();
            pages.Clear();
            foreach (var picture in pictures.Values.Concat(halos.Values).Where(IsRecent))
                Want(picture);
        }
        AddWhite();
        Renewed++;
        Rescaled?.Invoke();
    }

    /// <summary>How often that was done.</summary>
    internal static int Renewed { get; private set; }

    /// <summary>
    /// Between two scenes, so that no screen has to wait for it: sees to it that there is
    /// room for what comes, large pictures too, for a new page takes long. The page of which
    /// least was seen of late is used anew, or given up where there are more than usual.
    /// </summary>
    internal static void MakeRoom()
    {
        if (Renderer.Drawn == 0)
            return; // one page is enough for the first picture
        while (pages.Count > UsualPages)
        {
            var spare = LeastNeeded();
            pages.Remove(spare);
            Empty(spare);
            spare.Unload();
        }
        if (pages.Count < UsualPages)
            pages.Add(new());
        else if (pages.Sum(static page => page.Room) < LittleRoom || !pages.Exists(static page => page.HasRoomFor(LargePicture)))
            Empty(LeastNeeded());
    }

    static AtlasPage LeastNeeded() => pages.MinBy(static page => page.Pictures.Count(IsRecent));

    static void Empty(AtlasPage page)
    {
        var recent = page.Pictures.Where(IsRecent).ToArray();
        page.Empty();
        if (White.Texture == 0)
            AddWhite();
        foreach (var picture in recent)
            if (picture.Path != null)
                Want(picture);
    }

    static bool IsRecent(Picture picture) => picture.NeededAt >= Renderer.Drawn - FramesRecent;

    static void Want(Picture picture)
    {
        if (open && picture.Texture == 0)
            Easel.Want(picture, ScaleOf(picture), isMissed: false);
    }

    static float ScaleOf(Picture picture) => picture.HaloWidth > 0 ? ArtScale / 2 : ArtScale * picture.Detail;

    static void AddWhite()
    {
        var bitmap = new SKBitmap(new SKImageInfo(6, 6, SKColorType.Rgba8888, SKAlphaType.Premul));
        new Span<byte>((void*)bitmap.GetPixels(), bitmap.ByteCount).Fill(255);
        Store(White, bitmap);
    }

    static void Store(Picture picture, SKBitmap bitmap)
    {
        using var _ = bitmap;
        if (bitmap.Width > AtlasPage.Side || bitmap.Height > AtlasPage.Side)
        {
            Log.Error($"The picture \"{picture}\" is too large: {bitmap.Width} × {bitmap.Height} pixels.");
            Store(picture, Easel.Placeholder());
            return;
        }
        AtlasPage.Slot slot = default;
        bool HasTaken(AtlasPage page) => page.TryTake(bitmap.Width, bitmap.Height, out slot);
        var page = pages.Find(HasTaken);
        if (page is null && pages.Count >= UsualPages && TryGiveUp(bitmap.Width, bitmap.Height))
            page = pages.Find(HasTaken);
        if (page is null)
        {
            pages.Add(page = new());
            page.TryTake(bitmap.Width, bitmap.Height, out slot);
        }
        page.Put(picture, slot, (byte*)bitmap.GetPixels());
    }

    /// <summary>Makes room by the picture that leaves least over, of those nobody has seen of late: a new page takes long.</summary>
    static bool TryGiveUp(int width, int height)
    {
        var old = pages.SelectMany(static page => page.Pictures)
            .Where(picture => picture.Path != null && picture.Slot.Width >= width && picture.Slot.Height >= height && !IsRecent(picture))
            .MinBy(static picture => picture.Slot.Width * picture.Slot.Height);
        if (old != null)
            Remove(old);
        return old != null;
    }
}
