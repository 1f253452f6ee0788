namespace Torvane;

/// <summary>How a shot flies: by its body, by its own steps, or after a target.</summary>
public partial class BulletController
{
    const float EndOfFieldX = 5, BelowField = 1, StraightShare = 0.5f;
    const int FirstShip10Ball = 50, LastShip10Ball = 54;

    /// <summary>False: it moves itself and looks for what it touches in each physics step.</summary>
    public bool useVelocity = true;

    /// <summary>Seeks the nearest target when it was given none.</summary>
    public bool alwaysSeekTarget;
    public float nonVelSpeed;
    public int maskCheck = Layers.Mask(Layers.Enemy);

    readonly List<Hit> checkHitHits = [];
    float x, y;
    float randomY10;           // where a ball of ship 10 bursts by itself
    bool isMoving;

    // Homing
    bool isHoming;
    Transform target;
    float turnRate;
    Vector2 dirOffset;

    Vector2 Up => mTransform.Up;

    bool HasTarget => target != null && target.Host.Active;

    /// <summary>Sets it going once, for shots that wait for it.</summary>
    public void Move()
    {
        if (isMoving)
            return;
        isMoving = true;
        if (useVelocity)
            SetVelocity();
        else
            nonVelSpeed = StraightShare * speed;
    }

    public void SetVelocity()
    {
        if (useVelocity && mRigidbody2D != null)
            mRigidbody2D.Velocity = Up * (speed * StraightShare);
    }

    public void Stop()
    {
        if (useVelocity && mRigidbody2D != null)
            mRigidbody2D.Velocity = default;
    }

    /// <summary>Turns towards a target from now on, so many degrees in a sixtieth of a second at most.</summary>
    public void MoveDir(Transform dir, float dirMaxDelta, float offsetRadius)
    {
        isHoming = true;
        target = dir;
        turnRate = dirMaxDelta;
        dirOffset = offsetRadius == 0 ? default : WKUtils.GetRandomPointOnCircle(default, offsetRadius * MathF.Sqrt(Rand.Value));
        Steer();
    }

    /// <summary>What stands one unit to the right of its way, or nothing.</summary>
    public Transform getDirRight() => FirstBeside(1);

    public Transform getDirLeft() => FirstBeside(-1);

    protected override void OnFrame()
    {
        if (isHoming && !isDesing)
            Steer();
    }

    protected override void OnPhysicsStep()
    {
        var at = mTransform.Position;
        (x, y) = (at.X, at.Y);
        if (typeBull is >= FirstShip10Ball and <= LastShip10Ball && y >= randomY10)
            Destroy();
        if (destroyOffScreen && (y <= -BelowField - ItemManager.sizeYCamera || y >= ItemManager.sizeYCamera + topDestroyOffset || MathF.Abs(x) >= EndOfFieldX))
            Destroy2(true);
        if (useVelocity || !Running || isDesing)
            return;
        mTransform.Position += Up * (nonVelSpeed * Time.Delta);
        CheckHit();
    }

    /// <summary>What a self-moved shot touches.</summary>
    public void CheckHit()
    {
        Physics.OverlapCircle(mTransform.Position, baseBox?.Size.X ?? 0, maskCheck, checkHitHits);
        for (var i = 0; i < checkHitHits.Count; i++)
        {
            var touched = checkHitHits[i].Collider;
            // An enemy's collider may hang below it.
            (touched.GetEnemy(true)?.Host ?? touched.Host).Tell("OnGetHit", Host);
            OnGetHit(touched.Host, touched);
            _OnContact?.Invoke(touched, this);
        }
    }

    void SetOff(Transform dir, float dirMaxDelta, float offsetRadius, float straight = StraightShare)
    {
        if (mRigidbody2D != null)
            mRigidbody2D.Gravity = 0;
        if (dir != null || alwaysSeekTarget)
            MoveDir(dir, dirMaxDelta, offsetRadius);
        else if (useVelocity)
            Fly(straight, 0);
        else
            nonVelSpeed = straight * speed;
    }

    void Fly(float share, float gravity)
    {
        mRigidbody2D.Gravity = gravity;
        mRigidbody2D.Velocity = Up * (speed * share);
    }

    void Steer()
    {
        const float BackToStraight = 5;
        if (!HasTarget && PlayerController.Instance != null)
            target = PlayerController.Instance.FindNearestTarget(0, 7.2f, false, mTransform, -7.2f);
        var hasTarget = HasTarget;
        var aim = hasTarget ? WKUtils.Get2DRotationToward(GameManager.MiddleOf(target) + dirOffset, mTransform.Position) : 0;
        var turn = WKUtils.ShortWay(aim - mTransform.Rotation);
        var most = turnRate * 60 * Time.Delta;
        mTransform.Rotation += hasTarget ? Math.Clamp(turn, -most, most) : turn * Math.Clamp(BackToStraight * Time.Delta, 0, 1);

        var rate = alwaysSeekTarget && hasTarget ? 2 : 1;
        if (useVelocity)
            mRigidbody2D.Velocity = Up * (speed * rate);
        else
            nonVelSpeed = speed * rate;
    }

    Transform FirstBeside(float side) =>
        Physics.CastCircle(mTransform.Position + new Vector2(side, 0), 7.2f, Up, 12.8f, maskCheck, out var hit) ? hit.Collider.Transform : null;
}
