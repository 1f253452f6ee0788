/*
 * The blades turn from the start, but the collider joins in only after 4 seconds; after 19 in all
 * the totem goes back to its pool.
 */
namespace Torvane;

/// <summary>A totem with blades: it wakes for four seconds, and cuts for fifteen.</summary>
public class TrapTotemItem : Component
{
    const float WakeTime = 4, CutTime = 15, Turn = -600;

    public BoxCollider boxCollider;
    public Transform wing;

    protected override void OnEnabled()
    {
        // A reused totem still has its collider on from its last life.
        boxCollider.On = false;
        Run(Live());
    }

    protected override void OnFrame() => wing.LocalRotation += Turn * Time.Delta;

    IEnumerator<Wait> Live()
    {
        yield return WakeTime;
        boxCollider.On = true;
        yield return CutTime;
        BulletController.SpawnImpact("FxEnemyTele", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        PoolUtils.Despawn(Transform, false);
    }
}
