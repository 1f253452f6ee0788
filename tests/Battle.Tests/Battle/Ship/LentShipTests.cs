/*
 * A front shield is lent to a ship other than the first when the last battle was lost, and these
 * cases check when it appears and goes. It must swallow a bullet, run out within about three
 * seconds, and come back after a revive.
 */
namespace Torvane.Tests;

public class LentShipTests
{
    [Theory]
    [InlineData(1, 2, true)]
    [InlineData(0, 2, false)]       // never lost
    [InlineData(1, 1, false)]       // in his own ship
    public void Who_lost_to_the_next_boss_borrows_a_ship_with_a_shield_before_it(int losses, int ship, bool isShielded)
    {
        using var game = new ShipGame(ship: ship, before: () =>
        {
            // Level and losses are set up before the battle runs, since the loan depends on them.
            DecodeData.Set(GAMESTATE.LEVEL, GameManager.levelScene = 4);
            LevelDifficultController.Instance.loseCount = losses;
        });
        game.Run(0.1);
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", game.Ship.Transform.Position + new Vector2(0.3f, 2));
        shot.speed = 3;
        var shield = game.Gun.frontShield;
        Assert.Equal(isShielded, shield.isEngaged);
        game.Run(0.45);
        Assert.Equal(isShielded, !shot.Host.Active);
        game.Run(3);
        Assert.False(shield.isEngaged);

        game.Ship.Die(true, "test");
        game.Battle.Relife(1);
        game.Run(0.1);
        Assert.Equal(isShielded, shield.isEngaged);
        game.Run(3.5);
        Assert.False(shield.isEngaged);
    }
}
