/*
 * Gathers evidence look by look and turns it into sentences at the end. Step closes or opens an
 * attack when the boss's clip changes, then refreshes the recent signs, and then judges each
 * danger on the screen against them. What one look learns stays in the fields for the next, so one
 * instance has to see a whole fight in order. Faults is read after the last look; an empty string
 * means that nothing was found.
 */
namespace Torvane;

/// <summary>
/// Watches what a boss sends out. All of it ends; what is large and appears in the ship's half of the field, or rushes into it, was announced there; and an
/// attack mostly brings what it has brought before.
/// </summary>
sealed class BossWatch
{
    const float Large = 0.6f, Near = 0.5f, Fast = 2.5f;
    /// <summary>
    /// In seconds. A sign counts once it is older than Soonest, and is forgotten after Remembered.
    /// </summary>
    const double Longest = 12, Soonest = 0.4, Remembered = 2.5;

    /// <summary>They belong to the body.</summary>
    static readonly string[] lasting = ["Edge", "FangLink", "Option", "Target"];

    /// <summary>They need no sign: one sees them fly, grow or hang there.</summary>
    static readonly string[] seenComing =
    [
        "Bead1", "Bead2", "Bead3", "Bead4", "Edge", "EngineL", "EngineR", "ForgedBlade", "FxTrapExplose", "HandL", "HandR", "ScytheL", "ScytheR", "Swelling",
        "ThunderBall",
    ];

    /// <summary>
    /// Announced is NaN until a sign fits; a distance to NaN is below no limit, so such a danger
    /// counts as sudden.
    /// </summary>
    readonly Dictionary<Collider, (double Since, double Last, Vector2 At, Vector2 Announced)> dangers = [];
    readonly List<(double Since, Bounds Where)> signs = [];
    readonly Dictionary<string, (int Announced, int Sudden)> arrivals = [];
    readonly Dictionary<string, (int Times, Dictionary<string, int> Things)> attacks = [];
    readonly HashSet<string> brought = [];
    readonly SortedSet<string> faults = [];

    string clip = "", attack = "";

    /// <summary>
    /// Eleven sudden arrivals against two announced ones are a fault, against three they are not.
    /// An attack seen three times is one if no single thing came in at least two of them.
    /// </summary>
    public string Faults => string.Join("\n", faults
        .Concat(arrivals.Where(static one => one.Value is var (announced, sudden) && sudden > 10 && sudden > 5 * announced).Select(static one => $"{one.Key} comes without a sign."))
        .Concat(attacks.Where(static one => one.Value is var (times, things) && times > 2 && 2 * things.Values.DefaultIfEmpty().Max() <= times)
            .Select(static one => $"{one.Key} is another attack each time.")));

    /// <param name="colliders">All that are on.</param>
    public void Step(WKBossController boss, List<Collider> colliders)
    {
        // Before the looks below, so that what is new now is credited to the attack that has just
        // begun.
        Follow(boss?.currentClipName ?? "");
        signs.RemoveAll(static sign => sign.Since < Time.Now - Remembered);
        foreach (var one in colliders)
            if (one.Host.Tag == Warnings.Tag)
            {
                signs.Add((Time.Now, one.Bounds));
                brought.Add("a sign");
            }
        foreach (var track in Scenes.FindAll<WKSimpleLineChain>())
            for (var i = 1; i < track.nodes.Length; i++)
                signs.Add((Time.Now, new(Vector2.Min(track.nodes[i - 1].Position, track.nodes[i].Position), Vector2.Max(track.nodes[i - 1].Position, track.nodes[i].Position))));
        foreach (var one in colliders)
            if (one.Host.Tag is "Ebull" or "ShieldEnemy" && GameManager.IsInsideScreen(one.Bounds.Center))
                Look(one);
    }

    /// <summary>Notes what an attack has brought that has come to its end.</summary>
    void Follow(string now)
    {
        if (now == clip)
            return;
        clip = now;
        // The attack stays open during its way out, and what still appears then counts for it.
        if (now.EndsWith("_Out", StringComparison.Ordinal))
            return;
        // An attack cut short would lack things through no fault of its own, so it is not counted.
        var isBrokenOff = now == "Die" || now.EndsWith("_In", StringComparison.Ordinal);
        if (attack != "" && !isBrokenOff)
        {
            var (times, things) = attacks.GetValueOrDefault(attack, (0, []));
            attacks[attack] = (times + 1, things);
            foreach (var thing in brought)
                things[thing] = things.GetValueOrDefault(thing) + 1;
        }
        attack = now.Contains("_S") ? now : "";
        brought.Clear();
    }

    void Look(Collider one)
    {
        var (name, at, size) = (one.Host.Name.Replace("(Clone)", ""), one.Bounds.Center, one.Bounds.Size);
        // A collider unseen for more than 0.1 s is taken for a new arrival, as pooled objects come
        // back.
        var isNew = !dangers.TryGetValue(one, out var danger) || Time.Now - danger.Last > 0.1;
        if (isNew)
        {
            danger = (Time.Now, Time.Now, at, new(float.NaN));
            brought.Add(name);
        }
        var isFast = Vector2.Distance(at, danger.At) > Fast * (Time.Now - danger.Last);
        var owner = one.Host.GetEnemy(checkParent: true);
        if (owner == null && Time.Now - danger.Since > Longest && !lasting.Contains(name))
            faults.Add($"{name} does not end.");
        // Clamping gives the point of the sign's box nearest to the danger; inside the box the
        // distance is 0.
        if (signs.Exists(sign => sign.Since < Time.Now - Soonest && Vector2.Distance(at, Vector2.Clamp(at, sign.Where.Min, sign.Where.Max)) < Near))
            danger.Announced = at;
        dangers[one] = danger with { Last = Time.Now, At = at };

        var isLeap = clip.Contains("Jump") || clip.Contains("Leap"); // its marks have a test of their own
        if (!(isNew || isFast) || one.Host.InParents<WKElectroMatrix>() != null || at.Y > -1 || Math.Max(size.X, size.Y) < Large || owner is not (null or WKBaseModule) || isLeap || seenComing.Contains(name))
            return;
        var (announced, sudden) = arrivals.GetValueOrDefault(name);
        arrivals[name] = Vector2.Distance(at, danger.Announced) < Near ? (announced + 1, sudden) : (announced, sudden + 1);
    }
}
