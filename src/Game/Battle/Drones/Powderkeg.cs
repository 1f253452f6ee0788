/*
 * Drops one to four bombs each time it fires, 0.7 seconds apart, each from where the drone is at
 * that moment.
 */
namespace Torvane;

/// <summary>Drone 9: scatters bombs over the field.</summary>
public sealed class Powderkeg : MiniShipController
{
    const float Between = 0.7f;

    static readonly float[] damages = [24.8f, 28.7f, 32.6f, 36.5f, 40.5f, 44.4f, 48.3f, 52.2f, 56.1f, 60.1f, 64];

    protected override float[] Damages => damages;

    protected override void Tune(int power) => shootDelay = 3.5f - 0.1f * power;

    protected override IEnumerator<Wait> Fire()
    {
        // One at powers 0 to 2, two at 3 to 6, three from 7 on, four when supreme.
        for (var left = IsSupreme ? 4 : State switch { 1 => 1, <= 3 => 2, _ => 3 }; left > 0; left--)
        {
            Play("Powderkeg");
            PoolUtils.Spawn<BombDrone9>("BombDrone9", Transform.Position).SetInfo(damage);
            yield return Between;
        }
    }
}
