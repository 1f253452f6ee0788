/*
 * Checks how points become a level and what the levels pay out. Both tests store the points first,
 * because the level is worked out from them.
 */
namespace Torvane;

public sealed class VipTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The pairs around a limit matter: 9999 points still give level 14, and 10,000 give 15.
    /// </summary>
    [Theory]
    [InlineData(0, 0), InlineData(2, 1), InlineData(3, 2), InlineData(9999, 14), InlineData(10_000, 15)]
    public void The_level_follows_the_points(int points, int level)
    {
        DecodeData.Set(GAMESTATE.VIP_POINT, points);
        InAppManager.ReCalcVip();
        Assert.Equal(level, DecodeData.Get(GAMESTATE.VIP));
    }

    [Fact]
    public void Each_level_gives_its_gift_once()
    {
        DecodeData.Set(GAMESTATE.VIP_POINT, 10_000);
        game.Load("Vip");
        game.Step(2);
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        for (var level = 15; level >= 1; level--)
        {
            VipController.instance.index = level;
            VipController.instance.ClickClaim();
            // A second claim of the same level must add nothing, or the totals below come out too
            // high. Gold is counted as a difference, crystals as the whole balance.
            VipController.instance.ClickClaim();
            UIRewardAll.GoOn();
            UIRewardAll.GoOn();
        }
        Assert.Equal((66_000, 147, false), (DecodeData.Get(GAMESTATE.GOLD) - gold, DecodeData.Get(GAMESTATE.CRYSTAl), VipRewards.IsWaiting));
        Assert.True(ItemManager.GetShieldUnlocked_LA() && ItemManager.GetBombUnlocked_Dragonfire() && Inventory.GetUnlockShipSkin(8, 4));
    }
}
