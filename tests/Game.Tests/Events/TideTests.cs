using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What is drawn, bought and won in the tide: paid once, given once, also where the program is killed in between.</summary>
public sealed class TideRewardTests : IDisposable
{
    readonly TestGame game = new();

    public TideRewardTests() => Begin();

    public void Dispose() => game.Dispose();

    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = static () => new DateTime(2027, 1, 18, 10, 0, 0, DateTimeKind.Utc).AddSeconds(Time.Real);
        MachineClock.Elapsed = static () => Time.Real;
    }

    void Open()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        game.Load("Home");
        game.Run(2);
        game.Settle();
        game.Load("Event");
        game.Run(2);
    }

    [Fact]
    public void Each_table_is_whole()
    {
        Assert.Equal(100, GachaConfig.instance.REWARD_RATES.Sum(), 3);
        Assert.Equal(21, GachaConfig.instance.REWARDS.Length);
        Assert.All(GachaConfig.instance.REWARDS.Where(static kind => kind != RANDOM_PILOT), static kind => Assert.True(RewardAllManager.CanGrant(kind), $"{kind}"));
        Assert.Equal(20, HalloweenPassManager.rewardData.Length);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(3), InlineData(8), InlineData(20)]
    public void A_roll_of_which_the_program_is_killed_is_paid_once_and_won_once(int framesUntilKilled)
    {
        Open();
        ItemManager.SetEventCoin(500, default, default, "");
        game.Restart(); // they are on the disk by now
        Begin();
        Open();
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        game.Press(Scenes.FindAll<PriceButton>().Single(static button => button.caption.Text.EndsWith("10", StringComparison.Ordinal)));
        game.Step(framesUntilKilled);
        game.Restart(isKilled: true);
        Begin();
        Open();
        game.Run(12);
        Assert.Contains((ItemManager.GetEventCoin(), BigEventMatrix.GetTotalMatrixRun()), new[] { (500, 0), (0, 10) });
    }
}
