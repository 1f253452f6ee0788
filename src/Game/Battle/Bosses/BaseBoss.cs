namespace Torvane;

/// <summary>
/// A boss that fights with skills instead of choreographed phases: it flies from point to point, and on each it performs the next skill of its list.
/// </summary>
public class BaseBoss : Component
{
    public ObjectContainer pool, localPool;   // what its effects and its spells take their objects from
    public Enemy enemy;
    public BossMinimove bossMinimove;
    public Animator anim, animPhase2;
    public Transform bossTf;
    public Transform startPoint;              // also the middle of its spells
    public List<Transform> listPoint = [];    // at least two
    public List<Action> actionList = [];
    public TargetDetection<Player> playerDetection;
    public List<Player> targets = [];
    public List<Sound> audioList = [];
    public QorBaseShot[] allShots = [];
    public int curAction, curPoint = 10000;
    public float START_DELAY = 1, MOVE_TO_START_TIME = 2.5f, TIME_BEETWEEN_MOVE = 1, PATTERN_MOVE_TIME = 1.5f;
    public Tween curMove;
    public float changePhaseRatio = 0.7f;     // of its health: there it changes, and so much it has then
    public bool phaseChanged;
    public bool canHeal;

    protected override void OnBegin() => OnInit();

    public virtual void OnInit()
    {
        bossTf = Transform;
        TIME_BEETWEEN_MOVE += PATTERN_MOVE_TIME;
        playerDetection = new(["Player"], null, 2);
        pool?.OnInit();
        localPool?.OnInit();
        StartMoving();
        actionList = [];
    }

    public void StartMoving() => After(START_DELAY, FlyIn);

    public void StartPatternMoving()
    {
        Cancel(NextMove);
        Every(TIME_BEETWEEN_MOVE, TIME_BEETWEEN_MOVE, NextMove);
    }

    public void StopMoving()
    {
        Cancel(NextMove);
        curMove.Stop();
    }

    /// <summary>Flies to another of its points, and performs a skill there.</summary>
    public virtual void PatternMoving(Action skill)
    {
        if (listPoint.Count > 1)
        {
            var last = curPoint;
            do
                curPoint = Rand.Range(0, listPoint.Count);
            while (curPoint == last);
            curMove = bossTf.MoveTo(listPoint[curPoint].Position, PATTERN_MOVE_TIME).With(Ease.OutQuint).Then(() => skill?.Invoke());
        }
        else
            skill?.Invoke();
        if (skill != null && actionList.Count > 0)
            curAction = (curAction + 1) % actionList.Count;
    }

    public virtual void ChangePhase()
    {
        StopMoving();
        actionList.Clear();
        enemy.enableDamage = false;
        enemy.health = enemy.maxHp * changePhaseRatio;
    }

    public virtual void PlayAnim(string state) => anim.Play(state, 0);

    public virtual void PlayAnimPhase2(string state) => animPhase2.Play(state, 0);

    protected void NextMove() => PatternMoving(actionList.ElementAtOrDefault(curAction));

    public void PlaySound(int index, float volume = 1)
    {
        if (index < audioList.Count)
            SoundManager.instance.PlaySoundFx(audioList[index], volume, 0, 1);
    }

    void FlyIn() => curMove = bossTf.MoveTo(startPoint.Position, MOVE_TO_START_TIME).With(Ease.OutCubic).Then(StartPatternMoving);
}
