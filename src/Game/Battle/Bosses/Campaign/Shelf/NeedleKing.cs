namespace Torvane;

/// <summary>
/// The boss of level 80, and of the whole Shelf: a stitched mask under a pincushion crown. His gloves throw needles; then his pins close on the ship in
/// pairs; and when he has nothing left to lose, he does both.
/// </summary>
static class NeedleKing
{
    [Boss(80)]
    static BossDesign Design(int difficulty) => new("NeedleKing")
    {
        Light = "#FF8AB8",
        Speaks = (2, "needle-mask"),
        Size = new(2.6f, 2.6f),
        Parts =
        [
            new("Cloak", "needle-cloak", 0.25f, 0.05f, 1)
            {
                Twice = true, Area = new(0.7f, -0.45f, 1, 1.3f), Phase = 1, Share = 0.16f, Muzzle = new(0.75f, -0.6f), Sway = (3, 3),
            },
            new("Head", "needle-mask", 0, 0.25f, 8) { Area = new(0, -0.1f, 0.62f), Phase = 2, Share = 0.36f, Muzzle = new(0, -0.35f), Sway = (3, 2.8f) },
            new("Hand", "needle-hand", 1.75f, -0.2f, 12)
            {
                Twice = true, Area = new(0, -0.4f, 0.8f, 1.1f), Phase = 0, Share = 0.16f, Muzzle = new(0, -1.7f), Sway = (5, 2.3f),
            },
        ],
        Phases =
        [
            [Pins("Hand"), BossAttacks.Curtain("Hand"), BossAttacks.Aim("Head")],
            [BossAttacks.Boulders("Head"), Pairs],
            [BossAttacks.Fan("Head", ways: 6), Pairs.First(), BossAttacks.Petals("Head"), BossAttacks.Scatter("Head")],
        ],
        Finish = (boss, _) =>
        {
            var pairs = difficulty == 3 ? 3 : 2;
            var matrix = PinTemplates.Matrix(PinTemplates.Doors(pairs, 2.9f, 1.8f, turn: 90), PinTemplates.Doors(pairs, 2.6f, 1.6f));
            var turn = difficulty == 3 ? 18 : 30;
            (matrix.rotSpeed, matrix.warnDelay, matrix.moveDuration, matrix.shrinkDuration) = ([-turn, turn], 1.5f, 4.4f, 0.9f);
            (matrix.groupWaveGap, matrix.groupGap, matrix.finishDelay) = ([6.4f, 6.4f], 0.5f, 1);
            matrix.Host.Transform.LocalPosition = new(0, -3);
            matrix.Host.SetActive(false);
            // It stands in the field, and not on the boss; who loses a part has to begin again.
            boss.Transform.Parent.Host.Add(matrix.Host);
            boss.phase1Objs[1].deactivateOnDes = boss.phase2Objs[0].deactivateOnDes = [matrix.Host];
        },
    };

    static BossAttack Pins(string from) => new(from, static () => new QorSpreadNwayShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 9, _WayNum = 3, _BetweenAngle = 22,
        _BulletSpeed = 2.8f, _DiffSpeed = 0.7f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam, InTurn = true, Between = 1.3f };

    /// <summary>They go on closing while he does other things.</summary>
    static BossAttack Pairs => BossAttacks.Do("Head", static hub =>
    {
        var matrix = hub.owner.Transform.Parent.Host.InChildren<WKAttack_PowerMatrix>(inactive: true);
        matrix.Stop();
        matrix.Host.SetActive(true);
        matrix.Play();
    }) with
    { Gesture = Gestures.Open, Lasts = 5.5f, Rest = 0.5f };
}
