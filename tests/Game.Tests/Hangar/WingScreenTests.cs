/*
 * Plays the wing page of the hangar and follows a chosen wing into battle and onto the ships on
 * view. Open stores the owned wings, loads the hangar and changes to the wings tab, so that Wings
 * is ready. Two ways of counting meet here: ownership keys and wingIndex count wings from 1, while
 * ClickWings and the equip functions count from 0.
 */
namespace Torvane;

public sealed class WingScreenTests : IDisposable
{
    readonly TestGame game = new();

    static UIWingsEquip Wings => UIWingsEquip.instance;

    public void Dispose() => game.Dispose();

    void Open(params int[] owned)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        foreach (var wing in owned)
            DecodeData.Set(GAMESTATE.SUPER_WING + wing, 1);
        game.Load("Upgrade");
        game.Run(0.3);
        UIUpgradeShip.instance.ClickTabWings();
        game.Run(0.2);
    }

    [Fact]
    public void A_wing_is_put_on_one_ship_or_on_all_and_flies_into_the_battle()
    {
        // Wings 1, 4 and 9 are owned, which ClickWings knows as 0, 3 and 8.
        Open(1, 4, 9);
        Wings.ClickWings(8);
        game.Press(Wings.equipBtn);
        // Ship 1 is the one on view and gets the wing; ship 2 keeps its 0.
        Assert.Equal((8, 0), (ItemManager.GetSuperWingEquip(1), ItemManager.GetSuperWingEquip(2)));
        Wings.ClickWings(3);
        game.Press(Wings.equipAllBtn);
        Assert.All(Enumerable.Range(1, 15), static ship => Assert.Equal(3, ItemManager.GetSuperWingEquip(ship)));
        Assert.False(Wings.equipAllBtn.Interactable);
        Wings.ClickWings(8);
        Wings.ClickEquipPvPAll();
        // Player matches keep a choice of their own: theirs becomes 8 while the usual one stays 3.
        Assert.Equal((3, 8), (ItemManager.GetSuperWingEquip(2), ItemManager.GetSuperWingEquipPvP(2)));
        Wings.ClickWings(5); // not his
        Assert.Equal((false, true), (Wings.equipBtn.Host.Active, Wings.notOwnedBtn.Host.Active));
        // Calling the action directly must be refused too, so ship 1 stays with 3.
        Wings.ClickEquipAll();
        Assert.Equal(3, ItemManager.GetSuperWingEquip(1));

        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(0.2);
        Player.Instance.SuperPower(false, 0, 0);
        // Equipped as 3, it flies as wingIndex 4.
        Assert.Equal((4, true), (Player.Instance.currentSuperWing.wingIndex, Player.Instance.currentSuperWing.Host.Active));
    }

    [Fact]
    public void What_comes_from_the_shop_can_be_worn_at_once()
    {
        Open(1);
        Wings.ClickWings(8);
        // Key 9 is the wing at place 8, which is already on view, so the page has to refresh
        // itself when the shop closes.
        game.InShop(static () => DecodeData.Set(GAMESTATE.SUPER_WING + 9, 1));
        Assert.True(Wings.equipBtn.Host.Active);
        UICostumeShip.Show(1);
        game.Settle();
        game.InShop(static () => ItemManager.SetShipCostume(1, UICostumeShip.Instance.costumeShow, 1));
        Assert.True(UICostumeShip.Instance.btnWear.Host.Active);
    }

    [Fact]
    public void Who_goes_on_from_the_wings_comes_back_to_them_and_who_goes_home_finds_the_ships()
    {
        game.Load("Home");
        game.Run(1);
        WaitScene.LoadScene("Upgrade");
        game.Run(2);
        UIUpgradeShip.instance.ClickTabWings();
        foreach (var (next, isOpen) in new[] { ("Achivement", true), ("Home", false) })
        {
            WaitScene.LoadScene(next);
            game.Run(2);
            WaitScene.LoadScene("Upgrade");
            game.Run(2);
            // The first pair compares next with itself, so that a failure names the way that was
            // taken.
            Assert.Equal((next, isOpen), (next, Wings.wingsPanel.Active));
        }
    }

    [Fact]
    public void In_the_hangar_a_ship_shows_its_wing_for_a_moment()
    {
        Open(1, 4);
        ItemManager.SetSuperWingEquip(2, 3);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(2), 1);
        UIUpgradeShip.instance.ClickTabMain();
        IconPickUpgrade.instance.HandClickSpaceship(2);
        var wing = IconPickUpgrade.instance.mainSpaceship.currentSuperWing;
        game.Run(2.9);
        // At 2.9 seconds the wing is still spread, and at 3.6 its scale is 0. It is hidden by
        // scale, so the same object can be read both times.
        Assert.Equal(4, wing.wingIndex);
        Assert.True(wing.Transform.LocalScale.X > 1);
        game.Run(0.7);
        Assert.Equal(0, wing.Transform.LocalScale.X);
    }

    /// <summary>
    /// With -1 the player's own blessing decides. With 0 or 2 the argument overrules it: 0 means no
    /// blessed wings even if unlocked, 2 means blessed ones even if not.
    /// </summary>
    [Theory]
    // Whose blessing it is, and whether its wings take turns with the others.
    [InlineData(-1, true, true), InlineData(-1, false, false), InlineData(0, true, false), InlineData(2, false, true)]
    public void Blessed_wings_take_turns_with_the_usual_ones(int celestialWings, bool isUnlocked, bool isBlessed)
    {
        ItemManager.SetSupportUnlocked_CelestialBlessing(isUnlocked);
        var ship = new WKCanvasSpaceship(300);
        new Canvas("Page") { ship }.Host.Place();
        ship.Show(13, 0, costume: (int)ShipCostume.CELESTIAL);
        ship.SetWing(9, true, celestialWings);
        game.Run(1);
        Assert.Equal((9, isBlessed), (ship.currentSuperWing.wingIndex, ship.boosterFxCelestialBlessing is { Host.Active: true }));
    }

    [Fact]
    public void Every_wing_has_a_name_and_says_what_it_does() => Assert.All(Enumerable.Range(0, WingLook.Count), static wing =>
    {
        // A text that equals its key counts as missing, so key and localized text are compared.
        Assert.NotEqual(UIWingsEquip.nameWings[wing], LocalizationManager.GetLocalizedValue(UIWingsEquip.nameWings[wing]));
        Assert.NotEqual(UIWingsEquip.DetailOf(wing), LocalizationManager.GetLocalizedValue(UIWingsEquip.DetailOf(wing)));
    });
}
