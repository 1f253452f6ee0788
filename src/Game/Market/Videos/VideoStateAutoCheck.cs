namespace Torvane;

/// <summary>
/// On a button for a video: <c>new MainButton("WATCH", ClickWatch, icon: RewardVideo.Sign)
/// { new VideoStateAutoCheck() }</c>. Without one it looks shut, and a press tells why.
/// </summary>
public class VideoStateAutoCheck : Component
{
    const float Pause = 0.1f;

    double next;

    protected override void OnEnabled() => UIRewardAll.SetIconAds(Get<PushButton>().icon);

    /// <summary>Also in a battle that stands still.</summary>
    protected override void OnFrame()
    {
        if (Time.Real < next)
            return;
        next = Time.Real + Pause;
        Check();
    }

    protected bool Check()
    {
        var (button, isClosed) = (Get<PushButton>(), !RewardVideo.IsReady);
        if (button.IsClosed != isClosed)
            button.IsClosed = isClosed;
        return !isClosed;
    }
}

/// <summary>The same until there is one. From then on it asks no more.</summary>
public sealed class CheckButtonVideo : VideoStateAutoCheck
{
    protected override void OnFrame() => On = !Check();
}
