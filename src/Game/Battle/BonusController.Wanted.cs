/*
 * Sorts pickups by their type number, and GetRandomType gives the bullet item whatever it is
 * passed.
 */
namespace Torvane;

public partial class BonusController
{
    public const int SHIP_7_INDEX = 6, BULLET_ITEM_INDEX = 10, SUPER_ITEM_INDEX = 11, CHICKEN_ITEM_INDEX = 23;

    public static bool IsDropBonusTimePass(int type, bool isStone) => true;

    public static int GetRandomType(int typeBullet, int levelBullet) => BULLET_ITEM_INDEX;

    /// <summary>
    /// Ships are 0 to 9 and 13 to 22; 10 to 12 and 23 are not.
    /// </summary>
    public static bool IsShip(int type) => type is >= 0 and < 10 or >= 13 and < 23;

    public void SetType(int typeBonus, bool isTrailShip, int forcedSkin) { }

    public void SuperPower() { }
}
