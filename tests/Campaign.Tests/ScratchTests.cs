namespace Torvane;
public class ScratchTests
{
    [Fact]
    public void Endless()
    {
        var text = new System.Text.StringBuilder();
        foreach (var (stage, level) in new[] { (1, 10), (2, 13), (3, 17), (5, 27), (8, 43) })
            for (var seed = 1; seed <= 2; seed++)
            {
                var flight = ModeFlight.Of("EndLess", level, Skill.Average, seed, () => WKEncryptedData.SetInt("mileStoneWave", stage));
                text.AppendLine($"stage {stage} level {level}: won {flight.IsWon} waves {flight.Waves.Length}/{EndlessStage.All[stage - 1].waves} {flight.Seconds:0}s  {string.Join(" ", flight.Waves.Select(w => $"{w:0}"))}");
            }
        System.IO.File.WriteAllText("/tmp/endless/endless.txt", text.ToString());
    }
}
