/*
 * Each frame the blob runs its fuse and then, if it has not burst, tries to catch the ship or
 * keeps pulling the one it holds. Blobs compete through the static currentPullingBlob: a nearer
 * one makes the holder let go before it takes over, and every way out of a hold goes through
 * ReleasePlayer. The pull writes straight to the ship's Transform. Once burst, a blob only fades,
 * until OnEnabled winds the fuse up again.
 */
namespace Torvane;

/// <summary>
/// A blob of goo that catches the ship, drags it to its middle, and bursts after a while. Who flies away fast enough tears free. Only the
/// nearest blob holds the ship.
/// </summary>
public partial class WKAttack_StickyBlob : Component
{
    const float Edge = 0.7f;                      // of its radius: further in nobody tears free
    /// <summary>
    /// A pull of LeastPull or less does not move the ship. Backing is a cosine: 0.3 counts as
    /// fleeing any flight within about 72 degrees of straight away from the middle.
    /// </summary>
    const float LeastPull = 0.1f, Backing = 0.3f, ToMiddle = 10;

    /// <summary>
    /// Half the width and height that a pulled ship is kept within, around the origin.
    /// </summary>
    static readonly Vector2 field = new(3.6f, 6);
    static readonly List<WKAttack_StickyBlob> allBlobs = [];
    static WKAttack_StickyBlob currentPullingBlob;

    // How it holds.
    public float stickRadius = 2, maxPullDistance = 3, deadZoneRadius = 0.1f, noShakeRadius = 2.5f;
    public float pullStrength = 3, stickiness = 1.5f;
    public float breakFreeThreshold = 8;          // units a second

    // How it ends.
    public Action onExplode;
    public float explosionDelay = 5;
    public Color explosionHintColor = Color.Hex("#FF0000");
    public float initialPulseFrequency = 1, finalPulseFrequency = 10, pulseAmplitude = 0.1f, maxGrowthFactor = 1.5f;
    public bool fadeOut;
    public float fadeOutDuration = 0.5f;
    public Transform despawnTarget;

    bool playerIsStuck, isCountingDownToExplode, isExploding;
    Transform playerTransform;
    Vector2 lastPlayerPosition;
    float deadZoneRadiusSqr, noShakeRadiusSqr, currentPullStrength, explosionCountdown, pulseTimer;
    Vector2 initialScale;

    /// <summary>Some blob holds the ship.</summary>
    public static bool IsPlayerBeingPulled => currentPullingBlob != null;

    public bool IsPlayerStuck => playerIsStuck;

    public float GetCurrentPullStrength => currentPullStrength;

    /// <summary>Where the ship cannot shake goo off.</summary>
    public static bool IsPlayerInNoShakeZone()
    {
        if (PlayerController.Instance is not { } ship || allBlobs.Count == 0)
            return false;
        // All go by the first one's reach.
        var reach = allBlobs[0].noShakeRadiusSqr;
        return allBlobs.Exists(blob => Vector2.DistanceSquared(ship.Transform.Position, blob.Transform.Position) < reach);
    }

    /// <summary>
    /// maxPullDistance is left as it was, and the pull fades out over that, not over the radius. A
    /// ship caught beyond maxPullDistance is let go in the next frame.
    /// </summary>
    public void ConfigureBlob(float radius, float strength, float threshold, float stickiness) =>
        (stickRadius, pullStrength, breakFreeThreshold, this.stickiness) = (radius, strength, threshold, stickiness);

    /// <summary>
    /// OnBegin calls this once; whoever changes either radius later must call it again. Until the
    /// first call both squares are 0 and, as the tests are strict, no place lies in either zone.
    /// </summary>
    public void CalculateSquaredDistances() => (deadZoneRadiusSqr, noShakeRadiusSqr) = (deadZoneRadius * deadZoneRadius, noShakeRadius * noShakeRadius);

    public void Explode()
    {
        if (isExploding)
            return;
        // Listeners run while the ship is still held. After them explosionCountdown no longer
        // measures the fuse but the fade.
        onExplode?.Invoke();
        (isExploding, isCountingDownToExplode, explosionCountdown) = (true, false, fadeOutDuration);
        // An exploding blob skips the holding code in OnFrame, so without this it would stay the
        // holder and keep blobs that are farther off from catching the ship.
        ReleasePlayer();
    }

    protected override void OnWake()
    {
        WakeLooks();
        initialScale = Transform.LocalScale;
    }

    protected override void OnEnabled()
    {
        // Everything the last life changed is set back here, so that a blob enabled again has a
        // full fuse.
        allBlobs.AddDistinct(this);
        (isExploding, isCountingDownToExplode, explosionCountdown, pulseTimer) = (false, true, explosionDelay, 0);
        ResetLooks();
        Transform.LocalScale = initialScale;
    }

    protected override void OnBegin()
    {
        CalculateSquaredDistances();
        InitializeDeformableMesh();
    }

    protected override void OnDisabled()
    {
        allBlobs.Remove(this);
        // Otherwise the static holder would still name a blob that no longer runs.
        ReleasePlayer();
        Transform.LocalScale = initialScale;
        ShowProgress(0);
    }

    protected override void OnFrame()
    {
        if (isExploding)
        {
            FadeAway();
            return;
        }
        // Having burst in this very frame it must stop here, or CatchOrHold could seize the ship
        // that Explode has just let go.
        if (isCountingDownToExplode && !CountDown())
            return;
        if (PlayerController.Instance is { Host.Active: true } ship)
            CatchOrHold(ship);
        else
            ReleasePlayer();
        StepLooks();
    }

    void FadeAway()
    {
        if (!fadeOut)
            return;
        explosionCountdown -= Time.Delta;
        // With a fade of 0.5 s, 0.3 s left give an alpha of 0.6.
        ShowAlpha(Math.Clamp(explosionCountdown / fadeOutDuration, 0, 1));
        if (explosionCountdown <= 0)
            PoolUtils.Despawn(despawnTarget, false);
    }

    /// <summary>It beats faster and grows. False when it has burst.</summary>
    bool CountDown()
    {
        explosionCountdown -= Time.Delta;
        pulseTimer += Time.Delta;
        // Progress runs from 0 to 1 and drives beat and growth alike. With the defaults and 2.5 s
        // left it is 0.5: the frequency is 5.5, the growth 1.25, and the pulse swings by 5
        // percent, so the scale lies between about 1.19 and 1.31.
        var progress = Math.Clamp(1 - explosionCountdown / explosionDelay, 0, 1);
        ShowProgress(progress);
        var frequency = initialPulseFrequency + progress * (finalPulseFrequency - initialPulseFrequency);
        var pulse = 1 + progress * pulseAmplitude * MathF.Sin(MathF.Tau * frequency * pulseTimer);
        Transform.LocalScale = initialScale * ((1 + progress * (maxGrowthFactor - 1)) * pulse);
        if (explosionCountdown > 0)
            return true;
        Explode();
        return false;
    }

    void CatchOrHold(PlayerController ship)
    {
        var distance = DistanceTo(ship);
        if (currentPullingBlob == this)
        {
            // It holds farther out (3) than it catches (2), so a ship at the rim is not caught and
            // dropped by turns.
            if (distance > maxPullDistance)
                ReleasePlayer();
            else
                HandleStickyPull();
            return;
        }
        // Only a strictly nearer blob takes over; at equal distance the holder keeps the ship.
        if (distance > stickRadius || currentPullingBlob != null && distance >= currentPullingBlob.DistanceTo(ship))
            return;
        currentPullingBlob?.ReleasePlayer();
        StartStickingToPlayer(ship);
    }

    float DistanceTo(PlayerController ship) => Vector2.Distance(Transform.Position, ship.Transform.Position);

    void StartStickingToPlayer(PlayerController ship)
    {
        playerIsStuck = true;
        currentPullingBlob = this;
        playerTransform = ship.Transform;
        // Without this the first speed would be measured from where some earlier hold ended.
        lastPlayerPosition = playerTransform.Position;
    }

    void ReleasePlayer()
    {
        if (!playerIsStuck)
            return;
        // The static is cleared only by the blob it names, so a late release cannot undo another's
        // hold.
        if (currentPullingBlob == this)
            currentPullingBlob = null;
        playerIsStuck = false;
        playerTransform = null;
        currentPullStrength = 0;
    }

    void HandleStickyPull()
    {
        Vector2 at = playerTransform.Position, way = Transform.Position - at, moved = at - lastPlayerPosition;
        // Near the middle the ship glides in by a share of what is left, a sixth per frame at 60
        // frames a second. With a dead zone above zero this also keeps the division by distance
        // below from meeting 0.
        if (way.LengthSquared() < deadZoneRadiusSqr)
        {
            playerTransform.Position = lastPlayerPosition = Vector2.Lerp(at, Transform.Position, Math.Clamp(ToMiddle * Time.Delta, 0, 1));
            currentPullStrength = 0;
            return;
        }
        var distance = way.Length();
        // Strongest near the middle, nothing at maxPullDistance: at distance 1 the defaults give 3
        // * 2/3 * 1.5 = 3 units a second.
        currentPullStrength = pullStrength * (1 - Math.Clamp(distance / maxPullDistance, 0, 1)) * stickiness;
        // Speed alone counts, not direction. With the defaults it takes more than 8 units a second
        // and a distance above 1.4.
        if (moved.Length() / Time.Delta > breakFreeThreshold && distance > Edge * stickRadius)
        {
            ReleasePlayer();
            return;
        }
        if (currentPullStrength > LeastPull)
        {
            var pull = way / distance;
            // The length is tested first because a ship at rest has no direction to normalize.
            // Fleeing multiplies the pull by twice the stickiness, 3 by default.
            var isFleeing = moved.Length() > 1e-5f && -Vector2.Dot(pull, Vector2.Normalize(moved)) > Backing;
            playerTransform.Position = Vector2.Clamp(at + pull * (currentPullStrength * (isFleeing ? 2 * stickiness : 1) * Time.Delta), -field, field);
        }
        // This is the place before the pull, so the next frame's movement holds the pull as well
        // as the ship's own flight.
        lastPlayerPosition = at;
    }
}
