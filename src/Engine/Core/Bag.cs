namespace Torvane.Engine;

/// <summary>Remembers where a thing stands in each bag that holds it, so that it leaves without a search.</summary>
interface IBagged
{
    ref int Slot(int bag);
}

/// <summary>A list in order of arrival that members may leave or join while it is being walked.</summary>
sealed class Bag<T>(int slot) where T : class, IBagged
{
    T[] items = new T[16];
    int end, holes, walkers;

    /// <summary>One past the last place; read it before a walk, so that newcomers wait for the next one.</summary>
    public int End => end;

    /// <summary>The member at a place, or null where one has left.</summary>
    public T this[int place] => items[place];

    public void Add(T item)
    {
        if (end == items.Length)
        {
            if (walkers == 0 && holes > end / 4)
                Compact();
            else
                Array.Resize(ref items, end * 2);
        }
        item.Slot(slot) = end;
        items[end++] = item;
    }

    public void Remove(T item)
    {
        ref var place = ref item.Slot(slot);
        if (place < 0)
            return;
        items[place] = null;
        place = -1;
        holes++;
        if (holes == end && walkers == 0)
            end = holes = 0;
    }

    public T First()
    {
        for (var i = 0; i < end; i++)
            if (items[i] != null)
                return items[i];
        return null;
    }

    /// <summary>Between the two, places stay where they are.</summary>
    public int BeginWalk()
    {
        if (walkers++ == 0 && holes > end / 4)
            Compact();
        return end;
    }

    public void EndWalk() => walkers--;

    void Compact()
    {
        var to = 0;
        for (var from = 0; from < end; from++)
        {
            var item = items[from];
            if (item == null)
                continue;
            items[to] = item;
            item.Slot(slot) = to++;
        }
        Array.Clear(items, to, end - to);
        end = to;
        holes = 0;
    }
}
