/*
 * Runs two independent behaviours, chosen by flags. With isShield, a routine begun on enabling
 * switches objShield on and off. With isDestroyAtt, OnFrame counts through two timed vertical
 * moves, and the second starts WaitDestroy, which ends the enemy. Both read the state of the
 * shared Enemy.
 */
namespace Torvane;

/// <summary>An enemy with a shield that comes and goes, or one that dives and bursts.</summary>
public sealed class EnemySpecial : Component
{
    const float FlyTime = 1, HideTime = 0.1f;

    public Enemy enemy;
    public SceneObject body;

    public bool isShield;
    public float timeDelayShield;
    public SceneObject objShield;

    public bool isDestroyAtt;
    public float posYStart;
    public float timeDelayStartMove, timeStartMove, timeDelayDestroy;
    public Animator animBomb;
    public QorShotCtrl gunAttack;

    float posYEnd, time;
    int moveStep;

    protected override void OnWake() => enemy = enemy != null ? enemy : Get<Enemy>() ?? InParents<Enemy>();

    protected override void OnEnabled()
    {
        // The burst hides the body, so an object reused from the pool must show it again.
        if (body != null)
            body.SetActive(true);
        if (isShield)
            Run(WaitDelayShield());
        posYEnd = Rand.Range(-2.5f, 1.5f);
        time = 0;
        moveStep = 0;
    }

    protected override void OnDisabled()
    {
        if (animBomb != null)
            animBomb.On = false;
    }

    protected override void OnFrame()
    {
        if (!isDestroyAtt || moveStep > 1 || enemy.checkFrozen)
            return;
        time += Time.Delta;
        // The second wait runs from the start of the first move, not its end: a timeStartMove of 3
        // leaves 2 seconds at posYStart.
        if (time < (moveStep == 0 ? timeDelayStartMove : timeStartMove))
            return;
        time = 0;
        // Tests the old step, then advances it; at 2 the guard above ends the sequence.
        if (moveStep++ == 0)
        {
            Transform.MoveYTo(posYStart, FlyTime);
            return;
        }
        if (animBomb != null)
            animBomb.On = true;
        Transform.MoveYTo(posYEnd, timeDelayDestroy);
        Run(WaitDestroy());
    }

    IEnumerator<Wait> WaitDelayShield()
    {
        while (true)
        {
            yield return timeDelayShield;
            // EMP is checked only at this moment; if active, the shield skips this round.
            objShield.SetActive(enemy.curEmpDur <= 0);
            yield return timeDelayShield;
            objShield.SetActive(false);
        }
    }

    /// <summary>It bursts. Nobody killed it, but its wave must not wait for it.</summary>
    IEnumerator<Wait> WaitDestroy()
    {
        // Frozen frames take nothing off the countdown.
        for (var left = timeDelayDestroy; left > 0; left -= enemy.checkFrozen ? 0 : Time.Delta)
            yield return Wait.Frame;
        if (body != null)
            body.SetActive(false);
        GameManager.Instance.PlayOneShotExplosion("EffHitBull8", Transform.Position, false);
        if (gunAttack != null)
            gunAttack.StartShotRoutine();
        yield return HideTime;
        enemy.health = 0;
        enemy.LeaveWave();
        if (enemy.enemyOld)
            Host.Destroy();
        else
            PoolUtils.Despawn(Transform, true);
    }
}
