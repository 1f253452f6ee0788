using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>The window as an X11 desktop knows it: what the graphics library neither asks for nor tells. Elsewhere there is none.</summary>
static unsafe partial class X11Window
{
    const int KeyDown = 2, FocusIn = 9, FocusOut = 10, CreateNotify = 16, ClientMessage = 33;
    const nint KeyPress = 1, SubstructureNotify = 1 << 19, SubstructureRedirect = 1 << 20, FocusChange = 1 << 21;
    const string State = "_NET_WM_STATE", FullScreen = "_NET_WM_STATE_FULLSCREEN";
    const int ProgramBits = 21; // above them, all that one program makes has the same number
    const double Moment = 2; // seconds: a key of the desktop, as for the volume, takes the keyboard for as long as it is held

    static nint window;
    static double deafSince;

    static nint Display => VirtualScreen.Guest;

    static nint Root => XDefaultRootWindow(Display);

    /// <summary>The library does not say which window is its own. The display tells of each that is made from now on.</summary>
    public static void Watch()
    {
        _ = XSelectInput(Display, Root, SubstructureNotify);
        _ = XSync(Display, 0);
    }

    /// <summary>The first one of this size is it, unless another program has made it: an impatient player starts the game twice.</summary>
    public static void Find(int width, int height)
    {
        var made = stackalloc nint[24]; // room for any event
        var drawn = glXGetCurrentDrawable();
        _ = XSync(Display, 0);
        for (window = 0; XPending(Display) > 0;)
        {
            _ = XNextEvent(Display, made);
            if (window == 0 && *(int*)made == CreateNotify && ((int*)made)[14] == width && ((int*)made)[15] == height
                && made[5] >> ProgramBits == drawn >> ProgramBits)
                window = made[5];
        }
        _ = XSelectInput(Display, Root, 0);
        if (window != 0)
            _ = XSelectInput(Display, window, FocusChange | KeyPress);
        deafSince = double.MaxValue;
    }

    /// <summary>Whether the desktop has spread it over its whole screen, as the player may ask it to without the game.</summary>
    public static bool IsCovering => window != 0 && Lists(window, State, FullScreen);

    /// <summary>
    /// Spreads it over its whole screen, or takes it back. The library would only make it as large and keep it above all others: the desktop's bars stay
    /// over it, what the player changes to stays under it, and GNOME does not let it shrink again. False where no desktop can.
    /// </summary>
    public static bool Cover(bool whole)
    {
        if (window == 0 || !Lists(Root, "_NET_SUPPORTED", FullScreen))
            return false;
        var wish = stackalloc nint[24];
        new Span<nint>(wish, 24).Clear();
        (wish[0], wish[4], wish[5], wish[6]) = (ClientMessage, window, XInternAtom(Display, State, 0), 32);
        (wish[7], wish[8]) = (whole ? 1 : 0, XInternAtom(Display, FullScreen, 0));
        _ = XSendEvent(Display, Root, 0, SubstructureNotify | SubstructureRedirect, wish);
        _ = XSync(Display, 0);
        return true;
    }

    /// <summary>Whether another program has all keys for itself, as a locked screen does. One that arrives shows that none has.</summary>
    public static bool IsDeaf()
    {
        var next = stackalloc nint[24];
        while (window != 0 && XPending(Display) > 0)
        {
            _ = XNextEvent(Display, next);
            if (*(int*)next is KeyDown or FocusIn or FocusOut)
                deafSince = *(int*)next == FocusOut ? Uptime.Seconds : double.MaxValue;
        }
        return window != 0 && Uptime.Seconds - deafSince > Moment;
    }

    static bool Lists(nint of, string property, string name)
    {
        const int Atoms = 4, Most = 1024;
        if (XGetWindowProperty(Display, of, XInternAtom(Display, property, 0), 0, Most, 0, Atoms, out _, out _, out var count, out _, out var list) != 0)
            return false;
        var isThere = new ReadOnlySpan<nint>(list, (int)count).Contains(XInternAtom(Display, name, 0));
        _ = XFree(list);
        return isThere;
    }

    const string X11 = "libX11.so.6";

    [LibraryImport(X11)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(X11)] private static partial int XSelectInput(nint display, nint window, nint mask);
    [LibraryImport(X11)] private static partial int XSync(nint display, int discard);
    [LibraryImport(X11)] private static partial int XPending(nint display);
    [LibraryImport(X11)] private static partial int XNextEvent(nint display, nint* into);
    [LibraryImport(X11)] private static partial int XFree(nint* data);
    [LibraryImport(X11)] private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, nint* message);
    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);
    [LibraryImport(X11)]
    private static partial int XGetWindowProperty(nint display, nint window, nint property, nint from, nint most, int deletes, nint kind,
        out nint kindThere, out int bits, out nint count, out nint left, out nint* data);
    [LibraryImport("libGL.so.1")] private static partial nint glXGetCurrentDrawable();
}
