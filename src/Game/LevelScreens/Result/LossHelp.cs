using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What would help on the next try, on the result of a loss: a booster that the player has, and the gold for an upgrade.</summary>
public class LossHelp : Component
{
    const int GoldForUpgrade = 1000;

    public Tile booster, upgrade, power;
    public Icon iconBooster;
    public Label txtBooster, txtUpgrade;

    /// <summary>The most useful one first.</summary>
    static readonly TypeRewardAll[] boosters = [ITEM_LIFE, ITEM_SHIELD, ITEM_BOMB, ITEM_SUPER, ITEM_POWER];

    /// <summary>Nothing is named that the player could not use at once.</summary>
    public void Fill(bool canUpgrade)
    {
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        power.Host.SetActive(GameManager.Instance.isCampaign && LevelDifficultController.Instance.GetEnemyNumberToAddPowerOrSuper(GameManager.levelScene, 0, 1) > 0);
        upgrade.Host.SetActive(canUpgrade && gold >= GoldForUpgrade);
        txtUpgrade.Text = Text("msg_help_upgrade", Grouped(gold));
        var owned = Booster.All().Where(static booster => booster.IsOpen && booster.Left > 0).ToDictionary(static booster => booster.kinds[0], static booster => booster.Left);
        var kind = Array.Find(boosters, owned.ContainsKey);
        booster.Host.SetActive(owned.ContainsKey(kind));
        if (!booster.Host.ActiveSelf)
            return;
        txtBooster.Text = Text("msg_help_booster", owned[kind]);
        iconBooster.Picture = RewardLook.Of(kind).Icon;
    }
}
