namespace Torvane;

/// <summary>Blasts on the player's half of the field.</summary>
[StandIn]
public partial class TrapExploseArena : Component
{
    public void Active(bool isNotRandom = false, Vector2 posInit = default) { }
}
