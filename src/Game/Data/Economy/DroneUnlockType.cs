namespace Torvane;

/// <summary>How a drone was unlocked.</summary>
public enum DroneUnlockType
{
    NONE, Direct, BossEvent, MiniEvent, Pvp, GiftCode, Sync, StarterPack, Webshop, Chrono, Gacha, Event, Inbox,
}
