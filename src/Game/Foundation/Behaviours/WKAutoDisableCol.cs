namespace Torvane;

/// <summary>Lets a collider hit for a moment only.</summary>
public sealed class WKAutoDisableCol : Component
{
    public float lifeTime = 0.2f;
    public Collider col;

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled() => col.On = false;

    IEnumerator<Wait> Live()
    {
        col.On = true;
        yield return lifeTime;
        col.On = false;
    }
}
