/*
 * Holds chapters to rules on new enemies, variety, density of fire and difficulty. Two tests read
 * only the level data; the others fly the levels through ChapterReport and judge its numbers. The
 * long test calls Fly, which gathers faults instead of asserting, so that the test can fly again
 * before it decides. The environment variables CHAPTER, TRIES and REPORT choose the chapter, the
 * number of flights and where the report is written.
 */
using System.Globalization;

namespace Torvane;

/// <summary>What makes a chapter a good one. The first four are older than these rules.</summary>
public class ChapterTests
{
    /// <summary>
    /// Sample is the number of flights in the short test, where a single win is enough.
    /// </summary>
    const int FirstByRule = 5, Sample = 3;

    /// <summary>Shots a second in a peak wave, by region.</summary>
    static readonly float[] budget = [2.7f, 3, 3, 3.3f, 3.6f, 4, 3, 3, 3.3f, 3.6f];

    public static TheoryData<int> Chapters => [.. Chapter.All.Select(static chapter => chapter.Number).Where(static number => number >= FirstByRule)];

    public static TheoryData<int> AllChapters => [.. Chapter.All.Select(static chapter => chapter.Number)];

    static Chapter Of(int number) => Chapter.All.First(chapter => chapter.Number == number);

    static IEnumerable<int> Levels(int chapter) => Of(chapter).WrittenLevels;

    [Theory, MemberData(nameof(Chapters))]
    public void Its_new_enemy_comes_soon_and_in_every_level(int chapter)
    {
        using var game = new TestGame();
        HashSet<string> news = [.. Of(chapter).Find("kinds").Select(static kind => kind.Key)];
        foreach (var level in Levels(chapter))
        {
            var file = LevelFile.Find("Level" + level);
            // Wave numbers stay in ascending order, so the first one found is the earliest. A wave
            // without groups compares null with true and drops out.
            var waves = Enumerable.Range(1, file.Waves.Count)
                .Where(number => (file.Waves[number - 1]["groups"] as System.Text.Json.Nodes.JsonArray)?.Any(group => news.Contains(group["who"].ToString())) == true)
                .ToList();
            // Each level needs a wave with a new enemy, and the chapter's first level needs it in
            // wave 1 or 2.
            Assert.True(waves.Count > 0 && (level != Levels(chapter).First() || waves[0] <= 2), $"Nobody new comes in level {level}.");
        }
    }

    [Theory, MemberData(nameof(Chapters))]
    public void No_figure_comes_three_times_in_a_row_and_no_wave_is_a_hail_of_shots(int chapter)
    {
        using var game = new TestGame();
        foreach (var level in Levels(chapter))
        {
            var shapes = LevelFile.Find("Level" + level).Waves.Select(static wave => WaveShapes.Of(wave.AsObject())).ToList();
            for (var wave = 1; wave <= shapes.Count; wave++)
            {
                // The check on wave > 2 comes first because it keeps the index wave - 3 from going
                // below zero. Waves shaped "groups" may repeat freely.
                Assert.False(wave > 2 && shapes[wave - 1] != "groups" && shapes[wave - 1] == shapes[wave - 2] && shapes[wave - 1] == shapes[wave - 3],
                    $"{level}-{wave} is a third {shapes[wave - 1]}.");
                // Five chapters share a budget: chapter 5 gives index 0 and 2.7 shots, chapter 6
                // index 1 and 3. Ten entries last up to chapter 50, so a later one needs another
                // entry.
                Assert.InRange(shapes[wave - 1] is "rocks" or "boss" ? 0 : ChapterReport.Danger(level, wave), 0, budget[(chapter - 1) / 5]);
            }
        }
    }

    /// <summary>A few flights through the newest chapter; the long tests fly all of them.</summary>
    [Fact]
    public void An_average_pilot_gets_through_the_newest_chapter()
    {
        var level = Levels(Chapter.All[^1].Number).Last();
        Assert.NotEqual(0, new ChapterReport([level], Sample, Skill.Average).Wins(level, Skill.Average));
    }

    /// <summary>With one revive. Writes down how it went, for <c>./fly</c>.</summary>
    [Theory, MemberData(nameof(AllChapters)), Trait("Category", "Long")]
    public void Pilots_win_their_way_through(int chapter)
    {
        const int Tries = 24, Many = 72;
        // A chapter that was not asked for passes without flying.
        if (Environment.GetEnvironmentVariable("CHAPTER") is { Length: > 0 } wanted && wanted != chapter.ToString(CultureInfo.InvariantCulture))
            return;
        var isAsked = int.TryParse(Environment.GetEnvironmentVariable("TRIES"), out var tries);
        var (faults, report) = Fly(chapter, isAsked ? tries : Tries);
        // Only the default number of flights gets a second run, and its faults and report replace
        // the first. A number given in TRIES stands as it is.
        if (faults.Count > 0 && !isAsked)
            (faults, report) = Fly(chapter, Many); // near a limit a few flights are luck
        // Written before the assertion, so a failing chapter leaves its report too.
        if (Environment.GetEnvironmentVariable("REPORT") is { Length: > 0 } path)
            File.WriteAllText(path, report.ToString());
        Assert.True(faults.Count == 0, string.Join(" ", faults) + "\n" + report);
    }

    static (List<string> Faults, ChapterReport Report) Fly(int chapter, int tries)
    {
        var report = new ChapterReport(Levels(chapter), tries, ChapterReport.Everybody);
        List<string> faults = [];
        foreach (var level in Levels(chapter))
        {
            // The shares are whole-number divisions that round down: 24 tries need 12, 18 and 21
            // wins, 72 need 36, 54 and 63, and 5 need 2, 3 and 4.
            Check(report.Wins(level, Skill.Beginner) >= tries * 12 / 24, "is too hard for a beginner");
            Check(report.Wins(level, Skill.Average) >= tries * 18 / 24, "is too hard for an average pilot");
            Check(report.Wins(level, Skill.Good) >= tries * 21 / 24, "is too hard for a good pilot");
            float[] seconds = report.Seconds(level);
            // Levels whose number divides by BossEvery must last 140 to 260 seconds, the others 75
            // to 230.
            Check(seconds.Sum() >= (level % LevelManager.BossEvery == 0 ? 140 : 75) && seconds.Sum() <= (level % LevelManager.BossEvery == 0 ? 260 : 230),
                $"lasts {seconds.Sum():0} s");
            for (var wave = 1; wave <= seconds.Length; wave++)
            {
                // A mini-boss in between is a wave like others.
                var isBoss = wave == seconds.Length && LevelFile.Find("Level" + level).Waves[wave - 1].ContainsKey("boss");
                // The wide range is only for a boss in the last wave flown. A wave that nobody
                // reached has 0 seconds and so is a fault.
                Check(isBoss ? seconds[wave - 1] is >= 25 and <= 130 : seconds[wave - 1] is >= 7 and <= 45, $"has a wave {wave} of {seconds[wave - 1]:0} s");
            }
            int[] deaths = report.Deaths(level);
            // Below two deaths per try, 48 at 24 tries, the spread is not judged, as so few say
            // little. Above that one wave may take 40 percent: of 60 deaths, 20 in a wave pass and
            // 30 do not.
            Check(deaths.Sum() < tries * 2 || deaths.Max() <= deaths.Sum() * 0.4f, $"has a wall in wave {Array.IndexOf(deaths, deaths.Max()) + 1}");

            // Adds to the list and goes on, so one run names all the faults of a chapter.
            void Check(bool isTrue, string fault)
            {
                if (!isTrue)
                    faults.Add($"Level {level} {fault}.");
            }
        }
        return (faults, report);
    }
}
