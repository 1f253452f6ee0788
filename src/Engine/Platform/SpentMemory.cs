using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>
/// Memory that pictures took while they were drawn. Linux's C library learns from the first large one to keep such memory for
/// the next, and keeps it for each thread that has ever drawn: 100 MB in an hour. Told what is large, it learns nothing.
/// </summary>
static unsafe class SpentMemory
{
    const int LargeFrom = -3, Large = 256 << 10;

    /// <summary>From now on large pieces go back to the system at once. Other libraries than that one do so by themselves, or cannot be told.</summary>
    public static void GiveBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var set))
            ((delegate* unmanaged[Cdecl]<int, int, int>)set)(LargeFrom, Large);
    }
}
