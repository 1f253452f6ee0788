/*
 * Answers a rent request with one ship from 4 to 9 that the player does not own, or with an empty
 * response.
 */
namespace Torvane;

// On Saturdays there is a ship for rent, another one each week.
static partial class LocalWorld
{
    [Answers(ZelRequestType.GET_RENT)]
    static GetRentResponse Rent(GetRentRequest request)
    {
        const int First = 4, Last = 9, Hour = 5, Day = 25;
        var today = ItemManager.Now;
        var ships = Enumerable.Range(First, Last - First + 1).Where(static ship => !ItemManager.OwnsShip(ship)).ToArray();
        if (!EventCalendar.HasShipForRent(today) || ships.Length == 0)
            return new();
        // The pick shifts with what is owned: if 4, 6 and 9 are left, number 7 gives 7 % 3 = 1,
        // ship 6.
        var ship = ships[Round.At(today, 7).Number % ships.Length];
        return new() { data = new() { _id = ship - First + 1, index = ship, _reference = UpgradeWP.GetSpaceShipPrefsNew(ship), _price1 = Hour, _price2 = Day } };
    }
}
