namespace Torvane;

/// <summary>A boss amid eight others, who stand still and do not fall. The ship sways below them, as long on the left as on the right.</summary>
static class TargetField
{
    const float Width = 2.2f, Height = -4, BossSize = 2.5f;
    const int Sway = 157; // frames from the middle to both sides and back

    static readonly Vector2[] places = [new(0, 2.5f), new(-1.3f, 1), new(1.3f, 1), new(-2.6f, 1), new(2.6f, 1), new(-1.3f, 4), new(1.3f, 4), new(-2.6f, 4), new(2.6f, 4)];

    /// <summary>What they lose in so many sways, and how much of that those on the left.</summary>
    /// <param name="before">Sways that do not count yet.</param>
    /// <param name="areBosses">All of them: some weapons fell others at once, now and then.</param>
    public static (double All, double Left) Fire(int weapon, int sways, int before = 0, bool areBosses = false)
    {
        var targets = places.Select((at, i) => StandingEnemy.Stand(at.X, at.Y, areBosses || i == 0)).ToArray();
        targets[0].Transform.LocalScale = new(BossSize);
        for (var frame = -before * Sway; frame < sways * Sway; frame++)
        {
            if (frame == 0)
                foreach (var target in targets)
                    target.hp = target.maxHp;
            PlayerController.Instance.levelBull = weapon;
            PlayerController.Instance.Transform.Position = new(Width * MathF.Sin(frame * MathF.Tau / Sway), Height);
            for (var i = 0; i < targets.Length; i++)
                targets[i].Transform.Position = places[i];
            Frame.Step();
        }
        double[] lost = [.. targets.Select(static target => (double)StandingEnemy.Lost(target))];
        foreach (var target in targets)
        {
            target.boss = false;
            PoolUtils.Despawn(target.Transform, 0);
        }
        return (lost.Sum(), places.Zip(lost).Sum(static target => target.First.X < 0 ? target.Second : target.First.X == 0 ? target.Second / 2 : 0));
    }
}
