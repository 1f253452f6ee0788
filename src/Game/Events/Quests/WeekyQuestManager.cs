using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>A quest of the chain: how many things to collect in battles, and what that pays.</summary>
/// <param name="target">How many.</param>
/// <param name="tickets">Drone tickets.</param>
/// <param name="second">RANDOM_SKIN_SHIP is a piece of the skin that the torvane mission offers.</param>
public sealed record WeekyQuest(int target, int tickets, PackItem second)
{
    /// <summary>Writes what it pays beside the tickets, as it is now. Pieces have their sign.</summary>
    public void ShowSecond(PriceTag tag)
    {
        var isPiece = second.Kind == RANDOM_SKIN_SHIP;
        tag.icon.Picture = RewardLook.Of(isPiece ? ItemManager.GetMatrixSkin(OnlineQuestManager.GetSkinCanClaim()) : second.Kind).Icon;
        tag.Set(second.Amount);
        if (tag.icon.Transform.Count == 0)
            tag.icon.Add(new Icon("piece", tag.icon.Rect.Height / 2).Pin(0, 1).At(-4, 4));
        tag.icon.Transform[0].Host.SetActive(isPiece);
    }
}

/// <summary>
/// The week's chain of quests: things that enemies drop, a different one each week. One quest follows the other, with a while between them. The map and the
/// preparation of a level show it, and both ask here.
/// </summary>
static class WeekyQuestManager
{
    public const int FromLevel = 11;

    const int FirstVipWithoutWait = 12, PassExperience = 50, LastDoubledQuest = 6;

    /// <summary>The pictures of the weeks' things; they are what the pickups show.</summary>
    static readonly string[] icons = ["orb", "key", "medal", "planet", "potion", "gear", "crown", "card", "bell", "music"];

    public static readonly WeekyQuest[] listWeekyQuest =
        [.. TuningTable.Rows("CollectionQuests").Select(static row => new WeekyQuest(row.Number(0), row.Number(1), row.Read(2, PackTable.ReadItem)))];

    public static bool IsOpen => ItemManager.PlayerLevel >= FromLevel;

    /// <summary>Counted from 1.</summary>
    public static int CurrentQuest => Math.Clamp(ItemManager.GetCurrentWeekyQuest(), 1, listWeekyQuest.Length);

    public static WeekyQuest Current => listWeekyQuest[CurrentQuest - 1];

    /// <summary>Until the quest begins.</summary>
    public static TimeSpan Wait => IsThrough ? Left : ItemManager.PauseLeft(GAMESTATE.WAIT_WEEKLYQUEST, ItemManager.timeCDQuest[CurrentQuest - 1]);

    /// <summary>Until the chain begins anew.</summary>
    public static TimeSpan Left => ItemManager.ReadTimestamp(GAMESTATE.TIME_WEEKLYQUEST, ItemManager.Now) - ItemManager.Now;

    /// <summary>While the drone event runs, also what fell before the quest begins. With a new week nothing is left of it.</summary>
    public static int Collected => IsThrough ? 0 : Math.Min(ItemManager.GetItemWeekyQuest(), Current.target);

    /// <summary>Enemies only drop the things for who has a quest for them.</summary>
    public static bool IsCollecting => IsOpen && Wait <= TimeSpan.Zero;

    public static bool IsReady => IsCollecting && !IsThrough && Collected >= Current.target;

    /// <summary>The whole chain is done, and the next one waits for its week.</summary>
    public static bool IsThrough =>
        ItemManager.ReadTimestamp(GAMESTATE.WAIT_WEEKLYQUEST, default) == ItemManager.ReadTimestamp(GAMESTATE.TIME_WEEKLYQUEST, DateTime.MaxValue);

    static int Week => Math.Clamp(ItemManager.GetCurrentWeek(), 1, icons.Length);

    static bool IsDroneForce => ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE);

    public static string Icon => IsDroneForce ? "drone" : ItemManager.isCurrentEvent ? "gift" : icons[Week - 1];

    /// <summary>What is to be done.</summary>
    public static string Task => Text(IsDroneForce ? "txt_collect_drone" : ItemManager.isCurrentEvent ? "txt_collect_event" : "txt_collect_" + Week);

    /// <summary>The signs of the pickups, by week.</summary>
    public static IReadOnlyList<string> Icons => icons;

    /// <summary>Pays the quest and begins the next one. False where there is nothing to claim.</summary>
    /// <param name="screen">Where the player has pressed.</param>
    public static bool Claim(string screen)
    {
        if (!IsReady)
            return false;
        var (quest, data, token) = (CurrentQuest, Current, WKUtils.NewId_FromRandomLong());
        ItemManager.SetItemWeekyQuest(0);
        GoOn(quest);
        MiniEvents.RenewCollection();
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.WeeklyQuest, ClanConfig.instance.wqcp * data.tickets);
        BattlePassManager.SetBattlePassEXP(PassExperience);
        UpdateProfileBehaviour.OnClaimWeekyQuest(screen, quest, token);
        AnalysticManager.DoneQuest(quest);
        Pay(data, quest, token, isSecond: false);
        if (quest <= LastDoubledQuest && ItemManager.vip == 0 && Rand.Range(0, 2) == 1 && Rand.Range(0, 100) < ItemManager.rate_Weeky_X2Reward)
            UIRewardAll.ShowVideoX2(PayAgain(data, quest, token), PlacementName.X2Reward, true);
        return true;
    }

    /// <summary>Who is quick waits for the rest of the time that the quest was meant to take; who is slow goes on at once.</summary>
    static void GoOn(int quest)
    {
        var (now, hasNoWait) = (ItemManager.Now, ItemManager.vip >= FirstVipWithoutWait);
        if (quest >= Math.Min(ItemManager.MAX_QUEST_WEEKLY, listWeekyQuest.Length))
        {
            // The chain begins anew with the next week.
            ItemManager.SetCurrentWeekyQuest(isReset: true);
            if (hasNoWait)
                ItemManager.ResetNowWeekyQuest();
            else
                ItemManager.WriteTimestamp(GAMESTATE.WAIT_WEEKLYQUEST, ItemManager.ReadTimestamp(GAMESTATE.TIME_WEEKLYQUEST, now));
            return;
        }
        ItemManager.SetCurrentWeekyQuest(isReset: false);
        var begin = hasNoWait ? now : now + ItemManager.PauseLeft(GAMESTATE.COUNTDOWN_WEEKLYQUEST, ItemManager.timeCDQuest[quest - 1]);
        ItemManager.WriteTimestamp(GAMESTATE.WAIT_WEEKLYQUEST, begin);
        ItemManager.WriteTimestamp(GAMESTATE.COUNTDOWN_WEEKLYQUEST, begin.AddSeconds(hasNoWait ? 0 : ItemManager.timeCDQuest[quest]));
    }

    static void Pay(WeekyQuest quest, int number, string token, bool isSecond)
    {
        const int CoinsOfSubscriber = 40, Coins = 20;
        var source = isSecond ? TransactionSource.WeekyQuestX2 : TransactionSource.WeekyQuest;
        List<(TypeRewardAll Kind, int Amount)> paid = [(TICKET_MINISHIP, quest.tickets)];
        ItemManager.SetTicketMiniship(quest.tickets, true, token, source);
        AnalysticManager.CollectTicket(quest.tickets, CollectTicket.Quest);
        if (quest.second.Kind == GOLD)
            GoldInapp.UpdateGold(quest.second.Amount, isSecond ? CollectGold.WeekyQuestX2 : CollectGold.WeekyQuest, PVPType.PvP1vs1);
        else if (quest.second.Kind == CRYSTAL)
            GoldInapp.UpdateCrystal(quest.second.Amount, isSecond ? CollectCrystal.WeekyQuestX2 : CollectCrystal.WeekyQuest, $"{number}", true, token, source);
        if (quest.second.Kind is GOLD or CRYSTAL)
            paid.Add((quest.second.Kind, quest.second.Amount));
        if (ItemManager.isCurrentEvent && ItemManager.PlayerLevel >= SyncDataUtil.LEVEL_EVENT)
        {
            var coins = quest.tickets * (ItemManager.GetSubEvent() == 1 ? CoinsOfSubscriber : Coins);
            ItemManager.SetEventCoin(coins, EventCoinSource.WeeklyQuest, source, token);
            paid.Add((COIN_EVENT, coins));
            UIRewardAll.isShowEvent = EventController.IsOpen;
        }
        UIRewardAll.ShowItem(paid);
        if (quest.second.Kind == RANDOM_SKIN_SHIP)
            ItemManager.ClaimMatrixReward(OnlineQuestManager.GetSkinCanClaim(), quest.second.Amount, token);
    }

    static IEnumerator<Wait> PayAgain(WeekyQuest quest, int number, string token)
    {
        yield return 0.1f;
        ItemManager.SetDailyVideoWatched(1);
        Pay(quest, number, token, isSecond: true);
    }
}
