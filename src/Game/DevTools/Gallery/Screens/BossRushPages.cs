/*
 * Builds sample screens of the boss rush. Home stores progress and builds the main screen
 * directly, while Page fills GAMESTATE.raidLeague with a running season and then opens a popup
 * through PopupPages.
 */
namespace Torvane;

/// <summary>The gallery's pages on the boss rush and its league.</summary>
static class BossRushPages
{
    [GalleryPage("Boss rush/Ladder")]
    static SceneObject Ladder() => Home(24);

    [GalleryPage("Boss rush/First day")]
    static SceneObject First() => Home(1);

    /// <summary>
    /// Ten people get falling points, 900 - 80 * i, so the first has 900 and the last 180.
    /// </summary>
    [GalleryPage("Boss rush/Ranking")]
    static SceneObject Ranking() => Page(static () =>
        UIBossRushLeague.Show([.. People.All.Take(10).Select(static (person, i) => new BossRushScore
        {
            n = person.Name, cc = person.Country, ava = person.Avatar, p = 900 - 80 * i,
        })],
            4));

    [GalleryPage("Boss rush/Rewards of a league")]
    static SceneObject Rewards() => Page(static () => UIBossRushLeagueInfo.Show(isClaim: false));

    [GalleryPage("Boss rush/End of a season")]
    static SceneObject Award() => Page(static () =>
    {
        // This has to happen inside the lambda, because Page replaces the whole raidLeague object
        // just before it and would drop a reward set earlier.
        GAMESTATE.raidLeague.seasonReward = new() { ss = 12, lg = 2, r = 2, p = 840 };
        UIBossRushLeagueInfo.Show(isClaim: true);
    });

    [GalleryPage("Boss rush/Shop")]
    static SceneObject Shop() => Page(static () =>
    {
        // Renewing comes first, so nothing it does can undo the coins and the purchase written
        // after it.
        NewbieEventManager.RenewBRShop();
        NewbieEventManager.SetBossRushCoin(140);
        NewbieEventManager.SetItemBRShopBuyed(0, 1);
        UIBossRushShop.Show();
    });

    [GalleryPage("Boss rush/Coins by league")]
    static SceneObject Coins() => Page(static () => UIRushCoinInfo.Show(24));

    [GalleryPage("Boss rush/Who flies")]
    static SceneObject Who() => Page(static () => UIBossRushPicker.Show(UIBossRushPicker.Ship));

    /// <summary>
    /// Only levels above 1 get a ship and a drone. Level 1 writes neither, which leaves the first
    /// day without a choice made here.
    /// </summary>
    static SceneObject Home(int level)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.BOSS_RUSH_LV, level);
        if (level > 1)
        {
            NewbieEventManager.SetBossRushShip(4);
            NewbieEventManager.SetBossRushDrone(0, 2);
        }
        return UIBossRush.Build().First();
    }

    /// <summary>Whether the service answers or not.</summary>
    static SceneObject Page(Action open) => PopupPages.Page(() =>
    {
        GAMESTATE.raidLeague = new()
        {
            season = 103, league = 3, point = 340, lvBoss = 24, timeEnd = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddDays(4)),
        };
        open();
    });
}
