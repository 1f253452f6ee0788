/*
 * Builds the object trees for the fish companion and for the pooled bubble that it blows. Build
 * wires a portal, three marker objects and an inactive fish into a BaseCompanion, which then runs
 * the visit. Body and Bubbles are helpers for the parts that the fish are drawn with.
 */
namespace Torvane.TZScript.Gameplay.Companion;

/// <summary>The summer costume's fish, with two small ones about it. Its units are the ship's.</summary>
static class CompanionTemplates
{
    /// <summary>
    /// One Look object is shared by the spray, the rim, the rings and the bubbles, so a change made
    /// to it through one of them shows on them all.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    static Color Water => Color.Hex("#7FE9FF");

    [Template("Companion/FishSummer25")]
    static SceneObject Build()
    {
        // Made ahead of the tree because it is needed twice: as a component of the swimmer and as
        // the element that BaseCompanion steers.
        var fish = new FishSummer25
        {
            moveSpeed = 1.1f, rotationSpeed = 3,
            targetPos = [new(-130, 40), new(120, 150), new(20, -110), new(150, -40), new(-90, 190)], onIdleParticle = Bubbles(),
        };
        SceneObject start = new("Start"), end = new("End", at: new(70, 90)), away = new("Away");
        // It does not play by itself: BaseCompanion starts it when the portal opens and stops it
        // when the portal closes.
        var spray = new Particles("engine/spark")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Circle(62, 0.1f), Lifetime = 0.6f,
            Speed = -80, Size = (8, 16), InWorld = false, Look = light, Order = 1,
            Colors = new Gradient(Color.White, Water).Fade((0, 0), (0.3f, 0.9f), (1, 0)),
        };
        // The clip finds its target by name, so "Rim" must stay the same in both places.
        var portal = new SceneObject("Portal")
        {
            new SceneObject("Deep") { new SpriteRenderer("engine/disc") { Size = new(116, 116), Color = Color.Hex("#0B2A5C").Fade(0.7f), Order = 0 } },
            new SceneObject("Rim") { new SpriteRenderer("ships/shield-ring") { Size = new(150, 150), Look = light, Order = 1 } },
            new Animator { new Clip("Turn", 3, loop: true).Turn("Rim", (0, 0), (3, -360)).With(Ease.Linear) },
            new SceneObject("Spray") { spray },
        };
        // Inactive until BaseCompanion has opened the portal, placed the fish and shrunk it to
        // nothing; otherwise it would be seen before its entrance.
        var swimmer = new SceneObject("Fish", active: false)
        {
            fish, new SceneObject("Look", scale: 100) { Body(0.42f) }, new SceneObject("Bubbles", at: new(0, 40)) { fish.onIdleParticle },
        };
        // The side mirrors place and targets: -1 starts at x = -50 and visits -60, -35 and -80,
        // while 1 takes the same values on the right.
        foreach (var side in new[] { -1, 1 })
            swimmer.Add(new SceneObject("Small fish", at: new(side * 50, -50))
            {
                new FishSummer25Decor
                {
                    // Idle from the start, since BaseCompanion moves only the big fish. The
                    // targets are relative to the swimmer, so the small ones keep up with it.
                    isIdle = true, moveSpeed = 0.5f, rotationSpeed = 4, targetPos = [new(side * 60, -30), new(side * 35, -90), new(side * 80, -70)],
                },
                new SceneObject("Look", scale: 100) { Body(0.2f) },
            });
        return new("FishSummer25")
        {
            new BaseCompanion
            {
                // Start and Away get no place of their own, so the fish leaves where it came in;
                // End alone lies off to the side.
                tfSpawnPos = portal.Transform, spawnEffect = spray, baseCompanionElement = fish,
                startSpawnPos = start.Transform, endSpawnPos = end.Transform, despawnPos = away.Transform,
            },
            portal, start, end, away, swimmer,
        };
    }

    [Template("Pools/Bubble")]
    static SceneObject Bubble()
    {
        var body = new Body();
        // The order must match BubbleSummer25.Shielding = 0 and Red = 1, because Setup picks the
        // look by that index.
        SceneObject[] looks = [Look(Color.White, Water), Look(Color.Hex("#FF6A7A"), Color.Hex("#FF3A5A"))];
        return new("Bubble", Layers.Pickup)
        {
            new BubbleSummer25 { bubbles = looks, body = body }, new CircleCollider(0.34f), body,
            new SceneObject("Look") { looks },
            new Animator { new Clip("Wobble", 1.1f, loop: true).Stretch("Look", (0, 1, 1), (0.3f, 1.08f, 0.93f), (0.75f, 0.94f, 1.07f), (1.1f, 1, 1)) },
        };

        static SceneObject Look(Color skin, Color glow) => new("Kind")
        {
            new SpriteRenderer("ships/bubble") { Size = new(0.75f, 0.75f), Color = skin, Order = 6, Look = light },
            new SceneObject("Glow") { new SpriteRenderer("engine/glow") { Size = new(1.2f, 1.2f), Color = glow.Fade(0.3f), Look = light, Order = 5 } },
        };
    }

    /// <summary>
    /// The size multiplies the scale of 100 around it: 0.42 gives 42 for the big fish, 0.2 gives 20
    /// for a small one. Both clip tracks end on the values they begin with, so the loop has no
    /// jump.
    /// </summary>
    static SceneObject Body(float size) => new("Swim", scale: size)
    {
        new SceneObject("Fish") { new SpriteRenderer("effects/fish") { Order = 4 } },
        new Animator
        {
            new Clip("Swim", 0.7f, loop: true).Turn("Fish", (0, -7), (0.35f, 7), (0.7f, -7)).With(Ease.InOutSine)
                .Stretch("Fish", (0, 0.92f, 1), (0.175f, 1, 1), (0.35f, 0.92f, 1), (0.525f, 1, 1), (0.7f, 0.92f, 1)),
        },
    };

    static Particles Bubbles() => new("engine/ring")
    {
        Loop = false, PlayOnEnable = false, Duration = 0.4f, Bursts = [new(0, 2), new(0.2f, 2)],
        From = Emitter.Cone(30), Speed = (0.3f, 0.8f), Lifetime = (0.6f, 1.1f), Size = (0.08f, 0.18f),
        Look = light, Order = 6, Colors = new Gradient(Color.White, Water).Fade((0, 0.9f), (1, 0)),
    };
}
