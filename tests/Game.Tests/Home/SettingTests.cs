/*
 * Presses through the settings, the lists of languages and regions, the service menu and the
 * profile, and compares what they show with what the game has stored. Open shows the settings over
 * an empty scene and hands the running game to the test, which disposes of it; tests that start
 * elsewhere make their own TestGame. Press finds a settings row by its localized caption, so the
 * settings must be open first.
 */
namespace Torvane;

/// <summary>The settings, as a player presses them.</summary>
public class SettingTests
{
    static TestGame Open()
    {
        var game = new TestGame();
        game.Load("Test/Empty");
        UISetting.Show();
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Single throws unless exactly one row bears the caption, so a missing or doubled row fails
    /// the test here. The key is translated at each press and thus works in whichever language is
    /// set.
    /// </summary>
    static void Press(string key) =>
        Scenes.FindAll<SettingRow>().Single(row => row.caption.Text == LocalizationManager.GetLocalizedValue(key)).Click();

    [Fact]
    public void Switches_are_heard_and_kept()
    {
        using var game = Open();
        Assert.Equal((true, true), (UISetting.Instance.btnSound.IsOn, UISetting.Instance.btnMusic.IsOn));
        Press("setting_sound");
        Press("setting_music");
        UISetting.Instance.ClickNotifications(); // its row needs a system that shows them
        Assert.Equal((false, false), (UISetting.Instance.btnSound.IsOn, UISetting.Instance.btnMusic.IsOn));
        Assert.False(SoundManager.instance.isSfxOn);
        // Sound and music began switched on and are stored as 0 after one press; the click on the
        // notifications stores 1.
        Assert.Equal((0, 0, 1), (WKEncryptedData.GetInt("Sound"), WKEncryptedData.GetInt("Music"), WKEncryptedData.GetInt("ReciveNotifications")));
        game.Run(0.1);
        var volume = 0f;
        // Listens only from here on, so volume stays 0 unless the press that turns the sound on is
        // itself heard, at full loudness.
        Audio.Started += (_, loud, _) => volume = loud;
        Press("setting_sound");
        Assert.Equal((true, 1f), (SoundManager.instance.isSfxOn, volume));
    }

    [Fact]
    public void The_ships_place_is_chosen_for_touch_alone()
    {
        using var game = Open();
        Press("setting_position");
        // The first press changes nothing, since the ship is not yet steered by touch. Once the
        // control is switched, the same press moves it to the bottom.
        Assert.False(ItemManager.isBottom);
        Press("setting_control");
        Press("setting_position");
        Assert.Equal((true, true), (ItemManager.isDrag, ItemManager.isBottom));
        Assert.Equal((LocalizationManager.GetLocalizedValue("setting_touch"), LocalizationManager.GetLocalizedValue("setting_bottom")),
            (UISetting.Instance.txtControl.Text, UISetting.Instance.txtPosition.Text));
    }

    [Fact]
    public void The_chosen_language_is_marked_and_shown_in_the_settings_below()
    {
        using var game = Open();
        LocalizationManager.folder = Path.Combine(Files.Folder, "texts");
        Files.Write("texts/English/Home.json", "{ \"hello\": \"Hello\" }");
        Files.Write("texts/Italian/Home.json", "{ \"hello\": \"Ciao\" }");
        UIChooseLanguage.Show();
        game.Run(0.5);
        UIChooseLanguage.Instance.languages[(int)LanguageSetting.Italian].Click();
        Assert.Equal(LanguageSetting.Italian, (LanguageSetting)LocalizationManager.GetLanguage());
        // The settings were open underneath all the while and must follow without being shown
        // again.
        Assert.Equal("Italiano", UISetting.Instance.txtLanguage.Text);
        // Exactly one of the 15 entries may be marked, so the mark of the former language has to
        // go.
        Assert.Equal([(int)LanguageSetting.Italian], Enumerable.Range(0, 15).Where(i => UIChooseLanguage.Instance.languages[i].Chosen));
    }

    [Fact]
    public void The_chosen_region_counts_whichever_way_the_list_is_left()
    {
        using var game = Open();
        // Region 1 is left by the back button, then region 0 by the close button, so the second
        // pass must change the choice again. The close button is looked up inside the lambda,
        // because the list is only open by the time it runs.
        foreach (var (region, leave) in new (int, Action)[] { (1, game.PressBack), (0, () => game.Press(UIChooseRegion.Instance.InChildren<CloseButton>())) })
        {
            Press("setting_region");
            game.Press(UIChooseRegion.Instance.options[region]);
            leave();
            var (_, code) = PhotonRegionSelector.regionNames[region];
            Assert.Equal((code, PhotonRegionSelector.TitleOf(code)), (PhotonRegionSelector.Choice, UISetting.Instance.txtRegion.Text));
        }
    }

    [Fact]
    public void The_menu_and_the_profile_show_one_id()
    {
        using var game = new TestGame();
        game.Load("Start");
        // The account id arrives some time after the start scene loads; without the wait there
        // might be none to compare.
        Assert.True(game.RunUntil(static () => WKMonoAccount.primeAccountId != "", 20));
        game.Load("Test/Empty");
        UIService.Show();
        var card = UIService.Instance.Host.InChildren<AccountCard>();
        card.ClickCopyUserID();
        Assert.False(card.copyOld.Host.ActiveSelf); // this account has never had another
        UIFriendLeaderboard.ShowOwn();
        // The clipboard holds what the card copied, so the two screens are compared without the
        // test knowing the id.
        Assert.True(game.RunUntil(static () => Scenes.FindAll<Label>().Any(static label => label.Text == "ID " + Clipboard.Text), 5));
    }

    [Fact]
    public void The_way_to_the_faces_is_shown_until_they_have_been_looked_at()
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        UIFriendLeaderboard.ShowOwn();
        Assert.True(game.RunUntil(IsShown, 5));
        DialogSelectAvatar.Show();
        game.Settle();
        // One face, and no more, is marked as the current one.
        Assert.Single(DialogSelectAvatar.Instance.content.Host.AllInChildren<ItemCell>(), static cell => cell.Chosen);
        DialogSelectAvatar.Instance.Hide();
        game.Settle();
        // Opening and closing the faces is enough to end the hint, even though none was picked.
        Assert.False(IsShown());

        static bool IsShown() => Scenes.FindAll<NotiTutorial>().Any(static hint => hint.arrow.ActiveSelf);
    }

    [Theory]
    [InlineData("wrong", 12, 12)]
    [InlineData("nostal482kwd", 12, 30)]
    [InlineData("nostal482kwd", 45, 45)]
    public void The_review_code_opens_levels_and_takes_none(string code, int before, int after)
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        DecodeData.Set(GAMESTATE.LEVEL, before);
        UIService.Show();
        UIService.Instance.ClickReview();
        UIService.Instance.txtCode.Text = code;
        UIService.Instance.ClickOkReview();
        game.Run(1);
        Assert.Equal(after, DecodeData.Get(GAMESTATE.LEVEL));
    }
}
