namespace Torvane;

/// <summary>Marks the leaderboard of a clan boss.</summary>
public class UiLeaderBoardClanBoss : Component;
