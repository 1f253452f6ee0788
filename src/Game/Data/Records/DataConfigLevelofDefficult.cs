namespace Torvane;

/// <summary>What one difficulty step changes.</summary>
public class DataConfigLevelofDefficult
{
    public int hp;
    public float speedBulletChange, durationJumChange;
    public int timeLoopFireChange, fireRate, timeMoveChange, hpBoss;
}
