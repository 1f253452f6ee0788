namespace Torvane;

/// <summary>Its shots.</summary>
public partial class Enemy
{
    const float FastestBomb = 6, ShortestLoop = 0.5f, LeastAhead = 1.5f;
    const float ShotVolume = 1, ShotGap = 0.12f;

    public bool isFire, isFireBomb, isDeadZone;
    public float speedBullet;
    public float speedSlowPer;             // by how much the player slows its bullets
    public float delayStartFire;
    public bool isLoop;                    // fires again and again
    public float timeLoop;
    public float randomTimeShot;
    public int fireRate = 100;             // percent of its shots that come
    public bool isStopFire;                // held from outside
    public QorShotCtrl fireSpecial;
    public QorBaseShot volley;             // fired in place of plain bullets

    public float timeTillNextShot;
    public float curTimeTillNextShot = -1; // -1 is none

    public bool shootingAllowed => !checkFrozen && curEmpDur <= 0 && isFire;

    /// <summary>Ice or interference holds it: it neither shoots nor begins an attack. What is large goes on.</summary>
    public bool isHelpless => hp > 0 && !boss && !enemyOld && (checkFrozen || curEmpDur > 0);

    /// <summary>By how much the difficulty speeds all bullets up.</summary>
    protected static float Haste => (2 * GameManager.difficultLevelCampaign + 1) / 10f;

    /// <summary>Faster with the difficulty, slower with the player's talent.</summary>
    float BulletSpeed => speedBullet * (1 + Haste - speedSlowPer);

    /// <summary>Arms the next shot. A negative time takes the last one again.</summary>
    public void StartFire(float delaytime)
    {
        if (delaytime >= 0)
            timeTillNextShot = delayStartFire + delaytime;
        curTimeTillNextShot = timeTillNextShot;
    }

    public void ActiveFire(bool isFireImediately)
    {
        if (isFireImediately)
        {
            isFire = true;
            Fire();
        }
        timeTillNextShot = curTimeTillNextShot = delayStartFire;
    }

    /// <summary>One that is held from firing keeps the beat, and one that thaws begins anew.</summary>
    public void FireLoop()
    {
        Cancel(Fire);
        Every(0, Math.Max(ShortestLoop, (timeLoop + randomTimeShot) * timeLoopMult), Fire);
    }

    public void Fire()
    {
        if (!shootingAllowed || squid || isStopFire || Rand.Range(0, 100) > fireRate)
            return;
        var (at, bullet) = (VisualTransform.Position, BattleMode.Current.Bullet);
        if (bullet != null && Player.Instance is { } ship && at.Y < ship.Transform.Position.Y + LeastAhead)
            return; // such a one may turn to the ship at once
        Battle?.PlayOneShotExplosion("EnemyMuzzle", at);
        if (isFireBomb)
        {
            DropBomb(at);
            return;
        }
        SoundManager.instance.PlaySoundFx("Enemy Shot 1", ShotVolume, ShotGap);
        if (bullet != null)
            SetSource(PoolUtils.Spawn<EBull>(bullet, at));
        else
            FireVolley(at);
    }

    public void stopFire() => isFire = false;

    EBull SetSource(EBull bullet)
    {
        if (bullet != null)
            bullet.fireEnemy = this;
        return bullet;
    }

    void FireVolley(Vector2 at)
    {
        if (volley != null)
        {
            volley._BulletSpeed = BulletSpeed;
            volley.Shot();
            return;
        }
        if (SetSource(PoolUtils.Spawn<EBull>("BullEnemy", at)) is { } bullet)
            bullet.speed = BulletSpeed;
    }

    void DropBomb(Vector2 at)
    {
        speedBullet = Math.Min(speedBullet, FastestBomb);
        var bomb = PoolUtils.Spawn<Ebomb>("BombEnemy", at);
        if (bomb == null)
            return;
        bomb.speed = BulletSpeed;
        bomb.SetNew(isDeadZone);
    }
}
