/*
 * Plays runs of the mode and checks their whole course: cards, skills, lucky enemies, pausing, the
 * result and what is paid when a run breaks off. Most tests begin with Start, which leaves them in
 * the first wave with the gameplay screen present; ReachCards then takes them on to the choice of
 * cards. Run and Screen are looked up at each use, so they follow restarts and newly loaded
 * scenes. Mode is here an alias for the states of a run, not the manager, and differs from the
 * GAMESTATE whose LEVEL is written to the saved data.
 */
using Mode = Torvane.RaduvizoZ.CONSTANTS.GAMESTATE;

namespace Torvane;

public class RunTests
{
    static RaduvizoZManager Run => RaduvizoZManager.Instance;

    static UIRaduvizoZGameplay Screen => UIRaduvizoZGameplay.instance;

    /// <summary>
    /// Enters the first chapter directly, without the home scene. It waits for the wave and for the
    /// screen, because callers use both at once. The caller owns the returned game and has to
    /// dispose of it.
    /// </summary>
    static TestGame Start()
    {
        var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        Run.PlayRaduvizoZ(0);
        Assert.True(game.RunUntil(static () => Run.currentWave == 1 && Screen != null));
        return game;
    }

    /// <summary>Clears the field until a box has fallen, and breaks it.</summary>
    static void ReachCards(TestGame game)
    {
        // The condition does the work itself: whenever it is asked, it strikes down the living
        // enemies and hits the box if one has fallen. The enemies are copied first, so that a kill
        // may change the list during the loop.
        Assert.True(game.RunUntil(static () =>
        {
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
                enemy.TakeDame(1_000_000);
            Scenes.Find<RaduvizoZSkillBox>()?.TakeDamage(1, null);
            return Screen.IsShowingCards;
        }));
    }

    [Fact]
    public void Time_stands_still_under_the_cards_and_a_card_is_taken_once()
    {
        using var game = Start();
        ReachCards(game);
        Assert.Equal(Mode.CARD_CHOOSING, Run.GameState);
        // Both clocks are noted before three seconds pass under the cards. Neither may move, and
        // the request to pause must not replace the state of choosing.
        var (clock, now) = (Screen.Time, Time.Now);
        game.Run(3);
        Run.SetGameState(Mode.PAUSE);
        Assert.Equal((clock, now, Mode.CARD_CHOOSING), (Screen.Time, Time.Now, Run.GameState));
        Assert.Equal(3, Screen.Cards.Select(static card => card.Skill).Distinct().Count());

        var skill = Screen.Cards[0].Skill;
        var before = skill.SkillLevel;
        Screen.OnChooseCard(skill);
        // The same card again, before the game has moved on. The level may rise by one only, not
        // by two.
        Screen.OnChooseCard(skill);
        game.Run(1);
        Assert.Equal((before + 1, false, Mode.PLAYING), (skill.SkillLevel, Screen.IsShowingCards, Run.GameState));
        Assert.Contains($"{before + 1}", Screen.UISkillItems[0].nextLevel.Text);
        Assert.True(game.RunUntil(static () => Run.currentWave == 2, 4));
    }

    [Fact]
    public void A_shot_that_parts_blinks_before_it_does()
    {
        using var game = Start();
        var shot = PoolUtils.Spawn<EBull>("UniXEBullSpread", new(3, 4));
        var seen = shot.Get<SpriteRenderer>();
        List<double> lit = [];
        // Steps until the shot is gone and notes when it was lit. The first flash must come about
        // 0.7 seconds after the spawn, and 6 to 12 steps must be lit; with no flash at all,
        // reading the first entry fails the test.
        for (var begin = Time.Now; shot.Host.Active; game.Step())
            if (seen.OwnLook.Flash > 0)
                lit.Add(Time.Now - begin);
        Assert.InRange(lit[0], 0.65, 0.75);
        Assert.InRange(lit.Count, 6, 12);
    }

    [Fact]
    public void A_card_says_what_it_adds_and_what_it_works_with()
    {
        using var game = Start();
        var host = RaduvizoZCallSkill.instance;
        // Owning the thunder skill is what gives the fire card a partner to show. The passive card
        // beside it has none, so its texts stay empty.
        host.AddSkill(host.activeSkills.Find(static skill => skill is SpreadThunderSkill));
        // Lays out two chosen cards instead of waiting for a draw, so that the expected texts are
        // known.
        Screen.SetCards([host.activeSkills.Find(static skill => skill is FireSpiritSkill), host.passiveSkills.Find(static skill => skill is EnergyRecipeSkill)]);
        game.Run(1);
        Assert.False(Screen.Cards[0].Interactable); // it can only just be read
        game.Run(1);
        Assert.True(Screen.Cards[0].Interactable);
        var (fire, life) = (Screen.Cards[0], Screen.Cards[1]);
        Assert.Matches(@"\+\d+%", fire.gainTxt.Text);
        Assert.Equal((1, LocalizationManager.GetLocalizedValue("run_pair_burn_zap")), (fire.partners.Count(static sign => sign.Host.Active), fire.pairTxt.Text));
        Assert.Equal(("", "", 0), (life.gainTxt.Text, life.pairTxt.Text, life.partners.Count(static sign => sign.Host.Active)));
    }

    [Fact]
    public void What_is_learned_late_is_still_worth_a_card()
    {
        using var game = Start();
        var host = RaduvizoZCallSkill.instance;
        var fire = host.activeSkills.Find(static skill => skill is FireSpiritSkill);
        var (gain, damage) = (Gain(), fire.Data.Damage);
        // Raised while the skill is not yet learned. Both the gain promised on the card and the
        // damage after learning must more than double, so neither may rest on the level at which
        // the run began.
        ShipStatsManager.Instance.Level = 20;
        Assert.True(Gain() > 2 * gain);
        host.AddSkill(fire);
        Assert.True(fire.Data.Damage > 2 * damage);

        int Gain() => CardWorth.GainOf(fire, RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>());
    }

    [Fact]
    public void What_is_on_board_comes_back_sooner_with_a_core_that_is_taken_later()
    {
        using var game = Start();
        ItemManager.isInvi = true;
        var host = RaduvizoZCallSkill.instance;
        var needles = host.activeSkills.Find(static skill => skill is TwinPiercerSkill);
        host.AddSkill(needles);
        // Thrown away, because the needles may already be in flight when it starts, which would
        // make it too short. It ends just as a flight begins, so the next one measures a full
        // interval.
        _ = Pause();
        var before = Pause();
        for (var level = 1; level <= RaduvizoZSkill.MAX_LEVEL; level++)
            host.AddSkill(host.passiveSkills.Find(static skill => skill is ShipCoreSkill));
        // The interval under way when the core was added may still have the old length, so it is
        // not measured either.
        _ = Pause();
        // Fifteen percent shorter, within 0.05 seconds: an interval of 4 seconds has to become
        // 3.35 to 3.45.
        Assert.Equal(0.85 * before, Pause(), 0.05);

        // From one use to the next.
        double Pause()
        {
            Assert.True(game.RunUntil(() => Fly(true), 20));
            var begun = Time.Now;
            // Waits for the needles to vanish and then to return; without the first wait, the same
            // flight would be counted as the next one.
            Assert.True(game.RunUntil(() => Fly(false), 20) && game.RunUntil(() => Fly(true), 20));
            return Time.Now - begun;
        }

        bool Fly(bool flies)
        {
            foreach (var enemy in GameManager.aliveEnemies)
                enemy.SetHp(1e9f); // no cards meanwhile
            // With no needle active, Any is false, so Fly(false) holds before the first use as
            // well.
            return needles.objCon.Data[0].Any(static needle => needle.Tf.Host.Active) == flies;
        }
    }

    [Fact]
    public void A_lucky_enemy_stays_its_time_and_can_be_shot_until_the_last_moment()
    {
        using var game = Start();
        ItemManager.isInvi = true;
        var first = Visit();
        game.Run(4);
        first.enemy.TakeDame(10_000_000);
        Assert.True(game.RunUntil(() => !first.Host.Active && Scenes.Find<ItemRaduvizoZLucky>() != null, 2));
        // The dropped item must be gone before the second visit, or the last search would find
        // this one.
        Assert.True(game.RunUntil(static () => Scenes.Find<ItemRaduvizoZLucky>() == null, 10));
        var next = Visit();
        // The pool hands out the same object, so a wait left from the first visit would now act on
        // the second and send it away too early.
        Assert.Same(first, next);
        game.Run(10); // the first one would be gone by now
        Assert.Equal((true, 0.6f), (next.Host.Active, next.Transform.LocalScale.X));
        // Twelve seconds into its visit it must still take the hit and drop its item.
        game.Run(2);
        next.enemy.TakeDame(10_000_000);
        Assert.True(game.RunUntil(static () => Scenes.Find<ItemRaduvizoZLucky>() != null, 2));

        static RaduvizoZEnemyLucky Visit()
        {
            var lucky = PoolUtils.Spawn<RaduvizoZEnemyLucky>("LuckyEnemyRed", new(0, 4));
            lucky.Come(0);
            // Enough life to outlast the ship's own fire, yet less than the 10,000,000 damage with
            // which the test kills it.
            lucky.enemy.SetHp(1_000_000);
            return lucky;
        }
    }

    [Fact]
    public void The_ship_flashes_with_each_volley()
    {
        using var game = Start();
        var muzzle = RaduvizoZCallSkill.instance.ShipTransformController.muzzle;
        // The flash must come and also fade. The second wait starts only once the first has
        // succeeded.
        Assert.True(game.RunUntil(() => muzzle.Alpha > 0.5f, 2) && game.RunUntil(() => muzzle.Alpha < 0.1f, 1));
    }

    [Fact]
    public void The_menu_asks_before_it_ends_a_run()
    {
        using var game = Start();
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(15), 1);
        Run.SetGameState(Mode.PAUSE);
        game.Settle();
        Assert.False(UIPause.Instance.rtS15AutoInfo.Host.Active); // the run's skills lie there
        game.Press(UIPause.Instance.btnMenu);
        game.Settle();
        game.Press(DialogConfirm.Instance.NoButton);
        game.Settle();
        // Declining leaves the pause as it was: the window is open and time stands still.
        Assert.Equal((true, 0f), (UIPause.hasInstance, Time.Scale));
        game.Press(UIPause.Instance.btnMenu);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.True(game.RunUntil(static () => Run.GameState != Mode.PAUSE && !UIPause.hasInstance && GameManager.state != GameManager.State.Playing, 5));
    }

    [Fact]
    public void The_back_key_pauses_whatever_ended_the_last_pause_and_leaves_the_result()
    {
        using var game = Start();
        ReachCards(game);
        Screen.OnChooseCard(Screen.Cards[0].Skill);
        game.Run(1);
        // The first round follows a choice of cards, the second a pause ended with the resume
        // button. The back key must work after both.
        for (var i = 0; i < 2; i++)
        {
            game.PressBack();
            game.Settle();
            Assert.Equal((true, 0f), (UIPause.hasInstance, Time.Scale));
            game.Press(UIPause.Instance.btnResume);
            game.Settle();
            Assert.Equal((false, 1f), (UIPause.hasInstance, Time.Scale));
        }
        // A record above the wave reached in this run, so the result has to show 9 and not the
        // current wave.
        Run.SetHighestWave(9, 0);
        Player.Instance.Die(true, "test");
        // The back key is pressed only once the result accepts it, and must then lead home.
        Assert.True(game.RunUntil(static () => EventBackButton.endGameSuccess));
        Assert.Equal("Best: 9", Scenes.Find<UIRaduvizoZEndgame>().txtBelow.Text);
        game.PressBack();
        Assert.Equal("RaduvizoZHome", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void The_result_tells_what_each_card_dealt_and_one_press_leads_to_the_next_planet()
    {
        using var game = Start();
        var ship = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        var fire = ship.ActiveSkills.First(static skill => skill is FireSpiritSkill);
        ship.AddSkill(fire);
        ItemManager.isInvi = true;
        // Both the weapon and the card must have dealt damage, since the result is expected to
        // show two percentages, one for each.
        Assert.True(game.RunUntil(() => ship.Weapon.Dealt > 0 && fire.Dealt > 0, 60));
        // Jumps to the last wave, so that the win does not have to be played out.
        Screen.Wave = RaduvizoZ.CONSTANTS.WAVE_MAX;
        GameManager.Instance.Win();
        Assert.True(game.RunUntil(static () => Scenes.Find<UIRaduvizoZEndgame>() is { ui.Active: true }));
        var result = Scenes.Find<UIRaduvizoZEndgame>();
        Assert.Equal(2, result.frame.Host.AllInChildren<Label>().Count(static label => label.Text.EndsWith('%')));
        Assert.True(result.btnOn.Host.InChildren<PriceTag>() is { amount.Text: "1" } price && price.icon.Shows("x-energy"));
        game.Press(result.btnOn);
        Assert.True(game.RunUntil(static () => Run is { CurrentChapter: 1, currentWave: 1 } && Screen != null && GameManager.isPlaying));
        // Starting the next planet costs the one energy shown on the button, which brings five
        // down to four.
        Assert.Equal(4, Run.XEnergy);
    }

    /// <summary>By a hit, by leaving, and by both at once.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_run_has_one_result_and_pays_once(int deaths)
    {
        using var game = Start();
        // With two deaths, the second comes before the game has taken a step, while the first is
        // still being handled.
        for (var i = 0; i < deaths; i++)
            Player.Instance.Die(true, "RaduvizoZ Quit");
        Assert.True(game.RunUntil(static () => Run.GameState == Mode.WAIT_WIN));
        game.Run(3);
        // Who falls in the first wave has beaten none, so the record stays at 0, though 14 coins
        // are paid.
        Assert.Equal((14, 0), (Run.XCoin, Run.GetHighestWave(0)));
        // Ending the run once more must not pay again.
        Run.EndGame(false);
        Assert.Equal(14, Run.XCoin);
        // Leaving for another scene must clear the run: its state, its damage bonus, its level and
        // the posts its parts had published.
        Scenes.Load("Gallery");
        game.Run(1);
        Assert.Equal((Mode.NONE, 0f, ItemManager.PlayerLevel), (Run.GameState, ShipStatsManager.Instance.BonusDamage, GameManager.levelScene));
        Assert.Empty(RaduvizoZEvent.Posts);
    }

    /// <summary>Who closes the window is paid; who is killed gets his energy back. Never both, never neither.</summary>
    [Theory]
    [InlineData(false, 4, 14)]
    [InlineData(true, 5, 0)]
    public void A_run_that_is_cut_off_is_paid_or_given_back(bool isKilled, int energy, int coins)
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        // Play is called directly and not through Start, because here the energy has to be taken.
        // It goes from 5 to 4, and only a kill gives it back.
        Assert.True(Run.Play(0));
        Assert.True(game.RunUntil(static () => Run.currentWave == 1));
        game.Run(1);
        game.Restart(isKilled);
        RaduvizoZManager.CheckingCurrentSeason();
        Assert.Equal((energy, coins), (Run.XEnergy, Run.XCoin));
    }

    [Fact]
    public void Letters_that_a_run_has_brought_do_not_cover_how_it_ended()
    {
        using var game = Start();
        DecodeData.Set(GAMESTATE.LEVEL, EventController.FirstLevel);
        ItemManager.isCurrentEvent = true;
        Player.Instance.Die(true, "test");
        Assert.True(game.RunUntil(static () => ToastManager.Instance.isShowing, 20));
        // Gives the toast time to slide in before its place is compared with the title.
        game.Run(0.5);
        Assert.False(Tests.PageText.IsUnderToast(Scenes.Find<UIRaduvizoZEndgame>().frame.title));
    }

    /// <summary>Some seconds lie between the last shot and the result.</summary>
    [Theory]
    [InlineData(true, 32)]
    [InlineData(false, 31)]
    public void Who_closes_the_window_before_the_result_keeps_what_he_has_reached(bool isWon, int wave)
    {
        using var game = Start();
        // Dying in the last wave counts the one before it, 31; winning counts the last one itself,
        // 32.
        Screen.Wave = RaduvizoZ.CONSTANTS.WAVE_MAX;
        if (isWon)
            GameManager.state = GameManager.State.WaitWin;
        else
            Player.Instance.Die(true, "test");
        game.Run(0.5f);
        // Makes sure that the result has not come yet; otherwise the restart would not test the
        // gap before it.
        Assert.NotEqual(Mode.WAIT_WIN, Run.GameState);
        game.Restart();
        RaduvizoZManager.CheckingCurrentSeason();
        Assert.Equal((wave, true), (Run.GetHighestWave(0), Run.XCoin > 0));
    }
}
