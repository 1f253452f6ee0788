namespace Torvane;

/// <summary>The opponent's trap that forbids the super power.</summary>
[StandIn]
public partial class TrapCorruptSuper : Component
{
    public bool activate;
}
