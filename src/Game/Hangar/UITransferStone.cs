namespace Torvane;

/// <summary>Whoever has begun to collect pieces of a matrix item, but too few, is given as many evolve stones of a ship, once. He keeps the pieces.</summary>
public class UITransferStone : SingletonPopup<UITransferStone>
{
    const int RankS = 0, RankA = 1, InRow = 2;

    /// <summary>The items, the pieces that one takes, and the ship whose stones they bring.</summary>
    static readonly (int Rank, int Item, int Require, int Ship)[] items =
    [
        (RankS, 4, 30, 10), (RankS, 5, 40, 9), (RankS, 6, 80, 8), (RankS, 7, 30, 7),
        (RankA, 10, 15, 6), (RankA, 11, 20, 5), (RankA, 12, 15, 4), (RankA, 13, 15, 3), (RankA, 14, 25, 2), (RankA, 15, 25, 1),
    ];

    /// <summary>The ships and the stones for them.</summary>
    public static IEnumerable<(int Ship, int Stones)> Due =>
        items.Select(static item => (item.Ship, Pieces: ItemManager.GetValueItem(item.Rank, item.Item), item.Require))
            .Where(static item => item.Pieces > 0 && item.Pieces < item.Require)
            .Select(static item => (item.Ship, item.Pieces));

    public static void Show()
    {
        var due = Due.ToArray();
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnTransferStone(token);
        foreach (var (ship, stones) in due)
            ItemManager.SetEvolveStone(ship, stones, token, TransactionSource.Transfer);
        Instance.Fill(due);
        Instance.Open();
    }

    public void ClickClose() => Hide();

    public Grid list;

    protected override Element Build() => new PopupFrame(Text("title_gift_stones"), 640, 900, ClickClose)
    {
        new Label(Text("txt_transfer_stones"), 25, Ink.Ice, 540, 110, wrap: true).At(0, 320),
        new Grid(new(260, 92), 12, InRow).At(0, -10).Out(out list),
        new MainButton(Text("title_ok"), ClickClose, 300).At(0, -370),
    };

    void Fill((int Ship, int Stones)[] due)
    {
        foreach (var (ship, stones) in due)
            list.Add(new Well(260, 92)
            {
                new Icon("piece", 52).Pin(0, 0.5f).At(14, 0),
                new Icon("next", 34, Ink.Cyan).Pin(0, 0.5f).At(74, 0),
                new Icon("stone", 56) { Picture = RewardLook.Of(TypeRewardAll.EVOLVE_STONE_1 + (ship - 1)).Icon }.Pin(0, 0.5f).At(114, 0),
                new Label($"x{stones}", 27, width: 74, height: 40, align: Align.Left).Pin(0, 0.5f).At(178, 0),
            });
        list.Rebuild();
    }
}
