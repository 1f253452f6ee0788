namespace Torvane;

/// <summary>A rival whom the local world sends. He only publishes what a player would publish.</summary>
[StandIn]
public partial class RoomBot(Func<Action<byte[]>, Action<byte[]>> service, Func<double> clock, PvPPlayerData record) : RoomGuest(service, clock, record)
{
    /// <summary>Sends rivals to rooms that wait, and lets those go on who play.</summary>
    public static void StepAll(Rooms rooms) { }
}
