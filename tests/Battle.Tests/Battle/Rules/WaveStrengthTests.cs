/*
 * Checks what a wave does to the barrier and how much health its bosses get. The first is looked
 * up by Battle's small damage table, the second is written by SetBossHP into bosses or into the
 * slot that will spawn them.
 */
namespace Torvane;

public class WaveStrengthTests
{
    static TestGame Battle()
    {
        var game = new TestGame();
        GameManager.levelScene = 1;
        // The indices are difficulty, level and wave. Difficulty 5 is unknown, so (5, 1, 0) reads
        // the first table and finds 40.
        BattleGearConfig.instance.waveDamage[GamePlayMode.Campaign] = [[[10, 20, 30], [40, 50, 60]], [[11, 21, 31]]];
        game.Load("Level");
        return game;
    }

    [Theory]
    [InlineData(0, 0, 1, 20, false)]
    [InlineData(0, -1, 2, 30, false)]  // no level counts as the first
    [InlineData(1, 0, 0, 11, false)]
    [InlineData(5, 1, 0, 40, false)]   // an unknown difficulty is the easiest
    [InlineData(0, 1, 9, 60, true)]    // beyond the last wave the last one counts
    public void What_a_wave_does_to_the_barrier(int difficulty, int level, int wave, float damage, bool isError)
    {
        using var game = Battle();
        if (isError)
            game.Expect("OutOfRange");
        Assert.Equal(damage, LevelManager.GetWaveDamage(GamePlayMode.Campaign, difficulty, level, wave));
    }

    [Fact]
    public void A_boss_gets_new_health_alone_or_shares_it()
    {
        using var game = new ShipGame();
        var wave = new SceneObject("Wave")
        {
            new SceneObject("Boss") { new Enemy { hp = 200 } }, new SceneObject("Twin") { new Enemy { hp = 200, isPavoTwinBoss = true } },
        };
        wave.SetActive(false);
        wave.Place();
        LevelManager.SetBossHP(wave, 900, 0);
        // The twin gets half of 900. The wave is inactive, so its bosses are found only with that
        // flag.
        Assert.Equal([900f, 450], wave.AllInChildren<Enemy>(inactive: true).Select(static boss => boss.hp));

        var slot = new WKBossVariant { maxHP = 1000, spawnCount = 2, grief = true, prefab = new("Boss", static () => new("Boss") { new Enemy() }) };
        LevelManager.SetBossHP(new SceneObject("Slot") { slot }, 900, 0, splitHpMultiBoss: true);
        // With two to spawn and grief set, the slot gets a third of 900.
        Assert.Equal(300, slot.maxHP);
    }
}
