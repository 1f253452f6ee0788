namespace Torvane;

/// <summary>What evolving a ship brings.</summary>
[StandIn]
public partial class UIInfoEvolveRank : SingletonPopup<UIInfoEvolveRank>
{
    public static void Show(int ship) { }
}
