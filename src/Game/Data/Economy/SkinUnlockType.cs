/*
 * Says how a skin was unlocked; GrantShipSkin matches it by name, source before detail.
 */
namespace Torvane;

/// <summary>How a skin was unlocked.</summary>
public enum SkinUnlockType
{
    NONE, Crystal, Piece, Gold, Merge, Matrix, Event, Iap, Spin, PvpReward, PvpRewardOld, CollectVip, StarterPack, Chrono, InviteFriends,
    SwipShip = 98, GiftCode, Compensation, Inbox,
}
