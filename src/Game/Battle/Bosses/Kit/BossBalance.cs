using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Evens out the row of bosses, so that none is much longer or harder than its neighbours. One file holds it for all of them; pilots have measured it.
/// </summary>
/// <param name="Health">Beside what <see cref="DifficultyCurve"/> says for its level: less for one that is hard to hit.</param>
/// <param name="Shots">Beside the bullets of its attacks: more for one that is easily dodged.</param>
readonly record struct BossBalance(float Health, float Shots)
{
    static JsonObject rows;

    static JsonObject Rows => rows ??= LevelFile.Parse("levels/Bosses.json", Content.Text("levels/Bosses.json"));

    public static BossBalance Of(int level) => Rows[$"{level}"] is { } row ? new(row["health"].ToFloat(), row["shots"].ToFloat()) : new(1, 1);
}
