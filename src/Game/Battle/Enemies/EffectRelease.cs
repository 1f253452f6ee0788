/*
 * Starts a wait of `time` seconds whenever it is enabled, then gives its object back to the pool,
 * or destroys it if that fails.
 */
namespace Torvane;

/// <summary>Brings a pooled effect back after its time.</summary>
public class EffectRelease : Component
{
    public float time = 1;

    protected override void OnEnabled() => Run(Release());

    IEnumerator<Wait> Release()
    {
        yield return time;
        if (PoolUtils.Despawn(Transform, false))
            yield break;
        WKDebug.LogError("OPT WARNING: CANNOT DESPAWN -> DESTROY INSTEAD " + Host.Name);
        Host.Destroy();
    }
}
