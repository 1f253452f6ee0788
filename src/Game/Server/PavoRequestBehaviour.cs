namespace Torvane;

/// <summary>The hub of the requests to the game's service.</summary>
[StandIn]
public static partial class PavoRequestBehaviour
{
    public static void AddEnergyTime(int energy) => ItemManager.SetPVPEnergy(energy);

    public static void InitClanBoss() { }

    public static User ConvertToUser(User user) => user;
}
