namespace Torvane;

/// <summary>Counts down how much is left of a shield.</summary>
[StandIn]
public partial class DownTimeShield : Component
{
    public float timeShield;

    public void ResetTime() { }
}
