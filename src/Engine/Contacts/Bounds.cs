/*
 * Keeps only two corners and derives the rest; rectangles that share just an edge or a corner
 * overlap.
 */
namespace Torvane.Engine;

/// <summary>An upright rectangle in the world.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    public Vector2 Center => (Min + Max) / 2;

    public Vector2 Size => Max - Min;

    public bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;
}
