namespace Torvane;

/// <summary>
/// Moves a bullet of the pattern kit, by the kit's clock. What a touch does is the business of the <see cref="EBull"/> beside it.
/// </summary>
public partial class QorBullet : QorMonoBehaviour
{
    public EBull ebull;
    public List<EBull> ebulls = [];

    /// <summary>All that is seen of it, where that turns by itself.</summary>
    public Transform visualContainer;
    public float visualTurnSpin;              // degrees for each degree that the bullet turns

    public WKEBull explosiveBullet;
    public WKBouncingBullet bouncingBullet;
    public QorBaseShot owner;                 // the shot that launched it last
    public float maxSpeed, minSpeed;          // 0 is no limit
    public float homingAngleSpeedIncr;        // degrees a second, each second
    public Transform mTransform;
    public Vector2 oriScale;

    public bool _Shooting;

    // The present flight.
    bool isFlying;
    long launchedIn;
    float speed, accelSpeed;
    float angle, accelTurn;
    bool homing;
    float homingAngleSpeed;
    bool wave;
    float waveSpeed, waveRangeSize, waveSpeedIncr, waveRangeSizeIncr, wavePhase;
    float pauseTime, resumeTime, flown;

    // What else happens to it, by the game's clock.
    double releaseAt = double.PositiveInfinity, shrinkAt = double.PositiveInfinity, asideAt = double.PositiveInfinity;
    float asideBy;
    Vector2 fullScale;

    /// <summary>What its template says; a shot may set it otherwise for one flight.</summary>
    (float MaxSpeed, float MinSpeed, float HomingIncr, float Spin) own;

    public Enemy FireEnemy
    {
        set
        {
            foreach (var bull in ebulls)
                bull.fireEnemy = value;
        }
    }

    protected override void OnWake()
    {
        mTransform = Transform;
        ebulls.Clear();
        InChildren(ebulls);
        own = (maxSpeed, minSpeed, homingAngleSpeedIncr, visualTurnSpin);
    }

    protected override void OnEnabled() => oriScale = Transform.LocalScale;

    protected override void OnFrame()
    {
        if (Time.Now >= asideAt)
            StepAside();
        if (Time.Now >= shrinkAt && !GrowOld() || !isFlying || launchedIn == Time.Frame)
            return;
        var delta = QorTimer.Instance.DeltaTime;
        flown += delta;
        if (flown < pauseTime || flown >= resumeTime)
            Fly(delta);
    }

    protected override void OnDisabled()
    {
        Transform.LocalPosition = Vector2.Zero;
        Transform.LocalRotation = 0;
        Transform.LocalScale = oriScale;
        (maxSpeed, minSpeed, homingAngleSpeedIncr, visualTurnSpin) = own;
        spentRicochets = 0;
        isFlying = _Shooting = false;
        releaseAt = shrinkAt = asideAt = double.PositiveInfinity;
    }

    /// <summary>Launches it; one that flies already flies on.</summary>
    public void Shot(float speed, float angle, float accelSpeed, float accelTurn, bool homing, Transform homingTarget, float homingAngleSpeed,
        bool wave, float waveSpeed, float waveRangeSize, bool pauseAndResume, float pauseTime, float resumeTime,
        float waveSpeedIncr, float waveRangeSizeIncr)
    {
        if (_Shooting)
            return;
        _Shooting = true;
        if (visualContainer != null)
            visualContainer.LocalRotation = 0;
        if (owner != null && owner._InstantBulletRadius > 0)
        {
            Run(HitAtOnce());
            return;
        }

        (this.speed, this.accelSpeed, this.angle, this.accelTurn) = (speed, accelSpeed, angle, accelTurn);
        (this.homing, _homingTarget, this.homingAngleSpeed) = (homing, homingTarget, homingAngleSpeed);
        (this.wave, this.waveSpeed, this.waveRangeSize, wavePhase) = (wave, waveSpeed, waveRangeSize, 0);
        (this.waveSpeedIncr, this.waveRangeSizeIncr) = (waveSpeedIncr, waveRangeSizeIncr);
        var pauses = pauseAndResume && pauseTime >= 0 && pauseTime < resumeTime;
        (this.pauseTime, this.resumeTime, flown) = pauses ? (pauseTime, resumeTime, 0) : (float.PositiveInfinity, 0, 0);
        isFlying = true;
        launchedIn = Time.Frame;
        Transform.Rotation = angle;
        Fly(QorTimer.Instance.DeltaTime);
    }

    /// <summary>It stays where it is, and nobody takes it back by itself any more.</summary>
    public void StopMoving()
    {
        HaltAll();
        isFlying = false;
        releaseAt = shrinkAt = asideAt = double.PositiveInfinity;
    }

    /// <summary>Takes it back to the pool after some seconds; the last of them it shrinks.</summary>
    internal void ReleaseIn(float seconds, float shrinking)
    {
        if (!Host.Active)
            return;
        shrinkAt = Time.Now + seconds;
        releaseAt = shrinkAt + shrinking;
        fullScale = Transform.LocalScale;
    }

    /// <summary>Moves it a little to its right, or left, after some seconds.</summary>
    internal void StepAsideIn(float seconds, float distance) => (asideAt, asideBy) = (Time.Now + seconds, distance);

    void StepAside()
    {
        asideAt = double.PositiveInfinity;
        Transform.Position += Transform.Right * asideBy;
    }

    /// <summary>False when it has gone.</summary>
    bool GrowOld()
    {
        if (Time.Now < releaseAt)
        {
            var share = (Time.Now - shrinkAt) / (releaseAt - shrinkAt);
            Transform.LocalScale = fullScale * (1 - Ease.OutQuad.At((float)share));
            return true;
        }
        QorObjectPool.Instance.ReleaseGameObject(Host);
        return false;
    }

    void Fly(float delta)
    {
        if (homing)
            Seek(delta);
        else if (wave)
            Wave(delta);
        else if (accelTurn != 0)
            Transform.Rotation += accelTurn * delta;
        if (visualTurnSpin != 0 && visualContainer != null)
            visualContainer.LocalRotation += accelTurn * visualTurnSpin * delta;

        speed += accelSpeed * delta;
        if (maxSpeed != 0 && speed > maxSpeed)
            speed = maxSpeed;
        if (minSpeed != 0 && speed < minSpeed)
            speed = minSpeed;
        Transform.Position += Transform.Up * (speed * delta);
        if (homingAngleSpeedIncr != 0)
            homingAngleSpeed = Math.Max(0, homingAngleSpeed + homingAngleSpeedIncr * delta);
    }

    /// <summary>Its heading swings around the angle at which it was fired.</summary>
    void Wave(float delta)
    {
        angle += accelTurn * delta;
        if (waveSpeed != 0 && waveRangeSize > 0)
        {
            Transform.Rotation = angle + waveRangeSize * 0.5f * MathF.Sin(waveSpeed * wavePhase / 100);
            waveSpeed += (waveSpeed > 0 ? waveSpeedIncr : -waveSpeedIncr) * delta;
            waveRangeSize += waveRangeSizeIncr * delta;
        }
        wavePhase += Time.Scale;
    }
}
