/*
 * A bullet passes through here in three steps, which Send calls in order: GetBullet takes it from
 * the pool and hands it the shot's settings, ShotBullet settles angle, speed and turn and launches
 * it, and AutoReleaseBulletGameObject sets when it goes back. GetInstantHitPos stands apart: it
 * casts a circle for shots whose bullets need no flight.
 */
namespace Torvane;

/// <summary>What a shot does to each of its bullets.</summary>
public abstract partial class QorBaseShot
{
    const float InstantReach = 20;

    /// <summary>
    /// One buffer for all shots, so a result must be read before the next cast.
    /// </summary>
    static readonly List<Hit> hits = [];

    bool shotOriginSpawnPos;

    public QorBullet GetBullet(Vector2 position, float rotation, bool forceInstantiate = false)
    {
        // Null is an expected answer: ShotBullet ignores it and Send turns it into false.
        if (_BulletPrefab == null)
        {
            Log.Warn("Cannot generate a bullet because BulletPrefab is not set.");
            return null;
        }
        if (shotOrigin != null)
        {
            // This sticks: once a bullet was asked for at the shot's own place, all later ones
            // start at shotOrigin, wherever they are asked for.
            shotOriginSpawnPos |= Vector2.DistanceSquared(position, Transform.Position) < 1e-10f;
            if (shotOriginSpawnPos)
                position = shotOrigin.Position;
        }
        var made = QorObjectPool.Instance.GetGameObject(_BulletPrefab, position, rotation, forceInstantiate);
        var bullet = made.GetOrAddComponent<QorBullet>();
        if (bullet.ebull == null)
            bullet.ebull = bullet.InChildren<EBull>();
        // Both set-ups read bullet.ebull, so it has to be looked up before them.
        SetUpExtras(bullet);
        SetUpHarm(bullet);
        bullet.flyUpIfNoTarget = flyUpIfNoTarget;
        if (FireEnemy == null)
            FireEnemy = InParents<Enemy>();
        if (FireEnemy != null)
            bullet.FireEnemy = FireEnemy;
        bullet.owner = this;
        lastBullet = bullet;
        // Listeners see a bullet with its owner and harm set, but the homing settings below are
        // written after them and win.
        onGetBullet?.Invoke(bullet);
        bullet.seekKestrunes = seekKestrunes;
        if (seekKestrunes)
            (bullet.targetLayer, bullet.homingCenterRandomRange) = (enemyLayer, homingCenterRandomRange);
        return bullet;
    }

    public void ShotBullet(QorBullet bullet, float speed, float angle, bool homing = false, Transform homingTarget = null, float homingAngleSpeed = 0,
        bool wave = false, float waveSpeed = 0, float waveRangeSize = 0, float waveSpeedIncr = 0, float waveRangeSizeIncr = 0)
    {
        if (bullet == null)
            return;
        // The caller's angle is dropped, so the ways of a fan all fly along one line to the
        // target.
        if (aimOnShot && _TargetTransform != null)
            angle = QorUtil.GetZangleFromTwoPosition(Transform, _TargetTransform);
        if (shotOrigin != null)
            bullet.Transform.Position = shotOrigin.Position;
        if (bullet.explosiveBullet != null)
        {
            bullet.explosiveBullet.speedMult = speedMult;
            bullet.explosiveBullet.Arm();
        }
        if (gunPivot != null)
            gunPivot.Rotation = TurnTowards(gunPivot.Rotation, angle);
        if (scaleBullets || autoReleaseByScaleDur > 0)
            bullet.Transform.LocalScale = bulletScale;
        // A limit of 0 means none is set here, and the bullet keeps its own.
        if (_MaximumSpeed != 0)
            bullet.maxSpeed = _MaximumSpeed;
        if (_MinimumSpeed != 0)
            bullet.minSpeed = _MinimumSpeed;
        onPreShot?.Invoke(bullet);
        // This bullet's angle and homingTarget are already settled; the target found here serves
        // those that follow.
        if (seekKestrunes && GameManager.hasInstance && this is not QorHomingShot)
            _TargetTransform = GetKestruneTarget(0);
        // Two entries are a range, drawn anew for each bullet; any other length leaves
        // _AccelerationTurn as it is.
        if (_AccelerationTurnRange.Length == 2)
            _AccelerationTurn = _AccelerationTurnRange.GetRandomWithin();
        // Only the starting speed is scaled by PaceOf, not the acceleration: a ShotSlow of 0.2
        // turns a speed of 5 into 4.
        bullet.Shot(speed * PaceOf(bullet), angle, _AccelerationSpeed, _AccelerationTurn, homing, homingTarget, homingAngleSpeed, wave, waveSpeed, waveRangeSize,
            _UsePauseAndResume, _PauseTime, _ResumeTime, waveSpeedIncr, waveRangeSizeIncr);
        if (eachBulletHasFx)
            PlayFx();
        if (bShift)
            bullet.StepAsideIn(bShiftDelay, bShiftAmount.GetRandomWithin() * NextSide());
    }

    /// <summary>Lets it go back to the pool by itself, by the game's clock: it does so too while the kit's clock stands still.</summary>
    public void AutoReleaseBulletGameObject(QorBullet bullet)
    {
        // The shrinking is taken out of the wait, so both together last _AutoReleaseTime: 5 s with
        // 0.5 s of shrinking wait 4.5 s.
        if (_UseAutoRelease && _AutoReleaseTime >= 0)
            bullet.ReleaseIn(_AutoReleaseTime - Math.Max(0, autoReleaseByScaleDur), Math.Max(0, autoReleaseByScaleDur));
    }

    /// <summary>What a shot of the player's side flies at: one of the nearest enemies, else one of the nearest stones.</summary>
    /// <param name="rndRng">Among how many; 0 takes the shot's own number.</param>
    public Transform GetKestruneTarget(int rndRng)
    {
        if (kestruneTarget != null)
            return kestruneTarget;
        var range = rndRng == 0 ? homingCenterRandomRange : rndRng;
        if (GameManager.Instance.GetClosestEnemy(Transform.Position, range, false, true) is { } enemy)
            return enemy.Transform;
        return GameManager.Instance.GetClosestStone(Transform.Position, range) is { } stone ? stone.Transform : null;
    }

    public Vector2 GetInstantHitPos(out Collider targetCol) =>
        GetInstantHitPos(shotOrigin != null ? shotOrigin.Position : Transform.Position, Transform.Up, out targetCol);

    /// <summary>Where a bullet hits that needs no time, and what; the end of its reach where it hits nothing.</summary>
    public virtual Vector2 GetInstantHitPos(Vector2 fromPos, Vector2 direction, out Collider targetCol, List<Collider> ignoreCols = null)
    {
        Physics.CastCircle(fromPos, _InstantBulletRadius, direction, InstantReach, enemyLayer, hits);
        // The first hit in the cast's order that is not ignored counts.
        foreach (var hit in hits)
            if (ignoreCols == null || !ignoreCols.Contains(hit.Collider))
            {
                targetCol = hit.Collider;
                return hit.Point;
            }
        targetCol = null;
        // The direction must have length 1, or the end lies nearer or farther than InstantReach.
        return fromPos + direction * InstantReach;
    }

    void SetUpExtras(QorBullet bullet)
    {
        // Components are looked up once and kept on the bullet, which saves the search when the
        // pool hands it out again. A count of 0 or an empty delay range leaves the bullet's own
        // value.
        if (hasExplosiveBullet)
        {
            if (bullet.explosiveBullet == null)
                bullet.explosiveBullet = bullet.Get<WKEBull>();
            if (expBullNumOverride > 0)
                bullet.explosiveBullet.expBullNumOverride = expBullNumOverride;
            if (expBulletDelay.Length > 0)
                bullet.explosiveBullet.explodeDelayRange = expBulletDelay;
        }
        if (maxBounces > 0)
        {
            if (bullet.bouncingBullet == null)
                bullet.bouncingBullet = bullet.Get<WKBouncingBullet>();
            bullet.bouncingBullet.maxBounces = maxBounces;
        }
        if (!hasVisualContainer)
            return;
        if (bullet.visualContainer == null && bullet.ebull != null)
            bullet.visualContainer = bullet.ebull.visualContainer;
        bullet.visualTurnSpin = visualTurnSpin;
    }

    void SetUpHarm(QorBullet bullet)
    {
        var bull = bullet.ebull;
        if (bull != null)
        {
            bull.sourceShot = this;
            // float.MinValue stands for not set, so 0 and negative offsets are real values.
            if (vertDesOffset > float.MinValue)
                bull.vertDesOffset = vertDesOffset;
        }
        // A damage of 0 leaves the bullet's own harm untouched, and bulletProcessor is skipped
        // too.
        if (damage == 0)
            return;
        if (bull != null)
        {
            bull.damage = GetDamage();
            bull.fireEnemy = FireEnemy;
        }
        if (GameManager.hasInstance && bullet.InChildren<BulletController>() is { } ofPlayer)
        {
            ofPlayer.SetDamage(GetDamage(), true);
            ofPlayer.bossMult = dmgMultOnBoss;
        }
        bulletProcessor?.Process(bullet.Host, this);
    }

    /// <summary>What flies at the player is slower by his talent and his pilots.</summary>
    static float PaceOf(QorBullet bullet) => bullet.ebull != null && GameManager.hasInstance ? 1 - GameManager.Instance.ShotSlow : 1;

    /// <summary>
    /// The result is a sign: a random 0 or 1 becomes -1 or 1, otherwise it flips with each bullet.
    /// Flipping needs a bLastShift that does not start at 0.
    /// </summary>
    int NextSide() => bLastShift = bShiftRandom ? Rand.Range(0, 2) * 2 - 1 : -bLastShift;
}
