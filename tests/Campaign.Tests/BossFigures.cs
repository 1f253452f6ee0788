/*
 * Plays boss fights in a simulated game and sums up what happens as named numbers, by line, in the
 * table all. The static methods set up one kind of boss each and run it through Watch or Let,
 * which make one line after another current in figures. Step then calls Feel before each frame,
 * which notes what was done to the ship and undoes it, and Look on every third frame, which
 * follows colliders, signs and the boss. Begin has to reset the counters before each stretch. In
 * fights with phases, WatchAgain plays the attacks once more and notes how the numbers of things
 * differ.
 */
namespace Torvane;

/// <summary>
/// What a boss does with each of its attacks, alone and on a quiet field, to a ship that stands still: what comes when, from where, how fast and whither; what
/// hits, heats, cools, pulls or binds the ship; what the boss does for itself; and what happens when its parts fall one after the other, the greatest first.
/// In the middle of each attack the battle is paused, which must change nothing.
/// </summary>
sealed class BossFigures
{
    /// <summary>
    /// Looks come once in three frames, so what is seen at one look is booked as 3 / 60 = 0.05 s.
    /// </summary>
    const int FramesPerLook = 3, PausedAt = 100, Paused = 40;
    const float Seconds = FramesPerLook / 60f;
    /// <summary>
    /// In seconds: how long bullets may fly on after an attack, when an attack is cut off, and how
    /// long after its end newcomers still count for comparing two runs.
    /// </summary>
    const double Aftermath = 4, Longest = 14, Settles = 0.3;

    static readonly PlayerDebuff[] debuffs = [.. Enum.GetValues<PlayerDebuff>().Where(static one => one != PlayerDebuff.NONE)];

    readonly TestGame game;
    readonly int seed;
    readonly List<Collider> colliders = [];
    readonly List<Hit> hits = [];
    readonly Dictionary<Enemy, float> health = [];
    /// <summary>
    /// Bullets seen at just one look so far, with their place then; the next look gives their
    /// direction.
    /// </summary>
    readonly Dictionary<Collider, Vector2> fresh = [];
    /// <summary>
    /// The colliders of this look and of the last one, with the way each has moved between looks.
    /// The two tables change places at each look.
    /// </summary>
    Dictionary<Collider, (Vector2 At, Vector2 Way)> seen = [], before = [];
    readonly Dictionary<string, Brought> things = [];
    /// <summary>
    /// Keyed by attack and thing, as "P0_S1 Orb". Watch fills it and WatchAgain reads it, so the
    /// first round must be complete before the second.
    /// </summary>
    readonly Dictionary<string, int> first = []; // how many of each thing an attack brings
    readonly Dictionary<Collider, (Brought Kind, Vector2 At, double Seen)> signs = []; // where nothing has come yet

    /// <summary>By attack, part or thing, and by what was seen of it.</summary>
    readonly SortedDictionary<string, SortedDictionary<string, float>> all = new(StringComparer.Ordinal);

    Vector2 place = new(0.7f, -4); // of the ship
    /// <summary>
    /// The line that Add writes to. Watch switches it, so what is added between two stretches still
    /// lands on the line of the earlier one.
    /// </summary>
    SortedDictionary<string, float> figures;
    WKBossController boss; // nothing for one without phases
    string clip;
    double begun;
    int looks;
    float open;
    Vector2? flown; // where it was at the last look

    BossFigures(TestGame game, int seed) => (this.game, this.seed) = (game, seed);

    /// <summary>
    /// Without a phase boss, the first living enemy of the wave stands in, or the origin once there
    /// is none.
    /// </summary>
    Vector2 Middle => boss != null ? boss.Transform.Position : Bosses.FirstOrDefault()?.VisualTransform.Position ?? default;

    /// <summary>Those without phases.</summary>
    static IEnumerable<Enemy> Bosses => GameManager.aliveEnemies.Where(static enemy => !enemy.isNotInWave);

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

    /// <summary>One of those whose health all players share: with its first guns, and with those that come later.</summary>
    public static SortedDictionary<string, SortedDictionary<string, float>> OfWorld(int number, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        GAMESTATE.bossWorld.bossType = number - 1;
        game.Load("BossWorldPlay");
        game.Step(2);
        figures.Prepare();
        figures.boss = WKBossController.instances[0];
        figures.Watch("P0_In", () => figures.boss.currentClipName == "P0_In", 0);
        // Held back while the attacks are played by hand in Attack, and given free again before
        // the stretches in which it chooses for itself.
        figures.boss.actionsEnabled = false;
        foreach (var part in figures.boss.phaseObjects[0])
            figures.Measure(part, figures.LineOf($"P0 {part.Host.Name}"));
        figures.Attack(0);
        figures.boss.actionsEnabled = true;
        foreach (var second in new[] { 61, 151 })
        {
            TimeController.Instance.timebonus = second;
            figures.Let($"After {second} s", 30);
        }
        return figures.all;
    }

    /// <summary>The two who share a crown: together, as one of them is gone, and who rises in their place.</summary>
    public static SortedDictionary<string, SortedDictionary<string, float>> OfPair(int level, int difficulty, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        BossFight.Begin(game, level, difficulty);
        figures.Prepare();
        figures.Let("At first", 15);
        var (one, last) = (WKBossController.instances[0], WKBossController.instances[0].grief_clone);
        one.hp = 0.7f * one.maxHp; // the crown goes over
        figures.Let("Later", 25);
        one.PlayDieAnim();
        figures.Watch("One mourns", () => !last.Active, after: 0);
        // From here on the looks follow the parts of this one; until now boss was empty and they
        // took the living enemies of the wave.
        figures.boss = last.InChildren<WKBossController>();
        figures.Let("The last one", 40);
        figures.boss.PlayDieAnim();
        figures.End();
        return figures.all;
    }

    /// <summary>One of the twenty mini-bosses, as in the stages that are made of them: it grows as its health falls. Its tricks come by lot.</summary>
    public static SortedDictionary<string, SortedDictionary<string, float>> OfSmall(int number, int seed)
    {
        using var game = new TestGame(seed);
        var figures = new BossFigures(game, seed);
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (LevelManager.FirstMiniBoss + number, 1);
        game.Load("BossCampaign");
        game.Step(2);
        figures.Prepare();
        figures.Let("At first", 40);
        if (Scenes.Find<WKBossVariant>() is not { } wave)
            return figures.all; // the target does not stay
        wave.Host.Add(new MiniBossGrowth());
        // Each step sets the health outright: at 30, one with 500 at most has 150. The looks cap
        // health at four fifths, which lies above all three steps.
        foreach (var left in new[] { 60, 30, 10 })
        {
            foreach (var one in Bosses.ToArray())
                one.hp = one.maxHp * left / 100;
            figures.Let($"With {left}% left", 20);
        }
        if (Bosses.Skip(1).Any())
        {
            Bosses.Last().Kill();
            figures.Let("One is gone", 8);
        }
        figures.End();
        return figures.all;
    }

    void Prepare()
    {
        Player.Instance.canDie = false;
        // Hear counts hits from these lines of the log, so without the switch there would be none
        // to count.
        WKDebug.publicLogExtra = true; // each hit is told
        Log.Written += Hear;
        // The ship's own shots would otherwise hurt the boss and mix into what it bleeds and
        // heals.
        PlayerController.Instance.shootBanned = true;
        foreach (var company in Scenes.FindAll<BossCompany>())
            company.Host.DestroyNow(); // jets come to all of them
    }

    void Meet(BossMagePunk magician)
    {
        Let("First shape", 40);
        magician.enemy.hp = magician.changePhaseRatio * magician.enemy.maxHp;
        Let("Second shape", 40);
        // The ship is moved by changing place, as Feel puts it back there each frame. The old
        // place has to return before End.
        var far = place;
        place.Y = 0.5f;
        Let("Second shape, near it", 40);
        place = far;
        End();
    }

    /// <summary>Whoever has no parts falls now.</summary>
    void End()
    {
        // Written before anyone falls, because afterwards the sum over the living would be too
        // small.
        LineOf("The end")["health"] = boss?.maxHp ?? Bosses.Sum(static one => one.maxHp);
        // Watch asks this again each frame, so that those who appear only when others fall are
        // felled too. It ends with the state WaitWin, and two more seconds are watched.
        Watch("The end", () =>
        {
            if (boss == null)
                foreach (var one in Bosses.ToArray())
                    one.Kill();
            return GameManager.state != GameManager.State.WaitWin;
        }, after: 2);
    }

    void Meet(WKBossController met)
    {
        boss = met;
        for (var phase = 0; phase < boss.phaseShots.Length && !boss.isDead; phase++)
        {
            var isOpening = false; // what was broken off ends first
            // Goes on until an entry clip has been seen and is over. Before it, isOpening is
            // false; during it, IsEntry is true; after it, the first is true and the second false,
            // which ends the watch. Should none come, the limit of Longest ends it.
            Watch($"P{phase}_In", () => !(isOpening |= IsEntry()) || IsEntry(), 0);
            // It goes on only for this test.
            boss.actionsEnabled = false;
            // Has to be read before it is overwritten below, and goes to the line of the entry,
            // which is still the current one.
            if (boss.curPhaseDur > 0)
                figures.Add("clock", boss.curPhaseDur);
            boss.curPhaseDur = -1;
            foreach (var part in boss.phaseObjects[phase])
                Measure(part, LineOf($"P{phase} {part.Host.Name}"));
            Draw(phase);
            Attack(phase);
            boss.actionsEnabled = true;
            boss.anim.Play(WKBossController.ShotName(phase, 0), 0);
            Let($"P{phase} as it likes", 15);
            // Comes last in the phase, since the attacks above need the parts that fall here.
            Fell(phase);
        }
        End();
    }

    bool IsEntry() => boss.currentClipName.EndsWith("_In", StringComparison.Ordinal);

    /// <summary>How often each of its attacks comes, and how soon.</summary>
    void Draw(int phase)
    {
        // Draws of 2, 1, 2 give attack 2 "drawn" 2 and "drawn first" 1. Later draws leave "drawn
        // first" alone, and negative answers are no attack.
        foreach (var (draw, shot) in Draws().Index())
            if (shot >= 0)
            {
                var line = LineOf(WKBossController.ShotName(phase, shot));
                line["drawn"] = line.GetValueOrDefault("drawn") + 1;
                line.TryAdd("drawn first", draw + 1);
            }
    }

    int[] Draws()
    {
        var draws = new int[12];
        for (var i = 0; i < draws.Length; i++)
        {
            // Put back before each draw, so that all twelve start from the same count.
            boss.mainShotCount = 0;
            draws[i] = boss.GetNextShotIndex();
        }
        return draws;
    }

    /// <summary>All its attacks, one after the other, and then each of them once more.</summary>
    void Attack(int phase)
    {
        for (var shot = 0; shot < boss.phaseShots[phase]; shot++)
        {
            // Shifts the start by seed, by 0.21 s for seed 3, so that the kept ranges cover
            // different positions of what turns.
            game.Run(0.07 * seed); // how far its wheels have turned by then is chance
            var name = WKBossController.ShotName(phase, shot);
            boss.anim.Play(name, 0);
            Watch(name, () => IsAt(shot), Aftermath);
        }
        for (var shot = 0; shot < boss.phaseShots[phase]; shot++)
        {
            // The round before may have left guns firing, whose bullets would be counted for the
            // next attack.
            foreach (var gun in boss.allShots)
                if (gun._Shooting)
                    gun.CancelShot();
            WKPongGame.instance?.StopGame(); // nobody leaps with the ball in play
            boss.anim.Play(WKBossController.ShotName(phase, shot), 0);
            WatchAgain(WKBossController.ShotName(phase, shot), () => IsAt(shot));
        }

        // The other attacks are over once the clip is back at S0. S0 itself cannot be told that
        // way, so it lasts as long as its clip.
        bool IsAt(int shot) => shot == 0 ? Time.Now - begun < boss.anim.LengthOf($"P{phase}_S0") : boss.currentClipName != $"P{phase}_S0";
    }

    void Measure(WKBaseModule part, SortedDictionary<string, float> line)
    {
        // Taken from the middle of the boss, so that where it hovers does not matter. Life is a
        // share of the whole: 300 of 1200 gives 25.
        var (at, size) = (part.hitBox.Bounds.Center - Middle, part.hitBox.Bounds.Size);
        line["life"] = 100 * part.maxHp / boss.maxHp;
        line["size"] = Math.Max(size.X, size.Y);
        (line["left"], line["low"]) = (at.X, at.Y);
    }

    /// <summary>One part after the other, each in the middle of another attack. After the first it goes on for a while with those that it has left.</summary>
    void Fell(int phase)
    {
        var count = 0;
        // A copy in fixed order, as parts are killed within the loop.
        foreach (var part in boss.phaseObjects[phase].OrderByDescending(static part => part.maxHp).ToArray())
        {
            var line = LineOf($"P{phase} {part.Host.Name}");
            game.RunUntil(() => !boss.isJumping, 5);
            // Goes through the attacks other than S0 in turn: with four of them, counts 0 to 3
            // give 1, 2, 3, 1. With one attack only S0 is left.
            boss.SwitchShotType(boss.phaseShots[phase] > 1 ? 1 + count % (boss.phaseShots[phase] - 1) : 0, "");
            game.Run(1.5);
            var (before, whole) = (part.hp = part.maxHp, boss.hp);
            // Ten times the life of the part, so a result below 100 shows that a single blow does
            // not all get through.
            Harm.Do(part.hitBox, 10 * part.maxHp, DamageType.Beam);
            line["a blow takes"] = 100 * (before - part.hp) / part.maxHp;
            line["of the whole"] = 100 * (whole - boss.hp) / boss.maxHp;
            // Takes whatever the blow has left. What follows has to be asked after it, as the list
            // of attacks and the phase may change with the part.
            part.Kill(false);
            line["attacks left"] = boss.listPhaseShots[phase].Count;
            if (boss.currentPhase != phase || boss.isPlayingDieAnim)
            {
                line["ends it"] = 1;
                return;
            }
            // Writes on to the line of the same part. Only the first loss gets a longer look and a
            // count of the choices that remain.
            Let($"P{phase} {part.Host.Name}", count == 0 ? 6 : 1);
            if (count++ == 0)
                line["attacks to choose"] = Draws().Distinct().Count();
        }
    }

    /// <summary>
    /// Hands out the stored line itself, so writing to the result is enough. Equal names share a
    /// line, and there a plain assignment replaces the earlier value.
    /// </summary>
    SortedDictionary<string, float> LineOf(string name) => all.TryGetValue(name, out var line) ? line : all[name] = new(StringComparer.Ordinal);

    /// <summary>It does whatever it likes.</summary>
    void Let(string name, double seconds) => Watch(name, () => Time.Now - begun < seconds, after: 0, seconds);

    /// <param name="goesOn">While it does the attack.</param>
    /// <param name="after">Seconds that what it has sent out may need to end.</param>
    void Watch(string name, Func<bool> goesOn, double after, double longest = Longest)
    {
        figures = LineOf(name);
        Begin();
        // Comparisons with NaN are false, so the two checks of the time since the end stay idle
        // until the attack is over.
        var ended = double.NaN;
        for (var frame = 0; ; frame++)
        {
            if (frame == PausedAt)
                Pause();
            Step(frame);
            // The limit holds from the start, but goesOn is asked only from the third frame on.
            if (double.IsNaN(ended) && (Time.Now - begun > longest || frame > 1 && !goesOn()))
            {
                ended = Time.Now;
                // With an aftermath the boss stands still meanwhile, so that what still arrives
                // belongs to this attack and not to a next one. Without one, its animation runs
                // on.
                if (boss != null)
                    boss.anim.On = after == 0;
            }
            // Overwritten each frame until 0.3 s after the end, the same span that WatchAgain
            // counts. Later stragglers would make the two runs differ.
            if (Time.Now - ended <= Settles)
                foreach (var (thing, brought) in things)
                    first[$"{name} {thing}"] = brought.Count;
            if (Time.Now - ended >= after)
                break;
        }
        if (boss != null)
            boss.anim.On = true;
        // Otherwise bullets still in flight would run into the next stretch.
        EBull.DestroyAll();
        // An attack cut off by the limit has no length worth telling, and neither have the
        // stretches of Let, which run for a given time.
        if (ended - begun is > 0.1 and var lasts && lasts < longest)
            figures["lasts"] = (float)lasts;
        figures["open"] = open / looks;
        foreach (var (thing, brought) in things)
            brought.Tell(LineOf($"{name} {thing}"));
    }

    /// <summary>Notes only by how many things an attack differs from that of the first time.</summary>
    void WatchAgain(string name, Func<bool> goesOn)
    {
        // A line that is in no table, so that this second run does not add to the figures of the
        // first.
        figures = new();
        Begin();
        var ended = double.NaN;
        // Runs on for 0.3 s after the end; until then ended is NaN, and the comparison cannot stop
        // it.
        for (var frame = 0; !(Time.Now - ended > Settles); frame++)
        {
            Step(frame);
            if (!double.IsNaN(ended) || Time.Now - begun <= Longest && (frame <= 1 || goesOn()))
                continue;
            ended = Time.Now;
            boss.anim.On = false; // the next one does not begin
        }
        boss.anim.On = true;
        EBull.DestroyAll();
        // The space behind the name keeps "P0_S1" from also taking the things of "P0_S10". What
        // remains is the thing alone, "Orb" from "P0_S1 Orb".
        var before = first.Where(one => one.Key.StartsWith(name + " ", StringComparison.Ordinal)).ToDictionary(one => one.Key[(name.Length + 1)..], static one => one.Value);
        // Things that only one run had count as zero in the other: five at first and three now
        // give -2.
        foreach (var thing in before.Keys.Union(things.Keys))
            LineOf($"{name} {thing}")["again"] = (things.TryGetValue(thing, out var brought) ? brought.Count : 0) - before.GetValueOrDefault(thing);
        game.RunUntil(() => !boss.isJumping, 5);
    }

    void Begin()
    {
        things.Clear();
        signs.Clear();
        health.Clear();
        // Seeded before each stretch, so that its chances do not depend on how many numbers the
        // stretches before have drawn. The tables seen and before stay as they are: what is still
        // on the field then counts as staying, not as coming.
        Rand.Seed(seed);
        (begun, flown, looks, open) = (Time.Now, null, 0, 0);
    }

    void Step(int frame)
    {
        // Before the step, since it judges the frame before and puts the ship back for the next
        // one.
        Feel();
        game.Step();
        if (frame % FramesPerLook == 0)
            Look();
    }

    void Pause()
    {
        var pace = Time.Scale;
        Time.Scale = 0;
        game.Step(2); // what follows others is late
        // Noted only after two frames of standstill, to be compared with the places forty frames
        // later.
        var places = Scenes.FindAll<Collider>().ToDictionary(static one => one, static one => one.Bounds.Center);
        game.Step(Paused);
        // A collider that was not there before gets an impossible place, so whatever appears in
        // the pause is counted as well.
        foreach (var one in Scenes.FindAll<Collider>())
            if (places.GetValueOrDefault(one, new(float.MaxValue)) != one.Bounds.Center)
                Add("moved in the pause", 1);
        Time.Scale = pace;
    }

    void Hear(LogLine line)
    {
        const string Hit = "Player Die False ";
        if (line.Text.StartsWith(Hit, StringComparison.Ordinal))
            Add("hits", 1);
    }

    /// <summary>
    /// Adds up over the stretch, starting from zero. Numbers that must not be summed are assigned
    /// to the line directly.
    /// </summary>
    void Add(string what, float more) => figures[what] = figures.GetValueOrDefault(what) + more;

    /// <summary>What the last frame did to the ship, which then is as it was.</summary>
    void Feel()
    {
        var (ship, gun) = (Player.Instance, PlayerController.Instance);
        var warmer = ship._temperature - Player.TEMPERATURE_DEFAULT;
        if (warmer != 0)
            Add(warmer > 0 ? "heat" : "cold", Math.Abs(warmer));
        ship._temperature = Player.TEMPERATURE_DEFAULT;
        // The debuff is taken off at once, so the number counts the frames in which it was found.
        // Its length is the longest one met.
        foreach (var debuff in debuffs)
            if (gun.HasDebuff(debuff))
            {
                Add($"{debuff}", 1);
                Last($"{debuff} lasts", gun.GetDebuffDur(debuff));
                gun.RemoveDebuff(debuff);
            }
        if (gun.stunDur > 0)
        {
            Add("stun", 1);
            Last("stun lasts", gun.stunDur);
        }
        gun.stunDur = 0;
        if (gun.curWeaponFrozenDur > 0)
            Last("guns silent", gun.curWeaponFrozenDur);
        gun.BreakFrozen();
        // What a web takes of the speed, for each frame and web: a factor of 0.4 adds 0.6.
        foreach (var web in gun.webbers)
            Add("held", 1 - web.speedMult);
        if (ship.gooAmount > 0)
            Add("goo", ship.gooAmount);
        ship.gooAmount = 0;
        // Less is not counted as a pull, and from 1 on the ship has been moved to another place,
        // as in the second shape of the magician, where it goes up by 4.5.
        if (Vector2.Distance(ship.Transform.Position, place) is > 0.001f and < 1 and var pulled)
        {
            Add("pull", pulled);
            Add("pull right", ship.Transform.Position.X - place.X);
            Add("pull up", ship.Transform.Position.Y - place.Y);
        }
        ship.Transform.Position = place;

        void Last(string what, float seconds) => figures[what] = Math.Max(figures.GetValueOrDefault(what), seconds);
    }

    void Look()
    {
        colliders.Clear();
        // The tables are swapped, not copied: what was seen becomes before, and the older one is
        // emptied and filled anew. Follow needs both.
        Scenes.FindAll(colliders);
        (seen, before) = (before, seen);
        seen.Clear();
        // The parts of a boss are left out here, as LookAtBoss deals with them.
        foreach (var one in colliders)
            if (one.Running && (one.Host.Tag is "Ebull" or "ShieldEnemy" or "poison" or Warnings.Tag || one.Host.Layer == Layers.Pickup)
                && one.Host.Get<WKBaseModule>() == null && GameManager.IsInsideScreen(one.Bounds.Center))
                Follow(one);
        // Must come after all colliders have been followed, as it looks for what has come in the
        // whole of seen.
        KeepSigns();
        // Only writing on the field itself counts, not that of the interface, which hangs below a
        // canvas.
        foreach (var number in Scenes.FindAll<Label>())
            if (number.Running && number.InParents<Canvas>() == null)
                Add($"\"{number.Text}\"", Seconds);
        foreach (var track in Scenes.FindAll<WKSimpleLineChain>())
            if (track.Running)
                Add("sign " + track.Host.Name, Seconds);
        // Beams that cannot touch the ship are ignored.
        foreach (var beam in Scenes.FindAll<LineLaser>())
            if (beam.Running && (beam.mask & Layers.Mask(Layers.Player)) != 0)
                Add(beam.IsWarning ? "sign of a beam" : "beam", Seconds);
        foreach (var furrow in Scenes.FindAll<Furrow>())
            if (furrow.IsCutting)
                Add("furrow", Seconds);
        foreach (var speech in Scenes.FindAll<WKAnimEventDialog>())
            if (speech.Running)
                Add("speaks", Seconds);
        // Counted together with the width added next, as Watch divides one by the other for the
        // average.
        looks++;
        open += WayIn();
        LookAtBoss();
    }

    /// <summary>So wide is what shots from below would hurt of it.</summary>
    float WayIn()
    {
        const float Step = 0.3f, Side = 3, Below = -7, Far = 16;
        var wide = 0f;
        // Rays go up from -7 to 9, at steps of 0.3 from three left to three right of the middle.
        // One that finds a way in adds 0.3.
        for (var x = -Side; x <= Side; x += Step)
        {
            Physics.Ray(new(Middle.X + x, Below), Vector2.UnitY, Far, Layers.Mask(Layers.Enemy), hits);
            // The first obstructor or real target in the list decides for the ray. Enemies that do
            // not belong to the wave and are no parts are passed over.
            foreach (var hit in hits)
                if (hit.Collider.Host.Get<WKObstructor>() != null)
                    break;
                else if (hit.Collider.GetEnemy(true) is WKBaseModule or { isNotInWave: false })
                {
                    // A part that takes no damage adds nothing, and still ends the ray below.
                    if (hit.Collider.GetEnemy(true) is { enableDamage: true, blocksNormalDamage: false, hp: > 0 })
                        wide += Step;
                    break;
                }
        }
        return wide;
    }

    Brought Brings(string thing) => things.TryGetValue(thing, out var known) ? known : things[thing] = new();

    void Follow(Collider one)
    {
        var at = one.Bounds.Center;
        // Something in a wrapper is named for the enemy it belongs to, or all of them would share
        // the one line "Wrapper".
        var whole = one.Host.Name == "Wrapper" && one.GetEnemy(true) is { } wrapped ? wrapped.Host : one.Host;
        var thing = Brings((one.Host.Tag == Warnings.Tag ? "sign " : "") + whole.Name.Replace("(Clone)", ""));
        var way = before.TryGetValue(one, out var last) ? at - last.At : default;
        seen[one] = (at, way);
        if (before.ContainsKey(one))
            thing.Stay(Seconds, last.Way, way);
        else
        {
            if (one.Host.Tag == Warnings.Tag)
                signs[one] = (thing, one.Host.Transform.Position, Time.Now);
            // Health is told as a share of that of the boss, and as zero for what is no enemy, is
            // a part, or comes where there is no phase boss.
            thing.Come(at, Middle, Time.Now - begun, one.Bounds.Size, boss != null && one.GetEnemy(true) is { } enemy and not WKBaseModule ? 100 * enemy.hp / boss.maxHp : 0);
            thing.Stay(Seconds, default, default);
            if (one.Host.Get<EBull>() != null)
                fresh[one] = at;
            return;
        }
        // Goes on just once for a bullet, at its second look. One that has not moved by then is
        // told no flight.
        if (!fresh.Remove(one, out var from) || at == from)
            return;
        const float Near = 0.2f;
        thing.Fly(at - from);
        var (straight, there) = (Vector2.Normalize(at - from), place - at);
        // It must fly toward the ship and its line must pass within 0.2. A bullet at the origin
        // that flies straight down, with the ship at (0.15, -4), has the ship ahead of it and
        // passes it by 0.15, so it counts.
        if (Vector2.Dot(straight, there) > 0 && Math.Abs(straight.X * there.Y - straight.Y * there.X) < Near)
            Add("aimed", 1);
    }

    /// <summary>What a sign tells comes while it is seen, or soon after. No bullet that passes is meant by a wide one.</summary>
    void KeepSigns()
    {
        const double Soon = 1;
        const float Share = 0.4f;
        foreach (var (sign, (kind, at, last)) in signs.ToArray())
        {
            var isSeen = seen.ContainsKey(sign);
            if (isSeen)
                signs[sign] = (kind, sign.Host.Transform.Position, Time.Now);
            else if (sign.IsDestroyed || Time.Now - last > Soon || sign.Host.Transform.Position != at)
            {
                signs.Remove(sign);
                kind.Misled++;
                continue;
            }
            // The narrower sides are compared: a sign 2 wide is fulfilled only by something at
            // least 0.8 wide whose middle lies within it.
            var least = Share * Width(sign);
            if (seen.Any(one => one.Key.Host.Tag != Warnings.Tag && Width(one.Key) >= least && sign.Contains(one.Value.At)))
                signs.Remove(sign);
        }

        static float Width(Collider one) => Math.Min(one.Bounds.Size.X, one.Bounds.Size.Y);
    }

    void LookAtBoss()
    {
        IEnumerable<Enemy> parts = boss != null ? boss.phaseObjects.SelectMany(static parts => parts) : Bosses;
        foreach (var part in parts)
        {
            // Changes are told in percent of the part. The capped value is what gets remembered,
            // so the cut itself does not count as bleeding at the next look.
            if (health.TryGetValue(part, out var before) && part.hp != before)
                Add(part.hp > before ? "healed" : "bled", 100 * Math.Abs(part.hp - before) / part.maxHp);
            // It has something to heal.
            health[part] = part.hp = Math.Min(part.hp, (boss != null ? 0.7f : 0.8f) * part.maxHp);
            // The rest concerns living parts of the present phase only.
            if (boss == null || part is not WKBaseModule { hp: > 0 } module || module.myPhase != boss.currentPhase)
                continue;
            if (!module.enableDamage || module.blocksNormalDamage || module.hitBox is { On: false })
                Add("guarded", Seconds);
            else if (module.dmgRecvMult != 1)
                Add("softened", (module.dmgRecvMult - 1) * Seconds);
        }
        if (boss?.cloak is { isCloaked: true })
            Add("cloaked", Seconds);
        if (boss?.shield is { Running: true, isEngaged: true })
            Add("shield", Seconds);
        if (boss == null)
            return;
        // Counted when the clip changes to an attack, so one that lasts for many looks counts
        // once. S0 is left out, being the clip between attacks.
        if (boss.actionsEnabled && boss.currentClipName != clip && boss.currentClipName.Contains("_S") && !boss.currentClipName.Contains("_S0"))
            Add("attacks", 1);
        clip = boss.currentClipName;
        var at = boss.anim.Transform.Position;
        // The sum of the ways between looks. The first look after Begin has nothing to compare
        // with and adds zero.
        Add("boss flies", Vector2.Distance(at, flown ?? at));
        flown = at;
        // The lowest height so far. It starts from the first height seen, as a default of zero
        // would hide a boss that stays above it.
        figures["boss south"] = figures.TryGetValue("boss south", out var lowest) ? Math.Min(lowest, at.Y) : at.Y;
    }
}
