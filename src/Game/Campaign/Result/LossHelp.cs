using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What would help on the next try, on the result of a loss: a booster that the player has, and a ship that he can make stronger.</summary>
public class LossHelp : Component
{
    public Tile booster, upgrade, power;
    public Icon iconBooster;
    public Label txtBooster, txtUpgrade;

    /// <summary>The most useful one first.</summary>
    static readonly TypeRewardAll[] boosters = [ITEM_LIFE, ITEM_SHIELD, ITEM_BOMB, ITEM_SUPER, ITEM_POWER];

    int ship;
    TypeRewardAll advice;

    /// <summary>Nothing is named that the player could not use at once.</summary>
    public void Fill(bool canUpgrade)
    {
        power.Host.SetActive(GameManager.Instance.Mode.IsLevel
            && LevelDifficultController.Instance.GetEnemyNumberToAddPowerOrSuper(GameManager.levelScene, 0, 1) > 0);
        // The next try begins in the same ship while there are passes for it.
        var flown = GameManager.Instance.startShip + 1;
        ship = UIChooseSpaceship.IsReady(flown) && ItemManager.OwnsShip(flown) && IconPickUpgrade.CanImprove(flown) ? flown : CheckNotiUpgrade.Stronger;
        upgrade.Host.SetActive(canUpgrade && ship is 1 or >= ShipRecommender.FirstForSale); // the others are only caught now and then
        txtUpgrade.Text = Text("txt_other_ship_ready", ShipName(ship));
        var owned = Booster.All().Where(static booster => booster.IsOpen && booster.Left > 0 && !booster.ComesAgain)
            .ToDictionary(static booster => booster.kinds[0], static booster => booster.Left);
        if (power.Host.ActiveSelf)
            owned.Remove(ITEM_POWER); // the next try has one anyway
        advice = Array.Find(boosters, owned.ContainsKey);
        booster.Host.SetActive(owned.ContainsKey(advice));
        if (!booster.Host.ActiveSelf)
            return;
        txtBooster.Text = Text("msg_help_booster", owned[advice]);
        iconBooster.Picture = RewardLook.Of(advice).Icon;
    }

    /// <summary>The next try is prepared with the booster that was named.</summary>
    public void ClickBooster()
    {
        ItemManager.advisedBooster = advice;
        UIGameplay.instance.ClickReplayLose();
    }

    /// <summary>The hangar opens on the ship that was named.</summary>
    public void ClickUpgrade()
    {
        ItemManager.shipNotiRequire = ship;
        UIGameplay.instance.ClickUpgrade();
    }
}
