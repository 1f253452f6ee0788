/*
 * Moves a decorative fish between places given relative to its parent, and lets the summer fish
 * spawn bubbles on top of that. OnIdle does the work frame by frame: Move steers, then countdowns
 * decide about particles and bubbles. A bubble ends at the ship's touch or after its lifeTime.
 */
namespace Torvane.TZScript.Gameplay.Companion;

/// <summary>Swims from place to place, never straight.</summary>
public class FishSummer25Decor : BaseCompanionElement
{
    public Vector2[] targetPos = [];            // of its parent
    public Particles onIdleParticle;
    public float acceleration = 2;

    int currentTargetIndex;
    float cooldownParticle;
    Vector2 velocity;

    public override void OnIdle()
    {
        Move();
        // The countdown starts at zero, so the particles first play on the first idle frame.
        if ((cooldownParticle -= Time.Delta) > 0)
            return;
        cooldownParticle = Rand.Looks.Range(1, 3f);
        onIdleParticle?.Play();
    }

    /// <summary>
    /// Needs at least one place in targetPos, which is indexed at once.
    /// </summary>
    void Move()
    {
        const float Wobble = 0.2f, Near = 0.1f;
        var target = Transform.Parent.ToWorld(targetPos[currentTargetIndex]);
        var way = target - Transform.Position;
        // The remainder keeps the index in the array: from index 3 of 4 places, a step of 2 leads
        // to 1.
        if (way.Length() <= Near)
            currentTargetIndex = (currentTargetIndex + Rand.Looks.Range(1, targetPos.Length)) % targetPos.Length;
        else
            way = Vector2.Normalize(way);
        // The remainder is taken while the time is still a double, so the sine stays smooth in
        // long sessions. The sideways part is at most 0.2 of the way, about 11 degrees.
        var aside = MathF.Sin(2 * (float)(Time.Now % 1000)) * Wobble;
        var steer = Vector2.Normalize(way + aside * new Vector2(-way.Y, way.X));
        // Closes a share of the gap to the wanted velocity: with acceleration 2, a frame of 0.02 s
        // closes 4 %. The clamp keeps a long frame from overshooting.
        velocity += (steer * moveSpeed - velocity) * Math.Clamp(acceleration * Time.Delta, 0, 1);
        Transform.Position += velocity * Time.Delta;
        Turn(WKUtils.Get2DRotationToward(velocity, default), rotationSpeed * Time.Delta);
    }
}

/// <summary>The fish of the summer costume. Now and then it blows a bubble, which shields the ship that touches it.</summary>
public sealed class FishSummer25 : FishSummer25Decor
{
    float timeSpawnBubble;

    public override void OnIdle()
    {
        base.OnIdle();
        if ((timeSpawnBubble -= Time.Delta) > 0)
            return;
        timeSpawnBubble = Rand.Range(1, 4f);
        // Without a GameManager no bubble comes, but the timer and the particles go on.
        if (GameManager.hasInstance)
            PoolUtils.Spawn("Bubble", Transform.Position);
        onIdleParticle?.Play();
    }
}

public sealed class BubbleSummer25 : Component
{
    const float Shield = 5;

    public float lifeTime = 5;

    bool isActive;

    protected override void OnEnabled()
    {
        // End leaves this false, so a bubble reused from the pool must set it again.
        isActive = true;
        Run(Burst());
    }

    protected override void OnContactEnter(Collider other)
    {
        // After End a further contact gives no second shield.
        if (!isActive || other.Host.Tag != "Player")
            return;
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        Player.Instance.ActivateShieldBubble(true, Shield);
        End();
    }

    IEnumerator<Wait> Burst()
    {
        yield return lifeTime;
        End();
    }

    void End()
    {
        isActive = false;
        PoolUtils.Despawn(Transform, false);
    }
}
