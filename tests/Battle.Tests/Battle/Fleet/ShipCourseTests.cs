/*
 * Each test flies ships, drones, wings, shields or items through ShipRange, which tells a stretch
 * of battle as text, and gathers the lines in found. KeptFigures.Check then compares them with the
 * kept lines, taking the kept line in place of a new one whose figures are within 8 percent or 1
 * of it. The tests share Start for the battle, Evolved for the evolved form and InTurn for
 * repeated stretches. One battle serves a whole test, so what one subject changes can reach the
 * next unless it is put back.
 */
namespace Torvane;

/// <summary>What each ship and drone fires, hits, holds and stops, told in round figures. See <see cref="KeptFigures"/>.</summary>
public class ShipCourseTests
{
    const int Weapon = 8;

    [Fact]
    public void Each_weapon_does_what_it_did_at_each_level()
    {
        using var game = Start();
        var range = new ShipRange(game);
        // The text before the first colon and space is the key by which KeptFigures finds the kept
        // line, so it has to be unique within found.
        List<string> found = [];
        foreach (var ship in ShipModel.All)
        {
            range.Take(ship.Number, skin: 0);
            foreach (var level in new[] { 0, 4, 8, 12, 15 })
                found.Add($"Ship {ship.Number}, weapon {level}: {range.Tell(4, level)}");
            found.Add($"Ship {ship.Number}, super power: {range.Tell(4, Weapon, () => game.Ship.SuperPower(false, 0, 0))}");
            // Ends the super power, so that it does not run on into the evolved readings.
            game.Gun.RemoveSuper();
            foreach (var level in new[] { 1, 2, 3 })
                found.Add($"Ship {ship.Number}, evolved {level}: {Evolved(game, range, level)}");
        }
        KeptFigures.Check("Ships", "Weapons", found);
    }

    [Fact]
    public void Each_skin_does_what_it_did()
    {
        using var game = Start();
        var range = new ShipRange(game);
        List<string> found = [];
        foreach (var ship in ShipModel.All)
            for (var skin = 1; skin <= ship.BestSkin; skin++)
            {
                range.Take(ship.Number, skin);
                // The readings run in the order written, in the same battle: two of 8 seconds,
                // then the evolved form, which starts from the state that they leave.
                found.Add($"Ship {ship.Number}, skin {skin}: {InTurn(range.Tell(8, Weapon), range.Tell(8, Weapon))} | evolved: {Evolved(game, range, 3)}");
            }
        KeptFigures.Check("Ships", "Skins", found);
    }

    /// <summary>Ten seconds after ten seconds, as a good pilot flies them.</summary>
    [Fact]
    public void Each_ship_does_again_and_again_what_it_did()
    {
        using var game = Start();
        var range = new ShipRange(game);
        List<string> found = [];
        foreach (var ship in ShipModel.All)
            foreach (var evolves in new[] { 0, 1 })
            {
                // The level is stored before Take and QueueEvolve, and goes back to 0 with a
                // second QueueEvolve, so that the next ship does not start evolved.
                ItemManager.evolveLevel[ship.Number - 1] = evolves;
                range.Take(ship.Number, skin: 0);
                game.Ship.QueueEvolve(false);
                // Six readings of ten seconds. InTurn replaces one that resembles an earlier one
                // by the place of that one: readings A, A, B, B become "A · like 1 · B · like 3".
                var tens = InTurn([.. Enumerable.Range(0, 6).Select(_ => range.Tell(10, Weapon, act: ship.Act))]);
                found.Add($"Ship {ship.Number}{(evolves == 1 ? ", which evolves" : "")}: {tens}");
                ItemManager.evolveLevel[ship.Number - 1] = 0;
                game.Ship.QueueEvolve(false);
            }
        KeptFigures.Check("Ships", "Minutes", found);
    }

    [Fact]
    public void Each_drone_does_what_it_did_on_either_side()
    {
        const int Somebody = 99;
        using var game = Start();
        var range = new ShipRange(game);
        game.Gun.shootBanned = true;
        List<string> found = [];
        // Declared outside the loop because CutShort reads it too.
        int drone;
        for (drone = 1; drone <= DroneTemplates.Count; drone++)
            foreach (var (power, evolved, skin) in new[] { (0, 0, 0), (5, 1, 1), (10, 3, 2) })
            {
                DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, power);
                DecodeData.Set(GAMESTATE.DRONE_UNLOCK_EVOLVE + drone, evolved);
                ItemManager.indexSkinDrone[drone - 1] = skin;
                // Only the middle setup, with power 5, puts 99 in miniLeft; the first and the last
                // have 0 there.
                game.Battle.miniLeft = power == 5 ? Somebody : 0;
                BonusMiniController.ShowDrone(drone - 1);
                var flies = InTurn(range.Tell(8), range.Tell(8));
                var called = MiniShipManager.Drone(drone);
                // Read before the second call, which can set the time of this same drone anew;
                // both times go into the line.
                var left = called.timeLife;
                BonusMiniController.ShowDrone(drone - 1);
                var again = $"{Math.Max(0, left):0} s left, called again {called.timeLife:0}";
                // With no time left the drone leaves, which the next reading watches. CutShort
                // stands after it in the same string, so it starts when the leaving has been told.
                called.timeLife = 0;
                found.Add($"Drone {drone}, power {power}, evolved {evolved}, skin {skin}: {flies} | {again} | leaving: {range.Tell(2)} | cut short and called again: {CutShort()}");
                foreach (var other in MiniShipManager.instance.miniships)
                    other.Host.SetActive(false); // who follows a merged one
                UIGameplay.instance.droneWings.Host.SetActive(false); // lent by one
                game.Run(1);
            }
        KeptFigures.Check("Ships", "Drones", found);

        // As the ship is lost while it fires.
        string CutShort()
        {
            Rand.Seed(1);
            foreach (var other in MiniShipManager.instance.miniships)
                other.Host.SetActive(false);
            BonusMiniController.ShowDrone(drone - 1);
            game.Run(4);
            // Switched off directly rather than by running out of time, unlike the leaving above;
            // the reading shows what the drone does when it is called after that.
            MiniShipManager.Drone(drone).Host.SetActive(false);
            game.Run(1);
            BonusMiniController.ShowDrone(drone - 1);
            return range.Tell(2);
        }
    }

    /// <summary>What one adds to the ship's look alone is not told.</summary>
    [Fact]
    public void Each_costume_does_what_it_did()
    {
        using var game = Start();
        var range = new ShipRange(game);
        List<string> found = [];
        foreach (var ship in ShipModel.All)
        {
            // The first flight is thrown away: the one kept as plain then follows a flight of the
            // same ship, as each costume's flight does.
            Fly(ship);
            var plain = Fly(ship);
            foreach (var look in CostumeLook.OfShip(ship.Number))
            {
                ItemManager.SetShipCostumeUsing(ship.Number, (int)look.Costume);
                ItemManager.SetSuperWingEquip(ship.Number, look.WithWing.Wing - 1);
                var worn = Fly(ship);
                // AreAlike allows 20 percent of the larger figure: 100 and 125 count as alike, 100
                // and 126 do not. The words around the figures must match exactly.
                found.Add($"{look.Costume} on ship {ship.Number}: {(KeptFigures.AreAlike(plain, worn) ? "nothing more" : worn)}");
            }
            ItemManager.SetShipCostumeUsing(ship.Number, 0);
            ItemManager.SetSuperWingEquip(ship.Number, -1);
        }
        KeptFigures.Check("Ships", "Costumes", found);

        string Fly(ShipModel ship)
        {
            range.Take(ship.Number, skin: 0);
            // Set anew for each flight, since Evolved leaves the level at 0.
            ItemManager.evolveLevel[ship.Number - 1] = 1;
            var told = range.Tell(12, Weapon, act: ship.Act);
            return $"{told} | evolved: {Evolved(game, range, 1)}";
        }
    }

    /// <summary>After another ship, after a death or the loss of a life, lent, and in a match.</summary>
    [Fact]
    public void Each_ship_does_what_it_did_wherever_it_comes_from()
    {
        const int Skin = 4, Level = 2;
        using var game = Start();
        var range = new ShipRange(game);
        var campaign = game.Battle.Mode;
        List<string> found = [];
        foreach (var ship in ShipModel.All)
        {
            var number = ship.Number;
            var skin = Math.Min(Skin, ship.BestSkin);
            ItemManager.evolveLevel[number - 1] = Level;
            range.Take(number, skin);
            var first = Fly();
            // Takes the next ship in between, or the first one after the last, so that the ship
            // under test comes back from a real change.
            range.Take(number % ShipModel.All.Length + 1, skin: 0);
            range.Take(number, skin);
            var next = Fly();
            Die();
            var revived = Fly();
            (game.Battle.Mode, game.Battle.endlessLife) = (BattleMode.Of(GamePlayMode.Endless), 3);
            // In endless mode with three lives this death costs one of them, and the ship flies on
            // without a call to Relife, unlike in Die.
            game.Ship.Die(true, "a test");
            game.Run(4);
            var spared = Fly();
            game.Battle.Mode = campaign;
            (ItemManager.shipTryNow, game.Battle.Mode) = (number, BattleMode.Of<TrialMode>());
            range.Take(number, skin);
            var lent = Fly();
            (ItemManager.shipTryNow, game.Battle.Mode) = (0, BattleMode.Of<MatchMode>());
            PvPGameManager.localPlayerData = new();
            range.Take(number, skin);
            var matched = Fly();
            game.Battle.Mode = campaign;
            ItemManager.evolveLevel[number - 1] = 0;
            found.Add($"Ship {number}: {first}");
            foreach (var (when, told) in new[] { ("after another", next), ("after a death", revived), ("after one of several lives", spared), ("lent", lent), ("in a match", matched) })
                found.Add($"Ship {number} {when}: {(KeptFigures.AreAlike(first, told) ? "the same" : told)}");

            // Evolves the ship after the first 8 seconds and leaves its evolve level as it is, so
            // that the next flight can evolve too; the loop puts it back to 0 after the last.
            string Fly()
            {
                var told = range.Tell(8, Weapon);
                game.Ship.ActivateEvolve(false);
                return $"{told} | evolved: {range.Tell(8, Weapon)}";
            }
        }
        KeptFigures.Check("Ships", "Ways", found);

        void Die()
        {
            var gun = game.Gun;
            (gun.countShipRevive11, gun.countShipRevive12, gun.countShipRevive13, gun.countShipRevive14, gun.countShipRevive15) = (2, 2, 2, 2, 2); // they fall apart no more
            // One Die may leave the ship alive, so a second follows if needed; the test goes no
            // further than two.
            for (var death = 0; death < 2 && !game.Ship.IsDeath; death++)
                game.Ship.Die(true, "a test");
            game.Run(0.5);
            game.Battle.Relife(0.5f);
            game.Run(2);
        }
    }

    /// <summary>Two super powers, with each of the wings, and a while after them.</summary>
    [Fact]
    public void Each_wing_does_what_it_did()
    {
        const int Skin = 3; // one of them asks for it
        int[] evolving = [10, 15];
        using var game = Start();
        var range = new ShipRange(game);
        List<string> found = [];
        // Wing 0 stands for no wing, as its equip index is -1; the loop therefore runs up to Count
        // itself.
        for (var wing = 0; wing <= WingLook.Count; wing++)
        {
            DecodeData.Set(GAMESTATE.SUPER_WING + wing, 1);
            // Stars go round from 0 to 3, so wing 6 has 2 and wing 8 none.
            DecodeData.Set(GAMESTATE.SUPER_WING_STAR + wing, wing % 4);
            ItemManager.SetSuperWingEquip(1, wing - 1);
            ItemManager.evolveLevel[0] = evolving.Contains(wing) ? 1 : 0;
            range.Take(1, Skin);
            found.Add($"Wing {wing}: {InTurn(Use(), Use())} | seen as {game.Ship.currentSuperWing.Host.Name.Replace("(Clone)", "")}");
            game.Run(30); // the longest of them
        }
        KeptFigures.Check("Ships", "Wings", found);

        string Use()
        {
            game.Gun.levelBull = game.Gun.levelBulletSave = 3;
            game.Ship.QueueEvolve(false);
            return range.Tell(20, begin: () => game.Ship.SuperPower(false, 0, 0));
        }
    }

    /// <summary>The whole time of each shield, and what the shots behind it do.</summary>
    [Fact]
    public void Each_shield_does_what_it_did()
    {
        using var game = Start();
        var range = new ShipRange(game);
        List<string> found = [];
        foreach (var kind in Enum.GetValues<ShieldType>())
            foreach (var ship in new[] { 1, 5, 14 })
            {
                range.Take(ship, skin: 0);
                game.Gun.shieldType = kind;
                found.Add($"{kind} shield on ship {ship}: {InTurn(Use(), Use())}");
            }
        KeptFigures.Check("Ships", "Shields", found);

        string Use() => range.Tell(20, Weapon, static () =>
        {
            ItemInGamePlay.Instance.Give(BoosterType.Shield);
            ItemInGamePlay.Instance.InviClick(false);
        });
    }

    [Fact]
    public void Each_expert_item_does_what_it_did()
    {
        const int Ship = 9; // it has both beams and rockets
        using var game = Start();
        var range = new ShipRange(game);
        // Finds the modifiers by field type, so a new public one on GameManager is told without a
        // change here.
        var modifiers = typeof(GameManager).GetFields().Where(static field => field.FieldType == typeof(PlayerStatModifier)).ToArray();
        List<string> found = [];
        WKExpertItemManager.chanceMult = 100; // until the next battle begins
        var (plain, _) = Fly(default);
        foreach (var item in Enum.GetValues<ExpertItemId>()[1..])
            foreach (var rarity in new[] { ExpertItemRarity.Common, ExpertItemRarity.Mythical })
            {
                var (told, adds) = Fly(new(item, rarity));
                found.Add($"{item}, {rarity}: {string.Join(" ", [.. adds, KeptFigures.AreAlike(plain, told) ? "nothing more" : told])}");
            }
        KeptFigures.Check("Ships", "Items", found);

        (string Told, string[] Adds) Fly(ExpertItem item)
        {
            string[] adds = [];
            range.Take(Ship, skin: 0); // it brings its own
            WKExpertItemManager.equippedExpertItems[0] = item;
            // Items that are marked as triggered once would otherwise stay silent in later flights
            // of this same battle.
            game.Battle.ei_onceTriggeredItems.Clear();
            game.Gun.levelBull = game.Gun.levelBulletSave = 3;
            game.Battle.OnShipSwitched();
            game.Run(0.2);
            var told = range.Tell(12, begin: () =>
            {
                // Raises every condition in turn, so that an item can show its effect whatever it
                // waits for. This needs a living enemy at index 0.
                foreach (var trigger in Enum.GetValues<ExpertItem_ConditionId>())
                    game.Battle.ExpertItem_OnConditionTriggered(trigger, enemy: GameManager.aliveEnemies[0]);
                GameManager.aliveEnemies[0].CheckDie(); // as whoever hits it does
                // Only modifiers that are not zero are told, by name without its first four
                // letters and as a percentage: a total of 0.25 gives 25%. They are read here,
                // right after the triggers, not after the 12 seconds.
                adds = [.. modifiers.Where(field => ((PlayerStatModifier)field.GetValue(game.Battle)).total != 0)
                    .Select(field => $"{field.Name[4..]} {100 * ((PlayerStatModifier)field.GetValue(game.Battle)).total:0.#}%")];
            });
            // Cuts the text at ", fires", so what follows there is neither compared nor kept.
            return (told.Split(", fires")[0], adds);
        }
    }

    /// <summary>In a late wave, without its enemies. Everything that the player owns has a level of its own.</summary>
    static ShipGame Start()
    {
        ShipGame game = new(before: Upgrade);
        LevelManager.Waves().Place();
        (LevelManager.Instance.On, LevelManager.Instance.waveIndex) = (false, 5);
        return game;
    }

    static void Upgrade()
    {
        // Each ship's power is its own number, and each skin's level is (ship + 3 * skin) % 10:
        // ship 9 with skin 1 gets 2. Neighbouring skins differ, so a mix-up between them can show
        // in the figures.
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, ship);
            for (var skin = 1; skin <= SyncDataUtil.MAX_SKIN_SHIP_NEW; skin++)
                ItemManager.upgradeSkin[skin - 1][ship - 1] = (ship + 3 * skin) % 10;
        }
    }

    /// <summary>The whole form, and how it ends.</summary>
    static string Evolved(ShipGame game, ShipRange range, int level)
    {
        // The level is raised only for the reading. It goes back to 0, and QueueEvolve runs,
        // before the method returns, so a caller that wants the ship evolved again has to set it
        // anew.
        ItemManager.evolveLevel[game.Gun.typeBull] = level;
        game.Ship.ActivateEvolve(false);
        var told = range.Tell(8, Weapon);
        ItemManager.evolveLevel[game.Gun.typeBull] = 0;
        game.Ship.QueueEvolve(false);
        return told;
    }

    /// <summary>What is like a time before is not told again.</summary>
    static string InTurn(params string[] times) =>
        string.Join(" · ", times.Select((time, i) => Array.FindIndex(times, before => KeptFigures.AreAlike(time, before)) is var like && like < i ? $"like {like + 1}" : time));
}
