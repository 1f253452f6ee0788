/*
 * Compares figures measured in simulated boss fights with ranges kept in one text file for each
 * boss and difficulty. Compare reads the kept ranges, has Fight pick the kind of measurement in
 * BossFigures, and repeats the fight with other seeds to weed out what chance has brought. With
 * KEEP set, Keep first writes the file anew from seven fights. Write and Read have to agree on the
 * text format, and Room decides both what is worth writing and how far a new figure may stray.
 */
using System.Globalization;

namespace Torvane;

/// <summary>
/// What each boss of the campaign does with each of its attacks, and each mini-boss in a minute and a half, beside what it did before: a file for each in the
/// folder Bosses has the least and the most of several fights. Where a change is meant, KEEP=1 ./test BossFigure writes them anew; what has changed there is to be
/// read before it goes in.
/// </summary>
public class BossFigureTests
{
    /// <summary>
    /// Seeds 1 to 7 make the kept ranges; a comparison fights with seeds 1 to 4 at most, and stops
    /// as soon as no change is left.
    /// </summary>
    const int Fights = 7, Doubts = 4;
    const string OnMedium = " on Medium";

    /// <summary>How far a figure may lie beside what chance has brought so far: a share of it, and a little. What spreads more widely tells nothing.</summary>
    readonly record struct Room(float Share, float Little, float Widest = float.MaxValue)
    {
        /// <summary>It tells more of what came, and is left out where nothing did.</summary>
        public bool IsDetail => Widest < float.MaxValue;

        /// <summary>
        /// The third number makes a figure a detail, which is kept only if its spread stays within
        /// that width. Names not listed here, such as those of debuffs, fall to the last case, so a
        /// new figure needs an entry only if that one does not suit it.
        /// </summary>
        public static Room Of(string what) => what switch
        {
            "first" or "last" => new(0.02f, 0.12f, 1.5f),
            "left" or "right" or "low" or "high" or "west" or "east" or "south" or "north" => new(0.05f, 0.3f, 1.5f),
            "boss south" => new(0.05f, 0.4f, 1.5f),
            "boss flies" => new(0.1f, 0.6f, 4),
            "lasts" => new(0.05f, 0.15f),
            "from" or "to" => new(0, 7, 45),
            "size" or "long" or "wide" => new(0.1f, 0.05f, 1),
            "speed" => new(0.08f, 0.1f, 1),
            "turns" => new(0.1f, 6),
            "life" => new(0.03f, 0.1f, 50),
            "health" => new(0.03f, 1),
            "open" => new(0.1f, 0.15f),
            "a blow takes" => new(0, 2),
            "hits" or "aimed" => new(0.2f, 0.7f),
            "count" or "again" => new(0.08f, 0.7f),
            _ => new(0.1f, 0.35f),
        };

        public bool Holds(float now, float least, float most)
        {
            // Half the kept spread is granted again on both sides. For a count of 10 to 14 that is
            // 2 + 0.7 = 2.7, and with the share of 0.08 the limits become 10 - 0.8 - 2.7 = 6.5 and
            // 14 + 1.12 + 2.7 = 17.82.
            var chance = (most - least) / 2 + Little;
            return now >= least - Math.Abs(least) * Share - chance && now <= most + Math.Abs(most) * Share + chance;
        }
    }

    static readonly string folder = Path.Combine(Content.Folder, "../tests/Campaign.Tests/Bosses");

    public static TheoryData<string> Great => [.. CampaignBossTests.Levels.Append(MagicianTests.Level).Append(CampaignBossTests.TwinLevel).Order().Select(static level => $"Level {level}")];

    public static TheoryData<string> Others => [.. Enumerable.Range(1, MiniBossMode.Bosses).Select(static number => $"Mini-boss {number}"), "World-boss 1", "World-boss 2"];

    [Theory, MemberData(nameof(Great))]
    public void On_Crazy_it_does_what_it_did(string boss) => Compare(boss);

    [Theory, MemberData(nameof(Great))]
    public void On_Medium_it_does_what_it_did(string boss) => Compare(boss + OnMedium);

    [Theory, MemberData(nameof(Others))]
    public void Mini_bosses_and_those_of_the_world_do_what_they_did(string boss) => Compare(boss);

    static void Compare(string boss)
    {
        var file = Path.Combine(folder, boss + ".txt");
        // The comparison below still runs afterwards, against the file just written.
        if (Environment.GetEnvironmentVariable("KEEP") != null)
            Keep(file, [.. Enumerable.Range(1, Fights).Select(seed => Fight(boss, seed))]);
        // The text is cut at ": ", so the name of a line must not contain that, and names must be
        // unique within the file.
        var kept = File.ReadAllLines(file).Select(static line => line.Split(": ")).ToDictionary(static line => line[0], static line => Read(line[1]));
        var changes = Compare(kept, Fight(boss, seed: 1));
        // Another chance may have brought it: a change shows in each fight. Signs that have never misled need only do so in two of them.
        HashSet<(string, string)> seen = [];
        // Changes come from the first fight alone; later ones can only confirm or strike them. An
        // ordinary change is dropped once a fight lacks it. A newly misleading sign stays until
        // the fourth fight and then needs to have shown in one of fights 2 to 4: seen in fights 1
        // and 3, it is reported.
        for (var seed = 2; seed <= Doubts && changes.Count > 0; seed++)
        {
            var again = Compare(kept, Fight(boss, seed));
            seen.UnionWith(again.Keys);
            changes = changes.Where(change => again.ContainsKey(change.Key) || IsLie(change.Key) && (seed < Doubts || seen.Contains(change.Key))).ToDictionary();
        }
        Assert.True(changes.Count == 0, $"{boss} has changed.\n{string.Join("\n", changes.Values)}");

        // True for a misleading sign on a line whose kept figures have no such entry at all.
        bool IsLie((string Line, string What) change) => change.What == Brought.Misleads && !kept.GetValueOrDefault(change.Line, []).ContainsKey(change.What);
    }

    /// <summary>Answers by line and figure what lies outside of what was kept.</summary>
    static Dictionary<(string Line, string What), string> Compare(Dictionary<string, Dictionary<string, (float Least, float Most)>> kept,
        SortedDictionary<string, SortedDictionary<string, float>> found)
    {
        Dictionary<(string, string), string> changes = [];
        foreach (var line in kept.Keys.Union(found.Keys))
        {
            // A line or figure that only one side has counts as zero on the other, so both new
            // things and vanished ones are noticed.
            var (before, after) = (kept.GetValueOrDefault(line, []), found.GetValueOrDefault(line, []));
            foreach (var what in before.Keys.Union(after.Keys))
            {
                var room = Room.Of(what);
                if (room.IsDetail && !(before.ContainsKey(what) && after.ContainsKey(what)))
                    continue;
                var (now, (least, most)) = (after.GetValueOrDefault(what), before.GetValueOrDefault(what));
                // The second condition catches what is gone altogether though the room would allow
                // zero. For a figure of 0.5 to 1.5 in the default room the lower limit is 0.5 -
                // 0.05 - 0.85 = -0.4, yet 0 is a change because 0.5 is more than 0.35.
                if (!room.Holds(now, least, most) || now == 0 && least > room.Little)
                    changes.Add((line, what), string.Create(CultureInfo.InvariantCulture, $"{line}: {what} {now:0.0}, where it was {least} to {most}"));
            }
        }
        return changes;
    }

    static SortedDictionary<string, SortedDictionary<string, float>> Fight(string boss, int seed)
    {
        // The number is the second word: "Level 12 on Medium" gives 12, and "Mini-boss 3" gives 3.
        var number = int.Parse(boss.Replace(OnMedium, "").Split(' ')[1], CultureInfo.InvariantCulture);
        var difficulty = boss.EndsWith(OnMedium, StringComparison.Ordinal) ? 1 : 3;
        return boss[0] switch
        {
            'M' => BossFigures.OfSmall(number, seed),
            'W' => BossFigures.OfWorld(number, seed),
            _ => number == CampaignBossTests.TwinLevel ? BossFigures.OfPair(number, difficulty, seed) : BossFigures.Of(number, difficulty, seed),
        };
    }

    /// <summary>A line is "P0_S1 Orb: count 12, seconds 12.5..14".</summary>
    static Dictionary<string, (float Least, float Most)> Read(string figures)
    {
        Dictionary<string, (float, float)> read = [];
        foreach (var figure in figures.Split(", "))
        {
            // Names may contain spaces, so the last space parts name from value: "boss south
            // 1.2..1.5" gives "boss south" and 1.2 to 1.5. A single number serves as both ends.
            var cut = figure.LastIndexOf(' ');
            var range = figure[(cut + 1)..].Split("..");
            read.Add(figure[..cut], (Number(range[0]), Number(range[^1])));
        }
        return read;

        static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
    }

    static void Keep(string file, IDictionary<string, SortedDictionary<string, float>>[] fights)
    {
        Directory.CreateDirectory(folder);
        // A fight that lacks the line takes part with no figures, which pulls its ordinary figures
        // down to zero. Ordinal order keeps the file the same whatever the culture.
        File.WriteAllLines(file, from line in fights.SelectMany(static fight => fight.Keys).Distinct().Order(StringComparer.Ordinal)
                                 let told = Write([.. fights.Select(fight => fight.TryGetValue(line, out var figures) ? figures : [])])
                                 where told != ""
                                 select $"{line}: {told}");
    }

    static string Write(SortedDictionary<string, float>[] fights)
    {
        var ranges = fights.SelectMany(static fight => fight.Keys).Distinct().ToDictionary(static what => what, what =>
        {
            // Missing ordinary figures count as zero: a count of 4 in six fights and none in the
            // seventh is kept as 0..4. Missing details are skipped instead, and IsKnown then keeps
            // them out of the file.
            var seen = fights.Where(fight => !Room.Of(what).IsDetail || fight.ContainsKey(what)).Select(fight => fight.GetValueOrDefault(what)).ToArray();
            return (Least: seen.Min(), Most: seen.Max(), IsKnown: seen.Length == fights.Length);
        });
        // Places are told from the boss or on the field, as they hang together.
        Drop(["left", "low", "right", "high"], ["west", "south", "east", "north"]);
        // Where both read the same once rounded, the second tells nothing new. This has to come
        // after Drop, which still needs all eight places.
        foreach (var (one, other) in new[] { ("left", "right"), ("low", "high"), ("west", "east"), ("south", "north"), ("from", "to"), ("first", "last"), ("wide", "long") })
            if (ranges.TryGetValue(one, out var range) && ranges.TryGetValue(other, out var same) && Text(range.Least, range.Most) == Text(same.Least, same.Most))
                ranges.Remove(other);
        // Details must be known from each fight and not spread too widely; other figures must
        // exceed the little that is ignored anyway.
        return string.Join(", ", from range in ranges
                                 let room = Room.Of(range.Key)
                                 let spread = range.Value.Most - range.Value.Least
                                 where room.IsDetail ? range.Value.IsKnown && spread <= room.Widest : Math.Max(range.Value.Most, -range.Value.Least) > room.Little
                                 orderby range.Key is "count" ? 0 : 1, range.Key
                                 select $"{range.Key} {Text(range.Value.Least, range.Value.Most)}");

        // Adding zero turns a rounded negative zero into a plain one, and Distinct makes 2.96 to
        // 3.04 read "3" instead of "3..3".
        static string Text(params float[] range) =>
            string.Join("..", range.Select(static one => (MathF.Round(one, 1) + 0).ToString("0.#", CultureInfo.InvariantCulture)).Distinct());

        void Drop(string[] fromBoss, string[] onField)
        {
            // Parts of a boss have only "left" and "low", and end here. Whoever has "west" must
            // have the other seven as well, since Spread looks them up without a check.
            if (!ranges.ContainsKey("west"))
                return;
            // The group that varied less stays; on a tie it is the one told from the boss.
            foreach (var what in Spread(fromBoss) <= Spread(onField) ? onField : fromBoss)
                ranges.Remove(what);
        }

        float Spread(string[] places) => places.Sum(what => ranges[what].Most - ranges[what].Least);
    }
}
