namespace Torvane;

/// <summary>
/// The boss of level 68: a wasp wound like a coil. It hails sparks until its wings are gone; then its sting numbs, and it leaps from post to post
/// and leaves its wires there. Without its belly it only leaps the more.
/// </summary>
static class CopperWasp
{
    [Boss(68)]
    static BossDesign Design(int difficulty) => new("CopperWasp")
    {
        Light = "#FF8AE0",
        Size = new(2.4f, 2.6f),
        Parts =
        [
            new("Hind", "wasp-hindwing", 0.35f, 0.1f, 0) { Twice = true, Sway = (4, 0.17f) },
            new("Wing", "wasp-wing", 0.35f, 0.3f, 2)
            {
                Twice = true, Area = new(0.82f, 0.82f, 1.8f, 0.85f, 47), Phase = 0, Share = 0.18f, Muzzle = new(0.9f, 0.85f), Sway = (3, 0.13f),
            },
            .. BodyPlans.Spinner("wasp-leg", new(0.45f, 0), turns: [26, -4]),
            new("Belly", "wasp-belly", 0, -0.3f, 4) { Area = new(0, -0.65f, 0.62f), Phase = 1, Share = 0.34f, Muzzle = new(0, -2.1f), Sway = (5, 2.1f) },
            new("Chest", "wasp-chest", 0, 0.1f, 6),
            new("Head", "wasp-head", 0, 0.55f, 10) { Area = new(0, 0, 0.55f), Phase = 2, Share = 0.3f, Muzzle = new(0, -0.5f), Sway = (3, 2.7f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Wing"), BossAttacks.Hail("Head"), BossAttacks.Dust("Wing")],
            [Sting(difficulty == 3 ? EnemyBulls.Stun : EnemyBulls.Numb), Leap(difficulty)],
            [BossAttacks.Needles("Head", 6), Leap(difficulty), BossAttacks.Whirl("Head"), BossAttacks.Fan("Head", ways: 6)],
        ],
        Finish = (boss, _) =>
        {
            var dash = new WKAttack_ElectroDash { dashingObject = boss.Transform, dashGap = 0.3f, killRayRadius = 0.35f };
            var line = PostLine.Make(dash, Posts(difficulty), size: 3.2f, above: -0.25f);
            (line.warningTime, line.current) = (1.8f, 2.6f);
            line.Host.Add(dash);
            // Beside the boss: the posts stay where they are when it leaps. Who loses a part lets go of them.
            boss.Transform.Parent.Host.Add(line.Host);
            boss.phase1Objs[0].deactivateOnDes = boss.phase2Objs[0].deactivateOnDes = [line.Host];
        },
    };

    static int Posts(int difficulty) => difficulty == 3 ? 5 : 4;

    /// <summary>Zigzag down one side of the field and up the other, so that there is always a corner behind it.</summary>
    static BossAttack Leap(int difficulty) => BossAttacks.Do("Head", hub =>
    {
        var side = Rand.Range(0, 2) == 0 ? 1 : -1;
        Vector2[] places = [new(-2.8f * side, -2.6f), new(2.8f * side, -0.6f), new(1.5f * side, -5.4f), new(-1.2f * side, 3.6f), new(0, 1)];
        hub.owner.Transform.Parent.Host.InChildren<PostLine>(inactive: true).Lay(places.Take(Posts(difficulty)));
    }) with
    { Gesture = Gestures.Shiver, Warning = 0.7f, Lasts = 4.6f, Rest = 1.6f };

    /// <summary>It kills nobody: it numbs, and at its hardest it stuns.</summary>
    static BossAttack Sting(Template bullet) => new("Belly", () => new QorNwayLockOnShot
    {
        _BulletPrefab = bullet, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 22, _BulletSpeed = 3.2f, shotAudioClip = "Zap",
    })
    { Gesture = Gestures.Point, Times = 2, Between = 1.1f };
}
