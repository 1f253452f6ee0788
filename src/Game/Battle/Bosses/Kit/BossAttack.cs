namespace Torvane;

/// <summary>
/// One attack: a posture and a light that announce it, the shot, and the way back to rest. <see cref="BossAttacks"/> has those that everybody
/// may use; "with" changes one for a boss.
/// </summary>
/// <param name="From">The part that fires. Two of them fire together, or in turn.</param>
/// <param name="Shot">Makes its gun; nothing for an attack that only acts.</param>
sealed record BossAttack(string From, Func<QorBaseShot> Shot)
{
    public Gesture Gesture { get; init; } = Gestures.Rear;

    /// <summary>Seconds from its first sign to the shot.</summary>
    public float Warning { get; init; } = 1.1f;

    /// <summary>Seconds that its gun fires.</summary>
    public float Lasts { get; init; } = 0.3f;

    /// <summary>Seconds of peace after it.</summary>
    public float Rest { get; init; } = 1.3f;

    public int Times { get; init; } = 1;
    public float Between { get; init; } = 0.9f;
    public bool InTurn { get; init; }

    /// <summary>A weapon in place of a shot: it lies at the muzzle, and is shown from its first sign until the end.</summary>
    public Func<SceneObject> Arm { get; init; }

    /// <summary>What happens beside the shot, or in its place.</summary>
    public Action<WKAnimEvent> Act { get; init; }

    /// <summary>What happens when it is over.</summary>
    public Action<WKAnimEvent> End { get; init; }

    /// <summary>It ends in a jump at the ship, and fires where it lands.</summary>
    public bool Leaps { get; init; }

    /// <summary>It curls up for that, and rolls.</summary>
    public bool Rolls { get; init; }

    /// <summary>The parts that play it. When the last of them has fallen it is lost; nothing means <see cref="From"/>.</summary>
    public string[] PlayedBy { get; init; }

    /// <summary>It begins each round of its phase's attacks; all others come by lot.</summary>
    public bool IsFirst { get; init; }

    /// <summary>Rounds without it: before its first one, and after each with it.</summary>
    public int Late { get; init; }
    public int Seldom { get; init; }

    /// <summary>Rounds that may have it; 0 for all.</summary>
    public int Rounds { get; init; }

    /// <summary>Follows at once, as part of the same attack.</summary>
    public BossAttack Next { get; init; }

    public IEnumerable<BossAttack> Steps
    {
        get
        {
            for (var step = this; step != null; step = step.Next)
                yield return step;
        }
    }

    public BossAttack Then(BossAttack next) => this with { Next = Next?.Then(next) ?? next };

    public BossAttack First() => this with { IsFirst = true };

    /// <summary>The same shot, with another bullet.</summary>
    public BossAttack Of(Template bullet) => this with
    {
        Shot = () =>
        {
            var shot = Shot();
            shot._BulletPrefab = bullet;
            return shot;
        },
    };

    public BossAttack Slower(float warning) => this with { Warning = warning };

    public BossAttack Again(int times, float between) => this with { Times = times, Between = between };
}
