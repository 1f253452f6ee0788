namespace Torvane;

/// <summary>Tells the analytics services what is played.</summary>
[StandIn]
public static partial class AnalysticManager
{
    public static void PlayMode(ModePlay mode, int level) { }
    public static void CampaignPlay(int level, int ship) { }
    public static void SetGameStateProperties(int state) { }
    public static void LogEvent_TutorialBegin() { }
    public static void ShowSaveMe() { }
    public static void ClickSaveMe() { }
    public static void Click_Revive_Boss(int level, string typeClick) { }
    public static void VideoPopupShow(PlacementName place) { }
    public static void VideoPopupClick(PlacementName place) { }
    public static void VideoWatched(PlacementName place) { }
    public static void LogEvent(string name, string text = null) { }

    /// <summary>For the attribution service.</summary>
    public static void LogAttribution(string name, string key, int value) { }

    public static void LogEvent_LevelUp(int level) { }
    public static void SetLevelProperties() { }
    public static void CampaignWin(int level) { }
    public static void SendUserValues(int level) { }
    public static void FirstTimeLevelWin(int level, int mode, int turn, int lastShip) { }
    public static void LoseCamPaign(LevelCaimpaign mode, int level, int wave) { }
    public static void EndLess(int wave) { }
    public static void EndPlayTournament(int wave) { }
    public static void Collect_Stone(int typeStone, string where) { }
    public static void CollectGold(CollectGold source, int amount, PVPType type) { }
    public static void SpendGold(SpendGold source, int amount) { }
    public static void SpendCrystal(SpendCrystal source, int amount) { }
    public static void CollectEnergy(int amount, CollectEnergy source) { }
    public static void CollectNormalChest(CollectChest source) { }
    public static void CollectEpicChest(CollectChest source) { }
    public static void CollectMythicalChest(CollectChest source) { }
    public static void CollectMilitaryChest(CollectChest source) { }
    public static void SetDayTotalPlayPropertie(int days) { }
    public static void SetTotalGoldSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_GOLD_SPEND, amount);
    public static void SetTotalCrystalSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_CRYSTAL_SPEND, amount);
    public static void LogEvent_SellectContent(ContentType type, string itemId) { }
    public static void PlayCampaignType(int level, int type, int startShip) { }
    public static void UseSpaceshipWinCampaign(int level, int ship) { }
    public static void UseSpaceshipLoseCampaign(int level, int ship) { }
    public static void CampaignLose(int level, int wave) { }
    public static void LogEvent_TutorialComplete() { }
    public static void VideoFrozenShow(int level) { }
    public static void VideoFrozenClick(int level) { }
    public static void VideoFrozenWatched(int level) { }
    public static void WelcomeBack(int days) { }
    public static void Achievement(string type, int time) { }
    public static void SessionStart() { }
    public static void UpdateShipPower(int ship, int power) { }
    public static void ShipBuyNoCash(int ship) { }
    public static void ShipBuy(int ship) { }
    public static void Evolve_Success(int ship) { }
    public static void DropDailyChallengeReward(string reward) { }
    public static void OwnedMatrixItem(string typeItem, string itemName) { }
    public static void UseExpertItem(ExpertItemId id, float seconds) { }
}
