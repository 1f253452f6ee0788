/*
 * Tests the hunts of the daily challenge against a clock that the tests move by hand. Some ask
 * DailyChallengeManager directly which hunts are open, how many turns are left and what the next
 * costs; others go through the pages, where Begin opens a hunt's page and Fly starts it and reads
 * the strength of the first wave. The constructor sets clock, server, level, gold and energy
 * before anything asks for them. Since the day decides which hunt lies on which card, a test that
 * changes the date also changes what Begin opens.
 */
using static Torvane.TypeChallenge;

namespace Torvane;

/// <summary>The hunts of the daily challenge: what each day opens, what they cost, and the way there and back.</summary>
public sealed class HuntTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The clock reads this field through a lambda, so a new value here moves the game's time at
    /// once.
    /// </summary>
    DateTime now = new(2026, 5, 4, 12, 0, 0); // a Monday

    public HuntTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // Gold and energy are ample, so no flight here fails for want of either.
        GoldInapp.UpdateGold(10_000, CollectGold.DeepLink, PVPType.PvP1vs1);
        ItemManager.SetPVPEnergy(100);
        (MachineClock.Elapsed, Web.Server) = (() => (now - Tests.TestContent.Start).TotalSeconds, LocalWorld.Answer);
        // Thirty days played puts the player past the newcomer's time; the weekday test overrides
        // it.
        WKEncryptedData.SetInt("DayTotalPlay", 30);
        // Touched for its creation alone, once clock and server are in place.
        _ = Calendar.Instance;
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 30, Gold, Crystal), InlineData(1, 30, Gold, Ticket), InlineData(2, 30, Crystal, TypeChallenge.Stone), InlineData(3, 30, Ticket, TypeChallenge.Stone)]
    [InlineData(4, 30, Gold, TypeChallenge.Stone), InlineData(5, 30, Crystal, Ticket), InlineData(4, 2, Gold), InlineData(6, 3, Crystal), InlineData(0, 4, Ticket)]
    public void A_weekday_opens_two_hunts_and_a_newcomers_day_one(int later, int daysPlayed, params TypeChallenge[] open)
    {
        // Counted from Monday: 4 is Friday, which opens Gold and Stone after 30 days played but
        // just Gold after 2.
        now = now.AddDays(later);
        WKEncryptedData.SetInt("DayTotalPlay", daysPlayed);
        Assert.Equal(open, DailyChallengeManager.Open);
    }

    [Fact]
    public void A_Sunday_draws_its_second_hunt_once()
    {
        // Six days after Monday is Sunday, and steps of a week stay on Sundays.
        now = now.AddDays(6);
        var drawn = new HashSet<TypeChallenge>();
        for (var week = 0; week < 20; week++, now = now.AddDays(7))
        {
            var open = DailyChallengeManager.Open;
            Assert.Equal(Piece, open[1]);
            // Asked twice on the same day, the answer must not be drawn anew.
            Assert.Equal(open, DailyChallengeManager.Open);
            drawn.Add(open[0]);
        }
        // Twenty Sundays between them have to show all three kinds that can stand beside Piece.
        Assert.Equal([Gold, Crystal, Ticket], drawn.Order());
    }

    [Fact]
    public void The_first_flight_is_free_and_only_a_later_day_brings_it_back()
    {
        Assert.Equal((TypeMonney.Gold, 0), DailyChallengeManager.PriceOf(Crystal));
        Assert.NotEqual(0, DailyChallengeManager.PriceOf(Piece).Price);
        DailyChallengeManager.TakeTurn(Crystal);
        Assert.NotEqual(0, DailyChallengeManager.PriceOf(Crystal).Price);
        // Once paid for, the flight costs nothing until its turn is taken.
        DailyChallengeManager.Pay(Crystal);
        Assert.Equal(0, DailyChallengeManager.PriceOf(Crystal).Price);
        DailyChallengeManager.TakeTurn(Crystal);
        // From Monday back to Saturday gives no turns back. Sunday, a day later than that, does,
        // though it still lies before the Monday on which they were used: two for Crystal, one for
        // Piece.
        now = now.AddDays(-2);
        Assert.Equal(0, DailyChallengeManager.Turns(Crystal));
        now = now.AddDays(1);
        Assert.Equal((2, 1), (DailyChallengeManager.Turns(Crystal), DailyChallengeManager.Turns(Piece)));
    }

    [Fact]
    public void Midnight_brings_other_hunts_to_the_open_page()
    {
        game.Load("DailyChallenge");
        game.Step(2);
        UIDailyChallenge.ShowHunts();
        // Noon and 13 hours make one o'clock on Tuesday, whose hunts are Gold and Ticket.
        now = now.AddHours(13);
        game.Run(5);
        Assert.Equal([Gold, Ticket], Scenes.Find<DailyChallengeManager>().cards.Select(static card => card.typeChallenge));
    }

    [Fact]
    public void A_hunt_is_flown_paid_and_leads_back()
    {
        // Uses up the free flight, so that the one flown below has a price to check.
        DailyChallengeManager.TakeTurn(Crystal);
        BattleFare.Use();
        Begin(1);
        var hunt = UiCustomDailyChallegen.Instance;
        // Read before the press, because starting the flight takes gold, energy and the last turn.
        var (gold, energy, price) = (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPVPEnergy(), DailyChallengeManager.PriceOf(Crystal).Price);
        game.Press(hunt.btnPlay);
        Assert.True(game.RunUntil(static () => Scenes.Current == "LevelDailyChalenge", 20));
        game.Step(3);
        Assert.Equal((Crystal, 0, gold - price, energy - 5, 0),
            (ItemManager.typeChallenge, ItemManager.DificultMode, DecodeData.Get(GAMESTATE.GOLD),
                ItemManager.GetPVPEnergy(), DailyChallengeManager.Turns(Crystal)));

        // Also who leaves is paid for what he reached.
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        (LevelManager.dailyChStage, LevelManager.dailyChWave) = (1, 2);
        // Leaving counts as a defeat and pays 500 gold for the stage and wave set just above.
        game.LeaveBattle();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogLose.Active, 5));
        game.Run(2);
        Assert.Equal(gold - price + 500, DecodeData.Get(GAMESTATE.GOLD));
        Assert.Equal(0, NewbieEventManager.GetBestStageDC(ChallengePlanet.Of(Crystal).Number)); // that of the planet
        game.Press(UIGameplay.instance.dialogLose.Get<UiEndGameDailyChalenge>().btnOn);
        Assert.True(game.RunUntil(static () => Scenes.Current == "DailyChallenge", 20));
        Assert.True(game.RunUntil(static () => Scenes.Find<UIDailyChallenge>().page.foot.Lit == DailyChallengeManager.Tab, 2));
        // Card 1 is Crystal on a Monday, and both its turns are gone.
        Assert.False(Scenes.Find<DailyChallengeManager>().cards[1].btnPlay.Interactable);
    }

    [Fact]
    public void A_victory_opens_a_harder_hunt_that_costs_and_gives_twice_as_much()
    {
        // Pins the first wave to one variant, so that the health read at the two difficulties can
        // be compared.
        DailyChallengeSO.instance.types[Crystal].stages[0].waves[0].variants = ["8-1"];
        Begin(1);
        var hunt = UiCustomDailyChallegen.Instance;
        hunt.ClickNext(1);
        game.Press(hunt.btnPlay);
        game.Run(1);
        // Before the first victory the harder hunt is locked: pressing play leaves the page open
        // and no flight starts.
        Assert.True(hunt.IsShowed && hunt.ojLock.Host.Active);
        hunt.ClickNext(-1);
        var easy = Fly();
        // The victory is what unlocks the next difficulty, so it must come before the second
        // Begin.
        GameManager.Instance.ShowWin();
        game.Run(2);

        Begin(1);
        hunt = UiCustomDailyChallegen.Instance;
        hunt.ClickNext(1);
        var energy = ItemManager.GetPVPEnergy();
        // The first enemy of the harder hunt has about 1.7 times the health.
        Assert.Equal(1.7f, Fly() / easy, 0.1f);
        // Ten energy, against five for the easy hunt.
        Assert.Equal(10, energy - ItemManager.GetPVPEnergy());
        Assert.EndsWith("-2", LevelManager.Instance.listLevelDailyChallenge[0][^1]);
        Assert.Equal("1,000", WaveDisplay.Instance.gifts.Host.InChildren<ItemCell>(inactive: true).amount.Text);
        var crystals = DecodeData.Get(GAMESTATE.CRYSTAl);
        LevelManager.dailyChStage = 1;
        GameManager.Instance.ShowLose();
        game.Step(3);
        Assert.Equal(crystals + 2, DecodeData.Get(GAMESTATE.CRYSTAl));

        // Opened afresh and without a step to the side, the page now stands at the hard hunt.
        UiCustomDailyChallegen.Show(Crystal, TypeMonney.Gold, 0);
        Assert.Equal(CampaignDifficulty.Hard, UiCustomDailyChallegen.Instance.DifficultMode);
    }

    [Fact]
    public void A_hunt_has_other_bosses_than_the_planet_and_each_day_others_than_the_last()
    {
        var planet = Bosses(isHunt: false);
        Assert.Equal(planet, Bosses(isHunt: false));
        // On one day the hunt and the planet share no boss, even for the same kind.
        Assert.Empty(planet.Intersect(Bosses(isHunt: true)));
        Assert.Equal(5, planet.Distinct().Count());
        now = now.AddDays(1);
        Assert.NotEqual(planet, Bosses(isHunt: false));

        // Gives the last entry of each stage, where the boss stands. What is chosen has to be set
        // between the two loads, as the battle draws its stages from it on starting.
        string[] Bosses(bool isHunt)
        {
            game.Load("DailyChallenge"); // a battle takes its run along
            (ItemManager.typeChallenge, ItemManager.Challenge.isHunt) = (Crystal, isHunt);
            game.Load("LevelDailyChalenge");
            game.Step();
            return [.. LevelManager.Instance.listLevelDailyChallenge.Select(static stage => stage[^1])];
        }
    }

    [Fact]
    public void A_flight_that_the_program_did_not_survive_is_still_paid_for()
    {
        // Two turns taken and one handed back leave one, and since that flight was already paid
        // for, the next costs nothing.
        DailyChallengeManager.TakeTurn(Gold);
        DailyChallengeManager.TakeTurn(Gold);
        DailyChallengeManager.TakeTurnBack();
        Assert.Equal((1, 0), (DailyChallengeManager.Turns(Gold), DailyChallengeManager.PriceOf(Gold).Price));

        // A lost first flight makes no second one free.
        DailyChallengeManager.TakeTurn(Crystal);
        // Handing back the free flight lets it be flown again, but just once: after the next turn
        // one is left, and it isn't free.
        DailyChallengeManager.TakeTurnBack();
        DailyChallengeManager.TakeTurn(Crystal);
        Assert.Equal((1, false), (DailyChallengeManager.Turns(Crystal), DailyChallengeManager.IsFree(Crystal)));
    }

    [Fact]
    public void Who_lacks_the_ship_of_a_hunt_begins_with_the_best_below()
    {
        // Wednesday, when card 1 is Stone.
        now = now.AddDays(2);
        Begin(1);
        game.Press(UiCustomDailyChallegen.Instance.btnPlay);
        Assert.True(game.RunUntil(static () => Scenes.Current == "LevelDailyChalenge", 20));
        game.Step(3);
        Assert.Equal((TypeChallenge.Stone, 2), (ItemManager.typeChallenge, PlayerController.Instance.typeBull));
        // This hunt refuses ship 4 and allows 5 and 7.
        Assert.Equal([false, true, true], new[] { 4, 5, 7 }.Select(DailyChallengeSO.Allows));
    }

    [Fact]
    public void Nobody_pays_yesterdays_price()
    {
        // Asked for its effect on the day's state, before the turns are written over; the answer
        // isn't needed.
        _ = DailyChallengeManager.Open;
        DecodeData.Set("TurnDailyChallenge" + Gold, 1);
        Begin(0);
        Assert.Equal(2, UiCustomDailyChallegen.Instance.value);
        // The day changes while the page is open. The page must close, since it still shows the
        // old price, and the new day starts with a free flight.
        now = now.AddDays(1);
        game.Run(2);
        Assert.False(UiCustomDailyChallegen.hasInstance);
        Assert.Equal(0, DailyChallengeManager.PriceOf(Gold).Price);
    }

    /// <summary>Answers the health of the first wave.</summary>
    float Fly()
    {
        // Needs the hunt's page to be open, and leaves the battle running with its first enemies
        // alive.
        game.Press(UiCustomDailyChallegen.Instance.btnPlay);
        Assert.True(game.RunUntil(static () => Scenes.Current == "LevelDailyChalenge", 20));
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        return GameManager.aliveEnemies[0].maxHp;
    }

    /// <summary>
    /// Card counts from zero among the day's hunts. The second button of the foot leads to their
    /// tab, and the game settles after each step because the next button has to be in place before
    /// it is pressed.
    /// </summary>
    void Begin(int card)
    {
        game.Load("DailyChallenge");
        game.Settle();
        game.Press(Scenes.Find<UIDailyChallenge>().page.foot.buttons[1]);
        game.Settle();
        game.Press(Scenes.Find<DailyChallengeManager>().cards[card].btnPlay);
        game.Settle();
    }
}
