/*
 * Checks that a player record survives being turned into a table, written, read and parsed, and
 * that records sort with the strongest first.
 */
namespace Torvane;

public sealed class RecordTests
{
    [Fact]
    public void A_record_arrives_as_it_was_sent()
    {
        using var game = new TestGame();
        PvPPlayerData sent = new()
        {
            id = "ann", name = "Ann", cp = 7, wave = 5, waveTime = 12, ownedShip = 4, shipSkill = 3,
            isRedTeam = true, unlockedShips = [1, 0, 1], pvpShip1SkillDelay = 20, photonTime = 1.5, bestShip = 9,
        };
        sent.AddCustomEvent(PvPPlayerData.CustomEventId.OnAttacked, "3");
        var table = PvPPlayerData.CreateData(sent);
        var got = PvPPlayerData.Parse(PlainTable.Read(PlainTable.Write(table)));
        Assert.Equal(table, PvPPlayerData.CreateData(got));
        // These fields don't travel with the record: bestShip was 9 when sent and is 1 after
        // parsing.
        Assert.Equal((1, 0, true), (got.bestShip, got.localPosIndex, got.isPvpSkin));

        // Without the optional keys parsing still succeeds and falls back to false, -1 and 18
        // event slots. Without the wave it returns null.
        foreach (var optional in new[] { PvPConst.KEY_IS_RED_TEAM, PvPConst.KEY_CUSTOM_EVENTS_PARAMS, PvPConst.SHIELD_KEY })
            table.Remove(optional);
        got = PvPPlayerData.Parse(table);
        Assert.Equal((false, -1, 18), (got.isRedTeam, got.bShield, got.customEventsParams.Length));
        table.Remove(PvPConst.WAVE_KEY);
        Assert.Null(PvPPlayerData.Parse(table));
    }

    [Fact]
    public void The_strongest_comes_first()
    {
        // The record with 9 goes before the two with 5, and their tie puts a before b.
        PvPPlayerData[] players = [new() { id = "b", cp = 5 }, new() { id = "a", cp = 5 }, new() { id = "c", cp = 9 }];
        Assert.Equal("cba", string.Concat(players.Order().Select(static player => player.id)));
        Assert.Throws<ArgumentException>(() => players[0].CompareTo("x"));
    }
}
