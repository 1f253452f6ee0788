using System.Reflection;

namespace Torvane;

// Who fights a boss again on a harder difficulty finds that it has learned, and that of a clan mixes its phases. In a mission it stays as it is.
sealed partial class BossDesign
{
    const float BetweenSides = 2.6f, LongerWarning = 0.8f;

    /// <summary>What they learn: attacks that suit every build, and that one tells apart at a glance.</summary>
    static readonly Func<string, BossAttack>[] lessons =
    [
        static from => BossAttacks.Noose(from, wayOut: 120), static from => BossAttacks.Rank(from), static from => BossAttacks.Eruptions(from, 3),
        static from => BossAttacks.Verdict(from), static from => BossAttacks.Swirl(from), static from => BossAttacks.Blades(from),
    ];

    int newAttacks;

    /// <summary>
    /// One more attack on Medium and two on Hard, of kinds that this boss does not have yet. It shows them in all phases, and begins with the newest, so that
    /// nobody misses it.
    /// </summary>
    void Learn(int level, int count)
    {
        HashSet<(MethodInfo, MethodInfo)> known = [.. Phases.SelectMany(static phase => phase).SelectMany(static attack => attack.Steps).Select(Kind)];
        var first = level / LevelManager.BossEvery;
        var learned = Enumerable.Range(first, lessons.Length).Select(static number => lessons[number % lessons.Length])
            .Where(lesson => !known.Contains(Kind(lesson("")))).Take(count).ToArray();
        for (var phase = 0; phase < Phases.Length; phase++)
        {
            var attacks = Array.ConvertAll(learned, lesson => Announced(From(phase, lesson)));
            if (attacks.Length > 0 && !Array.Exists(Phases[phase], static attack => attack.IsFirst))
                attacks[^1] = attacks[^1].First();
            Phases[phase] = [.. Phases[phase], .. attacks];
        }
        newAttacks = learned.Length;

        // Before they come, its other shots have passed.
        static BossAttack Announced(BossAttack attack) => attack.Slower(attack.Warning + LongerWarning);
    }

    /// <summary>
    /// Each phase also takes in what the others do, as far as the parts for it live and it knows nothing of that kind: one more attack with every round. None
    /// that moves the boss, or calls something that only another phase has. Where little is left of it, it has learned.
    /// </summary>
    void Mix()
    {
        const int Enough = 5;
        var own = Phases.ToArray();
        for (var phase = 0; phase < own.Length; phase++)
        {
            HashSet<(MethodInfo, MethodInfo)> known = [.. own[phase].SelectMany(static attack => attack.Steps).Select(Kind)];
            List<BossAttack> more = [.. own.SelectMany(static attacks => attacks)
                .Where(attack => attack.Steps.All(step => CanPlay(step, phase)) && known.Add(Kind(attack)))];
            more.AddRange(lessons.Select(lesson => From(phase, lesson)).Where(attack => !known.Contains(Kind(attack)))
                .Take(Enough - own[phase].Length - more.Count));
            Phases[phase] =
            [
                .. own[phase], .. more.Select(static (attack, number) => attack with { IsFirst = false, Late = number + 1, Seldom = 0, Rounds = 0 }),
            ];
        }
    }

    bool CanPlay(BossAttack step, int phase) =>
        step is { Act: null, End: null, Leaps: false } && (step.PlayedBy ?? []).Append(step.From).All(name => Lives(name, phase));

    /// <summary>Whether a part, and what it hangs on, is still there when a phase begins.</summary>
    bool Lives(string name, int phase) => Array.Find(Parts, part => part.Name == name) is { } part
        && (part.IsHurt ? part.Phase >= phase : part.BurstsAt < 0 || part.BurstsAt > phase) && (part.On == null || Lives(part.On, phase));

    /// <summary>
    /// From what cannot be shot off, if it has a muzzle there and does not only wake later; else from whatever fires in that phase, one side after the other.
    /// </summary>
    BossAttack From(int phase, Func<string, BossAttack> lesson) =>
        Array.Find(Parts, part => part is { Twice: false, Muzzle: not null, IsHurt: false, BurstsAt: < 0 } && WakesAt(part.Name) <= phase) is { } part
            ? lesson(part.Name)
            : lesson(Phases[phase][0].From) with { InTurn = true, Times = 1, Between = BetweenSides };

    /// <summary>The phase in which a part first fires; 0 for one that never does.</summary>
    int WakesAt(string part) => Math.Max(0, Array.FindIndex(Phases, phase => phase.SelectMany(static attack => attack.Steps).Any(step => step.From == part)));

    static (MethodInfo, MethodInfo) Kind(BossAttack attack) => (attack.Shot?.Method, attack.Act?.Method);
}
