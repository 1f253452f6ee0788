namespace Torvane;

/// <summary>Two clans send one player each.</summary>
sealed class ClanMatchMode() : MatchMode("ClanMultiPlayerGame", "LoadingClanEndLessMulti");

/// <summary>A match of the clans' tournament.</summary>
sealed class ClanTourMode() : MatchMode("MultiClanTour", "LoadingMultiClanTour");
