/*
 * Glides towards targetPos and hurts only while Threaten holds its collider on. Flicker does that
 * for a while and leaves the ball in play; Explode does it for the last time, after which Burst
 * returns the ball to the pool. Because balls are reused, OnEnabled has to reset what the last use
 * left behind.
 */
namespace Torvane;

/// <summary>A ball of lightning that glides to its place and waits there to be struck.</summary>
public class WKBossLightningMatrix_Ball : Component
{
    public Particles fxBall, fxExplosion, fxFlicker;
    public LineRenderer lrDetonate;               // from the boss to it
    public Collider col;                          // hurts while it flickers or bursts
    public float explosionDur = 2, flickerDur = 1;
    public Vector2 targetPos;
    public float moveSpeed = 2;

    /// <summary>Its time is over.</summary>
    public bool isBursting;

    public void Explode()
    {
        if (!Running || isBursting)
            return;
        isBursting = true;
        // Ends a flicker still under way, whose last step would otherwise switch the collider off
        // in the middle of the burst.
        HaltAll();
        fxBall?.Stop();
        fxExplosion?.Play();
        Run(Burst());
    }

    public void Flicker()
    {
        if (!Running || isBursting)
            return;
        fxFlicker?.Play();
        Run(Threaten(flickerDur));
    }

    public void ShowLine(bool isShown) => lrDetonate.On = isShown;

    protected override void OnEnabled()
    {
        isBursting = false;
        col.On = false;
        ShowLine(false);
        fxBall?.Play();
    }

    protected override void OnLateFrame()
    {
        // Each frame covers a share of the distance left, so the ball slows as it nears; within
        // 0.00001 of the target it stops.
        if (Time.Scale > 0 && Vector2.DistanceSquared(Transform.Position, targetPos) >= 1e-10f)
            Transform.Position = Vector2.Lerp(Transform.Position, targetPos, Math.Clamp(moveSpeed * Time.PhysicsStep, 0, 1));
    }

    IEnumerator<Wait> Threaten(float seconds)
    {
        col.On = true;
        yield return seconds;
        col.On = false;
    }

    IEnumerator<Wait> Burst()
    {
        // Waits for the whole threat to pass, so the ball is not despawned while it still hurts.
        yield return Run(Threaten(explosionDur));
        PoolUtils.Despawn(Transform, false);
    }
}
