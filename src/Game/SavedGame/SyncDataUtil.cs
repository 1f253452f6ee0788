/*
 * Holds constants and lookup tables that other code reads as limits and bonuses. Several talent
 * names share one array, so a write to an element of VALUE_TALENT_SUPER_TIME also changes the
 * shield and drone times.
 */
namespace Torvane;

/// <summary>Numbers that hold for the whole game: how many there are of everything, and what talents give.</summary>
[StandIn]
public static partial class SyncDataUtil
{
    /// <summary>
    /// ProfileCopy takes several of these as row counts: ships run from 1 to 15, talents from 0 to
    /// 12, and a number outside makes it refuse the whole copy.
    /// </summary>
    public const int MAX_LEVEL = 200, MAX_SHIP = 15, MAX_ZAROZED_SHIP = 15, MAX_DRONE = 15, MAX_TALENT = 13, MAX_PILOT = 30, MAX_WING = 32, MAX_SKIN_DRONE = 15,
        MAX_SKIN_SHIP_NEW = 7, START_BULLET = 7, MAX_BULLET = 15, POWER = 40, LEVEL_EVOLVE_OPEN = 6, MAX_VIDEO_INGAME = 6,
        LEVEL_EVENT = 12;

    // By talent level, from 1.
    public static readonly float[]
        VALUE_TALENT_SUPER_TIME = [0.6f, 1.3f, 2, 2.6f, 3.3f, 4, 4.6f, 5.3f, 6, 6.6f, 7.3f, 8],
        VALUE_TALENT_SHIELD_TIME = VALUE_TALENT_SUPER_TIME,
        VALUE_TALENT_DRONE_TIME = VALUE_TALENT_SUPER_TIME,
        VALUE_TALENT_BOMB_DAMAGE = [2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 25],
        VALUE_TALENT_SLOW_ENEMY = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_SLOW_BULLET = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_STONE_RATE = VALUE_TALENT_BOMB_DAMAGE,
        VALUE_TALENT_DAMAGE = [1.6f, 3.3f, 5, 6.6f, 8.3f, 10, 11.6f, 13.3f, 15, 16.6f, 18.3f, 20],
        VALUE_TALENT_LUCKY_SHIP = VALUE_TALENT_DAMAGE,
        VALUE_TALENT_DRONE_DAMAGE = VALUE_TALENT_DAMAGE,
        VALUE_TALENT_QUEST_ITEM = [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60],
        VALUE_TALENT_EVOLVE_TIME = [0.3f, 0.6f, 1, 1.3f, 1.6f, 2, 2.3f, 2.6f, 3, 3.3f, 3.6f, 4];

    /// <summary>
    /// Four entries against twelve in the tables above; an index that suits those can run past the
    /// end here.
    /// </summary>
    public static readonly int[] VALUE_TALENT_POWER_UP = [2, 3, 4, 5];
}
