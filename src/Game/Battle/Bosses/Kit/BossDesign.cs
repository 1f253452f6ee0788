namespace Torvane;

/// <summary>
/// A boss as a table: its parts, and for each phase its attacks. From that come its objects, guns and clips; <c>README.md</c> in this folder
/// says how one is made.
/// </summary>
sealed partial class BossDesign(string name)
{
    const float Opening = 1.4f;
    const int Halfway = 100;
    const float HotterOnCrazy = 1.15f;

    // Less would leave fans of a single bullet.
    const float Hasty = 0.75f;

    // No bomb ends a phase alone: of a large part one hit takes so much.
    const float Large = 0.2f, LargestHit = 0.34f;

    public BossPart[] Parts { get; init; } = [];

    /// <summary>For each phase first the attack that it comes back to, then those between.</summary>
    public BossAttack[][] Phases { get; init; } = [];

    /// <summary>Beside what its level and <see cref="BossBalance"/> say, for the first bosses: <c>Curve.json</c> begins lower than they do.</summary>
    public float Health { get; init; } = 1;

    /// <summary>How far it burns, and where it hovers.</summary>
    public Vector2 Size { get; init; } = new(2.4f, 2);
    public Vector2[] Way { get; init; } = [new(0, 2.9f), new(-0.8f, 3.2f), new(0.8f, 3.2f), new(0, 2.6f)];
    public float Pace { get; init; } = 1.6f;

    /// <summary>Its parts lie or circle over each other: what is fought later catches no shots before.</summary>
    public bool IsLayered { get; init; }

    /// <summary>The light that gathers before it fires, and in which it ends.</summary>
    public string Light { get; init; } = "#FF9A4A";

    /// <summary>The phase that it begins with its line, "txt_boss_line20" for level 20, and the picture beside that.</summary>
    public (int Phase, string Face) Speaks { get; init; }

    /// <summary>What the slot of a difficulty changes of it, beside what <see cref="Hardness"/> says.</summary>
    public Action<WKBossVariant> Tune { get; init; }

    /// <summary>What the table cannot say.</summary>
    public Action<WKBossController, SceneObject> Finish { get; init; }

    /// <summary>What a difficulty, 1 to 3, makes of the boss of a level: its health, the speed and number of its bullets, and its tempo. Being harder
    /// makes it little longer. From the middle of the campaign on nobody needs to be shown what a boss is: they wait less and less.</summary>
    public static (float Health, float Bullets, float Shots, float Tempo) Hardness(int difficulty, int level)
    {
        var (health, bullets, shots, tempo) = Harder(difficulty);
        var balance = BossBalance.Of(level);
        var fire = difficulty == 1 ? DifficultyCurve.Of(level).Fire : 1;
        return (health * balance.Health * DifficultyCurve.Of(level).Boss, bullets * (0.6f + 0.4f * fire),
            shots * balance.Shots, tempo * (0.6f + 0.4f * fire) + Math.Max(0, level - Halfway) * 0.002f);
    }

    /// <summary>Beside the first difficulty.</summary>
    public static (float Health, float Bullets, float Shots, float Tempo) Harder(int difficulty) =>
        difficulty switch { 1 => (1, 1, 1, 1), 2 => (1.15f, 1.15f, 1.15f, 1.15f), _ => (1.3f, 1.3f, 1.25f, 1.25f) };

    /// <summary>In the second half of the campaign, and fought again on Hard, they grow angrier with each second of their last phase.</summary>
    SceneObject Build(int level, int difficulty)
    {
        var isAgain = BattleMode.Current.HasLearnedBosses;
        if (isAgain && difficulty > 1)
            Learn(level, difficulty - 1);
        if (BattleMode.Current.MixesPhases)
            Mix();
        var density = Hardness(difficulty, level).Shots;
        var whole = Build(BattleMode.Current.HastensBosses ? Math.Max(density, Hasty) : density);
        var boss = whole.InChildren<WKBossController>(inactive: true);
        boss.newAttacks = newAttacks;
        boss.prefabDeadExplosion = new("Bosses/End", () =>
        {
            var blast = BossEffects.Blast(Color.Hex(Light));
            blast.Add(FreedStar.Of(level));
            return blast;
        });
        var intro = BossKit.Sound("Intro", "Boss Intro", 0.7f);
        boss.anim.Host.Add(intro);
        boss.asIntro = intro.Get<AudioSource>();
        if (level % Region.Levels == 0)
            // The last of a region does not die at one blow.
            foreach (var part in boss.childModules.Where(part => part.myPhase == Phases.Length - 1))
                part.Host.Add(new QorSpaceship { boss = true, _ExplosionPrefab = Content.Load("Bosses/SmallBlast") });
        if (Speaks.Face != null)
            BossSpeech.Say(boss, Speaks.Phase, Text($"txt_boss_line{level}"), Speaks.Face);
        if (level <= Halfway && !(isAgain && difficulty == 3))
            return whole;
        boss.phaseAngry[boss.phaseShots.Length - 1] = true;
        (boss.angryIncrAnim, boss.angryIncrBullet) = (0.005f, 0.002f);
        return whole;
    }

    [Template]
    static IEnumerable<Template> Slots() =>
        from boss in Marked.MethodsOf<BossAttribute>(typeof(BossDesign).Assembly)
        let design = boss.Method.CreateDelegate<Func<int, BossDesign>>()
        let path = $"DataBossCampaign/LevelBoss{boss.Mark.Level}-"
        from slot in new (string Form, Func<int> Difficulty)[]
        {
            ("1", static () => 1), ("2", static () => 2), ("3", static () => 3),
            ("1_BR", static () => BossRushSO.DifficultyOf(NewbieEventManager.bossRushLevel)), // it knows more with each star
        }
        select new Template(path + slot.Form, () => Slot(boss.Mark.Level, design, slot.Difficulty()));

    /// <summary>The slot of a campaign's level. The two harder difficulties have more health, faster bullets, less patience and denser fans.</summary>
    /// <param name="design">Told the difficulty, 1 to 3, for what a boss does on that alone.</param>
    public static SceneObject Slot(int level, Func<int, BossDesign> design, int difficulty)
    {
        var (health, bullets, _, tempo) = Hardness(difficulty, level);
        var boss = design(difficulty);
        var slot = new WKBossVariant
        {
            prefab = new($"Bosses/{level}-{difficulty}", () => BossKit.Dress(design(difficulty).Build(level, difficulty), difficulty)),
            maxHP = health * boss.Health,
            bulletSpeedMult = bullets,
            animSpeedMult = tempo,
            tempPerHitMult = difficulty == 3 ? HotterOnCrazy : 1,
            idleRange = difficulty > 1 || level > Halfway ? [1, 1] : [1, 2],
            pathPrefix = "Boss/Body/",
            shipDropOnRematch = [9, 5],
        };
        boss.Tune?.Invoke(slot);
        return new($"LevelBoss{level}-{difficulty}") { slot, new BossCampain() };
    }

    /// <param name="density">How many more bullets its attacks have than their tables say.</param>
    public SceneObject Build(float density = 1)
    {
        var skeleton = new BossSkeleton(Parts);
        var hub = new WKAnimEvent { jumpingShotIds = [] };
        var body = new SceneObject("Body") { hub };
        var modules = Array.ConvertAll(Phases, static _ => new List<WKBaseModule>());
        var made = Assemble(skeleton, body, hub, modules);
        var clips = new Animator();
        for (var phase = 0; phase < Phases.Length; phase++)
            AddPhase(clips, skeleton, made, hub, phase, density);
        clips.Add(BossClips.Death(2.4f));
        body.Add(clips);

        var way = BossKit.Way(Way);
        var mover = BossKit.Mover(way, Pace);
        mover.jumpDuration = 0.9f;
        var boss = BossKit.Boss(name, body, mover, Size);
        boss.phaseShots = Array.ConvertAll(Phases, static attacks => attacks.Length);
        boss.phaseForcedFirstShot = Array.ConvertAll(Phases, static attacks => Array.FindIndex(attacks, static attack => attack.IsFirst));
        (boss.phaseShotDelay, boss.phaseShotGap, boss.phaseShotLimit) = (Table(static attack => attack.Late),
            Table(static attack => attack.Seldom), Table(static attack => attack.Rounds));
        boss.childModules = [.. modules.SelectMany(static phase => phase)];
        (boss.phase0Objs, boss.phase1Objs, boss.phase2Objs, boss.phase3Objs) = (Of(0), Of(1), Of(2), Of(3));
        boss.deadExpPieces =
        [
            .. Parts.Where(static part => !part.IsHurt && part.BurstsAt < 0).SelectMany(part => skeleton.Limbs(part.Name)).Select(limb => made[limb.Path]),
        ];
        if (IsLayered)
        {
            var later = new WKModuleGroup { modules = [.. modules.Skip(1).SelectMany(static phase => phase)] };
            body.Add(later);
            later.HideAllHitBoxes();
        }
        var whole = BossKit.Whole(boss, body, way);
        Finish?.Invoke(boss, body);
        return whole;

        WKBaseModule[] Of(int phase) => phase < modules.Length ? [.. modules[phase]] : [];

        WKArrayInt[] Table(Converter<BossAttack, int> rounds) => Array.ConvertAll(Phases,
            attacks => new WKArrayInt { array = Array.ConvertAll(attacks, rounds) });
    }

    /// <summary>Its parts alone, for a boss that fights by rules of its own.</summary>
    public SceneObject BuildFigure()
    {
        var figure = new SceneObject(name);
        Assemble(new(Parts), figure);
        return figure;
    }

    /// <summary>Hangs all parts on the body. Answers them by their paths.</summary>
    Dictionary<string, SceneObject> Assemble(BossSkeleton skeleton, SceneObject body, WKAnimEvent hub = null, List<WKBaseModule>[] modules = null)
    {
        var made = new Dictionary<string, SceneObject>();
        foreach (var part in Parts)
        {
            foreach (var limb in skeleton.Limbs(part.Name))
            {
                var thing = Make(part, limb, hub, body, modules);
                made[limb.Path] = thing;
                var parent = limb.Path.LastIndexOf('/') is > 0 and var cut ? made[limb.Path[..cut]] : body;
                parent.Add(thing);
            }
            if (part is { Twice: true, IsHurt: true } && modules?[part.Phase] is [.., var right, var left])
                (right.pairedModules, left.pairedModules) = ([left], [right]);
        }
        return made;
    }

    SceneObject Make(BossPart part, BossSkeleton.Limb limb, WKAnimEvent hub, SceneObject body, List<WKBaseModule>[] modules)
    {
        var look = new SceneObject("Look");
        if (part.Picture != null)
            look.Add(new SpriteRenderer("bosses/" + part.Picture, part.Palette) { Order = part.Order, FlipX = limb.Side < 0 });
        look.Transform.LocalScale = new(part.Size);
        Enliven(look, part, limb.Side);
        var muzzle = part.Muzzle is { } at ? at with { X = at.X * limb.Side } : default;
        if (limb.HasMuzzle)
            look.Add(BossKit.Glow("Glow", muzzle / part.Size, 1.5f, part.Order + 2, Light));
        var thing = new SceneObject(limb.Path[(limb.Path.LastIndexOf('/') + 1)..], at: limb.Place) { look };
        thing.Transform.LocalRotation = limb.Turn;
        if (part.Spins != 0)
            thing.Add(new WKSpin { speed = part.Spins });
        if (part.More != null)
            thing.Add(part.More());
        var guns = new SceneObject("Guns", at: muzzle);
        if (part.IsHurt && hub != null)
        {
            (thing.Layer, thing.Tag) = (Layers.Enemy, "Ebull");
            var box = part.Area.Make(limb.Side);
            var bar = BossKit.Bar("Bar" + thing.Name, default);
            bar.SetActive(false);
            // It stays upright, whichever way the part is turned.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(part.On == null ? limb.Turn : 0));
            Vector2 middle = new(part.Area.X * limb.Side, part.Area.Y), there = new(cos * middle.X - sin * middle.Y, sin * middle.X + cos * middle.Y);
            BossKit.Follow(bar, thing, there.Y + (there.Y < 0 ? -1 : 1) * (part.Area.Reach + 0.2f), there.X);
            body.Add(bar);
            var module = BossKit.Part(look, box, part.Share, bar);
            module.enableDamage = false;
            module.myPhase = part.Phase;
            module.phaseMainShot = Players(part.Phase, 0) is { Length: > 0 } players && !players.Contains(part.Name) ? -1 : part.Phase;
            module.disableShotsOnDes = [.. Enumerable.Range(1, Phases[part.Phase].Length - 1).Where(shot => Players(part.Phase, shot).Contains(part.Name))];
            module.autoDesAnim = true;
            module.isCritical = part.IsCritical;
            module.maxHealthPercPerShot = part.Share > Large ? LargestHit : 1;
            module.weapon = guns;
            var tearOff = BossKit.TearOff(hub, limb.Path + "/Look", 0.7f * limb.Side, 0.4f);
            module.invokeOnDes = () =>
            {
                // What dies last stays until the boss bursts: some have nothing else left.
                if (part.LeavesWreck || hub.owner is not { HasNextPhase: false, isAllPhaseChildrenDead: true })
                    tearOff();
            };
            if (part.LeavesWreck)
            {
                thing.Add(module.objDisabled = BossEffects.Wreck(look.Get<SpriteRenderer>(), part.Size));
                // Its gestures are over: the other one of two makes them alone.
                module.invokeOnDes += () =>
                {
                    thing.Add(new WKAnchor { anchorPosition = limb.Place });
                    thing.Add(new WKKeepRotation { _oriRot = limb.Turn });
                };
            }
            thing.Add(module);
            thing.Add(box);
            modules[part.Phase].Add(module);
        }
        thing.Add(guns);
        return thing;
    }

    /// <summary>The parts with which an attack is lost; none where some of it comes from what lives on.</summary>
    string[] Players(int phase, int attack)
    {
        string[] players = [.. Phases[phase][attack].Steps.SelectMany(static step => step.PlayedBy ?? [step.From])];
        return Array.TrueForAll(players, name => Array.Exists(Parts, part => part.Name == name && part.Phase == phase)) ? players : [];
    }

    /// <summary>Nothing on a boss stands quite still.</summary>
    static void Enliven(SceneObject look, BossPart part, int side)
    {
        if (part.Sway.Seconds > 0)
            look.Add(new Animator { new Clip("Sway", part.Sway.Seconds, loop: true).Turn("", (0, -part.Sway.Degrees * side),
                (part.Sway.Seconds / 2, part.Sway.Degrees * side), (part.Sway.Seconds, -part.Sway.Degrees * side)) });
        else if (part.Beat.Seconds > 0)
            look.Add(new Animator { new Clip("Beat", part.Beat.Seconds, loop: true).Scale("", (0, part.Size),
                (0.15f * part.Beat.Seconds, part.Size * (1 + part.Beat.Growth)), (0.4f * part.Beat.Seconds, part.Size), (part.Beat.Seconds, part.Size)) });
    }

    void AddPhase(Animator clips, BossSkeleton skeleton, Dictionary<string, SceneObject> made, WKAnimEvent hub, int phase, float density)
    {
        clips.Add(Entry(skeleton, phase));
        clips.Add(Gloat(skeleton, phase, 0));
        clips.Add(Gloat(skeleton, phase, 1));
        for (var index = 0; index < Phases[phase].Length; index++)
        {
            var attack = Phases[phase][index];
            var length = attack.Steps.Sum(step => Seconds(step, skeleton));
            var clip = index == 0
                ? BossClips.MainShot(phase, length).To($"P{phase}_Gloat0", If.On(BossClips.ShipIsGone)).Blend(0.2f)
                : BossClips.Special(phase, index, length).Stay();
            var posture = new Posture(skeleton);
            var (start, number) = (0f, 0);
            foreach (var step in attack.Steps)
            {
                AddAttack(clip, posture, step, $"P{phase}_S{index}_{number++}", start);
                start += Seconds(step, skeleton);
            }
            clips.Add(posture.Put(clip));
            if (index > 0)
                clips.Add(BossClips.BreakOff(phase, index));
        }

        void AddAttack(Clip clip, Posture posture, BossAttack attack, string id, float start)
        {
            var limbs = skeleton.Limbs(attack.From);
            if (attack.Shot != null)
                foreach (var limb in limbs)
                {
                    var shot = attack.Shot();
                    shot.Thicken(density);
                    BossKit.Arm(made[limb.Path].Transform.Find("Guns").Host, id + limb.Side, shot, Light);
                }
            if (attack.Arm != null)
                foreach (var limb in limbs)
                    AddArm(made[limb.Path].Transform.Find("Guns").Host, attack, id);
            for (var volley = 0; volley < Volleys(attack, skeleton); volley++)
            {
                var shot = start + attack.Warning + volley * attack.Between;
                var sign = volley == 0 ? start : Math.Max(shot - attack.Between, start);
                var (part, firing) = Firing(attack, limbs, volley);
                attack.Gesture(posture, part, sign, shot);
                posture.Charge(part, Math.Max(sign, shot - 0.9f), shot);
                if (attack.Leaps)
                {
                    clip.At(shot, (WKAnimEvent hub) =>
                    {
                        // Its phase may have ended while it drew itself up.
                        if (hub.owner.currentPhase == phase)
                            hub.OnFinishJumpPre();
                    });
                    hub.jumpingShotIds.Add(id + 1);
                    clips.Add(new Clip($"P{phase}_Jump", 2.1f).At(0, static (WKAnimEvent hub) => hub.OnJump(1))
                        .Turn("", attack.Rolls ? [(0, 0), (0.9f, -540), (2, -720)] : [(0, 0), (0.2f, 10), (0.5f, -6), (0.9f, 0), (2.1f, 0)])
                        .Fire(0.9f, id + 1).Say(0.9f, "Slam").Shake(0.9f, 0.4f).At(2, static (WKAnimEvent hub) => hub.OnJump(0)).Next($"P{phase}_S0")
                        .Blend(0.3f));
                    continue;
                }
                if (attack.Shot != null)
                    foreach (var limb in firing)
                        clip.Fire(shot, id + limb.Side);
                if (attack.Act != null)
                    clip.At(shot, attack.Act);
                if (attack.Arm != null)
                    foreach (var limb in firing)
                        clip.At(shot - attack.Warning, (WKAnimEvent hub) =>
                        {
                            var arm = $"{limb.Path}/Guns/{id}";
                            hub.OnDisableObject(arm); // it may still be there from the last time
                            hub.OnEnableObject(arm);
                        });
            }
            if (attack.End != null)
                clip.At(start + Seconds(attack, skeleton) - attack.Rest, attack.End);
        }
    }

    /// <summary>It goes out by itself, also when the boss is broken off.</summary>
    static void AddArm(SceneObject guns, BossAttack attack, string id)
    {
        var arm = attack.Arm();
        arm.Name = id;
        arm.Add(new Fading { after = attack.Warning + attack.Lasts });
        arm.SetActive(false);
        guns.Add(arm);
    }

    /// <summary>It shows what is new about it, and only then it can be hurt there.</summary>
    Clip Entry(BossSkeleton skeleton, int phase)
    {
        var clip = BossClips.Entry(phase, 2.4f).Shake(Opening, 0.35f).Say(0.3f, phase == 0 ? "Charge" : "Break").Say(Opening, "Roar")
            .At(Opening, (WKAnimEvent hub) => BossKit.Open(hub.owner, phase));
        var posture = new Posture(skeleton);
        posture.Move("", (0, 0, 0), (0.2f, -0.1f, 0.08f), (0.4f, 0.1f, 0), (0.6f, -0.06f, 0.05f), (1.1f, 0, 0.25f), (Opening, 0, -0.14f), (2, 0, 0));
        foreach (var part in Parts)
        {
            if (part.Phase == phase)
                posture.Charge(part.Name, 0.4f, Opening);
            if (part.Twice && part.On == null)
                posture.Turn(part.Name, (0, phase == 0 ? 26 : 0), (Opening - 0.3f, 30), (Opening, -8), (2.2f, 0));
            if (part.BurstsAt == phase)
                foreach (var limb in skeleton.Limbs(part.Name))
                    clip.At(Opening, (WKAnimEvent hub) => BossKit.TearOff(hub, limb.Path, limb.Side * 0.7f, 0.2f)());
        }
        if (phase == 0 && BattleMode.Current.HastensBosses
            && Array.FindIndex(Phases[0], static attack => attack is { Shot: not null, Leaps: false }) is >= 0 and var first)
            foreach (var limb in skeleton.Limbs(Phases[0][first].From))
                clip.Fire(Opening, $"P0_S{first}_0{limb.Side}");
        return posture.Put(clip);
    }

    /// <summary>It hops, or rocks from side to side.</summary>
    Clip Gloat(BossSkeleton skeleton, int phase, int way)
    {
        var laugh = way == 0 ? 0.3f : 0.5f;
        var posture = new Posture(skeleton);
        if (way == 0)
            posture.Move("", (0, 0, 0), (laugh / 2, 0, 0.12f), (laugh, 0, 0));
        else
            posture.Turn("", (0, 0), (laugh / 4, 7), (laugh * 3 / 4, -7), (laugh, 0));
        foreach (var part in Parts)
            if (part.Twice && part.On == null)
                posture.Turn(part.Name, (0, 12), (laugh / 2, 20), (laugh, 12));
        return posture.Put(BossClips.Gloat(phase, way, laugh));
    }

    /// <summary>Whose turn it is in a volley: the name of the part, and its limbs.</summary>
    static (string Part, BossSkeleton.Limb[] Limbs) Firing(BossAttack attack, BossSkeleton.Limb[] limbs, int volley)
    {
        if (!attack.InTurn || limbs.Length == 1)
            return (attack.From, limbs);
        var limb = limbs[volley % 2];
        return (attack.From + (limb.Side > 0 ? "R" : "L"), [limb]);
    }

    static int Volleys(BossAttack attack, BossSkeleton skeleton) => attack.Times * (attack.InTurn ? skeleton.Limbs(attack.From).Length : 1);

    static float Seconds(BossAttack attack, BossSkeleton skeleton) =>
        attack.Warning + (Volleys(attack, skeleton) - 1) * attack.Between + attack.Lasts + attack.Rest;

    sealed class Fading : Component
    {
        public float after;

        protected override void OnEnabled() => Run(Hide());

        IEnumerator<Wait> Hide()
        {
            yield return after;
            Host.SetActive(false);
        }
    }
}
