using System.Globalization;

namespace Torvane;

/// <summary>
/// Whether all that shoots hurts every boss of the campaign: each fights each to its end, and none may take far longer than the others with that boss
/// and it with the others let expect. So nobody has to know 2,250 figures.
/// <c>REPORT=/tmp/harm.txt ./test BossHarm --long</c> writes down the seconds of all, and how many times as long as expected that is.
/// </summary>
public class BossHarmTests
{
    public enum Arms { Ships, EvolvedShips, Drones }

    const double Far = 4; // times as long as expected

    static readonly int[] levels = [.. Chapter.All.SelectMany(static chapter => chapter.WrittenLevels).Where(static level => level % LevelManager.BossEvery == 0)];

    [Theory, Trait("Category", "Long"), InlineData(Arms.Ships), InlineData(Arms.EvolvedShips), InlineData(Arms.Drones)]
    public void Each_of_them_beats_every_boss(Arms arms)
    {
        var rows = Enumerable.Range(1, arms == Arms.Drones ? DroneTemplates.Count : ShipModel.All.Count()).Select(number => Array.ConvertAll(levels, level => Fight(arms, number, level))).ToArray();
        // What a boss takes beside the others is the same for most.
        var usual = Array.ConvertAll(rows, Median);
        var bosses = levels.Select((_, boss) => Median(rows.Select((row, arm) => row[boss] / usual[arm]))).ToArray();
        List<string> report = [], faults = [];
        for (var arm = 0; arm < rows.Length; arm++)
            for (var boss = 0; boss < levels.Length; boss++)
            {
                var (seconds, expected) = (rows[arm][boss], usual[arm] * bosses[boss]);
                var line = string.Create(CultureInfo.InvariantCulture, $"{arms} {arm + 1}, boss of level {levels[boss]}: {seconds:0} s, {expected:0} expected");
                report.Add(line);
                if (seconds >= BossFight.Longest || seconds > Far * expected)
                    faults.Add(line);
            }
        if (Environment.GetEnvironmentVariable("REPORT") is { Length: > 0 } path)
            File.AppendAllLines(path, report);
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    static double Fight(Arms arms, int number, int level)
    {
        const float Sway = 1.2f; // a drone beside the ship comes below the boss, too
        using var game = new TestGame(int.Parse(Environment.GetEnvironmentVariable("SEED") ?? "1"));
        var (ship, drone) = arms == Arms.Drones ? (1, number) : (number, 0);
        if (arms == Arms.EvolvedShips)
            ItemManager.evolveLevel[ship - 1] = 3;
        BossFight.Begin(game, level, difficulty: 1, ship);
        var (player, gun) = (Player.Instance, PlayerController.Instance);
        (player.evolveIntervalMult, player.evolveActiveDurMult) = (0.1f, 1000);
        gun.shootBanned = drone > 0;
        if (drone > 0)
            GameManager.Instance.talentDroneDamageValue = DifficultyCurve.Of(level).Boss / 1.5f; // percent: no drone is meant to beat a boss alone
        player.ChangePlayer(ship - 1);
        game.RunUntil(() =>
        {
            BossFight.Follow(Sway);
            if (gun.typeBull != ship - 1) // the boss has dropped another one
                player.ChangePlayer(ship - 1);
            if (drone > 0 && !MiniShipManager.Drone(drone).Host.Active)
                BonusMiniController.ShowDrone(drone - 1);
            return GameManager.state == GameManager.State.WaitWin;
        }, BossFight.Longest);
        if (Environment.GetEnvironmentVariable("ZZ") != null) File.AppendAllText("/tmp/zz", $"{arms} {number} {level} {player.evolve_currentActiveTime > 0}\n");
        return Time.Now;
    }

    static double Median(IEnumerable<double> figures) => figures.Order().ElementAt(figures.Count() / 2);
}
