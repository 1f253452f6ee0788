using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Prepares a campaign level or an endless run: how hard it is to be, and what the player takes along.</summary>
public partial class UICustomItem : SingletonPopup<UICustomItem>
{
    /// <summary>For the level in <see cref="GameManager.levelScene"/>, or for an endless run.</summary>
    [StandIn]
    public static void Show(bool isEndless) => WaitScene.LoadScene(isEndless ? "EndLess" : "Level");

    [StandIn]
    public void ClickClose() { }

    /// <summary>Begins the level, if the player may play it at this difficulty.</summary>
    [StandIn]
    public void PlayCampaign() { }

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    [StandIn]
    public void ChangeImageSpaceship(int index, bool isChoose) { }
}
