/*
 * Builds the Unlit's enemies and the silent zones that jam the ship. The fuse, wingman and owl are
 * put together in setUp callbacks, with their guns and effects handed to Countdown, Wingman and
 * Owl. The mute throws a SilenceMark first and a Silence on the same spot a moment later, and all
 * mutes share one clock, nextSilence, so that they take turns. SilentZone is public and makes a
 * zone of any range and pulse count.
 */
namespace Torvane;

/// <summary>Enemies of the Unlit. With each of them time, light or silence is the weapon.</summary>
static class UnlitTemplates
{
    static readonly Color rage = Color.Hex("#FF4A3A"), hush = Color.Hex("#E89A6A");

    /// <summary>
    /// The earliest time at which any mute may throw again. It is static, so one throw holds back
    /// all the others too.
    /// </summary>
    static double nextSilence;

    /// <summary>Its hand runs once round the dial. Whoever is left by then has to deal with it.</summary>
    [Template("Pools/EnemyFuse")]
    static SceneObject Fuse() => EnemyTemplates.Build("EnemyFuse", "fuse", setUp: static enemy =>
    {
        (enemy.angryBullSpeedMult, enemy.angryRateOfFireMult, enemy.acAngry) = (1.35f, 2.4f, ["Warning Tick"]);
        // Does not play by itself; it is handed to the enemy as fxAngry and also hung on the
        // wrapper under Rage, so that it moves along.
        enemy.fxAngry = new("engine/glow")
        {
            PlayOnEnable = false, Rate = 26, From = Emitter.Circle(0.3f), Lifetime = (0.3f, 0.55f), Speed = 0.3f, Gravity = new(0, 2.6f), Size = (0.25f, 0.5f),
            Colors = new Gradient(Color.Hex("#FFD08A"), rage).Fade((0, 0), (0.2f, 0.9f), (1, 0)), Look = BossKit.Light, Order = 1,
        };
        var shot = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 24,
            _BulletSpeed = 2.5f, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        // Starts inactive. With _StartOnEnable the 1.4 delay counts from the moment the object is
        // switched on, not from the enemy's arrival; Countdown is given the gun.
        var gun = new SceneObject("Gun", active: false)
        {
            shot, new QorShotCtrl { _StartOnEnable = true, _StartOnEnableDelay = 1.4f, _ShotList = [new(shot, 3.6f)] },
        };
        // A child of Visual and not of the wrapper, so it follows whatever the visual does.
        // Countdown gets the transforms of both.
        var hand = new SceneObject("Hand", at: new(0, -0.03f)) { new SpriteRenderer(0.03f, 0.13f, rage) { Order = 4 } };
        var visual = enemy.wrapper.Find("Visual").Host;
        visual.Add(hand);
        enemy.wrapper.Host.Add(gun);
        enemy.wrapper.Host.Add(new SceneObject("Rage") { enemy.fxAngry });
        enemy.wrapper.Host.Add(new Countdown { enemy = enemy, gun = gun, hand = hand.Transform, visual = visual.Transform });
    });

    /// <summary>Two of them span a line of lightning over the field. It is cut when one falls.</summary>
    [Template("Pools/EnemyWingman")]
    static SceneObject Wingman() => EnemyTemplates.Build("EnemyWingman", "wingman", setUp: static enemy =>
    {
        enemy.eFly.goesOwnWay = true;
        // Thunder returns the scene object and gives the line itself through the out parameter;
        // Wingman needs the line, the tree needs the object.
        var thunder = GateMiniBosses.Thunder("Line", hurts: true, out var line);
        var shot = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 3.6f, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        var wingman = new Wingman { enemy = enemy, line = line, mark = Warnings.Line(1, Color.Hex("#E06AFF")), shot = shot };
        // The line hurts, so it is switched off before it joins the enemy.
        thunder.SetActive(false);
        enemy.wrapper.Host.Add(new SceneObject("Drill") { wingman, thunder, wingman.mark, shot });
    });

    /// <summary>Where it flies it is night.</summary>
    [Template("Pools/EnemyOwl")]
    static SceneObject Owl() => EnemyTemplates.Build("EnemyOwl", "owl", setUp: static enemy =>
    {
        var body = enemy.wrapper.Find("Visual").Host;
        var plumage = new ColorChange();
        // Works on the ColorChange made just above, and the Owl gets this group to colour the body
        // through it.
        var colours = new WKColorChangeGroup { colorChanges = [plumage], sat = 1 };
        body.Add(plumage);
        body.Add(colours);
        var shot = new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 24,
            _BulletSpeed = 2.4f, _InitialPooling = false, shotAudioClip = "Enemy Shot 2",
        };
        var eyes = new SceneObject("Eyes");
        // The eyes are separate from the body and drawn one and two orders above Night, so they
        // still show in the dark.
        foreach (var x in new[] { -0.105f, 0.105f })
            eyes.Add(new SceneObject("Eye", at: new(x, 0.08f))
            {
                new SpriteRenderer("engine/glow") { Size = new(0.6f), Color = Color.Hex("#FFB04A"), Look = BossKit.Light, Order = Night.Order + 1 },
                new SceneObject("Pupil") { new SpriteRenderer("engine/disc") { Size = new(0.07f), Color = Color.Hex("#FFF0D0"), Order = Night.Order + 2 } },
            });
        enemy.wrapper.Host.Add(eyes);
        enemy.wrapper.Host.Add(new SceneObject("Beak") { shot });
        enemy.wrapper.Host.Add(new Owl { colours = colours });
        enemy.wrapper.Host.Add(new Habit { enemy = enemy, after = Rand.Range(0.8f, 2.6f), every = 4.2f, act = Hoot });

        // One hoot does three things at once: it shoots, flashes the night and makes the owl
        // blink. The Owl is looked up on the wrapper, where it was added above.
        void Hoot()
        {
            shot.Shot();
            Night.Flash();
            enemy.wrapper.Host.Get<Owl>().Blink();
        }
    });

    /// <summary>Throws silence at the place where the ship is.</summary>
    [Template("Pools/EnemyMute")]
    static SceneObject Mute() => EnemyTemplates.Build("EnemyMute", "mute", setUp: static enemy =>
    {
        // Sign is the warning time before the silence falls, Loud the least time from one throw to
        // the next. After a throw at 20 the silence comes at 21.4, and tries before 30 are
        // dropped, not put off.
        const float Sign = 1.4f, Loud = 10;
        enemy.wrapper.Host.Add(new Habit { enemy = enemy, after = Rand.Range(0.6f, 3), every = 4, act = Hush });

        void Hush()
        {
            // However many they are, between two silences a gun has time to fire.
            if (Time.Now < nextSilence)
                return;
            nextSilence = Time.Now + Loud;
            // Kept for both spawns, so the silence falls where the mark lies even if the ship has
            // moved on.
            var at = PlayerController.Instance.Transform.Position;
            PoolUtils.Despawn(PoolUtils.Spawn("SilenceMark", at), Sign);
            enemy.After(Sign, () => PoolUtils.Spawn("Silence", at));
            SoundManager.instance.PlaySoundFx("Lock On", 0.6f);
        }
    });

    /// <summary>
    /// Switched on here, because it is spawned from the pool as it stands and Hush does nothing but
    /// take it away again.
    /// </summary>
    [Template("Pools/SilenceMark")]
    static SceneObject SilenceMark()
    {
        var mark = Warnings.Spot(3.1f, "SilenceMark");
        mark.SetActive(true);
        return mark;
    }

    /// <summary>
    /// Its rings are 1.4 * 2.2 = 3.08 wide, which is why the mark is made with 3.1. Change the two
    /// together.
    /// </summary>
    [Template("Pools/Silence")]
    static SceneObject Silence() => SilentZone("Silence", 1.4f, pulses: 3);

    /// <summary>Seen as far as it reaches.</summary>
    public static SceneObject SilentZone(string name, float range, int pulses)
    {
        const float Lasting = 1.6f, Grows = 0.4f; // the ring is wide when it jams the guns
        // Each ring starts Grows before the end of its share of Lasting: with three pulses at
        // 0.13, 0.67 and 1.2. More than four pulses would put the first start below zero.
        var rings = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Duration = Lasting,
            Bursts = [.. Enumerable.Range(0, pulses).Select(i => new Burst((i + 1) * Lasting / pulses - Grows, 1))],
            From = Emitter.Circle(), Speed = 0, Lifetime = 0.7f, Size = range * 2.2f,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(Color.White, hush).Fade((0, 0.9f), (0.7f, 0.8f), (1, 0)),
            InWorld = false, Look = BossKit.Light, Order = 20,
        };
        var dust = new Particles("engine/smoke")
        {
            PlayOnEnable = false, Loop = false, Duration = Lasting, Rate = 24 * range, From = Emitter.Circle(range * 0.8f),
            Speed = 0.1f, Lifetime = (0.5f, 0.9f), Size = (0.5f, 0.9f), Angle = (0, 360),
            Colors = new Gradient(hush, Color.Hex("#3A1A14")).Fade((0, 0), (0.3f, 0.45f), (1, 0)), InWorld = false, Order = 19,
        };
        return new(name)
        {
            new Torm.SilentSkill
            {
                // The zone exists for 2.2 seconds, 0.6 longer than its pulses, so the last ring,
                // which starts at 1.2 and lives 0.7, can fade out. Rings and dust don't play on
                // enable; the skill gets them in particleSystems.
                type = AOEDetection<PlayerController>.TYPE.MULTIPLE_EXPLODE, AOERange = range, existTime = Lasting + 0.6f,
                numOfExplode = pulses, timeExplode = Lasting, autoPushToPool = true, particleSystems = [rings, dust],
            },
            new SceneObject("Rings") { rings }, new SceneObject("Dust") { dust }, new AudioSource { Clip = "Cloak", PlayOnEnabled = true, Volume = 0.7f },
        };
    }

    /// <summary>Has to be broken twice.</summary>
    [Template("Pools/EnemyEcho")]
    static SceneObject Echo() => EnemyTemplates.Build<EchoEnemy>("EnemyEcho", "echo");
}
