namespace Torvane;

/// <summary>What a player chooses to play or to see, for the statistics.</summary>
public enum ContentType { Campaign, Multiplayer, Tournament, Chat, Clan, Endless, BossMode }
