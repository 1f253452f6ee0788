namespace Torvane;

/// <summary>The moves that begin when it has flown in: dives, teleports, and what big enemies throw.</summary>
public partial class Enemy
{
    public Color red = Color.Hex("#FF4A5C");

    public bool isFast;                    // dives at the ship or through its row
    public float delayFastAttack = 1;
    public float loopFastAttack;
    public Vector2 posReFastAttack;
    public float rateTargetPlayer;
    public bool isTargetPlayer;
    public Transform posPlayer;
    public Vector2 targetPlayer;
    public float rotToPlayer;

    public bool isTeleAttack;
    public bool isTeleporting;             // nobody can aim at it
    public Vector2 newPosTele;

    public bool isFrozenAttack;            // freezes the ship's weapon when it dies

    public bool isFlyAttack;
    public float delayFly;
    public Vector2[] posRandomFly;
    public QorShotCtrl flyWeapon;
    public QorLinearLockOnShot qorShotFly;

    public QorShotCtrl qorAimFire;
    public QorLinearLockOnShot linearShot;

    protected Wait waitFastAttack, waitStartFastAttack, waitFlyAttack;
    protected Routine waitFastAttackCouroutine, waitTeleCouroutine, waitFlyAttCouroutine;

    [StandIn]
    public void StartFastAttack() { }

    [StandIn]
    public void StartTeleAttack() { }

    [StandIn]
    public void StartFlyAttack() { }

    [StandIn]
    public bool CheckFastAttackPlayer() => false;

    [StandIn]
    public bool IsGalagaDisable() => false;

    [StandIn]
    public void BigEnemyAtack() { }

    [StandIn]
    public void FireAimAttack() { }
}
