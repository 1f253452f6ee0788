namespace Torvane;

/// <summary>How the enemies of a level attack.</summary>
[StandIn]
public partial class EnemyAttackDesign : Component
{
    public static EnemyAttackDesign instance;

    public void SetInfoNextWave() { }
}
