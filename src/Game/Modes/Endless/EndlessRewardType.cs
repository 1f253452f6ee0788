namespace Torvane;

/// <summary>What a stage of the endless mode gives. The three in the middle are chests, the last is free turns of the matrix board.</summary>
public enum EndlessRewardType { Gold, Crystal, Normal, Epic, Mythical, Matrix }
