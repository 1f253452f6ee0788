/*
 * Runs one blast from start to end. Explode sets the centre's damage, restarts growth, effects and
 * sound, and starts DelayDespawn, which shuts the collider and later despawns or deactivates the
 * object. Calling Explode during a blast starts it over.
 */
namespace Torvane;

/// <summary>A blast of the player's side: its area grows at once, and hurts what it reaches.</summary>
public class WKBombExplosion : Component
{
    public bool explodeOnEnable = true;
    public float lifeTime = 3;
    public float colLifeTime = 0.5f;              // seconds that it hurts
    public float colExpandTime = 0.25f;           // of which it grows
    public CircleCollider col;
    public BulletController bulletCtrl;
    public BulletController bulletCtrlCenter;     // its middle may hurt more
    public float centerDmgMult = 1;
    public Particles psExplosion, psExpCenter;
    public Sound acExp;
    public bool usePool = true;

    Routine life;

    protected override void OnEnabled()
    {
        if (explodeOnEnable)
            Explode();
    }

    public void Explode()
    {
        if (bulletCtrlCenter != null)
            bulletCtrlCenter.dmg = centerDmgMult * bulletCtrl.dmg;
        var area = col.Transform;
        // A growth still running from an earlier blast would fight the new one over the scale.
        Tweens.Stop(area);
        area.LocalScale = new(0.01f);
        col.On = true;
        area.ScaleTo(1, colExpandTime);
        if (psExplosion != null)
            psExplosion.Restart();
        if (psExpCenter != null)
            psExpCenter.Restart();
        if (acExp != null)
            SoundManager.instance.PlaySoundFx(acExp);
        // The old countdown would shut the new blast's collider too soon.
        Halt(life);
        life = Run(DelayDespawn());
    }

    IEnumerator<Wait> DelayDespawn()
    {
        yield return colLifeTime;
        col.On = false;
        // lifeTime counts from the explosion: 3 with 0.5 already waited leaves 2.5 seconds.
        yield return lifeTime - colLifeTime;
        if (usePool)
            PoolUtils.Despawn(Transform, false);
        else
            Host.SetActive(false);
    }
}
