/*
 * Checks how the short description of a group in a level's file becomes one record for each enemy.
 * Waves.Write wraps the group in a level and has WaveRows write its first wave; no game is needed.
 * Column then takes one value from all the records, in their order, to be compared with numbers
 * worked out by hand.
 */
namespace Torvane;

public class WaveRowsTests
{
    /// <summary>
    /// Rounding to two places lets most tests compare for equality, but sums of such values need a
    /// tolerance.
    /// </summary>
    static float[] Column(System.Text.Json.Nodes.JsonArray records, string key) => [.. records.Select(record => MathF.Round(record[key].ToFloat(), 2))];

    [Fact]
    public void A_formation_stands_as_it_is_drawn()
    {
        // Only the marked letters a and c come. The drawing is centred on (1, 3), with columns 0.5
        // and rows 0.9 apart: a stands one column left of the middle and half a row up, at (0.5,
        // 3.45), and c at (1, 2.55).
        var records = Waves.Write("""{ "who": "dart", "form": ["a b", " c "], "mark": "ac", "at": [1, 3], "path": "drop" }""");
        Assert.Equal(2, records.Count);
        Assert.Equal([0.5f, 1], Column(records, "x1"));
        Assert.Equal([3.45f, 2.55f], Column(records, "y1"));
        Assert.Equal([7, 7], Column(records, "y0")); // just out of sight
    }

    [Fact]
    public void A_twin_flies_the_same_mirrored_and_carries_nothing()
    {
        var records = Waves.Write("""{ "who": "dart", "form": ["x x x x"], "at": [2, 3], "path": "swoop", "gap": 0.5, "power": 2, "twin": true }""");
        // The first four records are the group and the next four its twins, in the same order.
        Assert.Equal(Column(records, "x0")[..4], Column(records, "x0")[4..].Select(x => -x));
        Assert.Equal(Column(records, "x5")[..4], Column(records, "x5")[4..].Select(x => -x));
        // The two bonuses are spread over the first group, at places 0 and 2.
        Assert.Equal([1, 0, 1, 0, 0, 0, 0, 0], Column(records, "dropBonusEnemy"));
        Assert.Equal([0, 0.5f, 1, 1.5f, 0, 0.5f, 1, 1.5f], Column(records, "delayTimeStart"));
    }

    [Fact]
    public void Who_flies_in_fires_when_he_is_there_and_not_with_the_others()
    {
        var records = Waves.Write("""{ "who": "hornet", "form": "row5", "path": "drop", "delayStartFire": 1 }""");
        var first = Column(records, "delayStartFire");
        // The given delay of 1 counts from the arrival, so the time of the flight is added.
        Assert.Equal(1 + records[0]["durationMove"].ToFloat(), first[0], 0.01f);
        Assert.Equal(5, first.Distinct().Count());
    }

    [Theory]
    [InlineData("together", 0)]
    [InlineData("row", 0.16f)]
    public void A_group_can_fire_by_the_beat_once_all_have_come(string how, float beat)
    {
        var records = Waves.Write($$"""{ "who": "hornet", "form": "row5", "path": "side", "gap": 0.4, "fire": "{{how}}" }""");
        // delayStartFire counts from an enemy's own start, so only the sum of both tells when it
        // fires.
        var shots = Column(records, "delayTimeStart").Zip(Column(records, "delayStartFire"), (comes, fires) => comes + fires).ToArray();
        Assert.All(shots.Skip(1).Select((shot, i) => shot - shots[i]), pause => Assert.Equal(beat, pause, 0.011f));
        // Even the first shot must wait until the last of them has arrived.
        Assert.True(shots[0] >= Column(records, "delayTimeStart")[^1] + records[^1]["durationMove"].ToFloat());
    }

    /// <summary>
    /// The first pair comes at 1 and 1.5. "again" brings it 2 more times, 4 apart: at 5 and 5.5,
    /// then at 9 and 9.5.
    /// </summary>
    [Fact]
    public void A_group_can_come_again() =>
        Assert.Equal([1, 1.5f, 5, 5.5f, 9, 9.5f],
            Column(Waves.Write("""{ "who": "dart", "form": ["x x"], "path": "rain", "gap": 0.5, "after": 1, "again": [2, 4] }"""), "delayTimeStart"));

    /// <summary>
    /// The message must hold the wrong word, so that who writes a level can find it. This goes for
    /// unknown keys as well as for unknown values.
    /// </summary>
    [Theory]
    [InlineData("""{ "who": "dart", "path": "drop", "fire": "at will" }""", "at will")]
    [InlineData("""{ "who": "nobody", "path": "drop" }""", "nobody")]
    [InlineData("""{ "who": "dart", "path": "nowhere" }""", "nowhere")]
    [InlineData("""{ "who": "dart", "path": "drop", "form": "heap" }""", "heap")]
    [InlineData("""{ "who": "dart", "path": "drop", "speeed": 3 }""", "speeed")]
    [InlineData("""{ "who": "dart", "path": "drop", "order": "upside down" }""", "upside down")]
    public void A_word_that_nobody_knows_is_named(string group, string word) =>
        Assert.Contains(word, Assert.ThrowsAny<FormatException>(() => Waves.Write(group)).Message);
}
