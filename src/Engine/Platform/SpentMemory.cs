using System.Runtime.InteropServices;

namespace Torvane.Engine;

static unsafe class SpentMemory
{
    const int LargeFrom = -3, Large = 256 << 10;

    /// <summary>
    /// Linux's usual C library learns from the first large picture that is done with to keep such memory for the next, and keeps it for
    /// each thread that draws: 100 MB in an hour. Once told what is large, it gives that back at once, which costs no time that can be measured.
    /// </summary>
    public static void GiveBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var set))
            ((delegate* unmanaged[Cdecl]<int, int, int>)set)(LargeFrom, Large);
    }
}
