using System.Numerics;
using SkiaSharp;

namespace Torvane.Engine;

/// <summary>
/// A world seen from afar, painted by code: a lit ball with a surface, clouds, air at its rim and perhaps a ring.
/// <code>new Globe { Ground = [deep, shore, land, snow], Clouds = 0.5f, Air = blue, Seed = 4 }.Picture(420)</code>
/// </summary>
public sealed record Globe
{
    // Room for the ring, and for the shine of the air without one.
    const float WithRing = 2.3f, WithAir = 1.16f;
    const float RingStart = 1.32f, RingEnd = 2.22f;

    /// <summary>Colours of the surface, from its lowest places to its highest; with bands, in their order from pole to pole.</summary>
    public Color[] Ground = [Color.Hex("#3A3F52"), Color.Hex("#8C93A8")];

    /// <summary>The light at the rim.</summary>
    public Color Air = Color.Hex("#7FC8FF");

    /// <summary>How much of it lies under white clouds, 0 to 1.</summary>
    public float Clouds;

    /// <summary>How many bands of wind run round it; 0 for firm ground.</summary>
    public float Bands;

    /// <summary>The size of its features: 1 is a few large ones.</summary>
    public float Detail = 1.6f;

    /// <summary>Light that shines out of cracks, on the night side too.</summary>
    public Color? Embers;

    public Color? Ring;

    /// <summary>Degrees by which axis and ring lean to the left.</summary>
    public float Lean = 18;

    public int Seed = 1;

    /// <summary>Where its light comes from. From the side, with a Z of 0, half of it lies in the dark, and the air shines round the other half.</summary>
    public Vector3 Sun { get; set => field = Vector3.Normalize(value); } = Vector3.Normalize(new(-0.42f, 0.72f, 0.55f));

    float Backlight => Math.Clamp(0.7f - 2 * Sun.Z, 0, 1);

    /// <summary>A picture in which the ball has a diameter; air and ring reach beyond. It takes a while to paint, so ask for it ahead.</summary>
    public Picture Picture(float diameter)
    {
        var size = MathF.Ceiling(diameter * (Ring is null ? WithAir : WithRing));
        return Atlas.Load($"globe {string.Join(' ', Ground)} {Air} {Clouds} {Bands} {Detail} {Embers} {Ring} {Lean} {Seed} {Sun} {diameter}", new(size), Paint);
    }

    SKBitmap Paint(int width, int height)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width + 2, height + 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        var target = bitmap.GetPixels();
        var stride = bitmap.RowBytes;
        var reach = Ring is null ? WithAir : WithRing;
        var noise = new Noise3(Seed);
        var pixel = 2 * reach / width;
        Parallel.For(0, height, y =>
        {
            unsafe
            {
                var row = (uint*)(target + (y + 1) * stride) + 1;
                for (var x = 0; x < width; x++)
                    row[x] = Pack(At(new Vector2((x + 0.5f) * pixel - reach, reach - (y + 0.5f) * pixel), pixel, noise));
            }
        });
        Art.RepeatEdge(bitmap);
        return bitmap;
    }

    /// <summary>The premultiplied colour at a point; the ball has radius 1.</summary>
    internal Color At(Vector2 at, float pixel, Noise3 noise)
    {
        var distance = at.Length();
        var ball = default(Color);
        var cover = Math.Clamp((1 - distance) / pixel + 0.5f, 0, 1);
        if (cover > 0)
        {
            var z = MathF.Sqrt(Math.Max(0, 1 - distance * distance));
            ball = Surface(new(at, z), noise).Times(cover);
        }
        if (cover < 1)
            ball = ball.Over(Halo(at, distance).Times(1 - cover));
        if (Ring is not { } ring)
            return ball;
        var (band, isBefore, plane) = RingAt(at, ring, noise);
        // The ball's shadow lies across the far side of the ring.
        var shade = Vector2.Dot(plane, new(Sun.X, Sun.Z)) < 0 && MathF.Abs(plane.X * Sun.Z - plane.Y * Sun.X) < 0.9f && !isBefore ? 0.25f : 1;
        band = new(band.R * shade, band.G * shade, band.B * shade, band.A);
        return isBefore ? band.Over(ball) : ball.Over(band);
    }

    Color Surface(Vector3 normal, Noise3 noise)
    {
        var p = Turn(normal);
        var light = Vector3.Dot(normal, Sun);
        var day = Paints.Rise(-0.18f, 0.75f + 0.3f * Backlight, light);

        Color ground;
        float glow = 0;
        if (Bands > 0)
        {
            var wind = noise.Layers(new Vector3(p.X * 1.2f, p.Y * 4, p.Z * 1.2f) * Detail, 5);
            var storm = noise.Layers(p * Detail * 2.4f, 4);
            ground = Ramp(0.5f + 0.5f * MathF.Sin((p.Y + wind * 0.13f) * Bands * MathF.PI + storm * 0.9f) * 0.8f + storm * 0.22f);
        }
        else
        {
            var warp = new Vector3(noise.Layers(p * Detail + new Vector3(7), 3), noise.Layers(p * Detail + new Vector3(19), 3), 0);
            var high = noise.Layers(p * Detail + warp * 0.5f, 7);
            ground = Ramp(0.5f + high * 0.95f);
            // Slopes that face the light are brighter.
            var slope = noise.Layers((p + Sun * 0.03f) * Detail + warp * 0.5f, 7) - high;
            ground = ground.Lit(1 - slope * 2.6f);
            if (Embers is not null)
                glow = Paints.Rise(0.86f, 0.99f, 1 - MathF.Abs(noise.Layers(p * Detail * 1.7f + warp, 5)) * 2.2f);
        }
        if (Clouds > 0)
        {
            var swirl = new Vector3(noise.Layers(p * 2.1f + new Vector3(31), 3), noise.Layers(p * 2.1f + new Vector3(47), 3), 0);
            var cloud = Paints.Rise(0.62f - Clouds, 1.02f - Clouds, 0.5f + noise.Layers(new Vector3(p.X, p.Y * 1.7f, p.Z) * 2.3f + swirl * 0.8f, 6));
            ground = Color.Lerp(ground, new(0.95f, 0.97f, 1), cloud * 0.88f);
        }

        var color = ground.Lit(0.025f + 1.12f * day);
        // Air thickens towards the rim, where the day reaches.
        var rim = MathF.Pow(1 - normal.Z, 2.6f);
        color = color.Plus(Air, rim * (0.1f + (1.05f + 0.6f * Backlight) * day) + 0.28f * Backlight);
        if (Backlight > 0)
            color = new(Soft(color.R), Soft(color.G), Soft(color.B));
        if (Embers is { } ember)
            color = color.Plus(ember, glow * (1.05f - 0.25f * Backlight - 0.6f * day));
        return new(Math.Min(color.R, 1), Math.Min(color.G, 1), Math.Min(color.B, 1));

        static float Soft(float light) => 1 - MathF.Exp(-1.1f * light);
    }

    Color Halo(Vector2 at, float distance)
    {
        var out01 = (distance - 1) / (WithAir - 1);
        if (out01 >= 1)
            return default;
        var day = Paints.Rise(-0.35f, 0.9f, Vector2.Dot(at / distance, new(Sun.X, Sun.Y)));
        var alpha = MathF.Pow(1 - out01, 2.8f) * (0.55f + 1.2f * Backlight) * day;
        return new(Air.R * alpha, Air.G * alpha, Air.B * alpha, alpha * 0.5f);
    }

    /// <summary>The ring at a point of the picture, and the point of its plane that is seen there.</summary>
    (Color Color, bool IsBefore, Vector2 Plane) RingAt(Vector2 at, Color ring, Noise3 noise)
    {
        const float Open = 0.26f; // how far one looks upon it
        var (sin, cos) = MathF.SinCos(Lean * MathF.PI / 180);
        var plane = new Vector2(at.X * cos + at.Y * sin, (at.Y * cos - at.X * sin) / Open);
        var radius = plane.Length();
        if (radius is < RingStart or > RingEnd)
            return default;
        var along = (radius - RingStart) / (RingEnd - RingStart);
        var dust = 0.55f + noise.Layers(new(radius * 13, 3, 5), 4) * 0.9f;
        var gap = Paints.Rise(0.015f, 0.045f, MathF.Abs(along - 0.62f));
        var alpha = Math.Clamp(dust * gap, 0.04f, 0.95f) * Paints.Rise(0, 0.08f, along) * Paints.Rise(0, 0.16f, 1 - along) * ring.A;
        return (new(ring.R * alpha, ring.G * alpha, ring.B * alpha, alpha), plane.Y < 0, plane);
    }

    Color Ramp(float at)
    {
        var place = Math.Clamp(at, 0, 0.9999f) * (Ground.Length - 1);
        var from = (int)place;
        return Color.Lerp(Ground[from], Ground[from + 1], place - from);
    }

    Vector3 Turn(Vector3 p)
    {
        var (sin, cos) = MathF.SinCos(Lean * MathF.PI / 180);
        return new(p.X * cos + p.Y * sin, p.Y * cos - p.X * sin, p.Z);
    }

    static uint Pack(Color c) =>
        (uint)(Math.Clamp(c.R, 0, 1) * 255 + 0.5f) | (uint)(Math.Clamp(c.G, 0, 1) * 255 + 0.5f) << 8
        | (uint)(Math.Clamp(c.B, 0, 1) * 255 + 0.5f) << 16 | (uint)(Math.Clamp(c.A, 0, 1) * 255 + 0.5f) << 24;
}
