namespace Torvane;

/// <summary>
/// A screen that shows what the player has, has done or may buy. It is drawn anew after each purchase for credit, when a page over it goes, and when a day begins
/// or the tide turns.
/// </summary>
interface IFollowsPlayer
{
    void Refresh();

    static void RefreshAll()
    {
        foreach (var screen in Scenes.FindAll<IFollowsPlayer>())
            if (screen is not ZELPlugins.BasePopup { IsShowed: false })
                screen.Refresh();
    }
}
