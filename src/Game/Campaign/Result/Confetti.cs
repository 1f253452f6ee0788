/*
 * Builds, in its constructor alone, one particle system for each ink, all alike but for the
 * colour. Nothing has to be called afterwards: each throws a single burst after the delay and does
 * not loop.
 */
namespace Torvane;

/// <summary>Paper that is thrown up behind a victory and sinks down over it.</summary>
public sealed class Confetti : Element
{
    const float Delay = 0.45f;
    const int Each = 20;

    static readonly Color[] inks = [Ink.Gold, Ink.Cyan, Ink.Ice];

    public Confetti() : base("Confetti", 10, 10)
    {
        foreach (var ink in inks)
            Add(new SceneObject("Paper", transform: new RectTransform())
            {
                new Particles("ui/result/paper")
                {
                    // 20 pieces for each of three inks make 60. Unscaled time lets them fly even
                    // while the game's time stands still.
                    Loop = false, Delay = Delay, Bursts = [new(Each)], From = Emitter.Cone(58, 200),
                    Lifetime = (1.3f, 2.4f), Speed = (500, 1500), Size = (14, 30),
                    Angle = (0, 360), Spin = (-420, 420), Drag = 2.4f, Gravity = new(0, -760), StartColor = ink, OrColor = Color.White,
                    Colors = new() { { 0, Color.White }, { 0.7f, Color.White }, { 1, Color.White.Fade(0) } },
                    Sizes = new() { { 0, 0 }, { 0.08f, 1 }, { 1, 0.8f } },
                    InWorld = false, Unscaled = true,
                },
            });
    }
}
