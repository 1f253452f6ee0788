/*
 * Keeps the rules for the gifts: a daily limit, a pause and a running count for each kind. A click
 * goes through ClickWatchVideo to RewardVideo.Play, which gets Watched as the reward to run later.
 * Watched books the video, calls Give once enough have been seen, and refreshes the popup if it
 * still exists. All state lies in ItemManager under the kind's number, so the static methods work
 * without an open popup.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The gifts of the day's videos: six kinds, each after a number of videos, with a pause after each and a limit for the day.</summary>
public partial class UIVideoRecord : SingletonPopup<UIVideoRecord>
{
    const int LimitOfTheDay = 2, GoldKind = 0;
    const string SkuSkip = "skipads";

    /// <param name="Videos">What one gift asks for. They add up from day to day.</param>
    /// <param name="Cooldown">Seconds until the next one of this kind.</param>
    readonly record struct Gift(PlacementName Place, TypeRewardAll Reward, int Videos, int Cooldown);

    /// <summary>
    /// The position is the kind, under which counts and pauses are stored; another order would hand
    /// a player's progress to a different gift.
    /// </summary>
    static readonly Gift[] gifts =
    [
        new(PlacementName.DailyGoldCrystal, GOLD, 1, 1800), new(PlacementName.DailyTicket, TICKET_MINISHIP, 2, 300),
        new(PlacementName.DailyStone, STONE_RANDOM, 2, 300),
        new(PlacementName.DailyNormalChest, NORMAL_CHEST, 4, 300),
        new(PlacementName.DailyEpicChest, EPIC_CHEST, 10, 300), new(PlacementName.DailyGoldenLife, GOLDEN_LIFE, 2, 300),
    ];

    /// <summary>How many videos would count now.</summary>
    public static int Waiting => RewardVideo.IsReady ? Enumerable.Range(0, gifts.Length).Count(IsOpen) : 0;

    public static void Show()
    {
        Instance.Refresh();
        for (var kind = 1; kind < gifts.Length - 1; kind++)
            AnalysticManager.VideoPopupShow(gifts[kind].Place);
        _instance.Open();
    }

    public static void ClickWatchVideo(int kind)
    {
        if (!IsOpen(kind))
            return;
        AnalysticManager.VideoPopupClick(gifts[kind].Place);
        RewardVideo.Play(gifts[kind].Place, Watched(kind), "VideoRecord");
    }

    public void ClickBuySkipAds() => InAppManager.PurchaseProduct(SkuSkip, 1, IapStatus.SkipAds, static purchase =>
    {
        if (purchase.success && hasInstance)
            _instance.Refresh();
    });

    public void ClickClose() => Hide();

    /// <summary>
    /// Both must hold: a video left today and the pause over.
    /// </summary>
    static bool IsOpen(int kind) => RemainToday(kind) > 0 && Left(kind) <= TimeSpan.Zero;

    /// <summary>
    /// The stored number counts videos already taken today, despite its name: after one, 2 - 1 = 1
    /// is left.
    /// </summary>
    static int RemainToday(int kind) => Math.Max(0, LimitOfTheDay - ItemManager.GetVideoRemainToday(Counter(kind)));

    /// <summary>The first one has been taken by the crystal of the shop.</summary>
    static int Counter(int kind) => kind == GoldKind ? 7 : kind;

    static TimeSpan Left(int kind) => ItemManager.PauseLeft(GAMESTATE.NEW_VIDEO_RECORD_CD + kind, gifts[kind].Cooldown);

    /// <summary>The popup may be gone by then.</summary>
    static IEnumerator<Wait> Watched(int kind)
    {
        yield return Wait.Frame;
        // Asked again, since the state may have changed since the click; a kind closed meanwhile
        // books and gives nothing.
        if (!IsOpen(kind))
            yield break;
        // One token goes to the grant and to the profile update, which ties the two together.
        var token = WKUtils.NewId_FromRandomLong();
        AnalysticManager.VideoWatched(gifts[kind].Place);
        ItemManager.SetVideoRemainToday(Counter(kind), 1);
        // Returns the new total, which decides about the gift. With two videos a day, the ten for
        // an epic chest take at least five days.
        var watched = ItemManager.SetVideoRecordWatched(Counter(kind), 1);
        ItemManager.WriteTimestamp(GAMESTATE.NEW_VIDEO_RECORD_CD + kind, ItemManager.Now.AddSeconds(gifts[kind].Cooldown));
        PackItem[] given = [];
        if (watched >= gifts[kind].Videos)
        {
            // Starts the next round at zero; watched keeps the number reached for the profile
            // update below.
            ItemManager.SetVideoRecordWatched(Counter(kind), 0);
            given = Give(kind, token);
        }
        UpdateProfileBehaviour.OnVideoRecord(kind, watched, given, token);
        if (hasInstance)
            _instance.Refresh();
    }

    /// <summary>
    /// Returns what was really given, so that the profile update can report it.
    /// </summary>
    static PackItem[] Give(int kind, string token)
    {
        const TransactionSource Source = TransactionSource.VideoRecord;
        var reward = gifts[kind].Reward;
        switch (reward)
        {
            case GOLD:
                // Read once, so that the amounts paid, shown and returned agree.
                var gold = RewardVideo.Gold;
                ItemManager.SetCountDontWatchFree(0);
                GoldInapp.UpdateGold(gold, CollectGold.WatchVideoInShop, PVPType.PvP1vs1);
                GoldInapp.UpdateCrystal(1, CollectCrystal.VideoRecord, "Crytal", true, token, Source);
                UIRewardAll.ShowItem([(int)GOLD, (int)CRYSTAL], [gold, 1]);
                return [new(GOLD, gold), new(CRYSTAL, 1)];
            case STONE_RANDOM:
                // From here on reward is the stone drawn, so the popup and the result name that
                // one and not the random kind.
                reward = ItemManager.GetTypeStoneRandom();
                ItemManager.ClaimStoneByType(reward, 1, token, Source);
                break;
            case NORMAL_CHEST:
                ItemManager.AddNormalChest(1, CollectChest.VideoRecord, token, Source);
                break;
            case EPIC_CHEST:
                ItemManager.AddEpicChest(1, CollectChest.VideoRecord, token, Source);
                break;
            // Tickets and golden lives come here.
            default:
                RewardAllManager.UpdateRewardData(reward, 1, token, Source, DetailSource.NONE);
                break;
        }
        UIRewardAll.ShowItem(reward, 1);
        return [new(reward, 1)];
    }
}
