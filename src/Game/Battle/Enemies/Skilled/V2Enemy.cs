namespace Torvane;

/// <summary>An enemy with one behaviour more, which its wave's record names. Some act by a clock, some when it dies.</summary>
public partial class V2Enemy : Enemy
{
    public enum TYPE { NONE = -1, FIRE_PILAR, TERRORIST, WRAITH, SHIELDER, REINFORCEMENT, FEAR, POISON_BULL, ELECTRIC_BARRIER }

    const string PLAYER_LAYER = "Player", PLAYER_BULLET_LAYER = "PlayerBullet", ENE_LAYER = "Enemy";

    /// <summary>Before it dies.</summary>
    public event Action OnDie;

    // What it finds around it. The hazards that it leaves search with these, too.
    public readonly TargetDetection<Player> playerDetection = new([PLAYER_LAYER], null, 2);
    public readonly TargetDetection<BulletController> bulletDetection = new([PLAYER_BULLET_LAYER], null, 15);
    public readonly TargetDetection<Enemy> enemyDetection = new([ENE_LAYER], null, 50);

    public Particles firePilar, terroristVfx, fearExplosion, fearEnemyAura, slashVfx, reinforceAura, darkAura, poisonAura, electricAura, darkExplosion;

    /// <summary>Lies where it will burst.</summary>
    public SceneObject diveMark;

    /// <summary>Shows how far its next scream will carry.</summary>
    public SceneObject fearReach;

    public FirePillarSO firePillarSO;
    public TerroristAttackSO terroristSO;
    public WraithSO wraithSO;
    public ShielderSO shielderSO;
    public ReinforcementSO reinforcementSO;
    public FearSO fearSO;
    public ElectricBarrierSO barrierAttackSO;

    TYPE type = TYPE.NONE;
    BaseAttack attack;

    /// <summary>Setting it ends the behaviour of the last life.</summary>
    public TYPE Type
    {
        get => type;
        set
        {
            attack?.End();
            type = value;
            attack = value switch
            {
                TYPE.FIRE_PILAR when MayLeaveHazards => new FirePilarAttack(this),
                TYPE.TERRORIST => new TerroristAttack(this),
                TYPE.WRAITH => new WraithAttack(this),
                TYPE.SHIELDER => new ShielderAttack(this),
                TYPE.REINFORCEMENT => new ReinforcementAttack(this),
                TYPE.FEAR => new FearAttack(this),
                TYPE.POISON_BULL => new PoisonBullAttack(this),
                TYPE.ELECTRIC_BARRIER => new ElectricBarrierAttack(this),
                _ => null,
            };
        }
    }

    static bool MayLeaveHazards => BattleMode.Current.May(EnemyTrick.LeaveHazards);

    public override void SetInfo(int hp, int percentDrop, int dropType, int point, float delayFireStart, float speedBullet, bool isFire,
        bool isFireBomb, bool isLoop, float timeLoop, bool isShield, float timeDelayShield, bool isFrozenAttack, int typeEnemy,
        float randomTimeShot, DropBonusEnemy dropBonusEnemy, bool isDeadZone, int fireRate, int bigEnemy, bool isDropDaily, int v2Behave,
        float delayDisableShield)
    {
        base.SetInfo(hp, percentDrop, dropType, point, delayFireStart, speedBullet, isFire, isFireBomb, isLoop, timeLoop, isShield, timeDelayShield,
            isFrozenAttack, typeEnemy, randomTimeShot, dropBonusEnemy, isDeadZone, fireRate, bigEnemy, isDropDaily, v2Behave, delayDisableShield);
        Type = (TYPE)v2Behave;
    }

    public override void Die()
    {
        OnDie?.Invoke();
        base.Die();
    }

    /// <summary>Gone without dying, it must not go on from the pool.</summary>
    protected override void OnDisabled()
    {
        attack?.End();
        attack = null;
        base.OnDisabled();
    }
}
