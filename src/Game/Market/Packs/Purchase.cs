using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>A pack that was paid for, on its way to the player. Whatever is given is shown to him in one result.</summary>
sealed class Purchase(Order order)
{
    readonly List<int> kinds = [], amounts = [];
    readonly HashSet<(MatrixRank, int)> drawn = [];

    public IapStatus Family => order.family;
    public int Pack => order.pack;
    public int Extra => order.extra;
    public bool IsSale => order.isSale;
    public string Product => order.product;

    /// <summary>Binds all that is granted together.</summary>
    public string Token => order.id;

    DetailSource Source => order.family switch
    {
        IapStatus.BossPack => DetailSource.BossPack,
        IapStatus.FlashSale => DetailSource.FlashSale,
        _ => DetailSource.IAP,
    };

    /// <summary>All that the table says.</summary>
    public void GivePack()
    {
        foreach (var item in PackTable.Of(order.family, order.pack))
            if (item.Drawn is { } rank)
                GivePieces(rank, item.Amount);
            else
                Give(item.Kind, item.Amount);
    }

    /// <param name="amount">0 unlocks it.</param>
    public void Give(TypeRewardAll kind, int amount = 0)
    {
        switch (kind)
        {
            case ITEM_MISSILE:
                Grant(ITEM_BOMB, amount);
                break;
            case PIECE:
                ItemManager.AddPiece(amount, PieceSource.Iap, Token, TransactionSource.IAP);
                break;
            case CARD_POWER_GOLD:
                ItemManager.RaiseCard(GAMESTATE.CARD_POWER, 3);
                break;
            case CARD_DAMAGE_GOLD:
                ItemManager.RaiseCard(GAMESTATE.CARD_DAMAGE, 3);
                break;
            case CARD_SUPERTIME_GOLD:
                ItemManager.RaiseCard(GAMESTATE.CARD_SUPER_TIME, 3);
                break;
            case var _ when RewardName.Of(kind) is { Family: RewardFamily.Ship } ship:
                GiveShip(ship.Item);
                break;
            default:
                Grant(kind, amount);
                if (kind == TICKET_MINISHIP)
                    AnalysticManager.CollectTicket(amount, order.family == IapStatus.BestSale ? CollectTicket.BestSale : CollectTicket.Inapp);
                break;
        }
        Show(kind, amount);
    }

    void GiveShip(int ship)
    {
        if (!ItemManager.OwnsShip(ship))
            UIChooseSpaceship.BeginWith(ship);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        UpdateProfileBehaviour.OnUnlockShipIap(ship, Product, Token);
    }

    public void GivePilot(int pilot)
    {
        PilotManager.SetPilotUnlock(pilot, 1, PilotSource.Iap, Token);
        Show(PilotManager.GetTypeRewardPilot(pilot), 0);
    }

    public void ShowResult()
    {
        if (kinds.Count > 0)
            UIRewardAll.ShowItem(kinds, amounts);
    }

    void Grant(TypeRewardAll kind, int amount) => RewardAllManager.UpdateRewardData(kind, amount, Token, TransactionSource.IAP, Source);

    /// <summary>
    /// Gives pieces of an item that chance picks, and another one each time, as long as the player lacks one. Enough pieces are the item; what there is
    /// beyond that goes to the next.
    /// </summary>
    void GivePieces(MatrixRank rank, int amount)
    {
        const int MostTries = 100;
        var item = MatrixPieces.Draw(rank);
        for (var tries = 0; !drawn.Add((rank, item)) && tries < MostTries; tries++)
            item = MatrixPieces.Draw(rank);
        var pieces = MatrixPieces.Taken(rank, item, amount);
        var prize = MatrixPieces.Give(rank, item, ItemSource.Iap, Token, pieces);
        UIRewardAll.itemShowPiece[kinds.Count] = prize.IsPiece ? 1 : 0;
        Show(prize.Kind, pieces);
        if (pieces < amount)
            GivePieces(rank, amount - pieces);
    }

    public void Show(TypeRewardAll kind, int amount)
    {
        kinds.Add((int)kind);
        amounts.Add(amount);
    }
}
