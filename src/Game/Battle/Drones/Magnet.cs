using Torvane.Torm.Utilitys;

namespace Torvane;

/// <summary>Drone 5: lightning into the nearest enemies, one, two or five bolts at a time.</summary>
public sealed class Magnet : MiniShipController
{
    const float Lasts = 0.3f;

    static readonly float[] damages = [20.8f, 24.3f, 27.8f, 31.4f, 34.9f, 38.4f, 21, 22.7f, 24.5f, 26.3f, 28];

    /// <summary>From which of its ends they come, and to which side they look.</summary>
    static readonly int[] one = [0], two = [-1, 1], five = [0, -1, 1, -1, 1];

    public Transform left, right;                 // the ends of the horseshoe

    protected override float[] Damages => damages;

    protected override void Tune(int power) => shootDelay = 2 - power / 20f;

    protected override IEnumerator<Wait> Fire()
    {
        foreach (var side in levelPower <= 5 ? one : IsSupreme ? five : two)
            Strike(side);
        yield break;
    }

    void Strike(int side)
    {
        if (Target(side) is not { } target)
            return;
        if (target.Host.GetEnemy(true) is { } enemy)
            enemy.TakeDame((int)damage);
        else
            target.Host.Get<Stone>()?.TakeDame((int)damage);
        Play("Magnet");
        var from = side < 0 ? left : side > 0 ? right : Transform;
        var bolt = PoolUtils.Spawn<ThunderLightning>("Bolt", from.Position);
        bolt.Setup(from, GameManager.MiddleOf(target), 0.3f + levelPower / 20f, new(1, 1), Lasts);
    }
}
