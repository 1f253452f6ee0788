/*
 * Makes a boss invulnerable behind a shield from StartSkill until the guards' control reports
 * their end through onEndCallback, which runs EndSkill.
 */
using Torvane.YRD.Boss;

namespace Torvane;

/// <summary>Nothing hurts a boss while his two guards live.</summary>
public sealed class TinySnowmanSkill : Component
{
    public TinySnowmanControl tinySnowmanControl;
    public Animator bossAnimator;
    public SceneObject shield;
    public Enemy boss;

    public void StartSkill()
    {
        // Assigned rather than added, so that repeated starts don't pile up calls of EndSkill.
        tinySnowmanControl.onEndCallback = EndSkill;
        tinySnowmanControl.StartPlay();
        shield.SetActive(true);
        boss.enableDamage = false;
    }

    public void EndSkill()
    {
        shield.SetActive(false);
        boss.enableDamage = true;
        if (bossAnimator.HasState("P0_S6_Out"))
            bossAnimator.Play("P0_S6_Out", 0);
    }
}
