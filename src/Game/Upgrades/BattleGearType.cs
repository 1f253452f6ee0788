namespace Torvane;

/// <summary>The two gears of each ship: one for its weapon, one for its barrier.</summary>
public enum BattleGearType { DMG, BAR }
