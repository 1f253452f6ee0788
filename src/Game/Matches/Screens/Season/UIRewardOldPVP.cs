using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>An item for who was among the best in the last season, besides that season's prizes.</summary>
public static class UIRewardOldPVP
{
    static readonly (int Points, TypeRewardAll Kind)[] items = [(50_000, SKIN_SHIP_73), (10_000, SUPER_WING_6), (7_000, SKIN_SHIP_23)];

    /// <summary>Nothing for who has it already, or was not among them.</summary>
    public static void ShowOnce()
    {
        var points = ItemManager.GetSeasonHistoryPoint(0);
        if (Array.Find(items, item => points >= item.Points) is not { Points: > 0 } earned || ItemManager.CheckStatusItem(earned.Kind, 1, 0))
            return;
        var present = new Present(TransactionSource.PVPReward, DetailSource.Event);
        present.Give(earned.Kind, 1);
        present.Show();
    }
}
