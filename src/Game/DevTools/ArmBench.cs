/*
 * Benchmarks each arm of ArmRange at levels 1, 3 and 5, with one figure for each pair: the mean of
 * three firings.
 */
namespace Torvane;

static class ArmBench
{
    const float LongestCooldown = 24;

    /// <summary>What each arm of the roguelite mode does on its range, in units of the ship's attack.</summary>
    [Bench]
    static IEnumerable<Figure> Arms()
    {
        Rand.Seed(1);
        // ArmRange reads 11 as the first arm at level 1; anything above 0 also stops it from
        // moving on to the next arm by itself.
        LaunchOptions.Current.Level = 11;
        var range = ArmRange.Build().Place().Get<ArmRange>();
        Frame.Step();
        for (var arm = 0; arm < ArmRange.Arms.Length; arm++)
            foreach (var level in new[] { 1, 3, 5 })
            {
                var (crowd, boss, amid) = (Fire(range, arm, level), Fire(range, arm, level, isBoss: true), Fire(range, arm, level, isAmid: true));
                yield return new($"{ArmRange.Arms[arm].Name} {level}, damage a second", (crowd + boss + amid) / 3,
                    $"{crowd:0.0} on a crowd, {boss:0.0} on a boss, {amid:0.0} amid a crowd");
            }
        Frame.Reset();
    }

    static double Fire(ArmRange range, int arm, int level, bool isBoss = false, bool isAmid = false)
    {
        // Goes before Take, which already places the ship by it.
        range.isAmid = isAmid;
        range.Take(arm, level, isBoss);
        // 24 * 60 = 1440 frames for each firing.
        for (var frame = 0; frame < LongestCooldown * 60; frame++)
            Frame.Step();
        return range.Dealt;
    }
}
