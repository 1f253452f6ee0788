/*
 * Builds BossAttack records from ready numbers. A method here fires nothing: it pairs a factory,
 * which makes a new gun each time it is invoked, with a gesture and timings, and what it does not
 * set keeps the defaults of BossAttack. Beam, Flames and Shears have no gun and give an Arm
 * instead, Eruptions and Do an Act. Lasts is written by hand beside the gun's own count and
 * delays, so the two must be changed together. BossDesign tells kinds apart by the method behind
 * Shot and Act, so one factory called with other arguments still counts as the same kind.
 */
namespace Torvane;

/// <summary>
/// The attacks that bosses share, by what they look like. Each leaves a way through; whoever changes one flies <c>./test Every_attack</c>.
/// </summary>
static class BossAttacks
{
    // At the ship.

    public static BossAttack Aim(string from, int ways = 3) => new(from, () => new QorNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = ways, _WayNum = ways, _BetweenAngle = 17, _BulletSpeed = 2.7f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Raise, InTurn = true, Between = 1.5f };

    /// <summary>
    /// Five needles leave over 4 x 0.13 = 0.52 seconds, inside the 0.8 of Lasts. Lasts does not
    /// grow with the parameter: 7 needles need 0.78 and still fit, 8 need 0.91 and want a longer
    /// one.
    /// </summary>
    public static BossAttack Needles(string from, int needles = 5) => new(from, () => new QorLinearLockOnShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = needles, _BetweenDelay = 0.13f, _BulletSpeed = 4.4f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Point, InTurn = true, Between = 1.7f, Lasts = 0.8f };

    /// <summary>Slow and hollow, and nothing else flies meanwhile.</summary>
    public static BossAttack Status(string from, Template bullet, int ways = 3) => new(from, () => new QorNwayLockOnShot
    {
        _BulletPrefab = bullet, _BulletNum = ways, _WayNum = ways, _BetweenAngle = 26, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Swell, Warning = 1.2f, Rest = 2.4f };

    /// <summary>
    /// One volley of three, 60 degrees from first to last. Bullets and ways are equal, so there is
    /// no second line and the default Lasts is enough.
    /// </summary>
    public static BossAttack Boulders(string from) => new(from, () => new QorNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 30, _BulletSpeed = 1.9f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell };

    /// <summary>
    /// 21 bullets on 7 ways make three to a way, told apart only by steps of 0.6 in speed, so that
    /// they string out in flight. The ways span 6 x 14 = 84 degrees.
    /// </summary>
    public static BossAttack Splinters(string from) => new(from, () => new QorSpreadNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 21, _WayNum = 7, _BetweenAngle = 14,
        _BulletSpeed = 3.8f, _DiffSpeed = 0.6f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Times = 2, Between = 1 };

    /// <summary>
    /// Six bullets on three ways are two lines, half a second apart. Keep the number a multiple of
    /// the ways, or the last line is not full.
    /// </summary>
    public static BossAttack Tide(string from) => new(from, () => new QorSinWaveBulletNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Star, _BulletNum = 6, _WayNum = 3, _BetweenAngle = 26, _WaveRangeSize = 30,
        _WaveSpeed = 4, _NextLineDelay = 0.5f, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Raise, InTurn = true, Between = 2.1f };

    /// <summary>
    /// 36 shots on 2 ways are 18 lines, and 17 pauses of 0.14 take 2.38 seconds of the 2.5 in
    /// Lasts. Whoever passes more shots has to lengthen Lasts as well.
    /// </summary>
    public static BossAttack Hose(string from, int shots = 36, float swing = 44) => new(from, () => new QorWavingNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = shots, _WayNum = 2, _BetweenAngle = 24, _WaveRangeSize = swing,
        _WaveSpeed = 4, _NextLineDelay = 0.14f, _BulletSpeed = 3, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Shiver, Lasts = 2.5f };

    /// <summary>
    /// Three lines of three leave at 0, 0.5 and 1 second, within Lasts. Their speeds lie 0.7 apart,
    /// so the distance between lines changes on the way.
    /// </summary>
    public static BossAttack Chase(string from) => new(from, () => new QorOverTakeNwayLockOnShot
    {
        _BulletPrefab = EnemyBulls.Blade, _BulletNum = 9, _WayNum = 3, _BetweenAngle = 26,
        _BulletSpeed = 1.9f, _DiffSpeed = 0.7f, _NextLineDelay = 0.5f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Open, Lasts = 1.5f };

    /// <summary>
    /// The release time bounds the hunt: at speed 2.1, six seconds are about 12.6 units of flight.
    /// Two seekers start half a second apart, and Lasts of 1 leaves room for the second.
    /// </summary>
    public static BossAttack Seekers(string from, int seekers = 2) => new(from, () => new QorHomingShot
    {
        _BulletPrefab = EnemyBulls.Seeker, _BulletNum = seekers, _BetweenDelay = 0.5f, _HomingAngleSpeed = 32,
        _BulletSpeed = 2.1f, _AutoReleaseTime = 6, autoReleaseByScaleDur = 0.4f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Nod, InTurn = true, Between = 2.2f, Lasts = 1 };

    /// <summary>A thin line warns, and then it burns: turned from straight down by so many degrees.</summary>
    public static BossAttack Beam(string from, float turn = 0) => new(from, null)
    {
        Gesture = Gestures.Rear, Warning = 1.2f, Lasts = 1.4f,
        Arm = () =>
        {
            // The beam keeps its own count of the warning, so this 1.2 has to equal the Warning
            // above. Changing Warning through "with" or Slower does not reach it, and the beam
            // would then burn out of step with the attack.
            var beam = Warnings.Beam(length: 14, warning: 1.2f);
            // Added to the rotation that the beam came with, not put in its place, so 0 leaves it
            // pointing straight down.
            beam.Transform.LocalRotation += turn;
            return beam;
        },
    };

    // Down the field.

    public static BossAttack Curtain(string from) => new(from, () => new QorLinearShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 9, _Angle = 180, _BetweenDelay = 0.24f, _BulletSpeed = 3.4f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Sweep, Lasts = 2.2f };

    /// <summary>
    /// The parameter sets bullets and ways alike, so it stays a single line however many are asked
    /// for. Seven ways span 6 x 17 = 102 degrees; more ways widen the fan and do not fill it.
    /// </summary>
    public static BossAttack Fan(string from, int ways = 7) => new(from, () => new QorNwayShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = ways, _WayNum = ways, _BetweenAngle = 17, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Open, Times = 2, Between = 1.1f };

    /// <summary>
    /// Six ways over 5 x 17 = 85 degrees, in three volleys 0.8 seconds apart. Times repeats the
    /// volley, not the gun's own count.
    /// </summary>
    public static BossAttack Dust(string from) => new(from, () => new QorNwayShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 6, _WayNum = 6, _BetweenAngle = 17, _BulletSpeed = 2.1f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Beat, Times = 3, Between = 0.8f };

    /// <summary>
    /// 15 bullets to each way keep it at 15 lines whatever the number of ways: 14 pauses of 0.15
    /// are 2.1 seconds, so Lasts holds for any of them.
    /// </summary>
    public static BossAttack Steam(string from, int ways = 4, float between = 22) => new(from, () => new QorWavingNwayShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 15 * ways, _WayNum = ways, _BetweenAngle = between,
        _WaveRangeSize = 50, _WaveSpeed = 4, _NextLineDelay = 0.15f, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Open, Lasts = 2.3f };

    /// <summary>
    /// 20 bullets on 5 ways are four lines, the last one 3 x 0.55 = 1.65 seconds after the first,
    /// within Lasts of 2.
    /// </summary>
    public static BossAttack Weave(string from) => new(from, () => new QorSinWaveBulletNwayShot
    {
        _BulletPrefab = EnemyBulls.Star, _BulletNum = 20, _WayNum = 5, _BetweenAngle = 28, _WaveRangeSize = 34,
        _WaveSpeed = 4, _NextLineDelay = 0.55f, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Sway, Lasts = 2 };

    /// <summary>
    /// Two lines of four, 0.7 seconds apart, so Lasts must stay above that. BossDesign also teaches
    /// this one to bosses on harder difficulties.
    /// </summary>
    public static BossAttack Blades(string from) => new(from, () => new QorOverTakeNwayShot
    {
        _BulletPrefab = EnemyBulls.Blade, _BulletNum = 8, _WayNum = 4, _BetweenAngle = 24,
        _BulletSpeed = 1.9f, _DiffSpeed = 0.5f, _NextLineDelay = 0.7f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Open, Lasts = 0.9f };

    /// <summary>
    /// Three bullets to each of five ways, 0.6 apart in speed, over 4 x 25 = 100 degrees.
    /// </summary>
    public static BossAttack Scatter(string from) => new(from, () => new QorSpreadNwayShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 15, _WayNum = 5, _BetweenAngle = 25, _BulletSpeed = 2, _DiffSpeed = 0.6f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam, Times = 2, Between = 1.2f };

    /// <summary>
    /// Pauses are drawn between 0.03 and 0.09 seconds. At the middle value of 0.06, the 39 pauses
    /// between 40 bullets take 2.34 seconds, which is what Lasts is measured by.
    /// </summary>
    public static BossAttack Hail(string from) => new(from, () => new QorRandomShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 40, _RandomRangeSize = 150, _RandomSpeedMin = 1.8f,
        _RandomSpeedMax = 3.2f, _RandomDelayMin = 0.03f, _RandomDelayMax = 0.09f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Shiver, Lasts = 2.4f };

    /// <summary>A breath that wanders over the field; who stays in it burns.</summary>
    public static BossAttack Flames(string from) => new(from, null)
    {
        Gesture = Gestures.Swell, Warning = 1.2f, Lasts = 2.6f, Rest = 0.6f,
        Arm = static () =>
        {
            // Delay holds the fire back for as long as Warning. Both, and the keys of the clip
            // below, share one clock that starts when the weapon appears.
            var fire = new Particles("engine/glow")
            {
                Delay = 1.2f, Rate = 90, From = Emitter.Cone(9, 0.1f), Speed = (4.5f, 6), Lifetime = (0.9f, 1.3f),
                Size = (0.5f, 0.9f), Sizes = new() { { 0, 0.4f }, { 1, 1.3f } }, Order = 20, Look = BossKit.Light,
                Colors = new Gradient { { 0, Color.Hex("#FFF3C4") }, { 0.4f, Color.Hex("#FF8A2E") }, { 1, Color.Hex("#B0203A") } }
                    .Fade((0, 0.9f), (0.7f, 0.5f), (1, 0)),
            };
            // It starts at 150, the clip's first key, and so does not jump. It holds there through
            // the warning, then swings through 180, straight down, to 210 between 1.2 and 3.8
            // seconds: the 2.6 of Lasts. The collider is 6.4 long with its centre 3.2 out, so it
            // begins at the muzzle.
            return new("Flames", Layers.EnemyBullet, turn: 150, tag: Warnings.Tag)
            {
                fire, new WKFlameParticle { ps = fire, tempPerHit = 4 }, new BoxCollider(1.1f, 6.4f, new(0, 3.2f)),
                new SceneObject("Spark")
                {
                    new Particles("engine/spark")
                    {
                        // The sparks have no Delay, unlike the fire: they are at the muzzle from
                        // the first sign and show where it will come from.
                        Rate = 40, From = Emitter.Cone(16, 0.05f), Speed = (2, 4), Lifetime = (0.2f, 0.5f), Size = (0.08f, 0.16f),
                        Colors = new Gradient(Color.White, Color.Hex("#FF7A2A")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 21,
                    },
                },
                new Animator { new Clip("Wander", 4).Turn("", (0, 150), (1.2f, 150), (3.8f, 210), (4, 210)) },
                new AudioSource { Clip = "Charge", PlayOnEnabled = true, Volume = 0.5f },
            };
        },
    };

    /// <summary>Rows across the whole field that stand for a moment before they fall. Each has its gap elsewhere.</summary>
    /// <param name="shape">How much higher a row stands at its places from -1 to 1.</param>
    /// <param name="gapShift">How far a gap lies from the last one.</param>
    public static BossAttack Rank(string from, int rows = 2, Template bullet = null, Func<float, float> shape = null,
        float gapSize = 1.5f, float gapShift = 2.4f) => new(from, () => new QorRankShot
        {
            _BulletPrefab = bullet ?? EnemyBulls.Orb, _Rows = rows, _Shape = shape ?? (static _ => 0), _GapSize = gapSize, _GapShift = gapShift,
            _BulletSpeed = 2.9f, shotAudioClip = "Enemy Shot 3",
        })
        { Gesture = Gestures.Slam, Lasts = 1 + 0.9f * (rows - 1) };

    /// <summary>Beams from both sides that close like shears. There is room between them, and none beside them.</summary>
    public static BossAttack Shears(string from) => Beam(from) with
    {
        Lasts = Closing.Lasting,
        Rest = 0.8f,
        Arm = static () =>
        {
            // The attack's own Warning comes from Beam and is not set again here, so
            // Closing.Warning has to equal the one there.
            var beam = Warnings.Beam(length: 14, Closing.Warning);
            // Each beam gets a Closing of its own, which finds out for itself on which side it
            // hangs.
            beam.Add(new Closing());
            return beam;
        },
    };

    // All round.

    /// <summary>A ring with a gap, where the ship is.</summary>
    public static BossAttack Ring(string from) => new(from, () => new QorHoleCircleLockOnShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 28, _HoleSize = 46, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam, Times = 2 };

    /// <summary>A ring with a gap that stays where it is.</summary>
    public static BossAttack Gate(string from, float gap = 180) => new(from, () => new QorHoleCircleShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 32, _HoleCenterAngle = gap, _HoleSize = 40, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam };

    /// <summary>
    /// The bullets stand evenly, 22.5 degrees apart for 16, and the random angle keeps the ways
    /// between them from being learned. More bullets narrow those ways.
    /// </summary>
    public static BossAttack Burst(string from, int bullets = 16) => new(from, () => new QorCircleShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = bullets, useRandomAngle = true, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Times = 2, Between = 1.1f };

    /// <summary>
    /// 18 bullets start 20 degrees apart, and the turn bends their paths, so a gap does not stay in
    /// the direction in which it opened.
    /// </summary>
    public static BossAttack Swirl(string from) => new(from, () => new QorCircleShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 18, useRandomAngle = true, _AccelerationTurn = 14, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Spin, Times = 2 };

    /// <summary>They stand still for a moment, and then do not.</summary>
    public static BossAttack Verdict(string from) => new(from, () => new QorCircleShot
    {
        _BulletPrefab = EnemyBulls.Heavy, _BulletNum = 10, useRandomAngle = true, _BulletSpeed = 2.6f,
        _UsePauseAndResume = true, _PauseTime = 0.7f, _ResumeTime = 1.6f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Times = 2, Between = 1.3f, Rest = 2 };

    /// <summary>
    /// 43 pauses of 0.06 are 2.58 seconds, just inside Lasts. At 17 degrees a bullet the thread
    /// goes round about twice, 731 degrees.
    /// </summary>
    public static BossAttack Thread(string from) => new(from, () => new QorSpiralShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 44, _StartAngle = 90, _ShiftAngle = 17,
        _BetweenDelay = 0.06f, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Spin, Lasts = 2.7f };

    /// <summary>
    /// 16 bullets to each arm, however many arms: 15 pauses of 0.15 are 2.25 seconds, so Lasts need
    /// not follow the parameter. Each arm turns 15 x 9 = 135 degrees meanwhile.
    /// </summary>
    public static BossAttack Whirl(string from, int arms = 3) => new(from, () => new QorSpiralMultiShot
    {
        _BulletPrefab = EnemyBulls.Orb, _SpiralWayNum = arms, _BulletNum = arms * 16, _StartAngle = 150,
        _ShiftAngle = 9, _BetweenDelay = 0.15f, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Spin, Lasts = 2.5f };

    /// <summary>
    /// 48 bullets on 3 ways are 16 lines; the last leaves after 15 x 0.16 = 2.4 seconds, turned by
    /// 345 degrees, nearly a full round.
    /// </summary>
    public static BossAttack Corkscrew(string from) => new(from, () => new QorSpiralNwayShot
    {
        _BulletPrefab = EnemyBulls.Star, _BulletNum = 48, _WayNum = 3, _StartAngle = 120, _ShiftAngle = 23,
        _BetweenAngle = 9, _NextLineDelay = 0.16f, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Spin, Lasts = 2.6f };

    /// <summary>
    /// Four arms of two ways use 8 bullets a volley, so 72 are nine volleys in 8 x 0.28 = 2.24
    /// seconds. They turn only 24 degrees in all, which lets the ship drift along with the room
    /// between two arms.
    /// </summary>
    public static BossAttack Petals(string from) => new(from, () => new QorSpiralMultiNwayShot
    {
        _BulletPrefab = EnemyBulls.Orb, _SpiralWayNum = 4, _WayNum = 2, _BulletNum = 72, _StartAngle = 45,
        _ShiftAngle = 3, _BetweenAngle = 14, _NextLineDelay = 0.28f, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Spin, Lasts = 2.6f };

    /// <summary>
    /// With pauses of 0.07 on average, 40 bullets take about 2.73 seconds, close to Lasts. Raise
    /// the number or the pauses only together with it.
    /// </summary>
    public static BossAttack Squall(string from) => new(from, () => new QorRandomSpiralShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 40, _StartAngle = 120, _ShiftAngle = 19, _RandomRangeSize = 24,
        _RandomSpeedMin = 1.8f, _RandomSpeedMax = 2.8f, _RandomDelayMin = 0.05f, _RandomDelayMax = 0.09f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Sway, Lasts = 2.8f };

    /// <summary>
    /// 60 bullets on 3 arms are 20 rounds; at 0.13 seconds on average they take about 2.47, within
    /// Lasts.
    /// </summary>
    public static BossAttack Storm(string from) => new(from, () => new QorRandomSpiralMultiShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _SpiralWayNum = 3, _BulletNum = 60, _StartAngle = 90, _ShiftAngle = 11, _RandomRangeSize = 20,
        _RandomSpeedMin = 1.8f, _RandomSpeedMax = 2.8f, _RandomDelayMin = 0.1f, _RandomDelayMax = 0.16f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Sway, Lasts = 2.6f };

    /// <summary>A ring round the ship that stands, and then draws together. It is open at one side.</summary>
    /// <param name="wayOut">How wide, in degrees.</param>
    public static BossAttack Noose(string from, float wayOut = 84) => new(from, () => new QorNooseShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 24, _GapSize = wayOut, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Lasts = 1.8f };

    /// <summary>
    /// The ground bursts wherever the ship has just been, and burns on. The next place is not marked before the last one burns: nobody flees into that.
    /// </summary>
    public static BossAttack Eruptions(string from, int times = 4) => Do(from, static _ => Eruption.UnderShip()) with
    { Gesture = Gestures.Nod, Warning = 0.8f, Times = times, Between = 1.6f, Lasts = 1.6f };

    // By itself.

    /// <summary>Draws a figure in bullets: a line for each row, a "*" for each bullet.</summary>
    public static BossAttack Paint(string from, string figure) => new(from, () => new QorPaintShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _PaintDataText = figure, _BetweenAngle = 7,
        _NextLineDelay = 0.16f, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Rear, Lasts = 1.5f };

    /// <summary>The same, at the ship.</summary>
    public static BossAttack Stamp(string from, string figure) => new(from, () => new QorPaintLockOnShot
    {
        _BulletPrefab = EnemyBulls.Pearl, _PaintDataText = figure, _BetweenAngle = 6,
        _NextLineDelay = 0.16f, _BulletSpeed = 2.8f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Rear, Lasts = 1.5f };

    /// <summary>Draws itself up over a column of light, and drops on the ship.</summary>
    public static BossAttack Crash(string from) => new(from, () => new QorHoleCircleLockOnShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 22, _HoleSize = 60, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 3",
    })
    { Leaps = true, Warning = 1.4f };

    /// <summary>Something that only this boss does.</summary>
    public static BossAttack Do(string from, Action<WKAnimEvent> act) => new(from, null) { Act = act, Gesture = Gestures.Rear };

    /// <summary>Turns a beam from beyond the edge of the field towards its middle.</summary>
    sealed class Closing : Component
    {
        /// <summary>
        /// Shears reads both. Lasting counts from the end of the warning and is 0.8 longer than the
        /// closing takes, so the beams stand closed for that long.
        /// </summary>
        public const float Warning = 1.2f, Lasting = 3.4f;
        /// <summary>
        /// Degrees from straight down, counted outwards on the beam's own side. Below zero it has
        /// swung past straight down, towards the middle.
        /// </summary>
        const float Wide = 12, Narrow = -6, Seconds = 2.6f;

        /// <summary>
        /// Seconds since it was enabled, the warning included.
        /// </summary>
        float passed;
        int side;

        /// <summary>
        /// Starts afresh each time it is enabled. The beam must already hang at its muzzle under a
        /// boss by then, as its place decides the side.
        /// </summary>
        protected override void OnEnabled()
        {
            passed = 0;
            // Settled once, so that a beam does not change sides while the boss moves. One exactly
            // in the middle counts as left.
            side = Transform.Position.X > InParents<WKBossController>().Transform.Position.X ? 1 : -1;
            // Turned at once, so that its first sign already shows the wide angle.
            Turn();
        }

        protected override void OnFrame()
        {
            passed += Time.Delta;
            Turn();
        }

        /// <summary>
        /// The clamp holds it wide during the warning and narrow after the closing. On the right it
        /// goes from 192 at 1.2 seconds through 183 at 2.5 to 174 at 3.8; on the left from 168 to
        /// 186. It sets Rotation, not LocalRotation, so a tilt of the boss does not add to the
        /// angle.
        /// </summary>
        void Turn() => Transform.Rotation = 180 + side * float.Lerp(Wide, Narrow, Math.Clamp((passed - Warning) / Seconds, 0, 1));
    }
}
