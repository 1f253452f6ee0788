using System.Numerics;

namespace Torvane;

/// <summary>A player's ships as sets of bits: which he owns, which skins of each, and how strong each is. Ships and skins count from 1.</summary>
public class UserShip
{
    public string userId;
    public int ships;
    public int[] skins = new int[10], power = new int[10];

    public UserShip setShip(int ship)
    {
        ships |= Bit(ship);
        return this;
    }

    public UserShip unsetShip(int ship)
    {
        ships &= ~Bit(ship);
        return this;
    }

    public UserShip setSkin(int ship, int skin)
    {
        Place(ref skins, ship) |= Bit(skin);
        return this;
    }

    public UserShip unsetSkin(int ship, int skin)
    {
        Place(ref skins, ship) &= ~Bit(skin);
        return this;
    }

    public UserShip setPower(int ship, int value)
    {
        Place(ref power, ship) = value;
        return this;
    }

    public bool hasShip(int ship) => (ships & Bit(ship)) != 0;

    public bool hasSkin(int ship, int skin) => (Place(ref skins, ship) & Bit(skin)) != 0;

    /// <summary>0 without any.</summary>
    public int getHighestShipId() => Highest(ships);

    public int getHighestSkinId(int ship) => Highest(Place(ref skins, ship));

    /// <summary>One of the owned ships, 0 without any.</summary>
    /// <param name="range">Draws a number from the first to below the second.</param>
    public int getRandomShip(Func<int, int, int> range) => Draw(ships, range);

    /// <summary>One of the owned skins of a ship, 0 without any.</summary>
    public int getRandomSkin(int ship, Func<int, int, int> range) => Draw(Place(ref skins, ship), range);

    static int Bit(int number) => 1 << (number - 1);

    static int Highest(int bits) => 32 - BitOperations.LeadingZeroCount((uint)bits);

    static int Draw(int bits, Func<int, int, int> range)
    {
        var owned = Enumerable.Range(1, 32).Where(number => (bits & Bit(number)) != 0).ToArray();
        return owned.Length == 0 ? 0 : owned[range(0, owned.Length)];
    }

    /// <summary>A later ship makes the list longer.</summary>
    static ref int Place(ref int[] list, int ship)
    {
        if (ship > list.Length)
            Array.Resize(ref list, ship);
        return ref list[ship - 1];
    }
}
