/*
 * Designs a boss of two phases and then rewrites part of its animation. The parts and attacks are
 * plain data; Finish does the rest on the built boss. It calls CurlUp, which extends the jump clip
 * so that the head vanishes and returns, and chains a new clip of dizziness to it, and on higher
 * difficulties it hooks LastThorns to the end of each plate. The link between the steps is by
 * name: clips, events and parts must be called the same everywhere.
 */
namespace Torvane;

/// <summary>
/// The boss of level 24: all thorns. It sows them before it, and each opens; without its armour it curls up, and rolls at the ship;
/// it is dizzy after that, and easily hurt.
/// </summary>
static class Thornback
{
    [Boss(24)]
    static BossDesign Design(int difficulty) => new("Thornback")
    {
        Light = "#FF7A5A",
        Size = new(2.8f, 2),
        Parts =
        [
            .. BodyPlans.Rays("thorn-quill", new(0.25f, 0.5f), turns: [-12, -32, -52, -72, -92]),
            new("Paw", "thorn-paw", 0.72f, -0.35f, 3) { Twice = true, Sway = (4, 2.2f) },
            new("Shell", "thorn-shell", 0, 0.3f, 5) { Muzzle = new(0, 0.1f), Beat = (0.02f, 2) },
            new("Plate", "thorn-plate", 0.95f, 0.15f, 8)
            {
                Twice = true, Area = new(0.32f, 0.05f, 0.62f), Phase = 0, Share = 0.24f, Muzzle = new(0.34f, -0.08f), Sway = (2, 2.8f),
            },
            new("Head", "thorn-head", 0, -0.45f, 10) { Area = new(0, 0, 0.56f), Phase = 1, Share = 0.52f, Muzzle = new(0, -0.48f), Sway = (3, 3.1f) },
        ],
        Phases =
        [
            [Thorns("Plate", difficulty), BossAttacks.Blades("Plate"), BossAttacks.Ring("Shell")],
            [
                BossAttacks.Needles("Head", 6).Then(BossAttacks.Boulders("Head")), BossAttacks.Crash("Shell") with { Rolls = true, Late = 1 },
                Thorns("Shell", difficulty, ways: 5), BossAttacks.Swirl("Shell"),
            ],
        ],
        Finish = (boss, body) =>
        {
            // Has to wait for Finish, since it changes a clip and modules that must already exist.
            CurlUp(boss, body);
            // Difficulty 1 gets none, 2 gets three thorns a plate, 3 gets five. Each plate adds
            // its own handler, so the thorns come from the one that broke.
            if (difficulty > 1)
                foreach (var plate in boss.phase0Objs)
                    plate.invokeOnDes += () => LastThorns(plate, difficulty == 3 ? 5 : 3);
        },
    };

    /// <summary>A plate that breaks off throws what it still has at the ship.</summary>
    static void LastThorns(WKBaseModule plate, int thorns)
    {
        // Fired from the middle of the plate's hit box; without a ship there is nothing to aim at,
        // and nothing is thrown.
        if (PlayerController.Instance is { } ship)
            WKQorShotCollection.WKFire(plate.hitBox.Bounds.Center, ship.Transform.Position, 2.8f, EnemyBulls.Needle, thorns);
    }

    /// <summary>Its head and its paws are in the ball. When they come out again, stars circle the head.</summary>
    static void CurlUp(WKBossController boss, SceneObject body)
    {
        const string Head = "Head", Dizzy = "P1_Dizzy", Stars = "Stars";
        // Seconds: how long the dizziness lasts, and when within the jump the ball opens. The
        // second must fit inside the jump clip, or head and paws would stay hidden.
        const float Lasts = 2.4f, Uncurls = 2.02f;
        // Three stars 120 degrees apart on a circle of 0.62. They start switched off, and the
        // dizzy clip alone shows them.
        var stars = new SceneObject(Stars, at: new(0, 0.05f), active: false) { new WKSpin { speed = 200 } };
        for (var i = 0; i < 3; i++)
            stars.Add(new SceneObject("Star", at: WKUtils.PointOnArc(0.62f, i * 120))
            {
                new SpriteRenderer("engine/star") { Size = new(0.5f), Color = Color.Hex("#FFE0F0"), Look = BossKit.Light, Order = 16 },
            });
        body.Add(stars);
        var wound = new Particles("engine/spark")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(5)], From = Emitter.Circle(0.3f), Lifetime = 0.3f, Speed = (2, 4),
            Size = (0.12f, 0.24f), Colors = new Gradient(Color.White, Color.Hex("#FF5A7A")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 17,
        };
        // Played by the head's module on hits with raised damage, so the player sees that the
        // dizzy head takes more.
        boss.phase1Objs[0].Host.Add(new SceneObject("Wound") { wound });
        boss.phase1Objs[0].psCritDmgImpact = wound;
        // The dart moves "Look" below the head, while clips turn the head itself, so the two don't
        // overwrite each other.
        var darts = new WKTweenPosition { to = new(0, -0.35f), duration = 0.2f, isPingPong = true, ease = Ease.OutQuad };
        boss.phase1Objs[0].Transform.Find("Look").Host.Add(darts);
        boss.phase1Objs[0].awakeTweens = [darts];
        // The result is used unchecked, so a boss without a clip "P1_Jump" fails right here, while
        // it is built.
        boss.anim.Clips.Find(static clip => clip.Name == "P1_Jump")
            .Show("PawL", (0, false), (Uncurls, true)).Show("PawR", (0, false), (Uncurls, true))
            .At(0, static (WKAnimEvent hub) =>
            {
                // The hit box goes along with the picture, so the curled-up head can't be hit. On
                // opening both come back, in reverse order.
                hub.OnHideModuleHitBox(Head);
                hub.OnHideModule(Head);
            })
            .At(Uncurls, static (WKAnimEvent hub) =>
            {
                hub.OnUnhideModule(Head);
                hub.OnShowModuleHitBox(Head);
                // Dizziness starts from the event at 2.02 seconds and so cuts off whatever the
                // jump clip has left.
                hub.owner.anim.Play(Dizzy, 0);
            });
        // The head takes 1.7 times the damage until 2.35 seconds. The reset sits 0.05 before the
        // end so that it fires before the clip hands over to "P1_S0"; if it were missed, the head
        // would stay weak. The stars go out at 2.3, just before that.
        boss.anim.Add(new Clip(Dizzy, Lasts).Show(Stars, (0, true), (Lasts - 0.1f, false)).Move(Stars, (0, 0, -0.35f))
            .Turn("", (0, 0), (0.4f, 7), (1, -7), (1.6f, 5), (2.1f, -3), (Lasts, 0))
            .Turn(Head, (0, 0), (0.3f, -16), (0.9f, 16), (1.5f, -12), (2.1f, 8), (Lasts, 0))
            .At(0, static (WKAnimEvent hub) => hub.OnSetDmgTakenMult(1.7f)).At(Lasts - 0.05f, static (WKAnimEvent hub) => hub.OnSetDmgTakenMult(1))
            .Next("P1_S0").Blend(0.3f));
    }

    /// <summary>Slow ones that open on their way; on Crazy twice.</summary>
    static BossAttack Thorns(string from, int difficulty, int ways = 2) => new(from, () => new QorNwayShot
    {
        _BulletPrefab = difficulty == 3 ? EnemyBulls.DoubleBurr : EnemyBulls.Burr, _BulletNum = ways, _WayNum = ways,
        _BetweenAngle = 28, _BulletSpeed = 2.4f, hasExplosiveBullet = true, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam, InTurn = true, Between = 1.8f, Rest = 2 };
}
