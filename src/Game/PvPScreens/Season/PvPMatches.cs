namespace Torvane;

/// <summary>The player's last matches, as the service has kept them.</summary>
static class PvPMatches
{
    [StandIn]
    public static void ShowOwn() => ToastManager.Show(Text("msg_coming_soon"));
}
