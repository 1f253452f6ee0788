namespace Torvane;

/// <summary>Reads the switches of live operations from the hosted database.</summary>
[StandIn]
public partial class FirebaseManager : TSingleton<FirebaseManager>
{
    public Action LoadDoneEvent;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
