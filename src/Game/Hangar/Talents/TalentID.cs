namespace Torvane;

/// <summary>The permanent battle bonuses of the player.</summary>
public enum TalentID
{
    SUPER_TIME, SHIELD_TIME, BOMB_DAMAGE, DAMAGE, SLOW_ENEMY, SLOW_BULLET, QUEST_ITEM, LUCKY_SHIP, DRONE_TIME, DRONE_DAMAGE,
    EVOLVE_TIME, STONE_RATE, POWER_UP,
}
