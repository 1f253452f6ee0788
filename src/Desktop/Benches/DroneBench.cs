using System.Numerics;

namespace Torvane.Desktop;

static class DroneBench
{
    const int Enough = 100_000;
    const float Seconds = 28, UntilQuiet = 3;

    /// <summary>
    /// What each drone does in a second at power 0, 5 and 10, alone beside a ship that does not shoot: to a boss six units ahead, to fifteen enemies, and to
    /// eight that have come near.
    /// </summary>
    [Bench]
    static IEnumerable<Figure> DroneDamage()
    {
        using var battle = new BattleBench.Battle(level: 1);
        LevelManager.Instance.Host.DestroyNow();
        PlayerController.Instance.shootBanned = true;
        Player.Instance.Transform.Position = new(0, -3);
        Enemy[] boss = [Target(new(0, 3), 3)], crowd = [.. Enumerable.Range(0, 15).Select(i => Target(new(i % 5 * 1.3f - 2.6f, 1.6f + i / 5 * 1.4f), 1))];
        Enemy[] near = [.. Enumerable.Range(0, 8).Select(static i => Target(new Vector2(0, -3)
            + 2 * new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4)),
            1))];
        foreach (var (name, targets) in new[] { ("a boss", boss), ("a crowd", crowd), ("who is near", near) })
        {
            foreach (var group in new[] { boss, crowd, near })
                Show(group, group == targets);
            for (var drone = 1; UIMiniShip.Exists(drone); drone++)
                foreach (var power in new[] { 0, 5, 10 })
                    yield return new($"Drone {drone} at power {power}, damage a second to {name}", Measure(drone, power, targets));
        }
    }

    static double Measure(int drone, int power, Enemy[] targets)
    {
        ItemManager.SetPowerMiniShip(drone, power);
        if (power == 0)
            DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, 0);
        // What the last one has thrown ends first, and each has the same luck.
        for (var frame = 0; frame < UntilQuiet * 60; frame++)
            Frame.Step();
        Rand.Seed(1);
        foreach (var target in targets)
            target.hp = target.maxHp = Enough;
        BonusMiniController.ShowDrone(drone - 1);
        // No place is free, so it calls no other.
        GameManager.Instance.miniLeft = GameManager.Instance.miniRight = drone;
        var one = MiniShipManager.Drone(drone);
        var lost = 0.0;
        for (var frame = 0; frame < Seconds * 60; frame++)
        {
            one.timeLife = one.timeCurrent;
            Frame.Step();
            foreach (var target in targets)
            {
                lost += Enough - target.hp;
                target.hp = Enough;
            }
        }
        one.Host.SetActive(false);
        return lost / Seconds;
    }

    static Enemy Target(Vector2 at, float size)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.Transform.LocalScale = new(size);
        enemy.hp = enemy.maxHp = Enough;
        return enemy;
    }

    static void Show(Enemy[] enemies, bool isOn)
    {
        foreach (var enemy in enemies)
            enemy.Host.SetActive(isOn);
    }
}
