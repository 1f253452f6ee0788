namespace Torvane;

/// <summary>
/// The boss of level 120, and of the whole Pale Rot: two jaws round a throat that boils. Its teeth are beams that close on the field row by row.
/// Each jaw spits once more as it breaks off; and at half of its health the rest swells, and spits at all times.
/// </summary>
static class SulphurJaw
{
    const float Highest = -1.2f, Apart = 2.1f, Edge = 3.8f, Reach = 0.27f;

    [Boss(120)]
    static BossDesign Design(int difficulty) => new("SulphurJaw")
    {
        Light = "#FF8A3A",
        Speaks = (1, "sulphur-brow"),
        Size = new(3.2f, 2.8f),
        Way = [new(0, 3.3f), new(-0.6f, 3.5f), new(0.6f, 3.5f), new(0, 3)],
        Parts =
        [
            new("Skull", null, 0, 0, 0),
            new("Vent", "sulphur-vent", 0.72f, 1.15f, 1) { On = "Skull", Twice = true, Size = 1.15f, Muzzle = new(0.25f, 0.7f) },
            new("Heart", "sulphur-throat", 0, -0.3f, 4)
            {
                On = "Skull", Size = 1.25f, Area = new(0, 0, 0.68f), Phase = 1, Share = 0.5f, Muzzle = new(0, 0), Beat = (0.07f, 1.2f),
            },
            new("Jaw", "sulphur-jaw", 0.72f, 0.5f, 8)
            {
                On = "Skull", Twice = true, Area = new(0.72f, -0.85f, 0.95f, 1.9f), Phase = 0, Share = 0.25f, Muzzle = new(0.3f, -1.6f), Sway = (3, 1.9f),
            },
            new("Head", "sulphur-brow", 0, 0.8f, 12) { On = "Skull", Size = 1.1f, Muzzle = new(0, 0.1f), Sway = (1.5f, 2.8f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Jaw"), Bite, BossAttacks.Eruptions("Head", times: 2), BossAttacks.Boulders("Head")],
            [Spit, BossAttacks.Whirl("Heart"), Bite, BossAttacks.Eruptions("Heart", times: 3), BossAttacks.Ring("Heart")],
        ],
        Finish = (boss, body) =>
        {
            var teeth = Teeth(offBeat: difficulty == 3);
            boss.Transform.Parent.Host.Add(teeth);
            var skull = body.Transform.Find("Skull");
            foreach (var jaw in boss.phase0Objs)
                jaw.invokeOnDes += () =>
                {
                    teeth.Get<WKLaserMatrix>().Stop();
                    TrapManager.InitInstance();
                    var at = jaw.hitBox.Bounds.Center;
                    TrapManager.instance.trapPoisonBull.Active(at.X, at.Y);
                };
            boss.phase1Objs[0].invokeOnDes += teeth.Get<WKLaserMatrix>().Stop;

            var pulse = skull.Find("Heart/Look").Host.Get<Animator>();
            pulse.Clips[0].To("Race", If.On("IsSpeed"));
            pulse.Add(new Clip("Race", 0.45f, loop: true).Scale("", (0, 1.25f), (0.1f, 1.42f), (0.45f, 1.25f)));
            boss.Host.Add(new Boss120Controller { enemy = boss, bossTrans = skull, animBoss = pulse });
        },
    };

    /// <summary>The jaws snap shut with each row of beams.</summary>
    static BossAttack Bite => BossAttacks.Do("Head", static hub => hub.owner.Transform.Parent.Host.InChildren<WKLaserMatrix>().Play()) with
    {
        Gesture = static (posture, _, start, shot) => posture.Turn("Jaw", (start, 0), (shot, 16), (shot + 1.5f, 18),
            (shot + 1.7f, -9), (shot + 3.1f, 16), (shot + 3.4f, -9), (shot + 4.8f, 16), (shot + 5.1f, -9), (shot + 5.8f, 0)),
        Warning = 1.3f,
        Lasts = 5.9f,
        Rest = 0.8f,
    };

    /// <summary>What hits is poison: it does not kill at once.</summary>
    static BossAttack Spit => new("Heart", static () => new QorNwayLockOnShot
    {
        _BulletPrefab = Content.Load("EnemyBulls/Poison"), _BulletNum = 3, _WayNum = 3, _BetweenAngle = 26, _BulletSpeed = 2.7f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Swell, Times = 2, Between = 1.1f };

    /// <summary>Rows from the left and from the right in turn. They reach past the middle, and stand in each other's gaps.</summary>
    static SceneObject Teeth(bool offBeat)
    {
        var matrix = new WKLaserMatrix { playOnAwake = false, chargeTime = 1.7f, lifeTime = 0.6f };
        var teeth = new SceneObject("Teeth") { matrix };
        var (upper, lower) = (Row(1, count: 3), Row(-1, count: 2));
        float[] beats = offBeat ? [1.2f, 2, 1.5f] : [1.7f, 1.7f, 1.7f];
        matrix.sequences = [.. beats.Select((beat, i) => new WKLaserMatrixSeq { beams = i == 1 ? lower : upper, delayAfter = beat })];
        return teeth;

        WKLaserMatrixBeam[] Row(int side, int count) => [.. Enumerable.Range(0, count).Select(i =>
        {
            var beam = LaserTemplates.MatrixBeam(0.6f);
            beam.Transform.LocalPosition = new(-Edge * side, Highest - Apart * (i + (side > 0 ? 0 : 0.5f)));
            beam.Transform.LocalRotation = -90 * side;
            beam.Transform.LocalScale = new(1, Reach);
            teeth.Add(beam);
            return beam.Get<WKLaserMatrixBeam>();
        })];
    }
}
