namespace Torvane;

/// <summary>Hits the ship each time that it flies in.</summary>
public class WKElementalHitBox : WKElementalParticle
{
    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag == "Player")
            ProcessHit(1);
    }
}
