/*
 * Builds a boss whose whole body can leave its hovering place, and steers that from a Swimmer
 * component. The parts hang on a chain of empty holders, Lane, Wake and Keel: crossings move Lane,
 * winding moves Wake, and the visible parts follow. An attack made by Swims only starts a routine
 * on the Swimmer, which runs on its own clock, refuses a second swim while busy and brings the
 * beast home itself. Gulp works differently: it arms a Maw object, which acts while it is enabled
 * and undoes its effect when it is disabled.
 */
namespace Torvane;

/// <summary>
/// The boss of level 104: three rusty hulls that have grown into one beast. It crosses the field from edge to edge, and draws the ship towards its
/// maw, in which it is hurt the most; without its head it winds its way down at the ship; and its last hull still opens all its ports.
/// </summary>
static class RustLeviathan
{
    const int PortRows = 3;

    /// <summary>
    /// Wake and Keel are each turned by 180, which cancels out to an upright beast at rest;
    /// WindDown must therefore bring Wake back to 180, not to 0. The shares of Head, Neck and Hull
    /// come to 0.34 + 0.3 + 0.36 = 1.
    /// </summary>
    [Boss(104)]
    static BossDesign Design(int difficulty) => new("RustLeviathan")
    {
        Light = "#FF6A8A",
        Size = new(2, 3.4f),
        Way = [new(0, 2.9f), new(-0.9f, 3.1f), new(0.9f, 3.1f), new(0, 2.7f)],
        Parts =
        [
            // The first crosses the field, the second winds: what leads there is its upper side.
            new("Lane", null, 0, 0, 0),
            new("Wake", null, 0, 0, 0) { On = "Lane", Turn = 180 },
            new("Keel", null, 0, 0, 0) { On = "Wake", Turn = 180 },
            new("Tail", "levi-tail", 0, 2.35f, 1) { On = "Keel", Sway = (9, 1.5f) },
            new("Fin", "levi-fin", 0.85f, 1.6f, 2) { On = "Keel", Twice = true, Sway = (11, 2) },
            new("Hull", "levi-hull", 0, 1.6f, 3)
            {
                On = "Keel", Area = new(0, 0, 1.9f, 1.2f), Phase = 2, Share = 0.36f, Muzzle = new(0, 0), Sway = (2, 2.4f), More = Ports,
            },
            new("Neck", "levi-stern", 0, 0.45f, 5) { On = "Keel", Area = new(0, 0, 1.6f, 1.1f), Phase = 1, Share = 0.3f, Muzzle = new(0, 0), Sway = (4, 1.9f) },
            new("Throat", "levi-throat", 0, -1.2f, 7) { On = "Keel", Muzzle = new(0, 0), BurstsAt = 1 },
            new("Jaw", "levi-jaw", 0.95f, -0.85f, 8) { On = "Keel", Twice = true, BurstsAt = 1, Sway = (3, 1.7f) },
            new("Head", "levi-head", 0, -0.7f, 10)
            {
                On = "Keel", Area = new(0, -0.1f, 1.9f, 1.5f), Phase = 0, Share = 0.34f, Muzzle = new(0, -0.3f), Sway = (2, 2.1f),
            },
            new("Lure", null, 0, 0.25f, 13) { On = "Keel", BurstsAt = 1, More = Lure },
        ],
        Phases =
        [
            [BossAttacks.Fan("Head", ways: 5), Gulp.Then(BossAttacks.Burst("Throat", 12)), Cross(difficulty), Volley("Head", 3)],
            [BossAttacks.Aim("Neck"), Wind, BossAttacks.Noose("Hull"), Cross(difficulty)],
            [BossAttacks.Burst("Hull", 12), Broadside, Volley("Hull", 2), Cross(difficulty)],
        ],
        Finish = (boss, body) =>
        {
            LetCough(body);
            var lane = body.Transform.Find("Lane").Host;
            var shot = new QorNwayShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 3" };
            // The delay of a flight equals the time that CrossField shows its line, so the beast
            // sets off as the line goes out.
            var swimmer = new Swimmer
            {
                boss = boss, flights = new() { twn = new(), delay = Swimmer.Sign, flyDur = 2.3f, gap = 9, resetOnDisabled = false },
                winding = new() { speed = 4.2f, frequency = 5, amplitude = 5, minDistance = 0.3f },
                crossings = difficulty == 1 ? 1 : 2, depths = difficulty == 3 ? [1.6f, 0, -1.6f] : [2.2f, 0.8f],
                ballast = shot, lane = Warnings.Line(Swimmer.Across * 2, Color.Hex("#FF6A5A")), target = Warnings.Spot(2.4f),
            };
            // The flight component must sit on Lane, since Swimmer takes its own Lane from there,
            // and the winding one on Wake. The Swimmer hangs on the body instead: its position has
            // to stay the home place while Lane is away.
            lane.Add(swimmer.flights.twn);
            lane.Add(swimmer.flights);
            lane.Transform.Find("Wake").Host.Add(swimmer.winding);
            lane.Add(new SceneObject("Ballast") { shot });
            body.Add(new SceneObject("Swimmer") { swimmer });
            // The signs mark places on the field, so they hang outside the body and do not move
            // with it.
            body.Transform.Parent.Parent.Host.Add(new SceneObject("Signs") { swimmer.lane, swimmer.target });
        },
    };

    /// <summary>
    /// There is no shot of its own here: the armed Gullet does the work, and its constants set the
    /// times so that jaw, pull and damage agree.
    /// </summary>
    static BossAttack Gulp => new("Head", null)
    {
        Gesture = static (posture, _, start, shot) =>
        {
            // The jaw is open at 30 degrees 0.3 seconds before the pull begins, and snaps past
            // shut to -8 before it settles. The throat keeps to the same times.
            posture.Turn("Jaw", (start, 0), (shot - 0.3f, 30), (shot + 1.4f, 36),
                (shot + Maw.Lasting, 32), (shot + Maw.Lasting + 0.2f, -8), (shot + Maw.Lasting + 0.6f, 0));
            posture.Scale("Throat", (start, 1), (shot, 1.2f), (shot + Maw.Lasting, 1.2f), (shot + Maw.Lasting + 0.2f, 0.9f), (shot + Maw.Lasting + 0.6f, 1));
        },
        Warning = Maw.Sign, Lasts = Maw.Lasting, Rest = 0.5f, Arm = Gullet,
    };

    /// <summary>A storm blows into it while it breathes in.</summary>
    static SceneObject Gullet()
    {
        // Negative speed drives the sparks inwards from a circle of 5.5. At a middling 7.5 for 0.7
        // seconds they travel 5.25, about as far as the maw.
        var breath = new Particles("engine/spark")
        {
            PlayOnEnable = false, Rate = 170, From = Emitter.Circle(5.5f, 0.5f), Lifetime = (0.6f, 0.8f),
            Speed = (-9, -6), Size = (0.12f, 0.24f), Stretch = 0.09f, FaceWay = true, Order = 19,
            Colors = new Gradient(Color.Hex("#FF9AB0"), Color.White).Fade((0, 0), (0.4f, 0.7f), (1, 0.9f)), Look = BossKit.Light,
        };
        return new("Maw") { new Maw(), breath, new WKAttachParticlePlay { ps = [breath] } };
    }

    /// <summary>What it could not swallow comes out again as steam.</summary>
    static void LetCough(SceneObject body)
    {
        // It switches itself off after 1 second, later than the 0.9 that the longest puff lives,
        // and is then ready for the next gulp.
        var steam = new SceneObject("Steam", active: false)
        {
            new Particles("engine/smoke")
            {
                Loop = false, Bursts = [new(22)], From = Emitter.Circle(0.4f), Lifetime = (0.5f, 0.9f), Speed = (1.5f, 4), Drag = 3, Size = (0.5f, 1),
                Angle = (0, 360), Colors = new Gradient(Color.Hex("#FFD8D0"), Color.Hex("#6A2A3A")).Fade((0, 0.7f), (1, 0)), Order = 19,
            },
            new AutoDisable { lifeTime = 1 },
        };
        // The maw can be switched off at this point, so the search has to include inactive
        // objects.
        var maw = body.InChildren<Maw>(inactive: true);
        // The steam hangs beside the maw, not under it: a child of a disabled object would not be
        // seen.
        maw.Transform.Parent.Host.Add(steam);
        maw.Host.Add(new WKActivateOnDisable { objs = [steam] });
    }

    /// <summary>Its light leans to the side where the ship is.</summary>
    static SceneObject Lure()
    {
        const float Little = 0.4f, Much = 0.6f;
        // The side clips lead only back to Middle, so the light swings through the middle on its
        // way from one side to the other.
        var twig = new Animator
        {
            new Clip("Middle", 2, loop: true).Turn("Twig", (0, -4), (1, 4), (2, -4)).To("Left", If.Under("aim", Little)).To("Right", If.Over("aim", Much))
                .Blend(0.5f),
            new Clip("Left", 2, loop: true).Turn("Twig", (0, -26), (1, -20), (2, -26)).To("Middle", If.Over("aim", Little)).Blend(0.5f),
            new Clip("Right", 2, loop: true).Turn("Twig", (0, 20), (1, 26), (2, 20)).To("Middle", If.Under("aim", Much)).Blend(0.5f),
        };
        var lure = new SceneObject("Lure") { twig, new SceneObject("Twig") { new SpriteRenderer("bosses/levi-lure") { Order = 13 } } };
        // The angle is measured from the lure, which the clips leave alone. Measured from the
        // twig, it would change with the animation's own turning.
        lure.Add(new WKAim { anim = twig, pivot = lure.Transform, angleRange = [130, 230] });
        return lure;
    }

    /// <summary>
    /// One crossing takes 0.8 up, 1.2 of warning, 2.3 of flight and 0.8 back, 5.1 in all; two take
    /// 8.6. The little that is over falls into the rest.
    /// </summary>
    static BossAttack Cross(int difficulty) => Swims(static swimmer => swimmer.Cross(), difficulty == 1 ? 5 : 8.4f);

    static BossAttack Wind => Swims(static swimmer => swimmer.Wind(), 5.6f);

    /// <summary>
    /// The gesture is empty because the Swimmer moves the holders itself. The seconds are only the
    /// attack's share of time: they do not stop the routine.
    /// </summary>
    static BossAttack Swims(Action<Swimmer> how, float seconds) => BossAttacks.Do("Keel", hub => how(hub.InChildren<Swimmer>())) with
    {
        Gesture = static (_, _, _, _) => { },
        Warning = 0.2f,
        Lasts = seconds,
        Rest = 1.2f,
    };

    /// <summary>All its old cannon at once. Such shots are larger, and so is the way through.</summary>
    static BossAttack Volley(string from, int rows) => BossAttacks.Rank(from, rows, EnemyBulls.Heavy, gapSize: 2);

    /// <summary>
    /// The name must be the id of the sequence that Ports builds.
    /// </summary>
    static BossAttack Broadside => BossAttacks.Do("Hull", static hub => hub.InChildren<WKAnimSequenceGroup>().RemotePlay("Open")) with
    {
        Gesture = Gestures.Shiver,
        Warning = 0.5f,
        Lasts = 3.6f,
    };

    /// <summary>Three rows of ports. Each opens, and only then fires.</summary>
    static SceneObject Ports()
    {
        var ports = new SceneObject("Ports");
        var steps = new List<WKAnimSequenceStep>();
        for (var row = 0; row < PortRows; row++)
        {
            // The lambda reads the loop's row, so ToArray has to run it at once; left lazy, it
            // would see a later value. The angles lie 12, 29 and 46 degrees to either side of 180,
            // wider with each row.
            var guns = new[] { 1, -1 }
                .Select(side => new QorLinearShot
                {
                    _BulletPrefab = EnemyBulls.Orb, _BulletNum = 4, _Angle = 180 + side * (12 + 17 * row),
                    _BetweenDelay = 0.2f, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 3",
                })
                .ToArray();
            var lids = new List<Animator>();
            foreach (var gun in guns)
            {
                // Shut comes first and is invisible. Open grows and brightens for 0.6 seconds,
                // vanishes by 0.7 and falls back to Shut, ready for the next broadside.
                var lid = new Animator
                {
                    new Clip("Shut", 1).Fade("", (0, 0)),
                    new Clip("Open", 0.7f).Fade("", (0, 0), (0.6f, 1), (0.7f, 0)).Scale("", (0, 0.3f), (0.6f, 1), (0.7f, 1.6f)).Next("Shut"),
                };
                lids.Add(lid);
                // The first gun is the one with side 1, so it gets the right-hand place. The rows
                // lie at 0.22, -0.08 and -0.38.
                var place = new Vector2(gun == guns[0] ? 0.53f : -0.53f, 0.22f - 0.3f * row);
                ports.Add(new SceneObject($"Port{row}{place.X > 0}", at: place)
                {
                    gun,
                    new SceneObject("Light")
                    {
                        new SpriteRenderer("engine/glow") { Size = new(0.9f), Color = Color.Hex("#FF5A7A"), Look = BossKit.Light, Order = 9 }, lid,
                    },
                });
            }
            // Both lids of a row share one step and open together; the guns follow as a step of
            // their own. Each row has its own guns array, so the action fires the right pair.
            steps.Add(new() { anims = [.. lids] });
            steps.Add(new() { action = () => Array.ForEach(guns, static gun => gun.Shot()) });
        }
        ports.Add(new WKAnimSequenceGroup { sequences = [new() { id = "Open", steps = [.. steps] }] });
        return ports;
    }

    /// <summary>Breathes in all that flies. Whoever dares to stay below it hits the throat, and that hurts twice.</summary>
    sealed class Maw : Component
    {
        public const float Sign = 1.2f, Lasting = 3.2f;
        /// <summary>
        /// Pull is in units per second, Highest is the height up to which the ship is drawn, and
        /// Soft multiplies the damage that the head takes.
        /// </summary>
        const float Pull = 2.1f, Highest = -0.9f, Soft = 2;

        WKBaseModule head;
        float passed;

        protected override void OnWake() => head = InParents<WKBaseModule>();

        protected override void OnEnabled()
        {
            // The same object is enabled for each gulp, so the count has to start again.
            passed = 0;
            SoundManager.instance.PlaySoundFx("Black Hole", 0.6f);
        }

        /// <summary>
        /// This also covers a gulp that is cut short: the head does not stay soft.
        /// </summary>
        protected override void OnDisabled() => head.dmgRecvMult = 1;

        protected override void OnFrame()
        {
            passed += Time.Delta;
            // During the warning it neither pulls nor softens the head.
            if (passed < Sign || PlayerController.Instance is not { } ship)
                return;
            head.dmgRecvMult = Soft;
            var at = ship.Transform.Position;
            // A ship at -3 is drawn up towards -0.9, and sideways to the maw. One at 1 is already
            // higher, keeps its height and is only drawn sideways.
            ship.Transform.Position = WKAttractMine.Toward(at, new(Transform.Position.X, Math.Max(at.Y, Highest)), Pull * Time.Delta);
        }
    }

    /// <summary>Takes the whole beast away from where it hovers, and back.</summary>
    sealed class Swimmer : Component
    {
        public const float Sign = 1.2f, Across = 7;
        const float Out = 7.5f, Diving = 0.8f, Lowest = -3.4f, BetweenBallast = 0.46f, Reach = 1.2f;

        public WKBossController boss;
        public WKRandomFlyBy flights;
        public WKSinWaveToPoint winding;
        public QorBaseShot ballast;
        /// <summary>
        /// These are the warning signs; the property Lane, with a capital, is the holder that
        /// moves.
        /// </summary>
        public SceneObject lane, target;
        /// <summary>
        /// Heights on the field, not offsets from the boss; CrossField converts them.
        /// </summary>
        public float[] depths;
        public int crossings;

        bool isBusy;
        int phase;

        Transform Lane => flights.Transform;

        /// <summary>The phase that sent it out lasts, and the boss lives.</summary>
        bool IsOn => boss.currentPhase == phase && !boss.isPlayingDieAnim;

        public void Cross() => Swim(CrossField());

        public void Wind() => Swim(WindDown());

        /// <summary>An angry boss is in a hurry, and may want to go on before it is back.</summary>
        void Swim(IEnumerator<Wait> how)
        {
            // A swim asked for too early is dropped, not queued.
            if (isBusy)
                return;
            // IsOn compares with this, so it must be set before the routine runs.
            phase = boss.currentPhase;
            Run(how);
        }

        /// <summary>
        /// The signs hang outside the body and would not vanish with it.
        /// </summary>
        protected override void OnDisabled()
        {
            isBusy = false;
            lane?.SetActive(false);
            target?.SetActive(false);
        }

        /// <summary>Up out of sight, then from edge to edge where a line has shown its way; and what it loses falls on the ship.</summary>
        IEnumerator<Wait> CrossField()
        {
            isBusy = true;
            Lane.LocalMoveTo(new(0, Out), Diving).With(Ease.InBack);
            yield return Diving;
            // Flights move Lane within the body, so field positions become offsets from home. With
            // home at 2.9, a depth of 2.2 gives -0.7, and the line adds 2.9 again.
            var here = Transform.Position;
            // Each depth gives two pairs, one per direction: two depths make four, three make six.
            flights.pairs =
            [
                .. from y in depths from x in new[] { -Across, Across } select new WKVectorPair(new Vector2(x, y) - here, new Vector2(-x, y) - here),
            ];
            // When the phase ends no new crossing starts, but one under way flies to its end
            // without dropping shots.
            for (var times = 0; times < crossings && IsOn; times++)
            {
                // The flight has to start first, as the line is placed by the pair that it is
                // flying.
                flights.StartFlyBy();
                lane.Transform.Position = new(0, flights.curPair.from.Y + here.Y);
                lane.Transform.Rotation = 90;
                lane.SetActive(true);
                SoundManager.instance.PlaySoundFx("Warning Tick", 0.6f);
                yield return Sign;
                lane.SetActive(false);
                // 2.3 seconds in steps of 0.46 make about five chances to drop a shot, and those
                // beyond the edge of the screen are skipped.
                for (var left = flights.flyDur; left > 0; left -= BetweenBallast)
                {
                    if (IsOn && MathF.Abs(Lane.Position.X) < GameManager.screenHalfWidth)
                        ballast.Shot();
                    yield return BetweenBallast;
                }
                flights.StopFlyBy();
            }
            (Lane.LocalPosition, Lane.LocalRotation) = (new(0, Out), 0);
            // Lane was just set above the field, so the beast comes in from the top wherever its
            // last flight ended.
            Lane.LocalMoveTo(default, Diving).With(Ease.OutQuad);
            yield return Diving;
            // Cleared only once it is home, so the next swim starts from there.
            isBusy = false;
        }

        /// <summary>Down to where the ship is now, and home again.</summary>
        IEnumerator<Wait> WindDown()
        {
            // This leaves before isBusy is set; otherwise no later swim could start.
            if (PlayerController.Instance is not { } ship)
                yield break;
            isBusy = true;
            // A ship at -4.5 gives a target at -3.4, which keeps the dive from going too low.
            target.Transform.Position = new(ship.Transform.Position.X, Math.Max(ship.Transform.Position.Y, Lowest));
            target.SetActive(true);
            SoundManager.instance.PlaySoundFx("Lock On", 0.7f);
            yield return Sign;
            var beast = winding.Transform;
            // Wake's pivot stops 1.2 above the sign, at -2.2 for the lowest target, because the
            // body reaches beyond its pivot.
            var end = new SceneObject("End", at: target.Transform.Position + new Vector2(0, Reach)).Place();
            winding.StartChasing(end.Transform);
            // The end of the phase breaks off the way down. The way back has no such check, so the
            // beast still comes home.
            while (winding.IsActivelyChasingTarget() && IsOn)
                yield return Wait.Frame;
            target.SetActive(false);
            end.Destroy();
            winding.StartChasing(Lane);
            while (winding.IsActivelyChasingTarget())
                yield return Wait.Frame;
            winding.StopMovement();
            // The chase ends within some distance of Lane and at any angle. These two moves close
            // the gap and restore the resting turn of 180.
            beast.LocalMoveTo(default, 0.5f);
            beast.LocalTurnTo(180, 0.5f);
            yield return 0.5f;
            isBusy = false;
        }
    }
}
