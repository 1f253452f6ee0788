namespace Torvane;

/// <summary>The hub of the requests to the game's service. While there is none, nobody answers.</summary>
[StandIn]
public static partial class PavoRequestBehaviour
{
    public static void AddEnergyTime(int energy) => ItemManager.SetPVPEnergy(energy);
    public static void InitClanBoss() { }
    public static User ConvertToUser(User user) => user;
    public static void ContributeClanPoint(ClanPointSupply supply, int point) { }
    public static void RequestPvPSetting(Action<PvPSchedule> whenDone) { }

    /// <param name="whenDone">Whether the game must be updated, what to tell the player, and whether he may go on without.</param>
    public static void CheckVersionUpdate(Action<bool, string, bool> whenDone) { }

    /// <summary>Leads to the home of the player's clan.</summary>
    public static void InitClan() => ToastManager.Show(Text("msg_coming_soon"));

    /// <summary>Tells the service, once, that the player is past the tutorial.</summary>
    public static void RequestTutorial() { }
}
