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

    public override void StartSpawn()
    {
        count = amount;
        for (var i = 0; i < amount; i++)
        {
            var enemy = new SceneObject("Enemy", Layers.Enemy, new((i - (amount - 1) / 2f) * 1.2f, 7)) { new CircleCollider(0.4f), new Enemy() }.Place();
            enemy.Transform.MoveYTo(-8, 4).Then(() =>
            {
                enemy.Destroy();
                if (--count == 0 && !IsDestroyed)
                    Host.Destroy();
            });
        }
    }

    protected override void OnBegin() => Host.SetActive(false);
}
