/*
 * Checks that a button carrying a VideoStateAutoCheck is open beside the offline reward's claim
 * button while videos remain, and is closed after Videos.UseUp and another Run(1).
 */
namespace Torvane.Tests;

public sealed class VideoButtonTests
{
    [Fact]
    public void A_button_for_a_video_goes_off_with_the_last_video_of_the_day()
    {
        using var game = new TestGame();
        game.Load("Home");
        UIOfflineReward.Show(null);
        var button = new MainButton("WATCH", null) { new VideoStateAutoCheck() };
        button.Host.Transform.SetParent(UIOfflineReward.Instance.Transform);
        game.Run(1);
        Assert.False(button.IsClosed || UIOfflineReward.Instance.btnClaimAds.IsClosed);
        Videos.UseUp();
        game.Run(1);
        Assert.True(button.IsClosed);
    }
}
