namespace Torvane;

/// <summary>A pickup that switches one of the player's drones on.</summary>
[StandIn]
public partial class BonusMiniController : Component
{
    /// <summary>The drones that this battle has given already.</summary>
    public static readonly List<int> ClaimedMiniIndex = [];

    protected override void OnFrame()
    {
        Transform.Position -= new Vector2(0, 2 * Time.Delta);
        if (Transform.Position.Y <= -10)
            PoolUtils.Despawn(Transform, true);
    }

    /// <param name="index">Of the drone, from 0.</param>
    public static void ShowDrone(int index) { }

    public void SetType(int drone) { }
}
