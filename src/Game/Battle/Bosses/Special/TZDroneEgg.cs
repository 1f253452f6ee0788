/*
 * Takes a drone through its stages by timers: Live starts the work of the present stage, whose end
 * calls NextState, and ChangeState leads back to Live. In the last stage MoveRandom loops,
 * choosing a place and flying there, and Arrive ends each flight. Anchors are borrowed from the
 * manager's connectEndPos stack, which is shared, so each one taken has to be pushed back when the
 * drone leaves it or is disabled.
 */
namespace Torvane.TZScript;

/// <summary>
/// The order matters, since NextState adds 1 to get the next stage.
/// </summary>
public enum DroneState { Egg, Head, Wing }

/// <summary>An egg that hatches into a head; that grows wings, and flies from one anchor to the next.</summary>
public sealed class TZDroneEgg : Component
{
    const float Hatching = 2, Growing = 1, Flight = 3;

    public TZConnectorManager manager;
    public DroneState currentState;
    public SceneObject m_Egg, m_Head, m_Wing;
    public Transform mTrans;
    public Transform newTrans;                    // the anchor that it holds
    public Vector2 newPos;                        // where it flies to
    public Animator mAnimator;
    public Enemy mEnemy;
    public float delayTimeIdle = Rand.Range(5f, 30);

    public bool isMoving { get; private set; }

    public void ChangeState(DroneState state)
    {
        currentState = state;
        m_Egg.SetActive(state == DroneState.Egg);
        m_Head.SetActive(state != DroneState.Egg);
        m_Wing.SetActive(state == DroneState.Wing);
        // On an inactive host only the looks change here; OnEnabled calls Live later.
        if (Host.Active)
            Live();
    }

    public void NextState()
    {
        if (currentState != DroneState.Wing)
            ChangeState(currentState + 1);
    }

    protected override void OnWake()
    {
        mTrans ??= Transform;
        mEnemy ??= Get<Enemy>();
    }

    protected override void OnEnabled() => Live();

    /// <summary>It gives its anchor back, and is an egg again.</summary>
    protected override void OnDisabled()
    {
        Rest();
        ChangeState(DroneState.Egg);
        mAnimator.Play("Idle");
        if (manager == null)
            return;
        manager.DisableConnect(this);
        GiveBack(ref newTrans);
    }

    void Live()
    {
        // Clears timers, coroutines and tweens first, so that a stage entered anew never runs two
        // of them side by side.
        Rest();
        switch (currentState)
        {
            case DroneState.Egg:
                After(Hatching / TZConnectorManager.Haste, NextState);
                break;
            case DroneState.Head:
                mTrans.LocalScale = new(0.5f);
                mTrans.ScaleTo(1, Growing / TZConnectorManager.Haste).Then(NextState);
                break;
            default:
                manager.EnableConnect(this);
                mAnimator.Play("Idle");
                Run(MoveRandom());
                break;
        }
    }

    void Rest()
    {
        CancelAll();
        HaltAll();
        Tweens.Stop(mTrans);
        isMoving = false;
    }

    IEnumerator<Wait> MoveRandom()
    {
        while (true)
        {
            // The old anchor goes back only after the next is popped; pushed earlier, it would lie
            // on top and be drawn again at once.
            var left = newTrans;
            newTrans = manager.connectEndPos.TryPop(out var free) ? free : null;
            newPos = newTrans != null ? newTrans.Position : new(Rand.Range(-3f, 3), Rand.Range(-6.5f, 6.5f));
            GiveBack(ref left);
            isMoving = true;
            manager.DisableConnect(this);
            mAnimator.Play("Fly");
            mTrans.Rotation = QorUtil.GetZangleFromTwoPosition(mTrans.Position, newPos);
            mTrans.MoveTo(newPos, Flight / TZConnectorManager.Haste).With(Ease.Linear).Then(Arrive);
            // Counts from take-off, not from arrival: at a Haste of 1, a delay of 5 leaves 2
            // seconds at rest after a flight of 3.
            yield return delayTimeIdle;
        }
    }

    void Arrive()
    {
        mTrans.Rotation = 0;
        mAnimator.Play("Idle");
        isMoving = false;
        manager.EnableConnect(this);
    }

    void GiveBack(ref Transform anchor)
    {
        if (anchor != null)
            manager.connectEndPos.Push(anchor);
        // Cleared through the ref, so a second call cannot push the same anchor twice.
        anchor = null;
    }
}
