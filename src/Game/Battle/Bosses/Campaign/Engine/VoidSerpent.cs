/*
 * Describes a boss of three phases, hood, brow and head, and hangs a snake of separate links on
 * its head. Grow builds the WKSnake and writes its turning points into the boss's clips: the
 * second phase starts calling links in, the third fills the snake up and starts the matrix loop,
 * and death sheds link after link. Block opens links through the snake's first skill. Links come
 * from the VoidLink template, whose clips aim and fire, and whose Vein passes a link's death on to
 * the boss as damage.
 */
namespace Torvane;

/// <summary>
/// The boss of level 148: a black snake of many links. Some of them open and fire; then it calls others from above; and at last it falls apart all
/// over the field, and comes together again. Each link that is shot costs the head.
/// </summary>
static class VoidSerpent
{
    /// <summary>
    /// Drawing orders build on LinkOrder: links at 22, their eyes at 23, the hood at 24, the head
    /// at 26 and the brow at 28. Raising LinkOrder lifts them together; a HeadDepth of 2 or less
    /// would put the head level with the hood or under it.
    /// </summary>
    const int LinkOrder = 22, HeadDepth = 4;
    const float Spacing = 0.3f;

    /// <summary>
    /// The shares add up to 1 with the hood counted twice: 0.4 + 2 × 0.15 + 0.3. Block stands only
    /// in the first two phases, because in the third the matrix loop moves the links.
    /// </summary>
    [Boss(148)]
    static BossDesign Design(int difficulty) => new("VoidSerpent")
    {
        Light = "#E88AFF",
        IsLayered = true,
        Size = new(1.8f, 1.8f),
        Pace = 1.3f,
        Way = [new(0, 2.4f), new(-2.2f, 3), new(-1, 1.8f), new(2.2f, 2.4f), new(1.2f, 3.8f), new(-1.6f, 3.6f), new(0, 2), new(2.2f, 3.2f)],
        Parts =
        [
            new("Head", "void-head", 0, -0.1f, LinkOrder + HeadDepth) { Area = new(0, 0, 0.55f), Phase = 2, Share = 0.4f, Muzzle = new(0, -0.6f) },
            new("Hood", "void-hood", 0, 0.2f, LinkOrder + 2)
            {
                Twice = true, Area = new(0.45f, 0.38f, 0.5f), Phase = 0, Share = 0.15f, Muzzle = new(0.42f, 0.38f), Sway = (5, 2.1f),
            },
            new("Brow", "void-eye", 0, 0.2f, LinkOrder + HeadDepth + 2)
            {
                Area = new(0, 0, 0.5f), Phase = 1, Share = 0.3f, Muzzle = new(0, 0), Beat = (0.1f, 0.8f),
            },
        ],
        Phases =
        [
            [BossAttacks.Aim("Hood"), Block, BossAttacks.Tide("Hood")],
            [BossAttacks.Needles("Brow", 4) with { Rest = 2 }, Block, BossAttacks.Corkscrew("Brow")],
            [BossAttacks.Aim("Head") with { Rest = 2.6f }, BossAttacks.Burst("Head", 12)],
        ],
        Finish = (boss, body) => Grow(boss, body, difficulty),
    };

    /// <summary>Neighbours open, fire for a while, and close.</summary>
    static BossAttack Block => BossAttacks.Do("Head", static hub => Of(hub).UseSkill_1()) with
    {
        Gesture = Gestures.Sway,
        Warning = 0.6f,
        Lasts = 4.4f,
        End = static hub => Of(hub).StopSkill_1(),
    };

    /// <summary>
    /// Inactive objects are searched too, so a clip event or the end of Block reaches the snake
    /// even while the head that holds it is switched off.
    /// </summary>
    static WKSnake Of(WKAnimEvent hub) => hub.InChildren<WKSnake>(inactive: true);

    /// <summary>
    /// Runs once from Finish. The snake sits on the head, but its links hang under the boss's
    /// parent, so that they trail behind and do not ride rigidly along.
    /// </summary>
    static void Grow(WKBossController boss, SceneObject body, int difficulty)
    {
        var whole = boss.Transform.Parent.Host;
        var head = body.Transform.Find("Head").Host;
        var neck = new SceneObject("Neck", at: new(0, 0.35f));
        // The head's own node: the first link follows the neck, a little above the middle of the
        // head.
        var first = new WKSnakeNode { nextNodePos = neck.Transform, order = LinkOrder };
        var tail = new WKSnakeNode();
        var end = new SpriteRenderer("bosses/void-tail");
        tail.bodyPieces = [end];
        var links = new SceneObject("Links") { new SceneObject("Tail", at: new(0, 9.9f)) { tail, end } };
        // The list begins with the head's node and the tail, and links go between them. Shed
        // counts on these two staying at the ends.
        var snake = new WKSnake
        {
            boss = boss, nodes = [first, tail], tail = tail, prefabBody = Content.Load("Bosses/VoidLink"), nodeContainer = links.Transform,
            beginSize = difficulty == 3 ? 12 : 8, maxDistance = Spacing, nodeMoveSpeed = 7, nodeRotaSpeed = 9,
            callInGap = [9, 13], acCallInWarning = "Warning Tick", matrixOuterInterval = [4, 6], matrixLoopCount = 2, baseMatrixMoveDur = 1.1f,
            splitMatrix =
            [
                Figure((-2.7f, 1.6f), (2.7f, 1.6f), (-1.2f, 0.3f), (1.2f, 0.3f)), Figure((-2.9f, 3.4f), (2.9f, 3.4f), (-2.9f, 0.6f), (2.9f, 0.6f)),
                Figure((-2.4f, 0.4f), (-0.8f, 1.2f), (0.8f, 1.2f), (2.4f, 0.4f)),
            ],
        };
        // Neck, node and snake have to sit on the head: Of finds the snake by searching below the
        // animation hub.
        head.Add(neck);
        head.Add(first);
        head.Add(snake);
        whole.Add(links);
        Clip("P1_In").At(1.6f, static (WKAnimEvent hub) => Of(hub).StartCallingIn());
        // A Block from the phase before may still be running, so its skill is stopped first, well
        // before the links are put into figures at 1.6 seconds.
        Clip("P2_In").At(0.2f, static (WKAnimEvent hub) => Of(hub).StopSkill_1()).At(1.6f, static (WKAnimEvent hub) =>
        {
            // Counts the head's node and the tail as well. If the player has shot the snake down
            // to 5 nodes, the loop adds 4; if 9 or more are left, none.
            const int Enough = 9;
            for (var snake = Of(hub); snake.nodes.Count < Enough;)
                snake.AddNode(null, true);
            Of(hub).StartMatrixLoop();
        });
        // From 0.2 in steps of 0.14 the last event falls at 2.16, which makes 15 and so sheds up
        // to 15 links. A longer snake would keep some of them.
        for (var at = 0.2f; at < 2.2f; at += 0.14f)
            Clip("Die").At(at, static (WKAnimEvent hub) => Shed(Of(hub)));

        // Finds a clip the boss already has, so At adds an event to its timeline and leaves the
        // rest of the clip alone.
        Clip Clip(string name) => boss.anim.Clips.Find(clip => clip.Name == name);

        // The places hang under the boss's parent, so a figure stays fixed in the field while the
        // head moves on.
        WKArrayTransform Figure(params (float X, float Y)[] places)
        {
            var figure = new SceneObject("Figure") { places.Select(static place => new SceneObject("Place", at: new(place.X, place.Y))) };
            whole.Add(figure);
            return new() { transforms = [.. figure.Transform.GetChildren()] };
        }
    }

    /// <summary>The last link bursts.</summary>
    static void Shed(WKSnake snake)
    {
        // Only the head's node and the tail are left. Going on would take the head's node, since
        // with two nodes the last but one is the first.
        if (snake.nodes.Count <= 2)
            return;
        // The last but one, because the tail is always the end: with 9 nodes this is index 7.
        var last = snake.nodes[^2];
        BulletController.SpawnImpact("Explosion", last.Transform.Position, 0, ImpactType.DeadExplosion, true, 1.5f);
        // The burst above still needs the position, so the link goes only now. After that the tail
        // has to be set anew, as the link it followed is gone.
        snake.RemoveNode(last, true);
        snake.RearrangeTail();
    }

    [Template("Bosses/VoidLink")]
    static SceneObject Link()
    {
        // The clips below reach the parts by these paths. Whoever renames or moves a child has to
        // change its path too.
        const string Eye = "Body/Eye", Target = "Target", Sign = "Body/Mark";
        var plate = new SpriteRenderer("bosses/void-link");
        var flash = new SpriteRenderer("engine/glow") { Size = new(1.6f), Color = Color.Hex("#F0A0FF").Fade(0), Look = BossKit.Light, Order = LinkOrder + 1 };
        var mark = Warnings.Line(14, Color.Hex("#F08AFF"), from: 0.5f);
        // Gun and Lance hold one shot each, of different types, because Fire picks the shot by its
        // type. A second shot of the same type would make that choice unclear.
        var body = new SceneObject("Body")
        {
            new SceneObject("Plate") { plate },
            new SceneObject("Eye", scale: 0) { new SpriteRenderer("bosses/void-eye") { Order = LinkOrder + 1 } },
            new SceneObject("Flash") { flash },
            new SceneObject("Gun")
            {
                new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _BulletSpeed = 2.7f, shotAudioClip = "Enemy Shot 1" },
            },
            new SceneObject("Lance")
            {
                new QorLinearShot
                {
                    // The local angle lets the two needles leave along the link's own direction,
                    // the one that TrackFire has aimed.
                    _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _BetweenDelay = 0.12f,
                    _BulletSpeed = 4.6f, useLocalAngle = true, shotAudioClip = "Enemy Shot 1",
                },
            },
            mark,
        };
        var bar = BossKit.Bar("Bar", new(0, 0.5f), 0.7f);
        bar.SetActive(false);
        // A fortieth of the boss's value for this level. With 1000 a link has 25, and its death
        // takes 75 from the boss through Vein.
        var health = DifficultyCurve.Of(148).Boss * 0.025f;
        var enemy = new WKEnemy
        {
            isNotInWave = true, maxHpOnEnable = true, maxHp = health, despawnOnDes = false,
            destOnDes = true, disableOnly = true, healthBar = bar.Get<WKProgressBar>(),
        };
        var next = new SceneObject("Next", at: new(0, 0.14f));
        // Three rings, each larger than the last: 0.95, 1.3 and 1.65. They start inactive, and the
        // node gets them as its charge levels.
        var levels = Enumerable.Range(1, 3)
            .Select(static level => new SceneObject("Charge", active: false)
            {
                new SpriteRenderer("engine/ring")
                {
                    Size = new(0.6f + 0.35f * level), Color = Color.Hex("#F0A0FF"), Look = BossKit.Light, Order = LinkOrder + 3,
                },
            })
            .ToArray();
        // Stays at full strength until 0.9 × 2.3 = 2.07 seconds, just past the call-in warning of
        // 2, so the sign does not fade before the link is there.
        var landing = new Particles("effects/warning")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 2.3f,
            Size = 1.6f, Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.1f, 1), (0.9f, 1), (1, 0)),
        };
        var streak = new SceneObject("Streak", at: new(0, 1.6f), active: false)
        {
            new SpriteRenderer("engine/beam") { Size = new(0.5f, 3.4f), Color = Color.Hex("#F0A0FF").Fade(0.8f), Look = BossKit.Light, Order = LinkOrder - 1 },
        };
        var step = new AudioSource { Clip = "Charge", Volume = 0.4f };
        Particles landed = CallerTemplates.Flash(LinkOrder + 3), charged = CallerTemplates.Flash(LinkOrder + 3), spark = BossKit.Touch("#F0A0FF");
        (spark.Order, spark.Size, charged.Size) = (LinkOrder + 3, 1.3f, 3);
        landed.InWorld = false; // it leaps with the link
        // The collider starts off; Landing switches it on while the sign plays, so the place is
        // marked for just as long as it is shown.
        var arrival = new SceneObject("Arrival", Layers.EnemyBullet, tag: Warnings.Tag)
        {
            landing, new CircleCollider(0.7f) { On = false }, new Landing { sign = landing },
        };
        var node = new WKSnakeNode
        {
            enemy = enemy, nextNodePos = next.Transform, container = body.Transform, bodyPieces = [plate], flashSRs = [flash], matrixShotWarn = mark,
            chargeLevels = levels, chargeTimeMult = 1, psCallInWarning = landing, callInWarningDur = 2, acCallInWarp = "Warp In", fxCallInWarp = streak,
            psCallInArrive = landed, psChargeLevelUp = spark, psChargeFinish = charged, asrcChargeLevelUp = step, acMerge = "Power Up",
        };
        // TrackFire follows the ship until 1.2 seconds, then holds its angle, and fires at 1.7,
        // when the mark goes out. That half second is the time to step aside. Idle keeps the eye
        // shut; P0_S1 opens it and fires once in each loop of 2 seconds.
        node.anim = new()
        {
            new Clip("Idle", 1.6f, loop: true).Scale(Eye, (0, 0)).Scale("Body/Plate", (0, 1), (0.8f, 1.06f), (1.6f, 1)),
            new Clip("P0_S1", 2, loop: true).Scale(Eye, (0, 1), (0.8f, 1.3f), (1, 1), (2, 1))
                .At(0.9f, static (WKSnakeNode node) => Fire<QorLinearLockOnShot>(node)),
            new Clip("P0_S1_Out", 0.5f).Scale(Eye, (0, 1), (0.4f, 0)).Next("Idle"),
            new Clip("TrackFire", 2.6f).Show(Target, (0, true)).Scale(Eye, (0, 0), (0.3f, 1), (2.2f, 1), (2.6f, 0))
                .Show(Sign, (0, false), (0.4f, true), (1.7f, false))
                .At(1.2f, static (WKSnakeNode node) => node.SetTrackMult(0)).At(1.7f, static (WKSnakeNode node) => Fire<QorLinearShot>(node))
                .At(2.5f, static (WKSnakeNode node) => node.OnFinishTrackFire()).Next("Idle"),
        };
        var link = new SceneObject("VoidLink")
        {
            new Vein { node = node }, node, node.anim, body, next, bar, levels, arrival, streak, step,
            new SceneObject("Landed") { landed }, new SceneObject("Spark") { spark }, new SceneObject("Charged") { charged },
            new SceneObject(Target, Layers.Enemy, tag: "Ebull", active: false) { enemy, new CircleCollider(0.34f) },
        };
        BossKit.Follow(bar, link, 0.5f);
        return link;
    }

    /// <summary>
    /// Clips run on when the game is not playing or the bosses are beaten, so the test is made
    /// here, at the moment of the shot.
    /// </summary>
    static void Fire<T>(WKSnakeNode node) where T : QorBaseShot
    {
        if (GameManager.isPlaying && !WKBossController.AreBeaten)
            node.container.Host.InChildren<T>().Shot();
    }

    /// <summary>Where one will come down is marked until it has.</summary>
    sealed class Landing : Component
    {
        public Particles sign;

        protected override void OnFrame() => Get<CircleCollider>().On = sign.IsPlaying;

        /// <summary>
        /// No frame runs while this is disabled, so a collider that was on would otherwise stay on.
        /// </summary>
        protected override void OnDisabled() => Get<CircleCollider>().On = false;
    }

    /// <summary>Its death costs the head three times what it had.</summary>
    sealed class Vein : Component
    {
        const float Pain = 3;

        public WKSnakeNode node;

        /// <summary>
        /// Subscribes on waking and not on enabling, so a link that is switched off and on again
        /// does not bleed twice.
        /// </summary>
        protected override void OnWake() => node.enemy.onKilled += Bleed;

        void Bleed()
        {
            // The damage goes to the first part of the current phase that lives and can be hurt:
            // in the first phase that is a hood, not the head. With no snake, a dead boss or no
            // such part, nothing happens.
            if (node.snake?.boss is not { isDead: false } boss
                || Array.Find(boss.phaseObjects[boss.currentPhase], static part => part.hp > 0 && part.enableDamage) is not { } part)
                return;
            // May fall below zero: a part with 60 left that loses 75 ends at -15. The value is set
            // directly and not through a hit, so CheckDie has to follow to let the part die.
            part.health = part.hp - node.enemy.maxHp * Pain;
            part.CheckDie();
        }
    }
}
