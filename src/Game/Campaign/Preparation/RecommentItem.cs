namespace Torvane;

/// <summary>Boosters that can be pointed out to a player, and the ship.</summary>
public enum RecommentItem { ItemBullet, ItemSuper, ItemHeath, ItemBomb, ItemShield, ItemSpaceShip }
