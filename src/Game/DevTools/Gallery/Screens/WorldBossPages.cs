/*
 * Puts invented figures for the world boss into the global game state and builds the game's own
 * screens from them, so that each page shows one fixed situation. The boss's screen, the
 * preparation, the prizes and the results get their figures through Be, while the fights write a
 * smaller set of their own. Screen, Fight and End write the state before they build the parts that
 * read it, and that order has to stay. The end of a battle is opened by the component Ending, once
 * the page it sits on has begun.
 */
namespace Torvane;

/// <summary>The gallery's pages on the world boss: its screen in all its states, the preparation, and both ends of a battle.</summary>
static class WorldBossPages
{
    [GalleryPage("World boss/First visit")]
    static SceneObject First() => Screen(0, 3, 30_000_000, 0);

    [GalleryPage("World boss/Much to claim")]
    static SceneObject Claim() => Screen(1, 2, 11_204_117, 84_300);

    [GalleryPage("World boss/Out of turns")]
    static SceneObject Spent() => Screen(0, 0, 4_204_117, 7_300);

    [GalleryPage("World boss/Fallen")]
    static SceneObject Fallen() => Screen(1, 0, 0, 401_300);

    [GalleryPage("World boss/Preparation")]
    static SceneObject Preparation() => ShopPages.Lent(static () => Be(1, 0, 11_000_000, 0), PopupPages.Page(static () => UiCustomWorldBoss.Show(false)));

    [GalleryPage("World boss/Prizes")]
    static SceneObject Prizes() => ShopPages.Lent(static () => Be(1, 2, 11_000_000, 25_000), PopupPages.Page(UIBossPrizes.Show));

    [GalleryPage("World boss/Lost")]
    static SceneObject Lost() => End(false);

    [GalleryPage("World boss/Won")]
    static SceneObject Won() => End(true);

    [GalleryPage("Bosses/City whale 1")]
    static SceneObject Whale1() => Fight(0, second: 0);

    [GalleryPage("Bosses/City whale 2")]
    static SceneObject Whale2() => Fight(0, second: 61);

    [GalleryPage("Bosses/City whale 3")]
    static SceneObject Whale3() => Fight(0, second: 151);

    [GalleryPage("Bosses/Eye of the storm")]
    static SceneObject Storm() => Fight(1, second: 0);

    /// <summary>As it fights from a second of the battle on.</summary>
    static SceneObject Fight(int kind, int second)
    {
        // The boss stands at 21 of 30 million, which is 70 percent. The page's own clock carries
        // the given second as its timebonus, so the same boss can be seen further into its battle:
        // the second whale page starts at 61 and the third at 151.
        GAMESTATE.bossWorld = new() { bossType = kind, startHp = 30_000_000, userCount = 212, currHp = 21_000_000 };
        var stage = BossPages.Stage(WorldBosses.SlotName, 0);
        stage.Add(new SceneObject("Clock") { new TimeController { timebonus = second } });
        return stage;
    }

    static SceneObject End(bool isWon)
    {
        // The zero damage holds only until Ending begins, which writes 4,100 over it before the
        // result opens.
        Be(0, 1, 11_000_000, 0);
        var battle = new GameManager { On = false, Mode = BattleMode.Of(GamePlayMode.BossWorld) };
        return new("Result")
        {
            new ResultPages.Borrowed(),
            battle,
            new SceneObject("Space") { new QorBackground { mater = Region.Of(battle) } },
            new SceneObject("Clock") { new TimeController() },
            new Ending { isWon = isWon },
        };
    }

    static SceneObject Screen(int kind, int turns, long health, float damage)
    {
        var page = new SceneObject("Page") { new ResultPages.Borrowed() };
        Be(kind, turns, health, damage);
        foreach (var part in GameManagerBossWord.Build())
            page.Add(part);
        // Sets the same figures once more on waking, so the screen starts from them even if the
        // state has changed since the page was built.
        page.Add(new Player { be = () => Be(kind, turns, health, damage) });
        return page;
    }

    static void Be(int kind, int turns, long health, float damage)
    {
        // Health alone decides whether the boss has fallen: at 0 it is marked dead and isBossWorld
        // goes off below, as on the page "Fallen". Both times are counted from now, so the page
        // shows 52 hours and 12.5 minutes whenever it is opened.
        GAMESTATE.bossWorld = new()
        {
            id = 4, bossType = kind, startHp = 30_000_000, userCount = 212, currHp = health, dead = health == 0,
            endTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(52)), luckyUser = "",
        };
        GAMESTATE.isBossWorld = health > 0;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.GOLD, 48_600);
        WKEncryptedData.SetInt("TotalTurnPlayBossMode", turns);
        TimeFromToGoogle.WriteTimeStamp("IntervalTime", TimeFromToGoogle.UtcNow.AddMinutes(12.5));
        ItemManager.totalDameBossWorld = damage;
    }

    sealed class Player : Component
    {
        public Action be;

        protected override void OnWake() => be();
    }

    sealed class Ending : Component
    {
        public bool isWon;

        /// <summary>
        /// The clock is reached through its Instance, so the page must hold a TimeController, as
        /// End sees to. The figures are written before Show, which comes last.
        /// </summary>
        protected override void OnBegin()
        {
            (ItemManager.totalDameInTurn, ItemManager.totalDameBossWorld, TimeController.Instance.timebonus) = (3_412, 4_100, 84);
            EndBossWorld.Of(isWon).Show(isWon);
        }

        /// <summary>What stands beside the page goes with it.</summary>
        protected override void OnDestroyed()
        {
            Scenes.Find<WKCanvasHUD>()?.Host.DestroyNow();
            Scenes.Find<EndBossWorld>()?.Host.DestroyNow();
        }
    }
}
