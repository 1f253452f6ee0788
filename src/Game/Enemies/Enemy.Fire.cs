namespace Torvane;

/// <summary>Its shots.</summary>
public partial class Enemy
{
    public bool isFire, isFireBomb, isDeadZone;
    public float speedBullet;
    public float speedSlowPer;             // by how much the player's talents slow its bullets
    public float delayStartFire;
    public bool isLoop;                    // fires again and again
    public float timeLoop;
    public float randomTimeShot;
    public int fireRate = 100;             // percent of its shots that come
    public bool isStopFire;                // held from outside
    public QorShotCtrl fireSpecial;

    public float timeTillNextShot;
    public float curTimeTillNextShot = -1; // -1 is none

    public bool shootingAllowed => !checkFrozen && curEmpDur <= 0 && isFire;

    [StandIn]
    public void StartFire(float delaytime) { }

    [StandIn]
    public void ActiveFire(bool isFireImediately) { }

    [StandIn]
    public void FireLoop() { }

    [StandIn]
    public void Fire() { }

    public void stopFire() => isFire = false;
}
