/*
 * Fires ship 10's skill three times, first without the wing and then twice with it, and notes how
 * many rabbits appeared, on which side and what an enemy in the way lost. The rabbits must be gone
 * before the next round.
 */
namespace Torvane;

public class RabbitTests
{
    [Fact]
    public void A_rabbit_leaps_off_with_each_ember_while_ship_10_wears_its_wing()
    {
        const int Ship = 10, Wing = 29;
        using var game = new ShipGame(ship: Ship);
        game.Gun.shootBanned = true;
        DecodeData.Set(GAMESTATE.SUPER_WING + Wing, 1);
        List<string> seen = [];
        foreach (var wing in new[] { 0, Wing, Wing })
        {
            // The equip index is one below the wing's number, so 0 becomes -1, which means no
            // wing.
            ItemManager.SetSuperWingEquip(Ship, wing - 1);
            game.Ship.GetWingEquipedID();
            game.Ship.ship10Controller.FireSkill(new(0, 50), 100); // itself it flies off
            var rabbits = Scenes.FindAll<ElectricRabbit>().ToArray();
            game.Run(0.4);
            var enemy = StandingEnemy.Stand(0, 2);
            // Without a rabbit the enemy stays at X 0, so side is 0.
            if (rabbits is [var rabbit])
                enemy.Transform.Position = rabbit.Transform.Position + 0.6f * rabbit.Transform.Up;
            var side = MathF.Sign(enemy.Transform.Position.X);
            game.Run(0.3);
            seen.Add($"{rabbits.Length} on {side} takes {StandingEnemy.Lost(enemy):0}");
            PoolUtils.Despawn(enemy.Transform, 0);
            game.Run(5);
            Assert.Empty(Scenes.FindAll<ElectricRabbit>());
        }
        Assert.Equal(["0 on 0 takes 0", "1 on 1 takes 100", "1 on -1 takes 100"], seen); // half the ember's by itself, half by its chain
    }
}
