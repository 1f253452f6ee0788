namespace Torvane;

/// <summary>The dot that tells of spins and chests.</summary>
[StandIn]
public partial class TimeDelaySpin : Component
{
    public void CheckNoti() { }
}
