namespace Torvane;

/// <summary>Where a share of a stat comes from: an expert item, or tech and loadout.</summary>
public enum PlayerStatModifierSource { EI, TL }
