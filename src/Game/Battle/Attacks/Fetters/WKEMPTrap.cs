/*
 * Each physics step measures the distance to the ship and, while a living ship is within the
 * radius, freezes its weapon anew, drops its shield if so set, and turns the tether to it. The
 * particles change only when nearness does.
 */
namespace Torvane;

/// <summary>While the ship is near, its weapon is silent; a tether shows why.</summary>
public class WKEMPTrap : Component
{
    public float radius = 2, duration = 1;        // the weapon stays silent so long after the ship has left
    public bool canDisruptShield;
    public bool selfMove;
    public Vector2 moveSpeed;
    public Particles psNoTether, psTether, psFlare;
    public Transform tetherContainer;             // points at the ship
    public Color colorTether = new(1, 0, 0), colorNoTether = new(0, 0, 1);

    /// <summary>
    /// Null means nothing is shown yet. It equals neither true nor false, so the first step that
    /// finds a ship after enabling calls Show either way.
    /// </summary>
    bool? isTethered;

    protected override void OnEnabled() => isTethered = null;

    protected override void OnPhysicsStep()
    {
        var ship = Player.Instance;
        if (ship != null)
        {
            var isNear = !ship.isDie && Vector2.DistanceSquared(ship.Transform.Position, Transform.Position) <= radius * radius;
            if (isNear != isTethered)
                Show(isNear);
            if (isNear)
                Hold(ship);
        }
        // Outside the test for a ship, so the trap drifts on without one.
        if (selfMove)
            Transform.Position += moveSpeed * Time.PhysicsStep;
    }

    void Hold(Player ship)
    {
        PlayerController.Instance.FreezeWeapon(duration);
        if (canDisruptShield)
            ship.ForceDeactivateShield();
        if (tetherContainer != null)
            tetherContainer.Rotation = QorUtil.GetZangleFromTwoPosition(tetherContainer, ship.Transform);
    }

    void Show(bool isNear)
    {
        isTethered = isNear;
        (isNear ? psNoTether : psTether)?.Stop();
        (isNear ? psTether : psNoTether)?.Play();
        psFlare?.SetStartColor(isNear ? colorTether : colorNoTether, withChildren: false);
    }
}
