/*
 * Checks how textures are fetched, cached on disk, shrunk, turned into PNG and thrown away when
 * old. The constructor puts a stub in Web.Server that counts requests and answers an address
 * ending in "banner.jpg" with a real picture and others with bytes that are no picture. Load
 * starts the fetch as a coroutine and steps three frames, so `got` and `requests` can be read as
 * soon as it returns. xUnit makes a new instance for each test, so both start empty, and Dispose
 * ends the game.
 */
using Torvane.TZScript;
using Torvane.TZScript.Utils;

namespace Torvane.Tests;

public class TextureTests : IDisposable
{
    // 2 by 1 pixels.
    static readonly byte[] picture = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAADklEQVR4nGP4z8DwHwQBEPgD/U6VwW8AAAAASUVORK5CYII=");

    readonly TestGame game = new();
    readonly List<Texture> got = [];
    int requests;

    public TextureTests() => Web.Server = request =>
    {
        requests++;
        return request.Url.EndsWith("banner.jpg") ? new(200, picture) : new(200, "no picture");
    };

    public void Dispose() => game.Dispose();

    void Load(string address)
    {
        WKCoroutineHost.StartCor(TextureUtils.LoadTextureFromUrl(address, 300, 200, "news", got.Add));
        game.Step(3);
    }

    [Fact]
    public void APictureIsFetchedOnce()
    {
        // The second load repeats the first address and causes no request, the same file name on
        // another host causes its own, and the text gives no texture: three requests and three
        // textures from four loads.
        Load("https://a.example/banner.jpg");
        Load("https://a.example/banner.jpg");
        Load("https://b.example/banner.jpg");
        Load("https://a.example/text");
        Assert.Equal((3, 3), (got.Count, requests));
        Assert.Equal((2, 1), (got[1].Width, got[1].Height));
    }

    [Fact]
    public void AnImageShowsWhatWasAskedForLast()
    {
        var image = new WebImage("https://a.example/banner.jpg", 100, 50, "news");
        var isEmpty = image.Picture == null;
        game.Step(3);
        Assert.Equal((true, new Vector2(2, 1)), (isEmpty, image.Picture.Size));

        // No frame passes between the two assignments, so the fetch for the first must not replace
        // the picture that the second has set.
        image.Address = "https://b.example/banner.jpg";
        image.Address = "events/star";
        game.Step(3);
        Assert.Equal("events/star", image.Picture.Path);
    }

    [Fact]
    public void AnAddressCannotLeaveTheCache()
    {
        // The query does not show in the file name; eight hex digits and the wanted size follow
        // the name instead.
        Assert.Matches("^TextureCache/news/banner_[0-9a-f]{8}_300x200.png$",
            TextureUtils.GetCachedFilePath("https://a.example/banner.jpg?size=1", 300, 200, "news"));
        // [^/]+ allows one path segment after the folder, so the "../" parts of the address must
        // not survive as separators.
        Assert.Matches("^TextureCache/news/[^/]+$", TextureUtils.GetCachedFilePath("https://a.example/x?../../../y", 1, 1, "news"));
    }

    /// <summary>
    /// The tighter side sets the scale for both: 1000 by 500 is limited by its width, 620 / 1000 =
    /// 0.62, so 500 becomes 310; 500 by 1000 is limited by its height, 0.868, so 500 becomes 434.
    /// </summary>
    [Theory]
    [InlineData(1000, 500, 620, 310)]
    [InlineData(500, 1000, 434, 868)]
    public void LargePicturesShrinkToFit(int width, int height, int toWidth, int toHeight)
    {
        var shrunk = TextureUtils.ResizeTexture(Texture.Read(picture).Resized(width, height), 620, 868);
        Assert.Equal((toWidth, toHeight), (shrunk.Width, shrunk.Height));
    }

    [Fact]
    public void APictureBecomesAFile()
    {
        var star = Atlas.Load("events/star");
        var texture = TextureUtils.GetTextureFromSprite(star);
        Assert.Equal(star.Size, new Vector2(texture.Width, texture.Height));
        Assert.Equal(star.Size, Texture.Read(texture.ToPng()).Picture.Size);
    }

    [Fact]
    public void OldPicturesGo()
    {
        // The age limit lies between these two, and the file's write time is what counts as its
        // age.
        foreach (var days in new[] { 6, 8 })
        {
            Files.Write($"TextureCache/news/{days}.png", picture);
            File.SetLastWriteTimeUtc(Files.Full($"TextureCache/news/{days}.png"), TimeFromToGoogle.UtcNow.AddDays(-days));
        }
        new SceneObject("Cache") { new CacheManager() }.Place();
        game.Step();
        Assert.Equal((true, false), (Files.Exists("TextureCache/news/6.png"), Files.Exists("TextureCache/news/8.png")));
    }

    [Fact]
    public void AFilesSumIsTheStandardOne()
    {
        Files.Write("empty", "");
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", ZELPlugins.ZPNetworkUtils.HashFile(Files.Full("empty")));
    }
}
