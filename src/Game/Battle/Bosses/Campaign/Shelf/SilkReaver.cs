/*
 * Sets up a boss fight in three phases and gives the second one a chase with a leap. Design lists
 * the parts and attacks, and its Finish step calls Teach, which adds a hunt clip and a leap clip
 * to the boss's animator. Hunt later starts the chase by playing the first of these under the
 * shared name Hunting, and the leap clip leads back to it. The chase changes how the boss moves
 * and turns, so the clips that follow it put those settings back as they start.
 */
namespace Torvane;

/// <summary>
/// The boss of level 64: a silver spinner with scythes for arms and its spindle on its back. It hangs webs and mows what sticks to them; without its
/// scythes it ropes the ship, hunts it down and leaps.
/// </summary>
static class SilkReaver
{
    const string Hunting = "P1_Hunt";

    /// <summary>
    /// Rest angles of the legs, used for the body plan and again in Teach, so the scuttling swings
    /// about the pose the legs are built in.
    /// </summary>
    static readonly float[] legs = [34, 6, -20];

    /// <summary>
    /// The shares add up to 1 when a part with Twice counts double: 2 x 0.18 + 0.28 + 0.36. Keep
    /// that sum when changing one.
    /// </summary>
    [Boss(64)]
    static BossDesign Design(int difficulty) => new("SilkReaver")
    {
        Light = "#FF8AC8",
        Size = new(2.6f, 2.4f),
        Parts =
        [
            .. BodyPlans.Spinner("reaver-leg", new(0.25f, 0.2f), legs),
            new("Spindle", "reaver-spindle", 0, 0.85f, 6) { Area = new(0, -0.1f, 0.72f), Phase = 2, Share = 0.36f, Muzzle = new(0, -0.1f), Sway = (4, 2.2f) },
            new("Head", "reaver-head", 0, -0.15f, 10) { Area = new(0, -0.1f, 0.6f), Phase = 1, Share = 0.28f, Muzzle = new(0, -0.75f), Sway = (3, 3.1f) },
            new("Scythe", "reaver-scythe", 0.5f, 0.05f, 12)
            {
                Twice = true, Area = new(0.85f, -0.2f, 1.1f, 2.2f, -8), Phase = 0, Share = 0.18f, Muzzle = new(0.7f, -1.2f), Sway = (4, 2.6f),
            },
        ],
        Phases =
        [
            [BossAttacks.Blades("Scythe"), Webs(difficulty).Then(BossAttacks.Aim("Scythe")).First(), BossAttacks.Needles("Head")],
            [BossAttacks.Fan("Head", ways: 6), Rope.Then(Hunt(difficulty)).First(), BossAttacks.Aim("Head")],
            [BossAttacks.Chase("Spindle"), Webs(difficulty).Then(BossAttacks.Burst("Spindle")).First(), BossAttacks.Thread("Spindle")],
        ],
        Finish = static (boss, _) => Teach(boss),
    };

    static BossAttack Webs(int difficulty) => BossAttacks.Do("Head", static _ => Weaver.HangWeb()) with
    {
        Gesture = Gestures.Nod,
        Warning = 0.8f,
        Times = difficulty == 3 ? 2 : 1,
        Between = 0.6f,
        Rest = 0.4f,
    };

    /// <summary>While it holds, the ship is slow: there is still time to get out from under it.</summary>
    static BossAttack Rope => new("Head", null)
    {
        Gesture = Gestures.Point, Warning = 0.6f, Lasts = 2.4f, Rest = 0,
        Arm = static () =>
        {
            // One renderer in two places: the webber steers it through lrLink, while the hidden
            // Line object carries it.
            var rope = new LineRenderer("engine/beam", 0.16f) { Color = Color.Hex("#FFD0EC"), Order = 30 };
            return new("Rope") { new WKWebber { range = 9, speedMult = 0.55f, lrLink = rope }, new SceneObject("Line", active: false) { rope } };
        },
    };

    /// <summary>It turns to the ship, scuttles after it, and leaps when it is near.</summary>
    static BossAttack Hunt(int difficulty) => BossAttacks.Do("Head", hub =>
    {
        hub.OnStopMoving();
        hub.OnKeepStraight(0);
        // From 1.3 at difficulty 0 up to 2.2 at difficulty 3.
        hub.OnSetChaseSpeed(1.3f + 0.3f * difficulty);
        hub.OnSetLeap(1);
        hub.OnChasePlayer(1);
        hub.owner.anim.Play(Hunting, 0);
    }) with
    { Gesture = Gestures.Shiver, Warning = 0.6f };

    static void Teach(WKBossController boss)
    {
        // The leap clip, the mover's leapDuration and the life of the ground mark are all reckoned
        // from these two, so they stay in step: the jump starts at 0.9 s, the landing is at 1.45
        // s, and the clip ends at 1.95 s.
        const float Crouch = 0.9f, Lands = 0.55f;
        var mover = boss.wkBossMove;
        (mover.leapDuration, mover.leapDistance, mover.maxLeapPower, mover.leapMaxAngle) = (Lands, 4, 1.5f, 30);
        (mover.maxContLeaps, mover.chaseMaxDuration, mover.stopChasingAnimId) = (1, 3, "P1_S0");
        boss.Host.Add(mover.miniMove = new() { keepStraight = true, rotSpeed = 2.4f, maxKeepStraightSpdMult = 2 });

        var hunt = new Clip(Hunting, 0.4f, loop: true).To("P1_S0", If.On(BossClips.ShipIsGone));
        var leap = new Clip(mover.leapAnimId, Crouch + Lands + 0.5f)
            .Move("", (0, 0, 0), (Crouch - 0.15f, 0, 0.35f), (Crouch, 0, -0.1f), (Crouch + Lands, 0, 0))
            .Scale("", (0, 1), (Crouch - 0.15f, 0.9f), (Crouch, 1.08f), (Crouch + Lands, 1))
            // Where it will land is seen, and there it lands, wherever the ship flies meanwhile.
            .At(0, static (WKAnimEvent hub) =>
            {
                // Turning stops before the mark is placed, because the mark lies leapDistance (4)
                // ahead along the present heading; a later turn would carry the leap elsewhere.
                hub.OnSetRotSpeedMult(0);
                var animal = hub.owner.Transform;
                PoolUtils.Despawn(PoolUtils.Spawn("GroundMark", animal.Position - animal.Up * hub.owner.wkBossMove.leapDistance), Crouch + Lands);
            })
            .Say(0.1f, "Charge").At(Crouch, static (WKAnimEvent hub) => hub.OnLeap()).Say(Crouch + Lands, "Slam").Shake(Crouch + Lands, 0.3f)
            .At(Crouch + Lands + 0.45f, static (WKAnimEvent hub) =>
            {
                hub.OnSetRotSpeedMult(1);
                hub.OnFinishLeap();
            }).Next(Hunting).Blend(0.2f);
        // Each leg swings 12 degrees to both sides and ends where it began, so the loop has no
        // jerk: the first goes 34, 46, 22, 34.
        for (var i = 0; i < legs.Length; i++)
            hunt.Raise($"Leg{i + 1}", (0, legs[i]), (0.1f, legs[i] + 12), (0.3f, legs[i] - 12), (0.4f, legs[i]));
        foreach (var clip in new[] { hunt, leap })
            boss.anim.Add(clip.To("P2_In", If.Over("phase", 1)).Blend(0.3f));
        // Whatever has ended the hunt.
        foreach (var clip in boss.anim.Clips.FindAll(static clip => clip.Name is "P1_S0" or "P2_In"))
            clip.At(0, static (WKAnimEvent hub) =>
            {
                // A change of phase can cut the leap short before its own event at 1.9 s gives the
                // turning back. Without this reset the boss would go on with a turning speed of 0.
                hub.OnSetRotSpeedMult(1);
                hub.OnKeepStraight(1);
                hub.OnFinishLeap();
                hub.OnChasePlayer(0);
            });
    }
}
