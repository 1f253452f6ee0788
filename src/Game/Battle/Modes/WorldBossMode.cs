/*
 * Runs a fight without waves against the boss that WorldBosses.Slot names, so LoadLevel only loads
 * and makes that content. There are no revives, and winning and losing both drop the start ship
 * and the boosters.
 */
namespace Torvane;

/// <summary>The boss that all players wear down together, for as long as the clock lasts.</summary>
sealed class WorldBossMode() : BattleMode(GamePlayMode.BossWorld, "BossWorldPlay", "LoadingBossWorld")
{
    public override GameManager Manager() => new() { isBossWorld = true };

    public override int BackButton => EventBackButton.WorldBossBattle;

    public override bool HasCrowds => false;

    public override bool NeedsWaves => false;

    public override Region Region => WorldBosses.Region;

    public override void LoadLevel(GameManager battle) => Content.Load(WorldBosses.Slot).Make();

    public override void ShowFirstWave(LevelManager waves) { }

    public override int Revives => 0;

    public override bool SettleWin(GameManager battle)
    {
        GameManager.DropStartShipAndBoosters();
        return true;
    }

    public override bool SettleLoss(GameManager battle)
    {
        // Set on a loss only; a win leaves the flag as it was.
        ItemManager.statusFirstGame = true;
        GameManager.DropStartShipAndBoosters();
        return true;
    }
}
