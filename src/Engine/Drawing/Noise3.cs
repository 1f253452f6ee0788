/*
 * Sums layers of gradient noise, each finer and weaker than the one before, from a table shuffled
 * once by the seed. For each layer At blends the slopes of the eight corners round the point.
 * Nothing changes after construction, and Shuffle also serves Nebula.
 */
using System.Numerics;

namespace Torvane.Engine;

/// <summary>Smooth chance in space, about -1 to 1.</summary>
sealed class Noise3(int seed)
{
    readonly byte[] order = Shuffle(seed);

    public float Layers(Vector3 at, int count)
    {
        float sum = 0, share = 0.5f;
        // Gradient noise is 0 at whole coordinates, so without the offset every layer would vanish
        // together at the origin.
        for (var layer = 0; layer < count; layer++, share *= 0.5f, at = at * 2.03f + new Vector3(11.3f))
            sum += At(at) * share;
        return sum * 1.5f;
    }

    float At(Vector3 at)
    {
        int x = (int)MathF.Floor(at.X), y = (int)MathF.Floor(at.Y), z = (int)MathF.Floor(at.Z);
        float u = at.X - x, v = at.Y - y, w = at.Z - z;
        float fu = Fade(u), fv = Fade(v), fw = Fade(w);
        var near = Mix(Mix(Slope(x, y, z, u, v, w), Slope(x + 1, y, z, u - 1, v, w), fu),
            Mix(Slope(x, y + 1, z, u, v - 1, w), Slope(x + 1, y + 1, z, u - 1, v - 1, w), fu), fv);
        var far = Mix(Mix(Slope(x, y, z + 1, u, v, w - 1), Slope(x + 1, y, z + 1, u - 1, v, w - 1), fu),
            Mix(Slope(x, y + 1, z + 1, u, v - 1, w - 1), Slope(x + 1, y + 1, z + 1, u - 1, v - 1, w - 1), fu), fv);
        return Mix(near, far, fw);
    }

    float Slope(int x, int y, int z, float u, float v, float w)
    {
        // The masks keep negative coordinates inside the table too.
        var way = order[(order[(order[x & 255] + y) & 255] + z) & 255] & 15;
        var a = way < 8 ? u : v;
        // Two axes are chosen, then bits 1 and 2 set their signs: way 6 gives u - w.
        var b = way < 4 ? v : way is 12 or 14 ? u : w;
        return ((way & 1) == 0 ? a : -a) + ((way & 2) == 0 ? b : -b);
    }

    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static float Mix(float a, float b, float t) => a + (b - a) * t;

    /// <summary>The numbers from 0 to 255 in an order that the seed gives.</summary>
    public static byte[] Shuffle(int seed)
    {
        var order = Enumerable.Range(0, 256).Select(i => (byte)i).ToArray();
        var chance = new RandomStream(seed);
        // Values only swap places, so each still occurs exactly once.
        for (var i = 255; i > 0; i--)
        {
            var other = chance.Range(0, i + 1);
            (order[i], order[other]) = (order[other], order[i]);
        }
        return order;
    }
}
