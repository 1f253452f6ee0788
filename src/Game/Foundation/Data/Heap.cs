/*
 * Keeps a binary heap inside a plain list: the children of index i stand at 2i + 1 and 2i + 2, its
 * parent at (i - 1) / 2. Push and Remove repair the path they touch, while a new list or a new
 * Type reorders everything through Build. Data hands out the live list, so a change made to it
 * directly bypasses that order.
 */
namespace Torvane.Torm.Utilitys.Data;

/// <summary>Whole numbers with the largest, or the smallest, always on top.</summary>
public class Heap
{
    public enum TYPE { MAX, MIN }

    List<int> data;
    TYPE type;

    public Heap() : this([]) { }

    /// <summary>Takes the list over and orders it.</summary>
    public Heap(List<int> values) => Data = values;

    public List<int> Data
    {
        get => data;
        set
        {
            data = value;
            Build();
        }
    }

    public TYPE Type
    {
        get => type;
        set
        {
            if (type == value)
                return;
            type = value;
            Build();
        }
    }

    public int Length => data.Count;

    public void Push(int value)
    {
        data.Add(value);
        SiftUp(data.Count - 1);
    }

    /// <summary>-1 when empty.</summary>
    public int Peek() => data.Count == 0 ? -1 : data[0];

    public int Pop()
    {
        var top = Peek();
        if (data.Count > 0)
            Remove(0);
        return top;
    }

    public void Remove(int index)
    {
        // The last number fills the gap, which keeps the list dense. It may come from another
        // branch and so may have to rise: removing index 3 from 10, 5, 9, 4, 3, 8, 7 puts 7 below
        // 5.
        data[index] = data[^1];
        data.RemoveAt(data.Count - 1);
        if (index >= data.Count)
            return;
        SiftUp(index);
        SiftDown(index);
    }

    public override string ToString() => $"HEAP: {{{string.Join(", ", data)}}}";

    bool Above(int a, int b) => type == TYPE.MAX ? data[a] > data[b] : data[a] < data[b];

    void Build()
    {
        // Starts at the last index that has a child and goes backwards, so both subtrees are in
        // order before their parent sinks.
        for (var i = data.Count / 2 - 1; i >= 0; i--)
            SiftDown(i);
    }

    void SiftUp(int at)
    {
        for (int parent; at > 0 && Above(at, parent = (at - 1) / 2); at = parent)
            Swap(at, parent);
    }

    void SiftDown(int at)
    {
        while (true)
        {
            var best = at;
            for (int child = 2 * at + 1; child <= 2 * at + 2 && child < data.Count; child++)
                if (Above(child, best))
                    best = child;
            if (best == at)
                return;
            Swap(at, best);
            at = best;
        }
    }

    void Swap(int a, int b) => (data[a], data[b]) = (data[b], data[a]);
}
