using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// The window on the player's screen: upright, of any size, F11 for the whole screen. It hands on pointer, keys and text to
/// <see cref="Input"/>. A game without a window asks nothing of the graphics library.
/// </summary>
public static class Window
{
    const string FullKey = "FullScreen", MaximizedKey = "WindowMaximized";

    /// <summary>Where the window was, how large, and how large the system showed all things at that start.</summary>
    static readonly string[] placeKeys = ["WindowX", "WindowY", "WindowWidth", "WindowHeight", "WindowScale"];
    static readonly string[] libraries = ["libX11.so.6", "libGL.so.1", "raylib"];
    static readonly List<(KeyboardKey Code, Key Name)> keysDown = [];
    static Vector2 pointer = new(float.NaN);
    static bool held;
    static float scale;
    static int pressesSeen, pressesTold; // of the left button
    static (Vector2 Start, Vector2 Size) home; // the screen on which the window has its place
    static Vector2? goal; // of the pointer, in pixels
    static string wanted; // a picture of the screen
    static Action<bool> pictured;

    public static bool IsOpen { get; private set; }

    /// <summary>The player, the system or the game has asked the program to end: everybody saves, then it does.</summary>
    public static bool Closing { get; private set; }

    /// <summary>Asked when the player closes the window. On a no it stays open, and whoever said so ends the program in his time.</summary>
    public static Func<bool> MayClose { get; set; }

    /// <summary>Covers the whole screen, as F11 does. The next start remembers it.</summary>
    public static bool IsFull
    {
        get => IsOpen && (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) || X11Window.IsCovering);
        set
        {
            if (!IsOpen || value == IsFull)
                return;
            Remember();
            Spread(value);
            Prefs.SetInt(FullKey, value ? 1 : 0);
            Prefs.Save();
        }
    }

    /// <summary>Whether the system's arrow is drawn over the game.</summary>
    public static bool ShowsPointer { get; set; } = true;

    /// <summary>Puts the hidden pointer to a place in the view, and tells whether there is one that can be put.</summary>
    public static bool PutPointer(Vector2 view)
    {
        if (!IsOpen || !Frame.HasFocus)
            return false;
        goal = Renderer.ToWindow(view * 100 + Renderer.Screen / 2);
        return true;
    }

    /// <summary>What the program is called.</summary>
    public static string Title { get; private set; } = "";

    /// <summary>How many pictures a second the window's screen shows, where that is above 60 and no multiple of it, else 0.</summary>
    internal static int OddRate
    {
        get
        {
            var screen = Raylib.GetCurrentMonitor();
            // Asked about one that has gone, the library would crash.
            var rate = Raylib.GetMonitorWidth(screen) > 0 ? Raylib.GetMonitorRefreshRate(screen) : 0;
            return rate > 60 && rate % 60 is > 1 and < 59 ? rate : 0; // one of 119.88 Hz is told as 119 by some systems
        }
    }

    internal static bool Minimized => IsOpen && Raylib.IsWindowMinimized();

    /// <summary>Ends the program after this frame, with or without a window.</summary>
    public static void Close() => Closing = true;

    /// <summary>Null when it is there, else why it is not.</summary>
    internal static string Open(string title)
    {
        if (OperatingSystem.IsLinux() && libraries.FirstOrDefault(name => !NativeLibrary.TryLoad(name, typeof(Raylib).Assembly, null, out _)) is { } missing)
            return $"The window needs {missing}, which this machine lacks.";
        if (VirtualScreen.IsNeeded && !VirtualScreen.Start())
            return "There is no display, and no Xvfb to stand in for one: apt-get install xvfb";
        if (OperatingSystem.IsLinux() && !GraphicsCheck.HasOpenGL(VirtualScreen.Guest))
            return "The game needs OpenGL 3.3, which this display does not give. The driver of the graphics card brings it; without a card, Mesa does: apt-get install libgl1-mesa-dri";
        Title = title;
        SpentMemory.GiveBack();
        Renderer.Open();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        // Without AlwaysRunWindow the library sleeps while the window is minimised, and nobody would be told.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint);
        if (OperatingSystem.IsWindows())
            GraphicsCheck.Listen();
        if (OperatingSystem.IsLinux())
            X11Window.Watch();
        Raylib.InitWindow((int)Renderer.Screen.X, (int)Renderer.Screen.Y, title);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        if (!Raylib.IsWindowReady())
            return "No window could be opened: the display has no OpenGL 3.3.";
        if (OperatingSystem.IsLinux())
            X11Window.Find((int)Renderer.Screen.X, (int)Renderer.Screen.Y);
        IsOpen = true;
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 320);
        QuickClicks.Open();
        pressesSeen = pressesTold = 0;
        FitScreen();
        Audio.Open();
        return null;
    }

    /// <summary>As the player left it.</summary>
    internal static void Restore()
    {
        if (!IsOpen)
            return;
        if (Prefs.GetInt(MaximizedKey) is > 0 and var screen)
        {
            if (Raylib.GetCurrentMonitor() != screen - 2)
                Raylib.SetWindowMonitor(screen - 2); // without effect where that has gone, or was not told
            Raylib.MaximizeWindow();
        }
        Idle(0); // F11 leads back to the place that was told last
        if (Prefs.GetInt(FullKey) != 0)
            Spread(true); // noting its place now would note one on its way
    }

    static void Spread(bool whole)
    {
        // What the library has spread, it alone takes back.
        if (!Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) && X11Window.Cover(whole))
            return;
        Raylib.ToggleBorderlessWindowed();
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow); // it would hide what the player changes to
    }

    /// <summary>Notes for the next start how the player leaves it. Spread in any way it has no place of its own: the one before counts.</summary>
    internal static void Remember()
    {
        if (!IsOpen || Minimized && OperatingSystem.IsWindows()) // there it lies far off the screen
            return;
        var isFull = IsFull;
        Prefs.SetInt(FullKey, isFull ? 1 : 0);
        if (isFull)
            return;
        // GNOME calls one maximised, too, that fills the left or the right half.
        var isMaximized = Raylib.IsWindowMaximized() && Raylib.GetScreenWidth() * 2 > ScreenOf(Raylib.GetCurrentMonitor()).Size.X;
        Prefs.SetInt(MaximizedKey, isMaximized ? 2 + Raylib.GetCurrentMonitor() : 0); // 1 was written before it told the screen
        if (isMaximized)
            return;
        var corner = Raylib.GetWindowPosition();
        float[] place = [corner.X, corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), scale];
        for (var i = 0; i < place.Length; i++)
            Prefs.SetFloat(placeKeys[i], place[i]);
    }

    /// <summary>Brings the window back whose screen was unplugged. Not every desktop does, and few for one that was spread over it then.</summary>
    internal static void Return()
    {
        if (!IsOpen || IsFull || Raylib.IsWindowMaximized()) // a spread one goes back to its place at home later
            return;
        var middle = Raylib.GetWindowPosition() + new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) / 2;
        var nearest = ScreenOf(Raylib.GetCurrentMonitor());
        if (Vector2.Clamp(middle, nearest.Start, nearest.Start + nearest.Size) == middle)
            home = nearest;
        else if (Frame.HasFocus // some desktops hide a window off the screen, but the player is at none of those
            && !Enumerable.Range(0, Raylib.GetMonitorCount()).Select(ScreenOf).Contains(home)) // else he has put it there
            FitScreen(isLost: true);
    }

    /// <summary>Gives the window a picture of the art folder as its icon, as soon as another thread has drawn it.</summary>
    internal static void SetIcon(string path)
    {
        if (Art.Read(path) is not { } facts)
            return;
        var info = new SKImageInfo((int)facts.Size.X, (int)facts.Size.Y, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        Task.Run(() =>
        {
            using var drawn = Easel.Draw(new() { Path = path, Size = facts.Size }, 1);
            var pixels = new byte[info.BytesSize];
            unsafe
            {
                fixed (byte* start = pixels)
                    drawn.PeekPixels().ReadPixels(info, (nint)start, info.RowBytes, 1, 1); // without the rim
            }
            MainThread.Post(() => SetIcon(pixels, info.Width, info.Height));
        });
    }

    /// <summary>Saves what the player sees next as PNG, and tells whether it is there.</summary>
    public static void SavePicture(string file, Action<bool> whenDone) => (wanted, pictured) = (file, whenDone);

    /// <summary>Draws one picture and shows it; a file name saves it, too.</summary>
    internal static void Draw(string shot = null)
    {
        Raylib.BeginDrawing();
        Renderer.Draw(isPatient: shot != null);
        if (shot != null)
            Renderer.SaveShot(shot);
        if (wanted != null)
        {
            var (file, whenDone) = (wanted, pictured);
            (wanted, pictured) = (null, null);
            var isSaved = Renderer.SaveShot(file);
            MainThread.Post(() => whenDone(isSaved));
        }
        // What EndDrawing does, but for its own keys: F12 would write a picture where the player stands, and Ctrl+F12 film until the memory is full.
        Rlgl.DrawRenderBatchActive();
        Raylib.SwapScreenBuffer();
        Raylib.PollInputEvents();
        ReadEvents();
    }

    /// <summary>Waits a little and hands on what the player did meanwhile.</summary>
    internal static void Idle(double seconds)
    {
        Thread.Sleep(TimeSpan.FromSeconds(seconds)); // the library's own way of waiting keeps the processor busy
        Raylib.PollInputEvents();
        ReadEvents();
    }

    internal static void Shut()
    {
        if (IsOpen)
        {
            QuickClicks.Shut();
            Renderer.Close();
            Raylib.CloseWindow();
        }
        IsOpen = false;
        Audio.Shut(); // may take a moment, which nobody need see
        VirtualScreen.End();
    }

    internal static void Reset()
    {
        Closing = false;
        MayClose = null;
    }

    static void ReadEvents()
    {
        Closing |= Raylib.WindowShouldClose() && MayClose?.Invoke() != false;
        if (Frame.HasFocus != (Raylib.IsWindowFocused() && !X11Window.IsDeaf()))
        {
            if (Frame.HasFocus && Time.Frame > 0) // before the first one it is on its way to its place
            {
                Remember();
                Prefs.Save(); // he may log out next, and the display goes before anybody is asked to end
            }
            Frame.Focus(!Frame.HasFocus);
        }

        Renderer.Fit(); // the pointer's place is told for the window as it is by now
        var at = Raylib.GetMousePosition();
        if (at != pointer)
            Input.Move(ToView(pointer = at));
        if (held != Raylib.IsMouseButtonDown(MouseButton.Left))
        {
            if (held = !held)
                Press();
            else
                Input.Release();
        }
        // A change lets go of the mouse: of a button that is down, a release outside the window would never be told.
        if (!held && ShowsPointer == Raylib.IsCursorHidden())
        {
            if (ShowsPointer)
                Raylib.ShowCursor();
            else
                Raylib.HideCursor();
        }
        if (goal is { } place && Raylib.IsCursorHidden())
            Raylib.SetMousePosition((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
        goal = null;
        // Presses that were seen the last time have had their turn above, unless they were over before.
        if (!Raylib.IsCursorOnScreen())
            pressesTold = pressesSeen;
        while (pressesTold < pressesSeen)
        {
            if (held)
                Input.Release();
            Press();
            if (!held)
                Input.Release();
        }
        pressesSeen = QuickClicks.Count();
        if (!held) // one that the X server did not tell, as beside another button, must not cost the next
            pressesTold = Math.Min(pressesTold, pressesSeen);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches)
            Input.Turn(notches);

        if (Raylib.IsMouseButtonPressed(MouseButton.Right))
            Input.PressKey(Key.RightButton);
        if (Raylib.IsMouseButtonReleased(MouseButton.Right))
            Input.ReleaseKey(Key.RightButton);
        while (Raylib.GetKeyPressed() is not 0 and var code)
        {
            if (code == (int)KeyboardKey.F11)
                IsFull = !IsFull;
            var name = Named((KeyboardKey)code);
            Input.PressKey(name);
            keysDown.Add(((KeyboardKey)code, name));
        }
        for (var i = keysDown.Count - 1; i >= 0; i--)
        {
            if (!Raylib.IsKeyUp(keysDown[i].Code))
                continue;
            Input.ReleaseKey(keysDown[i].Name);
            keysDown.RemoveAt(i);
        }
        while (Raylib.GetCharPressed() is not 0 and var rune)
            Input.Type(char.ConvertFromUtf32(rune));

        void Press()
        {
            pressesTold++;
            Input.Press(ToView(at));
        }

        static Key Named(KeyboardKey key) => key switch
        {
            KeyboardKey.KpEnter => Key.Enter,
            _ when InputField.Focused != null => (Key)key, // there the keypad writes digits
            KeyboardKey.Kp8 => Key.Up,
            KeyboardKey.Kp2 => Key.Down,
            KeyboardKey.Kp4 => Key.Left,
            KeyboardKey.Kp6 => Key.Right,
            _ => (Key)key,
        };
    }

    static unsafe void SetIcon(byte[] pixels, int width, int height)
    {
        if (!IsOpen)
            return;
        fixed (byte* start = pixels)
            Raylib.SetWindowIcon(new() { Data = start, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    /// <summary>The pixel of the player's whole screen at which a point of the view stands.</summary>
    internal static Vector2 OnScreen(Vector2 view) => Raylib.GetWindowPosition() + Renderer.ToWindow(view * 100 + Renderer.Screen / 2);

    static Vector2 ToView(Vector2 pixel) => (Renderer.ToScreen(pixel) - Renderer.Screen / 2) / 100;

    /// <summary>
    /// As the player left it, where it can be so. Else a screen that shows all things larger gets a larger window, a low one a smaller,
    /// with room for the system's bars.
    /// </summary>
    static void FitScreen(bool isLost = false)
    {
        const float Bars = 100;
        scale = OperatingSystem.IsMacOS() ? 1 : Raylib.GetWindowScaleDPI().Y; // there a window's size is scaled already
        if (!TryRemembered(out var corner, out var size))
        {
            var (start, room) = ScreenOf(Raylib.GetCurrentMonitor());
            var height = MathF.Round(Math.Min(Renderer.Screen.Y * scale, room.Y - Bars * scale));
            if (height <= 0 || height == Renderer.Screen.Y && !isLost)
                return;
            size = Renderer.Screen * (height / Renderer.Screen.Y);
            corner = start + (room - size) / 2;
        }
        Raylib.RestoreWindow(); // KDE has spread one that was too high from top to bottom
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        // The system takes a moment. Pictures are drawn for one size, so the first one had better know it.
        for (var i = 0; i < 50 && Raylib.GetRenderHeight() != (int)size.Y; i++)
            Idle(0.001);
    }

    /// <summary>False where it was on a screen that has gone, or does not fit in. One that hung over an edge comes back wholly in sight.</summary>
    static bool TryRemembered(out Vector2 corner, out Vector2 size)
    {
        var place = Array.ConvertAll(placeKeys, static key => Prefs.GetFloat(key));
        (corner, size) = (new(place[0], place[1]), new(place[2], place[3]));
        var middle = corner + size / 2;
        for (var i = 0; place[4] == scale && i < Raylib.GetMonitorCount(); i++)
        {
            var (start, room) = ScreenOf(i);
            if (Vector2.Clamp(middle, start, start + room) != middle || size.X < 1 || size.Y < 1 || size.X > room.X || size.Y >= room.Y)
                continue;
            corner = Vector2.Clamp(corner, start, start + room - size);
            return true;
        }
        return false;
    }

    static (Vector2 Start, Vector2 Size) ScreenOf(int monitor) =>
        (Raylib.GetMonitorPosition(monitor), new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor)));
}
