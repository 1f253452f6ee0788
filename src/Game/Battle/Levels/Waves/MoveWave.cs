namespace Torvane;

/// <summary>Sways a whole wave from side to side, up and down, or both, once its spawner has sent all enemies.</summary>
public sealed class MoveWave : Component
{
    const int Legs = 1000;

    /// <summary>The ends of the sway, on both axes.</summary>
    public float min, max;

    public float delayTime;
    public float speed = 1;                // seconds of the first leg; the others take twice as long
    public bool moveX, moveY;

    public SpawnEnemy spe;
    public bool checkMove;

    Tween twnMove1, twnMove2;
    float _moveSpeedMult = 1;

    public float moveSpeedMult
    {
        get => _moveSpeedMult;
        set
        {
            _moveSpeedMult = value;
            twnMove1.Rate(value);
            twnMove2.Rate(value);
        }
    }

    float AnyEnd => Rand.Range(0, 2) == 1 ? max : min;

    protected override void OnEnabled()
    {
        if (GameManager.Instance is { activeMoveWaves: { } movers })
            movers.AddDistinct(this);
    }

    protected override void OnBegin() => spe = Get<SpawnEnemy>();

    protected override void OnFrame()
    {
        if (checkMove || spe != null && !spe.startCheckEnd)
            return;
        checkMove = true;
        After(delayTime, Move);
    }

    protected override void OnDisabled()
    {
        if (GameManager.hasInstance)
            GameManager.Instance.activeMoveWaves?.Remove(this);
    }

    public void Move()
    {
        if (moveX)
            twnMove1 = Leg(Transform.LocalMoveXTo(min, speed)).Then(StartMove);
        if (moveY)
            twnMove2 = Leg(Transform.LocalMoveYTo(min, speed)).Then(moveX ? null : StartMove);
    }

    public void StartMove()
    {
        if (moveX && moveY)
            AllMove();
        else if (moveX)
            twnMove1 = Leg(Transform.LocalMoveXTo(max, 2 * speed)).BackAndForth(Legs);
        else
            twnMove2 = Leg(Transform.LocalMoveYTo(max, 2 * speed)).BackAndForth(Legs);
    }

    /// <summary>From one corner of the square to another, by chance.</summary>
    public void AllMove()
    {
        twnMove1 = Leg(Transform.LocalMoveXTo(AnyEnd, 2 * speed)).Then(AllMove);
        twnMove2 = Leg(Transform.LocalMoveYTo(AnyEnd, 2 * speed));
    }

    Tween Leg(Tween leg) => leg.With(Ease.Linear).Rate(moveSpeedMult);
}
