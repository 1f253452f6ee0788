namespace Torvane;

/// <summary>
/// The boss of level 44: a ray as wide as the field. It swoops, its wings rain spines, and when its wings are gone it hunts through a maze of stings.
/// </summary>
static class NightManta
{
    const int MazePhase = 1;

    [Boss(44)]
    static BossDesign Design(int difficulty) => new("NightManta")
    {
        Light = "#FF6AE0",
        Size = new(3.4f, 1.8f),
        Way = [new(0, 3.2f), new(-0.5f, 3.6f), new(0.5f, 3), new(-0.3f, 2.7f), new(0.5f, 3.7f)],
        Pace = 2,
        Parts =
        [
            new("Tail", "manta-tail", 0, 0.7f, 1) { Sway = (9, 2.4f) },
            new("Fin", "manta-wing", 0.2f, 0, 2) { Twice = true, Size = 0.5f, Sway = (10, 1.3f) },
            new("Wing", "manta-wing", 0.28f, 0.05f, 3)
            {
                Twice = true, Area = new(1.2f, 0.15f, 2, 0.95f, 24), Phase = 0, Share = 0.22f, Muzzle = new(1.08f, 0.04f), Sway = (5, 2),
            },
            new("Trunk", "manta-body", 0, 0, 6) { Muzzle = new(0, -0.7f) },
            new("Heart", "manta-heart", 0, 0, 7) { Area = new(0, 0, 0.5f), Phase = MazePhase, Share = 0.56f, Muzzle = new(0, 0), Beat = (0.1f, 1.1f) },
            new("Gill", "manta-gill", 0, 0, 9) { Twice = true, BurstsAt = MazePhase },
        ],
        Phases =
        [
            [BossAttacks.Weave("Trunk") with { Gesture = Swoop }, BossAttacks.Aim("Wing"), BossAttacks.Tide("Wing"), Spines],
            [BossAttacks.Seekers("Heart", 2) with { Times = 2 }, Maze(difficulty), BossAttacks.Thread("Heart")],
        ],
        // On Crazy what it sends out turns as fast as the ship.
        Tune = slot => slot.shotSettings = difficulty == 3 ? [new() { path = "Hunters", homingAngleSpeed = 48 }] : [],
        Finish = static (boss, body) =>
        {
            body.Add(new SceneObject("Hunters") { new WKShotGroupSetting { shots = [.. boss.animEvent.baseShots.OfType<QorHomingShot>()] } });
            boss.animEvent.shotCtrls = [Quiver(body, 1), Quiver(body, -1)];
            boss.anim.Clips.Find(static clip => clip.Name == "P0_S3_Out").At(0, static (WKAnimEvent hub) =>
            {
                hub.OnStopFireGroup("SpinesR");
                hub.OnStopFireGroup("SpinesL");
            });
            var stinger = Stinger.Of(6);
            stinger.pause = 0;
            body.Add(new SceneObject("Stings") { stinger.thrower, stinger });
        },
    };

    /// <summary>From the tips of its wings to its body, and back: whoever is in the middle moves out behind them.</summary>
    static BossAttack Spines => BossAttacks.Do("Wing", static hub =>
    {
        hub.OnFireGroup("SpinesR");
        hub.OnFireGroup("SpinesL");
    }) with
    { Gesture = Gestures.Slam, Lasts = 3.2f, Rest = 1.2f };

    static QorShotCtrl Quiver(SceneObject body, int side)
    {
        const int Spines = 6;
        var quiver = new QorShotCtrl { _StartOnAwake = false, _Loop = false };
        var row = new SceneObject(side > 0 ? "SpinesR" : "SpinesL") { quiver };
        for (var i = 0; i < Spines; i++)
        {
            var shot = new QorLinearShot
            {
                _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _Angle = 180, _BetweenDelay = 0.12f, _BulletSpeed = 3.4f, shotAudioClip = "Enemy Shot 1",
            };
            row.Add(BossKit.Gun("Spine", shot, new((1 - 0.38f * i) * side, 0.3f - 0.12f * i)));
            quiver._ShotList.Add(new(shot, 0.24f));
        }
        for (var i = Spines - 2; i >= 0; i--)
            quiver._ShotList.Add(new(quiver._ShotList[i]._ShotObj, quiver._ShotList[i]._AfterDelay));
        body.Transform.Find(side > 0 ? "WingR/Guns" : "WingL/Guns").Host.Add(row);
        return quiver;
    }

    /// <summary>Down one side and up the other, like a wave that breaks.</summary>
    static void Swoop(Posture posture, string part, float start, float shot)
    {
        posture.Move("", (start, 0, 0), (shot - 0.4f, -0.5f, 0.7f), (shot + 0.3f, -1.1f, -0.9f),
            (shot + 0.9f, 0, -1.5f), (shot + 1.5f, 1.1f, -0.9f), (shot + 2.2f, 0.4f, 0.4f), (shot + 2.7f, 0, 0));
        posture.Turn("", (start, 0), (shot - 0.4f, 10), (shot + 0.3f, 14), (shot + 0.9f, 0), (shot + 1.5f, -14), (shot + 2.7f, 0));
        posture.Turn("Wing", (start, 0), (shot - 0.4f, 24), (shot + 0.3f, -12), (shot + 1.5f, 8), (shot + 2.7f, 0));
    }

    /// <summary>On Crazy a second one grows into the first.</summary>
    static BossAttack Maze(int difficulty) => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Stinger>().Strew())
        with
    { Gesture = Gestures.Swell, Times = difficulty == 3 ? 2 : 1, Between = 2.4f, Rest = 1 };
}
