/*
 * Checks what entering a battle costs in gold, crystals and energy, and that the price comes back
 * when the program is killed during the battle. The first test notes the player's means, pays,
 * kills the game and then starts it twice under a clock of its own; the second checks that a
 * survival match charges the player but not his pilot.
 */
namespace Torvane.Tests;

public class FareTests
{
    /// <summary>Also where the player is back on another day.</summary>
    [Theory]
    [InlineData("hunt", 0), InlineData("hunt", 1), InlineData("survival", 0), InlineData("survival", 1)]
    public void A_battle_that_the_program_did_not_survive_has_cost_nothing(string mode, int daysAway)
    {
        var now = new DateTime(2027, 4, 28, 10, 0, 0, DateTimeKind.Utc); // a Wednesday, which has crystals to hunt
        using var game = new TestGame();
        Begin();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 5000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        // With the free turn gone, the hunt has a price. The matches counted below do the same for
        // survival.
        DailyChallengeManager.TakeTurn(TypeChallenge.Crystal); // the free one
        BattleFare.Use();
        for (var matches = new SurvivalJoinCost().Free + 3; matches > 0; matches--)
            SurvivalJoinCost.IncreaseMatchCount();
        var (before, price) = (What(), new SurvivalJoinCost().GetBetAmount());
        if (mode == "hunt")
        {
            UiCustomDailyChallegen.Show(TypeChallenge.Crystal, TypeMonney.Gold, DailyChallengeManager.PriceOf(TypeChallenge.Crystal).Price);
            game.Settle();
            game.Press(UiCustomDailyChallegen.Instance.btnPlay);
            Assert.True(game.RunUntil(static () => GameManager.isPlaying, 30));
        }
        else
            SurvivalRoomManager.Charge();
        // Makes sure that something was charged, as the checks below would otherwise prove
        // nothing.
        Assert.NotEqual(before, What());
        WKEncryptedData.Leave();
        // The second start shows that the price is given back only once.
        for (var start = 0; start < 2; start++)
        {
            game.Restart(isKilled: true);
            now = now.AddDays(daysAway);
            Begin();
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
            game.Run(1);
            Assert.Equal(before, What()); // wherever he goes from here
            game.Load("DailyChallenge");
            game.Run(1);
            Assert.Equal(before, What());
            // On the same day the used turn and both prices stand as before the battle; on another
            // day there are two turns again and both prices are 0.
            Assert.Equal(daysAway == 0 ? (1, 3000, price) : (2, 0, 0),
                (DailyChallengeManager.Turns(TypeChallenge.Crystal), DailyChallengeManager.PriceOf(TypeChallenge.Crystal).Price, new SurvivalJoinCost().GetBetAmount()));
        }

        // The clock reads the captured variable at each call, so changing now moves the game's
        // time.
        void Begin() => (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);

        static (int, int, int) What() => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPVPEnergy());
    }

    [Fact]
    public void Pilots_who_stay_at_home_pay_nothing()
    {
        const int Pilot = 3;
        using var game = new TestGame();
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        PilotManager.UpdatePilotEnergy(Pilot);
        var (energy, fresh) = (ItemManager.GetPVPEnergy(), PilotManager.GetPilotEnergy(Pilot));
        SurvivalRoomManager.Charge();
        Assert.Equal((energy - ItemManager.costEnergyPVP, fresh), (ItemManager.GetPVPEnergy(), PilotManager.GetPilotEnergy(Pilot)));
    }
}
