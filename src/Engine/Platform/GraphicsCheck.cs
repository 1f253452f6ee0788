/*
 * Finds out in two separate ways whether OpenGL 3.3 can be had. HasOpenGL makes a throwaway GLX
 * context on an X11 display, with X errors swallowed meanwhile. Listen hooks raylib's log instead,
 * and Hear ends the program at a GLFW error that rules out a fitting context, so Listen has to
 * come before the window is opened.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>Tries whether a display gives the OpenGL that the window library asks for: where it does not, that library crashes.</summary>
static unsafe class GraphicsCheck
{
    const int ContextMajor = 0x2091, ContextMinor = 0x2092, ContextProfile = 0x9126, CoreProfile = 1;

    public static bool HasOpenGL(nint display)
    {
        if (display == 0)
            return false;
        // What a display refuses would end the program.
        var former = SetErrorHandler(&Ignore);
        var isThere = TryCreate(display);
        // The handler counts for the whole process, so the former one returns once the trial is
        // over.
        SetErrorHandler(former);
        return isThere;
    }

    /// <summary>In Windows the library crashes, too, but first it warns of what has gone wrong: that is the moment to tell the player.</summary>
    public static void Listen()
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        const int NoOpenGL = 0x10006, OldOpenGL = 0x10007, NoSuchPixels = 0x10009;
        // The text arrives as a format with its %i unfilled, and the error code is the first
        // argument behind it. Reading it through a plain pointer suits Windows, where a va_list is
        // one.
        if (!new string(text).StartsWith("GLFW: Error: %i", StringComparison.Ordinal) || *(int*)values is not (NoOpenGL or OldOpenGL or NoSuchPixels))
            return;
        Obstacle.Tell("The game needs OpenGL 3.3, which this display does not give. The driver of the graphics card brings it.");
        Environment.Exit(1);
    }

    static bool TryCreate(nint display)
    {
        if (QueryExtension(display, out _, out _) == 0)
            return false;
        var create = (delegate* unmanaged<nint, nint, nint, int, int*, nint>)GetAddress("glXCreateContextAttribsARB");
        var formats = ChooseFormats(display, DefaultScreen(display), null, out var count);
        if (create == null || formats == null || count == 0)
            return false;
        // Pairs of name and value, ended by 0: version 3.3, core profile.
        var wishes = stackalloc[] { ContextMajor, 3, ContextMinor, 3, ContextProfile, CoreProfile, 0 };
        var context = create(display, *formats, 0, 1, wishes);
        // X reports errors late. Waiting for the server here brings a refusal in while Ignore is
        // still set; later it would reach the former handler.
        _ = Synchronize(display, 0);
        if (context != 0)
            DestroyContext(display, context);
        // Xlib allocated the array, so XFree has to release it.
        _ = Free(formats);
        return context != 0;
    }

    /// <summary>
    /// Xlib disregards the result; returning at all is what keeps the program alive.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    [DllImport("libX11.so.6", EntryPoint = "XDefaultScreen")]
    static extern int DefaultScreen(nint display);

    [DllImport("libX11.so.6", EntryPoint = "XSync")]
    static extern int Synchronize(nint display, int discard);

    [DllImport("libX11.so.6", EntryPoint = "XFree")]
    static extern int Free(void* data);

    [DllImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    static extern delegate* unmanaged[Cdecl]<nint, nint, int> SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [DllImport("libGL.so.1", EntryPoint = "glXQueryExtension")]
    static extern int QueryExtension(nint display, out int errors, out int events);

    [DllImport("libGL.so.1", EntryPoint = "glXGetProcAddressARB")]
    static extern nint GetAddress(string name);

    [DllImport("libGL.so.1", EntryPoint = "glXChooseFBConfig")]
    static extern nint* ChooseFormats(nint display, int screen, int* wishes, out int count);

    [DllImport("libGL.so.1", EntryPoint = "glXDestroyContext")]
    static extern void DestroyContext(nint display, nint context);
}
