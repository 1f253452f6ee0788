/*
 * Compares two ways to the same ship: a battle that starts with it, and one in which it replaces
 * another. Equip gives each ship different holdings, so that anything left over from the previous
 * ship shows up as a wrong value. Look brings a game to rest and keeps only the values that hold
 * still, which Read collects from the scene's state and from the properties of ship, gun and
 * battle. The test stores one such picture per ship and then compares it with what a single long
 * game shows after each SetShip.
 */
using System.Reflection;

namespace Torvane;

/// <summary>Every ship has gear, items, skins and upgrades of its own. One that comes into a battle later, or comes back, is what it would be from the beginning.</summary>
public class NextShipTests
{
    /// <summary>
    /// Both the change of ship and the rest before each reading use this weapon level, so that a
    /// difference in level cannot pass for a fault of the ship.
    /// </summary>
    const int Weapon = 3;

    /// <summary>They do nothing but fly.</summary>
    static readonly int[] wings = [1, 2, 6, 8, 16, 18];

    /// <summary>What is drawn by lot, or was made for another ship.</summary>
    static readonly string[] mayDiffer = ["QueueTime", ".curEvolveIntervalRange", ".lazeMainLeft10", ".lazeMainRight10", ".isFireShieldStart", ".shieldUntil"];

    /// <summary>Lists with a place for each ship or wing, and what only one has.</summary>
    static readonly string[] byShip = ["._barrier", "._weaponLevel", ".barRegenRate", ".celestialShips", ".psLaser", ".wings"];

    [Fact]
    public void A_ship_that_comes_later_is_what_it_would_be_from_the_beginning()
    {
        // Differences are gathered rather than asserted one by one, so that a failing run names
        // every ship and value at once.
        List<string> wrong = [];
        Dictionary<int, Dictionary<string, object>> own = [];
        foreach (var ship in ShipModel.All)
        {
            // The game is disposed at the end of each round, before the next one begins.
            using var alone = new ShipGame(ship: ship.Number, before: Equip);
            own[ship.Number] = Look(alone);
        }
        // The long game starts with ship 3, goes through all ships and then takes the first two
        // again, which covers a ship that comes back. SetShip counts from zero, hence the minus
        // one.
        using var game = new ShipGame(ship: 3, before: Equip);
        foreach (var ship in ShipModel.All.Concat(ShipModel.All.Take(2)))
        {
            game.Ship.SetShip(ship.Number - 1, Weapon);
            var now = Look(game);
            // A value counts only if it held still in both games; a key that is missing from the
            // present picture is skipped. Names in mayDiffer are matched by their endings.
            foreach (var (what, was) in own[ship.Number])
                if (now.TryGetValue(what, out var here) && !ObjectState.IsSame(was, here) && !Array.Exists(mayDiffer, what.EndsWith))
                    wrong.Add($"Ship {ship.Number} {what}: {was}, now {here}");
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>Whatever stays as it is while the ship rests.</summary>
    static Dictionary<string, object> Look(ShipGame game)
    {
        // The order matters: firing is banned first, the super power is ended after a second, and
        // twelve more seconds let passing effects run out. Only then are weapon level and place
        // reset, because those seconds could have changed them.
        game.Gun.shootBanned = true;
        game.Run(1);
        game.Ship.SuperPower(false, 0, 0);
        game.Run(12);
        game.Gun.levelBull = game.Gun.levelBulletSave = Weapon;
        game.Ship.Transform.Position = new(0, -4);
        game.Run(0.5);
        // Two readings 0.3 seconds apart tell the steady values from the moving ones. A timer that
        // reads 4.0 and then 3.7 is dropped, since it would differ between games by chance.
        var before = Read(game);
        game.Run(0.3);
        var after = Read(game);
        return before.Where(one => Equals(one.Value, after.GetValueOrDefault(one.Key))).ToDictionary();
    }

    static Dictionary<string, object> Read(ShipGame game)
    {
        // Keys are kept if they belong to the player's object and contain none of the names in
        // byShip. Those are cut out here, before any comparison, whereas mayDiffer is applied only
        // when values are compared.
        var state = ObjectState.Of(game.Ship.Host).Where(static one => one.Key.StartsWith(" Player") && !Array.Exists(byShip, one.Key.Contains)).ToDictionary();
        // DeclaredOnly leaves out inherited properties, and IsPrimitive keeps numbers and booleans
        // but no enums, strings or objects. The type's name in the key keeps equal property names
        // of ship, gun and battle apart.
        foreach (var one in new object[] { game.Ship, game.Gun, game.Battle })
            foreach (var property in one.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (property.PropertyType.IsPrimitive)
                    state[$"{one.GetType().Name}'s {property.Name}"] = property.GetValue(one);
        // Starting from 100, the result reads as a percentage of the base damage for each type.
        foreach (var type in Enum.GetValues<DamageType>())
            state[$"{type}"] = GameManager.ApplyDmgMults(100, type, null, null, null);
        state["The barrier's charge"] = game.Ship.GetBarRegenRate();
        return state;
    }

    /// <summary>
    /// The numbers are formulas of the ship's number so that neighbours differ. Ship 5, for
    /// example, gets level 9 for BAR and 22 for DMG, evolve level 1 and skin 1. A constant would
    /// hide a value carried over from the ship before.
    /// </summary>
    static void Equip()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            // Keys and lists count differently: gear, skin upgrades and evolve levels take the
            // ship's number less one, while the calls that equip wings and skins take the number
            // itself. Wings are owned by number but equipped by number less one.
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, ship);
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", ship - 1, BattleGearType.BAR), 2 * ship - 1);
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", ship - 1, BattleGearType.DMG), 32 - 2 * ship);
            for (var skin = 1; skin <= SyncDataUtil.MAX_SKIN_SHIP_NEW; skin++)
                ItemManager.upgradeSkin[skin - 1][ship - 1] = (ship + 3 * skin) % 10;
            ItemManager.evolveLevel[ship - 1] = ship % 4;
            DecodeData.Set(GAMESTATE.SUPER_WING + wings[ship % wings.Length], 1);
            ItemManager.SetSuperWingEquip(ship, wings[ship % wings.Length] - 1);
            ItemManager.SetSpaceshipSkinIndex(ship, ship % 4);
            Inventory.SetUnlockRank(ship, ship % 5);
            Inventory.AddItem(new() { id = ship, name = "", type = ship % 4, shipUsing = ship, slotUsing = 1 }, ItemSource.Compensation);
        }
    }
}
