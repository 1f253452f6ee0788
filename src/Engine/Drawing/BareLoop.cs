using System.Diagnostics;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>The least that drawing a scene's sprites can cost: their pictures, one after the other. Benches compare with it.</summary>
sealed class BareLoop
{
    readonly record struct Quad(Texture2D Page, Rectangle Part, Rectangle To, Vector2 Middle, float Turn);

    readonly Quad[] quads = [.. Scenes.FindAll<SpriteRenderer>().Where(static sprite => sprite is { Running: true, Picture.Texture: > 0, Color.A: > 0 }).Select(Of)];

    /// <summary>
    /// How many pictures a second the game manages, and what part of this loop's speed that is. The two take turns, so that both meet the same machine.
    /// </summary>
    /// <param name="frame">Draws a whole picture.</param>
    public static (double Speed, double Ratio) Compare(Action frame, int frames = 20, int rounds = 7)
    {
        Speed(frame, frames);
        var bare = new BareLoop();
        Speed(bare.Draw, frames);
        var speeds = new double[rounds];
        var ratios = new double[rounds];
        for (var i = 0; i < rounds; i++)
        {
            speeds[i] = Speed(frame, frames);
            ratios[i] = speeds[i] / Speed(bare.Draw, frames);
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
            Raylib.DrawTexturePro(quad.Page, quad.Part, quad.To, quad.Middle, quad.Turn, Raylib_cs.Color.White);
        Raylib.EndBlendMode();
        Raylib.EndDrawing();
    }

    static Quad Of(SpriteRenderer sprite)
    {
        const int Side = AtlasPage.Side;
        var picture = sprite.Picture;
        var size = (sprite.Size ?? picture.Size / SpriteRenderer.PerUnit) * Vector2.Abs(sprite.Transform.Scale) * 100;
        return new(
            new() { Id = picture.Texture, Width = Side, Height = Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 },
            new(picture.Left * Side, picture.Top * Side, picture.Width * Side, picture.Height * Side),
            new(Renderer.Screen / 2 + sprite.Transform.Position * new Vector2(100, -100), size), size / 2, -sprite.Transform.Rotation);
    }
}
