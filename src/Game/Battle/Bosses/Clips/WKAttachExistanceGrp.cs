/*
 * Passes its own enabling, disabling and destruction on to a list of objects, each of the three
 * behind its own switch.
 */
namespace Torvane;

/// <summary>Shows, hides and destroys several objects as its own is.</summary>
public class WKAttachExistanceGrp : Component
{
    public SceneObject[] targets = [];
    public bool enable = true, disable = true, destroy = true;

    protected override void OnEnabled()
    {
        if (enable)
            SetAll(true);
    }

    protected override void OnDisabled()
    {
        if (disable)
            SetAll(false);
    }

    protected override void OnDestroyed()
    {
        if (!destroy)
            return;
        foreach (var target in targets)
            if (target != null)
                target.Destroy();
    }

    void SetAll(bool active)
    {
        // Empty entries are skipped, so a gap in the list does not keep later targets from being
        // switched.
        foreach (var target in targets)
            if (target != null)
                target.SetActive(active);
    }
}
