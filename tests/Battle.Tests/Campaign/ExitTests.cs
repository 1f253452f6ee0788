/*
 * Loads a battle, presses one of the buttons that lead out of it and reads from WaitScene which
 * scene is queued. No frame is run between the click and the assertions, so a click has to have
 * set level, difficulty and next scene by the time it returns. Much of that state is static, so a
 * test keeps its game in a using declaration until its assertions are done.
 */
namespace Torvane;

/// <summary>Where each way out of a battle leads.</summary>
public class ExitTests
{
    static UIGameplay Screen => UIGameplay.instance;

    static string Next => WaitScene.Instance.nameSceneNext;

    static TestGame Battle(Action<GameManager> ofMode = null)
    {
        var game = TestBattle.Load();
        ofMode?.Invoke(GameManager.Instance);
        return game;
    }

    [Fact]
    public void The_next_level_follows_a_win()
    {
        using var game = Battle();
        // Starts at 2 so that the expected 0 shows a reset and not merely a default value.
        GameManager.difficultLevelCampaign = 2;
        Screen.ClickNextLevel();
        Assert.Equal((2, 0, "ChoseLevel"), (GameManager.levelScene, GameManager.difficultLevelCampaign, Next));
    }

    [Fact]
    public void Nothing_follows_the_last_level()
    {
        using var game = Battle();
        GameManager.levelScene = SyncDataUtil.MAX_LEVEL;
        Screen.ClickNextLevel();
        Assert.Equal((SyncDataUtil.MAX_LEVEL, "Home"), (GameManager.levelScene, Next));
    }

    [Fact]
    public void Hero_modes_come_back_to_their_own_map()
    {
        using var game = Battle(battle => battle.Mode = BattleMode.Of(GamePlayMode.Terra));
        Screen.ClickNextLevel();
        Assert.True(ItemManager.isGoHeroMode);
        Assert.Equal((1, "ChoseLevel"), (GameManager.levelScene, Next));
    }

    [Theory]
    [InlineData(4, "LoadingMiniBoss", false)]
    [InlineData(10, "LoadingMiniBoss", true)]
    public void A_boss_is_fought_again_only_for_energy(int energy, string scene, bool isFought)
    {
        // With 4 energy nothing is queued and the 4 remain; with 10 the scene is queued and 0
        // remain, so the rematch has spent all ten.
        using var game = Battle(battle => battle.Mode = BattleMode.Of(GamePlayMode.MiniBoss));
        DecodeData.Set(GAMESTATE.Energy_Time, energy);
        Screen.ClickReplayLose();
        Assert.Equal(isFought ? scene : null, Next);
        Assert.Equal(isFought ? 0 : energy, ItemManager.GetPVPEnergy());
    }

    [Fact]
    public void A_trial_leads_back_to_the_hangar()
    {
        using var game = Battle(static battle => battle.Mode = new TrialMode());
        Screen.ClickReplayWin();
        Assert.Equal("Upgrade", Next);
    }

    [Theory]
    [InlineData(PVPType.PVPArena, "ArenaHome")]
    [InlineData(PVPType.PVP1vs1ClanTour, "Home")] // where the player was
    [InlineData(PVPType.PvP1vs1, "EndLessChose")]
    public void Matches_lead_back_to_where_they_were_made(PVPType type, string home)
    {
        using var game = Battle();
        UIGameplay.LoadPvPHome(new() { pvpType = type });
        Assert.Equal(home, Next);
    }
}
