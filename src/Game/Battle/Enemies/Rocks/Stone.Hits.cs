/*
 * Turns hits into lost health and carries out a rock's death. Contacts are sorted by tag, beams
 * and areas call in directly, and most damage passes through GameManager's multipliers into
 * TakeDamage, which also books it. CheckDie then pays the drops, shows the explosion and destroys
 * the rock. A guard ball or a "destroyall" contact skips CheckDie, so neither leaves drops.
 */
namespace Torvane;

/// <summary>What hurts a rock, and its death. Nothing weakens it, and nothing hits it harder than its damage.</summary>
public partial class Stone
{
    const int ZarozedExp = 10;

    public bool checkTake;                 // a hop is running
    public bool checkStayDmg;              // the beam of a drone has just hurt it

    /// <summary>Books damage that has been multiplied already.</summary>
    public void TakeDamage(float damage)
    {
        // Health falls even without a battle; only the statistics are skipped. Death is not
        // checked here, so the caller has to follow up with CheckDie.
        hp -= damage;
        if (Battle == null)
            return;
        Battle.totalDamageDealt += damage;
        // With no weapons at hand the damage goes to slot 0.
        Battle.shipDamage[Weapons != null ? Weapons.typeBull : 0] += damage;
        if (ExtraConfig.instance.mdps)
            DPSMeter.Instance.AddDamage(damage);
    }

    /// <summary>Beams and areas.</summary>
    public void TakeDamageByLaser(float dmg, DamageType dmgType)
    {
        // A rock that is inactive or out of health takes no more, so it adds nothing further to
        // the damage totals.
        if (!Host.Active || hp <= 0)
            return;
        TakeDamage(GameManager.ApplyDmgMults(dmg, dmgType, null, this, null));
        Hop();
        CheckDie();
    }

    /// <summary>Flat damage that nothing multiplies or books. Answers the health that is left.</summary>
    public float TakeDame(int damage)
    {
        // Stops at zero, so 30 less 50 answers 0, whereas TakeDamage lets health go below it.
        hp = Math.Max(0, hp - damage);
        CheckDie();
        return hp;
    }

    public void UpHp(int amount) => hp += amount;

    /// <summary>Asked after everything that may have taken its last health.</summary>
    public void CheckDie()
    {
        // Leaves at once while health remains or the rock is inactive, so it can be called after
        // any hit.
        if (hp > 0 || !Host.Active)
            return;
        // Drops, blast and gold all take their place from the rock's position, so Destroy has to
        // come last. The mode decides only about the experience and the drops; a chicken's gold
        // comes regardless.
        if (BattleMode.Current.HasDrops)
        {
            if (UIGameplay.instance != null)
                UIGameplay.instance.AddHexEXP(ZarozedExp);
            LeaveDrops();
            BattleMode.Current.LeaveMore(this);
        }
        SpawnFxExplose();
        if (chicken)
            DropGold();
        PlayDeath();
        Destroy();
    }

    /// <summary>
    /// Powder comes first, and its blast deals the rock's full health as damage. If no such blast
    /// can be had, chickens and rocks with a special shot get the special one: randomFireSpecial 2
    /// with a maximum of 3 qualifies, -1 never does. The rest, and any rock outside a battle, break
    /// into ExStone.
    /// </summary>
    public void SpawnFxExplose()
    {
        // Powder breaks what flies beside it.
        if (isExplose && Battle?.PlayOneShotExplosion("ExplosionPowder", Transform.Position) is { } blast)
            blast.Host.Get<WKOneShotExplosion>().castExpDamage = maxHp;
        else if (Battle != null && (chicken || randomFireSpecial != -1 && randomFireSpecial <= maxFireSpecial))
            Battle.PlayOneShotExplosion("ExplosionSpecial", Transform.Position, false);
        else
            PoolUtils.Spawn("ExStone", Transform.Position);
    }

    /// <summary>A chicken hops when it is hit.</summary>
    public void TakeDmg()
    {
        const float HopTime = 0.2f, Higher = 0.1f;
        checkTake = true;
        // Up to two children jump and land where they started. For a hen they are the body and the
        // wings.
        for (var i = 0; i < Math.Min(Transform.Count, 2); i++)
        {
            var hop = Transform[i].LocalJumpTo(Transform[i].LocalPosition, Transform[i].LocalPosition.Y + Higher, 1, HopTime);
            // Both hops take equally long, so the end of the first is enough to clear checkTake.
            if (i == 0)
                hop.Then(EndTake);
        }
        if (Battle != null && Weapons != null && Weapons.typeBull == Ship9)
            Battle.PlayOneShotExplosion("EffHitBull8", Transform.Position + new Vector2(0, 0.5f), false);
    }

    /// <summary>
    /// Made on first use and kept, so later hops allocate no new delegate.
    /// </summary>
    public Action EndTake => field ??= () => checkTake = false;

    /// <summary>
    /// For a hen this leads from Rest to Flap. An object without an animator is passed over.
    /// </summary>
    public void StartAnim() => InChildren<Animator>()?.Set("state", 1);

    /// <summary>A chicken comes without a record, so that it asks for its health itself.</summary>
    public void ConfigHPForPvP()
    {
        if (Battle == null || !LevelManager.instanceExists)
            return;
        hp = Battle.Mode.HealthOfHen(hp, LevelManager.Instance.coutWave);
    }

    protected override void OnContactEnter(Collider other)
    {
        // The order of the two "bull" cases matters: an iron rock only rings and never reaches
        // MeetBullet, so the bullet is not used up here. A bullet that meets a rock without health
        // matches neither.
        switch (other.Host.Tag)
        {
            case "destroyall":
                // Cleared away without drops, score or explosion.
                Destroy();
                break;
            case "BombDrone9Explose":
                Hurt(other.Get<BombDrone9Explose>().damage);
                break;
            case "BulletDrone10":
                Hurt(other.Get<BulletDrone10>().damage);
                break;
            case "protect10":
                MeetBall(other.Get<BallProtectShip10>());
                break;
            case "bull" when isIron:
                ironSound?.Play();
                break;
            case "bull" when hp > 0:
                MeetBullet(other.Get<BulletController>());
                break;
        }
    }

    /// <summary>The beam of a drone stays on its target.</summary>
    protected override void OnContactStay(Collider other)
    {
        const float StayPeriod = 1;
        if (other.Host.Tag != "bullDrone8" || GameManager.state != GameManager.State.Playing || hp <= 0)
            return;
        // Asked before Hop sets checkTake, so the impact appears once for each hop and not on each
        // contact call.
        if (chicken && !checkTake)
            BulletController.SpawnImpact("EffHitBull7", Transform.Position, 0, ImpactType.BulletImpact, true, 1);
        Hop();
        // Contact is reported again and again, but damage is let through only once in StayPeriod:
        // after a hit the flag holds off further ones for a second. The hop above is not held back
        // by it.
        if (checkStayDmg)
            return;
        checkStayDmg = true;
        After(StayPeriod, EndStayDmg);
        var beam = other.Get<BulletDrone8>();
        // A beam that grows with the bullet level multiplies by level + 1, so level 3 gives 4;
        // otherwise the factor is 1.
        Hurt(beam.damage, beam.multWithBullLvl && Weapons != null ? Weapons.levelBull + 1 : 1);
    }

    void EndStayDmg() => checkStayDmg = false;

    void Hop()
    {
        // A second hop begun in mid-air would take the raised position as its landing place, and
        // the picture would creep upwards.
        if (chicken && !checkTake)
            TakeDmg();
    }

    void Hurt(float damage, float mult = 1)
    {
        TakeDamage(GameManager.ApplyDmgMults(damage, DamageType._NONE, null, this, null) * mult);
        CheckDie();
    }

    void PlayDeath()
    {
        Spoils.Drop(Transform.Position);
        if (chicken)
        {
            AchivermentManager.coutChickenKill++;
            HenTemplates.Pluck(Transform.Position);
        }
        SoundManager.instance.PlaySoundFx(chicken ? GAMESTATE.SOUND_ENEMY_DIE : GAMESTATE.SOUND_STONE_EXPLOSE, 1, 0.02f);
    }

    /// <summary>One of the balls that guard ship 10.</summary>
    void MeetBall(BallProtectShip10 ball)
    {
        // The ball is spent and the rock dies whatever its health. The count must go down before
        // CheckBallState looks at it. CheckDie is not called, so there is no score and no drops
        // beyond what PlayDeath leaves.
        ball.Host.SetActive(false);
        var balls = Player.Instance.ship10Controller;
        balls.countBall--;
        balls.CheckBallState();
        SpawnFxExplose();
        PlayDeath();
        Destroy();
    }

    void MeetBullet(BulletController bullet)
    {
        // Unless a bullet may hit the same target again, it remembers whom it has hit, and a
        // repeated contact ends here.
        if (!bullet.reHitSameTarget && !bullet.hitTargets.AddDistinct(Host))
            return;
        TakeDamage(GameManager.ApplyDmgMults(bullet.dmg, bullet.damageType, null, this, bullet));
        Hop();
        CheckDie();
        // What becomes of the bullet is settled after the damage, even when that hit broke the
        // rock. The two 13 shots fire their follow-up from the bullet's transform, so they are
        // destroyed only afterwards. Main 11 loses damage but is not destroyed here, nor are the
        // three kinds with an empty case. Others are used up unless they are marked invisible or
        // belong to skill 10.
        switch (bullet.typeBull)
        {
            case BulletController.BULLET_MAIN_13_LEFT or BulletController.BULLET_MAIN_13_RIGHT:
                Weapons.Fire13_Sub(bullet.typeBull == BulletController.BULLET_MAIN_13_LEFT, bullet.Transform);
                bullet.Destroy();
                break;
            case BulletController.BULLET_MAIN_11:
                bullet.ReduceDmgMain11();
                BulletController.SpawnImpact("EffHitBull8Skin1", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
                break;
            case BulletController.NIGHT_MARE or BulletController.BULLET_MAIN_9 or BulletController.BULLET_BLADE_13:
                break;
            default:
                if (!bullet.InvisibleBullet && !bullet.isSkill10)
                    bullet.Destroy();
                break;
        }
    }
}
