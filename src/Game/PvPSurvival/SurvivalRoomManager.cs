namespace Torvane;

/// <summary>The room in which a survival battle gathers.</summary>
[StandIn]
public partial class SurvivalRoomManager : Singleton<SurvivalRoomManager>
{
    public void OnClickLeaveRoom() { }
}
