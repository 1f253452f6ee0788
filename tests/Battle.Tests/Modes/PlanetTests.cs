/*
 * Plays the daily challenge as a player would and checks what it costs, what it pays and what it
 * remembers. Game furnishes a fresh player, Fly goes from the planet screen through its popup into
 * the battle, and End closes that battle at a chosen stage and wave without flying it. What is
 * paid and recorded is then read from the save or from the result dialog. Turns, stars and records
 * belong to the save, so each test begins with a game of its own. The last tests need no flight
 * and look at the record, the chest and the wave tables directly.
 */
namespace Torvane;

/// <summary>The daily challenge from its screen to its reward.</summary>
public class PlanetTests
{
    static TestGame Game(int level = 30)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        ItemManager.SetPVPEnergy(20);
        return game;
    }

    /// <summary>
    /// Begins at the planet screen wherever the game stands, and returns a few frames into the
    /// battle. With forVideo it goes by the video button, which is the way in once the turn of the
    /// day is spent.
    /// </summary>
    static void Fly(TestGame game, int planet, bool forVideo = false)
    {
        game.Load("DailyChallenge");
        game.Settle();
        game.Press(UIDailyChallengeCard(planet));
        game.Settle();
        if (forVideo)
        {
            game.Press(UIChallengePlanet.Instance.btnVideo);
            game.Watch();
        }
        else
            game.Press(UIChallengePlanet.Instance.btnPlay);
        // Waits twice, because the popup has to be gone as soon as the planet screen is left, not
        // only when the battle stands.
        Assert.True(game.RunUntil(static () => Scenes.Current != "DailyChallenge", 20));
        Assert.False(UIChallengePlanet.hasInstance, "The popup comes along.");
        Assert.True(game.RunUntil(static () => Scenes.Current == "LevelDailyChalenge", 20));
        game.Step(3);
    }

    static PictureCard UIDailyChallengeCard(int planet) => Scenes.Find<UIDailyChallenge>().cards[planet];

    /// <summary>
    /// Stage and wave are set before the result is shown, since the reward and the record are
    /// worked out from them.
    /// </summary>
    static void End(TestGame game, bool isWin, int stage, int wave)
    {
        (LevelManager.dailyChStage, LevelManager.dailyChWave) = (stage, wave);
        if (isWin)
            GameManager.Instance.ShowWin();
        else
            GameManager.Instance.ShowLose();
        game.Run(2);
    }

    [Fact]
    public void A_flight_takes_the_turn_of_the_day_and_pays_each_stage_that_was_reached()
    {
        using var game = Game();
        // Energy is read before the flight, because the start takes it. Gold and crystals are read
        // after the start, so that only the result can account for the 500 and the 1.
        var energy = ItemManager.GetPVPEnergy();
        Fly(game, 0);
        Assert.Equal((TypeChallenge.Crystal, 2, energy - ItemManager.costEnergyCampaign),
            (ItemManager.typeChallenge, PlayerController.Instance.typeBull + 1, ItemManager.GetPVPEnergy()));
        var (gold, crystals) = (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));
        End(game, isWin: false, 1, 2);
        Assert.Equal((gold + 500, crystals + 1), (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.True(QuestTrack.Daily.IsDone((int)NewDailyQuestID.PLAY_EVENT));
        var result = UIGameplay.instance.dialogLose.Get<UiEndGameDailyChalenge>();
        Assert.Equal(LocalizationManager.GetLocalizedValue("txt_new_record"), result.frame.title.Text); // a first flight is never a defeat
        game.Press(result.btnOn);
        Assert.True(game.RunUntil(static () => Scenes.Current == "DailyChallenge", 20));
        game.Run(1);

        // Today only a video leads there again.
        game.Settle();
        game.Press(UIDailyChallengeCard(0));
        game.Settle();
        Assert.True(UIChallengePlanet.hasInstance);
        Assert.False(UIChallengePlanet.Instance.btnPlay.Interactable);
        game.PressBack();
        game.Settle();
        Fly(game, 0, forVideo: true);
        End(game, isWin: true, 4, 4);
        // Both flights gave a star, the lost one as well as the won one, which makes 2.
        Assert.Equal((2, 6), (NewbieEventManager.GetStarDC(), NewbieEventManager.GetBestWaveDC(0)));
    }

    [Fact]
    public void A_video_leads_to_its_planet_though_the_popup_has_gone_with_the_day()
    {
        using var game = Game();
        UIChallengePlanet.Show(0);
        game.Settle();
        // The popup is hidden after the press and before the video ends, so what follows the video
        // must not lean on the popup.
        game.Press(UIChallengePlanet.Instance.btnVideo);
        game.Settle();
        UIChallengePlanet.Instance.Hide();
        game.Watch();
        Assert.True(WaitScene.IsLeaving);
    }

    /// <summary>
    /// On the same day the spent turn is given back. On the next day the count has already been
    /// cleared, and giving back must leave it at 0 instead of going below.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_flight_that_the_program_did_not_survive_comes_back_once(bool isNextDay)
    {
        using var game = Game();
        Fly(game, 0);
        Assert.False(UIDailyChallenge.HasTurn(0));
        WKEncryptedData.Leave();
        game.Restart(isKilled: true);
        if (isNextDay)
            NewbieEventManager.SetPlayTurnDC(0, 0);
        game.Load("DailyChallenge");
        game.Run(1);
        Assert.Equal(0, NewbieEventManager.GetPlayTurnDC(0));
    }

    [Fact]
    public void What_was_caught_on_the_way_is_in_the_result()
    {
        // The same end as in the first test pays 500 gold and 1 crystal. With what was caught on
        // the way that becomes 500 + 30 = 530 gold and 1 + 2 = 3 crystals; the two entries in
        // stonesTaken show as x2 and the event stones as x4.
        using var game = Game();
        Fly(game, 0);
        (ItemManager.totalReward, ItemManager.totalRewardGold) = (2, 30);
        GameManager.Instance.stonesTaken.AddRange([3, 3]);
        GameManager.Instance.eventStones = 4;
        End(game, isWin: false, 1, 2);
        var cells = UIGameplay.instance.dialogLose.Get<UiEndGameDailyChalenge>().rewards.Host.AllInChildren<ItemCell>();
        Assert.Equal(["+530", "x3", "x2", "x4"], cells.Select(static cell => cell.amount.Text));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_result_tells_when_the_time_ran_out(bool isLate)
    {
        using var game = Game();
        Fly(game, 0);
        // The result takes the time as run out when the jumped wave is the present one. The other
        // case makes sure that the words are missing otherwise.
        if (isLate)
            LevelManager.Instance.dailyChJumpedWave = LevelManager.Instance.waveIndex;
        End(game, isWin: false, 1, 2);
        var said = UIGameplay.instance.dialogLose.Get<UiEndGameDailyChalenge>().txtBelow.Text;
        Assert.Equal(isLate, said.Contains(LocalizationManager.GetLocalizedValue("txt_end_time")));
    }

    /// <summary>
    /// Stage counts before wave, and wave before time. So 1-5 in 10 seconds loses to 2-4 in 100,
    /// while 2-5 wins though it took 300.
    /// </summary>
    [Theory]
    [InlineData(2, 4, 90, true, 2, 4, 90)]  // as far in less time
    [InlineData(2, 4, 110, false, 2, 4, 100)]
    [InlineData(2, 5, 300, true, 2, 5, 300)]
    [InlineData(1, 5, 10, false, 2, 4, 100)]
    [InlineData(3, 1, 300, true, 3, 1, 300)]
    public void The_record_is_the_furthest_run_and_then_the_fastest(int stage, int wave, int seconds, bool isNew, int bestStage, int bestWave, int bestTime)
    {
        using var game = Game();
        Assert.True(UiEndGameDailyChalenge.TakeRecord(1, 2, 4, 100));
        Assert.Equal(isNew, UiEndGameDailyChalenge.TakeRecord(1, stage, wave, seconds));
        Assert.Equal((bestStage, bestWave, bestTime),
            (NewbieEventManager.GetBestStageDC(1), NewbieEventManager.GetBestWaveDC(1), NewbieEventManager.GetBestTimeDC(1)));
    }

    [Fact]
    public void Six_flights_bring_one_chest()
    {
        using var game = Game();
        // SetStarDC adds to the count and does not replace it, so five calls make 5 stars, one
        // short of the chest.
        for (var i = 0; i < 5; i++)
            NewbieEventManager.SetStarDC(1);
        Assert.False(UIDailyChallenge.CheckRewardStar());
        NewbieEventManager.SetStarDC(1);
        // Asking also takes the chest: the first call finds six stars and answers true, the second
        // finds them spent. The order of the two calls matters.
        Assert.Equal((true, false), (UIDailyChallenge.CheckRewardStar(), UIDailyChallenge.CheckRewardStar()));
    }

    [Fact]
    public void Every_wave_that_can_be_drawn_has_enemies_and_comes_only_once()
    {
        using var game = Game();
        // Shared by all planets, so a wave drawn on one may not turn up on another, nor twice
        // within its own list.
        var seen = new HashSet<string>();
        foreach (var planet in DailyChallengeSO.instance.types.Values)
        {
            Assert.Equal((25, 25, 6), (planet.waveHp.Length, planet.stages.Sum(static stage => stage.waves.Length), planet.rewards.Length));
            Assert.Equal([false, false, true, true, true], planet.stages.Select(static stage => stage.canShield));
            foreach (var waves in planet.stages.Select(static stage => stage.waves))
                for (var wave = 0; wave < waves.Length; wave++)
                {
                    // The last wave of a stage is the boss. In a stage of 5 waves it has 10
                    // different bosses to draw from, and each of the 4 before it has 2 variants.
                    // Bosses need only exist as content; the rule of coming once is for the other
                    // waves.
                    var isBoss = wave == waves.Length - 1;
                    Assert.Equal(isBoss ? 2 * waves.Length : 2, waves[wave].variants.Distinct().Count());
                    foreach (var variant in waves[wave].variants)
                        Assert.True(isBoss
                            ? Content.Exists(LevelManager.Bosses + variant)
                            : seen.Add(variant) && SpawnEnemy.loadData("Level" + variant).AsArray().Count > 0,
                            variant);
                }
        }
    }
}
