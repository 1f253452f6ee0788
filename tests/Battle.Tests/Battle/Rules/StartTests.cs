/*
 * Loads the start and loading scenes and checks where they lead, how long they take and which tips
 * they show. A test first writes the saved progress or static state that the scenes read, then
 * loads a scene directly with Load or asks for it through WaitScene, and polls Scenes.Current with
 * RunUntil until the expected change or a time limit. Waits often come in pairs: a Run after which
 * nothing may have changed yet, and a RunUntil in which it must.
 */
namespace Torvane;

/// <summary>From the first scene to the first screen, and through the loading scenes into battles.</summary>
public class StartTests
{
    /// <summary>
    /// Name of the scene that the loading controller is fetching in the background, or null as long
    /// as it has begun none.
    /// </summary>
    static string Target => Scenes.Find<LoadingController>().asyncOperation?.Name;

    [Fact]
    public void A_player_without_network_reaches_the_first_screen_at_once_and_undisturbed()
    {
        using var game = new TestGame();
        game.Load("Start");
        // The last argument is evaluated after the wait, so a failure names the scene in which the
        // player got stuck.
        Assert.True(game.RunUntil(() => Scenes.Current is not ("Start" or "First" or "LoadStart"), 2), Scenes.Current);
        game.Run(1);
        Assert.Null(Scenes.Find<LoadingScreen>());
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
        Assert.True(LocalizationManager.isReady && ItemManager.instanceExists);
    }

    /// <summary>
    /// A level of 0 is read back as 1, and without a scene name the battle itself opens.
    /// </summary>
    [Theory]
    [InlineData("Upgrade", 9, "Upgrade", 9)]
    [InlineData("Home", 0, "Home", 1)]
    [InlineData(null, 3, "Level", 3)]
    public void Whoever_asks_for_one_scene_has_his_first_ships_and_has_come_as_far_as_he_says(string scene, int level, string opened, int reached)
    {
        using var game = new TestGame();
        LaunchOptions.Current = new() { Scene = scene, Level = level };
        game.Load("Start");
        game.Run(0.3);
        Assert.Equal((opened, reached), (Scenes.Current, DecodeData.Get(GAMESTATE.LEVEL, 1)));
        Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(ItemManager.GetSpaceshipUnlock));
    }

    /// <summary>
    /// The duel flag is set only together with the tutorial. Without a tutorial the level decides,
    /// with the border between 4 and 5.
    /// </summary>
    [Theory]
    [InlineData(true, false, 0, "Level")]
    [InlineData(true, true, 0, "PVPTutorial")]
    [InlineData(false, false, 4, "ChoseLevel")]
    [InlineData(false, false, 5, "Home")]
    public void The_first_screen_depends_on_the_progress(bool isTutorial, bool isDuelFirst, int level, string scene)
    {
        using var game = new TestGame();
        (GameContext.Instance.isTutorial, GAMESTATE.tutPVPFirst) = (isTutorial, isDuelFirst);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        Assert.Equal(scene, LoadingController.FirstScreen());
    }

    [Fact]
    public void A_loader_that_never_answers_does_not_keep_the_player_out()
    {
        using var game = new TestGame().Expect("ForceLoad");
        game.Load("LoadStart");
        Scenes.Find<StartupLanguageLoader>().loadDoneCounter = -1;
        // The loader may hold the player for 14.5 seconds but has to let go before 16.5.
        game.Run(14.5);
        Assert.Equal("LoadStart", Scenes.Current);
        Assert.True(game.RunUntil(() => Scenes.Current != "LoadStart", 2));
    }

    [Theory]
    [InlineData("Loading", "Level", GamePlayMode.Campaign)]
    [InlineData("LoadingBoss", "BossCampaign", GamePlayMode.BossCampaign)]
    [InlineData("LoadingEndLess", "EndLess", GamePlayMode.Endless)]
    [InlineData("LoadingTerra", "Terra", GamePlayMode.Terra)]
    public void A_loading_scene_leads_to_its_battle(string loading, string battle, GamePlayMode mode)
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        Time.Scale = 0; // left from a paused battle
        WaitScene.LoadScene(loading);
        Assert.True(game.RunUntil(() => Scenes.Current == loading, 1));
        // The loading scene is still shown after 2.4 seconds, but its target must be known by
        // then, which shows that the battle loads behind it.
        game.Run(2.4);
        Assert.Equal((loading, battle), (Scenes.Current, Target));
        Assert.True(game.RunUntil(() => Scenes.Current == battle, 2));
        Assert.Equal(mode, BattleMode.Current.Kind);
    }

    [Fact]
    public void Who_presses_while_his_next_battle_loads_is_there_at_once()
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        // Both passes run in one game: the first may take up to 4 seconds, the second only half a
        // second.
        foreach (var mostSeconds in new[] { 4, 0.5 })
        {
            WaitScene.LoadScene("Loading");
            Assert.True(game.RunUntil(() => Scenes.Current == "Loading", 1));
            game.Step(2);
            Input.PressKey(Key.Enter);
            Assert.True(game.RunUntil(() => Scenes.Current == "Level", mostSeconds));
            // The key stays down until the battle is there and is released so that the second pass
            // starts with a fresh press.
            Input.ReleaseKey(Key.Enter);
        }
    }

    [Fact]
    public void Of_two_wishes_in_a_row_the_later_one_counts()
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        WaitScene.LoadScene("LoadingBoss");
        game.Step(3);
        // The second wish comes three steps after the first, while that one is still under way,
        // and must replace it without leaving the loading cover up.
        WaitScene.LoadScene("LoadingEndLess");
        game.Run(0.5);
        Assert.Equal("LoadingEndLess", Scenes.Current);
        game.Run(0.5);
        Assert.False(WaitScene.Instance.contentLoading.ActiveSelf);
    }

    [Theory]
    [InlineData(5, 0, null)]
    [InlineData(6, 0, 28)]
    [InlineData(6, 76, 77)]
    public void Tips_come_in_their_order_after_the_first_levels(int level, int seen, int? number)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        WKEncryptedData.SetInt("DayTotalPlay", 7);
        WKEncryptedData.SetInt("TipCount", seen);
        string shown = null;
        // One load need not show a tip, so up to 20 are tried; at level 5 all of them must stay
        // without one.
        for (var i = 0; i < 20 && shown == null; i++)
        {
            game.Load("Loading");
            game.Step();
            var screen = Scenes.Find<LoadingScreen>();
            shown = screen.tip.ActiveSelf ? screen.txtTip.Text : null;
            // Removing the screen keeps the next Find from returning the one of an earlier load.
            screen.Host.DestroyNow();
        }
        Assert.Equal(number is { } tip ? LocalizationManager.GetLocalizedValue("txt_tip" + tip) : null, shown);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_tip_comes_again_until_it_could_be_read_unless_somebody_goes_on(bool isHurried)
    {
        const int Seconds = 2, Tips = 3, MostLoads = 60;
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 6);
        WKEncryptedData.SetInt("DayTotalPlay", 7);
        GAMESTATE.countLoading = 1; // the first load is over at once
        List<string> shown = [];
        for (var load = 0; load < MostLoads && shown.Distinct().Count() < Tips; load++)
        {
            game.Load("Loading");
            game.Run(Seconds);
            var screen = Scenes.Find<LoadingScreen>();
            if (screen.tip.ActiveSelf)
                shown.Add(screen.txtTip.Text);
            if (isHurried)
                Input.PressKey(Key.Space);
            game.Step();
            Input.ReleaseKey(Key.Space);
            screen.Host.DestroyNow();
        }
        Assert.Equal(Tips, shown.Distinct().Count());
        // The loop stops as soon as the third tip appears, so the last tip has not had all its
        // showings and is left out.
        Assert.All(shown.Distinct().SkipLast(1), tip =>
        {
            var times = shown.Count(text => text == tip);
            // Each showing lasts 2 seconds, and a tip returns while about 1.4 seconds or more of
            // its reading time are left. One that takes 5 seconds comes twice: 5 - 4 leaves 1,
            // while one showing would leave 3. The lower bound, -0.6, rules out a needless extra
            // showing.
            Assert.True(isHurried ? times == 1 : GameText.TimeToRead(tip) - times * Seconds is < 1.5f and >= 1.4f - Seconds, $"{times} times: {tip}");
        });
    }
}
