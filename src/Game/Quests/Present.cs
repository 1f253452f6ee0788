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
        Note(kind, RewardName.Of(kind).Family == RewardFamily.Other ? amount : 0);
    }

    public void Give(IEnumerable<PackItem> items)
    {
        foreach (var item in items)
            if (item.Drawn is { } rank)
                GivePieces(rank, item.Amount);
            else
                Give(item.Kind, item.Amount);
    }

    /// <summary>Each of a matrix item that chance picks. The last one that it lacks brings the item.</summary>
    void GivePieces(MatrixRank rank, int amount)
    {
        for (var piece = 0; piece < amount; piece++)
        {
            UIRewardAll.itemShowPiece[kinds.Count] = 1;
            Note(MatrixPieces.Give(rank, MatrixPieces.Draw(rank), ItemSource.Event, Token).Kind, 1);
        }
    }

    void Note(TypeRewardAll kind, int amount)
    {
        kinds.Add((int)kind);
        amounts.Add(amount);
    }

    public void Show(Action whenClosed = null)
    {
        if (kinds.Count > 0)
            UIRewardAll.ShowItem(kinds, amounts, onClickClose: whenClosed);
        else
            whenClosed?.Invoke();
    }
}
