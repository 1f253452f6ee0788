namespace Torvane;

/// <summary>
/// Every ship and every drone beats every boss of the campaign, and none takes far longer for it than its other fights, and those of the others with that
/// boss, let expect. Who aims at a shut part, or past an open one, is found so, and nobody has to keep the figures.
/// <c>REPORT=/tmp/harm.txt ./test BossHarm --long</c> writes down how long each fight took, the strangest first.
/// </summary>
public class BossHarmTests
{
    public enum Arm { Ship, EvolvedShip, Drone }

    readonly record struct Fight(Arm Arm, int Number, int Level, double Seconds, double Expected = 0)
    {
        const double Far = 4; // times as long: drone 14 throws its stones anywhere, and small bosses meet few

        bool IsEndless => Seconds >= BossFight.Longest;

        public bool IsFault => IsEndless || Seconds > Far * Expected;

        public override string ToString() =>
            $"{Arm} {Number} {(IsEndless ? "does not beat" : "beats")} the boss of level {Level} in {Seconds:0} s; {Expected:0} s were expected";
    }

    [Theory, Trait("Category", "Long"), InlineData(Arm.Ship), InlineData(Arm.EvolvedShip), InlineData(Arm.Drone)]
    public void None_is_helpless_against_any(Arm arm)
    {
        var count = arm == Arm.Drone ? DroneTemplates.Count : ShipModel.All.Count();
        var levels = Chapter.All.SelectMany(static chapter => chapter.WrittenLevels).Where(static level => level % LevelManager.BossEvery == 0);
        var fights = (from level in levels from number in Enumerable.Range(1, count) select Fly(arm, number, level)).ToList();
        var usual = fights.GroupBy(static fight => fight.Number)
            .ToDictionary(static row => row.Key, static row => Median(row.Select(static fight => fight.Seconds)));
        var times = fights.GroupBy(static fight => fight.Level)
            .ToDictionary(static column => column.Key, column => Median(column.Select(fight => fight.Seconds / usual[fight.Number])));
        fights = [.. fights.Select(fight => fight with { Expected = usual[fight.Number] * times[fight.Level] })
            .OrderByDescending(static fight => fight.Seconds / fight.Expected)];
        if (Environment.GetEnvironmentVariable("REPORT") is { Length: > 0 } path)
            File.AppendAllLines(path, fights.Select(static fight => $"{fight}"));

        // Luck decides some fights, but not three in a row.
        var faults = fights.Where(static fight => fight.IsFault && Again(fight, seed: 2).IsFault && Again(fight, seed: 3).IsFault).ToList();
        Assert.True(faults.Count == 0, string.Join("\n", faults));

        static Fight Again(Fight fight, int seed) => Fly(fight.Arm, fight.Number, fight.Level, seed) with { Expected = fight.Expected };
    }

    static Fight Fly(Arm arm, int number, int level, int seed = 1)
    {
        const float Sway = 1.2f; // so far that a drone beside the ship comes below the boss, too
        var (ship, drone) = arm == Arm.Drone ? (1, number) : (number, 0);
        using var game = new TestGame(seed);
        BossFight.Begin(game, level, difficulty: 1, ship);
        var (player, gun) = (Player.Instance, PlayerController.Instance);
        if (arm == Arm.EvolvedShip)
            (ItemManager.evolveLevel[ship - 1], player.evolveIntervalMult, player.evolveActiveDurMult) = (3, 0.1f, 1000); // soon, and for good
        player.ChangePlayer(ship - 1);
        if (drone > 0)
        {
            // None is meant to beat a boss alone. Those with a skill are stronger, and use it seldom.
            GameManager.Instance.talentDroneDamageValue = DifficultyCurve.Of(level).Boss / (drone > ItemManager.TOTAL_MINISHIPS ? 6 : 1.5f);
            gun.shootBanned = true;
        }
        var isWon = game.RunUntil(() =>
        {
            BossFight.Follow(Sway);
            if (gun.typeBull != ship - 1) // the boss has dropped another one
                player.ChangePlayer(ship - 1);
            if (drone > 0 && !MiniShipManager.Drone(drone).Host.Active)
                BonusMiniController.ShowDrone(drone - 1);
            return GameManager.state == GameManager.State.WaitWin;
        }, BossFight.Longest);
        return new(arm, number, level, isWon ? Time.Now : BossFight.Longest);
    }

    static double Median(IEnumerable<double> figures) => figures.Order().ElementAt(figures.Count() / 2);
}
