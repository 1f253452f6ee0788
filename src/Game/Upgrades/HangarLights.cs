/*
 * Builds one-shot particle effects for a level gained, a ship unlocked and a ship evolved. Each
 * public method hands Flash two particle systems of its own; Flash adds a central glow and returns
 * the whole as an inactive object, which the caller has to activate.
 */
namespace Torvane;

/// <summary>What flashes round the hangar's ship when something has become of it. Each plays when it is shown.</summary>
static class HangarLights
{
    static readonly Look light = new() { Additive = 1 };

    /// <summary>A level more.</summary>
    public static SceneObject Upgraded() => Flash("Upgraded", Ink.Gold, Ink.Orange,
        Sparks(Ink.Gold, 44, 560), new Particles("engine/ring") { Loop = false, Bursts = [new(1), new(0.12f, 1)], Speed = 0, Lifetime = 0.5f, Size = 620, Sizes = new() { { 0, 0.2f }, { 1, 1 } } });

    /// <summary>A ship has come to the player.</summary>
    public static SceneObject Unlocked() => Flash("Unlocked", Ink.Ice, Ink.Cyan,
        Sparks(Ink.Cyan, 90, 760), new Particles("ui/rays") { Loop = false, Bursts = [new(1)], Speed = 0, Lifetime = 1.6f, Size = 900, Spin = 40, Sizes = new() { { 0, 0.4f }, { 0.2f, 1 }, { 1, 1.1f } } });

    /// <summary>
    /// The rings start at 0, 0.2 and 0.4 seconds and live for 0.8, so the last is gone after 1.2.
    /// </summary>
    public static SceneObject Evolved() => Flash("Evolved", Ink.Ice, Ink.Purple,
        Sparks(Ink.Purple, 70, 660), new Particles("engine/ring") { Loop = false, Bursts = [new(0, 1), new(0.2f, 1), new(0.4f, 1)], Speed = 0, Lifetime = 0.8f, Size = 760, Sizes = new() { { 0, 0.1f }, { 1, 1 } } });

    /// <summary>
    /// Speeds spread from 30 percent of the given one up to all of it: 560 gives 168 to 560.
    /// </summary>
    static Particles Sparks(Color ink, int count, float speed) => new("engine/spark")
    {
        Loop = false, Bursts = [new(count)], From = Emitter.Circle(70, 0.5f), Speed = (speed * 0.3f, speed), Drag = 2.4f, Lifetime = (0.4f, 1), Size = (14, 30), Stretch = 0.05f, FaceWay = true,
        Colors = new Gradient(Color.White, ink).Fade((0, 1), (0.6f, 0.9f), (1, 0)),
    };

    static SceneObject Flash(string name, Color middle, Color rim, params Particles[] parts)
    {
        var flash = new SceneObject(name, at: new(0, 236), active: false)
        {
            new Particles("engine/glow") { Loop = false, Bursts = [new(1)], Speed = 0, Lifetime = 0.45f, Size = 640, Look = light, InWorld = false, Colors = new Gradient(middle, rim).Fade((0, 0.8f), (1, 0)) },
        };
        foreach (var part in parts)
        {
            // Replaces any look that the part came with, so that all of them add their light.
            part.Look = light;
            part.InWorld = false;
            // Sparks brings a gradient and keeps it; the rings and rays have none and take the
            // colours of the flash.
            part.Colors ??= new Gradient(middle, rim).Fade((0, 1), (1, 0));
            flash.Add(part);
        }
        return flash;
    }
}
