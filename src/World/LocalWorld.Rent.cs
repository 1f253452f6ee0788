namespace Torvane;

// On Saturdays there is a ship for rent, another one each week.
static partial class LocalWorld
{
    /// <summary>What was offered today, by its number.</summary>
    sealed class DayOffers : IOfRound
    {
        public int day, ship, skin;

        int IOfRound.Round { get => day; set => day = value; }
    }

    static DayOffers OffersOfToday => Keep<DayOffers>(RoundOf(days: 1).Number);

    [Answers(ZelRequestType.GET_RENT)]
    static GetRentResponse Rent(GetRentRequest request)
    {
        const int Hour = 5, Day = 25;
        if (!EventCalendar.HasShipForRent(TimeOfPlayer)
            || OfWeek(Game.ShipsForRent, static ship => ship._id, ref OffersOfToday.ship) is not { } ship)
            return new();
        (ship._price1, ship._price2) = (Hour, Day);
        return new() { data = ship };
    }

    /// <summary>They take turns. What was offered stays for the day, whichever of the others he gets meanwhile.</summary>
    static T OfWeek<T>(IEnumerable<T> all, Func<T, int> numberOf, ref int offered) where T : class
    {
        var (things, known) = (all.ToArray(), offered);
        if (things.Length == 0)
            return null;
        var thing = Array.Find(things, thing => numberOf(thing) == known) ?? things[RoundOf(days: 7).Number % things.Length];
        offered = numberOf(thing);
        return thing;
    }
}
