namespace Torvane;

/// <summary>
/// A wide beam of the player's side that goes through all in its way. It strikes once, or burns on; the more it crosses, the less each may feel.
/// </summary>
public sealed class WKLaser : Component
{
    const float Reach = 15;

    public float dps, hpPercPerSec;               // while it fires: damage, and the share of its full health that each loses
    public float singleShotDamage, burnedDur;
    public float bossMult = 1;
    public float[] dmgSpreadMult = [1];           // for one target, for two, and so on
    public int enemyLayer = Layers.Mask(Layers.Enemy);
    public LineRenderer line;
    public float castRadius = 1, castRadiusMult = 0.25f; // its own, and for each unit of the line's width
    public Particles psMuzzle;
    public bool scaleMuzzle;
    public float muzzleSizeMult = 1;
    public string impactId;                       // an explosion at each target
    public bool impactUsePool;
    public Animator anim;
    public bool isFiring;

    readonly List<Hit> hits = [];

    public void Fire(float dps, float width, float burnDur, float hpPercPerSec)
    {
        (this.dps, line.Width, burnedDur, this.hpPercPerSec) = (dps, width, burnDur, hpPercPerSec);
        Fire();
    }

    public void Fire()
    {
        isFiring = line.On = true;
        castRadius = line.Width * castRadiusMult;
        ShowMuzzle();
    }

    public void FireSingleShot()
    {
        ShowMuzzle();
        CastRay(true);
    }

    public void StopFiring()
    {
        isFiring = line.On = false;
        psMuzzle?.Stop();
    }

    protected override void OnFrame()
    {
        if (isFiring)
            CastRay(false);
    }

    void ShowMuzzle()
    {
        if (psMuzzle == null)
            return;
        psMuzzle.Play();
        if (scaleMuzzle && line != null)
            psMuzzle.Transform.LocalScale = new(line.Width * muzzleSizeMult);
    }

    void CastRay(bool singleShot)
    {
        Physics.CastCircle(Transform.Position, castRadius, Transform.Up, Reach, enemyLayer, hits);
        if (hits.Count == 0)
            return;
        var spread = dmgSpreadMult[Math.Min(dmgSpreadMult.Length, hits.Count) - 1];
        foreach (var hit in hits)
        {
            if (hit.Collider.GetEnemy(true) is { } enemy)
            {
                var share = enemy.boss || enemy.enemyOld ? spread * bossMult : spread;
                enemy.TakeDamageByLazer(Damage(enemy.maxHp) * share, 0, DamageType.Beam, 1);
                if (burnedDur > 0 && enemy.hp > 0)
                    enemy.ApplyBurned(burnedDur, 0);
            }
            else if (hit.Collider.Get<Stone>() is { } stone)
                stone.TakeDamageByLaser(Damage(stone.maxHp) * spread, DamageType.Beam);
            else
                continue;
            if (!string.IsNullOrEmpty(impactId) && GameManager.hasInstance)
                GameManager.Instance.PlayOneShotExplosion(impactId, hit.Point, impactUsePool);
        }

        float Damage(float maxHp) => singleShot ? singleShotDamage : (dps + hpPercPerSec * maxHp) * Time.Delta;
    }
}
