namespace Torvane;

/// <summary>Keeps the attacks of other players away.</summary>
[StandIn]
public partial class TrapCorruptAttack : Component
{
    public bool activate;

    public void Active() { }
}
