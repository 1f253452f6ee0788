/*
 * Checks that a battle won but cut short pays its prize or gives back its fare. For each scene in
 * the table a battle is started with energy as its fare, put into WaitWin, run for a while, and
 * then the program is closed or killed. After two fresh starts the test compares the prize, the
 * energy and the noted turn.
 */
namespace Torvane;

/// <summary>Some seconds lie between the last shot of a battle and its result, and the program may end in them.</summary>
public class VictoryPayTests
{
    const int Fare = 5;

    static readonly DateTime day = new(2027, 4, 28, 10, 0, 0, DateTimeKind.Utc); // of a tide

    /// <summary>
    /// By scene: what to choose before it is loaded, and where its prize can be read. Only growth
    /// of that number counts, so the readings need no common unit.
    /// </summary>
    static readonly Dictionary<string, (Action Choose, Func<float> Prize)> battles = new()
    {
        ["BossRush"] = (static () => GAMESTATE.raidLeague.league = NewbieEventManager.bossRushLevel = 1, static () => NewbieEventManager.GetBossRushCoin()),
        ["BossCampaign"] = (static () => GameManager.levelScene = 4, Gold),
        ["MiniBossMode"] = (static () => ItemManager.stageMiniSelect = 1, static () => ItemManager.GetMiniBossStage()),
        ["Terra"] = (static () => ItemManager.planetHero = 1, static () => HeroWorld.NextIn(1)),
        ["LevelHell"] = (static () => ItemManager.planetHero = 1, Gold),
        ["LevelEvent"] = (static () => GAMESTATE.version = EventCalendar.Tide(day).Number, static () => TideLevel.Won),
        ["LevelDailyChalenge"] = (static () => { }, Gold),
        ["Level"] = (static () => (ItemManager.isSpecialMode, ItemManager.levelSpecial) = (true, 2), static () => ItemManager.GetPassLevelSpecial(2)),
        ["BossWorldPlay"] = (static () => { }, static () => ItemManager.totalDameBossWorld),
    };

    public static TheoryData<string> Battles => [.. battles.Keys];

    /// <summary>Who closes the window has won. Who is cut off has either the prize or what the battle had cost, and never both.</summary>
    [Theory]
    [MemberData(nameof(Battles))]
    public void A_victory_pays_or_its_fare_comes_back(string scene)
    {
        var (choose, prize) = battles[scene];
        // Closing the window after one second still pays. Being killed then gives the fare and the
        // turn back instead, while 4.5 seconds are enough for the prize to be kept.
        Assert.Equal((true, false, false), End(after: 1, isKilled: false));
        Assert.Equal((false, true, true), End(after: 1, isKilled: true));
        Assert.Equal((true, false, false), End(after: 4.5, isKilled: true));

        (bool IsPaid, bool IsFareBack, bool IsTurnBack) End(double after, bool isKilled)
        {
            using var game = new TestGame();
            MachineClock.UtcNow = static () => day;
            DecodeData.Set(GAMESTATE.LEVEL, 60);
            // Fills the energy to exactly 100, so that the fare leaves 95 and 100 at the end means
            // it came back.
            ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
            GameManager.levelScene = 1;
            choose();
            // Fare and turn are noted before the energy is taken, and all of it before the scene
            // loads.
            BattleFare.Note(Fare, 0, []);
            TurnInPlay.Begin("test 1");
            ItemManager.SetPVPEnergy(-Fare);
            game.Load(scene);
            game.Run(1);
            var before = prize();
            ItemManager.totalDameInTurn = 100;
            GameManager.state = GameManager.State.WaitWin;
            game.Run(after);
            game.CatchUp();
            // Starts twice, because a fare must come back only once: a second return would make it
            // 105 and fail the comparison.
            for (var start = 0; start < 2; start++)
            {
                game.Restart(isKilled);
                // Set again after the restart, so that the new start is on the same day of the
                // tide.
                MachineClock.UtcNow = static () => day;
                game.Load("Start");
                Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
            }
            return (prize() > before, ItemManager.GetPVPEnergy() == 100, TurnInPlay.TakeBack("test") != null);
        }
    }

    static float Gold() => DecodeData.Get(GAMESTATE.GOLD);
}
