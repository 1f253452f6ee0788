namespace Torvane;

/// <summary>The difficulties of a campaign level.</summary>
public enum LevelCaimpaign { Medium, Hard, Crazy }
