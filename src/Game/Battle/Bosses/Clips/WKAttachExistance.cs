namespace Torvane;

/// <summary>Shows, hides and destroys another object, or switches a component, as its own object is.</summary>
public class WKAttachExistance : Component
{
    public SceneObject target;
    public Component targetMono;
    public bool enable = true, disable = true, destroy = true;
    public bool inverted;                  // shown while this is hidden

    protected override void OnEnabled()
    {
        if (enable)
            Switch(!inverted);
    }

    protected override void OnDisabled()
    {
        if (disable && !Scenes.Unloading)
            Switch(inverted);
    }

    protected override void OnDestroyed()
    {
        if (destroy && target != null)
            target.Destroy();
    }

    void Switch(bool on)
    {
        if (targetMono != null)
            targetMono.On = on;
        else if (target != null)
            target.SetActive(on);
    }
}
