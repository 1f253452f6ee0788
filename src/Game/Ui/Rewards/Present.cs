using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Several rewards that are given together: one token binds them, and one result shows them.</summary>
/// <param name="token">Of what paid for it, if anything did.</param>
public sealed class Present(TransactionSource source, DetailSource detail, string token = null)
{
    readonly List<(TypeRewardAll Kind, int Amount, bool IsPiece)> given = [];

    public string Token { get; } = token ?? WKUtils.NewId_FromRandomLong();

    /// <summary>What it is for, where the player would not know.</summary>
    public string Title { get; init; } = "";

    /// <summary>What came of it, as it is shown: what came twice stands there once, with its sum.</summary>
    public IEnumerable<PackItem> Items => given.Select(static item => new PackItem(item.Kind, item.Amount));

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
                GivePieces(rank, item);
            else
                Give(item.Kind, item.Amount);
    }

    /// <summary>Each of a matrix item that chance picks. The last one that it lacks brings the item.</summary>
    void GivePieces(MatrixRank rank, PackItem pieces)
    {
        for (var piece = 0; piece < pieces.Amount; piece++)
        {
            var prize = MatrixPieces.Give(rank, MatrixPieces.Draw(rank, pieces.IsAny), ItemSource.Event, Token);
            Note(prize.Kind, 1, prize.IsPiece);
        }
    }

    /// <summary>Shows also this, which somebody else has given.</summary>
    public void Note(TypeRewardAll kind, int amount, bool isPiece = false)
    {
        var same = amount > 0 ? given.FindIndex(item => item.Kind == kind && item.IsPiece == isPiece && item.Amount > 0) : -1;
        if (same < 0)
            given.Add((kind, amount, isPiece));
        else
            given[same] = (kind, given[same].Amount + amount, isPiece);
    }

    /// <summary>Shows several at once, each of which was given by itself. False where there is none.</summary>
    public static bool Show(IEnumerable<Present> presents)
    {
        Present all = null;
        foreach (var present in presents)
            if (all == null)
                all = present;
            else
                foreach (var (kind, amount, isPiece) in present.given)
                    all.Note(kind, amount, isPiece);
        all?.Show();
        return all != null;
    }

    public void Show(Action whenClosed = null)
    {
        if (given.Count == 0)
        {
            whenClosed?.Invoke();
            return;
        }
        for (var i = 0; i < Math.Min(given.Count, UIRewardAll.itemShowPiece.Length); i++)
            UIRewardAll.itemShowPiece[i] = given[i].IsPiece ? 1 : 0;
        UIRewardAll.ShowItem([.. given.Select(static item => (int)item.Kind)],
            [.. given.Select(static item => item.Amount)], titleHeader: Title, onClickClose: whenClosed);
    }
}
