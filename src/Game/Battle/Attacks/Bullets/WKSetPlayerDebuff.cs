namespace Torvane;

/// <summary>Troubles the ship that touches it for a while.</summary>
public class WKSetPlayerDebuff : Component
{
    public Template customCharFx;                 // the effect on the ship, where it is not the usual one
    public PlayerDebuff debuffType = PlayerDebuff.NONE;
    public float duration = 9;
    public bool canStack = true;

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag == "Player" && PlayerController.Instance is { } ship)
            ship.ApplyDebuff(debuffType, duration, customCharFx, canStack);
    }
}
