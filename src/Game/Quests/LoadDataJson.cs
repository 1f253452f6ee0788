namespace Torvane;

/// <summary>Reads the tables of how many players were beaten where.</summary>
[StandIn]
public partial class LoadDataJson : Component
{
    public Action LoadDoneEvent;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
