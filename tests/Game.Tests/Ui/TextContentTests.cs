/*
 * Holds the shipped texts against the source code and against each other. Two tests search the C#
 * sources with regular expressions, one for whole keys and one for keys put together with a
 * number, and look the results up in the English texts. The other two run once for each language:
 * they compare its keys, places and tags with the English ones, and check that texts which point
 * to a button, a title or a level name it rightly. A new numbered key in the code needs an entry
 * in the table of numbered keys, or the search for them fails.
 */
using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>The texts that ship with the game.</summary>
public partial class TextContentTests
{
    /// <summary>
    /// Loaded once and shared by the tests as the reference; none of them changes it.
    /// </summary>
    static readonly Dictionary<string, string> english = LocalizationManager._LoadLocalizedText("English");

    /// <summary>
    /// One row for each folder of texts. English is taken out and put back at the end, so it comes
    /// exactly once. Its comparison with itself cannot fail, but its texts still have to pass
    /// string.Format.
    /// </summary>
    public static TheoryData<string> Languages =>
        [.. Directory.GetDirectories(LocalizationManager.folder).Select(Path.GetFileName).Where(name => name != "English").Append("English")];

    /// <summary>
    /// Group 1 takes a quoted word with one of the known prefixes, unless a square bracket stands
    /// before it, as in an indexer. Group 2 takes the word that begins the argument of
    /// GetLocalizedValue or of a bare Text call; the lookbehind keeps out calls such as
    /// Content.Text, whose argument is a path. Only one group is filled in a match and the other is
    /// empty, so joining both gives the key.
    /// </summary>
    [GeneratedRegex("""(?<!\[)"((?:txt|msg|btn|title|setting|popup|pvp|card|text|tilte)_\w+)"|(?:GetLocalizedValue\w*|(?<![\w.])Text)\("(\w+)\b""")]
    private static partial Regex Key();

    static IEnumerable<string> Sources =>
        new[] { "Game", "World" }.SelectMany(static project => Directory.EnumerateFiles(Path.Combine(Content.Folder, "../src", project),
            "*.cs", SearchOption.AllDirectories));

    [Fact]
    public void Every_key_has_an_English_text()
    {
        var missing = new SortedSet<string>();
        foreach (var file in Sources)
            foreach (Match found in Key().Matches(File.ReadAllText(file)))
            {
                // Some are the beginning of several, with a number behind it.
                var key = found.Groups[1].Value + found.Groups[2].Value;
                // Adding 1 to the string appends the digit: for "txt_pilot" the second look is for
                // "txt_pilot1".
                if (!english.ContainsKey(key) && !english.ContainsKey(key + 1))
                    missing.Add($"{key} in {Path.GetFileName(file)}");
            }
        // The names of the enum serve as keys themselves, so a new member needs an English text
        // too.
        missing.UnionWith(Enum.GetNames<LocalizationKey>().Where(key => !english.ContainsKey(key)));
        // The table of rewards names keys in braces; the lookbehind takes the word without its
        // brace.
        missing.UnionWith(Regex.Matches(Content.Text("tuning/Rewards.tsv"), @"(?<={)\w+").Select(static key => key.Value).Where(key => !english.ContainsKey(key)));
        Assert.Empty(missing);
    }

    /// <summary>Keys that end in numbers, by how the code writes them, with all that they can become.</summary>
    static readonly Dictionary<string, Func<IEnumerable<string>>> numbered = new()
    {
        ["txt_ship#_skin#"] = () => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Select(ship => $"txt_ship{ship}_skin0")
            .Concat(ShipModel.All.SelectMany(model => Enumerable.Range(1, model.BestSkin).Select(skin => $"txt_ship{model.Number}_skin{skin}"))),
        ["txt_ship#_skin0"] = () => [],
        ["txt_ship#_about"] = () => Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Select(ship => $"txt_ship{ship}_about"),
        ["txt_ship#_skin#_desc"] = () => [],
        ["txt_ship#_part"] = () => [], // a skin without a text of its own has one that fits all
        ["txt_info_skill_##"] = () => ShipModel.All.SelectMany(model => new[] { 3, 5, 7 }.Where(skin => skin <= model.BestSkin && (model.Number, skin) != (1, 3)).Select(skin => $"txt_info_skill_{model.Number}{skin}")),
        ["txt_costume_#"] = () => CostumeLook.All.Select(look => $"txt_costume_{(int)look.Costume}"),
        ["txt_boss_name#"] = () => Enumerable.Range(1, CampaignMap.Regions).Select(boss => "txt_boss_name" + boss),
        ["txt_boss_line#"] = () => Enumerable.Range(1, 10).Select(region => $"txt_boss_line{20 * region}"),
        ["txt_rarity#"] = () => Enumerable.Range(0, BattleGearConfig.RARITIES).Select(rarity => "txt_rarity" + rarity),
        ["txt_collect_#"] = () => Enumerable.Range(1, WeekyQuestManager.Icons.Count).Select(week => "txt_collect_" + week),
        ["txt_drone#_about"] = () => Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Where(UIMiniShip.Exists).Select(drone => $"txt_drone{drone}_about"),
        ["txt_super_detail#"] = () => Enumerable.Range(0, WingLook.Count).Select(UIWingsEquip.DetailOf),
        ["txt_tide_level#"] = () => Enumerable.Range(1, TideLevel.Count).Select(level => "txt_tide_level" + level),
        ["txt_pilot#"] = () => Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Select(pilot => "txt_pilot" + pilot),
        ["txt_pilot_skill#"] = () => Enumerable.Range(1, SOPilotSkill.Count).Select(skill => "txt_pilot_skill" + skill),
        ["txt_squad#"] = () => SOPilotSquad.All.Select(squad => "txt_squad" + squad.idSquad),
        ["txt_squad_skill#"] = () => SOPilotSquad.All.Select(squad => "txt_squad_skill" + squad.idSquad),
        ["txt_pvp_rank#"] = () => Enumerable.Range(0, 7).Select(title => "txt_pvp_rank" + title),
        ["title_league_#"] = () => Enumerable.Range(1, 5).Select(league => "title_league_" + league),
        ["title_tour_league_#"] = () => Enumerable.Range(1, 5).Select(league => "title_tour_league_" + league),
        ["txt_multiverse_#"] = () => Enumerable.Range(1, 10).Select(rule => "txt_multiverse_" + rule),
        ["txt_multiverse_about_#"] = () => Enumerable.Range(2, 9).Select(rule => "txt_multiverse_about_" + rule),
        ["txt_sum_#"] = () => Enum.GetNames<PvpSumEventType>()[1..^1].Select(type => "txt_sum_" + type),
        ["txt_drone#"] = () => Enumerable.Range(1, SyncDataUtil.MAX_DRONE).Select(drone => "txt_drone" + drone),
    };

    /// <summary>
    /// Group 1 is an interpolated string with at least one brace and no space, group 2 a plain
    /// string followed by a plus sign.
    /// </summary>
    [GeneratedRegex("""\$"((?:txt|msg|btn|title|text)_\w*\{[^" ]*)"|"((?:txt|msg|btn|title|text)_\w+)" \+""")]
    private static partial Regex NumberedKey();

    [Fact]
    public void Every_number_has_its_text()
    {
        foreach (var file in Sources)
            foreach (Match found in NumberedKey().Matches(File.ReadAllText(file)))
            {
                // Both ways of writing end in one form with # for each inserted value: "txt_pilot"
                // + n becomes txt_pilot#, and $"txt_info_skill_{a}{b}" becomes txt_info_skill_##.
                var key = found.Groups[2].Success ? found.Groups[2].Value + "#" : Regex.Replace(found.Groups[1].Value, @"\{[^}]*\}", "#");
                // An entry with an empty list is enough to pass here, but adds nothing to the
                // check after the loop.
                Assert.True(numbered.ContainsKey(key), $"{key} in {Path.GetFileName(file)}: say above which numbers it has.");
            }
        // Here the table is unrolled into real keys, so raising a limit such as MAX_PILOT asks for
        // new texts at once.
        Assert.Empty(numbered.Values.SelectMany(all => all()).Where(key => !english.ContainsKey(key)));
    }

    /// <summary>The code fills in the same values whatever the language.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_is_there_with_the_places_and_tags_that_the_English_one_has(string language)
    {
        var texts = LocalizationManager._LoadLocalizedText(language);
        // Not every language tells of one thing in another way than of several.
        Assert.Empty(english.Keys.Except(texts.Keys).Except(english.Keys.Select(static key => key + "_one")));
        foreach (var (key, text) in texts)
        {
            // The other direction: a translation may not hold a key that English lacks.
            Assert.True(english.TryGetValue(key, out var original), $"{key} has no English text.");
            // Compared as sets, so a translation may change the order of places and tags or repeat
            // them, but not drop or add one.
            Assert.True(Places(text).SetEquals(Places(original)), $"{language}, {key}: {text}");
            // Only run for its exception: a stray brace, or a place above {8}, throws a
            // FormatException.
            _ = string.Format(text, [.. Enumerable.Range(0, 9).Cast<object>()]);
        }

        // A place counts by its brace and first digit, so {0} and {0:N0} are equal. A tag counts
        // whole, so another colour is a difference.
        static HashSet<string> Places(string text) => [.. Regex.Matches(text, @"\{\d|<[^>]+>").Select(match => match.Value)];
    }

    /// <summary>Texts that send the player somewhere, with the names that he looks for there, and the levels from which tips promise something.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void Texts_lead_to_places_by_their_names_and_levels(string language)
    {
        var texts = LocalizationManager._LoadLocalizedText(language);
        // The name must stand in the letter as the button or title writes it, apart from capitals.
        // Renaming a button in one language means changing the letter there too.
        foreach (var (text, places) in ((string, string[])[])
            [("letter_code", ["title_service", "btn_gift_code"]), ("letter_aid", ["btn_clan_aid"]), ("txt_tip4", ["title_drops_of_week"])])
            Assert.All(places, place => Assert.Contains(Plain(texts[place]), Plain(texts[text])));
        // The levels come from the constants that the game uses, so moving one of them fails here
        // until the tip is rewritten in each language.
        foreach (var (tip, level) in ((int, int)[])
            [(15, GAMESTATE.LEVEL_PVP_UNLOCK), (17, UIChooseLevel.BossFrom), (38, UIClanInfor.FromLevel), (64, UIChooseLevel.EndlessFrom), (66, UIChooseLevel.HeroFrom)])
            Assert.Contains($"{level}", texts["txt_tip" + tip]);

        static string Plain(string text) => text.ToUpperInvariant().Replace('İ', 'I').Replace('ı', 'I');
    }
}
