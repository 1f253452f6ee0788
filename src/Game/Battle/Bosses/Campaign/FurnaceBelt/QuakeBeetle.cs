namespace Torvane;

/// <summary>
/// The boss of level 92: a beetle of basalt. Its shots and boulders come back from the rails at both sides; without its wings it stamps,
/// and the rings swell on their way; or it plays a ball with the ship, and is stunned by the one that it misses.
/// </summary>
static class QuakeBeetle
{
    const float Kick = 3.1f;

    [Boss(92)]
    static BossDesign Design(int difficulty) => new("QuakeBeetle")
    {
        Light = "#FF7A4A",
        Size = new(2.8f, 2.6f),
        Way = [new(0, 3.5f), new(-0.9f, 3.7f), new(0.9f, 3.7f), new(0, 3.2f)],
        Parts =
        [
            .. BodyPlans.Spinner("quake-leg", new(0.95f, 0.5f), turns: [38, 8, -22]),
            new("Heart", "quake-heart", 0, 0.36f, 5) { Area = new(0, 0, 0.72f), Phase = 1, Share = 0.56f, Muzzle = new(0, 0), Beat = (0.09f, 0.8f) },
            new("Wing", "quake-wing", 0.04f, 0.66f, 8)
            {
                Twice = true, Area = new(0.66f, -0.22f, 1.25f, 1.8f), Phase = 0, Share = 0.22f, Muzzle = new(0.7f, -0.5f), Sway = (1.5f, 2.2f),
            },
            new("Head", "quake-head", 0, -0.5f, 12) { Muzzle = new(0, -1.5f), Sway = (3, 3), More = static () => new("Table") { new Cushions() } },
        ],
        Phases =
        [
            [Rebounds("Wing", difficulty), Boulders(difficulty), BossAttacks.Boulders("Head")],
            [Stamp(difficulty), Rebounds("Heart", difficulty).First(), Play, BossAttacks.Crash("Heart"), Boulders(difficulty)],
        ],
        Finish = (boss, body) =>
        {
            Teach(boss, body, difficulty);
            var shake = new WKAnimShake { target = body.Transform.Find("Heart/Look"), distance = 0.06f, On = false };
            body.Add(new SceneObject("Tremor") { shake });
        },
    };

    /// <summary>Flat to both sides. On Crazy they come back once more.</summary>
    static BossAttack Rebounds(string from, int difficulty) => new(from, () => new QorNwayShot
    {
        _BulletPrefab = EnemyBulls.Rebound, _BulletNum = 6, _WayNum = 2, _BetweenAngle = 112, _NextLineDelay = 0.28f,
        _BulletSpeed = 3.1f, maxBounces = difficulty == 3 ? 3 : 2, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Raise, InTurn = true, Between = 1.7f, Lasts = 0.9f };

    /// <summary>Kicked off the horn, one to each side.</summary>
    static BossAttack Boulders(int difficulty) => BossAttacks.Do("Head", hub =>
    {
        for (var i = 0; i < (difficulty == 3 ? 3 : 2); i++)
        {
            var boulder = PoolUtils.Spawn("QuakeBoulder", hub.Transform.Position + new Vector2(0, -1.6f));
            boulder.Host.Get<Body>().Velocity = new(i % 2 == 0 ? Kick : -Kick, i == 2 ? -1.3f : -2);
        }
        SoundManager.instance.PlaySoundFx("Hit Metal", 0.8f);
    }) with
    { Gesture = Gestures.Slam, Lasts = 0.6f, Rest = 1.6f };

    /// <summary>The ground of the sky trembles, and a ring with a gap grows out of it.</summary>
    static BossAttack Stamp(int difficulty) => new("Heart", static () => new QorHoleCircleLockOnShot
    {
        _BulletPrefab = EnemyBulls.Swelling, _BulletNum = 20, _HoleSize = 64, _BulletSpeed = 2.1f, shotAudioClip = "Enemy Shot 3",
    })
    {
        Gesture = Gestures.Slam, Times = difficulty == 3 ? 3 : 2, Between = 1.5f,
        Act = static hub =>
        {
            hub.OnMiniShakeScreen(0.4f);
            var shake = hub.InChildren<WKAnimShake>();
            shake.On = true;
            shake.After(0.5f, () => shake.On = false);
        },
    };

    static BossAttack Play => BossAttacks.Do("Head", static hub =>
    {
        WKPongGame.instance.StartGame();
        hub.owner.anim.Play("P1_Pong", 0);
        GameManager.Instance?.hud?.ShowDialog(Text("dialog_throw_it_back"));
    }) with
    { Gesture = Gestures.Slam };

    /// <summary>It swings its horn at the ball.</summary>
    static void Teach(WKBossController boss, SceneObject body, int difficulty)
    {
        const string Horn = "Head", Left = "P1_SwingL", Right = "P1_SwingR";
        var game = new BossPong { boss = boss, balls = difficulty == 3 ? 3 : 2 };
        boss.Transform.Parent.Host.Add(new SceneObject("Game") { game, WKPongBall.For(game, "bosses/quake-boulder", 4.1f + 0.5f * difficulty) });
        boss.phase1Objs[0].deactivateOnDes = [game.Host];
        BossKit.GiveShield(boss, body, new(0, 0.1f));
        (boss.pongScaleT, boss.pongScale) = (body.Transform, 0.8f);
        boss.Host.Add(boss.wkBossMovePong = new()
        {
            owner = boss, bossOffsetY = 3.6f, limitX = 2.4f, offset = 1.6f, swingImpactTime = 0.35f, animSwingL = Left, animSwingR = Right,
        });
        boss.anim.Add(new Clip("P1_Pong", 0.8f, loop: true).Turn(Horn, (0, 0), (0.2f, 5), (0.6f, -5), (0.8f, 0))
            .To("P1_S0", If.Off("isPlayingPong")).Blend(0.3f));
        boss.anim.Add(Swing(Left, -1));
        boss.anim.Add(Swing(Right, 1));

        static Clip Swing(string name, int side) =>
            new Clip(name, 0.6f).Turn(Horn, (0, 0), (0.18f, -24 * side), (0.36f, 34 * side), (0.6f, 0)).Next("P1_Pong").Blend(0.1f);
    }

    /// <summary>The rails throw it back. Its tiny speed of its own only makes it one of the pool's bullets.</summary>
    [Template("Pools/QuakeBoulder")]
    static SceneObject Boulder() => new("QuakeBoulder", Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(0.27f), new Body { Spin = 140 }, new EBull { speed = 0.001f }, new SpriteRenderer("bosses/quake-boulder") { Order = 36 },
        new TrailRenderer("engine/trail", 0.4f) { Lifetime = 0.35f, Color = Color.Hex("#FF5A3A").Fade(0.45f), Order = 35 },
    };
}
