namespace Torvane;

/// <summary>
/// Buys and opens chests. What a chest costs, what it held and what it has learned are changed within one frame, and so saved together: whenever the
/// program ends, nothing is lost and nothing comes twice. Screens only show it afterwards.
/// </summary>
static class Chests
{
    const int GearAtOnce = 10;

    /// <summary>The chests that crystals buy and a video opens now and then.</summary>
    sealed record Kind(TypeRewardAll Reward, int Price, int FreeEach, string FreeFrom, string Opened,
        QuestData7DaySO.Type Quest, Action<int, CollectChest, string, TransactionSource> Add);

    static readonly Dictionary<TypeChest, Kind> kinds = new()
    {
        [TypeChest.NormalChest] = new(TypeRewardAll.NORMAL_CHEST, 7, 24, GAMESTATE.TIME_VIDEO_NORMAL_CHEST,
            "CountOpenNormal", QuestData7DaySO.Type.Open_Rare_Chest, ItemManager.AddNormalChest),
        [TypeChest.EpicChest] = new(TypeRewardAll.EPIC_CHEST, 20, 72, GAMESTATE.TIME_VIDEO_EPIC_CHEST,
            "CountOpenEpic", QuestData7DaySO.Type.Open_Epic_Chest, ItemManager.AddEpicChest),
        [TypeChest.MythicalChest] = new(TypeRewardAll.MYTHICAL_CHEST, 50, 168, GAMESTATE.TIME_VIDEO_MYTHICAL_CHEST,
            "CountOpenMythical", QuestData7DaySO.Type.None, ItemManager.AddMythicalChest),
    };

    static bool isAsking;

    /// <summary>The part for which the last gear chests were asked; -1 for none.</summary>
    public static int Wanted { get; private set; } = -1;

    public static int Level(TypeChest chest) => ItemManager.GetLevelChest((int)chest);

    /// <summary>In crystals; 0 for one that they do not buy.</summary>
    public static int Price(TypeChest chest) => kinds.TryGetValue(chest, out var kind) ? kind.Price : 0;

    public static TypeRewardAll KindOf(TypeChest chest) => kinds[chest].Reward;

    /// <summary>Until a video opens one again. None where it never does.</summary>
    public static TimeSpan? FreeIn(TypeChest chest) =>
        kinds.TryGetValue(chest, out var kind) ? ItemManager.PauseLeft(kind.FreeFrom, kind.FreeEach * 3600) : null;

    public static bool IsFree(TypeChest chest) => FreeIn(chest) <= TimeSpan.Zero && RewardVideo.IsReady;

    public static bool Buy(TypeChest chest)
    {
        var (kind, token) = (kinds[chest], WKUtils.NewId_FromRandomLong());
        if (!GoldInapp.TryPayCrystal(kind.Price, SpendCrystal.BuyChest, token, TransactionSource.Chest))
            return false;
        kind.Add(1, CollectChest.Buy, token, TransactionSource.Chest);
        UpdateProfileBehaviour.OnBuyChest(chest, token);
        WKEncryptedData.Save();
        return true;
    }

    /// <summary>Null where the player has none.</summary>
    public static List<ChestPrize> Open(TypeChest chest)
    {
        if (ItemManager.GetChest(chest) < 1)
            return null;
        var token = WKUtils.NewId_FromRandomLong();
        kinds[chest].Add(-1, CollectChest.Buy, token, TransactionSource.Chest);
        return Grant(chest, token, TypeOpenChest.Normal);
    }

    /// <summary>After a video; the next one comes hours later.</summary>
    public static List<ChestPrize> OpenFree(TypeChest chest)
    {
        ItemManager.WriteTimestamp(kinds[chest].FreeFrom, ItemManager.Now.AddHours(kinds[chest].FreeEach));
        return Grant(chest, WKUtils.NewId_FromRandomLong(), TypeOpenChest.Video);
    }

    /// <summary>Some at once, for credit, on top of what the player has. They teach the chest nothing. Gear chests come closed.</summary>
    [Grants(IapStatus.Chest)]
    static void OpenPaid(Purchase purchase)
    {
        var chest = (TypeChest)(purchase.Pack - 1);
        if (!kinds.ContainsKey(chest))
        {
            purchase.GivePack();
            return;
        }
        for (var left = PackTable.Of(IapStatus.Chest, purchase.Pack)[0].Amount; left > 0; left--)
            foreach (var prize in Grant(chest, purchase.Token, TypeOpenChest.IAP))
                purchase.Show(prize.Kind, prize.Amount);
    }

    /// <summary>One gear chest, or ten where the player has as many. The parts come from the world outside; without its answer nothing changes.</summary>
    /// <param name="show">Hears the parts, or nothing when it went wrong.</param>
    public static void OpenGear(Action<List<BattleGear_Item>> show)
    {
        var owned = ItemManager.GetMilitaryChest();
        if (isAsking || owned < 1 || !RoomManager.CheckConnection())
            return;
        isAsking = true;
        var count = owned < GearAtOnce ? 1 : GearAtOnce;
        Wanted = BattleGearManager.GetTargetItemId();
        RequestBehaviour.PostRequest(new BattleGear_RollGachaRequest
        {
            id = GAMESTATE.user_id, l = Level(TypeChest.MilitaryChest), a = count,
            o = BattleGearManager.GetOwnedBits(), t = BattleGearManager.GetTargetShip(), i = Wanted,
        }, reply =>
        {
            isAsking = false;
            var parts = reply.status == Reply.OK ? reply.arr?.Where(IsKnown).ToList() : null;
            if (parts?.Count == count && ItemManager.GetMilitaryChest() >= count)
                Keep(parts, reply.t);
            else
                parts = null;
            show(parts);
        }, timeout: 10);
    }

    static List<ChestPrize> Grant(TypeChest chest, string token, TypeOpenChest way)
    {
        var kind = kinds[chest];
        Stored.AddInt(kind.Opened, 1);
        UpdateProfileBehaviour.OnOpenChest(chest, way, token);
        if (way != TypeOpenChest.IAP)
            ItemManager.SetEXPChest((int)chest, 1);
        var prizes = ChestContents.Draw(chest, Level(chest));
        AnalysticManager.ChestOpen(chest, Level(chest));
        foreach (var prize in prizes)
        {
            RewardAllManager.UpdateRewardData(prize.Kind, prize.Amount, token, TransactionSource.Chest, DetailSource.Chest);
            if (chest == TypeChest.MythicalChest && prize.Kind.ToString().StartsWith("EVOLVE_STONE_", StringComparison.Ordinal))
                AnalysticManager.Collect_Stone(prize.Kind - TypeRewardAll.EVOLVE_STONE_1 + 1, "ChestMythical");
        }
        if (kind.Quest != QuestData7DaySO.Type.None)
            NewbieEventManager.CompleteQuest(kind.Quest, 1);
        WKEncryptedData.Save();
        return prizes;
    }

    static void Keep(List<BattleGear_Item> parts, string token)
    {
        ItemManager.AddMilitaryChest(-parts.Count, CollectChest.Buy, token, TransactionSource.Chest);
        ItemManager.SetEXPChest((int)TypeChest.MilitaryChest, parts.Count);
        AnalysticManager.OpenMilitaryChest(Level(TypeChest.MilitaryChest), parts.Count);
        foreach (var part in parts)
            BattleGearManager.AddItems(part.s, (BattleGearType)part.t, (BattleGearRarity)part.r, 1, token, TransactionSource.Chest);
        WKEncryptedData.Save();
    }

    static bool IsKnown(BattleGear_Item part) =>
        part is { s: >= 0 and < SyncDataUtil.MAX_SHIP, t: >= 0 and < BattleGearConfig.TYPES, r: >= 0 and < BattleGearConfig.RARITIES };
}
