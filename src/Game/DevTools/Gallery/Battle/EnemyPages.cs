/*
 * Shows enemies standing still in their looks or going through one life after another. The pages
 * only set out places with a Standing or a Fate, and these call Bring when they begin, which takes
 * an enemy from the pool, sets it up and starts it. Standing also writes the static level in
 * GameManager, so it does that right before its own spawn. Fate repeats a cycle of flying in,
 * suffering an effect, being hit and dying.
 */
namespace Torvane;

/// <summary>The gallery's pages on enemies.</summary>
static class EnemyPages
{
    [GalleryPage("Enemies/Looks")]
    static SceneObject Looks()
    {
        var page = new SceneObject("Looks") { new StarBackground() };
        // The first entries keep the default template and differ by kind; the last three have
        // templates of their own and stay at kind 0.
        Standing[] all =
        [
            .. Enumerable.Range(0, EnemyLooks.Count).Select(static kind => new Standing { kind = kind }),
            .. new[] { "EnemySquid", "EnemyGun", "EnemyLucky" }.Select(static name => new Standing { template = name }),
        ];
        // Four to a row: i = 6 stands at 2 * 1.75 - 2.62 = 0.88 and 4.7 - 1.5 = 3.2.
        for (var i = 0; i < all.Length; i++)
            page.Add(new SceneObject("Place", at: new(i % 4 * 1.75f - 2.62f, 4.7f - i / 4 * 1.5f)) { all[i] });
        return page;
    }

    /// <summary>The same ones in each region, from the first on.</summary>
    [GalleryPage("Enemies/Regions")]
    static SceneObject Regions()
    {
        // A region's first level is region * 20 + 1: region 0 gives 1 and region 3 gives 61. More
        // rows would need a smaller step than 1.02 to stay on the page.
        const int Regions = 10, LevelsEach = 20;
        int[] kinds = [0, 1, 2, 3, 5, 6, 9, 16];
        var page = new SceneObject("Regions") { new StarBackground() };
        for (var region = 0; region < Regions; region++)
            for (var i = 0; i < kinds.Length; i++)
                page.Add(new SceneObject("Place", at: new(i * 0.9f - 3.15f, 4.7f - region * 1.02f))
                {
                    new Standing { kind = kinds[i], level = region * LevelsEach + 1 },
                });
        return page;
    }

    /// <summary>The templates that have a look, a shield or a bar of their own.</summary>
    [GalleryPage("Enemies/Kin")]
    static SceneObject Kin()
    {
        string[] templates =
        [
            "EnemySquid", "EnemyGun", "EnemyBomb", "EnemyLucky", "XmasEnemyLucky", "EnemyHero", "EnemyBiotox", "EnemyHydron", "EnemyVoid", "EnemyHellion",
        ];
        var page = new SceneObject("Kin") { new StarBackground() };
        // Kind and wound grow with the index, so the bars show different fills. The last, i = 9,
        // has kind 21 and loses 72 of its 100 health, so even it survives.
        for (var i = 0; i < templates.Length; i++)
            page.Add(new SceneObject("Place", at: new(i % 3 * 2.2f - 2.2f, 3.6f - i / 3 * 2.6f))
            {
                new Standing { template = templates[i], kind = i * 2 + 3, wound = i * 8 },
            });
        return page;
    }

    /// <summary>Every kind flies in, is hit, suffers one thing after another, bursts, leaves something, and comes back from the pool.</summary>
    [GalleryPage("Enemies/Life")]
    static SceneObject Life()
    {
        var page = new SceneObject("Life") { new StarBackground(), new Field() };
        for (var kind = 0; kind < EnemyLooks.Count; kind++)
            page.Add(new SceneObject("Place", at: new(kind % 4 * 1.75f - 2.62f, 4.3f - kind / 4 * 1.7f)) { new Fate { kind = kind } });
        return page;
    }

    /// <summary>
    /// Takes an enemy from the pool, which may have lived before, so SetInfo must give it fresh
    /// values before StartNew begins its life. The parent decides whose object it stays under.
    /// </summary>
    public static Enemy Bring(string template, int kind, Vector2 at, Transform parent, int hp = 100, bool isShield = false, bool isFire = false)
    {
        var enemy = PoolUtils.Spawn<Enemy>(template, at);
        enemy.Transform.SetParent(parent);
        enemy.SetInfo(hp, 30, 1, 10, 0, 4, isFire, false, isFire, 2, isShield, 0.1f, false, kind, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.StartNew(0, 0);
        return enemy;
    }

    /// <summary>One enemy that stays.</summary>
    sealed class Standing : Component
    {
        public string template = "EnemyNew";
        /// <summary>
        /// A wound is subtracted from the 100 health that Bring gives by default, so it should stay
        /// below that for an enemy that is to remain standing.
        /// </summary>
        public int kind, wound, level = 1;

        protected override void OnBegin()
        {
            // A static that all the places share. It is written just before the spawn, with no
            // wait between, so that each enemy starts under its own level.
            GameManager.levelScene = level;
            Bring(template, kind, Transform.Position, Transform).AddHealth(-wound, DamageType.Pure);
        }
    }

    /// <summary>One life after another.</summary>
    sealed class Fate : Component
    {
        /// <summary>
        /// Shared by every Fate and picked by index. Timed effects last 2.4 seconds, just under the
        /// 2.5 that the five hits take, so they show for nearly the whole beating.
        /// </summary>
        static readonly (string Name, Action<Enemy> Begin)[] sufferings =
        [
            ("burn", e => e.ApplyBurned(2.4f, 1)),
            ("slow", e => e.ApplySlowed(2.4f, 0.5f)),
            ("interference", e => e.GotHitByEMP(2.4f)),
            ("damage over time", e => e.ApplyDoT(60, 2.4f, DamageType.Pure)),
            ("wet", e => e.AddElementalStatus(ElementalStatus.Wet, 2.4f)),
            ("rupture", e => e.ApplyRuptured(2.4f)),
            ("ice", e => e.ShowFrozen()),
            ("shield", e => e.enableShield()),
            ("injected explosion", e => e.ApplyInjectedExplosion()),
        ];

        public int kind;

        protected override void OnBegin() => Run(Live());

        IEnumerator<Wait> Live()
        {
            // Staggers the arrivals: kind 10 starts 1.2 seconds after kind 0.
            yield return kind * 0.12f;
            for (var life = 0; ; life++)
            {
                // Even kinds come from the left and odd ones from the right, starting above the
                // field. The path bends through a point beside and above the place before it ends
                // there.
                var enemy = Bring("EnemyNew", kind, new(kind % 2 == 0 ? -4.5f : 4.5f, 7.5f), Transform);
                enemy.Transform.MoveAlong([Transform.Position + new Vector2(kind % 2 == 0 ? 1.5f : -1.5f, 1.4f), Transform.Position], 1.3f);
                yield return 1.5f;
                // Moves on by one effect per life: kind 3 begins with damage over time and then
                // gets wet, and kind 10 starts at 10 % 9 = 1, slow. After nine lives a kind has
                // been through the whole table.
                sufferings[(kind + life) % sufferings.Length].Begin(enemy);
                // The hits take 5 * 12 = 60 of the 100 health, so by themselves they do not kill;
                // Kill does that below.
                for (var hit = 0; hit < 5; hit++)
                {
                    enemy.AddHealth(-12, DamageType.Projectile);
                    // TakeDmg is skipped while checkTake is set, so it is not entered again for an
                    // enemy already flagged.
                    if (!enemy.checkTake)
                        enemy.TakeDmg();
                    yield return 0.5f;
                }
                enemy.Kill();
                // Leaves time for the burst and the drop to be seen before the next life is
                // brought.
                yield return 1.2f;
            }
        }
    }
}
