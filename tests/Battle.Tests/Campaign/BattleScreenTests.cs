/*
 * Plays the first level and works its screen as a player would: the pause, the offer after a lost
 * ship, the result and the coins at the head. Battle loads the level and returns once the ship can
 * be steered; LoseShip sets the state to GameOver and waits until the offer takes presses. A
 * revive has two steps: a button of UISaveMe pays and closes the offer, then the resume button of
 * DialogPauseAds lets the battle go on. A second loss therefore has to come after that resume, and
 * prices rise from one revive to the next.
 */
namespace Torvane;

public class BattleScreenTests
{
    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>A battle in which the player steers.</summary>
    static TestGame Battle(Action before = null)
    {
        var game = new TestGame();
        GameManager.levelScene = 1;
        // Runs when the game exists but the level has not been loaded, so that stored values are
        // in place when the battle starts.
        before?.Invoke();
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove >= 2, 10));
        game.Run(0.5); // the pause button comes with the ship
        return game;
    }

    /// <summary>Until the offer to bring it back can be pressed.</summary>
    static void LoseShip(TestGame game)
    {
        // Sets the state itself instead of letting the player die, so that a test can repeat it at
        // any moment.
        GameManager.state = GameManager.State.GameOver;
        game.Run(1.5);
    }

    [Fact]
    public void The_pause_stops_the_battle_until_the_player_goes_on()
    {
        using var game = Battle();
        Assert.True(GameManager.isPlaying);
        game.Press(Screen.btnPause);
        Assert.True(UIPause.hasInstance);
        Assert.False(GameManager.isPlaying);
        // The clock of the battle must stand still while a full second of frames runs, and move
        // again after the resume. The 0.9 leaves room for the frames in which the change takes
        // place.
        var stoodAt = Time.Now;
        game.Run(1);
        Assert.Equal(stoodAt, Time.Now);

        game.Press(UIPause.Instance.btnResume);
        Assert.False(UIPause.hasInstance);
        Assert.True(GameManager.isPlaying);
        game.Run(1);
        Assert.True(Time.Now > stoodAt + 0.9);
    }

    [Fact]
    public void The_mouse_pauses_with_its_press_and_goes_on_when_it_lets_go()
    {
        using var game = Battle();
        Input.PressKey(Key.RightButton);
        game.Step();
        Assert.Equal(0, Time.Scale);
        // Letting go of the press that opened the pause must not close it again; it takes a second
        // press, and then the release.
        Input.ReleaseKey(Key.RightButton);
        game.Run(0.5);
        Assert.Equal(0, Time.Scale);

        Input.PressKey(Key.RightButton);
        game.Step(2);
        Assert.Equal(0, Time.Scale); // as long as it is held, the ship would not follow
        Input.ReleaseKey(Key.RightButton);
        game.Step(2);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void The_back_key_pauses_and_goes_on_but_not_before_the_ship_is_steered()
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Step(2);
        // The ship is still flying in, so the key finds nothing to pause.
        game.PressBack();
        Assert.False(UIPause.hasInstance);

        game.RunUntil(() => GameManager.Instance.countMove >= 2, 10);
        game.PressBack();
        Assert.Equal(0, Time.Scale);
        game.PressBack();
        Assert.Equal(1, Time.Scale);
        Assert.False(UIPause.hasInstance);
    }

    [Fact]
    public void Switches_of_the_pause_are_kept()
    {
        using var game = Battle();
        game.Press(Screen.btnPause);
        var pause = UIPause.Instance;
        game.Press(pause.btnSound);
        Assert.False(pause.btnVibrate.Running); // nothing here could vibrate
        game.Press(pause.btnDockItem);
        // Read from what is stored, not from the button, since the picture alone would not prove
        // that the choice is kept.
        Assert.Equal(0, SoundManager.instance.GetSoundPref());
        Assert.Equal(1, ItemManager.GetDockItem());
        Assert.True(GameManager.Instance.hud.isButtonDocked);
        Assert.Same(pause.sprDisable, pause.imgSound.Picture);
        // The same button turns the sound on again, so each press flips the stored value.
        game.Press(pause.btnSound);
        Assert.Equal(1, SoundManager.instance.GetSoundPref());
    }

    /// <summary>
    /// With level 2 reached a press on the menu button does nothing; with level 3 it opens a
    /// question first.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void The_menu_opens_from_the_third_level_on(int reached, bool isUsable)
    {
        using var game = Battle(() => DecodeData.Set(GAMESTATE.LEVEL, reached));
        game.Press(Screen.btnPause);
        var pause = UIPause.Instance;
        game.Press(pause.btnMenu);
        game.Settle();
        // Time stands in both cases: neither the dead button nor the open question lets the battle
        // run on.
        Assert.Equal((isUsable, 0f), (DialogConfirm.hasInstance, Time.Scale)); // what the battle has cost is not lost by one press
        if (!isUsable)
        {
            game.Press(pause.btnQuit);
            Assert.Equal(LocalizationManager.GetLocalizedValue("msg_leave_battle"), DialogConfirm.Instance.textContent.Text); // closing the game loses as much
            return;
        }
        // Only the yes leaves the battle. The pause has to go with it, and time has to run again
        // for the scene that follows.
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal((false, 1f), (UIPause.hasInstance, Time.Scale));
    }

    [Fact]
    public void A_lost_ship_can_be_bought_back()
    {
        using var game = Battle();
        Videos.UseUp();
        // Three are just enough for two revives, as the first costs 1 and the second 2.
        DecodeData.Set(GAMESTATE.CRYSTAl, 3);
        var revives = 0;
        UIGameplay.OnPlayerRelife += () => revives++;

        LoseShip(game);
        Assert.True(Screen.isShowSaveMe);
        game.Press(UISaveMe.instance.btnRelifeCrystal);
        Assert.False(Screen.isShowSaveMe);
        Assert.Equal(2, DecodeData.Get(GAMESTATE.CRYSTAl));
        // Paid for, but not yet flying: the battle waits until the player presses resume.
        Assert.Equal(GameManager.State.GameOver, GameManager.state);
        game.Press(DialogPauseAds.Instance.btnResume);
        Assert.Equal(GameManager.State.Playing, GameManager.state);
        Assert.False(GAMESTATE.isPauseAds);

        LoseShip(game);
        Assert.Equal(2, Screen.GetCrystalRelife());
        game.Press(UISaveMe.instance.btnRelifeCrystal);
        Assert.Equal(0, DecodeData.Get(GAMESTATE.CRYSTAl));
        // One event for each revive, although each takes two presses.
        Assert.Equal(2, revives);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_press_that_was_on_its_way_does_not_give_the_battle_up_and_spends_no_golden_life(bool isKey)
    {
        using var game = Battle();
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => Screen.isShowSaveMe, 3));
        // The first pass presses right when the offer appears and must have no effect; the second
        // comes half a second later and must close it. Skip would give the battle up, and Enter
        // would spend a golden life, so either would be costly by accident.
        foreach (var expected in new[] { true, false })
        {
            if (!isKey)
                game.Press(UISaveMe.instance.btnSkip);
            else
                Input.PressKey(Key.Enter);
            game.Step(2);
            // Without the release the next pass would hold the key instead of pressing it anew.
            Input.ReleaseKey(Key.Enter);
            Assert.Equal(expected, Screen.isShowSaveMe);
            game.Run(0.5);
        }
    }

    [Fact]
    public void Who_is_lost_again_can_come_back_with_his_best_drones()
    {
        using var game = Battle(static () =>
        {
            DecodeData.Set(GAMESTATE.GOLD, 10_000);
            foreach (var drone in new[] { 1, 4, 6 })
                ItemManager.SetMiniShip(drone);
            // Drones 4 and 6 get power 3 and 5, while drone 1 is left as it is, so the best two
            // are known.
            ItemManager.SetPowerMiniShip(4, 3);
            ItemManager.SetPowerMiniShip(6, 5);
        });
        LoseShip(game);
        // This revive is not offered at the first loss, which is why another way is taken before
        // it.
        Assert.False(UISaveMe.instance.btnRelifeSpecial.Host.Active);
        game.Press(UISaveMe.instance.btnRelifeVideo);
        game.Watch();
        game.Press(DialogPauseAds.Instance.btnResume);
        LoseShip(game);
        game.Press(UISaveMe.instance.btnRelifeSpecial);
        // All 10,000 gold is spent. The drones count from 0 here and the strongest comes first, so
        // 5 and 3 are drones 6 and 4. After two revives the price in crystals is 4.
        Assert.Equal((0, 5, 3, 4), (DecodeData.Get(GAMESTATE.GOLD), UIGameplay.typeDroneSpecial1, UIGameplay.typeDroneSpecial2, Screen.GetCrystalRelife()));
        game.Press(DialogPauseAds.Instance.btnResume);
        game.Run(0.5);
        Assert.True(Scenes.FindAll<MiniShipController>().Count(static drone => drone.Host.Active) >= 1);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_video_or_the_subscription_brings_the_ship_back_once(bool isSubscriber)
    {
        using var game = Battle(() => WKEncryptedData.SetInt(GAMESTATE.SUB_BATTLE, isSubscriber ? 1 : 0));
        LoseShip(game);
        var way = isSubscriber ? UISaveMe.instance.btnRelifeFree : UISaveMe.instance.btnRelifeVideo;
        game.Press(way);
        // The free way of a subscriber has no video to sit through.
        if (!isSubscriber)
            game.Watch();
        game.Press(DialogPauseAds.Instance.btnResume);
        Assert.Equal(GameManager.State.Playing, GameManager.state);
        LoseShip(game);
        // The button is gone at the second loss, and the price in crystals has risen to 2,
        // although the first revive cost none.
        Assert.Equal((false, 2), (way.Host.Active, Screen.GetCrystalRelife()));
    }

    [Theory]
    [InlineData(PilotSquad.Jupiter, 2)]
    [InlineData(PilotSquad.Mega, 0)]
    public void One_squad_of_pilots_makes_a_bought_revive_worth_more(PilotSquad squad, int levels)
    {
        using var game = Battle(() => DecodeData.Set(GAMESTATE.CRYSTAl, 1));
        Videos.UseUp();
        // Set on the screen itself, so no pilots have to be unlocked and seated.
        Screen.pilotSquadActive = (int)squad;
        var before = PlayerController.Instance.levelBull;
        LoseShip(game);
        game.Press(UISaveMe.instance.btnRelifeCrystal);
        // Jupiter adds two levels to the one held before the loss; Mega stands for a squad that
        // adds none.
        Assert.Equal(before + levels, PlayerController.Instance.levelBull);
    }

    [Fact]
    public void Each_golden_life_costs_one_more_than_the_last()
    {
        using var game = Battle();
        Videos.UseUp();
        // The call adds its number, so -2 takes two lives away.
        ItemManager.SetGoldenLife(-2, TransactionSource.None, ""); // of three, one is left
        LoseShip(game);
        Input.PressKey(Key.Enter); // the golden button
        game.Step();
        Input.ReleaseKey(Key.Enter);
        Assert.Equal(0, ItemManager.GetGoldenLife());
        game.Press(DialogPauseAds.Instance.btnResume);

        // One life again, but the second revive costs two.
        ItemManager.SetGoldenLife(1, TransactionSource.None, "");
        LoseShip(game);
        game.Press(UISaveMe.instance.btnRelifeGold);
        // The press is refused: the offer stays open and the one life is not taken.
        Assert.True(Screen.isShowSaveMe);
        Assert.Equal(1, ItemManager.GetGoldenLife());
    }

    [Fact]
    public void Who_takes_too_long_has_lost()
    {
        using var game = Battle();
        LoseShip(game);
        game.Press(UISaveMe.instance.btnRelifeVideo);
        game.Run(4); // a video holds the countdown, until it is left
        game.PressBack();
        // The offer outlasts these 8 seconds but not the 2 after them. Had the 4 seconds of the
        // video counted too, it would have closed before the first check.
        game.Run(8);
        Assert.True(Screen.isShowSaveMe);
        game.Run(2);
        Assert.False(Screen.isShowSaveMe);
        Assert.True(Screen.dialogLose.Active);
    }

    [Fact]
    public void The_back_key_closes_what_lies_over_the_offer_before_the_offer()
    {
        using var game = Battle();
        LoseShip(game);
        // Opened over the offer, so the first press of the back key has to close this dialog and
        // leave the offer alone.
        DialogNewGame.Instance.Show();
        game.PressBack();
        Assert.False(DialogNewGame.hasInstance);
        Assert.True(Screen.isShowSaveMe);
        game.PressBack();
        Assert.False(Screen.isShowSaveMe);
    }

    [Fact]
    public void A_result_comes_after_the_win_and_leads_on()
    {
        using var game = Battle();
        GameManager.state = GameManager.State.WaitWin;
        Assert.True(game.RunUntil(() => Screen.dialogWin.Active, 10));
        game.Run(1);
        Assert.False(Screen.btnPause.Host.Active);
        // Held on to because the static field may point to another screen later. The comparison
        // with null becomes true once this one has been destroyed.
        var left = Screen;
        game.Press(Screen.btnNext);
        Assert.True(game.RunUntil(() => left == null, 2));
    }

    [Fact]
    public void The_head_counts_coins_as_they_come_and_at_the_end_the_prize()
    {
        using var game = Battle(() => DecodeData.Set(GAMESTATE.GOLD, 1200));
        var status = Screen.InChildren<BattleStatus>();
        var waves = LevelManager.Instance;
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count > 0));
        Assert.Equal("LEVEL 1", Screen.InChildren<LevelChontroller>().mesh.Text);
        GameManager.aliveEnemies[0].Kill();
        // The coins are still on their way in the moment of the kill, so the head shows nothing
        // yet.
        Assert.Equal("", status.more.Text);
        Assert.True(game.RunUntil(() => status.more.Text != "", 3));
        // One enemy brings at least one coin and at most what the whole first wave is worth.
        Assert.InRange(int.Parse(status.more.Text), 1, GameManager.Instance.GoldOfLoss(2));
        Assert.Equal(0, status.gold.Value); // the wave has yet to be cleared

        ClearWave();
        // The wave counter moves on before the last coins land, so both have to be waited for
        // before the sum can be compared.
        Assert.True(game.RunUntil(() => waves.coutWave == 2 && !Spoils.AreComing));
        game.Step(2);
        // With the first wave cleared, the head shows what a loss in wave 2 would pay, however
        // many enemies were shot.
        Assert.Equal(GameManager.Instance.GoldOfLoss(2), status.gold.Value);
        Assert.Equal(2, status.InChildren<SegmentBar>().Value);

        for (var wave = 2; wave <= waves.waveLength; wave++)
        {
            // A wave can be cleared only when it has come and its object is set; without the wait
            // the loop would destroy nothing or the old one.
            Assert.True(game.RunUntil(() => waves.nextWaveSpawed && waves.assignedWaveObj != null));
            ClearWave();
        }
        Assert.True(game.RunUntil(() => status.gold.Value == GameManager.Instance.GoldOfWin(false), 4));
        Assert.True(game.RunUntil(() => Screen.dialogWin.Active, 4));
        // The prize that is booked equals the number the player last saw at the head.
        Assert.Equal(status.gold.Value, GameManager.goldMake);

        void ClearWave()
        {
            // Removing the object ends the wave without a shot. The steps after it let the level
            // take notice.
            waves.assignedWaveObj.Destroy();
            game.Step(2);
        }
    }

    [Fact]
    public void A_defeat_pays_what_the_head_has_shown()
    {
        using var game = Battle(static () => WKEncryptedData.SetInt("Golden_Subscription", 1));
        var status = Screen.InChildren<BattleStatus>();
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0));
        LevelManager.Instance.assignedWaveObj.Destroy();
        // The first wave has to be over, as coins move into the gold shown only when a wave is
        // cleared.
        Assert.True(game.RunUntil(static () => LevelManager.Instance.coutWave == 2 && GameManager.aliveEnemies.Count > 0));
        GameManager.aliveEnemies[0].Kill();
        Assert.True(game.RunUntil(() => status.more.Text != "" && !Spoils.AreComing, 5));
        // Both are read before the ship dies, since the defeat itself pays out.
        var (shown, before) = (status.gold.Value, DecodeData.Get(GAMESTATE.GOLD));
        GameManager.countSave = 9;
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => Screen.dialogLose.Active, 10));
        Assert.True(shown > 0);
        // What was shown, what the battle reports and what the player gains are one number, even
        // with the subscription stored above.
        Assert.Equal((shown, shown), (GameManager.goldMake, DecodeData.Get(GAMESTATE.GOLD) - before));
    }
}
