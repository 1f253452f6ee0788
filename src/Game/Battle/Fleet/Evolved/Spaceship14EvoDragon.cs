namespace Torvane;

/// <summary>The ghost of a dragon, which the evolved ship 14 calls: it crosses the field, breathes ahead and drops bombs.</summary>
public sealed class Spaceship14EvoDragon : Component
{
    const float BreathTick = 0.07f;

    public float moveSpeed = 10, lifeTime = 3, bombGapTime = 0.5f, bombRadius = 2.5f;
    public float bombDmgMult = 20, bombDmgBossPerc, bombDmgBossMult = 2;

    protected override void OnWake()
    {
        var config = ShipConfig.instance;
        (bombDmgMult, bombDmgBossPerc, bombDmgBossMult, bombRadius) = (config.s14bombD, config.s14bombBP * 100, config.s14bombBM, config.s14bombRad);
    }

    protected override void OnEnabled()
    {
        Every(BreathTick, BreathTick, () => PlayerController.Instance?.Fire14_Main(-1, Transform));
        Every(bombGapTime, bombGapTime, DropBomb);
        Run(Leave());
        SoundManager.Instance.PlaySoundFx("Drake Cry", 0.7f);
    }

    protected override void OnDisabled() => CancelAll();

    protected override void OnFrame() => Transform.Position += Transform.Up * (moveSpeed * Time.Delta);

    void DropBomb()
    {
        if (!GameManager.IsInsideScreen(Transform.Position) || PlayerController.Instance is not { } gun)
            return;
        var bomb = PoolUtils.Spawn<WKSimpleBombPlayer>("SpectralBomb", Transform.Position);
        (bomb.damage, bomb.radius, bomb.bossHpPerc, bomb.bossDmgMult) = (gun.GetDmg14(-1) * bombDmgMult, bombRadius, bombDmgBossPerc, bombDmgBossMult);
    }

    IEnumerator<Wait> Leave()
    {
        yield return lifeTime;
        PoolUtils.Despawn(Transform, false);
    }
}

/// <summary>A head of light that fires beside the evolved ship 14.</summary>
public sealed class Spaceship14EvoTurret : Component
{
    public Spaceship14 ship;
    public QorBaseShot shot;

    public void Attack()
    {
        if (PlayerController.Instance is not { GetShootBanned: false } gun)
            return;
        shot.damage = gun.GetDmg14(-1);
        shot.Shot();
    }
}

/// <summary>A scale that a wing of ship 14 has thrown: what it hits charges the breath.</summary>
public sealed class Spaceship14SpinSlash : Component
{
    public Spaceship14Side owner;

    public void Throw(Spaceship14Side owner)
    {
        this.owner = owner;
        Get<BulletController>().onHitTarget += OnHit;
    }

    void OnHit() => owner.OnShieldHit(null);
}
