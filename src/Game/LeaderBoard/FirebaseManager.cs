namespace Torvane;

/// <summary>Reads the switches of live operations from the hosted database.</summary>
[StandIn]
public partial class FirebaseManager : TSingleton<FirebaseManager>
{
    public Action LoadDoneEvent;

    /// <summary>The live list of the best players was not read yet.</summary>
    public static bool GEttop30 => false;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
