namespace Torvane;

/// <summary>Keeps an element of the interface over something in the world.</summary>
public class WKStickGUItoWorld : Component
{
    public Transform targetWorldObject;
    public Vector2 offset;

    protected override void OnFrame()
    {
        if (targetWorldObject != null && Transform is RectTransform element)
            element.Position = InParents<Canvas>().Transform.ToWorld(Camera.Main.WorldToScreen(targetWorldObject.Position + offset) - Renderer.Screen / 2);
    }
}
