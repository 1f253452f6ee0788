/*
 * Drops pickups near the ship in a running battle and checks what they give, how they move and
 * what is saved. Battle prepares the save, loads the level and waits until the ship can be flown;
 * Drop takes a bonus from its pool and gives it a kind. Tests place things relative to Ship,
 * advance the game and read the weapon, the counters or the save. The pools and the saved values
 * are shared within one game, so several tests also check what a second pickup or a second life
 * does.
 */
namespace Torvane;

public class PickupTests
{
    /// <summary>
    /// The callback runs after the level is set to 9 and before the scene loads, so it can add to
    /// the save or replace that level.
    /// </summary>
    static TestGame Battle(Action before = null)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        before?.Invoke();
        GameManager.levelScene = 1;
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2));
        PlayerController.Instance.shootBanned = true; // enemies that fall leave pickups, too
        return game;
    }

    /// <summary>
    /// Read anew at each use, so an offset counts from where the ship is at that moment.
    /// </summary>
    static Vector2 Ship => Player.Instance.Transform.Position;

    /// <summary>
    /// The kind is set after the spawn, since an object from the pool may have been of another kind
    /// before.
    /// </summary>
    static BonusController Drop(int kind, Vector2 at)
    {
        var bonus = PoolUtils.Spawn<BonusController>("Bonus", at);
        bonus.SetType(kind, false, -1);
        return bonus;
    }

    [Fact]
    public void What_the_ship_touches_is_taken_and_what_it_misses_is_lost()
    {
        using var game = Battle();
        // One falls straight onto the ship and the other passes 2 units beside it, so only
        // touching tells them apart.
        var taken = Drop(BonusController.BULLET_ITEM_INDEX, Ship + new Vector2(0, 2));
        var missed = Drop(BonusController.BULLET_ITEM_INDEX, Ship + new Vector2(2, 2));
        Assert.Equal(2, GameManager.Instance.droppingBonuses.Count);
        var level = PlayerController.Instance.levelBull;
        game.Run(1.5);
        Assert.False(taken.Host.Active);
        Assert.Equal(level + 1, PlayerController.Instance.levelBull);
        Assert.True(missed.Host.Active);
        game.Run(5);
        Assert.False(missed.Host.Active);
        Assert.Empty(GameManager.Instance.droppingBonuses);
        // The level is checked a second time because a pickup that leaves the field must not count
        // as taken.
        Assert.Equal(level + 1, PlayerController.Instance.levelBull);
    }

    /// <summary>It comes with upgrades of its own, which may be none.</summary>
    [Fact]
    public void A_ship_that_falls_tells_whether_it_is_weaker_than_the_one_that_is_flown()
    {
        // The upgrades are saved before loading, and they make the first ship stronger than a
        // fallen second one.
        using var game = Battle(static () => DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 15));
        var (weaker, other) = (Drop(BonusController.SHIP_2_INDEX, Ship + new Vector2(0, 2)), Drop(BonusController.SHIP_3_INDEX, Ship + new Vector2(3, 5)));
        Assert.Equal(Atlas.Load("pickups/weaker"), weaker.shipSign.Picture);
        Assert.True(weaker.shipSign.Host.Active && other.shipSign.Host.Active);
        Assert.False(Drop(BonusController.BULLET_ITEM_INDEX, Ship + new Vector2(3, 5)).shipSign.Host.Active);
        // typeBull counts ships from 0, so 1 is ship 2. Once it is flown, the sign on the other
        // pickup has to go, and ship 1 with its upgrades is now the stronger.
        Assert.True(game.RunUntil(static () => PlayerController.Instance.typeBull == 1, 3));
        Assert.False(other.shipSign.Host.Active);
        Assert.Equal(Atlas.Load("pickups/stronger"), Drop(BonusController.SHIP_1_INDEX, Ship + new Vector2(3, 5)).shipSign.Picture);
    }

    /// <summary>New ones with a weak weapon, and old ones with a strong one.</summary>
    [Fact]
    public void What_is_told_of_two_ships_is_what_they_do_on_the_range()
    {
        using var game = new ShipGame();
        // Gives 30 entries, two for each of 15 ships: no upgrades at weapon level 7, and 20
        // upgrades at level 15.
        var ships = Enumerable.Range(1, 15).SelectMany(ship => new[] { Look(ship, 0, 7), Look(ship, 20, 15) }).ToArray();
        // Compares each entry with each, in both orders, and lists the pairs where the claim
        // misleads. Said 1.5 but does 0.8 is listed, and so is said 1.1 but does 2. Between the
        // limits there is room: said 1.1 and does 1.4 passes.
        Assert.Empty(
            from one in ships
            from other in ships
            let does = one.Does / other.Does
            let said = one.Said / other.Said
            where said > 1.2 && does < 0.9 || said < 1.2 && does > 1.6
            select $"{one.Name} does {does:0.0} times as much as {other.Name}, not {said:0.0}");

        (string Name, double Does, float Said) Look(int ship, int power, int level)
        {
            // The measured strength is the plain mean of the damage to one target and to a crowd,
            // so neither kind of weapon is favoured.
            var (one, crowd) = new DamageRange().Measure(ship, power, level);
            // StrengthOf is given only the ship's number, so the weapon level is first put into
            // both the save and the gun.
            DecodeData.Set(GAMESTATE.LIMIT_POWER2 + ship, level - SyncDataUtil.START_BULLET);
            game.Gun.levelBulletSave = level;
            return ($"ship {ship} with {power} upgrades", (one + crowd) / 2, game.Gun.StrengthOf(ship));
        }
    }

    [Fact]
    public void The_stone_of_a_boss_reaches_the_winner_and_is_kept_for_who_could_not_take_it()
    {
        using var game = Battle();
        // The lost case comes first, as it leaves the count of stones at 0; the won case then
        // raises it to 1.
        foreach (var isWon in new[] { false, true })
        {
            // The stone starts well off the ship's column, so it does not simply fall onto it.
            var stone = PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", Ship + new Vector2(3, 5));
            stone.SetInfoStone(true);
            // Set to 1 before each round, so the 0 after the lost round shows that losing the
            // stone cleared the mark.
            WKEncryptedData.SetInt(ItemEvolveController.MarkOfBoss(1), 1);
            if (isWon)
                GameManager.state = GameManager.State.WaitWin;
            Assert.True(game.RunUntil(() => !stone.Host.Active, 8));
            Assert.Equal(isWon ? 1 : 0, WKEncryptedData.GetInt(ItemEvolveController.MarkOfBoss(1)));
            Assert.Equal(isWon ? 1 : 0, ItemManager.GetEvolveStone(GameManager.Instance.typeEvolveDrop));
        }
    }

    [Fact]
    public void Each_kind_gives_what_it_shows()
    {
        using var game = Battle();
        var weapon = PlayerController.Instance;
        // The pickup appears on the ship itself, so three steps are enough for the touch to be
        // noticed.
        void Take(int kind)
        {
            Drop(kind, Ship);
            game.Step(3);
        }
        var level = weapon.levelBull;
        Take(BonusController.TWIN_POWER);
        Assert.Equal(level + 2, weapon.levelBull);
        // The ship is changed only after the weapon level has been compared, so that a change of
        // ship cannot disturb that check.
        Take(BonusController.SHIP_3_INDEX);
        Assert.Equal(2, weapon.typeBull);
        Take(BonusController.SUPER_ITEM_INDEX);
        Assert.True(weapon.super);
    }

    [Fact]
    public void Two_ships_merge_into_a_third_in_either_order()
    {
        foreach (var order in new[] { (2, 6), (6, 2) })
        {
            // Ship 11 is put in the save before loading. typeBull counts from 0, so the merged
            // ship shows as 10 below.
            using var game = Battle(() => DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(11), 1));
            Drop(order.Item1, Ship);
            game.Step(3);
            Drop(order.Item2, Ship);
            game.Step(3);
            Assert.Equal(10, PlayerController.Instance.typeBull);
        }
    }

    [Fact]
    public void A_pickup_at_the_edge_comes_back_into_reach()
    {
        using var game = Battle();
        // No step is run in between, so the position has to be corrected while the pickup is being
        // spawned or given its kind.
        Assert.Equal(3.6f, Drop(0, new(3.8f, 3)).Transform.Position.X);
        Assert.Equal(-3.6f, Drop(0, new(-5, 3)).Transform.Position.X);
    }

    [Fact]
    public void Coins_fly_to_the_ship_once_it_is_near()
    {
        using var game = Battle();
        // The offset is about 1.03 units from the ship, near enough to set the coin flying within
        // half a second.
        var coin = PoolUtils.Spawn<ItemGoldDrop>("BonusGold", Ship + new Vector2(0.9f, 0.5f));
        Assert.True(game.RunUntil(() => coin.isMoveToPlayer, 0.5));
        Assert.True(game.RunUntil(() => !coin.Host.Active, 1));

        // From the pool it begins anew.
        PoolUtils.Spawn<ItemGoldDrop>("BonusGold", new(-3, 5));
        // The check reads the old variable: the pool is expected to hand the same coin out again,
        // with its flight to the ship ended and a fresh upward speed.
        Assert.False(coin.isMoveToPlayer);
        Assert.InRange(coin.rBody.Velocity.Y, 1, 5.1f);
    }

    [Theory]
    [InlineData("BonusEvolve")]
    [InlineData("BonusLucky")]
    [InlineData("BonusQuest")]
    public void What_drops_at_the_edge_hops_inwards_each_time(string pool)
    {
        using var game = Battle();
        // The second life uses what the first gave back, so a hop that works only once would fail
        // here.
        for (var life = 0; life < 2; life++)
        {
            var dropped = PoolUtils.Spawn(pool, new(3, 4));
            game.Run(0.3);
            // From x 3 it may move at most half a unit inwards and must not go further out.
            Assert.InRange(dropped.Position.X, 2.5f, 3);
            Assert.True(dropped.Position.Y > 4.2f, $"Life {life}: {dropped.Position}");
            PoolUtils.Despawn(dropped, true);
        }
    }

    [Fact]
    public void An_evolve_stone_is_kept_though_another_ships_falls_beside_it()
    {
        using var game = Battle();
        foreach (var ship in new[] { 3, 5 })
        {
            // This value is overwritten with 5 while the first stone is still about, so each stone
            // has to remember its own ship. Stone 3 must still count for ship 3.
            GameManager.Instance.typeEvolveDrop = ship;
            PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", Ship).SetInfoStone(false);
        }
        game.Run(1);
        Assert.Equal(1, DecodeData.Get("EStone3"));
        Assert.Equal(1, WKEncryptedData.GetInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + 3));
    }

    [Fact]
    public void A_stone_of_the_event_is_one_that_the_player_lacks_and_no_ships()
    {
        using var game = Battle(static () =>
        {
            // Replaces the level 9 that Battle has just set.
            DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.LEVEL_EVENT);
            GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.INFINITY_STONE }];
            // The player starts with 100 of stone 1. The drop must therefore be stone 2, leaving
            // the 100 as they are and adding no evolve stone of that number.
            ItemManager.SetMiniEventStone(1, 100);
        });
        PoolUtils.Spawn("BonusEventStone", Ship);
        game.Run(1);
        Assert.Equal((100, 1, 0), (ItemManager.GetMiniEventStone(1), ItemManager.GetMiniEventStone(2), ItemManager.GetEvolveStone(2)));
        Assert.Equal(1, GameManager.Instance.eventStones); // for the result
    }

    [Fact]
    public void A_lucky_box_gives_what_it_was_rolled_for()
    {
        using var game = Battle();
        ItemLuckyController Open(int kind)
        {
            var box = PoolUtils.Spawn<ItemLuckyController>("BonusLucky", Ship);
            // The roll comes first because it sets typeLucky itself; the wanted kind then replaces
            // what was drawn.
            box.RollItem(false);
            box.typeLucky = kind;
            game.Run(1.5);
            Assert.False(box.Host.Active);
            return box;
        }
        static int[] Kept() =>
            [DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetNormalChest(), ItemManager.GetEpicChest(), ItemManager.GetTicketMiniship(), ItemManager.GetPiece()];
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        Open(0);
        // The gold varies between 500 and 2000, in whole hundreds.
        Assert.InRange(DecodeData.Get(GAMESTATE.GOLD) - gold, 500, 2000);
        Assert.Equal(0, (DecodeData.Get(GAMESTATE.GOLD) - gold) % 100);
        Open(3);
        Open(4);
        Open(5);
        Assert.True(ItemManager.life && ItemManager.activeInvi && ItemManager.activeBoom);
        // The second boxes come in another order, and each count has to reach 2 whatever came
        // before.
        Open(3);
        Open(5);
        Open(4);
        Assert.True(Player.Instance.secondBubble.Active);
        Assert.Equal((2, 2, 2), (Sortie.Now.lives, ItemInGamePlay.Instance.shieldUseCount, ItemInGamePlay.Instance.bombUseCount));
        // No step passes between the presses, so the second one must not use up another bomb: 2
        // becomes 1, not 0.
        for (var press = 0; press < 2; press++) // an impatient player
            ItemInGamePlay.Instance.BoomClick(false, false);
        var hud = GameManager.Instance.hud;
        Assert.Equal((1, "1", "2"), (ItemInGamePlay.Instance.bombUseCount, hud.btnBomb.uses.Text, hud.btnShield.uses.Text));
        var before = Kept();
        // Kinds 6 to 10 together raise each of the five amounts in Kept by exactly one.
        for (var kind = 6; kind <= 10; kind++)
            Open(kind);
        Assert.Equal(before.Select(static amount => amount + 1), Kept());

        // Placed away from the ship, and no step is run, so the same box can be rolled again and
        // again.
        var rolled = PoolUtils.Spawn<ItemLuckyController>("BonusLucky", new(0, 5));
        // The list holds the results of one series of rolls. Left lazy, the query would roll anew
        // for each check below.
        var kinds = Enumerable.Range(0, 5000).Select(_ =>
        {
            rolled.RollItem(false);
            return rolled.typeLucky;
        }).ToList();
        // Of 5000 rolls, 32 to 38 percent must be kind 0, and each of the 11 kinds has to turn up
        // at least once.
        Assert.InRange(kinds.Count(kind => kind == 0), 1600, 1900);
        Assert.Equal(11, kinds.Distinct().Count());
    }
}
