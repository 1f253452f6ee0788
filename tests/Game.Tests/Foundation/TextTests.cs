/*
 * Checks how texts are made and taken apart: times, numbers and colours as text, splitting and
 * replacing, compression, and strings held in fragments. Inputs and expected results stand side by
 * side in tables, or in theory data for compression. No game is started.
 */
using System.Globalization;

namespace Torvane.Tests;

public class TextTests
{
    [Fact]
    public void TextsOfTimesNumbersAndColours()
    {
        // German writes a decimal comma, so any formatter that followed the culture would give
        // "1,50" where "1.50" is expected below.
        CultureInfo.CurrentCulture = new CultureInfo("de-DE"); // none of them may follow the player's locale
        var date = new DateTime(2024, 3, 9, 7, 5, 2);
        // Minutes are not carried into hours: 6000 / 60 = 100. Compact numbers pick their unit
        // before rounding, so 999,999 becomes 1000.0K and not 1.0M, and below 1000 the fraction is
        // cut off. Prices at level 1 ignore the factor and are rounded to tens with halves going
        // to the even side: 12.5 becomes 12 and 13.5 becomes 14. A full colour channel is written
        // as FE, and text that is no hex digit gives -1.
        Table.Check(
            ("minutes", "01:15", 75.ToStringMMSS()),
            ("minutes beyond an hour", "100:00", 6000.ToStringMMSS()),
            ("days", "1d 02:03:04", new TimeSpan(1, 2, 3, 4).ToStringDDHHMMSS()),
            ("just below a day", "23:59:59", new TimeSpan(23, 59, 59).ToStringDDHHMMSS()),
            ("rich hours", "26h   05m   09s", new TimeSpan(26, 5, 9).ToStringHHMMSS(true).RemoveColorTags().Replace("<size=50>", "").Replace("</size>", "")),
            ("rich without hours", "<size=50><color=#ffd570>01</color></size>m   <size=50><color=#ffd570>02</color></size>s",
                new TimeSpan(0, 1, 2).ToStringHHMMSS(true)),
            ("stored date", "20240309070502", date.ToString_yyyyMMddHHmmss()),
            ("shown date", "2024/03/09 07:05:02", date.ToString_yyyyMMddHHmmssF()),
            ("Roman", "MMMCMXCIX", 3999.ToRoman()),
            ("Roman nothing", "", (-5).ToRoman()),
            ("white", "FEFEFE", Color.White.ToHex()),
            ("half red", "7F0000", new Color(0.5f, 0, 0).ToHex()),
            ("colour", new Color(1, 128 / 255f, 0), "ff8000".ToColor()),
            ("no digit", -1, WKUtils.HexToInt('g')),
            ("compact 999.99", "999", WKUtils.GetCompactNumber(999.99f)),
            ("compact 1000", "1.0K", WKUtils.GetCompactNumber(1000)),
            ("compact 999999", "1000.0K", WKUtils.GetCompactNumber(999_999)),
            ("compact 2.5 billion", "2.5B", WKUtils.GetCompactNumber(2.5e9f)),
            ("half to even", 0.2f, WKUtils.RoundToOneDecimalPlaces(0.25f)),
            ("price 125", 120, WKUtils.GetUpgradeGold(1, 125, 1.5f)),
            ("price 135", 140, WKUtils.GetUpgradeGold(1, 135, 1.5f)),
            ("fields", "min: 1.50, max: 2.00", WKUtils.VarsToString(new FloatRange(1.5f, 2), false)),
            ("pairs", """{"a":1,"b":"x"}""", WKUtils.GetJsonFromPairs("a", 1, "b", "x")));
    }

    [Fact]
    public void TextsAreSplitAndFreedFromSigns()
    {
        // A run of special characters becomes one replacement, so "!!" gives a single underscore.
        // The replacement is inserted literally, although "$0" would mean the whole match to a
        // regular expression. Each capital starts a new word, which takes "AppleID" apart into
        // "Apple I D", but a space that is already there is not doubled.
        Table.Check(
            ("pieces", new[] { 64_000, 64_000, 1 }, new string('x', 128_001).Split(64_000).Select(piece => piece.Length)),
            ("separated", "ab-cd-ef", "abcdef".InsertEveryNthChar("-", 2)),
            ("numbers", new[] { 1, -2 }, "1|-2".ToIntArray('|')),
            ("special characters", "a_b_c", "a b!!c".ReplaceSpecialChars("a-z", "_")),
            ("replacement taken as it is", "a$0b", "a!b".ReplaceSpecialChars("a-z", "$0")),
            ("each character in turn", "a b c", "a-b_c".ReplaceIn("-_", " ")),
            ("colour tags", "Hot deal", "<color=#ff0000>Hot</color> deal".RemoveColorTags()),
            ("a tag's value", new[] { "<pos=12>", "12" }, "a<pos=12>b".ReplaceRichTextVar("pos")),
            ("no such tag", new[] { "", "" }, "ab".ReplaceRichTextVar("pos")),
            ("words", "Google Play", "googlePlay".ToUpperFirstLetterWithSpaces()),
            ("one space stays one", "Hello World", "Hello World".ToUpperFirstLetterWithSpaces()),
            ("all upper case", "Apple I D", "AppleID".ToUpperFirstLetterWithSpaces()));
        // First starts the enumeration, so the exception is also seen if the size is checked only
        // when the parts are read.
        Assert.Throws<ArgumentException>(() => "abc".SplitInParts(0).First());
    }

    /// <summary>
    /// The inputs are an empty text, one too short to gain from compression, and one with much
    /// repetition and letters outside ASCII.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("short")]
    [InlineData("{\"name\":\"Được rồi\",\"again\":\"Được rồi Được rồi Được rồi Được rồi Được rồi Được rồi Được rồi Được rồi\"}")]
    public void CompressionGivesTheTextBack(string text)
    {
        Assert.Equal(text, JsonCompressor.DecompressJson(JsonCompressor.CompressJson(text)));
        var packed = WKUtils.CompressString(text);
        // The packed text may never be longer than the input, counted in characters. For the empty
        // text this allows only an empty result.
        Assert.True(packed.Length <= text.Length);
    }

    [Fact]
    public void ATextHeldInPiecesComesBackWhole()
    {
        // Each row gives the text, the number of fragments asked for and the number expected. Five
        // characters still fit into 4 pieces, two characters make only 2, and an empty text keeps
        // one piece.
        foreach (var (text, fragments, pieces) in new[] { ("0123456789", 4, 4), ("01234", 4, 4), ("01", 4, 2), ("", 4, 1) })
        {
            var held = new WKFragmentedString(text, fragments);
            Assert.Equal(text, held.GetString());
            Assert.Equal(pieces, held.fragments.Count);
        }
    }
}
