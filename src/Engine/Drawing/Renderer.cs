using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>Draws all that can be seen into the window, with bars where its shape is another.</summary>
public static unsafe class Renderer
{
    /// <summary>The screen that the game is told, whatever the window is.</summary>
    public static readonly Vector2 Screen = new(720, 1280);

    /// <summary>How much of the world that screen shows.</summary>
    public static readonly Vector2 View = new(7.2f, 12.8f);

    // A window that is being dragged larger passes through many sizes; pictures are redrawn when it rests.
    const int FramesToRest = 15;

    static readonly Batch batch = new();
    static readonly DrawList all = new();
    internal static readonly List<ComponentType> types = []; // of all that can be seen
    static readonly List<SpriteMask> masks = [], noMasks = [];
    static StarBackground plainSky; // where a screen has none of its own
    static long drawnAt;
    static int typesSeen, placed = -1, places;
    static string scene;
    static bool open;
    static float scale = 1;
    static int resting;
    static (int X, int Y, int Width, int Height) port;

    internal static bool IsOpen => open;

    /// <summary>The picture that is being drawn shows everything, however long that takes.</summary>
    internal static bool IsPatient { get; private set; }

    /// <summary>Pictures drawn since the start.</summary>
    internal static long Drawn { get; private set; }

    /// <summary>One picture. The window begins and ends the drawing around it.</summary>
    /// <param name="isPatient">It shows everything, however long that takes.</param>
    public static void Draw(bool isPatient)
    {
        IsPatient = isPatient;
        Atlas.Settle(Measure() || isPatient);
        var things = Collect();

        var camera = Camera.Main;
        var middle = camera == null ? Vector2.Zero : Glide.Eye(camera);
        var half = camera == null ? View / 2 : camera.Half;
        Glide.Begin();
        Clear(camera == null ? Color.Black : camera.Background);
        DrawSides(things.Sorted);
        batch.Begin(middle, half, View / 2, new(port.X, port.Y, port.Width, port.Height), masks);
        Draw(things.Sorted, batch);
        batch.End();
        Glide.End();
        drawnAt = Time.Frame;
        Pace.Count();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>A window that is wider than the view shows more of its sky.</summary>
    static void DrawSides(ReadOnlySpan<Drawable> things)
    {
        if (port.X <= 0)
            return;
        StarBackground sky = null;
        foreach (var thing in things)
            if (thing is StarBackground seen)
            {
                sky = seen;
                break;
            }
        var width = Raylib.GetRenderWidth();
        var half = View / 2 * new Vector2(width / (float)port.Width, 1);
        Rlgl.Viewport(0, port.Y, width, port.Height);
        batch.Begin(default, half, half, new(0, port.Y, width, port.Height), noMasks);
        (sky ?? (plainSky ??= new())).DrawBeside(batch, half.X);
        batch.End();
        Rlgl.Viewport(port.X, port.Y, port.Width, port.Height);
    }

    /// <summary>From a pixel of the window (y down) to the screen (720 × 1280, y up).</summary>
    public static Vector2 ToScreen(Vector2 windowPixel)
    {
        if (port.Width == 0)
            return new(windowPixel.X, Screen.Y - windowPixel.Y);
        // The mouse is told in points, the window drawn in pixels.
        var height = Raylib.GetRenderHeight();
        var dense = height / (float)Math.Max(1, Raylib.GetScreenHeight());
        var pixel = windowPixel * dense;
        return new((pixel.X - port.X) / port.Width * Screen.X, (height - pixel.Y - port.Y) / port.Height * Screen.Y);
    }

    /// <summary>Back from there to the pixel of the window.</summary>
    internal static Vector2 ToWindow(Vector2 screen)
    {
        var height = Raylib.GetRenderHeight();
        var dense = height / (float)Math.Max(1, Raylib.GetScreenHeight());
        return new Vector2(port.X + screen.X / Screen.X * port.Width, height - port.Y - screen.Y / Screen.Y * port.Height) / dense;
    }

    /// <summary>Saves the picture just drawn as PNG, without the bars. False where it could not be written.</summary>
    internal static bool SaveShot(string file)
    {
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        var pixels = Rlgl.ReadScreenPixels(width, height);
        try
        {
            using var window = new SKPixmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (IntPtr)pixels);
            using var view = window.ExtractSubset(SKRectI.Create(port.X, height - port.Y - port.Height, port.Width, port.Height));
            using var png = view.Encode(SKEncodedImageFormat.Png, 100);
            if (System.IO.Path.GetDirectoryName(file) is { Length: > 0 } folder)
                Directory.CreateDirectory(folder);
            using var stream = File.Create(file);
            png.SaveTo(stream);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The picture {file} cannot be saved: {exception.Message}");
            return false;
        }
        finally
        {
            Raylib.MemFree(pixels);
        }
    }

    /// <summary>A window is about to open; what can be done meanwhile begins.</summary>
    internal static void Open() => Atlas.Open();

    /// <summary>The window has gone, and all textures with it.</summary>
    internal static void Close()
    {
        open = false;
        Atlas.Close();
    }

    internal static void Draw(ReadOnlySpan<Drawable> drawables, Batch batch)
    {
        foreach (var drawable in drawables)
        {
            // Nothing can be inside masks that are not there.
            if (drawable.Mask == MaskUse.Inside && masks.Count == 0)
                continue;
            batch.UseMasks(drawable.Mask);
            try
            {
                drawable.Draw(batch);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"Drawing {drawable}");
            }
        }
    }

    /// <summary>The scene has been drawn, and nothing of it was late: it may be uncovered.</summary>
    public static bool IsWhole => !open || drawnAt > Scenes.OpenedAt && Atlas.IsWhole;

    /// <summary>Finds the largest upright part of the window that has the screen's shape, and tells its scale.</summary>
    internal static float Fit()
    {
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        var fitting = Math.Max(0.01f, MathF.Min(width / Screen.X, height / Screen.Y));
        int across = (int)MathF.Round(Screen.X * fitting), up = (int)MathF.Round(Screen.Y * fitting);
        port = ((width - across) / 2, (height - up) / 2, across, up);
        return fitting;
    }

    /// <summary>True where all is drawn anew.</summary>
    static bool Measure()
    {
        var renewed = Atlas.Renewed;
        var now = Fit();
        if (!open)
        {
            open = true;
            batch.Open();
            Atlas.Begin(now);
        }
        if (scene != Scenes.Current)
        {
            Atlas.MakeRoom();
            if (Drawn > 0)
                batch.WarmUp();
        }
        scene = Scenes.Current;
        resting = now == scale ? resting + 1 : 0;
        scale = now;
        if (resting == FramesToRest && MathF.Abs(Atlas.Scale - now) > 0.01f)
            Atlas.Renew(now);
        return Atlas.Renewed != renewed;
    }

    static void Clear(Color background)
    {
        Rlgl.DrawRenderBatchActive();
        var barred = port.X > 0 || port.Y > 0;
        if (barred)
        {
            Rlgl.ClearColor(0, 0, 0, 255);
            Rlgl.ClearScreenBuffers();
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(port.X, port.Y, port.Width, port.Height);
        }
        Rlgl.ClearColor((byte)(background.R * 255), (byte)(background.G * 255), (byte)(background.B * 255), 255);
        Rlgl.ClearScreenBuffers();
        if (barred)
            Rlgl.DisableScissorTest();
        Rlgl.Viewport(port.X, port.Y, port.Width, port.Height);
    }

    /// <summary>Puts all that runs into its list, in order.</summary>
    internal static DrawList Collect()
    {
        for (; typesSeen < ComponentType.All.Count; typesSeen++)
            if (typeof(Drawable).IsAssignableFrom(ComponentType.All[typesSeen].Type))
                types.Add(ComponentType.All[typesSeen]);
        if (placed != Scenes.TreeVersion)
            Place();

        Drawn++;
        masks.Clear();
        Lookups.All(masks);
        all.Clear();
        foreach (var type in types)
            for (var i = 0; i < type.Live.End; i++)
                if (type.Live[i] is Drawable { running: true } drawable)
                {
                    if (drawable.place == 0)
                        Place();
                    ListOf(drawable).Add(drawable);
                }
        return all;
    }

    /// <summary>The list of the nearest group above that takes it.</summary>
    static DrawList ListOf(Drawable drawable)
    {
        var group = drawable.above;
        while (group is not null && !(group.running && group.Takes(drawable)))
            group = group.above;
        if (group is null)
            return all;
        if (group.members.Frame != Drawn)
        {
            group.members.Clear();
            group.members.Frame = Drawn;
        }
        return group.members;
    }

    /// <summary>Numbers everything in the order of the tree; needed again only when the tree has changed.</summary>
    static void Place()
    {
        placed = Scenes.TreeVersion;
        places = 0;
        foreach (var root in Scenes.Roots)
            Place(root, null);
    }

    static void Place(Transform at, SortingGroup above)
    {
        foreach (var component in CollectionsMarshal.AsSpan(at.Host.components))
            if (component is Drawable drawable)
            {
                drawable.place = ++places;
                drawable.above = above;
                if (drawable is SortingGroup group)
                    above = group;
            }
        foreach (var child in at)
            Place(child, above);
    }
}
