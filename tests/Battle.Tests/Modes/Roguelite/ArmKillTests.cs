/*
 * Measures every arm in one game and hands the figures as lines of text to Kept.Check. Watch keeps
 * a crowd standing around the ship and counts who falls; Mine lets single enemies fall between two
 * that outlast it all. Both share the game and the ship's stats, so each seeds chance anew and
 * clears away its enemies before the next measurement.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// Each arm at its last level among enemies who fall: how many do in half a minute, how much life that brings, and what they leave. Then what the mines do that
/// some of them leave. See <see cref="Kept"/>.
/// </summary>
public class ArmKillTests
{
    const int Seconds = 30, Crowd = 24, Health = 150, Life = 40;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    [Fact]
    public void Each_arm_lives_off_who_falls_as_it_did()
    {
        using var game = new TestGame();
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        game.Step();
        List<string> found = [];
        for (var i = 0; i < ArmRange.Arms.Length; i++)
        {
            range.Take(i, RaduvizoZSkill.MAX_LEVEL, isBoss: false);
            found.Add($"{ArmRange.Arms[i].Name}: {Watch()}");
            range.Arm.Stop();
            game.Run(1);
        }
        for (var level = 1; level <= RaduvizoZSkill.MAX_LEVEL; level++)
            found.Add($"mines at level {level}: {Mine(level)}");
        LaunchOptions.Current.Level = 0;
        Kept.Check("Runs", "kills", found);

        string Watch()
        {
            Rand.Seed(1);
            // Health is set to 1 after Prepare, so that whatever stands above 1 at the end was
            // brought by the arm.
            Ship.maxHp = Life;
            Ship.Prepare();
            Ship.Hp = 1;
            var (fallen, places) = (0, 0);
            HashSet<string> left = [];
            List<Enemy> crowd = [];
            for (var frame = 0; frame < Seconds * 60; frame++)
            {
                // The fallen are counted and dropped from the list first, so that the refill each
                // half second brings the crowd back to 24. Places follow from a running number and
                // not from chance: number 1 stands at (0.7, -0.7), number 2 at (-1.6, 1.6).
                fallen += crowd.RemoveAll(static enemy => enemy.hp <= 0 || !enemy.Host.Active);
                if (frame % 30 == 0)
                    for (; crowd.Count < Crowd; places++)
                        crowd.Add(EnemyPages.Bring("EnemyNew", 0, new(places * 37 % 60 / 10f - 3, places * 23 % 70 / 10f - 3), null, Health));
                game.Step();
                foreach (var soul in Scenes.FindAll<FollowingSoul>())
                    left.Add(soul.Host.Name.Replace("(Clone)", ""));
            }
            foreach (var enemy in crowd)
                PoolUtils.Despawn(enemy.Transform, true);
            // Rounded to tens, so that a fall more or less rarely changes the line: 123 becomes
            // 120.
            return $"{MathF.Round(fallen / 10f) * 10} fall{(Ship.Hp > 1 ? $", {Ship.Hp - 1} life" : "")}{string.Concat(left.Select(static name => $", {name}"))}";
        }

        // Every half second one falls between two others.
        string Mine(int level)
        {
            const int Falls = 40, Endless = 1_000_000;
            Rand.Seed(1);
            NanoMineSkill.Build(out var mines).Place();
            mines.Initialize(mines.Transform);
            mines.SkillExecute();
            mines.SkillLevel = level;
            // They stand 0.5 and 2.2 away from where the victims fall, and have so much health
            // that they last through all 40.
            Enemy[] others = [.. new[] { 0.5f, -2.2f }.Select(static x => EnemyPages.Bring("EnemyNew", 0, new(x, 3), null, Endless))];
            for (var fall = 0; fall < Falls; fall++)
            {
                var victim = EnemyPages.Bring("EnemyNew", 0, new(0, 3), null, Health);
                game.Run(0.1);
                victim.TakeDame(Endless);
                game.Run(0.4);
            }
            // Counted in units of the ship's attack.
            var lost = others.Select(static enemy => (enemy.maxHp - enemy.hp) / Ship.TotalATK).ToArray();
            Array.ForEach(others, static enemy => PoolUtils.Despawn(enemy.Transform, true));
            mines.Stop();
            mines.Host.Destroy();
            return $"{lost[0]:0} beside them, {lost[1]:0} farther off";
        }
    }
}
