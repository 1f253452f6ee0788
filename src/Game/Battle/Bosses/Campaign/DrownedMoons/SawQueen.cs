/*
 * Sets up a wheel boss whose two special attacks are run by one helper, Mill. Finish puts a Mill
 * on the body and gives it the closed path made by Track; the attacks Saws and Rim find it through
 * the hub's owner and call LayRails or SendQuarters. The quarters are pooled enemies from the
 * QueenQuarter template, sent round the corners of that path. Mill calls them back when their time
 * is up, and ends both rails and quarters when it is disabled.
 */
namespace Torvane;

/// <summary>The boss of level 52: a wheel of blades. It saws along rails, and once its rim is off, the quarters run round the field by themselves.</summary>
static class SawQueen
{
    /// <summary>
    /// This is also the number of corners of the track, as Send gives each quarter a corner of its
    /// own to start from.
    /// </summary>
    const int Quarters = 4;

    [Boss(52)]
    static BossDesign Design(int difficulty) => new("SawQueen")
    {
        Light = "#FF7AC0",
        Size = new(2.6f, 2.6f),
        Parts =
        [
            .. BodyPlans.Wheel("queen-hub", rim: "queen-rim")
                .Select(static part => part.Name == "Heart" ? part with { Size = 1.25f, Area = new(0, 0, 0.7f) } : part),
        ],
        Phases =
        [
            [BossAttacks.Fan("Heart", ways: 6), Saws, BossAttacks.Splinters("Heart")],
            [BossAttacks.Burst("Heart", bullets: 14), Rim, BossAttacks.Whirl("Heart"), BossAttacks.Scatter("Heart")],
        ],
        Finish = (boss, body) =>
        {
            // The track hangs on the boss's parent, so it does not follow her movement, and Mill
            // has to switch it on and off itself.
            var mill = new Mill { doesCross = difficulty == 3, track = Track(boss.Transform.Parent.Host, difficulty == 3) };
            body.Add(mill);
        },
    };

    static BossAttack Saws => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Mill>().LayRails()) with { Gesture = Gestures.Spin, Rest = 3.5f };

    static BossAttack Rim => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Mill>().SendQuarters()) with { Gesture = Gestures.Swell, Rest = 2 };

    /// <summary>Round the field; on Crazy its long sides cross.</summary>
    static WKSimpleLineChain Track(SceneObject whole, bool doesCross)
    {
        const float Side = 2.5f, Top = 0.7f, Bottom = -5.4f;
        // Crossing swaps the heights of the two right-hand corners: the path then runs from upper
        // left to lower right, up the right side, down to the lower left and up the left side.
        var track = Rail.Track(loop: true, new(-Side, Top), new(Side, doesCross ? Bottom : Top), new(Side, doesCross ? Top : Bottom), new(-Side, Bottom));
        whole.Add(track);
        return track.Get<WKSimpleLineChain>();
    }

    /// <summary>
    /// A quarter has 3 percent of the boss's health. The template knows no difficulty, so the path
    /// settings that depend on it are left to Send.
    /// </summary>
    [Template("Bosses/QueenQuarter")]
    static SceneObject Quarter() => new("QueenQuarter", Layers.Enemy, tag: "Ebull")
    {
        new WKEnemyController { enemyOld = true, isNotInWave = true, maxHpOnEnable = true, maxHp = DifficultyCurve.Of(52).Boss * 0.03f },
        new PathMovement
        {
            cuverPath = true, useOriPosWithCuver = false, isSmooth = false, cuverLoopFromCurrent = true, dynamicStartPoint = true, durationMove = 7.6f,
        },
        new CircleCollider(0.4f),
        new SceneObject("Blades", scale: 0.55f)
        {
            new SceneObject("Look", at: new(0, -1.25f)) { new SpriteRenderer("bosses/queen-rim") { Order = 13 } }, new WKSpin { speed = -200 },
        },
    };

    /// <summary>What runs through the field at her word, and ends with her.</summary>
    sealed class Mill : BossTrick
    {
        const float Sign = 1.2f, Away = 15, Leg = 3, Lane = 2.3f, Top = 6, Bottom = -6;

        public bool doesCross;
        public WKSimpleLineChain track;

        readonly List<Rail> rails = [];
        readonly List<WKEnemyController> quarters = [];

        protected override void OnDisabled()
        {
            foreach (var rail in rails)
                rail.End();
            rails.Clear();
            CallBack();
        }

        /// <summary>One of three lanes stays free.</summary>
        public void LayRails()
        {
            rails.Clear();
            // The draw has to give -1, 0 or 1; a 2 would match no lane, and all three would be
            // laid. With 0 free the rails start at x -2.3 and 2.3, and on Crazy each ends on the
            // other's side.
            var free = Rand.Range(-1, 2);
            for (var lane = -1; lane <= 1; lane++)
                if (lane != free)
                    rails.Add(Rail.Lay(new(lane * Lane, Top), new((doesCross ? -lane : lane) * Lane, Bottom)));
        }

        public void SendQuarters()
        {
            // Quarters that were shot down stay in the list until CallBack, so no new set starts
            // before the round is over, even when all four are gone.
            if (quarters.Count == 0)
                Run(Send());
        }

        IEnumerator<Wait> Send()
        {
            // The track shows 1.2 seconds before the quarters come, as a warning.
            track.Host.SetActive(true);
            yield return Sign;
            SoundManager.instance.PlaySoundFx("Dash");
            for (var i = 0; i < Quarters; i++)
            {
                var quarter = PoolUtils.Spawn<WKEnemyController>(Content.Load("Bosses/QueenQuarter"), Transform.Position);
                quarter.ChangePhase(i);
                var path = quarter.Get<PathMovement>();
                // Where her tracks cross, they hunt the ship after their round.
                (path.LoopPath, path.moveToChar, path.newType, path.timeMoveToChar) = (!doesCross, doesCross, true, Leg);
                // Each path takes in all four corners but begins at another one: quarter 2 gets
                // corners 2, 3, 0, 1.
                path.paths = [.. Enumerable.Range(i, Quarters).Select(corner => track.nodes[corner % Quarters].Position)];
                // The quarter was spawned before it had these points, so its start has to be set
                // anew after they are in place.
                path.ReinitStartPoint();
                quarters.Add(quarter);
            }
            yield return Away;
            CallBack();
        }

        void CallBack()
        {
            // This also runs from OnDisabled, when the track may already be gone.
            if (track != null && track.Host != null)
                track.Host.SetActive(false);
            // Quarters that are no longer active are left out, so that only those still on the
            // field are handed to the pool.
            foreach (var quarter in quarters)
                if (quarter != null && quarter.Host.Active)
                    PoolUtils.Despawn(quarter.Transform, false);
            quarters.Clear();
        }
    }
}
