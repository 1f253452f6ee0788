namespace Torvane;

/// <summary>Boosters that can be pointed out to a player; "IsUsed" and the name is stored as 1 once he knows it.</summary>
public enum RecommentItem { ItemBullet, ItemSuper, ItemHeath, ItemBomb, ItemShield, ItemSpaceShip }
