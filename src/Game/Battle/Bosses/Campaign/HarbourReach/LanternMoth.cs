namespace Torvane;

/// <summary>
/// The boss of level 4, and the first that anybody meets: a moth that carries its light in a lantern. It folds its wings before it throws rings, and
/// beats them for a rain of dust; without them it tears the lantern open, puts out all light but its own, and falls on whoever stands below it.
/// </summary>
static class LanternMoth
{
    /// <summary>The moth without a level, for whoever has another use for it.</summary>
    [Template("Bosses/LanternMoth")]
    static SceneObject Alone() => Design(1).Build();

    [Boss(4)]
    static BossDesign Design(int difficulty) => new("LanternMoth")
    {
        Health = 1.25f,
        Size = new(2.4f, 2.2f),
        Way = [new(0, 2.9f), new(-0.9f, 3.2f), new(0.9f, 3.2f), new(0, 2.5f)],
        Pace = 1.7f,
        Parts =
        [
            .. BodyPlans.Wings("moth-head"),
            new("Feeler", "moth-feeler", 0.24f, 0.5f, 9) { Twice = true, On = "Head", Sway = (4, 1.9f) },
        ],
        Phases =
        [
            [
                BossAttacks.Aim("Wing", ways: difficulty == 1 ? 3 : 5), BossAttacks.Ring("Head") with { Gesture = fold, Warning = 1.5f },
                BossAttacks.Dust("Wing") with { Times = 2 + difficulty },
            ],
            [BossAttacks.Whirl("Heart", arms: difficulty == 1 ? 1 : 3), Blink(difficulty), BossAttacks.Crash("Heart").Slower(1.8f) with { Late = 1 }],
        ],
    };

    /// <summary>It hides behind its wings, and throws them open.</summary>
    static readonly Gesture fold = static (posture, _, start, shot) =>
        posture.Turn("Wing", (start, 0), (Math.Max(shot - 0.6f, start + 0.2f), 56), (shot - 0.15f, 62), (shot, -10), (shot + 0.5f, 0));

    /// <summary>The light goes out, and comes back at once.</summary>
    static BossAttack Blink(int difficulty) => BossAttacks.Splinters("Heart") with
    {
        Gesture = static (posture, part, start, shot) => posture.Scale(part, (start, 1),
            (shot - 0.5f, 0.4f), (shot - 0.1f, 0.4f), (shot, 1.35f), (shot + 0.4f, 1)),
        Warning = 1.3f,
        Times = difficulty,
        Between = 1.3f,
        Arm = static () => new("Dusk")
        {
            new SpriteRenderer(60, 90, Color.Hex("#05020F")) { Order = -60 }, // it shrinks with the light
            new Animator { new Clip("Blink", 1.4f).Fade("", (0, 0), (0.6f, 0.75f), (1.25f, 0.75f), (1.35f, 0)) },
        },
    };
}
