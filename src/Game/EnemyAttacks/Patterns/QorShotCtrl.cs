namespace Torvane;

/// <summary>Fires a list of shots, one after another or by lot.</summary>
public class QorShotCtrl : QorMonoBehaviour
{
    /// <summary>One entry of the list.</summary>
    public class ShotInfo
    {
        public QorBaseShot _ShotObj;
        public float _AfterDelay;                 // until the next entry, by the kit's clock
        public string _AnimName;

        public ShotInfo() { }

        public ShotInfo(QorBaseShot shot, float afterDelay, string animName = null) =>
            (_ShotObj, _AfterDelay, _AnimName) = (shot, afterDelay, animName);
    }

    public List<ShotInfo> _ShotList = [];
    public bool _AtRandom;
    public bool _Loop = true;
    public int _Loops = -1;                       // by lot: how often the list begins anew; -1 is for ever
    public float globalAfterDelay = -1;           // 0 or more takes the place of every entry's delay

    // When it starts.
    public bool _StartOnAwake = true;
    public float _StartOnAwakeDelay = 1;
    public bool checkMove;                        // waits for its enemy to fly in as well
    public bool _StartOnEnable;                   // in place of the above
    public float _StartOnEnableDelay = 0.001f;
    public float startDelay;
    public bool canStartWhileShooting = true;

    // How fast it goes on. The three are multiplied.
    public float shotDelayMult = 1;               // of angry enemies
    public float shotDelayMultMult = 1;
    public float shotDelayMult_wkboss = 1;
    public float oriAfterDelayMult = -1;

    public bool isShotRoutinePaused;
    public Animator anim;
    public QorUtil.AXIS _AxisMove;
    public Action onFinish;
    public float onFinishDelay;

    public bool _Shooting { get; private set; }

    public bool isShooting => _Shooting;

    [StandIn]
    public void StartShotRoutine() { }

    [StandIn]
    public void StopShotRoutine() { }

    [StandIn]
    public virtual void SetAfterDelayMult(float mult) { }

    [StandIn]
    public void SetShoot(QorShotCtrl shotCrtl) { }
}
