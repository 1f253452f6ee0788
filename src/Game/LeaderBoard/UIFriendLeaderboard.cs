namespace Torvane;

/// <summary>A player's profile.</summary>
[StandIn]
public class UIFriendLeaderboard : ZELPlugins.SingletonPopup<UIFriendLeaderboard>;
