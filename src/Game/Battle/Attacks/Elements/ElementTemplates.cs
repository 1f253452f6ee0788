/*
 * Registers two families of templates by element: trails, all built by Trail, and falling drops,
 * all built by Drop. WKElementalTrail puts a trail's name together from its prefix and the
 * ElementType, so the names here must match the enum. A drop carries such a trail itself and turns
 * it on when enabled. What it does to the ship comes from a WKElementalHitBox, unless the caller
 * hands in another component.
 */
namespace Torvane;

/// <summary>How each element looks behind its bearers, and what falls out of them when they burst: it takes no life, but troubles the ship.</summary>
static class ElementTemplates
{
    /// <summary>
    /// Seconds of Corroded from an acid drop, against the 300 that WKElementalParticle gives for
    /// acid.
    /// </summary>
    const float Poison = 1.5f;

    /// <summary>
    /// One look for all the trails, bursts and lights here, so a change to it shows in every
    /// element.
    /// </summary>
    static readonly Look light = new() { Additive = 0.9f };

    [Template("WK/ElemTrail_Fire")]
    static SceneObject Fire() => Trail("engine/glow", "#FFE9A8", "#FF5A1F", rise: 1.4f);

    [Template("WK/ElemTrail_Ice")]
    static SceneObject Ice() => Trail("engine/star", "#FFFFFF", "#8FD8FF", rise: -0.4f);

    [Template("WK/ElemTrail_Electro")]
    static SceneObject Electro() => Trail("engine/bolt", "#F4E8FF", "#A87AFF", rise: 0);

    [Template("WK/ElemTrail_Acid")]
    static SceneObject Acid() => Trail("engine/disc", "#F0FFC0", "#A8C82A", rise: -1);

    /// <summary>It is seen at night, too.</summary>
    [Template("WK/ElemTrail_Radiant")]
    static SceneObject Radiant() => Trail("engine/flare", "#FFFFFF", "#FFE08A", rise: 0.3f, Night.Order + 1);

    [Template("WK/ElemTrail_Void")]
    static SceneObject Void() => Trail("engine/smoke", "#C890FF", "#2A0A4A", rise: 0.2f);

    /// <summary>
    /// Heat is all that this brings: WKElementalParticle has no further effect for Fire, Ice or
    /// Radiant. A ship with a fire shield takes 4.5 of the 9.
    /// </summary>
    [Template("Pools/ElemDBomb_Fire")]
    static SceneObject FireDrop() => Drop(ElementType.Fire, "#FF7A2A", heat: 9);

    [Template("Pools/ElemDBomb_Ice")]
    static SceneObject IceDrop() => Drop(ElementType.Ice, "#8FD8FF", heat: -12);

    /// <summary>
    /// No heat: the hit box leaves the temperature as it is and applies Disrupted for the 1.2
    /// seconds set in Drop.
    /// </summary>
    [Template("Pools/ElemDBomb_Electro")]
    static SceneObject ElectroDrop() => Drop(ElementType.Electro, "#A87AFF");

    [Template("Pools/ElemDBomb_Acid")]
    static SceneObject AcidDrop() => Drop(ElementType.Acid, "#A8C82A",
        harm: new WKSetPlayerDebuff { debuffType = PlayerDebuff.Corroded, duration = Poison }); // that of acid itself would last until it is shaken off

    [Template("Pools/ElemDBomb_Radiant")]
    static SceneObject RadiantDrop() => Drop(ElementType.Radiant, "#FFE08A", heat: 6);

    /// <summary>
    /// Without heat as well; its hit brings Fear for 1.2 seconds.
    /// </summary>
    [Template("Pools/ElemDBomb_Void")]
    static SceneObject VoidDrop() => Drop(ElementType.Void, "#8A4AE0");

    /// <summary>
    /// heat counts only while harm is null, since it goes into the hit box that harm replaces.
    /// Below 0 it cools.
    /// </summary>
    static SceneObject Drop(ElementType element, string hue, float heat = 0, Component harm = null)
    {
        var color = Color.Hex(hue);
        // Does not play on enable, since it belongs to the end of the drop: WKEffectOneShot gets
        // it as its ps.
        var burst = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(),
            Speed = 0, Lifetime = 0.4f, Size = 1.8f, Sizes = new() { { 0, 0.2f }, { 1, 1 } },
            Colors = new Gradient(Color.White, color).Fade((0, 0.9f), (1, 0)), Look = light, Order = 39,
        };
        return new("ElemDBomb_" + element, Layers.EnemyBullet, tag: "hollow")
        {
            new CircleCollider(0.24f),
            new EBull { speed = 2.4f },
            harm ?? new WKElementalHitBox { element = element, tempPerHit = heat, duration = 1.2f, byPassFrameLimit = true },
            new WKElementalTrail { elemType = element, activateOnEnabled = true },
            new WKEffectOneShot { ps = burst, ac = "Bounce" },
            burst,
            new SceneObject("Light") { new SpriteRenderer("engine/glow") { Size = new(0.95f), Color = color, Look = light, Order = 39 } },
            new SceneObject("Ring") { new SpriteRenderer("enemy-bullets/drop") { Color = Color.Lerp(Color.White, color, 0.35f), Order = 40 } },
        };
    }

    /// <summary>
    /// rise is the upward pull on the particles, and below 0 they sink. The default order of -2
    /// draws them behind their bearer.
    /// </summary>
    static SceneObject Trail(string picture, string from, string to, float rise, int order = -2) => new("Trail")
    {
        new Particles(picture)
        {
            // It waits for ActivateTrail, which starts it and sets PlayOnEnable itself. Rate alone
            // keeps about 8 to 15 particles alive (22 × 0.35 to 22 × 0.7); movement adds more.
            PlayOnEnable = false, Rate = 22, RateOverDistance = 5, From = Emitter.Circle(0.45f), Lifetime = (0.35f, 0.7f),
            Speed = (0.05f, 0.3f), Gravity = new(0, rise), Size = (0.2f, 0.46f), Angle = (0, 360),
            Sizes = new() { { 0, 1 }, { 1, 0.3f } },
            Colors = new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 0), (0.15f, 0.8f), (1, 0)), Look = light, Order = order,
        },
        new WKOptimize_Particle(),
    };
}
