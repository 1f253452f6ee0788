namespace Torvane;

/// <summary>How a fight of the boss rush ended. A first win is one at the highest level that the player may play.</summary>
public enum WinType { FirstWin, Win, Lose }
