/*
 * Orders the rarities from 0, as saved in an item's type and used to index its figures.
 */
namespace Torvane;

public enum ExpertItemRarity { Common, Rare, Epic, Mythical }
