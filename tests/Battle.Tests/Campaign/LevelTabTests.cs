/*
 * Covers the way from the level map into bosses and endless runs: which tabs open at which level,
 * what becomes of a saved run, when energy is asked for, and how the ranking compares players. The
 * first two tests build a ChoselevelManager by hand with Tabs, while the others run without it,
 * one of them in the loaded ChoseLevel scene. Saved values are written before the click that reads
 * them, and the queued scene or the popup that appears tells the outcome.
 */
namespace Torvane;

/// <summary>The tabs that stand in the world.</summary>
public class LevelTabTests
{
    static ChoselevelManager Tabs()
    {
        var tabs = new ChoselevelManager
        {
            groupCampaign = new("Campaign"), groupBoss = new("Boss"), groupEndless = new("Endless"),
            btnCampaign = Button(), btnBoss = Button(), btnEndless = Button(), startEndless = Button(),
        };
        // The groups and buttons are placed under one object together with the manager, so that
        // they live in the scene and their Active state can be read.
        new SceneObject("Tabs") { tabs, tabs.groupCampaign, tabs.groupBoss, tabs.groupEndless, tabs.btnCampaign.Host, tabs.btnBoss.Host, tabs.btnEndless.Host, tabs.startEndless.Host }.Place();
        return tabs;

        static EventClickButton Button()
        {
            var button = new EventClickButton();
            // The two pictures differ, null and white, so the renderer shows which of them the
            // button has taken.
            _ = new SceneObject("Button") { button, new SpriteRenderer(), new ImageChange { listSprite = [null, Picture.White] } };
            return button;
        }
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void Bosses_and_endless_runs_open_after_the_first_levels(int level, bool isOpen)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        var tabs = Tabs();
        game.Run(2.1);
        tabs.btnBoss.OnClickButton();
        Assert.Equal((isOpen, !isOpen), (tabs.groupBoss.Active, tabs.groupCampaign.Active));
        Assert.Equal(isOpen ? Picture.White : null, tabs.btnBoss.Get<SpriteRenderer>().Picture);
        tabs.startEndless.OnClickButton();
        Assert.Equal(isOpen ? "LoadingEndLess" : null, WaitScene.Instance.nameSceneNext);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_saved_run_goes_on_or_is_given_up(bool isContinued, int saved)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 10);
        WKEncryptedData.SetInt("SaveGameNew", 1);
        var tabs = Tabs();
        game.Step();
        tabs.HandleEventManagerOnClickOffline();
        game.Settle();
        // Both answers lead into the endless scene. Yes keeps SaveGameNew at 1, while No sets it
        // to 0 and raises DialogItemManager.check.
        game.Press(isContinued ? DialogConfirm.Instance.YesButton : DialogConfirm.Instance.NoButton);
        Assert.Equal((saved, !isContinued), (WKEncryptedData.GetInt("SaveGameNew"), DialogItemManager.check));
        Assert.Equal("LoadingEndLess", WaitScene.Instance.nameSceneNext);
    }

    [Theory]
    [InlineData(5, 0, true), InlineData(4, 0, false), InlineData(0, 1, true)]
    public void An_endless_run_asks_for_no_more_energy_than_it_costs(int energy, int saved, bool isLetIn)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("ChoseLevel");
        game.Step(2);
        // Written once the scene is loaded and has run, so that the click meets exactly this
        // energy.
        DecodeData.Set(GAMESTATE.Energy_Time, energy);
        WKEncryptedData.SetInt("SaveGameNew", saved);
        WKEncryptedData.SetInt("SaveLife", 2);
        UIChooseLevel.instance.ClickPlayEndless();
        Assert.Equal(isLetIn, UICustomItem.hasInstance);
    }

    [Theory]
    [InlineData(30, true), InlineData(3, false)]
    public void The_best_of_endless_flights_count_in_the_same_points_as_the_player(int stages, bool isAmongThem)
    {
        using var game = new TestGame();
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        // Starts at one, so 30 stages save 29 milestones and 3 stages save two; just the longer
        // flight gets the player into the ranking.
        for (var stage = 1; stage < stages; stage++)
            EndlessLevelGenerator.SaveMileStone();
        EndlessLevelGenerator.SaveHighestWave(200);
        ControllerEndLess.Show();
        Assert.True(game.RunUntil(static () => ControllerEndLess.hasInstance, 5));
        Assert.Equal(isAmongThem, GAMESTATE.ENDLESS.Any(static row => row.id == GAMESTATE.user_id));
        Assert.InRange(GAMESTATE.ENDLESS[0].hightWave, 1000, EndlessLevelGenerator.GetTotalPoints(EndlessStage.All.Length + 1));
    }
}
