namespace Torvane;

/// <summary>Reads how enemies dive in each campaign level, once for all battles.</summary>
[StandIn]
public sealed class LoadLevelDesign : TSingleton<LoadLevelDesign>
{
    /// <summary>Told when the file has been read, also in part.</summary>
    public Action LoadDoneEvent;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
