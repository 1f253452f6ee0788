namespace Torvane;

/// <summary>
/// Watches what a boss sends out. All of it ends; what is large and comes to the ship's half of the field was announced there; and an attack that comes
/// again brings what it has brought before.
/// </summary>
sealed class BossWatch(int level)
{
    const float Large = 0.6f, Near = 0.5f;
    const double Longest = 12, Remembered = 2.5;

    /// <summary>They belong to the body.</summary>
    static readonly string[] lasting = ["Edge", "FangLink", "Option", "Target"];

    /// <summary>They need no sign: one sees them fly, grow or hang there.</summary>
    static readonly string[] seenComing = ["Edge", "EngineL", "EngineR", "ForgedBlade", "FxTrapExplose", "ScytheL", "ScytheR", "Swelling"];

    /// <summary>Attacks that are only a move, or a shield.</summary>
    static readonly string[] moves = ["4 P1_S2", "8 P2_S2", "40 P2_S2", "56 P1_S4", "76 P0_S1", "76 P0_S2", "128 P0_S0", "180 P0_S1", "200 P1_S3"];

    readonly Dictionary<Collider, (double Since, double Last, Vector2 Announced)> dangers = [];
    readonly List<(double Until, Bounds Where)> signs = [];
    readonly Dictionary<string, (int Announced, int Sudden)> arrivals = [];
    readonly Dictionary<string, HashSet<string>> attacks = [];
    readonly HashSet<string> brought = [];
    readonly SortedSet<string> faults = [];

    string clip = "", attack = "";

    public string Faults =>
        string.Join("\n", faults.Concat(arrivals.Where(static one => one.Value.Sudden > Math.Max(10, one.Value.Announced / 3)).Select(static one => $"{one.Key} comes without a sign.")));

    /// <param name="colliders">All that are on.</param>
    public void Step(WKBossController boss, List<Collider> colliders)
    {
        Follow(boss?.currentClipName ?? "");
        signs.RemoveAll(static sign => sign.Until < Time.Now);
        foreach (var one in colliders)
            if (one.Host.Tag == Warnings.Tag)
            {
                signs.Add((Time.Now + Remembered, one.Bounds));
                brought.Add("a sign");
            }
        foreach (var track in Scenes.FindAll<WKSimpleLineChain>())
            for (var i = 1; i < track.nodes.Length; i++)
                signs.Add((Time.Now, new(Vector2.Min(track.nodes[i - 1].Position, track.nodes[i].Position), Vector2.Max(track.nodes[i - 1].Position, track.nodes[i].Position))));
        foreach (var one in colliders)
            if (one.Host.Tag is "Ebull" or "ShieldEnemy" && GameManager.IsInsideScreen(one.Bounds.Center))
                Look(one);
    }

    /// <summary>Compares an attack that has come to its end with those before it.</summary>
    void Follow(string now)
    {
        if (now == clip)
            return;
        clip = now;
        if (now.EndsWith("_Out", StringComparison.Ordinal))
            return;
        var isBrokenOff = now == "Die" || now.EndsWith("_In", StringComparison.Ordinal);
        if (attack != "" && !isBrokenOff && !moves.Contains($"{level} {attack}"))
        {
            if (!attacks.TryGetValue(attack, out var always))
                attacks.Add(attack, always = [.. brought]);
            always.IntersectWith(brought);
            if (always.Count == 0)
                faults.Add($"{attack} does not come the same again.");
        }
        attack = now.Contains("_S") ? now : "";
        brought.Clear();
    }

    void Look(Collider one)
    {
        var name = one.Host.Name.Replace("(Clone)", "");
        if (!dangers.TryGetValue(one, out var danger) || Time.Now - danger.Last > 0.1)
        {
            danger = (Time.Now, 0, new(float.NaN));
            brought.Add(name);
        }
        var owner = one.Host.GetEnemy(checkParent: true);
        if (owner == null && Time.Now - danger.Since > Longest && !lasting.Contains(name))
            faults.Add($"{name} does not end.");

        var (at, size) = (one.Bounds.Center, one.Bounds.Size);
        if (signs.Exists(sign => Vector2.Distance(at, Vector2.Clamp(at, sign.Where.Min, sign.Where.Max)) < Near))
            danger.Announced = at;
        dangers[one] = danger with { Last = Time.Now };
        var isLeap = clip.Contains("Jump") || clip.Contains("Leap"); // its marks have a test of their own
        if (at.Y > -1 || Math.Max(size.X, size.Y) < Large || owner is not (null or WKBaseModule) || isLeap || seenComing.Contains(name))
            return;
        var (announced, sudden) = arrivals.GetValueOrDefault(name);
        arrivals[name] = Vector2.Distance(at, danger.Announced) < Near ? (announced + 1, sudden) : (announced, sudden + 1);
    }
}
