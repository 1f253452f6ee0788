/*
 * Fits a pooled enemy out for its place in a wave. SetInfo stores the record and has to come
 * first, because StartNew reads the kind, size, shield and delays from it. StartNew then sets the
 * look and first shot, clears the old special attacks, lets the mode choose, rolls the chances and
 * scales the health. As the same object serves many lives, most settings are written both ways, on
 * and off, so that nothing of the last life shows.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What a wave makes of the enemy that it took from the pool: its record, then its look, attacks and health for the mode and level.</summary>
public partial class Enemy
{
    /// <summary>The kind that aims, and neither dives nor fires by itself.</summary>
    internal const int AimingType = 12;

    const int FirstTypeOfTables = 21;
    const float BigSize = 1.8f;

    public SceneObject effectBigEnemy, fxFrozenAtt, fxFire;

    public int pointForDie;
    public int bigEnemy, typeBigEnemy;
    public int waveIndex;
    public int typeAttack;

    // The rolls of the special attacks (-1 is none), and below which value they come.
    public float randomFireSpecial = -1, randomFastAttack = -1, randomTeleAttack = -1, randomFrozenAttack = -1;
    public float maxRandomFire, maxFastAttack, maxTeleAttack, maxFlyAttack;

    /// <summary>
    /// Set by OnEnabled, except for bosses, mini bosses and enemy18, and cleared by the first
    /// DecideFlyAttack.
    /// </summary>
    bool flyAttackUndecided;
    CarriedPrize carried;

    public virtual void SetInfo(int hp, int percentDrop, int dropType, int point, float delayFireStart, float speedBullet, bool isFire,
        bool isFireBomb, bool isLoop, float timeLoop, bool isShield, float timeDelayShield, bool isFrozenAttack, int typeEnemy,
        float randomTimeShot, DropBonusEnemy dropBonusEnemy, bool isDeadZone, int fireRate, int bigEnemy, bool isDropDaily, int v2Behave,
        float delayDisableShield)
    {
        // The parameter hides the member hp, which SetWaveHealth scales later.
        health = hp;
        this.dropType = dropType;
        percentBonus = percentDrop;
        pointForDie = point;
        this.speedBullet = speedBullet;
        this.isFire = isFire;
        this.isFireBomb = isFireBomb;
        this.typeEnemy = typeEnemy;
        this.isLoop = isLoop;
        this.timeLoop = timeLoop;
        this.isShield = isShield;
        this.dropBonusEnemy = dropBonusEnemy;
        delayTimeShield = timeDelayShield;
        this.delayDisableShield = delayDisableShield;
        this.isFrozenAttack = isFrozenAttack;
        delayStartFire = delayFireStart;
        this.fireRate = fireRate;
        this.bigEnemy = bigEnemy;
        dropBonus = true;
        isDropBonusDailyChallenge = isDropDaily;
        // Made only when a prize is first needed, then kept and merely shown or hidden in later
        // lives.
        if (isDropDaily)
            carried ??= CarriedPrize.Of(this);
        carried?.Host.SetActive(isDropDaily);
        if (effectBigEnemy != null)
        {
            effectBigEnemy.SetActive(bigEnemy != 0 || isDropDaily);
            if (bigEnemy != 0)
                typeBigEnemy = Rand.Range(0, 5);
        }
        checkTake = false;
        this.isDeadZone = isDeadZone;
        // A spread of 0.5 gives a shift between -0.5 and 0.5. Zero leaves the field alone, which
        // ForgetLastLife has already cleared.
        if (randomTimeShot != 0)
            this.randomTimeShot = Rand.Range(-randomTimeShot, randomTimeShot);
    }

    /// <param name="timeFlyEnd">How long it flies in; below zero where nobody says.</param>
    public void StartNew(float timeFlyEnd, int color)
    {
        WKDebug.Log(DevId.Quessa, "Enemy StartNew");
        mTransform ??= Transform;
        ShowType();
        ScheduleStartAnim();
        TakePaint();
        if (shootingAllowed)
        {
            // A start delay of 2 and a flight of 1.5 put the first shot at 3.5 seconds. Below
            // zero, timeTillNextShot stays as it was.
            if (timeFlyEnd >= 0)
                timeTillNextShot = delayStartFire + timeFlyEnd;
            curTimeTillNextShot = timeTillNextShot;
        }
        ShowShield(false);
        if (isShield && MayShield)
            StartShieldCycle();
        // The order matters: a reset after the mode's choice would wipe the limits it has set, and
        // a roll before it would find them all zero.
        ResetSpecialAttacks();
        Battle?.Mode.ChooseAttacks(this);
        RollAttacks();
        DecideFlyAttack();
        SetWaveHealth();
        BattleMode.Current.Paint(this);
        WKDebug.Log(DevId.Quessa, $"Enemy maxHP:{hp}");
    }

    void ShowType()
    {
        // Overrides the record, and comes before the return for squids, so it holds for them too.
        if (typeEnemy == AimingType)
            isFire = false;
        if (wrapper != null)
            wrapper.LocalScale = new(bigEnemy != 0 ? BigSize : 1);
        if (squid)
            return;
        // Only kinds 0 to 9 have a row, and only in a battle; -1 sends the rest on to the other
        // branches.
        var row = typeEnemy is >= 0 and < 10 && Battle != null ? Battle.indexSprEnemyPvP[typeEnemy] : -1;
        if (typeEnemy != AimingType && row is >= 0 and <= 9)
            ShowTablePictures(row + 5 * typeEnemy);
        else if (typeEnemy >= FirstTypeOfTables)
            ShowTablePictures(typeEnemy);
        else if (imgChange != null)
            imgChange.ChangeAll(typeEnemy, false);
    }

    void ShowTablePictures(int index)
    {
        sprBody.Picture = sprBodyEnemyType[index];
        sprLeft.Picture = sprRight.Picture = sprWingEnemyType[index];
    }

    void ResetSpecialAttacks()
    {
        checkStayDmg = false;
        maxRandomFire = maxFastAttack = maxTeleAttack = maxFlyAttack = 0;
        randomFireSpecial = randomFastAttack = randomTeleAttack = randomFrozenAttack = -1;
        isFast = isTeleAttack = isCheckReturn = isFlyAttack = false;
        waveIndex = LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;
    }

    void RollAttacks()
    {
        if (maxRandomFire != 0)
        {
            // The roll goes up to 101, so a limit of 30 hits about 30 times in 101, and even 100
            // can miss. A limit of zero means no roll, and the value stays -1.
            randomFireSpecial = Rand.Range(0f, 101f);
            if (randomFireSpecial <= maxRandomFire && fxFire != null)
                fxFire.SetActive(true);
        }
        if (typeEnemy == AimingType)
            return;
        if (maxFastAttack != 0)
        {
            randomFastAttack = Rand.Range(0f, 101f);
            isFast = randomFastAttack <= maxFastAttack;
        }
        // A fast attacker gets no roll here, so one enemy never has both attacks.
        if (maxTeleAttack != 0 && !isFast)
        {
            randomTeleAttack = Rand.Range(0f, 101f);
            isTeleAttack = randomTeleAttack <= maxTeleAttack;
        }
    }

    /// <summary>The level's design picks the enemies that will dive: once a life, after the wave has cleared what the last life had.</summary>
    void DecideFlyAttack()
    {
        // Called by StartNew and by OnFrame, which covers enemies that no wave has started;
        // whichever comes first decides.
        if (!flyAttackUndecided)
            return;
        flyAttackUndecided = false;
        if (isMiniEnemy && imgChange != null)
            imgChange.ChangeAll(typeEnemy, false);
        if (EnemyAttackDesign.instance != null)
            EnemyAttackDesign.instance.CheckActiveFly(Transform, isMiniEnemy, this);
        if (isMiniEnemy)
            StartFlyAttack();
    }

    void SetWaveHealth()
    {
        // The factors multiply: with 1 from the mode, difficulty 2 gives 2, a frozen attack makes
        // it 3, and the titan round 6, so 100 becomes 600.
        var mult = BattleMode.Current.HealthFactor(this);
        mult *= 1 + 0.5f * GameManager.difficultLevelCampaign;
        if (isFrozenAttack)
            mult *= 1.5f;
        if (fxFrozenAtt != null)
            fxFrozenAtt.SetActive(isFrozenAttack);
        if (IsMultiverse(PvpMultiverseModeType.AttackOnTitan))
            mult *= 2;
        // Scales the health it finds, so a second call in the same life would multiply it again.
        // The maximum follows, and the enemy starts full.
        hp *= mult;
        maxHp = hp;
        if (healthBar != null)
            UpdateHealthBar();
        RaiseHealthForMatch();
    }
}
