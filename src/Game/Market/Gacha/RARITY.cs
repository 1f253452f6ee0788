namespace Torvane.Gacha;

/// <summary>How rare a reward of the summons is.</summary>
public enum RARITY { COMMON, RARE, EPIC, MYTHICAL, LEGENDARY, IMMORTAL }
