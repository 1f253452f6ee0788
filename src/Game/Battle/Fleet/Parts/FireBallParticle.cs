namespace Torvane;

/// <summary>The light and the tail of a comet of ship 9. They fly along with its shot.</summary>
public class FireBallParticle : Component
{
    public Particles tail;

    protected override void OnEnabled() => tail?.Play();
}
