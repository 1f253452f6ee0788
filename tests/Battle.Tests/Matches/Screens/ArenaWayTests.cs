/*
 * Plays the arena screen from paying for a run to taking its prize, with a local server and bots
 * standing in for rivals. The constructor joins a run, so a test begins with one open and one
 * crystal already spent. Tests then press the screen's own buttons, let game time pass and compare
 * the static state of crystals, hearts, wins and gold. That state is shared with the game, which
 * is why the level, the crystals and the server are set before the scene loads.
 */
namespace Torvane;

public sealed class ArenaWayTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Five crystals are handed out and joining takes one, so a test starts with 4. The scene needs
    /// a moment to build before Screen() can find it, and joining needs time to be answered.
    /// </summary>
    public ArenaWayTests()
    {
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("PvP1Played", 1);
        GoldInapp.UpdateCrystal(5, CollectCrystal.PvP, "", true, "", TransactionSource.None);
        game.Load(UIArenaHome.Scene);
        game.Run(1);
        Screen().OnClickJoin();
        game.Run(3);
    }

    [Fact]
    public void A_run_goes_from_its_price_through_a_lost_match_to_its_prize()
    {
        Assert.Equal((4, ArenaState.InProgess, 1), (GoldInapp.ReadCrystal(), PVPArenaControler.GetCurrentState(), ItemManager.GetArenaPlayedToday()));
        Screen().OnClickPlay();
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.Instance.PVPController.isGameStarted, 60), "no rival has come");
        game.Run(3);
        // The heart goes when the match begins, 3 to 2. It is still 2 after leaving below, so
        // walking out costs no second one.
        Assert.Equal(2, PVPArenaControler.GetRemainHeart());
        PvPGameFlowHandler.Instance.LeaveRoom(static () => WaitScene.LoadScene(UIArenaHome.Scene));
        Assert.True(game.RunUntil(static () => Scenes.Current == UIArenaHome.Scene, 20));
        game.Run(1);
        Assert.Equal((2, 0), (PVPArenaControler.GetRemainHeart(), PVPArenaControler.GetTotalWin()));
        var gold = GoldInapp.ReadGold();
        Screen().OnClickLeave();
        game.Settle();
        // Leaving the run merely asks first: gold and state stay as they were until Yes is
        // pressed. Then a run without a win still pays 1000 gold and the hearts are back at 3.
        Assert.Equal((gold, ArenaState.InProgess), (GoldInapp.ReadGold(), PVPArenaControler.GetCurrentState()));
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((gold + 1000, ArenaState.Joinable, 3), (GoldInapp.ReadGold(), PVPArenaControler.GetCurrentState(), PVPArenaControler.GetRemainHeart()));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_result_stays_while_something_is_open_over_it_and_goes_at_once_when_pressed(bool isPressed)
    {
        Screen().OnClickPlay();
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.Instance.PVPController.isGameStarted, 60), "no rival has come");
        game.Run(3);
        GameManager.Instance.Mode.LoseShip(GameManager.Instance);
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogLose.Active || UIGameplay.instance.dialogWin.Active, 70));
        game.Run(4);
        DialogConfirm.Show("a closer look");
        // The popup stays open for 12 seconds over the result, and the battle must still be loaded
        // afterwards. Once the popup is gone the result leaves by itself within 15 seconds, or
        // within 2 if its button is pressed.
        game.Run(12);
        Assert.True(GameManager.hasInstance);
        DialogConfirm.Instance.OnClickYes();
        game.Run(0.5f);
        if (isPressed)
            Scenes.FindAll<MainButton>().Single(static button => button.Host.Active && button.Text.StartsWith("Arena ", StringComparison.Ordinal)).Click();
        Assert.True(game.RunUntil(static () => Scenes.Current == UIArenaHome.Scene, isPressed ? 2 : 15));
    }

    /// <summary>Each further run of a day costs less, and midnight begins another day.</summary>
    [Fact]
    public void The_price_of_a_run_is_the_one_that_is_shown_also_after_midnight()
    {
        // The hour is frozen as a value while the elapsed clock is kept as a function. Holding
        // that function in a local stops the new one from calling itself. Raising day later moves
        // both clocks by the same 24 hours.
        var (now, elapsed, day) = (MachineClock.UtcNow(), MachineClock.Elapsed, TimeSpan.Zero);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now + day, () => elapsed() + day.TotalSeconds);
        _ = Calendar.Instance;
        game.Run(2);
        ItemManager.isPvpFullSkill = true; // he is of the strongest
        ItemManager.SetArenaPlayedToday(2);
        // Claiming ends the run that the constructor joined, so the reloaded screen offers a price
        // again. After two runs that price is 1; once the day turns it is 3, on the screen that is
        // already open.
        PVPArenaControler.Claim(static () => { });
        game.Load(UIArenaHome.Scene);
        game.Run(1);
        Assert.Equal((1, "1"), (PVPArenaControler.GetJoinCost(), Shown()));
        day = TimeSpan.FromDays(1);
        game.Run(3);
        Assert.Equal((3, "3"), (PVPArenaControler.GetJoinCost(), Shown()));

        static string Shown() => Scenes.FindAll<PriceButton>().Single(static button => button.Host.Active).amount.Text;
    }

    static UIArenaHome Screen() => Scenes.FindAll<UIArenaHome>()[0];
}
