/*
 * Flies a campaign level with a borrowed ship and switches off much of what a campaign flight
 * brings, such as revives, crystals and quest items. Lend picks the ship before the flight. Win
 * and loss both finish through EndTrial, and only a win calls RewardGold first.
 */
namespace Torvane;

/// <summary>A flight in what is lent for one play. It has no result.</summary>
sealed class TrialMode : CampaignMode
{
    public override bool IsAsked => GameManager.levelScene == 0;

    protected override bool HasDifficulty => false;

    public override void Furnish(UIGameplay screen, GameManager battle) =>
        Promise(screen, [new(TypeRewardAll.GOLD, GameManager.GoldOfLevel(GameManager.levelScene, GameManager.difficultLevelCampaign, isReplay: true))]);

    public override void Announce(WaveDisplay banners) { }

    public override bool SettleWin(GameManager battle)
    {
        battle.RewardGold(true);
        battle.Run(battle.EndTrial());
        return false;
    }

    public override bool SettleLoss(GameManager battle)
    {
        battle.Run(battle.EndTrial());
        return false;
    }

    public override bool DropsDrones => false;

    public override bool HasQuestItems => false;

    public override float StonePercent(GameManager battle) => 0;

    public override string LeaveQuestion => null;

    public override Action WayOut
    {
        get
        {
            // The scene is chosen when WayOut is read, not when the action runs, so a later change
            // of isTryNowEvent has no effect on an action already handed out.
            var home = ItemManager.isTryNowEvent ? "Event" : "Upgrade";
            return () => WaitScene.LoadScene(home);
        }
    }

    public override void Start(GameManager battle) { }

    public override ShipDrops Ships => new() { Power = 100 };

    public override CrystalDrop? CrystalOf(GameManager battle) => null;

    public override bool IsTrial => true;

    public override void Lend(Player ship)
    {
        // shipTryNow counts from 1 and startShip from 0, so 5 lends the ship at index 4. Zero or
        // less lends nothing and leaves startShip as it was.
        if (ItemManager.shipTryNow > 0)
            ItemManager.startShip = ItemManager.shipTryNow - 1;
    }

    public override bool HasBestDrones => true;

    public override (string, Color?)? Difficulty => null;

    public override bool CountsGold => false;

    public override int Revives => 0;

    public override void PlayAgain(UIGameplay screen) => WaitScene.LoadScene("Upgrade");

    public override bool IsLevel => false;

    public override bool KeepsWin => false;

    public override bool OffersBeforeWin => false;

    public override void LeaveForHangar() { }
}
