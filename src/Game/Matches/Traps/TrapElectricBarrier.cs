/*
 * Moves the next pillar in the ring to the enemy, switches it on, and only then hands it that
 * enemy.
 */
namespace Torvane;

/// <summary>Pillars of thunder, used in turn.</summary>
public class TrapElectricBarrier : Component
{
    public ThunderPillar[] pillars = [];

    int next;

    public void Active(V2Enemy main)
    {
        var pillar = pillars[next++ % pillars.Length];
        pillar.Transform.Position = main.VisualTransform.Position;
        pillar.Host.SetActive(true);
        pillar.OnInit(main);
    }
}
