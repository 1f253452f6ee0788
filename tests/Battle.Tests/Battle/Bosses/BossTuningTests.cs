/*
 * Boss features that reach beyond one fight or one object are tried here: numbers tuned by
 * difficulty, settings read from JSON, wins and losses that outlast a restart, and skills that act
 * on the player's ship. The tuning tests build a bare object and compare its fields, while the
 * others load a real level or campaign and let it run before they look. BossConfig, GameManager
 * and the records of WKBossController are static, so a test sets what it needs of them before the
 * scene is loaded or placed.
 */
using Torvane.Torm;

namespace Torvane;

/// <summary>Bosses tuned from outside, bosses that remember who lost to them, and those that silence guns.</summary>
public class BossTuningTests
{
    /// <param name="strength">Of the number, from which it was 10 or 7.</param>
    [Theory]
    [InlineData(1, 0.5f, true, 0, 10), InlineData(2, 0.5f, false, 0, 15), InlineData(2, 0.5f, true, 0, 6.667f), InlineData(1.5f, 1, false, 4, 16), InlineData(1.25f, 1, false, 5, 10), InlineData(0, 1, true, 0, 10)]
    public void A_number_follows_the_difficulty(float difficulty, float strength, bool inversed, float step, float expected)
    {
        // The factor is 1 + (difficulty - 1) * strength: 2 at strength 0.5 gives 1.5, so 10
        // becomes 15, or 10 / 1.5 = 6.667 when inversed. A step then rounds to its nearest
        // multiple: 15 becomes 16 by fours, and 12.5, halfway between 10 and 15, becomes 10 by
        // fives. Difficulty 0 at strength 1 makes the factor 0, by which nothing can be divided,
        // and the number stays 10.
        using var game = new TestGame();
        var shot = new QorCircleShot { _BulletSpeed = 10, _BulletNum = 10 };
        var tuning = new WKBossDifficultyController
        {
            difficulty = difficulty,
            varRefs = [.. new[] { "_BulletSpeed", "_BulletNum" }.Select(name => new WKBossDifficultyController.VariableReference
            {
                componentName = "QorCircleShot", componentPath = "Gun", variablePath = name, strength = strength, inversed = inversed, incrementStep = step,
            })],
        };
        new SceneObject("Boss") { tuning, new SceneObject("Gun") { shot } }.Place();
        // Paths such as "Gun" are looked up from this root, so it has to be set before Apply.
        tuning.componentRoot = tuning.Transform;
        tuning.Apply();
        tuning.Apply(); // from the first value, not from the last
        Assert.Equal(expected, shot._BulletSpeed, 0.001f);
        Assert.Equal((int)MathF.Round(expected), shot._BulletNum);
    }

    [Fact]
    public void Settings_from_outside_reach_only_what_may_be_tuned()
    {
        using var game = new TestGame();
        var shot = new QorCircleShot { _BulletSpeed = 2 };
        var enemy = new Enemy { hp = 50 };
        // Stored under the controller's id before the object is placed, because applyOnEnable
        // makes the values count as soon as it is enabled.
        BossConfig.instance.varRefs["boss"] = """
            { "id": "boss", "difficulty": 3, "applyOnEnable": true, "varRefs": [
              { "componentName": "QorCircleShot", "variablePath": "_BulletSpeed", "strength": 1, "originalValue": -9999 },
              { "componentName": "Enemy", "variablePath": "pointForDie", "strength": 1, "originalValue": -9999 },
              { "componentName": "Enemy", "variablePath": "Host.Scene.Nothing", "strength": 1, "originalValue": -9999 } ] }
            """;
        var points = enemy.pointForDie = 7;
        var thing = new SceneObject("Boss") { shot, enemy };
        var tuning = new WKBossDifficultyController { id = "boss", componentRoot = thing.Transform };
        thing.Add(new SceneObject("Tuning") { tuning });
        thing.Place();
        // The speed is tuned from 2 to 2 * 3 = 6. The points exist but may not be tuned and stay
        // 7, and the path that leads nowhere does not stop the rest.
        Assert.Equal((6, points), (shot._BulletSpeed, enemy.pointForDie));
        // The message is announced before the call that causes it. Text that cannot be parsed
        // leaves the difficulty of 3 in place.
        game.Expect("cannot be read");
        tuning.Deserialize("{ no");
        Assert.Equal(3, tuning.difficulty);
    }

    [Fact]
    public void Who_has_only_lost_to_a_boss_is_helped_once()
    {
        using var game = new TestGame();
        WKBossController.AddBossLosses("StarEater", 1);
        // The loss has to survive the restart; a boss never met counts as 0.
        game.Restart();
        Assert.Equal((0, 1, 0),
            (WKBossController.GetBossWins("StarEater"), WKBossController.GetBossLosses("StarEater"), WKBossController.GetBossLosses("Anvil")));
        Assert.True(Meet().droppedShipOnRematch);
        Assert.Equal(1, Time.Scale);
        // One win is enough to end the help, although the loss is still on record.
        WKBossController.AddBossWins("StarEater", 1);
        Assert.False(Meet().droppedShipOnRematch);

        // Loads the fight anew at each call, so the controller returned has decided about the help
        // from the records as they are then.
        WKBossController Meet()
        {
            (GameManager.levelScene, GameManager.difficultLevelBoss) = (140, 1);
            game.Load("BossCampaign");
            game.Run(3);
            return WKBossController.instances[0];
        }
    }

    [Fact]
    public void Silence_jams_the_ship_that_it_reaches_and_webs_grow()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        var ship = PlayerController.Instance;
        var silence = new SilentSkill { type = AOEDetection<PlayerController>.TYPE.INCREASE_SINGLE_EXPLODE, numOfExplode = 3, timeExplode = 0.6f };
        var spinner = new Boss196AnimEvent
        {
            silentSkill = silence, globalWeb = new("TestWeb", static () => new("Web", scale: 3) { new WKEBullExplosion { disableDelay = 9 } }),
        };
        new SceneObject("Boss", at: ship.Transform.Position + new Vector2(0, 0.8f)) { spinner, new SceneObject("Silence", active: false) { silence } }.Place();
        spinner.UsingSkill(1);
        game.Run(0.25);
        // The ship is 0.8 away. It is not reached after 0.25 of the 0.6 seconds but is by 0.45, so
        // the area must spread in stages.
        Assert.Empty(silence.Targets);
        game.Run(0.2);
        Assert.Equal([ship], silence.Targets);
        for (var i = 0; i < 3; i++)
            spinner.UsingSkill(0);
        // 3.3075 is 3 * 1.05 * 1.05: the scale of the web, widened twice in three casts.
        Assert.Equal(3.3075f, spinner.webRadius, 0.001f);
        // Forty more steps of 1.05 would take the radius above 20, so this shows the upper limit
        // of 9.
        for (var i = 0; i < 40; i++)
            spinner.UsingSkill(0);
        Assert.Equal(9, spinner.webRadius);
    }

    [Fact]
    public void An_echo_has_to_be_broken_twice()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        // ToArray spawns the two once; the bare query would spawn new ones each time it is gone
        // through.
        var echoes = new[] { -1f, 1 }.Select(static x => PoolUtils.Spawn<EchoEnemy>("EnemyEcho", new(x, 3))).ToArray();
        foreach (var echo in echoes)
            echo.maxHp = echo.hp = 20;
        echoes[0].Kill();
        game.Run(4);
        // The first to fall stays in the scene but cannot be hit, while its partner still can.
        Assert.Equal((true, false, true), (echoes[0].Host.Active, echoes[0].enableDamage, echoes[1].enableDamage));
        echoes[1].Kill();
        game.Run(4);
        // Once both are down they come back together with 10, half of their maxHp of 20. The next
        // kills are final.
        Assert.All(echoes, static echo => Assert.Equal((true, 10), (echo.enableDamage, echo.hp)));
        foreach (var echo in echoes)
            echo.Kill();
        game.Run(1);
        Assert.All(echoes, static echo => Assert.False(echo.Host.Active));
    }
}
