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
    readonly Dictionary<Enemy, float> health = [];
    readonly Dictionary<EBull, Vector2> fresh = [];
    HashSet<EBull> shots = [], before = [];
    readonly SortedDictionary<string, float> figures = new(StringComparer.Ordinal);

    /// <summary>By attack and by what was seen.</summary>
    readonly SortedDictionary<string, SortedDictionary<string, float>> all = new(StringComparer.Ordinal);

    WKBossController boss; // nothing for one without phases

    BossFigures(TestGame game, int seed) => (this.game, this.seed) = (game, seed);

    public static SortedDictionary<string, SortedDictionary<string, float>> Of(int level, int difficulty, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        BossFight.Begin(game, level, difficulty);
        figures.Prepare();
        if (Scenes.Find<BossMagePunk>() is { } magician)
            figures.Meet(magician);
        else
            figures.Meet(WKBossController.instances[0]);
        return figures.all;
    }

    /// <summary>One of the twenty mini-bosses. Its tricks come by lot.</summary>
    public static SortedDictionary<string, SortedDictionary<string, float>> OfSmall(int number, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (LevelManager.FirstMiniBoss + number, 1);
        game.Load("BossCampaign");
        game.Step(2);
        figures.Prepare();
        figures.Watch("all", static () => false, after: 30);
        return figures.all;
    }

    void Prepare()
    {
        Player.Instance.canDie = false;
        WKDebug.publicLogExtra = true; // each hit is told
        Log.Written += Hear;
        PlayerController.Instance.shootBanned = true;
        foreach (var company in Scenes.FindAll<BossCompany>())
            company.Host.DestroyNow(); // jets come to all of them
    }

    void Meet(BossMagePunk magician)
    {
        Watch("first shape", static () => false, after: 40);
        magician.enemy.hp = magician.changePhaseRatio * magician.enemy.maxHp;
        Watch("second shape", static () => false, after: 40);
    }

    void Meet(WKBossController met)
    {
        boss = met;
        for (var phase = 0; phase < boss.phaseShots.Length && !boss.isDead; phase++)
        {
            Watch($"P{phase}_In", () => boss.currentClipName.EndsWith("_In", StringComparison.Ordinal), 0);
            // It goes on only for this test.
            boss.actionsEnabled = false;
            if (boss.curPhaseDur > 0)
                all[$"P{phase}_In"].Add("clock", boss.curPhaseDur);
            boss.curPhaseDur = -1;
            for (var shot = 0; shot < boss.phaseShots[phase]; shot++)
            {
                var name = WKBossController.ShotName(phase, shot);
                var begun = Time.Now;
                boss.anim.Play(name, 0);
                Watch(name, () => shot == 0 ? Time.Now - begun < boss.anim.LengthOf(name) : boss.currentClipName != $"P{phase}_S0", Aftermath);
            }
            boss.actionsEnabled = true;
            boss.KillCurrentPhase(false);
        }
    }

    /// <param name="goesOn">While it does the attack.</param>
    /// <param name="after">Seconds that what it has sent out may need to end.</param>
    void Watch(string name, Func<bool> goesOn, double after)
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
                Look();
            if (double.IsNaN(ended) && (Time.Now - begun > Longest || frame > 1 && !goesOn()))
            {
                ended = Time.Now;
                if (boss != null)
                    boss.anim.On = after == 0;
            }
            if (Time.Now - ended >= after)
                break;
        }
        if (boss != null)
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

    /// <summary>On its first way it shows whether it was aimed.</summary>
    void Follow(EBull shot)
    {
        const float Near = 0.2f;
        var at = shot.Transform.Position;
        shots.Add(shot);
        if (!before.Contains(shot))
            fresh[shot] = at;
        else if (fresh.Remove(shot, out var from) && at != from)
        {
            var (way, there) = (Vector2.Normalize(at - from), place - at);
            if (Vector2.Dot(way, there) > 0 && Math.Abs(way.X * there.Y - way.Y * there.X) < Near)
                Add("aimed", 1);
        }
    }

    void Look()
    {
        const float Seconds = FramesPerLook / 60f;
        colliders.Clear();
        Scenes.FindAll(colliders);
        (shots, before) = (before, shots);
        shots.Clear();
        foreach (var one in colliders)
        {
            if (!one.Running || one.Host.Tag is not ("Ebull" or "ShieldEnemy" or "poison" or Warnings.Tag) || one.Host.Get<WKBaseModule>() != null
                || !GameManager.IsInsideScreen(one.Bounds.Center))
                continue;
            Add((one.Host.Tag == Warnings.Tag ? "sign " : "") + one.Host.Name.Replace("(Clone)", ""), Seconds);
            if (one.Host.Get<EBull>() is { } shot)
                Follow(shot);
        }
        foreach (var track in Scenes.FindAll<WKSimpleLineChain>())
            if (track.Running)
                Add("sign " + track.Host.Name, Seconds);
        foreach (var beam in Scenes.FindAll<LineLaser>())
            if (beam.Running && (beam.mask & Layers.Mask(Layers.Player)) != 0)
                Add(beam.IsWarning ? "sign of a beam" : "beam", Seconds);
        foreach (var furrow in Scenes.FindAll<Furrow>())
            if (furrow.IsCutting)
                Add("furrow", Seconds);
        IEnumerable<Enemy> parts = boss != null ? boss.phaseObjects.SelectMany(static parts => parts) : GameManager.aliveBosses;
        foreach (var part in parts)
        {
            if (health.TryGetValue(part, out var before) && part.hp > before)
                Add("healed", 100 * (part.hp - before) / part.maxHp);
            // It has something to heal.
            health[part] = part.hp = Math.Min(part.hp, 0.7f * part.maxHp);
            if (part is WKBaseModule { hp: > 0 } module && module.myPhase == boss.currentPhase
                && (!module.enableDamage || module.blocksNormalDamage || module.hitBox is { On: false }))
                Add("guarded", Seconds);
        }
        if (boss?.cloak is { isCloaked: true })
            Add("cloaked", Seconds);
        if (boss?.shield is { Running: true })
            Add("shield", Seconds);
    }
}
