namespace Torvane;

/// <summary>
/// Marks the design of a campaign's boss: a static method that is told the difficulty, 1 to 3, for what the boss does on that alone. The level finds its slots
/// as "DataBossCampaign/LevelBoss20-1" to "-3".
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class BossAttribute(int level) : MarkAttribute
{
    public int Level => level;
}
