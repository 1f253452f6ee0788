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
    static (TypeRewardAll Kind, int Count)[] Boosters =>
        [(ITEM_LIFE, ItemManager.numLife), (ITEM_SHIELD, ItemManager.numShield), (ITEM_BOMB, ItemManager.numBoom), (ITEM_SUPER, ItemManager.numSuper), (ITEM_POWER, ItemManager.numPower)];

    /// <summary>Nothing is named that the player could not use at once.</summary>
    public void Fill(bool canUpgrade)
    {
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        power.Host.SetActive(GameManager.Instance.isCampaign && LevelDifficultController.Instance.GetEnemyNumberToAddPowerOrSuper(GameManager.levelScene, 0, 1) > 0);
        upgrade.Host.SetActive(canUpgrade && gold >= GoldForUpgrade);
        txtUpgrade.Text = Text("msg_help_upgrade", Grouped(gold));
        var (kind, count) = Array.Find(Boosters, static booster => booster.Count > 0);
        booster.Host.SetActive(count > 0);
        txtBooster.Text = Text("msg_help_booster", count);
        if (count > 0)
            iconBooster.Picture = RewardLook.Of(kind).Icon;
    }
}
