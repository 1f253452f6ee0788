/*
 * Checks the fusion of evolve stones and the crafting of merged ships, from the table of chances
 * to what is left in the purse after a press. The tests write saved values first, then open the
 * fusion dialog or the "Upgrade" scene and press its buttons. They check a price by the difference
 * in the saved values, so starting amounts and expected rest belong together and have to be
 * changed together.
 */
namespace Torvane;

public sealed class CraftTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Each row adds up to 100. Luck moves chance from the first result to the last: Ticket and
    /// Piece on top of Ship take 12 points from 47 and add them to 19, while the middle stays at
    /// 34. Kind 8 has two results left and kind 9 only one.
    /// </summary>
    public static TheoryData<int, Fusion.Luck[], int[]> Chances => new()
    {
        { 2, [], [50, 35, 15] }, { 1, [Fusion.Luck.Ship], [47, 34, 19] }, { 1, [Fusion.Luck.Ship, Fusion.Luck.Ticket, Fusion.Luck.Piece], [35, 34, 31] },
        { 8, [], [75, 25] }, { 9, [], [100] },
    };

    [Theory]
    [MemberData(nameof(Chances))]
    public void Luck_moves_the_chances_of_a_fusion(int kind, Fusion.Luck[] luck, int[] chances) =>
        Assert.Equal(chances, Fusion.Chances(Fusion.Weights(kind, luck)));

    [Fact]
    public void A_fusion_pays_and_gives_in_one_step()
    {
        DecodeData.Set(GAMESTATE.GOLD, 5_000);
        DecodeData.Set(GAMESTATE.EVOLVE_STONE + 8, 4);
        DecodeData.Set(GAMESTATE.PIECE, 1);
        ItemManager.SetVip(10, InAppManager.MostVip); // no pass of the ship is asked for
        game.Load("Home");
        UIDialogFusion.Show(8);
        game.Settle();
        var screen = UIDialogFusion.Instance;
        screen.ClickBonus(Fusion.Luck.Piece);
        game.Press(screen.btnFusion);
        Assert.Equal(4, ItemManager.GetEvolveStone(8)); // 9,000 gold are not there
        game.PressBack();
        game.Settle();
        DecodeData.Set(GAMESTATE.GOLD, 10_000);
        game.Press(screen.btnFusion);
        // Pressed again at once: the one stone and 1,000 gold that remain cannot pay for a second
        // fusion, so nothing more may go.
        game.Press(screen.btnFusion);
        game.Restart(isKilled: false);
        // A fusion takes three stones, 9,000 gold and the piece for the bonus. Kind 8 gives one of
        // two results by chance, so the stones 9 and 10 are added up and either of them passes.
        Assert.Equal((1, 1, 1_000, 0, 0),
            (ItemManager.GetEvolveStone(8), ItemManager.GetEvolveStone(9) + ItemManager.GetEvolveStone(10),
                DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPiece(), ItemManager.GetNumSpaceShip(8)));
    }

    [Fact]
    public void Each_stone_of_a_fusion_names_its_ship()
    {
        game.Load("Home");
        UIDialogFusion.Show(1);
        // Counts the different tips: if two cells shared a text, there would be fewer than there
        // are stones.
        Assert.Equal(Fusion.LastStone, UIDialogFusion.Instance.imgCurrentStone.DistinctBy(static cell => cell.Get<Tip>().text).Count());
    }

    [Fact]
    public void A_merged_ship_is_crafted_from_two_that_have_evolved_twice()
    {
        foreach (var ship in new[] { 1, 2, 3, 7 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 3, 2);
        // Ships 3 and 7 are the parents of ship 11. Ship 7 has evolved only once, which alone
        // keeps the button shut.
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 7, 1);
        DecodeData.Set(GAMESTATE.CRYSTAl, 600);
        game.Load("Upgrade");
        game.Run(0.3);
        IconPickUpgrade.instance.HandClickSpaceship(11);
        Assert.False(UIUpgradeShip.instance.craft.btnCraft.Interactable);
        DecodeData.Set(GAMESTATE.SHIP_UNLOCK_EVOLVE + 7, 2);
        // Choosing the ship again makes the screen read the new evolution. What is missing now is
        // pieces, shown by the tint.
        IconPickUpgrade.instance.HandClickSpaceship(11);
        Assert.Equal(Ink.Danger, UIUpgradeShip.instance.craft.btnCraft.stones.Tint);
        DecodeData.Set(GAMESTATE.PIECE, 60);
        game.Run(0.1);
        Assert.Equal(Ink.White, UIUpgradeShip.instance.craft.btnCraft.stones.Tint);
        game.Press(UIUpgradeShip.instance.craft.btnCraft);
        // The craft costs 500 of the 600 crystals and 50 of the 60 pieces.
        Assert.Equal((true, 100, 10), (ItemManager.OwnsShip(11), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPiece()));
        Assert.True(UIUpgradeShip.instance.uiMainUnlocked.Active);
    }
}
