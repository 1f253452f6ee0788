/*
 * Builds the scene trees of the mini-bosses that bring helpers, and of the helpers themselves,
 * which live as templates of their own under "Pools/". The methods run no fight: they put parts
 * together and hand them to components such as FlyMother or HeroEnemyMouth, which do the rest at
 * run time. Bosses and helpers meet only by template name, so "MiniEnemy" or "HeroEnemyEgg" has to
 * stay the same here and where it is spawned. A gun, mover or child that a component refers to
 * must also be added to the tree, and where two parts need each other, one link is set after both
 * exist.
 */
namespace Torvane;

/// <summary>The mini-bosses that bring others along.</summary>
static class BroodMiniBosses
{
    // 1: a fly that one sees her young through.

    [Template("Bosses/BroodMother")]
    static SceneObject BroodMother()
    {
        const float Beat = 0.16f;
        // FlyMother reads the world positions of these five once, on waking, and afterwards picks
        // among them at random. The same place may come up twice running, and then she stays there
        // for a turn.
        Vector2[] rests = [new(-1.9f, 3.4f), new(1.9f, 3.4f), new(0, 2.4f), new(-1, 4), new(1, 4)];
        var places = Array.ConvertAll(rests, static at => new SceneObject("Place", at: at));
        // Flies come out here, and their return points are hung below it, so they come home to
        // wherever she has hopped in the meantime.
        var nest = new SceneObject("Nest", at: new(0, 0.5f));
        var body = new SceneObject("Body")
        {
            MiniBossKit.Picture("WingR", "brood-wing", 0.25f, -0.1f, 4), MiniBossKit.Picture("WingL", "brood-wing", -0.25f, -0.1f, 4, isLeft: true),
            MiniBossKit.Picture("Trunk", "brood-mother", 0, 0, 6), nest,
            MiniBossKit.Held("Spit",
                MiniBossKit.Repeating(new QorNwayLockOnShot
                {
                    _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 20, _BulletSpeed = 2.8f, shotAudioClip = "Enemy Shot 1",
                },
                    4.4f, 4),
                0, -1),
            new Animator
            {
                new Clip("Fly", Beat, loop: true).Turn("WingR", (0, -14), (Beat / 2, 16), (Beat, -14)).Turn("WingL", (0, 14), (Beat / 2, -16), (Beat, 14)),
            },
        };
        // A hop takes FlyMother's own 1.5 s and is followed by 2.8 s of waiting, so a batch of two
        // comes every 4.3 s after the first second: at 5.3 s, 9.6 s and so on. The sixtieth and
        // last would come at 259 s.
        var whole = MiniBossKit.Together(MiniBossKit.Boss("BroodMother", body, new CircleCollider(0.75f), new FlyMother
        {
            posSpawn = nest.Transform, posMove = [.. places.Select(static place => place.Transform)],
            miniEnemy = 2, timeSpawnMini = 60, miniEnemyHp = 7, timeWaitMove = 2.8f,
        }));
        // The places hang beside the body and not in it, for they are spots on the field and no
        // parts of her.
        whole.Add(new SceneObject("Places") { places });
        return whole;
    }

    /// <summary>
    /// FlyMother spawns this as "MiniEnemy" and then sets its health, its kind and its return
    /// point, so what is set here has to hold for all kinds of fly.
    /// </summary>
    [Template("Pools/MiniEnemy")]
    static SceneObject Fly() => EnemyTemplates.Build("MiniEnemy", setUp: static enemy => enemy.isMiniEnemy = true);

    // 3: it looks out of its egg, and its bats turn into eggs.

    [Template("Bosses/EggWarden")]
    static SceneObject EggWarden()
    {
        // Kept in a variable because the same gun goes to two owners: the body, which carries it,
        // and HeroEnemyEgg, which knows it as gunShot.
        var gun = MiniBossKit.Gun(new QorSpiralMultiShot
        {
            _BulletPrefab = EnemyBulls.Orb, _SpiralWayNum = 3, _BulletNum = 54, _StartAngle = 150,
            _ShiftAngle = 9, _BetweenDelay = 0.18f, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 2",
        },
            3);
        gun._Loop = true;
        gun.startDelay = 1;
        var body = new SceneObject("Body")
        {
            MiniBossKit.Picture("Egg", "egg-warden", 0, 0, 6), MiniBossKit.Held("Gun", gun),
            MiniBossKit.Held("Spit", MiniBossKit.Repeating(new QorNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 24, _BulletSpeed = 2.8f, shotAudioClip = "Enemy Shot 1",
            },
                3.6f)),
            new Animator { new Clip("Rock", 2.6f, loop: true).Turn("Egg", (0, -5), (1.3f, 5), (2.6f, -5)).Scale("Egg",
                (0, 1), (0.65f, 1.05f), (1.3f, 1), (1.95f, 1.05f), (2.6f, 1)) },
        };
        return MiniBossKit.Together(MiniBossKit.Boss("EggWarden", body, new CircleCollider(0.75f), MiniBossKit.Hops(1.2f), new HeroEnemyEgg
        {
            gunShot = gun, maxSpawn = 3, timeSpawn = 2.4f,
        }));
    }

    /// <summary>
    /// EggBat also spawns this egg, and then overwrites its health and its maxSpawn. It needs both
    /// HeroEnemyEgg and Enemy on the root for that.
    /// </summary>
    [Template("Pools/HeroEnemyEgg")]
    static SceneObject SmallEgg()
    {
        // Both start flags are cleared below, so that showing the egg does not set the gun off.
        // HeroEnemyEgg holds it as gunShot.
        var gun = MiniBossKit.Repeating(new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 8, useRandomAngle = true, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
        },
            6);
        (gun._StartOnEnable, gun._StartOnAwake) = (false, false);
        var egg = MiniBossKit.Helper("HeroEnemyEgg", "egg-small", 1, 40, 0.34f, new HeroEnemyEgg { gunShot = gun, maxSpawn = 1, timeSpawn = 8 });
        egg.Add(MiniBossKit.Held("Gun", gun));
        return egg;
    }

    [Template("Pools/EggBat")]
    static SceneObject Bat()
    {
        // The bat and its Enemy need each other: Helper takes the bat and makes the Enemy, so the
        // link back can only be set afterwards. EggBat reads it in every frame.
        var bat = new EggBat();
        var made = MiniBossKit.Helper("EggBat", "loud-mini", 0.01f, 8, 0.3f, bat);
        bat.enemy = made.Get<Enemy>();
        // It goes by itself, and tells that it does.
        bat.enemy.despawnOnDes = false;
        // The wings get opposite angles at the same times, -20 against 20 and 24 against -24, so
        // that they beat as mirror images. The trunk is drawn over their roots, 8 against 7.
        made.Add(new SceneObject("Bat")
        {
            Wing("Left", -1), Wing("Right", 1), new SceneObject("Trunk") { new SpriteRenderer("enemies/bat") { Order = 8 } },
            new Animator { new Clip("Flap", 0.4f, loop: true).Turn("Left", (0, -20), (0.2f, 24), (0.4f, -20)).Turn("Right", (0, 20), (0.2f, -24), (0.4f, 20)) },
        });
        return made;

        // Side is -1 or 1. It mirrors the root across the middle, and the picture is flipped for
        // the left wing.
        static SceneObject Wing(string name, int side) => new(name, at: EnemyTemplates.wingRoot with { X = EnemyTemplates.wingRoot.X * side })
        {
            new SpriteRenderer("enemies/bat-wing") { Order = 7, FlipX = side < 0 },
        };
    }

    /// <summary>
    /// The entry loads the bat by the name of its template above, so the two must be renamed
    /// together.
    /// </summary>
    [Template("ExtraPool/XP_EggBat")]
    static SceneObject Bats() => new("Pool") { new WKExtraPool { objsToPool = [new PoolEntry(Content.Load("Pools/EggBat"), 4)] } };

    // 4, 11, 14: three sisters who are all mouth, and what each spits out.

    [Template("Bosses/Loudmouth")]
    static SceneObject Loudmouth() => Mouth("Loudmouth", "loud", 1, null);

    /// <summary>
    /// The number chooses her gun in Mouth and is passed on as typeMouth; the palette recolours the
    /// jaw and the head.
    /// </summary>
    [Template("Bosses/LoudSister")]
    static SceneObject LoudSister() => Mouth("LoudSister", "sister", 2, "orchid");

    [Template("Bosses/LoudMother")]
    static SceneObject LoudMother() => Mouth("LoudMother", "matron", 3, "crimson");

    [Template("Pools/HeroEnemyMouthMini")]
    static SceneObject Aiming()
    {
        // The rotation is made here because mini has to know it, and it is handed to Small as
        // well, since a field alone puts nothing into the tree.
        var mini = new HeroEnemyMouthMini { typeMouth = 1, enemyMove = Roams(), enemyRotate = new BossMinimove { keepStraight = true } };
        mini.ubhAim = MiniBossKit.Gun(new QorLinearLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _BetweenDelay = 0.2f, _BulletSpeed = 3.8f, shotAudioClip = "Enemy Shot 1",
        });
        mini.ubhLinear = MiniBossKit.Gun(new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _Angle = 180, _BetweenDelay = 0.25f, _BulletSpeed = 3.2f, shotAudioClip = "Enemy Shot 1",
        });
        // The mover is not among these parts: Small takes it from mini itself, and would add it
        // twice.
        return Small("HeroEnemyMouthMini", mini, null, MiniBossKit.Held("Aim", mini.ubhAim, 0, -0.3f),
            MiniBossKit.Held("Down", mini.ubhLinear, 0, -0.3f), mini.enemyRotate);
    }

    [Template("Pools/HeroEnemyMouthMini2")]
    static SceneObject Crossing()
    {
        // In zigzag the box from Roams is ignored. The count is raised before it is tested, so the
        // first hop goes to the left, to x between -2.8 and -1.8, the second to the right, and so
        // on, each with y between -1.4 and 1.4.
        var mini = new HeroEnemyMouthMini { typeMouth = 2, enemyMove = Roams() };
        (mini.enemyMove.isZicZac, mini.enemyMove.posZicX, mini.enemyMove.posZicY) = (true, 2.3f, 1.4f); // from side to side, between her and the ship
        return Small("HeroEnemyMouthMini2", mini, "orchid",
            MiniBossKit.Held("Cross",
                MiniBossKit.Repeating(new QorNwayShot
                {
                    _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 74, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 2",
                },
                    2.2f, 2)));
    }

    [Template("Pools/HeroEnemyMouthMini3")]
    static SceneObject Girt()
    {
        // Radius of what hurts. The picture is 1.21 across and the collider 1.1, so the ring looks
        // slightly wider than it is.
        const float Reach = 0.55f;
        // It hurts as a bullet does, by layer and tag, but carries no EBull, so PhaseWave finds
        // its collider and passes it over.
        var ring = new SceneObject("Ring", Layers.EnemyBullet, tag: "Ebull")
        {
            new SpriteRenderer("engine/ring") { Size = new(Reach * 2.2f), Color = Color.Hex("#FF7A8A"), Order = 6, Look = BossKit.Light },
            new CircleCollider(Reach), new WKSpin { speed = 60 },
        };
        // The box is moved down to y from -3.4 to 2.5, while x keeps its -3 to 3, so this one
        // comes into the lower half of the field.
        var mini = new HeroEnemyMouthMini { typeMouth = 3, enemyMove = Roams(), ringFx = ring.Transform };
        (mini.enemyMove.posY1, mini.enemyMove.posY2) = (-3.4f, 2.5f);
        return Small("HeroEnemyMouthMini3", mini, "crimson", ring);
    }

    /// <summary>
    /// Makes a new mover on each call, since every helper needs its own. With 0.4 s of waiting and
    /// 1.8 s of travel it sets off for a new spot every 2.2 s.
    /// </summary>
    static BossMoveRandom Roams() => new() { posX1 = -3, posX2 = 3, posY1 = 0.2f, posY2 = 4.6f, timeNextMove = 0.4f, speedMove = 1.8f };

    /// <summary>
    /// The enemyMove of mini must be set before the call. Each part has to be a SceneObject, which
    /// becomes a child, or a Component, which goes onto the root; anything else fails at the cast.
    /// </summary>
    static SceneObject Small(string name, HeroEnemyMouthMini mini, string palette, params object[] parts)
    {
        var made = MiniBossKit.Helper(name, "loud-mini", 0.8f, 30, 0.32f, mini, mini.enemyMove);
        // Puts the coloured picture in place of the one that Helper has loaded by the plain name.
        made.Get<Enemy>().sprBody.Picture = Atlas.Load("bosses/loud-mini", palette);
        foreach (var part in parts)
            if (part is SceneObject thing)
                made.Add(thing);
            else
                made.Add((Component)part);
        return made;
    }

    /// <summary>The jaw drops before anything comes out.</summary>
    static SceneObject Mouth(string name, string looks, int kind, string palette)
    {
        // The second of the clip at which the jaw hangs lowest and the throat is brightest. The
        // other keys of "Spit" are reckoned from it.
        const float Open = 1;
        // Serves twice: its glow lights up in the clips, and HeroEnemyMouth gets it as posSpawn.
        var throat = new SceneObject("Throat", at: new(0, -0.3f)) { BossKit.Glow("Glow", default, 1.8f, 7) };
        // The keys are places within the body, not offsets, so the jaw rests at -0.1, where its
        // picture is put below. "Spit" first presses the jaw shut at 0.5 s, drops it to -0.62 at 1
        // s and ends at 1.9 s in the pose with which "Rest" begins, so nothing jumps. The isAttack
        // trigger can break into any clip.
        var anim = new Animator
        {
            new Clip("Rest", 2.4f, loop: true).Move("Jaw", (0, 0, -0.1f), (1.2f, 0, -0.2f), (2.4f, 0, -0.1f))
                .Move("Head", (0, 0, 0), (1.2f, 0, 0.05f), (2.4f, 0, 0)).Fade("Throat/Glow", (0, 0)),
            new Clip("Spit", Open + 0.9f).Move("Jaw", (0, 0, -0.1f), (Open * 0.5f, 0, 0.02f),
                (Open, 0, -0.62f), (Open + 0.3f, 0, -0.55f), (Open + 0.9f, 0, -0.1f))
                .Move("Head", (0, 0, 0), (Open * 0.5f, 0, -0.04f), (Open, 0, 0.26f), (Open + 0.9f, 0, 0))
                .Fade("Throat/Glow", (0, 0), (Open, 1), (Open + 0.5f, 0)).Next("Rest"),
            new FromAny("Spit", If.Pulled("isAttack")),
        };
        // Kind 3 has no case of its own and takes the last one, as would any other number.
        var gun = kind switch
        {
            1 => MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 4, 5),
            2 => MiniBossKit.Repeating(BossAttacks.Weave("").Shot(), 5.5f, 5),
            _ => MiniBossKit.Repeating(BossAttacks.Ring("").Shot(), 4.4f, 5),
        };
        var body = new SceneObject("Body")
        {
            anim, MiniBossKit.Picture("Jaw", looks + "-jaw", 0, -0.1f, 6, palette: palette), throat,
            MiniBossKit.Picture("Head", looks + "-head", 0, 0, 8, palette: palette), MiniBossKit.Held("Gun", gun, 0, -0.3f),
        };
        return MiniBossKit.Together(MiniBossKit.Boss(name, body, new CircleCollider(0.8f), MiniBossKit.Hops(3), new HeroEnemyMouth
        {
            typeMouth = kind, posSpawn = throat.Transform, anim = anim, numMini = 2, maxMini = 8,
        }));
    }

    // 9: fire comes through two portals at a time.

    [Template("Bosses/CoalEye")]
    static SceneObject CoalEye()
    {
        // Two spots low and two high, mirrored left and right. The same eye is given to the boss
        // and to Watching, which starts its routines.
        var eye = new HeroEnemyEyeFire { posPortal = [new(-2.8f, 0.8f), new(2.8f, 0.8f), new(-2.2f, 4.4f), new(2.2f, 4.4f)] };
        // Both lids share one picture; this one is turned upside down.
        var lower = MiniBossKit.Picture("Lower", "coal-lid", 0, -0.24f, 8);
        lower.Transform.LocalRotation = 180;
        // The lids are open from 0.6 s to 3 s, shut by 3.6 s, and stay so until the loop begins
        // again at 5.2 s. The clip calls Open once in each round, just when they are fully apart.
        var body = new SceneObject("Body")
        {
            MiniBossKit.Picture("Eye", "coal-eye", 0, 0, 6), MiniBossKit.Picture("Upper", "coal-lid", 0, 0.24f, 8), lower,
            MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Needles("").Shot(), 5.2f, 6), 0, -0.1f),
            new Animator
            {
                // The lids part while it calls for fire.
                new Clip("Watch", 5.2f, loop: true).Move("Upper", (0, 0, 0.1f), (0.6f, 0, 0.34f), (3, 0, 0.34f), (3.6f, 0, 0.1f))
                    .Move("Lower", (0, 0, -0.1f), (0.6f, 0, -0.34f), (3, 0, -0.34f), (3.6f, 0, -0.1f))
                    .Scale("Eye", (0, 1), (0.6f, 1.08f), (3, 1.08f), (3.6f, 1)).At(0.6f, static (Watching watching) => watching.Open()),
            },
            new Watching { eye = eye },
        };
        return MiniBossKit.Together(MiniBossKit.Boss("CoalEye", body, new CircleCollider(0.7f), MiniBossKit.Hops(3), eye));
    }

    [Template("Pools/BulletPortal")]
    static SceneObject Portal()
    {
        // The swirl has its full size at 1.2 s, when the gun may first fire, and shrinks over the
        // last 0.4 s. The release uses End as well, so the portal does not go before it has
        // closed. LeftBehind lets PhaseWave sweep it away sooner.
        const float Open = 1.2f, End = 5;
        var gun = MiniBossKit.Repeating(new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 24, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 1",
        },
            1.1f, Open);
        return new("BulletPortal")
        {
            new EffectRelease { time = End }, new LeftBehind(), new AudioSource { Clip = "Charge", PlayOnEnabled = true, Volume = 0.5f },
            MiniBossKit.Held("Gun", gun),
            new SceneObject("Swirl") { new SpriteRenderer("bosses/coal-portal") { Order = 5 }, new WKSpin { speed = 160 } },
            new Animator { new Clip("Live", End).Scale("Swirl", (0, 0), (Open, 1), (End - 0.4f, 1), (End, 0)) },
        };
    }

    [Template("Pools/HeroEnemyEyeFireMini")]
    static SceneObject SmallEye()
    {
        // Borrows the picture of the big eye, without lids, and roams by a mover of its own.
        var made = MiniBossKit.Helper("HeroEnemyEyeFireMini", "coal-eye", 0.5f, 40, 0.34f, Roams());
        made.Add(MiniBossKit.Held("Gun",
            MiniBossKit.Repeating(new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _BulletSpeed = 3, shotAudioClip = "Enemy Shot 1" },
                2.6f)));
        return made;
    }

    /// <summary>Sends for portals each time the lids part, and once in a while for small eyes.</summary>
    sealed class Watching : Component
    {
        /// <summary>
        /// Counted in openings of the lids. One comes every 5.2 s, so small eyes are sent for every
        /// 20.8 s.
        /// </summary>
        const int EyesEvery = 4;

        public HeroEnemyEyeFire eye;
        int opened;

        public void Open()
        {
            // The routines run on the eye and not on this component, so they stop when the eye is
            // halted.
            eye.Run(eye.WaitSpawnBullet());
            // The count is tested before it is raised, so the very first opening sends for small
            // eyes too, then the fifth and the ninth.
            if (opened++ % EyesEvery == 0)
                eye.Run(eye.WaitSpawnDrone());
        }
    }
}
