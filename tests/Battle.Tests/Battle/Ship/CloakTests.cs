namespace Torvane;

public class CloakTests
{
    [Theory]
    [InlineData(1, 17), InlineData(30, 5)]
    public void Power_fills_the_cloak_as_fast_as_the_gear_says(int level, int pickups)
    {
        using var battle = new ShipGame(before: () => WKEncryptedData.SetInt("BAGELEVEL__0_1_", level));
        battle.Run(1.5);
        for (var i = 1; i <= pickups; i++)
        {
            Assert.False(battle.Ship.isEvading);
            battle.Gun.LevelBullUp(1);
            battle.Step();
        }
        Assert.True(battle.Ship.isEvading);
        battle.Run(BattleGearManager.GetStrength(BattleGearType.BAR, level, sub: true) + 0.5);
        Assert.False(battle.Ship.isEvading);
    }

    [Fact]
    public void From_its_tenth_level_on_a_super_power_wipes_bullets_away()
    {
        using var battle = new ShipGame(before: static () => WKEncryptedData.SetInt("BAGELEVEL__0_1_", 10));
        PoolUtils.Spawn<EBull>("BullEnemy", new(2, 4));
        battle.Ship.SuperPower(false, 0, 0);
        Assert.Empty(Scenes.FindAll<EBull>());
    }
}
