namespace Torvane;

/// <summary>What a great mouth spits out. The first kind aims at the ship, the third is girt with a ring that swells; the second has only its gun.</summary>
public class HeroEnemyMouthMini : Component
{
    public int typeMouth = 1;
    public BossMinimove enemyRotate;
    public BossMoveRandom enemyMove;
    public QorShotCtrl ubhAim, ubhLinear;
    public Transform ringFx;

    public void BeDestroy()
    {
        WKDebug.Log(DevId.Quessa, "MINI DESTROY");
        enemyMove.StopMove();
        PoolUtils.Despawn(Transform, false);
    }

    protected override void OnEnabled()
    {
        if (typeMouth == 1)
            Run(Aim());
        else if (typeMouth == 3)
            Run(Swell());
    }

    IEnumerator<Wait> Aim()
    {
        while (true)
        {
            enemyRotate.keepStraight = false;
            yield return 2;
            ubhAim.StartShotRoutine();
            yield return 2;
            ubhAim.StartShotRoutine();
            yield return 1;
            enemyRotate.keepStraight = true;
            yield return 1;
            ubhLinear.StartShotRoutine();
            yield return 2;
        }
    }

    IEnumerator<Wait> Swell()
    {
        ringFx.LocalScale = Vector2.One;
        while (true)
        {
            yield return 3;
            ringFx.ScaleTo(2, 1);
            yield return 3;
            ringFx.ScaleTo(1, 1);
        }
    }
}
