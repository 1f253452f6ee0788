/*
 * Opens the popup for a hero level and checks the gold it promises, the squad it proposes and what
 * it hands over to the battle. The constructor prepares the owned ships, three units of two
 * boosters and 20 energy, and Open shows the popup with these. A test therefore changes levels or
 * ship power before it calls Open.
 */
namespace Torvane.Tests;

/// <summary>The squad for a hero level.</summary>
public sealed class HeroPreparationTests : IDisposable
{
    readonly TestGame game = new();

    public HeroPreparationTests()
    {
        game.Load("Test/Empty");
        GAMESTATE.countLoading = 1;
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        // The keys count ships from one, the squad from zero: 4, 6 and 7 appear in Popup.ships as
        // 3, 5 and 6.
        foreach (var ship in new[] { 4, 6, 7 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        WKEncryptedData.SetInt("NumPower", 3);
        WKEncryptedData.SetInt("NumBoom", 3);
        ItemManager.UpdateData();
        // SetPVPEnergy adds its argument, so the difference to 20 brings the energy to exactly 20.
        ItemManager.SetPVPEnergy(20 - ItemManager.GetPVPEnergy());
        (ItemManager.planetHero, GameManager.levelScene) = (3, 4);
    }

    public void Dispose() => game.Dispose();

    static UICustomHero Popup => UICustomHero.Instance;

    void Open()
    {
        UICustomHero.Show();
        game.Settle();
    }

    [Theory]
    [InlineData(4, 24, "2,400")]
    [InlineData(2, 24, "220")]
    public void The_next_level_pays_in_full(int level, int reached, string gold)
    {
        GameManager.levelScene = level;
        DecodeData.Set(GAMESTATE.LEVEL_HERO, reached);
        Open();
        Assert.Equal(gold, Popup.txtGold.Text);
    }

    [Fact]
    public void The_strongest_ship_leads_the_first_squad()
    {
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 19);
        Open();
        Assert.Equal([0, 6, 5], Popup.ships);
    }

    [Fact]
    public void The_player_chooses_who_leads_and_who_follows()
    {
        Open();
        Assert.Equal([6, 5, 3], Popup.ships);
        game.Press(Popup.listBtnSelect[3]);
        game.Press(Popup.listBtnSelect[0]); // too early: the first one still flies to its place
        game.Run(0.6);
        // Ship 3 was already third, so choosing it for the first place swaps it with ship 6 and no
        // ship stands twice.
        Assert.Equal([3, 5, 6], Popup.ships);
        game.Press(Popup.btnOpenShip[1]);
        game.Press(Popup.listBtnSelect[0]);
        game.Run(0.6);
        Assert.Equal([3, 0, 6], Popup.ships);
        Assert.Equal("4", Popup.txtRequiredEnergy.amount.Text);

        game.Press(Popup.cells[0].cell);
        game.Press(Popup.cells[2].cell);
        Popup.ClickPlay();
        Assert.True(game.RunUntil(static () => WaitScene.instanceExists && WaitScene.Instance.nameSceneNext == "LoadingHydron", 2));
        // The 20 energy less the 4 shown as required leave 16.
        Assert.Equal((3, 16), (ItemManager.startShip, ItemManager.GetPVPEnergy()));
        Assert.Equal([0, 6], GAMESTATE.ListShipBackUp);
        Assert.Equal((true, true, 2, 2), (ItemManager.powerUp, ItemManager.activeBoom, ItemManager.numPower, ItemManager.numBoom));
    }
}
