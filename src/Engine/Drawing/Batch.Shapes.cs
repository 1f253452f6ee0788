using System.Numerics;

namespace Torvane.Engine;

/// <summary>Which way a picture is filled.</summary>
public enum FillKind { Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>Pictures that stretch, repeat or show just a share of themselves.</summary>
public sealed unsafe partial class Batch
{
    /// <summary>Stretches the middle and keeps the picture's border as it is; <paramref name="scale"/> is the length of one of its units here.</summary>
    public void NineSlice(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null, float scale = 1, bool hollow = false)
    {
        var border = picture.Border;
        if (border.IsEmpty)
        {
            Quad(picture, world, min, max, tint, look);
            return;
        }
        if (look is { Glow: > 0 })
            Shine(picture, world, min, max, tint.A, look);

        var size = max - min;
        var narrow = MathF.Min(scale, MathF.Min(size.X / (border.Left + border.Right), size.Y / (border.Bottom + border.Top)));
        var x = stackalloc float[] { min.X, min.X + border.Left * narrow, max.X - border.Right * narrow, max.X };
        var y = stackalloc float[] { min.Y, min.Y + border.Bottom * narrow, max.Y - border.Top * narrow, max.Y };
        var u = stackalloc float[] { 0, border.Left / picture.Size.X, 1 - border.Right / picture.Size.X, 1 };
        var v = stackalloc float[] { 0, border.Bottom / picture.Size.Y, 1 - border.Top / picture.Size.Y, 1 };
        var paint = Mix(tint, look);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row + 1] > y[row] && !(hollow && row == 1 && column == 1))
                    Put(picture, world, new(x[column], y[row]), new(x[column + 1], y[row + 1]),
                        new(u[column], v[row]), new(u[column + 1], v[row + 1]), paint, look);
    }

    /// <summary>Repeats the picture from the lower left; <paramref name="scale"/> is the length of one of its units here.</summary>
    public void Tiled(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look = null, float scale = 1)
    {
        var tile = picture.Size * scale;
        if (tile.X <= 0 || tile.Y <= 0)
            return;
        var paint = Mix(tint, look);
        for (var y = min.Y; y < max.Y; y += tile.Y)
            for (var x = min.X; x < max.X; x += tile.X)
            {
                var end = Vector2.Min(new(x + tile.X, y + tile.Y), max);
                Put(picture, world, new(x, y), end, Vector2.Zero, (end - new Vector2(x, y)) / tile, paint, look);
            }
    }

    /// <summary>The picture as its look moves and repeats it inside the rectangle.</summary>
    void Scrolled(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look)
    {
        var paint = Mix(tint, look);
        Vector2 first = look.TextureOffset, last = first + look.TextureScale, size = (max - min) / look.TextureScale;
        for (var y = MathF.Floor(first.Y); y < last.Y; y++)
            for (var x = MathF.Floor(first.X); x < last.X; x++)
            {
                var copy = new Vector2(x, y);
                Vector2 from = Vector2.Max(copy, first), to = Vector2.Min(copy + Vector2.One, last);
                Put(picture, world, min + (from - first) * size, min + (to - first) * size, from - copy, to - copy, paint, look);
            }
    }

    /// <summary>
    /// Shows a share of the picture. <paramref name="origin"/> is where it begins: 0 left or bottom, 1 right or top; for a quarter circle the corner
    /// (0 lower left, 1 upper left, 2 upper right, 3 lower right); for a half one the side of its centre (0 bottom, 1 left, 2 top, 3 right);
    /// for a whole one the side it begins at (0 bottom, 1 right, 2 top, 3 left).
    /// </summary>
    public void Fill(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max,
        FillKind kind, float amount, int origin, bool clockwise, Color tint, Look look = null)
    {
        amount = Math.Clamp(amount, 0, 1);
        if (amount == 0)
            return;
        if (amount == 1)
        {
            Quad(picture, world, min, max, tint, look);
            return;
        }
        switch (kind)
        {
            case FillKind.Horizontal:
                Part(new(origin == 0 ? 0 : 1 - amount, 0), new(origin == 0 ? amount : 1, 1), picture, world, min, max, tint, look);
                break;
            case FillKind.Vertical:
                Part(new(0, origin == 0 ? 0 : 1 - amount), new(1, origin == 0 ? amount : 1), picture, world, min, max, tint, look);
                break;
            case FillKind.Radial90:
                var corner = new Vector2(origin > 1 ? 1 : 0, origin is 1 or 2 ? 1 : 0);
                Sweep(corner, Turned(new(0, 1), origin), 1, amount, clockwise, picture, world, min, max, tint, look);
                break;
            case FillKind.Radial180:
                var inwards = Turned(new(0, 1), origin);
                Sweep(new Vector2(0.5f) - inwards / 2, new(-inwards.Y, inwards.X), 2, amount, clockwise, picture, world, min, max, tint, look);
                break;
            default:
                var begin = Turned(new(0, -1), 4 - origin);
                Sweep(new(0.5f), begin, 4, amount, clockwise, picture, world, min, max, tint, look);
                break;
        }
    }

    void Part(Vector2 from, Vector2 to, Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look) =>
        Quad(picture, world, min + (max - min) * from, min + (max - min) * to, from, to, tint, look);

    /// <summary>A quarter turn to the right, several times.</summary>
    static Vector2 Turned(Vector2 way, int times)
    {
        for (var i = 0; i < times; i++)
            way = new(way.Y, -way.X);
        return way;
    }

    /// <summary>
    /// Fills some quarters round a point of the unit square, each as a quad. <paramref name="way"/> is the side where a clockwise sweep begins.
    /// </summary>
    void Sweep(Vector2 centre, Vector2 way, int quarters, float amount, bool clockwise,
        Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max, Color tint, Look look)
    {
        if (!clockwise)
            way = Turned(way, quarters % 4);
        for (var left = amount * quarters; left > 0; left--)
        {
            var next = clockwise ? Turned(way, 1) : Turned(way, 3);
            var first = way * Reach(centre, way);
            var second = next * Reach(centre, next);
            var angle = Math.Min(left, 1) * (MathF.PI / 2);
            var half = angle <= MathF.PI / 4;
            var end = half ? first + second * MathF.Tan(angle) : second + first * MathF.Tan(MathF.PI / 2 - angle);
            var corner = half ? end : first + second;
            Four(picture, world, At(centre), At(centre + first), At(centre + corner), At(centre + end), look);
            way = next;
        }

        Vertex At(Vector2 point) => new(min + (max - min) * point, point, tint);
    }

    /// <summary>How far the unit square goes on from a point in one of the four directions.</summary>
    static float Reach(Vector2 from, Vector2 way) =>
        way.X > 0.5f ? 1 - from.X : way.X < -0.5f ? from.X : way.Y > 0.5f ? 1 - from.Y : from.Y;
}
