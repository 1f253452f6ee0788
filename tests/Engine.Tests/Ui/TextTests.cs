/*
 * Checks how TextLayout turns a string into spans, lines and placed glyphs for different scripts
 * and languages. Shape reads the tags and picks the glyphs, then Arrange places them for a size
 * and width, and Balance or Fit refine the result; Laid does the first two steps and Lines makes
 * the outcome readable. Font.Language is static and shared, so tests that change it set it back in
 * a finally block, even when an assertion fails.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Torvane.Tests;

public class TextTests
{
    static TextLayout Laid(string text, float width = 0, float size = 30)
    {
        var layout = new TextLayout();
        layout.Shape(text, size, bold: true);
        layout.Arrange(size, width: width);
        return layout;
    }

    /// <summary>
    /// A line's range can hold the blank or zero-width space at which it broke, so these are
    /// trimmed from its ends; those inside stay and appear in the expected texts.
    /// </summary>
    static string[] Lines(TextLayout layout) => [.. layout.Lines.Select(line => layout.Plain[line.From..line.To].ToString().Trim(' ', '\u200B'))];

    /// <summary>
    /// A span is a stretch in one style. In the second case a, b, c and d make four, since closing
    /// the inner colour brings back the outer one. Something that is not a known tag stays as text
    /// and starts no span.
    /// </summary>
    [Theory]
    [InlineData("a <color=red>b</color> <SIZE=40>c</Size>", "a b c", 5)]
    [InlineData("<Color=#FF800080>a<color=lime>b</COLOR>c</color>d", "abcd", 4)]
    [InlineData("<Locked> 3 < 4 <color=nocolour>x", "<Locked> 3 < 4 <color=nocolour>x", 1)]
    public void Known_tags_leave_the_text_and_unknown_ones_stay(string text, string plain, int spans)
    {
        var layout = Laid(text);
        Assert.Equal(plain, layout.Plain.ToString());
        Assert.Equal(spans, layout.Spans.Count);
    }

    [Theory]
    [InlineData("en", "IN DIE x2")]
    [InlineData("tr", "İN DİE x2")]
    public void Capitals_are_those_of_the_language_and_spare_the_tags(string language, string expected)
    {
        Font.Language = language;
        try
        {
            var layout = new TextLayout();
            // The tag must still be understood after the change to capitals: by Turkish rules lime
            // would become LİME, which is no colour. The small x before a number stays small.
            layout.Shape("in <color=lime>die</color> x2", 30, bold: true, capitals: true);
            Assert.Equal(expected, layout.Plain.ToString());
            Assert.Equal(3, layout.Spans.Count);
        }
        finally
        {
            Font.Language = "en";
        }
    }

    /// <summary>
    /// A bar separates the expected lines, and nothing between two bars is an empty line, so a
    /// newline at the end gives one more. Thai words break at zero-width spaces, a Japanese comma
    /// may not begin a line and takes the letter before it along, and a number keeps its unit.
    /// </summary>
    [Theory]
    [InlineData("Collect all the gold coins", 170, "Collect all|the gold|coins")]
    [InlineData("one\n\ntwo\n", 500, "one||two|")]
    [InlineData("เริ่ม\u200Bการ\u200Bต่อสู้\u200Bครั้ง\u200Bใหม่", 105, "เริ่ม\u200Bการ|ต่อสู้|ครั้ง\u200Bใหม่")]
    [InlineData("銀河を守る戦い、始まる。", 215, "銀河を守る戦|い、始まる。")]
    [InlineData("plus de mines !", 200, "plus de|mines !")]
    [InlineData("a shield for 6 s", 200, "a shield for|6 s")]
    public void Lines_end_where_the_language_allows(string text, float width, string expected)
    {
        var layout = Laid(text, width);
        Assert.Equal(expected.Split('|'), Lines(layout));
        Assert.All(layout.Lines, line => Assert.True(line.Width <= width));
    }

    /// <summary>
    /// The first line ends early at a phrase although more letters would fit, and a number stays
    /// with the words that count it.
    /// </summary>
    [Theory]
    [InlineData("ja", "足りないゴールドをクリスタルで買いますか？", 380, "足りないゴールドを|クリスタルで買いますか？")]
    [InlineData("ja", "お知らせを受け取ろう", 200, "お知らせを|受け取ろう")]
    [InlineData("zh", "去机库升级一次", 190, "去机库升级|一次")]
    [InlineData("zh", "请先通过第 30 关吧", 190, "请先通过|第 30 关吧")]
    public void A_Japanese_or_Chinese_line_ends_with_a_phrase(string language, string text, float width, string expected)
    {
        Font.Language = language;
        try
        {
            Assert.Equal(expected.Split('|'), Lines(Laid(text, width)));
        }
        finally
        {
            Font.Language = "en";
        }
    }

    [Theory]
    [InlineData("Collect all the gold coins", 300, "Collect all the|gold coins")]
    [InlineData("one\ntwo and a half", 500, "one|two and a half")]
    public void No_last_word_stands_alone(string text, float width, string expected)
    {
        var layout = Laid(text, width);
        // Works on lines already arranged: gold moves down to join coins. In the second case one
        // stays alone, because the text itself breaks there.
        layout.Balance(30, 1, width, 1, 0);
        Assert.Equal(expected.Split('|'), Lines(layout));
    }

    /// <summary>As it stands on the screen, from left to right; ~ is a run of Arabic letters.</summary>
    [Theory]
    [InlineData("ar", "المستوى 25 Boss", "Boss 25 ~")]
    [InlineData("ar", "الضرر +19%", "+19% ~")]
    [InlineData("ar", "الخسارة: −5", "−5 :~")]
    [InlineData("ar", "اليوم 3/10", "3/10 ~")]
    [InlineData("ar", "استلم ×2", "×2 ~")]
    [InlineData("ar", "المرحلة 4-2", "4-2 ~")]
    [InlineData("ar", "أشياء كهذه: 5–6", "5–6 :~")]
    [InlineData("ar", "ابدأ 12:30 VIP 4", "VIP 4 12:30 ~")]
    [InlineData("ar", "Sanne يحضره", "~ Sanne")]
    [InlineData("ar", "2vs2   3:37 م", "~ 3:37   2vs2")]
    [InlineData("ar", "هجوم Sanne [3]!", "!Sanne [3] ~")]
    [InlineData("ar", "هجوم [3] Sanne", "Sanne ]3[ ~")] // the brackets are drawn mirrored
    [InlineData("en", "منصور won", "~ won")]
    [InlineData("en", "You attack منصور [3]!", "You attack ~ [3]!")]
    [InlineData("en", "12. منصور", "12. ~")]
    [InlineData("ar", "12. منصور", "12. ~")]
    [InlineData("en", "شكرًا!", "!~")]
    public void Arabic_and_other_words_stand_where_they_are_read(string language, string text, string expected)
    {
        Font.Language = language;
        try
        {
            var layout = Laid(text);
            var seen = string.Concat(layout.Glyphs.OrderBy(static glyph => glyph.X).Select(glyph => layout.Plain[glyph.Character]));
            // Arabic words with single blanks between them shrink to one ~, so the test compares
            // the order of the runs and not that of the letters within them.
            Assert.Equal(expected, Regex.Replace(seen, @"\p{IsArabic}+( \p{IsArabic}+)*", "~"));
        }
        finally
        {
            Font.Language = "en";
        }
    }

    /// <summary>
    /// The language decides and not the first word: the Arabic sentence begins with a Latin name,
    /// the English one with an Arabic name.
    /// </summary>
    [Theory]
    [InlineData("ar", "Sanne يتحداك الآن", true)]
    [InlineData("en", "منصور challenges you", false)]
    public void Lines_begin_where_the_language_does(string language, string text, bool fromRight)
    {
        Font.Language = language;
        try
        {
            Assert.Equal(fromRight, Laid(text, width: 150).ReadsLeft);
        }
        finally
        {
            Font.Language = "en";
        }
    }

    [Theory]
    [InlineData("مستوى", false), InlineData("WAVE", true)]
    public void Only_letters_that_stand_alone_are_spaced(string text, bool isWider)
    {
        var layout = new TextLayout();
        layout.Shape(text, 40, bold: true);
        layout.Arrange(40);
        var plain = layout.Width;
        // The same shaped text is arranged again. Arabic letters join within a word and spacing
        // would tear them apart, so that width must not grow.
        layout.Arrange(40, letterSpacing: 6);
        Assert.Equal(isWider, layout.Width > plain);
    }

    [Fact]
    public void Every_language_of_the_game_has_its_letters()
    {
        var missing = new SortedSet<string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Content.Folder, "texts"), "*.json", SearchOption.AllDirectories))
        {
            var layout = Laid(string.Join('\n', JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file)).Values));
            // Glyph 0 is what a font gives for a character it lacks. The set names each such
            // character once per file.
            missing.UnionWith(layout.Glyphs.Where(glyph => glyph.Id == 0).Select(glyph => $"{layout.Plain[glyph.Character]} in {file}"));
        }
        Assert.Empty(missing);
        Assert.All(Laid("×3 · 50% → ★").Glyphs, glyph => Assert.True(glyph.Id != 0));
    }

    [Fact]
    public void A_text_shrinks_into_its_box_before_a_word_is_cut()
    {
        var layout = new TextLayout();
        layout.Shape("Kampfausrüstung verbessern", 40, bold: true);
        // Fit returns a factor for the size, no lower than the 0.4 passed in, and Arrange needs
        // the same factor to get the same lines.
        var fit = layout.Fit(40, 0.4f, 200, 100, wrap: true);
        layout.Arrange(40, fit, 200);
        Assert.InRange(fit, 0.4f, 0.99f);
        Assert.Equal(["Kampfausrüstung", "verbessern"], Lines(layout));
    }
}
