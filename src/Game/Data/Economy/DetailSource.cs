namespace Torvane;

/// <summary>The finer origin that a granted reward carries beside its <see cref="TransactionSource"/>.</summary>
public enum DetailSource
{
    NONE, Gacha, NewbieEvent, Chrono, InviteFriends, Event, IAP, BossPack, FlashSale, VIPreward, Chest, DailyGift, DailyQuest, BattlePass, Spin,
    OnlineQuest, Matrix, BossReward, SpecialMode, BossWorld, ClanReward, Xin, Cho, Inbox, RavU_Reward, Grateful, Subscription, WinStreak,
}
