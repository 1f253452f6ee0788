using System.Globalization;
using System.Text;

namespace Torvane;

/// <summary>Pilots go the whole way through the roguelite mode: each run is paid, and the pay is spent on talents before the next.</summary>
[Trait("Category", "Long")]
public class RunFlightTests
{
    const int Most = 60;

    /// <summary>
    /// Who loses learns something, and about the third run wins a chapter. CHAPTERS
    /// says how many, SEED who flies, and REPORT names a file that tells of each run,
    /// and another beside it, ".arms", that tells whether cards keep their word.
    /// </summary>
    [Theory]
    [InlineData(Taste.Greedy), InlineData(Taste.ByChance), InlineData(Taste.ByElement)]
    public void All_chapters_fall_one_after_the_other(Taste habit)
    {
        var (last, seed) = (Asked("CHAPTERS", 8), 100 * Asked("SEED", 1) + (int)habit);
        using var game = new TestGame(seed);
        RaduvizoZManager.CheckingCurrentSeason();
        RaduvizoZManager.Instance.SetXCoin(2 * UIRunHelp.Gift, TransactionSource.None, "");
        Learn();
        var tries = new int[last];
        for (var run = 0; run < Most && RaduvizoZManager.Instance.HighestChapter < last; run++)
        {
            var chapter = RaduvizoZManager.Instance.HighestChapter;
            tries[chapter]++;
            var flight = RunFlight.Fly(game, chapter, Skill.Average, habit, seed + 10 * run);
            Tell(flight, habit, tries[chapter]);
            Scenes.Load("RaduvizoZHome");
            game.Run(1);
            RaduvizoZManager.Instance.ClaimRewards(RaduvizoZManager.Instance.chapterData[chapter]);
            ZELPlugins.PopupManager.Instance.HideAllPopup(null);
            Learn();
        }
        Assert.Equal(last, RaduvizoZManager.Instance.HighestChapter);
        Assert.True(tries[0] <= 5, $"the first chapter took {tries[0]} runs");
    }

    static int Asked(string name, int otherwise) => int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{otherwise}", CultureInfo.InvariantCulture);

    /// <summary>What is cheapest, sapphires for what a run feels most.</summary>
    static void Learn()
    {
        var tree = RaduvizoZTalent.Instance;
        while (tree.TalentData.SelectMany(static row => new[] { row[RaduvizoZTalent.Mid], row[RaduvizoZTalent.Left], row[RaduvizoZTalent.Right] })
            .Where(talent => talent != null && tree.CanLearn(talent) && (talent.Side != RaduvizoZTalent.Right || talent.StatNum == (int)ShipStatsManager.Instance.Weapon))
            .MinBy(tree.PriceOf) is { } next)
            tree.Learn(next);
    }

    static void Tell(RunFlight flight, Taste habit, int attempt)
    {
        if (Environment.GetEnvironmentVariable("REPORT") is not { } report)
            return;
        var (ship, line) = (ShipStatsManager.Instance, new StringBuilder());
        line.Append(CultureInfo.InvariantCulture,
            $"{habit} chapter {flight.Chapter + 1} run {attempt}: {(flight.IsWon ? "won" : $"lost after {flight.Waves}")} in {flight.Seconds / 60:0.0} min, attack {ship.TotalATK:0}, life {ship.MaxHp}; ");
        line.Append("seconds ").AppendJoin(' ', flight.WaveSeconds.Select(static seconds => seconds.ToString("0", CultureInfo.InvariantCulture)));
        line.Append("; hits ").AppendJoin(' ', flight.Lost).Append("; ").AppendLine(flight.Build);
        File.AppendAllText(report, line.ToString());
        File.WriteAllLines(report + ".arms", ArmLedger.Tell());
    }
}
