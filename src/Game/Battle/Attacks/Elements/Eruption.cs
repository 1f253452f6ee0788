/*
 * Plays one eruption from a pooled object and then gives it back. UnderShip spawns it where the
 * ship is, and enabling it runs Live: a mark warns, then fire and the area with the collider take
 * over, then the last flames fade. With the constants here that takes 0.9 + 2 + 0.6 = 3.5 seconds.
 * The place is taken once, so the ship can fly away from it during the warning.
 */
namespace Torvane;

/// <summary>The ground boils under the ship, bursts, and burns on for a while.</summary>
public sealed class Eruption : Component
{
    const float Warning = 0.9f, Rising = 0.4f, Burning = 2, Fading = 0.6f;

    public Particles fire, burst;
    public SceneObject mark, area;

    [Template("Pools/Eruption")]
    static SceneObject Build()
    {
        var colors = new Gradient { { 0, Color.Hex("#FFF3C4") }, { 0.35f, Color.Hex("#FF8A2E") }, { 1, Color.Hex("#B0203A") } }
            .Fade((0, 0), (0.15f, 0.9f), (0.6f, 0.6f), (1, 0));
        var fire = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 110, From = Emitter.Circle(0.34f), Lifetime = (0.35f, 0.6f), Speed = 0.2f,
            Gravity = new(0, 3), Size = (0.5f, 0.95f), Colors = colors, Look = BossKit.Light, Order = 12,
        };
        var burst = new Particles("engine/spark")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(34)], From = Emitter.Circle(0.3f), Lifetime = (0.3f, 0.6f),
            Speed = (2, 6), Drag = 3, Gravity = new(0, 2), Size = (0.12f, 0.24f), Stretch = 0.07f, FaceWay = true,
            Colors = new Gradient(Color.White, Color.Hex("#FF7A2A")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 13,
        };
        // Built inactive, so that its collider is absent until Live has given the warning.
        var area = new SceneObject("Area", Layers.EnemyBullet, tag: "Ebull", active: false)
        {
            new CircleCollider(0.4f), new SpriteRenderer("engine/glow") { Size = new(1.9f), Color = Color.Hex("#FF6A2A"), Look = BossKit.Light, Order = 11 },
        };
        // The same objects go into the fields of Eruption and into the tree below, which lets Live
        // switch them without a search.
        var mark = Warnings.Spot(1.6f);
        return new("Eruption")
        {
            new Eruption { fire = fire, burst = burst, mark = mark, area = area }, new LeftBehind(), mark, area,
            new SceneObject("Fire") { fire }, new SceneObject("Burst") { burst },
        };
    }

    /// <summary>Where the ship is now.</summary>
    public static void UnderShip()
    {
        // Without a ship nothing is spawned.
        if (PlayerController.Instance is { } ship)
            PoolUtils.Spawn("Eruption", ship.Transform.Position);
    }

    protected override void OnEnabled() => Run(Live());

    /// <summary>
    /// If it is disabled halfway, Live does not reach its own clean-up; without this the pooled
    /// object could come back with its area already on.
    /// </summary>
    protected override void OnDisabled()
    {
        mark.SetActive(false);
        area.SetActive(false);
    }

    IEnumerator<Wait> Live()
    {
        mark.SetActive(true);
        SoundManager.instance.PlaySoundFx("Warning Tick", 0.5f);
        yield return Warning;
        burst.Play();
        fire.Play();
        SoundManager.instance.PlaySoundFx("Small Explosion 2", 0.6f);
        mark.SetActive(false);
        area.SetActive(true);
        // It opens from its middle: who is on his way over it still gets out.
        area.Transform.LocalScale = new(0.2f);
        // The collider grows along with the scale: its radius goes from 0.08 (0.4 × 0.2) to 0.4 in
        // 0.4 seconds. That time is part of Burning, not added to it.
        area.Transform.ScaleTo(1, Rising);
        yield return Burning;
        fire.Stop();
        area.SetActive(false);
        // As long as the longest life of a flame, 0.6 seconds, so those already out can die down
        // before the object goes.
        yield return Fading;
        PoolUtils.Despawn(Transform, false);
    }
}
