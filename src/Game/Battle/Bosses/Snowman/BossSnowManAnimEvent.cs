/*
 * Carries out the skills that clips ask for by number, once OnInit, run by OnBegin, has given the
 * rocket rain the transform it aims around and switched its object on.
 */
namespace Torvane;

/// <summary>Takes what the clips of a wintry boss call: a rain of rockets, a blast of ice, a storm.</summary>
public sealed class BossSnowManAnimEvent : Component
{
    public enum SKILL { ROCKET_RAIN, ICE_EXPLOSION }

    public RocketRainSkill rocketRain;
    public SceneObject bigIceExplosion;
    public Transform bossP2Tf, mainTf;
    public Particles snowStorm;

    protected override void OnBegin() => OnInit();

    public void OnInit()
    {
        rocketRain.Initialize(mainTf);
        rocketRain.Host.SetActive(true);
        (rocketRain.SkillLevel, rocketRain.Damage) = (1, 1);
    }

    public void UsingSkill(int skillIndex)
    {
        switch ((SKILL)skillIndex)
        {
            case SKILL.ROCKET_RAIN:
                // Drops a volley still waiting out its second of notice, so that a repeated call
                // starts the wait afresh instead of firing twice.
                rocketRain.Stop();
                rocketRain.SkillActivation();
                break;
            case SKILL.ICE_EXPLOSION:
                bigIceExplosion.Transform.Position = bossP2Tf.Position;
                bigIceExplosion.SetActive(true);
                break;
        }
    }

    public void DisableSkill(int skillIndex)
    {
        // The rocket rain fires once per call and has nothing to switch off, so its number is
        // passed over.
        if ((SKILL)skillIndex == SKILL.ICE_EXPLOSION)
            bigIceExplosion.SetActive(false);
    }

    public void PlaySnowStorm() => snowStorm?.Play();

    public void StopSnowStorm() => snowStorm?.Stop();
}
