/*
 * Checks how texts are found by key, filled with values and written anew when the language
 * changes, along with Korean endings, numbers, dates and lists. Game writes small text files in
 * three languages to a folder of the test and points the manager there, and Text asks for a key
 * with or without values. The expected strings come straight from those files, so a change to one
 * of them reaches several tests. A test disposes the game that it gets from Game.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Texts by key, and screens that follow the language.</summary>
public class LocalizationTests
{
    /// <summary>A folder with a few texts in three languages takes the place of the game's own.</summary>
    static TestGame Game(string culture = "en")
    {
        var game = new TestGame();
        // Culture and folder are set before the first text is asked for, because the first start
        // takes its language from the culture.
        CultureInfo.CurrentUICulture = new(culture);
        LocalizationManager.folder = Path.Combine(Files.Folder, "texts");
        // Some entries are odd on purpose: "twice" stands there two times and the first one wins,
        // "left_one" is the form for a single thing, "only" has no translation, and "bad" lacks
        // its closing brace.
        Write("English/Home.json",
            """{ "hello": "Hello", "level": "Level {0}", "left": "{0} turns", "left_one": "{0} turn", "only": "Only English", "twice": "one", "twice": "two", "part": "{0} of {1}", "bad": "{0" }""");
        // "hello" is also in Home.json, and the text from there has to win.
        Write("English/Ships.json", """{ "hello": "a later file", "ship": "Ship" }""");
        // "ship" lies in another file than in English, and "part" names its values in the opposite
        // order; both must work.
        Write("Korean/Home.json", """{ "hello": "안녕", "level": "{0} 레벨", "ship": "배", "left": "{0} 번", "part": "{1} 중 {0}" }""");
        Write("German/Home.json", """{ "hello": "Hallo", "ship": "Schiff" }""");
        return game;
    }

    static void Write(string file, string text)
    {
        var path = Path.Combine(LocalizationManager.folder, file);
        // WriteAllText creates no folders, so the one for the language has to be there first.
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllText(path, text);
    }

    /// <summary>
    /// Without values the plain overload is asked, so nothing is filled in.
    /// </summary>
    static string Text(string key, params object[] values) =>
        values.Length == 0 ? LocalizationManager.GetLocalizedValue(key) : LocalizationManager.GetLocalizedValue(key, values);

    [Fact]
    public void A_text_comes_from_the_players_language_then_from_English()
    {
        using var game = Game();
        Assert.Equal(("Hello", "one", "Level 9"), (Text("hello"), Text("twice"), Text("level", 9)));
        LocalizationManager.ChangeLaguage(LanguageSetting.Korean);
        Assert.Equal(("안녕", "Only English", "9 레벨"), (Text("hello"), Text("only"), Text("level", 9)));
        // A key that no language has gives a fixed message, or the caller's own text where one is
        // passed.
        Assert.Equal(("Localized text not found", "Later"), (Text("none"), LocalizationManager.GetLocalizedValueWithDefault("none", "Later")));
    }

    [Fact]
    public void One_thing_is_not_told_of_as_several()
    {
        using var game = Game();
        Assert.Equal(("1 turn", "2 turns"), (Text("left", 1), Text("left", 2)));
        LocalizationManager.ChangeLaguage(LanguageSetting.Korean); // has one text for both
        // Korean has no "left_one", and its own "left" comes before the English form for one.
        Assert.Equal("1 번", Text("left", 1));
    }

    /// <summary>
    /// A text carries both endings and the sound before them picks one: 라 ends in a vowel and takes
    /// 는, 벽 ends in a consonant and takes 이. Markup in between is passed over, and digits go by how
    /// they are read, so 3 (삼) takes 을 and 5 (오) takes 를. After the ㄹ of 이글 it is 로 and not 으로.
    /// Brackets without an ending before them stay.
    /// </summary>
    [Theory]
    [InlineData("오로라은(는) 강해요", "오로라는 강해요")]
    [InlineData("<color=#FFF>새벽</color>이(가) 와요", "<color=#FFF>새벽</color>이 와요")]
    [InlineData("이글(으)로, 크랩(으)로, 3을(를), 5을(를)", "이글로, 크랩으로, 3을, 5를")]
    [InlineData("Luna을(를) (은)", "Luna를 (은)")]
    public void Korean_endings_follow_the_sound_before_them(string text, string said) => Assert.Equal(said, KoreanEndings.Choose(text));

    [Theory]
    [InlineData("de-AT", "Hallo", LanguageSetting.German)]
    [InlineData("th-TH", "Hello", LanguageSetting.English)]
    [InlineData("fi", "Hello", LanguageSetting.English)]
    public void The_first_start_speaks_the_machines_language(string culture, string hello, LanguageSetting language)
    {
        using var game = Game(culture);
        Assert.Equal((hello, (int)language), (Text("hello"), LocalizationManager.GetLanguage()));
        // The language chosen at the first start is kept: neither a new culture nor a reload
        // changes it.
        CultureInfo.CurrentUICulture = new("ko");
        LocalizationManager.ReloadLanguageData();
        Assert.Equal(hello, Text("hello"));
    }

    [Fact]
    public void Every_text_on_the_screen_changes_with_the_language()
    {
        using var game = Game();
        // The labels receive finished strings and not keys, and still have to follow the language.
        // One has a translated value inside it, one lies in an inactive object, and "42" comes
        // from no key and must stay.
        Label plain = new(Text("hello")), filled = new(Text("level", 9)), nested = new(Text("part", 1, Text("ship"))), hidden = new(Text("ship")), own = new("42");
        // A text put together in code is handed over as a function, so it can be made again in the
        // next language.
        Label joined = new(LocalizationManager.Written(() => $"{Text("ship")} - II"));
        var later = "";
        // The listener reads a label during the event, which proves that the labels are rewritten
        // before listeners are called.
        LocalizationManager.OnLanguageSettingChangeEvent += () => later = plain.Text;
        _ = new Canvas("Screen") { plain, filled, nested, own, joined, new SceneObject("Tab", active: false) { hidden } }.Host.Place();

        LocalizationManager.ChangeLaguage(LanguageSetting.Korean);
        Assert.Equal(["안녕", "9 레벨", "배 중 1", "배", "42"], new[] { plain, filled, nested, hidden, own }.Select(label => label.Text));
        Assert.Equal(("안녕", "배 - II"), (later, joined.Text));

        LocalizationManager.ChangeLaguage(LanguageSetting.German);
        // German lacks "level" and "part", so the English patterns are used, yet the value inside
        // is German: "1 of Schiff".
        Assert.Equal(["Hallo", "Level 9", "1 of Schiff", "Schiff", "42", "Schiff - II"],
            new[] { plain, filled, nested, hidden, own, joined }.Select(label => label.Text));
    }

    [Fact]
    public void Numbers_and_dates_are_written_as_the_player_reads_them()
    {
        using var game = Game();
        // The number 2.5 is written by the rules of the language, while the string "1.0" is passed
        // through as it is.
        Label gold = new($"{GameText.Grouped(12500)} / {GameText.Grouped(2)}"), rate = new(Text("level", 2.5)), version = new(Text("level", "1.0"));
        _ = new Canvas("Screen") { gold, rate, version }.Host.Place();
        Assert.Equal(("12,500 / 2", "Level 2.5"), (gold.Text, rate.Text));
        // Of local kind, so the expected hour does not hang on the time zone of the machine.
        var evening = new DateTime(2026, 12, 7, 21, 5, 0, DateTimeKind.Local);
        Assert.Equal(("12/7/2026 9:05 PM", "12/7/2026"), (GameText.Dated(evening), GameText.Dated(evening, withTime: false)));

        LocalizationManager.ChangeLaguage(LanguageSetting.German);
        Assert.Equal("07.12.2026 21:05", GameText.Dated(evening));
        // Both numbers in one label are regrouped, although the label was given a plain string.
        Assert.Equal(("12.500 / 2", "Level 2,5", "Level 1.0"), (gold.Text, rate.Text, version.Text));
        Assert.Equal(("-1.000.000", "0,25"), (GameText.Grouped(-1_000_000), GameText.Decimal(0.25, "0.##")));

        LocalizationManager.ChangeLaguage(LanguageSetting.English);
        Assert.Equal(("12,500 / 2", "Level 2.5"), (gold.Text, rate.Text));
        Assert.Equal("Boss, Pass", GameText.Listed(["Boss", "Pass"]));
        // The sign between listed names goes by the language of the font, which is static and is
        // therefore set back below.
        Font.Language = "ja";
        Assert.Equal("ボス、パス", GameText.Listed(["ボス", "パス"]));
        Font.Language = "en";
    }

    [Fact]
    public void A_label_without_a_text_for_its_key_stays_as_it_was_made()
    {
        using var game = Game();
        Label known = new("?"), unknown = new("as designed"), instead = new("?");
        // "level" has the pattern "Level {0}", and replaceValue fills its hole. For a missing key
        // the label keeps its own words, unless useDefault is off and the placeholder steps in.
        known.Host.Add(new LocalizedText { key = "level", replaceValue = "3" });
        unknown.Host.Add(new LocalizedText { key = "none" });
        instead.Host.Add(new LocalizedText { key = "none", useDefault = false, placeholder = "soon" });
        _ = new Canvas("Screen") { known, unknown, instead }.Host.Place();
        game.Step();
        Assert.Equal(("Level 3", "as designed", "soon"), (known.Text, unknown.Text, instead.Text));
    }

    [Fact]
    public void A_faulty_text_is_shown_as_it_stands()
    {
        // The pattern has an open brace without its end, so filling it fails; the failure is
        // expected by its message, and the pattern itself is returned.
        using var game = Game().Expect("Filling in the text \"bad\"");
        Assert.Equal("{0", Text("bad", 1));
    }
}
