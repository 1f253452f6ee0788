/*
 * Works out colours for a coarse grid in parallel, then blends the four grid points round each
 * pixel and adds a little grain. At gives a grid colour: it bends the coordinates with noise and
 * reads more noise there for the clouds, their bright core and the dust. Layers sums ever finer
 * Noise, whose directions Slope takes from a shuffled table that the threads only read.
 */
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// Paints deep space: dark ground, two clouds of coloured light, and dust before them. The picture joins its own upper edge.
/// </summary>
sealed class Nebula(Color ground, Color first, Color second, int seed)
{
    // The clouds are soft: worked out for every third point and smoothed between, they cost a ninth.
    const int Grid = 3;
    /// <summary>
    /// Noise cells from bottom to top in the coarsest layer; it must be whole, or the upper and
    /// lower edges would not meet.
    /// </summary>
    const int Period = 2;

    readonly byte[] order = Noise3.Shuffle(seed);

    public SKBitmap Paint(int width, int height)
    {
        // Two extra, because a pixel also reads the next point: at width 4 there are 3 columns,
        // and x = 3 reads points 1 and 2.
        int columns = width / Grid + 2, rows = height / Grid + 2;
        var points = new Color[columns * rows];
        Parallel.For(0, rows, y =>
        {
            for (var x = 0; x < columns; x++)
                points[y * columns + x] = At(x * Grid / (float)width, y * Grid / (float)height);
        });

        var bitmap = new SKBitmap(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        var target = bitmap.GetPixels();
        var stride = bitmap.RowBytes;
        Parallel.For(0, height, y =>
        {
            unsafe
            {
                var row = (uint*)(target + (y + 1) * stride) + 1;
                // Each row starts its own state, so the result does not depend on which thread
                // runs when.
                var grain = (uint)(y * 747796405 + seed);
                var down = y % Grid / (float)Grid;
                var above = y / Grid * columns;
                for (var x = 0; x < width; x++)
                {
                    var at = above + x / Grid;
                    var right = x % Grid / (float)Grid;
                    var color = Color.Lerp(Color.Lerp(points[at], points[at + 1], right),
                        Color.Lerp(points[at + columns], points[at + columns + 1], right), down);
                    row[x] = 0xFF000000 | Grain(color.R, ref grain) | Grain(color.G, ref grain) << 8 | Grain(color.B, ref grain) << 16;
                }
            }
        });
        Art.RepeatEdge(bitmap);
        return bitmap;
    }

    /// <summary>Dark colours have few steps between them; a little chance at each point hides the bands.</summary>
    static uint Grain(float part, ref uint state)
    {
        state = state * 1664525 + 1013904223;
        var chance = (state >> 16 & 0xFF) / 255f + (state >> 24) / 255f - 1;
        // The two random bytes make chance run from -1 to 1, mostly near 0. Black thus becomes 0
        // or 1, and the clamp keeps a part from spilling into its neighbour's bits.
        return (uint)Math.Clamp(part * 255 + 0.5f + chance, 0, 255);
    }

    /// <summary>The colour at a point, both ways from 0 to 1.</summary>
    Color At(float x, float y)
    {
        var u = x * Period * 0.5625f;
        var v = y * Period;
        float bendX = Layers(u + 3.1f, v, 3, 0), bendY = Layers(u, v + 1.7f, 3, 40);
        var one = Layers(u + bendX * 0.45f, v + bendY * 0.45f, 6, 80);
        var two = Layers(u - bendY * 0.5f + 5, v + bendX * 0.5f, 6, 120);
        // Factors on v must be whole to keep the join: doubled, it spans 4, two full periods.
        var dust = Layers(u * 2 + bendX, v * 2 + bendY, 5, 160);

        var light = Paints.Rise(-0.25f, 0.9f, one);
        var other = Paints.Rise(-0.2f, 0.9f, two);
        var core = Paints.Rise(0.3f, 1.1f, one);
        var veil = 1 - 0.4f * Paints.Rise(-0.2f, 0.7f, dust);
        return ground.Plus(first, light * 0.5f * veil).Plus(second, other * 0.42f * veil).Plus(Color.Lerp(first, Color.White, 0.25f), core * 0.3f * veil);
    }

    float Layers(float x, float y, int count, int shift)
    {
        var sum = 0f;
        var share = 1f;
        // The period doubles along with y, so every layer still repeats over the same height.
        for (var (layer, period) = (0, Period); layer < count; layer++, period *= 2)
        {
            sum += Noise(x, y, period, shift + layer * 7) * share;
            x *= 2;
            y *= 2;
            share *= 0.5f;
        }
        return sum * 1.15f;
    }

    /// <summary>Gradient noise that repeats upwards.</summary>
    float Noise(float x, float y, int period, int shift)
    {
        int left = (int)MathF.Floor(x), bottom = (int)MathF.Floor(y);
        float u = x - left, v = y - bottom;
        // The remainder of a negative number is negative, hence the second step: bottom -1 with
        // period 2 gives low 1 and high 0.
        int low = (bottom % period + period) % period, high = (low + 1) % period;
        float a = Slope(left, low, u, v, shift), b = Slope(left + 1, low, u - 1, v, shift);
        float c = Slope(left, high, u, v - 1, shift), d = Slope(left + 1, high, u - 1, v - 1, shift);
        float across = u * u * u * (u * (u * 6 - 15) + 10), up = v * v * v * (v * (v * 6 - 15) + 10);
        a += (b - a) * across;
        c += (d - c) * across;
        return a + (c - a) * up;
    }

    /// <summary>
    /// The factor 1.414 makes the straight directions as long as the diagonal ones.
    /// </summary>
    float Slope(int x, int y, float u, float v, int shift) => (order[(order[(x + shift) & 255] + y) & 255] & 7) switch
    {
        0 => u + v,
        1 => u - v,
        2 => v - u,
        3 => -u - v,
        4 => u * 1.414f,
        5 => v * 1.414f,
        6 => u * -1.414f,
        _ => v * -1.414f,
    };
}
