/*
 * Starts the scene "Level" on a temporary folder, has one DamageRange measure each ship at each
 * stage, and yields the mean of its two results.
 */
namespace Torvane;

static class DamageBench
{
    /// <summary>Each ship against one boss and against a crowd. Who pays more must not get less.</summary>
    [Bench]
    static IEnumerable<Figure> Damage()
    {
        var folder = Directory.CreateTempSubdirectory("torvane-").FullName;
        Files.Folder = folder;
        Hosts.Open();
        Rand.Seed(1);
        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        Scenes.Load("Level");
        // Measure works on the player's instances, so frames pass until the ship is in play.
        while (GameManager.Instance?.countMove != ShipFlight.InPlay)
            Frame.Step();
        var range = new DamageRange();
        foreach (var (power, level) in DamageRange.Stages)
            foreach (var model in ShipModel.All)
            {
                // One call steps at least 2 * (2 + 12) * 60 = 1680 frames.
                var (one, crowd) = range.Measure(model.Number, power, level);
                yield return new($"Power {power}, weapon {level}: ship {model.Number}, mean damage a second",
                    (one + crowd) / 2, $"{one:0} on a boss, {crowd:0} on a crowd");
            }
        Frame.Quit();
        Frame.Reset();
        Directory.Delete(folder, recursive: true);
    }
}
