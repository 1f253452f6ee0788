namespace Torvane;

public partial class EnemyAttackDesign
{
    // Seconds of a flight through the field, and until the next one.
    public float timeFly = 4, timeWaitNextFly = 3;

    [StandIn]
    public void CheckActiveFly(Transform enemyTrans, bool isMiniEnemy, Enemy e) { }
}
