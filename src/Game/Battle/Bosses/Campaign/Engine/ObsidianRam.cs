/*
 * Builds the ram for three difficulties from one recipe and runs the two attacks that are its own.
 * The recipe's Finish adds a lane mark, a Gallop and a Brood; Charge and Herd look the last two up
 * through the animation hub, so Finish has to run before either attack fires. A Gallop takes the
 * boss from its waypoint mover, drives it down the lane and hands it back. On difficulty 1 LetFlee
 * also adds the clip in which the boss flies away.
 */
namespace Torvane;

/// <summary>
/// The boss of level 160: a ram of black glass that has swallowed a star. It charges down marked lanes, and calls its herd. Who fights it on Medium
/// sees it drop the star and flee; on the harder difficulties it stays, without horns.
/// </summary>
static class ObsidianRam
{
    /// <summary>
    /// Phases count from 0, so this is the star's phase. The array [false, true] in LetFlee marks
    /// the same index, and the two have to agree.
    /// </summary>
    const int LastOnMedium = 1;
    const float Flight = 3.2f;

    [Template("DataBossCampaign/LevelBoss160-1")]
    static SceneObject Medium()
    {
        var slot = BossDesign.Slot(160, Design, 1);
        slot.Get<WKBossVariant>().flyAwayPhase = LastOnMedium;
        return slot;
    }

    [Template("DataBossCampaign/LevelBoss160-2")]
    static SceneObject Hard() => BossDesign.Slot(160, Design, 2);

    [Template("DataBossCampaign/LevelBoss160-3")]
    static SceneObject Crazy() => BossDesign.Slot(160, Design, 3);

    /// <summary>
    /// With the horn counted once for each side, the shares add up to 1 either way: 0.58 + 2 × 0.2
    /// + 0.02 on Medium, 0.34 + 2 × 0.18 + 0.3 otherwise. Whoever changes one has to balance it
    /// with another.
    /// </summary>
    static BossDesign Design(int difficulty)
    {
        var flees = difficulty == 1;
        return new("ObsidianRam")
        {
            Light = "#FF6A8A",
            Speaks = (2, "ram-head"),
            IsLayered = true,
            Size = new(2.8f, 2.4f),
            Parts =
            [
                new("Mane", "ram-mane", 0, 0.3f, 0) { Sway = (2, 3) },
                new("Hoof", "ram-hoof", 0.85f, -0.75f, 2) { Twice = true, Sway = (6, 1.7f) },
                new("Star", "ram-star", 0, 1.35f, 4)
                {
                    Area = new(0, 0, 0.75f), Phase = 1, Share = flees ? 0.58f : 0.34f, Muzzle = new(0, 0), Beat = (0.08f, 1.1f),
                },
                new("Horn", "ram-horn", 0.35f, 0.25f, 8)
                {
                    Twice = true, Area = new(0.65f, 0, 0.65f), Phase = 0, Share = flees ? 0.2f : 0.18f, Muzzle = new(0.75f, 0), Sway = (3, 2.3f),
                },
                new("Head", "ram-head", 0, 0, 10) { Area = new(0, -0.1f, 1.2f, 1.9f), Phase = 2, Share = flees ? 0.02f : 0.3f, Muzzle = new(0, -1) },
            ],
            Phases =
            [
                [BossAttacks.Scatter("Horn") with { Times = 1, InTurn = true, Between = 2, Rest = 1.4f }, Charge, BossAttacks.Needles("Horn")],
                [BossAttacks.Burst("Star", 12), Herd with { Seldom = 1 }, Charge, BossAttacks.Thread("Star")],
                [BossAttacks.Fan("Head"), Charge, BossAttacks.Hose("Head", shots: 24, swing: 24)],
            ],
            Finish = (boss, body) =>
            {
                // The boss's parent: what hangs here stays put in the field while the ram itself
                // moves.
                var whole = boss.Transform.Parent.Host;
                boss.wkBossMove.waypointLists = [Pasture(-1.6f), Pasture(0), Pasture(1.6f)];
                var mark = Warnings.Line(14, Color.Hex("#FF4A6A"));
                mark.Get<BoxCollider>().Size = new(Gallop.Width, 14);
                mark.Add(new SceneObject("Lane") { new SpriteRenderer(Gallop.Width, 14, Color.Hex("#FF2A4A").Fade(0.16f)) { Order = -10 } });
                whole.Add(mark);
                body.Add(new Gallop { boss = boss, mark = mark });
                body.Add(new Brood { template = "EnemyHerdBison" });
                if (flees)
                    LetFlee(boss, body, whole);

                // Four points around x. For x = 1.6 they are (1.6, 2.9), (1.1, 3.3), (2.1, 3.1)
                // and (1.6, 2.5); Gallop brings the ram back to the first.
                WKWaypointList Pasture(float x)
                {
                    var places = BossKit.Way(new(x, 2.9f), new(x - 0.5f, 3.3f), new(x + 0.5f, 3.1f), new(x, 2.5f));
                    whole.Add(places);
                    return new() { waypoints = [.. places.Transform.GetChildren()] };
                }
            },
        };
    }

    /// <summary>
    /// Lasts has to cover a whole Gallop, which takes 1.7 + 0.8 + 1.1 = 3.6 seconds, or the next
    /// attack could begin while the ram is still off the field.
    /// </summary>
    static BossAttack Charge => BossAttacks.Do("Head", static hub => hub.Get<Gallop>().Begin()) with
    {
        Gesture = Gestures.Shiver,
        Warning = 0.6f,
        Lasts = 4.4f,
        Rest = 0.6f,
    };

    static BossAttack Herd => BossAttacks.Do("Hoof", static hub =>
    {
        foreach (var side in new[] { -1.6f, 1.6f })
            hub.Get<Brood>().Bring(hub.Transform.Position + new Vector2(side, -0.4f));
    }) with
    { Gesture = Gestures.Slam, Rest = 2 };

    /// <summary>The star falls, and the ram is gone. It counts as beaten.</summary>
    static void LetFlee(WKBossController boss, SceneObject body, SceneObject whole)
    {
        const string Star = "Star/Look";
        var end = new WKBossFlyAway { body = body, boss = whole };
        body.Add(end);
        (boss.objFlyAway, boss.flyAwayPhases) = (end, [false, true]);
        var farewell = BossSpeech.Of(Text("txt_boss_line160"), "ram-head");
        whole.Add(farewell.Host);
        boss.objDialog = farewell.objUI;
        // Each tuple of the move is time, x and y: a short tremble, a dip to -0.4 at 1.2 seconds,
        // then the climb to 12 at the end of Flight. The kill comes at 3.1 seconds and OnFinish at
        // 3.2, when the ram is already out of sight.
        boss.anim.Add(new Clip("P1_FlyAway", Flight).Say(0.1f, "Break").Shake(0.1f, 0.4f)
            .Move("", (0, 0, 0), (0.3f, -0.12f, -0.1f), (0.5f, 0.12f, 0.05f), (0.7f, -0.08f, 0), (1.2f, 0, -0.4f), (Flight, 0, 12))
            .Say(1.2f, "Roar").At(0.1f, static (WKAnimEvent hub) => hub.OnBlowAway(Star + "|0|-0.3"))
            .At(Flight - 0.1f, static (WKAnimEvent hub) =>
            {
                // Set before the kill, so that the death finds the shake already off.
                hub.owner.canShakeCamOnDead = false;
                hub.OnForceKill();
            })
            .At(Flight, static (WKBossFlyAway end) => end.OnFinish()));
    }

    /// <summary>Down a lane that is marked first, and back from above into another pasture.</summary>
    sealed class Gallop : BossTrick
    {
        public const float Width = 3.4f;

        /// <summary>
        /// Sign, Rush and Return are seconds. Side limits the middle of the lane: a ship at 2.8
        /// gets a lane around 2, which still covers it, as it reaches from 0.3 to 3.7.
        /// </summary>
        const float Sign = 1.7f, Rush = 0.8f, Return = 1.1f, Far = 10, Side = 2;

        public WKBossController boss;
        public SceneObject mark;

        /// <summary>
        /// Charge hides the mark only after the rush. The mark hangs outside the body, so a gallop
        /// cut short would leave it showing.
        /// </summary>
        protected override void OnDisabled() => mark.SetActive(false);

        public void Begin() => Run(Charge());

        IEnumerator<Wait> Charge()
        {
            var mover = boss.wkBossMove;
            var ship = PlayerController.Instance;
            // Without a ship there is no lane to choose. Leaving before StopMoving keeps the boss
            // on its usual way.
            if (ship == null)
                yield break;
            mover.StopMoving(false);
            // Read once: the lane stays where the ship was, so the player can leave it during the
            // warning.
            var lane = Math.Clamp(ship.Transform.Position.X, -Side, Side);
            mark.Transform.Position = new(lane, 0);
            mark.SetActive(true);
            var animal = boss.Transform;
            // Takes 0.6 × 1.7 = 1.02 seconds, which leaves 0.68 for the ram to hang still over the
            // lane before it rushes.
            animal.MoveTo(new(lane, 3.6f), Sign * 0.6f).With(Ease.OutQuad);
            yield return Sign;
            SoundManager.instance.PlaySoundFx("Boss Roar", 0.6f);
            animal.MoveYTo(-Far, Rush).With(Ease.InQuad);
            yield return Rush;
            mark.SetActive(false);
            mover.SwitchWaypointList(Rand.Range(0, mover.waypointLists.Length));
            // Jumps from below the field to above it, at the x of the new list's first point, so
            // that the return is straight down.
            animal.Position = new(mover.waypointLists[mover.currentWaypointList].waypoints[0].Position.X, Far);
            // OnCompleteMove gives the boss back to its mover, which has stood still since
            // StopMoving. Without it the ram would stay at this point.
            animal.MoveTo(mover.waypointLists[mover.currentWaypointList].waypoints[0].Position, Return).With(Ease.OutQuad).Then(mover.OnCompleteMove);
        }
    }
}
