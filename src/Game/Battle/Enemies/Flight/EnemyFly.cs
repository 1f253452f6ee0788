namespace Torvane;

/// <summary>
/// Moves an enemy: in along the path of its record, then in the manner that the record names, until it is gone. This file holds the flight
/// in; what may follow it, appearing out of nothing, and being stopped have files of their own.
/// </summary>
public partial class EnemyFly : Component
{
    const int CLEAR_TRAIL_FRAMES = 3, LoopsOfPath = 1000, RoundsToLeap = 3;
    const float AttackWidth = 3.5f;

    /// <summary>Raised when it has flown in.</summary>
    public event Action OnEndMove;

    // From its template.
    public Enemy enemy;
    public EnemyGunCtr enemeGunCtr;
    public bool goesOwnWay;                // once it has flown in, nobody sends it at the ship

    // Its present flight.
    public EnemyFlyObject flight = new();
    public float delayFlyEndless;
    public bool isRaduvizoZMini;           // leaves at the end of its path
    public bool doneFly;                   // it has flown in
    public bool destroyOnEndMove;
    public Vector2 localPos;               // where it comes back to
    public Tween twnMove;
    public float moveSpdMult = 1;

    int curClearTrailFrames;
    bool isAttacker;                       // an attack of its own has begun, and moves it for the rest of its life

    public bool isTeleEnemy => flight.isTeleEnemy;

    static GameManager Battle => GameManager.Instance;

    protected override void OnWake() => enemy ??= Get<Enemy>();

    protected override void OnFrame() => MoveAround();

    protected override void OnLateFrame()
    {
        if (curClearTrailFrames <= 0)
            return;
        curClearTrailFrames--;
        enemy.ClearElemTrail();
    }

    protected override void OnDisabled()
    {
        CancelAll();
        if (flight.isSwappedEnemy)
            EventManager.RemoveListener(SwapSignal, DoSwappEnemy);
        DisableNoticeTrap();
    }

    public void StartFly(EnemyFlyObject flight, float timedelayFlyEndless, bool isRaduvizoZMini)
    {
        this.flight = flight;
        delayFlyEndless = timedelayFlyEndless;
        this.isRaduvizoZMini = isRaduvizoZMini;
        flight.loopPath &= !isRaduvizoZMini;
        if (!BattleMode.Current.May(EnemyTrick.Swap))
            flight.isSwapped = flight.isSwappedEnemy = false;
        if (enemy.posReturn != null)
        {
            // Who left the last wave in the middle of an attack has left his place there, perhaps below the field.
            enemy.posReturn.SetParent(Transform);
            enemy.posReturn.LocalPosition = default;
        }
        BeginFlight();
    }

    /// <summary>Flies the same path again, the other way round or mirrored. A path that loops is left by a straight way out.</summary>
    public void StartFly(bool reverseOrder, bool reverseX, bool reverseY, bool destroyOnFinish, bool revFirstPos)
    {
        var wasLoop = flight.loopPath;
        if (reverseOrder && wasLoop)
        {
            flight.paths = [Transform.Position, WKUtils.GetRandomPointOnCircle(default, 10)];
            flight.loopPath = false;
        }
        else
        {
            flight.paths = [.. flight.paths];
            if (reverseOrder)
                Array.Reverse(flight.paths);
        }
        if (!wasLoop)
            for (var i = revFirstPos ? 0 : 1; i < flight.paths.Length; i++)
                flight.paths[i] *= new Vector2(reverseX ? -1 : 1, reverseY ? -1 : 1);
        BeginFlight();
        destroyOnEndMove = destroyOnFinish;
    }

    public void Move()
    {
        if (flight.isTeleEnemy)
        {
            Run(StartTeleMove());
            return;
        }
        if (flight.isNewApear != 0 && !flight.loopPath)
        {
            Appear();
            return;
        }
        if (flight.loopPath && !flight.isMoveType2)
        {
            // Its rounds take so long that it would never come to EndMove, which sends the others.
            if (flight.flyEndless > 0)
                After(RoundsToLeap * flight.flyEndless + Rand.Range(0f, 6), LeaveLoop);
            Keep(Along(flight.paths, flight.durationMove)).Loop(LoopsOfPath).EachLoop(BreakTrail).Then(EndMove);
            return;
        }
        if (flight.isSwappedEnemy && GameplayConfig.instance.secdc == 1)
            SwitchHitBox(false);
        if (flight.protectedEne)
            enemy.SetShielProtecedEne(true);
        Keep(Along(flight.paths, flight.durationMove)).Then(CheckMoveV2);
    }

    public void CheckMoveV2()
    {
        if (flight.isMoveType2)
            After(flight.durationTransit, MoveType2);
        else
            EndMove();
        if (isRaduvizoZMini)
            PoolUtils.Despawn(Transform, false);
    }

    /// <summary>On to the second path, or to the first of several places.</summary>
    public void MoveType2()
    {
        if (flight.restV2 > 0)
            Visit(0);
        else
            FlyOn();
    }

    void FlyOn() =>
        Keep(Transform.LocalMoveTo(flight.pathsV2[0], flight.durationNextPointV2))
            .Then(() => Keep(Along(flight.pathsV2, flight.durationMove2)).Then(flight.loopPath ? MoveAgain : EndMove));

    /// <summary>Rests at each place of the second path in turn, again and again. Who has an attack makes it after the last one.</summary>
    void Visit(int place) => Keep(Transform.LocalMoveTo(flight.pathsV2[place], flight.durationNextPointV2).With(Ease.InOutSine)).Then(() =>
    {
        if (flight.jumpToChar && place == flight.pathsV2.Length - 1)
        {
            EndMove();
            return;
        }
        Settle();
        After(flight.restV2, () => Visit((place + 1) % flight.pathsV2.Length));
    });

    /// <summary>It has flown in: its attacks begin, or what its record has it do next.</summary>
    public void EndMove()
    {
        doneFly = true;
        OnEndMove?.Invoke();
        if (destroyOnEndMove)
        {
            destroyOnEndMove = false;
            WKDebug.Log(DevId.Sibrel, "Destroy on end move: " + Host.Name);
            enemy.Des();
            return;
        }
        if (flight.protectedEne)
            enemy.SetShielProtecedEne(false);
        SwitchHitBox(true);
        StartGuns();
        if (enemy.typeEnemy == Enemy.AimingType || StartAttack())
            return;
        startCheckStun = true;
        if (flight.moveToChar)
        {
            MoveToChar();
            return;
        }
        if (flight.hitTofly)
            checkHit = true;
        else if (flight.jumpToChar)
            After(flight.delayJump, Jump);
        else if (flight.isSwapped)
            StartSwapped();
        else if (flight.isMoveRound)
            After(flight.delayStartMoveAround, MoveAroundChar);
        else if (flight.isSquidMove)
            After(flight.timeDelayMoveSquid, DoSquidMove);
        else if (flight.isSwappedEnemy)
            JoinSwapGroup();
        if (flight.flyEndless > 0)
            After(flight.flyEndless + 1, Jump);
    }

    public void KillMove() => twnMove.Stop();

    public void SetMoveSpeedMult(float spdMult)
    {
        moveSpdMult = spdMult;
        twnMove.Rate(spdMult);
    }

    public void DisableNoticeTrap() => InChildren<NAutoRelease>()?.Release();

    void BeginFlight()
    {
        WKDebug.Log(DevId.Quessa, "StartFly");
        Tweens.Stop(Transform);
        CancelAll();
        ForgetLastFlight();
        if (!flight.isTeleEnemy)
            Transform.LocalPosition = flight.paths[0];
        Move();
        WKDebug.Log(DevId.Quessa, "StartFly End");
    }

    /// <summary>The pool gives it back as the last life left it.</summary>
    void ForgetLastFlight()
    {
        SwitchHitBox(true);
        if (enemy.checkFrozen)
            CancelFrozen(); // its time to thaw went with the last flight
        doneFly = destroyOnEndMove = isAttacker = false;
        checkHit = checkStun = startCheckStun = isHaveFire = false;
        moveAroudChar = lastLookatChar = swapping = false;
        timeAround = 0;
        currentSwapp = 0;
        lastIndexSwapped = -1;
        nextPosision = 1;
    }

    /// <summary>It goes round its two paths for good, so that nothing can follow but its fire.</summary>
    void MoveAgain()
    {
        Settle();
        Move();
    }

    /// <summary>It is where it will be from now on.</summary>
    void Settle()
    {
        if (!doneFly)
            StartGuns();
        doneFly = true;
    }

    /// <summary>Who leaves at the end of its path ends it out of view, and would aim from there.</summary>
    void StartGuns()
    {
        if (isRaduvizoZMini)
            return;
        enemy.BigEnemyAtack();
        if (enemy.typeEnemy == Enemy.AimingType)
            enemy.FireAimAttack();
    }

    /// <summary>An attack of its own has precedence over what its record says.</summary>
    bool StartAttack()
    {
        if (goesOwnWay || MathF.Abs(Transform.Position.X) > AttackWidth)
            return false;
        Action attack = enemy.isFast ? enemy.StartFastAttack
            : !enemy.isShield && enemy.isTeleAttack ? enemy.StartTeleAttack
            : enemy.isFlyAttack ? enemy.StartFlyAttack
            : null;
        if (attack == null)
            return false;
        // Its place in the formation stays behind.
        if (enemy.posReturn != null)
            enemy.posReturn.SetParent(Transform.Parent);
        attack();
        return isAttacker = true;
    }

    /// <summary>In the space of its wave, which may sway already.</summary>
    Tween Along(Vector2[] points, float seconds) => Transform.LocalMoveAlong(points, seconds, smooth: flight.isCuver).With(Ease.Linear);

    /// <summary>One move at a time, at the enemy's speed. One that begins while the enemy is held waits for its release.</summary>
    Tween Keep(Tween next)
    {
        twnMove.Stop();
        twnMove = next.Rate(moveSpdMult);
        if (isHeld)
            twnMove.Pause();
        return twnMove;
    }

    /// <summary>Else it would streak back to the start.</summary>
    void BreakTrail()
    {
        curClearTrailFrames = CLEAR_TRAIL_FRAMES;
        enemy.ClearElemTrail();
    }

    void SwitchHitBox(bool on)
    {
        if (enemy.VisualTransform.Host.Get<BoxCollider>() is { } box)
            box.On = on && !enemy.IsInPieces;
    }

    /// <summary>The rotation at which its front, which is its down, points at a place.</summary>
    float Facing(Vector2 place) => WKUtils.Get2DRotationToward(Transform.Position, place);
}
