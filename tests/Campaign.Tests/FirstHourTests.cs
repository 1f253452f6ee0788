namespace Torvane;

/// <summary>Who has never played sweeps from side to side and hardly dodges. The first levels are for him, too; then he has to learn it.</summary>
public class FirstHourTests
{
    const int Tries = 24;

    /// <param name="least">Of so many tries with one revive.</param>
    [Theory, Trait("Category", "Long")]
    [InlineData(2, 18), InlineData(3, 18), InlineData(4, 11), InlineData(5, 16), InlineData(6, 16), InlineData(7, 9), InlineData(8, 3)]
    public void A_stranger_wins(int level, int least) =>
        Assert.InRange(Enumerable.Range(1, Tries).Count(seed => Flight.Of(level, Skill.Stranger, seed).IsWon), least, Tries);

    /// <summary>Not even that: level 2 forgives who never dodges.</summary>
    [Fact, Trait("Category", "Long")]
    public void Level_2_is_won_without_dodging() =>
        Assert.InRange(Enumerable.Range(1, Tries).Count(static seed => Flight.Of(2, Skill.Sweeper, seed).IsWon), Tries / 2, Tries);
}
