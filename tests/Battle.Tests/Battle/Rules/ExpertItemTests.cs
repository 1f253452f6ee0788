/*
 * Puts expert items into the slots of a battle, fires their events by hand and reads what changes
 * in the battle's modifiers, the ship, the gun and the slot display. Many tests start from Battle,
 * which equips one item before the game begins; others write to the static equippedExpertItems and
 * have the battle apply it again. Running the game moves the clock, so that durations and rests
 * can pass. One long test takes the items through the whole list of events, with Begin resetting
 * the shared battle before each pass and State describing it in words that can be compared.
 */
using Torvane.Tests;
using static Torvane.ExpertItem_ConditionId;

namespace Torvane;

public class ExpertItemTests
{
    /// <summary>A battle with one item in the first slot, and a second after it has been applied.</summary>
    static ShipGame Battle(ExpertItemId item, out ExpertItemHUDSlot slot, ExpertItemRarity rarity = ExpertItemRarity.Mythical)
    {
        // The item must be in the inventory before the battle starts, as it is applied from there.
        // Ship 1 and slot 1 count from one and lead to the first HUD slot, index 0.
        var game = new ShipGame(before: () =>
            Inventory.AddItem(new() { id = (int)item, type = (int)rarity, shipUsing = 1, slotUsing = 1 }, default, hack: true));
        game.Run(1);
        slot = game.Battle.hud.expertItems[0];
        Assert.Equal(item, slot.eItem.itemId);
        Assert.False(game.Battle.hud.expertItems[1].Host.Active);
        return game;
    }

    [Theory]
    [InlineData(ExpertItemRarity.Common, 0.04f)]
    [InlineData(ExpertItemRarity.Mythical, 0.12f)]
    public void An_item_works_by_its_rarity_until_another_takes_its_place(ExpertItemRarity rarity, float damage)
    {
        using var game = Battle(ExpertItemId.Amplifier, out var slot, rarity);
        Assert.Equal(damage, game.Battle.mod_Damage.total, 0.0001f);
        Assert.Equal(1, slot.prog.progress);
        // Emptying the array is followed by OnShipSwitched, which makes the battle read the
        // equipped items again. Only then does the old item give back its share and its slot
        // disappear.
        WKExpertItemManager.equippedExpertItems[0] = default;
        game.Battle.OnShipSwitched();
        game.Run(0.2);
        Assert.Equal(0, game.Battle.mod_Damage.total);
        Assert.False(slot.Host.Active);
    }

    /// <summary>
    /// Each string is a limit, a percentage or a list of ships. WaveLessThan is strict, as 4 fails
    /// in the fourth wave, while PowerGreaterThan also holds at its own limit, 3 at weapon level 3.
    /// ChanceMultWave is certain here because 25 times 4 waves makes 100. OnDie is an event and not
    /// a state, and passes when asked as a condition.
    /// </summary>
    public static TheoryData<ExpertItem_ConditionInfo, bool> Conditions => new()
    {
        // in the fourth wave, with ship 1 at weapon level 3
        { new(WaveLessThan, "5"), true },
        { new(WaveLessThan, "4"), false },
        { new(WaveGreaterThan, "3"), true },
        { new(PowerLessThan, "4"), true },
        { new(PowerLessThan, "3"), false },
        { new(PowerGreaterThan, "3"), true },
        { new(Chance, "100"), true },
        { new(Chance, "0"), false },
        { new(ChanceMultWave, "25"), true },
        { new(UsingShip, "2,1"), true },
        { new(NotUsingShip, "2,1"), false },
        { new(HasLaserWeapon), false },
        { new(HasNoLaser), true },
        { new(TimesDied, "1"), false },
        { new(BossAlive), false },
        { new(NumWavesNoShip, "2"), true },
        { new(NumWavesNoShip, "3"), false },
        { new(OnDie), true },
    };

    [Theory, MemberData(nameof(Conditions))]
    public void What_an_item_asks(ExpertItem_ConditionInfo condition, bool holds)
    {
        using var game = new ShipGame();
        new SceneObject("Waves") { new LevelManager() }.Place();
        game.Step();
        // The index counts from zero, so the loop ends in the fourth wave. The inner assignment
        // sets the index and hands the same value to the battle, which counts the waves without a
        // ship.
        for (var wave = 1; wave <= 3; wave++)
            game.Battle.OnLevelWaveChanged(LevelManager.Instance.waveIndex = wave);
        // Weapon levels are stored from zero, so 2 is level 3.
        game.Gun.levelBull = 2;
        Assert.Equal(holds, game.Battle.ExpertItem_CheckCondition(new(ExpertItemId.Amplifier, ExpertItemRarity.Common), condition));
    }

    [Fact]
    public void An_item_with_a_cooldown_rests_between_two_events()
    {
        using var game = Battle(ExpertItemId.PowerUp, out var slot);
        game.Gun.levelBull = 2;
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStart);
        Assert.Equal(3, game.Gun.levelBull);
        game.Run(5);
        // Only 5 seconds have passed, so the event finds the item resting and the weapon stays at
        // 3.
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStart);
        Assert.Equal(3, game.Gun.levelBull);
        // The bar shows how much of the rest is still to come: 5 seconds into a rest of 25, for
        // example, it would stand at 0.8.
        Assert.InRange(slot.progCooldown.progress, 0.7f, 0.85f);
        // Together with the first 5 seconds this makes 26, which is past the rest, so the next
        // wave start works again.
        game.Run(21);
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStart);
        Assert.Equal(4, game.Gun.levelBull);
        game.Battle.ExpertItem_OnConditionTriggered(OnMiniBossKill);
        Assert.Equal(4, game.Gun.levelBull);
    }

    [Fact]
    public void What_lasts_a_while_is_given_back_and_what_stacks_grows()
    {
        // Each game has its own block, so that the first is disposed before the second starts;
        // both use the same static item manager.
        using (var game = Battle(ExpertItemId.BossSlayer, out _))
        {
            game.Battle.ExpertItem_OnConditionTriggered(OnBossMeet);
            Assert.Equal(0.26f, game.Battle.mod_Damage.total, 0.0001f);
            // Long enough for the effect to run out. The share must then be exactly 0, not merely
            // close to it.
            game.Run(34.2);
            Assert.Equal(0, game.Battle.mod_Damage.total);
        }
        using (var game = Battle(ExpertItemId.RageEnergy, out _))
        {
            // Every event adds another 0.01 instead of replacing the last one, so three make 0.03.
            for (var i = 0; i < 3; i++)
                game.Battle.ExpertItem_OnConditionTriggered(OnPowerTake);
            Assert.Equal(0.03f, game.Battle.mod_Damage.total, 0.0001f);
        }
    }

    [Fact]
    public void Two_items_that_do_the_same_add_up_and_end_apart()
    {
        using var game = Battle(ExpertItemId.BossSlayer, out _);
        // The second slot is filled beside the item that Battle put into the first. The lasting
        // 0.12 and the timed 0.26 make 0.38, and once the timed one ends just 0.12 may remain.
        WKExpertItemManager.equippedExpertItems[1] = new(ExpertItemId.Amplifier, ExpertItemRarity.Mythical);
        game.Battle.OnShipSwitched();
        game.Run(0.2);
        game.Battle.ExpertItem_OnConditionTriggered(OnBossMeet);
        Assert.Equal(0.38f, game.Battle.mod_Damage.total, 0.0001f);
        game.Run(34.2);
        Assert.Equal(0.12f, game.Battle.mod_Damage.total, 0.0001f);
    }

    [Fact]
    public void The_chronosphere_works_once()
    {
        using var game = Battle(ExpertItemId.Chronoshpere, out var slot);
        new SceneObject("Waves") { new LevelManager() }.Place();
        game.Step();
        LevelManager.Instance.waveIndex = 1;
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStartInstant);
        Assert.True(game.Ship.isChronoProtected);
        Assert.Same(slot, game.Battle.GetExpertItemSlot(ExpertItemId.Chronoshpere));
        // Applying the items again on a change of ship must neither take the protection away nor
        // empty the slot's bar.
        game.Battle.OnShipSwitched();
        game.Run(0.2);
        Assert.True(game.Ship.isChronoProtected);
        Assert.Equal(1, slot.prog.progress);
        slot.DeactivateSlot();
        Assert.False(game.Ship.isChronoProtected);
        // The item is put on once more, but the battle remembers apart from the slot that it has
        // been used, so the same event now does nothing.
        game.Battle.ApplyExpertItems([]);
        game.Run(0.2);
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStartInstant);
        Assert.False(game.Ship.isChronoProtected);
        Assert.Equal(0, slot.prog.progress);
    }

    [Fact]
    public void Time_in_use_counts_once()
    {
        using var game = Battle(ExpertItemId.Amplifier, out var slot);
        game.Run(5);
        slot.DeactivateSlot();
        // The first call books about 6 seconds, one from Battle and five from here. A second
        // booking would bring about 12 and leave the range below.
        slot.DeactivateSlot();
        Assert.InRange(game.Battle.expertItemUsage[ExpertItemId.Amplifier], 6, 8);
    }

    [Fact]
    public void A_chance_rolls_at_intervals_and_rests_after_a_success()
    {
        using var game = new TestGame();
        game.Run(1);
        var chance = new PlayerStatModifier { checkInterval = 0.5f, cooldown = 2 };
        // With no share added the total is 0 and the check fails. It uses up no interval, since
        // the next check succeeds without any time passing.
        Assert.False(chance.Check());
        chance.AddMod("a", 0.3f, replace: false);
        // Under the same key, replace: false adds to what is there: 0.3 and 0.2 make 0.5. Doubled
        // by the argument of Check, this is a certain success.
        chance.AddMod("a", 0.2f, replace: false);
        Assert.Equal(0.5f, chance.total);
        Assert.True(chance.Check(2));
        game.Run(1);
        // One second is longer than the interval of 0.5 but shorter than the rest of 2 after a
        // success. Another 1.1 seconds end that rest.
        Assert.False(chance.Check(2));
        game.Run(1.1);
        Assert.True(chance.Check(2));
        // Here replace: true drops the gathered 0.5 for 0.1, and removing a key that was never
        // added changes nothing.
        chance.AddMod("a", 0.1f, replace: true);
        chance.RemoveMod("b");
        Assert.Equal(0.1f, chance.total);
        chance.RemoveMod("a");
        Assert.Equal(0, chance.total);
    }

    [Fact]
    public void Tech_and_the_dragonfire_bomb_help_from_the_start()
    {
        using var game = new ShipGame(before: static () => (ItemManager.activeBoom, ItemManager.typeActiveBomb) = (true, (int)BombType.Dragonfire));
        Assert.Equal(GameplayConfig.Get(GameplayConfigId.DFBcrit), game.Battle.mod_RuptureChance.total, 0.0001f);
        Assert.Equal(0, game.Battle.mod_Evasion.total);
    }

    /// <summary>
    /// The order matters: state carries over from one event to the next and only differences are
    /// told, so moving an entry changes the lines. Names need their leading On, because two
    /// characters are cut off when they are printed.
    /// </summary>
    static readonly ExpertItem_ConditionId[] events =
    [
        OnWaveStartInstant, OnWaveStart, OnHitEnemy, OnCrit, OnPowerTake, OnDroneTake, OnSuper, OnBossMeet, OnMiniBossKill, OnBossKill, OnShipDropSkipped, OnEvolve,
        OnEvolveEnd, OnTrapped, OnDie, OnRevived,
    ];

    /// <summary>
    /// Of every item, the best and the plainest one: what it does when it is put on, at each event, and until when; early in a battle, and late in one that has
    /// cost a ship. An event at which nothing happens is left out.
    /// </summary>
    [Fact]
    public void Each_item_does_at_each_event_what_it_did()
    {
        using var game = new ShipGame(before: static () =>
        {
            foreach (var drone in new[] { 2, 4, 6 })
                ItemManager.SetMiniShip(drone);
        });
        new SceneObject("Waves") { new LevelManager() }.Place();
        LevelManager.Instance.Host.SetActive(false); // it only tells which wave that is
        (game.Ship.canDie, game.Gun.shootBanned) = (false, true);
        List<string> lines = [];
        // GetValues returns the items in ascending order of value, and the range leaves out the
        // lowest.
        foreach (var kind in Enum.GetValues<ExpertItemId>()[1..])
            foreach (var rarity in new[] { ExpertItemRarity.Common, ExpertItemRarity.Mythical })
                foreach (var isLate in new[] { false, true })
                {
                    Begin(game, isLate);
                    WKExpertItemManager.equippedExpertItems[0] = new(kind, rarity);
                    WKExpertItemManager.chanceMult = 1000; // it holds
                    // Starting from nothing, the entry for putting the item on lists the whole
                    // state; each later entry holds only what has changed since.
                    string[] before = [];
                    List<string> done = [];
                    game.Battle.ActualApplyExpertItems([]);
                    Tell("put on");
                    foreach (var trigger in events)
                    {
                        // A dead ship passes no enemy, and neither does a battle in which none has
                        // health left.
                        game.Battle.ExpertItem_OnConditionTriggered(trigger, enemy: game.Ship.IsDeath ? null : GameManager.aliveEnemies.Find(static enemy => enemy.hp > 0));
                        // Gives the effect time to show. All 16 events together take 1.6 seconds,
                        // so longer durations are still running when the item is taken off.
                        game.Run(0.1);
                        Tell($"{trigger}"[2..]);
                    }
                    game.Battle.hud.expertItems[0].DeactivateSlot();
                    game.Run(0.1);
                    Tell("taken off");
                    lines.Add($"{kind}, {rarity}{(isLate ? ", late" : "")}: {string.Join(" · ", done)}");

                    // Tells both what is new and what is gone: from weapon 3 to weapon 4 it writes
                    // "weapon 4, not weapon 3". Except works on sets, so two equal texts count as
                    // one.
                    void Tell(string when)
                    {
                        var now = State(game);
                        if (now.Except(before).Concat(before.Except(now).Select(static state => $"not {state}")).ToArray() is { Length: > 0 } changes)
                            done.Add($"{when}: {string.Join(", ", changes)}");
                        before = now;
                    }
                }
        Kept.Check("Items", "in battle", lines);
    }

    /// <summary>
    /// All passes share one game, so whatever an item could have left must be reset here. The fixed
    /// seed gives each pass the same random numbers at its start. Late means ship 8 with weapon
    /// level 8 in the twelfth wave after one death; early means weapon level 3 in the second wave.
    /// </summary>
    static void Begin(ShipGame game, bool isLate)
    {
        Rand.Seed(1);
        // Must come before the caller equips the next item, so that the old one still gives back
        // its own effects.
        game.Battle.hud.expertItems[0].DeactivateSlot();
        // Otherwise an item that works once in a battle would stay silent in its later passes.
        game.Battle.ei_onceTriggeredItems.Clear();
        game.Ship.ForceDeactivateShield();
        game.Ship.shieldUntil = 0;
        game.Ship.SetShip(isLate ? 8 : 0, isLate ? 7 : 2);
        game.Gun.RemoveSuper();
        (game.Ship.timesDied, LevelManager.Instance.waveIndex, game.Battle.numWavesNoShip) = (isLate ? 1 : 0, isLate ? 11 : 1, isLate ? 9 : 0);
        foreach (var drone in MiniShipManager.instance.miniships)
            drone.Host.SetActive(false);
        (game.Battle.miniLeft, game.Battle.miniRight) = (0, 0);
        // The array is a snapshot, because switching things off may change the lists being walked.
        foreach (var left in GameManager.aliveEnemies.Select(static enemy => enemy.Host).Concat(game.Battle.droppingBonuses).ToArray())
            left.SetActive(false);
        game.Run(0.3);
        // Placed last, after the clearing and the short run, so that each pass begins with one
        // fresh enemy.
        StandingEnemy.Stand(0, 3);
    }

    /// <summary>
    /// Builds one text for each thing worth telling, so that two moments can be compared as sets.
    /// </summary>
    static string[] State(ShipGame game)
    {
        var (battle, ship, gun, slot) = (game.Battle, game.Ship, game.Gun, game.Battle.hud.expertItems[0]);
        var enemy = GameManager.aliveEnemies.FirstOrDefault();
        // The modifiers are found by reflection, so a new public PlayerStatModifier field of
        // GameManager joins without a change here. Four characters are cut from its name:
        // mod_Damage at 0.12 becomes "Damage 0.12". Shares of 0 are left out.
        return
        [
            .. from field in typeof(GameManager).GetFields()
               where field.FieldType == typeof(PlayerStatModifier)
               let share = (PlayerStatModifier)field.GetValue(battle)
               where share.total != 0
               select FormattableString.Invariant($"{field.Name[4..]} {share.total:0.###}{(share.cooldown > 0 ? $" each {share.cooldown:0.#} s" : "")}"),
            $"weapon {gun.levelBull + 1}",
            .. MiniShipManager.instance.miniships.Where(static drone => drone.Host.Active).Select(static drone => $"drone {drone.typeMiniShip}"),
            .. battle.droppingBonuses.Where(static thing => thing.Active).Select(static thing => $"{thing.Name} falls"),
            .. Yes(gun.super, "super"), .. Yes(ship.isShield, "a shield"), .. Yes(ship.isChronoProtected, "a second chance"),
            .. Yes(ship.pvpMinDownBull > 0, $"keeps weapon {ship.pvpMinDownBull}"), .. Yes(battle.expertItemGoldBonus > 0, $"gold {battle.expertItemGoldBonus:0.##}"),
            .. slot.prog.progress > 0 ? [slot.eItem.duration > 0 ? $"works {slot.eItem.duration:0.#} s" : "works"] : Array.Empty<string>(),
            .. slot.progCooldown.progress > 0 ? [$"rests {slot.eItem.cooldown:0.#} s"] : Array.Empty<string>(),
            .. Yes(enemy == null || enemy.hp <= 0, "the enemy is felled"), .. Yes(enemy is { hp: > 0 } && enemy.hp < enemy.maxHp, "the enemy is hurt"),
            .. Yes(enemy is { checkFrozen: true }, "the enemy is frozen"), .. Yes(enemy is { curEmpDur: > 0 }, "the enemy is jammed"),
            .. Yes(enemy is { burnedDuration: > 0 }, "the enemy burns"),
        ];

        // An empty array spreads into nothing, so a condition that does not hold leaves no trace
        // in the list.
        static string[] Yes(bool isSo, string text) => isSo ? [text] : [];
    }

    [Fact]
    public void The_giant_slayer_fells_any_plain_enemy_and_no_part_of_a_boss()
    {
        using var game = Battle(ExpertItemId.GiantSlayer, out var slot);
        var boss = SmallBoss.Make(new Vector2(0, 3), 10_000, null, ["A", "B"]);
        var part = boss.Part("A");
        // The part of the boss is hit first, while the item is not resting, so it is spared for
        // what it is. The same hit of 1 then fells the plain enemy and starts the rest.
        part.AddHealth(-1, DamageType._NONE);
        Assert.True(part.hp > 1000, $"{part.hp} left");
        var enemy = StandingEnemy.Stand(0, 0);
        enemy.AddHealth(-1, DamageType._NONE);
        Assert.True(enemy.hp <= 0 && slot.progCooldown.progress > 0);
    }

    /// <summary>
    /// The gain stays under 1.25 where only some of the fire is of that kind: a quarter more on 48
    /// percent of the damage gives 1.12. Counting the share twice would land far outside the
    /// tolerance of 0.02.
    /// </summary>
    [Theory]
    [InlineData(DamageType.Beam, 9, 1.24)]
    [InlineData(DamageType.Homing, 15, 1.12)]
    public void A_quarter_more_for_one_kind_of_shot_counts_once(DamageType kind, int ship, double more)
    {
        using var game = new ShipGame();
        var range = new DamageRange();
        var before = range.Measure(ship, 10, 11).One;
        (kind == DamageType.Beam ? game.Battle.mod_DamageBeam : game.Battle.mod_DamageHoming).total = 0.25f;
        Assert.Equal(more, range.Measure(ship, 10, 11).One / before, 0.02);
    }

    [Fact]
    public void A_shield_of_an_item_comes_while_that_of_the_ship_rests_and_leaves_this_rest_as_it_is()
    {
        using var game = Battle(ExpertItemId.TitaniumShield, out _);
        // A shield of one second is over after the two that follow, which leaves the ship's own
        // shield resting.
        game.Ship.ActiveShield(1, false);
        game.Run(2);
        Assert.False(game.Ship.isShield);
        var rest = game.Ship.WaitShield8;
        game.Battle.ExpertItem_OnConditionTriggered(OnBossMeet);
        // The item's shield is still up after 10.5 seconds and gone one second later, while the
        // ship's rest keeps the value noted before.
        game.Run(10.5);
        Assert.True(game.Ship is { isShield: true, safeSpaceShip8.Active: true, checkActive: true } && game.Ship.WaitShield8 == rest);
        game.Run(1);
        Assert.False(game.Ship.isShield || game.Ship.safeSpaceShip8.Active);
    }

    [Theory]
    [InlineData(ExpertItemId.DefenceMatrix), InlineData(ExpertItemId.OrbitalShield)]
    public void Bullets_near_the_ship_are_caught(ExpertItemId kind)
    {
        using var game = Battle(kind, out _);
        game.Battle.ExpertItem_OnConditionTriggered(OnWaveStart);
        // Twelve bullets stand on a circle of radius 1.15 around the ship, half a radian apart,
        // from 0 to 5.5 and so nearly all the way round. An item that guards only one side would
        // miss some.
        var bullets = Enumerable.Range(0, 12).Select(i => new SceneObject("Bullet",
            at: game.Ship.Transform.Position + 1.15f * new Vector2(MathF.Cos(i * 0.5f), MathF.Sin(i * 0.5f)))
        {
            new CircleCollider(0.1f), new EBull(),
        }.Place()).ToArray();
        foreach (var bullet in bullets)
            bullet.Layer = Layers.EnemyBullet;
        game.Run(1);
        // A caught bullet may be destroyed or merely switched off; either will do.
        Assert.All(bullets, static bullet => Assert.False(bullet.Alive() && bullet.Active));
    }
}
