namespace Torvane;

/// <summary>One blast in a circle: an enemy's kills the ship in it, one of the player's side hurts the first enemy there.</summary>
public class WKRaycastExplosion : Component
{
    static readonly List<Hit> hits = [];

    public float radius = 1;
    public SoundEffect se;
    public bool playOnEnable = true;
    public float damage = 1;
    public int hitMask;
    public bool isEnemy;

    public void Explode()
    {
        se?.Play();
        Physics.OverlapCircle(Transform.Position, radius, hitMask, hits);
        if (isEnemy)
            KillShip();
        else if (hits.Select(hit => hit.Collider.GetEnemy(true)).FirstOrDefault(enemy => enemy != null) is { } first)
            first.TakeDamageByLazer(damage, 0, DamageType._NONE, 1);
    }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            Explode();
    }

    void KillShip()
    {
        var player = Player.Instance;
        if (player != null && !player.SafeLife && hits.Exists(hit => hit.Object == player.Host))
            player.Die(false, "RaycastExplosion " + Host.Name);
    }
}
