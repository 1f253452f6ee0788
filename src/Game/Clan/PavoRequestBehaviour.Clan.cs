namespace Torvane;

// The ways into the clan.
public partial class PavoRequestBehaviour
{
    [StandIn]
    public static void InitClanBoss() { }

    [StandIn]
    public static void ContributeClanPoint(ClanPointSupply supply, int point) { }

    /// <summary>Leads to the home of the player's clan.</summary>
    [StandIn]
    public static void InitClan() => ToastManager.Show(Text("msg_coming_soon"));
}
