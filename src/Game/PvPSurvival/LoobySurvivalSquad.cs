namespace Torvane;

/// <summary>The lobby of a squad in the survival mode.</summary>
[StandIn]
public partial class LoobySurvivalSquad : Singleton<LoobySurvivalSquad>
{
    public void ButonLeave() { }
}
