using System.Globalization;

namespace Torvane;

/// <summary>
/// What each boss of the campaign does with each of its attacks, beside what it did before: a file for each in the folder Bosses has the least and the most of
/// several fights. Where a change is meant, KEEP=1 ./test BossFigure writes them anew; what has changed there is to be read before it goes in.
/// </summary>
public class BossFigureTests
{
    const int Difficulty = 3, Fights = 5;

    /// <summary>Beside the least and the most that chance has brought.</summary>
    const float Share = 0.2f, Little = 0.35f, FewHits = 1.3f;

    static readonly string folder = Path.Combine(Content.Folder, "../tests/Campaign.Tests/Bosses");

    public static TheoryData<int> EachBoss => CampaignBossTests.EachBoss;

    [Theory, MemberData(nameof(EachBoss))]
    public void Its_attacks_do_what_they_did(int level)
    {
        var file = Path.Combine(folder, $"Level {level}.txt");
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            Keep(file, [.. Enumerable.Range(1, Fights).Select(seed => BossFigures.Of(level, Difficulty, seed))]);
        var found = BossFigures.Of(level, Difficulty, seed: 1);
        var kept = File.ReadAllLines(file).Select(static line => line.Split(":")).ToDictionary(static line => line[0], static line => Read(line[1]));
        Assert.Equal(kept.Keys.Order(), found.Keys.Order());
        var changes = from attack in kept.Keys
                      from what in kept[attack].Keys.Union(found[attack].Keys)
                      let now = found[attack].GetValueOrDefault(what)
                      let range = kept[attack].GetValueOrDefault(what)
                      let room = what == "hits" ? FewHits : Little
                      where now < range.Least * (1 - Share) - room || now > range.Most * (1 + Share) + room
                      select string.Create(CultureInfo.InvariantCulture, $"{attack}: {what} {now:0.0}, where it was {range.Least} to {range.Most}");
        Assert.True(!changes.Any(), $"The boss of level {level} has changed.\n{string.Join("\n", changes)}");
    }

    /// <summary>A line is "P0_S1: Orb 12.5-14, hits 2".</summary>
    static Dictionary<string, (float Least, float Most)> Read(string figures)
    {
        Dictionary<string, (float, float)> read = [];
        foreach (var figure in figures.Split(",", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var cut = figure.LastIndexOf(' ');
            var range = figure[(cut + 1)..].Split('-');
            read.Add(figure[..cut], (Number(range[0]), Number(range[^1])));
        }
        return read;

        static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
    }

    static void Keep(string file, IDictionary<string, SortedDictionary<string, float>>[] fights)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllLines(file, fights[0].Keys.Select(attack => $"{attack}: {Write(fights, attack)}".Trim()));
    }

    static string Write(IDictionary<string, SortedDictionary<string, float>>[] fights, string attack) => string.Join(", ",
        from what in fights.SelectMany(fight => fight[attack].Keys).Distinct().Order(StringComparer.Ordinal)
        let seen = fights.Select(fight => fight[attack].GetValueOrDefault(what)).ToArray()
        where seen.Max() > Little
        select $"{what} {string.Join('-', new[] { seen.Min(), seen.Max() }.Select(static one => one.ToString("0.#", CultureInfo.InvariantCulture)).Distinct())}");
}
