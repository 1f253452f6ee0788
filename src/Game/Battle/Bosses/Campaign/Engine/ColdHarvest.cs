/*
 * Sets up a boss in two phases, first the scythes and then the eyes, and adds jet hangars, a
 * common health bar for the eyes and a convoy minigame. Finish builds them all, and the inactive
 * ones wait for events in the boss's entry clips: P0_In starts the convoy at 2.3 seconds, and
 * P1_In switches on the Corona at 1.5. The Corona is given the bar, the miniMove, the first
 * spawner and the eyes, so it is built after them. Each hangar has a Recall beside its spawner,
 * which kills its jets when it is disabled.
 */
namespace Torvane;

/// <summary>
/// The boss of level 156: a hood in a wreath of scythes. It sends jets that mow the field and come round again, and a fire ship of the fleet tries to get
/// past them; when its scythes are gone, its eyes open in the dark below the hood, and burn where they look.
/// </summary>
static class ColdHarvest
{
    /// <summary>
    /// A part marked Twice counts double in the shares: the scythes make up 4 x 0.13 = 0.52 and the
    /// eyes 0.3 + 2 x 0.09 = 0.48, together 1. Swath(-1) in the first phase and Swath(1) in the
    /// second lean in opposite directions.
    /// </summary>
    [Boss(156)]
    static BossDesign Design(int difficulty) => new("ColdHarvest")
    {
        Light = "#FF8AB8",
        IsLayered = true,
        Size = new(2.8f, 2.8f),
        Parts =
        [
            .. new[] { 14f, 52, 90, 128 }.Select(static (turn, i) => new BossPart($"Leaf{i + 1}", "harvest-leaf", 0.1f, 0, i)
            {
                Twice = true, Turn = -turn, Sway = (3, 2.6f + 0.3f * i),
            }),
            new("Upper", "harvest-scythe", 0.25f, 0.1f, 6)
            {
                Twice = true, Turn = -28, Sway = (4, 2.4f), Area = new(0.55f, 1.5f, 1.5f, 1), Phase = 0, Share = 0.13f, Muzzle = new(0.03f, 1.72f),
            },
            new("Lower", "harvest-scythe", 0.25f, -0.1f, 8)
            {
                Twice = true, Turn = -100, Size = 0.85f, Sway = (5, 2), Area = new(0.45f, 1.25f, 1.3f, 1), Phase = 0, Share = 0.13f, Muzzle = new(0.03f, 1.46f),
            },
            new("Hood", "harvest-hood", 0, 0, 12) { Muzzle = new(0, -0.4f) },
            new("Third", "harvest-eye", 0, 0.28f, 14)
            {
                Area = new(0, 0, 0.48f), Phase = 1, Share = 0.3f, IsCritical = true, Muzzle = new(0, 0), Beat = (0.06f, 1.4f),
            },
            new("Eye", "harvest-eye", 0.24f, -0.06f, 14)
            {
                Twice = true, Turn = 14, Size = 0.85f, Area = new(0.1f, 0, 0.48f), Phase = 1, Share = 0.09f, Muzzle = new(0, 0), Beat = (0.06f, 1.1f),
            },
            new("ThirdLid", "harvest-lid", 0, 0.28f, 18) { BurstsAt = 1 },
            new("Lid", "harvest-lid", 0.24f, -0.06f, 18) { Twice = true, Turn = 14, Size = 0.85f, BurstsAt = 1 },
        ],
        Phases =
        [
            [
                BossAttacks.Blades("Upper") with { Gesture = Gestures.Beat, InTurn = true, Between = 2.5f, Rest = 2.2f }, Swath(-1),
                BossAttacks.Needles("Lower", 3),
            ],
            [BossAttacks.Fan("Third", ways: 5), BossAttacks.Beam("Eye"), BossAttacks.Petals("Hood") with { Rest = 2.8f }, Swath(1), BossAttacks.Aim("Eye")],
        ],
        Finish = (boss, body) =>
        {
            var health = DifficultyCurve.Of(156).Boss;
            // A jet has 1.2 percent of the boss's health and so grows with the difficulty curve.
            // The spawner is kept in a local because the Corona needs it as well.
            var spawner = new WKJetSpawner
            {
                prefabJetPlane = Content.Load("Bosses/HarvestJet"), maxPlanes = 2, maxHp = health * 0.012f,
                spawnInterval = [5, 8], startDelay = 4, normalTurnRate = 0.7f, snapTurnRate = 22, rotOffset = 180,
            };
            // The second kind of jet needs an object of its own, because Recall looks up one
            // spawner on the object it sits on. Its delay is 8 instead of 4, so the two kinds do
            // not start together.
            if (difficulty == 3)
                body.Add(new SceneObject("OtherHangar", at: new(0, -0.2f))
                {
                    new WKJetSpawner
                    {
                        prefabJetPlane = Content.Load("Bosses/HarvestWeaver"), maxPlanes = 1,
                        maxHp = health * 0.012f, spawnInterval = [7, 9], startDelay = 8, rotOffset = 180,
                    },
                    new Recall(),
                });
            body.Add(new SceneObject("Hangar", at: new(0, -0.2f)) { spawner, new Recall() });
            // The assignment inside Add makes the boss's field and the added component the same
            // object. It starts switched off, and the Corona below gets it through that field.
            boss.Host.Add(boss.wkBossMove.miniMove = new() { On = false, rotSpeed = 1.2f });
            var bar = BossKit.Bar("Health", new(0, 1.35f), 1.6f);
            // The bar counts only the eyes, which have their turn in phase 1, so it stays hidden
            // until then.
            bar.SetActive(false);
            bar.Add(new Total { boss = boss, bar = bar.Get<WKProgressBar>() });
            body.Add(bar);
            body.Add(new SceneObject("Corona", active: false)
            {
                new WKBossCoronaP1 { miniMove = boss.wkBossMove.miniMove, hpBar = bar, spawner = spawner, eyes = boss.phase1Objs },
            });
            SendFireShip(boss);
            // The clip is looked up by name, so it has to exist when Finish runs, and the name
            // given to OnEnableObject has to match the object above.
            boss.anim.Clips.Find(static clip => clip.Name == "P1_In").At(1.5f, static (WKAnimEvent hub) => hub.OnEnableObject("Corona"));
        },
    };

    /// <summary>Along the left edge. It comes while the boss still has scythes, and is an easier way to be rid of them.</summary>
    static void SendFireShip(WKBossController boss)
    {
        const float Lane = -2.7f, Share = 0.5f;
        // The way leads straight up the left lane, from y -3.4 to 1.8. Its length in the game's
        // own measure is set only when the convoy starts.
        var game = new WKMinigame_ConvoyDefense { from = new(Lane, -3.4f), to = new(Lane, 1.8f), box = Content.Load("Bosses/HarvestMine") };
        var claw = new WKCD_EnemyHit { game = game, isNotInWave = true, excludeAliveEnemies = true, maxHpOnEnable = true, maxHp = 100, canDie = false };
        var bar = BossKit.Bar("Health", new(0, -0.72f), 0.8f);
        bar.Transform.Find("Fill/Light").Host.Get<SpriteRenderer>().Color = Ink.Cyan;
        var body = ShadowShip.Body(4, 0, null, 0.4f);
        // The pieces are the sprites of the body itself, hidden ones included, and not copies, as
        // cloneObjects is off. The body has to be complete before they are gathered.
        var wreck = new WKRandomExpDestruction
        {
            cloneObjects = false, expForce = [3, 5],
            pieceArrays = [new() { pieces = [.. body.AllInChildren<SpriteRenderer>(inactive: true).Select(static part => part.Host)], delayRange = [0, 0] }],
        };
        // The game, its ally and the claw refer to one another, so the game is made first and gets
        // its ally only now that the bar and the wreck exist.
        game.ally = new() { game = game, bar = bar.Get<WKProgressBar>(), wreck = wreck };
        // It hangs on the boss's parent, so the lane stays where it is while the boss moves.
        boss.Transform.Parent.Host.Add(new SceneObject("Convoy", active: false)
        {
            game,
            new SceneObject("Fire ship")
            {
                game.ally, wreck, bar, body,
                new SceneObject("Claw", Layers.Enemy, at: new(0, 0.95f), tag: "Ebull")
                {
                    claw, new CircleCollider(0.36f),
                    new SceneObject("Left", at: new(-0.12f, 0.3f), turn: 150, scale: 0.42f)
                    {
                        new SpriteRenderer("bosses/harvest-scythe") { Order = 16, FlipX = true },
                    },
                    new SceneObject("Right", at: new(0.12f, 0.3f), turn: -150, scale: 0.42f) { new SpriteRenderer("bosses/harvest-scythe") { Order = 16 } },
                },
            },
        });
        boss.anim.Clips.Find(static clip => clip.Name == "P0_In").At(2.3f, (WKAnimEvent hub) =>
        {
            // This is half of what the scythes can take together: four at 0.13 of the boss's
            // health give 0.26 of it. It has to be set before the object goes active, so that the
            // game starts with it.
            game.length = Share * hub.owner.phase0Objs.Sum(static scythe => scythe.maxHp);
            game.Host.SetActive(true);
            // Without a game manager or a hud only the message is left out; the convoy runs all
            // the same.
            GameManager.Instance?.hud?.ShowDialog(Text("dialog_convoy"));
        });
    }

    /// <summary>
    /// SendFireShip loads this by its template name, so the two strings have to stay the same. With
    /// a health of 100,000 the mine is an obstacle to push rather than a target.
    /// </summary>
    [Template("Bosses/HarvestMine")]
    static SceneObject Mine() => new("Mine", Layers.Enemy, tag: "Ebull")
    {
        new WKPushableBox { isNotInWave = true, excludeAliveEnemies = true, maxHpOnEnable = true, maxHp = 100_000 },
        new CircleCollider(0.34f), new WKSpin { speed = 60 }, new SpriteRenderer("bosses/harvest-eye") { Order = 15, Size = new(0.8f) },
    };

    /// <summary>A row of blades across the field, as slanted as the stroke of a scythe.</summary>
    static BossAttack Swath(int slant) => BossAttacks.Rank("Hood", 1, EnemyBulls.Blade, along => slant * along) with { Rest = 0.8f };

    /// <summary>What is left of all its eyes together.</summary>
    sealed class Total : Component
    {
        public WKBossController boss;
        public WKProgressBar bar;

        /// <summary>
        /// An eye hit for more than it had left would take from the others. With 30, 9 and 9 at
        /// full and the first at -4, the bar shows 18 / 48 = 0.375 and not 14 / 48. The sum of
        /// maxHp has to be above zero for the division to make sense.
        /// </summary>
        protected override void OnFrame() =>
            bar.progress = boss.phase1Objs.Sum(static eye => Math.Max(0, eye.hp)) / boss.phase1Objs.Sum(static eye => eye.maxHp);
    }

    /// <summary>Its jets fall with it.</summary>
    sealed class Recall : BossTrick
    {
        protected override void OnDisabled()
        {
            var hangar = Get<WKJetSpawner>();
            // The spawner stops first, so that no new jet starts while the old ones fall.
            hangar.On = false;
            // A kill may take the jet out of planes, and a list must not change while it is
            // walked, so the loop goes over a copy.
            foreach (var jet in hangar.planes.ToArray())
                jet.enemy.Kill();
        }
    }
}
