namespace Torvane;

/// <summary>Fires a list of shots, one after another or by lot. The pauses between them count by the kit's clock.</summary>
public class QorShotCtrl : QorMonoBehaviour
{
    /// <summary>One entry of the list.</summary>
    public class ShotInfo
    {
        public QorBaseShot _ShotObj;
        public float _AfterDelay;                 // until the next entry
        public string _AnimName;

        public ShotInfo() { }

        public ShotInfo(QorBaseShot shot, float afterDelay, string animName = null) =>
            (_ShotObj, _AfterDelay, _AnimName) = (shot, afterDelay, animName);
    }

    public List<ShotInfo> _ShotList = [];
    public bool _AtRandom;                        // each once, then each once again
    public bool _Loop = true;
    public int _Loops = -1;                       // by lot: how often the list begins anew; -1 is for ever
    public float globalAfterDelay = -1;           // 0 or more takes the place of every entry's delay

    // When it starts.
    public bool _StartOnAwake = true;
    public float _StartOnAwakeDelay = 1;
    public bool checkMove;                        // waits for its enemy to fly in as well
    public bool _StartOnEnable;                   // at each showing, in place of the above
    public float _StartOnEnableDelay = 0.001f;
    public float startDelay;
    public bool canStartWhileShooting = true;

    // What the delays are multiplied with.
    public float shotDelayMult = 1;               // by angry enemies
    public float shotDelayMultMult = 1;
    public float shotDelayMult_wkboss = 1;
    public float oriAfterDelayMult = -1;

    public bool isShotRoutinePaused;
    public Animator anim;
    public Action onFinish;
    public float onFinishDelay;
    public Transform mTransform;

    readonly List<ShotInfo> waiting = [];

    public bool _Shooting { get; private set; }

    public bool isShooting => _Shooting;

    protected override void OnWake()
    {
        mTransform = Transform;
        if (checkMove && Get<PathMovement>() is { } mover)
            _StartOnAwakeDelay += mover.cuverPath ? mover.durationMove : mover.delayTimeStart;
        isShotRoutinePaused = false;
    }

    protected override void OnEnabled()
    {
        if (!_StartOnEnable)
            return;
        if (_StartOnEnableDelay > 0)
            Run(StartLater());
        else
            StartShotRoutine();
    }

    protected override void OnBegin()
    {
        if (_StartOnAwake && !_StartOnEnable)
            Run(StartByKitClock());
    }

    protected override void OnDisabled() => _Shooting = false;

    /// <summary>Starts the list. One that runs goes on as it is.</summary>
    public void StartShotRoutine()
    {
        if (_Shooting && !canStartWhileShooting)
            return;
        if (globalAfterDelay >= 0)
            foreach (var entry in _ShotList)
                entry._AfterDelay = globalAfterDelay;
        if (!CanFire() || _Shooting || !Host.Active)
            return;
        _Shooting = true;
        Run(FireList());
    }

    /// <summary>What its shots have begun they end.</summary>
    public void StopShotRoutine()
    {
        HaltAll();
        _Shooting = false;
    }

    /// <summary>Always counts from the factor before the first call.</summary>
    public virtual void SetAfterDelayMult(float mult)
    {
        if (oriAfterDelayMult < 0)
            oriAfterDelayMult = shotDelayMultMult;
        shotDelayMultMult = oriAfterDelayMult * mult;
    }

    /// <summary>Takes its timing from another one.</summary>
    public void SetShoot(QorShotCtrl shotCrtl)
    {
        _Loop = shotCrtl._Loop;
        _StartOnAwake = shotCrtl._StartOnAwake;
        _StartOnAwakeDelay = shotCrtl._StartOnAwakeDelay;
        _ShotList[0]._AfterDelay = shotCrtl._ShotList[0]._AfterDelay;
    }

    /// <summary>Without any delay it would fire without end in one frame.</summary>
    bool CanFire()
    {
        if (_ShotList.Count == 0)
        {
            Log.Warn("Cannot shot because ShotList is not set.");
            return false;
        }
        var hasShot = _ShotList.Exists(static entry => entry._ShotObj != null);
        var hasDelay = _ShotList.Exists(static entry => entry._AfterDelay > 0);
        if (!hasShot)
            Log.Warn("Cannot shot because all ShotObj of ShotList is not set.");
        if (!hasDelay)
            Log.Warn("Cannot shot because all AfterDelay of ShotList is zero.");
        return hasShot && hasDelay;
    }

    IEnumerator<Wait> StartLater()
    {
        yield return _StartOnEnableDelay;
        StartShotRoutine();
    }

    IEnumerator<Wait> StartByKitClock()
    {
        for (var start = QorTimer.Instance.In(_StartOnAwakeDelay); !QorTimer.Instance.HasCome(start);)
            yield return Wait.Frame;
        StartShotRoutine();
    }

    IEnumerator<Wait> FireList()
    {
        if (startDelay > 0)
            yield return startDelay;
        var loops = _Loops;
        waiting.Clear();
        waiting.AddRange(_ShotList);
        for (var index = 0; ;)
        {
            while (isShotRoutinePaused)
                yield return Wait.Frame;
            if (_AtRandom)
                index = Rand.Range(0, waiting.Count);
            var entry = waiting[index];
            Fire(entry);
            if (entry._AfterDelay > 0)
                for (var next = QorTimer.Instance.In(entry._AfterDelay * shotDelayMult * shotDelayMult_wkboss * shotDelayMultMult); !QorTimer.Instance.HasCome(next);)
                    yield return Wait.Frame;
            if (!_AtRandom)
            {
                if (!_Loop && index == waiting.Count - 1)
                    break;
                index = (index + 1) % waiting.Count;
                continue;
            }
            waiting.RemoveAt(index);
            if (waiting.Count > 0)
                continue;
            if (!_Loop || loops == 0)
                break;
            waiting.AddRange(_ShotList);
            loops--;
        }

        _Shooting = false;
        if (onFinish == null)
            yield break;
        if (onFinishDelay > 0)
            yield return onFinishDelay;
        onFinish();
    }

    void Fire(ShotInfo entry)
    {
        if (entry._ShotObj != null && entry._ShotObj.Host.Active)
        {
            entry._ShotObj.SetShotCtrl(this);
            entry._ShotObj.Shot();
        }
        if (anim != null && !string.IsNullOrEmpty(entry._AnimName))
            anim.Play(entry._AnimName, 0);
    }
}
