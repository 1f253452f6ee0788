namespace Torvane;

/// <summary>Lets mines pull each other, and makes one of two that touch.</summary>
public class WKAttractMine_Manager : Component
{
    const float PullShare = 0.25f;

    static WKAttractMine_Manager _instance;

    /// <summary>All that were ever there; the hidden ones are passed over.</summary>
    public List<WKAttractMine> aliveAtoms = [];

    public static WKAttractMine_Manager instance
    {
        get
        {
            if (_instance == null)
                new SceneObject("WKAttractMine_Manager") { (_instance = new WKAttractMine_Manager()) }.Place();
            return _instance;
        }
    }

    protected override void OnFrame() => CalculateAttraction();

    public void CalculateAttraction()
    {
        aliveAtoms.RemoveAll(static mine => mine == null);
        foreach (var mine in aliveAtoms)
            mine.newPos = mine.Transform.Position;
        foreach (var one in aliveAtoms)
            foreach (var other in aliveAtoms)
                if (one != other && one.isAlive && other.isAlive)
                    Meet(one, other);
        foreach (var mine in aliveAtoms)
            if (mine.isAlive)
                mine.Transform.Position = mine.newPos;
    }

    static void Meet(WKAttractMine one, WKAttractMine other)
    {
        var distance = Vector2.DistanceSquared(one.Transform.Position, other.Transform.Position);
        if (distance <= 2 * one.contactRange * one.contactRange)
        {
            // Of two that are alike the older one stays, or the first.
            if (one.born <= other.born || one.level > other.level)
                one.Merge(other);
        }
        else if (distance <= one.attractRange * one.attractRange)
            other.newPos = WKAttractMine.Toward(other.newPos, one.Transform.Position,
                Time.Delta * PullShare * (distance > one.tetherRange * one.tetherRange ? one.attractSpeed : one.tetherSpeed));
    }
}
