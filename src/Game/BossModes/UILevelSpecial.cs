namespace Torvane;

/// <summary>Prepares a special mission.</summary>
[StandIn]
public static partial class UILevelSpecial
{
    public static void Show(int level) => WaitScene.LoadScene("Level");
}
