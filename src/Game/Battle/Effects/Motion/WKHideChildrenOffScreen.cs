namespace Torvane;

/// <summary>Shows only those parts of a long object that are near the screen.</summary>
public class WKHideChildrenOffScreen : Component
{
    public float maxY = 20, minY = -20;
    public List<Transform> children = [];

    float lastY;

    public void Check()
    {
        foreach (var child in children)
            child.Host.SetActive(child.Position.Y >= minY && child.Position.Y <= maxY);
    }

    protected override void OnPhysicsStep()
    {
        if (Transform.Position.Y != lastY)
            Check();
        lastY = Transform.Position.Y;
    }
}
