namespace Torvane;

/// <summary>Long goals, each with six stars to claim.</summary>
[StandIn]
public partial class AchivermentManager : Singleton<AchivermentManager>
{
    /// <summary>Told once the goals have been read.</summary>
    public Action LoadDoneEvent;

    /// <summary>Has the counters saved.</summary>
    public void UpdateData() { }

    public void LoadData() { }

    /// <summary>How far the player is with each achievement.</summary>
    public static int[] DataPerform() => new int[SyncDataUtil.MAX_ACHIVEMENT];

    /// <summary>An achievement can be claimed.</summary>
    public static bool CheckNoti() => false;

    protected override void OnBegin() => LoadDoneEvent?.Invoke();
}
