/*
 * Plays the clan boss against LocalWorld, from the requests behind its page to flights in the
 * battle scene, and then the aid that clan members ask for and give. Read() and Ask() talk to the
 * clan and leave the boss in GAMESTATE.clanBoss and the members in ClanBossHome.news. The clock
 * shows the field now, so a test moves hours and weeks by adding to it, and the game takes notice
 * with its next request or check. After a restart Begin() has to be called again before the test
 * goes on.
 */
using Torvane.Clan;

namespace Torvane.Tests;

/// <summary>The boss that the player's clan wears down, and what its members give each other.</summary>
public sealed class ClanBossTests : IDisposable
{
    /// <summary>
    /// As a field it exists before the constructor calls Begin(). xUnit builds a new object for
    /// each test case, so every case has its own game and clock.
    /// </summary>
    readonly TestGame game = new();
    static readonly DateTime tuesday = new(2027, 3, 2, 12, 0, 0, DateTimeKind.Utc);
    DateTime now = tuesday;

    public ClanBossTests() => Begin();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looked up at each use, because a reply can put another boss in its place; a test that needs
    /// the old one keeps its id.
    /// </summary>
    static ClanBossInfo Boss => GAMESTATE.clanBoss;

    /// <summary>
    /// The lambdas read the field whenever they are called, so changing now is enough to move both
    /// clocks.
    /// </summary>
    void Begin()
    {
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - tuesday).TotalSeconds);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        DecodeData.Set(GAMESTATE.LEVEL, 60);
    }

    /// <summary>
    /// The status stays null until the callback runs, so a request without an answer fails just
    /// like one that is refused.
    /// </summary>
    void Ask(ClanBaseRequest<ReadClanBossResponse> request)
    {
        int? heard = null;
        ClanBossHome.Ask(request, status => heard = status);
        game.Step(2);
        Assert.Equal(Reply.OK, heard);
    }

    void Read() => Ask(new ReadClanBossRequest { userId = "me" });

    /// <summary>
    /// Does not check whether the wish is accepted, since tests also use it for wishes that are
    /// turned down.
    /// </summary>
    void AskFor(ClanAidType type)
    {
        UIClanAid.Instance.ClickAsk(type);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        game.Step(2);
    }

    [Fact]
    public void Whoever_leaves_takes_his_damage_along()
    {
        Read();
        game.Load("ClanBossPlay");
        // Waits for a part that can be hurt, because blows before that would leave no damage to
        // take along.
        Assert.True(game.RunUntil(static () => GameManager.Instance.clanBossController is { } boss
            && boss.childModules.Any(static part => part.enableDamage && part.hp > 0),
            20));
        foreach (var part in GameManager.Instance.clanBossController.childModules)
            part.TakeDamageByLazer(40, 0, DamageType.Beam, 1);
        game.Step(2);
        game.LeaveBattle();
        Assert.True(game.RunUntil(static () => Scenes.Find<EndClanBoss>() != null, 10));
        game.Step(3);
        Assert.Equal(0, ItemManager.totalDameInTurn); // nothing is counted behind the result
        Read();
        Assert.True(ClanBossHome.news.members.Find(static member => member.userId == "me").point > 0);
        game.PressBack();
        Assert.True(game.RunUntil(static () => Scenes.Current != "ClanBossPlay", 5));
    }

    /// <summary>Also where the ship leaves because time is up, or the player has had enough.</summary>
    [Theory, InlineData(true, false), InlineData(true, true), InlineData(false, false), InlineData(false, true)]
    public void An_end_before_its_result_counts_or_its_flight_comes_back(bool isWon, bool isKilled)
    {
        Read();
        // The turn is taken first, so that there is something to give back when the flight is
        // lost.
        Assert.True(ClanBossHome.TryTakeTurn());
        game.Load("ClanBossPlay");
        Assert.True(game.RunUntil(static () => GameManager.Instance.clanBossController is { } boss
            && boss.childModules.Any(static part => part.enableDamage && part.hp > 0),
            20));
        foreach (var part in GameManager.Instance.clanBossController.childModules)
            part.TakeDamageByLazer(40, 0, DamageType.Beam, 1);
        // Both ways stop before the result page: one as a win still waiting, the other because the
        // time is over.
        if (isWon)
            GameManager.state = GameManager.State.WaitWin;
        else
            GameManager.Instance.OutOfTime();
        game.Run(1);
        game.CatchUp();
        for (var start = 0; start < 3; start++)
        {
            game.Restart(isKilled && start < 2); // the last one finds what is owed from before
            Begin();
            Read();
            game.Load("BossClan");
            game.Run(1);
            game.CatchUp();
            // Without a kill the damage counts and one of two free flights is left. After a kill
            // nothing counts and both are there again, and no later start may change either
            // outcome.
            Assert.Equal((!isKilled, isKilled ? 2 : 1),
                (ClanBossHome.news.members.Exists(static member => member is { userId: "me", point: > 0 }), ClanBossHome.FreeTurns));
        }
        // Without crystals only free flights can begin, so being refused one more than the number
        // shown proves that none is hidden.
        DecodeData.Set(GAMESTATE.CRYSTAl, 0);
        for (var left = ClanBossHome.FreeTurns; left > 0; left--)
        {
            Assert.True(ClanBossHome.TryTakeTurn());
            game.Step(2);
        }
        Assert.False(ClanBossHome.TryTakeTurn());
    }

    [Theory, InlineData(1, null), InlineData(0, "2")]
    public void A_flight_that_costs_crystals_says_so_where_it_begins(int free, string price)
    {
        Read();
        // With a free flight no price may be seen, which the test writes as null; without one the
        // tag has to be visible and say 2.
        ClanBossHome.FreeTurns = free;
        UiCustomClanBoss.Show();
        Assert.Equal(price, UiCustomClanBoss.Instance.txtTurn is { Host.Active: true } tag ? tag.amount.Text : null);
    }

    [Fact]
    public void It_only_falls_with_the_player_and_his_share_comes_once()
    {
        Read();
        var (id, before) = (Boss.id, Boss.currHp);
        // In ten hours the clan does damage without the player, but must not bring the boss below
        // a quarter of its health.
        now = now.AddHours(10);
        Read();
        Assert.InRange(Boss.currHp, Boss.startHp / 4, before - 1);

        var flights = 0;
        // The damage asked for is far beyond what one flight may do and is cut to the limit, so
        // several flights are needed.
        for (; Boss.currHp > 0; flights++)
            Ask(new DamageClanBossRequest { userId = "me", bossId = id, damage = long.MaxValue });
        Assert.InRange(flights, 3, 9); // one alone takes little
        // The points of all members must make exactly the full health: the last blow counts only
        // as far as there was health left.
        now = now.AddHours(10);
        Read();
        Assert.Equal(Boss.startHp, ClanBossHome.news.members.Sum(static member => (long)member.point)); // nobody hits one that has fallen

        now = now.AddDays(2);
        Read();
        Assert.NotEqual(id, Boss.id);
        // Half of the health is allowed as a difference, for what the clan may have done to the
        // new boss by now.
        Assert.Equal(Boss.startHp, Boss.currHp, Boss.startHp / 2d);
        game.Load("BossClan");
        // The second call must pay nothing; one share is 5 crystals and an epic chest.
        for (var press = 0; press < 2; press++)
            ClanBossHome.Instance.Claim();
        Assert.Equal((5, 1), (DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetEpicChest()));
    }

    /// <summary>The clan goes on without him, to the last day of the week.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_share_is_seen_from_home_by_who_was_away_as_the_boss_fell(bool hasChangedClan)
    {
        Read();
        // Three flights earn him a share but leave the boss standing, so the clan has to finish it
        // during the nine days.
        for (var flight = 0; flight < 3; flight++)
            Ask(new DamageClanBossRequest { userId = "me", bossId = Boss.id, damage = long.MaxValue });
        Assert.True(Boss.currHp > 0);
        now = now.AddDays(9);
        // Joining both in turn makes sure that one is a change of clan, whichever was his. The
        // share from the old clan must stay his.
        for (var clan = 0; clan < 2 && hasChangedClan; clan++) // one of them is his own
            RequestBehaviour.PostRequest(new JoinClanRequest { userId = "me", clanId = $"{clan}" }, static _ => { });
        game.Step(2);
        game.Load("Home");
        Assert.True(game.RunUntil(static () => Sign == 1, 5));
        Assert.True(ClanBossHome.TakeShare());
        Assert.Equal((1, 0), (ItemManager.GetEpicChest(), Sign));
    }

    [Fact]
    public void A_flight_that_the_end_of_the_week_overtakes_still_brings_its_boss_down()
    {
        now = now.AddHours(34.5); // on Wednesday, before midnight
        // Read() runs once to fetch the boss; flights follow until the health left is no more than
        // one flight can take.
        for (Read(); Boss.currHp > Boss.maxDamage;)
            Ask(new DamageClanBossRequest { userId = "me", bossId = Boss.id, damage = long.MaxValue });
        // Kept because the hour below brings the next boss. The last flight still names the old
        // one, so the new id is one higher while one share waits.
        var last = Boss.id;
        now = now.AddHours(1);
        Ask(new DamageClanBossRequest { userId = "me", bossId = last, damage = long.MaxValue });
        Assert.Equal((last + 1, 1), (Boss.id, ClanBossHome.Waiting));
    }

    [Fact]
    public void A_share_that_nobody_has_claimed_waits_beside_that_of_the_next_boss()
    {
        // The week moves on only after the inner loop has brought the boss down. Nothing is
        // claimed in between, so two shares pile up.
        for (var week = 0; week < 2; week++, now = now.AddDays(7))
            for (Read(); Boss.currHp > 0;)
                Ask(new DamageClanBossRequest { userId = "me", bossId = Boss.id, damage = long.MaxValue });
        game.Load("BossClan");
        game.Step(2);
        while (ClanBossHome.Instance.btnClaim.Host.Active)
            ClanBossHome.Instance.btnClaim.Click();
        Assert.Equal((2, false), (ItemManager.GetEpicChest(), ClanBossHome.Instance.txtPrize.Host.Active)); // nothing is promised any more
    }

    [Fact]
    public void Who_strikes_the_last_blow_gets_his_share_there()
    {
        Read();
        // Stops when one more flight is enough, so the battle that follows ends the boss.
        while (Boss.currHp > Boss.maxDamage)
            Ask(new DamageClanBossRequest { userId = "me", bossId = Boss.id, damage = long.MaxValue });
        game.Load("ClanBossPlay");
        Assert.True(game.RunUntil(static () =>
        {
            // The controller may not be there yet, so an empty list takes its place. The blows are
            // repeated at each check, since a part may open to damage later than others.
            foreach (var part in GameManager.Instance.clanBossController?.childModules ?? [])
                if (part.enableDamage && part.hp > 0)
                    part.TakeDamageByLazer(100_000, 0, DamageType.Beam, 1);
            return Scenes.Find<EndClanBoss>() != null;
        }, 60));
        var result = Scenes.Find<EndClanBoss>();
        game.Step(3);
        Assert.True(result.btnClaim.Host.Active);
        // The second press must add no chest.
        for (var press = 0; press < 2; press++)
            result.ClickClaim();
        Assert.Equal(1, ItemManager.GetEpicChest());
        Assert.False(result.btnClaim.Host.Active);
    }

    [Fact]
    public void The_clock_may_have_been_ahead()
    {
        foreach (var days in new[] { 900, 907, 0, 3 })
        {
            // Counted from the fixed Tuesday and not from the last value, so the clock can go back
            // from day 907 to day 0.
            now = tuesday.AddDays(days);
            Read();
            while (Boss.currHp > 0)
                Ask(new DamageClanBossRequest { userId = "me", bossId = Boss.id, damage = long.MaxValue });
            game.Load("BossClan");
            ClanBossHome.Instance.Claim();
            game.Settle();
        }
        // One chest for each visit: days 0 and 3 meet different bosses, and the shares taken in
        // the far future must not block those that come after them.
        Assert.Equal(4, ItemManager.GetEpicChest());
    }

    [Fact]
    public void Two_flights_a_day_are_free_and_further_ones_cost_crystals()
    {
        // Enough for exactly one paid flight: two tries are free, the third takes the crystals and
        // the fourth is refused.
        DecodeData.Set(GAMESTATE.CRYSTAl, ClanBossHome.Price);
        Read();
        // The selector takes a turn whenever it runs, so this sequence may be gone through only
        // once.
        Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(_ =>
        {
            var isPaid = ClanBossHome.TryTakeTurn();
            game.Step(2);
            return isPaid;
        }));
        Assert.Equal(0, DecodeData.Get(GAMESTATE.CRYSTAl));
        now = now.AddDays(1);
        Read();
        Assert.Equal(2, ClanBossHome.FreeTurns);
    }

    [Fact]
    public void Midnight_brings_free_flights_to_the_open_page()
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, ClanBossHome.Price);
        _ = Calendar.Instance;
        game.Run(2);
        Read();
        for (var flight = 0; flight < 2; flight++)
        {
            ClanBossHome.TryTakeTurn();
            BattleFare.Use();
            game.Step(2);
        }
        game.Load("BossClan");
        game.Run(2);
        Assert.True(ClanBossHome.Instance.btnCrystal.Host.Active);
        // The page is not loaded again; it has to bring the free button back by itself.
        now = now.AddDays(1);
        Assert.True(game.RunUntil(static () => Scenes.Find<ClanBossHome>() is { btnFight.Host.Active: true }, 10));
    }

    /// <summary>Each of them is another boss, whose parts are told apart in its own way.</summary>
    [Theory]
    [InlineData(40), InlineData(60), InlineData(80), InlineData(100), InlineData(120), InlineData(140), InlineData(160)]
    public void What_the_clan_has_shot_off_stays_off(int level)
    {
        Read();
        (Boss.level, Boss.startHp, Boss.currHp, Boss.maxDamage) = (level, 60_000, 24_000, 6_000);
        game.Load("ClanBossPlay");
        Assert.True(game.RunUntil(static () => GameManager.Instance.clanBossController is { } boss
            && boss.childModules.Any(static part => part.enableDamage && part.hp > 0),
            20));
        Player.Instance.canDie = false;
        game.Run(4);
        var boss = GameManager.Instance.clanBossController;
        // What is left is spread over the parts: their sum and the boss as a whole both show
        // 24,000, and at least one part arrives already shot off.
        Assert.Equal(24_000, boss.childModules.Sum(static part => Math.Max(0, part.hp)), 100d);
        Assert.Equal(24_000, boss.hp, 100d);
        Assert.Contains(boss.childModules, static part => part.hp <= 0);

        // Strikes every living part at each check until the result appears. The limit ends the
        // flight with about 18,000 health left, hence the 6,000 points further down.
        Assert.True(game.RunUntil(() =>
        {
            foreach (var part in boss.childModules)
                if (part.hp > 0)
                    part.TakeDamageByLazer(40, 0, DamageType.Beam, 1);
            return Scenes.Find<EndClanBoss>() != null;
        }, 120));
        game.Step(3);
        Read();
        Assert.Equal(6_000, ClanBossHome.news.members.Find(static member => member.userId == "me").point, 60d);
        // Held for one step, so that a frame sees the key pressed.
        Input.PressKey(Key.Enter);
        game.Step();
        Input.ReleaseKey(Key.Enter);
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossClan", 5));
    }

    /// <summary>Few flights reach its next phase, so it brings the attacks of that along.</summary>
    [Theory]
    [InlineData(40), InlineData(60), InlineData(80), InlineData(100), InlineData(120), InlineData(140), InlineData(160)]
    public void One_flight_sees_five_attacks(int level)
    {
        Read();
        (Boss.level, Boss.currHp) = (level, Boss.startHp);
        game.Load("ClanBossPlay");
        game.Step(2);
        Player.Instance.canDie = false;
        // The player neither dies nor shoots, so the boss stays at full health in phase 0 and the
        // attacks seen belong to that phase.
        PlayerController.Instance.shootBanned = true;
        var boss = GameManager.Instance.clanBossController;
        Assert.All(boss.phaseShots, static attacks => Assert.InRange(attacks, 5, 9)); // the clan may have shot off its first phases
        HashSet<string> seen = [];
        // Add() is true only for a new clip, so the run ends as the fifth different attack begins.
        // The message is built after the run and names those seen.
        Assert.True(game.RunUntil(() => boss.currentClipName.Contains("_S") && seen.Add(boss.currentClipName) && seen.Count == 5, 150), string.Join(' ', seen));
        Assert.Equal(0, boss.currentPhase);
    }

    [Fact]
    public void The_page_of_the_clan_does_not_cover_the_boss_that_it_leads_to()
    {
        // Begins in an empty scene, so that the clan page comes from InitClan() and its end from
        // the change to the boss.
        game.Load("Test/Empty");
        PavoRequestBehaviour.InitClan();
        Assert.True(game.RunUntil(static () => UIClanInfor.hasInstance, 3));
        game.Settle();
        PavoRequestBehaviour.InitClanBoss();
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossClan", 5));
        Assert.False(UIClanInfor.hasInstance);
    }

    [Theory, InlineData(false, 100), InlineData(true, 150)]
    public void A_gift_to_a_member_counts_for_the_clan(bool isBetterMember, int points)
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, 1);
        if (isBetterMember)
            PavoRequestBehaviour.RegisterClanSub();
        // What members ask for changes with time, so the clock goes on by an hour until one of
        // them wants the crystal that the player has.
        for (var isAsked = false; !isAsked;)
        {
            now = now.AddHours(1);
            RequestBehaviour.PostRequest(new FetchClanAidRequest { userId = "me" }, reply => isAsked = reply.records.Exists(IsCrystal));
            game.Step(3);
        }
        PavoRequestBehaviour.InitClan();
        Assert.True(game.RunUntil(static () => UIClanInfor.hasInstance, 3));
        var before = ClanPoints();
        UIClanInfor.Instance.members.Offset = default; // he looks at the best
        UIClanAid.Load();
        Assert.True(game.RunUntil(static () => UIClanAid.hasInstance, 3));
        UIClanAid.Instance.ClickGive(UIClanAid.news.records.Find(IsCrystal));
        game.Step(4);
        // The same number has to reach the clan's points and the daily quest, 100 or 150, while
        // the gift itself counts as 1.
        Assert.Equal((1, points, points),
            (AchivermentManager.donateToClan, ClanPoints() - before, QuestTrack.Daily.GetProgress((int)NewDailyQuestID.LOGIN_CLAN)));
        Assert.Equal(default, UIClanInfor.Instance.members.Offset);

        static bool IsCrystal(ClanAid aid) => aid.aidType == ClanAidType._1_CRYSTAL;

        // The separators are taken out because int.Parse does not accept them by default.
        static int ClanPoints() => int.Parse(UIClanInfor.Instance.txtPoint.Text.Replace(",", ""));
    }

    [Fact]
    public void A_gift_to_the_player_is_seen_until_he_takes_it()
    {
        UIClanAid.Load();
        Assert.True(game.RunUntil(static () => UIClanAid.hasInstance, 3));
        AskFor(ClanAidType.CHEST_EPIC);
        // Enough time for the clan to have fulfilled the wish.
        now = now.AddHours(21);
        game.Load("Home");
        Assert.True(game.RunUntil(static () => Sign == 1, 5));

        List<Inbox> letters = null;
        RequestBehaviour.PostRequest(new FetchReceivedInboxRequest { limit = 9 }, reply => letters = reply.records);
        game.Step(2);
        // The letter has to lead to the aid page through its own button, so it is opened the way a
        // player would do it.
        PopupOpenMail.Show(letters.Find(Mail.IsGiveAndTake));
        game.Settle();
        game.Press(PopupOpenMail.Instance.btnGo);
        Assert.True(game.RunUntil(static () => UIClanAid.hasInstance, 3));
        UIClanAid.Instance.ClickClaim();
        Assert.Equal((1, 0), (ItemManager.GetEpicChest(), Sign));
    }

    /// <summary>
    /// The clan's tab counts shares of a boss as well as gifts, so tests of both read it.
    /// </summary>
    static int Sign => TabAttribute.Of(Place.People).First(static tab => tab.Name == "btn_clan").Waiting;

    [Fact]
    public void A_gift_is_given_once_and_comes_once()
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        ItemManager.AddEpicChest(9, CollectChest.Buy, "", TransactionSource.Chest);
        UIClanAid.Load();
        game.Settle();
        Assert.True(game.RunUntil(static () => UIClanAid.hasInstance, 3));
        var ui = UIClanAid.Instance;
        // No wish has this id, so the gift is refused: the nine chests stay, and a message says
        // why.
        ui.ClickGive(new() { aidId = -1, aidType = ClanAidType.CHEST_EPIC });
        game.Step(2);
        Assert.Equal((9, "Somebody was quicker."), (ItemManager.GetEpicChest(), ToastManager.Instance.textToast.Text));
        AskFor(ClanAidType.CHEST_EPIC);
        AskFor(ClanAidType.CHEST_EPIC); // one wish at a time
        // Too early, as no gift has come yet; it must give nothing, or the count below would go
        // beyond 10.
        ui.ClickClaim();

        now = now.AddHours(21);
        UIClanAid.Load();
        game.Run(1);
        Web.Cut = true; // the clan does not hear of it
        UIClanAid.Instance.ClickClaim();
        Assert.Equal(10, ItemManager.GetEpicChest());
        // What the claim has changed must be stored before the kill, or the second claim would be
        // tried against an older state.
        StoreFile.Finish();
        game.Step(2);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Begin();
        UIClanAid.Load();
        game.Run(1);
        // The clan has not heard of the first claim, so the player's own record has to prevent a
        // second chest.
        UIClanAid.Instance.ClickClaim();
        Assert.Equal(10, ItemManager.GetEpicChest());
        AskFor(ClanAidType._2000_GOLD); // by now it has heard
        Assert.Equal(ClanAidType._2000_GOLD, UIClanAid.news.mine?.aidType);

        // ToArray() fixes the list first, because taking things away can change which types still
        // pass the check.
        foreach (var type in ClanAids.All.Where(ClanAids.CheckValidAcceptClanAid).ToArray())
        {
            var count = ClanAids.Of(type).Count();
            ClanAids.MinusClanAid(type);
            Assert.Equal(count - ClanAids.Of(type).Amount, ClanAids.Of(type).Count());
        }
    }

    [Theory]
    [InlineData(ClanAidType.EVENT_BOOSTER_20)]
    [InlineData(ClanAidType.LETTER_5)]
    public void What_the_tide_needs_can_be_asked_for_while_it_runs(ClanAidType type)
    {
        GAMESTATE.version = 93;
        UIClanAid.Load();
        Assert.True(game.RunUntil(static () => UIClanAid.hasInstance, 3));
        // At this date nothing comes of the wish; eighteen days later the same call is accepted.
        AskFor(type);
        Assert.Null(UIClanAid.news.mine);

        now = now.AddDays(18);
        AskFor(type);
        now = now.AddHours(7);
        UIClanAid.Load();
        game.Run(1);
        UIClanAid.Instance.ClickClaim();
        // The letters count from 0, so LETTER_5 is found at 4, and the booster waits under a key
        // of its own. Each case must leave the other's count at 0.
        Assert.Equal(type == ClanAidType.LETTER_5 ? (1, 0) : (0, 1),
            (NewbieEventManager.GetLetterNum(4), WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_20 + "Claiming")));
        Assert.Equal(type == ClanAidType.LETTER_5, ClanAids.CheckValidAcceptClanAid(type)); // a booster from the clan is the player's own to use
    }
}
