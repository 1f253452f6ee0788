/*
 * Builds sample screens of the choices made before a battle, each from a level, a crystal balance
 * and a few boosters. Most pages go through Page, which writes that state, opens UICustomItem and
 * only then runs the page's own lambda. The lambdas can therefore rely on UICustomItem.Instance,
 * and those that both give and click do the giving first. Hero opens UICustomHero instead, so it
 * bypasses Page and sets its levels itself.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The gallery's pages on what comes before a battle, for players who have come more or less far.</summary>
static class BoosterPages
{
    [GalleryPage("Before a battle/First level")]
    static SceneObject First() => Page(1, 0, () => { });

    [GalleryPage("Before a battle/Level 9")]
    static SceneObject Ninth() => Page(9, 12, () =>
    {
        Give((ITEM_POWER, 3), (ITEM_LIFE, 1), (ITEM_SHIELD, 2));
        UICustomItem.Instance.boosters.Click(2);
    });

    [GalleryPage("Before a battle/Locked, chosen and bought")]
    static SceneObject Bought() => Page(7, 12, static () =>
    {
        Give((ITEM_POWER, 3), (ITEM_LIFE, 2));
        UICustomItem.Instance.boosters.Click(2);
        // Nothing was given for slot 3, so this click leads to the purchase dialog, as in Buying.
        // OnClickYes works on that dialog's instance and has to follow the click.
        UICustomItem.Instance.boosters.Click(3);
        UIDialogBuyItem.Instance.OnClickYes();
    });

    [GalleryPage("Before a battle/A boss")]
    static SceneObject Boss() => Page(8, 5, static () => Give((ITEM_BOMB, 2)));

    [GalleryPage("Before a battle/Yet to come")]
    static SceneObject Missing() => Page(60, 240, static () => { });

    [GalleryPage("Before a battle/All that there is")]
    static SceneObject Everything() => Page(12, 240, () =>
    {
        Give((ITEM_POWER, 12), (ITEM_SUPER, 7), (ITEM_LIFE, 4), (ITEM_BOMB, 9), (ITEM_SHIELD, 5), (NUM_SPACE4, 2));
        ItemManager.SetBombUnlocked_Dragonfire(true);
        var ui = UICustomItem.Instance;
        ui.boosters.Choose(3, 2);
        ui.boosters.Click(0);
        // The screen was already shown by Page, so the ship is both stored in startShip and passed
        // to the open screen. Keep the two numbers equal.
        ItemManager.startShip = 3;
        ui.ChangeImageSpaceship(3, true);
    });

    [GalleryPage("Before a battle/Kinds of shields")]
    static SceneObject Kinds() => Page(12, 240, () =>
    {
        Give((ITEM_SHIELD, 5));
        ItemManager.SetShieldUnlocked_Ice(true);
        UICustomItem.Instance.boosters.Click(4);
    });

    [GalleryPage("Before a battle/Buying a booster")]
    static SceneObject Buying() => Page(9, 12, static () => UICustomItem.Instance.boosters.Click(3));

    [GalleryPage("Before a battle/Buying the dragonfire stone")]
    static SceneObject BuyingRare() => Page(12, 240, static () =>
    {
        // The unlock comes before variant 2 is chosen in slot 3. No bombs are given here, so the
        // choice leads to buying, whereas Everything gives nine first.
        ItemManager.SetBombUnlocked_Dragonfire(true);
        UICustomItem.Instance.boosters.Choose(3, 2);
    });

    [GalleryPage("Before a battle/Endless")]
    static SceneObject Endless() => Page(30, 20, () => { }, isEndless: true);

    [GalleryPage("Before a battle/A saved run")]
    static SceneObject Saved() => Page(30, 20, () => { }, isEndless: true, savedLives: 2);

    [GalleryPage("Before a battle/Ships")]
    static SceneObject Ships() => Page(60, 20, static () =>
    {
        Give((NUM_SPACE4, 2), (NUM_SPACE7, 1));
        UIChooseSpaceship.Show(UIChooseSpaceship.ForLevel);
    });

    [GalleryPage("Before a battle/A recommended skin")]
    static SceneObject Recommended() => Page(30, 20, static () => UIRecommnedGun.Show(TypeRecommend.SKIN));

    [GalleryPage("Before a battle/A card recommended")]
    static SceneObject CardRecommended() => Page(30, 20, static () =>
    {
        GoldInapp.UpdateGold(50_000, CollectGold.Campaign, PVPType.PvP1vs1);
        UIRecommnedGun.Show(TypeRecommend.CARD);
    });

    [GalleryPage("Before a battle/A hero level")]
    static SceneObject Hero() => PopupPages.Page(static () =>
    {
        foreach (var ship in new[] { 2, 4, 6, 7 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 30);
        (ItemManager.planetHero, GameManager.levelScene) = (3, 10);
        UICustomHero.Show();
    });

    /// <summary>
    /// Opens the screen for a level and then runs the given lambda on it. All state is written
    /// before UICustomItem.Show, so the screen can read it while it is being set up. The level goes
    /// to the stored progress and to GameManager.levelScene alike.
    /// </summary>
    static SceneObject Page(int level, int crystals, Action then, bool isEndless = false, int savedLives = 0) => PopupPages.Page(() =>
    {
        DecodeData.Set(GAMESTATE.LEVEL, GameManager.levelScene = level);
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 0);
        DecodeData.Set(GAMESTATE.CRYSTAl, crystals);
        WKEncryptedData.SetInt("SaveLife", savedLives);
        // The flag follows from the lives: 2 lives store 1, and 0 lives store 0, which also clears
        // a saved run that another page left behind.
        WKEncryptedData.SetInt("SaveGameNew", savedLives > 0 ? 1 : 0);
        UICustomItem.Show(isEndless);
        then();
    });

    static void Give(params (TypeRewardAll Kind, int Amount)[] rewards)
    {
        foreach (var (kind, amount) in rewards)
            RewardAllManager.UpdateRewardData(kind, amount, "", TransactionSource.Cheat, DetailSource.Event);
    }
}
