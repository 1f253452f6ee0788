namespace Torvane;

/// <summary>
/// Flies like a plane: it turns to its target, gains speed along its nose, which is its up, and fires while the target lies ahead. Where it
/// leaves the screen it comes round again from above.
/// </summary>
public class WKJetPlane : Component
{
    const float Aligned = 0.16f, LeastRoll = 0.001f; // degrees; share

    public Enemy enemy;
    public QorShotCtrl shotCtrl;
    public WKJetSpawner spawner;
    public Transform target;
    public bool isTieFighter;              // something else turns and moves it
    public WKSinWaveToPoint sinWaveChasing; // perhaps this

    // How it flies.
    public float maxThrust = 5, curThrust;
    public float[] maxSpeedRange = [4, 6]; // drawn anew each time it comes in
    public float maxSpeed = 4;
    public float snapTurnDegrees = 30, snapTurnRate = 60; // nearer than this to its aim it turns at a fixed rate, a second
    public float normalTurnRate = 1.5f;    // otherwise by this share of the way
    public float angleOffset;              // of the target from its nose
    public float targetRota;
    public Vector2 turnTargetPos;

    // How it fires.
    public float fireDelay = 1;            // after it has come round
    public float firingAngle = 20;
    public bool fireEnabled, isFiring;

    // How it comes round.
    public Vector2 boundaryOffset;
    public float spawnY = 8, spawnRangeX = 5;
    public float[] launchDelay = [2, 4];
    public bool gotInScreen, isLaunched;

    Vector2 _velocity;

    public Vector2 velocity
    {
        get => _velocity;
        set => _velocity = value.LengthSquared() > maxSpeed * maxSpeed ? Vector2.Normalize(value) * maxSpeed : value;
    }

    protected override void OnEnabled() => (velocity, fireEnabled) = (default, false);

    protected override void OnDisabled()
    {
        HaltAll();
        CancelAll();
        ActivateWeapon(false);
        isLaunched = gotInScreen = false;
        spawner?.planes.Remove(this);
    }

    protected override void OnFrame()
    {
        if (Player.Instance is not { isDie: false })
            return;
        if (GameManager.IsInsideScreen(Transform.Position, boundaryOffset))
            OnGetInScreen();
        else if (gotInScreen)
            OnGetOutScreen();
        if (!isLaunched || target == null || enemy is { checkFrozen: true })
            return;
        TurnToward(target.Position);
        ActivateWeapon(fireEnabled && angleOffset < firingAngle);
        angleOffset = WKUtils.Angle2D(Transform.Up, turnTargetPos - Transform.Position);
        if (!isTieFighter)
            Fly();
    }

    /// <param name="fromOutside">It comes in from above, after a while; otherwise it flies at once.</param>
    public void Spawn(Transform target, bool fromOutside)
    {
        this.target = target;
        FindNewTarget();
        maxSpeed = maxSpeedRange.GetRandomWithin();
        (velocity, fireEnabled, gotInScreen) = (default, !fromOutside, !fromOutside);
        if (fromOutside)
        {
            Transform.Position = new(Rand.Range(-spawnRangeX, spawnRangeX), spawnY);
            Run(LaunchLater());
        }
        else
            (isLaunched, curThrust) = (true, maxThrust);
    }

    public void Launch(bool snapRot, bool delayFire)
    {
        if (snapRot && !isTieFighter)
        {
            TurnToward(target.Position);
            Transform.Rotation = targetRota;
        }
        (isLaunched, curThrust) = (true, maxThrust);
        if (delayFire)
            After(fireDelay, EnableFire);
        else
            EnableFire();
    }

    /// <summary>Chooses among the marked places on the screen; without any it keeps its target.</summary>
    public void FindNewTarget()
    {
        if (spawner == null)
            return;
        var sum = 0;
        foreach (var place in spawner.jetTargets)
            if (GameManager.IsInsideScreen(place.Transform.Position))
                sum += place.priority;
        if (sum == 0)
            return;
        var roll = Rand.Range(LeastRoll, sum);
        foreach (var place in spawner.jetTargets)
            if (GameManager.IsInsideScreen(place.Transform.Position) && place.priority > 0 && (roll -= place.priority) <= 0)
            {
                target = place.Transform;
                sinWaveChasing?.StartChasing(target);
                return;
            }
    }

    public void TurnToward(Vector2 position)
    {
        turnTargetPos = position;
        targetRota = WKUtils.Get2DRotationToward(position, Transform.Position);
    }

    public void ActivateWeapon(bool isOn)
    {
        if (isOn)
            shotCtrl.StartShotRoutine();
        else if (isFiring)
            shotCtrl.StopShotRoutine();
        isFiring = isOn;
    }

    public void AddForce(Vector2 force) => velocity += force;

    public void SetThrust(float thrustPerc) => curThrust = maxThrust * Math.Clamp(thrustPerc, -1, 1);

    public void OnGetInScreen() => gotInScreen = true;

    public void OnGetOutScreen()
    {
        gotInScreen = false;
        Spawn(target, true);
    }

    void EnableFire() => fireEnabled = true;

    void Fly()
    {
        var left = WKUtils.ShortWay(targetRota - Transform.Rotation);
        if (MathF.Abs(left) > Aligned)
            Transform.Rotation += angleOffset < snapTurnDegrees
                ? Math.Clamp(left, -snapTurnRate * Time.Delta, snapTurnRate * Time.Delta)
                : left * Math.Min(1, normalTurnRate * Time.Delta);
        velocity += Transform.Up * curThrust * Time.Delta;
        Transform.Position += velocity * Time.Delta;
    }

    IEnumerator<Wait> LaunchLater()
    {
        isLaunched = false;
        ActivateWeapon(false);
        yield return launchDelay.GetRandomWithin();
        Launch(true, true);
    }
}
