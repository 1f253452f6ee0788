/*
 * Builds the pooled things that enemies throw: two fused bombs, a grenade, a marked strike and a
 * web. Each template makes its parts first, then hands the same objects to a controlling component
 * and to the object tree, so the controller works on what is shown. Blasts must stay silent until
 * their controller wants them: bombs and grenade keep them inactive, the strike keeps them active
 * with their particles stopped. Both fused bombs come from Explosive and differ by picture and
 * flag.
 */
namespace Torvane;

/// <summary>What enemies throw besides bullets: bombs, dynamite, grenades, and strikes out of the sky.</summary>
static class EnemyBombTemplates
{
    /// <summary>
    /// The base of the drawing order here: the web lies at 26, reach and zone at 34, the tail at
    /// 35, hulls at 36 and the glow at 37.
    /// </summary>
    const int Order = 36;
    /// <summary>
    /// How long the slowness lasts after a touch; the web itself lies for 5.
    /// </summary>
    const float WebHolds = 1.2f;

    static readonly Look light = new() { Additive = 0.8f };

    [Template("Pools/BombEnemy")]
    static SceneObject Bomb() => Explosive("BombEnemy", "bomb", isDynamite: false);

    [Template("Pools/DynamiteEnemy")]
    static SceneObject Dynamite() => Explosive("DynamiteEnemy", "dynamite", isDynamite: true);

    /// <summary>Flies to a place and bursts into a ring.</summary>
    [Template("Pools/BulletBomb")]
    static SceneObject Grenade()
    {
        // The same shot is the grenade's fire and one of its components: 14 bullets, about 26
        // degrees apart if they fill the circle.
        var ring = new QorCircleShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 14, _BulletSpeed = 2.8f, useRandomAngle = true };
        var burst = Hidden(ExplosionTemplates.Blast("Burst", 0.9f));
        return new("BulletBomb", Layers.EnemyBullet, tag: "Ebull")
        {
            new BulletBomb { fire = ring, effectExplose = burst },
            ring,
            new CircleCollider(0.2f),
            new SceneObject("Visual") { Picture("grenade", 0) },
            new Animator { new Clip("Spin", 0.7f, loop: true).Turn("Visual", (0, 0), (0.7f, 360)) },
            burst,
        };
    }

    /// <summary>Marks a place, and strikes it.</summary>
    [Template("Pools/BulletFlashGun")]
    static SceneObject Flash()
    {
        var mark = Warnings.Spot(1.7f);
        // The collider starts switched off, so the strike can touch nothing while it is only
        // marked.
        var area = new CircleCollider(1) { On = false };
        // Particles come by distance travelled, so the trail is drawn only while its object moves.
        var trail = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.1f, RateOverDistance = 14, From = Emitter.Circle(),
            Speed = 0, Lifetime = (0.2f, 0.45f), Size = (0.35f, 0.6f), Look = light, Order = Order,
            Colors = new Gradient(Color.White, Color.Hex("#FF3A7A")).Fade((0, 1), (1, 0)),
        };
        var blast = ExplosionTemplates.Blast("Blast", 1.2f);
        // The blast is active from the start, so every particle system in it, inactive children
        // included, must be kept from playing as the strike appears.
        foreach (var part in blast.AllInChildren<Particles>(inactive: true))
            part.PlayOnEnable = false;
        return new("BulletFlashGun")
        {
            new BulletFlashGun { target = mark, col = area, psTrail = trail, psExplosion = blast.Get<Particles>() },
            mark,
            new SceneObject("Trail") { trail },
            new SceneObject("Area", Layers.EnemyBullet, tag: "Ebull") { area },
            blast,
        };
    }

    /// <summary>The web of a spider bullet: a ship that flies into it is slow for a while.</summary>
    [Template("Pools/Bull_StickyBomb")]
    static SceneObject Web() => new("Bull_StickyBomb", Layers.EnemyBullet, tag: "web")
    {
        new EffectRelease { time = 5 },
        new CircleCollider(0.62f),
        new WKOnTriggerEnter2D { matchPlayer = true, onTriggerEnter2D = () => PlayerController.Instance.ApplyDebuff(PlayerDebuff.Slow, WebHolds) },
        new SceneObject("Visual") { new SpriteRenderer("effects/web") { Order = Order - 10 } },
        new Animator
        {
            new Clip("Live", 5).Scale("Visual", (0, 0.1f), (0.25f, 1.1f), (0.4f, 1), (5, 1)).Fade("Visual", (0, 0), (0.15f, 1), (4.4f, 0.9f), (5, 0)),
        },
    };

    /// <summary>
    /// Both kinds get the tail and the zone; isDynamite is passed on to Ebomb, which holds them
    /// all.
    /// </summary>
    static SceneObject Explosive(string name, string picture, bool isDynamite)
    {
        const float Fuse = 0.9f;
        SpriteRenderer hull = Picture(picture, 0), glow = Picture("bomb-glow", 1);
        glow.Look = light;
        // As far as the blast will reach.
        var reach = new SpriteRenderer("engine/ring") { Size = new(2 * Ebomb.BlastRadius), Color = Color.Hex("#FF5A4A").Fade(0), Look = light, Order = Order - 2 };
        var circle = new CircleCollider(0.2f);
        var blast = Hidden(ExplosionTemplates.Blast("Blast", 1.3f));
        // Starts inactive, so no sparks fly until the tail is switched on.
        var tail = Hidden(new SceneObject("Tail")
        {
            new Particles("engine/spark")
            {
                Rate = 50, From = Emitter.Circle(0.08f), Lifetime = (0.2f, 0.45f), Speed = 0.6f, Size = (0.08f, 0.18f), Look = light,
                Order = Order - 1, Colors = new Gradient(Color.Hex("#FFF0C0"), Color.Hex("#FF5A2A")).Fade((0, 1), (1, 0)),
            },
        });
        // Does not play by itself. Once started it emits for 1.8, about 61 puffs at a rate of 34,
        // and then stops.
        var zone = new Particles("engine/smoke")
        {
            Loop = false, PlayOnEnable = false, Duration = 1.8f, Rate = 34, From = Emitter.Circle(0.85f),
            Lifetime = (0.4f, 0.7f), Speed = 0.2f, Gravity = new(0, 1.2f), Size = (0.4f, 0.7f), Angle = (0, 360),
            Look = light, Order = Order - 2,
            Colors = new Gradient { { 0, Color.Hex("#FFD27A") }, { 0.5f, Color.Hex("#FF4A2A") }, { 1, Color.Hex("#7A1040") } }
                .Fade((0, 0), (0.2f, 0.7f), (1, 0)),
        };
        // The hull rocks in Fall until the parameter "ActiveBoob" becomes 1; whoever sets it must
        // use that exact spelling. Armed blinks faster and faster, with peaks at 0.12, 0.37, 0.58
        // and 0.74, and calls Explosive at 0.88, just inside its length of 0.9, before Next leaves
        // the clip. Gone loops with nothing in it, so the fuse never runs twice by itself.
        var fuse = new Animator
        {
            new Clip("Fall", 1.2f, loop: true).Turn("Hull", (0, -8), (0.6f, 8), (1.2f, -8)).To("Armed", If.Is("ActiveBoob", 1)),
            new Clip("Armed", Fuse)
                .Fade("Glow", (0, 0), (0.12f, 0.8f), (0.25f, 0.1f), (0.37f, 0.9f), (0.48f, 0.2f), (0.58f, 1), (0.66f, 0.3f), (0.74f, 1), (0.8f, 0.5f), (Fuse, 1))
                .Fade("Reach", (0, 0), (0.1f, 0.9f), (Fuse, 0.9f)).Scale("Reach", (0, 0.5f), (0.2f, 1), (Fuse, 1))
                .Scale("Hull", (0, 1), (0.5f, 1.1f), (Fuse, 1.35f)).At(Fuse - 0.02f, (Ebomb bomb) => bomb.Explosive()).Next("Gone"),
            new Clip("Gone", 1, loop: true),
        };
        return new(name, Layers.EnemyBullet, tag: "Ebull")
        {
            new Ebomb
            {
                isDynamite = isDynamite, animBomb = fuse, bomb1 = hull, bomb2 = glow,
                collider = circle, effect = blast, effectDynamite = tail, dangerousZone = zone,
            },
            fuse, circle, tail,
            new SceneObject("Hull") { hull },
            new SceneObject("Glow") { glow },
            new SceneObject("Reach") { reach },
            new SceneObject("Zone") { zone },
            blast,
        };
    }

    /// <summary>
    /// The second argument is added to the base order: 0 draws at 36, and 1 draws over it at 37.
    /// </summary>
    static SpriteRenderer Picture(string name, int above) => new("enemy-bullets/" + name) { Order = Order + above };

    /// <summary>
    /// Returns the object it was given, so that a part can be hidden in the expression that makes
    /// it.
    /// </summary>
    static SceneObject Hidden(SceneObject thing)
    {
        thing.SetActive(false);
        return thing;
    }
}
