/*
 * Drops pickups onto the ship and compares what changes with what is expected. The first test
 * walks a table of things, catches each twice and writes the outcome as one line: the ship and
 * drones flown, then the supplies that changed, then the changes in the save. The second catches
 * the capsules of another mode and measures life, attack and cards. Both put the ship back to a
 * known state between catches, because they share one game for the whole table.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>What the ship catches gives what it shows, the second time too.</summary>
public class CatchTests
{
    /// <summary>What it is now, beside all numbers of the save.</summary>
    static string Flown => $"ship {PlayerController.Instance.typeBull + 1}{(PlayerController.Instance.super ? ", super" : "")}"
        + string.Concat(MiniShipManager.instance.miniships.Where(static drone => drone.Host.Active).Select(static drone => $", drone {drone.typeMiniShip}"));

    /// <summary>
    /// Counts are functions, so they read the battle of the moment and can be taken before and
    /// after a catch. A bomb or shield that is not active counts as none, whatever its use count
    /// says.
    /// </summary>
    static readonly (string Name, Func<int> Count)[] supplies =
    [
        ("power", static () => PlayerController.Instance.levelBull), ("life", static () => Sortie.Now.lives),
        ("bomb", static () => ItemManager.activeBoom ? ItemInGamePlay.Instance.bombUseCount : 0),
        ("shield", static () => ItemManager.activeInvi ? ItemInGamePlay.Instance.shieldUseCount : 0),
    ];

    /// <summary>
    /// The expected text must match the built line to the letter, including the order: ship, super,
    /// drones, supplies, save. A coin expects the ship alone, so catching one must leave the
    /// compared numbers as they were.
    /// </summary>
    static readonly (string Name, Action<Vector2> Drop, string Gives)[] things =
    [
        ("power", static at => Drops.Pickup(at, BonusController.BULLET_ITEM_INDEX), "ship 1 power+1"),
        ("twin power", static at => Drops.Pickup(at, BonusController.TWIN_POWER), "ship 1 power+2"),
        ("a super power", static at => Drops.Pickup(at, BonusController.SUPER_ITEM_INDEX), "ship 1, super"),
        .. Enumerable.Range(2, 9).Select(static ship => Thing($"ship {ship}", at => Drops.Pickup(at, ship - 1), $"ship {ship}")),
        .. Enumerable.Range(11, 5).Select(static ship => Thing($"ship {ship}", at => Drops.Pickup(at, ship + 2), $"ship {ship}, super")),
        .. Enumerable.Range(1, 15).Select(static drone => Thing($"drone {drone}", at => Drops.Drone(at, drone - 1), $"ship 1, drone {drone}")),
        Box(0, "ship 1 GOLD+1200 GoldEarnedTodayNew+1200 WEEKLY_QUEST_PROGRESS3+1200"), Box(1, "ship 1 power+1"), Box(2, "ship 1, super"),
        Box(3, "ship 1 life+1"),
        Box(4, "ship 1 shield+1"), Box(5, "ship 1 bomb+1"), Box(6, "ship 1 CRYSTAl+1 CrystalEarnedTodayNew+1 WEEKLY_QUEST_PROGRESS4+1"),
        Box(7, "ship 1 NORMAL_CHEST+1"), Box(8, "ship 1 EPIC_CHEST+1"), Box(9, "ship 1 TICKET+1"), Box(10, "ship 1 PIECE+1"),
        ("a stone", static at => Drops.EvolveStone(at, 1), "ship 1 EVOLVE_STONE3+1 STONE_COLLECT_GAMEPLAY3+1 STONE_DROP_TODAY3+1 StoneEarnedToday+1"),
        ("a thing of the week", static at => PoolUtils.Spawn("BonusQuest", at), "ship 1 ItemWeekyQuest+1 collectQuestItem+1"),
        ("a coin", static at => PoolUtils.Spawn("BonusGold", at), "ship 1"),
    ];

    /// <summary>
    /// Gives the generated rows the same tuple type as those written by hand, so that they can be
    /// spread into one array.
    /// </summary>
    static (string, Action<Vector2>, string) Thing(string name, Action<Vector2> drop, string gives) => (name, drop, gives);

    static (string, Action<Vector2>, string) Box(int kind, string gives) => ($"a box with {kind}", at =>
    {
        var box = PoolUtils.Spawn<ItemLuckyController>("BonusLucky", at);
        // The roll comes first and the wanted kind then replaces its result; the other way round
        // the box would hold something random.
        box.RollItem(false);
        box.typeLucky = kind;
    }, gives);

    [Fact]
    public void Each_thing_gives_what_it_shows_each_time()
    {
        using var game = new ShipGame(before: static () => DecodeData.Set(GAMESTATE.LEVEL, 40));
        List<string> wrong = [];
        foreach (var (name, drop, gives) in things)
            foreach (var time in new[] { "first", "second" })
            {
                // The same seed, ship and weapon before each catch make the second time comparable
                // with the first.
                Rand.Seed(1);
                game.Ship.SetShip(0, 0);
                game.Gun.RemoveSuper();
                game.Run(0.1);
                // The array holds the numbers as they are now; a lazy query would be read only
                // after the catch and show no difference.
                int[] before = [.. supplies.Select(static supply => supply.Count())];
                var saved = Ledger.Of(() =>
                {
                    // Dropped right where the ship is, the thing has 1.8 seconds to be caught and
                    // to take effect.
                    drop(game.Ship.Transform.Position);
                    game.Run(1.8);
                }, "BoosterKeysSeen", "S15Auto");
                // First is the supply and Second its earlier count, so a count that goes from 1 to
                // 3 is written as " power+2".
                var brought = supplies.Zip(before).Where(static supply => supply.First.Count() != supply.Second)
                    .Select(static supply => $" {supply.First.Name}{supply.First.Count() - supply.Second:+0;-0}");
                var given = Flown + string.Concat(brought) + (saved == "" ? "" : " " + saved);
                // Mismatches are gathered and reported together at the end, so one run names each
                // thing that is wrong.
                if (given != gives)
                    wrong.Add($"{name}, the {time} time: {given}");
                // Drones caught in this round would otherwise still be flying in the next one and
                // appear in its line.
                foreach (var drone in MiniShipManager.instance.miniships)
                    drone.Host.SetActive(false);
            }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>Life, a stronger attack for a while and a card, by how good the one was that carried it.</summary>
    [Fact]
    public void Each_capsule_of_a_run_gives_its_own()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        RaduvizoZManager.Instance.PlayRaduvizoZ(0);
        Assert.True(game.RunUntil(static () => RaduvizoZManager.Instance.currentWave == 1 && Player.Instance != null && GameManager.Instance.countMove == 2));
        ItemManager.isInvi = true;
        var (ship, cards) = (ShipStatsManager.Instance, 0);
        ItemRaduvizoZLucky._HitLucky += () => cards++;
        // Raises the maximum so that a heart has room to heal the ship, which starts each catch
        // with one point of life.
        ship.BonusMaxHp = 10;
        // The arguments are evaluated in order, so the catches happen one after another in the
        // same run. A heart of tier 0 gives 1 life and one of tier 2 gives 3; attack gives 10 and
        // 20; a card is one card at either tier.
        Table.Check(
            ("a heart", (1, 0f, 0), Catch("RaduvizoZHealth", 0)), ("a better one", (3, 0f, 0), Catch("RaduvizoZHealth", 2)),
            ("attack", (0, 10f, 0), Catch("RaduvizoZAtk", 0)), ("more of it", (0, 20f, 0), Catch("RaduvizoZAtk", 1)),
            ("a card", (0, 0f, 1), Catch("RaduvizoZSkill", 0)), ("another", (0, 0f, 1), Catch("RaduvizoZSkill", 2)));

        (int Life, float Attack, int Cards) Catch(string capsule, int tier)
        {
            (ship.Hp, cards) = (1, 0);
            var attack = ship.BonusDamage;
            PoolUtils.Spawn<ItemRaduvizoZLucky>(capsule, Player.Instance.Transform.Position).itemTier = tier;
            game.Run(1);
            // Measured before the effect wears off; life is counted from the 1 it was set to,
            // attack from its value before the catch.
            var given = (ship.Hp - 1, ship.BonusDamage - attack, cards);
            game.Run(15); // it wears off
            return given;
        }
    }
}
