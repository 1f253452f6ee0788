/*
 * Builds the effects that are pooled by the names in their Template attributes. The four short
 * ones differ in color, picture and number of sparks, and share Burst, which makes a ring and
 * sparks that despawn by themselves. AttackBuff instead emits on and on, and is handed to a
 * WKEffectAttacher with a fade of half a second.
 */
namespace Torvane;

/// <summary>What happens to the ship in a run, seen at the ship.</summary>
static class RunEffectTemplates
{
    static readonly Look light = new() { Additive = 1 };

    [Template("Pools/RunCards")]
    static SceneObject Cards() => Burst("RunCards", Ink.Gold, "engine/star");

    [Template("Pools/RunRescue")]
    static SceneObject Rescue() => Burst("RunRescue", Ink.Danger, "engine/spark");

    [Template("Pools/RunEvaded")]
    static SceneObject Evaded() => Burst("RunEvaded", Ink.Ice, "engine/disc", sparks: 4);

    [Template("Pools/RunPerfect")]
    static SceneObject Perfect() => Burst("RunPerfect", Ink.Cyan, "engine/star");

    /// <summary>Circles the ship while it hits harder.</summary>
    [Template("Pools/AttackBuff")]
    static SceneObject AttackBuff()
    {
        Particles rising = new("effects/chevron")
        {
            Rate = 7, From = Emitter.Box(0.9f, 0.4f), Lifetime = (0.4f, 0.7f), Speed = (1.5f, 2.5f),
            Size = (0.16f, 0.3f), Look = light, Order = 12, InWorld = false,
            Colors = new Gradient(Color.White, Ink.Orange).Fade((0, 0), (0.2f, 0.9f), (1, 0)),
        };
        // The attacher and the scene object must hold the same Particles: one lists what it
        // handles, the other makes it part of the effect.
        return new("AttackBuff") { new WKEffectAttacher { pss = [rising], fadeOutDur = 0.5f }, rising };
    }

    static SceneObject Burst(string name, Color color, string picture, int sparks = 14)
    {
        // One gradient serves ring and sparks, from white to the given color while the alpha falls
        // from 0.9 to 0.
        var fading = new Gradient(Color.White, color).Fade((0, 0.9f), (1, 0));
        return new(name)
        {
            new WKAutoDespawn { lifeTime = 1 },
            new Particles("engine/ring")
            {
                Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.5f,
                Size = 3, Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Look = light, Order = 12, Colors = fading,
            },
            new SceneObject("Sparks")
            {
                new Particles(picture)
                {
                    // Sparks start within 0.05 seconds and live 0.8 at most, so they are gone by
                    // 0.85, before the despawn at 1 second. Longer lifetimes need a longer
                    // lifeTime too, or they are cut off.
                    Loop = false, Duration = 0.05f, Bursts = [new(sparks)], From = Emitter.Circle(0.3f), Speed = (2, 4.5f),
                    Drag = 3, Lifetime = (0.4f, 0.8f), Size = (0.14f, 0.34f), Look = light, Order = 13, Colors = fading,
                },
            },
        };
    }
}
