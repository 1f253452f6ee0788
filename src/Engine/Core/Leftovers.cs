namespace Torvane.Engine;

/// <summary>
/// Collects what was thrown away while there is time between two frames. Left to itself the runtime
/// does so when its measure is full, which is mostly in the frame that opens a screen.
/// </summary>
static class Leftovers
{
    const long Worth = 6 << 20;

    static long seen;
    static int collections;

    public static void Collect()
    {
        var (allocated, count) = (GC.GetTotalAllocatedBytes(), GC.CollectionCount(0));
        if (count == collections && allocated - seen < Worth)
            return;
        if (count == collections)
            GC.Collect(0);
        (seen, collections) = (allocated, GC.CollectionCount(0));
    }
}
