/*
 * Plays the tutorial in a running game and checks what a new player sees and where his presses
 * lead. The battle tests start with Begin, which loads the first scene and waits for the first
 * hint, and then use Drag to get past it. The tests of guides on the home screen and the map load
 * that scene directly, after setting the saved level or the tutorial flag it needs. Hints are read
 * from the TutorialManager singleton, so Hint, Time.Scale and the flags are meaningful only while
 * a TestGame is running.
 */
namespace Torvane;

/// <summary>What a new player learns, and where that leads.</summary>
public class TutorialTests
{
    static TutorialManager Hints => TutorialManager.Instance;

    /// <summary>
    /// The text stays in the mesh when the hint is hidden, so it counts only while its host is
    /// active. An empty string therefore means that no hint can be seen.
    /// </summary>
    static string Hint => Hints.tutorialTextRect.Host.Active ? Hints.tutorialTextMesh.Text : "";

    static string Text(string key) => LocalizationManager.GetLocalizedValue(key);

    /// <summary>The first start of the game, up to the first hint.</summary>
    static TestGame Begin()
    {
        var game = new TestGame();
        game.Load("Start");
        Assert.True(game.RunUntil(() => Scenes.Current == "Level", 10), Scenes.Current);
        Assert.True(game.RunUntil(() => Hint != "", 3));
        return game;
    }

    /// <summary>Drags the ship a little.</summary>
    static void Drag(TestGame game)
    {
        // Two frames pass between press and first move. Ten moves of 0.05 then bring the finger
        // from x = 0 to x = 0.5, one frame each, and a last frame lets the game see the release.
        Input.Press(new(0, -4));
        game.Step(2);
        for (var i = 1; i <= 10; i++)
        {
            Input.Move(new(i * 0.05f, -4));
            game.Step();
        }
        Input.Release();
        game.Step();
    }

    static BonusController Drop(int kind, Vector2 at)
    {
        // The kind is set before the tutorial is asked, because the pickup itself is all that the
        // check is handed.
        var pickup = PoolUtils.Spawn("Bonus", at).Host.Get<BonusController>();
        pickup.SetType(kind, false, -1);
        TutorialManager.CheckShowTutorialWithItem(pickup);
        return pickup;
    }

    [Fact]
    public void A_new_player_comes_from_the_first_battle_to_level_2_by_presses_alone()
    {
        using var game = Begin();
        Assert.Equal(Text("msg_tutorial_move"), Hint);
        Assert.True(Hints.hand.Active);
        // Twenty seconds without input have to leave the battle empty: the drag starts it, not the
        // clock.
        game.Run(20);
        Assert.Empty(GameManager.aliveEnemies); // it waits for him
        Drag(game);
        Assert.Equal("", Hint);

        // From here the computer flies, and the test gives no input until the result is there. The
        // limit of 240 seconds has to cover the whole battle with its boss.
        WKPlayerAI.Switch(true);
        Assert.True(game.RunUntil(() => Hints.beybeyText.Host.Active, 240));
        Assert.Equal(Text("msg_tutorial_bye"), Hints.beybeyText.Text);
        Assert.True(game.RunUntil(() => UIGameplay.instance.endgameTutorial.Active, 10));
        Assert.Equal(6, PlayerController.Instance.typeBull); // the ship that the boss left
        Input.PressKey(Key.Enter); // as every result
        game.Step(1);
        Input.ReleaseKey(Key.Enter);
        Assert.True(game.RunUntil(() => Scenes.Current == "ChoseLevel", 5));
        // The level number is appended to the key, so this reads level 2 as the one reached and
        // level 1 as passed.
        Assert.Equal((2, 1), (DecodeData.Get(GAMESTATE.LEVEL), DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + 1)));

        Assert.True(game.RunUntil(() => UICustomItem.hasInstance, 3));
        game.Press(UICustomItem.Instance.btnStart);
        Assert.True(game.RunUntil(() => Scenes.Current == "Level", 10));
        // The second level has to open as an ordinary one: difficulty 0, and no longer marked as
        // tutorial.
        Assert.Equal((2, 0, false), (GameManager.levelScene, GameManager.difficultLevelCampaign, GameContext.Instance.isTutorial));
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count > 0, 10));
    }

    [Fact]
    public void The_battle_slows_down_for_a_hint_until_the_pickup_is_taken()
    {
        using var game = Begin();
        Drag(game);
        var pickup = Drop(BonusController.SUPER_ITEM_INDEX, new(2, 0.2f));
        game.Step();
        // One frame after the drop there is no hint yet. It may take up to a second, so the test
        // waits for it and does not look just once.
        Assert.Equal("", Hint);
        Assert.True(game.RunUntil(() => Hint != "", 1));
        Assert.Equal(Text("msg_tutorial_super"), Hint);
        Assert.Equal(0.1f, Time.Scale);
        Assert.True(Hints.bonusEffect.Active);
        pickup.ApplyBonus();
        // No frame is stepped after ApplyBonus: taking the pickup has to clear the hint and
        // restore full speed within the call itself.
        Assert.Equal(("", 1f), (Hint, Time.Scale));
    }

    [Fact]
    public void A_player_who_does_nothing_gets_the_pickup_all_the_same()
    {
        using var game = Begin();
        Drag(game);
        // Read before the drop, so that the last check can ask for exactly one level more.
        var power = PlayerController.Instance.levelBull;
        Drop(BonusController.BULLET_ITEM_INDEX, new(2, -0.6f));
        // After 9.5 seconds the battle must still be slow, and within one more it must run at full
        // speed. The hint thus ends by itself after about ten seconds, and the pickup has six more
        // to reach the ship.
        game.Run(9.5);
        Assert.Equal(0.1f, Time.Scale);
        Assert.True(game.RunUntil(() => Time.Scale == 1, 1));
        Assert.True(game.RunUntil(() => PlayerController.Instance.levelBull == power + 1, 6));
    }

    /// <summary>Whatever the place, the hint can be read.</summary>
    [Theory]
    [InlineData(-3.4f, 0f)]
    [InlineData(-2, 0f)]
    [InlineData(-1, 0.5f)]
    [InlineData(0.5f, 0.5f)]
    [InlineData(1.3f, 1f)]
    [InlineData(3.55f, 1f)]
    public void A_hint_stands_beside_its_pickup(float x, float anchor)
    {
        // The expected pivot goes from 0 at the left through 0.5 to 1 at the right. The rows
        // bracket both changes: -2 still gives 0 and -1 gives 0.5, while 0.5 still gives 0.5 and
        // 1.3 gives 1.
        using var game = Begin();
        Drag(game);
        Drop(BonusController.SHIP_7_INDEX, new(x, -0.6f));
        game.Step(2);
        var text = Hints.tutorialTextRect;
        Assert.Equal(anchor, text.Pivot.X);
        // Min and Max are in the text's own space, so both ends are converted before they are held
        // against the edges at -3.6 and 3.6.
        Assert.InRange(text.ToWorld(text.Min).X, -3.6f, 3.6f);
        Assert.InRange(text.ToWorld(text.Max).X, -3.6f, 3.6f);
    }

    [Fact]
    public void Before_the_first_battle_a_hand_points_at_the_only_way_on()
    {
        using var game = new TestGame();
        // The flag is set by hand because this test loads the map without passing through the
        // first scene.
        GameContext.Instance.isTutorial = true;
        game.Load("ChoseLevel");
        game.Step(2);
        var screen = UIChooseLevel.instance;
        Assert.Equal(screen.listLevel[0].Transform.Position, screen.hand.Transform.Position);
        game.Press(screen.btnBoss);
        // The press on the bosses must do nothing, while the same kind of press on the first level
        // opens its preparation.
        Assert.False(screen.btnBoss.IsOpen);
        game.Press(screen.listLevel[0].btnLevel);
        Assert.Equal((1, true), (GameManager.levelScene, UICustomItem.hasInstance));
    }

    [Fact]
    public void Nobody_is_led_away_from_what_he_has_opened_meanwhile()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("Home");
        game.Run(1);
        var home = HomeController.Instance;
        home.tutorialMode.ShowTutorial(TutorialMode.CardAtHome);
        game.Run(1.1);
        Assert.True(TutorialMode.SendAway());
        game.Run(0.2);
        game.Press(home.btnUpgrade);
        // The guide may take up to a second to end after SendAway and the press, so the end is
        // awaited before he opens anything else.
        Assert.True(game.RunUntil(static () => !ItemManager.isTutorial, 1));
        home.ClickAvatar();
        // Two seconds give a late change of scene time to show itself. He must still be at home,
        // with the leaderboard open.
        game.Run(2);
        Assert.Equal(("Home", true), (Scenes.Current, UIFriendLeaderboard.hasInstance));
    }

    [Fact]
    public void Back_closes_what_lies_over_a_guide_before_it_sends_her_away()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("Home");
        game.Run(1);
        HomeController.Instance.tutorialMode.ShowTutorial(TutorialMode.CardAtHome);
        DialogConfirm.Show("Over the guide");
        game.Settle();
        game.PressBack();
        game.Run(1);
        // The first Back has closed the dialog alone. Only the second one, below, may end the
        // guide.
        Assert.Equal((false, true), (DialogConfirm.hasInstance, ItemManager.isTutorial));
        game.PressBack();
        Assert.True(game.RunUntil(static () => !ItemManager.isTutorial, 1));
    }

    [Fact]
    public void A_click_beside_the_button_sends_the_guide_away()
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        game.Load("Home");
        game.Run(1);
        var guide = HomeController.Instance.tutorialMode;
        guide.ShowTutorial(TutorialMode.CardAtHome);
        Input.PressKey(Key.Enter); // like the next click, it was on its way before
        game.Run(0.3);
        var beside = guide.tutorialObj.InChildren<Button>();
        game.Press(beside);
        game.Run(1);
        // The click after 0.3 seconds came too early and is ignored, just as the key was. The same
        // click a second later is accepted.
        Assert.True(ItemManager.isTutorial);
        game.Press(beside);
        Assert.True(game.RunUntil(static () => !ItemManager.isTutorial, 1));
        Assert.Equal("Home", Scenes.Current);
    }

    [Fact]
    public void Developers_can_skip_the_introductions()
    {
        using var game = new TestGame();
        // Set before the map loads, so that two seconds on the map at level 36 would show any
        // guide that ignores it.
        TutorialMode.skipTuts = true;
        DecodeData.Set(GAMESTATE.LEVEL, 36);
        game.Load("ChoseLevel");
        game.Run(2);
        Assert.False(ItemManager.isTutorial || UIChooseLevel.instance.tutorialMode.tutorialObj.Active);
    }
}
