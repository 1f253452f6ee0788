namespace Torvane;

/// <summary>Where an item came from.</summary>
public enum ItemSource
{
    NONE, Matrix, Event, Iap, Spin, PvpReward, Compensation = 100, Inbox = 6, Chrono, NewbieEvent, InviteFriends, GiftCode,
}
