using Torvane.Tests;

namespace Torvane;

public class BattleGoldTests
{
    [Fact]
    public void Levels_bosses_and_endless_runs_have_their_worth()
    {
        using var game = new TestGame();
        var gold = new EndGameGoldManager();
        Table.Check(
            ("level 0", 1000, gold.LevelToGoldReward(0, 0, 0)),
            ("level 10", 2000, gold.LevelToGoldReward(10, 0, 1)),
            ("level 10, crazy", 3000, gold.LevelToGoldReward(10, 2, 1)),
            ("level 10 again", 200, gold.LevelToGoldReward(10, 0, 10)),
            ("the steps join", (3000, 3000, 5000, 5000, 6300, 6300), (gold.LevelToGoldReward(20, 0, 0), gold.LevelToGoldReward(21, 0, 0),
                gold.LevelToGoldReward(60, 0, 0), gold.LevelToGoldReward(61, 0, 0), gold.LevelToGoldReward(100, 0, 0), gold.LevelToGoldReward(101, 0, 0))),
            ("level 45, hard", 5250, gold.LevelToGoldReward(45, 1, 0)),
            ("the fifth boss", 700, gold.LevelBossToGoldReward(5, 0, 0)),
            ("the sixteenth boss", 1500, gold.LevelBossToGoldReward(16, 0, 0)),
            ("a boss level", 3700, gold.TotalCampainGoldReward(20, 0, 1)),
            ("no boss", 0, gold.CampainGoldBossReward(21, 1)),
            ("an endless run of one wave", 0, gold.EndlessWaveGoldReward(1)),
            ("of three", 20, gold.EndlessWaveGoldReward(3)));

        PilotManager.pilotIndex[10] = 10;
        // 3000 and 700, each with a tenth more; the boss twice, and all of it once more.
        Assert.Equal(4561, gold.TotalCampainGoldReward(20, 0, 1));
    }

    [Fact]
    public void A_boss_pays_more_by_rank_and_monthly_pack_wherever_he_is_fought()
    {
        using var game = Battle(20, 20);
        var gold = new EndGameGoldManager();
        (int Level, int Alone, int Endless) Pay() =>
            (GameManager.Instance.GoldOfWin(false), GameManager.Instance.GoldOfBoss(5, 1, 1), gold.EndlessGoldBossReward([new() { level = 20 }]));
        ItemManager.vip = 3;
        Assert.Equal((3700, 700, 70), Pay());
        ItemManager.vip = 4;
        Assert.Equal((4400, 1400, 140), Pay());
        WKEncryptedData.SetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + 0, 1);
        Assert.Equal((4840, 1540, 140), Pay());
    }

    static TestGame Battle(int level, int reached)
    {
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, reached);
        WKEncryptedData.SetInt("DayTotalPlay", 5); // beginners see offers first
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Step(2);
        GameManager.levelScene = level;
        return game;
    }

    [Theory]
    [InlineData(9, 9, 0, 0, 1900)]     // the first win
    [InlineData(9, 12, 0, 0, 190)]     // a replay
    [InlineData(9, 9, 1, 0, 3800)]     // doubled
    [InlineData(9, 9, 1, 1, 3800)]     // doubled, and not a fifth more as well
    [InlineData(9, 9, 0, 1, 2280)]
    [InlineData(8, 8, 0, 0, 1800 + 400)]
    public void A_victory_pays_what_it_shows(int level, int reached, int doubled, int subscribed, int expected)
    {
        using var game = Battle(level, reached);
        WKEncryptedData.SetInt("x2Gold", doubled);
        WKEncryptedData.SetInt("Golden_Subscription", subscribed);
        var before = DecodeData.Get(GAMESTATE.GOLD);
        GameManager.state = GameManager.State.WaitWin;
        Assert.True(game.RunUntil(() => UIGameplay.instance.dialogWin.Active));
        Assert.Equal(expected, GameManager.goldMake);
        Assert.Equal(expected, DecodeData.Get(GAMESTATE.GOLD) - before);
    }

    [Theory]
    [InlineData(1, 0, 0, 0)]
    [InlineData(7, 0, 0, 114)]
    [InlineData(7, 1, 1, 273)] // a defeat has both
    public void A_defeat_pays_what_it_shows(int wave, int doubled, int subscribed, int expected)
    {
        using var game = Battle(9, 9);
        WKEncryptedData.SetInt("x2Gold", doubled);
        WKEncryptedData.SetInt("Golden_Subscription", subscribed);
        LevelManager.Instance.coutWave = wave;
        var before = DecodeData.Get(GAMESTATE.GOLD);
        GameManager.Instance.ShowLose();
        GameManager.Instance.ShowLose();
        Assert.Equal(expected, GameManager.goldMake);
        Assert.Equal(expected, DecodeData.Get(GAMESTATE.GOLD) - before);
    }

    [Fact]
    public void A_first_win_opens_the_next_level_and_a_harder_one_raises_the_stars()
    {
        using var game = Battle(9, 9);
        GameManager.Instance.ShowWin();
        Assert.Equal(10, DecodeData.Get(GAMESTATE.LEVEL));
        Assert.Equal(1, DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + 9));

        foreach (var (difficulty, stars) in new[] { (0, 1), (1, 2), (2, 3), (2, 3) })
        {
            UIGameplay.instance.dialogWin.SetActive(false);
            GameManager.difficultLevelCampaign = difficulty;
            GameManager.Instance.ShowWin();
            Assert.Equal(stars, DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + 9));
        }
        Assert.Equal(10, DecodeData.Get(GAMESTATE.LEVEL));
    }

    [Fact]
    public void An_early_boss_won_again_keeps_the_later_ones()
    {
        using var game = Battle(4, 13);
        WKEncryptedData.SetInt("LevelBoss", 12);
        GameManager.Instance.ShowWin();
        Assert.Equal(12, WKEncryptedData.GetInt("LevelBoss"));
    }

    [Fact]
    public void Ships_learn_by_the_time_they_were_flown_once_a_battle()
    {
        using var game = Battle(9, 5);
        var battle = GameManager.Instance;
        LevelManager.Instance.coutWave = 9;
        battle.waveShipPlay[2] = 9;
        (battle.timeShipPlay[0], battle.timeShipPlay[1], battle.timeShipPlay[2]) = (900, 9, 650);
        battle.playTime = 0;
        battle.SetExpByTimePlay();
        battle.SetExpByTimePlay();
        int Learned(int ship) => DecodeData.Get("ExExpShip" + ship);
        // Ship 3 came in the last wave; what is left of a beginner's forty goes to ship 1.
        Assert.Equal((24, 0, 16), (Learned(1), Learned(2), Learned(3)));
    }

    /// <summary>As who leaves it by the pause.</summary>
    [Fact]
    public void Who_closes_the_game_in_a_battle_keeps_its_experience()
    {
        using var game = Battle(9, 9);
        (GameManager.Instance.timeShipPlay[0], GameManager.Instance.playTime) = (70, 0);
        GameManager.state = GameManager.State.GameOver; // he may still be offered a revive
        game.Restart();
        Assert.Equal(7, DecodeData.Get("ExExpShip1"));
    }

    [Fact]
    public void A_monthly_pack_teaches_more_in_a_short_battle_too()
    {
        using var game = Battle(9, 9);
        WKEncryptedData.SetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + 0, 1);
        (GameManager.Instance.timeShipPlay[0], GameManager.Instance.playTime) = (70, 0);
        GameManager.Instance.SetExpByTimePlay();
        Assert.Equal(8, DecodeData.Get("ExExpShip1"));
    }
}
