/*
 * Plays a campaign battle up to its result and checks what the player gains, sees and can press,
 * and what is still there after a restart. Most tests call Battle, then Win or Lose, let the game
 * run for some seconds so that gifts and buttons can come up, and read the outcome through Screen,
 * Result, Gold and Next. Tests of quitting or being cut off set the state WaitWin instead, so that
 * the game settles the result itself, and then call Restart. Progress and stock lie in static
 * classes, so a test makes its TestGame before it sets any of them.
 */
namespace Torvane;

/// <summary>The result of a level, as a player meets it.</summary>
public class ResultTests
{
    static UIGameplay Screen => UIGameplay.instance;

    static UIEndgameController Result => UIEndgameController.Instance;

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    static string Next => WaitScene.Instance.nameSceneNext;

    /// <summary>A battle in the level, by a player whose next level is given.</summary>
    static TestGame Battle(int level, int reached, Action prepare = null)
    {
        // With reached 9 the player has passed level 8, and a battle in level 5 is then a
        // repetition; with level and reached equal it is a first win.
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        AchivermentManager.levelPassCampaignMode = reached - 1;
        WKEncryptedData.SetInt("DayTotalPlay", 5);
        // The scene loads as level 1, and the level asked for is set only after two steps. What
        // the scene takes from the level while loading is therefore that of level 1, while the
        // result is reckoned for the given level.
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Step(2);
        GameManager.levelScene = level;
        // Runs last, when the scene stands and the level is set. A value that loading itself must
        // find comes too late here; such a test has to set up its game without Battle.
        prepare?.Invoke();
        return game;
    }

    /// <summary>
    /// Skips the fight and the ship's departure: the state is set by hand and the result called for
    /// directly. The two steps let the screen come up; gifts and buttons that follow later need a
    /// further Run.
    /// </summary>
    static void Win(TestGame game)
    {
        GameManager.state = GameManager.State.Win;
        GameManager.Instance.ShowWin();
        game.Step(2);
    }

    static void Lose(TestGame game, int wave)
    {
        // The wave has to be set before ShowLose, because what a loss pays depends on it: event
        // coins, for one, need wave 5.
        LevelManager.Instance.coutWave = wave;
        GameManager.state = GameManager.State.GameOver;
        GameManager.Instance.ShowLose();
        game.Step(2);
    }

    /// <summary>
    /// The culture is fixed, so that 1500 is "1,500" on a machine of any language.
    /// </summary>
    static string Text(int gold) => gold.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>
    /// A first win in level 5 pays 1500, a repetition with level 9 reached a tenth of it, 150, and
    /// x2Gold makes 1500 into 3000. The balance is read after the battle is set up, so only the
    /// result's own gold is counted, and the label must agree with it.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 0, 1500)]
    [InlineData(5, 9, 0, 150)]
    [InlineData(5, 5, 1, 3000)]
    public void The_gold_on_view_is_the_gold_that_came_in(int level, int reached, int doubled, int expected)
    {
        using var game = Battle(level, reached, () => WKEncryptedData.SetInt("x2Gold", doubled));
        var before = Gold;
        Win(game);
        game.Run(5);
        Assert.Equal((expected, Text(expected)), (Gold - before, Result.txtTotalGold.Text));
    }

    /// <summary>It costs what every battle costs, and who thinks better of it still stands before his victory.</summary>
    [Fact]
    public void A_victory_leads_straight_to_the_next_star()
    {
        // With 1 stored for level 12, the next star is the one for Hard.
        using var game = Battle(12, 40, static () => DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 12, 1));
        Win(game);
        game.Run(5);
        var way = Result.nextStar.Get<Tile>();
        game.Press(way);
        game.Settle();
        Assert.Equal(CampaignDifficulty.Hard, ConfigDifficulCampaign.Instance.index);
        // Going back must undo the choice: the difficulty is Medium again and the result is still
        // there, so the same tile can be pressed a second time.
        game.PressBack();
        game.Settle();
        Assert.Equal((true, CampaignDifficulty.Medium), (Result.ui.Active, GameManager.difficultLevelCampaign));
        game.Press(way);
        game.Settle();
        // Read only now, after one cancelled and one new preparation, so the difference below is
        // the cost of the start alone.
        var energy = ItemManager.GetPVPEnergy();
        game.Press(ConfigDifficulCampaign.Instance.startGame);
        Assert.True(game.RunUntil(static () => GameManager.state == GameManager.State.Playing, 20));
        Assert.Equal((12, CampaignDifficulty.Hard, energy - ItemManager.costEnergyCampaign),
            (GameManager.levelScene, GameManager.difficultLevelCampaign, ItemManager.GetPVPEnergy()));
    }

    /// <summary>
    /// At level 2 nothing new is named. Every text contains the empty string, so in that row only
    /// the check of Active decides. The words for level 6 are joined by non-breaking spaces, and
    /// ordinary ones would not match.
    /// </summary>
    [Theory]
    [InlineData(2, "")]
    [InlineData(3, "7,800")]
    [InlineData(4, "REWARDS")]
    [InlineData(6, "MODES\u00A0·\u00A0MISSIONS")]
    public void A_first_win_names_one_thing_that_is_new(int level, string expected)
    {
        using var game = Battle(level, level, static () => DecodeData.Set(GAMESTATE.GOLD, 5000));
        Win(game);
        game.Run(5);
        Assert.Equal(expected != "", Result.opened.Host.Active);
        Assert.Contains(expected, Result.txtOpened.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_win_does_not_suggest_what_the_player_has_found_himself(bool isKnown)
    {
        using var game = Battle(13, 13, () =>
        {
            // This note is what tells the result that the player has been there himself; without
            // it a win in level 13 points the way.
            if (isKnown)
                Stored.Note(Entry.Entered, "btn_raduvizoz");
        });
        Win(game);
        game.Run(5);
        Assert.Equal(!isKnown, Result.opened.Host.Active);
    }

    [Fact]
    public void The_profile_service_hears_of_the_battle_from_its_beginning_to_its_end()
    {
        using var game = Battle(5, 5);
        // These come out as [8,9,0] in the message of the end: the 3 is not among them, and a 0
        // closes the list.
        GameManager.Instance.waveTimes.AddRange([3, 8, 9]);
        Win(game);
        // Switching the result off and on runs its enabling twice. Single below throws if a
        // message was told a second time, so this also checks that the battle ends once for the
        // service.
        Result.Host.SetActive(false); // for a popup, and back again
        Result.Host.SetActive(true);

        var told = UpdateProfileBehaviour.currentProfile.m;
        var (begin, end) = (told.Single(message => message.m == UpdateProfileMessageId.PlayingGameConfirmation),
            told.Single(message => message.m == UpdateProfileMessageId.EndingGameConfirmation));
        // Both messages must carry the same "bt", which ties the end to its beginning.
        Assert.Equal(("Campaign", begin.Text("bt")), (end.Text("gm"), end.Text("bt")));
        Assert.Equal("[true,5,0,1,1,[8,9,0]]", Wire.ToText(end.v["dt"]));
        Assert.Contains(told, message => message.m == UpdateProfileMessageId.PlayCampaign && message.Number("c") == 5);
    }

    /// <summary>
    /// Wave 7 in level 9 pays 114. As with a win, the label is held against the difference in the
    /// balance, so neither can change without the other.
    /// </summary>
    [Fact]
    public void So_is_the_gold_of_a_loss()
    {
        using var game = Battle(9, 9);
        var before = Gold;
        Lose(game, 7);
        game.Run(3);
        Assert.Equal((114, "114"), (Gold - before, Result.txtTotalGold.Text));
    }

    [Fact]
    public void A_boss_who_is_hunted_gives_the_medals_that_are_shown()
    {
        using var game = Battle(8, 8);
        // Set after the scene has loaded and before the win, as the result looks for the event
        // when it is shown.
        GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.BOSS_HUNTER }];
        Win(game);
        Assert.InRange(ItemManager.GetBossMedal(), 1, 100);
        // The label is compared with the whole stock of medals, which fits only because this
        // player begins with none.
        Assert.Equal($"x{ItemManager.GetBossMedal()}", Result.rewardBossMedal.amount.Text);
    }

    [Fact]
    public void Doubled_gold_comes_in_once_however_often_it_is_pressed()
    {
        using var game = Battle(11, 11);
        var before = Gold;
        Win(game);
        game.Run(3);
        Assert.True(Screen.uiDoubleGold.btnDouble.Host.Active);
        // Both presses come before the video is watched. The win is worth 2100, so one doubling
        // makes 4200; a second one that counted would show up as more.
        Screen.uiDoubleGold.ClickDoubleGold();
        Screen.uiDoubleGold.ClickDoubleGold();
        game.Watch();
        game.Run(3);
        Assert.Equal((4200, "4,200"), (Gold - before, Result.txtTotalGold.Text));
        Assert.False(Screen.uiDoubleGold.HasOffer);
    }

    [Fact]
    public void Once_the_days_wheels_are_used_up_a_video_may_give_a_crystal()
    {
        using var game = Battle(9, 50);
        // With the day's wheels at their limit the offer of btnBonus falls away, which leaves room
        // for the crystal.
        WKEncryptedData.SetInt(GAMESTATE.SPIN_ENDGAME_SUCCESS, SyncDataUtil.MAX_VIDEO_INGAME);
        ItemManager.timeGame = 100;
        Lose(game, 2);
        game.Run(3);
        var offer = Screen.uiDoubleGold;
        // The crystal comes by chance, so the offer is drawn again until it appears. The 200
        // rounds only keep the loop from running forever; the assertion after it tells whether it
        // came.
        for (var i = 0; i < 200 && !offer.btnCrystal.Host.ActiveSelf; i++)
            offer.Show();
        Assert.True(offer.btnCrystal.Host.ActiveSelf);
        Assert.False(offer.btnBonus.Host.ActiveSelf);

        var before = GoldInapp.ReadCrystal();
        offer.ClickBonusCrystal();
        game.Watch();
        game.Run(1);
        Assert.Equal((1, 1, false), (GoldInapp.ReadCrystal() - before, ItemManager.GetTimeReceiveCrystal(), offer.HasOffer));
    }

    /// <summary>
    /// The second assertion matters as much as the first: with no offer to wait for, the buttons of
    /// the result must still come up.
    /// </summary>
    [Fact]
    public void Without_a_video_nothing_is_offered()
    {
        using var game = Battle(15, 15, Videos.UseUp);
        Win(game);
        game.Run(2);
        Assert.False(Screen.uiDoubleGold.HasOffer);
        Assert.True(Result.ui.Active);
    }

    /// <summary>
    /// Buttons are given as functions because this data is made before a test has loaded its scene.
    /// Each is looked up only when the test calls button(), after the result is on view.
    /// </summary>
    public static TheoryData<bool, Func<Button>, string> Ways => new()
    {
        { true, static () => Screen.btnNext, "ChoseLevel" },
        { true, static () => Screen.btnHomeWin, "Home" },
        { true, static () => Screen.btnUpgradeWin, "Upgrade" },
        { false, static () => Screen.btnHomeLose, "Home" },
        { false, static () => Screen.btnUpgrade, "Upgrade" },
        { false, static () => Result.help.upgrade, "Upgrade" },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void Every_button_leads_on(bool isWon, Func<Button> button, string scene)
    {
        using var game = Battle(6, 13);
        // The button of Result.help.upgrade shows only when the gold is enough to strengthen a
        // ship, so the last row needs some.
        DecodeData.Set(GAMESTATE.GOLD, 5000);
        if (isWon)
            Win(game);
        else
            Lose(game, 5);
        game.Run(1);
        game.Press(button());
        Assert.Equal(scene, Next);
        // Only btnNext moves the level on, from 6 to 7. The other ways must leave it at 6.
        Assert.Equal(isWon && scene == "ChoseLevel" ? 7 : 6, GameManager.levelScene);
    }

    /// <summary>Ships 2 and 3 are only caught now and then.</summary>
    [Theory]
    [InlineData(500, 0), InlineData(13_220, 4), InlineData(14_000, 1), InlineData(14_000, 4, true)]
    public void A_loss_names_the_ship_that_can_be_made_stronger(int gold, int ship, bool isFlownAgain = false)
    {
        using var game = Battle(6, 13, static () =>
        {
            // Ship 4 is unlocked here, so it can be named. The rows then differ in gold: 500 is
            // enough for nothing, 13,220 leads to ship 4, and 14,000 to ship 1.
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 13);
            DecodeData.Set(GAMESTATE.LIMIT_POWER2 + 1, 3);
        });
        DecodeData.Set(GAMESTATE.GOLD, gold);
        if (isFlownAgain)
        {
            // Ships are counted from 0 here and from 1 in the next call, so both lines mean ship
            // 4. Having flown it again turns the advice at 14,000 gold from ship 1 to ship 4.
            GameManager.Instance.startShip = 3;
            ItemManager.AddNumSpaceShip(4, 1);
        }
        Lose(game, 5);
        game.Run(1);
        Assert.Equal(ship > 0, Result.help.upgrade.Host.Active);
        // Without advice there is no button to press, and the test ends with the check that it is
        // hidden.
        if (ship == 0)
            return;
        game.Press(Result.help.upgrade);
        Assert.Equal(ship, ItemManager.shipRecommend);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Another_try_begins_with_its_preparation(bool isWon)
    {
        using var game = Battle(6, 13);
        // Both boosters are in stock, so the life is chosen because it was recorded, and the
        // shield only where the player pressed the advice. A replay after a win has no such advice
        // and keeps the life alone.
        ItemManager.numShield = ItemManager.numLife = 2;
        WKEncryptedData.SetInt("RecordItemLife", 1); // it was taken along, and nobody needs to advise it
        if (isWon)
            Win(game);
        else
            Lose(game, 5);
        game.Run(1);
        game.Press(isWon ? Screen.btnReplayWin : Result.help.booster);
        Assert.True(UICustomItem.hasInstance);
        // The kinds come in the order of the cells, and the comparison below respects order: life
        // stands before shield.
        var chosen = UICustomItem.Instance.cells.Where(static cell => cell.booster.IsChosen).Select(static cell => cell.booster.kinds[0]);
        // Also what the player was advised to take, and has pressed.
        Assert.Equal(isWon ? [TypeRewardAll.ITEM_LIFE] : [TypeRewardAll.ITEM_LIFE, TypeRewardAll.ITEM_SHIELD], chosen);
    }

    /// <summary>
    /// Enter does what btnNext does and moves level 7 on to 8; Escape goes home and leaves the
    /// level as it was.
    /// </summary>
    [Theory]
    [InlineData(Key.Enter, 8, "ChoseLevel")]
    [InlineData(Key.Escape, 7, "Home")]
    public void Keys_lead_on_too(Key key, int level, string scene)
    {
        using var game = Battle(7, 7, static () => WKEncryptedData.SetInt("FirstShowSpinEndgame", 1));
        Win(game);
        game.Run(1);
        Hit(game, key);
        Assert.Equal((level, scene), (GameManager.levelScene, Next));
    }

    [Fact]
    public void Enter_opens_what_a_level_brings()
    {
        using var game = Battle(9, 9);
        Win(game);
        game.Run(1);
        Hit(game, Key.Enter);
        Assert.True(Result.newChest.Host.Active);
        for (var press = 0; press < 3; press++) // opens it, shows all at once, goes on
            Hit(game, Key.Enter);
        game.Run(1);
        // No chest is left and the scene is still the level: the last Enter closed the chest and
        // did not also press the button to the next level beneath it.
        Assert.Equal((0, true, "Level"), (ItemManager.GetNormalChest(), Screen.btnNext.Host.Active, Scenes.Current));
    }

    /// <summary>
    /// Unlike the gift of level 3, that of level 10 is opened with btnOpen and a video. Enter must
    /// pass it by rather than start a video nobody asked for, and the result's buttons then follow.
    /// </summary>
    [Fact]
    public void Enter_leaves_a_gift_that_takes_a_video()
    {
        using var game = Battle(10, 10);
        Win(game);
        game.Run(2.5);
        Assert.True(Result.newFrozenGift.btnOpen.Host.Active);
        Hit(game, Key.Enter);
        game.Run(1);
        Assert.Equal((false, true), (Result.newFrozenGift.Host.Active, Screen.btnNext.Host.Active));
    }

    /// <summary>
    /// The key stays down for one whole step so that the game can notice it, and is let go before
    /// the next call, or several presses in a row would be one long one. The last steps let the
    /// screen answer.
    /// </summary>
    static void Hit(TestGame game, Key key)
    {
        Input.PressKey(key);
        game.Step();
        Input.ReleaseKey(key);
        game.Step(3);
    }

    /// <summary>
    /// The way home is missing after a win with level 3 next and after a loss with level 2 next; it
    /// is there from the rows with 5 and 3. The button that leads on must be there in all four.
    /// </summary>
    [Theory]
    [InlineData(true, 3, false)]
    [InlineData(true, 5, true)]
    [InlineData(false, 2, false)]
    [InlineData(false, 3, true)]
    public void Beginners_have_one_way(bool isWon, int topLevel, bool hasHome)
    {
        using var game = Battle(1, topLevel);
        if (isWon)
            Win(game);
        else
            Lose(game, 3);
        game.Run(1);
        Assert.Equal((true, hasHome), (Result.btnOn.Host.Active, Result.btnHome.Active));
    }

    [Fact]
    public void The_first_chest_is_given_once_and_the_buttons_follow_it()
    {
        using var game = Battle(9, 9);
        Win(game);
        game.Run(1);
        // The chest is in stock as soon as the level is won, before it is opened, while the
        // buttons wait until its window is closed.
        Assert.Equal((1, false), (ItemManager.GetNormalChest(), Result.ui.Active));
        game.Press(Result.btnGift);
        Assert.True(Result.newChest.Host.Active);
        Result.newChest.ClickClose();
        game.Run(1);
        Assert.True(Result.ui.Active);
        Assert.False(ItemManager.isNewChest);

        // Hiding the dialog lets the same scene show a second win. The chest was closed unopened,
        // so the stock stays at 1, and a second gift would make it 2.
        Screen.dialogWin.SetActive(false);
        Win(game);
        game.Run(1);
        Assert.Equal((1, true), (ItemManager.GetNormalChest(), Result.ui.Active));
    }

    [Fact]
    public void The_gift_after_level_3_is_free_and_opens_once()
    {
        using var game = Battle(3, 3);
        var before = Gold;
        Win(game);
        game.Run(2);
        // Two presses in the same moment must count as one. The win gives 1300 gold and the gift
        // 1500, with one crystal and one numPower; opened twice it would come to 4300, 2 and 2.
        Result.newFrozenGift.ClickFree();
        Result.newFrozenGift.ClickFree();
        game.Run(3);
        Assert.Equal((1300 + 1500, 1, 1), (Gold - before, DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.numPower));
        Assert.False(Result.ui.Active);
        // The buttons are held back until the player has gone past the view of his rewards.
        UIRewardAll.GoOn();
        game.Run(1);
        Assert.True(Result.ui.Active);
        Assert.False(ItemManager.isFrozenChest);
        // The advice is put up by hand, to have one more window over the result before the back
        // button is tried.
        ItemManager.shipRecommend = 4;
        Result.shipRecommend.Host.SetActive(true);
        Result.shipRecommend.ClickClose();
        game.Run(1);
        game.PressBack(); // whatever lay over the result, it leads on
        Assert.True(game.RunUntil(static () => WaitScene.IsLeaving, 1));
    }

    [Fact]
    public void It_is_not_lost_by_quitting_before_it_is_opened()
    {
        using var game = Battle(3, 3);
        Win(game);
        // An ordinary quit with the gift still closed. Its contents must then be in the balances
        // already, so numPower is read from the store and not from ItemManager.
        game.Restart();
        Assert.Equal((1300 + 1500, 1, 1), (Gold, DecodeData.Get(GAMESTATE.CRYSTAl), WKEncryptedData.GetInt("NumPower")));
    }

    /// <summary>Whatever of the result is on the disk by then.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void It_comes_once_to_who_is_cut_off_at_the_result(bool isSaved)
    {
        using var game = Battle(3, 3);
        GameManager.state = GameManager.State.WaitWin;
        // The result is settled 4.2 seconds after WaitWin, so 4 seconds end just before it.
        // Whether anything is written to the disk from there on depends on isSaved.
        game.Run(4);
        game.CatchUp();
        WKEncryptedData.canWriteToDisk = isSaved;
        Assert.True(game.RunUntil(static () => Scenes.Find<UIEndgameController>() != null, 2));
        game.Step();
        // The first start may have to make up for what was missing; the second shows that it is
        // not given again.
        for (var start = 0; start < 2; start++)
        {
            game.Restart(isKilled: true);
            game.Load("Start");
            game.Run(15);
            game.CatchUp();
            Assert.Equal((1300 + 1500, 1, 1), (Gold, DecodeData.Get(GAMESTATE.CRYSTAl), WKEncryptedData.GetInt("NumPower")));
        }
    }

    /// <summary>An earlier version has noted it in the preferences. A new game beside them has its own.</summary>
    [Theory, InlineData(0, false), InlineData(1, false), InlineData(1, true)]
    public void Who_has_had_it_before_wins_the_level_again_without_it(int had, bool isNewGame)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 4);
        // Without this key the restart takes the old preferences over, and the 1 in FrozenShow3
        // counts as a gift already had. A new game keeps the key, so the same 1 has no effect and
        // the gift comes. All this must be in place before Restart, which is why Battle is not
        // used.
        if (!isNewGame)
            WKEncryptedData.DeleteKey("TookFromPrefs");
        Prefs.SetInt("FrozenShow3", had);
        game.Restart();
        GameManager.levelScene = 3;
        game.Load("Level");
        game.Step(2);
        Win(game);
        game.Run(2);
        Assert.Equal(had == 0 || isNewGame, Result.newFrozenGift.Host.Active);
    }

    [Fact]
    public void A_loss_leaves_the_gift_for_the_next_win()
    {
        using var game = Battle(3, 4);
        Lose(game, 3);
        // A 1 here would mean that the gift has been had, and the next win would come without it.
        Assert.Equal(0, WKEncryptedData.GetInt("FrozenShow3"));
    }

    [Fact]
    public void A_boss_gives_a_golden_life_the_first_time()
    {
        using var game = Battle(8, 8);
        var before = ItemManager.GetGoldenLife();
        Win(game);
        game.Run(2);
        Assert.Equal((before + 1, true), (ItemManager.GetGoldenLife(), Result.goldenLife.Host.Active));
        Screen.dialogWin.SetActive(false);
        // This flag decides about the golden life. Once it is off, another win in the same scene
        // adds nothing.
        GameManager.Instance.firstWinLevelBoss = false;
        Win(game);
        Assert.Equal(before + 1, ItemManager.GetGoldenLife());
    }

    /// <summary>The last enemy is gone, and the ship leaves for 4.2 seconds.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4.1)]
    [InlineData(4.25)]
    [InlineData(4.7)]
    [InlineData(7)]
    public void Who_quits_after_the_last_enemy_has_all_that_the_level_gives(double after)
    {
        using var game = Battle(8, 8);
        var lives = ItemManager.GetGoldenLife();
        GameManager.state = GameManager.State.WaitWin;
        // The times lie on both sides of those 4.2 seconds, two of them close to it. The same
        // total is due in each case: level 9 next, level 8 passed, 2200 gold, one golden life and
        // one NumSuper.
        game.Run(after);
        game.Restart();
        Assert.Equal((9, 1, 2200, lives + 1, 1),
            (DecodeData.Get(GAMESTATE.LEVEL), DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + 8), Gold, ItemManager.GetGoldenLife(), WKEncryptedData.GetInt("NumSuper")));
    }

    /// <summary>The result is settled 4.2 seconds after the last enemy has gone.</summary>
    [Theory]
    [InlineData(0.1, false)]
    [InlineData(4.1, false)]
    [InlineData(4.4, true)]
    public void Who_is_cut_off_after_the_last_enemy_finds_the_result_at_the_next_start(double after, bool isSettled)
    {
        using var game = Battle(8, 8);
        var lives = ItemManager.GetGoldenLife();
        GameManager.state = GameManager.State.WaitWin;
        game.Run(after);
        // A killed game keeps only what has reached the disk. The steps between the two calls let
        // the game write once more, and the second call finishes that too.
        StoreFile.Finish();
        game.Step(2);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        game.Load("Start");
        // A result that was not settled leads the next start back into the level, where it is
        // shown; a settled one leads home. The rewards are the same in both cases.
        Assert.True(game.RunUntil(() => Scenes.Current == (isSettled ? "Home" : "Level"), 30));
        game.Run(1);
        Assert.Equal((9, 1, 2200, lives + 1, 1),
            (DecodeData.Get(GAMESTATE.LEVEL), DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + 8), Gold, ItemManager.GetGoldenLife(), WKEncryptedData.GetInt("NumSuper")));
        Assert.Equal(!isSettled, Scenes.Find<UIEndgameController>() != null);
        // Once shown, the result must not draw a further start into the level again.
        Assert.NotEqual("Level", LoadingController.FirstScreen());
    }

    [Theory]
    [InlineData(6)]
    [InlineData(8)]
    public void An_impatient_player_gets_everything_once(int level)
    {
        using var game = Battle(level, level);
        var lives = ItemManager.GetGoldenLife();
        GameManager.state = GameManager.State.WaitWin;
        // Up to 80 rounds of a tenth of a second cover the departure, the gifts and the buttons.
        // Each presses back and taps four times, until a next scene is set.
        for (var i = 0; i < 80 && Next == null; i++)
        {
            game.Run(0.1);
            game.PressBack();
            if (Scenes.Find<MainButton>() is not { } button)
                continue;
            // The place is taken once for all four taps, so later ones also fall where the button
            // was, on whatever has come up there since.
            var place = button.Transform.Position;
            for (var tap = 0; tap < 4; tap++)
            {
                Input.Press(place);
                game.Step();
                Input.Release();
                game.Step();
            }
        }
        // The division drops the remainder: 6 / 8 is 0 and 8 / 8 is 1, so only the boss of level 8
        // brings a golden life and a numSuper.
        Assert.Equal((level + 1, level == 8 ? 2200 : 1600, lives + level / 8, level / 8),
            (DecodeData.Get(GAMESTATE.LEVEL), Gold, ItemManager.GetGoldenLife(), ItemManager.numSuper));
        Assert.NotNull(Next);
    }

    [Fact]
    public void A_ship_is_recommended_once_when_it_can_be_paid()
    {
        using var game = Battle(10, 10, static () => DecodeData.Set(GAMESTATE.GOLD, 19000));
        // Level 10 would otherwise bring its gift for a video, and only one thing comes up by
        // itself. Without videos the advice has its turn.
        Videos.UseUp();
        Win(game);
        game.Run(2);
        Assert.True(Result.shipRecommend.Host.Active);
        Assert.Equal(4, ItemManager.shipRecommend);
        Result.shipRecommend.ClickClose();
        game.Run(1);
        Assert.True(Result.ui.Active);
        Screen.dialogWin.SetActive(false);
        Win(game);
        game.Run(2);
        Assert.False(Result.shipRecommend.Host.Active);
    }

    /// <summary>
    /// Minutes do not turn into hours: 605 seconds are 10 times 60 and 5, and 6000 are 100 minutes
    /// with three digits.
    /// </summary>
    [Theory]
    [InlineData(59, "00:59")]
    [InlineData(605, "10:05")]
    [InlineData(6000, "100:00")]
    public void Time_is_told_in_minutes(int seconds, string expected)
    {
        using var game = Battle(5, 9);
        TimeController.Instance.timebonus = seconds;
        Win(game);
        Assert.Equal(expected, Result.txtTime.Text);
    }

    /// <summary>
    /// The limit is checked before the coins are given, not after: with 299 the whole 10 to 20
    /// still come in, with 300 none. The chance is set to 100 percent so that only the limit
    /// decides.
    /// </summary>
    [Theory, InlineData(299, 10, 20), InlineData(300, 0, 0)]
    public void Event_coins_have_a_limit_for_the_day(int today, int least, int most)
    {
        using var game = Battle(13, 14, static () => ItemManager.isCurrentEvent = true);
        GameManager.Instance.eventCoinPercent = 100;
        ItemManager.SetEcoinModeToday("Campaign", today);
        Win(game);
        var coins = ItemManager.GetEcoinModeToday("Campaign") - today;
        Assert.InRange(coins, least, most);
        Screen.dialogWin.SetActive(false);
        // Showing the win of the same battle again must not pay its coins again.
        GameManager.Instance.ShowWin();
        game.Step(2);
        Assert.Equal(today + coins, ItemManager.GetEcoinModeToday("Campaign"));
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void A_loss_brings_event_coins_from_the_fifth_wave_on(int wave, bool hasCoins)
    {
        using var game = Battle(13, 14, static () => ItemManager.isCurrentEvent = true);
        GameManager.Instance.eventCoinPercent = 100;
        Lose(game, wave);
        game.Run(2);
        Assert.Equal((hasCoins, hasCoins), (ItemManager.GetEcoinModeToday("Campaign") > 0, Result.rewardEvent.Host.Active));
    }

    /// <summary>
    /// Closing the wheel with the back button must not count as going on: level and scene stay, and
    /// btnNext is there.
    /// </summary>
    [Fact]
    public void The_first_wheel_comes_after_level_6_and_leaves_the_player_with_his_result()
    {
        using var game = Battle(6, 6);
        Win(game);
        Assert.True(game.RunUntil(static () => UISpinEndgame.hasInstance, 3));
        game.Settle();
        game.PressBack();
        game.Run(2);
        Assert.Equal((6, "Level", true), (GameManager.levelScene, Scenes.Current, Screen.btnNext.Host.Active));
    }

    [Fact]
    public void Who_has_turned_the_wheel_after_a_defeat_is_not_led_to_it_again()
    {
        // This key records that the wheel has been turned. Four seconds are longer than the three
        // in which it comes up otherwise.
        using var game = Battle(6, 6, static () => WKEncryptedData.SetInt("FirstSpinEndgameGold", 1));
        Win(game);
        game.Run(4);
        Assert.Equal((false, true), (UISpinEndgame.hasInstance, Screen.btnNext.Host.Active));
    }

    [Fact]
    public void The_first_wheel_comes_again_for_who_was_gone_before_he_could_turn_it()
    {
        using var game = Battle(6, 6);
        Win(game);
        Assert.True(game.RunUntil(static () => UISpinEndgame.hasInstance, 3));
        // Killed with the wheel open but not turned. The win in level 7 must bring it again, still
        // with its free turn, so it is not tied to level 6.
        game.Restart(isKilled: true);
        GameManager.levelScene = 7;
        game.Load("Level");
        game.Step(2);
        Win(game);
        Assert.True(game.RunUntil(static () => UISpinEndgame.hasInstance, 3));
        game.Settle();
        Assert.True(UISpinEndgame.Instance.btnSpinFree.Host.Active);
    }

    [Theory]
    [InlineData(10, false)] // brings a frozen gift
    [InlineData(11, true)]
    public void One_thing_comes_up_by_itself_after_a_battle(int level, bool hasWheel)
    {
        using var game = Battle(level, level);
        Win(game);
        game.Run(2.5);
        // Exactly one of the two holds: either the gift is up or the wheel is still to come.
        // Skipping is then called in both rows, also where no gift is shown.
        Assert.NotEqual(hasWheel, Result.newFrozenGift.Host.Active);
        Result.newFrozenGift.ClickSkip();
        game.Run(1);
        // Set by hand in both rows, so that only the gift before it can keep the wheel away.
        Screen.uiDoubleGold.isShowSpinEndgame = true;
        game.Press(Screen.btnNext);
        Assert.Equal(hasWheel, UISpinEndgame.hasInstance);
    }

    /// <summary>
    /// Whether five stars are given, the question is closed with back or it is never asked, the
    /// press on btnNext must still lead from level 4 to 5.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(0)]
    [InlineData(0, "")] // nobody is asked where there is no store
    public void The_question_after_level_4_is_no_dead_end(int stars, string store = "https://store")
    {
        using var game = Battle(4, 4);
        ServiceSettings.Instance.store = store;
        Win(game);
        game.Run(1);
        game.Press(Screen.btnNext);
        Assert.Equal(store != "", DialogRateGame.hasInstance);
        if (stars > 0)
            DialogRateGame.Instance.ClickStar(stars);
        else if (store != "")
            game.PressBack();
        game.Run(0.5);
        Assert.Equal((5, "ChoseLevel"), (GameManager.levelScene, Next));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_gift_of_another_try_lasts_until_that_try(bool isTaken)
    {
        using var game = Battle(9, 12, static () => DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1));
        GameManager.state = GameManager.State.GameOver;
        // ShowLose is handed over to be called if the player declines. Taking the offer instead
        // leaves the gift waiting and opens the preparation, with no defeat on view.
        UIRetryBooster.Show(GameManager.Instance.ShowLose);
        game.Settle();
        if (isTaken)
            UIRetryBooster.Instance.ClickVideoRetry();
        else
            game.PressBack();
        game.Run(3);
        Assert.Equal((isTaken, !isTaken), (UIRetryBooster.HasGift, Screen.dialogLose.Active));
        Assert.Equal(isTaken, UICustomItem.hasInstance);
        Assert.False(ItemManager.isShowRetryBooster);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_thinks_better_of_another_try_is_not_left_in_an_empty_battle(bool isWon)
    {
        using var game = Battle(6, 13);
        if (isWon)
            Win(game);
        else
            Lose(game, 5);
        game.Run(1);
        game.Press(isWon ? Screen.btnReplayWin : Screen.btnReplayLose);
        Assert.True(UICustomItem.hasInstance);
        game.PressBack();
        game.Run(0.5);
        // Either outcome will do, leaving for another scene or the dialog back on view; what must
        // not happen is neither of them.
        Assert.True(Next != null || (isWon ? Screen.dialogWin : Screen.dialogLose).Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Other_modes_have_a_result_without_the_gifts_of_the_campaign(bool isWon)
    {
        // Set up without Battle, since another scene is loaded. Level 8 would give one numSuper in
        // the campaign, so the 0 shows that its gifts stay out.
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        GameManager.levelScene = 8;
        game.Load("BossCampaign");
        game.Step(2);
        GameManager.state = isWon ? GameManager.State.Win : GameManager.State.GameOver;
        if (isWon)
            GameManager.Instance.ShowWin();
        else
            GameManager.Instance.ShowLose();
        game.Run(2);
        Assert.Equal((true, 0), (Scenes.Find<DialogBossCampaign>().ui.Active, ItemManager.numSuper));
    }
}
