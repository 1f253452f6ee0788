/*
 * Tests the ways back out of screens, popups and battles, as well as the pause that comes when the
 * window loses the player. Back builds an almost empty scene with one back button of a given type,
 * and the tests call its handler directly and read which scene is to come next. The battle tests
 * load a real level and go through the keys or the window's events instead. Each test makes its
 * own game, but flags such as those of ItemManager are static, so a test that sets them in turn
 * also clears them.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

public class BackKeyTests
{
    static EventBackButton Back(TestGame game, int type)
    {
        game.Load("Test/Empty");
        var back = new EventBackButton { type = type };
        _ = new SceneObject("Back") { back }.Place();
        return back;
    }

    [Theory]
    [InlineData(EventBackButton.Hangar, "Home")]
    [InlineData(EventBackButton.LevelSelect, "Home")]
    [InlineData(EventBackButton.Tournament, "ChoseLevel")]
    [InlineData(EventBackButton.Arena, "ArenaHome")]
    [InlineData(EventBackButton.ArenaEntry, "EndLessChose")]
    [InlineData(EventBackButton.ClanChat, "ClanHome")]
    [InlineData(EventBackButton.SecondaryScreen, "Home")]
    [InlineData(EventBackButton.RaduvizoZ, "Home")]
    [InlineData(EventBackButton.Nowhere, null)]
    [InlineData(27, null)]
    public void Each_screen_leads_back_to_its_own_once_its_popups_are_closed(int type, string expected)
    {
        using var game = new TestGame();
        var back = Back(game, type);
        DialogConfirm.Show("Over the screen");
        game.Settle();
        // The first click is spent on the popup, so no next scene may be set yet. Only the second
        // one leaves the screen, for instance from Arena to ArenaHome.
        back.HandlerClick();
        Assert.Null(WaitScene.Instance.nameSceneNext);
        game.Settle();
        Assert.Empty(PopupManager.Instance.popupStacks);
        back.HandlerClick();
        Assert.Equal(expected, WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void Enter_with_Escape_does_not_end_the_game()
    {
        using var game = new TestGame();
        Back(game, EventBackButton.Home).HandlerClick();
        var hasQuit = false;
        // Replaces what a yes would do, so that quitting is only noted and the test goes on.
        DialogConfirm.Instance.YesAction = () => hasQuit = true;
        // The same key press is made twice, about 0.4 seconds and then about one second after the
        // question was opened. The early one must be ignored and the later one must count.
        foreach (var expected in new[] { false, true })
        {
            game.Run(0.4);
            Input.PressKey(Key.Enter);
            game.Step(2);
            Input.ReleaseKey(Key.Enter);
            game.Run(0.2);
            Assert.Equal(expected, hasQuit);
        }
    }

    [Fact]
    public void What_one_screen_left_for_the_way_back_counts_once()
    {
        using var game = new TestGame();
        var back = Back(game, EventBackButton.Screen);
        (ItemManager.sceneAfterBack, ItemManager.isBackSelectLV) = ("Event", true);
        // Both notes are set, and the named scene comes first: this click goes to Event and uses
        // the name up. The next click falls back on isBackSelectLV and goes to ChoseLevel.
        back.HandlerClick();
        Assert.Equal("Event", WaitScene.Instance.nameSceneNext);
        back.HandlerClick();
        Assert.Equal("ChoseLevel", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void Nothing_happens_where_the_player_must_stay()
    {
        using var game = new TestGame();
        var back = Back(game, EventBackButton.Screen);
        foreach (var hold in new Action<bool>[]
        {
            static on => GAMESTATE.isWaitting = on, static on => GameContext.Instance.isTutorial = on, static on => ItemManager.isTutorial = on,
            static on => ItemManager.isUsingFusion = on, static on => ItemManager.isShowDailyGift = on, static on => ItemManager.isBigEventMatrix = on,
        })
        {
            // One flag is set at a time and cleared before the next, which proves that each of the
            // six holds the player by itself.
            hold(true);
            back.HandlerClick();
            Assert.Null(WaitScene.Instance.nameSceneNext);
            hold(false);
        }
        // With all flags cleared the same button works, so it was the flags that held it and not a
        // button without a destination.
        back.HandlerClick();
        Assert.Equal("Home", WaitScene.Instance.nameSceneNext);
    }

    [Fact]
    public void In_a_paused_battle_it_closes_the_question_first_and_then_the_pause()
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        // Waits until the battle is under way.
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= 2, 10));
        game.PressBack();
        DialogConfirm.Show("Over the pause");
        game.Settle();
        // Time stands still as long as the pause is open, also while the question above it is
        // closed. It runs again only after the last press.
        Assert.Equal((true, 0f), (UIPause.hasInstance, Time.Scale));
        game.PressBack();
        Assert.Equal((false, true, 0f), (DialogConfirm.hasInstance, UIPause.hasInstance, Time.Scale));
        game.PressBack();
        Assert.Equal((false, 1f), (UIPause.hasInstance, Time.Scale));
    }

    [Theory, InlineData("Loading"), InlineData("RaduvizoZ")]
    public void Who_has_turned_away_before_the_ship_is_there_finds_it_waiting(string scene)
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        // The focus is lost before the scene is loaded, so no event comes later and the battle has
        // to notice the state by itself.
        Frame.Focus(false);
        game.Load(scene);
        Assert.True(game.RunUntil(static () => UIPause.hasInstance, 20));
        game.Press(UIPause.Instance.btnResume);
        // The focus has not come back, yet the pause must not open a second time after the player
        // has chosen to go on.
        game.Run(2);
        Assert.Equal((false, 1f), (UIPause.hasInstance, Time.Scale)); // it asks once
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_battle_waits_for_who_turns_to_another_window(bool isMinimised)
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= 2, 10));
        // Pause takes true for leaving and Focus takes false, so the second is turned round and
        // leave(true) means going away in both cases.
        var leave = isMinimised ? (Action<bool>)Frame.Pause : away => Frame.Focus(!away);
        leave(true);
        // Coming back at once must not lift the pause; that is left to the player.
        leave(false);
        game.Step(2);
        Assert.Equal((true, 0f), (UIPause.hasInstance, Time.Scale));
    }

    [Fact]
    public void A_thing_in_the_world_can_be_a_button()
    {
        using var game = new TestGame();
        game.Load("Test/Empty");
        var taps = 0;
        var button = new EventClickButton { OnClickButton = () => taps++ };
        _ = new SceneObject("Planet", scale: 2) { button, new CircleCollider(1), new SpriteRenderer("engine/star") }.Place();
        Input.Move(new(0.5f, 0));
        game.Run(0.2f);
        // Under the pointer the planet grows by a tenth, from 2 to 2.2. It has to start from its
        // own scale and return to it after the tap, not to 1.
        Assert.Equal(2.2f, button.Transform.LocalScale.X, 3);
        Input.Press(new(0.5f, 0));
        Input.Release();
        game.Run(0.2f);
        Assert.Equal((1, 2f), (taps, button.Transform.LocalScale.X));
    }
}
