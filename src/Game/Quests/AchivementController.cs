namespace Torvane;

/// <summary>The list of all achievements.</summary>
[StandIn]
public partial class AchivementController : Singleton<AchivementController>
{
    public void UpdateData() { }
}
