/*
 * Runs the PvP season, its gift tracks and its points through the game's own calls, against the
 * local server and a clock that the tests move. Begin ties MachineClock to the field now, so a new
 * date there is what the game sees at its next look at the time. Read and the claims are answered
 * only while frames pass, so a Step or Run has to come between a call and the check of its
 * outcome. The tests compare points and gold before and after, mostly to show that a gift comes
 * once: after an absence, a wrong clock, a killed program or a defeat.
 */
namespace Torvane;

public sealed class SeasonTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The clock's lambda reads this field anew at every call, so an assignment here moves the
    /// game's time at once.
    /// </summary>
    DateTime now = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc);

    public SeasonTests() => Begin();

    /// <summary>
    /// To be called again after a restart: began is a new local each time, so Elapsed starts from
    /// zero at the date then set, while UtcNow goes on following the field.
    /// </summary>
    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - began).TotalSeconds);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Returns null if no reply has come within the three frames, so a caller that reads a member
    /// of it would then throw.
    /// </summary>
    ReadPvPUserScoreResponse Read()
    {
        ReadPvPUserScoreResponse heard = null;
        ZelClientLib.RequestMananger.ReadPvPUserScore("me", reply => heard = reply);
        game.Step(3);
        return heard;
    }

    [Fact]
    public void A_season_is_claimed_once_also_after_a_long_absence()
    {
        Assert.Equal((false, 44), (Read().claimable, Read().seasonId));
        DecodeData.Set(GAMESTATE.PVP_POINT, 1000);
        now = now.AddDays(90);
        // The tuple is filled from left to right, so PVP_SEASON is looked at after the reply has
        // come. Ninety days hold three whole seasons of 28 days: 44 + 3 = 47.
        Assert.Equal((true, 47), (Read().claimable, GAMESTATE.PVP_SEASON));
        var gold = GoldInapp.ReadGold();
        var claims = new List<bool>();
        PvPSeason.Claim(claims.Add);
        game.Step(3);
        Assert.Equal((800, 47, gold + 6000), (DecodeData.Get(GAMESTATE.PVP_POINT), ItemManager.GetSeasonJoinPVP(), GoldInapp.ReadGold()));
        // The second claim must change nothing: the points stay at 800 and the gold at the one
        // payment of 6000.
        PvPSeason.Claim(claims.Add);
        game.Step(3);
        Assert.Equal((800, gold + 6000, false), (DecodeData.Get(GAMESTATE.PVP_POINT), GoldInapp.ReadGold(), Read().claimable));
        int[] seasons = null;
        ZelClientLib.RequestMananger.ReadSeasonHistory("me", points => seasons = points);
        game.Step(3);
        // Three seasons have gone by, but only the one with points is in the history, with the
        // 1000 from before the claim lowered them to 800.
        Assert.Equal([1000], seasons);
    }

    [Fact]
    public void A_season_that_a_wrong_clock_has_ended_goes_on_and_pays_no_second_time()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 1000);
        // Counted in days from the start, the visits fall on 0, 28, 0, 28, -28 and 28. The
        // season's end is thus met three times, and only the first claim brings gold.
        Visit(0);
        Visit(28);
        Assert.Equal(6000, Claim());
        Visit(-28);
        Visit(28);
        Assert.True(ItemManager.isPVPSeasonClaimable);
        // The season can be claimed again and the points fall to 800 again, but the gold stays, as
        // this season has paid already.
        Assert.Equal(0, Claim());
        Visit(-56); // before he has begun
        Visit(56);
        Assert.Equal(0, Claim());

        int Claim()
        {
            var gold = GoldInapp.ReadGold();
            // Assert.True itself is the callback, so a claim that reports false fails here, also
            // where no gold is due.
            PvPSeason.Claim(Assert.True);
            game.Step(3);
            Assert.Equal(800, DecodeData.Get(GAMESTATE.PVP_POINT));
            return GoldInapp.ReadGold() - gold;
        }

        void Visit(int later)
        {
            // The date moves before Begin, which takes it as the new zero of Elapsed. The 1000
            // points must be there at each visit, even after a claim had made them 800, because
            // going back brings the season's own points back.
            now = now.AddDays(later);
            game.Restart();
            Begin();
            game.Load("Home");
            game.Run(3);
            Assert.Equal(1000, DecodeData.Get(GAMESTATE.PVP_POINT));
        }
    }

    [Fact]
    public void A_prize_that_the_program_did_not_live_to_pay_comes_the_next_time()
    {
        game.Load("Home");
        game.Run(3);
        DecodeData.Set(GAMESTATE.PVP_POINT, 1000);
        game.Run(2);
        game.CatchUp();
        now = now.AddDays(28);
        PvPSeason.Claim(static _ => { }); // noted at once, paid in the next frame
        // No frame passes between the claim and the kill, so the payment has not run. After the
        // new start the points are still 1000 and the season still claimable, and the second claim
        // pays the 6000 once.
        game.Restart(isKilled: true);
        Begin();
        game.Load("Home");
        game.Run(3);
        Assert.Equal((1000, true), (DecodeData.Get(GAMESTATE.PVP_POINT), ItemManager.isPVPSeasonClaimable));
        var gold = GoldInapp.ReadGold();
        PvPSeason.Claim(static _ => { });
        game.Step(3);
        Assert.Equal((800, gold + 6000), (DecodeData.Get(GAMESTATE.PVP_POINT), GoldInapp.ReadGold()));
    }

    [Fact]
    public void A_good_season_also_brings_a_twin_power_and_the_item_of_old()
    {
        Read();
        DecodeData.Set(GAMESTATE.PVP_POINT, 12_000);
        now = now.AddDays(28);
        Read();
        // Both are noted before the claim: the ship is the one whose twin power must be 1
        // afterwards, and the unchanged count shows that a season's prize takes no league gift
        // with it.
        var (ship, waiting) = (PvPSeason.TwinShip, PvPSeason.Leagues.Waiting);
        PvPSeason.Claim(static _ => { });
        game.Step(3);
        Assert.Equal((1, waiting), (ItemManager.GetTwinPower(ship), PvPSeason.Leagues.Waiting));
        UIRewardOldPVP.ShowOnce();
        Assert.True(ItemManager.CheckStatusItem(TypeRewardAll.SUPER_WING_6, 1, 0));
    }

    [Fact]
    public void Stages_of_the_day_want_points_and_power()
    {
        ItemManager.combatPower = 50_000;
        ItemManager.SetTodayPvPPoint(200);
        // With power 50,000 and 200 points, steps 0 to 2 wait, so the claim of step 3 is refused.
        // One taken leaves two, and power 80,000 opens one more with the same points, which makes
        // three again.
        Assert.Equal((3, 0), (PvPSeason.OfToday.Waiting, PvPSeason.OfTodayPaid.Waiting));
        Assert.False(PvPSeason.OfToday.Claim(3));
        Assert.True(PvPSeason.OfToday.Claim(0));
        Assert.False(PvPSeason.OfToday.Claim(0));
        ItemManager.combatPower = 80_000;
        Assert.Equal(3, PvPSeason.OfToday.Waiting);
        var eggs = ItemManager.GetTotalEasterEgg();
        (ItemManager.isEasterEggEvent, ItemManager.combatPower) = (true, 500_000);
        ItemManager.SetTodayPvPPoint(600);
        Assert.True(PvPSeason.OfToday.Claim(6));
        Assert.Equal(eggs + 1, ItemManager.GetTotalEasterEgg());
    }

    /// <summary>
    /// What was reached stays reached: the points go down by 14, from 55 to 41 and from 22 to 8 for
    /// the day, yet the gift earned at 22 still waits and can be taken once.
    /// </summary>
    [Fact]
    public void A_defeat_takes_no_gift_that_waits()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 55);
        ItemManager.SetTodayPvPPoint(22);
        RoomManager.losePointEnd = 14;
        var match = new PvPGameConfig { pvpType = PVPType.PvP1vs1, maxPlayer = 2 };
        // The stake has to be taken before it can be lost. Lose then leaves the change in
        // MatchStake.Points, which is -14 here and is added to the day's count.
        MatchStake.Take(match);
        Assert.True(MatchStake.Lose(match));
        MatchStake.CountForToday(MatchStake.Points);
        Assert.Equal((41, 8), (DecodeData.Get(GAMESTATE.PVP_POINT), ItemManager.GetTodayPvPPoint()));
        Assert.Equal((1, 1, 1), (PvPSeason.OfToday.Waiting, PvPSeason.StagesDone, PvPSeason.Leagues.Waiting));
        Assert.True(PvPSeason.OfToday.Claim(0));
        Assert.False(PvPSeason.OfToday.Claim(0));
    }

    [Fact]
    public void A_gift_whose_day_is_still_to_come_goes_with_its_league()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, PVPPointCalculator.PointDatas[2]);
        // Keeps what the points have earned so far, before they drop to 0. The two leagues go on
        // waiting, but the later day opens no second cycle gift. With the points still there, the
        // same two day calls lead to two, as in the test of the four weeks.
        PvPSeason.KeepGifts();
        DecodeData.Set(GAMESTATE.PVP_POINT, 0);
        ItemManager.SetDayPVPSeason(1);
        ItemManager.SetDayPVPSeason(1);
        Assert.Equal((1, 2), (PvPSeason.Cycle.Waiting, PvPSeason.Leagues.Waiting));
    }

    [Fact]
    public void One_press_gives_all_that_wait_on_a_page()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 250);
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        // The tracks given after the step are emptied in the same call, so nothing waits on either
        // of them and a second press returns false.
        Assert.True(PvPSeason.Cycle.Claim(0, PvPSeason.Leagues, PvPSeason.Cycle));
        Assert.Equal((0, 0, gold + 6000), (PvPSeason.Leagues.Waiting, PvPSeason.Cycle.Waiting, DecodeData.Get(GAMESTATE.GOLD)));
        Assert.False(PvPSeason.Leagues.Claim(0, PvPSeason.Leagues, PvPSeason.Cycle));
    }

    [Fact]
    public void Leagues_pay_once_and_small_gifts_every_four_weeks()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 250);
        Assert.Equal((3, 1), (PvPSeason.Leagues.Waiting, PvPSeason.Cycle.Waiting));
        ItemManager.SetDayPVPSeason(1);
        ItemManager.SetDayPVPSeason(1);
        Assert.Equal(2, PvPSeason.Cycle.Waiting);
        Assert.True(PvPSeason.Cycle.Claim(0));
        DecodeData.Set(GAMESTATE.PVP_POINT, 30_000);
        // This skin is made his before the leagues pay, so that one of the fifteen claims meets
        // something he owns and gives two golden chests instead.
        Inventory.SetUnlockShipSkin("23", 1, default, "");
        var chests = ZarozedManager.GetZarozedChest(TypeZarozedShip.GOLDEN);
        for (var league = 0; league < 15; league++)
            Assert.True(PvPSeason.Leagues.Claim(league));
        Assert.Equal(chests + 2, ZarozedManager.GetZarozedChest(TypeZarozedShip.GOLDEN)); // for the skin that was his already
        Assert.All(new[] { TypeRewardAll.SKIN_SHIP_11, TypeRewardAll.SKIN_SHIP_23, TypeRewardAll.SKIN_SHIP_73, TypeRewardAll.SUPER_WING_6 },
            static kind => Assert.True(ItemManager.CheckStatusItem(kind, 1, 0)));
        Assert.Equal(1, ItemManager.GetPVPSeasonClaimed(1));
    }
}
