/*
 * Flies levels with pilots of several skills and sums up the outcome as wins, deaths and
 * durations. The constructor does all the flying and fills Flights; the counting methods only read
 * that list, and ToString joins their results into a text table. Danger stands apart: it works
 * from the wave's spawn records and needs no flight.
 */
using System.Globalization;
using System.Text;

namespace Torvane;

/// <summary>How pilots fare in a chapter. <c>./fly 5</c> prints it.</summary>
sealed class ChapterReport
{
    /// <summary>
    /// Danger leaves out records that start at 12 or later. Each firing record before that adds 1 /
    /// timeLoop, so loops of 2 and 4 give 0.5 + 0.25 = 0.75.
    /// </summary>
    const float LastArrival = 12;

    static readonly (string Name, Skill Skill)[] pilots = [("beginner", Skill.Beginner), ("average", Skill.Average), ("good", Skill.Good)];

    public List<Flight> Flights { get; } = [];

    /// <param name="tries">Of each pilot at each level.</param>
    public ChapterReport(IEnumerable<int> levels, int tries, params Skill[] skills)
    {
        // Seeds run from 1 to tries for each pair of level and skill, so 5 levels, 3 skills and 24
        // tries make 360 flights.
        foreach (var level in levels)
            foreach (var skill in skills)
                for (var seed = 1; seed <= tries; seed++)
                    Flights.Add(Flight.Of(level, skill, seed));
    }

    public static Skill[] Everybody => [.. pilots.Select(static pilot => pilot.Skill)];

    public int Wins(int level, Skill skill) => Flights.Count(flight => flight.Level == level && flight.Skill == skill && flight.IsWon);

    /// <summary>Lives lost in each wave.</summary>
    public int[] Deaths(int level) =>
        [.. Enumerable.Range(1, LevelFile.Find("Level" + level).Flown).Select(wave => Flights.Where(flight => flight.Level == level).Sum(flight => flight.Deaths.Count(death => death == wave)))];

    /// <summary>Seconds of each wave, as most have them.</summary>
    public float[] Seconds(int level)
    {
        var flights = Flights.Where(flight => flight.Level == level).ToList();
        // A flight counts only for waves it has a time for, so one that ended early does not pull
        // later waves down. A wave that no flight has a time for gets 0.
        return [.. Enumerable.Range(0, LevelFile.Find("Level" + level).Flown).Select(wave => Middle(flights.Where(flight => flight.Waves.Length > wave).Select(flight => flight.Waves[wave])))];
    }

    /// <summary>Shots that the enemies of a wave fire in a second, once all that come early are there.</summary>
    public static float Danger(int level, int wave) =>
        SpawnEnemy.loadData($"Level{level}-{wave}") is not System.Text.Json.Nodes.JsonArray records ? 0 : records.Select(static row => new WaveRecord(row))
        .Where(static record => record.Flag("isFire") && record.Number("delayTimeStart") < LastArrival).Sum(static record => 1 / record.Number("timeLoop"));

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (var level in Flights.Select(static flight => flight.Level).Distinct())
        {
            var file = LevelFile.Find("Level" + level);
            float[] seconds = Seconds(level);
            int[] deaths = Deaths(level);
            // Pilots without any flight are left out. The seconds are the sum of the waves' middle
            // values, not the middle of whole flights.
            text.AppendLine(CultureInfo.InvariantCulture,
                $"Level {level}: {string.Join(", ", pilots.Where(pilot => Flights.Exists(flight => flight.Skill == pilot.Skill)).Select(pilot => $"{Wins(level, pilot.Skill)} of {Flights.Count(flight => flight.Level == level && flight.Skill == pilot.Skill)} won by {pilot.Name}"))}; {seconds.Sum():0} s");
            // Waves count from 1, the arrays from 0. Killers matches a flight's Killers and Deaths
            // by index, so the two must stay parallel.
            for (var wave = 1; wave <= file.Flown; wave++)
                text.AppendLine(CultureInfo.InvariantCulture,
                    $"  {wave,2} {file.Waves[wave - 1]["name"] ?? "Boss",-20} {seconds[wave - 1],4:0} s {deaths[wave - 1],4} deaths {(file.Waves[wave - 1].ContainsKey("groups") ? Danger(level, wave) : 0),5:0.0} shots a second  {Killers(level, wave)}");
        }
        return text.ToString();
    }

    /// <summary>What took most lives in a wave.</summary>
    string Killers(int level, int wave) => string.Join(", ", Flights.Where(flight => flight.Level == level).SelectMany(flight => flight.Killers.Where((_, i) => flight.Deaths[i] == wave))
        .CountBy(static killer => killer).OrderByDescending(static killer => killer.Value).Take(3).Select(static killer => killer.Value > 1 ? $"{killer.Key} ({killer.Value})" : killer.Key));

    /// <summary>
    /// An even count takes the upper of the two middle values: 10, 20, 30, 40 gives 30.
    /// </summary>
    static float Middle(IEnumerable<float> values)
    {
        var sorted = values.Order().ToList();
        return sorted.Count == 0 ? 0 : sorted[sorted.Count / 2];
    }
}
