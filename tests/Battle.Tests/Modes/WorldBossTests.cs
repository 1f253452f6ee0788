/*
 * Tests the boss shared by all players against LocalWorld, which answers in place of a server, and
 * under a clock that the tests move by hand. Time is the field now: MachineClock reads it, so
 * adding hours or days to it is how turns return, the boss weakens and a new week begins. Read has
 * to come before anything that uses Boss, as it fetches the boss, and it is called again after a
 * jump in time to see the change. Hurt reports a flight's damage. Answers arrive through
 * callbacks, so the game is stepped twice before they are checked. The constructor runs anew for
 * each test case, so clock and game start afresh.
 */
namespace Torvane.Tests;

/// <summary>The boss that all players wear down: its week, the player's flights against it, and what he gets for them.</summary>
public sealed class WorldBossTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The weekday counts, as the boss keeps to a week. From this Tuesday noon, four days lead to
    /// Saturday noon and five to Sunday.
    /// </summary>
    static readonly DateTime tuesday = new(2027, 3, 2, 12, 0, 0, DateTimeKind.Utc);
    DateTime now = tuesday;

    /// <summary>
    /// The lambdas read the field at each call, so one assignment to now moves the time of day and
    /// the elapsed seconds together. Server, user and level are set after the game exists and
    /// before a test asks for the boss.
    /// </summary>
    public WorldBossTests()
    {
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - tuesday).TotalSeconds);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        DecodeData.Set(GAMESTATE.LEVEL, 30);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looks at the static field afresh each time. After Read it may be another boss, so a test
    /// that compares across time keeps the id or the life in a local.
    /// </summary>
    static WorldBossConfig Boss => GAMESTATE.bossWorld;

    /// <summary>
    /// Fails if no answer has come after two steps, so a test does not go on with an old boss.
    /// </summary>
    void Read()
    {
        var isThere = false;
        ReadDataBossWorld.RequestDataBoss(found => isThere = found);
        game.Step(2);
        Assert.True(isThere);
    }

    /// <summary>
    /// Boss must have been read, because its id goes along with the damage. A place is told only
    /// for real damage: with 0 the text has to stay empty.
    /// </summary>
    void Hurt(long damage)
    {
        var place = "";
        PushDameUser.RequestDataBoss(new("me", "Me", Boss.id, damage, damage, 1), Assert.True, told => place = told);
        game.Step(2);
        Assert.Equal(damage > 0, place != "");
    }

    [Fact]
    public void It_falls_by_the_hour_and_by_the_player_who_may_strike_the_last_blow()
    {
        Read();
        var (id, before) = (Boss.id, Boss.currHp);
        now = now.AddHours(5);
        Read();
        // No flight of the player lies between the two readings, so the fall is the work of the
        // others.
        Assert.True(Boss.currHp < before);

        before = Boss.currHp;
        Hurt(12_345);
        Assert.Equal(before - 12_345, Boss.currHp);
        ReadTopBossWorld.RequestTopBossWorld("me", id, Assert.True);
        game.Step(2);
        // Twenty rows of the best and then the player's own, whatever his place is. The true place
        // stands in bossPlace and lies beyond 21.
        Assert.Equal((21, "me"), (GAMESTATE.usLB.Count, GAMESTATE.usLB[^1].id)); // behind the best
        Assert.True(int.Parse(GAMESTATE.bossPlace) > 21);

        now = now.AddDays(4); // all others have done what they can
        Read();
        // Time alone brings the boss down to LastStand and no further; below that only the
        // player's blows count.
        Assert.Equal((id, LocalWorld.LastStand, false), (Boss.id, Boss.currHp, Boss.dead));
        Hurt(3_000);
        Assert.Equal(LocalWorld.LastStand - 3_000, Boss.currHp);
        Hurt(90_000);
        // The blow is greater than the life left, which stops at 0 and does not go negative.
        Assert.Equal((0, true), (Boss.currHp, Boss.dead));
        ReadTopBossWorld.RequestTopBossWorld("me", id, Assert.True);
        game.Step(2);
        // The whole blow is credited, also the part beyond the last of the life: 105,345 in all.
        Assert.Equal(12_345 + 3_000 + 90_000, GAMESTATE.usLB.Single(static row => row.id == "me").totalDamage);
        var (best, place) = (GAMESTATE.usLB[0].totalDamage, GAMESTATE.bossPlace);
        now = now.AddHours(4); // nobody hits one that has fallen
        ReadTopBossWorld.RequestTopBossWorld("me", id, Assert.True);
        game.Step(2);
        Assert.Equal((best, place), (GAMESTATE.usLB[0].totalDamage, GAMESTATE.bossPlace));

        now = now.AddHours(20); // Sunday: the next one is announced, and nobody has hurt it yet
        ReadTopBossWorld.RequestTopBossWorld("me", id, Assert.True);
        game.Step(2);
        Assert.DoesNotContain(GAMESTATE.usLB, static row => row.id == "me");
        Read();
        // The id grows by one with the new boss, which is known but does not yet fight.
        Assert.Equal((id + 1, false), (Boss.id, BossWorldHomeController.IsAwake));
    }

    [Fact]
    public void A_blow_into_its_last_stand_counts_in_full_and_takes_nothing_from_the_others()
    {
        now = now.AddDays(1);
        Read();
        ReadTopBossWorld.RequestTopBossWorld("me", Boss.id, Assert.True);
        game.Step(2);
        var best = GAMESTATE.usLB[0];
        // Chosen to end 5,000 below LastStand: the first part uses up what the others could still
        // have taken, the rest goes into the last stand.
        Hurt(Boss.currHp - LocalWorld.LastStand + 5_000);
        Assert.Equal(LocalWorld.LastStand - 5_000, Boss.currHp);
        ReadTopBossWorld.RequestTopBossWorld("me", Boss.id, Assert.True);
        game.Step(2);
        // The row is looked up by its id, since the player's blow may have changed the order of
        // the list.
        Assert.Equal(best.totalDamage, GAMESTATE.usLB.Single(row => row.id == best.id).totalDamage);
    }

    [Fact]
    public void A_turn_is_given_back_once_when_the_program_dies_in_the_fight()
    {
        Read();
        BossTurns.Take();
        // Read after the turn was taken. Taking it without a battle leaves the state of a program
        // that died in flight.
        var left = BossTurns.Left;
        // The first visit gives the turn back. The second must find the same number, which shows
        // that the return is not repeated.
        for (var visit = 0; visit < 2; visit++)
        {
            game.Load("BossWorldLoopy");
            game.Run(1);
            Assert.Equal(left + 1, BossTurns.Left);
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_flight_that_was_bought_comes_back_beside_all_that_came_meanwhile(bool isBought)
    {
        Read();
        // The full number of turns, needed below to tell a bought flight from those that come with
        // time.
        var most = BossTurns.Left;
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        while (BossTurns.Left > 0)
            BossTurns.Take();
        if (isBought)
        {
            BattleFare.Use();
            Assert.True(BossTurns.TryBuy());
        }
        now = now.AddHours(3);
        // After three hours all turns are back. The bought flight is added on top, most + 1, while
        // an ordinary one does not lift the number above most. The Take at the end starts the next
        // flight, which the second visit returns, so the same number is expected twice.
        for (var death = 0; death < 2; death++) // the program died in it, and in the next one
        {
            game.Load("BossWorldLoopy");
            game.Run(1);
            Assert.Equal(isBought ? most + 1 : most, BossTurns.Left);
            BossTurns.Take();
        }
    }

    [Fact]
    public void The_lit_tab_of_its_screen_leads_back_to_the_cards()
    {
        Read();
        game.Load("BossWorldLoopy");
        game.Run(1);
        var foot = Scenes.Find<FootBar>();
        // The button pressed is the one already selected, which must still lead somewhere.
        game.Press(foot.buttons[foot.Selected]);
        Assert.True(game.RunUntil(static () => CardPage.Opened == Shelf.Solo, 5));
    }

    /// <summary>Who is there at midnight has heard of the next one before his screen looks at the clock.</summary>
    [Theory, InlineData(0), InlineData(90_000)]
    public void Its_screen_goes_with_it(long damage)
    {
        // Saturday, 22:54 UTC. The 0.2 hours added below make it 23:06, and in between this boss's
        // time runs out. The damage of 90,000 kills it first in one of the cases, so the screen is
        // tested with a living and with a dead boss.
        now = tuesday.AddDays(4).AddHours(10.9);
        Read();
        Hurt(damage);
        game.Load("BossWorldLoopy");
        game.Run(1);
        Assert.Equal(("BossWorldLoopy", damage > 0), (Scenes.Current, Boss.dead));
        now = now.AddHours(0.2);
        // The new boss is fetched while the old screen is still open; that screen has to notice by
        // itself and go to Home.
        Read();
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 5));
    }

    [Theory]
    [InlineData(10, 30)]
    [InlineData(11, 15)]
    public void Turns_come_back_with_the_time(int vip, int minutes)
    {
        ItemManager.vip = vip;
        // Vip is set first and the turns are filled after it, so most is the full number for this
        // player.
        BossTurns.Renew();
        var most = BossTurns.Left;
        for (var turn = 0; turn < most; turn++)
            BossTurns.Take();
        // With none left, the price is 1000 for each minute until the next turn: 30,000 or 15,000.
        Assert.Equal((0, minutes * 1000, true), (BossTurns.Left, BossTurns.Price, BossTurns.IsVideoOffered));

        // Half a minute is left, and it is charged as a whole one: 1000.
        now = now.AddMinutes(minutes - 0.5);
        Assert.Equal((0, 1000), (BossTurns.Left, BossTurns.Price));
        // For 30 minutes the clock now stands at 59.5 since the turns were used, so one has
        // returned and the second has not.
        now = now.AddMinutes(minutes);
        Assert.Equal(1, BossTurns.Left);
        now = now.AddDays(2);
        Assert.Equal(most, BossTurns.Left);
        for (var turn = 0; turn < most; turn++)
            BossTurns.Take();
        // The last turn was now taken in the future. One turn is granted, and the wait for the
        // next may not exceed a single interval, though the clock went back by 30 days.
        now = now.AddDays(-30); // the clock was ahead before
        Assert.Equal(1, BossTurns.Left);
        Assert.True(BossTurns.UntilNext <= TimeSpan.FromMinutes(minutes));
        BossTurns.Renew(); // another boss comes
        Assert.Equal(most, BossTurns.Left);
    }

    /// <summary>
    /// The turns are used up 29 minutes before the preparation opens. With no further wait one
    /// minute is missing and costs 1,000; two minutes later the turn has come back and the flight
    /// is free.
    /// </summary>
    [Theory]
    [InlineData(0, 1_000), InlineData(2, 0)]
    public void A_turn_that_comes_back_during_the_preparation_is_flown_in_place_of_the_gold(int minutes, int gold)
    {
        Read();
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        while (BossTurns.Left > 0)
            BossTurns.Take();
        BattleFare.Use();
        now = now.AddMinutes(29);
        // Gives the picker something to take along, which the check of powerUp at the end relies
        // on.
        Booster.All()[0].Add(1);
        BossWorldHomeController.AddActionBtn();
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossWorldLoopy", 5));
        game.Run(1);
        game.Press(GameManagerBossWord.Instance.btnGold);
        now = now.AddMinutes(minutes);
        // Only now was moved by hand; the screen needs a little more than a second of game time to
        // show the new price.
        game.Run(1.1);
        Assert.Equal(gold > 0 ? "1,000" : null, UiCustomWorldBoss.Instance.txtTurn is { Host.Active: true } price ? price.amount.Text : null);
        UiCustomWorldBoss.Instance.picker.Click(0);
        game.Press(UiCustomWorldBoss.Instance.btnPlay);
        Assert.True(game.RunUntil(static () => WaitScene.IsLeaving, 2));
        // No turn is left in either case: the one that came back was used for this flight. The
        // booster comes along both ways.
        Assert.Equal((gold, 0, true), (50_000 - DecodeData.Get(GAMESTATE.GOLD), BossTurns.Left, ItemManager.powerUp));
    }

    [Fact]
    public void Each_prize_is_claimed_once_and_none_is_lost_with_the_boss()
    {
        Read();
        // The sum of damage opens the prizes. At 3,999 there is nothing to claim; 26,001 more make
        // 30,000, which pay 11,000 gold and move Current to 4.
        BossPrizes.Add(3_999);
        Assert.False(BossPrizes.Claim());
        BossPrizes.Add(26_001);
        Assert.True(BossPrizes.Claim());
        Assert.Equal((11_000, 4), (DecodeData.Get(GAMESTATE.GOLD), BossPrizes.Current));

        // These prizes are reached but not claimed. The Read a week later brings another boss and
        // pays them out, here 3 crystals and no gold, and then the count begins again at 0.
        BossPrizes.Add(50_000);
        now = now.AddDays(7);
        Read();
        Assert.Equal((11_000, 3), (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.Equal((0, 0f), (BossPrizes.Current, ItemManager.totalDameBossWorld));
    }

    [Fact]
    public void The_lucky_pilot_of_a_day_is_given_his_piece_once_wherever_the_clock_goes()
    {
        Read();
        // The first day gives a piece, the return to it gives none, and the third day gives the
        // second, so 2 in all. The days of another pilot lie between them and give nothing.
        foreach (var (day, lucky) in new[] { (0, "me"), (1, "another"), (0, "me"), (1, "another"), (3, "me") })
        {
            now = tuesday.AddDays(day);
            Boss.luckyUser = $$"""{"id":"{{lucky}}","name":"A"}""";
            game.Load("BossWorldLoopy");
            game.Step(2);
        }
        Assert.Equal(2, ItemManager.GetPiece());
    }

    /// <summary>
    /// The rows are a lost battle against each of two kinds of boss, a won one, and one that the
    /// player leaves.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(0, true)]
    [InlineData(0, false, true)]
    public void A_battle_counts_however_it_ends(int kind, bool isWon, bool isLeft = false)
    {
        Read();
        (Boss.bossType, GAMESTATE.isBossWorld) = (kind, true);
        // Less than the 600 that a part is hit with below, so the boss falls in the case that is
        // to be won.
        if (isWon)
            Boss.currHp = 500;
        ItemManager.isInvi = isWon;
        var (sounds, isHeard) = (SoundManager.instance, false);
        game.Step();
        // Listening begins before the scene loads, because the sound may start during the loading.
        Audio.Started += (sound, _, _) => isHeard |= sound.Name == GAMESTATE.SOUND_BOSS_WORLD;
        game.Load("BossWorldPlay");
        // Hits before this moment would not count: the last part must accept damage, and the
        // player must be there.
        Assert.True(game.RunUntil(static () => WKBossController.instances.Count > 0
            && WKBossController.instances[0].childModules[^1].enableDamage && Player.Instance != null,
            20));
        Assert.True(sounds.isSfxOn && isHeard);
        var boss = WKBossController.instances[0];
        var before = boss.hp;
        foreach (var part in boss.childModules)
            part.TakeDamageByLazer(600, 0, DamageType.Beam, 1);
        // The life lost and the damage noted for this turn must agree, with 8 allowed for
        // rounding.
        Assert.Equal(before - ItemManager.totalDameInTurn, boss.hp, 8f);
        var damage = ItemManager.totalDameInTurn;
        Assert.True(damage > 0);
        if (isLeft)
        {
            game.LeaveBattle();
            game.Run(0.5);
        }
        // A victory is confirmed with the time almost at its limit. Otherwise the time decides the
        // title of the loss: 30 gives WELL FOUGHT, and 20 after leaving gives DEFEAT.
        if (isWon)
            TimeController.Instance.timebonus = TimeController.Instance.limit - 1; // while it still bursts
        else
        {
            TimeController.Instance.timebonus = isLeft ? 20 : 30;
            Player.Instance.Die(true, "test");
        }

        Assert.True(game.RunUntil(static () => Scenes.Find<EndBossWorld>() != null, 20));
        game.Step(3);
        // Both kinds of loss show the same page with a button to fly again; the victory has
        // neither.
        Assert.Equal((!isWon, !isWon), (Scenes.Find<EndBossWorld>() is UiLoseBossWorld, Scenes.Find<EndBossWorld>().btnAgain is { Host.Active: true }));
        Assert.Contains(Scenes.Find<EndBossWorld>().Host.AllInChildren<Label>(),
            label => label.Text == (isWon ? "VICTORY" : isLeft ? "DEFEAT" : "WELL FOUGHT")); // who is gone at once has not fought
        // The damage of the turn goes into the total, and its own counter is cleared, also when
        // the player left or died.
        Assert.True(ItemManager.totalDameBossWorld >= damage);
        Assert.Equal(0, ItemManager.totalDameInTurn);
        if (isLeft)
            game.Press(Scenes.Find<EndBossWorld>().btnAgain);
        else
            Scenes.Find<EndBossWorld>().ClickHome();
        Assert.True(game.RunUntil(static () => Scenes.Current == "BossWorldLoopy", 5));
        game.Run(1);
        // Flying again opens the preparation on the boss's screen, while the way home ends on the
        // bare screen.
        Assert.Equal(isLeft, UiCustomWorldBoss.hasInstance);
    }
}
