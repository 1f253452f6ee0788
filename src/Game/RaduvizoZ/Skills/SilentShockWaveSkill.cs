/*
 * Shows one ring at the ship's position on each use; its area gives the WIND status to what it
 * reaches.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A dull ring. Near it all fall silent.</summary>
public sealed class SilentShockWaveSkill : TimedSkill
{
    const int WAVE = 0;

    public override int Id => 12;

    public override void SkillActivation()
    {
        base.SkillActivation();
        ShowNext(WAVE, Ship);
    }

    /// <summary>
    /// Leaves the area's Damage as the template built it, while range, chance and effect figures
    /// still follow SkillData.
    /// </summary>
    protected override void Prepare() => updateProperty = () => Size(WAVE, withDamage: false);

    [Template("Run/SilentShockWave")]
    static SceneObject Build() => SkillParts.Arm(new SilentShockWaveSkill { acFire = ["Run Hush"] }, null, (SkillParts.Blast("Wave", StatusTemplates.Of(EFFECT.WIND), new() { effects = [new(EFFECT.WIND, 1, 0)] }), 2));
}
