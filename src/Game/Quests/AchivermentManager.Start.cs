namespace Torvane;

public partial class AchivermentManager
{
    /// <summary>Told once, when the counters have been read.</summary>
    public Action LoadDoneEvent;

    [StandIn]
    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
