namespace Torvane;

/// <summary>Moves a bullet of the pattern kit, by the kit's clock. What a touch does is the business of the <see cref="EBull"/> beside it.</summary>
public class QorBullet : QorMonoBehaviour
{
    public EBull ebull;
    public List<EBull> ebulls = [];

    /// <summary>All that is seen of it, where that turns by itself.</summary>
    public Transform visualContainer;
    public float visualTurnSpin;              // degrees for each degree that the bullet turns

    public WKEBull explosiveBullet;
    public WKBouncingBullet bouncingBullet;
    public QorBaseShot owner;                 // the shot that launched it last
    public float maxSpeed, minSpeed;          // 0 is no limit
    public float homingAngleSpeedIncr;        // degrees a second, each second

    // How it seeks.
    public bool seekKestrunes = true;
    public int targetLayer;
    public bool flyUpIfNoTarget;
    public int homingCenterRandomRange = 1;
    public Transform _homingTarget;

    // How it jumps on from what it has hit, where it hits at once.
    public int ricochets;
    public float ricochetAngle = 30;
    public bool ricochetUpwardOnly = true;

    public bool _Shooting;

    public Enemy FireEnemy
    {
        set
        {
            foreach (var bull in ebulls)
                bull.fireEnemy = value;
        }
    }

    [StandIn]
    public void Shot(float speed, float angle, float accelSpeed, float accelTurn, bool homing, Transform homingTarget, float homingAngleSpeed,
        bool wave, float waveSpeed, float waveRangeSize, bool pauseAndResume, float pauseTime, float resumeTime, QorUtil.AXIS axisMove,
        float waveSpeedIncr, float waveRangeSizeIncr) { }

    [StandIn]
    public void StopMoving() { }
}
