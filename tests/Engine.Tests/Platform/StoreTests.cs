/*
 * Checks the files and preferences a game keeps in its folder: replacing a file whole, holding on
 * to the copy before, refusing names that lead outside, and recovering from a damaged store. Prefs
 * holds its values in memory until Flush writes them through to the file. The tests therefore call
 * Prefs.Reset and Prefs.Open again to see what really reached it.
 */
namespace Torvane.Tests;

public class StoreTests
{
    [Fact]
    public void A_file_is_replaced_whole_and_the_copy_before_is_kept_where_asked()
    {
        using var game = new TestGame();
        Assert.Null(Files.ReadText("deep/down/save.txt"));
        Files.Write("deep/down/save.txt", "one", keepPrevious: true);
        // What a crash in the middle of a write leaves behind does no harm.
        File.WriteAllText(Files.Full("deep/down/save.txt.new"), "half a li");
        Files.Write("deep/down/save.txt", "two", keepPrevious: true);
        Assert.Equal(("two", "one"), (Files.ReadText("deep/down/save.txt"), Files.ReadText(Files.Previous("deep/down/save.txt"))));
        // Two files are the current one and the copy before, so the half-written .new file must be
        // gone as well.
        Assert.Equal(2, Directory.GetFiles(Files.Full("deep/down")).Length);
    }

    [Fact]
    public void A_folder_is_one_programs()
    {
        using var game = new TestGame();
        Assert.True(Files.Claim());
        Assert.False(Files.Claim());
    }

    [Theory]
    [InlineData("../other/save.txt")]
    [InlineData("/etc/passwd")]
    [InlineData("a/../../b")]
    public void No_name_leads_out_of_the_folder(string name)
    {
        using var game = new TestGame();
        Assert.Throws<ArgumentException>(() => Files.Write(name, "x"));
        Assert.Throws<ArgumentException>(() => Files.Read(name));
    }

    [Fact]
    public void Preferences_come_back_as_they_were()
    {
        using var game = new TestGame();
        Prefs.Open("prefs.json");
        Prefs.SetInt("int", int.MinValue);
        Prefs.SetFloat("float", 0.1f);
        Prefs.SetFloat("round", 3);
        // NaN has no literal in JSON, and the text below ends in half of a surrogate pair, which
        // UTF-8 cannot hold. So only the part of the text before that half is compared.
        Prefs.SetFloat("nan", float.NaN);
        Prefs.SetString("text", "\"+/= Tiếng Việt\n\ud83d");
        Prefs.SetString("gone", "x");
        Prefs.Delete("gone");
        Prefs.Flush();
        Prefs.SetInt("int", 0); // never saved

        Prefs.Reset();
        Assert.False(Prefs.Has("int"));
        Prefs.Open("prefs.json");
        Assert.Equal(int.MinValue, Prefs.GetInt("int"));
        Assert.Equal((0.1f, 3f, float.NaN), (Prefs.GetFloat("float"), Prefs.GetFloat("round"), Prefs.GetFloat("nan")));
        Assert.StartsWith("\"+/= Tiếng Việt\n", Prefs.GetString("text"));
        // A key that holds a float is no int, so GetInt returns the fallback, 7.
        Assert.Equal((7, false), (Prefs.GetInt("float", 7), Prefs.Has("gone")));
    }

    [Fact]
    public void A_damaged_store_falls_back_on_the_copy_before()
    {
        using var game = new TestGame().Expect("reading the preferences");
        Prefs.Open("prefs.json");
        Prefs.SetInt("level", 7);
        Prefs.Flush();
        Prefs.SetInt("level", 8);
        Prefs.Flush();
        // Written without keepPrevious, so the copy before still holds 7 from the first Flush,
        // while the 8 is lost with the damaged file.
        Files.Write("prefs.json", "{\"whole\":{\"lev");

        Prefs.Reset();
        Prefs.Open("prefs.json");
        Assert.Equal(7, Prefs.GetInt("level"));
        // No value was set since opening, yet this Flush must write the recovered 7 back. The
        // damaged text stays readable beside it.
        Prefs.Flush();
        Assert.Contains("\"level\": 7", Files.ReadText("prefs.json"));
        Assert.Equal("{\"whole\":{\"lev", Files.ReadText("prefs.json.damaged"));
    }
}
