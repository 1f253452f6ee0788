using System.Text.Json;
using static Torvane.TypeRewardAll;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>
/// What chrono shards buy. The service says what there is today, and agrees to
/// each exchange; until then the player keeps what he has, and then price and part
/// change in one step, once, even if the shop or the game has closed meanwhile.
/// </summary>
static class ChronoManager
{
    public const int ResetPrice = 30, Universal = 4, FragmentsForPart = 2;

    /// <summary>The levels of gear, and whether the player has them.</summary>
    static readonly Dictionary<TypeRewardAll, Func<bool>> gear = new()
    {
        [ITEM_SHIELD_LA] = ItemManager.GetShieldUnlocked_LA, [ITEM_SHIELD_LA_AUG] = ItemManager.GetShieldAugmented_LA,
        [ITEM_BOMB_DRAGONFIRE] = ItemManager.GetBombUnlocked_Dragonfire, [ITEM_BOMB_DRAGONFIRE_AUG] = ItemManager.GetBombAugmented_Dragonfire,
        [ITEM_SUPP_CELESTIAL_BLESSING] = ItemManager.GetSupportUnlocked_CelestialBlessing,
        [ITEM_SUPP_CELESTIAL_BLESSING_AUG] = ItemManager.GetSupportAugmented_CelestialBlessing,
    };

    static Dictionary<int, int> bought = [];
    static List<ChronoShopItem> items = [];
    static DateTime day;
    static bool isAsking;

    /// <summary>Told when something was bought, or there are other things.</summary>
    public static Action Changed = static () => { };

    /// <summary>What the shop has today; nothing until the service has told.</summary>
    public static IReadOnlyList<ChronoShopItem> GetTodayItems()
    {
        if (day != TimeFromToGoogle.UtcNow.Date)
            GetDataChronoShop();
        return day == TimeFromToGoogle.UtcNow.Date ? items : [];
    }

    /// <summary>How often the player has asked for other things today.</summary>
    public static int GetTodayReset { get; private set; }

    public static bool CheckAvailableToBuy(int position) => !bought.ContainsKey(position);

    /// <summary>What a place sells: the thing, or a fragment of its rarity where the player has all of it. What was bought there stays to be seen.</summary>
    public static ChronoShopItem SoldAt(int position)
    {
        var item = items[position];
        if (bought.TryGetValue(position, out var kind))
            return item with { typeReward = (TypeRewardAll)kind };
        return IsComplete(item) && ChronoNormalShopConfig.instance.enableCustom ? item with { typeReward = FragmentOf(item.rare) } : item;
    }

    public static TypeRewardAll FragmentOf(int rare) => CUSTOM_PART_CHRONO_I + rare;

    /// <summary>It is put together of parts, or one of their fragments.</summary>
    public static bool HasParts(TypeRewardAll kind) => ChronoPart.IsFragment(kind) || GetItemChrono(kind) != null;

    /// <summary>Its parts, out of those that its last level takes.</summary>
    public static (int Owned, int Needed) PartsOf(ChronoShopItem item) => (ItemManager.GetPartChrono(item.typeReward), item.limitCount.LastOrDefault());

    /// <summary>The player has all of its levels, from wherever.</summary>
    public static bool IsComplete(ChronoShopItem item) =>
        item.limitCount.Length > 0
            && (PartsOf(item) is var (owned, needed) && owned >= needed || ItemManager.CheckStatusItem(item.typeReward, item.limitCount.Length, 0));

    public static ChronoShopItem GetItemChrono(TypeRewardAll kind) =>
        Array.Find(ChronoNormalShopConfig.instance.listPastItems, item => item.typeReward == kind);

    /// <summary>The place of the next level to craft; behind the last one where all are there.</summary>
    public static int GetCurrentFeaturedItem(ChronoFeaturedItem group) =>
        Array.FindIndex(group.listFeaturedItems, static level => gear.TryGetValue(level.typeReward, out var isOwned) && !isOwned()) is >= 0 and var next
            ? next
            : group.listFeaturedItems.Length;

    /// <summary>Asks for one thing of today, or with -1 for a level of gear.</summary>
    public static void ExchangeItem(ChronoShopItem item, int position)
    {
        if (!MayAsk(ExchangeChronoShop))
            return;
        if (position >= 0 && (position >= GetTodayItems().Count || SoldAt(position).typeReward != item.typeReward)) // another day began while he was asked
        {
            ToastManager.Show(Text("txt_offer_over"));
            return;
        }
        if (ItemManager.GetChronoShard() < item.price)
        {
            ToastManager.Show(Text("msg_no_shard"));
            UIShopChrono.ShowInfo(); // where they come from
            return;
        }
        (string, object)[] values = [("t", item.typeReward), ("am", item.amount), ("c", item.price), ("bt", WKUtils.NewId_FromRandomLong())];
        UpdateProfileBehaviour.QueueMessage(ExchangeChronoShop, position < 0 ? values : [.. values, ("id", position)]);
    }

    /// <summary>Turns fragments into parts, two for one; universal ones into fragments, one for one.</summary>
    /// <param name="rare">Of the fragments that are paid with.</param>
    public static void TransferItem(TypeRewardAll target, int rare, int amount)
    {
        if (amount > 0 && ItemManager.GetPartChrono(FragmentOf(rare)) >= amount * CostOf(rare) && MayAsk(TransferChronoFragment))
            UpdateProfileBehaviour.QueueMessage(TransferChronoFragment, ("t", target), ("am", amount), ("ra", rare), ("bt", WKUtils.NewId_FromRandomLong()));
    }

    public static int CostOf(int rare) => rare == Universal ? 1 : FragmentsForPart;

    /// <summary>Other things for today: the first time for a video, then for crystals, which are only taken when the service has answered.</summary>
    public static void ResetTodayItems(bool isPaid) => RequestBehaviour.PostRequest(new ResetChronoItemsRequest { u = WKEncryptedData.GetCurrentId() }, reply =>
    {
        var isDone = reply.status == Reply.OK && reply.data != null
            && (!isPaid || GoldInapp.TryPayCrystal(ResetPrice, SpendCrystal.RelifeSpecial, WKUtils.NewId_FromRandomLong(), TransactionSource.Chrono));
        if (isDone)
        {
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
            Take(reply);
        }
        ToastManager.Show(Text(isDone ? "msg_chrono_refreshed" : "msg_chrono_refresh_failed"));
    });

    static void GetDataChronoShop()
    {
        if (isAsking)
            return;
        isAsking = true;
        RequestBehaviour.PostRequest(new GetChronoItemsRequest { u = WKEncryptedData.GetCurrentId() }, static reply =>
        {
            isAsking = false;
            if (reply.status == Reply.OK && reply.data != null)
                Take(reply);
        });
    }

    static void Take(GetChronoItemsResponse reply)
    {
        items = [.. reply.data.Select(static kind => GetItemChrono((TypeRewardAll)kind)).Where(static item => item != null)];
        bought = (reply.b ?? []).SelectMany(static places => places)
            .ToDictionary(static place => int.Parse(place.Key, System.Globalization.CultureInfo.InvariantCulture), static place => place.Value);
        (GetTodayReset, day) = (reply.c, TimeFromToGoogle.UtcNow.Date);
        Changed();
    }

    static bool MayAsk(UpdateProfileMessageId message)
    {
        var problem = !UpdateProfileBehaviour.canUpload
            ? "txt_require_net_save"
            : UpdateProfileBehaviour.IsMessageAlreadyQueued(message) ? "txt_already_requested"
            : null;
        if (problem != null)
            ToastManager.Show(Text(problem));
        return problem == null;
    }

    [ProfileResult(ExchangeChronoShop)]
    static void TakeExchanged(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var (kind, token) = ((TypeRewardAll)message.Number("t"), message.Text("bt"));
        if (isDone && ItemManager.GetChronoShard() >= message.Number("c"))
        {
            ItemManager.SetChronoShard(-message.Number("c"), TransactionSource.Chrono, token);
            if (gear.ContainsKey(kind))
            {
                RewardAllManager.UpdateRewardData(kind, 1, token, TransactionSource.Chrono, DetailSource.Chrono);
                UIRewardAll.ShowItem(kind, 0);
            }
            else
                AddParts(kind, message.Number("am"), token);
            if (message.Text("id") != null)
                bought[message.Number("id")] = (int)kind;
            WKEncryptedData.Save();
        }
        else
            ToastManager.Show(Text("txt_failed"));
        Changed();
    }

    [ProfileResult(TransferChronoFragment)]
    static void TakeTransferred(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var (rare, amount) = (message.Number("ra"), message.Number("am"));
        var (fragment, cost) = (FragmentOf(rare), amount * CostOf(rare));
        if (isDone && ItemManager.GetPartChrono(fragment) >= cost)
        {
            ItemManager.SetPartChrono(fragment, ItemManager.GetPartChrono(fragment) - cost);
            AddParts((TypeRewardAll)message.Number("t"), amount, message.Text("bt"));
            WKEncryptedData.Save();
        }
        else
            ToastManager.Show(Text("txt_failed"));
        Changed();
    }

    /// <summary>Enough of them are the thing itself.</summary>
    public static void AddParts(TypeRewardAll kind, int amount, string token)
    {
        var before = ItemManager.GetPartChrono(kind);
        ItemManager.SetPartChrono(kind, before + amount);
        if (GetItemChrono(kind) is { } item && item.limitCount.Count(limit => limit <= before + amount) is var level
            && level > item.limitCount.Count(limit => limit <= before))
        {
            RewardAllManager.UpdateRewardData(kind, level, token, TransactionSource.Chrono, DetailSource.Chrono);
            UIRewardAll.ShowItem(kind, 0);
            return;
        }
        ToastManager.Show(Text("txt_success"), 2);
        UIRewardAll.ShowOnlyAnimNew(kind, TypeRewardAll.NONE, isShowPiece: true);
    }
}
