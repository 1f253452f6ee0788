/*
 * Covers the two times a node acts outside the chain. Called in, it runs ComeIn, which leaps,
 * charges and sets isMerging; OnFrame then calls Merge until the node reaches the snake and is
 * added. Split off, it gets FlyTo, which leads through DelayTrackFire to isTrackingPlayer, and
 * OnFrame calls TrackPlayer until StopTrackFire. Disabling the node stops its routines, timers and
 * aim, so it can go back to the pool at any stage.
 */
namespace Torvane;

/// <summary>How a node comes into the chain from above, and how it fires away from it.</summary>
public partial class WKSnakeNode
{
    const float Inside = 0.8f, Near = 0.1f, Aiming = 8, Turning = 0.3f;

    public Action onStopUsingSkill_1;

    // It is called in: a sign, a leap, and a charge during which it can be shot down.
    public bool isCallingIn;
    public Particles psCallInWarning, psCallInArrive;
    public float callInWarningDur = 2, callInWarpDur = 0.3f;
    public SceneObject fxCallInWarp;
    public Sound acCallInWarp;
    public Vector2 targetCallInPos;
    public Tween twnCallIn;
    public SceneObject[] chargeLevels = [];
    public float chargeTimeMult = 1.2f;    // seconds of a step
    public Particles psChargeLevelUp, psChargeFinish;
    public AudioSource asrcChargeLevelUp;

    // Then it flies into the snake.
    public bool isMerging;
    public float mergeMoveSpeed = 10;
    public Vector2 mergeTargetPos;
    public Sound acMerge;

    // On its own it aims at the ship.
    public bool isTrackingPlayer;
    public float trackMult = 1;
    public SceneObject matrixShotWarn;

    public void CallIn(float health)
    {
        isCallingIn = true;
        enemy.maxHp = health;
        enemy.health = health;
        enemy.Host.SetActive(true);
        ShowCharge(0);
        Run(ComeIn());
    }

    /// <summary>Leaves for a place, and turns to it on the way.</summary>
    public void FlyTo(Vector2 place, float seconds)
    {
        Tweens.Stop(Transform);
        Transform.MoveTo(place, seconds);
        // The turn takes 30% of the time and the delay the other 70%, so that firing begins on
        // arrival: 0.3 and 0.7 of one second.
        container.TurnTo(WKUtils.Get2DRotationToward(place, Transform.Position), Turning * seconds).Then(() => DelayTrackFire((1 - Turning) * seconds));
    }

    public void DelayTrackFire(float delay) => After(delay, () =>
    {
        isTrackingPlayer = true;
        anim.Play("TrackFire", 0);
    });

    public void SetTrackMult(float factor) => trackMult = factor;

    public void OnFinishTrackFire() => StopTrackFire(false);

    public void StopTrackFire(bool instant)
    {
        // Several ways of ending lead here, among them death and being disabled, so a node that is
        // not aiming is left alone.
        if (!isTrackingPlayer)
            return;
        // The snake's MatrixActivate watches this, and starts its next round when no split node
        // has it set.
        isTrackingPlayer = false;
        matrixShotWarn?.SetActive(false);
        trackMult = 1;
        Tweens.Stop(container);
        // A node that dies or is disabled is set straight at once; one that lives on eases back in
        // 0.3 seconds.
        if (instant)
            container.LocalRotation = 0;
        else
            container.LocalTurnTo(0, Turning);
    }

    IEnumerator<Wait> ComeIn()
    {
        var height = GameManager.screenHalfHeight;
        // It keeps its column but ends within 80% of the screen: with a half height of 5, between
        // -4 and 4.
        targetCallInPos = new Vector2(Transform.Position.X, Rand.Range(-height, height)) * Inside;
        // Without a warning effect there is no wait for it either, and the leap comes at once.
        if (psCallInWarning != null)
        {
            psCallInWarning.Transform.Position = targetCallInPos;
            psCallInWarning.Play();
            yield return callInWarningDur;
        }
        fxCallInWarp?.SetActive(true);
        if (acCallInWarp != null)
            SoundManager.instance.PlaySoundFx(acCallInWarp);
        twnCallIn.Stop();
        twnCallIn = Transform.MoveTo(targetCallInPos, callInWarpDur).With(Ease.OutExpo);
        psCallInArrive?.Play();
        yield return callInWarpDur;
        fxCallInWarp?.SetActive(false);
        // Three levels take 3 * 1.2 = 3.6 seconds and sound at pitches of about 0.33, 0.67 and 1.
        // The finish plays as the last level begins, not after it.
        for (var level = 1; level <= chargeLevels.Length; level++)
        {
            ShowCharge(level);
            psChargeLevelUp?.Play();
            if (asrcChargeLevelUp != null)
            {
                // Without the cast, whole numbers would divide to 0 for all but the last level.
                asrcChargeLevelUp.Pitch = (float)level / chargeLevels.Length;
                asrcChargeLevelUp.Play();
            }
            if (level == chargeLevels.Length)
                psChargeFinish?.Play();
            yield return chargeTimeMult;
        }
        isMerging = true;
        // From here on it cannot be hit, as its enemy is hidden until AddNode shows the node in
        // the chain or a skill shows the enemy again.
        enemy.Host.SetActive(false);
        ShowCharge(0);
    }

    void ShowCharge(int level)
    {
        // Level 2 of 3 lights the first two; 0 puts out all of them.
        for (var i = 0; i < chargeLevels.Length; i++)
            chargeLevels[i].SetActive(i < level);
    }

    void Merge()
    {
        // Read anew each frame, as the snake moves on while the node flies after it.
        mergeTargetPos = snake.Transform.Position;
        Transform.Rotation = WKUtils.Get2DRotationToward(Transform.Position, mergeTargetPos);
        Transform.Position = WKAttractMine.Toward(Transform.Position, mergeTargetPos, mergeMoveSpeed * Time.Delta);
        if (Vector2.DistanceSquared(Transform.Position, mergeTargetPos) > Near * Near)
            return;
        isMerging = isCallingIn = false;
        // Coming within 0.1 of the snake is enough, since the teleport sets it right behind the
        // last body node.
        snake.AddNode(this, true);
        Flash();
        if (acMerge != null)
            SoundManager.instance.PlaySoundFx(acMerge);
    }

    void TrackPlayer()
    {
        if (PlayerController.Instance is not { } ship)
            return;
        // The short way round keeps it from turning nearly full circle when the ship crosses the
        // angle where the count starts over.
        var left = WKUtils.ShortWay(WKUtils.Get2DRotationToward(container.Position, ship.Transform.Position) - container.Rotation);
        // Each frame closes a share of what is left: at 0.02 seconds and a trackMult of 1 that is
        // 0.16, or 14.4 of 90 degrees. The limit of 1 stops a long frame from turning past the
        // ship.
        container.Rotation += left * Math.Min(1, Aiming * trackMult * Time.Delta);
    }
}
