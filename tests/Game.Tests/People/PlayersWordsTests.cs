/*
 * Runs raw player text through PlayersWords and compares the one line that comes out.
 */
namespace Torvane;

public class PlayersWordsTests
{
    /// <summary>
    /// The limit of 40 counts visible characters: one astronaut is several chars, yet 40 whole ones
    /// remain. Null and pure whitespace both become empty.
    /// </summary>
    public static TheoryData<string, string> Written => new()
    {
        { "  two\r\n  lines\t", "two lines" },
        { " \n ", "" },
        { null, "" },
        { new string('x', 10_000), new string('x', 40) },
        { string.Concat(Enumerable.Repeat("👩‍🚀", 50)), string.Concat(Enumerable.Repeat("👩‍🚀", 40)) },
        { "what the hell", "what the ****" },
        { "<size=90>big", "<size=90>big" }, // labels show it as it is written
    };

    [Theory, MemberData(nameof(Written))]
    public void What_players_write_is_one_clean_line(string text, string expected) =>
        Assert.Equal(expected, PlayersWords.Clean(text, PlayersWords.LetterTitle));

    /// <summary>
    /// Only the angle brackets go; the letters between them stay in the name.
    /// </summary>
    [Fact]
    public void A_name_has_no_tags() => Assert.Equal("size=90Bob", PlayersWords.TrimName(" <size=90>Bob\n"));
}
