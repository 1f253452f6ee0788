namespace Torvane;

/// <summary>The blast of a Powderkeg's bomb: whoever it meets is hurt once.</summary>
public sealed class BombDrone9Explose : Component
{
    const float Hurts = 0.15f;

    public float damage;
    public Collider area;

    public void SetInfo(float dmg) => damage = dmg;

    protected override void OnEnabled()
    {
        area.On = true;
        Run(Cool());
    }

    IEnumerator<Wait> Cool()
    {
        yield return Hurts;
        area.On = false;
    }
}
