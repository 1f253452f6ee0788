namespace Torvane;

/// <summary>Moves an enemy along its path.</summary>
[StandIn]
public partial class EnemyFly : Component
{
    public bool isTeleEnemy;

    public void TakeDmg() { }

    public void SetMoveSpeedMult(float spdMult) { }
}
