/*
 * Collects a frame's drawables and hands them out in drawing order. Add packs everything that
 * decides the order into one number per drawable, so Sort needs only those numbers. Sorting waits
 * until Sorted is read, and is skipped if the keys already arrived in ascending order.
 */
namespace Torvane.Engine;

/// <summary>Drawables in the order of their layer, order and place in the tree.</summary>
sealed class DrawList
{
    Drawable[] items = new Drawable[16], spareItems = new Drawable[16];
    ulong[] keys = new ulong[16], spareKeys = new ulong[16];
    int count;
    bool sorted = true;

    /// <summary>The frame it was filled for.</summary>
    public long Frame;

    public ReadOnlySpan<Drawable> Sorted
    {
        get
        {
            if (!sorted)
                Sort();
            // A view straight into the list's own array, so it holds only until the next Add or
            // Clear.
            return new(items, 0, count);
        }
    }

    public void Clear()
    {
        // Drops the references too, or the list would keep removed drawables alive.
        Array.Clear(items, 0, count);
        count = 0;
        sorted = true;
    }

    public void Add(Drawable drawable)
    {
        if (count == items.Length)
        {
            Array.Resize(ref items, count * 2);
            Array.Resize(ref keys, count * 2);
        }
        // Layer in the top 8 bits, order in the next 24, place in the low 32. The offsets make
        // negative values sort first: layer 0, order 0, place 5 gives 0x8080000000000005.
        var key = (ulong)(byte)(drawable.SortingLayer + 128) << 56 | (ulong)(uint)(Math.Clamp(drawable.Order, -0x800000, 0x7FFFFF) + 0x800000) << 32
            | (uint)drawable.place;
        sorted &= count == 0 || keys[count - 1] <= key;
        keys[count] = key;
        items[count++] = drawable;
    }

    /// <summary>Byte by byte from the last, skipping those that all keys share: two or three rounds, and no comparisons.</summary>
    void Sort()
    {
        if (spareKeys.Length < keys.Length)
        {
            spareKeys = new ulong[keys.Length];
            spareItems = new Drawable[keys.Length];
        }
        var differing = 0ul;
        for (var i = 1; i < count; i++)
            differing |= keys[i] ^ keys[0];
        Span<int> starts = stackalloc int[256];
        for (var shift = 0; shift < 64; shift += 8)
        {
            if ((differing >> shift & 0xFF) == 0)
                continue;
            starts.Clear();
            for (var i = 0; i < count; i++)
                starts[(int)(keys[i] >> shift & 0xFF)]++;
            var start = 0;
            // Turns counts into first positions: 2, 0, 3 become 0, 2, 2.
            foreach (ref var entry in starts)
                (entry, start) = (start, start + entry);
            // Walking forwards keeps entries with equal bytes in their earlier order, on which the
            // rounds for higher bytes rely.
            for (var i = 0; i < count; i++)
            {
                var to = starts[(int)(keys[i] >> shift & 0xFF)]++;
                spareKeys[to] = keys[i];
                spareItems[to] = items[i];
            }
            (keys, spareKeys) = (spareKeys, keys);
            (items, spareItems) = (spareItems, items);
        }
        Array.Clear(spareItems, 0, Math.Min(count, spareItems.Length));
        sorted = true;
    }
}
