/*
 * Counts left-button presses over a connection to the X server of its own. Open asks the server
 * for raw presses, Count takes in what has arrived since and returns the running total, and Shut
 * hangs up. Window calls Count once per round of input and compares totals, so a press that began
 * and ended between two rounds still shows. All share static fields without a lock, so the calls
 * belong on one thread.
 */
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>
/// The graphics library only knows whether a mouse button is down when it is asked, which a touchpad's tap between two pictures never is.
/// The X server tells of each press, whoever else hears it. Elsewhere so short a click stays unseen.
/// </summary>
static unsafe partial class QuickClicks
{
    const int AllMasterDevices = 1, GenericEvent = 35, RawButtonPress = 15, LeftButton = 1;

    /// <summary>
    /// Length counts bytes, not events: the 4 used here have room for the kinds 0 to 31.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    /// <summary>The start of every event of an extension, and of its data.</summary>
    [StructLayout(LayoutKind.Sequential)]
    struct ExtensionEvent
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Cookie;
        public RawPress* Data;
    }

    /// <summary>
    /// Laid over the library's own memory, so order and widths must match its header; fields after
    /// the last one needed can be left out.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    struct RawPress
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public nuint Time;
        public int Device, Source, Button;
    }

    /// <summary>
    /// 0 means nobody listens: Count then makes no call to X and returns the total as it stands.
    /// </summary>
    static nint display;
    static int extension, presses;

    public static void Open()
    {
        presses = 0;
        try
        {
            display = XOpenDisplay(0);
            int major = 2, minor = 0;
            if (display == 0 || XQueryExtension(display, "XInputExtension", out extension, out _, out _) == 0
                || XIQueryVersion(display, ref major, ref minor) != 0)
            {
                Shut();
                return;
            }
            var bits = stackalloc byte[4];
            // One bit per kind: 15 / 8 picks byte 1, and 15 % 8 shifts by 7, which sets it to 128.
            bits[RawButtonPress / 8] = 1 << RawButtonPress % 8;
            // Raw events are told only to those who select them on a root window.
            XISelectEvents(display, XDefaultRootWindow(display), new EventMask { Device = AllMasterDevices, Length = 4, Bits = bits }, 1);
            XFlush(display);
        }
        catch (DllNotFoundException)
        {
            // The second library may be the one missing, with the connection already open, so it
            // is closed here.
            Shut();
        }
    }

    /// <summary>How often the left button has gone down so far, wherever on the screen.</summary>
    public static int Count()
    {
        var space = stackalloc nint[24]; // of any event
        // XNextEvent waits when the queue is empty, which would halt the game; XPending is asked
        // first.
        while (display != 0 && XPending(display) > 0)
        {
            XNextEvent(display, space);
            var next = (ExtensionEvent*)space;
            // Other extensions share the type 35, hence the second test. Data is filled only once
            // XGetEventData succeeds, and only then must it be freed.
            if (next->Type != GenericEvent || next->Extension != extension || XGetEventData(display, next) == 0)
                continue;
            if (next->Kind == RawButtonPress && next->Data->Button == LeftButton)
                presses++;
            XFreeEventData(display, next);
        }
        return presses;
    }

    public static void Shut()
    {
        if (display != 0)
            XCloseDisplay(display);
        display = 0;
    }

    /// <summary>
    /// Each library is looked up at the first call into it, so a lack surfaces inside Open's try.
    /// </summary>
    const string X11 = "libX11.so.6", Xi = "libXi.so.6";

    [LibraryImport(X11)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(X11)] private static partial int XCloseDisplay(nint display);
    [LibraryImport(X11)] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport(X11)] private static partial int XFlush(nint display);
    [LibraryImport(X11)] private static partial int XPending(nint display);
    [LibraryImport(X11)] private static partial int XNextEvent(nint display, nint* into);
    [LibraryImport(X11)] private static partial int XGetEventData(nint display, ExtensionEvent* of);
    [LibraryImport(X11)] private static partial void XFreeEventData(nint display, ExtensionEvent* of);
    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);
    [LibraryImport(Xi)] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport(Xi)] private static partial int XISelectEvents(nint display, nuint window, in EventMask mask, int masks);
}
