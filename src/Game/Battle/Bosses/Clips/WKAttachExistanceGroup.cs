namespace Torvane;

/// <summary>Stands on each of several objects: the last one of them to go takes the target along.</summary>
public class WKAttachExistanceGroup : Component
{
    public SceneObject target;
    public List<SceneObject> group = [];
    public bool disable = true, destroy = true;

    protected override void OnDisabled()
    {
        if (disable && target != null && target.ActiveSelf && !group.Exists(static member => member is { Active: true }))
            target.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        if (destroy && target != null && !group.Exists(member => member != null && member != Host))
            target.Destroy();
    }
}
