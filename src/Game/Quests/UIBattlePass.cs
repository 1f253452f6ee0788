namespace Torvane;

/// <summary>The pass of the season, level by level.</summary>
[StandIn]
public partial class UIBattlePass : SingletonPopup<UIBattlePass>
{
    public static void Show() { }
}
