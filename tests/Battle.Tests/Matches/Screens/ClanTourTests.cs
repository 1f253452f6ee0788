/*
 * Checks the clan contest of the weekend: which duels count, how its page follows the calendar and
 * when the prize letter comes. The tests move the now field by hand, and the clock functions read
 * that field, so a jump takes effect at once. Requests go to the local world, and their replies
 * arrive while the game is stepped.
 */
using Torvane.Clan;

namespace Torvane;

public sealed class ClanTourTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2027, 1, 1, 12, 0, 0, DateTimeKind.Utc); // a Friday

    public ClanTourTests()
    {
        // The start is copied so that elapsed time grows with now. With an offset of zero, the
        // player's days begin at midnight UTC.
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
    }

    public void Dispose() => game.Dispose();

    ReadTopClanTourResponse Read()
    {
        ReadTopClanTourResponse tour = null;
        RequestBehaviour.PostRequest(new ReadTopClanTourRequest { userId = "me", size = 400 }, reply => tour = reply);
        game.Step(6);
        return tour;
    }

    /// <summary>
    /// Stores one duel, then lets ten minutes pass so that no two duels share a time.
    /// </summary>
    void Fight(bool isWon)
    {
        var rival = People.All[0];
        RequestBehaviour.PostRequest(new StorePvPUserHistoryRequest
        {
            record = new() { win = isWon, opIds = [rival.Id], opNames = [rival.Name], opAvaOff = [rival.Avatar] },
        },
            static _ => { });
        game.Step(6);
        now = now.AddMinutes(10);
    }

    [Fact]
    public void Duels_of_the_weekend_count_until_the_next_one()
    {
        // This win falls on Friday, before the contest opens, and must be missing from the totals
        // below.
        Fight(true);
        Assert.Equal((false, false), (Read().onTime, Read().users.Exists(static user => user.userId == "me")));
        now = now.AddDays(1);
        foreach (var isWon in new[] { true, true, false, true })
            Fight(isWon);
        PvPGameManager.SendSurvivalUserPvPHistory(true, 0, "", 0, BetType.Gold, 1); // no duel
        Assert.True(Read().onTime);
        // The jumps add up: Saturday, then Monday, then the next Saturday. Win, win, loss, win
        // gives 3 wins and a longest row of 2, still readable on Monday and back to zero when the
        // next contest opens.
        foreach (var days in new[] { 0, 2, 5 })
        {
            now = now.AddDays(days);
            var mine = Read().users.Find(static user => user.userId == "me");
            Assert.Equal(days < 5 ? (3, 2) : (0, 0), (mine?.winCount ?? 0, mine?.maxWinStreak ?? 0));
        }
    }

    [Fact]
    public void Its_open_page_follows_when_it_begins()
    {
        _ = Calendar.Instance;
        UIClanTour.Load();
        game.Run(2);
        Assert.False(GAMESTATE.clanTourInfo.onTime);
        now = now.AddDays(1);
        game.Run(4);
        Assert.Equal((true, true), (GAMESTATE.clanTourInfo.onTime, UIClanTour.hasInstance));
    }

    [Fact]
    public void A_weekend_that_is_over_gives_its_prize_once()
    {
        now = now.AddDays(1);
        for (var i = 0; i < 5; i++)
            Fight(true);
        Assert.Empty(Prizes());
        // Sixteen days lead from Saturday to a Monday two weekends further on. The weekends
        // without a fight bring no letter of their own, and asking again a week later brings no
        // second prize.
        now = now.AddDays(16);
        Assert.Single(Prizes());
        now = now.AddDays(7);
        Assert.Single(Prizes());

        List<Inbox> Prizes()
        {
            List<Inbox> letters = null;
            RequestBehaviour.PostRequest(new FetchGlobalInboxRequest { userId = "me" }, reply => letters = reply.records);
            game.Step(6);
            return letters.FindAll(static letter => letter.title == LocalizationManager.GetLocalizedValue("title_clan_tour") && letter.itemsAmount.Length > 0);
        }
    }

    [Fact]
    public void Everybody_has_won_as_often_as_his_fights_say()
    {
        var best = Read().users[0];
        GetClanTourHistoryResponse fights = null;
        RequestBehaviour.PostRequest(new GetClanTourHistoryRequest { u = best.userId }, reply => fights = reply);
        game.Step(6);
        Assert.Equal(best.winCount, fights.data.Count(static fight => fight.win));
    }
}
