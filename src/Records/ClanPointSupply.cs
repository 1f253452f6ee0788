namespace Torvane;

/// <summary>What the points are for that a member brings to his clan.</summary>
public enum ClanPointSupply
{
    DailyQuest, WeeklyQuest, Tournament, PvP, BossWorld, Event, SignInByAds, PvPFriends, WeeklyQuest2, DailyChallenge, RaidLeague, EventSlayer,
    EventLetter, EventTask, EventGacha, Survival,
}
