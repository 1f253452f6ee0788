/*
 * Plays whole survival matches against the local server, from the request to join up to the
 * result, and judges pilots by many of them. FlyAll runs eight seeds for each room type through
 * Fly, which drives a clock of its own, joins, steps pilot and game, and checks the gold. The two
 * tests then count the wins of good pilots and take the middle wave of average ones.
 */
namespace Torvane;

/// <summary>Pilots enter survival rooms by their door, and fly until they fall or are the last ones.</summary>
[Trait("Category", "Long")]
public sealed class SurvivalFlightTests(Xunit.Abstractions.ITestOutputHelper output)
{
    [Fact]
    public void A_good_pilot_is_the_last_one_now_and_then() => Assert.InRange(FlyAll(Skill.Good).Count(static result => result.IsWin), 1, 10);

    [Fact]
    public void An_average_pilot_sees_half_of_the_waves()
    {
        var waves = FlyAll(Skill.Average).Select(static result => result.Wave).Order().ToArray();
        // The middle of the sorted waves, the upper one of an even count: of 24 results it is
        // index 12.
        Assert.InRange(waves[waves.Length / 2], 10, 18);
    }

    SurvivalResult[] FlyAll(Skill skill)
    {
        const int Flights = 8;
        // The type shifts the seeds by eight, so no two types share one: type 0 flies 1 to 8, type
        // 1 flies 9 to 16.
        return [.. Enum.GetValues<PvPSurvivalType>().SelectMany(type => Enumerable.Range(1, Flights).Select(seed => Fly(type, skill, seed + Flights * (int)type)))];
    }

    SurvivalResult Fly(PvPSurvivalType type, Skill skill, int seed)
    {
        using var game = new TestGame(seed);
        // A Monday has rooms of a hundred, a Tuesday of thirty, a Saturday squads.
        var now = new DateTime(2027, 1, type switch { PvPSurvivalType.Survival100 => 4, PvPSurvivalType.Survival30 => 5, _ => 9 }, 12, 0, 0, DateTimeKind.Utc);
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        PilotShips.Equip(40, 2, isLent: true); // as fast as the players of all levels
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = type;
        // Read before joining, so that the check at the end covers all that the match takes and
        // gives.
        var gold = GoldInapp.ReadGold();
        if (type == PvPSurvivalType.SurvivalSquad)
            SurvivalHomeManager.SendQuickJoinSquad();
        else
            SurvivalHomeManager.SendJoinCmd();
        var pilot = new Pilot(skill, seed) { Wants = IsBest };
        var (wave, waves) = (0, "");
        // At 60 frames a second this allows 900 seconds, waiting for the room included. The pilot
        // steers only once the survival mode runs, while the game steps from the first frame.
        for (var frame = 0; frame < 60 * 900 && SurvivalGameManager.Result == null; frame++)
        {
            now = now.AddSeconds(1 / 60d);
            if (BattleMode.Current is SurvivalMode)
                pilot.Step();
            game.Step();
            if (BattleMode.Current is SurvivalMode && SurvivalManager.GetMyWave != wave)
                waves += $" {wave = SurvivalManager.GetMyWave}:{(now - began).TotalSeconds:0}";
        }
        var result = SurvivalGameManager.Result;
        output.WriteLine($"{result} {SurvivalManager.instance.deadReason}, seconds by wave:{waves}");
        const int MostGifts = 5000; // that a lucky guest may have brought on the way
        Assert.InRange(GoldInapp.ReadGold() - gold, result.Gold, result.Gold + MostGifts);
        Assert.False(MatchLedger.LoseOpen());
        return result;
    }

    /// <summary>Of the three of a wave only one can be taken.</summary>
    static bool IsBest(SceneObject pickup)
    {
        var all = ((SurvivalGameManager)GameManager.Instance).GetSurvivalItemManager.itemList;
        // Anything that is no survival item is wanted. Equals do not beat each other, so two of
        // the same worth are both wanted, but a Power (5) beside a Card (6) is not.
        return pickup.Get<SurvivalItemController>() is not { item: { } item } || all.All(other => Worth(other.item) <= Worth(item));

        static int Worth(SurvivalItemInfo item) => item.type switch
        {
            SurvivalItem.Card => 6,
            SurvivalItem.Power => 5,
            SurvivalItem.Evolve => 4,
            SurvivalItem.Skin => 3,
            SurvivalItem.Super => 2,
            SurvivalItem.Drone or SurvivalItem.DroneSkin1 => 1,
            _ => 0,
        };
    }
}
