namespace Torvane;

/// <summary>What becomes of the damage that reaches an enemy. A change of health is a delta: below zero it hurts, above it heals.</summary>
public partial class Enemy
{
    const float HurtByBurn = 1.25f, BeamInMultiverse = 1.3f;

    // What it can take.
    public bool enableDamage = true;
    public bool blocksNormalDamage;        // only pure damage gets through
    public float dmgRecvMult = 1;
    public float maxHealthPercPerShot = 1; // the largest share of its health that one hit may take
    public float maxDmgTakenHalfSec;       // the most it loses in half a second; 0 is no limit
    public bool useHalfSecLoop;
    public float relativeDpsResist;        // grows with the strength of the player's ship

    // Its present life.
    public bool hasLaserShield;
    public ThickCloudProtectEnemy thickCloud;
    public bool isBuffPvpMultiverse;
    public float maxHealthPerShot;
    public float dmgTakenInHalfSec;
    public float damageTaken;

    protected float _hpDelta;

    public virtual bool isProtectedByThickCloud => thickCloud != null && thickCloud.IsProtecting(this);

    public float GetDmgRecvMult() =>
        isInvincible ? 0 : isProtectedByThickCloud ? dmgRecvMult * thickCloud.damageReduction : dmgRecvMult;

    /// <summary>Hurts or heals. The caller asks <see cref="CheckDie"/> afterwards.</summary>
    /// <param name="bc">The bullet that did it, if one did.</param>
    public virtual void AddHealth(float delta, DamageType dmgType, BulletController bc = null)
    {
        var hurts = delta < 0;
        if (hurts)
        {
            if (Refuses(dmgType))
                return;
            if (dmgType != DamageType.Final)
            {
                if (!boss && !enemyOld && Battle != null && Battle.mod_Headshot.Check(hp / maxHp))
                {
                    TakeHeadshot();
                    return;
                }
                if (Battle != null)
                    Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnHitEnemy, false, this);
                if (burnedDuration > 0)
                    delta *= HurtByBurn;
                delta = GameManager.ApplyDmgMults(delta, dmgType, this, null, bc);
            }
            delta *= GetDmgRecvMult();
            TakeDamage(Math.Abs(delta), dmgType);
            SoundManager.instance.IsiCountHit();
        }
        if (relativeDpsResist != 0)
            delta /= Player.relativeDpsSingle[ShipIndex] * relativeDpsResist + 1;
        if (maxHealthPercPerShot < 1)
            delta = Math.Max(delta, maxHealthPerShot);
        delta = Math.Max(delta, -hp);
        health = hp + delta;
        if (!canDie && hurts && hp <= 0)
            OnRefillHp();
    }

    /// <summary>Books damage that was taken, and shows it.</summary>
    public virtual void TakeDamage(float damage, DamageType dmgType)
    {
        damageTaken += damage;
        if (damage > 0)
            Flash();
        if (Battle == null)
            return;
        Battle.totalDamageDealt += damage;
        Battle.shipDamage[ShipIndex] += damage;
        if (WKDebug.showEnemyHp && UpdateProfileBehaviour.config.kestruneHp && Battle.hud != null)
            WKCanvasHUD.ShowDamageNumber(VisualTransform.Position, (int)MathF.Ceiling(damage));
        if (ExtraConfig.instance.mdps)
            DPSMeter.Instance.AddDamage(damage);
    }

    /// <summary>Flat damage that no shield and no multiplier touches. Answers the health that is left.</summary>
    public virtual float TakeDame(int damage)
    {
        health = hp - damage;
        if (hp > 0)
            return hp;
        health = 0;
        CheckDie();
        return hp;
    }

    /// <summary>Damage of beams and areas, and of what hurts over time.</summary>
    /// <param name="dmgPercentatePerBoss">What a boss loses of its full health in place of the damage, in percent; 0 is the damage.</param>
    public void TakeDamageByLazer(float dmg, float dmgPercentatePerBoss, DamageType dmgType, float dmgMultBoss)
    {
        if (this is WKBossController && GameplayConfig.instance.mgbctdl == 0)
            return;
        if (hp <= 0 || objShield != null && objShield.Active || !Host.Active)
            return;
        if (eFly != null)
            eFly.TakeDmg();
        if (boss)
        {
            var share = maxHp * dmgPercentatePerBoss / 100;
            dmg = (share == 0 ? dmg : share) * dmgMultBoss;
        }
        var player = Player.Instance;
        if (player != null && player.tempState == TemperatureState.burned && player.isElementalShieldOn && mPlayerController.shieldType == ShieldType.Fire)
            dmg *= Player.TEMP_BURNED_DMGMULT;
        if (dmgType == DamageType.Beam && isBuffPvpMultiverse)
            dmg *= BeamInMultiverse;
        if (player != null)
            ApplyDebuffs(0, player.tempState);
        AddHealthForTurn(dmg, dmgType);
        if (!checkTake)
            TakeDmg();
        ShakeMiniShipOut();
        CheckDie();
    }

    /// <summary>Kills at once, if it can be hurt at all.</summary>
    public void TakeHeadshot()
    {
        if (Battle != null)
            Battle.PlayHeadshotEffect(Transform.Position);
        AddHealth(-(hp + 0.01f), DamageType.Final);
    }

    /// <summary>Damage to the world boss also counts for the player's turn; what the boss refused does not.</summary>
    void AddHealthForTurn(float damage, DamageType dmgType, BulletController bc = null)
    {
        var before = damageTaken;
        AddHealth(-damage, dmgType, bc);
        if (BossWorld && damageTaken > before)
            ItemManager.totalDameInTurn += damage;
    }

    bool Refuses(DamageType dmgType) =>
        !enableDamage || ItemManager.isPause ||
        BattleMode.Current.May(EnemyTrick.Defend) && (hasLaserShield || blocksNormalDamage && dmgType != DamageType.Pure);

    IEnumerator<Wait> CapDamageByHalfSecond()
    {
        while (true)
        {
            dmgTakenInHalfSec = 0;
            yield return 0.5f;
        }
    }
}
