/*
 * Turns contacts with an enemy into damage, visible hits and debuffs. A first touch goes to
 * OnGetHit, which picks a handler by tag. A bullet then runs through MeetBullet for game state and
 * shield, DoCollideWithBullet for the order of a hit, TakeBullet for the amount and EndBullet for
 * what becomes of it. Lasting contact takes its own way through OnContactStay. Health is lowered
 * first and CheckDie is called after it, so a new kind of hit has to do both. Between hits,
 * checkTake holds back the next hop and checkStayDmg the next hurt by a beam.
 */
namespace Torvane;

/// <summary>What touches an enemy: the player's bullets first of all. The tag of a thing says what it does.</summary>
public partial class Enemy
{
    /// <summary>
    /// MostPercentOfBoss is in health points, although the damage it limits starts as a percentage.
    /// </summary>
    const float HopTime = 0.2f, StayPeriod = 0.5f, MostPercentOfBoss = 1500;

    public bool jumpOnHit = true;

    public bool checkTake;                 // reacts to a hit at the moment
    public bool checkStayDmg;              // what stays on it hurts again a little later

    /// <summary>Shows that it was hit. Who asks first looks at <see cref="checkTake"/>.</summary>
    public virtual void TakeDmg()
    {
        checkTake = true;
        if (VisualTransform.Count == 0)
            return;
        if (!boss && jumpOnHit)
            visualContainer.LocalJumpTo(visualContainer.LocalPosition, visualContainer.LocalPosition.Y + 0.1f, 1, HopTime).Then(EndTake);
        if (ShipIndex == Ship9)
            Impact("EffHitBull8", VisualTransform.Position);
    }

    /// <summary>
    /// Made once per enemy and handed to every hop, so repeated hits need no new delegate. It runs
    /// when the hop ends, and the next hit can then show again.
    /// </summary>
    public Action EndTake => field ??= () => checkTake = false;

    public virtual void DoCollideWithBullet(BulletController bc)
    {
        // A bullet that flies on may touch the same enemy twice, and hitTargets lets only the
        // first touch count. The early return also skips onHitTarget and EndBullet.
        if (!bc.reHitSameTarget)
        {
            if (bc.hitTargets.Contains(Host))
                return;
            bc.hitTargets.Add(Host);
        }
        var dmg = bc.dmg;
        // The multiplier works on a local copy, so a bullet that flies on does not carry the
        // raised damage to its next target.
        if (bc.critChance > 0 && Rand.Value <= bc.critChance)
        {
            dmg *= bc.critDmgMult;
            if (Battle != null)
                Battle.PlayCritEffect(bc.Transform.Position);
            PoolUtils.Spawn<CritTxt>("CritTxt", bc.Transform.Position).SetText($"{dmg:0}");
        }
        bc.onHitTarget?.Invoke();
        if (bc.bull6_injExp && (bc.bull6_injExpChance >= 1 || bc.bull6_injExpChance >= Rand.Value))
            ApplyInjectedExplosion();
        if (bc.empDur > 0)
            GotHitByEMP(bc.empDur);

        TakeBullet(bc, dmg);
        ShowBulletHit(bc);
        if (!checkTake)
            TakeDmg();
        CheckDie();
        // A true result returns before EndBullet, so the bullet is not destroyed here and leaves
        // no debuffs.
        if (raduvizoZImpact != null && raduvizoZImpact.PenetrateImpact(bc, VisualTransform))
            return;
        ShakeMiniShipOut();
        EndBullet(bc);
    }

    /// <summary>Something touched it.</summary>
    public void OnGetHit(SceneObject c)
    {
        switch (c.Tag)
        {
            case "BombDrone9Explose":
                Hurt(c.Get<BombDrone9Explose>().damage);
                break;
            case "BulletDrone10":
                AddHealth(-c.Get<BulletDrone10>().damage, DamageType._NONE);
                Impact("EffBossHit", VisualTransform.Position);
                CheckDie();
                break;
            case "bull":
                MeetBullet(c.Get<BulletController>());
                break;
            case "protect10":
                MeetBall(c.Get<BallProtectShip10>());
                break;
            case "destroyall" when bossMove == null:
                if (useDefaultExplosion)
                    Explode();
                Des();
                break;
            // The share is of the health left, not of the maximum: at 200 health, 0.5 asks for
            // 100. Shares below 1 would never reach zero, so from 10 down the rest goes at once,
            // though the health setter still holds it to the half-second limit.
            case "enemydestroyall" when bossMove == null && BattleMode.Current.SweepShare is > 0 and var share:
                if (hp <= 10)
                    health = 0;
                else
                    AddHealth(-share * hp, DamageType._NONE);
                CheckDie();
                break;
        }
    }

    protected override void OnContactEnter(Collider other) => OnGetHit(other.Host);

    /// <summary>The beam of a drone stays on its target.</summary>
    protected override void OnContactStay(Collider other)
    {
        if (other.Host.Tag != "bullDrone8" || GameManager.state != GameManager.State.Playing || hp <= 0)
            return;
        if (!checkTake)
            TakeDmg();
        if (checkStayDmg)
            return;
        // One flag serves the whole enemy, so two beams within the same half second hurt it once.
        checkStayDmg = true;
        After(StayPeriod, EndStayDmg);
        Impact("EffHitBull7", VisualTransform.Position);
        var bullet = other.Get<BulletDrone8>();
        Hurt(bullet.damage * (bullet.multWithBullLvl ? WeaponLevel + 1 : 1));
    }

    static void Impact(string name, Vector2 at) => BulletController.SpawnImpact(name, at, 0, ImpactType.BulletImpact, true, 1);

    void EndStayDmg() => checkStayDmg = false;

    void Hurt(float damage)
    {
        AddHealth(-damage, DamageType._NONE);
        CheckDie();
    }

    void MeetBullet(BulletController bullet)
    {
        // One with canDie off still takes bullets at zero health, because it is refilled there
        // instead of dying.
        if (GameManager.state != GameManager.State.Playing || hp <= 0 && canDie)
            return;
        if (protectByShield)
        {
            // Zero is turned away before the roll, as a roll of exactly 0 would pass. With a
            // chance of 0.3, a roll of 0.2 pierces and 0.5 does not.
            if (bullet.shieldPiercingChance <= 0 || Rand.Value > bullet.shieldPiercingChance)
            {
                bullet.OnHitShield();
                return;
            }
            Battle?.PlayPierceEffect(bullet.Transform.Position);
        }
        DoCollideWithBullet(bullet);
    }

    /// <summary>One of the balls that guard ship 10: it takes an ordinary enemy with it.</summary>
    void MeetBall(BallProtectShip10 ball)
    {
        if (useDefaultExplosion)
            BulletController.SpawnImpact("Explosion", VisualTransform.Position, 0, ImpactType.DeadExplosion, true, 1);
        ball.Host.SetActive(false);
        var balls = Player.Instance.ship10Controller;
        balls.countBall--;
        balls.CheckBallState();
        if (ball.isEvolve)
            mPlayerController.Evolve10_FireChainEMP(Transform.Position, 10, null, 0, "BullPlayer_ChainEMP");
        // Without a bossMove the enemy is removed outright and ball.dmg plays no part; the rest
        // only lose that much.
        if (bossMove == null)
        {
            Des();
            return;
        }
        AddHealth(-ball.dmg, DamageType._NONE);
        if (!checkTake)
            TakeDmg();
        CheckDie();
    }

    void TakeBullet(BulletController bc, float dmg)
    {
        var isStrong = boss || enemyOld;
        if (ShipIndex == Ship9 && (bc.dmgPercentagePerEnemy != 0 || bc.dmgPercentagePerBoss != 0))
        {
            if (!boss && TryHeadshot(bc))
                return;
            // The cap comes before the talent and bossMult, so the final damage can exceed it. For
            // a boss, 2 percent of 100000 is 2000, cut to 1500; other enemies have no cap.
            var share = boss ? Math.Clamp(bc.dmgPercentagePerBoss * maxHp / 100, 0, MostPercentOfBoss) : bc.dmgPercentagePerEnemy * maxHp / 100;
            share = PlayerController.WithTalent(share);
            if (isStrong)
                share *= bc.bossMult;
            // AddHealthForTurn is given damage as a positive number, while AddHealth takes it as a
            // negative one.
            AddHealthForTurn(share, bc.damageType, bc);
            return;
        }
        if (ShipIndex == Ship9 && !boss && bc.dmgPerEnemy != 0)
        {
            AddHealth(-bc.dmgPerEnemy, bc.damageType, bc);
            return;
        }
        if (!boss && TryHeadshot(bc))
            return;
        if (isStrong)
            dmg *= bc.bossMult;
        AddHealthForTurn(dmg, bc.damageType, bc);
    }

    bool TryHeadshot(BulletController bc)
    {
        // For an enemyOld the chance is scaled first: 0.1 with a miniBossHSMult of 0.5 becomes
        // 0.05. Success replaces the bullet's usual damage.
        if (bc.headShotChance <= 0 || Rand.Value > bc.headShotChance * (enemyOld ? bc.miniBossHSMult : 1))
            return false;
        TakeHeadshot();
        return true;
    }

    protected virtual void ShowBulletHit(BulletController bc)
    {
        var isStrong = boss || enemy18 || enemyOld;
        if (!isStrong && ShipIndex is Ship7 or Ship8 or Ship9)
            return;
        var isBlue = isStrong && (ShipIndex is Ship9 or Ship12 || ShipIndex == Ship7 && ItemManager.GetSpaceshipSkinIndex(7) == 2);
        Impact(isBlue ? "EffHitBull8" : "EffBossHit", bc.Transform.Position + new Vector2(0, 1 / 3f));
    }

    /// <summary>Most bullets end in their target. Some fly on through all but bosses, and some leave no status behind.</summary>
    void EndBullet(BulletController bc)
    {
        var (stun, temperature) = (bc.stunDuration, bc.tempState); // it loses its heat or cold as it ends
        switch (bc.typeBull)
        {
            case BulletController.BULLET_MAIN_13_LEFT or BulletController.BULLET_MAIN_13_RIGHT:
                mPlayerController.Fire13_Sub(bc.typeBull == BulletController.BULLET_MAIN_13_LEFT, bc.Transform);
                bc.Destroy();
                return;
            case BulletController.BULLET_MAIN_11:
                bc.ReduceDmgMain11();
                BulletController.SpawnImpact("EffHitBull8Skin1", VisualTransform.Position, 0, ImpactType.BulletImpact, false, 1);
                return;
            case BulletController.BULLET_MINISHIP7 when !boss:
                bc.ReduceDmgMini7();
                BulletController.SpawnImpact("EffHitBull8Skin1", VisualTransform.Position, 0, ImpactType.BulletImpact, false, 1);
                return;
        }
        // These bullets fly on but still leave their debuffs, unlike the cases above, which return
        // before that.
        var fliesOn = bc.isSkill10 || bc.typeBull is BulletController.NIGHT_MARE or BulletController.BULLET_MAIN_9 ||
            !boss && (bc.InvisibleBullet || bc.typeBull == BulletController.BULLET_BLADE_13);
        if (!fliesOn)
            bc.Destroy();
        ApplyDebuffs(stun, temperature);
    }
}
