using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Makes a wave from its description in a level's file.</summary>
[StandIn]
public static class WaveContent
{
    public static SceneObject Build(string name, JsonObject wave) => new(name) { new SpawnEnemy { amount = (int?)wave["count"] ?? 5 } };
}
