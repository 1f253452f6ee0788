/*
 * Shields an enemy for as long as a living usher is enabled. Ushers enter and leave a static list,
 * and each frame the vault sorts the living ones by distance. Their number decides over damage,
 * bubble and chains, so nothing has to tell the vault that an usher died.
 */
namespace Torvane;

/// <summary>Nothing harms it while its ushers live. Chains of light lead to the two that are nearest.</summary>
public sealed class Vault : Component
{
    const int Chains = 2;

    static readonly Color light = Color.Hex("#FF9A7A");

    /// <summary>
    /// Shared by all vaults: one usher guards each of them.
    /// </summary>
    static readonly List<Usher> ushers = [];

    public Enemy enemy;
    public SceneObject bubble;
    public LineRenderer[] chains;

    /// <summary>
    /// Refilled each frame, to spare a new list.
    /// </summary>
    readonly List<Usher> nearest = [];

    [Template("Pools/EnemyVault")]
    static SceneObject Build()
    {
        var vault = new Vault();
        var made = EnemyTemplates.Build("EnemyVault", "vault", setUp: enemy =>
        {
            vault.enemy = enemy;
            vault.bubble = new("Bubble", active: false) { new SpriteRenderer("enemies/shield") { Size = new(1.25f), Color = light, Order = 6 } };
            vault.chains = [.. Enumerable.Range(0, Chains).Select(static _ => new LineRenderer("engine/beam", 0.16f)
            {
                TextureLength = 0.8f, ScrollSpeed = 1.5f, Color = light.Fade(0.7f), Look = BossKit.Light, Order = -3,
            })];
            enemy.wrapper.Host.Add(vault.bubble);
            // Each chain gets an object of its own, so that it can be shown or hidden alone.
            enemy.wrapper.Host.Add(vault.chains.Select(static chain => new SceneObject("Chain", active: false) { chain }));
            EnemyGuns.MountVolley(enemy, new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 2, _WayNum = 2, _BetweenAngle = 20 });
        });
        made.Add(vault);
        return made;
    }

    [Template("Pools/EnemyUsher")]
    static SceneObject BuildUsher()
    {
        var usher = new Usher();
        var made = EnemyTemplates.Build("EnemyUsher", "usher", setUp: enemy => usher.enemy = enemy);
        made.Add(usher);
        return made;
    }

    protected override void OnFrame()
    {
        nearest.Clear();
        // A dead usher may stay in the list until it is disabled; its hp rules it out before that.
        foreach (var usher in ushers)
            if (usher.enemy.hp > 0)
                nearest.Add(usher);
        var at = enemy.VisualTransform.Position;
        // Squares sort in the same order as the distances, without a root.
        nearest.Sort((a, b) => Vector2.DistanceSquared(a.At, at).CompareTo(Vector2.DistanceSquared(b.At, at)));
        enemy.enableDamage = nearest.Count == 0;
        bubble.SetActive(nearest.Count > 0);
        // With one usher the second chain is hidden; with five, three guard without a chain.
        for (var i = 0; i < chains.Length; i++)
        {
            chains[i].Host.SetActive(i < nearest.Count);
            if (i < nearest.Count)
                chains[i].Set(at, nearest[i].At);
        }
    }

    /// <summary>
    /// The shield must not outlast the component, which alone takes it away.
    /// </summary>
    protected override void OnDisabled() => enemy.enableDamage = true;

    public sealed class Usher : Component
    {
        public Enemy enemy;

        public Vector2 At => enemy.VisualTransform.Position;

        protected override void OnEnabled() => ushers.Add(this);

        protected override void OnDisabled() => ushers.Remove(this);
    }
}
