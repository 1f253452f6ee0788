namespace Torvane;

/// <summary>A bullet that heats the ship; below 0 it cools, and it may freeze at once.</summary>
public class WKHeatBullet : Component
{
    const float LeastCold = -25;                  // what an ice shield leaves of that

    public float tempPerHit = 3;
    public bool instantFrozen;
    public float perHit;

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != "Player" || Player.Instance is not { } ship)
            return;
        if (!instantFrozen)
            ship.AddTempInFrame(perHit = WKFlameCollider.Shielded(tempPerHit));
        else if (PlayerController.Instance.shieldType == ShieldType.Ice)
            ship.AddTempInFrame(LeastCold);
        else
            ship.temperature = Player.TEMPERATURE_MIN;
    }
}
