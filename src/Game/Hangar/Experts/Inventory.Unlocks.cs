namespace Torvane;

// What enough pieces unlock.
public static partial class Inventory
{
    /// <summary>The pieces that each item of a rank asks for, in the order of its rewards.</summary>
    public static readonly int[]
        requireValueS = [40, 70, 70, 90, 30, 40, 80, 30, 90, 50, 100, 90, 110, 120, 50, 120, 120, 120, 120],
        requireValueA = [30, 30, 40, 50, 50, 30, 30, 40, 50, 50, 15, 20, 15, 15, 25, 25, 60, 60, 70, 80, 90, 50, 50, 60, 70, 100],
        requireValueB = [20, 20, 20, 20, 30, 30, 30, 30, 20, 20, 20, 50, 50, 40, 40, 30, 30, 30, 30, 30, 40, 40, 40, 40, 40];

    /// <summary>The pieces that each rarity of an expert item asks for.</summary>
    public static readonly int[] requireExpertItem = [2, 5, 9, 15];

    public static readonly int maxItemS = requireValueS.Length, maxItemA = requireValueA.Length, maxItemB = requireValueB.Length;

    static readonly int[][] requirements = [requireValueS, requireValueA, requireValueB];

    /// <summary>What comes in the place of a drawn item of rank S whose skin is owned: the ship's other skin and, once that is owned too, a card.</summary>
    static readonly Dictionary<int, (int Twin, int Card)> twins = new()
    {
        [0] = (9, 4), [14] = (9, 4), [9] = (0, 4), [1] = (10, 5), [10] = (1, 5), [2] = (11, 5), [11] = (2, 5), [3] = (12, 6), [12] = (3, 6),
        [8] = (13, 7), [13] = (8, 7), [15] = (16, 7), [16] = (15, 7), [17] = (18, 7), [18] = (17, 7),
    };

    /// <summary>There are enough pieces for the item, or for the next rarity of an expert item.</summary>
    public static bool CheckUnlockItem(int rankItem, int itemMatrix, int itemExpertId) => (MatrixRank)rankItem switch
    {
        <= MatrixRank.RANK_B => ItemManager.GetValueItem(rankItem, itemMatrix) >= requirements[rankItem][itemMatrix],
        MatrixRank.EXPERT_ITEM => ItemManager.GetValueItem(rankItem, itemExpertId)
            >= requireExpertItem[Math.Min(GetTypeItemOwned((ExpertItemId)itemExpertId) + 1, requireExpertItem.Length - 1)],
        _ => false,
    };

    /// <summary>Gives the player what an item stands for. Cards are given by those who hand out the pieces.</summary>
    public static void SetUnlock(int rankItem, int itemMatrix, int itemExpertId, ItemSource source, string bindingToken)
    {
        switch ((MatrixRank)rankItem)
        {
            case <= MatrixRank.RANK_B:
                Unlock(ranks[rankItem].ElementAtOrDefault(itemMatrix), source, bindingToken);
                AnalysticManager.OwnedMatrixItem($"{rankItem}", $"{itemMatrix}");
                break;
            case MatrixRank.EXPERT_ITEM:
                UnlockExpert((ExpertItemId)itemExpertId, source);
                break;
        }
    }

    /// <summary>Changes a drawn item whose skin the player has.</summary>
    public static void GetSkinReplace(MatrixRank typeMatrix, ref int iRandom)
    {
        const int SkinsB = 4, LaterB = 11, SkinsA = 10, LaterA = 16;
        if (typeMatrix > MatrixRank.RANK_B || !OwnsSkin(typeMatrix, iRandom))
            return;
        if (typeMatrix == MatrixRank.RANK_S && twins.TryGetValue(iRandom, out var other))
            iRandom = OwnsSkin(typeMatrix, other.Twin) ? other.Card : other.Twin;
        else if (typeMatrix == MatrixRank.RANK_A && iRandom < SkinsA)
            iRandom += LaterA;
        else if (typeMatrix == MatrixRank.RANK_B && iRandom < SkinsB)
            iRandom += LaterB;
    }

    static bool OwnsSkin(MatrixRank rank, int item) =>
        RewardName.Of(ranks[(int)rank][item]) is { Family: RewardFamily.ShipSkin } skin && GetUnlockShipSkin(skin.Owner, skin.Item);

    static void Unlock(TypeRewardAll kind, ItemSource source, string bindingToken)
    {
        var name = RewardName.Of(kind);
        if (name.Family == RewardFamily.ShipSkin)
            SetUnlockShipSkin($"{name.Owner}{name.Item}", 1, UnlockType(source), bindingToken);
        else if (name.Family == RewardFamily.SuperWing)
            ItemManager.SetSuperWing(name.Item, 1, source, bindingToken);
        else if (kind == TypeRewardAll.ITEM_SHIELD_FIRE)
            ItemManager.SetShieldUnlocked_Fire(true);
        else if (kind == TypeRewardAll.ITEM_SHIELD_ICE)
            ItemManager.SetShieldUnlocked_Ice(true);
        else if (kind == TypeRewardAll.ITEM_BOMB_THUNDER)
            ItemManager.SetBombUnlocked_Thunder(true);
    }

    static SkinUnlockType UnlockType(ItemSource source) => source switch
    {
        ItemSource.Event => SkinUnlockType.Event,
        ItemSource.Iap => SkinUnlockType.Iap,
        ItemSource.Spin => SkinUnlockType.Spin,
        ItemSource.Compensation => SkinUnlockType.Compensation,
        _ => SkinUnlockType.Matrix,
    };

    static void UnlockExpert(ExpertItemId id, ItemSource source)
    {
        if (!WKExpertItemManager.expertItemInfoDic.TryGetValue(id, out var info))
            return;
        var pieces = ItemManager.GetValueItem((int)MatrixRank.EXPERT_ITEM, (int)id);
        var rarity = Math.Max(0, Array.FindLastIndex(requireExpertItem, needed => pieces >= needed));
        WKDebug.Log(DevId.Quessa, $"ExpertID:{info.itemName} ExpertValue:{pieces} item.type:{rarity}");
        var (ship, slot) = GetItemExpertById(id) is { } before ? (before.shipUsing, before.slotUsing) : default;
        AddItem(new() { id = (int)id, name = info.itemName, type = rarity }, source);
        if (ship > 0)
            ExpertRank.FitAgain(ship, slot, id);
    }
}
