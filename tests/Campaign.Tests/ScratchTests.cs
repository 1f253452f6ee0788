/*
 * Flies boss rushes of rising number with pilots of rising level, three seeds each, and writes one
 * line per flight to a text file for a person to read. Nothing is asserted.
 */
namespace Torvane;
public class ScratchTests
{
    [Fact]
    public void Rush()
    {
        var text = new System.Text.StringBuilder();
        foreach (var (rush, level) in new[] { (1, 12), (5, 14), (8, 16), (13, 20), (18, 30), (28, 40), (60, 60), (100, 80), (150, 120), (250, 160), (325, 200) })
            for (var seed = 1; seed <= 3; seed++)
            {
                var end = "";
                // The tuple sets the rush and its group of five: rush 5 gives 4 / 5 + 1 = 1, rush
                // 8 gives 2. The isOver callback is only a probe: it answers false, so it ends no
                // flight, and what it wrote last is what the line reports.
                var flight = ModeFlight.Of("BossRush", level, seed > 1 ? Skill.Good : Skill.Average, seed, () => (NewbieEventManager.bossRushLevel, NewbieEventManager.bossRushNum) = (rush, (rush - 1) / 5 + 1), 1, isOver: () =>
                {
                    var share = Scenes.Find<BossHealthBar>()?.Share ?? 1;
                    end = $"left {share:0.00} damage {(1 - share) * NewbieEventManager.bossRushSO.bossHP[rush - 1]:0} of {NewbieEventManager.bossRushSO.bossHP[rush - 1]} clock {BossRushGameManager.Instance?.totalTime} weapon {PlayerController.Instance?.levelBull}";
                    return false;
                }, atMost: 200);
                text.AppendLine($"rush {rush} {NewbieEventManager.bossRushSO.BossOf(rush).Name} level {level}: won {flight.IsWon} {flight.Seconds:0}s {end}");
            }
        System.IO.File.WriteAllText("/tmp/endless/rush.txt", text.ToString());
    }
}
