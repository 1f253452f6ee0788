/*
 * Follows waves of enemies from their records to their end: who comes and when, what ends or stops
 * a wave, and how health and other values are adjusted. Most tests write a group as in a level's
 * file, let Waves.Make place a sleeping spawner with the records, and wake it with Start. They
 * then run the game and read the static lists, GameManager.aliveEnemies and SpawnEnemy.count. What
 * changes the spawner itself, such as allowedIndexes or SetTotalHp, is set between Make and Start.
 * The last tests call the tuning methods directly, without a wave.
 */
using System.Text.Json.Nodes;

namespace Torvane;

public class SpawnEnemyTests
{
    static EnemyObject Record(int hp = 100, float timeLoop = 4) => new() { hp = hp, timeLoop = timeLoop, speedBullet = 4 };

    [Fact]
    public void Enemies_come_in_turn_and_the_last_one_ends_the_wave()
    {
        using var game = new TestGame();
        var wave = Waves.Make(game, Waves.Write("""{ "who": "dart", "count": 3, "path": "drop", "gap": 1 }""")).Start();
        // The count holds all who are still to come, not only those on the field.
        Assert.Equal(3, SpawnEnemy.count);
        // With a gap of 1 they come at about 0, 1 and 2, so one is there at 0.5 and all three at
        // 2.5.
        game.Run(0.5);
        Assert.Single(GameManager.aliveEnemies);
        game.Run(2);
        Assert.Equal([0, 1, 2], GameManager.aliveEnemies.Select(enemy => enemy.indexInWave));
        // The copy is needed because a kill takes the enemy out of the list that is being walked.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
        {
            // Checked before each kill, so the wave must outlast the first two deaths and end with
            // the third.
            Assert.False(wave.Host == null);
            enemy.Kill();
            game.Step(2);
        }
        Assert.True(wave.Host == null);
    }

    /// <summary>It has strewn its seeds and would end by itself, but a shot is quicker. The next one is the same object.</summary>
    [Fact]
    public void A_dandelion_ends_once()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "dandelion", "count": 3, "path": "drop", "gap": 1 }""")).Start();
        game.Run(0.5);
        var dandelion = Assert.Single(GameManager.aliveEnemies);
        // Both ways to end are set off one after the other. If both were counted, the count would
        // fall from 3 to 1 instead of 2.
        dandelion.Host.Get<WKShotTrigger>().Fire();
        dandelion.Kill();
        game.Run(2);
        Assert.Equal(2, SpawnEnemy.count);
        Assert.Equal(2, GameManager.aliveEnemies.Count);
    }

    [Fact]
    public void A_pause_between_two_enemies_is_no_reason_to_give_up()
    {
        using var game = new TestGame();
        var wave = Waves.Make(game, Waves.Write("""{ "who": "dart", "path": "drop" }, { "who": "dart", "path": "drop", "after": 8 }""")).Start();
        game.Run(1);
        GameManager.aliveEnemies[0].Kill();
        // By now 8.5 have passed and the second dart, due at 8, is there. The field was empty for
        // about 7, longer than the 5 or so after which a wave with a vanished enemy is given up.
        game.Run(7.5);
        Assert.Single(GameManager.aliveEnemies);
        Assert.False(wave.Host == null);
    }

    [Fact]
    public void A_wave_whose_enemies_have_vanished_is_given_up()
    {
        using var game = new TestGame().Expect("All enemies are disabled for too long");
        var wave = Waves.Make(game, Waves.Write("""{ "who": "dart", "path": "drop" }""")).Start();
        game.Run(1);
        // It is switched off without being killed, so no death is reported and the wave can't end
        // in the usual way.
        GameManager.aliveEnemies[0].Host.SetActive(false);
        // The two runs enclose the limit: the wave still stands after 4.8 and must be gone after
        // 5.2.
        game.Run(4.8);
        Assert.False(wave.Host == null);
        game.Run(0.4);
        Assert.True(wave.Host == null);
    }

    /// <summary>
    /// Each text is valid JSON but no usable wave: nothing, an empty list, a record without its
    /// fields, a word for a number, and a bare number. The wave must report the error and remove
    /// itself, not throw.
    /// </summary>
    [Theory]
    [InlineData("null", "there are no records")]
    [InlineData("[]", "there are no records")]
    [InlineData("""[{ "Hp": 5 }]""", "lacks \"point\"")]
    [InlineData("""[{ "Hp": "many" }]""", "many")]
    [InlineData("17", "there are no records")]
    public void A_broken_wave_is_skipped(string records, string error)
    {
        using var game = new TestGame().Expect(error);
        var wave = Waves.Make(game, JsonNode.Parse(records)).Start();
        game.Step();
        Assert.True(wave.Host == null);
    }

    [Fact]
    public void A_missing_wave_is_skipped()
    {
        using var game = new TestGame().Expect("Level2-99");
        GameManager.state = GameManager.State.Playing;
        // Waves.Make is not used here, since it hands over the records itself and the search by
        // name would not be tested.
        var spawner = new SpawnEnemy { nameData = "Level2-99" };
        new SceneObject("Wave") { spawner }.Place();
        game.Step();
        spawner.Start();
        game.Step();
        Assert.True(spawner.Host == null);
    }

    [Fact]
    public void Only_the_chosen_positions_come()
    {
        using var game = new TestGame();
        var wave = Waves.Make(game, Waves.Write("""{ "who": "dart", "count": 10, "path": "drop" }"""));
        // It must be set before Start, which settles the count. The chosen ones keep their places
        // in the full wave, so their indexes are 2 and 5, not 0 and 1.
        wave.allowedIndexes = [2, 5];
        wave.Start();
        game.Run(1);
        Assert.Equal(2, SpawnEnemy.count);
        Assert.Equal([2, 5], GameManager.aliveEnemies.Select(enemy => enemy.indexInWave));
    }

    [Fact]
    public void A_given_total_of_health_is_shared_out()
    {
        using var game = new TestGame();
        var wave = Waves.Make(game, Waves.Write("""{ "who": "dart", "Hp": 100, "path": "drop" }, { "who": "dart", "Hp": 300, "path": "drop" }"""));
        wave.SetTotalHp(1000);
        wave.Start();
        game.Run(1);
        // The records add up to 400 and the wave is to have 1000, so each health is multiplied by
        // 2.5: 100 becomes 250 and 300 becomes 750. The wish, totalHpToSet, is back at 0 once it
        // is met.
        Assert.Equal([250, 750], GameManager.aliveEnemies.Select(enemy => enemy.hp));
        Assert.Equal((1000, 0), (wave.totalHp, wave.totalHpToSet));
    }

    [Fact]
    public void Records_are_kept_within_what_a_player_can_bear()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""
            { "who": "dart", "path": "drop", "typeEnemy": -3, "speedBullet": 15, "durationHit": 0.5 },
            { "who": "dart", "path": "drop", "speedBullet": 1, "hitToFly": true, "jumpToChar": true }
            """)).Start();
        game.Run(1);
        var (fast, slow) = (GameManager.aliveEnemies[0], GameManager.aliveEnemies[1]);
        // The first record goes beyond the bounds: a type of -3 becomes 0, a bullet speed of 15
        // becomes 12 and a durationHit of 0.5 becomes 1.2. In the second, a bullet speed of 1 is
        // raised to 2 and jumpToChar is dropped.
        Assert.Equal((0, 12, 1.2f), (fast.typeEnemy, fast.speedBullet, fast.eFly.flight.durationHit));
        Assert.Equal((2, false), (slow.speedBullet, slow.eFly.flight.jumpToChar));
    }

    [Theory]
    [InlineData(25, 2, 13, 22)]
    [InlineData(7, 2, 6, 9)]
    public void Endless_waves_add_health(int wave, int league, int enemies, int rocks) =>
        Assert.Equal((enemies, rocks), (StreamMode.BonusOfEnemies(wave, league), StreamMode.BonusOfRocks(wave, league)));

    [Theory]
    [InlineData(0, 40)]
    [InlineData(3, 185)]
    public void Hero_waves_have_health_of_their_own(int wave, int hp) => Assert.Equal(hp, new TerraMode().HealthAt(10, wave));

    [Fact]
    public void The_tuning_changes_a_record_by_its_row()
    {
        using var game = new TestGame();
        DataConfigLevelofDefficult row = new()
        {
            hp = 40, timeLoopFireChange = -20, durationJumChange = -0.2f, speedBulletChange = 1, fireRate = 60, timeMoveChange = 15,
        };
        GAMESTATE.dataConfig = new() { PackData = [new() { data = [row] }] };
        var (strong, quick) = (Record(99, 10), Record(10, 1));
        var flight = new EnemyFlyObject { durationHit = 2, durationMove = 4 };
        var spawner = new SpawnEnemy();
        spawner.ConfigLevelofDefficult(0, 0, strong, flight);
        spawner.ConfigLevelofDefficult(0, 0, quick, new());
        Assert.Equal((138, 9, 5, 60), (strong.hp, strong.timeLoop, strong.speedBullet, strong.rateFire));
        Assert.Equal((1.8f, 4.6f), (flight.durationHit, flight.durationMove));
        Assert.Equal(0.8f, quick.timeLoop, 0.001f);
        spawner.ConfigLevelofDefficult(0, 4, quick, flight); // a tier without a row changes nothing
        Assert.Equal(14, quick.hp);
    }

    [Fact]
    public void Hard_waves_have_two_bombers_well_apart()
    {
        using var game = new TestGame();
        new SceneObject("Battle") { new Waves.Field() }.Place();
        (GameManager.levelScene, GameManager.difficultLevelCampaign, SpawnEnemy.count) = (20, 1, 12);
        var spawner = new SpawnEnemy { nextEnemy = 3 };
        // The query is lazy and changes the spawner as it is walked. The records are all alike, so
        // who gets a bomb depends on the order of the calls; walking the query twice would go on
        // from where the first walk ended.
        var bombers = Enumerable.Range(0, 12).Where(_ =>
        {
            var record = Record();
            spawner.ModifyLevelHard(record);
            return record.isFireBomb;
        });
        Assert.Equal([3, 8], bombers);
    }
}
