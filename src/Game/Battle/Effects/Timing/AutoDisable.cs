namespace Torvane;

/// <summary>Hides its object when its time is up. The time can be changed while it runs.</summary>
public class AutoDisable : Component
{
    const float None = -1;

    public float lifeTime = None, currentLifeTime = None;

    protected override void OnEnabled() => currentLifeTime = lifeTime;

    protected override void OnDisabled() => currentLifeTime = None;

    protected override void OnFrame()
    {
        if (currentLifeTime > 0)
            currentLifeTime -= Time.Delta;
        else if (currentLifeTime > None)
        {
            currentLifeTime = None;
            Host.SetActive(false);
        }
    }
}
