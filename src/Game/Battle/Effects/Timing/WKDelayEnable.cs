namespace Torvane;

/// <summary>Shows an object some time after its own.</summary>
public class WKDelayEnable : Component
{
    public SceneObject target;
    public float delay = 0.2f;

    protected override void OnEnabled() => Run(EnableLater());

    IEnumerator<Wait> EnableLater()
    {
        yield return delay;
        yield return Wait.Frame;
        target.SetActive(true);
    }
}
