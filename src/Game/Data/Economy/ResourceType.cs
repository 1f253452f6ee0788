/*
 * Names what paid for an item; GrantShip matches a TransactionSource to it by exact name.
 */
namespace Torvane;

/// <summary>What was exchanged for an item.</summary>
public enum ResourceType
{
    NONE, Gold, Crystal, Piece, Ticket, EventCoin, ClanGold, Stone1 = 11, Stone2, Stone3, Stone4, Stone5, Stone6, Stone7, Stone8, Stone9,
    Stone10, ChestNormal = 31, ChestEpic, ChestMyth, Webshop, NewbieEvent, Spin, GiftCode, Inbox,
}
