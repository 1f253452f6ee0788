namespace Torvane;

/// <summary>
/// A pickup that hops out of what dropped it, falls, and flies to the ship once the ship is near or has won. How near is up to the size of its
/// collider. What it gives is given once, a moment after it has arrived.
/// </summary>
public abstract class HomingPickup : Component
{
    const float FallGravity = 0.5f, LowestY = -10, NearEdge = 2.7f;

    public Body rBody;
    public float speed = 5;              // of the hop
    public float attractSpeed = 15;
    public float sqrTakeDistance = 0.04f;

    public Transform mTrans;
    public Vector2 posJump, attractDir;
    public bool isMoveToPlayer, isDone;

    Routine corWaitCollect;

    /// <summary>Seconds from its arrival to what it gives.</summary>
    protected virtual float WaitCollect => 0.01f;

    /// <summary>Near the sides of the field it hops inwards.</summary>
    protected virtual Vector2 HopWay =>
        new(Rand.Range(mTrans.Position.X <= -NearEdge ? 0 : -0.2f, mTrans.Position.X >= NearEdge ? 0 : 0.2f), 0.7f);

    protected static GameManager Battle => GameManager.Instance;

    protected override void OnWake()
    {
        mTrans = Transform;
        rBody ??= Get<Body>();
    }

    protected override void OnEnabled()
    {
        Battle?.droppingBonuses.Add(Host);
        isMoveToPlayer = isDone = false;
        posJump = HopWay;
        rBody.Impulse(posJump * speed);
    }

    protected override void OnDisabled()
    {
        Battle?.droppingBonuses.Remove(Host);
        rBody.Velocity = default;
    }

    protected override void OnPhysicsStep()
    {
        isMoveToPlayer |= GameManager.IsWon;
        rBody.Gravity = isMoveToPlayer ? 0 : FallGravity;
        if (!isMoveToPlayer)
        {
            if (mTrans.Position.Y <= LowestY)
                PoolUtils.Despawn(mTrans, true);
            return;
        }
        if (Player.Instance is not { } ship)
            return;
        var way = ship.Transform.Position - mTrans.Position;
        if (way.LengthSquared() > sqrTakeDistance)
        {
            attractDir = WKUtils.Normalized(way);
            rBody.Velocity += (attractDir * attractSpeed - rBody.Velocity) * Math.Clamp(attractSpeed * Time.Delta, 0, 1);
        }
        else if (!isDone)
        {
            isDone = true;
            WKDebug.Log(DevId.Quessa, "Stone Move Done");
            Halt(corWaitCollect);
            corWaitCollect = Run(Collect());
        }
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag == "Player")
            isMoveToPlayer = true;
    }

    protected abstract void Grant();

    protected static void PlayTaken(float volume)
    {
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN, volume);
        if (Player.Instance != null)
            Player.Instance.SpawEffectTakeBonus();
    }

    IEnumerator<Wait> Collect()
    {
        yield return WaitCollect;
        Grant();
        PoolUtils.Despawn(mTrans, true);
    }
}
