/*
 * Builds a three-phase boss from a table of parts and attacks, then joins the pieces that have to
 * know each other. Finish calls Man for aiming, kicks and the sideways tracking, and Roll for the
 * ways it moves along and the engine sound, and adds the volley that Barrage sets off. Both hang
 * their calls on clips found by name, so that entering a phase or dying switches things on and
 * off. The attacks reach their throwers and shots by type among the boss's children, or through
 * the event hub. Mortar and Shell supply what Shells throws.
 */
namespace Torvane;

/// <summary>
/// The boss of level 72: a siege gun as old as the fleet in the ice, with the temper of its gunner. Its small
/// guns follow the ship. Its wheels fall first, and without them it hardly gets away; then the great barrel,
/// which swings over the ship and pounds what lies below; and then every gun that is left goes off at once.
/// </summary>
static class OldBombard
{
    /// <summary>
    /// Swings is both the time the boss tracks the ship and the length of that attack. SwingsBack
    /// is the time it takes to return, and the rest after Pound is reckoned from it.
    /// </summary>
    const float Swings = 1.4f, SwingsBack = 1.4f;

    /// <summary>
    /// The shares add up to one whole: two wheels at 0.16, the Barrel at 0.36 and the Head at 0.32.
    /// Difficulty adds to the number of shells, so that 1 gives three and 3 gives five.
    /// </summary>
    [Boss(72)]
    static BossDesign Design(int difficulty) => new("OldBombard")
    {
        Light = "#FF9A3A",
        Size = new(3, 2.2f),
        Pace = 0.9f,
        // Its mortar has the range before it is there itself.
        Tune = slot => slot.invokes = difficulty == 3 ? ["Body/Bed/Mortar|ThrowObjects"] : [],
        Parts =
        [
            new("Wheel", "bombard-wheel", 1.45f, 0.1f, 2)
            {
                Twice = true, LeavesWreck = true, Area = new(0, 0, 0.95f, 1.4f), Phase = 0, Share = 0.16f, Muzzle = new(0, 0), Sway = (2, 2.9f),
            },
            new("Bed", "bombard-bed", 0, 0.15f, 4) { More = () => Mortar(2 + difficulty) },
            new("Gun", "bombard-gun", 0.85f, 0, 5) { Twice = true, Muzzle = new(0, -0.68f), Sway = (7, 2.3f) },
            new("Head", "bombard-head", 0, 0.75f, 8)
            {
                Area = new(0, 0, 0.62f), Phase = 2, Share = 0.32f, Muzzle = new(0, -0.42f), Sway = (3, 3.3f),
                More = () => GazerTemplates.Calling(2 + difficulty, drifts: difficulty == 3).Host,
            },
            new("Barrel", "bombard-barrel", 0, 0.1f, 10)
            {
                Area = new(0, -0.75f, 1.05f, 1.9f), Phase = 1, Share = 0.36f, Muzzle = new(0, -1.72f), Sway = (2, 2.6f),
            },
        ],
        Phases =
        [
            [Cannonade("Barrel"), BossAttacks.Fan("Gun", ways: 4), Shells],
            [BossAttacks.Boulders("Barrel"), Stars.First(), Pound, BossAttacks.Needles("Gun", 4)],
            [BossAttacks.Splinters("Head"), Barrage, Stars, BossAttacks.Ring("Head")],
        ],
        Finish = static (boss, body) =>
        {
            // Both look up parts and clips by name, so they can only run here, once the body is
            // built.
            Man(boss, body);
            Roll(boss, body);
            // The small guns are all that it has left, and it fires them as they come.
            var shot = new QorNwayShot
            {
                _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 34, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 3",
            };
            body.Add(new SceneObject("Barrage")
            {
                new WKShuffleShot
                {
                    // Eight shots with a gap of 0.42 take about 3.4, which fits into the 3.5 that
                    // Barrage lasts. The Barrel is no shot point, since it is broken off before
                    // the last phase.
                    shot = shot, fixedGap = 0.42f, shotCount = 8, randomAngle = [-24, 24],
                    shotPoints = [.. new[] { "GunL/Guns", "GunR/Guns", "Head/Guns" }.Select(path => body.Transform.Find(path))],
                },
                new SceneObject("Shot") { shot },
            });
        },
    };

    /// <summary>Lets its small guns aim, all of them kick, and all of it swing after the ship.</summary>
    static void Man(WKBossController boss, SceneObject body)
    {
        var hub = boss.animEvent;
        hub.allModuleAims = [.. new[] { "GunL", "GunR" }.Select(gun =>
        {
            var mount = body.Transform.Find(gun);
            var aim = new WKModuleAim { minAngle = -32, maxAngle = 32, trackSpeed = 40, offset = 180 };
            // The kick moves the picture alone, while the aim sits on the mount, so the two do not
            // pull at the same transform.
            var kick = new WKAnimFire { target = mount.Find("Look"), from = new(0, 0.16f), duration = 0.3f };
            mount.Host.Add(aim);
            mount.Host.Add(kick);
            // Inactive shots are searched too, so that a gun's attacks get the kick even if they
            // are switched off at this point. The shot of the Barrage lies outside these mounts
            // and gets none.
            foreach (var shot in mount.Find("Guns").Host.AllInChildren<QorBaseShot>(inactive: true))
                shot.animFire = kick;
            return aim;
        })];
        var barrel = body.Transform.Find("Barrel");
        // The same list goes to Swivel below, so the shots that shake the boss are also the ones
        // that turn the barrel.
        hub.shakingShots = barrel.Find("Guns").Host.AllInChildren<QorBaseShot>(inactive: true);
        boss.shakeOnceTarget = barrel.Find("Look");
        Swivel(barrel.Find("Look"), hub.shakingShots);
        (hub.bossTrackXTarget, hub.trackXSpeed) = (boss.Transform, 1.5f);
        var clips = boss.anim.Clips;
        // The guns begin to aim only at 2 into the entry, and not as soon as the boss appears.
        Named("P0_In").At(2, static (WKAnimEvent hub) => hub.OnStartAllAim());
        Named("P2_In").At(0, static (WKAnimEvent hub) =>
        {
            // From the last phase on, the tracking runs at double its rate.
            hub.OnSetAllTrackMult(2);
            // The Barrel can break in the middle of Pound, before its End has sent the boss back.
            // The return is therefore asked for here as well.
            hub.OnBossTrackXReturn(SwingsBack);
        });
        Named("P1_S0").At(0, static (WKAnimEvent hub) => hub.OnBossTrackXReturn(0.1f)); // it may have been broken off
        // Without this the guns would be left aiming while the boss dies.
        Named("Die").At(0, static (WKAnimEvent hub) => hub.OnStopAllAim());

        // The whole name has to match, so a clip that is renamed loses its hook.
        Clip Named(string name) => clips.Find(clip => clip.Name == name);
    }

    /// <summary>Its wheels are heard as long as it has them.</summary>
    static void Roll(WKBossController boss, SceneObject body)
    {
        // The source does not start by itself. The two hooks below start and fade it by the name
        // Rolling.
        body.Add(new SceneObject("Rolling") { new AudioSource { Clip = "Engine", Loop = true } });
        var mover = boss.wkBossMove;
        // The way without wheels: it strays no more than 0.3 to either side.
        var ruts = BossKit.Way(new(0, 2.9f), new(0.3f, 2.9f), new(-0.3f, 2.8f));
        // Hung under the parent of the old waypoints, so that both ways are measured from the same
        // origin.
        mover.listtranform[0].Parent.Host.Add(ruts);
        // The two lists go by the same index: 0 is the way with wheels, 1 the short one. Each
        // needs its starting point at the same place in oriPoints.
        mover.waypointLists = [new() { waypoints = mover.listtranform }, new() { waypoints = [.. ruts.Transform.GetChildren()] }];
        mover.oriPoints = [mover.oriPoint, ruts.Transform[0]];
        Named("P0_In").At(0, static (WKAnimEvent hub) => hub.OnPlayAudioMaxVol("Rolling"));
        Named("P1_In").At(0, static (WKAnimEvent hub) =>
        {
            hub.OnFadeOutAudio("Rolling");
            // The list is changed before the return is asked for, so that the boss goes back with
            // the short way already chosen.
            hub.OnSwitchWaypointList(1);
            hub.OnReturnToStart(1);
        });

        Clip Named(string name) => boss.anim.Clips.Find(clip => clip.Name == name);
    }

    /// <summary>Lets a barrel turn to where it fires. Its picture hangs upside down on a pivot, for guns point up.</summary>
    static void Swivel(Transform look, List<QorBaseShot> shots)
    {
        var own = look.Host.Get<SpriteRenderer>();
        // Only hidden, not removed: the Tube below takes its picture and order from it once, here.
        // A later change to this renderer's picture does not reach the Tube.
        own.On = false;
        // The two half turns cancel out, 180 and 180 making 360, so the barrel looks the same at
        // rest. It hangs below the Look and so shakes along with it.
        var pivot = new SceneObject("Pivot", turn: 180)
        {
            new SceneObject("Tube", turn: 180) { new SpriteRenderer { Picture = own.Picture, Order = own.Order } },
        };
        look.Host.Add(pivot);
        foreach (var shot in shots)
            (shot.gunPivot, shot.pivotSyncSpeed) = (pivot.Transform, 22);
    }

    /// <summary>Straight down, shot after shot.</summary>
    static BossAttack Pound => (BossAttacks.Do("Barrel", static hub =>
    {
        // The walk along the waypoints has to end first, or it would work against the tracking
        // that follows.
        hub.OnStopMoving();
        hub.OnBossTrackX(Swings);
    }) with
    { Gesture = Gestures.Shiver, Warning = 0.6f, Lasts = Swings, Rest = 0 }).Then(new("Barrel", static () => new QorNwayShot
    {
        _BulletPrefab = EnemyBulls.Heavy,
        _BulletNum = 2, _WayNum = 2, _BetweenAngle = 9, _BulletSpeed = 4.2f, shotAudioClip = "Enemy Shot 3"
    })
    {
        // Five shots with 0.45 between them put the last one 1.8 after the first. Then End sends
        // the boss back, and the rest of 1.5 outlasts the 1.4 of the return, so that the next
        // attack finds it in place.
        Gesture = Gestures.Swell, Warning = 0.9f, Times = 5, Between = 0.45f, Lasts = 0.4f,
        Rest = SwingsBack + 0.1f, End = static hub => hub.OnBossTrackXReturn(SwingsBack),
    });

    /// <summary>Three balls, one behind the other.</summary>
    static BossAttack Cannonade(string from) => new(from, static () => new QorLinearLockOnShot
    {
        _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 3, _BetweenDelay = 0.45f, _BulletSpeed = 2.9f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Point, Lasts = 1.4f };

    /// <summary>They lie on the field for a moment before they go off.</summary>
    static BossAttack Shells => BossAttacks.Do("Gun", static hub => hub.owner.InChildren<WKGridThrower>().ThrowObjects()) with
    {
        Gesture = Gestures.Slam,
        Lasts = 1.2f,
        Rest = 2,
    };

    /// <summary>
    /// The object's name is part of the path that Design gives to Tune, so the two have to agree.
    /// Five shells with a gap of 0.25 leave within 1 of the first. Round its centre the grid
    /// reaches from -3.2 to 3.2 across and from -0.7 down to -5.7.
    /// </summary>
    static SceneObject Mortar(int shells)
    {
        var thrower = new WKGridThrower
        {
            objectPrefab = Content.Load("Pools/BombardShell"), landingMethod = "", numThrows = shells, throwGap = 0.25f,
            jumpPower = 2, jumpDuration = 1.1f, soundEffect = new() { clips = ["Enemy Shot 3"], volume = 0.6f },
            grid = new() { numRows = 5, gridHeight = 5, gridWidth = 6.4f, gridCenter = new(0, -3.2f) },
        };
        return new("Mortar") { thrower, thrower.grid };
    }

    /// <summary>
    /// Mortar loads the shell by this very path.
    /// </summary>
    [Template("Pools/BombardShell")]
    static SceneObject Shell()
    {
        // The warning spot is switched on here and hangs on the ball, so it shares whatever
        // happens to the ball.
        var spot = Warnings.Spot(1.7f);
        spot.SetActive(true);
        var area = new CircleCollider(0.72f);
        // Neither this nor the bang plays by itself; both are handed to the bomb, which needs them
        // for its warning and its explosion.
        var glow = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 14, From = Emitter.Circle(0.1f), Lifetime = 0.4f, Speed = (0.2f, 0.6f), Size = (0.3f, 0.6f),
            Colors = new Gradient(Color.Hex("#FFE0A0"), Color.Hex("#FF4A1A")).Fade((0, 0.8f), (1, 0)), Look = BossKit.Light, Order = 32,
        };
        var bang = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(3)], From = Emitter.Circle(0.15f), Lifetime = (0.25f, 0.45f), Speed = 0, Size = (1.8f, 2.6f),
            Angle = (0, 90), Colors = new Gradient(Color.White, Color.Hex("#FF5A1F")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 34,
        };
        var ball = new SceneObject("Ball") { new SpriteRenderer("enemy-bullets/heavy") { Order = 33 }, spot };
        return new("BombardShell")
        {
            new WKTimeBomb
            {
                // Has to stay longer than the jump of 1.1 in Mortar, or the shell would go off in
                // the air. The collider sits on Blast, which starts inactive, so a shell in flight
                // hits nothing.
                lifeTime = 2.3f, col = area, spriteContainer = ball, psWarning = glow,
                psExplosion = bang, acWarning = "Warning Tick", acExplosion = "Explosion 1",
            },
            new LeftBehind(),
            ball, new SceneObject("Fuse") { glow }, new SceneObject("Bang") { bang },
            new SceneObject("Blast", Layers.EnemyBullet, tag: "Ebull", active: false) { area },
        };
    }

    static BossAttack Stars => BossAttacks.Do("Head", static hub => hub.owner.InChildren<WKAttack_FallingStar>().CallIn()) with
    {
        Gesture = Gestures.Rear,
        Lasts = 2.6f,
        Rest = 2.4f,
    };

    /// <summary>
    /// Only starts the volley; WKShuffleShot then fires on its own count and gap. Change those and
    /// Lasts has to follow.
    /// </summary>
    static BossAttack Barrage => BossAttacks.Do("Gun", static hub => hub.owner.InChildren<WKShuffleShot>().StartShooting()) with
    {
        Gesture = Gestures.Slam,
        Lasts = 3.5f,
        Rest = 1.6f,
    };
}
