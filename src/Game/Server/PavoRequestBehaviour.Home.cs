namespace Torvane;

// What the home screen asks. While there is no service, nobody answers.
public static partial class PavoRequestBehaviour
{
    public static void RequestPvPSetting(Action<PvPSchedule> whenDone) { }

    /// <param name="whenDone">Whether the game must be updated, what to tell the player, and whether he may go on without.</param>
    public static void CheckVersionUpdate(Action<bool, string, bool> whenDone) { }

    /// <summary>Leads to the home of the player's clan.</summary>
    public static void InitClan() => ToastManager.Show(LocalizationManager.GetLocalizedValue("msg_coming_soon"));
}
