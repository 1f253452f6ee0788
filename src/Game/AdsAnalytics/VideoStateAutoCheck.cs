namespace Torvane;

/// <summary>On a button for a video: <c>new MainButton("WATCH", ClickWatch, icon: "video") { new VideoStateAutoCheck() }</c>. It can be pressed exactly while there is one.</summary>
public sealed class VideoStateAutoCheck : Component
{
    const float Pause = 0.1f;

    Button button;
    double next;

    protected override void OnWake() => button = Get<Button>();

    /// <summary>Also in a battle that stands still.</summary>
    protected override void OnFrame()
    {
        if (Time.Real < next)
            return;
        next = Time.Real + Pause;
        button.Interactable = RewardVideo.IsReady;
    }
}

/// <summary>On a button for a video that waits until there is one, and asks no more from then on.</summary>
public sealed class CheckButtonVideo : Component
{
    const float Pause = 1;

    protected override void OnBegin() => Run(Check(Get<Button>()));

    static IEnumerator<Wait> Check(Button button)
    {
        while (!(button.Interactable = IronSourceManager.IsRewardVideoAvailable))
            yield return Wait.Real(Pause);
    }
}
