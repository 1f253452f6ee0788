/*
 * Flies ships through whole battles and turns what happens into lines of text, which each test
 * hands to KeptFigures.Check under a name of its own. In most tests a ShipRange does the work:
 * Take puts a ship in the air and Tell then runs the game and sums up the time as a string. Mixed
 * gives that range a boss and rocks in place of its usual enemies. The seeds, the order of the
 * calls and the seconds run all shape the text, so a change to any of them can change the figures.
 * Settings in static classes outlast a row, which is why loops put them back or begin a new
 * ShipGame.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>How each ship does against what is no plain enemy, in trouble, and from one life to the next.</summary>
public class ShipFateTests
{
    /// <summary>
    /// Lives prints the weapon level after each death, so this number shows in the kept text as
    /// well as in the harm.
    /// </summary>
    const int Weapon = 8;

    [Fact]
    public void Each_ship_does_to_parts_and_rocks_what_it_did()
    {
        using var game = new ShipGame();
        // The same boss and rocks serve every ship; their health is refilled in each frame, so no
        // ship finds them worn down by the last.
        var range = Mixed(game);
        List<string> found = [];
        foreach (var ship in ShipModel.All)
            foreach (var skin in new[] { 0, ship.BestSkin })
            {
                range.Take(ship.Number, skin);
                // Told before the evolution starts, so that both halves of the row come from the
                // same ship and skin.
                var plain = range.Tell(8, Weapon);
                ItemManager.evolveLevel[ship.Number - 1] = 3;
                game.Ship.ActivateEvolve(false);
                found.Add($"Ship {ship.Number}, skin {skin}: {Harm(plain)} | evolved: {Harm(range.Tell(8, Weapon))}");
                // Back to 0, or the next skin's plain figures would be taken with an evolution
                // level still set.
                ItemManager.evolveLevel[ship.Number - 1] = 0;
                game.Ship.QueueEvolve(false);
            }
        KeptFigures.Check("Ships", "Parts", found);
    }

    [Fact]
    public void Each_trouble_does_to_a_ship_what_it_did()
    {
        using var game = new ShipGame();
        // Without Others the range sets up its own four standing enemies. Of the debuffs below,
        // the first enum value is left out by [1..].
        var range = new ShipRange(game);
        (string Name, Action<ShipGame> Do)[] troubles =
        [
            ("nothing", static _ => { }), ("heat", static game => game.Ship.temperature = 90), ("cold", static game => game.Ship.temperature = 10),
            ("deep cold", static game => game.Ship.temperature = 0), ("goo", static game => game.Ship.gooAmount = 0.5f),
            ("a frozen weapon", static game => game.Gun.FreezeWeapon(3)),
            .. Enum.GetValues<PlayerDebuff>()[1..].Select(static kind => ($"{kind}", (Action<ShipGame>)(game => game.Gun.ApplyDebuff(kind, 3)))),
        ];
        List<string> found = [];
        // Ship 10 comes last because it is killed on purpose, and so no other ship's rows follow
        // that death.
        foreach (var ship in new[] { 1, 5, 14, 15, 10 })
        {
            if (ship == 10)
            {
                range.Take(ship, skin: 0);
                game.Ship.Die(true, "a test"); // its second life has beams
                game.Run(5);
            }
            foreach (var (name, trouble) in troubles)
            {
                range.Take(ship, skin: 0);
                // Tell gets no weapon level here, since it would then write that level in every
                // frame and hide what a trouble does to it.
                game.Gun.levelBull = game.Gun.levelBulletSave = Weapon;
                var told = range.Tell(4, begin: () => trouble(game));
                // Lets the first dose wear off; the trouble is then given afresh, from the same
                // seed, so that the flight is measured under a new one.
                game.Run(20);
                Rand.Seed(1);
                trouble(game);
                game.Run(0.2);
                // Way flies the ship while this string is being built, so the trouble must already
                // be at work.
                found.Add($"Ship {ship}, {name}: {told}, flies {Way():0.0} in half a second");
                game.Run(20);
                (game.Ship.gooAmount, game.Ship.temperature) = (0, Player.TEMPERATURE_DEFAULT);
            }
        }
        KeptFigures.Check("Ships", "Troubles", found);

        // Starts at x = -2 and adds 2 at the end: a ship that gets to -0.5 has flown 1.5. The
        // frame stepped after the key is released counts too.
        float Way()
        {
            game.Ship.Transform.Position = new(-2, -4);
            Input.PressKey(Key.Right);
            game.Run(0.5);
            Input.ReleaseKey(Key.Right);
            game.Step();
            return game.Ship.Transform.Position.X + 2;
        }
    }

    /// <summary>One death after another, until the player is asked whether he goes on. In the campaign a merged ship that has fallen apart is merged again.</summary>
    [Theory]
    [InlineData("campaign"), InlineData("endless"), InlineData("match")]
    public void Each_ship_dies_as_often_as_it_did(string kind)
    {
        // Ends the loop for a ship that keeps coming back.
        const int Most = 8;
        using var game = new ShipGame();
        var range = new ShipRange(game);
        List<string> found = [];
        foreach (var ship in ShipModel.All)
        {
            game.Battle.Mode = kind switch { "endless" => BattleMode.Of(GamePlayMode.Endless), "match" => BattleMode.Of<MatchMode>(), _ => game.Battle.Mode };
            // Lives are filled up for each ship, in both places and whatever the mode, so that no
            // row depends on the deaths before it.
            PvPGameManager.localPlayerData = new() { life = 3 };
            game.Battle.endlessLife = 3;
            range.Take(ship.Number, skin: 0);
            var gun = game.Gun;
            (gun.countShipRevive11, gun.countShipRevive12, gun.countShipRevive13, gun.countShipRevive14, gun.countShipRevive15) = (0, 0, 0, 0, 0);
            gun.levelBull = gun.levelBulletSave = Weapon;
            List<string> lives = [];
            for (var death = 0; death < Most && !game.Ship.IsDeath; death++)
            {
                // Each death has a seed of its own that can be repeated: ship 3 dies with seeds 3,
                // 4, 5 and so on.
                Rand.Seed(ship.Number + death);
                game.Ship.Die(true, "a test");
                game.Run(0.5);
                // Safe steps the game, so it stands last: ship, weapon and lives are read half a
                // second after the death, not after the protection has run out.
                lives.Add(game.Ship.IsDeath ? "lost" : $"ship {gun.typeBull + 1}, weapon {gun.levelBull}, {game.Battle.Mode.LivesOf(game.Battle)} left, safe {Safe():0.0} s");
                if (kind == "campaign" && ship.Number != gun.typeBull + 1)
                    range.Take(ship.Number, skin: 0);
            }
            found.Add($"Ship {ship.Number}: {string.Join(" · ", lives)}");
            // A lost battle is taken up again, so that the next ship can be flown in the same
            // game.
            if (game.Ship.IsDeath)
                game.Battle.Relife(0.5f);
            game.Run(2);
        }
        KeptFigures.Check("Ships", $"Lives, {kind}", found);

        double Safe()
        {
            // Counts the frames for which the first of ShipSigns.All holds, so the order of that
            // list matters. 90 frames give 1.5 s; 10.0 means the limit of 600 was reached.
            var frames = 0;
            for (; frames < 600 && ShipSigns.All[0].Holds(game); frames++)
                game.Step();
            return frames / 60.0;
        }
    }

    /// <summary>What a battle is chosen with, and what the player has learned. Only what differs from a battle with nothing is told.</summary>
    [Fact]
    public void Each_battle_begins_with_what_is_brought()
    {
        const int Top = 12, Pilots = 20;
        // "nothing" has to stay first, for its figures become the plain ones that all later rows
        // are compared with.
        List<(string Name, Action Bring, Action Learn)> all = [("nothing", null, null)];
        for (var kind = 1; kind <= 3; kind++)
            Bring($"help {kind} after a loss", kind, static kind => ItemManager.retryBooster = kind);
        Bring("an extra life", 1, static lives => Sortie.Now.lives = lives);
        Bring("two extra lives", 2, static lives => Sortie.Now.lives = lives);
        // startShip counts from 0, so ship 10 is stored as 9.
        foreach (var ship in new[] { 2, 10, 15 })
            Bring($"ship {ship}", ship, static ship => ItemManager.startShip = ship - 1);
        foreach (var talent in Enum.GetValues<TalentID>())
            Bring($"talent {talent}", (int)talent, static talent => ItemManager.SetTalentLevel((TalentID)talent, (TalentID)talent == TalentID.POWER_UP ? 4 : Top, TalentSource.Spin, ""));
        for (var pilot = 0; pilot < PilotManager.pilotIndex.Length; pilot++)
        {
            // The action runs only after this loop has ended. Had it captured pilot itself, it
            // would use the final value, which is past the end of the array.
            var number = pilot;
            all.Add(($"pilots for {pilot}", null, () => PilotManager.pilotIndex[number] = Pilots));
        }
        List<string> found = [];
        string[] plain = null;
        foreach (var (name, bring, learn) in all)
        {
            var told = Look(bring, learn);
            plain ??= told;
            // Arrays compare by reference here, so only the first row equals plain and is listed
            // whole. Others list just the strings plain lacks: if only the lives differ, the row
            // has only the lives. A row without a difference is left out.
            if (told == plain || told.Except(plain).Any())
                found.Add($"{name}: {string.Join(", ", told == plain ? told : told.Except(plain))}");
        }
        KeptFigures.Check("Ships", "Starts", found);

        void Bring(string name, int number, Action<int> bring) => all.Add((name, () => bring(number), null));

        // Builds a new game for each row. What is brought is set in the before step of ShipGame,
        // what is learned only once the game exists.
        static string[] Look(Action bring, Action learn)
        {
            using var game = new ShipGame(before: () =>
            {
                ItemManager.evolveLevel[0] = 1;
                bring?.Invoke();
            });
            learn?.Invoke();
            var (gun, boosters) = (game.Gun, ItemInGamePlay.Instance);
            // ShowDrone counts from 0 and Drone from 1, so both lines mean the same drone.
            BonusMiniController.ShowDrone(0);
            var drone = MiniShipManager.Drone(1);
            gun.CheckTimeSuper(0);
            game.Ship.QueueEvolve(false);
            boosters.InviClick(true);
            var enemy = StandingEnemy.Stand(0, 2);
            game.Ship.Transform.Position = new(0, -4);
            // Read before any more time runs. Factors of 10 and 100 save digits that rounding
            // would drop: a speed of 0.85 is told as 85.
            string[] told =
            [
                $"ship {gun.typeBull + 1}", $"weapon {gun.levelBull}", $"{Sortie.Now.lives} lives", $"{(ItemManager.activeBoom ? boosters.bombUseCount : 0)} bombs",
                $"{(ItemManager.activeInvi ? boosters.shieldUseCount : 0)} shields",
                $"super power {gun.timeSuperFinal:0.#} s", $"evolves after {game.Ship.curEvolveIntervalRange.X:0.#} s", $"drone {drone.timeLife:0.#} s of damage {10 * drone.damage:0}",
                $"bombs take {10 * boosters.GetBombDmgPercOnBoss():0} from a boss", $"enemies fly {100 * enemy.currentSpeedMult:0}",
                $"shields hold {boosters.InChildren<DownTimeShield>(inactive: true).timeShield:0.#} s",
            ];
            // Without the drone, the harm of the next two seconds is not mixed with its shots.
            drone.Host.SetActive(false);
            game.Run(2);
            return [.. told, $"hurts {StandingEnemy.Lost(enemy):0}"];
        }
    }

    /// <summary>While it is on board, and the whole of it, twice.</summary>
    [Fact]
    public void Each_bomb_does_what_it_did()
    {
        List<string> found = [];
        foreach (var kind in Enum.GetValues<BombType>())
            foreach (var wing in new[] { 0, SuperWings.Dragon })
            {
                using var game = new ShipGame(before: () =>
                {
                    (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, (int)kind);
                    DecodeData.Set(GAMESTATE.SUPER_WING + wing, 1);
                    // Wings count from 0 here but from 1 in the unlock key above, so a row without
                    // a wing passes -1.
                    ItemManager.SetSuperWingEquip(1, wing - 1);
                });
                var range = Mixed(game);
                range.Take(1, skin: 0);
                var onBoard = range.Tell(8, weapon: 0);
                ItemInGamePlay.Instance.dragonfireBomb.energy = 2;
                // The two uses run one after the other in the same battle, so the second starts
                // from whatever the first has left.
                found.Add($"{kind} bomb{(wing == 0 ? "" : " with the dragon's wing")}: on board {onBoard} · {Use(range)} · {Use(range)}");
            }
        KeptFigures.Check("Ships", "Bombs", found);

        // Gives a bomb and sets it off at once, then watches for 16 seconds, twice as long as the
        // look on board.
        static string Use(ShipRange range) => range.Tell(16, weapon: 0, begin: static () =>
        {
            ItemInGamePlay.Instance.Give(BoosterType.Bomb);
            ItemInGamePlay.Instance.BoomClick(false, false);
        });
    }

    /// <summary>
    /// Tell parts its groups by ", " and the targets within a group by spaces, so the piece found
    /// holds all targets. It leaves out an empty group, hence the fallback.
    /// </summary>
    static string Harm(string told) => told.Split(", ").FirstOrDefault(static part => part.StartsWith("hurts", StringComparison.Ordinal)) ?? "hurts nobody";

    /// <summary>A boss with two open parts and a shut one, and a rock on each side.</summary>
    static ShipRange Mixed(ShipGame game)
    {
        const float Health = 90_000;
        var boss = SmallBoss.Make(new(0, 3), Health, null, ["near", "far", "shut"]);
        // The shut part is still reported, so that harm getting through to it would show.
        boss.Part("shut").enableDamage = false;
        var rocks = new[] { -1.3f, 1.3f }.Select(static x => PoolUtils.Spawn<Stone>("Rock", new(x, 1.4f))).ToArray();
        foreach (var rock in rocks)
        {
            // Health is set again after SetInfo, since Look subtracts what is left from exactly
            // this number.
            rock.SetInfo(3, Health, 0, false, 0, 10, false, false);
            (rock.isIron, rock.isExplose, rock.hp, rock.maxHp) = (false, false, Health, Health);
        }
        return new(game) { Others = Look };

        // Tell goes through this once per frame. Each loss is handed out before the health is
        // refilled, and the refill runs only when the next item is asked for, so the caller must
        // read to the end.
        IEnumerable<(string, float)> Look()
        {
            boss.Transform.Position = new(0, 3);
            // Pairs parts with places by their order: near goes left, far right, and shut to the
            // middle, 0.9 lower and so nearer to the ship.
            foreach (var (part, x) in boss.childModules.Zip([-0.8f, 0.8f, 0]))
            {
                part.Transform.LocalPosition = new(x, part.Host.Name == "shut" ? -0.9f : 0);
                yield return (part.Host.Name, part.maxHp - part.hp);
                part.hp = part.maxHp;
            }
            // The boss's own loss is refilled without being told; only parts and rocks have
            // figures.
            boss.hp = boss.maxHp;
            foreach (var (rock, i) in rocks.Select(static (rock, i) => (rock, i)))
            {
                rock.Transform.Position = new(i == 0 ? -1.3f : 1.3f, 0.5f);
                yield return (i == 0 ? "left rock" : "right rock", Health - rock.hp);
                rock.hp = Health;
            }
        }
    }
}
