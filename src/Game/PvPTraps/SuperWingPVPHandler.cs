namespace Torvane;

/// <summary>Sends the attack of a super wing to the other players.</summary>
[StandIn]
public partial class SuperWingPVPHandler : Singleton<SuperWingPVPHandler>
{
    public void SendPVPSuperWingEvent() { }
}
