/*
 * Checks the encrypted store from the text of a single number up to whole saves on disk. Most
 * tests write through WKEncryptedData or DecodeData, then either call Restart and read the values
 * back, or let StoreFile.Finish complete the write and look into the file with Stored. Quit and
 * Start are the two halves of Restart, so a test can damage files between them. The store is
 * static state common to the tests, which is why a start has to put the statics back and Dispose
 * ends the game.
 */
namespace Torvane.Tests;

public sealed class StoreTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// Initialisers run in textual order, so this is taken once TestGame has been set up, and Start
    /// goes back to that state.
    /// </summary>
    readonly StaticState beforeStart = new(typeof(WKEncryptedData).Assembly);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A number is stored as the binary digits of value * 32 + 5: 1 gives 37, which is 100101, and
    /// 0 gives 5, which is 101. 67,108,864 is 2^26, so its product 2^31 is the first that no longer
    /// fits an int; the sum needs 64 bits.
    /// </summary>
    [Theory]
    [InlineData(0, "101"), InlineData(1, "100101"), InlineData(100, "110010000101")]
    [InlineData(67_108_864, "10000000000000000000000000000101"), InlineData(int.MaxValue, "111111111111111111111111111111100101")]
    public void Numbers_are_encoded(int value, string text)
    {
        Assert.Equal(text, DecodeData.EncodeValue(value));
        Assert.Equal(value, DecodeData.DecodeValue(text));
    }

    /// <summary>
    /// Decoding never throws here, but ends at the bounds. "100" is 4, less than the 5 that is
    /// added, and reads as 0; the 64 digits are -91, thus -3 * 32 + 5, and a negative value reads
    /// as 0 too. 43 ones go far beyond an int and read as int.MaxValue.
    /// </summary>
    [Theory]
    [InlineData(null, 0), InlineData("", 0), InlineData("0", 0), InlineData("100", 0)]
    [InlineData("1111111111111111111111111111111111111111111111111111111110100101", 0)] // -3
    [InlineData("1111111111111111111111111111111111111111111", int.MaxValue)]
    public void Odd_texts_read_as_the_nearest_value(string text, int value) => Assert.Equal(value, DecodeData.DecodeValue(text));

    /// <summary>
    /// The values are those a text format loses easily: a fraction without an exact binary form,
    /// infinity, quotes, a line break and signs beyond ASCII.
    /// </summary>
    [Fact]
    public void Everything_comes_back_after_a_restart()
    {
        WKEncryptedData.SetInt("a", -7);
        WKEncryptedData.SetFloat("b", 0.1f);
        WKEncryptedData.SetFloat("c", float.PositiveInfinity);
        WKEncryptedData.SetString("d", "Größe \"1\"\n日本");
        WKEncryptedData.SetDouble("e", Math.PI);
        DecodeData.Set(GAMESTATE.GOLD, 2_000_000_000);
        Restart();
        Assert.Equal(-7, WKEncryptedData.GetInt("a"));
        Assert.Equal(0.1f, WKEncryptedData.GetFloat("b"));
        Assert.Equal(float.PositiveInfinity, WKEncryptedData.GetFloat("c"));
        Assert.Equal("Größe \"1\"\n日本", WKEncryptedData.GetString("d"));
        Assert.Equal(Math.PI, WKEncryptedData.GetDouble("e"));
        Assert.Equal(2_000_000_000, DecodeData.Get(GAMESTATE.GOLD));
    }

    /// <summary>
    /// The first text is no JSON, so a complaint about MatchLedger has to be announced before the
    /// scene loads; the second is valid JSON with nothing in it, and no complaint is announced.
    /// Either way Home has to be reached.
    /// </summary>
    [Theory, InlineData("? ?;", "reading MatchLedger"), InlineData("[null]", null)]
    public void Texts_that_nobody_can_read_do_not_keep_the_game_from_beginning(string text, string error)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        foreach (var key in new[] { "BattleFare", "WonLevel", "MatchLedger", "TurnInPlay", "BossRushUntold", "PVPTOUR", "lastOpponent" })
            WKEncryptedData.SetString(key, text);
        game.Restart();
        if (error != null)
            game.Expect(error);
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        game.Run(3);
    }

    /// <summary>
    /// Level 41 is in the older save and 42 in the newer one. Only the newer is damaged, so reading
    /// 41 proves that the older one was taken.
    /// </summary>
    [Theory]
    [InlineData("truncated"), InlineData("cut between blocks"), InlineData("empty"), InlineData("flipped"), InlineData("foreign")]
    public void A_damaged_store_is_set_aside_and_the_previous_one_serves(string damage)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 41);
        Restart();
        DecodeData.Set(GAMESTATE.LEVEL, 42);
        Quit();
        var good = Files.Read("encData3");
        // The whole division rounds down to a multiple of 64 signs: 1000 bytes give 7 * 64 = 448.
        // The flipped case keeps the length and changes one bit, so neither length nor block size
        // gives it away.
        var bad = damage switch
        {
            "truncated" => good[..(good.Length / 2)],
            "cut between blocks" => good[..(good.Length / 128 * 64)], // each 64 signs are three whole blocks
            "empty" => [],
            "flipped" => [.. good[..100], (byte)(good[100] ^ 1), .. good[101..]],
            _ => "{\"floats\":{},\"ints\":{},\"strings\":{}} and so on, for more than a hundred characters, as another program would write it"u8.ToArray(),
        };
        Files.Write("encData3", bad);
        Start();
        Assert.Equal(41, DecodeData.Get(GAMESTATE.LEVEL));
        Assert.Equal(bad, Files.Read("encData3.damaged1"));
        Assert.Equal(1, WKEncryptedData.GetInt("StoreNotice"));
        // A second restart shows that the recovered state was itself saved and can be read.
        Restart();
        Assert.Equal(41, DecodeData.Get(GAMESTATE.LEVEL));
    }

    [Fact]
    public void A_damaged_store_that_cannot_be_moved_keeps_nobody_out()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 41);
        Restart();
        DecodeData.Set(GAMESTATE.LEVEL, 42);
        Quit();
        Files.Write("encData3", "half a save");
        // A directory takes the name that the damaged file would be moved to, so the move cannot
        // succeed.
        Directory.CreateDirectory(Files.Full("encData3.damaged1"));
        Start();
        Assert.Equal(41, DecodeData.Get(GAMESTATE.LEVEL));
    }

    /// <summary>
    /// The first change skips the gap and sets the time of the last write. After 0.9 s the file
    /// must be untouched, after 1.1 s it must hold the last of the ten values, 9.
    /// </summary>
    [Fact]
    public void Saves_are_gathered_but_never_lost()
    {
        WKEncryptedData.SetInt("first", 1, skipSaveGap: true);
        game.Step();
        StoreFile.Finish();
        var written = File.GetLastWriteTimeUtc(Files.Full("encData3"));

        // Ten quick changes cost one write a second later, in real time, though the game stands still.
        Time.Scale = 0;
        for (var i = 0; i < 10; i++)
            WKEncryptedData.SetInt("counter", i);
        game.Run(0.9);
        StoreFile.Finish();
        Assert.Equal(written, File.GetLastWriteTimeUtc(Files.Full("encData3")));
        game.Run(0.2);
        StoreFile.Finish();
        Assert.Equal(9, Stored().ints["counter"]);
    }

    /// <summary>
    /// No frame is run between the late change and the event, so only the event itself can have
    /// brought the value into the file.
    /// </summary>
    [Theory]
    [InlineData("quit"), InlineData("minimise"), InlineData("turn away")]
    public void Leaving_saves_at_once(string how)
    {
        WKEncryptedData.SetInt("first", 1, skipSaveGap: true);
        game.Step();
        WKEncryptedData.SetInt("late", 5);
        if (how == "quit")
            Frame.Quit();
        else if (how == "minimise")
            Frame.Pause(true);
        else
            Frame.Focus(false);
        StoreFile.Finish();
        Assert.Equal(5, Stored().ints["late"]);
    }

    /// <summary>
    /// In a battle even skipSaveGap has to wait: the change is missing after 9 s and present after
    /// 11 s. Once the state is no longer Playing, two steps are enough.
    /// </summary>
    [Fact]
    public void A_battle_holds_a_save_back_but_not_for_long()
    {
        WKEncryptedData.SetInt("before", 1, skipSaveGap: true);
        game.Step();
        UIGameplay.instance = new();
        GameManager.state = GameManager.State.Playing;
        Assert.True(GameManager.isPlaying);
        WKEncryptedData.SetInt("within", 1, skipSaveGap: true);
        game.Run(9);
        StoreFile.Finish();
        Assert.False(Stored().ints.ContainsKey("within"));
        game.Run(2);
        StoreFile.Finish();
        Assert.True(Stored().ints.ContainsKey("within"));

        WKEncryptedData.SetInt("atItsEnd", 1, skipSaveGap: true);
        GameManager.state = GameManager.State.Win;
        game.Step(2);
        StoreFile.Finish();
        Assert.True(Stored().ints.ContainsKey("atItsEnd"));
    }

    /// <summary>
    /// Reading with a default also stores it, unless setDefault is false. With removeOnDefault,
    /// writing 0 takes the key out instead of keeping a 0.
    /// </summary>
    [Fact]
    public void Reading_a_missing_key_keeps_the_default()
    {
        Assert.Equal(3, WKEncryptedData.GetInt("quiet", 3, setDefault: false));
        Assert.False(WKEncryptedData.HasKey("quiet"));
        Assert.Equal(3, WKEncryptedData.GetInt("loud", 3));
        Assert.True(WKEncryptedData.HasKey("loud"));
        WKEncryptedData.SetInt("loud", 0, removeOnDefault: true);
        Assert.False(WKEncryptedData.HasKey("loud"));
    }

    /// <summary>
    /// Reads the file and not the values in memory, so call StoreFile.Finish first when a write may
    /// be under way.
    /// </summary>
    static WKEncryptedData Stored()
    {
        Assert.True(StoreText.TryRead(Files.Read("encData3"), out var data));
        return data;
    }

    void Restart()
    {
        Quit();
        Start();
    }

    static void Quit() => Frame.Quit();

    void Start()
    {
        Frame.Reset();
        beforeStart.Restore();
    }
}
