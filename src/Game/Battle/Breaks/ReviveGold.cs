namespace Torvane;

/// <summary>What it costs in gold to fly on after a loss, by the kind of battle.</summary>
static class ReviveGold
{
    public static int CampainReviveGold(int level, int difficultLevelCampaign) =>
        (level is >= 1 and <= 130 ? (level + 9) / 20 + 1 : 8) * 1000 + difficultLevelCampaign * 1000;

    public static int EndlessReviveGold(int stage) => stage switch
    {
        1 => 1000,
        >= 2 and <= 4 => 2000,
        >= 5 and <= 9 => 3000,
        >= 10 and <= 16 => 4000,
        >= 17 and <= 23 => 5000,
        _ => 6000,
    };

    public static int EventReviveGold(int level) => level is >= 1 and <= 20 ? ((level - 1) / 4 + 1) * 1000 : 1000;

    /// <summary>The levels of the hero worlds count on from world to world, ten each.</summary>
    public static int HeroModeReviveGold(int level)
    {
        var overall = level + 10 * ItemManager.planetHero - 10;
        return overall <= 30 ? (Math.Max(0, overall - 1) / 5 + 2) * 1000 : 2000;
    }

    public static int TourReviveGold(int league) => league is >= 1 and <= 5 ? (league + 1) * 1000 : 1000;
}
