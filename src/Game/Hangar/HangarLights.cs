/*
 * Builds the particle effects that the hangar shows round its ship. Upgraded, Unlocked and Evolved
 * each hand their own particles to Flash, which adds a glow, makes them play once and gives them a
 * common look. Sparkles is built by itself and keeps emitting. All of them are returned inactive,
 * and whoever holds one shows it.
 */
namespace Torvane;

/// <summary>What flashes round the hangar's ship when something has become of it. Each plays when it is shown.</summary>
static class HangarLights
{
    /// <summary>An upgrade gathers its light for so long, as its sound does, before it bursts.</summary>
    public const float Charge = 0.25f;

    static readonly Look light = new() { Additive = 1 };

    /// <summary>A level more.</summary>
    public static SceneObject Upgraded()
    {
        // Charge goes in as the delay, so the burst waits until the gathering sparks below have
        // run.
        var flash = Flash("Upgraded", Ink.Gold, Ink.Orange, Charge, Sparks(Ink.Gold, 60, 700),
            new Particles("engine/ring") { Bursts = [new(1), new(0.12f, 1)], Speed = 0, Lifetime = 0.5f, Size = 680, Sizes = new() { { 0, 0.2f }, { 1, 1 } } },
            new Particles("ui/rays") { Bursts = [new(1)], Speed = 0, Lifetime = 0.7f, Size = 760, Spin = 50, Sizes = new() { { 0, 0.5f }, { 1, 1.1f } } });
        // Added after Flash has returned, so it escapes the delay and starts at once. Sparks start
        // up to 330 out and fly inwards: at 1000 to 1300 for 0.25 seconds they cover 250 to 325,
        // which ends them near the middle as the burst begins.
        flash.Add(new Particles("engine/spark")
        {
            Loop = false, Duration = Charge, Rate = 300, From = Emitter.Circle(330, 0.7f),
            Speed = (-1300, -1000), Lifetime = Charge, Size = (20, 36), Stretch = 0.04f, FaceWay = true,
            Look = light, InWorld = false, Colors = new Gradient(Ink.Gold, Color.White).Fade((0, 0), (0.4f, 1), (1, 1)),
        });
        return flash;
    }

    /// <summary>A ship has come to the player.</summary>
    public static SceneObject Unlocked() => Flash("Unlocked", Ink.Ice, Ink.Cyan, 0, Sparks(Ink.Cyan, 90, 760),
        new Particles("ui/rays")
        {
            Bursts = [new(1)], Speed = 0, Lifetime = 1.6f, Size = 900, Spin = 40, Sizes = new() { { 0, 0.4f }, { 0.2f, 1 }, { 1, 1.1f } },
        });

    /// <summary>
    /// Three rings start 0.2 seconds apart and live 0.8 each, so the last is gone after 1.2
    /// seconds.
    /// </summary>
    public static SceneObject Evolved() => Flash("Evolved", Ink.Ice, Ink.Purple, 0, Sparks(Ink.Purple, 70, 660),
        new Particles("engine/ring")
        {
            Bursts = [new(0, 1), new(0.2f, 1), new(0.4f, 1)], Speed = 0, Lifetime = 0.8f, Size = 760, Sizes = new() { { 0, 0.1f }, { 1, 1 } },
        });

    /// <summary>Round a ship in its best skin.</summary>
    public static SceneObject Sparkles() => new("Sparkles", at: new(0, 216), active: false)
    {
        new FollowShipSkin(),
        new Particles("engine/star")
        {
            Rate = 7, From = Emitter.Circle(170), Speed = 0, Lifetime = (0.5f, 1), Size = (16, 42),
            InWorld = false, Look = light, Sizes = new() { { 0, 0 }, { 0.4f, 1 }, { 1, 0 } },
            Colors = new Gradient(Color.White, Ink.Cyan),
        },
    };

    /// <summary>
    /// Sets its own colours, which Flash therefore leaves alone.
    /// </summary>
    static Particles Sparks(Color ink, int count, float speed) => new("engine/spark")
    {
        Bursts = [new(count)], From = Emitter.Circle(70, 0.5f), Speed = (speed * 0.3f, speed),
        Drag = 2.4f, Lifetime = (0.4f, 1), Size = (14, 30), Stretch = 0.05f, FaceWay = true,
        Colors = new Gradient(Color.White, ink).Fade((0, 1), (0.6f, 0.9f), (1, 0)),
    };

    static SceneObject Flash(string name, Color middle, Color rim, float delay, params Particles[] parts)
    {
        var flash = new SceneObject(name, at: new(0, 226), active: false);
        // Loop, Delay, Look and InWorld are overwritten for every part, the glow included; setting
        // them on a part that is passed in has no effect.
        foreach (var part in parts.Append(new("engine/glow")
        {
            Bursts = [new(1)], Speed = 0, Lifetime = 0.45f, Size = 640, Colors = new Gradient(middle, rim).Fade((0, 0.8f), (1, 0)),
        }))
        {
            (part.Loop, part.Delay, part.Look, part.InWorld) = (false, delay, light, false);
            // Only for parts without colours of their own, such as the rings and rays.
            part.Colors ??= new Gradient(middle, rim).Fade((0, 1), (1, 0));
            flash.Add(part);
        }
        return flash;
    }
}
