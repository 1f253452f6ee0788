/*
 * Runs a bomb from its appearance to its removal: enabling shows it and, if so set, starts the
 * countdown to Explode. Explode hides the bomb, plays the effects, has the PlayerController deal
 * the damage and starts Leave, which returns the object to the pool or switches it off.
 */
namespace Torvane;

/// <summary>A bomb of the player's side: it lies, goes off, and goes back.</summary>
public sealed class WKSimpleBombPlayer : Component
{
    public float radius = 2, damage = 10;
    public float bossHpPerc, bossDmgMult = 1;     // what a boss loses of its full health instead, in percent
    public DamageType damageType = DamageType.Explosion;
    public bool explodeOnEnable = true, usePool = true;
    public float explodeDelay, disableDelay = 1;
    public SceneObject bomb;
    public Particles fxExplosion;
    public SoundEffect seExplosion;

    protected override void OnEnabled()
    {
        // Explode has hidden the bomb, so an object that is used again must show it anew.
        bomb?.SetActive(true);
        if (explodeOnEnable)
            Run(ExplodeLater());
    }

    public void Explode()
    {
        bomb?.SetActive(false);
        fxExplosion?.Restart();
        if (seExplosion != null)
            SoundManager.Instance.PlaySoundFx(seExplosion);
        PlayerController.Instance.DealDamageInCircle(Transform.Position, radius, damage, bossHpPerc, damageType, bossDmgMult);
        Run(Leave());
    }

    IEnumerator<Wait> ExplodeLater()
    {
        if (explodeDelay > 0)
            yield return explodeDelay;
        Explode();
    }

    IEnumerator<Wait> Leave()
    {
        // The object stays on for this while, so the explosion can still be seen after the bomb is
        // hidden.
        yield return disableDelay;
        if (usePool)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
