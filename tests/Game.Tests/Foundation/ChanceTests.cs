/*
 * Checks the random helpers by drawing often and comparing what came with what may come. Gives
 * makes 500 draws, drops the duplicates and sorts the rest, so its expected list must be complete,
 * ascending and short enough to be exhausted in that many draws. Other tests repeat a seed, pin a
 * known sequence or match texts against their alphabet.
 */
namespace Torvane.Tests;

public class ChanceTests
{
    /// <summary>Every value that may come does, and no other.</summary>
    static void Gives<T>(IEnumerable<T> expected, Func<T> draw) =>
        Assert.Equal(expected, Enumerable.Range(0, 500).Select(_ => draw()).Distinct().Order());

    [Fact]
    public void DrawsStayWithinTheirBounds()
    {
        using var game = new TestGame();
        Gives([1, 2, 3, 4], () => new[] { 1, 4 }.GetRandomBetween());
        Gives([0f], () => new float[] { 1, 2, 3 }.GetRandomWithin());
        // A tenth of 100 either way gives 90 to 110 with both ends included, hence 21 values.
        Gives(Enumerable.Range(90, 21), () => 100.ApplyOffset(0.1f));
        Gives(["x", "z"], () => new[] { "x", "y", "z", "y" }.GetRandomElementExcept("y"));
        // The numbers are weights and the result is an index: 0 and 2 weigh nothing and do not
        // come. With no weight at all RollChance answers -1, but WheelRandom answers 0.
        Gives([1, 3], () => WKUtils.RollChance([0, 1, 0, 2]));
        Gives([-1], () => WKUtils.RollChance([0, 0]));
        Gives([0], () => Utilities.WheelRandom([0, 0, 0]));
        Gives([false], () => Utilities.PercentRandom(-1));
        Gives([3], () => WKUtils.GetRandomIndexes(3, 5).Distinct().Count());
        Gives([false, true], () => WKUtils.GetRandomPosOrNeg(2, 3) > 0);
        Assert.All(Enumerable.Range(0, 100), _ => Assert.InRange(Math.Abs(WKUtils.GetRandomPosOrNeg(2, 3)), 2, 3));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.InRange(Util.RandomSyncLockFloat(1, 2), 1, 2.9901f));
    }

    [Fact]
    public void AnElementOtherThanAllThereIsCannotBeDrawn()
    {
        Assert.Contains("the only element", Assert.Throws<InvalidOperationException>(() => new[] { 1 }.GetRandomElementExcept(1)).Message);
        Assert.Contains("All elements", Assert.Throws<InvalidOperationException>(() => new[] { 1, 1 }.GetRandomElementExcept(1)).Message);
        // Assert.Throws wants exactly this type, so a derived exception would fail too.
        Assert.Throws<ArgumentException>(() => Array.Empty<int>().GetRandomElementExcept(1));
    }

    [Fact]
    public void OneSeedShufflesOneWay()
    {
        static List<int> Shuffled()
        {
            // Seeding inside the function starts both shuffles from the same state; seeded once
            // outside, the second would go on where the first stopped.
            Rand.Seed(7);
            var list = Enumerable.Range(0, 30).ToList();
            list.Shuffle();
            return list;
        }

        using var game = new TestGame();
        Assert.Equal(Shuffled(), Shuffled());
        Assert.Equal(Enumerable.Range(0, 30), Shuffled().Order());
        Assert.NotEqual(Enumerable.Range(0, 30), Shuffled());
    }

    [Fact]
    public void TheProfileServiceComputesTheSameDraws()
    {
        // Ten calls with the same arguments give different numbers, so the sequence runs on
        // between calls and its order matters.
        Assert.Equal([0, 8, 9, 7, 5, 3, 1, 1, 9, 4], Enumerable.Range(0, 10).Select(_ => JavaRandom.SeededRndAt(0, 10)));
        Assert.Throws<ArgumentException>(() => new JavaRandom(1).NextInt(0));
    }

    [Fact]
    public void RandomTextsKeepToTheirAlphabet()
    {
        Assert.Matches("^[0-9A-Ta-t]{2000}$", StringUtils.RandomString(2000));
        Assert.Matches("^[0-9]{200}$", ZELPlugins.StringUtils.RandomStringNumber(200));
        Assert.All(Enumerable.Range(0, 200), _ => Assert.Matches("^(0|[1-9a-f][0-9a-f]{0,7})$", WKUtils.NewId_FromRandomLong()));
    }
}
