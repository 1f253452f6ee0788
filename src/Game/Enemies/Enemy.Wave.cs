namespace Torvane;

/// <summary>What a wave makes of the enemy that it took from the pool.</summary>
public partial class Enemy
{
    public Picture[] sprBodyEnemyType = [], sprWingEnemyType = [];
    public SceneObject effectBigEnemy, fxFrozenAtt, fxFire;

    public int pointForDie;
    public int bigEnemy, typeBigEnemy;
    public int waveIndex;
    public int typeAttack;

    // The rolls of the special attacks (-1 is none), and below which value they come.
    public float randomFireSpecial = -1, randomFastAttack = -1, randomTeleAttack = -1, randomFrozenAttack = -1, randomFlyAttack = -1;
    public float maxRandomFire, maxFastAttack, maxTeleAttack, maxFlyAttack;

    /// <summary>Takes over the values of its record.</summary>
    [StandIn]
    public virtual void SetInfo(int hp, int percentDrop, int dropType, int point, float delayFireStart, float speedBullet, bool isFire,
        bool isFireBomb, bool isLoop, float timeLoop, bool isShield, float timeDelayShield, bool isFrozenAttack, int typeEnemy,
        float randomTimeShot, DropBonusEnemy dropBonusEnemy, bool isDeadZone, int fireRate, int bigEnemy, bool isDropDaily, int v2Behave,
        float delayDisableShield) => SetHp(hp);

    /// <summary>Its look, first shot, shield, special attacks and health for the present mode and level.</summary>
    /// <param name="timeFlyEnd">How long it flies in; below zero where nobody says.</param>
    [StandIn]
    public void StartNew(float timeFlyEnd, int color) { }
}
