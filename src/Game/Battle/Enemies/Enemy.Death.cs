/*
 * Carries an enemy from its last loss of health to the removal of its object, with the rewards,
 * effects and counts that belong to it. CheckDie is the gate: it refuses a living or undying
 * enemy, raises the kill count, lets the drops fall, shows the burst and calls Die. Die tells the
 * listeners and then chooses by boss between BossDes and Des. Drops, burst and death shot read the
 * enemy's place, so they come before it is despawned or destroyed. The shared counters of
 * SpawnEnemy and the lists of GameManager are brought down here too, and flags such as isBossDes
 * and addedToAliveEnemies keep that from happening twice.
 */
namespace Torvane;

/// <summary>
/// The end of a life. A kill goes through <see cref="CheckDie"/>, <see cref="Die"/> and then <see cref="Des"/> or, for a boss,
/// <see cref="BossDes"/>; <see cref="Des"/> alone removes an enemy that nobody killed.
/// </summary>
public partial class Enemy
{
    /// <summary>
    /// BomberType is compared with typeEnemy and brings a further burst and gold in
    /// PlayDeathEffects.
    /// </summary>
    const int BomberType = 11, ZarozedExp = 10;
    const int CoinsOfBig = 12, CoinsOfBoss = 40;
    const float DeathShotDistance = 3, FreezeOfFrozen = 3;

    public Action onKilled;
    public bool isReSpawn;                 // comes back once, as two

    // What becomes of its object.
    public bool despawnOnDes = true, destOnDes, disableOnly, dontDestroy;
    /// <summary>
    /// When set, it goes before the flags above: LeaveScene then only calls HitFlore on it and
    /// neither despawns, hides nor destroys the object.
    /// </summary>
    public EBull selfBull;                 // the bullet that it is

    // How it goes.
    public Template[] psPlayOnDesPrefabs = [];
    /// <summary>
    /// Filled from psPlayOnDesPrefabs by MakeDeathEffects, but only when empty, so effects assigned
    /// here beforehand take the place of the templates.
    /// </summary>
    public Particles[] psPlayOnDes = [];
    /// <summary>
    /// False leaves out the whole of Explode, and with it the extra blast and camera shake of a big
    /// enemy; the death sound still plays.
    /// </summary>
    public bool useDefaultExplosion = true;
    public Template specialExplosionPrefab;
    public Transform specialExplosionPos;
    public Sound[] specialExplosionAudio = [];
    public bool canShakeCamOnDead = true;
    /// <summary>
    /// An empty list switches StopCorOnDes off. With an entry in it, the routines of all components
    /// below the host are halted, not just those listed; the entries themselves matter only for the
    /// tweens.
    /// </summary>
    public SceneObject[] stopCorOnDes = [];
    public bool stopCorOnDesWTwns;
    public WKElementalTrail elemTrail;
    public ElementType elemDBombType;

    /// <summary>
    /// The wait started by QueueDes, kept so that a second call can halt it.
    /// </summary>
    protected Routine corDes;

    /// <summary>
    /// Set by the first BossDes, so that a later call neither pays the reward nor lowers the wave
    /// count again.
    /// </summary>
    public bool isBossDes;
    public float distanceToPlayer;

    /// <summary>
    /// Goes through CheckDie rather than straight to Die, so canDie, the kill count and the drops
    /// have their say here too.
    /// </summary>
    public void Kill()
    {
        health = 0;
        CheckDie();
    }

    /// <summary>Asked after everything that may have taken its last health.</summary>
    public virtual void CheckDie()
    {
        // Stands before the test of hp, so a tutorial boss can leave its ship while it lives on.
        // The method clears its own flag, which keeps later checks from dropping a second one.
        DropTutorialShip();
        if (hp > 0)
            return;
        if (!canDie)
        {
            // An enemy that may not die is filled up again and leaves before anything is counted
            // or dropped.
            hp = maxHp;
            return;
        }
        if (!isSentFromOpp && UIGameplay.instance != null)
            UIGameplay.instance.AddHexEXP(ZarozedExp);
        // Raised before the drops, because DropTutorialPower and DropOfKill compare this count
        // with spawBonusIndex. Raised after them, the scheduled power-ups would come one kill
        // late.
        ItemManager.enemyDeathCount++;
        if (GameContext.Instance.isTutorial)
            DropTutorialPower();
        else if (!BattleMode.Current.HasDrops)
        {
            // A mode without drops also goes without LeaveMore, the score and the boosters; only
            // the burst and the removal remain.
            ShowDeath();
            Die();
            return;
        }
        else
            DropOfKill();
        BattleMode.Current.LeaveMore(this);
        Score.Count(pointForDie);
        ShowDeath();
        // Comes after DropOfKill, which may have forced a pickup: isForceDropBonus then moves a
        // booster further up and holds back the chance drop.
        DropBoosterOrBonus();
        Die();
    }

    public virtual void Die()
    {
        // Raised while the enemy still stands in the scene, so a listener can read its place and
        // state.
        onKilled?.Invoke();
        if (Battle != null)
            Battle.totalEnemiesKilled++;
        if (ItemInGamePlay.instanceExists && mPlayerController != null && mPlayerController.bombType == BombType.Dragonfire)
            ItemInGamePlay.Instance.dragonfireBomb.AddEnergy(enemyType);
        if (specialExplosionPrefab != null)
        {
            // The fallback is stored in the field, so later deaths of this instance use its own
            // transform as well.
            if (specialExplosionPos == null)
                specialExplosionPos = Transform;
            PoolUtils.Spawn(specialExplosionPrefab, specialExplosionPos.Position);
        }
        BattleMode.Current.OnKill(this);
        // The flag boss picks the way of removal, while isBoss, asked in BossDes, decides on the
        // reward. An enemy with boss alone goes the boss way without gold or medals.
        if (boss)
            BossDes();
        else
            Des();
    }

    public virtual void BossDes()
    {
        // Comes first, so nothing below can run twice for one boss.
        if (isBossDes)
            return;
        isBossDes = true;
        if (canShakeCamOnDead)
        {
            if (CameraFollow.Instance != null)
                CameraFollow.Instance.ShakeCamera();
            UIRewardAll.Vibrate(2);
        }
        if (isBoss)
            RewardBossKill();
        ObjBossDes(false, 0);
        // This way does not pass through ActualDes, so the place in the wave is given up here. A
        // boss removed by Des gives it up in ActualDes instead.
        if (BattleMode.Current.CountsBosses)
            SpawnEnemy.count--;
    }

    /// <summary>
    /// With no parentDes, the enemy's own parent is hidden or destroyed, at once or after the
    /// delay. With one, parentDes is hidden or destroyed at once and the delay has no effect. For
    /// example, disableOnly true with a delay of 2 hides a boss without parentDes now and calls
    /// InstantDestroy after the wait.
    /// </summary>
    public virtual void ObjBossDes(bool disableOnly, float destroyDelay)
    {
        if (bossCon != null)
            bossCon.Host.Destroy();
        // The parameter hides the field of the same name; either of them is enough to hide instead
        // of destroy.
        var hide = disableOnly || this.disableOnly;
        if (parentDes == null)
        {
            if (hide)
                (Transform.Parent ?? VisualTransform).Host.SetActive(false);
            // ItemManager runs the wait, not the enemy, whose object may just have been switched
            // off above.
            if (destroyDelay > 0)
                ItemManager.Instance.Run(DelayDestroy(destroyDelay));
            else if (!hide)
                InstantDestroy();
        }
        else if (hide)
            parentDes.SetActive(false);
        else
        {
            // The health display is destroyed through its own parent, and only when parentDes is
            // destroyed, not when it is hidden.
            if (hpBoss != null && hpBoss.Transform.Parent != null)
                hpBoss.Transform.Parent.Host.Destroy();
            parentDes.Destroy();
        }
        if (!isSentFromOpp && Battle != null)
            Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnBossKill);
    }

    public void DebugObjBossDes() => ObjBossDes(false, 0);

    /// <summary>Removes it, killed or not.</summary>
    public virtual void Des()
    {
        // Has to come before ActualDes, as halting afterwards could also stop a death shot that
        // has just begun.
        StopCorOnDes();
        ActualDes();
    }

    /// <summary>Leaves the removal to the battle, which takes one enemy a frame: a crowd that goes together goes one by one.</summary>
    public void QueueDes()
    {
        // Halting the earlier wait keeps one enemy from waiting for the slot twice.
        Halt(corDes);
        corDes = Run(CorDes());
    }

    /// <summary>The last of an enemy that is no boss.</summary>
    public virtual void ActualDes()
    {
        WKDebug.Log(DevId.Sibrel, "Enemy Des " + Host.Name);
        // Die sends a boss to BossDes, so one that arrives here was removed by Des or the queue.
        // It gives up its place in the wave where bosses count, and its object is left as it is.
        if (boss)
        {
            if (BattleMode.Current.CountsBosses)
                LeaveWave();
            return;
        }
        // Must run before LeaveScene, because the effects are taken out of the enemy's hierarchy
        // here and would otherwise vanish with it.
        PlayDeathEffects();
        UndoAttacks();
        if (!GameContext.Instance.isTutorial)
            CountKill();
        if (enemyOld)
        {
            DropGold(Rand.Range(1, 3));
            if (Battle != null)
                Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnMiniBossKill);
            // With dontDestroy set, an old enemy gets its gold and then goes on along the common
            // way below.
            if (!dontDestroy)
            {
                // The copies are taken from this host, so the split has to come before Destroy.
                if (isReSpawn)
                    SplitInTwo();
                Host.Destroy();
                return;
            }
        }
        CancelAll();
        SetShielProtecedEne(false); // also one that was pale
        isShield = false;
        if (fxFire != null)
            fxFire.SetActive(false);
        // Needs the enemy's position and its fireSpecial, hence before LeaveScene; and it follows
        // CancelAll, which clears what was still planned.
        FireDeathShot();
        RemoveFromAlivePool();
        LeaveScene();
        LeaveWave();
    }

    public void StopCorOnDes()
    {
        if (stopCorOnDes.Length == 0)
            return;
        // Inactive children are included, so a routine on a hidden part is halted as well.
        foreach (var component in Host.AllInChildren<Component>(inactive: true))
            component.HaltAll();
        if (!stopCorOnDesWTwns)
            return;
        foreach (var listed in stopCorOnDes)
        {
            Tweens.Stop(listed);
            Tweens.Stop(listed.Transform);
        }
    }

    public void RemoveFromAlivePool()
    {
        // addedToAliveEnemies is cleared below, so a second call changes nothing in the lists.
        if (excludeAliveEnemies || !addedToAliveEnemies)
            return;
        GameManager.aliveEnemies.Remove(this);
        // A boss stands in both lists and has to leave both.
        if (boss)
            GameManager.aliveBosses.Remove(this);
        addedToAliveEnemies = false;
    }

    public void InstantDestroy()
    {
        // Asks the field and not the parameter of ObjBossDes, so an enemy marked disableOnly
        // survives even a delayed destruction. The parent goes too where there is one.
        if (!disableOnly)
            (Transform.Parent ?? Transform).Host.Destroy();
    }

    public virtual void SpaceshipExplode()
    {
        if (spaceShip == null || isPulled)
            return;
        // A module that is not itself the controller stays silent when the boss above it has been
        // pulled, just as a pulled enemy does.
        if (mWKBaseModule != null && mWKBossController == null && InParents<WKBossController>() is { isPulled: true })
            return;
        spaceShip.Explosion();
    }

    /// <summary>Whether the match is too young for enemies that burst into bullets.</summary>
    public bool IsExplosionDisable() => !BattleMode.Current.May(EnemyTrick.Burst);

    public void ClearElemTrail()
    {
        if (elemTrail != null)
            elemTrail.Clear();
    }

    static void CountKill()
    {
        AchivermentManager.coutChickenKill++;
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_KESTRUNE, 1);
    }

    void MakeDeathEffects()
    {
        // The array keeps the instances even after PlayDeathEffects has detached them, so calling
        // this again makes no second set.
        if (psPlayOnDes.Length == 0)
            psPlayOnDes = Array.ConvertAll(psPlayOnDesPrefabs, template => template.Make<Particles>(parent: Transform));
    }

    static readonly Sound[] deaths = [GAMESTATE.SOUND_ENEMY_DIE, "Enemy_Die 2", "Enemy_Die 3"];

    /// <summary>The burst and its sound.</summary>
    void ShowDeath()
    {
        if (boss || enemyOld)
            SpaceshipExplode();
        else if (useDefaultExplosion)
            Explode();
        // Asks isBoss first and bigEnemy second: 40 for a boss, 12 for a big enemy, otherwise 1.
        // An enemy with boss but not isBoss, and with bigEnemy 0, passes 1.
        Spoils.Drop(VisualTransform.Position, isBoss ? CoinsOfBoss : bigEnemy != 0 ? CoinsOfBig : 1);
        if (specialExplosionAudio.Length > 0)
            SoundManager.instance.PlaySoundFx(specialExplosionAudio);
        else
            SoundManager.instance.PlaySoundFx(deaths, 1, 0.02f);
    }

    void Explode()
    {
        // The pattern fails when there is no battle and also when the mode names no explosion;
        // both cases fall back to the common impact.
        if (Battle is { Mode.Explosion: { } explosion })
            Battle.PlayOneShotExplosion(explosion, VisualTransform.Position, false);
        else
            BulletController.SpawnImpact("Explosion", VisualTransform.Position, 0, ImpactType.DeadExplosion, true, 1);
        if (bigEnemy != 0 && Battle != null)
            ExplodeBig();
    }

    void ExplodeBig()
    {
        // Battle is used without a test here, so the caller has to make sure of it, as Explode
        // does.
        Battle.PlayOneShotExplosion("ExplosionBig", VisualTransform.Position, false, BigSize);
        SoundManager.instance.PlaySoundFx("Explosion 1", 0.8f);
        if (CameraFollow.Instance != null)
            CameraFollow.Instance.ShakeCamera(invulnerable: false, duration: 0.35f, strength: 0.16f);
    }

    void RewardBossKill()
    {
        Log.Info($"------- BOSS DES ------- {Host.Name}");
        WKDebug.Log(DevId.Quessa, "BOSS DES");
        SpawnGoldDrop();
        AchivermentManager.timesKillboss++;
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, 1);
        // Gold and counts come before this test and need no battle from here; crystal and medals,
        // below, do.
        if (Battle == null)
            return;
        Battle.Mode.OnBossKill(this);
        if (isDropCrystal)
            Battle.DropCrystal();
        PayMedals();
    }

    /// <summary>Each boss pays its medals once.</summary>
    void PayMedals()
    {
        // A bossCurrent of 0 pays nothing, and cacheBoss holds the last one paid. With bossCurrent
        // 7 and cacheBoss 3 the medals are paid and cacheBoss becomes 7, so a second call for 7
        // returns here.
        if (!ItemManager.CheckMiniEvent(MiniEvent.BOSS_HUNTER) || Battle.bossCurrent == 0 || Battle.bossCurrent == Battle.cacheBoss)
            return;
        Battle.Mode.PayMedals(Battle, ItemManager.GetMedalByBoss(Battle.bossCurrent, Battle.bossDifficult));
        Battle.cacheBoss = Battle.bossCurrent;
    }

    void PlayDeathEffects()
    {
        foreach (var effect in psPlayOnDes)
            if (effect != null)
            {
                // It is seen when the enemy is back in the pool already.
                effect.Transform.SetParent(null);
                effect.Transform.Position = VisualTransform.Position;
                effect.Play();
            }
        if (bull6_injExp && mPlayerController != null)
            mPlayerController.Bull6_InjectedExplode(Transform.Position, enemyOld);
        // The pool name ends in the name of the enum member, so renaming a member of ElementType
        // breaks the lookup.
        if (elemDBombType != ElementType.None)
            PoolUtils.Spawn<WKEffectOneShot>($"ElemDBomb_{elemDBombType}", VisualTransform.Position)?.Play();
        // Only bombers get past this point, so an effect for other enemies belongs above it.
        if (typeEnemy != BomberType)
            return;
        BulletController.SpawnImpact("FxEnemyBombDestroy", VisualTransform.Position, 0, ImpactType.BulletImpact, false, 1);
        DropGold(Rand.Range(1, 5));
    }

    /// <summary>Puts back what an attack in progress has moved or switched.</summary>
    void UndoAttacks()
    {
        // An attack may have moved posReturn out of the enemy; it is hung back at the local origin
        // so that a pooled enemy starts whole.
        if (posReturn != null && (isFast || isTeleAttack || isFlyAttack))
        {
            posReturn.SetParent(Transform);
            posReturn.LocalPosition = default;
        }
        if (isTeleAttack)
        {
            if (childrenTrans != null)
                childrenTrans.LocalScale = Vector2.One;
            boxCollider.On = true;
        }
        if (isFlyAttack && flyWeapon != null)
            flyWeapon.Host.SetActive(false);
        isFlyAttack = false;
        // An enemy that dies in its freezing attack still freezes the player's weapon for 3,
        // unless the player is frozen already or flies Ship9 with evolve time left.
        if (isFrozenAttack && mPlayerController != null && !mPlayerController.isFrozen && !(ShipIndex == Ship9 && Player.Instance.evolve_currentActiveTime > 0))
        {
            if (fxFrozenAtt != null)
                fxFrozenAtt.SetActive(false);
            mPlayerController.FreezeWeapon(FreezeOfFrozen);
        }
        Halt(waitFastAttackCouroutine);
        Halt(waitTeleCouroutine);
    }

    void SplitInTwo()
    {
        for (var i = 0; i < 2; i++)
        {
            var copy = Host.Copy();
            copy.Transform.Position = new Vector2(Transform.Position.X, VisualTransform.Position.Y)
                + new Vector2(Rand.Range(-0.5f, 0.5f), Rand.Range(-0.5f, 0.5f));
            var enemy = copy.GetEnemy(false);
            // Cleared on the copies, otherwise each would split again at its own death.
            enemy.isReSpawn = false;
            // The copy is taken from an enemy at its end, so its health has to be filled up.
            enemy.SetHp(maxHp);
        }
    }

    /// <summary>It may fire its special pattern as it goes, unless the ship is too near to get away.</summary>
    void FireDeathShot()
    {
        // A positive percentage from the mode replaces both the limit and the roll, so even an
        // enemy whose randomFireSpecial was -1 gets a chance. With 30, a roll of 25 fires and one
        // of 60 does not.
        if (BattleMode.Current.HiddenBursts is > 0 and var percent)
            (maxRandomFire, randomFireSpecial) = (percent, Rand.Range(0f, 101f));
        if (randomFireSpecial == -1 || randomFireSpecial > maxRandomFire || fireSpecial == null || mPlayerController == null)
            return;
        distanceToPlayer = Vector2.Distance(VisualTransform.Position, mPlayerController.Transform.Position);
        if (distanceToPlayer > DeathShotDistance && !IsExplosionDisable())
            fireSpecial.StartShotRoutine();
    }

    /// <summary>
    /// The first case that fits wins: its bullet, the pool, hiding, destruction. With none of them
    /// set, the object stays where it is.
    /// </summary>
    void LeaveScene()
    {
        if (selfBull != null)
            selfBull.HitFlore();
        else if (despawnOnDes)
            PoolUtils.Despawn(Transform, true);
        else if (destOnDes && disableOnly)
            Host.SetActive(false);
        else if (destOnDes)
            Host.Destroy();
    }

    /// <summary>Its wave waits for it no longer.</summary>
    public void LeaveWave()
    {
        if (isLucky || isNotInWave || isMiniWave)
            return;
        // Additional waves are counted apart, so the wrong counter would let one wave end early
        // and leave the other waiting.
        if (IsAdditionalWave)
            SpawnEnemy.additionalCount--;
        else
            SpawnEnemy.count--;
    }

    IEnumerator<Wait> CorDes()
    {
        // Waits while another enemy holds the slot. Without a battle the pattern fails at once and
        // the enemy removes itself below.
        while (Battle is { queuedDesEnemy: not null })
            yield return Wait.Frame;
        if (Battle == null)
            ActualDes();
        else
            Battle.queuedDesEnemy = this;
    }

    IEnumerator<Wait> DelayDestroy(float delay)
    {
        yield return delay;
        // The enemy may have been destroyed in some other way during the wait.
        if (this != null)
            InstantDestroy();
    }
}
