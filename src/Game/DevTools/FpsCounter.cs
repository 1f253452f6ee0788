/*
 * Counts frames by the machine's clock and renews its label about once a second, from the first
 * Show until Hide destroys the host.
 */
namespace Torvane;

/// <summary>Shows how many pictures a second there are, and the longest wait between two.</summary>
public sealed class FpsCounter : TSingleton<FpsCounter>
{
    Label text;
    double since, last, longest;
    int frames;

    public static void Show() => _ = Instance;

    public static void Hide()
    {
        if (hasInstance)
            _instance.Host.Destroy();
    }

    protected override void OnWake()
    {
        new Canvas("Frames", order: 890) { new Label("", 22, Ink.Green, 300, 32, Align.Left).Pin(0, 0).At(12, 8).Out(out text) }.Host.Transform.SetParent(Transform);
        // Left at 0, the first wait would be reckoned from the clock's zero.
        since = last = MachineClock.Elapsed();
    }

    protected override void OnLateFrame()
    {
        var now = MachineClock.Elapsed();
        longest = Math.Max(longest, now - last);
        (last, frames) = (now, frames + 1);
        if (now - since < 1)
            return;
        // 61 frames in 1.02 s, the longest wait 0.034 s, read "60 fps, 34 ms".
        text.Text = $"{frames / (now - since):0} fps, {longest * 1000:0} ms";
        (since, frames, longest) = (now, 0, 0);
    }
}
