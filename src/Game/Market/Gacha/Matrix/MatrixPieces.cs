using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What a draw of the matrix has given already.</summary>
/// <param name="Kind">None where it stopped on something that is complete.</param>
/// <param name="Gift">Came along with it, or none.</param>
/// <param name="Missing">How many pieces the item lacked before this one; 0 for what has no pieces.</param>
readonly record struct MatrixPrize(TypeRewardAll Kind, TypeRewardAll Gift = NONE, int Missing = 0)
{
    public bool IsPiece => Missing > 0;

    public void Show(Action whenClosed = null)
    {
        if (Kind == NONE)
        {
            whenClosed?.Invoke();
            return;
        }
        (UIRewardAll.isShowPiece, UIRewardAll.isShowBonus, UIRewardAll.needMorePeace) = (IsPiece, Gift != NONE, Missing);
        UIRewardAll.shipPieceType = IsPiece ? MatrixPieces.ShipOf(Kind) : 0;
        UIRewardAll.ShowItem(Gift == NONE ? [(int)Kind] : [(int)Kind, (int)Gift], Gift == NONE ? [1] : [1, 1], onClickClose: whenClosed);
    }
}

/// <summary>The pieces of skins, wings, special boosters and expert items. Enough of them are the item itself.</summary>
static class MatrixPieces
{
    /// <summary>
    /// Gives a piece, and the whole item when it was the last one. In place of one that is of no use any more comes an evolve stone, as on the board.
    /// </summary>
    /// <param name="item">The item's place in its rank, or the id of an expert item.</param>
    public static MatrixPrize Give(MatrixRank rank, int item, ItemSource source, string token, int pieces = 1)
    {
        if (IsPointless(rank, item))
        {
            var stone = ItemManager.GetTypeStoneRandom();
            RewardAllManager.UpdateRewardData(stone, pieces, token, TransactionSource.Matrix, DetailSource.Matrix);
            return new(stone);
        }
        var kind = KindOf(rank, item);
        var missing = Math.Max(1, Needed(rank, item) - Owned(rank, item));
        ItemManager.SetValueItem((int)rank, item, pieces);
        if (Inventory.CheckUnlockItem((int)rank, item, item))
            Inventory.SetUnlock((int)rank, item, item, source, token);
        return new(kind, NONE, missing);
    }

    /// <summary>The ship that each piece of this makes stronger; 0 for most things.</summary>
    public static int ShipOf(TypeRewardAll kind) => RewardName.Of(kind) is { Family: RewardFamily.ShipSkin, Owner: <= 10, Item: 2 or 3 } skin ? skin.Owner : 0;

    /// <summary>An item that chance picks, by its place in its rank or its id: one that the player lacks, as long as there is any.</summary>
    /// <param name="isAny">See <see cref="PackItem.IsAny"/>.</param>
    public static int Draw(MatrixRank rank, bool isAny = false)
    {
        int[] all = [.. Pool(rank, isAny)], missing = Array.FindAll(all, item => !IsOwned(rank, item));
        var items = missing.Length > 0 ? missing : all;
        return items[Rand.Range(0, items.Length)];
    }

    /// <summary>The plain booster that comes with a piece of a special one, or of a wing.</summary>
    public static TypeRewardAll GiftOf(TypeRewardAll kind) => kind switch
    {
        ITEM_SHIELD_FIRE or ITEM_SHIELD_ICE => ITEM_SHIELD,
        ITEM_BOMB_THUNDER => ITEM_BOMB,
        _ => RewardName.Of(kind).Family == RewardFamily.SuperWing ? ITEM_SUPER : NONE,
    };

    public static TypeRewardAll KindOf(MatrixRank rank, int item) => rank switch
    {
        MatrixRank.RANK_S => Inventory.typeRewardItemS[item],
        MatrixRank.RANK_A => Inventory.typeRewardItemA[item],
        MatrixRank.RANK_B => Inventory.typeRewardItemB[item],
        _ => ItemManager.GetTypeRewardExpert(item),
    };

    public static string NameOf(MatrixRank rank) => rank switch
    {
        MatrixRank.RANK_S => "txt_rank_s",
        MatrixRank.RANK_A => "txt_rank_a",
        MatrixRank.RANK_B => "txt_rank_b",
        _ => "txt_rank_expert",
    };

    /// <summary>By their places, or by their ids where they are expert items.</summary>
    public static IEnumerable<int> ItemsOf(MatrixRank rank) => rank switch
    {
        MatrixRank.RANK_S => Enumerable.Range(0, Inventory.maxItemS),
        MatrixRank.RANK_A => Enumerable.Range(0, Inventory.maxItemA),
        MatrixRank.RANK_B => Enumerable.Range(0, Inventory.maxItemB),
        _ => WKExpertItemManager.readyExpertItemInfos.Select(static item => (int)item.itemId),
    };

    /// <summary>What a piece of a rank can be of.</summary>
    /// <param name="isAny">See <see cref="PackItem.IsAny"/>.</param>
    public static IEnumerable<int> Pool(MatrixRank rank, bool isAny = false) => rank switch
    {
        MatrixRank.RANK_S when !isAny => ItemsOf(rank).Where(static item => ItemManager.GetTypeRewardItemS(item) != TypeRewardAll.NONE),
        MatrixRank.RANK_A when !isAny => ItemsOf(rank).Where(static item => ItemManager.GetTypeRewardItemA(item) != TypeRewardAll.NONE),
        // The last wings have a reward, too, but never come by chance.
        MatrixRank.RANK_B when !isAny => ItemsOf(rank).TakeWhile(static item => ItemManager.GetTypeRewardItemB(item) != TypeRewardAll.NONE),
        _ => ItemsOf(rank).Where(item => new MatrixBoard.Slot(rank, item).HasPieces),
    };

    /// <summary>An item with its pieces, explained when it is pressed.</summary>
    public static ItemCell Cell(MatrixRank rank, int item, float size)
    {
        var cell = RewardLook.Cell(KindOf(rank, item), 0, size);
        cell.Tier = TierOf(rank, item);
        cell.amount.Text = IsOwned(rank, item) ? "" : $"{Owned(rank, item)}/{Needed(rank, item)}";
        return cell;
    }

    /// <summary>How many pieces the item, or the next rarity of an expert item, takes in all.</summary>
    public static int Needed(MatrixRank rank, int item) => rank switch
    {
        MatrixRank.RANK_S => Inventory.requireValueS[item],
        MatrixRank.RANK_A => Inventory.requireValueA[item],
        MatrixRank.RANK_B => Inventory.requireValueB[item],
        _ => Inventory.requireExpertItem[Math.Min(Inventory.GetTypeItemOwned((ExpertItemId)item) + 1, Inventory.requireExpertItem.Length - 1)],
    };

    /// <summary>How many more it takes until there is nothing left to win of it.</summary>
    public static int Lacking(MatrixRank rank, int item) =>
        IsOwned(rank, item) ? 0 : (rank == MatrixRank.EXPERT_ITEM ? Inventory.requireExpertItem[^1] : Needed(rank, item)) - Owned(rank, item);

    /// <summary>How many of these pieces go to the item; the others are for another one. Who has it already gets all of them, or stones.</summary>
    public static int Taken(MatrixRank rank, int item, int pieces) => Lacking(rank, item) is > 0 and var lacking ? Math.Min(lacking, pieces) : pieces;

    public static int Owned(MatrixRank rank, int item) => ItemManager.GetValueItem((int)rank, item);

    /// <summary>The player has the thing, from wherever; an expert item at its last rarity.</summary>
    public static bool IsOwned(MatrixRank rank, int item)
    {
        if (rank == MatrixRank.EXPERT_ITEM)
            return Inventory.GetTypeItemOwned((ExpertItemId)item) >= Inventory.requireExpertItem.Length - 1;
        var kind = KindOf(rank, item);
        return RewardName.Of(kind) switch
        {
            { Family: RewardFamily.ShipSkin } skin => Inventory.GetUnlockShipSkin(skin.Owner, skin.Item),
            { Family: RewardFamily.SuperWing } wing => ItemManager.GetSuperWing(wing.Item) == 1,
            _ => kind switch
            {
                ITEM_SHIELD_FIRE => ItemManager.GetShieldUnlocked_Fire(),
                ITEM_SHIELD_ICE => ItemManager.GetShieldUnlocked_Ice(),
                ITEM_BOMB_THUNDER => ItemManager.GetBombUnlocked_Thunder(),
                _ => false,
            },
        };
    }

    /// <summary>A piece would neither bring it nor make its ship stronger.</summary>
    public static bool IsPointless(MatrixRank rank, int item) =>
        IsOwned(rank, item) && (ShipOf(KindOf(rank, item)) is not (> 0 and var ship) || Inventory.HasAllDamage(ship));

    /// <summary>A piece that is still to be drawn, where no frame tells its rank.</summary>
    public static Picture PictureOf(MatrixRank rank) =>
        Atlas.Load("ui/icons/piece", rank switch { MatrixRank.RANK_S => "golden", MatrixRank.RANK_A => "turn2", MatrixRank.RANK_B => null, _ => "turn5" });

    /// <summary>How precious a piece looks that is still to be drawn.</summary>
    public static Tier TierOf(MatrixRank rank) =>
        rank switch { MatrixRank.RANK_S => Tier.Legend, MatrixRank.RANK_A => Tier.Epic, MatrixRank.RANK_B => Tier.Rare, _ => Tier.Mythic };

    /// <summary>How precious its frame looks; an expert item's rises with its rarity.</summary>
    public static Tier TierOf(MatrixRank rank, int item) => rank switch
    {
        MatrixRank.RANK_S => Tier.Legend,
        MatrixRank.RANK_A => Tier.Epic,
        MatrixRank.RANK_B => Tier.Rare,
        MatrixRank.RANK_C => Tier.Common,
        _ => (Tier)Math.Clamp(Inventory.GetTypeItemOwned((ExpertItemId)item) + 1, 0, (int)Tier.Mythic),
    };
}
