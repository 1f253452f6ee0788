namespace Torvane;

/// <summary>What a level of the campaign gives beside its gold.</summary>
partial class CampaignMode
{
    const int FirstWithLuckyEnemies = 30;

    public override bool HasLuckyEnemies => GameManager.levelScene >= FirstWithLuckyEnemies;

    public override int CoinsOfKill => 10;

    /// <summary>Early levels are generous.</summary>
    public override float PauseAfter(int pickup, bool isOfRock) =>
        BonusController.IsShip(pickup) || pickup == BonusController.SUPER_ITEM_INDEX ? base.PauseAfter(pickup, isOfRock) : GameManager.levelScene switch
        {
            < 10 => isOfRock ? 2 : 0.5f,
            < 20 => isOfRock ? 4 : 1,
            _ => base.PauseAfter(pickup, isOfRock),
        };

    public override void RollForStone(GameManager battle) => battle.SetDropEvolveByWave();

    /// <summary>The level that comes next gives the most. Those far behind what the player has reached at this difficulty give less.</summary>
    public override float StonePercent(GameManager battle)
    {
        var (level, reached) = (GameManager.levelScene, battle.currentLevel);
        if (level >= reached)
        {
            var ship = PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1;
            var collected = WKEncryptedData.GetInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + ship);
            return collected <= 3 ? 10 - 2 * collected : 4;
        }
        return GameManager.difficultLevelCampaign switch
        {
            0 => 2 - Math.Min(0.1f * (reached - level), 2),
            1 => 2.5f - Math.Min(Behind(static at => 10 * (at / 6) + (at < 100 ? 10 : 40)), 2.5f),
            2 => 3 - Math.Min(Behind(static at => 10 * (at / 4) + (at < 50 ? 20 : 80)), 3),
            _ => 0,
        };

        float Behind(Func<int, int> starsFor)
        {
            var first = Enumerable.Range(1, Math.Max(0, reached - 1)).FirstOrDefault(at => battle.allLevelStars < starsFor(at));
            return 0.1f * Math.Max(0, first - 1 - level);
        }
    }

    public override CollectStone? PlaceOfStones => CollectStone.Campaign;

    /// <summary>Each boss gives a stone of its own kind, before its level is first passed.</summary>
    public override void OnBossKill(Enemy boss)
    {
        var level = GameManager.levelScene;
        var mark = ItemEvolveController.MarkOfBoss(level);
        if (level == 0 || DecodeData.Get(GAMESTATE.LEVEL) < 2 || DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + level) != 0 || WKEncryptedData.GetInt(mark) != 0)
            return;
        boss.LeaveStone(isOfBoss: true);
        WKEncryptedData.SetInt(mark, 1);
    }
}
