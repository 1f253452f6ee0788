using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Waves for tests, written as in a level's file.</summary>
static class Waves
{
    /// <summary>A battle without a level, a ship or an end.</summary>
    public sealed class Field : GameManager
    {
        protected override void OnWake() { }

        protected override void OnBegin() { }
    }

    public static JsonArray Write(string groups) =>
        WaveRows.Write(JsonNode.Parse($$"""{ "waves": [{ "groups": [{{groups}}] }] }""").AsObject(), 1);

    /// <summary>A wave that has read its records and sleeps.</summary>
    public static SpawnEnemy Make(TestGame game, JsonNode records)
    {
        GameManager.state = GameManager.State.Playing;
        var spawner = new SpawnEnemy { nameData = "None" };
        new SceneObject("Wave") { spawner }.Place();
        game.Step();
        Assert.False(spawner.Host.Active);
        spawner.eData = spawner.ePathData = records;
        return spawner;
    }

    public static SpawnEnemy Start(this SpawnEnemy spawner)
    {
        spawner.Host.SetActive(true);
        spawner.StartSpawn();
        return spawner;
    }

    /// <summary>The one enemy of a wave, flown in.</summary>
    public static EnemyFly FlyIn(TestGame game, string group)
    {
        Make(game, Write(group)).Start();
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies is [{ eFly.doneFly: true }, ..]));
        return GameManager.aliveEnemies[0].eFly;
    }
}
