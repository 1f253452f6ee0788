/*
 * Builds the scene's explosion manager with its one named blast, and a separate blast for wet
 * targets, both through Lightning. That helper returns the component, whose Host is the finished
 * tree.
 */
namespace Torvane;

static class ExplosionManagerTemplate
{
    const int Order = 22;

    [Template("WK/ExplosionManager")]
    static SceneObject Build()
    {
        // The name is the key that WKExplosionManager.ExplodeAt looks up; under another name it
        // only logs an error.
        var lightning = Lightning("PurpleLightningExplosion", Color.Hex("#FFE6FF"), Color.Hex("#A03CFF"));
        return new("ExplosionManager")
        {
            new WKExplosionManager { playerLayer = Layers.Mask(Layers.Player), enemyLayer = Layers.Mask(Layers.Enemy), fxs = [lightning] },
            lightning.Host,
        };
    }

    /// <summary>Where lightning of the player's chains jumps onto something wet.</summary>
    [Template("Battle/WetExplosion")]
    static SceneObject Wet() => Lightning("WetExplosion", Color.Hex("#E6FFFF"), Color.Hex("#2F8FFF")).Host;

    /// <summary>A ring as wide as the blast reaches, and sparks that leap to its rim.</summary>
    static WKLiteExplosion Lightning(string name, Color inner, Color outer)
    {
        var light = new Look { Additive = 1 };
        var fading = new Gradient(inner, outer).Fade((0, 1), (0.5f, 0.8f), (1, 0));
        // Silent, because WKLiteExplosion.ExplodeAt restarts the effect when it is needed.
        Particles Part(string picture, Burst burst, Between size, float life, float from) => new(picture)
        {
            Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [burst],
            From = Emitter.Circle(), Speed = 0, Lifetime = life, Size = size, Angle = (0, 360),
            Sizes = new() { { 0, from }, { 0.3f, 0.9f }, { 1, 1 } }, Colors = fading, Look = light, Order = Order,
        };

        // Part makes still particles, so the speed of 4 to 9 has to be set afterwards.
        var sparks = Part("engine/spark", new(0, 24, 30), (0.1f, 0.2f), 0.4f, 1);
        (sparks.Speed, sparks.Drag, sparks.Stretch, sparks.FaceWay) = ((4, 9), 4, 0.08f, true);
        var ring = Part("effects/shock", new(1), 4, 0.45f, 0.2f);
        // The ring's size of 4 is twice the radius of 2, so the two must change together.
        var explosion = new WKLiteExplosion { fxExplosion = ring, radius = 2, instanceCount = 3, acExplosion = "Thunder Strike" };
        // Glow, cuts and sparks hang below the ring's own object, because WKLiteExplosion copies
        // that object to get its 3 instances. Adding explosion here also gives it the Host that
        // callers use.
        _ = new SceneObject(name)
        {
            explosion,
            new SceneObject("Blast")
            {
                ring,
                new SceneObject("Glow") { Part("engine/glow", new(1), 3.4f, 0.3f, 0.5f) },
                new SceneObject("Cuts") { Part("effects/slash", new(0, 4, 6), (2, 3.4f), 0.3f, 0.4f) },
                new SceneObject("Sparks") { sparks },
            },
        };
        return explosion;
    }
}
