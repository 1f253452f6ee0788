using Torvane.Tests;

namespace Torvane;

/// <summary>
/// Two uses of each arm, second by second: what is there of it, how much it hurts, in units of the ship's attack, and how many it holds and silences. Then how
/// many of each of its parts there were at once, how large, and how far from the ship. See <see cref="Kept"/>.
/// </summary>
public class ArmUseTests
{
    /// <summary>A weapon is used that often: some volleys have something more.</summary>
    const int Volleys = 7;

    const int Health = 1_000_000;

    /// <summary>They have come down to the ship, besides those of the range: some arms reach only who is near.</summary>
    static readonly Vector2[] near = [new(-1.7f, -2.7f), new(1.7f, -2.7f)];

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(RaduvizoZSkill.MAX_LEVEL)]
    public void Each_arm_does_what_it_did_from_the_first_to_the_last_moment_of_its_use(int level)
    {
        using var game = new TestGame();
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        game.Step();
        var ship = range.Transform.Host.AllInChildren<SpriteRenderer>().Select(static part => part.Host).First(static part => part.Name == "Ship").Transform;
        foreach (var place in near)
            EnemyPages.Bring("EnemyNew", 0, place, null, Health);
        List<string> found = [];
        for (var i = 0; i < ArmRange.Arms.Length; i++)
        {
            range.Arm.Stop();
            game.Run(3); // what is in the air, and what burns
            Rand.Seed(1);
            range.Take(i, level, isBoss: false);
            Dictionary<string, (int Count, float Size, float Reach)> parts = [];
            var seconds = (int)MathF.Ceiling((range.Arm is WeaponSkill ? Volleys : 2) * range.Arm.Data.CoolDown);
            found.Add($"{ArmRange.Arms[i].Name}: {string.Join(" · ", Enumerable.Range(0, seconds).Select(_ => Second(parts)))}");
            if (parts.Count > 0)
                found.Add($"    {string.Join(", ", parts.OrderBy(static part => part.Key, StringComparer.Ordinal)
                    .Select(static part => $"{part.Value.Count} {part.Key} of {part.Value.Size:0.#} to {part.Value.Reach:0}"))}");
        }
        LaunchOptions.Current.Level = 0;
        Kept.Check("Runs", $"arms at level {level}", found);

        string Second(Dictionary<string, (int Count, float Size, float Reach)> parts)
        {
            SortedSet<string> seen = new(StringComparer.Ordinal);
            var (before, held, silent) = (Lost(), 0, 0);
            for (var frame = 0; frame < 60; frame++)
            {
                game.Step();
                foreach (var same in Parts().GroupBy(static part => part.Host.Name.Replace("(Clone)", "")))
                {
                    seen.Add(same.Key);
                    var known = parts.GetValueOrDefault(same.Key);
                    parts[same.Key] = (Math.Max(known.Count, same.Count()), Math.Max(known.Size, same.Max(static part => part.LocalScale.X)),
                        Math.Max(known.Reach, same.Max(part => Vector2.Distance(part.Position, ship.Position))));
                }
                held = Math.Max(held, GameManager.aliveEnemies.Count(static enemy => enemy.checkFrozen && enemy.eFly is { isHeld: true }));
                silent = Math.Max(silent, GameManager.aliveEnemies.Count(static enemy => enemy.isStopFire));
            }
            return $"{string.Join(' ', seen)} {(Lost() - before) / ShipStatsManager.Instance.TotalATK:0}{(held > 0 ? $" holds {held}" : "")}{(silent > 0 ? $" silences {silent}" : "")}"
                .TrimStart();
        }

        IEnumerable<Transform> Parts()
        {
            foreach (var part in range.Arm.Transform)
                if (part.Host.ActiveSelf)
                    yield return part;
        }

        static double Lost() => GameManager.aliveEnemies.Sum(static enemy => (double)enemy.maxHp - enemy.hp);
    }
}
