/*
 * Builds the objects behind the bullet templates, each from small helpers. Bullet gives the layer,
 * the tag and the round collider; Pattern adds a plain carrier, the kit's mover and a picture,
 * while Hollow changes the tag and spins the picture. Bursting makes a bullet whose fuse spawns
 * one of the Burst templates, and that fires the next ring. The kit's bullets leave the speed of
 * their EBull at 0, since QorBullet moves them; Single has no QorBullet and flies by its own
 * speed.
 */
namespace Torvane;

/// <summary>
/// The enemies' bullets: a white heart in a ring of hot colour, the brightest things on the screen. Only the heart hurts. Their pictures
/// point up, for bullets of the pattern kit fly that way.
/// </summary>
static class EnemyBullTemplates
{
    /// <summary>
    /// Trails take one less, so that they lie behind the pictures.
    /// </summary>
    const int Order = 40;

    /// <summary>Their shine adds to what lies behind it; their heart covers it.</summary>
    static readonly Look light = new() { Additive = 0.5f };

    [Template("EnemyBulls/Orb")]
    static SceneObject Orb() => Pattern("Orb", 0.09f);

    [Template("EnemyBulls/Pearl")]
    static SceneObject Pearl() => Pattern("Pearl", 0.06f);

    [Template("EnemyBulls/Needle")]
    static SceneObject Needle() => Pattern("Needle", 0.07f);

    /// <summary>
    /// The heart sits 0.08 above the middle, so the collider is not centred on the object.
    /// </summary>
    [Template("EnemyBulls/Blade")]
    static SceneObject Blade() => Pattern("Blade", 0.12f, new(0, 0.08f));

    [Template("EnemyBulls/Star")]
    static SceneObject Star()
    {
        var star = Bullet("Star", 0.1f);
        // The roll turns a child and not the bullet itself, whose own rotation gives its way of
        // flight.
        var spinning = new SceneObject("Visual") { Picture("star"), new RollObject { speedRoll = 320 } };
        star.Add(new EBull { visualContainer = spinning.Transform });
        star.Add(new QorBullet());
        star.Add(spinning);
        return star;
    }

    [Template("EnemyBulls/Seeker")]
    static SceneObject Seeker()
    {
        var seeker = Pattern("Seeker", 0.09f);
        seeker.Add(new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.35f, Color = Color.Hex("#FF3A5A").Fade(0.7f), Order = Order - 1 });
        return seeker;
    }

    [Template("EnemyBulls/Heavy")]
    static SceneObject Heavy() => Pattern("Heavy", 0.24f);

    /// <summary>
    /// EBull.DestroyAll and shots that destroy bullets pass it over, but a skill ball or an object
    /// tagged "destroyall" still ends it.
    /// </summary>
    [Template("EnemyBulls/Iron")]
    static SceneObject Iron() => Pattern("Iron", 0.24f, carrier: new() { canIgnoreDestroyers = true });

    /// <summary>
    /// On a shield EBull.HitShield shows the flash but does not end it, so it flies on.
    /// </summary>
    [Template("EnemyBulls/Bodkin")]
    static SceneObject Bodkin() => Pattern("Bodkin", 0.08f, carrier: new() { canPierceShield = true });

    /// <summary>Opens into a ring after a while.</summary>
    [Template("EnemyBulls/Burr")]
    static SceneObject Burr() => Bursting("EnemyBulls/BurrBurst");

    /// <summary>One whose thorns open once more.</summary>
    [Template("EnemyBulls/DoubleBurr")]
    static SceneObject DoubleBurr() => Bursting("EnemyBulls/DoubleBurrBurst");

    /// <summary>It takes no life, so pilots see a mark in it.</summary>
    [Template("EnemyBulls/Heat")]
    static SceneObject Heat()
    {
        var heat = Bullet("Heat", 0.14f);
        // Takes the place of the "Ebull" tag that Bullet has given.
        heat.Tag = Warnings.Tag;
        heat.Add(new EBull());
        heat.Add(new QorBullet());
        heat.Add(new WKHeatBullet { tempPerHit = 9 });
        heat.Add(Picture("heat"));
        return heat;
    }

    [Template("EnemyBulls/Rebound")]
    static SceneObject Rebound()
    {
        var ball = Bullet("Rebound", 0.1f);
        var flash = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.3f, Size = 0.9f,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(Color.White, Color.Hex("#FF5AA0")).Fade((0, 1), (1, 0)), Look = light, Order = Order,
        };
        ball.Add(new EBull());
        ball.Add(new QorBullet());
        // It looks only on the Breaker layer, and there for objects with the default name
        // "BoxReflect". With maxBounces left at 0 it may bounce without limit, but not within 0.1
        // s of the last bounce.
        ball.Add(new WKBouncingBullet { layer = Layers.Mask(Layers.Breaker), acBounce = "Bounce", psBounce = flash });
        ball.Add(new TrailRenderer("engine/trail", 0.14f) { Lifetime = 0.3f, Color = Color.Hex("#FF6AB0").Fade(0.6f), Order = Order - 1 });
        ball.Add(Picture("rebound"));
        // The particles need an object of their own to live on; psBounce points to the same ones
        // and plays them, as PlayOnEnable is off.
        ball.Add(new SceneObject("Flash") { flash });
        return ball;
    }

    [Template("EnemyBulls/Swelling")]
    static SceneObject Swelling()
    {
        var swelling = Pattern("Swelling", 0.11f);
        // The target is the bullet's own transform, so the whole bullet is scaled and not just a
        // picture.
        swelling.Add(new WKBulletGrow { target = swelling.Transform, growRate = 0.55f });
        return swelling;
    }

    [Template("EnemyBulls/Numb")]
    static SceneObject Numb() => Hollow("numb", 0.2f, new WKSetPlayerDebuff { debuffType = PlayerDebuff.Slow, duration = 1.5f });

    [Template("EnemyBulls/Dizzy")]
    static SceneObject Dizzy() => Hollow("dizzy", 0.2f, new WKSetPlayerDebuff { debuffType = PlayerDebuff.Disoriented, duration = 4 });

    [Template("EnemyBulls/Jolt")]
    static SceneObject Jolt() => Hollow("numb", 0.2f, new WKSetPlayerDebuff { debuffType = PlayerDebuff.Disrupted, duration = 3 });

    /// <summary>
    /// The sign makes the difference from Heat: -12 a hit cools, where 9 heats.
    /// </summary>
    [Template("EnemyBulls/Flake")]
    static SceneObject Flake() => Hollow("flake", 0.26f, new WKElementalHitBox { tempPerHit = -12, byPassFrameLimit = true });

    /// <summary>
    /// Here new() becomes an EBull, since C# prefers the more derived of the two Hollow overloads.
    /// The flag and seconds set on it are read by EBull.HitShip, which lays the effect on the ship;
    /// the bullets above carry a separate component instead.
    /// </summary>
    [Template("EnemyBulls/Ice")]
    static SceneObject Ice() => Hollow("ice", 0.24f, new() { isFrozenBull = true });

    [Template("EnemyBulls/Daze")]
    static SceneObject Daze() => Hollow("dizzy", 0.24f, new() { isDisorientedBull = true, disorientedDur = 2 });

    [Template("EnemyBulls/Fear")]
    static SceneObject Fear() => Hollow("fear", 0.24f, new() { isFearBull = true, fearDur = 1.2f });

    [Template("EnemyBulls/Jam")]
    static SceneObject Jam() => Hollow("jam", 0.24f, new() { isJamBull = true, jamDur = 1.5f });

    [Template("EnemyBulls/Disrupt")]
    static SceneObject Disrupt() => Hollow("disrupt", 0.24f, new() { isDisruptBull = true, disruptDur = 2.5f });

    [Template("EnemyBulls/Stun")]
    static SceneObject Stun() => Hollow("stun", 0.2f, new() { isStunBull = true, stunDur = 0.8f });

    /// <summary>
    /// The pearls carry no fuse, so a chain of bursts ends here.
    /// </summary>
    [Template("EnemyBulls/BurrBurst")]
    static SceneObject BurrBurst() => Burst(EnemyBulls.Pearl, 8, 2);

    /// <summary>One after another they open a little further round.</summary>
    [Template("EnemyBulls/DoubleBurrBurst")]
    static SceneObject DoubleBurrBurst()
    {
        // Four burrs come out, and each opens into 8 pearls: one double burr makes 32 pearls in
        // the end.
        var burst = Burst(EnemyBulls.Burr, 4, 1.8f);
        (burst.Get<WKEBullExplosion>().explosionId, burst.Get<WKEBullExplosion>().explosionRotateStep) = ("DoubleBurr", 30);
        (burst.Get<QorCircleShot>().useRandomAngle, burst.Get<QorCircleShot>().useLocalAngle) = (false, true);
        return burst;
    }

    /// <summary>What an enemy shoots by itself. It flies down.</summary>
    [Template("Pools/BullEnemy")]
    static SceneObject Single()
    {
        var single = Bullet("BullEnemy", 0.09f);
        // EBull moves against its own Up, so an unturned one flies down at 4 a second. A speed
        // other than 0 also makes EBull.Leave hand it to PoolUtils instead of only hiding it.
        single.Add(new EBull { speed = 4 });
        single.Add(Picture("orb"));
        return single;
    }

    static SceneObject Bursting(string burst)
    {
        var burr = Bullet("Burr", 0.16f);
        var spinning = new SceneObject("Visual") { Picture("burr"), new RollObject { speedRoll = 320 } };
        burr.Add(new EBull { visualContainer = spinning.Transform });
        burr.Add(new QorBullet());
        // Both delays must be above 0, or WKEBull never lights the fuse. The burst is loaded by
        // name, and must be a template with a WKEBullExplosion, which WKEBull.Explode spawns.
        burr.Add(new WKEBull { explodeDelayRange = [1, 1.3f], prefabExplosion = Content.Load(burst) });
        burr.Add(spinning);
        return burr;
    }

    static SceneObject Burst(Template bullet, int bullets, float speed)
    {
        var shot = new QorCircleShot
        {
            _BulletPrefab = bullet, _BulletNum = bullets, _BulletSpeed = speed, useRandomAngle = true, _InitialPooling = false,
            hasExplosiveBullet = bullet == EnemyBulls.Burr, shotAudioClip = "Enemy Shot 3", shotAudioVolume = 0.4f,
        };
        var flash = new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(),
            Lifetime = 0.25f, Speed = 0, Size = 1.1f, Look = new() { Additive = 1 }, Order = Order,
            Colors = new Gradient { { 0, Color.Hex("#FFE0C8") }, { 1, Color.Hex("#FF3A4A") } }.Fade((0, 1), (1, 0)),
        };
        // The shot and the flash are parts of this object and are also handed to the explosion.
        // Its 0.6 s outlast the flash, which is over after about 0.3 s.
        return new("Burst") { shot, flash, new WKEBullExplosion { shot = shot, ps = flash, disableDelay = 0.6f, useDespawn = true } };
    }

    /// <summary>It does no harm but this.</summary>
    static SceneObject Hollow(string picture, float radius, Component effect)
    {
        // The new EBull picks the overload below, not this one again, so there is no endless
        // recursion.
        var bullet = Hollow(picture, radius, new EBull());
        bullet.Add(effect);
        return bullet;
    }

    static SceneObject Hollow(string picture, float radius, EBull status)
    {
        var bullet = Bullet("Hollow", radius);
        // Replaces "Ebull", so code that goes by the tag can tell these from bullets that hurt.
        bullet.Tag = "hollow";
        var spinning = new SceneObject("Visual") { Picture(picture), new RollObject { speedRoll = 320 } };
        // The carrier comes from the caller and is changed here, so each bullet needs a fresh one.
        status.visualContainer = spinning.Transform;
        bullet.Add(status);
        bullet.Add(new QorBullet());
        bullet.Add(spinning);
        return bullet;
    }

    static SceneObject Pattern(string name, float radius, Vector2 heart = default, EBull carrier = null)
    {
        var bullet = Bullet(name, radius, heart);
        bullet.Add(carrier ?? new());
        bullet.Add(new QorBullet());
        // The name also finds the picture: "Orb" loads "enemy-bullets/orb", so renaming a bullet
        // needs a picture to match.
        bullet.Add(Picture(name.ToLowerInvariant()));
        return bullet;
    }

    /// <summary>
    /// Without a heart given, the collider sits at the middle of the object.
    /// </summary>
    static SceneObject Bullet(string name, float radius, Vector2 heart = default) =>
        new(name, Layers.EnemyBullet, tag: "Ebull") { new CircleCollider(radius, heart) };

    static SpriteRenderer Picture(string name) => new("enemy-bullets/" + name) { Order = Order, Look = light };
}
