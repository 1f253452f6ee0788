/*
 * Checks battles with a lent ship or skin: how they begin, what they pay, where they lead and that
 * nothing lent is kept. A trial runs in the scene "Level" with ItemManager.shipTryNow naming the
 * ship; the tests set this by hand, or go through IconPickUpgrade as the player does. These values
 * are static and are read while the scene loads, so they are mostly set before Load. The last two
 * tests need no battle and ask ShipRecommender directly which ship to advise.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Ships and skins that are lent for one battle.</summary>
public class TrialTests
{
    [Theory]
    [InlineData(true, "Event")]
    [InlineData(false, "Upgrade")]
    public void A_trial_gives_everything_back_and_returns(bool isEvent, string scene)
    {
        using var game = new TestGame();
        GameManager.levelScene = 0;
        game.Load("Level");
        game.Step(2);
        // What the player owns of ship 4: evolution 2 and skin 1. The trial changes both to 3 and
        // 2 below, and its end has to bring these values back.
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 4, 2);
        WKEncryptedData.SetInt("SkinActive4", 1);
        (ItemManager.shipTryNow, ItemManager.isTryNowEvent, ItemManager.activeBoom) = (4, isEvent, true);
        // This list counts from 0, so index 3 is ship 4, whereas the skin is asked for by the
        // ship's own number.
        ItemManager.evolveLevel[3] = 3;
        ItemManager.SetSpaceshipSkinIndex(4, 2);
        GameManager.Instance.ShowLose();
        game.Run(1.52); // not so long that the next scene opens
        Assert.Equal((scene, false), (WaitScene.Instance.nameSceneNext, ItemManager.activeBoom));
        Assert.Equal((2, 1), (ItemManager.evolveLevel[3], ItemManager.GetSpaceshipSkinIndex(4)));
        Assert.False(UIGameplay.instance.dialogLose.Active);
    }

    [Fact]
    public void Only_the_battle_of_a_trial_counts_as_one()
    {
        using var game = new TestGame();
        GAMESTATE.countLoading = 1;
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        game.Load("Upgrade");
        game.Step(2);
        IconPickUpgrade.Try(4);
        // The instance is asked for only once it exists, as the battle takes a while to load.
        Assert.True(game.RunUntil(static () => GameManager.hasInstance && GameManager.Instance.Mode is TrialMode, 8));
        WaitScene.LoadScene("Upgrade");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Upgrade", 5));
        game.Step(2);
        // The trial is left without a result. The level must be the player's 9 again, or his next
        // battle would be taken for a trial too.
        Assert.Equal(9, GameManager.levelScene);
    }

    [Fact]
    public void After_a_drone_s_mission_a_ship_can_be_tried()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        // Left over from a mission with a drone. Try has to clear the special mode, so that the
        // scene "Level" is a trial and not that mission again.
        ItemManager.isSpecialMode = ItemManager.isSpecialDrone = true;
        game.Load("Upgrade");
        game.Step(2);
        IconPickUpgrade.Try(4);
        Assert.IsType<TrialMode>(BattleMode.Of("Level"));
        Assert.False(ItemManager.isSpecialMode);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_won_trial_is_no_level_won_and_pays_what_it_says(int difficulty)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelCampaign, ItemManager.shipTryNow) = (0, difficulty, 4);
        game.Load("Level");
        game.Step(2);
        var gold = GoldInapp.ReadGold();
        GameManager.Instance.ShowWin();
        // The gold is there at once, without a step in between, and the head of the screen shows
        // the same amount in plain digits.
        Assert.True(GoldInapp.ReadGold() > gold);
        Assert.Contains(UIGameplay.instance.head.AllInChildren<Label>(), label => label.Text == $"{GoldInapp.ReadGold() - gold}"); // as promised
        // The trial is played as level 0, and no pass may be noted for it at either difficulty.
        Assert.Equal("", WKEncryptedData.GetString(GAMESTATE.PASS_CAMPAIGN + 0));
        game.Run(1.52);
        Assert.Equal("Upgrade", WaitScene.Instance.nameSceneNext);
        Assert.False(UIGameplay.instance.dialogWin.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_hangar_shows_the_ship_that_was_tried(bool isLeft)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("Upgrade");
        game.Step(2);
        IconPickUpgrade.instance.HandClickSpaceship(4);
        IconPickUpgrade.instance.TryNow();
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        // typeBull counts from 0, so 3 is ship 4.
        Assert.Equal(3, PlayerController.Instance.typeBull);
        if (isLeft)
        {
            // The two ways out, through the pause menu and through a win, must both return to the
            // hangar with ship 4 in view and shipTryNow back at 0, so that the next battle is no
            // trial.
            UIPause.Instance.PauseActive();
            game.Settle();
            UIPause.Instance.ClickMenu();
        }
        else
            GameManager.state = GameManager.State.WaitWin;
        Assert.True(game.RunUntil(static () => Scenes.Current == "Upgrade", 10));
        game.Step(2);
        Assert.Equal((4, 0), (IconPickUpgrade.instance.index, ItemManager.shipTryNow));
    }

    [Fact]
    public void A_ship_on_trial_evolves_at_a_press_three_times()
    {
        using var game = new TestGame();
        (GameManager.levelScene, ItemManager.shipTryNow, ItemManager.startShip) = (0, 4, 3);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 5));
        game.Run(0.2);
        var screen = UIGameplay.instance;
        Assert.Equal(0, Player.Instance.evolveLevel);
        // One press more than the ship can use: the fourth leaves it at 3, and the button is gone
        // by then. The key is released each time so that every press counts by itself.
        for (var press = 0; press < 4; press++)
        {
            Input.PressKey(Key.D1);
            game.Step();
            Input.ReleaseKey(Key.D1);
            game.Step();
        }
        Assert.Equal((3, 3), (screen.levelEvolveTry, Player.Instance.evolveLevel));
        Assert.False(screen.btnTryWings.Host.Active);
    }

    /// <summary>
    /// Skin 2 is lent to the ship in retryShip. Ship 4 wears it only in the first row; with 0 or 21
    /// it keeps its own.
    /// </summary>
    [Theory]
    [InlineData(4, 2)]
    [InlineData(0, 0)]
    [InlineData(21, 0)]
    public void A_skin_for_a_retry_is_worn_in_one_battle(int ship, int worn)
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        (ItemManager.retryShip, ItemManager.retrySkin) = (ship, 2);
        game.Load("Level");
        Assert.Equal(worn, ItemManager.GetSpaceshipSkinIndex(4));
        // Takes the lent skin off and clears both values, or the following battle would wear it
        // too.
        GameManager.Instance.ReUpdateSkin();
        Assert.Equal((0, 0, 0), (ItemManager.GetSpaceshipSkinIndex(4), ItemManager.retryShip, ItemManager.retrySkin));
    }

    [Fact]
    public void A_stronger_ship_is_recommended_to_who_does_not_get_on()
    {
        using var game = new TestGame();
        int Start(int level) => ShipRecommender.GetRecommendShipOnStart(level, 0, 0);
        int Lose(int level, bool isWin = false) => ShipRecommender.GetRecommendShip(level, 0, 0, isWin);

        // Each call counts, so the order of these lines matters. The first four starts in level 25
        // bring no advice, the fifth names ship 5.
        Assert.Equal([-1, -1, -1, -1, 5], Enumerable.Range(0, 5).Select(_ => Start(25)));
        game.Run(1.1);
        Assert.Equal(-1, Start(26));
        // Losses have a count of their own and need seven. A win after them gives no advice.
        Assert.Equal([-1, -1, -1, -1, -1, -1, 5], Enumerable.Range(0, 7).Select(_ => Lose(25)));
        Assert.Equal(-1, Lose(25, isWin: true));
        // Called for its effect on the count, not for its answer.
        Start(25);
        Assert.True(ShipRecommender.IsShouldRecommendCard(25));
        Assert.Equal(-1, Lose(25));

        Table.Check(
            ("level 9", -1, ShipRecommender.GetSuitableShip(9, 0)), ("level 10", 4, ShipRecommender.GetSuitableShip(10, 0)),
            ("hard level 1", 4, ShipRecommender.GetSuitableShip(1, 1)), ("crazy level 60", 10, ShipRecommender.GetSuitableShip(60, 2)),
            ("level 101", -1, ShipRecommender.GetSuitableShip(101, 0)));
        // Level 25 led to ship 5 before. Owning ship 6, which comes after it, ends the advice.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(6), 1);
        Assert.Equal(-1, ShipRecommender.GetSuitableShip(25, 0));
    }

    [Fact]
    public void Only_the_ship_that_can_be_bought_now_is_announced()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 1_000_000);
        Assert.Equal(4, ShipRecommender.GetShipInReach());
        ShipRecommender.TellOf(4);
        // Ship 4 has been announced but not bought. Ship 5 is not named in its place, though there
        // is gold enough; it has its turn only when ship 4 is owned.
        Assert.Equal(0, ShipRecommender.GetShipInReach());
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
        Assert.Equal(5, ShipRecommender.GetShipInReach());
    }
}
