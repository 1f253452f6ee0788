namespace Torvane;

/// <summary>Heats the ship as long as it is in there; below 0 it cools.</summary>
public class WKFlameCollider : Component
{
    public Particles ps;
    public float tempPerSec = 30;
    public bool byPassFrameLimit;
    public float perHit;                          // of the current step

    /// <summary>What the ship's shield leaves of heat or cold of its own kind.</summary>
    internal static float Shielded(float change) =>
        PlayerController.Instance.shieldType == (change > 0 ? ShieldType.Fire : ShieldType.Ice) ? change / 2 : change;

    protected override void OnContactStay(Collider other)
    {
        if (other.Host.Tag != "Player" || Player.Instance is not { } ship)
            return;
        perHit = Shielded(tempPerSec * Time.PhysicsStep);
        if (byPassFrameLimit)
            ship.temperature += perHit;
        else
            ship.AddTempInFrame(perHit);
    }
}
