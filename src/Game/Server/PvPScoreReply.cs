namespace Torvane;

/// <summary>The player's place in the season, as the game's service tells it.</summary>
[StandIn]
public record PvPScoreReply(PvPUserScore mine, bool claimable, long tillEndSeasonMs, int seasonId);
