/*
 * Sets the module's hp to a share of its most on each enabling and, if that is above 0, brings
 * back its bar and hitbox and marks it alive.
 */
namespace Torvane;

/// <summary>Gives a part of a boss its health back whenever it is shown.</summary>
public class WKSetHealthOnEnable : Component
{
    public float targetHealthPerc = 1;     // 1 is all of it
    public WKBaseModule module;
    public bool removeBurning;

    protected override void OnEnabled()
    {
        if (module == null)
            module = Get<WKBaseModule>();
        if (module == null)
            return;
        module.hp = targetHealthPerc * module.maxHp;
        if (module.hp > 0)
            Restore();
        if (removeBurning)
        {
            module.effectBurning = null;
            module.prefabBurning = null;
        }
        // AddDistinct keeps a generator that is still listed from being entered twice.
        if (module.isShieldGen && module.parentBossController != null)
            module.parentBossController.shieldGens.AddDistinct(module);
    }

    void Restore()
    {
        if (module.healthBar is { } bar)
        {
            // A module without a boss shows its bar too; only hideHealthBars on a boss keeps it
            // hidden.
            if (!bar.Host.Active && module.parentBossController is not { hideHealthBars: true })
                bar.Host.SetActive(true);
            bar.OnSetProgress(module.hp / module.maxHp);
        }
        if (module.hitBox != null)
            module.hitBox.On = true;
        module.isDead = false;
    }
}
