/*
 * Builds small effects for hits and healing, registered under the names in their Template
 * attributes. Slash and Toxic go through Shown, which makes them play when enabled; Heal hands its
 * particles to an attacker-independent WKEffectAttacher instead.
 */
namespace Torvane;

/// <summary>What skills leave where they hit, and what they give.</summary>
static class SkillEffectTemplates
{
    const int Order = 15;

    static readonly Color steel = Color.Hex("#D8E6F4"), poison = StatusTemplates.Of(AOEDamage.EFFECT.POISON);

    [Template("Pools/SlashHitVFX")]
    static SceneObject Slash() => Shown("SlashHitVFX", SkillParts.Wave("effects/slash", steel, 1.1f, 0.22f, 1, from: 0.5f));

    [Template("Pools/ToxicHitVFX")]
    static SceneObject Toxic() => Shown("ToxicHitVFX", new("engine/disc")
    {
        Loop = false, Duration = 0.05f, Bursts = [new(6)], From = Emitter.Circle(0.08f), Lifetime = (0.2f, 0.4f),
        Speed = (0.6f, 1.8f), Drag = 3, Size = (0.08f, 0.2f), Order = Order, Colors = SkillParts.Fading(poison, 0.9f),
    });

    /// <summary>A life that was won back.</summary>
    [Template("Pools/HealOnce")]
    static SceneObject Heal()
    {
        // Hearts start at rest and are lifted by upward gravity: one that lives a second rises 0.5
        // * 2.4 = 1.2 units.
        var hearts = new Particles("ui/icons/heart")
        {
            Rate = 7, From = Emitter.Box(0.9f, 0.3f), Lifetime = (0.6f, 1), Speed = 0, Gravity = new(0, 2.4f),
            Size = (0.18f, 0.34f), Order = 40, Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.2f, 1), (1, 0)),
        };
        // The hearts are listed in pss for the attacher and added as a part of the object as well.
        return new("HealOnce") { new WKEffectAttacher { pss = [hearts], fadeOutDur = 0.8f }, hearts };
    }

    static SceneObject Shown(string name, Particles effect)
    {
        // Set here, so a pooled copy plays again when it is switched on.
        effect.PlayOnEnable = true;
        return new(name) { effect };
    }
}
