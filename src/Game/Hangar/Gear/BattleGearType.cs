namespace Torvane;

/// <summary>The two gears of each ship: one for its weapon, and the barrier that cloaks it.</summary>
public enum BattleGearType { DMG, BAR }

/// <summary>How rare gears are, and the parts that improve them: five levels each.</summary>
public enum BattleGearRarity { Common, Rare, Epic, Mythical, Legendary, Immortal }
