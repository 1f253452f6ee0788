namespace Torvane;

/// <summary>Leaves its parent, stays behind for a while and goes: smoke of a ship that is gone.</summary>
public class WKDetachDisable : Component
{
    public enum DisableType { Deactivate, Despawn, Destroy }

    public bool detachOnEnable = true;
    public DisableType disableType = DisableType.Destroy;
    public float disableDelay = 3;

    public void Detach()
    {
        Transform.SetParent(null);
        Run(GoLater());
    }

    protected override void OnEnabled()
    {
        if (detachOnEnable)
            Detach();
    }

    IEnumerator<Wait> GoLater()
    {
        yield return disableDelay;
        if (disableType == DisableType.Destroy)
            Host.Destroy();
        else if (disableType == DisableType.Despawn)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
