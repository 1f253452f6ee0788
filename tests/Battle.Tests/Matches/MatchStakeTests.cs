/*
 * Checks what a match costs and pays: gold, energy, points, pilot energy, win streak and the fee
 * of the house. xUnit makes a new instance for each test case, so the constructor fills the purse
 * anew each time. MatchStake.Take moves the stake out, and one of GiveBack, Win or Lose settles
 * it; a second settlement must change nothing. MatchStake.Begin decides what a killed program
 * means: a refund before it, a loss after it. Those tests go through game.Restart(isKilled: true)
 * and then compare the purse with a snapshot made earlier.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

public sealed class MatchStakeTests : IDisposable
{
    readonly TestGame game = new();
    readonly PvPGameConfig config = PvPGameConfig.CreateGameConfig(2, 1000, BetType.Gold, "", PVPType.PvP1vs1, 3);

    public MatchStakeTests()
    {
        // The purse must hold more than the stake of 1000 gold and the 15 points for a loss, or
        // the exact sums in the first test would not come out.
        GoldInapp.UpdateGold(5000, CollectGold.Campaign, PVPType.PvP1vs1);
        DecodeData.Set(GAMESTATE.PVP_POINT, 200);
        (RoomManager.winPointEnd, RoomManager.losePointEnd) = (20, 15);
    }

    /// <summary>
    /// Reads the live values at each access, so a copy kept in a local is a snapshot that later
    /// moves do not touch.
    /// </summary>
    static (int Gold, int Energy, int Points) Has => (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPVPEnergy(), DecodeData.Get(GAMESTATE.PVP_POINT));

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_a_match_takes_moves_once_however_it_ends()
    {
        var before = Has;
        MatchStake.Take(config);
        // Take already charges the points of a loss: 200 - 15 = 185. A lost match therefore needs
        // no further deduction later.
        Assert.Equal((before.Gold - 1000, before.Energy - 10, 185), Has);
        MatchStake.GiveBack();
        Assert.Equal(before, Has);
        // The stake is settled by now, so a second GiveBack must add nothing, and Win and Lose
        // must refuse with false.
        MatchStake.GiveBack();
        Assert.False(MatchStake.Win(config) || MatchStake.Lose(config));
        Assert.Equal(before, Has);

        MatchStake.Take(config);
        Assert.True(MatchStake.Win(config));
        // A win returns the 15 points held back and adds 20: 185 + 15 + 20 = 220. In gold, 1000
        // went out and 2000 came in, which leaves 1000 more than before.
        Assert.Equal((before.Gold + 1000, before.Energy - 10, 220), Has);
        Assert.False(MatchStake.Win(config) || MatchStake.Lose(config));
        MatchStake.GiveBack();
        Assert.Equal((before.Gold + 1000, before.Energy - 10, 220), Has);

        MatchStake.Take(config);
        Assert.True(MatchStake.Lose(config));
        Assert.False(MatchStake.Win(config));
        // Starts from the 220 points of the won match: 220 - 15 = 205. Lose only closes the stake,
        // and the energy of two matches stays spent.
        Assert.Equal((before.Gold, before.Energy - 20, 205), Has);
    }

    [Fact]
    public void Who_has_nothing_gets_nothing_back()
    {
        GoldInapp.UpdateGold(-DecodeData.Get(GAMESTATE.GOLD) + 300, SpendGold.PvP);
        DecodeData.Set(GAMESTATE.PVP_POINT, 5);
        MatchStake.Take(config);
        MatchStake.GiveBack();
        Assert.Equal((300, 5), (Has.Gold, Has.Points));
    }

    /// <summary>It dies while the game still counts, or loads.</summary>
    [Theory]
    [InlineData(""), InlineData("a friend")]
    public void A_match_that_the_program_did_not_let_begin_never_was_for_the_pilots_either(string room)
    {
        const int Captain = 3, Mate = 5;
        config.password = room;
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        DecodeData.Set(GAMESTATE.PILOT_UNLOCK + Captain, 1);
        DecodeData.Set(GAMESTATE.PILOT_UNLOCK + Mate, 1);
        PilotManager.SetPilotUsing(Captain);
        PilotManager.SetCoPilotUsing(1, Mate);
        // Item2 and Item3 of this snapshot are the energies of captain and mate, compared again
        // after each restart.
        var before = (Has, PilotManager.GetPilotEnergy(Captain), PilotManager.GetPilotEnergy(Mate));
        MatchStake.Take(config);
        // A match in a room with a password costs no PvP energy, yet the pilots tire in both
        // cases.
        Assert.Equal(before.Has.Energy - (room == "" ? 10 : 0), Has.Energy);
        Assert.NotEqual(before.Item2, PilotManager.GetPilotEnergy(Captain));
        Assert.NotEqual(before.Item3, PilotManager.GetPilotEnergy(Mate));
        game.Run(2);
        game.CatchUp();
        // The second round shows that the refund is not paid again at the next start.
        // MatchStake.Begin was not called, so no dialog may tell of a lost match either.
        for (var start = 0; start < 2; start++)
        {
            game.Restart(isKilled: true);
            game.Load("Start");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
            game.Run(1);
            Assert.False(DialogConfirm.hasInstance);
            Assert.Equal(before, (Has, PilotManager.GetPilotEnergy(Captain), PilotManager.GetPilotEnergy(Mate)));
            game.CatchUp();
        }
    }

    [Fact]
    public void A_match_that_the_program_did_not_survive_is_lost_once()
    {
        MatchStake.Take(config);
        MatchStake.Begin();
        // A streak above zero is needed to see that the loss breaks it.
        ItemManager.SetWinStreak(1);
        var after = Has;
        // The open match has to be in the store before the kill, since the restarted game knows of
        // it only from there.
        game.Run(12);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Assert.Equal(after, Has);
        // The tuple is evaluated from left to right: the first call settles the open match, the
        // second finds none.
        Assert.Equal((true, false), (MatchLedger.LoseOpen(), MatchLedger.LoseOpen()));
        Assert.Equal((after, 0), (Has, ItemManager.GetWinStreak()));
    }

    [Fact]
    public void A_survival_match_that_was_cut_off_leaves_the_row_of_won_duels()
    {
        // Goes to the ledger directly with a survival stake. Its loss is told like that of a duel,
        // but must leave the streak at 1.
        MatchLedger.Begin(MatchLedger.Stake(PVPType.PVPSurvival, ("energy", 1)));
        ItemManager.SetWinStreak(1);
        game.CatchUp();
        game.Restart(isKilled: true);
        game.Load("Home");
        game.Run(0.7);
        Assert.Equal(Text("msg_match_cut_off"), DialogConfirm.Instance.textContent.Text);
        game.Settle();
        game.PressBack();
        game.Settle();
        Assert.Equal(1, ItemManager.GetWinStreak());
    }

    [Fact]
    public void Home_tells_once_of_a_match_that_was_cut_off()
    {
        // The skin must be 2 again after the kill, although DisableSkinSuperLeague was called
        // during the match.
        WKEncryptedData.SetInt("SkinActive3", 2);
        MatchStake.Take(config);
        MatchStake.Begin();
        ItemManager.DisableSkinSuperLeague();
        game.Run(12);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        foreach (var isTold in new[] { true, false })
        {
            game.Load("Home");
            game.Run(0.7);
            Assert.Equal(isTold, DialogConfirm.hasInstance && DialogConfirm.Instance.textContent.Text == Text("msg_match_cut_off"));
            Assert.Equal(2, ItemManager.GetSpaceshipSkinIndex(3));
            // Closes whatever is still open, so that the second pass cannot find the dialog of the
            // first.
            while (ZELPlugins.PopupManager.Instance.popupStacks.Any(static popup => popup.Alive()))
            {
                game.PressBack();
                game.Settle();
            }
        }
    }

    /// <summary>
    /// The fee is 5 percent of all bets together: 2 x 1000 gives 2000 and pays 1900. A code brings
    /// the fee at once; without one, gold is free at 20 earned and charged at 25, while crystals
    /// stay free even at 99. Halves go to the even number: 47.5 becomes 48, and 66.5 becomes 66.
    /// </summary>
    [Theory]
    [InlineData(2, 1000, BetType.Gold, true, 0, 1900)]
    [InlineData(4, 5000, BetType.Gold, false, 25, 19_000)]
    [InlineData(4, 5000, BetType.Gold, false, 20, 20_000)]
    [InlineData(2, 25, BetType.Crystal, true, 0, 48)]
    [InlineData(2, 35, BetType.Crystal, true, 0, 66)]
    [InlineData(2, 35, BetType.Crystal, false, 99, 70)]
    public void The_house_takes_its_fee(int players, int bet, BetType type, bool hasCode, float earned, int payout)
    {
        var fees = new PVPFeeManager { virtualAmount = earned };
        Assert.Equal(payout, fees.CalculateWinAmount(PvPGameConfig.CreateGameConfig(players, bet, type, "", PVPType.PvP1vs1, 3), false, hasCode, atRoom: false));
    }

    [Fact]
    public void Who_wins_too_much_plays_for_nothing_until_midnight()
    {
        // A new manager for each call shows that the amounts outlive the object. 25 crystals stop
        // combat play only; the gold that follows stops bets too.
        new PVPFeeManager().WinPVP(25, 5, BetType.Crystal);
        Assert.Equal((true, false), (PVPFeeManager.IsNoCombatPlay(), PVPFeeManager.IsNoBetPlay()));
        new PVPFeeManager().WinPVP(40_000, 0, BetType.Gold);
        Assert.True(PVPFeeManager.IsNoBetPlay());
        // Losing brings the amount down to 0 but does not lift the ban on bets; that takes
        // ResetPastDay.
        new PVPFeeManager().LosePVP(30, BetType.Crystal);
        Assert.Equal((0, true), (PVPFeeManager.VirtualAmount(), PVPFeeManager.IsNoBetPlay()));
        PVPFeeManager.ResetPastDay();
        Assert.False(PVPFeeManager.IsNoCombatPlay() || PVPFeeManager.IsNoBetPlay());
    }
}
