namespace Torvane;

/// <summary>
/// How a shot goes off. Its kind says which bullets leave, where to and how long after one another; here they are sent out, those without
/// a pause between them in one frame.
/// </summary>
public abstract partial class QorBaseShot
{
    double goesOnAt;
    int nextBullet;
    Routine layout;

    /// <summary>The settings without which this kind cannot fire, as the log names them; nothing where all are there.</summary>
    protected abstract string Missing { get; }

    /// <summary>How many bullets, or rows, this shot has.</summary>
    protected virtual int Count => _BulletNum;

    /// <summary>Before the first bullet.</summary>
    protected virtual void Begin() { }

    /// <summary>The pause before a bullet, in seconds. The first one has none.</summary>
    protected virtual float PauseBefore(int bullet) => 0;

    /// <summary>Sends one bullet on its way. False where there is none, which ends the shot.</summary>
    protected abstract bool Launch(int bullet);

    public void Shot()
    {
        if (HomeController.instanceExists || !canShootWhileDisabled && !Running)
            return;
        if (playerDeadDisableShot && Player.Instance is { } player && player.IsDeath)
            return;
        if (FireEnemy == null)
            FireEnemy = InParents<Enemy>();
        if (FireEnemy is { isHelpless: true })
            return;
        ActualShot();
    }

    /// <summary>Ends it early; who waits for its end is told.</summary>
    public void CancelShot()
    {
        HaltAll();
        FinishedShot();
    }

    /// <summary>Nothing more leaves it, whoever asks, not even of a shot that is under way.</summary>
    public void Silence()
    {
        HaltAll();
        On = canShootWhileDisabled = false;
    }

    protected virtual void ActualShot()
    {
        if (LocksOn && !LockOn())
            return;
        if (_BulletSpeedRange.Length == 2)
            _BulletSpeed = _BulletSpeedRange.GetRandomWithin();
        if (!eachBulletHasFx)
            PlayFx();
        if (Missing is { } missing)
        {
            Log.Warn($"Cannot shot because {missing} is not set.");
            return;
        }
        // Hidden while switched off, it has not heard that its layout was broken off.
        if (_Shooting && layout is not { Ended: true } || !Host.Active)
            return;
        _Shooting = true;
        nextBullet = 0;
        Begin();
        layout = null;
        if (!GoOn())
            layout = Run(LayOut());
    }

    protected void FinishedShot()
    {
        if (_CallbackReceiver != null && !string.IsNullOrEmpty(_CallbackMethod))
            _CallbackReceiver.Tell(_CallbackMethod);
        _Shooting = false;
        if (anim != null && !string.IsNullOrEmpty(finishFiringAnim))
            anim.Play(finishFiringAnim, 0);
        if (onFinish == null)
            return;
        if (onFinishDelay <= 0)
            onFinish();
        else
            Run(TellLater());
    }

    /// <summary>A way of a fan; with an even number of ways none flies along the middle.</summary>
    protected static float InFan(int way, int ways, float center, float between) =>
        QorUtil.GetShiftedAngle(way, ways % 2 == 0 ? center - between / 2 : center, between);

    /// <summary>Takes a bullet and launches it. False where there is none.</summary>
    protected bool Send(float angle, float speed, bool homing = false, float homingAngleSpeed = 0, float waveSpeed = 0, float waveRangeSize = 0)
    {
        var bullet = GetBullet(Transform.Position, Transform.Rotation);
        if (bullet == null)
            return false;
        ShotBullet(bullet, speed, angle, homing, homing ? _TargetTransform : null, homingAngleSpeed, waveSpeed != 0, waveSpeed, waveRangeSize);
        AutoReleaseBulletGameObject(bullet);
        return true;
    }

    bool LockOn()
    {
        if (_Shooting)
            return false;
        if (AimTarget())
            return true;
        Log.Warn("Cannot shot because TargetTransform is not set.");
        return false;
    }

    IEnumerator<Wait> LayOut()
    {
        do
            yield return Wait.Frame;
        while (!GoOn());
    }

    IEnumerator<Wait> TellLater()
    {
        yield return onFinishDelay;
        onFinish();
    }

    /// <summary>Sends out what is due. True when all has left.</summary>
    bool GoOn()
    {
        if (LocksOn && _Aiming)
            AimTarget();
        if (nextBullet > 0 && !QorTimer.Instance.HasCome(goesOnAt))
            return false;
        while (nextBullet < Count && Launch(nextBullet))
        {
            nextBullet++;
            var pause = nextBullet < Count ? PauseBefore(nextBullet) : 0;
            if (pause <= 0)
                continue;
            goesOnAt = QorTimer.Instance.In(pause * betweenDelayMult);
            return false;
        }
        FinishedShot();
        return true;
    }
}
