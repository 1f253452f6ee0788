using System.Numerics;

namespace Torvane.Desktop;

static class DroneBench
{
    const int Enough = 100_000;
    const float Seconds = 28;

    /// <summary>What each drone does in a second at power 0, 5 and 10, alone beside a ship that does not shoot: to a boss six units ahead, and to fifteen enemies.</summary>
    [Bench]
    static IEnumerable<Figure> DroneDamage()
    {
        using var battle = new BattleBench.Battle(level: 1);
        LevelManager.Instance.Host.DestroyNow();
        PlayerController.Instance.shootBanned = true;
        Player.Instance.Transform.Position = new(0, -3);
        Enemy[] boss = [Target(new(0, 3), 3)], crowd = [.. Enumerable.Range(0, 15).Select(i => Target(new(i % 5 * 1.3f - 2.6f, 1.6f + i / 5 * 1.4f), 1))];
        foreach (var (name, targets, others) in new[] { ("a boss", boss, crowd), ("a crowd", crowd, boss) })
        {
            Show(others, false);
            Show(targets, true);
            for (var drone = 1; UIMiniShip.Exists(drone); drone++)
                foreach (var power in new[] { 0, 5, 10 })
                    yield return new($"Drone {drone} at power {power}, damage a second to {name}", Measure(drone, power, targets), "");
        }
    }

    static double Measure(int drone, int power, Enemy[] targets)
    {
        ItemManager.SetPowerMiniShip(drone, power);
        if (power == 0)
            DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, 0);
        foreach (var target in targets)
            target.hp = target.maxHp = Enough;
        BonusMiniController.ShowDrone(drone - 1);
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
