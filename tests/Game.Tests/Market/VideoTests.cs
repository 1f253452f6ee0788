/*
 * Exercises reward videos from the request to the payout: broken off, watched, interrupted by a
 * scene change, used up for the day, and spent on daily gifts and shop crystals. Ask plays a video
 * with the Reward coroutine, whose counter shows how often a payout ran. The later tests click the
 * real gift and shop entries instead and read the saved currencies. Time comes from MachineClock,
 * which tests replace to pass pauses and days without waiting.
 */
using Torvane.Tests;

namespace Torvane;

public sealed class VideoTests : IDisposable
{
    readonly TestGame game = new();
    int rewards;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_reward_comes_once_and_only_for_a_video_that_was_seen_to_its_end()
    {
        // The first video is broken off with Back after Run(4): no reward, a toast, and the day's
        // 25 videos stay untouched.
        Ask();
        game.Run(4);
        game.PressBack();
        Assert.Equal((0, true, 25), (rewards, ToastManager.Instance.isShowing, LocalWorld.VideosLeft));

        Ask();
        // The second request, made while the first is still open, must add neither a reward nor a
        // charge: one reward, and 25 - 1 = 24 videos left.
        Ask(); // an impatient finger
        game.Watch();
        game.Run(7);
        Assert.Equal((1, false, 24), (rewards, UIVideoCard.hasInstance, LocalWorld.VideosLeft));
    }

    [Fact]
    public void Whom_the_game_leads_on_during_a_video_gets_its_reward()
    {
        Ask();
        game.Run(1);
        // The scene changes while the video is still open. The card must go, yet the reward has to
        // be paid out once rather than be lost with it.
        WaitScene.LoadScene("Home");
        game.Run(1);
        Assert.Equal((1, false), (rewards, UIVideoCard.hasInstance));
    }

    [Fact]
    public void Where_there_is_no_other_game_to_show_the_player_goes_on_at_once()
    {
        CrossAdsManager.config = new() { adsList = [] };
        Assert.False(CrossAdsManager.ShowInterAd(null));
    }

    [Fact]
    public void The_next_day_has_new_videos()
    {
        Videos.UseUp();
        Assert.False(RewardVideo.Play(default, Reward()));
        // The used-up count has to survive a restart; moving the clock on by a day is what makes
        // videos ready again.
        game.Restart();
        Assert.False(RewardVideo.IsReady);
        MachineClock.UtcNow = static () => DateTime.UtcNow.AddDays(1);
        Assert.True(RewardVideo.IsReady);
    }

    [Fact]
    public void The_gifts_of_the_day_have_their_pauses_and_limits()
    {
        for (var video = 0; video < 6; video++)
        {
            // Declared inside the loop, so the two clock lambdas capture this round's value. The
            // rounds lie at 0, 31, 62, 93, 124 and 155 minutes after midnight, within one day.
            var later = TimeSpan.FromMinutes(31 * video);
            (MachineClock.UtcNow, MachineClock.Elapsed) = (() => DateTime.UtcNow.Date + later, () => later.TotalSeconds);
            UIVideoRecord.ClickWatchVideo(0);
            if (video < 2)
                game.Watch();
            // Straight after a watched video this click falls into the pause and must open no
            // card. From the third round on the limit holds too, so neither click opens one and
            // two payouts remain.
            UIVideoRecord.ClickWatchVideo(0);
            game.Run(1);
            Assert.False(UIVideoCard.hasInstance);
            while (UIRewardAll.GoOn())
            {
            }
        }
        Assert.Equal((2, 2000), (DecodeData.Get(GAMESTATE.CRYSTAl), DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Theory]
    [InlineData(1, 2, "TICKET_MINISHIP 1, TICKET+1"), InlineData(2, 2, "EVOLVE_STONE_7 1, EVOLVE_STONE+1"), InlineData(3, 4, "NORMAL_CHEST 1, NORMAL_CHEST+1")]
    [InlineData(4, 10, "EPIC_CHEST 1, EPIC_CHEST+1"), InlineData(5, 2, "GOLDEN_LIFE 1, GOLDEN_LIFE+1")]
    public void A_gift_comes_with_the_last_of_its_videos_and_the_next_begins_anew(int gift, int videos, string shownAndGiven)
    {
        List<string> found = [];
        var now = new DateTime(2027, 1, 5, 12, 0, 0);
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - TestContent.Start).TotalSeconds);
        game.Load("Test/Empty");
        _ = Calendar.Instance;
        ItemManager.SetGoldenLife(1, default, "");
        // The clock lambdas read the captured variable, so each round moves the game on by twelve
        // hours. Twice the needed videos are watched to see the count begin anew: with videos = 2,
        // gifts must come in rounds 2 and 4 and in no other.
        for (var video = 1; video <= 2 * videos; video++, now = now.AddHours(12))
        {
            game.Run(2);
            Deed.Shown.Clear();
            // Seeding anew in each round gives the same draws, so both gifts can be compared with
            // one expected text. The names passed to Deed.Change are counters that are expected to
            // move with any video.
            Rand.Seed(1);
            var change = Deed.Change(() =>
            {
                UIVideoRecord.ClickWatchVideo(gift);
                game.Watch();
                game.Run(1);
                game.TakeAll(most: 3);
            }, "CountViewRewardedVideo", "DAILY_QUEST_PROGRESS6", "NewbieEvent_LastDayProgressWatch_Video", $"VIDEO_RECORD_TOTAL{gift}", $"VIDEO_REMAIN_TODAY{gift}",
                "VIDEO_WATCHED_FIRSTDAY");
            if (Deed.Shown.Count > 0)
                found.Add($"{video}: {string.Join(", ", Deed.Shown)}, {change}");
        }
        Assert.Equal([$"{videos}: {shownAndGiven}", $"{2 * videos}: {shownAndGiven}"], found);
    }

    [Fact]
    public void Crystals_of_the_shop_come_for_more_and_more_videos_and_then_no_more()
    {
        List<int> crystals = [];
        DialogInapp.Show(3, true, null, 1);
        // The loop ends when Card returns null, that is, when the shop has no further video offer.
        // The list holds running totals: they rise at the first, fourth and ninth video, so the
        // steps take 1, 3 and 5 videos.
        while (CrystalVideos.Card() is { } card)
        {
            game.CloseAll();
            card.Clicked();
            game.Watch();
            game.Run(1);
            game.TakeAll(most: 3);
            crystals.Add(DecodeData.Get(GAMESTATE.CRYSTAl));
        }
        Assert.Equal([1, 1, 1, 3, 3, 3, 3, 3, 6], crystals);
    }

    void Ask() => RewardVideo.Play(default, Reward());

    IEnumerator<Wait> Reward()
    {
        // The pause before the increment means that creating the enumerator counts nothing; it
        // must be driven past its first step.
        yield return Wait.Frame;
        rewards++;
    }
}
