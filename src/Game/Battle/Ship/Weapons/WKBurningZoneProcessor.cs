namespace Torvane;

/// <summary>A burning zone that a bullet carries hurts as much as the shot that sent it.</summary>
public sealed class WKBurningZoneProcessor : WKQorBulletProcessor
{
    public override void Process(SceneObject bullet, QorBaseShot shot)
    {
        if (bullet.InChildren<WKBurningZone>(inactive: true) is { } zone)
            zone.dmgPerSec = shot.GetDamage();
    }
}
