/*
 * Flies each ship at three levels with four seeds, twelve flights in all, and asks for eight wins;
 * a failure tells the wins level by level.
 */
namespace Torvane;

/// <summary>Who has earned a ship wins with it.</summary>
public class ShipFlightsTests
{
    public static TheoryData<int> Ships => [.. ShipModel.All.Select(static model => model.Number)];

    [Theory, Trait("Category", "Long"), MemberData(nameof(Ships))]
    public void An_average_pilot_wins_most_flights(int ship)
    {
        const int Tries = 4, Enough = 8;
        // The list keeps the flights, since both the count and the message go through them and a
        // lazy query would fly them again.
        var flights = new[] { 4, 9, 16 }.SelectMany(level => Enumerable.Range(1, Tries).Select(seed => Flight.Of(level, Skill.Average, seed, ship: ship)))
            .ToList();
        Assert.True(flights.Count(static flight => flight.IsWon) >= Enough,
            $"Ship {ship} wins {string.Join(", ", flights.GroupBy(static flight => flight.Level).Select(static group => $"{group.Count(static flight => flight.IsWon)} of {Tries} in level {group.Key}"))}.");
    }
}
