/*
 * Moves idle fish between targets and lets the big one blow bubbles that shield the ship.
 * BaseCompanionElement calls OnIdle in each frame while isIdle is set; FishSummer25 runs the
 * swimming of its base class first and then its own bubble timer. Bubbles come from a pool, so
 * Setup has to follow each spawn to renew their state, and either a touch by the player or the end
 * of their lifetime returns them.
 */
namespace Torvane.TZScript.Gameplay.Companion;

/// <summary>Swims from place to place, never straight.</summary>
public class FishSummer25Decor : BaseCompanionElement
{
    /// <summary>
    /// Must hold at least one place once the fish is idle, as Move reads an entry in each frame.
    /// </summary>
    public Vector2[] targetPos = [];            // of its parent
    public Particles onIdleParticle;
    public float acceleration = 2;

    int currentTargetIndex;
    float cooldownParticle;
    Vector2 velocity;

    public override void OnIdle()
    {
        Move();
        // The timer starts at 0, so the effect plays in the first idle frame and then after pauses
        // of 1 to 3 seconds.
        if ((cooldownParticle -= Time.Delta) > 0)
            return;
        cooldownParticle = Rand.Looks.Range(1, 3f);
        onIdleParticle?.Play();
    }

    void Move()
    {
        const float Wobble = 0.2f, Near = 0.1f;
        // Worked out anew in each frame because the parent may move meanwhile.
        var target = Transform.Parent.ToWorld(targetPos[currentTargetIndex]);
        var way = target - Transform.Position;
        // On arrival a random step is added and wrapped: from index 3 of 5, a step of 4 leads to
        // (3 + 4) % 5 = 2.
        if (way.Length() <= Near)
            currentTargetIndex = (currentTargetIndex + Rand.Looks.Range(1, targetPos.Length)) % targetPos.Length;
        else
            way = Vector2.Normalize(way);
        // The remainder keeps the number small, so that the cast to float does not lose the
        // fractions that the sine needs.
        var aside = MathF.Sin(2 * (float)(Time.Now % 1000)) * Wobble;
        // (-Y, X) stands at a right angle to the way; with 0.2 of it added, the course swings by
        // up to about 11 degrees to either side.
        var steer = Vector2.Normalize(way + aside * new Vector2(-way.Y, way.X));
        // Closes a share of the gap to the wanted velocity: 2 * 0.02 s = 4% in a frame. The clamp
        // stops a long frame from overshooting.
        velocity += (steer * moveSpeed - velocity) * Math.Clamp(acceleration * Time.Delta, 0, 1);
        Transform.Position += velocity * Time.Delta;
        Turn(WKUtils.Get2DRotationToward(velocity, default), rotationSpeed * Time.Delta);
    }
}

/// <summary>The fish of the summer costume. Now and then it blows a bubble, which shields the ship that touches it.</summary>
public sealed class FishSummer25 : FishSummer25Decor
{
    float timeSpawnBubble;
    double came;

    protected override void OnEnabled() => came = Time.Now;

    public override void OnIdle()
    {
        base.OnIdle();
        if ((timeSpawnBubble -= Time.Delta) > 0)
            return;
        timeSpawnBubble = Rand.Range(1, 4f);
        // The bubble is told how much of w31Dur is left since the fish was enabled. With 20
        // seconds, 15 leave 5, and 25 give -1, which no longer lets a touch send a red one.
        if (GameManager.hasInstance)
            PoolUtils.Spawn<BubbleSummer25>("Bubble", Transform.Position).Setup(BubbleSummer25.Shielding,
                default, MathF.Max(PvpConfig.instance.w31Dur - (float)(Time.Now - came), -1));
        onIdleParticle?.Play();
    }
}

/// <summary>A bubble that shields the ship. In a match of who wears the wing of that summer it sends another one to the rivals.</summary>
public sealed class BubbleSummer25 : Component
{
    public const int Shielding = 0, Red = 1;

    const float Shield = 5, RedPace = 7;

    public float lifeTime = 5;
    public SceneObject[] bubbles = [];      // by type
    public Body body;
    public int typeBubble;

    /// <summary>Seconds in which a touch sends a red one up.</summary>
    public float timeSpawnRed;

    bool isActive;

    static bool IsMatchOfWing => BattleMode.Current.SendsAttacks
        && PvPGameManager.localPlayerData is { wingPvP: SuperWings.Tidal };

    /// <summary>
    /// HaltAll comes before Run so that a Burst still waiting from an earlier use cannot end this
    /// one early.
    /// </summary>
    public BubbleSummer25 Setup(int type, Vector2 force, float timeSpawnRed)
    {
        (typeBubble, this.timeSpawnRed, isActive) = (type, timeSpawnRed, true);
        WKUtils.ActivateOnlyOne(bubbles[type], bubbles);
        body.Velocity = force;
        HaltAll();
        Run(Burst());
        return this;
    }

    protected override void OnFrame() => timeSpawnRed -= Time.Delta;

    protected override void OnContactEnter(Collider other)
    {
        // isActive lets a bubble work only once, even if another contact arrives after End. Red
        // ones ignore touches.
        if (!isActive || typeBubble != Shielding || other.Host.Tag != "Player")
            return;
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        Player.Instance.ActivateShieldBubble(true, Shield);
        if (IsMatchOfWing)
        {
            if (timeSpawnRed > 0)
                PoolUtils.Spawn<BubbleSummer25>("Bubble", Transform.Position).Setup(Red, new(0, RedPace), 0);
            Player.Instance.currentSuperWing.OrNull()?.SetAnim("Wing31Skill");
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnTWBAttack, "");
        }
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
