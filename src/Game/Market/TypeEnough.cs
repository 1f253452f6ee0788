namespace Torvane;

/// <summary>What a player can be short of.</summary>
public enum TypeEnough { GOLD, CRYSTAL, TICKET, PIECE }
