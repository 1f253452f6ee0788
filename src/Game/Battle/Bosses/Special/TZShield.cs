/*
 * Grows when enabled, and at full size ActiveShield switches off the hit boxes of the boss's
 * parts. OnLateFrame then heals the parts in modsHeal until the time is up and deactivates the
 * host. OnDisabled gives the hit boxes back, relying on mods as the record of what was switched
 * off.
 */
namespace Torvane.TZScript;

/// <summary>A shield that grows over a boss: nothing of it can be hit while some of its parts are healed.</summary>
public sealed class TZShield : WKShield
{
    const float Growing = 2;

    public WKBossController boss;
    public List<WKBaseModule> modsHeal = [];
    public float healAmount = 10;                 // points a second
    public float maxTimeHeal = 5, maxSize = 6;
    public List<Particles> particlesHeal = [];
    public List<SceneObject> objActiveOnEn = [], objDeactiveOnDis = [];
    public Transform trans;
    public bool isCharging;
    public List<WKBaseModule> mods = [];          // out of reach because of it
    public float currentTimeEnable;
    public Tween currentTW;

    /// <summary>Begins to heal. Comes by itself when it is full-grown.</summary>
    public void ActiveShield()
    {
        if (isCharging)
            return;
        isCharging = true;
        if (boss != null)
            foreach (var part in boss.childModules)
                if (part.hitBox is { On: true })
                {
                    // Only a part whose box was on is recorded, so one that was already off for
                    // another reason is not switched on at the end.
                    mods.Add(part);
                    part.hitBox.On = false;
                    // Parts that are being healed keep their health bars in sight.
                    if (!modsHeal.Contains(part))
                        part.healthBar?.Host.SetActive(false);
                }
        foreach (var effect in particlesHeal)
            effect.Play();
    }

    protected override void OnWake()
    {
        trans = Transform;
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        trans.LocalScale = new(1);
        (currentTimeEnable, isCharging) = (0, false);
        currentTW = trans.ScaleTo(maxSize, Growing).Then(ActiveShield);
        foreach (var thing in objActiveOnEn)
            thing.SetActive(true);
    }

    protected override void OnLateFrame()
    {
        if (!isCharging)
            return;
        foreach (var part in modsHeal)
            if (part is { Host.Active: true, isDead: false } && part.hp < part.maxHp)
                part.health = Math.Min(part.hp + healAmount * Time.Delta, part.maxHp);
        // Runs only while charging, so with the default values the shield lasts about 2 seconds of
        // growth and 5 of healing.
        currentTimeEnable += Time.Delta;
        if (currentTimeEnable <= maxTimeHeal)
            return;
        isCharging = false;
        Host.SetActive(false);
    }

    protected override void OnDisabled()
    {
        // Without this, a shield disabled while growing could still reach ActiveShield and bar the
        // hit boxes after the clean-up has passed.
        currentTW.Stop();
        isCharging = false;
        foreach (var effect in particlesHeal)
            effect.Stop();
        foreach (var thing in objDeactiveOnDis)
            thing.SetActive(false);
        // Parts that died meanwhile keep their boxes off, and a box that is already on again is
        // left alone together with its health bar.
        foreach (var part in mods)
            if (part is { isDead: false, hitBox.On: false })
            {
                part.hitBox.On = true;
                if (!modsHeal.Contains(part))
                    part.healthBar?.Host.SetActive(true);
            }
        mods.Clear();
    }
}
