namespace Torvane;

/// <summary>Where a pilot came from.</summary>
public enum PilotSource
{
    NONE, Exchange, Handle, Iap, Pvp, Stone, Boss, Mini, Force, Info, Iap2, Upgrade, Event, Chrono, InviteFriends, NewbieEvent, GiftCode, Inbox,
}
