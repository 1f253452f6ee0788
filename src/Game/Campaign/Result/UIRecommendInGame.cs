namespace Torvane;

/// <summary>A way from a lost level to the ship that would have won it.</summary>
public class UIRecommendInGame : Component
{
    public SceneObject panelRecommend;
    public Icon iconRecommend;
    public Label txtRecommend;

    /// <param name="indexShip">From 1.</param>
    public void ShowRecommend(int indexShip)
    {
        ItemManager.shipRecommend = indexShip;
        iconRecommend.Picture = IconConfig.GetShipSkinSprite(indexShip, 0);
        txtRecommend.Text = Text("msg_help_ship", ShipName(indexShip));
        panelRecommend.SetActive(true);
    }

    /// <summary>The hangar opens on it.</summary>
    public void ClickRecommend() => WaitScene.LoadScene("Upgrade");
}
