using Torvane.Tests;

namespace Torvane;

/// <summary>
/// Two uses of each arm, second by second: what is there of it, how much it hurts, in units of the ship's attack, and how many it holds. See
/// <see cref="Kept"/>.
/// </summary>
public class ArmUseTests
{
    /// <summary>A weapon is used that often: some volleys have something more.</summary>
    const int Volleys = 7;

    const int Health = 1_000_000;

    /// <summary>They have come down to the ship, besides those of the range: some arms reach only who is near.</summary>
    static readonly Vector2[] near = [new(-1.7f, -2.7f), new(1.7f, -2.7f)];

    [Theory, InlineData(1), InlineData(3), InlineData(RaduvizoZSkill.MAX_LEVEL)]
    public void Each_arm_does_what_it_did_from_the_first_to_the_last_moment_of_its_use(int level)
    {
        using var game = new TestGame();
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        game.Step();
        foreach (var place in near)
            EnemyPages.Bring("EnemyNew", 0, place, null, Health);
        List<string> found = [];
        for (var i = 0; i < ArmRange.Arms.Length; i++)
        {
            range.Arm.Stop();
            game.Run(3); // what is in the air, and what burns
            Rand.Seed(1);
            range.Take(i, level, isBoss: false);
            var seconds = (int)MathF.Ceiling((range.Arm is WeaponSkill ? Volleys : 2) * range.Arm.Data.CoolDown);
            found.Add($"{ArmRange.Arms[i].Name}: {string.Join(" · ", Enumerable.Range(0, seconds).Select(_ => Second()))}");
        }
        LaunchOptions.Current.Level = 0;
        Kept.Check("Runs", $"arms at level {level}", found);

        string Second()
        {
            SortedSet<string> seen = new(StringComparer.Ordinal);
            var (before, held) = (Lost(), 0);
            for (var frame = 0; frame < 60; frame++)
            {
                game.Step();
                foreach (var part in range.Arm.Transform)
                    if (part.Host.ActiveSelf)
                        seen.Add(part.Host.Name.Replace("(Clone)", ""));
                held = Math.Max(held, GameManager.aliveEnemies.Count(static enemy => enemy.checkFrozen || enemy.isStopFire));
            }
            return $"{string.Join(' ', seen)} {(Lost() - before) / ShipStatsManager.Instance.TotalATK:0}{(held > 0 ? $" holds {held}" : "")}".TrimStart();
        }

        static double Lost() => GameManager.aliveEnemies.Sum(static enemy => (double)enemy.maxHp - enemy.hp);
    }
}
