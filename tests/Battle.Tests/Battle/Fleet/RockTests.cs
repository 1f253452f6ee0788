/*
 * Measures how much health a rock loses to each ship and drone and compares it with known figures.
 * Each ship is measured with its weapon, its super power and its last form, in the order of the
 * ships table; each drone is measured once. Misses are collected in wrong, so one run names all
 * that differ.
 */
namespace Torvane;

/// <summary>Rocks are no enemies: all that fires has a word of its own for them.</summary>
public class RockTests
{
    /// <summary>
    /// A known figure of 0 is not compared at all, as for drones 9 and 10.
    /// </summary>
    const int MayMiss = 0;
    const float Health = 100_000, Near = 1, Far = 4;

    [Fact]
    public void Each_ship_and_drone_wears_the_rock_in_its_way()
    {
        // a ship's weapon, its super power, its last form
        int[][] ships =
        [
            [84, 648, 964], [105, 309, 1646], [212, 1017, 1370], [198, 763, 1817], [162, 1597, 2690], [222, 1084, 1930], [254, 903, 1872], [339, 1288, 2430],
            [158, 755, 1314], [286, 1682, 3028], [495, 1740, 2779], [450, 790, 1216], [601, 2633, 3934], [639, 2209, 10105], [1176, 3565, 5455],
        ];
        int[] drones = [23, 25, 36, 37, 40, 31, 34, 7, MayMiss, MayMiss, 112, 162, 162, 220, 64];
        using var game = new ShipGame();
        game.Gun.delayBeforeFireShield = float.MaxValue; // a comet takes a share of any health
        game.Ship.SetInvul(1e6f);
        List<string> wrong = [];
        for (var ship = 1; ship <= ships.Length; ship++)
        {
            // Seeding with the ship's number keeps its figures independent of how much chance the
            // ships before it used up.
            Rand.Seed(ship);
            ItemManager.SetSpaceshipSkinIndex(ship, 0);
            game.Ship.SetShip(ship - 1, 3);
            Assert.True(game.Game.RunUntil(() => !game.Gun.super, 10)); // merged ships come with it
            var plain = Wear(game, () => Above(game.Ship, Far), 1.5f);
            game.Ship.SuperPower(false, 0, 0);
            var super = Wear(game, () => Above(game.Ship, Far), 3);
            ItemManager.evolveLevel[ship - 1] = 3;
            game.Ship.ActivateEvolve(false);
            Check($"Ship {ship}", [plain, super, Wear(game, () => Above(game.Ship, Far), 4)], ships[ship - 1], 0.15);
            ItemManager.evolveLevel[ship - 1] = 0;
        }
        game.Gun.shootBanned = true;
        for (var drone = 1; drone <= drones.Length; drone++)
        {
            Rand.Seed(drone);
            BonusMiniController.ShowDrone(drone - 1);
            game.Run(1);
            var one = MiniShipManager.Drone(drone);
            // Drones 10, 12 and 14 get a rock at a fixed place for 8 seconds; the others get it 1
            // above themselves, wherever they move, for 5.
            var aims = drone is 10 or 12 or 14;
            var most = drone == 14 ? 0.4 : 0.15; // that one trusts to luck
            Check($"Drone {drone}", [Wear(game, () => aims ? new(0, 1.5f) : Above(one, Near), aims ? 8 : 5)], [drones[drone - 1]], most);
            one.timeLife = 0;
            game.Run(1);
            foreach (var other in MiniShipManager.instance.miniships)
                other.Host.SetActive(false); // who follows a merged one
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));

        void Check(string who, float[] now, int[] known, double most)
        {
            // The change is relative: with 84 known and 0.15 allowed, 72 to 96 pass. MayMiss is
            // tested first, as dividing a loss by 0 would give infinity and fail.
            if (now.Zip(known).Any(part => part.Second != MayMiss && Math.Abs(part.First / part.Second - 1) > most))
                wrong.Add($"{who}: {string.Join(", ", now.Select(static part => $"{part:0}"))}, not {string.Join(", ", known)}");
        }
    }

    static Vector2 Above(Component weapon, float distance) => weapon.Transform.Position + new Vector2(0, distance);

    /// <summary>
    /// Takes 60 steps for each second asked. The place is asked anew in each step, which holds the
    /// rock in front of a moving weapon; the ship's position and weapon level are pinned too.
    /// </summary>
    static float Wear(ShipGame game, Func<Vector2> place, float seconds)
    {
        var rock = PoolUtils.Spawn<Stone>("Rock", place());
        rock.SetInfo(3, Health, 0, false, 0, 10, false, false);
        (rock.isIron, rock.isExplose, rock.hp, rock.maxHp) = (false, false, Health, Health);
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Gun.levelBull = 8;
            game.Ship.Transform.Position = new(0, -3);
            rock.Transform.Position = place();
            game.Step();
        }
        rock.Destroy();
        return Health - rock.hp;
    }
}
