namespace Torvane;

/// <summary>Hides another object when this one is shown.</summary>
public sealed class WKDeactivateOnEnable : Component
{
    public SceneObject target;
    public bool despawn; // back to the shared pool
    public float delay;

    public void Deactivate()
    {
        if (target == null)
            return;
        if (despawn)
            PoolUtils.Despawn(target.Transform, false);
        else
            target.SetActive(false);
    }

    protected override void OnEnabled()
    {
        if (delay > 0)
            Run(Live());
        else
            Deactivate();
    }

    IEnumerator<Wait> Live()
    {
        yield return delay;
        Deactivate();
    }
}
