/*
 * Plays battles in which gear levels, stored before the start, decide how soon power pickups cloak
 * a ship and whether its super power removes bullets.
 */
namespace Torvane;

public class CloakTests
{
    /// <summary>One ship after the other in the same battle; the last one has none.</summary>
    [Fact]
    public void Power_fills_the_cloak_of_each_ship_as_fast_as_its_own_gear_says()
    {
        (int Level, int Pickups)[] ships = [(1, 17), (30, 5), (0, 40)];
        using var battle = new ShipGame(before: () =>
        {
            for (var ship = 0; ship < ships.Length; ship++)
                WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", ship, BattleGearType.BAR), ships[ship].Level);
        });
        foreach (var (ship, (level, pickups)) in ships.Index())
        {
            battle.Ship.SetShip(ship, 0);
            battle.Run(1.5);
            for (var i = 1; i <= pickups; i++)
            {
                // Checked before each pickup, so the cloak may come only with the last one: the
                // 17th at level 1, the 5th at level 30, and not even after 40 without the gear.
                Assert.False(battle.Ship.isEvading);
                battle.Gun.LevelBullUp(1);
                battle.Step();
            }
            Assert.Equal(level > 0, battle.Ship.isEvading);
            // The sub strength of the gear is the cloak's duration; half a second is margin.
            battle.Run(BattleGearManager.GetStrength(BattleGearType.BAR, level, sub: true) + 0.5);
            Assert.False(battle.Ship.isEvading);
        }
    }

    [Fact]
    public void From_its_tenth_level_on_a_super_power_wipes_bullets_away()
    {
        using var battle = new ShipGame(before: static () => WKEncryptedData.SetInt("BAGELEVEL__0_1_", 10));
        PoolUtils.Spawn<EBull>("BullEnemy", new(2, 4));
        // No frame passes before the check, so the bullets must be gone at once.
        battle.Ship.SuperPower(false, 0, 0);
        Assert.Empty(Scenes.FindAll<EBull>());
    }
}
