namespace Torvane;

/// <summary>A blast that plays once, and may hurt what stands in it.</summary>
[StandIn]
public partial class WKOneShotExplosion : Component
{
    public Particles psExp;
    public float castExpDamage;

    List<Particles> parts;

    public void ExplodeAt(Vector2 position)
    {
        Transform.Position = position;
        parts ??= Host.AllInChildren<Particles>();
        foreach (var particles in parts)
            particles.Emit(particles.Bursts[0].Most);
    }
}
