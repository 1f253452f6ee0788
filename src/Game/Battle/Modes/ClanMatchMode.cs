namespace Torvane;

/// <summary>Two clans send one player each.</summary>
[StandIn]
sealed class ClanMatchMode() : MatchMode("ClanMultiPlayerGame", "LoadingClanEndLessMulti");

/// <summary>A match of the clans' tournament.</summary>
[StandIn]
sealed class ClanTourMode() : MatchMode("MultiClanTour", "LoadingMultiClanTour");
