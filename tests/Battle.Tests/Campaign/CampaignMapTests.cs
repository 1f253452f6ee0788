/*
 * Drives the campaign map as a player would, by presses, keys and saved progress, and checks which
 * levels open, where the map scrolls and what the level popup offers. Open writes the save first
 * and then loads the scene, since the screen builds itself from that state. Much of the state is
 * static (ItemManager, GAMESTATE, GameManager.levelScene), and several tests set it to imitate a
 * return from a battle or an upgrade. Level, Stars and Tap are the shared helpers. Most waiting is
 * done in game time, because the map glides and the popups open with a delay.
 */
namespace Torvane;

/// <summary>The campaign screen: what is open, where it scrolls to, and how a level is started.</summary>
public class CampaignMapTests
{
    static UIChooseLevel Screen => UIChooseLevel.instance;

    /// <summary>
    /// The callback runs after LEVEL is written and before the scene loads, so it can add to the
    /// save or overwrite it. The two steps let the screen set itself up before a test looks at it.
    /// </summary>
    static TestGame Open(int level, Action before = null)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        before?.Invoke();
        game.Load("ChoseLevel");
        game.Step(2);
        return game;
    }

    /// <summary>
    /// Levels count from 1 and the list from 0, so level 1 is at index 0.
    /// </summary>
    static LevelItem Level(int level) => Screen.listLevel[level - 1];

    static int Stars(int level) => DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + level, 1);

    [Fact]
    public void Levels_open_one_after_another_and_the_ship_stands_at_the_next()
    {
        using var game = Open(4, () => DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 2, 3));
        Assert.Equal([true, true, true, true, false], Enumerable.Range(1, 5).Select(level => Level(level).active));
        Assert.Equal(["4", ""], [Level(4).mesh.Text, Level(5).mesh.Text]);
        // Only level 2 has stars written. Levels 1 and 3 lie below the saved level 4 and count as
        // one star each, while 4 and 5 are not won and count none.
        Assert.Equal([1, 3, 1, 0, 0], Enumerable.Range(1, 5).Select(Stars));
        Assert.Equal(0, Stars(200)); // also where nobody has looked yet
        Assert.Equal([3, 0], [Count(2), Count(4)]);
        Assert.True(Screen.fxSelectLV.Parent == Level(4).Transform);

        static int Count(int level) => Level(level).InChildren<StarOfLevel>().Host.AllInChildren<Icon>().Count;
    }

    [Fact]
    public void A_locked_level_does_not_open()
    {
        using var game = Open(2);
        game.Press(Level(3).btnLevel);
        Assert.False(UICustomItem.hasInstance);
        game.Press(Level(2).btnLevel);
        Assert.True(UICustomItem.hasInstance);
        Assert.Equal(2, GameManager.levelScene);
    }

    [Fact]
    public void The_keyboard_moves_the_map_and_opens_the_next_level()
    {
        using var game = Open(3);
        var place = Screen.scrollRect.Offset.Y;
        Tap(game, Key.Up);
        game.Run(1);
        Assert.True(Screen.scrollRect.Offset.Y < place - 100);
        // The map has moved away by now, yet Enter still opens level 3, the next one to win.
        Tap(game, Key.Enter);
        Assert.True(UICustomItem.hasInstance);
        Assert.Equal(3, GameManager.levelScene);
    }

    [Fact]
    public void The_keyboard_flies_the_ship_to_a_level_that_was_won()
    {
        using var game = Open(9);
        // From 9 the keys lead to 8, 7 and back to 8. The ship must hang on level 8, with that
        // level in the middle of the screen at height 0.
        Tap(game, Key.Down);
        Tap(game, Key.Down);
        Tap(game, Key.Up);
        game.Run(0.5);
        Assert.True(Screen.fxSelectLV.Parent == Level(8).Transform);
        Assert.Equal(0, Level(8).Transform.Position.Y, 0.05);
        Tap(game, Key.Enter);
        Assert.Equal(8, GameManager.levelScene);
    }

    [Fact]
    public void Enter_begins_an_endless_run_where_one_is_offered()
    {
        using var game = Open(12);
        // With the endless tab chosen, Enter opens the same popup in its endless form instead of a
        // campaign level.
        Screen.ActiveStateMode("Endless");
        Tap(game, Key.Enter);
        Assert.True(UICustomItem.hasInstance && UICustomItem.Instance.isEndless);
    }

    [Fact]
    public void The_next_level_opens_before_the_eyes_of_who_has_won_the_last()
    {
        using var game = Open(6, static () => ItemManager.isPassCampaign = true);
        var next = Level(6);
        // Just after a win the ship is still below level 6, which wears its locked picture and no
        // number. About a second later it is open, and then its popup comes unasked.
        Assert.True(Screen.fxSelectLV.Position.Y < next.Transform.Position.Y);
        Assert.Equal(("", next.deActive, true), (next.mesh.Text, next.img.Picture, next.prize.Active));
        game.Run(1.1);
        Assert.Equal(("6", next.activeSprite), (next.mesh.Text, next.img.Picture));
        game.Run(0.5);
        Assert.True(UICustomItem.hasInstance);
    }

    [Fact]
    public void Whoever_comes_back_from_an_upgrade_goes_on_with_the_level_that_he_left_for_it()
    {
        // Level 9 is the next to win, but the remembered level 7 takes precedence.
        using var game = Open(9, static () => (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, 7));
        Assert.True(game.RunUntil(static () => UICustomItem.hasInstance, 2));
        Assert.Equal(7, GameManager.levelScene);
    }

    /// <summary>
    /// The gate depends on the level reached as well as on the stars. With 25 stars the next gate
    /// is at 30 in both cases, but at level 9 it opens difficulty 2 for levels 4 to 7, and at level
    /// 12 difficulty 1 for levels 12 to 17.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 10, 1, 1, 5), InlineData(9, 11, 20, 1, 6, 11), InlineData(9, 25, 30, 2, 4, 7), InlineData(12, 25, 30, 1, 12, 17), InlineData(60, 180, 200, 2, 50, 51)]
    public void The_next_star_gate_opens_a_difficulty_for_some_levels(int level, int stars, int needed, int difficulty, int from, int to)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        Assert.Equal(new StarGate.Gate(needed, difficulty, from, to), StarGate.Next(stars));
    }

    [Fact]
    public void A_level_tells_who_waits_there()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        Assert.Equal((1, "phantom", null), (LevelOutlook.Of(9).New, LevelOutlook.Of(9).Foes[0], LevelOutlook.Of(9).Boss));
        Assert.Equal((0, "DataBossCampaign/LevelBoss8-1"), (LevelOutlook.Of(8).New, LevelOutlook.Of(8).Boss));
        // Past the last level the outlook is empty instead of failing, so callers may ask for the
        // level after the one they are at.
        Assert.Empty(LevelOutlook.Of(SyncDataUtil.MAX_LEVEL + 1).Foes);
    }

    [Theory]
    [InlineData(Key.Escape), InlineData(Key.Enter)]
    public void A_battle_that_was_paid_for_comes_whatever_is_pressed_meanwhile(Key key)
    {
        using var game = Open(3);
        game.Press(Level(3).btnLevel);
        game.Press(UICustomItem.Instance.btnStart);
        // The key is tapped again and again until the map is left. Escape must not call the battle
        // off and Enter must not open another popup, which is why the popup stack has to be empty
        // afterwards.
        while (Scenes.Current == "ChoseLevel")
            Tap(game, key);
        Assert.Equal("Loading", Scenes.Current);
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Level", 10));
    }

    /// <summary>
    /// Press and release get frames of their own, so that two taps of the same key in a row count
    /// as two.
    /// </summary>
    static void Tap(TestGame game, Key key)
    {
        Input.PressKey(key);
        game.Step(2);
        Input.ReleaseKey(key);
        game.Step(2);
    }

    [Fact]
    public void Without_energy_no_level_opens()
    {
        // One unit less than a level costs, the highest amount that must still be refused.
        using var game = Open(2, () => DecodeData.Set(GAMESTATE.Energy_Time, ItemManager.costEnergyCampaign - 1));
        Level(2).ClickLevel();
        Assert.False(UICustomItem.hasInstance);
    }

    /// <summary>
    /// The number of stars already won on level 12 is the index proposed next, up to 2. With all 3
    /// won the index stays at 2 and the gold drops to 380, a tenth of the 3800 shown with 2 stars.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 2700, null)]
    [InlineData(1, 1, 3200, "30")]
    [InlineData(2, 2, 3800, "50")]
    [InlineData(3, 2, 380, "50")]
    public void The_next_difficulty_is_proposed_with_its_gold_and_its_stars(int passed, int proposed, int gold, string stars)
    {
        using var game = Open(13, () => DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 12, passed));
        GameManager.levelScene = 12;
        ConfigDifficulCampaign.Show();
        game.Settle();
        var choice = ConfigDifficulCampaign.Instance;
        Assert.Equal(proposed, choice.index);
        Assert.Equal(gold.ToString("N0", System.Globalization.CultureInfo.InvariantCulture), choice.awardGold.amount.Text);
        Assert.Equal(stars != null, choice.starRequire.Host.ActiveSelf);
        // Where no stars are required this looks for an empty string, which any text contains, so
        // only the hidden state above counts there.
        Assert.Contains(stars ?? "", choice.starRequire.amount.Text);
        Assert.Equal((proposed < 2, proposed > 0), (choice.next.Host.ActiveSelf, choice.back.Host.ActiveSelf));
    }

    /// <summary>
    /// Each difficulty needs the one before it to be won, and difficulty 1 also needs stars. A
    /// count of 999 takes the star condition out of play, so that the row shows the other refusal.
    /// Difficulty 0 starts with nothing earned.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 999, "msg_pass_medium")]
    [InlineData(1, 2, 999, "msg_pass_hard_mode_first")]
    [InlineData(1, 1, 0, "msg_not_enough_star")]
    [InlineData(1, 1, 999, null)]
    [InlineData(0, 0, 0, null)]
    public void A_difficulty_starts_only_once_it_is_earned(int passed, int difficulty, int stars, string refusal)
    {
        using var game = Open(20, () => DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 12, passed));
        GameManager.levelScene = 12;
        ConfigDifficulCampaign.Show();
        game.Settle();
        var choice = ConfigDifficulCampaign.Instance;
        // Replaces the star count in the open popup, so the case does not depend on the stars in
        // the save.
        choice.coutStar = stars;
        game.Press(choice.tiles[difficulty]);
        game.Press(choice.startGame);
        if (refusal != null)
        {
            Assert.Equal(LocalizationManager.GetLocalizedValue(refusal), ToastManager.Instance.textToast.Text);
            Assert.Equal("ChoseLevel", Scenes.Current);
            return;
        }
        Assert.True(game.RunUntil(() => Scenes.Current == "Level", 5));
        Assert.Equal((12, difficulty), (GameManager.levelScene, GameManager.difficultLevelCampaign));
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
    }

    [Fact]
    public void A_win_brings_a_star_and_opens_the_next_level_and_a_harder_one_a_second_star()
    {
        using var game = Open(2);
        Win(2);
        Assert.True(Level(3).active && !Level(4).active);
        Assert.Equal([1, 1, 0], Enumerable.Range(1, 3).Select(Stars));

        // The next one is opened by itself.
        Assert.True(game.RunUntil(() => UICustomItem.hasInstance, 2));
        Assert.Equal(3, GameManager.levelScene);
        // The popup for level 3 has to go before level 2 can be pressed again.
        game.PressBack();

        // Levels 1 and 4 to 11 now bring 27 stars, well over the 10 that the first gate asks for
        // difficulty 1 on levels 1 to 5. So the popup can start level 2 on the harder setting.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 1, 3);
        for (var level = 4; level < 12; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 3);
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        Win(2);
        // Winning an old level again adds its second star but leaves the furthest level at 12.
        Assert.Equal((2, 12), (Stars(2), DecodeData.Get(GAMESTATE.LEVEL)));

        void Win(int level)
        {
            game.Press(Level(level).btnLevel);
            game.Press(UICustomItem.Instance.btnStart);
            Assert.True(game.RunUntil(() => Scenes.Current == "Level", 10));
            // KillAll returns true so that it can stand in the condition and run at each check,
            // felling new waves as they come. The pattern is simply false as long as there is no
            // gameplay UI or its button is hidden.
            Assert.True(game.RunUntil(() => KillAll() && UIGameplay.instance is { btnNext.Host.Active: true }, 200));
            game.Press(UIGameplay.instance.btnNext);
            Assert.True(game.RunUntil(() => Scenes.Current == "ChoseLevel", 5));
            game.Step(2);
        }

        static bool KillAll()
        {
            Player.Instance?.SetInvul(1); // it stands still, and a stray bullet must not decide
            // Walks a copy, because a kill may change aliveEnemies and that would break the loop
            // over it.
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
                enemy.Kill();
            return true;
        }
    }

    [Fact]
    public void The_first_look_glides_up_to_the_next_level_and_the_later_ones_from_the_last_battle()
    {
        using var game = Open(40);
        // The first look starts around level 11, far below level 40, and takes about two seconds
        // to bring 40 to the middle. Levels far off the screen, such as level 1, are switched off
        // on the way.
        Assert.InRange(Height(11), -2, 0.1f); // it has begun
        game.Run(2.2);
        Assert.Equal(0, Height(40), 0.05);
        Assert.False(Level(1).Host.Active);
        Assert.True(Level(42).Host.Active);

        (GAMESTATE.scrollLevelFirstTime, GAMESTATE.recordlevelPlay) = (false, 12);
        game.Load("ChoseLevel");
        game.Step(2);
        // With level 12 recorded as the last battle the map starts a little lower, near 9, and
        // stops at 13, although 40 is still the next to win.
        Assert.InRange(Height(9), -1, 0.1f);
        game.Run(1.2);
        Assert.Equal(0, Height(13), 0.05);

        static float Height(int level) => Level(level).Transform.Position.Y;
    }

    /// <summary>
    /// Only 120 and 150 lack a star. A last battle at 120 stays there and one at 121 goes up to
    /// 150. From 160 nothing is left above, so it goes back to 150, the nearer one. With no battle
    /// recorded it is 150 as well.
    /// </summary>
    [Theory, InlineData(0, 150), InlineData(120, 120), InlineData(121, 150), InlineData(160, 150)]
    public void After_the_last_level_the_map_opens_where_a_star_is_left(int played, int opens)
    {
        using var game = Open(SyncDataUtil.MAX_LEVEL, () =>
        {
            for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level++)
                DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, level is 120 or 150 ? 2 : 3);
            (GAMESTATE.recordlevelPlay, GAMESTATE.scrollLevelFirstTime) = (played, played == 0);
        });
        game.Run(2.5);
        Assert.Equal(Level(opens).Transform, UIChooseLevel.instance.fxSelectLV.Parent);
        Assert.Equal(0, Level(opens).Transform.Position.Y, 0.05);
    }

    [Fact]
    public void After_the_last_level_play_leads_through_the_levels_again_on_the_next_difficulty()
    {
        using var game = Open(SyncDataUtil.MAX_LEVEL, static () =>
        {
            for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level++)
                DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 1);
            // Both modes count as introduced, so that no guide gets in before the level popup.
            WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_BOSS, 1);
            WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_ENDLESS, 1);
            ItemManager.isPassCampaign = true;
        });
        Assert.True(game.RunUntil(static () => UICustomItem.hasInstance, 5));
        Assert.Equal((101, CampaignDifficulty.Hard, false), (GameManager.levelScene, UICustomItem.Instance.index, UICustomItem.Instance.btnStart.IsClosed));

        // It was won, and the ship made stronger: the next one opens.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 101, 2);
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, 101);
        // Closes the popup of level 101, so that the one awaited below comes from the newly loaded
        // map.
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        game.Load("ChoseLevel");
        Assert.True(game.RunUntil(static () => UICustomItem.hasInstance && GameManager.levelScene == 100, 5));
    }

    [Fact]
    public void The_last_level_can_be_shown_and_played_again()
    {
        using var game = Open(SyncDataUtil.MAX_LEVEL, () =>
        {
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + SyncDataUtil.MAX_LEVEL, 2);
            (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, SyncDataUtil.MAX_LEVEL);
        });
        game.Run(1.2);
        Assert.True(Level(SyncDataUtil.MAX_LEVEL).Host.Active);
        Assert.Equal(2, Stars(SyncDataUtil.MAX_LEVEL));
        // The screen uses up the request to return to a level, so it holds for one visit only.
        Assert.False(ItemManager.isBackSelectLV);
    }

    [Fact]
    public void A_finger_that_moves_the_map_ends_its_glide_and_a_tap_only_holds_it_up()
    {
        using var game = Open(40);
        // The finger rests on the map for 0.2 seconds without moving, and the glide still ends
        // with level 40 in the middle.
        Assert.Equal(0, After(way: 0), 0.05f);
        // Makes the second load a first look again, so that there is a long glide to interrupt.
        // Dragging 2 units ends it for good, and level 40 stays far above the middle.
        GAMESTATE.scrollLevelFirstTime = true;
        game.Load("ChoseLevel");
        Assert.True(After(way: -2) > 5);

        float After(float way)
        {
            game.Run(0.5);
            Input.Press(new(-3, 3));
            game.Run(0.1);
            Input.Move(new(-3, 3 + way));
            game.Run(0.1);
            Input.Release();
            game.Run(2.5);
            return Level(40).Transform.Position.Y;
        }
    }

    /// <summary>
    /// Level 10 is the border. At 9 the tab is refused and the energy stays at 50. At 10 it opens
    /// and adds 20 once, so the second click leaves it at 70.
    /// </summary>
    [Theory]
    [InlineData(9, "msg_require_level", false)]
    [InlineData(10, null, true)]
    public void Endless_mode_opens_with_its_level_and_gives_energy_once(int level, string refusal, bool isOpen)
    {
        using var game = Open(level, () => DecodeData.Set(GAMESTATE.Energy_Time, 50));
        game.Press(Screen.btnEndless);
        Assert.Equal((isOpen, !isOpen), (Screen.btnEndless.IsOpen, Screen.btnCampaign.IsOpen));
        Assert.Equal(isOpen ? 70 : 50, ItemManager.GetPVPEnergy());
        if (refusal != null)
        {
            Assert.Equal(LocalizationManager.GetLocalizedValue(refusal, 10), ToastManager.Instance.textToast.Text);
            return;
        }
        Screen.ClickEndless();
        Assert.Equal(70, ItemManager.GetPVPEnergy());
    }

    [Fact]
    public void A_mode_that_is_introduced_is_the_only_way_on_and_its_tab_comes_back()
    {
        // The boss mode is marked as known, which leaves endless mode as the one to introduce.
        using var game = Open(36, static () => WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_BOSS, 1));
        var tab = Screen.btnEndless;
        var place = tab.Transform.SiblingIndex;
        Assert.True(game.RunUntil(() => ItemManager.isTutorial, 2));
        Assert.Equal(1, WKEncryptedData.GetInt(GAMESTATE.FIRST_PLAY_ENDLESS));
        // The tab is lifted out of its grid onto the canvas for the length of the guide. Its
        // sibling index was noted above, because it must return to exactly that place or the tabs
        // would change order.
        Assert.True(tab.Transform.Parent == Screen.canvasLevel);
        game.Press(Screen.btnCampaign); // meets the overlay
        Assert.True(ItemManager.isTutorial);
        game.Press(tab);
        // During the guide the press takes effect only after a moment, not at once.
        Assert.False(tab.IsOpen);
        game.Run(0.6);
        Assert.True(tab.IsOpen);
        Assert.False(ItemManager.isTutorial);
        Assert.True(tab.Transform.Parent == Screen.gridMode.Transform && Screen.gridMode.On);
        Assert.Equal(place, tab.Transform.SiblingIndex);
    }

    [Fact]
    public void No_guide_stops_who_goes_on_by_himself_or_knows_the_mode()
    {
        using var game = Open(30, static () =>
        {
            WKEncryptedData.SetInt("FirstEnergyEndless", 1);
            (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, 20);
        });
        Assert.True(game.RunUntil(static () => UICustomItem.hasInstance, 3)); // back from the hangar
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        // The tabs are given as functions because each load builds a new screen, and a button
        // fetched beforehand would belong to the old one.
        foreach (var tab in new[] { static () => Screen.btnEndless, static () => Screen.btnBoss, static () => Screen.btnCampaign })
        {
            game.Load("ChoseLevel");
            game.Run(0.3);
            game.Press(tab());
            // Longer than the 2 seconds within which a guide appears when one is due.
            game.Run(3);
            Assert.False(ItemManager.isTutorial);
        }
    }
}
