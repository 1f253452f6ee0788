namespace Torvane;

/// <summary>What is recommended to a player.</summary>
public enum TypeRecommend { SHIP, CARD, SKIN }
