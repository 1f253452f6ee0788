using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The board of nine things to win. It is drawn anew each hour. A run stops on one of
/// them; it is paid, drawn and granted in one step, and the page only plays it afterwards.
/// </summary>
static class MatrixBoard
{
    public const int Slots = 9, MostPaid = 10, Price = 20;

    /// <summary>In the place of a thing that the player has: a random evolve stone.</summary>
    const int Stone = 100;

    const int SecondsOfBoard = 3600, FirstStoneS = 4, LastStoneS = 7, FirstStoneA = 10, LastStoneA = 15;

    static readonly MatrixRank[] ranks =
    [
        MatrixRank.RANK_C, MatrixRank.RANK_B, MatrixRank.RANK_C,
        MatrixRank.RANK_A, MatrixRank.RANK_S, MatrixRank.EXPERT_ITEM,
        MatrixRank.RANK_C, MatrixRank.RANK_B, MatrixRank.RANK_C,
    ];

    static readonly TypeRewardAll[] itemsC =
    [
        EVOLVE_STONE_1, EVOLVE_STONE_2, EVOLVE_STONE_3, PIECE, TICKET_MINISHIP, EVOLVE_STONE_4, EVOLVE_STONE_5, EVOLVE_STONE_6, EVOLVE_STONE_7, EVOLVE_STONE_8,
        EVOLVE_STONE_9, EVOLVE_STONE_10, GOLDEN_LIFE,
    ];

    /// <summary>The four plain slots hold one of each group, so that no board is all stones.</summary>
    static readonly (int From, int To)[] groupsC = [(0, 5), (5, 9), (9, 13), (0, 13)];

    /// <summary>In crystals, of all runs that are left, from one to ten.</summary>
    static readonly int[] pricesOfAll = [20, 39, 58, 76, 94, 112, 130, 147, 164, 180];

    /// <summary>Matrix tickets.</summary>
    public static int FreeRuns => Math.Max(0, DecodeData.Get(GAMESTATE.MATRIX_FREE_TURN));

    public static int PaidRuns => Math.Clamp(DecodeData.Get(GAMESTATE.MATRIX_PAID_TURN, MostPaid), 0, MostPaid);

    public static int PriceOfAll => pricesOfAll[Math.Max(1, PaidRuns) - 1];

    public static TimeSpan Left => ItemManager.ReadTimestamp(GAMESTATE.COUNT_DOWN_MATRIX, ItemManager.Now) - ItemManager.Now;

    /// <summary>One of the nine places of the board, by what lies there.</summary>
    /// <param name="Item">Its place in its rank, or the id of an expert item.</param>
    public readonly record struct Slot(MatrixRank Rank, int Item)
    {
        public bool IsStone => Item == Stone;

        /// <summary>It is collected piece by piece.</summary>
        public bool HasPieces => !IsStone && Rank != MatrixRank.RANK_C && Kind is < EVOLVE_STONE_1 or > EVOLVE_STONE_10;

        /// <summary>It was completed on this board, and gives nothing more.</summary>
        public bool IsDone => HasPieces && Inventory.CheckUnlockItem((int)Rank, Item, Item);

        public TypeRewardAll Kind => Rank switch
        {
            _ when IsStone => STONE_RANDOM,
            MatrixRank.RANK_C => itemsC[Item],
            MatrixRank.RANK_S when Item is >= FirstStoneS and <= LastStoneS => EVOLVE_STONE_7 + (Item - FirstStoneS),
            MatrixRank.RANK_A when Item is >= FirstStoneA and <= LastStoneA => EVOLVE_STONE_1 + (Item - FirstStoneA),
            _ => MatrixPieces.KindOf(Rank, Item),
        };
    }

    public static Slot At(int slot) => new(ranks[slot], DecodeData.Get(GAMESTATE.MATRIX_CURRENT_ITEM + slot));

    /// <summary>Draws a new board when the old one is an hour old, or was never drawn. True where it did.</summary>
    public static bool RenewIfDue()
    {
        if (Left.TotalSeconds is > 0 and <= SecondsOfBoard)
            return false;
        Renew();
        return true;
    }

    public static void Renew()
    {
        var groups = groupsC.ToList();
        for (var slot = 0; slot < Slots; slot++)
        {
            var item = Draw(ranks[slot], groups);
            while (slot == 7 && item == DecodeData.Get(GAMESTATE.MATRIX_CURRENT_ITEM + 1))
                item = Draw(ranks[slot], groups);
            Inventory.GetSkinReplace(ranks[slot], ref item);
            if (new Slot(ranks[slot], item).HasPieces && MatrixPieces.IsOwned(ranks[slot], item))
                item = Stone;
            DecodeData.Set(GAMESTATE.MATRIX_CURRENT_ITEM + slot, item);
        }
        ItemManager.WriteTimestamp(GAMESTATE.COUNT_DOWN_MATRIX, ItemManager.Now.AddSeconds(SecondsOfBoard));
    }

    /// <summary>One run for a ticket. Null without one.</summary>
    public static List<(int Slot, MatrixPrize Prize)> RunFree()
    {
        if (FreeRuns < 1)
            return null;
        var token = WKUtils.NewId_FromRandomLong();
        DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, FreeRuns - 1);
        return Run(1, "Free", isPaid: false, token, SendSaveReason.MatrixFree);
    }

    /// <summary>One run for crystals, or all that are left today at a lower price. Null where the player cannot pay.</summary>
    public static List<(int Slot, MatrixPrize Prize)> RunPaid(bool all)
    {
        var (runs, token) = (all ? PaidRuns : 1, WKUtils.NewId_FromRandomLong());
        if (PaidRuns < 1
            || !GoldInapp.TryPayCrystal(all ? PriceOfAll : Price, all ? SpendCrystal.RunMatrixMulti : SpendCrystal.RunMatrix, token, TransactionSource.Matrix))
            return null;
        DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, PaidRuns - runs);
        return Run(runs, all ? "PaidMulti" : "Paid", isPaid: true, token, SendSaveReason.SpendCrystal);
    }

    static List<(int, MatrixPrize)> Run(int runs, string kind, bool isPaid, string token, SendSaveReason reason)
    {
        ItemManager.SetCountOpenMatrix(kind);
        AnalysticManager.OpenMatrix(kind);
        UpdateProfileBehaviour.OnRunMatrix(isPaid, runs, token);
        var drawn = Enumerable.Range(0, runs).Select(_ => Rand.Range(0, Slots)).Select(slot => (slot, Give(At(slot), token))).ToList();
        SyncGameManager.SaveBatchData(true, true, reason);
        return drawn;
    }

    static MatrixPrize Give(Slot slot, string token)
    {
        if (slot.IsDone)
            return default;
        if (slot.HasPieces)
        {
            var gift = MatrixPieces.GiftOf(slot.Kind);
            if (gift != NONE)
                RewardAllManager.UpdateRewardData(gift, 1, token, TransactionSource.Matrix, DetailSource.NONE);
            return MatrixPieces.Give(slot.Rank, slot.Item, ItemSource.Matrix, token) with { Gift = gift };
        }
        var kind = slot.IsStone ? ItemManager.GetTypeStoneRandom() : slot.Kind;
        RewardAllManager.UpdateRewardData(kind, 1, token, TransactionSource.Matrix, DetailSource.Matrix);
        return new(kind);
    }

    static int Draw(MatrixRank rank, List<(int From, int To)> groups)
    {
        if (rank != MatrixRank.RANK_C)
            return rank switch
            {
                MatrixRank.RANK_S => Rand.Range(0, Inventory.maxItemS),
                MatrixRank.RANK_A => Rand.Range(0, Inventory.maxItemA),
                MatrixRank.RANK_B => Rand.Range(0, Inventory.maxItemB),
                _ => (int)WKExpertItemManager.readyExpertItemInfos[Rand.Range(0, WKExpertItemManager.readyExpertItemInfos.Count)].itemId,
            };
        var index = Rand.Range(0, groups.Count);
        var group = groups[index];
        groups.RemoveAt(index);
        return Rand.Range(group.From, group.To);
    }
}
