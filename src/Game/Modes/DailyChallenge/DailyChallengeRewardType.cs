namespace Torvane;

/// <summary>What a stage of the daily challenge may give. A stone is one of any kind, an item a chest of battle gear.</summary>
public enum DailyChallengeRewardType { Gold, Crystal, Ticket, Piece, Stone, Item }
