namespace Torvane;

/// <summary>What kind of enemy this is.</summary>
public enum EnemyType
{
    _NONE, Normal, MiniBoss, OldBoss, WkBoss, WkBossPart, OldEnemy,
}
