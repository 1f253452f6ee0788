/*
 * Puts a stub in place of the web that notes each address asked for, then checks how often
 * WKDownloadManager asks and what it hands to its callback. Answers come only while the game is
 * stepped.
 */
namespace Torvane.Tests;

public sealed class SkinDownloadTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> asked = [];
    string missing;

    public SkinDownloadTests()
    {
        ResourceHost.Address = "http://host/";
        Web.Server = request =>
        {
            asked.Add(request.Url);
            // With missing null every request succeeds; otherwise those whose address contains it
            // fail.
            return missing != null && request.Url.Contains(missing) ? WebReply.Failed("away") : new(200, """{"ships/1/hull":"skin2"}""");
        };
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_bundle_is_asked_for_four_times_at_most_and_had_once()
    {
        missing = "";
        Assert.False(Load());
        Assert.Equal(4, asked.Count);
        missing = null;
        Assert.True(Load());
        Assert.True(Load());
        // Four failures and one success make five; the third load asks for nothing.
        Assert.Equal(5, asked.Count);

        bool? Load()
        {
            // Stays null if no answer comes, which fails either assertion.
            bool? isThere = null;
            WKDownloadManager.LoadShipSprites(3, 2, 5, 1, [], answer => isThere = answer);
            game.Step(12);
            return isThere;
        }
    }

    [Theory]
    [InlineData(null, 10), InlineData("va3/", 0)]
    public void All_variants_come_or_none(string away, int count)
    {
        missing = away;
        Dictionary<string, Picture>[] found = [];
        WKDownloadManager.LoadShipSpriteBundles(1, 1, 1, answer => found = answer);
        game.Step(20);
        Assert.Equal(count, found?.Length ?? 0);
        Assert.True(found == null || found[9]["ships/1/hull"].Palette == "skin2");
    }
}
