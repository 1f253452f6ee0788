namespace Torvane;

/// <summary>Shows how far the player's progress has been saved.</summary>
public class UISyncData : ProgressPopup<UISyncData>
{
    /// <summary>It was opened since the game began.</summary>
    public static bool showedThisSession;

    protected override string Title => Text("title_sync");

    protected override string Why => Text("txt_sync_why");

    public static void Show()
    {
        showedThisSession = true;
        Instance.Open();
    }
}
