/*
 * Builds a boss from a table of parts and a list of attacks for each phase, then has Finish wire
 * up what the table cannot express. Attacks reach that wiring by searching below the hub: Duet
 * finds the Aimed guns, Hold finds the Holding timer, and In finds the colour groups. Paths such
 * as Right/Red or GlassR are the other link, so renaming a part breaks those lookups. A glass ball
 * lives by itself once Juggle has spawned it: its Body carries it, the mirrors bounce it, and
 * Splintering fires from it until it goes back to the pool.
 */
namespace Torvane;

/// <summary>
/// The boss of level 112: a mask that broke in two, and a looking-glass for each half. One shoots at the other's glass, and that answers. Without
/// hands the glasses come before the faces and throw shots back. Who is left wears both halves: red it aims, blue it fires all round.
/// </summary>
static class MirrorTwins
{
    /// <summary>
    /// Both are indices into the presets of the two colour groups in Finish, so the presets there
    /// must keep this order.
    /// </summary>
    const int Red = 0, Blue = 1;
    /// <summary>
    /// Reach is how far a glass hangs from the middle. Hold subtracts it again, so a raised glass
    /// ends at 2.05 + (0.9 - 2.05) = 0.9, whatever Reach is.
    /// </summary>
    const float Aside = 0.6f, Reach = 2.05f, Turned = 120;

    /// <summary>
    /// Left and Right have no picture: they are holders, so that Finish can slide a whole twin by
    /// moving one transform. The shares come to 1 if a part made twice counts twice: 0.3 + 0.34 + 2
    /// * 0.18.
    /// </summary>
    [Boss(112)]
    static BossDesign Design(int difficulty) => new("MirrorTwins")
    {
        Light = "#FF7AB0",
        Size = new(2.2f, 2.4f),
        Way = [new(0, 3.1f), new(-0.5f, 3.3f), new(0.5f, 3.3f), new(0, 2.8f)],
        Parts =
        [
            new("Veil", "twin-veil", 0.4f, 0.35f, 0) { Twice = true, Sway = (5, 2.9f) },
            new("Left", null, 0, 0, 0),
            new("Right", null, 0, 0, 0),
            new("Blue", "twin-blue", -Aside, 0.1f, 6)
            {
                On = "Left", Area = new(-0.34f, 0, 1, 1.9f), Phase = 1, Share = 0.3f, Muzzle = new(-0.34f, 0.06f), Sway = (3, 2.7f),
            },
            new("Red", "twin-red", Aside, 0.1f, 6)
            {
                On = "Right", Area = new(0.34f, 0, 1, 1.9f), Phase = 2, Share = 0.34f, Muzzle = new(0.34f, 0.06f), Sway = (3, 2.3f),
            },
            new("Hand", "twin-hand", Reach, -0.62f, 9)
            {
                Twice = true, Area = new(0, -0.1f, 1, 0.95f), Phase = 0, Share = 0.18f, Muzzle = new(0, -0.2f), Sway = (5, 2.2f),
            },
            new("Glass", "twin-mirror", Reach, 0.25f, 11) { Twice = true, Size = 0.86f, Muzzle = new(0, 0), More = () => Glass(difficulty) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Hand"), Duet, Shears(difficulty)],
            [BossAttacks.Needles("Blue"), Hold, Juggle(difficulty == 3 ? 2 : 1), Shears(difficulty)],
            [
                In(Red, BossAttacks.Splinters("Red")), In(Blue, BossAttacks.Ring("Red")), Hold, In(Blue, BossAttacks.Petals("Red")),
                In(Red, BossAttacks.Chase("Red")),
            ],
        ],
        Finish = static (boss, body) =>
        {
            // The twins fire across each other: Red stands at x = 0.6 and aims at the left glass,
            // Blue at -0.6 and aims at the right one.
            Aim("Red", "GlassL");
            Aim("Blue", "GlassR");
            // Both glasses come out of the same builder with a child called Answer; the suffix
            // tells them apart. From here on the path with the plain name finds nothing.
            foreach (var side in "RL")
                body.Transform.Find($"Glass{side}/Mirror/Answer").Host.Name += side;
            var holding = new Holding { glasses = [body.Transform.Find("GlassR"), body.Transform.Find("GlassL")] };
            body.Add(new SceneObject("Holding") { holding });

            // The last one takes the other half.
            var last = body.Transform.Find("Right");
            // The place works out as -1.2 + 1.14 = -0.06, nearly the origin of Red's look, so the
            // blue half joins the red one instead of keeping the twins' distance of 1.2. It stays
            // hidden until Blue falls.
            var other = new SceneObject("Other", at: new(-2 * Aside + 1.14f, 0), active: false)
            {
                new SpriteRenderer("bosses/twin-blue") { Order = 6 }, new ColorChange(),
            };
            // The second half hangs on Red's look, not on the body, and so follows its sway.
            var look = last.Find("Red/Look").Host;
            look.Add(other);
            var half = new ColorChange();
            look.Add(half);
            // Each half needs its own hues, because the pictures differ by a third of the colour
            // circle. Preset 0 leaves the red half alone and turns the blue one by 120; preset 1
            // turns the red half by 240 and leaves the blue one alone.
            look.Add(new WKColorChangeGroup { presets = [new() { hue = 0 }, new() { hue = 360 - Turned }], colorChanges = [half] });
            other.Add(new WKColorChangeGroup { presets = [new() { hue = Turned }, new() { hue = 0 }], colorChanges = [other.Get<ColorChange>()] });
            // Blue is the part of phase 1, so this runs when it is destroyed.
            boss.phase1Objs[0].invokeOnDes += () =>
            {
                other.SetActive(true);
                // Red sits at 0.6 inside its holder; moving the holder to -0.6 brings it to the
                // middle.
                last.LocalMoveTo(new(-Aside, 0), 1.2f).With(Ease.InOutQuad);
            };

            void Aim(string who, string glass)
            {
                // Three stars 0.45 apart take 0.9 seconds, which leaves time for the answers
                // within the 2 seconds of Duet.
                var shot = new QorLinearShot
                {
                    _BulletPrefab = EnemyBulls.Star, _BulletNum = 3, _BetweenDelay = 0.45f, _BulletSpeed = 6, shotAudioClip = "Enemy Shot 2",
                };
                var face = body.Transform.Find(who == "Red" ? "Right/Red" : "Left/Blue");
                face.Host.Add(new SceneObject("At" + glass, at: new(who == "Red" ? 0.3f : -0.3f, 0.1f))
                {
                    shot, new Aimed { shot = shot, target = body.Transform.Find(glass) },
                });
            }
        },
    };

    /// <summary>Its colour says what it is about to do.</summary>
    static BossAttack In(int colour, BossAttack attack) => attack with
    {
        Warning = attack.Warning + 0.2f,
        Act = hub =>
        {
            // Both halves must get the same index, or their colours no longer agree. This action
            // takes the place of any Act that the given attack had.
            foreach (var group in hub.Host.AllInChildren<WKColorChangeGroup>())
                group.ApplyPreset(colour);
        },
    };

    /// <summary>
    /// Shears borrows this Act below difficulty 3, so a change here changes that attack too.
    /// </summary>
    static BossAttack Duet => BossAttacks.Do("Glass", static hub =>
    {
        foreach (var aimed in hub.Host.AllInChildren<Aimed>())
            aimed.Fire();
    }) with
    { Gesture = Gestures.Shiver, Warning = 1.2f, Lasts = 2, Rest = 1.6f };

    /// <summary>
    /// Each glass catches the light and turns it inwards; and it answers the other twin, while it leaves little room. On Crazy its answers alone fill that.
    /// </summary>
    static BossAttack Shears(int difficulty) => BossAttacks.Shears("Glass") with { Act = difficulty == 3 ? null : Duet.Act };

    /// <summary>The glasses come before the faces: no shot gets through, and some fly back.</summary>
    static BossAttack Hold => BossAttacks.Do("Glass", static hub => hub.InChildren<Holding>().Begin()) with
    {
        Gesture = static (posture, part, start, shot) => posture.Move(part, (start, 0, 0), (shot, 0.9f - Reach, -1.35f),
            (shot + Holding.Lasting, 0.9f - Reach, -1.35f), (shot + Holding.Lasting + 0.5f, 0, 0)),
        Warning = 1,
        Lasts = Holding.Lasting + 0.5f,
        Rest = 0.8f,
    };

    /// <summary>They throw a ball of glass from one mirror to the other, and its splinters rain down.</summary>
    static BossAttack Juggle(int balls) => BossAttacks.Do("Glass", hub =>
    {
        for (var i = 0; i < balls; i++)
        {
            // The first ball starts at the right glass, a second one at the left.
            var side = i == 0 ? 1 : -1;
            // The ball appears 0.8 inwards of the glass, beyond the mirror's 0.46 plus its own
            // 0.2, so it does not start in contact. The 0.16 puts two balls at different heights.
            var glass = hub.Transform.Find(side > 0 ? "GlassR" : "GlassL").Position;
            PoolUtils.Spawn("GlassBall", glass + new Vector2(-0.8f * side, 0.16f * side)).Host.Get<Body>().Velocity = new(-3.4f * side, 0);
        }
        SoundManager.instance.PlaySoundFx("Bounce", 0.8f);
    }) with
    { Gesture = Gestures.Nod, Lasts = Splintering.Lasting, Rest = 1.2f };

    /// <summary>It throws back the ball, and answers the other twin's shots. Where they are angriest its answer turns.</summary>
    static SceneObject Glass(int difficulty)
    {
        // The type is spelled out because the two branches have different classes; with var the
        // conditional would have no common type.
        QorBaseShot answer = difficulty == 3
            ? new QorWavingNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 6, _WayNum = 3, _BetweenAngle = 28, _WaveRangeSize = 40,
                _WaveSpeed = 5, _NextLineDelay = 0.2f, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 3",
            }
            : new QorNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 26, _BulletSpeed = 2.7f, shotAudioClip = "Enemy Shot 3",
            };
        var flash = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.35f,
            Size = 1.5f, Colors = new Gradient(Color.White, Color.Hex("#E8B8FF")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 14,
        };
        // Finish looks up Mirror and Answer by name. The filter and the layer mask must match the
        // name and layer of the ball below, or it flies through.
        return new("Mirror", Layers.Breaker)
        {
            new CircleCollider(0.46f),
            new WKBounceShield { psImpact = flash, nameFilter = "GlassBall", bounceLayer = Layers.Mask(Layers.EnemyBullet), acBounce = "Bounce" },
            new WKReflectShield { reflectShot = answer },
            new SceneObject("Answer") { answer },
            new SceneObject("Flash") { flash },
        };
    }

    [Template("Pools/GlassBall")]
    static SceneObject Ball()
    {
        var splinters = new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 40,
            _BulletSpeed = 2.4f, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        // Juggle sets the Body's velocity, and that moves the ball; the bullet's own speed is next
        // to nothing so as not to add to it.
        return new("GlassBall", Layers.EnemyBullet, tag: "Ebull")
        {
            new CircleCollider(0.2f), new Body { Spin = 260 }, new EBull { speed = 0.001f }, new Splintering { shot = splinters },
            new SpriteRenderer("effects/frost") { Size = new(0.62f), Color = Color.Hex("#F0D8FF"), Order = 36 },
            new TrailRenderer("engine/trail", 0.34f) { Lifetime = 0.3f, Color = Color.Hex("#C88AFF").Fade(0.5f), Order = 35 },
            new SceneObject("Splinters") { splinters },
        };
    }

    sealed class Splintering : Component
    {
        /// <summary>
        /// Juggle lasts equally long, so the attack ends about when its balls do.
        /// </summary>
        public const float Lasting = 5;
        const float Pause = 0.42f;

        public QorBaseShot shot;

        /// <summary>
        /// A pooled ball is enabled anew for each throw, and so gets its full time again.
        /// </summary>
        protected override void OnEnabled() => Run(Live());

        IEnumerator<Wait> Live()
        {
            // The wait comes before the shot, so nothing fires at the moment of the throw. With 5
            // seconds and steps of 0.42 the loop runs 12 times, for about 5.04 seconds.
            for (var left = Lasting; left > 0; left -= Pause)
            {
                yield return Pause;
                shot.Shot();
            }
            PoolUtils.Despawn(Transform, false);
        }
    }

    /// <summary>Fires at the other's glass, wherever that hangs.</summary>
    sealed class Aimed : Component
    {
        public QorLinearShot shot;
        public Transform target;

        public void Fire()
        {
            // The angle is taken once per call: a burst keeps its line even if the glass moves
            // meanwhile.
            shot._Angle = QorUtil.GetZangleFromTwoPosition(Transform, target);
            shot.Shot();
        }
    }

    /// <summary>While the glasses are held up.</summary>
    sealed class Holding : BossTrick
    {
        public const float Lasting = 1.8f;
        /// <summary>
        /// The catching circle is wider than the mirror's collider of 0.46.
        /// </summary>
        const float Radius = 0.62f, Pause = 0.45f, Speed = 4.4f;

        readonly Torm.Utilitys.Physics.TargetDetection<BulletController> finder = new(["PlayerBullet"], null, 12);
        readonly List<BulletController> caught = [];

        public Transform[] glasses;

        /// <summary>
        /// Seconds for which the glasses still catch, and seconds until a shot may be thrown back
        /// again. Both glasses share the two.
        /// </summary>
        float left, untilNext;

        /// <summary>
        /// A zero wait lets the very first shot caught fly back. A second call starts the time
        /// over; it does not add to it.
        /// </summary>
        public void Begin() => (left, untilNext) = (Lasting, 0);

        protected override void OnPhysicsStep()
        {
            // While the ship is dead the clocks stand still as well, since they are counted down
            // only below.
            if (left <= 0 || Player.Instance is not { IsDeath: false } ship)
                return;
            left -= Time.PhysicsStep;
            untilNext -= Time.PhysicsStep;
            // One shot is thrown back every 0.45 seconds by the pair, about four in 1.8 seconds;
            // the others are destroyed. The wait is checked per bullet, so of two caught in one
            // step only the first returns.
            foreach (var glass in glasses)
            {
                finder.CheckTargets(glass.Position, Radius, caught);
                foreach (var bullet in caught)
                    if (untilNext > 0)
                        bullet.Destroy();
                    else
                    {
                        V2Enemy.Deflect(bullet, ship.Transform.Position, Speed);
                        untilNext = Pause;
                    }
            }
        }
    }
}
