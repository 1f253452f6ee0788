namespace Torvane.Torm;

/// <summary>What the clips of a boss with webs call: each web is a little wider than the last, and then there is silence.</summary>
public sealed class Boss196AnimEvent : Component
{
    const float INCREASE_RADIUS_RATE = 1.05f, MAX_RADIUS_RATE = 9;

    public Template globalWeb;                    // a WKEBullExplosion
    public SilentSkill silentSkill;
    public float webRadius = -1;                  // of the last one; below 0 there was none

    public void UsingSkill(int skillIndex)
    {
        if (skillIndex == 1)
            silentSkill.Host.SetActive(true);
        else if (skillIndex == 0)
            Throw();
    }

    void Throw()
    {
        var web = PoolUtils.Spawn(globalWeb, Transform.Position);
        webRadius = webRadius <= 0 ? web.LocalScale.X : Math.Min(webRadius * INCREASE_RADIUS_RATE, MAX_RADIUS_RATE);
        web.LocalScale = new(webRadius);
        web.Host.Get<WKEBullExplosion>().Explode();
    }
}
