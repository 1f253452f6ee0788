/*
 * Checks that the static choices made for one battle do not leak into the next scene, while those
 * meant for the next battle survive. Fly starts the mission of a ship, and the tests then leave it
 * by loading a scene, beginning another mission, ending a trial or replaying. Carried reads the
 * choices as one tuple, to be compared with nothing, in which the level has gone back to the one
 * reached.
 */
namespace Torvane;

/// <summary>What a battle was chosen with is gone with it, in whatever way it is left.</summary>
public class SortieTests
{
    const int Reached = 40;

    static readonly (int, int, int, int, int, bool, bool, bool, float) nothing = (Reached, 0, 0, 0, 0, false, false, false, 0);

    /// <summary>
    /// Has to keep the same order as the tuple above, since the values are compared by position.
    /// </summary>
    static (int, int, int, int, int, bool, bool, bool, float) Carried =>
        (GameManager.levelScene, GameManager.difficultLevelCampaign, ItemManager.startShip, ItemManager.shipTryNow, ItemManager.levelSpecial, ItemManager.isSpecialMode, ItemManager.activeBoom, ItemManager.isPause, ItemManager.maxTimeFuel);

    [Theory]
    [InlineData("Home")]
    [InlineData("ChoseLevel")]
    [InlineData("Upgrade")]
    [InlineData("Loading")]
    public void Nothing_of_a_battle_comes_along(string next)
    {
        // Fly has already turned the special mode on. The line below sets further choices away
        // from their defaults, so that clearing them can be seen.
        using var game = Fly();
        (GameManager.difficultLevelCampaign, ItemManager.shipTryNow, ItemManager.activeBoom, ItemManager.isPause, ItemManager.maxTimeFuel) = (2, 4, true, true, 60);
        game.Load(next);
        Assert.Equal(nothing, Carried);
    }

    [Fact]
    public void What_is_chosen_from_the_result_of_a_battle_is_for_the_next_one()
    {
        using var game = Fly();
        Missions.Begin(3, isDrone: false, skin: 0);
        // Chosen after Begin and before the scene loads, so it belongs to the new mission and must
        // outlive the end of the old one.
        ItemManager.activeBoom = true;
        // The old battle runs in the same scene, so only the mode with ship 3 tells that the new
        // one has begun. While loading there may be no manager, hence the check for an instance
        // first.
        Assert.True(game.RunUntil(static () => Scenes.Current == "Level" && GameManager.hasInstance && GameManager.Instance.Mode is MissionMode { Ship: 3 }, 12));
        Assert.True(ItemManager.activeBoom);
    }

    [Fact]
    public void The_hangar_opens_on_what_was_tried_and_no_battle_is_lent_it()
    {
        using var game = Fly();
        GameManager.levelScene = 0;
        (ItemManager.shipTryNow, ItemManager.skinTryNow, ItemManager.wingTryNow, ItemManager.activeInvi) = (4, 2, 3, true);
        ItemManager.EndTryNow();
        // Ship and skin stay for the hangar to open on, while the wing and the shield are cleared
        // at once.
        Assert.Equal((4, 2, 0, false), (ItemManager.shipTryNow, ItemManager.skinTryNow, ItemManager.wingTryNow, ItemManager.activeInvi));
        game.Load("Upgrade");
        game.Step(2);
        // The hangar picks up ship 4 and sets the trial back to 0, so that no later battle gets
        // it.
        Assert.Equal((4, 0), (IconPickUpgrade.instance.index, ItemManager.shipTryNow));
    }

    [Fact]
    public void The_same_boss_comes_again()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, Reached);
        (GameManager.levelScene, GameManager.difficultLevelBoss) = (20, 2);
        game.Load("BossCampaign");
        game.Step(2);
        ItemManager.activeBoom = true;
        UIGameplay.instance.ClickReplayLose();
        // A replay keeps the level and its difficulty but not the bomb, which was chosen for the
        // lost battle only.
        Assert.Equal((20, 2, false), (GameManager.levelScene, GameManager.difficultLevelBoss, ItemManager.activeBoom));
    }

    /// <summary>The mission of a ship.</summary>
    static TestGame Fly()
    {
        var game = new TestGame();
        GAMESTATE.countLoading = 1;
        DecodeData.Set(GAMESTATE.LEVEL, Reached);
        (GameManager.levelScene, ItemManager.isSpecialMode, ItemManager.levelSpecial) = (Missions.LevelOf(2, isDrone: false), true, 2);
        game.Load("Level");
        game.Step(2);
        // Makes sure the tests leave a real mission; from an ordinary battle they would prove
        // less.
        Assert.IsType<MissionMode>(GameManager.Instance.Mode);
        return game;
    }
}
