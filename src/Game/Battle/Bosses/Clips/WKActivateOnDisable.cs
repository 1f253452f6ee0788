namespace Torvane;

/// <summary>Shows other objects when its own is hidden.</summary>
public class WKActivateOnDisable : Component
{
    public SceneObject[] objs = [];

    protected override void OnDisabled()
    {
        foreach (var thing in objs)
            if (thing != null)
                thing.SetActive(true);
    }
}
