namespace Torvane;

/// <summary>Shows that the game tries to reach a service again.</summary>
public class UIRetryConnect : ProgressPopup<UIRetryConnect>
{
    /// <summary>It was opened since the game began.</summary>
    public static bool showedThisSession;

    protected override string Title => Text("title_reconnect");

    protected override string Why => Text("txt_reconnect_why");

    public static void Show()
    {
        showedThisSession = true;
        if (!Instance.IsShowed)
            Instance.Open();
    }
}
