/*
 * Carries the boss's state as plain values; nothing here ties dead to currHp or endTime.
 */
namespace Torvane;

/// <summary>The current world boss.</summary>
public class WorldBossConfig
{
    public int id;
    public long beginTime, endTime;
    public int bossType;
    public long startHp, currHp;
    public bool dead;
    public int userCount;
    public string description, luckyUser;
}
