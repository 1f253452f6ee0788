/*
 * Checks when news appear, what they contain and where their banners lead, and follows the vote on
 * portraits from the first vote to the winners. Begin sets the clock to a given number of days
 * after first and must follow each Restart. The tests jump from day to day this way, while
 * requests are answered by the local world, or by a fixed answer where the filter is tested. Small
 * local functions such as Read and Coming fetch the state anew for each comparison.
 */
using Torvane.TZScript.UI;

namespace Torvane;

public sealed class NewsTests : IDisposable
{
    readonly TestGame game = new();
    readonly DateTime first = new(2027, 3, 1, 9, 0, 0, DateTimeKind.Utc);

    public NewsTests() => Begin(0);

    public void Dispose() => game.Dispose();

    void Begin(int day)
    {
        MachineClock.UtcNow = () => first.AddDays(day);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
    }

    [Fact]
    public void News_come_up_once_a_day_and_over_nothing_else()
    {
        const int Days = 30, StartsADay = 3;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("DayTotalPlay", 9);
        var seen = new List<int>();
        for (var start = 0; start < Days * StartsADay; start++)
        {
            game.Restart();
            // Three starts share a day: starts 0 to 2 are day 0, starts 3 to 5 day 1, and so on up
            // to day 29.
            Begin(start / StartsADay);
            // The tutorial and the daily gift are settled beforehand, since either could otherwise
            // claim the screen before the news.
            WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
            HomeController.TakeDailyGift();
            game.Load("Home");
            game.Run(2);
            if (!UIWatchNews.hasInstance)
                continue;
            seen.Add(start / StartsADay);
            Assert.Equal([UIWatchNews.Instance], ZELPlugins.PopupManager.Instance.popupStacks);
        }
        // A day that was listed twice would make the two sequences differ. One of the thirty days
        // may go without news.
        Assert.Equal(seen.Distinct(), seen);
        Assert.True(seen.Count >= Days - 1, $"only on {seen.Count} days");
    }

    [Fact]
    public void The_last_seven_pieces_are_told_and_each_day_has_a_new_one()
    {
        var told = Enumerable.Range(0, 20).Select(Read).ToList();
        Assert.All(told, static day => Assert.Equal(7, day.Distinct().Count()));
        // The newest piece comes first, so yesterday's first six have to be today's last six.
        for (var day = 1; day < told.Count; day++)
            Assert.Equal(told[day - 1].Take(6), told[day].Skip(1));
        // Seven on the first day and one new on each of the other 19 would make 26, so the pieces
        // begin again after twenty.
        Assert.Equal(20, told.SelectMany(static day => day).Distinct().Count());
        // The day is negative here, which must not break the choice of the pieces.
        Assert.Equal(7, Read((DateTime.UnixEpoch - first).Days).Count); // a machine that has forgotten the date

        List<string> Read(int day)
        {
            FetchNewsRes heard = null;
            game.Restart();
            Begin(day);
            RequestBehaviour.PostRequest(new FetchNewsReq(), reply => heard = reply);
            game.Step(2);
            // Banners come in the same answer but are not pieces of news, so they are left out.
            return [.. heard.data.arr.Where(static news => !news.type.StartsWith("banner", StringComparison.Ordinal)).Select(static news => news._id)];
        }
    }

    [Fact]
    public void Only_those_for_whom_they_are_see_news()
    {
        IReadOnlyList<NewsInfo> read = null;
        // One piece for everybody, and four that each test one reason to be left out: too low a
        // VIP level, a later version, conditions that cannot be read, and a bare number as type.
        Web.Server = static _ => new(200, Wire.ToText(new FetchNewsRes
        {
            status = 0,
            data = new()
            {
                arr =
                [
                    New("all", ""), New("few", """{"vip":3,"by":"Ann"}"""), New("later", """{"ver":999999999}"""),
                    New("broken", "{"), new() { title = "odd", type = "7" },
                ],
            },
        }));
        Assert.Equal(["all"], Read(vip: 2));
        Assert.Equal(["all", "few"], Read(vip: 3));

        static NewsInfo New(string title, string readers) => new() { title = title, type = "guide", ext = readers };

        IEnumerable<string> Read(int vip)
        {
            DecodeData.Set(GAMESTATE.VIP, vip);
            TZScript.Connections.FetchNewsBehaviour.FetchNewsData(news => read = news);
            game.Step(2);
            return read.Select(static news => news.title);
        }
    }

    [Fact]
    public void A_banner_that_the_player_turned_to_stays_as_long_as_any()
    {
        UIWatchNews.Show([new() { type = "banner", title = "One", banner = "0" }, new() { type = "banner", title = "Two", banner = "1" }]);
        game.Run(2);
        var banners = UIWatchNews.Instance.scrollSnapBanner;
        Assert.Equal(0, banners.Page);
        // Turned two seconds after the start. If the time did not begin anew, page 1 would be gone
        // at the next check, since a page lasts more than two seconds but less than four.
        banners.TurnTo(1);
        game.Run(2);
        Assert.Equal(1, banners.Page);
        game.Run(2);
        Assert.Equal(0, banners.Page);
    }

    [Theory]
    [InlineData(NewsType.banner_event), InlineData(NewsType.banner_social_vote)]
    public void Back_leads_from_where_a_banner_led_to_the_news_again(NewsType banner)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        game.Load("Home");
        game.Settle();
        UIWatchNews.Show([new() { type = $"{banner}", title = "One" }]);
        game.Settle();
        UIWatchNews.Instance.scrollSnapBanner.Content[0].Host.InChildren<PictureCard>().Click();
        game.Settle();
        // Only the event opens a page of cards. The vote opens a popup of its own, and in both
        // cases the news must step aside.
        Assert.Equal(banner == NewsType.banner_event, CardPage.IsOpen);
        Assert.IsNotType<UIWatchNews>(ZELPlugins.PopupManager.Instance.popupStacks.FirstOrDefault());
        game.PressBack();
        game.Settle();
        Assert.IsType<UIWatchNews>(Assert.Single(ZELPlugins.PopupManager.Instance.popupStacks));
        game.PressBack();
        game.Settle();
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
        Assert.False(CardPage.IsOpen);
    }

    [Fact]
    public void The_winners_of_a_vote_have_their_places_among_the_avatars_before_it_ends_and_take_them_then()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        SocialVoteManager.ReadData(static _ => { });
        game.Step(2);
        // While the vote runs, the places of the coming winners are shown as locked cells.
        Assert.Equal(UpdateProfileBehaviour.config.rUCE, Coming());
        Begin(15);
        // The time that has passed is moved along with the date, so that both agree that the vote
        // is over.
        MachineClock.Elapsed = static () => TimeSpan.FromDays(15).TotalSeconds;
        Assert.Equal(0, Coming());
        Assert.DoesNotContain(null, GAMESTATE.avatarOffline.Skip(Avatars.Chosen).Take(10));

        int Coming()
        {
            DialogSelectAvatar.Show();
            game.Settle();
            var cells = DialogSelectAvatar.Instance.content.Host.AllInChildren<ItemCell>().Count(static cell => cell.Locked);
            DialogSelectAvatar.Instance.Hide();
            game.Settle();
            return cells;
        }
    }

    [Fact]
    public void A_portrait_is_turned_hidden_voted_for_and_put_away_by_a_finger()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        UISocialVote.Show();
        game.Settle();
        UISocialVoteDraw.Show(0);
        game.Settle();
        var ui = UISocialVoteDraw.Instance;
        Draw(-2, 0);
        Assert.Equal(1, ui.currentId);
        // A touch without movement hides the information, and a second one right after it votes.
        // The list holds ids, so the portrait at position 1 appears as 2.
        Draw(0, 0);
        Assert.False(ui.objInformation.Host.ActiveSelf);
        Draw(0, 0);
        Assert.Equal([2], SocialVoteManager.data.voted);
        Draw(0, -2);
        game.Settle();
        Assert.False(UISocialVoteDraw.hasInstance);

        // The finger moves only after some frames and rests again before it lifts, so the game
        // sees a pull; with 0, 0 the same course is a tap.
        void Draw(float x, float y)
        {
            Input.Press(new(0, 1));
            game.Step(2);
            Input.Move(new(x, 1 + y));
            game.Step(2);
            Input.Release();
            game.Step(2);
        }
    }

    [Fact]
    public void All_portraits_come_back_where_the_player_left_them()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        UISocialVote.Show();
        game.Settle();
        var ui = UISocialVote.Instance;
        ui.ClickBanner();
        ui.list.Offset = new(0, 1500);
        // Switches to the portraits voted for, of which there are none yet. The second call
        // switches back and must restore the offset of 1500.
        ui.ShowVoted();
        Assert.Equal((0, 0), (ui.list.Count, ui.list.Offset.Y));
        ui.ShowVoted();
        Assert.Equal((20, 1500), (ui.list.Count, ui.list.Offset.Y));
    }

    [Fact]
    public void Votes_reach_the_world_in_the_end_and_the_winners_become_avatars()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Read();
        for (var vote = 0; vote < 6; vote++)
            SocialVoteManager.Vote(SocialVoteManager.data.items[vote]); // the last one is too many
        // A second vote for the same portrait takes the first back. Ids 1 to 5 were voted for and
        // the sixth was refused; without 1 there is room for 7, which gives 2, 3, 4, 5 and 7.
        SocialVoteManager.Vote(SocialVoteManager.data.items[0]);
        SocialVoteManager.Vote(SocialVoteManager.data.items[6]);
        game.Step(6);
        // After the restart the votes are read from the world, so they must have been sent during
        // the steps before.
        game.Restart();
        Begin(1);
        Read();
        Assert.Equal([2, 3, 4, 5, 7], SocialVoteManager.data.voted);
        SocialVoteManager.TakeWinners();
        // On day 1 the vote still runs, so asking for the winners must leave their places empty.
        Assert.Null(GAMESTATE.avatarOffline[Avatars.Chosen]);

        game.Restart();
        Begin(15);
        Read();
        SocialVoteManager.TakeWinners();
        Assert.Equal(SocialVoteManager.data.items.OrderByDescending(static item => item.c), SocialVoteManager.data.items);
        Assert.DoesNotContain(null, GAMESTATE.avatarOffline.Skip(Avatars.Chosen).Take(10));
        Assert.Equal(SocialVoteManager.data.items[0].url, UpdateProfileBehaviour.config.homeVideo);

        void Read()
        {
            // Assert.True is the callback itself, so a failed reading fails the test.
            SocialVoteManager.ReadData(Assert.True);
            game.Step(2);
        }
    }
}
