namespace Torvane;

public class WKPair_Transform_Position(Transform t, Vector2 p)
{
    public Transform t = t;
    public Vector2 p = p;
}

/// <summary>Puts parts back in their places whenever its object is shown.</summary>
public class WKSetPositions : Component
{
    public List<WKPair_Transform_Position> transPos = [];

    protected override void OnEnabled()
    {
        foreach (var pair in transPos)
            pair.t.LocalPosition = pair.p;
    }
}
