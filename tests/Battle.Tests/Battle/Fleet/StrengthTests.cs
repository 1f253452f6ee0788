/*
 * Measures in a running battle how much harm ships and drones do, and compares it with tuned
 * numbers or with the same ship's harm under other conditions. Each measurement sets a ship or
 * drone up, lets TargetField.Fire count the harm, and has IsOff judge the ratio of found to
 * expected. Deviations are gathered in a list and asserted once at the end, so that one run names
 * them all. A test keeps one ShipGame throughout, so what is set for one measurement must be
 * undone or overwritten before the next.
 */
namespace Torvane;

/// <summary>What the ships and drones do to those before them, measured in a battle.</summary>
public class StrengthTests
{
    /// <summary>
    /// The skin index of the bare ship, against which skins 1 to BestSkin are compared.
    /// </summary>
    const int Plain = 0;

    /// <summary>Whoever tunes a ship writes its new figures here: the message has them.</summary>
    [Fact]
    public void Each_ship_is_as_strong_as_it_was_tuned_and_no_less_when_it_comes_again()
    {
        // with a weapon of level 3, of level 15, while the super power comes and goes, and while it evolves: as it does at first, and at last
        int[][] tuned =
        [
            [152, 593, 2208, 470, 883], [203, 671, 2388, 535, 929], [165, 746, 2982, 649, 1119], [189, 805, 2633, 2604, 3167], [319, 1408, 3962, 1301, 1939],
            [295, 938, 3327, 1035, 1368], [238, 1081, 3309, 1462, 1794], [261, 1285, 3988, 1131, 1340], [416, 2042, 5832, 1721, 2206],
            [442, 2102, 6164, 1645, 1957], [451, 1965, 6973, 1950, 2576], [826, 1819, 3521, 3128, 4242], [720, 3749, 9327, 3779, 6261],
            [326, 2052, 7976, 2650, 21082], [741, 3856, 13204, 6400, 8014],
        ];
        using var game = Battle();
        List<string> wrong = [];
        foreach (var evolves in new[] { 1, 3 })
            for (var ship = 1; ship <= tuned.Length; ship++)
            {
                var (now, known) = (Fly(game, ship, evolves), tuned[ship - 1]);
                // Each row has five numbers but a flight gives four: the last is the fourth number
                // at evolution 1 and the fifth at 3. Ship 1 at evolution 3 is held against 152,
                // 593, 2208 and 883.
                known = [.. known[..3], known[evolves == 1 ? 3 : 4]];
                var luck = HasLuck(ship) ? 1.5 : 1;
                // The first three may be off by 8%, the evolved one by 16%, and half as much again
                // for ships with luck. For ship 1, 152 allows about 140 to 164.
                if (now.Zip(known).Where((part, i) => IsOff(part.First.All / part.Second, luck * (i < 3 ? 0.08 : 0.16))).Any())
                    wrong.Add(
                        $"Ship {ship}, evolved {evolves}: {string.Join(", ", now.Select(static part => $"{part.All:0}"))}, not {string.Join(", ", known)}");
                // The super power has to fall evenly on both sides: 42% to 58% of it on the left
                // passes.
                if (Math.Abs(now[2].Left / now[2].All - 0.5) > 0.08)
                    wrong.Add($"Ship {ship} does {now[2].Left / now[2].All:P0} of it on the left");
            }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));

        static (double All, double Left)[] Fly(ShipGame game, int ship, int evolves)
        {
            Take(game, ship, Plain);
            if (evolves > 1 && ship is not (10 or 12)) // and once it has died: these have a second life, or luck
            {
                // Brings the ship through a death first, then makes it invulnerable again as
                // Battle did for its first life, so that it lasts through the measuring.
                game.Ship.Die(true, "a test");
                game.Run(0.5);
                game.Battle.Relife(1);
                game.Ship.SetInvul(1e6f);
                Take(game, ship, Plain); // merged ones have come apart
            }
            // All four figures come from one flight, and each begins in the state the one before
            // has left. Another order could call for other tuned numbers.
            var (weak, strong) = (TargetField.Fire(3, 2, before: 1), TargetField.Fire(15, 2));
            game.Ship.SuperPower(false, 0, 0);
            var super = TargetField.Fire(8, 4);
            ItemManager.evolveLevel[ship - 1] = evolves;
            game.Ship.ActivateEvolve(false);
            var evolved = TargetField.Fire(8, 3);
            // Cleared so that this ship starts its next flight without an evolution level.
            ItemManager.evolveLevel[ship - 1] = 0;
            return [weak, strong, super, evolved];
        }
    }

    [Fact]
    public void Upgrades_and_skins_strengthen_all_that_a_ship_fires()
    {
        const int Upgrades = 30, SkinLevel = 10;
        // What some skins bring along beside that, and what upgrades make of side weapons that have a strength of their own.
        Dictionary<int, (int[] Skins, double More)> weapons = new()
        {
            [3] = ([6], 1.27), [4] = ([4, 5, 6], 1.17), [5] = ([4, 5, 6], 1.58), [6] = ([4, 5, 6], 1.46), [8] = ([5, 6], 1.24),
            [10] = ([4, 5, 6], 1.07), [11] = ([4], 1.45), [12] = ([4], 1.9),
        };
        // Multiplies the expected gain for ships listed here; the others get 1. Ship 5 is expected
        // to reach only 0.83 of what its upgrade factor alone would give.
        Dictionary<int, double> upgraded = new() { [5] = 0.83, [10] = 1.09 };
        using var game = Battle();
        List<string> wrong = [];
        foreach (var ship in ShipModel.All)
        {
            var number = ship.Number;
            // The divisor for every check of this ship, so it is taken before any upgrade or skin
            // is set.
            var before = Measure(number, Plain);
            game.Gun.powerUpgradeLevel[number - 1] = Upgrades;
            Check("upgrades", Measure(number, Plain), (1 + Upgrades * PlayerController.bull_upgrMultPer[number]) * upgraded.GetValueOrDefault(number, 1));
            // Taken back before the skins, whose gain would otherwise be multiplied by that of the
            // upgrades.
            game.Gun.powerUpgradeLevel[number - 1] = 0;
            for (var skin = 1; skin <= ship.BestSkin; skin++)
            {
                ItemManager.upgradeSkin[skin - 1][number - 1] = SkinLevel;
                // SkinDamage is a percentage: 20 makes a factor of 1.2. Skins listed in weapons
                // get their extra factor on top, as skin 6 of ship 3 with 1.27.
                Check($"skin {skin}", Measure(number, skin), (1 + PlayerController.SkinDamage(number, skin, SkinLevel) / 100)
                    * (weapons.TryGetValue(number, out var own) && own.Skins.Contains(skin) ? own.More : 1));
            }

            void Check(string what, double now, double times)
            {
                // Comes to 1 when the gain is as expected. With 100 before, 130 now and 1.25
                // expected it is 1.04, which passes at 0.08.
                if (IsOff(now / before / times, HasLuck(number) ? 0.25 : 0.08))
                    wrong.Add($"Ship {number} with {what}: {now / before:0.00} times, not {times:0.00}");
            }
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));

        // Baseline and changed ship are measured in the same way, so only the change should move
        // the ratio.
        double Measure(int ship, int skin)
        {
            Take(game, ship, skin);
            return TargetField.Fire(11, 3, before: 1, areBosses: true).All;
        }
    }

    [Fact]
    public void A_wing_strengthens_all_that_a_super_power_fires()
    {
        using var game = Battle();
        DecodeData.Set(GAMESTATE.SUPER_WING + SuperWings.Halloween, 1);
        List<string> wrong = [];
        foreach (var ship in ShipModel.All)
        {
            // Measured before the wing is put on; the call in the condition below is the one with
            // it.
            var without = Measure(ship.Number);
            ItemManager.SetSuperWingEquip(ship.Number, SuperWings.Halloween - 1);
            // A gain of 1.2 is expected. The 4% allowed are relative to it, so about 1.15 to 1.25
            // passes, and for ships with luck 1.02 to 1.38.
            if (Measure(ship.Number) / without is var times && IsOff(times / 1.2, HasLuck(ship.Number) ? 0.15 : 0.04))
                wrong.Add($"Ship {ship.Number}: {times:0.00} times");
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));

        double Measure(int ship)
        {
            Take(game, ship, Plain);
            game.Ship.SuperPower(false, 0, 0);
            return TargetField.Fire(8, 2, before: 1, areBosses: true).All;
        }
    }

    [Fact]
    public void Each_drone_is_as_strong_as_it_was_tuned_on_either_side_and_makes_room_again()
    {
        // at its first power, at its last, and evolved to the end, then also in its last skin; 0 where it may miss, or waits for who comes near
        int[][] tuned =
        [
            [49, 205, 355], [55, 194, 370], [72, 300, 480], [72, 256, 710], [120, 448, 1680], [90, 516, 730], [126, 604, 1067], [173, 545, 580],
            [0, 1090, 1860], [330, 600, 1560], [450, 1130, 1130], [1161, 3010, 3010], [0, 0, 0], [1650, 4550, 4550], [512, 1280, 1280],
        ];
        // Somebody is a number that none of the fifteen drones has; it only marks the left place
        // as taken.
        const int MostPower = 10, Skin = 5, Somebody = 99;
        using var game = Battle();
        // The ship holds its fire, so that the harm counted is the drone's.
        game.Gun.shootBanned = true;
        List<string> wrong = [];
        var isRight = false;
        for (var drone = 1; drone <= tuned.Length; drone++)
        {
            var most = drone is 9 or 10 ? 0.6 : 0.2; // they trust to luck
            var known = tuned[drone - 1];
            // The skin has no tuned number of its own: it is worked out from the fully evolved one
            // and the skin's percentage.
            var dressed = known[2] * (1 + MiniShipController.SkinDamage(drone, Skin, 0) / 100);
            foreach (var (power, evolved, skin, lost) in new[]
            {
                (0, 0, 0, known[0]), (MostPower, 0, 0, known[1]), (MostPower, 3, 0, known[2]), (MostPower, 3, Skin, dressed),
            })
            {
                Rand.Seed(drone);
                // Power, evolution and skin are written before ShowDrone, so that the drone
                // appears with them.
                DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, power);
                DecodeData.Set(GAMESTATE.DRONE_UNLOCK_EVOLVE + drone, evolved);
                ItemManager.indexSkinDrone[drone - 1] = skin;
                // Swaps sides each time by filling or freeing the left place. With four rounds per
                // drone, the first and third are flown on the right, the second and fourth on the
                // left.
                game.Battle.miniLeft = (isRight = !isRight) ? Somebody : 0;
                BonusMiniController.ShowDrone(drone - 1);
                var one = MiniShipManager.Drone(drone);
                var now = TargetField.Fire(0, 5).All;
                // A tuned 0 skips the comparison, and with it a division by zero, but the drone
                // must still leave as any other.
                if (lost > 0 && IsOff(now / lost, most))
                    wrong.Add($"Drone {drone}, power {power}, evolved {evolved}, skin {skin}, {(isRight ? "right" : "left")}: {now:0}, not {lost:0}");
                // Ends the drone's time, after which it has to switch off within the limit and
                // free its place on either side.
                one.timeLife = 0;
                if (!game.Game.RunUntil(() => !one.Host.Active, 2) || game.Battle.miniRight == drone || game.Battle.miniLeft == drone)
                    wrong.Add($"Drone {drone} stays");
                foreach (var other in MiniShipManager.instance.miniships)
                    other.Host.SetActive(false); // who follows a merged one
                game.Run(1);
            }
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>
    /// Takes a ratio, not a difference: 1.1 and 0.9 are equally far off.
    /// </summary>
    static bool IsOff(double times, double most) => Math.Abs(times - 1) > most;

    /// <summary>What these hit is more a matter of luck.</summary>
    static bool HasLuck(int ship) => ship is >= 11 and <= 13;

    static ShipGame Battle()
    {
        var game = new ShipGame();
        game.Gun.delayBeforeFireShield = float.MaxValue; // a comet takes a share of any health
        game.Ship.SetInvul(1e6f);
        return game;
    }

    /// <summary>
    /// Sets a ship up the same way for each measurement, and must come before any super power or
    /// evolution. Seeding by ship number gives two measurements of one ship the same start in
    /// chance.
    /// </summary>
    static void Take(ShipGame game, int ship, int skin)
    {
        Rand.Seed(ship);
        ItemManager.SetSpaceshipSkinIndex(ship, skin);
        game.Gun.countSpecial11 = 0; // what comes by turns
        game.Ship.SetShip(ship - 1, 3);
        Assert.True(game.Game.RunUntil(() => !game.Gun.super, 10)); // merged ships come with it
        game.Ship.checkActive = false; // shields that rest
        // Only when that instance exists: its charge and critical chance are set to zero, so that
        // neither carries over into the figures.
        if (Spaceship14.instance is { } drake)
            (drake.charge, drake.railgunCritChance) = (0, 0);
    }
}
