/*
 * Builds every wave of a table from its level text, lets it play and checks that the expected
 * number of enemies comes, that the last of them moves as widely as told, and that the wave is
 * gone once all are killed. Along the way it writes down where the crowd stands and who carries a
 * bonus, and hands these lines to `Kept.Check` at the end. All waves share one battle, so each
 * must be cleared before the next is built.
 */
namespace Torvane.Tests;

/// <summary>The figures of the levels' waves, and what may be said of any wave.</summary>
public class FigureTests
{
    /// <summary>A wave, how many come, and the room that the last of them needs for its moves once all are there.</summary>
    static readonly (string Wave, int Enemies, float Width, float Height)[] waves =
    [
        ("'rows': ['dart*3']", 3, 0, 0),
        ("'rows': ['dart*3'], 'sway': [0.6, 2]", 3, 1.2f, 0),
        ("'rows': ['dart*3'], 'bob': [0.6, 2]", 3, 0, 1.2f),
        ("'rows': ['dart*3'], 'corners': [0.6, 2]", 3, 1.2f, 1.2f),
        ("'block': ['dart*3']", 3, 2, 1.2f),
        ("'wheel': 'dart*6'", 6, 3.6f, 3.6f),
        ("'doors': 'dart*4'", 4, 1.7f, 0.6f),
        ("'escort': 'dart', 'by': 'dart*4'", 5, 5, 4.5f),
        ("'train': 'dart*4'", 4, 5, 12),
        ("'snake': 'dart*4'", 8, 2, 12),
        ("'ambush': 'dart*4'", 4, 0, 0),
        ("'shower': 'dart*4'", 4, 0, 12),
        ("'gates': [2], 'who': 'dart'", 5, 0, 12),
        ("'lanes': [0, [1, 5]], 'who': 'dart*2'", 6, 0, 12),
        ("'streams': [3.8, 2.2], 'who': 'dart'", 2, 9, 1.5f),
        ("'galaxy': 'dart*4'", 4, 7, 4),
        ("'pictures': [['x x'], ['x   x'], ['x     x']], 'who': 'dart'", 2, 0.4f, 0),
        ("'pictures': [['x x'], ['x   x']], 'who': 'dart', 'dive': true", 2, 0.5f, 8),
    ];

    [Fact]
    public void A_wave_moves_as_it_is_told_and_ends_with_its_last_enemy()
    {
        using var battle = new ShipGame();
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        List<string> found = [];
        foreach (var (said, count, width, height) in waves)
        {
            // Seeded for each wave, so that adding or moving a row in the table does not change
            // the chances of the others.
            Rand.Seed(2);
            // Single quotes keep the table readable and become double ones here: 'rows':
            // ['dart*3'] turns into { "waves": [ { "rows": ["dart*3"] } ] }.
            var file = new LevelFile("Level.json", $"{{ 'waves': [ {{ {said} }} ] }}".Replace('\'', '"'), 5);
            var made = WaveContent.Build("None", file.Waves[0]);
            var wave = made.Place().Get<SpawnEnemy>();
            battle.Step();
            // Both fields must be filled before `Start`, which is called by hand below.
            wave.eData = wave.ePathData = WaveRows.Write(file.Data, 1);
            wave.Start();
            List<string> crowd = [];
            // Six looks, a second apart, while the wave comes in. They do not count towards the
            // room, or the way in would pass for a move.
            for (var second = 0; second < 6; second++)
            {
                battle.Run(1);
                crowd.Add(Crowd());
            }
            Dictionary<Enemy, Bounds> room = [];
            // 90 looks of 6 frames are 540 frames, 9 seconds at 60 a second. Looks 19, 39, 59 and
            // 79 also tell the crowd, which makes ten entries a wave.
            for (var look = 0; look < 90; look++)
            {
                battle.Game.Step(6);
                if (look % 20 == 19)
                    crowd.Add(Crowd());
                foreach (var enemy in GameManager.aliveEnemies)
                {
                    var at = enemy.VisualTransform.Position;
                    // An enemy seen for the first time starts with a box of no size at his own
                    // place, not at the origin, which would widen it.
                    var so = room.GetValueOrDefault(enemy, new(at, at));
                    room[enemy] = new(Vector2.Min(so.Min, at), Vector2.Max(so.Max, at));
                }
            }
            // Counts the different enemies seen during the looks. The wave's text is on both sides
            // only so that a failure names it.
            Assert.Equal((said, count), (said, room.Count));
            var moves = room[GameManager.aliveEnemies[^1]].Size;
            Assert.True(Needs(moves.X, width) && Needs(moves.Y, height), $"{said}: it moves over {moves}.");

            var carriers = GameManager.aliveEnemies.Where(static enemy => enemy.dropBonusEnemy != DropBonusEnemy.normal).Select(static enemy => $"{enemy.indexInWave}");
            found.Add($"{said}: {string.Join(" · ", crowd)} · {string.Join(' ', carriers)} carry");

            // The list is read afresh for each kill, since killing changes it and a `foreach` over
            // it would throw.
            while (GameManager.aliveEnemies is [var one, ..])
                one.Kill();
            battle.Run(0.5);
            Assert.True(made.IsDestroyed && SpawnEnemy.count == 0, $"{said}: it does not end.");
        }
        Kept.Check("Enemies", "figures", found);

        // How many there are, about which place, and how much room they take.
        static string Crowd()
        {
            var places = GameManager.aliveEnemies.ConvertAll(static enemy => enemy.VisualTransform.Position);
            if (places.Count == 0)
                return "none";
            // Places at x -1, 0 and 1 give a middle of 0 and a width of 2.
            Vector2 min = places.Aggregate(Vector2.Min), max = places.Aggregate(Vector2.Max), middle = (min + max) / 2, size = max - min;
            // The 0.01 moves values off the edge of rounding: 0.0499 and 0.0501 both become 0.1.
            // The third part of the format writes a tiny negative as 0, not -0.
            return FormattableString.Invariant($"{places.Count} at {middle.X + 0.01f:0.#;-0.#;0},{middle.Y + 0.01f:0.#;-0.#;0} {size.X + 0.01f:0.#}x{size.Y + 0.01f:0.#}");
        }

        // Told 0 means that it must hardly move. Otherwise only too little fails: 1.2 asks for
        // more than 1.08, and more room is accepted.
        static bool Needs(float room, float told) => told == 0 ? room < 0.05f : room > 0.9f * told;
    }
}
