namespace Torvane;

/// <summary>The boss that all players wear down together, for as long as the clock lasts.</summary>
[StandIn]
sealed class WorldBossMode() : BattleMode(GamePlayMode.BossWorld)
{
    public override GameManager Manager() => new() { isBossWorld = true };

    public override bool HasCrowds => false;

    public override bool NeedsWaves => false;

    public override void LoadLevel(GameManager battle)
    {
        var isSecond = GAMESTATE.bossWorld.bossType != 0;
        battle.boss1.SetActive(!isSecond);
        battle.boss2.SetActive(isSecond);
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
