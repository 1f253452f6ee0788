/*
 * Builds the object tree of the force kill blast: the component and its attacher at the root, the
 * charge effects under one child and the waves under another. Each Out call stores an effect in
 * the field through which WKForceKillExplosion later plays it or switches its object. No effect
 * plays on enable, so nothing shows before that component asks for it.
 */
namespace Torvane;

static class WKForceKillExplosionTemplate
{
    static readonly Look light = new() { Additive = 1 };

    [Template("WK/ForceKillExplosion")]
    static SceneObject Build()
    {
        // Made ahead of the tree, because the initializers below write into its fields.
        var blast = new WKForceKillExplosion { attacher = new() { position = true } };
        return new SceneObject("ForceKillExplosion")
        {
            blast,
            blast.attacher,
            // Light is drawn in from all sides.
            new SceneObject("Charge")
            {
                new Particles("engine/ring")
                {
                    // Each ring shrinks from 5 to 0.25 within half a second, which gives the
                    // inward pull. At 7 a second, three or four are seen together.
                    PlayOnEnable = false, Rate = 7, From = Emitter.Circle(), Lifetime = 0.5f, Speed = 0, Size = 5, InWorld = false, Order = 30, Look = light,
                    Sizes = new() { { 0, 1 }, { 1, 0.05f } },
                    Colors = new Gradient(Color.Hex("#8A4AFF"), Color.Hex("#FFE6FF")).Fade((0, 0), (0.7f, 0.8f), (1, 0)),
                }.Out(out blast.fxCharge),
                new SceneObject("Core")
                {
                    new Particles("engine/glow")
                    {
                        PlayOnEnable = false, Rate = 24, From = Emitter.Circle(0.2f), Lifetime = 0.3f,
                        Speed = 0, Size = (1.2f, 2), InWorld = false, Order = 31, Look = light,
                        Colors = new Gradient(Color.Hex("#FFD6FF"), Color.Hex("#A03AFF")).Fade((0, 0.8f), (1, 0)),
                    },
                },
            },
            new SceneObject("Blast")
            {
                Wave("engine/glow", 16, 0.7f, Color.Hex("#FFFFFF"), Color.Hex("#A03AFF")).Out(out blast.fxExplosion),
                new SceneObject("Nova") { Wave("engine/ring", 17, 0.8f, Color.Hex("#E6C8FF"), Color.Hex("#6A3AFF")).Out(out blast.fxNova) },
                new SceneObject("Halloween") { Wave("engine/ring", 17, 0.8f, Color.Hex("#FFE0A0"), Color.Hex("#FF6A1A")).Out(out blast.fxHalloween) },
            },
        };
    }

    /// <summary>
    /// A single particle that grows from a tenth to its full size, so a size of 16 starts at 1.6.
    /// Its order puts it above both charge effects.
    /// </summary>
    static Particles Wave(string picture, float size, float seconds, Color from, Color to) => new(picture)
    {
        PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = seconds, Speed = 0, Size = size, Order = 32, Look = light,
        Sizes = new() { { 0, 0.1f }, { 1, 1 } }, Colors = new Gradient(from, to).Fade((0, 1), (0.4f, 0.8f), (1, 0)),
    };
}
