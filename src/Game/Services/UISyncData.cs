namespace Torvane;

/// <summary>Shows how much of the player's progress still waits to be told to the profile service, where that is a lot. It goes when all is told.</summary>
public class UISyncData : ProgressPopup<UISyncData>
{
    /// <summary>It was opened since the game began.</summary>
    public static bool showedThisSession;

    int most;

    static int Waiting => UpdateProfileBehaviour.currentProfile.m.Count;

    protected override string Title => Text("title_sync");

    protected override string Why => Text("txt_sync_why");

    public static void Show()
    {
        showedThisSession = true;
        Instance.Open();
    }

    /// <summary>A batch is on its way. Who waits for the service's word on a golden ship sees it sooner.</summary>
    internal static void ShowMuch(ProfileCacheConfig config)
    {
        if (!showedThisSession && HomeController.instanceExists && Waiting > (UIZarozed.hasInstance ? config.perReq : config.lsMsgTh))
            Show();
    }

    protected override void OnBegin()
    {
        Look();
        Every(0.5f, 0.5f, Look);
    }

    void Look()
    {
        var (left, config) = (Waiting, UpdateProfileBehaviour.config);
        most = Math.Max(most, left);
        if (left == 0)
        {
            Hide();
            return;
        }
        progBar.Value = 1 - left / (float)most;
        txtProg.Text = $"{(most - left) * 100 / most}%";
        txtTime.Text = TimeSpan.FromSeconds(Math.Ceiling(left / (double)Math.Max(1, config.perReq)) * (config.fastRetry + 1)).ToString(@"mm\:ss");
    }
}
