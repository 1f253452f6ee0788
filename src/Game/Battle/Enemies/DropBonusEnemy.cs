namespace Torvane;

/// <summary>What a wave's record says of an enemy's drop: by chance, or one for certain.</summary>
public enum DropBonusEnemy { normal, bullet, super }
