/*
 * Assembles the mini-bosses that throw or open holes, and two of the things they throw. Each
 * template makes its animator, guns and pictures first, then hands the same objects both to the
 * body that shows them and to the component that runs the fight, so the two work on one set. Clips
 * address their parts by name, and flags such as isAttack link the fight to the animation. A
 * changed part name or flag must therefore be changed in all the places that use it.
 */
namespace Torvane;

/// <summary>The mini-bosses that throw things, or open holes.</summary>
static class ThrowingMiniBosses
{
    const int Order = 30;

    // 2: four stones hang, and then fall.

    [Template("Bosses/PebbleKing")]
    static SceneObject PebbleKing()
    {
        // MiniBossStone holds isAttack for four waits of 0.3 seconds, 1.2 in all, so the Throw
        // clip runs about four times, once for each stone.
        var anim = new Animator
        {
            new Clip("Rest", 2.2f, loop: true).Move("Head", (0, 0, 0), (1.1f, 0, 0.08f), (2.2f, 0, 0)).To("Throw", If.On("isAttack")),
            new Clip("Throw", 0.3f, loop: true).Turn("Head", (0, -5), (0.15f, 5), (0.3f, -5)).Scale("Head", (0, 1.04f), (0.15f, 1.1f), (0.3f, 1.04f))
                .To("Rest", If.Off("isAttack")),
        };
        // The fan keeps its own time, every 5 seconds, whatever the stones are doing.
        var body = new SceneObject("Body")
        {
            anim, MiniBossKit.Picture("Head", "pebble-king", 0, 0, 6),
            MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Fan("", ways: 5).Shot(), 5, 5), 0, -0.3f),
        };
        // posMini is the body, so the stones start from its middle.
        return MiniBossKit.Together(MiniBossKit.Boss("PebbleKing", body, new CircleCollider(0.7f), MiniBossKit.Hops(3.4f), new MiniBossStone
        {
            anim = anim, posMini = body.Transform, cooldownAtt = 3.2f,
        }));
    }

    [Template("Pools/StoneBullet")]
    static SceneObject Stone()
    {
        const float Radius = 0.26f;
        // As wide as the stone's collider, 0.52, so the line shows just the strip that it will
        // sweep.
        var way = Warnings.Line(14, Color.Hex("#FF6A5A"), from: 0.5f, width: 2 * Radius);
        var stone = new StoneBullet { way = way };
        // The spin sits on the inner Look. On the stone itself it would turn the warning line too,
        // and that would no longer point at the target.
        var made = new SceneObject("StoneBullet", Layers.Enemy, tag: "Ebull")
        {
            stone, new LeftBehind(), new CircleCollider(Radius), way,
            new SceneObject("Look") { new SpriteRenderer("bosses/pebble") { Order = Order }, new WKSpin { speed = 70 } },
        };
        // Can only be set once the whole object exists. StoneBullet moves and despawns the stone
        // through it.
        stone.mTrans = made.Transform;
        return made;
    }

    // 6: a rock that falls apart, and gets angrier with each piece. Two cores fly on.

    [Template("Bosses/OldCrater")]
    static SceneObject OldCrater()
    {
        // Six pieces at steps of 60 degrees close the full circle, from 0 to -300.
        SceneObject[] pieces = [.. Enumerable.Range(0, 6).Select(static i => new SceneObject("Piece" + i, turn: -60 * i)
        {
            new SpriteRenderer("bosses/crater-piece", "bone") { Order = 7 },
        })];
        // Each ring has six orbs and a random angle, so the gaps lie elsewhere each time.
        QorCircleShot Ring(float speed) => new()
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 6, useRandomAngle = true, _BulletSpeed = speed, shotAudioClip = "Enemy Shot 3",
        };
        QorCircleShot first = Ring(2.6f), second = Ring(2.2f), third = Ring(1.8f);
        var rings = MiniBossKit.Repeating(first, 0.5f, 3);
        // The first ring comes after 3 seconds, then the others at 0.5 second steps, and 2.6 after
        // the last it begins again: a round of 3.6. Each ring is slower than the one before, so
        // they draw apart as they fly.
        rings._ShotList.AddRange([new(second, 0.5f), new(third, 2.6f)]);
        var aimed = MiniBossKit.Held("Aimed", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 3, 1));
        // Starts switched off, and is handed to the crater as gun2; until it is switched on, only
        // the rings shoot.
        aimed.SetActive(false);
        var crater = new MiniBossMeteorite { pieceMeteorite = pieces, circle1 = first, circle2 = second, circle3 = third, gun2 = aimed };
        // The pieces lie in the Shell and turn with it at 14 degrees a second. The guns and the
        // core are outside, so they do not.
        var body = new SceneObject("Body")
        {
            MiniBossKit.Picture("Core", "crater-core", 0, 0, 5),
            new SceneObject("Shell") { new WKSpin { speed = 14 }, pieces }, MiniBossKit.Held("Rings", rings), aimed,
            new Animator { new Clip("Glow", 1.1f, loop: true).Scale("Core", (0, 0.96f), (0.3f, 1.06f), (1.1f, 0.96f)) },
        };
        var boss = MiniBossKit.Boss("OldCrater", body, new CircleCollider(0.85f), MiniBossKit.Hops(2.4f), crater);
        // The Enemy comes into being with the boss, so the crater gets it only now.
        crater.enemy = boss.Get<Enemy>();
        (crater.enemy.boss, crater.enemy.isReSpawn) = (false, true);
        MiniBossKit.AddBar(boss, 1.25f);
        return MiniBossKit.Together(boss);
    }

    // 7: two guns in turn, and always a grudge.

    [Template("Bosses/Grumbler")]
    static SceneObject Grumbler()
    {
        // These two are also passed on as gun1 and gun2 below; the fight must fire the very guns
        // that hang on the body.
        QorShotCtrl hose = MiniBossKit.Gun(BossAttacks.Hose("").Shot()), blades = MiniBossKit.Gun(BossAttacks.Blades("").Shot());
        var place = new SceneObject("Place", at: new(0, 3));
        // In Load the head shrinks for a second, then at 1.2 it swells, the guns are at their
        // lowest and the glow is brightest. The clip does not loop and goes back to Rest at its
        // end, once isAttack is off. Rest sets both glows to 0, so none stays lit.
        var anim = new Animator
        {
            new Clip("Rest", 1.8f, loop: true).Scale("Head", (0, 1), (0.9f, 1.03f), (1.8f, 1)).Fade("GlowL", (0, 0)).Fade("GlowR", (0, 0))
                .To("Load", If.On("isAttack")),
            new Clip("Load", 1.7f).Scale("Head", (0, 1), (1, 0.9f), (1.2f, 1.12f), (1.7f, 1))
                .Move("GunR", (0, 0.86f, -0.2f), (1, 0.86f, 0), (1.2f, 0.86f, -0.34f), (1.7f, 0.86f, -0.2f))
                .Move("GunL", (0, -0.86f, -0.2f), (1, -0.86f, 0), (1.2f, -0.86f, -0.34f), (1.7f, -0.86f, -0.2f))
                .Fade("GlowL", (0, 0), (1.2f, 1), (1.5f, 0)).Fade("GlowR", (0, 0), (1.2f, 1), (1.5f, 0)).Next("Rest", If.Off("isAttack")),
        };
        var body = new SceneObject("Body")
        {
            anim, MiniBossKit.Picture("GunR", "grumbler-gun", 0.86f, -0.2f, 5),
            MiniBossKit.Picture("GunL", "grumbler-gun", -0.86f, -0.2f, 5, isLeft: true), MiniBossKit.Picture("Head", "grumbler", 0, 0, 6),
            BossKit.Glow("GlowR", new(0.86f, -0.7f), 1.2f, 8), BossKit.Glow("GlowL", new(-0.86f, -0.7f), 1.2f, 8),
            MiniBossKit.Held("Hose", hose, 0, -0.6f), MiniBossKit.Held("Blades", blades, 0, -0.6f),
        };
        var whole = MiniBossKit.Together(MiniBossKit.Boss("Grumbler", body, new CircleCollider(0.75f), new MiniBossShit
        {
            posStart = place.Transform, gun1 = hose, gun2 = blades, animBoss = anim, delayAttack = 1.9f,
        }));
        // The place hangs on the whole and not on the boss, or it would move away with the boss
        // that is to go there.
        whole.Add(new SceneObject("Places") { place });
        return whole;
    }

    // 8: a black hole on each side.

    [Template("Bosses/VoidNurse")]
    static SceneObject VoidNurse()
    {
        // Both holes start inactive and mirror each other: they stand at x = -1.25 and 1.25 and
        // spin in opposite directions. They are children of the body and are also handed over as
        // fxAttack1 and fxAttack2.
        SceneObject left = Orb(-1), right = Orb(1);
        // The hands reach their raised place after 0.6 seconds, close under the holes, and stay
        // there until isAttack goes off. The way back is blended over 0.6, twice as long as the
        // way in.
        var anim = new Animator
        {
            new Clip("Rest", 2.8f, loop: true).Move("HandR", (0, 0.8f, -0.1f), (1.4f, 0.86f, 0.04f), (2.8f, 0.8f, -0.1f))
                .Move("HandL", (0, -0.8f, -0.1f), (1.4f, -0.86f, 0.04f), (2.8f, -0.8f, -0.1f)).To("Open", If.On("isAttack")).Blend(0.3f),
            new Clip("Open", 1.5f).Move("HandR", (0, 0.8f, -0.1f), (0.6f, 1.2f, 0.5f), (1.5f, 1.2f, 0.5f))
                .Move("HandL", (0, -0.8f, -0.1f), (0.6f, -1.2f, 0.5f), (1.5f, -1.2f, 0.5f)).To("Rest", If.Off("isAttack")).Blend(0.6f),
        };
        // The seekers come at 5, 10, 15 seconds and so on, the fear shot at 8, 17, 26, 35. With
        // both clocks started together they first meet at 35.
        var body = new SceneObject("Body")
        {
            anim, MiniBossKit.Picture("Robe", "void-nurse", 0, 0, 6, palette: "night"), MiniBossKit.Picture("HandR", "void-hand", 0.8f, -0.1f, 8),
            MiniBossKit.Picture("HandL", "void-hand", -0.8f, -0.1f, 8, isLeft: true), left, right,
            MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Seekers("").Shot(), 5, 5)),
            MiniBossKit.Held("Eye", MiniBossKit.Repeating(BossAttacks.Status("", EnemyBulls.Fear).Shot(), 9, 8)),
        };
        return MiniBossKit.Together(MiniBossKit.Boss("VoidNurse", body, new CircleCollider(0.75f), MiniBossKit.Hops(2.8f), new MiniBossMama
        {
            anim = anim, fxAttack1 = left, fxAttack2 = right, cooldownAtt = 2.4f,
        }));

        static SceneObject Orb(int side) => new("Orb", at: new(1.25f * side, 0.95f), scale: 0.4f, active: false)
        {
            new SpriteRenderer("traps/black-hole") { Order = 9 }, new WKSpin { speed = -260 * side },
        };
    }

    // 10: four tricks, one as good as the other.

    [Template("Bosses/TheFool")]
    static SceneObject Fool()
    {
        // The signs go out at the moment the hands begin to drop, so both are timed by this one
        // value.
        const float Slam = 1.2f;
        // Two calls, so that each hand has a gun of its own and can throw without disturbing the
        // other.
        QorShotCtrl left = Throw(), right = Throw();
        // One collider for two users: it is the boss's own body, and HeroJokerAttack gets it as
        // boxCollider.
        var area = new CircleCollider(0.75f);
        // Four triggers lead into the tricks from any clip, so a trick can cut another short. That
        // is why Rest puts both signs out at its start. In Melee the hands fall 8.4 units in 0.35
        // seconds. The calls at 0.9 match the lowest point of the throwing hand, and in Balls the
        // end of the head's first full turn.
        var anim = new Animator
        {
            new Clip("Rest", 1.6f, loop: true).Turn("Head", (0, -7), (0.8f, 7), (1.6f, -7)).Move("HandR", (0, 1, -0.3f), (0.8f, 1.05f, -0.1f), (1.6f, 1, -0.3f))
                .Move("HandL", (0, -1, -0.1f), (0.8f, -1.05f, -0.3f), (1.6f, -1, -0.1f)).Show("SignR", (0, false)).Show("SignL", (0, false)),
            // Both hands come down over marked ground. Meanwhile he is not there.
            new Clip("Melee", 2.9f).Show("SignR", (0, true), (Slam, false)).Show("SignL", (0, true), (Slam, false))
                .Fade("Head", (0, 1), (0.4f, 0.25f), (2.5f, 0.25f), (2.9f, 1))
                .Move("HandR", (0, 1, -0.3f), (0.7f, 1.5f, 0.9f), (Slam, 1.5f, 1), (Slam + 0.35f, 1.5f, -7.4f), (2, 1.5f, -7), (2.8f, 1, -0.3f))
                .Move("HandL", (0, -1, -0.3f), (0.7f, -1.5f, 0.9f), (Slam, -1.5f, 1), (Slam + 0.35f, -1.5f, -7.4f), (2, -1.5f, -7), (2.8f, -1, -0.3f))
                .At(0.1f, static (HeroJokerAttack joker) => joker.AttackMelee()).Next("Rest").Blend(0.2f),
            Throwing("Left", "HandL", -1).At(0.9f, static (HeroJokerAttack joker) => joker.AttackThrowLeft()).Next("Rest").Blend(0.2f),
            Throwing("Right", "HandR", 1).At(0.9f, static (HeroJokerAttack joker) => joker.AttackThrowRight()).Next("Rest").Blend(0.2f),
            new Clip("Balls", 1.8f).Turn("Head", (0, 0), (0.9f, 360), (1.8f, 720)).Move("HandR", (0, 1, -0.3f), (0.9f, 1.2f, 0.8f), (1.8f, 1, -0.3f))
                .Move("HandL", (0, -1, -0.3f), (0.9f, -1.2f, 0.8f), (1.8f, -1, -0.3f))
                .At(0.1f, static (HeroJokerAttack _) => SoundManager.instance.PlaySoundFx("Boss Laugh", 0.7f))
                .At(0.9f, static (HeroJokerAttack joker) => joker.AttackBubble()).Next("Rest"),
            new FromAny("Melee", If.Pulled("isAttack1")), new FromAny("Left", If.Pulled("isAttack2")),
            new FromAny("Right", If.Pulled("isAttack3")), new FromAny("Balls", If.Pulled("isAttack4")),
        };
        // HeroJokerAttack stands beside the animator, since the clips call its methods.
        var body = new SceneObject("Body")
        {
            anim, new HeroJokerAttack { boxCollider = area, ubhShotLeft = left, ubhShotRight = right },
            MiniBossKit.Picture("Head", "fool-head", 0, 0, 6), Hand("HandR", 1), Hand("HandL", -1), Sign("SignR", 1.5f),
            Sign("SignL", -1.5f), MiniBossKit.Held("ThrowL", left, -1, -0.4f), MiniBossKit.Held("ThrowR", right, 1, -0.4f),
        };
        return MiniBossKit.Together(MiniBossKit.Boss("TheFool", body, area, MiniBossKit.Stays(3), new HeroJoker { animJoker = anim, delayAttack = 3.6f }));

        // Ten bullets over five ways make two rows, half a second apart, each 76 degrees wide.
        static QorShotCtrl Throw() => MiniBossKit.Gun(new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Star, _BulletNum = 10, _WayNum = 5, _BetweenAngle = 19,
            _NextLineDelay = 0.5f, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 2",
        });

        // One shape for both hands, mirrored by side: the left one goes from -1 out to -1.3 and
        // up, then whips down to -0.9 at 0.9 seconds. Whoever moves that key must also move the
        // throw calls in the animator.
        static Clip Throwing(string name, string hand, int side) =>
            new Clip(name, 1.7f).Move(hand, (0, side, -0.3f), (0.75f, 1.3f * side, 0.7f), (0.9f, 0.9f * side, -0.7f), (1.7f, side, -0.3f))
                .Turn(hand, (0, 0), (0.75f, 50 * side), (0.9f, -20 * side), (1.7f, 0));

        // Each hand has its own collider and the tag of an enemy bullet, so it counts as one when
        // it comes down.
        static SceneObject Hand(string name, int side) => new(name, Layers.EnemyBullet, at: new(side, -0.3f), tag: "Ebull")
        {
            new SpriteRenderer("bosses/fool-hand") { Order = 9, FlipX = side < 0 }, new CircleCollider(0.26f),
        };

        static SceneObject Sign(string name, float x)
        {
            // The line gets the name that the clips show and hide it by, and stands at x = 1.5 or
            // -1.5, where Melee drops the hands.
            var sign = Warnings.Line(14, Color.Hex("#FF4A5C"), from: 0.5f);
            (sign.Name, sign.Transform.LocalPosition) = (name, new(x, 0));
            return sign;
        }
    }

    /// <summary>
    /// The renderer is shared with BulletJoker, which can change its picture to any of the four,
    /// ball-1 to ball-4. It begins with the first.
    /// </summary>
    [Template("Pools/BullJoker2")]
    static SceneObject Ball()
    {
        var sprite = new SpriteRenderer("bosses/ball-1") { Order = Order };
        return new("BullJoker2", Layers.EnemyBullet, tag: "Ebull")
        {
            new BulletBubble(), new LeftBehind(),
            new BulletJoker { sprBall = sprite, listSprBall = [.. Enumerable.Range(1, 4).Select(static i => Atlas.Load("bosses/ball-" + i))] },
            new CircleCollider(0.24f), sprite,
        };
    }
}
