namespace Torvane;

/// <summary>A heap of one thing, the larger the more of it there is.</summary>
public sealed class Pile : Element
{
    public const int Most = 7;

    // From back to front: across, up, size; all in shares of the height.
    static readonly (float X, float Y, float Size)[][] heaps =
    [
        [(0, 0, 0.86f)],
        [(-0.24f, -0.08f, 0.56f), (0.12f, 0.06f, 0.72f)],
        [(-0.3f, 0.06f, 0.56f), (0.3f, 0.06f, 0.56f), (0, -0.02f, 0.74f)],
        [(-0.34f, 0.04f, 0.5f), (0.34f, 0.04f, 0.5f), (0, 0.14f, 0.72f), (-0.04f, -0.22f, 0.5f)],
        [(-0.54f, -0.14f, 0.42f), (0.54f, -0.14f, 0.42f), (-0.3f, 0, 0.56f), (0.3f, 0, 0.56f), (0, 0.1f, 0.74f)],
        [(-0.56f, -0.14f, 0.42f), (0.56f, -0.14f, 0.42f), (-0.32f, 0.04f, 0.58f), (0.32f, 0.04f, 0.58f), (0, 0.16f, 0.74f), (0, -0.22f, 0.5f)],
        [(-0.66f, -0.2f, 0.36f), (0.66f, -0.2f, 0.36f), (-0.46f, -0.06f, 0.48f), (0.46f, -0.06f, 0.48f), (-0.24f, 0.06f, 0.6f), (0.24f, 0.06f, 0.6f),
            (0, 0.14f, 0.78f)],
    ];

    Pile() { }

    /// <param name="count">1 to <see cref="Most"/>; the largest shines.</param>
    public Pile(string icon, int count, float height = 110) : base("Pile", height * 1.5f, height)
    {
        if (count >= Most)
            Add(new Rays(height * 2));
        foreach (var (x, y, size) in heaps[Math.Clamp(count, 1, Most) - 1])
            Add(new Icon(icon, height * size).At(x * height, y * height));
    }
}
