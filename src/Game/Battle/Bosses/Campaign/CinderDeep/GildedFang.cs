/*
 * Describes a snake boss in two phases, with a body of loose links and a strike along a curve.
 * Design's Finish fastens a chain to the head, which WKSnake fills from the Link template, and
 * adds a Lash with its warning marks. The Whip attack then calls Lash.Strike, which takes the boss
 * off its usual way, shows the curve, drives the boss along it and gives it back. Clusters throws
 * at places chosen anew each time.
 */
namespace Torvane;

/// <summary>
/// The boss of level 168: a short, quick snake of dark brass. It spits clusters, and without its fangs it strikes like a whip, along a curve that
/// it shows first. On Crazy it spits two at a time.
/// </summary>
static class GildedFang
{
    /// <summary>
    /// Jaw and Head build their orders on this one, 24 and 28, so that the chain is drawn beneath
    /// them.
    /// </summary>
    const int LinkOrder = 16; // each link lies two below the one before it
    const float Spacing = 0.5f;

    [Boss(168)]
    static BossDesign Design(int difficulty) => new("GildedFang")
    {
        Light = "#FF7A4A",
        Size = new(1.8f, 1.8f),
        Pace = 1.1f,
        Way = [new(0, 2.6f), new(-1.2f, 3.2f), new(1, 2.2f), new(-0.6f, 1.8f), new(1.2f, 3.4f), new(-0.9f, 2.4f)],
        Parts =
        [
            new("Jaw", "fang-jaw", 0.26f, -0.3f, LinkOrder + 8)
            {
                // The share is for one jaw: 2 * 0.17 and the head's 0.66 make 1.
                Twice = true, Area = new(0.2f, -0.35f, 0.42f), Phase = 0, Share = 0.17f, Muzzle = new(0.3f, -0.9f), Sway = (6, 1.3f),
            },
            new("Head", "fang-head", 0, 0, LinkOrder + 12) { Area = new(0, 0, 0.62f), Phase = 1, Share = 0.66f, Muzzle = new(0, -0.55f), Sway = (2, 1.9f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Jaw"), Clusters(difficulty), BossAttacks.Needles("Jaw", 4)],
            [BossAttacks.Splinters("Head") with { Times = 1 }, Whip, Clusters(difficulty), BossAttacks.Swirl("Head")],
        ],
        Finish = (boss, body) =>
        {
            var whole = boss.Transform.Parent.Host;
            var neck = new SceneObject("Neck", at: new(0, 0.45f));
            var first = new WKSnakeNode { nextNodePos = neck.Transform, order = LinkOrder };
            var end = new SpriteRenderer("bosses/fang-tail");
            var tail = new WKSnakeNode { bodyPieces = [end] };
            var links = new SceneObject("Links") { new SceneObject("Tail", at: new(0, 9.9f)) { tail, end } };
            body.Transform.Find("Head").Host.Add(neck);
            body.Transform.Find("Head").Host.Add(first);
            // The nodes named here are just the two ends. The six links of beginSize come from
            // prefabBody, whose name must match the Template below.
            body.Transform.Find("Head").Host.Add(new WKSnake
            {
                boss = boss, nodes = [first, tail], tail = tail, prefabBody = Content.Load("Bosses/FangLink"),
                nodeContainer = links.Transform, beginSize = 6, maxDistance = Spacing, nodeMoveSpeed = 9, nodeRotaSpeed = 12,
            });
            // The links hang beside the boss and not on its head, so that they can trail behind it
            // instead of turning stiffly with it.
            whole.Add(links);
            var lash = new Lash { boss = boss, marks = [.. Enumerable.Range(0, Lash.Marks).Select(static _ => Warnings.Spot(1.9f))] };
            whole.Add(new SceneObject("Marks") { lash.marks });
            body.Add(lash);
        },
    };

    /// <summary>
    /// The throw is made twice in an attack, so this gives two clusters, or four on Crazy, where
    /// each throw covers both sides.
    /// </summary>
    static BossAttack Clusters(int difficulty) => BossAttacks.Do("Head", hub =>
    {
        var from = hub.Transform.Position;
        if (difficulty < 3)
            CinderTemplates.ThrowCluster(from, new(Rand.Range(-1.6f, 1.6f), Rand.Range(-2.4f, -0.4f)));
        else
            foreach (var side in new[] { -1.7f, 1.7f })
                CinderTemplates.ThrowCluster(from, new(side, Rand.Range(-2.4f, 0)));
    }) with
    { Gesture = Gestures.Nod, Times = 2, Between = 2.6f, Warning = 0.8f, Lasts = 2, Rest = 1 };

    /// <summary>
    /// The strike takes 3 seconds, 1.5 of warning and 1.5 of blow. The other 1.2 let the boss get
    /// back on its way.
    /// </summary>
    static BossAttack Whip => BossAttacks.Do("Head", static hub => hub.Get<Lash>().Strike()) with
    {
        Gesture = Gestures.Shiver,
        Warning = 0.5f,
        Lasts = 4.2f,
        Rest = 0.8f,
    };

    [Template("Bosses/FangLink")]
    static SceneObject Link()
    {
        var plate = new SpriteRenderer("bosses/fang-link");
        var body = new SceneObject("Body") { new SceneObject("Plate") { plate } };
        // Nobody can hit a link: it is here for the chain's sake.
        var enemy = new WKEnemy { isNotInWave = true, maxHpOnEnable = true, maxHp = 1 };
        var next = new SceneObject("Next", at: new(0, 0.2f));
        var node = new WKSnakeNode
        {
            enemy = enemy, nextNodePos = next.Transform, container = body.Transform, bodyPieces = [plate],
            anim = new() { new Clip("Idle", 1.2f, loop: true).Scale("Body", (0, 1), (0.6f, 1.05f), (1.2f, 1)) },
        };
        // The enemy sits in a child that is switched off, while the collider belongs to the link
        // itself and stays live.
        return new("FangLink", Layers.EnemyBullet, tag: "Ebull")
        {
            node, node.anim, body, next, new CircleCollider(0.16f), new SceneObject("Target", active: false) { enemy },
        };
    }

    /// <summary>From one side through the ship's place to the other, and home.</summary>
    sealed class Lash : BossTrick
    {
        public const int Marks = 6;

        const float Sign = 1.5f, Blow = 1.5f, Side = 2.7f, High = 0.8f, Deep = 4.1f; // there is room below it

        public WKBossController boss;
        public SceneObject[] marks;

        /// <summary>
        /// A boss that is disabled in the middle of a strike may not reach the end of Go, so the
        /// blow is stopped and the marks are hidden here.
        /// </summary>
        protected override void OnDisabled()
        {
            Tweens.Stop(this);
            Show(false);
        }

        public void Strike() => Run(Go());

        IEnumerator<Wait> Go()
        {
            var ship = PlayerController.Instance;
            if (ship == null)
                yield break;
            var head = boss.Transform;
            // Starts on the side away from the ship, so that the blow sweeps towards it; a ship at
            // exactly 0 is struck from the right.
            var side = ship.Transform.Position.X > 0 ? -1 : 1;
            var low = Math.Clamp(ship.Transform.Position.Y, -Deep, -2);
            // For a ship at (1, -3), from is (-2.7, 0.8), to is (2.7, 0.8) and pull becomes (2,
            // -6.8). Half way, the curve is at a quarter of each end plus half of pull: (1, -3),
            // the ship's place.
            Vector2 from = new(Side * side, High), to = new(-Side * side, High);
            // The lowest point of a curve lies half way to what draws it down.
            var pull = new Vector2(Math.Clamp(ship.Transform.Position.X, -1.5f, 1.5f) * 2 - (from.X + to.X) / 2, 2 * low - High);
            // Six marks stand at 1/12, 3/12 and so on to 11/12, so none lies on an end of the
            // curve.
            for (var i = 0; i < marks.Length; i++)
                marks[i].Transform.Position = On((i + 0.5f) / marks.Length);
            Show(true);
            // The boss's own movement would pull against the tweens below. OnCompleteMove at the
            // end hands it back.
            boss.wkBossMove.StopMoving(false);
            head.MoveTo(from, Sign * 0.8f).With(Ease.OutQuad);
            yield return Sign;
            SoundManager.instance.PlaySoundFx("Dash");
            Tweens.Drive(this, 0, 1, Blow, share => head.Position = On(share)).With(Ease.InOutSine);
            yield return Blow;
            Show(false);
            boss.wkBossMove.OnCompleteMove();

            // A quadratic Bezier curve. The marks and the blow both use it, so the warning shows
            // the true path.
            Vector2 On(float share) => Vector2.Lerp(Vector2.Lerp(from, pull, share), Vector2.Lerp(pull, to, share), share);
        }

        void Show(bool isShown)
        {
            foreach (var mark in marks)
                mark.SetActive(isShown);
        }
    }
}
