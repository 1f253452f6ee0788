/*
 * Flies sixteen special missions, four numbers in four kinds, and checks that each can be won
 * within four tries and lasts a fitting time. Choose sets the static mission state from within
 * each flight's set-up.
 */
namespace Torvane;

/// <summary>The missions of ships and drones, flown with what they ask for.</summary>
[Trait("Category", "Long")]
public class SpecialMissionFlights
{
    static readonly (bool IsDrone, int Mode)[] kinds = [(false, 0), (false, 1), (true, 0), (true, 2)];

    [Fact]
    public void Each_is_short_and_can_be_won()
    {
        foreach (var number in new[] { 1, 4, 7, 10 })
            foreach (var (isDrone, mode) in kinds)
            {
                var level = LevelFile.Find((isDrone ? "LevelDrone" : "LevelSpecial") + number).Level;
                // Seeds are flown lazily and stop at the first win; if all four lose, First throws
                // and the test fails.
                var flight = Enumerable.Range(1, 4)
                    .Select(seed => Flight.Of(level, Skill.Good, seed, revives: 2, ship: number, setUp: () => Choose(number, isDrone, mode)))
                    .First(static flight => flight.IsWon);
                Assert.True(flight.Waves.Sum() is > 100 and < 270, $"{(isDrone ? "D" : "S")}{number} in mode {mode} takes {flight.Waves.Sum():0} s.");
            }
    }

    static void Choose(int number, bool isDrone, int mode)
    {
        // Each field is written for each kind, so a drone's mode does not linger when a ship's
        // mission follows.
        ItemManager.isSpecialMode = true;
        (ItemManager.isSpecialDrone, ItemManager.droneSpecialMode, ItemManager.isSpecialSkin) = (isDrone, isDrone ? mode : 0, !isDrone && mode == 1);
        ItemManager.levelSpecial = ItemManager.levelDroneSpecial = number;
    }
}
