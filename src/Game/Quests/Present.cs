using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Several rewards that are given together: one token binds them, and one result shows them.</summary>
public sealed class Present(TransactionSource source, DetailSource detail)
{
    readonly List<int> kinds = [], amounts = [];

    public string Token { get; } = WKUtils.NewId_FromRandomLong();

    /// <summary>A random kind is drawn, and shown as what came of it.</summary>
    public void Give(TypeRewardAll kind, int amount)
    {
        if (kind is STONE_RANDOM or RANDOM_EVOLVE_STONE)
            kind = ItemManager.GetTypeStoneRandom();
        if (!RewardAllManager.UpdateRewardData(kind == ITEM_MISSILE ? ITEM_BOMB : kind, amount, Token, source, detail))
            return;
        kinds.Add((int)kind);
        amounts.Add(amount);
    }

    public void Give(IEnumerable<PackItem> items)
    {
        foreach (var item in items)
            Give(item.Kind, item.Amount);
    }

    public void Show(Action whenClosed = null)
    {
        if (kinds.Count > 0)
            UIRewardAll.ShowItem(kinds, amounts, onClickClose: whenClosed);
        else
            whenClosed?.Invoke();
    }
}
