/*
 * Gives the screen shortcuts that change the stored turns, coins and fleet or report a win, and
 * then redraw what they touched.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

// For developers: turns, coins and bosses that fall at once.
public sealed partial class UIBossRush
{
    (string, Action)[] Tests =>
    [
        ("A free turn", () =>
        {
            SetBossRushFreeTurn(1);
            SetInfoTurn();
        }),
        ("5000 coins", () =>
        {
            SetBossRushCoin(5000);
            UpdateTxtCoin();
        }),
        ("Beat the next boss", () =>
        {
            // Reports the highest open level as wholly beaten; the join afterwards fetches the
            // level that the service then allows.
            BossRushRequests.DamageBossRush(lvBossCurrent, 100);
            Join();
        }),
        ("The award of place 1", static () => UIBossRushLeagueInfo.GetReward(1, GAMESTATE.raidLeague.league)),
        ("Turns, coins, ship and drones anew", () =>
        {
            foreach (var reset in new Action<int>[] { SetBossRushFreeTurn, SetBossRushCrystalTurn, SetBossRushVideoTurn })
                reset(0);
            // Deleted, not set to 0: Fill picks the strongest fleet only where no ship is stored,
            // while 0 means that it was taken off.
            WKEncryptedData.DeleteKey(GAMESTATE.BOSS_RUSH_SHIP);
            SetBossRushDrone(0, 0);
            SetBossRushDrone(1, 0);
            SetBossRushCoin(-GetBossRushCoin());
            Show();
        }),
    ];
}
