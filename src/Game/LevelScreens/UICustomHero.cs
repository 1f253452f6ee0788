namespace Torvane;

/// <summary>Prepares a level of the hero modes.</summary>
[StandIn]
public static partial class UICustomHero
{
    public static void Show() => WaitScene.LoadScene(Scenes.Current);
}
