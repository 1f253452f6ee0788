/*
 * Runs a fight without waves against a boss whose HP lives in GAMESTATE.clanBoss. LoadLevel wakes
 * the boss and hands over that HP; winning and losing both drop the start ship and the boosters.
 */
namespace Torvane;

/// <summary>The boss of a clan, whose members wear it down together.</summary>
[StandIn]
sealed class ClanBossMode() : BattleMode(GamePlayMode.ClanBoss)
{
    public override GameManager Manager() => new() { isClanBoss = true };

    public override bool HasCrowds => false;

    public override bool NeedsWaves => false;

    public override void LoadLevel(GameManager battle)
    {
        battle.clanBoss.SetActive(true);
        // The full HP is the sum of startHp, while currHp is what is left of it.
        battle.clanBossController.Multi_SetBossHP(GAMESTATE.clanBoss.startHp.Sum(), GAMESTATE.clanBoss.currHp);
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override int Revives => 0;

    public override bool SettleWin(GameManager battle)
    {
        GameManager.DropStartShipAndBoosters();
        return true;
    }

    public override bool SettleLoss(GameManager battle)
    {
        ItemManager.statusFirstGame = true;
        GameManager.DropStartShipAndBoosters();
        return true;
    }
}
