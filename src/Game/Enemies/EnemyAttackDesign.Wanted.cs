namespace Torvane;

public partial class EnemyAttackDesign
{
    [StandIn]
    public void CheckActiveFly(Transform enemyTrans, bool isMiniEnemy, Enemy e) { }
}
