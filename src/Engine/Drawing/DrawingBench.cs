using System.Diagnostics;
using Raylib_cs;

namespace Torvane.Engine;

static class DrawingBench
{
    const int Things = 5000, Frames = 20, Rounds = 7;

    /// <summary>Turning sprites, drawn by the engine and by a bare loop in turns, so that both meet the same machine.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Sprites()
    {
        var sprites = new SpriteRenderer[Things];
        for (var i = 0; i < Things; i++)
        {
            var at = new Vector2(Rand.Looks.Range(-3.4f, 3.4f), Rand.Looks.Range(-6.2f, 6.2f));
            sprites[i] = new SpriteRenderer("engine/star") { Order = i % 9 };
            new SceneObject("Sprite", at: at) { sprites[i] }.Place();
        }

        double Run(Action<int> draw)
        {
            var clock = Stopwatch.StartNew();
            for (var frame = 0; frame < Frames; frame++)
            {
                Raylib.BeginDrawing();
                draw(frame);
                Raylib.EndDrawing();
            }
            return Frames / clock.Elapsed.TotalSeconds;
        }

        void Engine(int frame)
        {
            for (var i = 0; i < Things; i++)
                sprites[i].Transform.LocalRotation = i + frame;
            Renderer.Draw();
        }

        void Bare(int frame) => BareLoop.Draw(sprites);

        Run(Engine);
        Run(Bare);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        Run(Engine);
        allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames;
        var speeds = new double[Rounds];
        var ratios = new double[Rounds];
        for (var i = 0; i < Rounds; i++)
        {
            speeds[i] = Run(Engine);
            ratios[i] = speeds[i] / Run(Bare);
        }
        Array.Sort(speeds);
        Array.Sort(ratios);
        yield return new("5,000 sprites, frames a second", speeds[Rounds / 2], "at least 80 with nothing beside it");
        yield return new("5,000 sprites, part of a bare loop's speed", ratios[Rounds / 2], "at least 0.85");
        yield return new("5,000 sprites, bytes allocated a frame", allocated, "0");
    }
}
