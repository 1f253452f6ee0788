/*
 * Sends one ring from the ship at each activation, which puts the wind effect on what it reaches
 * and is sized without damage. SetLevel shapes the ripples beforehand, and SkillActivation shows
 * the next wave.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>A dull ring. Near it all fall silent.</summary>
public sealed class SilentShockWaveSkill : TimedSkill
{
    const int WAVE = 0;
    const float Between = 0.07f;

    public override int Id => 12;

    public override void SkillActivation()
    {
        base.SkillActivation();
        ShowNext(WAVE, Ship);
    }

    /// <summary>The higher it is, the more ripples the ring has.</summary>
    protected override void SetLevel(int level)
    {
        // Every pooled copy is changed, as any may be shown next. Level 5 gives 1 + 5 / 2 = 3
        // ripples, at 0, 0.07 and 0.14 seconds; the duration of 0.21 leaves room for the last.
        foreach (var wave in objCon.Data[WAVE])
        {
            var ring = wave.AOEDamage.particleSystems[0];
            ring.Bursts = [.. Enumerable.Range(0, 1 + level / 2).Select(static ripple => new Burst(ripple * Between, 1))];
            ring.Duration = (1 + level / 2) * Between;
        }
    }

    protected override void Prepare() => updateProperty = () => Size(WAVE, withDamage: false);

    [Template("Run/SilentShockWave")]
    static SceneObject Build()
    {
        var wave = SkillParts.Blast("Wave", StatusTemplates.Of(EFFECT.WIND), new() { effects = [new(EFFECT.WIND, 1, 0)] });
        foreach (var effect in wave.Get<AOEDamage>().particleSystems)
            effect.StartColor = Color.White.Fade(0.35f);
        return SkillParts.Arm(new SilentShockWaveSkill { acFire = ["Run Hush"] }, null, (wave, 2));
    }
}
