/*
 * Checks that the data of the hero worlds is complete and what HeroWorld.Win pays. No screen is
 * loaded; the tests call HeroWorld directly and read the stored gold and LEVEL_HERO. That value is
 * the next open level counted through all worlds, ten to a world: world 3, level 4 is 2 x 10 + 4 =
 * 24.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The hero worlds: their levels, and what a victory pays.</summary>
public sealed class HeroWorldTests : IDisposable
{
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
                var path = $"DataLevel{world.Mode}/{world.Mode}{level}";
                Assert.NotNull(LevelContent.Find(path));
                // Beside the level's own entry there are six waves, with -1 to -6 after its path.
                Assert.All(Enumerable.Range(1, 6), wave => Assert.NotNull(LevelContent.Find($"{path}-{wave}")));
            }
            Assert.NotNull(LevelContent.Find($"{LevelManager.Bosses}{world.BossLevel}-1"));
        }
    }

    /// <summary>Later victories pay a tenth of the gold, and lead no further.</summary>
    [Theory]
    [InlineData(24, 3, 4, 25, "GOLD 2400, CRYSTAL 1"), InlineData(24, 3, 2, 24, "GOLD 220"), InlineData(1, 1, 1, 2, "GOLD 1100, EVOLVE_STONE_1 1"), InlineData(13, 2, 3, 14, "GOLD 1800, EVOLVE_STONE_4 1")]
    public void A_victory_pays_most_the_first_time(int next, int world, int level, int after, string prizes)
    {
        DecodeData.Set(GAMESTATE.LEVEL_HERO, next);
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        var won = HeroWorld.Win(world, level);
        Assert.Equal(PackTable.Read(prizes), won);
        // Gold has to come first among the prizes, as won[0] is read for it. Winning level 22
        // again pays 220 instead of 2200 and leaves 24 as it is.
        Assert.Equal((after, gold + won[0].Amount), (DecodeData.Get(GAMESTATE.LEVEL_HERO), DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void The_last_level_gives_each_of_its_stones_once_a_day()
    {
        // At 31 this level, the 20th, was won before. Forty more victories bring just two stones,
        // sorted below because their order is left open.
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 31);
        var stones = Enumerable.Range(0, 40).SelectMany(static _ => HeroWorld.Win(2, HeroWorld.Levels)).Where(static prize => prize.Kind != GOLD).Select(static prize => prize.Kind);
        Assert.Equal([EVOLVE_STONE_3, EVOLVE_STONE_4], stones.Order());
    }
}
