/*
 * Puts the files of the save into trouble and checks that nothing is lost silently and that the
 * player is told. The tests work on the real files in the game's folder: they damage encData3,
 * swap it while the game runs, make it unreadable, or block a write with a folder of the same
 * name. Then they start or quit the game and look at the dialog, the current scene,
 * LaunchOptions.Trouble and the files that are left. Failures that get logged have to be announced
 * with Expect beforehand.
 */
namespace Torvane.Tests;

public sealed class StoreNoticeTests
{
    [Fact]
    public void The_player_reads_what_became_of_a_damaged_save_before_the_game_goes_on()
    {
        using var game = new TestGame();
        Files.Write("encData3", "half a save");
        game.Load("Start");
        Assert.True(game.RunUntil(() => DialogConfirm.hasInstance && DialogConfirm.Instance.IsShowed));
        // Time goes on with the dialog open; that the scene is still LoadStart afterwards shows
        // that the start waits for the player.
        game.Run(20);
        Assert.Equal("LoadStart", Scenes.Current);

        DialogConfirm.Instance.OkButton.Click();
        Assert.True(game.RunUntil(() => Scenes.Current == "Level"));
        // The stored notice has to be gone once it was read, or the next start would tell it
        // again.
        Assert.False(WKEncryptedData.HasKey("StoreNotice"));
        Assert.False(DialogConfirm.hasInstance);
    }

    [Fact]
    public void A_save_that_comes_from_elsewhere_while_the_game_runs_is_kept_and_told_once()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 90);
        game.Restart();
        // This is the save at level 90, read before level 2 replaces it. It later plays the file
        // that comes from elsewhere.
        var arriving = Files.Read("encData3");
        DecodeData.Set(GAMESTATE.LEVEL, 2);
        game.Restart();
        Assert.Equal(2, DecodeData.Get(GAMESTATE.LEVEL));
        // An ordinary restart must not put any file aside, or the single file that Read expects
        // later would prove nothing.
        Assert.Empty(StoreFile.Others);
        Files.Write("encData3", arriving);
        game.Restart();
        var told = Read();

        // Whoever follows the notice without quitting first is told again.
        StoreFile.Finish();
        // The file that was put aside becomes the save again while the game still has level 2 in
        // memory. It has to be put aside once more, under a new name.
        File.Move(Files.Full(told), Files.Full("encData3"), overwrite: true);
        game.Restart();
        Assert.NotEqual(told, Read());
        // Nobody clicks in these three starts, so reaching a scene where one can play shows that
        // the notice does not return, neither after a plain restart nor around a new game.
        foreach (var isNewGame in new[] { false, true, false })
        {
            if (isNewGame)
                SyncGameManager.CreateNewGame();
            game.Restart();
            SyncGameManager.ForgetIfAsked();
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current is "Level" or "ChoseLevel" or "Home"));
        }

        // Checks that the running game kept level 2, that exactly one file was put aside with the
        // arriving content unchanged, and that the dialog names it. The name is returned so that
        // the caller can compare two tellings.
        string Read()
        {
            Assert.Equal(2, DecodeData.Get(GAMESTATE.LEVEL));
            var name = Assert.Single(StoreFile.Others);
            Assert.Equal(arriving, Files.Read(name));
            game.Load("Start");
            Assert.True(game.RunUntil(static () => DialogConfirm.hasInstance && DialogConfirm.Instance.IsShowed));
            Assert.Contains(name, DialogConfirm.Instance.textContent.Text);
            DialogConfirm.Instance.OkButton.Click();
            game.Settle();
            return name;
        }
    }

    /// <summary>A link to what no program can read from its start stands for a file that the disk no longer gives back.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_save_that_cannot_be_read_is_never_begun_afresh(bool hasFormerCopy)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 7);
        game.Restart();
        // Moving the save leaves level 7 in the former copy alone. Without that copy there is
        // nothing to fall back on.
        File.Move(Files.Full("encData3"), Files.Full("encData3.old"), overwrite: true);
        if (!hasFormerCopy)
            File.Delete(Files.Full("encData3.old"));
        File.CreateSymbolicLink(Files.Full("encData3"), "/proc/self/mem");
        var folder = Files.Folder;

        // One failed reading is expected in both cases, and a second one where a former copy
        // exists.
        game.Expect("reading encData3");
        if (hasFormerCopy)
            game.Expect("reading encData3");
        game.Load("Start");
        if (hasFormerCopy)
            Assert.Equal(7, DecodeData.Get(GAMESTATE.LEVEL));
        else
        {
            game.Run(3);
            Assert.Equal(("Start", "msg_trouble_read"), (Scenes.Current, LaunchOptions.Current.Trouble));
            // Neither a new save nor a copy may have appeared beside the unreadable one, as that
            // would be the beginning of a fresh game.
            Assert.Equal(["encData3"], Directory.GetFiles(folder, "encData3*").Select(Path.GetFileName));
        }
    }

    [Fact]
    public void Nobody_begins_where_nothing_can_be_saved()
    {
        using var game = new TestGame().Expect("trying to save");
        // A folder of this name keeps a file of the same name from being written, even for a user
        // whom file permissions do not stop.
        Directory.CreateDirectory(Files.Full("probe.new"));
        game.Load("Start");
        Assert.Equal("msg_trouble_write", LaunchOptions.Current.Trouble);
    }

    [Fact]
    public void A_device_whose_name_cannot_be_kept_has_one_for_this_time()
    {
        using var game = new TestGame().Expect("keeping the name of this device");
        Directory.CreateDirectory(Files.Full("device.txt"));
        var name = SyncUtils.GetDeviceId();
        // The name is asked for twice: it could not be stored, so being the same again shows that
        // it is held in memory for this run.
        Assert.Equal((32, name), (name.Length, SyncUtils.GetDeviceId()));
    }

    [Fact]
    public void A_save_that_fails_is_told_while_it_lasts_and_before_the_player_leaves()
    {
        using var game = new TestGame().Expect("EncAndWriteToDisk").Expect("EncAndWriteToDisk").Expect("EncAndWriteToDisk");
        game.Load("Test/Empty");
        // The folder stands where the new save would be written, so saving fails until it is
        // deleted further down.
        var obstacle = Directory.CreateDirectory(Files.Full("encData3.new"));
        WKEncryptedData.SetInt("a", 1, skipSaveGap: true);
        game.Step();
        StoreFile.Finish();
        game.Step(2);
        Assert.True(IsTold());
        // Quitting has to stop at the dialog while the save fails, and the window must not be
        // closing yet.
        SyncUtils.QuitApp(restart: false);
        game.Settle();
        Assert.Equal((true, false), (DialogConfirm.hasInstance, Window.Closing));
        DialogConfirm.Instance.Hide();
        game.Settle();
        // Hiding the dialog does not count as consent: the next attempt to close is refused again
        // and brings the dialog back.
        Assert.False(Window.MayClose());
        game.Settle();
        Assert.True(DialogConfirm.hasInstance);

        obstacle.Delete();
        // With the obstacle gone, the same question is answered with yes, and the notice on the
        // screen disappears within two steps.
        Assert.True(Window.MayClose());
        game.Step(2);
        Assert.False(IsTold());

        static bool IsTold() => Scenes.FindAll<Label>().Exists(label => label.Text == GameText.Text("msg_save_failing"));
    }
}
