using System.Globalization;

namespace Torvane;

/// <summary>
/// What each boss of the campaign does with each of its attacks, and each mini-boss in half a minute, beside what it did before: a file for each in the folder
/// Bosses has the least and the most of several fights. Where a change is meant, KEEP=1 ./test BossFigure writes them anew; what has changed there is to be read
/// before it goes in.
/// </summary>
public class BossFigureTests
{
    const int Difficulty = 3, Fights = 7, Doubts = 4;

    /// <summary>Beside the least and the most that chance has brought.</summary>
    const float Share = 0.2f, Little = 0.35f, OneHit = 0.7f, FewHits = 2.3f;

    static readonly string folder = Path.Combine(Content.Folder, "../tests/Campaign.Tests/Bosses");

    public static TheoryData<string> EachBoss =>
    [
        .. CampaignBossTests.Levels.Append(MagicianTests.Level).Order().Select(static level => $"Level {level}"),
        .. Enumerable.Range(1, MiniBossMode.Bosses).Select(static number => $"Mini-boss {number}"),
    ];

    [Theory, MemberData(nameof(EachBoss))]
    public void Its_attacks_do_what_they_did(string boss)
    {
        var file = Path.Combine(folder, boss + ".txt");
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            Keep(file, [.. Enumerable.Range(1, Fights).Select(seed => Fight(boss, seed))]);
        var kept = File.ReadAllLines(file).Select(static line => line.Split(":")).ToDictionary(static line => line[0], static line => Read(line[1]));
        var changes = Compare(kept, Fight(boss, seed: 1));
        // Another chance may have brought it: a change shows in each fight, unless it is something that there never was.
        for (var seed = 2; seed <= Doubts && changes.Count > 0; seed++)
        {
            var again = Compare(kept, Fight(boss, seed));
            changes = changes.Where(change => again.ContainsKey(change.Key) || IsNew(change.Key)).ToDictionary();
        }
        Assert.True(changes.Count == 0, $"{boss} has changed.\n{string.Join("\n", changes.Values)}");

        bool IsNew((string Attack, string What) change) => !kept.Values.Any(figures => figures.ContainsKey(change.What));
    }

    /// <summary>Answers by attack and figure what lies outside of what was kept.</summary>
    static Dictionary<(string Attack, string What), string> Compare(Dictionary<string, Dictionary<string, (float Least, float Most)>> kept,
        SortedDictionary<string, SortedDictionary<string, float>> found)
    {
        Dictionary<(string, string), string> changes = [];
        foreach (var attack in kept.Keys.Union(found.Keys))
        {
            var (before, after) = (kept.GetValueOrDefault(attack, []), found.GetValueOrDefault(attack, []));
            foreach (var what in before.Keys.Union(after.Keys))
            {
                var (now, (least, most)) = (after.GetValueOrDefault(what), before.GetValueOrDefault(what));
                var (less, more) = what is "hits" or "aimed" ? (OneHit, FewHits) : (Little, Little);
                if (now < least * (1 - Share) - less || now > most * (1 + Share) + more)
                    changes.Add((attack, what), string.Create(CultureInfo.InvariantCulture, $"{attack}: {what} {now:0.0}, where it was {least} to {most}"));
            }
        }
        return changes;
    }

    static SortedDictionary<string, SortedDictionary<string, float>> Fight(string boss, int seed)
    {
        var number = int.Parse(boss[(boss.LastIndexOf(' ') + 1)..], CultureInfo.InvariantCulture);
        return boss.StartsWith('L') ? BossFigures.Of(number, Difficulty, seed) : BossFigures.OfSmall(number, seed);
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
