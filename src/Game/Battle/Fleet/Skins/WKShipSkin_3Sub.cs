/*
 * Outside menus, each physics step picks one target from the line of sight and turns the guns part
 * of the way towards it.
 */
namespace Torvane;

/// <summary>The skins of ship 3, whose side guns turn towards an enemy by themselves.</summary>
public class WKShipSkin_3Sub : WKShipSkin
{
    const float Aiming = 10;

    public static WKShipSkin_3Sub instance_3sub;

    public List<Transform> tGuns = [], tMuzzles = [];
    public Collider target;
    public WKLineOfSight los;
    public float verticalScanRadius = 0.6f;     // an enemy so near to straight ahead comes first

    protected override void OnEnabled()
    {
        base.OnEnabled();
        instance_3sub = this;
    }

    protected override void OnPhysicsStep()
    {
        if (isUI || tGuns.Count == 0)
            return;
        AcquireTarget();
        foreach (var gun in tGuns)
        {
            // With no running target the guns swing back to 0.
            var wanted = target is { Running: true } ? WKUtils.Get2DRotationToward(target.Bounds.Center, gun.Position) : 0;
            // Takes a share of the angle that is left: a step of 0.02 gives 10 * 0.02 = 0.2, so 30
            // becomes 24. The cap of 1 keeps a long step from overshooting.
            gun.Rotation += WKUtils.ShortWay(wanted - gun.Rotation) * Math.Min(1, Aiming * Time.PhysicsStep);
        }
    }

    public void AcquireTarget()
    {
        target = null;
        var at = Transform.Position;
        float nearestX = float.MaxValue, nearestY = float.MaxValue;
        foreach (var collider in los != null ? los.targets : [])
        {
            if (collider is not { Running: true })
                continue;
            var off = Vector2.Abs(collider.Bounds.Center - at);
            if (off.X < verticalScanRadius)
            {
                // Zero shuts out enemies further to the side, whatever the order of the list; from
                // here the smaller Y decides. Of the offsets (0.9, 1), (0.5, 8) and (0.3, 5) the
                // third wins.
                nearestX = 0;
                if (off.Y >= nearestY)
                    continue;
                nearestY = off.Y;
            }
            else if (off.X < nearestX)
                nearestX = off.X;
            else
                continue;
            target = collider;
        }
    }
}
