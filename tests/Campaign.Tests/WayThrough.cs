using System.Numerics;

namespace Torvane;

/// <summary>
/// All the places where a ship could be by now that has lived so far: those reach out as fast as a finger goes, and whatever kills wipes
/// them out. While some are left there was a way through.
/// </summary>
sealed class WayThrough
{
    const float Cell = 0.125f, Ship = 0.14f, Speed = 3, Left = -3.4f, Bottom = -6;
    const int Columns = 55, Rows = 44, FramesPerStep = 3;

    const ulong All = (1UL << Rows) - 1;

    /// <summary>All that there were at the last look.</summary>
    public readonly List<Collider> colliders = [];

    /// <summary>Each has a bit for each of its rows.</summary>
    ulong[] columns = [.. Enumerable.Repeat(All, Columns)];

    int frames;

    /// <summary>The share of all places.</summary>
    public float Room { get; private set; } = 1;

    /// <summary>Answers whether it has looked, which it does not in each frame.</summary>
    public bool Step()
    {
        if (++frames % FramesPerStep != 0)
            return false;
        for (var reach = Speed * FramesPerStep / 60; reach > Cell / 2; reach -= Cell)
            Grow();
        colliders.Clear();
        Scenes.FindAll(colliders);
        foreach (var collider in colliders)
            if (collider.Host.Tag is "Ebull" or "ShieldEnemy" && collider.Host.InParents<Player>() == null)
                Wipe(collider);
        Room = columns.Sum(BitOperations.PopCount) / (float)(Columns * Rows);
        return true;
    }

    void Grow()
    {
        var grown = new ulong[Columns];
        for (var x = 0; x < Columns; x++)
        {
            var near = columns[x] | columns[Math.Max(x - 1, 0)] | columns[Math.Min(x + 1, Columns - 1)];
            grown[x] = (near | near << 1 | near >> 1) & All;
        }
        columns = grown;
    }

    /// <summary>A little more than it touches.</summary>
    void Wipe(Collider deadly)
    {
        var bounds = deadly.Bounds;
        var middle = bounds.Center;
        var radius = (bounds.Max - bounds.Min) / 2 + new Vector2(Ship);
        int from = Column(middle.X - radius.X), to = Column(middle.X + radius.X), low = Row(middle.Y - radius.Y), high = Row(middle.Y + radius.Y);
        for (var x = Math.Max(from, 0); x <= Math.Min(to, Columns - 1); x++)
            for (var y = Math.Max(low, 0); y <= Math.Min(high, Rows - 1); y++)
                if ((columns[x] >> y & 1) != 0 && deadly.Contains(new(Left + x * Cell, Bottom + y * Cell), Ship))
                    columns[x] &= ~(1UL << y);
    }

    static int Column(float x) => (int)MathF.Round((x - Left) / Cell);

    static int Row(float y) => (int)MathF.Round((y - Bottom) / Cell);
}
