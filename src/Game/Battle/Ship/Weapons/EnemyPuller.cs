namespace Torvane;

/// <summary>Draws all enemies round it to itself while it is shown. Bosses stay, unless they were made smaller.</summary>
public sealed class EnemyPuller : Component
{
    public float radius = 4, pullSpeed = 1;

    /// <summary>It grows with the evolve level of ship 15.</summary>
    public bool isShip15;

    /// <summary>Whom it has pulled in this frame.</summary>
    public readonly List<Enemy> enemies = [];

    float _radius = 4, _pullSpeed = 1;

    protected override void OnEnabled()
    {
        const int Faster = 2, Wider = 3;
        var (config, level) = (ShipConfig.instance, isShip15 ? ItemManager.evolveLevel[Ship15] : 0);
        _pullSpeed = level >= Faster ? pullSpeed * config.s15PulSE2M : pullSpeed;
        _radius = level >= Wider ? radius * config.s15PulRE3M : radius;
    }

    protected override void OnDisabled() => enemies.Clear();

    protected override void OnFrame()
    {
        enemies.Clear();
        foreach (var enemy in GameManager.aliveEnemies)
        {
            if (enemy.boss)
                enemy.CreateBossWrapper();
            if (enemy.wrapper == null || enemy.boss && !enemy.IsHasSmallerDebuff || enemy.hp <= 0 || !enemy.Host.Active
                || Vector2.DistanceSquared(Transform.Position, enemy.wrapper.Position) >= _radius * _radius)
                continue;
            enemy.GetPulled(Transform, _pullSpeed);
            enemies.Add(enemy);
        }
    }
}
