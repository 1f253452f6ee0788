/*
 * Builds the objects that show statuses on enemies, one for each Template path under Pools. The
 * marks go through Mark, which hangs their particles under a WKEffectAttacher; the two explosions
 * come from SkillParts, and the indicator is put together around a UIEffectIndicator and its clip.
 * Colors is the table they share: Of reads it by EFFECT value, and the indicator hands the same
 * array to its component as backgrounds. Its order must therefore follow the values of EFFECT.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>What is seen of statuses. A hundred enemies may have one at a time, so each is a handful of particles.</summary>
static class StatusTemplates
{
    /// <summary>
    /// Mark gives this order to its particles; the indicator uses 26 and 27, so it is drawn over
    /// them.
    /// </summary>
    const int Order = 12;

    /// <summary>
    /// One instance serves all glow and spark effects that pass through Mark, so a change to it at
    /// run time would show on each of them.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    /// <summary>By kind: ice, wind, fire, lightning, wound, weakness, poison.</summary>
    public static readonly Color[] Colors =
        [Color.Hex("#9CE4FF"), Color.Hex("#A9B8D8"), Color.Hex("#FF9A3C"), Color.Hex("#8F9BFF"), Color.Hex("#E0446E"), Color.Hex("#8A93A8"), Color.Hex("#B06CFF")];

    /// <summary>
    /// At 14 a second and 0.3 to 0.5 seconds of life, about four to seven flames live at once. Each
    /// shrinks to a fifth of its size while it cools from yellow through the burn colour to dark
    /// red.
    /// </summary>
    [Template("Pools/BurningEffect")]
    static SceneObject Burning() => Mark("BurningEffect", new Particles("engine/glow")
    {
        Rate = 14, From = Emitter.Box(0.6f, 0.3f, 10), Lifetime = (0.3f, 0.5f),
        Speed = (0.8f, 1.5f), Size = (0.4f, 0.65f), Sizes = new() { { 0, 1 }, { 1, 0.2f } },
        Colors = new Gradient { { 0, Color.Hex("#FFE9A0") }, { 0.5f, Of(EFFECT.BURN) }, { 1, Color.Hex("#B0341E") } }.Fade((0, 0.8f), (1, 0)),
    });

    /// <summary>
    /// About six bubbles at once: 9 a second, living 0.65 seconds on average.
    /// </summary>
    [Template("Pools/PoisonEffect")]
    static SceneObject Poisoned() => Mark("PoisonEffect", new Particles("engine/disc")
    {
        Rate = 9, From = Emitter.Box(0.6f, 0.3f, 20), Lifetime = (0.5f, 0.8f),
        Speed = (0.4f, 0.8f), Size = (0.08f, 0.2f), Colors = Fading(Of(EFFECT.POISON), 0.8f),
    });

    /// <summary>
    /// Speed is 0, so gravity alone moves the drops: they start at rest and fall faster as they go.
    /// </summary>
    [Template("Pools/BleedingEffect")]
    static SceneObject Bleeding() => Mark("BleedingEffect", new Particles("engine/disc")
    {
        Rate = 9, From = Emitter.Box(0.5f, 0.2f), Lifetime = (0.3f, 0.5f), Speed = 0, Gravity = new(0, -6),
        Size = (0.07f, 0.14f), Stretch = 0.05f, Colors = Fading(Of(EFFECT.WOUND), 0.9f),
    });

    /// <summary>
    /// The ring closes in on the enemy, from 1.1 down to 0.33. With two a second that live 0.9
    /// seconds, the next one starts while the last is still fading.
    /// </summary>
    [Template("Pools/SilentEffect")]
    static SceneObject Silent() => Mark("SilentEffect", new Particles("engine/ring")
    {
        Rate = 2, From = Emitter.Circle(), Lifetime = 0.9f, Speed = 0, Size = 1.1f,
        Sizes = new() { { 0, 1 }, { 1, 0.3f } }, Colors = Fading(Of(EFFECT.WIND), 0.8f),
    });

    /// <summary>
    /// White leaves the frost picture its own colours; only the alpha changes over its life.
    /// </summary>
    [Template("Pools/FreezeSlowEffect")]
    static SceneObject Slow() => Mark("FreezeSlowEffect", new Particles("effects/frost")
    {
        Rate = 6, From = Emitter.Circle(1.2f), Lifetime = (0.6f, 1), Speed = 0.2f, Gravity = new(0, -0.5f),
        Size = (0.25f, 0.5f), Angle = (0, 60), Colors = Fading(Color.White, 0.6f),
    });

    [Template("Pools/FireRateBuffEffect")]
    static SceneObject Hurried() => Mark("FireRateBuffEffect", new Particles("effects/chevron")
    {
        Rate = 5, From = Emitter.Box(0.5f, 0.1f), Lifetime = 0.5f, Speed = 1.4f, Size = 0.3f, Colors = Fading(Color.Hex("#FF5A8C"), 0.9f),
    });

    /// <summary>
    /// Starts at 1.4 times 0.7, which is 0.98, and has shrunk to 0.7 after 0.2 of its 0.5 seconds,
    /// so the sign drops into place.
    /// </summary>
    [Template("Pools/ImmediatelyAttackEffect")]
    static SceneObject Alarmed() => Mark("ImmediatelyAttackEffect", Once("effects/warning", Color.White, 0.7f, 0.5f, from: 1.4f));

    /// <summary>
    /// A single puff that grows from 0.76 to 1.9, with five splinters in the burn colour to tell
    /// melting from breaking.
    /// </summary>
    [Template("Pools/IceMeltingEffect")]
    static SceneObject Melting() => Mark("IceMeltingEffect", Once("engine/smoke", Color.Hex("#EAF8FF"), 1.9f, 0.7f, from: 0.4f), Splinters(Of(EFFECT.BURN), 5));

    /// <summary>
    /// Grows from 0.85 to 1.7 within 0.16 seconds, with nine splinters in the freeze colour.
    /// </summary>
    [Template("Pools/IceBreakingEffect")]
    static SceneObject Breaking() => Mark("IceBreakingEffect", Once("effects/frost", Color.White, 1.7f, 0.4f, from: 0.5f), Splinters(Of(EFFECT.FREEZE), 9));

    [Template("Pools/BloodlossEffect")]
    static SceneObject Bloodloss() => Mark("BloodlossEffect", Once("effects/slash", Of(EFFECT.WOUND), 1.8f, 0.4f, from: 0.4f), Splinters(Of(EFFECT.WOUND), 7));

    /// <summary>An enemy that a bola has touched once.</summary>
    [Template("Pools/MarkEffect")]
    static SceneObject Marked() => Mark("MarkEffect", new Particles("effects/sight")
    {
        Rate = 2, From = Emitter.Circle(), Lifetime = 0.6f, Speed = 0, Size = 0.9f, Spin = 90,
        Sizes = new() { { 0, 1.2f }, { 1, 0.8f } }, Colors = Fading(Color.Hex("#5FDCFF"), 0.9f),
    });

    [Template("Pools/OverloadExplosion")]
    static SceneObject Overload() => SkillParts.Pooled(SkillParts.Blast("OverloadExplosion", Of(EFFECT.ZAP)), radius: 1.5f);

    /// <summary>
    /// Unlike the overload blast, this one carries an entry in effects, so poison travels with the
    /// explosion itself.
    /// </summary>
    [Template("Pools/PoisonExplosion")]
    static SceneObject Cloud() =>
        SkillParts.Pooled(SkillParts.Blast("PoisonExplosion", Of(EFFECT.POISON), new() { effects = [new(EFFECT.POISON, 1, 1)] }), radius: 1.5f);

    /// <summary>
    /// The names "Back" and "Icon" tie the clip to the two child objects; renaming one without the
    /// other cuts the animation off from its renderer.
    /// </summary>
    [Template("Pools/" + BaseEffect.EFFECT_INDICATOR_NAME)]
    static SceneObject Indicator()
    {
        SpriteRenderer back = new("engine/disc") { Size = new(0.4f), Order = 26 }, icon = new("run/status/burn") { Size = new(0.3f), Order = 27 };
        // End equals the time UIEffectIndicator waits before it releases itself, 0.56 seconds, so
        // both fades reach zero just as the sign goes back to the pool. Change the two together.
        const float In = 0.16f, Out = 0.46f, End = 0.56f;
        return new(BaseEffect.EFFECT_INDICATOR_NAME)
        {
            new UIEffectIndicator
            {
                // Icons are loaded in the order of Colors, with the lower-case name of the EFFECT
                // value as the end of the path: EFFECT.BURN gives run/status/burn. A new kind
                // needs a colour at its index and a picture of that name.
                iconRender = icon, backgroundRenderer = back,
                effectIcons = [.. Colors.Select((_, kind) => Atlas.Load("run/status/" + $"{(EFFECT)kind}".ToLowerInvariant()))], backgroundColors = Colors,
            },
            new SceneObject("Back") { back },
            new SceneObject("Icon") { icon },
            new Animator
            {
                new Clip("Show", End).Scale("Icon", (0, 0.6f), (In, 1), (End, 1)).With(Ease.OutBack)
                    .Fade("Icon", (0, 0), (In, 1), (Out, 1), (End, 0)).Fade("Back", (0, 0), (In, 0.7f), (Out, 0.7f), (End, 0)),
            },
        };
    }

    /// <summary>
    /// A kind beyond the end of the table throws, so the table has to grow along with EFFECT.
    /// </summary>
    public static Color Of(EFFECT kind) => Colors[(int)kind];

    /// <summary>
    /// One particle from one burst, no loop. It goes from the share given in from to full size
    /// during the first 0.4 of its life, then holds that size while it fades.
    /// </summary>
    static Particles Once(string picture, Color color, float size, float life, float from) => new(picture)
    {
        Loop = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = life, Speed = 0,
        Size = size, Sizes = new() { { 0, from }, { 0.4f, 1 }, { 1, 1 } }, Colors = Fading(color, 1),
    };

    /// <summary>
    /// A single burst of count sparks that fly outward and are slowed by drag.
    /// </summary>
    static Particles Splinters(Color color, int count) => new("engine/spark")
    {
        Loop = false, Duration = 0.1f, Bursts = [new(count)], From = Emitter.Circle(0.1f), Lifetime = (0.25f, 0.45f),
        Speed = (2, 4), Drag = 3, Size = (0.1f, 0.2f), FaceWay = true, Colors = Fading(color, 1),
    };

    /// <summary>
    /// Alpha climbs from 0 to the given value in the first 15 percent of a life, then falls back to
    /// 0, so nothing pops in or out. For a life of 0.5 seconds the rise takes 0.075.
    /// </summary>
    static Gradient Fading(Color color, float alpha) => new Gradient(color, color).Fade((0, 0), (0.15f, alpha), (1, 0));

    /// <summary>
    /// Replaces whatever Order and Look the caller set on the effects, so setting them in a
    /// template above has no effect.
    /// </summary>
    static SceneObject Mark(string name, params Particles[] effects)
    {
        // The attacher holds the same particle instances that are added as children below, so what
        // it does to pss is what is seen.
        var mark = new SceneObject(name) { new WKEffectAttacher { pss = effects, fadeOutDur = 0.4f } };
        foreach (var effect in effects)
        {
            (effect.Order, effect.Look) = (Order, effect.Picture.Path is "engine/glow" or "engine/spark" ? light : null);
            mark.Add(new SceneObject("Effect") { effect });
        }
        return mark;
    }
}
