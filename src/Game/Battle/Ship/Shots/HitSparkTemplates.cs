/*
 * Builds the effects that shots leave behind or carry along. Most hits go through Spark, which
 * puts a burst of splinters, a flash and, if asked for, a ring under one object and hands the
 * burst and the sounds to a WKOneShotExplosion. Passing takes such a finished spark and adds two
 * more components for shots that fly on. Armour builds its own dull version without Spark. Smoke
 * and Glow are no hits: they hand their particles or sprite to a WKEffectAttacher instead.
 */
namespace Torvane;

/// <summary>What the player's shots leave where they hit: short and small, for there are a hundred of them in a second.</summary>
static class HitSparkTemplates
{
    /// <summary>
    /// Shared by the splinters, the flash and the ring. Armour leaves it out, which is why it does
    /// not shine.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    /// <summary>
    /// Splinters, flash and ring start in this colour and turn into the one given to Spark. Pierced
    /// gives this same colour, so its spark fades without changing hue.
    /// </summary>
    static Color Ice => Color.Hex("#DDFBFF");

    static Color Cyan => Color.Hex("#3FC8FF");

    /// <summary>The usual one.</summary>
    [Template("OneShotExplosions/EffBossHit"), Template("Pools/EffBossHit")]
    static SceneObject Plain() => Spark("EffBossHit", Cyan, flash: 1.1f, splinters: 6, spread: 100, speed: 6);

    /// <summary>The armour of a part that nothing can hurt yet: a dull ring, no light, and the sound of metal.</summary>
    [Template("OneShotExplosions/EffHitArmour"), Template("Pools/EffHitArmour")]
    static SceneObject Armour()
    {
        // Both the pieces and the ring go from metal to dark while they fade.
        Color metal = Color.Hex("#9AA3B8"), dark = Color.Hex("#3C4358");
        var splinters = new Particles("engine/disc")
        {
            Loop = false, Duration = 0.05f, Bursts = [new(3)], From = Emitter.Cone(120), Lifetime = (0.15f, 0.28f), Speed = (1.5f, 3.5f), Gravity = new(0, -6),
            Size = (0.05f, 0.09f), Order = 15, Colors = new Gradient(metal, dark).Fade((0, 1), (1, 0)),
        };
        // A single particle that does not move: it grows from 0.4 of its size to the whole, 0.2 to
        // 0.5, and is gone after 0.16.
        var ring = new Particles("engine/ring")
        {
            Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.16f, Size = 0.5f, Order = 14,
            Sizes = new() { { 0, 0.4f }, { 1, 1 } }, Colors = new Gradient(metal, dark).Fade((0, 0.8f), (1, 0)),
        };
        // The splinters are both a component of the object and the psExp of the explosion, so the
        // two must stay the same instance.
        return new("EffHitArmour", turn: 180)
        {
            splinters,
            new SceneObject("Ring") { ring },
            new WKOneShotExplosion { psExp = splinters, acExp = ["Hit Metal"], volume = 0.8f, soundGap = 0.2f },
        };
    }

    /// <summary>
    /// Keeps Spark's defaults: a spread of 75, splinters at 2.25 to 4.5, and no ring.
    /// </summary>
    [Template("OneShotExplosions/EffHitBull8"), Template("Pools/EffHitBull8")]
    static SceneObject Blue() => Spark("EffHitBull8", Color.Hex("#4F8CFF"), flash: 1, splinters: 6);

    /// <summary>The needles of ship 7.</summary>
    [Template("OneShotExplosions/EffHitBull7"), Template("Pools/EffHitBull7")]
    static SceneObject Needle() => Spark("EffHitBull7", Cyan, flash: 0.6f, splinters: 4, spread: 35, speed: 6);

    /// <summary>A shield throws the shot back.</summary>
    [Template("OneShotExplosions/EffHitShield"), Template("Pools/EffHitShield")]
    static SceneObject Shield() => Spark("EffHitShield", Color.Hex("#8FA8FF"), flash: 0.5f, splinters: 2, ring: 0.6f);

    /// <summary>A shot of ship 6 bursts.</summary>
    [Template("OneShotExplosions/ExplosionSpecial"), Template("Pools/ExplosionSpecial")]
    static SceneObject Burst() => Spark("ExplosionSpecial", Cyan, flash: 1.1f, splinters: 6, ring: 1);

    /// <summary>Where a shot flies on through its target.</summary>
    [Template("Pools/EffHitBull8Skin1")]
    static SceneObject Pierced() => Passing(Spark("EffHitBull8Skin1", Ice, flash: 0.6f, splinters: 4, speed: 3));

    /// <summary>
    /// Flash and ring have the same full size, but the ring lives 0.2 against 0.12, so it is the
    /// last wide thing to be seen.
    /// </summary>
    [Template("Pools/EffHitBull10")]
    static SceneObject Ball() => Passing(Spark("EffHitBull10", Cyan, flash: 1.2f, splinters: 8, ring: 1.2f));

    /// <summary>Painted eggs burst in colours.</summary>
    [Template("Pools/EffHitBull10Easter25_1")]
    static SceneObject Egg() => Passing(Spark("EffHitBull10Easter25_1", Color.Hex("#FF8FD0"), flash: 1.1f, splinters: 10, ring: 1.2f));

    /// <summary>After the ship has risen again.</summary>
    [Template("Pools/EffHitBull10Easter25_2")]
    static SceneObject SecondEgg() => Passing(Spark("EffHitBull10Easter25_2", Color.Hex("#FFE066"), flash: 1.1f, splinters: 10, ring: 1.2f));

    /// <summary>Where a missile of a barrage hits.</summary>
    [Template("OneShotExplosions/MissileBarrageExplosion")]
    static SceneObject Barrage() => Spark("MissileBarrageExplosion", Color.Hex("#FFC933"), flash: 1.3f, splinters: 7, ring: 1.1f);

    /// <summary>
    /// At 34 puffs a second that live half a second at most, about 17 are alive at once.
    /// </summary>
    [Template("Pools/SmokeTrail")]
    static SceneObject Smoke()
    {
        // Two orders below the shots, so the smoke lies under them and under the trail of the side
        // shots, which is one below.
        var smoke = new Particles("engine/smoke")
        {
            Rate = 34, From = Emitter.Circle(), Lifetime = (0.25f, 0.5f), Speed = (0.1f, 0.4f),
            Size = (0.16f, 0.32f), Order = BulletController.DEFAULT_SORTORDER - 2,
            Colors = new Gradient(Color.Hex("#BFD4FF"), Color.Hex("#5A6C9C")).Fade((0, 0.5f), (1, 0)),
        };
        // The fade-out of 0.5 is as long as the longest life of a puff, so the last ones can thin
        // out by themselves.
        return new("SmokeTrail") { smoke, new WKEffectAttacher { pss = [smoke], fadeOutDur = 0.5f, copyRot = true } };
    }

    /// <summary>The light round a shot that carries something.</summary>
    [Template("Pools/FxBulletGlow")]
    static SceneObject Glow()
    {
        // Has a look of its own because it needs a tint besides the additive light; the shared one
        // has none.
        var halo = new SpriteRenderer("engine/glow")
        {
            Order = BulletController.DEFAULT_SORTORDER - 2, Size = new(0.5f, 0.9f), Look = new() { Additive = 1, Tint = Color.White.Fade(0.7f) },
        };
        return new("FxBulletGlow") { halo, new WKEffectAttacher { sr = halo, copyRot = true } };
    }

    /// <summary>
    /// The speed is the upper end: splinters leave at anything from half of it to all of it. A ring
    /// of 0 means no ring.
    /// </summary>
    static SceneObject Spark(string name, Color color, float flash, int splinters, float spread = 75, float speed = 4.5f, float ring = 0)
    {
        // One burst without a loop, so nothing of it is left after the longest life of 0.24.
        var burst = new Particles("engine/spark")
        {
            Loop = false, Duration = 0.05f, Bursts = [new(splinters)], From = Emitter.Cone(spread),
            Lifetime = (0.12f, 0.24f), Speed = (speed * 0.5f, speed), Drag = 5,
            Size = (0.3f, 0.55f), FaceWay = true, Order = 15, Look = light, Colors = new Gradient(Ice, color).Fade((0, 0.9f), (1, 0)),
        };
        var spark = new SceneObject(name, turn: 180)
        {
            burst,
            new SceneObject("Flash") { Once("engine/glow", color, flash, 0.12f, 0.9f, 0.6f) },
            new WKOneShotExplosion { psExp = burst, acExp = ["Hit 1", "Hit 2", "Hit 3"], volume = 0.8f, soundGap = 0.25f },
        };
        // The ring starts at 0.3 of its size: with 1.2 it grows from 0.36 to 1.2 in 0.2.
        if (ring > 0)
            spark.Add(new SceneObject("Ring") { Once("engine/ring", color, ring, 0.2f, 0.6f, 0.3f) });
        return spark;
    }

    /// <param name="from">The part of its size that it starts with.</param>
    static Particles Once(string picture, Color color, float size, float life, float alpha, float from) => new(picture)
    {
        Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = life, Size = size, Order = 14, Look = light,
        Sizes = new() { { 0, from }, { 1, 1 } }, Colors = new Gradient(Ice, color).Fade((0, alpha), (1, 0)),
    };

    /// <summary>
    /// Changes the object that it gets and returns the same one, so it can be wrapped round a call
    /// of Spark.
    /// </summary>
    static SceneObject Passing(SceneObject spark)
    {
        // Must outlast the longest part of a spark, the splinters with 0.24, or they would vanish
        // halfway.
        spark.Add(new WKAutoDespawn { lifeTime = 0.4f });
        spark.Add(new WKImpactEffect());
        return spark;
    }
}
