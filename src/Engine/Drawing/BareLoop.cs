using System.Diagnostics;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>The least that drawing a picture can cost: the quads it is made of, one after the other. Benches compare with it.</summary>
sealed class BareLoop
{
    readonly record struct Quad(Texture2D Page, Rectangle Part, Rectangle To, float Turn);

    readonly Quad[] quads = Shown();

    /// <summary>
    /// How many pictures a second the game manages, and what part of this loop's speed
    /// that is. The two take turns, so that both meet the same machine and the same quads.
    /// </summary>
    /// <param name="frame">Draws a whole picture.</param>
    /// <param name="speed">What is wanted where a graphics card draws. Without one, the processor decides.</param>
    public static IEnumerable<Figure> Compare(string who, Action frame, int speed, double part)
    {
        var (made, ratio) = Compare(frame, frames: 20, rounds: 7);
        yield return new($"{who}, frames a second", made, $"at least {speed} with a graphics card; a bare loop makes {made / ratio:0} here");
        yield return new($"{who}, part of a bare loop's speed", ratio, $"at least {part}");
    }

    static (double Speed, double Ratio) Compare(Action frame, int frames, int rounds)
    {
        Speed(frame, frames);
        Speed(new BareLoop().Draw, frames);
        var speeds = new double[rounds];
        var ratios = new double[rounds];
        for (var i = 0; i < rounds; i++)
        {
            speeds[i] = Speed(frame, frames);
            ratios[i] = speeds[i] / Speed(new BareLoop().Draw, frames);
        }
        Array.Sort(speeds);
        Array.Sort(ratios);
        return (speeds[rounds / 2], ratios[rounds / 2]);
    }

    static double Speed(Action frame, int frames)
    {
        var clock = Stopwatch.StartNew();
        for (var i = 0; i < frames; i++)
            frame();
        return frames / clock.Elapsed.TotalSeconds;
    }

    void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (ref readonly var quad in quads.AsSpan())
            Raylib.DrawTexturePro(quad.Page, quad.Part, quad.To, default, quad.Turn, Raylib_cs.Color.White);
        Raylib.EndBlendMode();
        Raylib.EndDrawing();
    }

    /// <summary>All that the game would draw now.</summary>
    static Quad[] Shown()
    {
        var batch = new Batch();
        batch.Begin(default, Renderer.View / 2, Renderer.View / 2, default, []);
        foreach (var thing in Renderer.Collect().Sorted)
            if (thing is not Bloom) // it would draw at once
                thing.Draw(batch);
        var corners = batch.Waiting;
        var quads = new Quad[corners.Length / 4];
        for (var i = 0; i < quads.Length; i++)
            quads[i] = Of(batch.PageOf(i), corners.Slice(i * 4, 4));
        return quads;
    }

    /// <param name="corners">From the lower left round to the upper left.</param>
    static Quad Of(uint page, ReadOnlySpan<Batch.Corner> corners)
    {
        const int Side = AtlasPage.Side;
        Vector2 from = corners[3].Point * Side, to = corners[1].Point * Side;
        Vector2 across = corners[1].Place - corners[0].Place, up = corners[3].Place - corners[0].Place;
        var start = Renderer.Screen / 2 + corners[3].Place * new Vector2(100, -100);
        return new(
            new() { Id = page, Width = Side, Height = Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 },
            new(from, to - from), new(start, new Vector2(across.Length(), up.Length()) * 100), -MathF.Atan2(across.Y, across.X) * 180 / MathF.PI);
    }
}
