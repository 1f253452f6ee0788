namespace Torvane;

/// <summary>The enemies of a wave.</summary>
[StandIn]
public partial class SpawnEnemy : BaseSpawner
{
    /// <summary>How many live, of the wave and of additional ones.</summary>
    public static int count, additionalCount;

    public int amount;

    /// <summary>The health of the whole wave, if it is given from outside.</summary>
    public int totalHpToSet;

    readonly List<Enemy> enemies = [];

    public override void StartSpawn()
    {
        count = amount;
        for (var i = 0; i < amount; i++)
        {
            var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new((i - (amount - 1) / 2f) * 1.2f, 7));
            enemy.spawnEnemy = this;
            enemy.SetInfo(30, 20, 1, 10, 0, 4, false, false, false, 0, false, 0, false, i % EnemyLooks.Count, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
            enemy.StartNew(0, 0);
            enemies.Add(enemy);
        }
    }

    protected override void OnBegin() => Host.SetActive(false);

    protected override void OnFrame()
    {
        foreach (var enemy in enemies)
        {
            if (!enemy.Host.Active)
                continue;
            enemy.Transform.Position -= new Vector2(0, 3.75f * Time.Delta);
            if (enemy.Transform.Position.Y < -8)
                enemy.Des();
        }
        if (enemies.Count > 0 && count < 1)
            Host.Destroy();
    }
}
