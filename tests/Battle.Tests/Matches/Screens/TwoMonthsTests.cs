/*
 * Lives through sixty days for three kinds of player and keeps a second account of gold and
 * crystals beside the game's own. Do is the heart of it: it runs one deed, lets frames pass,
 * compares the change of the purse with what was shown, and adds it to explained. Claim, Fight,
 * Survive, Tournament and Read turn the parts of a day into such deeds. What moves the purse
 * outside Do is not noticed at once, but makes the last comparison of the main test fail.
 */
using static Torvane.PvpTournamentManager;

namespace Torvane;

/// <summary>Sixty days of matches, tours, races, the arena, survival and seasons: the purse moves by what was shown, and by nothing else.</summary>
public sealed class TwoMonthsTests : IDisposable
{
    readonly TestGame game = new();
    (int Gold, int Crystals) explained;
    DateTime now = new(2027, 1, 11, 9, 0, 0, DateTimeKind.Utc);

    public TwoMonthsTests()
    {
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        // Called for its effect alone, and only after clock and server are set.
        _ = Calendar.Instance;
        TournamentHandler.Init("me", "me", "Me", false);
    }

    static (int Gold, int Crystals) Purse => (GoldInapp.ReadGold(), GoldInapp.ReadCrystal());

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The frames after the jump let the game take up the new hour before the next deed.
    /// </summary>
    void Pass(double hours)
    {
        now = now.AddHours(hours);
        game.Run(2);
    }

    /// <param name="shown">What the screen has promised, or asked for.</param>
    void Do(string what, Action deed, IEnumerable<PackItem> shown)
    {
        // The purse is read before the deed and again eight frames later, as payments may come
        // some frames after the call.
        var before = Purse;
        deed();
        game.Step(8);
        var (gold, crystals) = (Purse.Gold - before.Gold, Purse.Crystals - before.Crystals);
        // The name stands on both sides, so that a failure tells which deed it was. Only gold and
        // crystals are compared, and an empty list means that neither may move.
        Assert.Equal((what, Sum(TypeRewardAll.GOLD), Sum(TypeRewardAll.CRYSTAL)), (what, gold, crystals));
        explained = (explained.Gold + gold, explained.Crystals + crystals);

        int Sum(TypeRewardAll kind) => shown.Where(item => item.Kind == kind).Sum(static item => item.Amount);
    }

    void Claim(string what, RewardTrack track)
    {
        for (var i = 0; i < track.Steps.Length; i++)
        {
            // Looked up before the claim, which changes the state. Steps that do not wait are
            // claimed too, and must then give nothing.
            var (step, isWaiting) = (i, track.IsOpen && track.GetState(i) == UIChest.State.Close);
            Do(what, () => track.Claim(step), isWaiting ? track.Steps[step].Gifts : []);
        }
    }

    /// <summary>
    /// Pays the bet, ends the match and expects the computed win or, after a defeat, nothing more.
    /// Who cannot pay the bet does not play, and no stake is left open.
    /// </summary>
    void Fight(PVPType type, int bet, bool isWon)
    {
        var config = PvPGameConfig.CreateGameConfig(2, bet, BetType.Gold, "", type, 3);
        if (!GoldInapp.CheckGold(bet))
            return;
        Do("duels", () => MatchStake.Take(config), [new(TypeRewardAll.GOLD, -bet)]);
        if (isWon)
            Do("duels", () => MatchStake.Win(config), [new(TypeRewardAll.GOLD, new PVPFeeManager().CalculateWinAmount(config, false, false, atRoom: false))]);
        else
            Do("duels", () => MatchStake.Lose(config), []);
        ItemManager.SetTodayPvPPoint(MatchStake.Points);
    }

    [Theory, Trait("Category", "Long")]
    [InlineData(1, 0.5f, 10, 60_000)]
    [InlineData(3, 0.55f, 20, 300_000)]
    [InlineData(6, 0.6f, 33, 900_000)]
    public void All_that_comes_and_goes_is_explained(int duels, float skill, int wave, int power)
    {
        GoldInapp.UpdateGold(20_000, CollectGold.Campaign, PVPType.PvP1vs1);
        GoldInapp.UpdateCrystal(20, CollectCrystal.PvP, "", true, "", TransactionSource.None);
        (RoomManager.winPointEnd, RoomManager.losePointEnd) = (22, 16);
        // The number of duels is the seed, so each row of data has luck of its own.
        var chance = new RandomStream(duels);
        // Taken after the first gifts of gold and crystals, because explained starts at zero and
        // does not hold them.
        var (first, lastSeason) = (Purse, 0);
        var letters = new HashSet<string>();
        // Goes to nine o'clock of the next day, whatever hour it is: 24 hours from 09:00, 22 from
        // 11:36. The minutes stay. The days away pass through here as well, since continue still
        // runs it.
        for (var day = 0; day < 60; day++, Pass(24 - now.Hour + 9))
        {
            ItemManager.combatPower = power;
            if (duels < 6 && day is > 20 and < 50)
                continue; // away for a month
            ReadPvPUserScoreResponse season = null;
            ZelClientLib.RequestMananger.ReadPvPUserScore("me", reply => season = reply);
            game.Step(4);
            if (season.claimable)
            {
                // The league is kept and its rewards are listed before the claim, which may lower
                // the points. League 0 is promised nothing.
                var league = PvPSeason.League;
                Do("season", () => PvPSeason.Claim(static _ => { }), league > 0 ? PvPSeason.RewardsOf(league) : []);
                // Arguments are worked out from left to right: the old number is read first, then
                // the new one is stored and compared. A season offered twice running would fail
                // here.
                Assert.NotEqual(lastSeason, lastSeason = season.seasonId);
            }
            JoinNewPvpTour(static _ => { });
            game.Step(6);
            for (var i = 0; i < duels; i++)
            {
                var isWon = chance.Value < skill;
                // Every third duel is for 1000 gold, so who fights once a day never bets.
                Fight(PVPType.PvP1vs1, i % 3 == 2 ? 1000 : 0, isWon);
                // A tour of win streaks counts a victory as 1 and a defeat as 0; the other kinds
                // count the points of the match.
                ScorePvpTour(pvpTournamentData.Type == PvpTourType.WinStreak ? isWon ? 1 : 0 : MatchStake.Points, (int)pvpTournamentData.Type);
                game.Step(6);
            }
            Claim("day", PvPSeason.OfToday);
            Claim("leagues", PvPSeason.Leagues);
            Claim("four weeks", PvPSeason.Cycle);
            if (duels > 1 && GoldInapp.CheckCrystal(PVPArenaControler.GetJoinCost()))
            {
                Do("arena", () => PVPArenaControler.JoinArena(), [new(TypeRewardAll.CRYSTAL, -PVPArenaControler.GetJoinCost())]);
                // Only the fights move the arena on, so the loop ends when wins or defeats have
                // closed it. The bet is 0, so that a lack of gold does not stop a fight.
                while (PVPArenaControler.GetCurrentState() == ArenaState.InProgess)
                    Fight(PVPType.PVPArena, 0, chance.Value < skill);
                Do("arena", () => PVPArenaControler.Claim(null), [PVPArenaControler.GetCurrentReward()]);
            }
            for (var i = 0; i < duels; i++)
                Survive(chance.Value);
            // On odd days the prize is left unclaimed, so that it has to come as a letter and is
            // accounted for in Read.
            Tournament(wave + chance.Range(-3, 4), claims: day % 2 == 0);
            Read(letters);
        }
        // No stake or entry may still be open at the end, as closing one could move the purse
        // after the count.
        Assert.False(MatchLedger.LoseOpen());
        Assert.Equal((Purse.Gold - first.Gold, Purse.Crystals - first.Crystals), explained);
    }

    /// <summary>Whichever room is open that day.</summary>
    /// <param name="luck">0 is the last one flying.</param>
    void Survive(float luck)
    {
        // The day's schedule has to arrive first, because the type of room and its price are read
        // from it.
        PavoRequestBehaviour.RequestPvPSetting(HomeController.TakeSchedule);
        game.Step(4);
        var (type, price) = (GAMESTATE.survivalSetting.type, new SurvivalJoinCost().GetBetAmount());
        if (!GoldInapp.CheckCrystal(price))
            return;
        Do("survival", SurvivalRoomManager.Charge, [new(TypeRewardAll.CRYSTAL, -price)]);
        // Spreads the luck over the places: 0 gives place 1, the victory, and a value just below 1
        // gives the last, SurvivalSetting.Size.
        var rank = 1 + (int)(luck * SurvivalSetting.Size);
        MatchLedger.Settle(SurvivalRoomManager.Ledger, rank == 1 ? MatchEnd.Won : MatchEnd.Lost);
        new SurvivalResult(rank == 1, rank, 10, 0, 0, new SurvivalPVPPointCalculator().GetRankPoint(rank), 0, SurvivalSetting.Size).Count();
        // The list of prizes is built before Do starts the claim. Read later, IsClaimable would no
        // longer tell what had been waiting.
        Do("survival", () => SurvivalPrize.Claim(type).Show(),
            [.. SurvivalPrize.Of(type).Where(static prize => prize.IsClaimable).SelectMany(static prize => PackTable.Read(prize.Gifts))]);
    }

    void Tournament(int wave, bool claims)
    {
        TournamentHandler.LoadCurrentScate(static _ => { });
        game.Step(8);
        if (TournamentHandler.State != EventState.OnGoing || !GoldInapp.CheckGold(1000))
            return;
        Do("tournament", () => TournamentHandler.JoinTournament(), [new(TypeRewardAll.GOLD, -1000)]);
        TournamentHandler.BeginRun();
        TournamentHandler.SendUserMatchInfo(wave, "10:00", null);
        // A tenth of an hour, six minutes, beyond the end of flying, so that the tour is surely in
        // its paying time when it is loaded again.
        Pass(TournamentHandler.Left.TotalHours + 0.1);
        TournamentHandler.LoadCurrentScate(static _ => { });
        game.Step(8);
        Assert.Equal(EventState.OnRewarding, TournamentHandler.State);
        if (claims && TournamentHandler.IsShowClaimButton)
            Do("tournament", () => TournamentHandler.Claim(null), TournamentHandler.RewardOf(TournamentHandler.MyTopPosition));
    }

    /// <summary>Takes what is in new letters, as the mail's own screen does.</summary>
    void Read(HashSet<string> known)
    {
        List<Inbox> letters = null;
        RequestBehaviour.PostRequest(new FetchGlobalInboxRequest { userId = "me", limit = 100 }, reply => letters = reply.records);
        game.Step(4);
        // Add returns false for a letter already known, so its gifts are given once though the
        // letter is fetched again on later days. Letters without items are passed over.
        foreach (var letter in letters.Where(letter => letter.itemsType?.Length > 0 && known.Add(letter.ibId)))
        {
            var present = new Present(TransactionSource.Inbox, DetailSource.Inbox);
            Do("mail", () =>
            {
                foreach (var (item, amount) in letter.itemsType.Zip(letter.itemsAmount))
                    MailGifts.Give(present, item, amount);
            }, letter.itemsType.Zip(letter.itemsAmount, static (item, amount) => new PackItem(MailGifts.KindOf(item), amount)));
        }
    }
}
