namespace Torvane;

/// <summary>The ways from the hangar to other screens.</summary>
public partial class UIUpgradeShip
{
    public void ClickInfoCP() => PanelCPInfo.Show();

    public void ClickOpenFusion() => UIDialogFusion.Show(index_);

    public void ClickShowEvolveRank()
    {
        notiFullStone.Count = 0;
        UIInfoEvolveRank.Show(index_);
    }

    /// <summary>What evolving brings a ship, or which ships one is made of.</summary>
    public void ClickShowInfoShip()
    {
        notiFullStone.Count = 0;
        if (index_ > IconPickUpgrade.LastSoldShip && ItemManager.PlayerLevel >= GAMESTATE.LEVEL_PVP_UNLOCK)
            UIShipMergeInfo.Show(index_);
        else
            UIInfoEvolveRank.Show(index_);
    }

    public static void ClickTwinPower(int ship)
    {
        const int LastWithTwin = 14;
        if (ship is >= 1 and <= LastWithTwin)
            UIItemInfo.Show(Enum.Parse<TypeRewardAll>("TWIN_POWER_" + ship), ItemManager.GetTwinPower(ship) == 1);
    }

    public void ClickClan() => HomeController.EnterClan();
}
