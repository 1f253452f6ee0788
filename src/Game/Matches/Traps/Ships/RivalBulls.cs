/*
 * Builds the bullets and bombs of rival attacks in code and hands most of them out as templates. A
 * property loads by path what the method with the same path in its Template attribute builds, so a
 * path has to be changed in both places. Bullet joins the common parts, and Sparkling, Bomb and
 * BuildEmp take its result and add to it before returning the same object.
 */
namespace Torvane;

/// <summary>The bullets of other players' attacks. Each kind has a shape of its own; only the white in it hurts.</summary>
static class RivalBulls
{
    const int Order = 40;

    public static Template Arrow => Content.Load("RivalBulls/Arrow");

    public static Template HeartArrow => Content.Load("RivalBulls/HeartArrow");

    public static Template Dragonfire => Content.Load("RivalBulls/Dragonfire");

    public static Template Emp => Content.Load("RivalBulls/Emp");

    public static Template Fragment => Content.Load("RivalBulls/Fragment");

    public static Template NeonFragment => Content.Load("RivalBulls/NeonFragment");

    /// <param name="kind">1 to 4.</param>
    public static Template Neon(int kind) => Content.Load("RivalBulls/Neon" + kind);

    /// <summary>
    /// The circle sits 0.25 ahead of the middle with a radius of 0.09, so it reaches from 0.16 to
    /// 0.34 along the arrow and the shaft does not count.
    /// </summary>
    [Template("RivalBulls/Arrow")] static SceneObject BuildArrow() => Sparkling(Bullet("arrow", new(0.42f, 1), 0.09f, new EBull(), new(0, 0.25f)));
    [Template("RivalBulls/HeartArrow")]
    static SceneObject BuildHeartArrow() => Sparkling(Bullet("heart-arrow",
        new(0.6f, 1.25f), 0.14f, new EBull { canPierceShield = true }, new(0, 0.35f)));
    [Template("RivalBulls/Dragonfire")]
    static SceneObject BuildDragonfire() => Bullet("dragonfire",
        new(1.1f), 0.24f, new EBull(), more: new DragonWingsBombDetonator());
    [Template("RivalBulls/Fragment")] static SceneObject BuildFragment() => Bullet("fragment", new(0.5f), 0.1f, new EBull());
    [Template("RivalBulls/NeonFragment")] static SceneObject BuildNeonFragment() => Bullet("neon-fragment", new(0.5f), 0.1f, new EBull());
    /// <summary>
    /// Neon joins its number to the path, so Neon(3) loads RivalBulls/Neon3. The four names have to
    /// keep this form.
    /// </summary>
    [Template("RivalBulls/Neon1")] static SceneObject Neon1() => Bullet("neon-1", new(0.5f), 0.1f, new EBull());
    [Template("RivalBulls/Neon2")] static SceneObject Neon2() => Bullet("neon-2", new(0.46f), 0.1f, new EBull());
    [Template("RivalBulls/Neon3")] static SceneObject Neon3() => Bullet("neon-3", new(0.5f), 0.08f, new EBull());
    [Template("RivalBulls/Neon4")] static SceneObject Neon4() => Bullet("neon-4", new(0.5f), 0.11f, new EBull());

    /// <summary>Golden sparks: no shield stops it.</summary>
    static SceneObject Sparkling(SceneObject arrow)
    {
        // Behind the middle, at -0.3, and drawn one step below the arrow so the sparks do not
        // cover it.
        arrow.Add(new SceneObject("Sparks", at: new(0, -0.3f))
        {
            new Particles("engine/spark")
            {
                Rate = 50, From = Emitter.Circle(0.12f), Lifetime = (0.2f, 0.4f), Speed = 0.3f, Size = (0.12f, 0.3f), StartColor = Ink.Gold, Order = Order - 1,
            },
        });
        return arrow;
    }

    /// <summary>It takes no life, but silences the weapon of a ship that is near.</summary>
    [Template("RivalBulls/Emp")]
    static SceneObject BuildEmp()
    {
        // One number for the trap's radius and its picture: the ring is 3.15 across, a little more
        // than twice the reach, and the bolts start within 1.05. Change it here and they stay in
        // step.
        const float Reach = 1.5f;
        var emp = Bullet("bubble", new(1), 0.2f, new EBull());
        // Replaces the tag that Bullet has set, as Bomb does too.
        emp.Tag = "hollow";
        emp.Add(new WKEMPTrap { radius = Reach });
        emp.Add(new SceneObject("Reach")
        {
            new SpriteRenderer("engine/ring") { Size = new(Reach * 2.1f), Color = Color.Hex("#C08AFF"), Alpha = 0.5f, Order = Order - 2 },
        });
        emp.Add(new Particles("engine/bolt")
        {
            Rate = 14, From = Emitter.Circle(Reach * 0.7f), Lifetime = (0.08f, 0.2f), Speed = 0, Size = (0.3f, 0.8f),
            Angle = (0, 360), StartColor = Color.Hex("#E0C0FF"), InWorld = false, Order = Order - 1,
        });
        return emp;
    }

    [Template("RivalBulls/ChainBomb")] static SceneObject ChainBomb() => Bomb("chain-bomb");
    [Template("RivalBulls/NeonBomb")] static SceneObject NeonBomb() => Bomb("neon-bomb", new SmokeIgniter());

    /// <summary>To be flown over until it is set off.</summary>
    static SceneObject Bomb(string picture, Component extra = null)
    {
        var bomb = Bullet(picture, new(0.9f), 0.2f, new EBull());
        bomb.Tag = "hollow";
        bomb.Add(new WKBomb { prefabExplosion = Content.Load("Pools/FxTrapExplose") });
        // Only the neon bomb brings an extra part; the chain bomb passes none.
        if (extra != null)
            bomb.Add(extra);
        var reach = Warnings.Spot(1.9f, "Reach");
        reach.SetActive(true);
        bomb.Add(reach);
        return bomb;
    }

    /// <summary>
    /// The circle that counts is given apart from the picture and is much smaller: a fragment is
    /// 0.5 wide, its circle only 0.2 across. Without a heart it sits in the middle.
    /// </summary>
    static SceneObject Bullet(string picture, Vector2 size, float radius, EBull harm, Vector2 heart = default, Component more = null) => new(picture, Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(radius, heart), harm, new QorBullet(), new SpriteRenderer("rivals/traps/" + picture) { Size = size, Order = Order }, more,
    };
}
