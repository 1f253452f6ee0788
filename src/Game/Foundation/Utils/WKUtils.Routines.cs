namespace Torvane;

// Waiting, fetching, and a test of the frame rate.
public partial class WKUtils
{
    public static bool isOnEditor => false;

    /// <summary>Names the terminal of a run without a window.</summary>
    public static void SetWindowTitle(string title)
    {
        if (!Window.IsOpen)
            Console.Title = title;
    }

    public static IEnumerator<Wait> WaitForRealSeconds(float time)
    {
        if (time > 0)
            yield return Wait.Real(time);
    }

    /// <summary>Calls back with the text, or with nothing after any failure.</summary>
    public static IEnumerator<Wait> DownloadText(string url, Action<string> onFinish)
    {
        var request = Web.Get(url);
        yield return request;
        if (request.Reply.Ok)
            Log.Info("DownloadText success: " + request.Reply.Text);
        else
            Log.Error("DownloadText Error: " + request.Reply.Error);
        onFinish?.Invoke(request.Reply.Ok ? request.Reply.Text : null);
    }

    public static void InvokeOnAchievedFrameRate(Component host, int desiredFrameRate, Action onAchieved, int continuousFrames, int maxCheckFrames) =>
        InvokeOnAchievedDeltaTime(host, 1f / desiredFrameRate, onAchieved, continuousFrames, maxCheckFrames);

    /// <summary>Calls back once so many frames in a row were short enough, and not at all when that does not happen in time.</summary>
    public static void InvokeOnAchievedDeltaTime(Component host, float desiredDeltaTime, Action onAchieved, int continuousFrames, int maxCheckFrames) =>
        host.Run(_InvokeAchievedDeltaTime(desiredDeltaTime, onAchieved, continuousFrames, maxCheckFrames, true));

    public static IEnumerator<Wait> _InvokeAchievedDeltaTime(float desiredDeltaTime,
        Action onAchieved, int continuousFames, int maxCheckFrames, bool skipFirstFrame)
    {
        if (skipFirstFrame)
            yield return Time.Delta / 2;

        var goal = FormattableString.Invariant($"deltaTime of {desiredDeltaTime:F5} in continuously {continuousFames} frames");
        Log.Info($"Start testing for achieving {goal}.");
        var achieved = 0;
        for (var i = 0; i < maxCheckFrames; i++)
        {
            achieved = desiredDeltaTime >= Time.Delta ? achieved + 1 : 0;
            if (achieved >= continuousFames)
            {
                Log.Info($"Achieved {goal}, tested in totally {i + 1} frames.");
                onAchieved?.Invoke();
                yield break;
            }
            yield return Wait.EndOfFrame;
        }
        Log.Info($"Failed to achieve {goal}, tested in totally {maxCheckFrames} frames.");
    }
}
