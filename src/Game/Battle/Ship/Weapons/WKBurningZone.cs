/*
 * Damages what its circle overlaps at each physics step while dmgEnabled is set. Delay sets that
 * flag on enabling, clears it after lifeTime, and despawns the object once the fade is over.
 */
namespace Torvane;

/// <summary>Ground of the player's side that burns for a while, and all that stands on it.</summary>
public class WKBurningZone : Component
{
    public float dmgPerSec = 10, radius = 2;
    public float lifeTime = 3, fadeOutDur = 1;    // 0 never ends
    public int targetMask = Layers.Mask(Layers.Enemy);
    public Particles fxZone, fxImpact;
    public Sound acExplode;

    readonly List<Hit> hitCols = [];
    bool dmgEnabled;

    protected override void OnEnabled() => Run(Delay());

    protected override void OnPhysicsStep()
    {
        if (dmgEnabled)
            Cast();
    }

    void Cast()
    {
        // Scaled to the step, so the rate does not depend on its length: 10 a second at 0.02
        // seconds gives 0.2.
        var dmgPerTick = dmgPerSec * Time.PhysicsStep;
        Physics.OverlapCircle(Transform.Position, radius, targetMask, hitCols);
        foreach (var hit in hitCols)
            Harm.Do(hit.Collider, dmgPerTick, DamageType._NONE);
        if (hitCols.Count > 0)
            fxImpact?.Play();
    }

    IEnumerator<Wait> Delay()
    {
        fxZone?.Play();
        SoundManager.Instance.PlaySoundFx(acExplode);
        dmgEnabled = true;
        // Ending here leaves dmgEnabled set, so the zone burns on and does not despawn itself.
        if (lifeTime <= 0)
            yield break;
        yield return lifeTime;
        dmgEnabled = false;
        fxZone?.Stop();
        yield return fadeOutDur;
        PoolUtils.Despawn(Transform, false);
    }
}
