namespace Torvane;

/// <summary>Measures in a battle without a level what a ship does in a second, its evolve form left out.</summary>
sealed class DamageRange
{
    const int Seconds = 12, WarmUp = 2;
    const float Health = 1e7f, BossSize = 2.5f, Way = 2.2f, Pace = 0.04f;

    /// <summary>What a player has after some days, some weeks, and at the end: upgrades of the ship, and the level of its weapon.</summary>
    public static readonly (int Power, int Level)[] Stages = [(1, 7), (10, 11), (30, 15)];

    readonly List<Enemy> targets = [];

    /// <summary>The scene "Level" is to run, with nothing in it.</summary>
    public (double One, double Crowd) Measure(int ship, int power, int level)
    {
        var gun = PlayerController.Instance;
        gun.powerUpgradeLevel[ship - 1] = power;
        gun.delayBeforeFireShield = float.MaxValue; // a comet takes a share of any health
        Player.Instance.SetInvul(1e6f);
        Player.Instance.SetShip(ship - 1, level);
        while (gun.super) // a merged ship comes with it
            Frame.Step();
        if (Spaceship14.instance is { } drake) // luck is no measure
            (drake.railgunCritChance, drake.railgunCritDamage) = (1, 1 + ShipConfig.instance.s14critC * (ShipConfig.instance.s14critD - 1));
        var one = Fire(gun, level, [new(0, 2)], isBoss: true);
        return (one, Fire(gun, level, [.. Enumerable.Range(0, 15).Select(static i => new Vector2(i % 5 * 1.3f - 2.6f, 1 + i / 5 * 1.2f))], isBoss: false));
    }

    double Fire(PlayerController gun, int level, Vector2[] places, bool isBoss)
    {
        foreach (var at in places)
        {
            var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
            (enemy.hp, enemy.maxHp, enemy.boss) = (Health, Health, isBoss);
            enemy.Transform.LocalScale = new(isBoss ? BossSize : 1);
            targets.Add(enemy);
        }
        Run(gun, level, places, WarmUp);
        var before = GameManager.Instance.totalDamageDealt;
        Run(gun, level, places, Seconds);
        var dealt = GameManager.Instance.totalDamageDealt - before;
        foreach (var target in targets)
        {
            target.boss = false;
            PoolUtils.Despawn(target.Transform, 0);
        }
        targets.Clear();
        return dealt / Seconds;
    }

    void Run(PlayerController gun, int level, Vector2[] places, int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            gun.levelBull = level;
            Spaceship14.instance?.charge = 0; // how often it breathes is up to the enemies
            // Over a crowd a pilot moves from side to side.
            gun.Transform.Position = new(places.Length == 1 ? 0 : Way * MathF.Sin(frame * Pace), -4);
            for (var i = 0; i < places.Length; i++)
                targets[i].Transform.Position = places[i];
            Frame.Step();
        }
    }
}
