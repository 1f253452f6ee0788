namespace Torvane;

/// <summary>Takes what only the weapons of the roguelite mode do to an enemy.</summary>
[StandIn]
public partial class EnemyXImpact : Component
{
    public static event Action<Transform, Enemy> OnEnemyDie;

    public static void RaiseEnemyDie(Transform at, Enemy enemy) => OnEnemyDie?.Invoke(at, enemy);
    public void Initialize(Enemy enemy, EnemyFly fly) { }

    /// <summary>True when the bullet flies on, and the enemy's own handling of it ends.</summary>
    public bool PenetrateImpact(BulletController bullet, Transform at) => false;
}
