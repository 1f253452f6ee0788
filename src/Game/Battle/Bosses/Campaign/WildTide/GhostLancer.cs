/*
 * Builds a boss whose weapons hang in one object, the Arsenal: a Clock that switches three guns on
 * and off by an animation, and Lances that burn by their own timers. The attack Tick wakes the
 * clock; once both wings are dead, the handlers set in Finish put the clock to sleep and wake the
 * lances. Stunning the boss or breaking its dial switches off the whole Arsenal. Attacks find
 * these objects by path, so their names must match the paths in Tick and RaiseLances.
 */
using ShotInfo = Torvane.QorShotCtrl.ShotInfo;

namespace Torvane;

/// <summary>
/// The boss of level 128: an empty armour with a clock in its chest. Three guns fire by that clock, one at a time, and two from the 35th second on;
/// without its wings it lowers its lance. On Crazy it carries two.
/// </summary>
static class GhostLancer
{
    /// <summary>How far from its middle it holds a lance: below its heart it is safe.</summary>
    const float Grip = 0.86f;

    [Boss(128)]
    static BossDesign Design(int difficulty) => new("GhostLancer")
    {
        Light = "#FF8AA8",
        Size = new(2.4f, 2.8f),
        Way = [new(0, 3.3f), new(-1.3f, 3.5f), new(1.3f, 3.5f), new(0, 3)],
        Pace = 0.9f,
        Parts =
        [
            new("Wing", "ghost-wing", 0.5f, 0.25f, 2)
            {
                // The shares of health add up to one: two wings at 0.13 and the dial at 0.74.
                Twice = true, Area = new(0.8f, 0.35f, 1.5f, 1.1f, 12), Phase = 0, Share = 0.13f, Muzzle = new(0.8f, 0.3f), Sway = (5, 2.2f),
            },
            new("Lance", "ghost-lance", Grip, -0.2f, 4) { Twice = difficulty == 3 },
            new("Plate", "ghost-plate", 0, -0.15f, 6),
            new("Dial", "ghost-dial", 0, -0.17f, 8) { Area = new(0, 0, 0.6f), Phase = 1, Share = 0.74f, Muzzle = new(0, 0) },
            new("Hand", "ghost-hand", 0, -0.17f, 12) { Spins = -36 },
            new("Helm", "ghost-helm", 0, 0.82f, 14) { Muzzle = new(0, -0.2f), Sway = (3, 3.1f) },
        ],
        Phases =
        [
            [Tick, Phalanx(1), BossAttacks.Needles("Helm") with { Rest = 0.6f }],
            [
                BossAttacks.Aim("Helm", ways: 2), difficulty == 3 ? BossAttacks.Ring("Dial") : Phalanx(difficulty) with { Act = RaiseLances },
                BossAttacks.Splinters("Dial"), BossAttacks.Verdict("Dial"),
            ],
        ],
        Finish = (boss, body) =>
        {
            var clock = Clock();
            var lances = new SceneObject("Lances", active: false);
            // Two of them burn in turn.
            lances.Add(Lance(boss, new(Grip, -2.05f), delay: 2.2f));
            // The second lance hangs on the other side and starts 3.8 seconds after the first,
            // which keeps their first burns apart.
            if (difficulty == 3)
                lances.Add(Lance(boss, new(-Grip, -2.05f), delay: 6));
            // A stunned boss fires nothing, whatever time it is.
            var arsenal = new SceneObject("Arsenal") { clock, lances };
            boss.deactivateOnStunned = [arsenal];
            body.Add(arsenal);
            // Each wing gets the same handler, as either may be the last to go. It needs isDead to
            // be set already on the wing that calls it. While one wing is left it switches the
            // clock on, even if Tick has not done so yet.
            foreach (var wing in boss.phase0Objs)
                wing.invokeOnDes += () =>
                {
                    var isBare = boss.phase0Objs.All(static part => part.isDead);
                    clock.SetActive(!isBare);
                    lances.SetActive(isBare);
                };
            boss.phase1Objs[0].deactivateOnDes = [arsenal];
        },
    };

    /// <summary>Lances in a wedge.</summary>
    static BossAttack Phalanx(int rows) =>
        BossAttacks.Rank("Helm", rows, EnemyBulls.Needle, static x => 0.7f * MathF.Abs(x) - 0.3f, gapSize: 1.7f, gapShift: 1.6f);

    /// <summary>They begin anew: none burns between the ship and the gap that it has to reach.</summary>
    static void RaiseLances(WKAnimEvent hub)
    {
        // Called by the phalanx of the second phase, so only below difficulty 3, where Ring takes
        // its place. The state is read before the switch, so that lances which were asleep stay
        // asleep.
        var lances = hub.Transform.Find("Arsenal/Lances").Host;
        var burn = lances.ActiveSelf;
        lances.SetActive(false);
        lances.SetActive(burn);
    }

    /// <summary>Its clock does the rest.</summary>
    static BossAttack Tick => BossAttacks.Do("Dial", static hub => hub.Transform.Find("Arsenal/Clock").Host.SetActive(true)) with
    {
        Gesture = Gestures.Nod,
        Warning = 0.4f,
        Lasts = 3,
        Rest = 0.4f,
    };

    static SceneObject Clock()
    {
        // Each gun has a turn of 5 seconds and is quiet for the last 0.8 of it. In clip One the
        // first fires from 0 to 4.2, the second from 5 to 9.2 and the third from 10 to 14.2; then
        // it loops until State leads to a pair.
        const float Turn = 5, Silence = 0.8f;
        var clock = new Boss128controller
        {
            Gun1 = Gun("Swords", new(0, 0.5f), 1.3f, new QorNwayLockOnShot
            {
                _BulletPrefab = EnemyBulls.Blade, _BulletNum = 4, _WayNum = 4, _BetweenAngle = 24, _BulletSpeed = 2.6f, shotAudioClip = "Enemy Shot 1",
            }),
            Gun2 = Gun("Bells", new(0, -0.17f), 1.7f, new QorCircleShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 13, useRandomAngle = true, _BulletSpeed = 2.2f, shotAudioClip = "Enemy Shot 3",
            }),
            Gun3 = Gun("Arrows", new(0, -0.4f), 1.4f, new QorSpreadNwayShot
            {
                _BulletPrefab = EnemyBulls.Needle, _BulletNum = 10, _WayNum = 5, _BetweenAngle = 22,
                _BulletSpeed = 3, _DiffSpeed = 0.5f, shotAudioClip = "Enemy Shot 2",
            }),
            animBoss = new()
            {
                new Clip("One", 3 * Turn, loop: true)
                    .At(0, static (Boss128controller guns) => guns.SetActivceGun1())
                    .At(Turn - Silence, static (Boss128controller guns) => guns.SetinActivceGun1())
                    .At(Turn, static (Boss128controller guns) => guns.SetActivceGun2())
                    .At(2 * Turn - Silence, static (Boss128controller guns) => guns.SetinActivceGun2())
                    .At(2 * Turn, static (Boss128controller guns) => guns.SetActivceGun3())
                    .At(3 * Turn - Silence, static (Boss128controller guns) => guns.SetinActivceGun3())
                    .To("Two", If.Is("State", 1)),
                Pair("Two", static guns => guns.SetActivceGun2()).To("Three", If.Is("State", 2)),
                Pair("Three", static guns => guns.SetActivceGun3()).To("One", If.Is("State", 5)),
            },
        };
        // The guns are children of the clock, so switching the clock off silences whichever of
        // them is firing.
        return new("Clock", active: false) { clock, clock.animBoss, clock.Gun1, clock.Gun2, clock.Gun3 };

        static Clip Pair(string name, Action<Boss128controller> other) => new Clip(name, Turn, loop: true)
            .At(0, (Boss128controller guns) =>
            {
                // A gun that the clip before has left on would otherwise fire along with the pair.
                Quiet(guns);
                guns.SetActivceGun1();
                other(guns);
            }).At(Turn - Silence, static (Boss128controller guns) => Quiet(guns));

        static void Quiet(Boss128controller guns)
        {
            guns.SetinActivceGun1();
            guns.SetinActivceGun2();
            guns.SetinActivceGun3();
        }
    }

    static SceneObject Gun(string name, Vector2 at, float every, QorBaseShot shot)
    {
        var gun = BossKit.Gun(name, shot, at);
        gun.Add(new QorShotCtrl { _StartOnAwake = false, _ShotList = [new ShotInfo(shot, every)] });
        // It starts switched off, or all three would fire as soon as the clock wakes; the clips
        // decide whose turn it is.
        gun.SetActive(false);
        return gun;
    }

    static SceneObject Lance(WKBossController boss, Vector2 tip, float delay)
    {
        var beam = LaserTemplates.MatrixBeam(0.7f);
        var parts = beam.Get<WKLaserMatrixBeam>();
        var control = new BossLaserControl { obNotiLaser = parts.laser, obLaser = parts.ray, timeDelayStart = delay, timeLife = 1.3f, timeNextTurn = 4.3f };
        beam.Add(control);
        // The lane runs 15 units from the tip along the beam's own y axis, and is only there while
        // Stance holds the boss.
        var lane = new SceneObject("Lane", Layers.EnemyBullet, tag: Warnings.Tag, active: false) { new BoxCollider(0.8f, 15, new(0, 7.5f)) };
        beam.Add(lane);
        beam.Add(new Stance { lance = control, boss = boss, lane = lane });
        beam.Transform.LocalPosition = tip;
        return beam;
    }

    /// <summary>It stands still from the first sign of the lance until that has burnt: nobody is swept up by it.</summary>
    sealed class Stance : Component
    {
        public BossLaserControl lance;
        public SceneObject lane;
        public WKBossController boss;

        /// <summary>
        /// Whether this lance held the boss in the last frame. With two lances, the idle one must
        /// not resume the boss in every frame while the other holds it.
        /// </summary>
        bool isStill;

        /// <summary>
        /// Checked in every frame: the sign or the ray alone is enough to hold the boss.
        /// </summary>
        protected override void OnFrame() => Stand(lance.obNotiLaser.ActiveSelf || lance.obLaser.ActiveSelf);

        /// <summary>
        /// A lance switched off in mid-burn gets no further frame, and the boss would stay paused
        /// for good.
        /// </summary>
        protected override void OnDisabled() => Stand(false);

        void Stand(bool still)
        {
            // Pausing is repeated in every frame, which also catches a tween begun since the last
            // one, or one that the other lance has just resumed. Resuming happens once, when the
            // hold ends.
            if (still)
                Tweens.Pause(boss.Transform); // also a flight that has only just begun
            else if (isStill)
                Tweens.Resume(boss.Transform);
            isStill = still;
            lane.SetActive(still);
        }
    }
}
