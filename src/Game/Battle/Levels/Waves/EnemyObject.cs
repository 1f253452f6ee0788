namespace Torvane;

/// <summary>What a wave's record says of one enemy. The modes and difficulties change it before the enemy is made.</summary>
public sealed class EnemyObject
{
    public int hp;
    public int pointForDie;

    public bool dropBonus;
    public int dropType, percentBonus;
    public int dropBonusEnemy;
    public bool isDropBonusDailyChallenge;

    public bool isFire, isFireBomb, isDeadZone, isLoop, isFrozenAttack;
    public float delayStartFire, timeLoop, speedBullet;
    public int rateFire = 100;

    public bool isShield;
    public float timeDelayShield, delayDisableShield;

    /// <summary>The template of its own, where its kind has one; else the mode chooses.</summary>
    public string template;

    public int typeEnemy, bigEnemy;
    public bool boss;
    public int elemTrailType, elemDBombType;
    public bool isV2Behave;
    public int V2Behave;
}
