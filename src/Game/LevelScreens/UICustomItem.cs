namespace Torvane;

/// <summary>Prepares a campaign level or an endless run. Until it is there, the battle begins at once.</summary>
[StandIn]
public static partial class UICustomItem
{
    public static void Show(bool isEndless) => WaitScene.LoadScene(isEndless ? "EndLess" : "Level");
}
