namespace Torvane;

// On Saturdays there is a ship for rent, another one each week.
static partial class LocalWorld
{
    [Answers(ZelRequestType.GET_RENT)]
    static GetRentResponse Rent(GetRentRequest request)
    {
        const int Hour = 5, Day = 25;
        var ships = Game.ShipsForRent.ToArray();
        if (!EventCalendar.HasShipForRent(TimeOfPlayer) || ships.Length == 0)
            return new();
        var ship = ships[RoundOf(days: 7).Number % ships.Length];
        (ship._price1, ship._price2) = (Hour, Day);
        return new() { data = ship };
    }
}
