namespace Torvane;

/// <summary>The difficulties of a campaign level.</summary>
public enum LevelCaimpaign { Medium, Hard, Crazy }

/// <summary>The same as the numbers that screens, tables and saves count with. Bosses that are fought again count theirs from 1.</summary>
static class CampaignDifficulty
{
    public const int Medium = 0, Hard = 1, Crazy = 2, Count = 3;
}
