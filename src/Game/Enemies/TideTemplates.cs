namespace Torvane;

/// <summary>Enemies of the Wild Tide. Each shows where it will hurt before there is anything to see.</summary>
static class TideTemplates
{
    /// <summary>Casts nets of lightning over the ship's part of the field.</summary>
    [Template("Pools/EnemyTrawler")]
    static SceneObject Trawler() => EnemyTemplates.Build("EnemyTrawler", "trawler", setUp: static enemy =>
    {
        var net = NetTemplates.Make(stays: 2.2f,
        [
            [new(-2.6f, 1.2f), new(-0.9f, -1.1f), new(0.9f, 1.1f), new(2.6f, -1.2f)],
            [new(-2.3f, -1.6f), new(-1.4f, 1), new(1.4f, 1), new(2.3f, -1.6f)],
            [new(2.5f, 1.4f), new(0.4f, 0.6f), new(-0.4f, -0.9f), new(-2.5f, -1.6f)],
        ]);
        enemy.eFly.goesOwnWay = true;
        enemy.wrapper.Host.Add(net.Host);
        enemy.wrapper.Host.Add(new Habit { enemy = enemy, act = () => NetTemplates.Cast(net, enemy.wrapper.Position, OverShip()), after = Rand.Range(0.6f, 2.4f), every = 4.5f });
    });

    /// <summary>Rides above the ship, and strikes down its lane.</summary>
    [Template("Pools/EnemyJouster")]
    static SceneObject Jouster() => EnemyTemplates.Build("EnemyJouster", "jouster", setUp: static enemy =>
    {
        const float Lane = 1.1f, Ride = 0.7f;
        enemy.eFly.goesOwnWay = true;
        enemy.wrapper.Host.Add(new Habit { enemy = enemy, act = Strike, after = Rand.Range(0.4f, 2.6f), every = 5.5f });

        void Strike()
        {
            var x = Math.Clamp(MathF.Round(PlayerController.Instance.Transform.Position.X / Lane), -3, 3) * Lane * 0.94f;
            enemy.wrapper.MoveXTo(x, Ride).With(Ease.InOutQuad).Then(() =>
            {
                var lance = PoolUtils.Spawn<BombLaser>("BombLaser", new(x, 0));
                lance.timeDelayStart = 0;
                lance.StartBomb();
            });
        }
    });

    /// <summary>Where the ship flies, as far as all of a net stays on the field.</summary>
    static Vector2 OverShip() => Vector2.Clamp(PlayerController.Instance.Transform.Position, new(-0.5f, -4), new(0.5f, -1.8f));
}
