namespace Torvane;

/// <summary>
/// The boss of level 140, the last of the Wild Tide: it has swallowed a star. First it shuts itself up in its armour again and again; then it
/// tears off its own arms and throws them; and at last its mouth is open, and the star in it bare. But the arms come back, and whirl about the
/// star: now and then they sweep the field. On Crazy the arms shoot.
/// </summary>
static class StarEater
{
    const int Arms = 5;
    const float Closed = 1.9f, Reach = 1.25f;
    const string Halo = "Halo";

    [Boss(140)]
    static BossDesign Design(int difficulty) => new("StarEater")
    {
        Light = "#FF8AD0",
        Speaks = (2, "eater-mouth"),
        Size = new(3, 3),
        Way = [new(0, 3), new(-0.6f, 3.2f), new(0.6f, 3.2f), new(0, 2.8f)],
        Parts =
        [
            new("Ring", null, 0, 0, 0) { Spins = 20 },
            .. Enumerable.Range(0, Arms)
            .Select(static i => new BossPart($"Arm{i + 1}", "eater-arm", 0.45f * MathF.Sin(i * MathF.Tau / Arms), 0.45f * MathF.Cos(i * MathF.Tau / Arms), 2)
            {
                On = "Ring", Turn = -i * 360f / Arms,
            }),
            new("Star", "eater-star", 0, 0, 5) { Area = new(0, 0, 0.7f), Phase = 2, Share = 0.38f, Muzzle = new(0, 0), Beat = (0.1f, 1.1f) },
            new("Mouth", "eater-mouth", 0, 0, 8) { Area = new(0, 0, 0.72f), Phase = 1, Share = 0.36f, Muzzle = new(0, 0), Beat = (0.04f, 1.7f) },
            new("Shell", "eater-shell", 0.03f, 0, 12) { Twice = true, Area = new(0.36f, 0, 0.75f, 1.3f), Phase = 0, Share = 0.13f, Muzzle = new(0.4f, 0) },
            new(Halo, null, 0, 0, 0) { Spins = -48 },
            .. Enumerable.Range(0, Arms)
            .Select(static i => new BossPart($"Blade{i + 1}", "eater-arm", Reach * MathF.Sin(i * MathF.Tau / Arms), Reach * MathF.Cos(i * MathF.Tau / Arms), 3)
            {
                On = Halo, Turn = -i * 360f / Arms - 50, Size = 0.85f,
            }),
        ],
        Phases =
        [
            [BossAttacks.Aim("Shell"), ShutUp, BossAttacks.Noose("Mouth")],
            [BossAttacks.Fan("Mouth", ways: 5), Tear, BossAttacks.Blades("Mouth")],
            [BossAttacks.Thread("Star"), BossAttacks.Ring("Star"), BossAttacks.Noose("Star"), BossAttacks.Petals("Star"), Sweep],
        ],
        // On Medium its arms only grasp, and on Hard they sting seldom.
        Tune = slot =>
        {
            var stings = Enumerable.Range(1, Arms).Select(static i => $"Ring/Arm{i}/Look/Sting{i}");
            if (difficulty == 1)
                slot.deactivatedObjects = [.. stings.Select(static sting => "Body/" + sting)];
            else if (difficulty == 2)
                slot.shotCtrlSettings = [.. stings.Select(static sting => new WKBossVariant_ShotCtrlSetting { path = sting, shotDelayMultMult = 2 })];
        },
        Finish = (boss, body) =>
        {
            Armour(boss, body);
            BringBack(boss, body);
            var ring = body.Transform.Find("Ring");
            ring.Host.Add(new WKMirrorContainer());
            for (var i = 1; i <= Arms; i++)
            {
                var arm = ring.Find($"Arm{i}/Look").Host;
                arm.Add(new SceneObject("Edge", Layers.EnemyBullet, tag: "Ebull") { new BoxCollider(0.45f, 1.5f, new(0, 0.85f)) });
                arm.Add(Gun(i));
            }
            SceneObject torn = Effect("engine/flare", 1.8f, 1), burst = Effect("engine/glow", 6, 3);
            var charge = new Particles("engine/spark")
            {
                PlayOnEnable = false, Rate = 60, From = Emitter.Circle(1.8f, 1), Lifetime = 0.5f, Speed = -3.2f, Size = (0.1f, 0.2f),
                InWorld = false, Look = BossKit.Light, Order = 20, Colors = new Gradient(Color.Hex("#FF8AD0"), Color.White),
            };
            var shedding = new WKBossES2019_P0_P1
            {
                wingPath = "Look", expForce = 6, acDetach = "Explosion 1", acExplode = "Big Explosion", acStarFish = "Boss Roar",
                psDetach = torn.Get<Particles>(), psExplosion = burst.Get<Particles>(), psCharge = charge,
            };
            body.Add(new SceneObject("Shedding") { shedding, torn, burst, new SceneObject("Charge") { charge } });
            // What it has not thrown by then goes with its mouth.
            boss.phase1Objs[0].invokeOnDes += () =>
            {
                while (shedding.wings.Count > 0)
                    Throw(boss.animEvent);
            };
        },
    };

    /// <summary>Nothing gets through until it opens again.</summary>
    static BossAttack ShutUp => BossAttacks.Do("Shell", static hub =>
    {
        var armour = hub.InChildren<WKBoss_StarFish>();
        armour.PlayPong();
        armour.After(Closed, armour.StopPong);
    }).Then(BossAttacks.Swirl("Mouth") with { Times = 1, Warning = 0.8f });

    /// <summary>At the ship, as far as an arm can be aimed, until none is left.</summary>
    static BossAttack Tear => BossAttacks.Do("Mouth", Throw) with
    {
        Gesture = Gestures.Shiver,
        Times = 2,
        Between = 1.5f,
        Lasts = 1,
        Rest = 1,
    };

    static void Throw(WKAnimEvent hub)
    {
        var arms = hub.InChildren<WKBossES2019_P0_P1>();
        arms.Next();
        if (arms.wings.Count == 0)
            hub.owner.listPhaseShots[1].Remove(1); // this attack, by its place in the table
    }

    /// <summary>The whirl widens over the field, and leaves the star bare meanwhile. The lower edge is out of its reach.</summary>
    static BossAttack Sweep => new("Star", null)
    {
        Gesture = static (posture, _, start, shot) => posture.Scale(Halo, (start, 1), (shot - 0.3f, 0.75f),
            (shot, 0.8f), (shot + 1.1f, 2.1f), (shot + 2.4f, 2.1f), (shot + 3.2f, 1)),
        Warning = 1.3f, Lasts = 3.3f, Rest = 0.6f, Act = static _ => SoundManager.instance.PlaySoundFx("Dash"),
    };

    /// <summary>All that it has thrown away comes back from beyond the edges.</summary>
    static void BringBack(WKBossController boss, SceneObject body)
    {
        var halo = body.Transform.Find(Halo).Host;
        halo.SetActive(false);
        List<Collider> edges = [];
        for (var i = 1; i <= Arms; i++)
        {
            var edge = new BoxCollider(0.4f, 1.3f, new(0, 0.75f)) { On = false };
            edges.Add(edge);
            halo.Transform.Find($"Blade{i}/Look").Host.Add(new SceneObject("Edge", Layers.Enemy, tag: "ShieldEnemy") { edge });
        }
        var come = boss.anim.Clips.Find(static clip => clip.Name == "P2_In");
        come.At(0.2f, static (WKAnimEvent hub) => hub.OnEnableObject(Halo)).Scale(Halo, (0, 6), (0.2f, 6), (1.3f, 1))
            .At(1.4f, (WKAnimEvent hub) =>
            {
                edges.ForEach(static edge => edge.On = true);
                hub.idleRange = [1, 1]; // without its arms it has rested, and now they are back
            });
    }

    static void Armour(WKBossController boss, SceneObject body)
    {
        var bubble = new SceneObject("Armour", Layers.Enemy, tag: "ShieldEnemy") { new CircleCollider(1.05f) { On = false } };
        var shield = new WKShield
        {
            col = bubble.Get<CircleCollider>(),
            psShield = new("enemies/shield")
            {
                PlayOnEnable = false, Rate = 4, From = Emitter.Circle(), Lifetime = 0.7f, Speed = 0, Size = 2.4f, Sizes = new() { { 0, 0.92f }, { 1, 1.04f } },
                InWorld = false, Colors = new Gradient(Color.White, Color.Hex("#B89AFF")).Fade((0, 0), (0.4f, 0.9f), (1, 0)), Order = 16,
            },
        };
        shield.psImpact = BossKit.Touch("#B89AFF");
        bubble.Add(shield);
        bubble.Add(new SceneObject("Touch") { shield.psImpact });
        bubble.Add(shield.psShield);
        // The ball of a game would bounce off this.
        var bouncer = new CircleCollider(1.1f) { On = false };
        var armour = new WKBoss_StarFish { pongBox = bouncer, shields = [shield], hitBoxes = [.. boss.phase0Objs.Select(static shell => shell.hitBox)] };
        body.Add(bubble);
        body.Add(new SceneObject("Bouncer") { bouncer, armour });
    }

    static SceneObject Gun(int arm)
    {
        var shot = new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 1" };
        var gun = BossKit.Gun("Sting" + arm, shot, new(0, 1.5f));
        gun.Add(new QorShotCtrl { _StartOnAwakeDelay = 5 + arm * 0.8f, _ShotList = [new(shot, 4)] });
        return gun;
    }

    static SceneObject Effect(string picture, float size, int count) => new("Burst")
    {
        new Particles(picture)
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(count)], From = Emitter.Circle(0.2f), Lifetime = 0.4f,
            Speed = 0, Size = size, Sizes = new() { { 0, 0.3f }, { 0.3f, 1 }, { 1, 0.8f } },
            Colors = new Gradient(Color.White, Color.Hex("#FF8AD0")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 21,
        },
    };
}
