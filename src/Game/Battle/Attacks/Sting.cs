/*
 * Takes one hazard from the pool through its life: OnEnabled plays Open, lifeTime later Wither
 * plays its clip, and 0.4 seconds after that the object is despawned. The collider hangs on Body,
 * which Open shows only after 1.2 seconds, so there are no thorns to touch before that. Wither can
 * also be called early.
 */
namespace Torvane;

/// <summary>Stands in the ship's way for a while: first a mark, then thorns.</summary>
public sealed class Sting : Component
{
    const float Open = 1.2f, Withering = 0.4f;

    public Animator anim;
    public float lifeTime = 7;

    /// <summary>Who has laid it in this life.</summary>
    public Component owner;

    bool isWithering;

    [Template("Pools/Sting")]
    static SceneObject Build()
    {
        var anim = new Animator
        {
            new Clip("Live", 1.6f, loop: true).Show("Mark", (0, false)).Show("Body", (0, true)).Scale("Body", (0, 1), (0.2f, 1.12f), (0.6f, 1), (1.6f, 1)),
            new Clip("Open", Open + 0.2f).Show("Mark", (0, true), (Open, false)).Show("Body", (0, false), (Open, true))
                .Scale("Body", (0, 0.2f), (Open, 0.2f), (Open + 0.2f, 1)).Next("Live"),
            new Clip("Wither", Withering).Show("Mark", (0, false)).Scale("Body", (0, 1), (Withering, 0)),
        };
        return new("Sting")
        {
            new Sting { anim = anim }, new LeftBehind(), anim, Warnings.Spot(0.9f),
            new SceneObject("Body", Layers.EnemyBullet, tag: "Ebull", active: false)
            {
                new SpriteRenderer("effects/sting") { Order = 12 }, new CircleCollider(0.24f), new WKSpin { speed = 30 },
            },
        };
    }

    protected override void OnEnabled()
    {
        isWithering = false;
        anim.Play("Open", 0);
        // This counts from the mark on: of 7 seconds the thorns stand for 5.8.
        After(lifeTime, Wither);
    }

    protected override void OnDisabled() => CancelAll();

    public void Wither()
    {
        // After an early call the timer from OnEnabled may still run; the flag makes its call do
        // nothing, where it would replay the clip and despawn twice.
        if (!Running || isWithering)
            return;
        isWithering = true;
        anim.Play("Wither", 0);
        After(Withering, () => PoolUtils.Despawn(Transform, false));
    }
}
