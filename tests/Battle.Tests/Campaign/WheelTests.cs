/*
 * Opens the spin wheel in a loaded level and checks its prizes, its progress and the ways out of
 * it. Wheel prepares the stored flags, shows the wheel with a callback that counts in left, and
 * lets it settle; a test then spins or leaves and looks at the stored gold, crystals and counters.
 * A left of 1 at the end means that the player was let go on exactly once.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The wheel at the end of a level. No way of leaving it may cost a prize or stop the player.</summary>
public class WheelTests
{
    /// <summary>
    /// Static, because the callback given to Show is a static lambda; Wheel sets it to 0 so that
    /// one case does not count on from another.
    /// </summary>
    static int left;

    static TestGame Wheel(int topLevel, bool isFirst = false)
    {
        left = 0;
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, topLevel);
        WKEncryptedData.SetInt("DayTotalPlay", 5);
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Step(2);
        if (!isFirst)
            foreach (var flag in new[] { "FirstSpinEndgameGold", "FirstSpinEndgameAds", "FirstSpinEndgameStone" })
                WKEncryptedData.SetInt(flag, 1);
        WKEncryptedData.SetInt(GAMESTATE.SUB_BATTLE, isFirst ? 0 : 1);
        UISpinEndgame.Show(static () => left++);
        game.Settle();
        return game;
    }

    [Fact]
    public void The_first_spin_is_free_and_lucky()
    {
        using var game = Wheel(6, isFirst: true);
        var before = DecodeData.Get(GAMESTATE.GOLD);
        var wheel = UISpinEndgame.Instance;
        game.Press(wheel.btnSpinFree);
        // What was won is the player's from now on, even if the game ends here.
        Assert.Equal((4, before + 2 * wheel.baseGold), (wheel.indexQuay, DecodeData.Get(GAMESTATE.GOLD)));

        // Neither going back nor a second click may pay again or end the spin: gold stays at its
        // new value and left at 0 until the rewards are closed.
        game.PressBack();
        wheel.ClickSpin();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 8));
        Assert.Equal(before + 2 * wheel.baseGold, DecodeData.Get(GAMESTATE.GOLD));
        // It has stopped with its prize under the pin.
        Assert.InRange((wheel.wheel.disc.Transform.LocalRotation % 360 + 360) % 360, 180 - 22, 180 + 22);
        Assert.Equal(0, left);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        game.Run(1);
        Assert.Equal((1, false), (left, UISpinEndgame.hasInstance));
    }

    [Theory]
    [InlineData(Key.Enter), InlineData(Key.Escape), InlineData(Key.None)]
    public void Any_press_hurries_it_on(Key key)
    {
        using var game = Wheel(15);
        UISpinEndgame.Instance.ClickSpin();
        game.Run(0.5);
        // Key.None stands for a press of the pointer instead of a key.
        if (key == Key.None)
            Input.Press(default);
        else
            Input.PressKey(key);
        Input.ReleaseKey(key);
        // Two seconds instead of the 8 that the other spins are given: this limit is what proves
        // the hurry.
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 2));
        Assert.Equal((1, 0), (WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDGAME_SUCCESS), left));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_video_that_was_seen_pays_even_if_the_wheel_is_gone(bool isGone)
    {
        using var game = Wheel(15);
        WKEncryptedData.SetInt(GAMESTATE.SUB_BATTLE, 0);
        UISpinEndgame.Instance.ClickSpin();
        game.Settle();
        // The wheel is destroyed between the click and the end of the video, so the prize must not
        // depend on its host.
        if (isGone)
            UISpinEndgame.Instance.Host.DestroyNow();
        game.Watch();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 8));
        Assert.Equal(1, WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDGAME_SUCCESS));
    }

    [Fact]
    public void Left_without_a_spin_it_stays_away_for_a_while_and_the_player_goes_on()
    {
        using var game = Wheel(15);
        game.PressBack();
        game.Run(1);
        Assert.Equal((1, false), (left, ItemManager.isSpiningEndgame));
        // Asked fifty times, so that a draw by chance would hardly slip through.
        Assert.False(Enumerable.Range(0, 50).Any(static _ => UISpinEndgame.IsDrawn()));
    }

    [Fact]
    public void The_tenth_spin_has_a_prize_of_its_own()
    {
        using var game = Wheel(15);
        // Nine spins are behind the player, so the next is the tenth and sets the progress back to
        // 0.
        WKEncryptedData.SetInt("ProgressSpinEnd", 9);
        var crystals = DecodeData.Get(GAMESTATE.CRYSTAl);
        UISpinEndgame.Instance.ClickSpin();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 8));
        // The first two calls close the common prize, the later two the extra crystal; left stays
        // 0 between them.
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        game.Step();
        Assert.Equal((crystals + 1, 0, 0), (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetProgress(), left));
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        game.Run(1);
        Assert.Equal(1, left);
    }

    [Theory]
    [InlineData(8, 1, ENERGY, GOLD)]
    [InlineData(20, 2, ENERGY, CRYSTAL)]
    [InlineData(40, 3, ENERGY, CRYSTAL)]
    public void Its_prizes_grow_with_the_level(int topLevel, int table, TypeRewardAll first, TypeRewardAll fourth)
    {
        using var game = Wheel(topLevel);
        var wheel = UISpinEndgame.Instance;
        Assert.Equal((table, RewardLook.Of(first).Icon, RewardLook.Of(fourth).Icon),
            (wheel.typeSpin, wheel.wheel.icons[0].Picture, wheel.wheel.icons[3].Picture));
    }
}
