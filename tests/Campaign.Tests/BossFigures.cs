namespace Torvane;

/// <summary>
/// What a boss does with each of its attacks, alone and on a quiet field, to a ship that stands still: how long each danger and each sign is there, what hits,
/// heats, cools, pulls or binds the ship, and what the boss does for itself.
/// </summary>
sealed class BossFigures
{
    const int FramesPerLook = 3;
    const double Longest = 14, Aftermath = 4;

    static readonly Vector2 place = new(0.7f, -4);
    static readonly PlayerDebuff[] debuffs = [.. Enum.GetValues<PlayerDebuff>().Where(static one => one != PlayerDebuff.NONE)];

    readonly TestGame game;
    readonly int seed;
    readonly List<Collider> colliders = [];
    readonly Dictionary<WKBaseModule, float> health = [];
    readonly SortedDictionary<string, float> figures = new(StringComparer.Ordinal);

    /// <summary>By attack and by what was seen.</summary>
    readonly SortedDictionary<string, SortedDictionary<string, float>> all = new(StringComparer.Ordinal);

    BossFigures(TestGame game, int seed) => (this.game, this.seed) = (game, seed);

    public static SortedDictionary<string, SortedDictionary<string, float>> Of(int level, int difficulty, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        BossFight.Begin(game, level, difficulty);
        WKDebug.publicLogExtra = true; // each hit is told
        Log.Written += figures.Hear;
        PlayerController.Instance.shootBanned = true;
        foreach (var company in Scenes.FindAll<BossCompany>())
            company.Host.DestroyNow(); // jets come to all of them
        figures.Meet(WKBossController.instances[0]);
        return figures.all;
    }

    void Meet(WKBossController boss)
    {
        for (var phase = 0; phase < boss.phaseShots.Length && !boss.isDead; phase++)
        {
            Watch(boss, $"P{phase}_In", () => boss.currentClipName.EndsWith("_In", StringComparison.Ordinal), 0);
            boss.actionsEnabled = false; // it changes its attack only for this test
            for (var shot = 0; shot < boss.phaseShots[phase]; shot++)
            {
                var name = WKBossController.ShotName(phase, shot);
                var begun = Time.Now;
                boss.anim.Play(name, 0);
                Watch(boss, name, () => shot == 0 ? Time.Now - begun < boss.anim.LengthOf(name) : boss.currentClipName != $"P{phase}_S0", Aftermath);
            }
            boss.actionsEnabled = true;
            boss.KillCurrentPhase(false);
        }
    }

    /// <param name="goesOn">While it does the attack.</param>
    /// <param name="after">Seconds that what it has sent out may need to end.</param>
    void Watch(WKBossController boss, string name, Func<bool> goesOn, double after)
    {
        figures.Clear();
        health.Clear();
        Rand.Seed(seed);
        var (begun, ended) = (Time.Now, double.NaN);
        for (var frame = 0; ; frame++)
        {
            Feel();
            game.Step();
            if (frame % FramesPerLook == 0)
                Look(boss);
            if (double.IsNaN(ended) && (Time.Now - begun > Longest || frame > 1 && !goesOn()))
            {
                ended = Time.Now;
                boss.anim.On = after == 0;
            }
            if (Time.Now - ended >= after)
                break;
        }
        boss.anim.On = true;
        EBull.DestroyAll();
        all[name] = new(figures, StringComparer.Ordinal);
    }

    void Hear(LogLine line)
    {
        const string Hit = "Player Die False ";
        if (line.Text.StartsWith(Hit, StringComparison.Ordinal))
            Add("hits", 1);
    }

    void Add(string what, float more) => figures[what] = figures.GetValueOrDefault(what) + more;

    /// <summary>What the last frame did to the ship, which then is as it was.</summary>
    void Feel()
    {
        var (ship, gun) = (Player.Instance, PlayerController.Instance);
        var warmer = ship._temperature - Player.TEMPERATURE_DEFAULT;
        if (warmer != 0)
            Add(warmer > 0 ? "heat" : "cold", Math.Abs(warmer));
        ship._temperature = Player.TEMPERATURE_DEFAULT;
        foreach (var debuff in debuffs)
            if (gun.HasDebuff(debuff))
            {
                Add($"{debuff}", 1);
                gun.RemoveDebuff(debuff);
            }
        if (gun.stunDur > 0)
            Add("stun", 1);
        gun.stunDur = 0;
        if (ship.gooAmount > 0)
            Add("goo", ship.gooAmount);
        ship.gooAmount = 0;
        if (Vector2.Distance(ship.Transform.Position, place) is > 0.001f and < 1 and var pulled)
            Add("pull", pulled);
        ship.Transform.Position = place;
    }

    void Look(WKBossController boss)
    {
        const float Seconds = FramesPerLook / 60f;
        colliders.Clear();
        Scenes.FindAll(colliders);
        foreach (var one in colliders)
            if (one.Running && one.Host.Tag is "Ebull" or "ShieldEnemy" or "poison" or Warnings.Tag && one.Host.Get<WKBaseModule>() == null && GameManager.IsInsideScreen(one.Bounds.Center))
                Add((one.Host.Tag == Warnings.Tag ? "sign " : "") + one.Host.Name.Replace("(Clone)", ""), Seconds);
        foreach (var track in Scenes.FindAll<WKSimpleLineChain>())
            if (track.Running)
                Add("sign " + track.Host.Name, Seconds);
        foreach (var beam in Scenes.FindAll<LineLaser>())
            if (beam.Running && (beam.mask & Layers.Mask(Layers.Player)) != 0)
                Add(beam.IsWarning ? "sign of a beam" : "beam", Seconds);
        foreach (var furrow in Scenes.FindAll<Furrow>())
            if (furrow.IsCutting)
                Add("furrow", Seconds);
        foreach (var part in boss.phaseObjects.SelectMany(static parts => parts))
        {
            if (health.TryGetValue(part, out var before) && part.hp > before)
                Add("healed", 100 * (part.hp - before) / part.maxHp);
            // It has something to heal.
            health[part] = part.hp = Math.Min(part.hp, 0.7f * part.maxHp);
            if (part.myPhase == boss.currentPhase && part.hp > 0 && (!part.enableDamage || part.blocksNormalDamage || part.hitBox is { On: false }))
                Add("guarded", Seconds);
        }
        if (boss.cloak is { isCloaked: true })
            Add("cloaked", Seconds);
        if (boss.shield is { Running: true })
            Add("shield", Seconds);
    }
}
