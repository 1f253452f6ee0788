/*
 * Builds the pooled shells that burst at a target instead of flying to it. Each template picks a
 * shell class, radius, colour and splinter picture, and the generic Build wires bullet, collider,
 * effects and trails into the fields that InstantShell uses. After that InstantShell.Fire runs the
 * shell: trails first, then the jump, the burst and the return to the pool.
 */
namespace Torvane;

/// <summary>The shells of evolved ships and of their escorts.</summary>
static class ShellTemplates
{
    static readonly Look light = new() { Additive = 1 };

    static Color Ice => Color.Hex("#9CE4FF");

    static Color White => Color.Hex("#F2FDFF");

    static Color Blue => Color.Hex("#3D8BFF");

    /// <summary>
    /// The digit at the end is the evolve level, 0 to 2, that WKEvolve3Drone.LaunchShell appends,
    /// so these names must stay in step with it.
    /// </summary>
    [Template("Pools/BullPlayer_3Evolve0")]
    static SceneObject Escort0() => Build<WKEvolveBull3>("BullPlayer_3Evolve0", 0.7f, Blue, "engine/spark");

    [Template("Pools/BullPlayer_3Evolve1")]
    static SceneObject Escort1() => Build<WKEvolveBull3>("BullPlayer_3Evolve1", 0.85f, Blue, "engine/spark");

    [Template("Pools/BullPlayer_3Evolve2")]
    static SceneObject Escort2() => Build<WKEvolveBull3>("BullPlayer_3Evolve2", 1, Blue, "engine/spark");

    [Template("Pools/BullPlayer_11Evolve")]
    static SceneObject Frost() => Build<BulletEvolve11Ice>("BullPlayer_11Evolve", 0.9f, Ice, "engine/star");

    [Template("Pools/BullPlayer_7Evolve")]
    static SceneObject EvolvedShip7() => Build<WKEvolveBull7Explosion>("BullPlayer_7Evolve", 1.1f, Ice, "engine/star", trails: 2);

    static SceneObject Build<T>(string name, float radius, Color color, string splinter, int trails = 1) where T : InstantShell, new()
    {
        // Neither a hit nor the edge of the screen may end the bullet, since InstantShell despawns
        // the whole shell when its time is over.
        var bullet = new BulletController { hasSpriteRenderer = false, destroyedOnHit = false, destroyOffScreen = false, damageType = DamageType.Explosion };
        // Starts off, so that nothing is hurt on the way; Explode turns it on and Fly off again.
        var circle = new CircleCollider(radius) { On = false };
        // Slightly wider than the burst: radius 1 gives a ring of 2.2 against a circle 2 across,
        // opening from a fifth of that size.
        var ring = Once("engine/ring", 1, 2.2f * radius, 0.35f, color);
        ring.Sizes = new() { { 0, 0.2f }, { 1, 1 } };
        var splinters = Once(splinter, 14, 0.3f, 0.6f, color);
        (splinters.From, splinters.Speed, splinters.Drag) = (Emitter.Circle(0.1f), (1, 5 * radius), 3);
        (splinters.Size, splinters.Angle) = ((0.12f, 0.34f), (0, 360));
        var shell = new T { bulletCtrl = bullet, col = circle, psExplosion = ring, trails = [.. Enumerable.Range(0, trails).Select(_ => Trail(color))] };
        var host = new SceneObject(name)
        {
            shell, ring, new SceneObject("Flash") { Once("engine/glow", 1, 2.4f * radius, 0.2f, color) }, new SceneObject("Splinters") { splinters },
            new SceneObject("Area", Layers.PlayerBullet, tag: "bull") { bullet, circle, new Body() },
        };
        // Each trail has an object of its own, because Fly places them one by one at StartOf and
        // later pulls them to the shell's centre.
        foreach (var trail in shell.trails)
            host.Add(new SceneObject("Trail") { trail });
        return host;
    }

    /// <summary>
    /// Emits by distance, so the jump itself draws the streak: at 9 for each unit, a way of 5 units
    /// leaves about 45 glows.
    /// </summary>
    static Particles Trail(Color color) => new("engine/glow")
    {
        Loop = false, PlayOnEnable = false, Duration = 0.1f, RateOverDistance = 9, From = Emitter.Circle(0.03f),
        Speed = 0, Lifetime = (0.12f, 0.3f), Size = (0.16f, 0.3f), Look = light, Order = 3,
        Colors = new Gradient(White, color).Fade((0, 0.9f), (1, 0)),
    };

    static Particles Once(string picture, int count, float size, float seconds, Color color) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(count)],
        From = Emitter.Circle(), Speed = 0, Lifetime = seconds, Size = size, Look = light, Order = 5,
        Colors = new Gradient(White, color).Fade((0, 1), (1, 0)),
    };
}
