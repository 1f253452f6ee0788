namespace Torvane;

/// <summary>
/// A bullet of the enemies: what it breaks on, what touching it does to the ship, and where it ends. The single ones fly by themselves;
/// those of the pattern kit have speed 0, for their <see cref="QorBullet"/> moves them.
/// </summary>
public class EBull : Component, IDealDamageable
{
    /// <summary>Half the size of the field that bullets may fly in. It is far larger than the screen.</summary>
    public const float limitY = 14, limitX = 8;

    const float ExtraAbove = 2;
    const float FlashAbove = 0.5f;
    const string Flash = "EffHitBull8";

    public float speed;
    public float damage;
    public bool canPierceShield, canIgnoreDestroyers;

    // What it does to the ship in place of a hit, and for how many seconds.
    public bool isFrozenBull, isFearBull, isDisorientedBull, isJamBull, isDisruptBull, isStunBull, isPoisonBull;
    public float fearDur, disorientedDur, jamDur, disruptDur, stunDur, PoisonAmmount;

    // What it brings in place of a hit.
    public bool isGainShieldBull, isHeartBull, isSupHeartBull;

    // Its end.
    public float disableDelay;                    // lingers, and touches nobody any more
    public float floorDestroyDelay;
    public float vertDesOffset, horiDesOffset;    // how much further it may fly
    public Collider col;

    public Enemy fireEnemy;
    public QorBaseShot sourceShot;
    public Transform visualContainer;
    public Transform mTransform;

    bool isLingering;

    public Enemy Source => fireEnemy;

    public Transform SourceTransform => mTransform;

    public SceneObject SourceObject => Host;

    bool IsGift => isGainShieldBull || isHeartBull || isSupHeartBull;

    /// <summary>Small enough for the ship to dodge it.</summary>
    public static bool IsSmall(Collider collider)
    {
        var limit = ShipConfig.instance.evaMaxSize;
        var size = collider.Bounds.Size;
        return limit <= 0 || limit >= (size.X + size.Y) / 2;
    }

    protected override void OnWake() => mTransform = Transform;

    protected override void OnEnabled()
    {
        // It may have been taken back while it lingered.
        isLingering = false;
        if (col != null)
            col.On = true;
    }

    protected override void OnFrame()
    {
        if (speed != 0)
            mTransform.Position -= mTransform.Up * (speed * Time.Delta);
        var (x, y) = (mTransform.Position.X, mTransform.Position.Y);
        if (MathF.Abs(x) >= limitX + horiDesOffset || y <= -limitY - vertDesOffset || y >= limitY + vertDesOffset + ExtraAbove)
            HitFlore();
    }

    protected override void OnContactEnter(Collider other)
    {
        switch (other.Host.Tag)
        {
            case "Player":
                HitShip();
                break;
            case "BombDrone9Explose" or "destroyall":
                HitFlore();
                break;
            case "flore":
                if (floorDestroyDelay != 0)
                    Run(DelayFloorDestroy(floorDestroyDelay));
                else
                    HitFlore();
                break;
            case "shield":
                HitShield(other.Host);
                break;
            case "protect10":
                HitGuardBall(other);
                break;
            case "bull":
                HitShot(other.Get<BulletController>());
                break;
        }
    }

    /// <summary>Ends it, at once or after it has lingered.</summary>
    public void HitFlore()
    {
        if (disableDelay <= 0)
        {
            Leave();
            return;
        }
        if (isLingering)
            return; // it is beyond the field in each frame, also while the battle pauses
        isLingering = true;
        if (col == null)
            col = Get<Collider>();
        if (col != null)
            col.On = false;
        Run(LeaveLater());
    }

    public void Despawn() => HitFlore();

    /// <summary>A weapon that wipes bullets away has caught it.</summary>
    public void DestroyByDestroyer()
    {
        var at = mTransform.Position;
        HitFlore();
        ShowFlash(at + new Vector2(0, FlashAbove));
    }

    /// <summary>Wipes away all that can be.</summary>
    public static void DestroyAll()
    {
        foreach (var bullet in Scenes.FindAll<EBull>())
            if (!bullet.canIgnoreDestroyers)
                bullet.DestroyByDestroyer();
    }

    static void ShowFlash(Vector2 at)
    {
        if (GameManager.hasInstance)
            GameManager.Instance.PlayOneShotExplosion(Flash, at, false, 1);
    }

    void HitShip()
    {
        var player = Player.Instance;
        var ship = PlayerController.Instance;
        if (player == null || !player.isEvading)
            HitFlore();
        if (player == null || ship == null)
            return;
        if (isFrozenBull)
            player.BeFrozenMove();
        Lay(isFearBull, PlayerDebuff.Fear, fearDur);
        Lay(isDisorientedBull, PlayerDebuff.Disoriented, disorientedDur);
        Lay(isJamBull, PlayerDebuff.Jammed, jamDur);
        Lay(isDisruptBull, PlayerDebuff.Disrupted, disruptDur);
        Lay(isStunBull, PlayerDebuff.Stun, stunDur);
        Lay(isPoisonBull, PlayerDebuff.Corroded, PoisonAmmount);

        void Lay(bool isOn, PlayerDebuff debuff, float seconds)
        {
            if (isOn)
                ship.ApplyDebuff(debuff, seconds, null, true);
        }
    }

    void HitShield(SceneObject shield)
    {
        var at = mTransform.Position;
        if (!canPierceShield)
            HitFlore();
        ShowFlash(shield.Name == "blocker_noOffset" ? at : at + new Vector2(0, FlashAbove));
    }

    /// <summary>The balls around ship 10 stop what is small, and may be used up by it.</summary>
    void HitGuardBall(Collider ball)
    {
        if (ShipConfig.instance.s10BBB <= 0 || !IsSmall(ball))
            return;
        HitShield(ball.Host);
        if (ShipConfig.instance.s10BBBO < 1)
            return;
        ball.Host.SetActive(false);
        if (Player.Instance is not { ship10Controller: { } balls })
            return;
        balls.countBall--;
        balls.CheckBallState();
    }

    void HitShot(BulletController shot)
    {
        if (shot == null)
            return;
        if (!canIgnoreDestroyers && (shot.canDestroyEBulls || shot.IsNightmare))
            DestroyByDestroyer();
        else if (!IsGift && (shot.IsSkillBall || shot.typeBull is BulletController.BULLET_ROCKET_11 or BulletController.BULLET_BLADE_13))
            HitFlore();
    }

    void Leave()
    {
        // The kit's pool takes back what is hidden.
        if (speed != 0 || Get<RaduvizoZEnemyBullet>() != null)
            PoolUtils.Despawn(mTransform, false);
        else
            Host.SetActive(false);
    }

    IEnumerator<Wait> LeaveLater()
    {
        yield return disableDelay;
        Leave();
    }

    IEnumerator<Wait> DelayFloorDestroy(float delay)
    {
        yield return delay;
        HitFlore();
    }
}
