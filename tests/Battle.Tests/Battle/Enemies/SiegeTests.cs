/*
 * Measures how many shots bring down the enemies of a chapter when they stand together, and
 * compares the result with a kept record. The test hands the kinds of one chapter, or up to seven
 * kinds from the common list, to Besiege, which builds one wave of them on a battle shared by the
 * whole test. Besiege shoots at its enemies in turn, then clears the field for the next siege. Its
 * lines are gathered in order and checked together at the end.
 */
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>
/// How many shots bring each down, a quarter of its health each, when all kinds of a chapter are there and are hit in turn: who guards, heals or revives others, wakes
/// late or comes back. See <see cref="Kept"/>.
/// </summary>
public sealed class SiegeTests : IDisposable
{
    const int Share = 4, Rounds = 16, Row = 7;
    const float Between = 0.3f;

    readonly ShipGame battle = new();
    readonly FieldWatch watch;

    public SiegeTests() => watch = new(battle);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Each_bears_as_many_shots_in_company_as_before()
    {
        List<string> found = [];
        foreach (var chapter in Chapter.All)
            if (chapter.Find("kinds") is JsonObject kinds)
                found.Add(Besiege([.. kinds.Select(static kind => kind.Key)]));
        foreach (var kinds in JsonNode.Parse(Content.Text("levels/Kinds.json")).AsObject().Select(static kind => kind.Key).Chunk(Row))
            found.Add(Besiege(kinds));
        Kept.Check("Enemies", "sieges", found);
    }

    string Besiege(string[] kinds)
    {
        watch.BeginAnew();
        // A dart joins the kinds as the last group. Groups fill rows of three: number 7 gets x (7
        // % 3 - 1) * 2 = 0 and y 4.4 - 2 * 1.2 = 2.0.
        var groups = kinds.Append("dart").Select(static (kind, i) =>
            $$"""{ "who": "{{kind}}", "form": ["x x"], "at": [{{(i % 3 - 1) * 2}}, {{4.4 - i / 3 * 1.2:0.0}}], "path": "drop" }""");
        var wave = Waves.Make(battle.Game, Waves.Write(string.Join(", ", groups))).Start();
        watch.Run(2.5);
        // This list is fixed once they have flown in, so those who come later are not shot at.
        var all = GameManager.aliveEnemies.Where(enemy => enemy.Transform.Parent == wave.Transform).OrderBy(static enemy => enemy.indexInWave).ToArray();
        var shots = new int[all.Length];
        HashSet<Enemy> gone = [];
        for (var round = 0; round < Rounds && gone.Count < all.Length; round++)
            for (var i = 0; i < all.Length; i++)
            {
                var enemy = all[i];
                if (gone.Contains(enemy))
                    continue;
                if (enemy is not { hp: > 0, Host.Active: true })
                {
                    // A death is noticed only at the enemy's next turn. Who is revived before that
                    // is shot at further, and who falls to the shot of the last round is still
                    // told as "-".
                    gone.Add(enemy);
                    continue;
                }
                shots[i]++;
                var shot = PoolUtils.Spawn<BulletController>("BullPlayer", enemy.centerPos);
                shot.dmg = enemy.maxHp / Share;
                watch.Run(Between);
                if (shot.Host.Active)
                    shot.Des(); // it has met nobody
            }
        // Two of a kind stand in a group, so indexInWave 5 belongs to kind 5 / 2 = 2. The query
        // runs only in the Join below, after the field is cleared; shots and gone no longer change
        // by then.
        var told = all.Select((enemy, i) => (Kind: kinds.Append("dart").ElementAtOrDefault(enemy.indexInWave / 2), Shots: gone.Contains(enemy) ? $"{shots[i]}" : "-"))
            .GroupBy(static one => one.Kind).Select(static kind => $"{kind.Key} {string.Join(' ', kind.Select(static one => one.Shots))}");
        wave.On = false;
        watch.Clear();
        wave.Host?.Destroy();
        return string.Join(" · ", told);
    }
}
