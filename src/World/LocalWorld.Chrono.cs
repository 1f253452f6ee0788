namespace Torvane;

// The chrono shop: six things a day, each once, and three times a day others.
static partial class LocalWorld
{
    sealed class Chrono : IOfRound
    {
        public const int Things = 6;

        public int number, resets;
        public List<int> things = [];
        public Dictionary<string, int> bought = [];

        int IOfRound.Round { get => number; set => number = value; }
    }

    [Answers("chrono.get")]
    static GetChronoItemsResponse ChronoThings(GetChronoItemsRequest request) => Tell(ChronoToday());

    [Answers("chrono.reset")]
    static GetChronoItemsResponse OtherChronoThings(ResetChronoItemsRequest request)
    {
        var today = ChronoToday();
        if (today.resets >= Game.ChronoRefreshesADay)
            return new() { status = 403 };
        today.resets++;
        (today.things, today.bought) = (DrawThings(), []);
        return Tell(today);
    }

    /// <summary>Gear has no place in the list, and can always be crafted.</summary>
    [Answers(UpdateProfileMessageId.ExchangeChronoShop)]
    static object ExchangeThing(UpdateProfileMessage message)
    {
        if (message.Text("id") is { } place && !ChronoToday().bought.TryAdd(place, message.Number("t")))
            return null;
        return new Dictionary<string, int> { ["s"] = 0, ["t"] = message.Number("t") };
    }

    [Answers(UpdateProfileMessageId.TransferChronoFragment)]
    static object TransferFragments(UpdateProfileMessage message) => message.Number("am") > 0 ? new Dictionary<string, int> { ["s"] = 0 } : null;

    static Chrono ChronoToday()
    {
        var today = Keep<Chrono>(Round.At(Now, 1).Number); // its day is the same for everybody, as its clock says
        if (today.things.Count == 0)
            today.things = DrawThings();
        return today;
    }

    /// <summary>What the player lacks comes first, and a fragment for anything last.</summary>
    static List<int> DrawThings() =>
    [
        .. Game.ChronoThings.OrderBy(static thing => Rand.Value + (thing.IsComplete ? 1 : 0)).Take(Chrono.Things - 1).Select(static thing => (int)thing.Kind),
        (int)TypeRewardAll.CUSTOM_PART_CHRONO_V,
    ];

    static GetChronoItemsResponse Tell(Chrono today) => new() { data = today.things, c = today.resets, b = [today.bought] };
}
