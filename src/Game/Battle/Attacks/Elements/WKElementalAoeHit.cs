namespace Torvane;

/// <summary>Hits the ship once if it is near when this is shown.</summary>
public class WKElementalAoeHit : WKElementalParticle
{
    public float radius = 1.5f;
    public bool scanOnEnable = true;

    public void Scan()
    {
        if (Player.Instance != null && Vector2.Distance(Player.Instance.Transform.Position, Transform.Position) <= radius)
            ProcessHit(1);
    }

    protected override void OnEnabled()
    {
        if (scanOnEnable)
            Scan();
    }
}
