/*
 * Checks the hero worlds from their stored levels to the prizes, and the infernos that open behind
 * them. Some tests ask HeroWorld and HellMode directly for what a victory pays; others load a
 * scene and drive it by clicks and by destroying waves. Progress is one running number,
 * LEVEL_HERO, counted through the worlds at HeroWorld.Levels a world, and most outcomes depend on
 * how the level flown compares with it. Whatever chooses the battle is set before its scene is
 * loaded.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The hero worlds: their levels, and what a victory pays.</summary>
public sealed class HeroWorldTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so every test has a game of its own.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_level_has_its_waves_and_each_world_its_boss()
    {
        for (var number = 1; number <= HeroWorld.Count; number++)
        {
            var world = HeroWorld.Of(number);
            for (var level = 1; level <= HeroWorld.Levels; level++)
            {
                // If Mode reads Terra, level 3 is looked up as DataLevelTerra/Terra3 and its waves
                // as Terra3-1 to Terra3-7 in the same folder.
                var path = $"DataLevel{world.Mode}/{world.Mode}{level}";
                Assert.NotNull(LevelContent.Find(path));
                Assert.All(Enumerable.Range(1, 7), wave => Assert.NotNull(LevelContent.Find($"{path}-{wave}")));
            }
            Assert.NotNull(LevelContent.Find($"{LevelManager.Bosses}{world.BossLevel}-1"));
            // As many different leaders as levels: no two levels of a world end with the same one.
            Assert.Equal(HeroWorld.Levels, world.Leaders.Distinct().Count());
            Assert.All(world.Leaders, static leader => Assert.NotNull(LevelContent.Find($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + leader}-1")));
        }
    }

    [Fact]
    public void A_level_ends_with_a_mini_boss_and_forgives_the_first_hit()
    {
        (ItemManager.planetHero, GameManager.levelScene) = (1, 3);
        game.Load("Terra");
        game.Run(3);
        // The first death asked for is refused, which is how the forgiven hit shows.
        Player.Instance.Die(false, "test");
        Assert.False(Player.Instance.IsDeath);
        var level = LevelManager.Instance;
        for (var wave = 0; wave < 8; wave++)
        {
            // Waits for the wave to be fully there; destroying it earlier would upset the count of
            // waves.
            Assert.True(game.RunUntil(() => level.waveIndex == wave && level.assignedWaveObj != null && level.nextWaveSpawed, 12), $"wave {wave}");
            Assert.Null(level.assignedWaveObj.Get<WKBossVariant>());
            // Clearing the wave object is what lets the next wave come. Indexes 0 to 7 pass this
            // way without a boss, and index 8 brings it.
            level.assignedWaveObj.Destroy();
        }
        Assert.True(game.RunUntil(() => level.waveIndex == 8 && level.assignedWaveObj != null, 12));
        // The level is 3, so its leader stands at index 2; leaders are numbered from one, hence
        // the further step down in the list of names.
        Assert.StartsWith(NameBossView.listNameNews[HeroWorld.Of(1).Leaders[2] - 1], NameBossView.Instance.nameBoss.Text);
        Assert.True(level.assignedWaveObj.Get<WKBossVariant>().maxHP > 500);
        level.assignedWaveObj.Destroy();
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.WaitWin, 3));
    }

    /// <summary>Later victories pay a tenth of the gold, and lead no further.</summary>
    [Theory]
    [InlineData(24, 3, 4, 25, "GOLD 2400, CRYSTAL 1"), InlineData(24, 3, 2, 24, "GOLD 220"), InlineData(1, 1, 1, 2, "GOLD 1100, EVOLVE_STONE_1 1"), InlineData(13, 2, 3, 14, "GOLD 1800, EVOLVE_STONE_4 1")]
    public void A_victory_pays_most_the_first_time(int next, int world, int level, int after, string prizes)
    {
        // World 3, level 4 is number 2 × 10 + 4 = 24. With 24 next, that victory pays in full and
        // moves on to 25, while level 2 of the same world, number 22, pays 220 gold and leaves 24
        // as it was.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, next);
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        var won = HeroWorld.Win(world, level);
        Assert.Equal(PackTable.Read(prizes), won);
        // The gold must be the first prize, for its amount is added to what was there before the
        // victory.
        Assert.Equal((after, gold + won[0].Amount), (DecodeData.Get(GAMESTATE.LEVEL_HERO), DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void A_world_that_is_won_opens_its_inferno()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // One past the last level of the first world, which therefore counts as won.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels + 1);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(1), 1);
        ItemManager.UpdateData();
        ItemManager.SetPVPEnergy(20);
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        var heroes = Content.Load("Levels/Heroes").Make<UIChooseHero>();
        game.Step();
        Assert.False(heroes.inferno.Host.ActiveSelf);
        heroes.ClickBack();
        Assert.True(heroes.inferno.Host.ActiveSelf);
        heroes.ClickInferno();
        game.Settle();
        Assert.Equal(("5,000", true), (UICustomHero.Instance.txtGold.Text, UICustomHero.Instance.objCrystal.Host.ActiveSelf));
        UICustomHero.Instance.ClickPlay();
        Assert.True(game.RunUntil(static () => Scenes.Current == "LevelHell", 20));
        // The first payment matches what the page offered; the second is a tenth of the gold and
        // no crystals.
        Assert.Equal(PackTable.Read("GOLD 5000, CRYSTAL 5"), HellMode.Win(1));
        Assert.Equal(PackTable.Read("GOLD 500"), HellMode.Win(1));
    }

    [Fact]
    public void Once_more_after_the_last_level_is_not_the_next_world()
    {
        DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels);
        (ItemManager.planetHero, GameManager.levelScene) = (1, HeroWorld.Levels);
        game.Load("Terra");
        UIGameplay.instance.dialogWin.SetActive(true);
        game.Run(2);
        // Showing the victory has already moved progress into the second world, yet flying again
        // must lead back to the first.
        Assert.Equal(2, HeroWorld.Number);
        UIGameplay.instance.dialogWin.InChildren<DialogEndHero>().ClickAgain();
        Assert.True(game.RunUntil(static () => UICustomHero.hasInstance, 5));
        Assert.StartsWith("TERRA", UICustomHero.Instance.currentLevel.Text);
    }

    [Fact]
    public void A_flock_of_hens_comes_before_each_wave_of_an_inferno()
    {
        GameManager.levelScene = 1;
        game.Load("LevelHell");
        // With the player's guns silent, the hens stay until the test removes them, and the count
        // of seven can be relied on.
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        Assert.True(game.RunUntil(static () => GameManager.aliveStones.Count == 7, 20));
        Assert.Empty(GameManager.aliveEnemies);
        foreach (var hen in GameManager.aliveStones.ToArray())
            hen.Destroy();
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 5));
    }

    [Fact]
    public void In_an_inferno_more_come_before_the_last_have_fallen()
    {
        const int Few = 4;
        GameManager.levelScene = 1;
        game.Load("LevelHell");
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        Assert.True(game.RunUntil(static () => GameManager.aliveStones.Count == 7, 20));
        foreach (var hen in GameManager.aliveStones.ToArray())
            hen.Destroy();
        // Equal counts mean that nobody announced is still missing, and more than Few that there
        // is someone to fell below.
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > Few && GameManager.aliveEnemies.Count == SpawnEnemy.GetEnemyCount(), 40));
        Sortie.Renew(level: 150); // the next battle may be chosen while this one still runs
        // Spares the last four. A count above four two steps later can then only come from
        // newcomers.
        foreach (var enemy in GameManager.aliveEnemies.SkipLast(Few).ToArray())
            enemy.TakeDame(int.MaxValue);
        game.Step(2);
        Assert.True(SpawnEnemy.GetEnemyCount() > Few);
    }

    [Fact]
    public void The_last_level_gives_each_of_its_stones_once_a_day()
    {
        // Beyond world 2, whose last level is number 20, so none of the 40 victories is a first
        // one. Between them they still yield one stone of each kind, sorted here because the order
        // of the draws doesn't matter.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 31);
        var stones = Enumerable.Range(0, 40).SelectMany(static _ => HeroWorld.Win(2, HeroWorld.Levels)).Where(static prize => prize.Kind != GOLD)
            .Select(static prize => prize.Kind);
        Assert.Equal([EVOLVE_STONE_3, EVOLVE_STONE_4], stones.Order());
    }
}
