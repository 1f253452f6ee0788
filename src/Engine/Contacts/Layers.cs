namespace Torvane.Engine;

/// <summary>
/// The 32 layers of scene objects: their names, and the table that says which of them meet. Pairs that
/// are not in the table are never compared. The game gives its own ones names here with an extension block.
/// </summary>
public static class Layers
{
    public const int Count = 32, All = ~0;

    static readonly string[] names = new string[Count];
    static readonly int[] meets = new int[Count];

    /// <summary>Names a layer and adds those that it meets; one of the two sides has to say so.</summary>
    public static void Define(int layer, string name, params ReadOnlySpan<int> meets)
    {
        names[layer] = name;
        foreach (var other in meets)
            Meet(layer, other);
    }

    public static void Meet(int a, int b, bool meet = true)
    {
        Set(a, b);
        Set(b, a);

        void Set(int one, int other) => meets[one] = meet ? meets[one] | 1 << other : meets[one] & ~(1 << other);
    }

    public static bool DoMeet(int a, int b) => (meets[a] & 1 << b) != 0;

    /// <summary>The mask of all that a layer meets.</summary>
    public static int Meeting(int layer) => meets[layer];

    /// <summary>The layer of that name, or -1.</summary>
    public static int Find(string name) => Array.IndexOf(names, name);

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            mask |= 1 << layer;
        return mask;
    }
}
