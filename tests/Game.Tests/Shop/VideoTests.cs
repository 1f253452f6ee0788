/*
 * Plays reward videos in a test game and checks the reward count, the toast and the videos left
 * for the day. Ask starts a video with the Reward coroutine, which raises the shared count only
 * when it is run past its first frame.
 */
namespace Torvane;

public sealed class VideoTests : IDisposable
{
    readonly TestGame game = new();
    int rewards;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_reward_comes_once_and_only_for_a_video_that_was_seen_to_its_end()
    {
        Ask();
        game.Run(4);
        game.PressBack();
        Assert.Equal((0, true, 25), (rewards, ToastManager.Instance.isShowing, LocalWorld.VideosLeft));

        Ask();
        // This asks while the first video is up, and must neither pay twice nor use a second
        // video: 25 falls to 24.
        Ask(); // an impatient finger
        game.Watch();
        game.Run(7);
        Assert.Equal((1, false, 24), (rewards, UIVideoCard.hasInstance, LocalWorld.VideosLeft));
    }

    [Fact]
    public void The_next_day_has_new_videos()
    {
        Videos.UseUp();
        Assert.False(RewardVideo.Play(default, Reward()));
        game.Restart();
        Assert.False(RewardVideo.IsReady);
        MachineClock.UtcNow = static () => DateTime.UtcNow.AddDays(1);
        Assert.True(RewardVideo.IsReady);
    }

    void Ask() => RewardVideo.Play(default, Reward());

    IEnumerator<Wait> Reward()
    {
        yield return Wait.Frame;
        rewards++;
    }
}
