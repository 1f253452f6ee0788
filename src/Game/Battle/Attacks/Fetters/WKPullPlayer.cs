namespace Torvane;

/// <summary>Drags the ship to itself, whatever the hand does.</summary>
public class WKPullPlayer : Component
{
    public float speed = 1, minSpeed = 0.1f, maxSpeed = 12;
    public float standardDistance = 4;            // where all laws pull alike
    public PullType pullType;
    public float spd;                             // of this frame

    protected override void OnFrame()
    {
        if (PlayerController.Instance is not { Host.Active: true } ship)
            return;
        var distance = Vector2.Distance(ship.Transform.Position, Transform.Position);
        spd = Math.Clamp(SpeedAt(distance), minSpeed, maxSpeed);
        Drag(ship.Transform, Transform.Position, spd);
    }

    /// <summary>What has arrived stays there, instead of trembling about the place.</summary>
    internal static void Drag(Transform ship, Vector2 to, float speed) =>
        ship.Position = WKAttractMine.Toward(ship.Position, to, speed * Time.Delta);

    float SpeedAt(float distance) => pullType switch
    {
        PullType.additive when distance > 0 => speed * standardDistance / distance,
        PullType.elastic when standardDistance != 0 => speed * distance / standardDistance,
        _ => speed,
    };
}
