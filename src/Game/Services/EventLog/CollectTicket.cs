namespace Torvane;

/// <summary>How drone tickets came in.</summary>
public enum CollectTicket { Quest, Inapp, BestSale, BossMode }
