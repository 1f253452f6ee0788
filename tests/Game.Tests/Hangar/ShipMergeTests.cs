namespace Torvane;

public class ShipMergeTests
{
    [Theory]
    // The merged ship that is owned, whether it may come, the ship flown; then what counts as collected, and what is on offer.
    [InlineData(11, 1, 2, 2, -1, 11), InlineData(11, 1, 6, -1, 6, 11), InlineData(11, 0, 2, -1, -1, 0), InlineData(13, 1, 2, -1, -1, 0), InlineData(12, 1, 11, -1, -1, 0)]
    public void Flying_one_part_of_a_merged_ship_offers_the_other(int owned, int isOn, int flown, int first, int second, int offered)
    {
        using var game = new TestGame();
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(owned), 1);
        ItemManager.SetShipUsePvP(owned, isOn);
        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(0.2);
        Player.Instance.ChangePlayer(flown);
        var merge = UIShipMerge.instance;
        Assert.Equal([first, second], merge.stakingShip);
        Assert.Equal((offered, offered > 0), (merge.shipMerge, merge.uiMerge.Active));
        if (offered == 0)
            return;
        Assert.Equal(flown == merge.ship1, merge.imgShip1.Look == null);
        Player.Instance.ChangePlayer(offered - 1);
        Assert.Equal((0, false), (merge.shipMerge, merge.uiMerge.Active));
    }
}
