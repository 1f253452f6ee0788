/*
 * Measures drawing thousands of sprites that all turn in every frame: first the speed, through
 * BareLoop.Compare, then the memory that a frame allocates.
 */
namespace Torvane.Engine;

static class DrawingBench
{
    const int Things = 5000, Frames = 20;

    /// <summary>Turning sprites.</summary>
    [Bench(Window = true)]
    static IEnumerable<Figure> Sprites()
    {
        var sprites = new SpriteRenderer[Things];
        for (var i = 0; i < Things; i++)
        {
            var at = new Vector2(Rand.Looks.Range(-3.4f, 3.4f), Rand.Looks.Range(-6.2f, 6.2f));
            // Orders 0 to 8 take turns, so sprites made one after another differ in order.
            sprites[i] = new SpriteRenderer("engine/star") { Order = i % 9 };
            new SceneObject("Sprite", at: at) { sprites[i] }.Place();
        }

        var frame = 0;
        void Draw()
        {
            frame++;
            for (var i = 0; i < Things; i++)
                sprites[i].Transform.LocalRotation = i + frame;
            Window.Draw();
        }

        foreach (var figure in BareLoop.Compare("5,000 sprites", Draw, speed: 80, part: 0.85))
            yield return figure;
        // Read only after the timed frames, which leaves out what the first draws allocate once.
        // The division is whole: 19 bytes over 20 frames count as 0.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            Draw();
        allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames;
        yield return new("5,000 sprites, bytes allocated a frame", allocated, "0");
    }
}
