namespace Torvane;

/// <summary>A blast that plays once, and may hurt what stands in it.</summary>
[StandIn]
public partial class WKOneShotExplosion : Component
{
    public Particles psExp;
    public float castExpDamage;

    public void ExplodeAt(Vector2 position)
    {
        Transform.Position = position;
        foreach (var particles in Host.AllInChildren<Particles>())
            particles.Emit(particles.Bursts[0].Most);
    }
}
